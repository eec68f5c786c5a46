/*
 * Hangs cloth across a picture that is 1080 wide: scallops along the top, or flags on a sagging
 * rope. Both methods go through the given colours in turn and start again when they run out.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Cloth that says from afar that something is on.</summary>
static class FairClothArt
{
    /// <summary>Cloth that hangs in scallops along the upper edge, lowest in the corners.</summary>
    public static void Valance(this SKCanvas canvas, float middle, float drop, SKColor[] cloths, bool hasLamps = true)
    {
        const int panels = 9;
        for (var i = 0; i < panels; i++)
        {
            float left = -30 + i * 1140f / panels, right = left + 1140f / panels;
            canvas.Soft(
                FormattableString.Invariant($"M{left}-270H{right}V{Edge(right)}Q{(left + right) / 2} {(Edge(left) + Edge(right)) / 2 + 84} {left} {Edge(left)}Z"),
                cloths[i % cloths.Length], 14);
            if (!hasLamps) continue;
            // The lamp sits on the left seam, where both neighbours are already painted; on the
            // right one, the next panel would cover half of it.
            canvas.Glow(left, Edge(left) + 4, 44, Hex("FFF0A0", 210));
            canvas.Ball(left, Edge(left) + 4, 15, Hex("FFFDE8"), Hex("FFC84C"));
        }

        // A parabola around x = 540: middle there, middle + drop at 0 and 1080.
        float Edge(float x) => middle + drop * MathF.Pow((x - 540) / 540, 2);
    }

    /// <summary>Small flags on a rope.</summary>
    public static void Pennants(this SKCanvas canvas, SKPoint from, SKPoint to, float sag, float size, SKColor[] cloths)
    {
        // Expects the ends at least one size apart; 1000 with a size of 90 gives 11 flags.
        var count = (int)(SKPoint.Distance(from, to) / size);
        SKPoint[] knots = [.. Enumerable.Range(0, count + 1).Select(i => i / (float)count).Select(share =>
            new SKPoint(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share)))];
        for (var i = 0; i < count; i++)
        {
            // The tip lies square to the rope: for level knots 100 apart, 50 along and 115 down.
            // It points down only if the rope runs from left to right.
            SKPoint one = knots[i], other = knots[i + 1], tip = new((one.X + other.X) / 2 - (other.Y - one.Y) * 0.9f, (one.Y + other.Y) / 2 + (other.X - one.X) * 1.15f);
            canvas.Soft(FormattableString.Invariant($"M{one.X + 3} {one.Y}L{other.X - 3} {other.Y}L{tip.X} {tip.Y}Z"), cloths[i % cloths.Length], size * 0.12f);
        }
        using var rope = Polyline(knots);
        canvas.Rod(rope, 6, Hex("FFE9C0"));
    }
}
