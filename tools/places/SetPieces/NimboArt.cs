/*
 * Draws a small cloud, awake with a face that tells its mood or asleep above its own shadow. Both
 * entry points move and scale the canvas, let Body paint the shape they share, and then put the
 * face on top. Later strokes cover earlier ones, so the order of the calls decides what is seen.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Small clouds with feelings.</summary>
static class NimboArt
{
    /// <summary>(x, y) is the middle of his foot. While he belongs nowhere, he rains.</summary>
    public static void Nimbo(this SKCanvas canvas, float x, float y, float width, bool isHappy)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        // The rain goes first, so that the cloud lies over the tops of the highest drops, which
        // start at its lower edge.
        if (!isHappy) Rain(canvas);
        Body(canvas, isHappy ? Hex("F6E4FA") : Hex("9C9ACA"), light: isHappy ? (byte)230 : (byte)90);
        foreach (var side in (int[])[-14, 14])
        {
            canvas.Oval(side, -20, 3.6f, 5, Ink);
            canvas.Disc(side - 1, -22, 1.5f, White);
        }
        using var mouth = Svg(isHappy ? "M-7-14Q0-4 7-14Z" : "M-6-8Q0-14 6-8");
        if (isHappy) canvas.RoundedShape(mouth, 2, Hex("B03A6A"));
        else canvas.ShapeLine(mouth, 2.6f, Ink);
    }

    /// <summary>A cloud that has a harbour, and sleeps there.</summary>
    public static void SleepingCloud(this SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(3, 4, 46, 8, Hex("8A58B8", 110), blur: 5);
        Body(canvas, Hex("FBE4EC"), light: 230);
        using var lids = Svg("M-19-19Q-14-14-9-19M9-19Q14-14 19-19M-3-11Q0-9 3-11");
        canvas.ShapeLine(lids, 2.4f, Hex("6A3A7A"));
    }

    static void Body(SKCanvas canvas, SKColor color, byte light)
    {
        using var puffs = new SKPathBuilder();
        // The puffs reach from x = -48 to 48, close to the 100 units that both callers scale to
        // the wanted width.
        foreach (var (x, y, radius) in ((int, int, int)[])[(-32, -15, 16), (33, -14, 15), (-15, -30, 20), (14, -36, 23), (0, -16, 22)])
            puffs.AddCircle(x, y, radius);
        puffs.AddRoundRect(new(-40, -20, 44, 4), 12, 12);
        using var body = puffs.Detach();
        canvas.Body(body, color);
        using var clip = canvas.Inside(body);
        foreach (var (x, y, radius) in ((int, int, int)[])[(-18, -36, 15), (10, -44, 17), (-36, -20, 10)])
            canvas.Glow(x, y, radius, White.WithAlpha(light));
        foreach (var side in (int[])[-23, 23]) canvas.Oval(side, -13, 5.5f, 3.4f, Hex("FF7FA0", 150), blur: 1);
    }

    static void Rain(SKCanvas canvas)
    {
        for (var drop = 0; drop < 9; drop++)
        {
            // The remainder is taken before the multiplication by 9: drops 0, 1 and 2 start at y =
            // 4, 22 and 13, then the pattern repeats.
            float x = -34 + drop * 8.5f, y = 4 + drop * 5 % 3 * 9;
            canvas.Straight(x, y, x - 2, y + 10, 3.4f, Hex("4E8FD8"));
        }
    }
}
