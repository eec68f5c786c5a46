/*
 * Builds a palace out of simple parts, painted from back to front. PearlCastle scales the canvas
 * so that its numbers hold for a height of 480, and the helpers work in that measure: Crown for
 * the pearl and its claws, Tiled for walls, Cornice for ledges, and Tower, Banner and Arch for the
 * rest. Nearer blocks cover parts of those behind them, so the order of calls is part of the
 * picture. isLit is handed down to the windows and decides between a shining palace and a dark one
 * with kelp on it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The palace of the sea. The largest pearl of all is its dome.</summary>
static class PearlCastleArt
{
    const string Wall = "FFFFFF FFF3E4 F3D3E4 B48CD4";

    static readonly SKColor Gold = Hex("FFC653"), Amber = Hex("D9803E"), Lilac = Hex("B98AF4"), Plum = Hex("4A2A86");

    /// <summary>(x, y) is the foot of its stairs. Its crown is bare as long as its pearl is away.</summary>
    public static void PearlCastle(this SKCanvas canvas, float x, float y, float height, bool isLit)
    {
        using var place = canvas.At(x, y, scale: height / 480);
        canvas.Oval(10, -14, 310, 26, Plum.WithAlpha(120), blur: 10);
        foreach (var side in (int[])[-1, 1]) canvas.SpiralTower(side * 172, -130, 300, Gold.Mix(Hex("FFB0A0"), 0.3f), isLit);
        if (isLit) foreach (var side in (int[])[-1, 1]) canvas.Breath(side * 172, -430, 70, 4);
        // The crown comes before the main block, whose cornice at -262 then hides the feet of the
        // claws.
        Crown(canvas, isLit);
        Tiled(canvas, "M-104-40V-262H104V-40Z");
        Cornice(canvas, 0, -262, 232);
        foreach (var window in (int[])[-62, 0, 62]) Arch(canvas, window, -176, 15, 34, isLit);
        Tiled(canvas, "M-240-8V-90H240V-8Z");
        Cornice(canvas, 0, -92, 490);
        foreach (var side in (int[])[-1, 1]) Arch(canvas, side * 196, -34, 11, 22, isLit);
        foreach (var side in (int[])[-1, 1]) Tower(canvas, side * 250, isLit);
        Tiled(canvas, "M-142-8V-126H142V-8Z");
        Cornice(canvas, 0, -128, 300);
        foreach (var side in (int[])[-1, 1]) Banner(canvas, side * 98);
        if (!isLit) foreach (var (root, tall) in ((int, int)[])[(-150, 170), (72, 130), (128, 230)]) canvas.Kelp(root, -8, tall, Hex("3FA88E"));
        canvas.Scallop(0, -124, 66, Lilac);
        Arch(canvas, 0, -22, 42, 66, isLit);
        // From the top step down, as each lower one stands in front: 162 wide at -30, then 206 at
        // -19, then 250 at -8.
        for (var step = 2; step >= 0; step--)
            canvas.Box(Around(0, -8 - step * 11, 250 - step * 44, 16), 8, White, Hex("F6DCEA"), Hex("B48CD4"));
    }

    static void Crown(SKCanvas canvas, bool isLit)
    {
        if (isLit)
        {
            canvas.Glow(0, -400, 250, Hex("FFE8A8"), Hex("FFDE98", 190), Hex("FFB890", 90), Hex("FFB890", 0));
            canvas.Ball(0, -400, 152, Hex("FFFAF4"), Hex("C488D8"));
            foreach (var (turn, reach, color) in new[] { (60, 96, Hex("FFB4D4", 170)), (120, 100, Hex("FFD0A4", 220)), (190, 92, Hex("C8B8FF", 170)), (250, 84, Hex("B4F0EC", 150)) })
            {
                var sheen = OnCircle(0, -400, 92, turn);
                canvas.Glow(sheen.X, sheen.Y, reach * 0.86f, color, color.Clear());
            }
            canvas.Oval(-58, -462, 38, 24, White.WithAlpha(235), blur: 5);
            canvas.Disc(-96, -414, 9, White.WithAlpha(200));
            canvas.Oval(4, -524, 46, 10, Plum.WithAlpha(80), blur: 6);
            canvas.Thing("crown", 0, -570, 104);
        }
        // The claws are drawn with or without the pearl, and after it, so they hold it from the
        // front. Their tips rise with the square of i: -322 in the middle, -334 beside it, -370 at
        // the ends.
        for (var i = -2; i <= 2; i++)
        {
            var tip = -322 - i * i * 12;
            using var claw = Svg($"M{i * 40 - 22}-262Q{i * 58 - 10}-290 {i * 62} {tip}Q{i * 52 + 12}-290 {i * 40 + 22}-262Z");
            canvas.Body(claw, Gold);
            canvas.Ball(i * 62, tip, 9, White, Gold);
        }
    }

    /// <summary>Built of rows of small shells.</summary>
    static void Tiled(SKCanvas canvas, string outline)
    {
        canvas.Across(outline, Wall);
        using var wall = Svg(outline);
        // The shells lie at the same places for every wall, x from about -163 to 162, and the clip
        // cuts them to the outline; a wider wall is plain beyond that. Odd rows move by 13, half
        // the step between shells.
        using var clip = canvas.Inside(wall);
        for (var row = 0; row < 12; row++)
            for (var x = -150 + row % 2 * 13; x < 160; x += 26) canvas.OvalLine(x, -262 + row * 22, 13, 17, 2, Lilac.WithAlpha(38));
    }

    static void Tower(SKCanvas canvas, float x, bool isLit)
    {
        using var place = canvas.At(x, 0);
        canvas.Across("M-40-14L-34-206H34L40-14Q0 2-40-14Z", Wall);
        canvas.RoyalPearl(0, -232, 42);
        Cornice(canvas, 0, -208, 92);
        canvas.Rod(0, -272, 0, -292, 6, Gold);
        canvas.Ball(0, -294, 8, White, Gold);
        Arch(canvas, 0, -128, 13, 30, isLit);
        canvas.Box(new(-38, -74, 38, -64), 5, Gold.Lighter(0.5f), Gold, Amber);
    }

    static void Cornice(SKCanvas canvas, float x, float y, float width)
    {
        canvas.Box(Around(x, y + 9, width - 14, 14), 3, Plum.WithAlpha(70));
        canvas.Box(Around(x, y, width, 20), 10, Gold.Lighter(0.65f), Gold, Amber);
        // Beads start 13 from the left end, and the limit keeps the last one off the right end: a
        // width of 92 gives five, from -33 to 37.
        for (var bead = -width / 2 + 13; bead < width / 2 - 6; bead += 17.5f) canvas.Ball(x + bead, y - 1, 6, White, Hex("D8A8E4"));
    }

    static void Banner(SKCanvas canvas, float x)
    {
        using var cloth = Svg($"M{x - 17}-114H{x + 17}V-50L{x}-64L{x - 17}-50Z");
        canvas.Shape(cloth, Lilac, Hex("8C5CDC"));
        canvas.Ball(x, -88, 8, White, Gold);
    }

    static void Arch(SKCanvas canvas, float x, float foot, float half, float height, bool isLit)
    {
        // height counts only to where the round top begins, and the top adds half: the gate, with
        // foot -22, height 66 and half 42, reaches up to -130.
        using var arch = Svg($"M{x - half} {foot}V{foot - height}A{half} {half} 0 0 1 {x + half} {foot - height}V{foot}Z");
        canvas.ShapeLine(arch, 5 + half * 0.2f, Gold);
        canvas.Shape(arch, isLit ? Colors("FFFDE0 FFE488 FFB04E") : Colors("3A2468 5E3F92"));
        if (isLit) canvas.Glow(x, foot - height * 0.6f, half * 1.9f, Hex("FFF2B8", 170));
    }
}
