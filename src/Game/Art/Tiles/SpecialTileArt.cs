using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>Tiles that are not matched by their picture.</summary>
static class SpecialTileArt
{
    // each stage of the gold tile adds two cracks
    static readonly string[] Cracks =
    [
        "M-60-20L-34-12L-22-28L-4-14", "M60 10L36 2L24 18L4 8",
        "M10-62L4-36L20-24L12-4", "M-30 52L-22 26L-36 12L-14 0",
        "M40 52L32 30L14 26L6 10", "M-62 24L-44 22L-36 12",
    ];

    static readonly SKColor[] OpenColors = Colors("8A5AD0 2F8EF0 2FA89C E48A10 D8443E");

    /// <summary>Stage 0 is whole, stage 3 is about to break.</summary>
    public static void DrawGoldTile(this SKCanvas canvas, float x, float y, int stage, bool covered = false) =>
        canvas.DrawBlankTile(x, y, Hex("FFD43E"), Hex("C4700C"), _ =>
        {
            var plate = new SKRect(-49, -50, 49, 38);
            canvas.Box(plate, 20, Colors("FFF3A0 FFC52E F29A18"));
            canvas.BoxLine(plate, 20, 3, Hex("B96A08"));
            canvas.Coin(0, -7, 76);
            using (canvas.Inside(plate.Inset(-8), 24)) canvas.Straight(-70, 6, 0, -70, 9, White.WithAlpha(150));
            foreach (var crack in Cracks.Take(stage * 2)) Crack(canvas, crack);
        }, covered: covered);

    /// <summary>Its coin has flown or crumbled away: what is left is matched like any other tile, and worth nothing.</summary>
    public static void DrawSpentGoldTile(this SKCanvas canvas, bool covered) =>
        canvas.DrawBlankTile(0, 0, Hex("F0DCA8"), Hex("B0823C"), _ =>
        {
            canvas.Box(new(-49, -50, 49, 38), 20, Colors("E6C986 CFA55C"));
            canvas.BoxLine(new(-49, -50, 49, 38), 20, 3, Hex("9A6E2E"));
            canvas.Disc(0, -4, 37, Hex("F8E6B8")); // the lit lower edge
            canvas.Disc(0, -7, 37, Colors("6B4A24 94703C"));
            foreach (var (x, y, size) in new[] { (-15, 14, 5f), (-4, 19, 3.5f), (9, 15, 6), (19, 8, 3) })
                canvas.Disc(x, y, size, Hex("FFC52E"));
        }, covered: covered);

    public static void DrawFireworkTile(this SKCanvas canvas, float x, float y, bool covered = false) =>
        canvas.DrawBlankTile(x, y, Hex("5B3BC4"), Hex("3B1F96"), _ =>
        {
            canvas.Box(new(-55, -56, 55, 44), 20, Colors("2B1A78 6B46D8"));
            canvas.Rays(0, -8, 62, 12, Hex("FFD65A", 210));
            for (var i = 0; i < 12; i++)
            {
                var dot = OnCircle(0, -8, 45, i * 30 + 15);
                canvas.Disc(dot.X, dot.Y, i % 2 == 0 ? 4.5f : 3, Hex("FF8FC8"));
            }
            canvas.Thing("rocket", 0, -7, 92, shadow: 4);
        }, covered: covered);

    /// <summary>A place in a level that gets its kind when the level starts; there are five sorts of them.</summary>
    public static void DrawOpenTile(this SKCanvas canvas, float x, float y, int sort, bool covered = false) =>
        canvas.DrawBlankTile(x, y, OpenColors[sort].Lighter(0.75f), OpenColors[sort], _ =>
        {
            using var mark = Svg("M-18-26C-18-50 22-50 22-24C22-6 0-8 0 12");
            canvas.ShapeLine(mark, 18, OpenColors[sort]);
            canvas.Disc(0, 34, 10, OpenColors[sort]);
        }, covered: covered);

    /// <summary>The ring around a tile that was chosen.</summary>
    public static void DrawChosenRing(this SKCanvas canvas)
    {
        canvas.BoxLine(Around(0, 0, 142, 144), 34, 10, Hex("FF6FA8"));
        canvas.BoxLine(Around(0, 0, 142, 144), 34, 4, White);
    }

    /// <summary>The mark of a tile that gives oil, in its lower right corner.</summary>
    public static void DrawOilMark(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x + 36, y + 26);
        canvas.Oval(0, 4, 37, 37, Shadow.WithAlpha(100), blur: 4);
        canvas.Disc(0, 0, 37, White);
        canvas.Disc(0, 0, 32, Colors("FFE45C FFAE20"));
        canvas.Thing("oil-drum", 0, -1, 58, shadow: 3);
    }

    static void Crack(SKCanvas canvas, string outline)
    {
        using var crack = Svg(outline);
        using (canvas.At(0, 2.5f)) canvas.ShapeLine(crack, 8, Hex("FFF9C8")); // the lit lower edge
        canvas.ShapeLine(crack, 5.5f, Hex("6B3206"));
    }
}
