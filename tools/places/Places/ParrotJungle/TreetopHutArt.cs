/*
 * Paints a hut from back to front, so that each part covers the joints of the one before: struts,
 * wall, windows, door, roof, and last the platform over the foot of the wall. TreetopHut moves the
 * canvas and then calls its helpers, which rely on that move and count from the middle of the
 * floor. isWorn is handed on to Door and Platform, and decides whether HoleInRoof is called or a
 * lit window is set in the roof.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A round hut of bamboo on a platform, 260 wide.</summary>
static class TreetopHutArt
{
    static readonly SKColor Bamboo = Hex("F2C470"), Timber = Hex("B06C44");

    /// <summary>(x, y) is the middle of its floor.</summary>
    public static void TreetopHut(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        using var place = canvas.At(x, y);
        using var faded = canvas.Weathered(isWorn);
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * 96, 4, side * 30, 56, 13, Timber);
        canvas.Across("M-92 0L-84-118H84L92 0Z", "FFE9A8 F2C070 C07C54 7C4460");
        // The factor spreads the canes towards the foot, much as the wall itself widens: one at
        // -78 ends at -83.5.
        for (var cane = -78; cane < 90; cane += 17) canvas.Straight(cane, -110, cane * 1.07f, -2, 2.5f, Timber.WithAlpha(120));
        canvas.CottageWindow(-50, -40, 36, 42, !isWorn, Timber);
        canvas.CottageWindow(50, -40, 36, 42, !isWorn, Timber);
        Door(canvas, isWorn);
        canvas.Box(new(-96, -128, 96, -84), 0, Shadow.WithAlpha(120), Shadow.Clear()); // the roof's shade
        canvas.StrawDome(0, -98, 128, 176, 6, isWorn ? Bamboo.Mix(Timber, 0.3f) : Hex("F4B44C"));
        if (isWorn) HoleInRoof(canvas);
        else canvas.CottageWindow(0, -158, 40, 46, true, Timber);
        Platform(canvas, isWorn);
    }

    static void Door(SKCanvas canvas, bool isWorn)
    {
        using var door = Svg("M-21 0V-58A21 21 0 0 1 21-58V0Z");
        canvas.RoundedShape(door, 9, Timber.Lighter(0.2f), Timber.Mix(Shadow, 0.4f));
        canvas.Shape(door, isWorn ? Colors("4A2C58 6A4468") : Colors("FF6F9E D83C7C"));
        if (isWorn) canvas.BoardedUp(0, 22, 30, 110);
    }

    static void HoleInRoof(SKCanvas canvas)
    {
        using var hole = Svg("M22-212L48-224L74-198L68-164L40-152L20-176Z");
        canvas.RoundedShape(hole, 9, Hex("3A2044"), Hex("5A3A5C"));
        foreach (var x in (int[])[34, 56]) canvas.Rod(x, -146, x - 4, -224, 6, Timber);
    }

    static void Platform(SKCanvas canvas, bool isWorn)
    {
        foreach (var x in (int[])[-118, -70, 70, 118]) canvas.Rod(x, 0, x, isWorn && x == 70 ? -18 : -46, 8, Bamboo);
        // When worn, the right rail sinks from -42 to -14, to meet the post at 70, which is then
        // 18 high instead of 46. Both rails end 64 from the middle, which leaves the way to the
        // door free.
        foreach (var side in (int[])[-1, 1])
            canvas.Rod(side * 122, -42, side * 64, isWorn && side > 0 ? -14 : -42, 8, Bamboo);
        for (var x = -120; x <= 120; x += 20) canvas.Ball(x, 6, 12, Bamboo.Lighter(0.2f), Timber.Mix(Shadow, 0.3f));
        canvas.Rod(-130, 20, 130, 20, 11, Timber);
    }
}
