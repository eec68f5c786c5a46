/*
 * Draws a compass on a column in two states, whole or broken. The column is drawn first, then the
 * canvas moves up to the dial's middle, and the ticks, needle, crack and pizza are all placed from
 * there. The flag tilts the whole piece by 7 degrees, turns the needle and swaps the pizza for a
 * crack.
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
        // A dial of radius 74 around -148 ends at -222, which gives the stated height.
        using var dial = canvas.At(0, -148);
        canvas.Ball(0, 0, 74, Gold.Lighter(0.5f), Bronze);
        canvas.Disc(0, 0, 60, Hex("FFFDF2"), Hex("F8DFC0"));
        for (var turn = 0; turn < 360; turn += 45)
            using (canvas.At(0, 0, turn)) canvas.Straight(0, -54, 0, turn % 90 == 0 ? -42 : -50, 5, Hex("5FB0C4"));
        // The pizza lies at (50, -54), about 43 degrees from straight up, so 42 points at it. Move
        // one and the other must follow.
        Needle(canvas, isBroken ? 150 : 42);
        if (isBroken) Crack(canvas);
        else canvas.Thing("pizza", 50, -54, 84, turn: 8, shadow: 4);
    }

    static void Crack(SKCanvas canvas)
    {
        using var crack = Svg("M-46-30L-14-8L-20 14L12 24L20 52M-14-8L16-34");
        canvas.ShapeLine(crack, 4, Night.WithAlpha(170));
    }

    static void Needle(SKCanvas canvas, float turn)
    {
        using var place = canvas.At(0, 0, turn);
        canvas.Body("M-13 0L0-50L13 0Z", Urgent);
        canvas.Body("M-13 0L0 50L13 0Z", Hex("3A4A9C"));
        canvas.Ball(0, 0, 10, White, Gold);
    }
}
