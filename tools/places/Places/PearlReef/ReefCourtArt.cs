/*
 * Draws figures for a court under the sea as extension methods on SKCanvas. None of them calls
 * another: the caller moves the canvas first, and each figure is built around its own (0, 0), with
 * heights as negative y. Within a method the order of the calls is the order of the layers, so a
 * later shape covers an earlier one. PaintingSquid and PaintingArm belong together and share Ink,
 * so that arm and body match.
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
        canvas.Soft("M-10-22L-26 0Q0-10 26 0L10-22Z", Coral, 5);
        // Fifteen spines turn about the body's middle at (0, -66). They start 40 away from it,
        // inside the body that is painted later with radii 41 and 45, so their feet are hidden and
        // the tips at 54 look out.
        for (var turn = 0; turn < 360; turn += 24)
            using (canvas.At(0, -66, turn)) canvas.Soft("M-6-40L0-54L6-40Z", Coral, 3); // a few spines never lie flat
        foreach (var side in new[] { -1, 1 }) canvas.Soft($"M{side * 30}-62Q{side * 56}-76 {side * 54}-48Q{side * 42}-40 {side * 30}-48Z", Coral, 5);
        canvas.SoftOval(0, -66, 41, 45, Hex("FFD25E"), 11);
        canvas.SoftOval(0, -44, 27, 19, Hex("FFF6E0"), 6);
        foreach (var (x, y, size) in new[] { (-26, -94, 5), (-10, -102, 4), (12, -100, 5), (28, -92, 4) }) canvas.Disc(x, y, size, Coral.WithAlpha(190));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.SoftOval(side * 18, -78, 13, 14, White, 4);
            canvas.Oval(side * 17, -76, 7.5f, 9, Plum);
            // The shift of -2.5 is not multiplied by side, so both glints sit left of their
            // pupils, at 14.5 and -19.5, as from one light.
            canvas.Disc(side * 17 - 2.5f, -80, 3, White);
            canvas.Oval(side * 29, -60, 7, 4.5f, Hex("FF5E8E", 150), blur: 1.5f);
        }
        canvas.SoftOval(0, -57, 9, 7, Hex("FF7E9C"), 3);
        canvas.Straight(-4, -57, 4, -57, 2.5f, Hex("A83A78"));
    }

    /// <summary>The sea king's own, 250 high. Its shaft stands at (0, 0).</summary>
    public static void GoldenTrident(this SKCanvas canvas, bool isBroken)
    {
        var gold = Hex("FFC23E");
        canvas.Rod(0, -4, 0, -208, 21, gold);
        using (var fork = Svg(isBroken ? "M-62-196Q-66-128 0-122" : "M-62-196Q-66-128 0-122Q66-128 62-196")) canvas.BentRod(fork, 19, gold);
        // A broken trident lacks its right prong here and in the fork above, so change both
        // together. The cast gives the lists a type, which a collection expression does not have
        // by itself.
        foreach (var (x, y) in isBroken ? [(-62, -190), (0, -206)] : ((int, int)[])[(-62, -190), (62, -190), (0, -206)])
            canvas.Soft($"M{x} {y - 56}Q{x + 8} {y - 20} {x + 27} {y + 10}Q{x} {y - 4} {x - 27} {y + 10}Q{x - 8} {y - 20} {x} {y - 56}Z", gold, 6);
        foreach (var y in new[] { -34, -78 }) canvas.Box(Around(0, y, 30, 13), 6, Hex("FFF0A8"), gold, Hex("D07A34"));
        // Hides the joint at (0, -122), where the fork crosses the shaft or, if broken, ends.
        canvas.Ball(0, -122, 21, Hex("8CF4E8"), Hex("1C8CB0"));
        canvas.Oval(-6, -130, 6, 4, White);
    }

    /// <summary>A squid with a beret, 120 wide and 170 high, who looks to the right. The arm that paints is drawn apart.</summary>
    public static void PaintingSquid(this SKCanvas canvas)
    {
        canvas.Oval(0, 4, 44, 7, Plum.WithAlpha(90), blur: 6);
        var far = Ink.Mix(Plum, 0.25f);
        foreach (var way in new[] { "M-12-46Q-20-20-38-18", "M14-46Q20-20 34-22" }) canvas.Limb(way, 11, far);
        foreach (var way in new[] { "M-24-50Q-30-22-52-34Q-58-42-50-48", "M-6-42Q-8-14-20-4", "M8-42Q8-16 20-4" }) canvas.Limb(way, 12, Ink);
        canvas.Soft("M0-156Q-34-134-50-104Q-34-104-32-96Q-40-66-32-46Q0-28 32-46Q40-66 32-96Q34-104 50-104Q34-134 0-156Z", Ink, 11);
        foreach (var (x, y, size) in new[] { (-14, -118, 5), (12, -108, 4), (-4, -132, 3.5f) }) canvas.Disc(x, y, size, Hex("FFB8DC", 200));
        foreach (var x in new[] { -9, 19 })
        {
            canvas.SoftOval(x, -76, 11, 13, White, 4);
            canvas.Oval(x + 3, -75, 6, 8, Plum);
            canvas.Disc(x + 1, -79, 2.6f, White);
        }
        using var smile = Svg("M-2-56Q6-48 14-56");
        canvas.ShapeLine(smile, 4, Hex("8A1A5E"));
        // This lasts to the end of the method, so what follows is measured from the tilted beret.
        // Parts of the body belong above it.
        using var cap = canvas.At(-6, -140, -14);
        canvas.SoftOval(0, 0, 36, 13, Hex("5A46C8"), 6);
        canvas.Limb("M0-10V-18", 5, Hex("5A46C8"));
    }

    /// <summary>From (26, -48) on the squid.</summary>
    public static void PaintingArm(this SKCanvas canvas)
    {
        // The brush goes first, so that the arm's end at (20, -36) lies over the handle and seems
        // to grip it.
        canvas.Straight(10, -22, 44, -62, 6, GoldThread);
        canvas.Ball(46, -65, 8, Hex("7A5AA8"), Hex("2E1A5C"));
        canvas.Limb("M0 0Q26-2 20-36", 12, Ink);
    }
}
