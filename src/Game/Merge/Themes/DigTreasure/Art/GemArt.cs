/*
 * Draws cut gems and raw crystals from a few corner points and four colours, and builds from them
 * the same four steps for each of the three cuts. Register adds a route for each cut and one
 * picture of all three together. Gem works out its facets from the corners, so a new cut needs no
 * drawing code, only corners that go round (0, 0) and colours from light to dark.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Three gems, each in a cut of its own: a chip, two chips, a cluster, and the jewel.</summary>
static class GemArt
{
    public static readonly Cut Green = new(
        "Green", Colors("D2FFC8 3FDB74 0C8A48 085530"), [-28, -62, 28, -62, 50, -40, 50, 40, 28, 62, -28, 62, -50, 40, -50, -40]);
    public static readonly Cut Blue = new("Blue", Colors("DDF7FF 4CBEFF 1A66DB 123A8C"), [-38, -52, 38, -52, 68, -14, 0, 66, -68, -14]);
    public static readonly Cut Red = new("Red", Colors("FFD6D6 FF5570 C4143E 740C2C"), [0, -66, 58, -33, 58, 33, 0, 66, -58, 33, -58, -33]);

    public static void Register(MergeLook look)
    {
        foreach (var cut in (Cut[])[Green, Blue, Red]) PropArt.AddRoute(look, cut.Name, Steps(cut));
        PropArt.Add(look, "Gems", canvas =>
        {
            canvas.Gem(Green, -42, -14, 0.7f, turn: -20);
            canvas.Gem(Red, 42, -14, 0.7f, turn: 16);
            canvas.Gem(Blue, 0, 22, 0.86f);
        });
    }

    /// <summary>Every edge is a facet, the brighter the more it faces the light.</summary>
    public static void Gem(this SKCanvas canvas, Cut cut, float x, float y, float scale, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, scale);
        // The numbers are taken in pairs, so their count must be even; a single one left over
        // would fail at pair[1].
        var corners = cut.Corners.Chunk(2).Select(pair => new SKPoint(pair[0], pair[1])).ToArray();
        // The flat top is the outline at 0.56 of its size, raised by 4.
        var inner = corners.Select(corner => new SKPoint(corner.X * 0.56f, corner.Y * 0.56f - 4)).ToArray();
        using var outline = Polygon(corners);
        canvas.RoundedShape(outline, 12, cut.Colors[3]);
        for (var i = 0; i < corners.Length; i++)
        {
            var next = (i + 1) % corners.Length;
            // The sum of two corners points from the centre through the middle of their edge, and
            // so serves as the way the facet faces. This holds only while the centre lies inside
            // the outline.
            var way = SKPoint.Normalize(corners[i] + corners[next]);
            // The light comes from the upper left. Red's upper left edge gets about 0.99 and mixes
            // in 0.85 of the brightest colour; the edge opposite gets -0.99 and takes nearly all
            // of the dark one. The turn isn't counted, so the shading turns with the gem.
            var light = -0.5f * way.X - 0.86f * way.Y;
            using var facet = Polygon(corners[i], corners[next], inner[next], inner[i]);
            canvas.RoundedShape(
                facet,
                1,
                light > 0 ? cut.Colors[1].Mix(cut.Colors[0], light * 0.85f) : cut.Colors[1].Mix(cut.Colors[2], 0.3f - light * 0.7f));
        }

        using var table = Polygon(inner);
        canvas.Shape(table, cut.Colors[0].Mix(cut.Colors[1], 0.45f), cut.Colors[1]);
        canvas.ShapeLine(table, 2.5f, White.WithAlpha(150));
        // The spark sits by the first corner of the cut, so the list's starting point matters.
        canvas.Spark(inner[0].X - 4, inner[0].Y, 15, White);
    }

    /// <summary>A raw crystal that grows up from (x, y).</summary>
    public static void Crystal(this SKCanvas canvas, SKColor[] colors, float x, float y, float height, float turn)
    {
        // The shape is 100 tall with its foot at the origin, so height / 100 scales it to size and
        // the turn swings it about its foot.
        using var place = canvas.At(x, y, turn, height / 100);
        using var whole = Svg("M-15 0L-21-72L0-100L21-72L15 0Z");
        using var lit = Svg("M-15 0L-21-72L0-100L1-68V0Z");
        canvas.RoundedShape(whole, 7, colors[3]);
        canvas.Shape(whole, colors[1], colors[2]);
        canvas.Shape(lit, colors[0], colors[1]);
    }

    static Action<SKCanvas>[] Steps(Cut cut) =>
    [
        canvas => canvas.Gem(cut, 0, 10, 0.86f, turn: 18),
        canvas =>
        {
            canvas.Gem(cut, -32, -10, 0.64f, turn: -18);
            canvas.Gem(cut, 32, 24, 0.64f, turn: 18);
        },
        canvas =>
        {
            // The tall middle crystal comes last to stand in front, and the stone after it hides
            // the feet at 60, as it covers 48 to 76.
            foreach (var (x, height, turn) in new[] { (-18, 104, -34), (18, 112, 32), (0, 138, 0) })
                canvas.Crystal(cut.Colors, x, 60, height, turn);
            canvas.Box(Around(0, 62, 104, 28), 14, Colors("A79CB0 5A5066"));
        },
        canvas =>
        {
            canvas.Rays(0, 0, 102, 10, cut.Colors[1]);
            canvas.Gem(cut, 0, 4, 1.1f);
        },
    ];

    /// <param name="Colors">From its brightest light to its outline.</param>
    /// <param name="Corners">X and y in turn, clockwise.</param>
    public sealed record Cut(string Name, SKColor[] Colors, int[] Corners);
}
