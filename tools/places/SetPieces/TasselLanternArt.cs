/*
 * Draws paper lanterns, each in its own units, where 100 is the given height. LanternString works
 * out hooks along a sagging rope and hangs a TasselLantern from each inner one; SkyLantern stands
 * alone. Glows are painted first so that they stay behind the paper.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Lanterns of paper: on a hook, on a string, or on their way to the stars.</summary>
static class TasselLanternArt
{
    static readonly SKColor[] Gold = Colors("FFE9A0 E09A3A");

    /// <summary>It hangs from (x, y). Without light its paper is torn.</summary>
    public static void TasselLantern(this SKCanvas canvas, float x, float y, float height, SKColor color, bool isLit = true, float glow = 96)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        if (isLit) canvas.Glow(0, 48, glow, Hex("FFE29A", 190), color.WithAlpha(80), color.Clear());
        canvas.Straight(0, 0, 0, 90, 3, Gold[1]);
        canvas.Straight(0, 84, 0, 100, 7, color.Mix(Shadow, 0.2f));
        using (canvas.At(0, 48))
        {
            // Turns the round body of 36 into an oval reaching 43.2 sideways and 32.4 up and down,
            // so from 15.6 to 80.4, where the gold caps at 15 and 81 close it. The scale ends with
            // this block and leaves the caps alone.
            canvas.Scale(1.2f, 0.9f);
            canvas.Glow(0, 0, 36, isLit ? [Hex("FFFCE0"), Hex("FFDC80"), color.Lighter(0.1f), color] : [color.Mix(Shadow, 0.3f), color]);
            foreach (var rib in new[] { 12, 26 }) canvas.OvalLine(0, 0, rib, 35, 1.8f, color.Mix(Shadow, 0.35f).WithAlpha(120));
            if (!isLit) Tear(canvas);
            else canvas.Oval(-15, -17, 8, 5, White.WithAlpha(150), blur: 2);
        }
        foreach (var end in new[] { 15, 81 }) canvas.Box(Around(0, end, 34, 9), 4, Gold);
    }

    static void Tear(SKCanvas canvas)
    {
        using var hole = Svg("M2-20L14-26L12-14L26-8L16 4L20 16L6 8L-4 14L-2-4Z");
        canvas.Shape(hole, Shadow, Hex("5A3058"));
    }

    public static void LanternString(this SKCanvas canvas, SKPoint from, SKPoint to, float sag, float size, SKColor[] colors)
    {
        // Counts the gaps, not the lanterns: 600 apart at size 50 gives 8 gaps, 9 hooks and 7
        // lanterns, as both ends stay empty. The ends must be at least 1.5 sizes apart, or the
        // shares below become 0 / 0.
        var count = (int)(SKPoint.Distance(from, to) / size / 1.5f);
        SKPoint[] hooks = [.. Enumerable.Range(0, count + 1).Select(i => At(i / (float)count))];
        using var rope = Polyline(hooks);
        canvas.ShapeLine(rope, 3, Hex("3A2458"));
        for (var i = 1; i < count; i++) canvas.TasselLantern(hooks[i].X, hooks[i].Y, size, colors[i % colors.Length]);

        // The factor 4 makes the product 1 halfway, so sag is the full depth there; at a quarter
        // of the way it is 0.75 of it.
        SKPoint At(float share) => new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share));
    }

    /// <summary>A small flame carries it: (x, y) is its middle.</summary>
    public static void SkyLantern(this SKCanvas canvas, float x, float y, float height, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, height / 100);
        canvas.Glow(0, 10, 120, Hex("FFD070", 150), Hex("FF9A50", 50), Hex("FF9A50", 0));
        using var paper = Svg("M-36-34Q-30-52 0-52Q30-52 36-34L27 40Q0 50-27 40Z");
        canvas.Shape(paper, Hex("FF9A5A"), Hex("FFC865"), Hex("FFF8C8"));
        canvas.Oval(0, 41, 27, 7, Hex("FFFDE8"));
    }
}
