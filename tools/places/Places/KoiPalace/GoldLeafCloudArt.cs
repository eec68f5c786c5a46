using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Clouds of gold leaf, as on old folding screens: they hide what the painter doesn't want to tell.</summary>
static class GoldLeafCloudArt
{
    static readonly SKColor Plum = Hex("5A2458");

    /// <summary>Made of bars with round ends that grow into each other.</summary>
    public static void GoldLeafCloud(this SKCanvas canvas, params SKRect[] bars)
    {
        using var cloud = Union(bars);
        using (canvas.At(10, 24)) canvas.Shape(cloud, Plum.WithAlpha(40));
        using (canvas.At(4, 12)) canvas.ShapeLine(cloud, 14, Plum.WithAlpha(80), blur: 9);
        canvas.Shape(cloud, Colors("FFF6CC FFE08A F6B956"));
        Flecks(canvas, cloud);
        using var inside = canvas.Inside(cloud);
        Leaf(canvas, cloud.Bounds);
        canvas.ShapeLine(cloud, 34, Hex("FFF9DC", 150), blur: 7);
        canvas.ShapeLine(cloud, 30, Hex("C9823E", 130));
        canvas.ShapeLine(cloud, 25, Hex("FFEFB4"));
    }

    /// <summary>What blew away while the painter laid it on.</summary>
    static void Flecks(SKCanvas canvas, SKPath cloud)
    {
        using var edge = new SKPathMeasure(cloud);
        var chance = new Random((int)edge.Length);
        for (var way = 0f; way < edge.Length; way += chance.Next(10, 40))
        {
            edge.GetPosition(way, out var spot);
            using var fleck = canvas.At(spot.X + chance.Next(-46, 47), spot.Y + chance.Next(-20, 70), chance.Next(90));
            canvas.Box(Around(0, 0, chance.Next(4, 12), chance.Next(4, 12)), 1, Hex("FFF0B0"), Hex("F0B050"));
        }
    }

    static SKPath Union(SKRect[] bars)
    {
        using var builder = new SKPathBuilder();
        foreach (var bar in bars)
        {
            using var round = new SKRoundRect(bar, bar.Height / 2);
            builder.AddRoundRect(round);
        }
        using var all = builder.Detach();
        return all.Simplify();
    }

    /// <summary>The leaf was laid in squares, and no two shine alike.</summary>
    static void Leaf(SKCanvas canvas, SKRect area)
    {
        const int square = 76;
        var chance = new Random((int)(area.Left + area.Top));
        for (var x = area.Left; x < area.Right; x += square)
            for (var y = area.Top; y < area.Bottom; y += square)
            {
                var shine = (chance.Next(2) == 0 ? White : Hex("D88A3A")).WithAlpha((byte)chance.Next(40));
                canvas.Box(new(x, y, x + square + 2, y + square + 2), 0, shine);
            }
    }
}
