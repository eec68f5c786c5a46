/*
 * Paints two sea creatures from fixed outlines, a blowfish guard and a squid, around the origin of
 * the canvas; the caller moves and scales the canvas to place them. Each method works from back to
 * front, so the order of its calls decides what hides what. The squid's painting arm has a method
 * of its own, which lets a caller place or turn it apart from the body.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who serves in the sea's palace.</summary>
static class ReefCourtArt
{
    static readonly SKColor Plum = Hex("4A2A86"), Coral = Hex("FF8E6E"), Ink = Hex("E8509C");

    /// <summary>A blowfish on duty, 150 high: calm, and so narrow. He floats a little above (0, 0).</summary>
    public static void CalmGuard(this SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 }) canvas.Soft($"M{side * 22}-58Q{side * 48}-66 {side * 46}-40Q{side * 34}-36 {side * 24}-42Z", Coral, 5);
        canvas.Soft("M-12-18L-18 0Q0-8 18 0L12-18Z", Coral, 4);
        using var body = Svg("M0-122Q30-118 31-72Q30-20 0-12Q-30-20-31-72Q-30-118 0-122Z");
        // Five spines on each side, from y -104 to -36. They must come before the body, which is
        // painted over their inner ends.
        foreach (var side in new[] { -1, 1 })
            for (var y = -104; y < -20; y += 17) canvas.Body($"M{side * 24} {y - 6}L{side * 41} {y + 8}L{side * 24} {y + 6}Z", Coral); // his spines lie flat
        canvas.Soft(body, Hex("FFD06E"), 9);
        using (canvas.Inside(body))
        {
            canvas.Oval(0, -18, 26, 24, Hex("FFF3DC", 210), blur: 4);
            foreach (var (x, y, size) in new[] { (-20, -52, 5), (-8, -46, 4), (10, -50, 5), (22, -44, 4), (0, -106, 5) }) canvas.Disc(x, y, size, Coral.WithAlpha(170));
        }
        foreach (var side in new[] { -1, 1 })
        {
            canvas.SoftOval(side * 13, -84, 10, 11, White, 3);
            canvas.Oval(side * 13, -81, 5.5f, 7, Plum);
            // The shift of -2 is not multiplied by side: the glint sits to the left in both eyes,
            // as one light would have it.
            canvas.Disc(side * 13 - 2, -85, 2.2f, White);
            canvas.Oval(side * 21, -68, 6, 4, Hex("FF5E8E", 150), blur: 1.5f);
        }
        using var smile = Svg("M-8-67Q0-59 8-67");
        canvas.ShapeLine(smile, 4, Hex("A83A78"));
    }

    /// <summary>A squid with a beret, 120 wide and 170 high, who looks to the right. The arm that paints is drawn apart.</summary>
    public static void PaintingSquid(this SKCanvas canvas)
    {
        canvas.Oval(0, 4, 44, 7, Plum.WithAlpha(90), blur: 6);
        // The two arms at the back are darker and come first; the mantle later covers where they
        // all begin.
        var far = Ink.Mix(Plum, 0.25f);
        foreach (var way in new[] { "M-12-46Q-20-20-38-18", "M14-46Q20-20 34-22" }) canvas.Limb(way, 11, far);
        foreach (var way in new[] { "M-24-50Q-30-22-52-34Q-58-42-50-48", "M-6-42Q-8-14-20-4", "M8-42Q8-16 20-4" }) canvas.Limb(way, 12, Ink);
        canvas.Soft("M0-156Q-34-134-50-104Q-34-104-32-96Q-40-66-32-46Q0-28 32-46Q40-66 32-96Q34-104 50-104Q34-134 0-156Z", Ink, 11);
        foreach (var (x, y, size) in new[] { (-14, -118, 5), (12, -108, 4), (-4, -132, 3.5f) }) canvas.Disc(x, y, size, Hex("FFB8DC", 200));
        // The eyes lie around x = 5 and not 0, and their pupils 3 further right, which turns the
        // gaze to the right.
        foreach (var x in new[] { -9, 19 })
        {
            canvas.SoftOval(x, -76, 11, 13, White, 4);
            canvas.Oval(x + 3, -75, 6, 8, Plum);
            canvas.Disc(x + 1, -79, 2.6f, White);
        }
        using var smile = Svg("M-2-56Q6-48 14-56");
        canvas.ShapeLine(smile, 4, Hex("8A1A5E"));
        // This shift and tilt last until the method ends, so anything added below would be drawn
        // in the cap's coordinates.
        using var cap = canvas.At(-6, -140, -14);
        canvas.SoftOval(0, 0, 36, 13, Hex("5A46C8"), 6);
        canvas.Limb("M0-10V-18", 5, Hex("5A46C8"));
    }

    /// <summary>From (26, -48) on the squid.</summary>
    public static void PaintingArm(this SKCanvas canvas)
    {
        canvas.Straight(10, -22, 44, -62, 6, GoldThread);
        canvas.Ball(46, -65, 8, Hex("7A5AA8"), Hex("2E1A5C"));
        // The arm comes last because its end, at (20, -36), has to close over the handle of the
        // brush.
        canvas.Limb("M0 0Q26-2 20-36", 12, Ink);
    }
}
