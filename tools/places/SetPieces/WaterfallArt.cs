using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class WaterfallArt
{
    /// <summary>Falling water, in long soft strands.</summary>
    /// <param name="spot">Where it is, from 0 to 1 from its left to its right edge, and from above to below.</param>
    /// <param name="isLow">Then each strand reaches from its top to its foot.</param>
    public static void SoftFall(this SKCanvas canvas, Func<float, float, SKPoint> spot, int strands, SKColor[] water, bool isLow = false)
    {
        var steps = Enumerable.Range(0, 25).Select(step => step / 24f).ToArray();
        using SKPath bed = Polygon([.. steps.Select(down => spot(0, down)), .. steps.Select(aside => spot(aside, 1)),
            .. steps.Select(up => spot(1, 1 - up)), .. steps.Select(aside => spot(1 - aside, 0))]);
        canvas.Shape(bed, water);
        using var clip = canvas.Inside(bed);
        for (var i = 0; i < strands; i++)
        {
            float aside = (i * 5 % strands + 0.5f) / strands, start = isLow ? -0.2f : i * 0.37f % 0.5f - 0.2f, end = isLow ? 1.2f : start + 0.6f + i * 0.23f % 0.4f, half = (0.42f + i % 3 * 0.16f) / strands;
            using var strand = Polygon([.. steps.Select(along => Edge(along, -1)), .. steps.Reverse().Select(along => Edge(along, 1))]);
            var color = i % 4 == 1 ? Hex("2CA4DC", 130) : White.WithAlpha((byte)(160 + i % 3 * 40));
            canvas.Shape(strand, isLow ? [color] : [color.Clear(), color, color, color.Clear()]);

            SKPoint Edge(float along, int side)
            {
                var down = float.Lerp(start, end, along);
                return spot(aside + side * half * MathF.Sqrt(MathF.Max(0, MathF.Sin(along * MathF.PI))) + (isLow ? 0 : 0.05f * MathF.Sin(down * 7 + i * 1.7f)), down);
            }
        }
    }

    /// <summary>Where water arrives; (x, y) is the middle of it.</summary>
    public static void FallsFoam(this SKCanvas canvas, float x, float y, float half)
    {
        canvas.Oval(x, y - half * 0.3f, half * 0.95f, half * 0.5f, White.WithAlpha(120), blur: half * 0.2f);
        for (var i = 0; i < 13; i++)
        {
            float aside = i * 5 % 13 / 6f - 1, size = half * (0.13f + i * 7 % 5 * 0.03f) * (1.3f - MathF.Abs(aside) * 0.6f);
            canvas.Oval(x + aside * half, y - i * 31 % 11 * half * 0.012f, size * 1.5f, size, White.WithAlpha(200), blur: size * 0.2f);
        }
    }
}
