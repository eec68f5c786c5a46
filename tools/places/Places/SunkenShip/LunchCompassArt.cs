/*
 * Draws a compass on a column, with its foot at the given point. The column and the housing come
 * first, then the origin moves to the middle of the dial and the rest is drawn from there. A
 * broken compass leans by 7 degrees and gets a crack instead of the rose, and its needle points
 * elsewhere.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A ship's compass on its column. Wherever it points, there is lunch.</summary>
static class LunchCompassArt
{
    static readonly SKColor Gold = Hex("FFC54D"), Bronze = Hex("B86A2A"), Night = Hex("0E2250");

    /// <summary>Its foot is at (x, y); it is 222 high.</summary>
    public static void LunchCompass(this SKCanvas canvas, float x, float y, bool isBroken)
    {
        using var place = canvas.At(x, y, turn: isBroken ? 7 : 0);
        canvas.Oval(8, 0, 66, 11, Night.WithAlpha(120), blur: 7);
        canvas.Across("M-44 2L-28-84H28L44 2Z", "F0A868 C8744A 6A3A5C");
        canvas.Box(new(-54, -14, 54, 4), 8, Gold.Lighter(0.4f), Bronze);
        canvas.Rod(-78, -96, 78, -96, 11, Gold);
        canvas.Ball(-80, -108, 19, Hex("FFA28C"), Hex("B45F58"));
        canvas.Ball(80, -108, 19, Hex("82D3C2"), Hex("227A7E"));
        // The dial's middle at 148 plus its radius of 74 makes the full height of 222.
        using var dial = canvas.At(0, -148);
        canvas.Ball(0, 0, 74, Gold.Lighter(0.5f), Bronze);
        canvas.Disc(0, 0, 60, Hex("FFFDF2"), Hex("F8DFC0"));
        // Seven dots, as the letter stands in the place of the one at 0; those at 90, 180 and 270
        // are larger.
        for (var turn = 0; turn < 360; turn += 45)
            if (turn > 0) using (canvas.At(0, 0, turn)) canvas.Disc(0, -53, turn % 90 == 0 ? 3.4f : 2, Hex("5FB0C4"));
        using (var north = Svg("M-5-45V-57L5-45V-57")) canvas.ShapeLine(north, 4, Hex("2C5C94"));
        if (isBroken)
        {
            Crack(canvas);
            Needle(canvas, 196);
            return;
        }
        // The short diagonal points come first, so the long ones lie over them at the centre. Each
        // point is two triangles, a light left one and a dark right one, which makes it look
        // folded.
        foreach (var (turns, length) in ((int[], int)[])[([45, 135, 225, 315], 31), ([0, 90, 180, 270], 43)])
            foreach (var turn in turns)
                using (canvas.At(0, 0, turn))
                    foreach (var side in (int[])[-1, 1])
                        canvas.Shape(Polygon(new(0, -length), new(side * 10, -10), new(0, 0)), Hex(side < 0 ? "8CD0DC" : "3A8EB4"));
        Needle(canvas, 42);
    }

    static void Crack(SKCanvas canvas)
    {
        using var crack = Svg("M-52-28L-18-14L-8-30L22-12L54-26M-18-14L-28 10L-50 20");
        canvas.ShapeLine(crack, 4, Night.WithAlpha(170));
    }

    /// <summary>A fork that was bitten into shape.</summary>
    static void Needle(SKCanvas canvas, float turn)
    {
        using var place = canvas.At(0, 0, turn);
        // The shadow is shifted inside the turned frame, so its offset turns with the needle.
        using (canvas.At(3, 4)) Fork(Night.WithAlpha(60), Night.WithAlpha(60));
        Fork(Urgent, Hex("3A4A9C"));
        // Covers the joint where handle and tines meet at the origin.
        canvas.Ball(0, 0, 9, White, Gold);

        void Fork(SKColor head, SKColor handle)
        {
            using SKPath tines = Svg("M-12-52V-36Q-12-22 0-22T12-36V-52M0-52V0"), grip = Svg("M0 0V48");
            canvas.ShapeLine(grip, 9, handle);
            canvas.ShapeLine(tines, 6.5f, head);
        }
    }
}
