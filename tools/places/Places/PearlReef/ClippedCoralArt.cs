using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a gardener grows below the waves. Everything stands with its foot at (x, y).</summary>
static class ClippedCoralArt
{
    static readonly SKColor Plum = Hex("4A2A86");

    /// <summary>A frond that rolls itself up; a negative height mirrors it.</summary>
    public static void SeaCurl(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        using var place = canvas.At(x, y);
        canvas.Scale(height / 100, MathF.Abs(height) / 100);
        for (var risen = 0.08f; risen < 0.97f; risen += 0.05f)
        {
            var (tip, size) = (At(risen, 5.6f - 3.6f * risen), 3.2f - 2.1f * risen);
            canvas.Ball(tip.X, tip.Y, size, White, color.Lighter(0.2f));
        }
        foreach (var (aside, share, tone) in ((float, float, SKColor)[])
            [(0, 1, color.Mix(Plum, 0.4f)), (0.2f, 0.74f, color), (0.4f, 0.24f, color.Lighter(0.5f))])
            for (var risen = 0f; risen < 1; risen += 0.002f)
            {
                var (spot, width) = (At(risen, 0), 2.9f - 2 * risen);
                canvas.Disc(spot.X - width * aside, spot.Y - width * aside, width * share, tone);
            }

        // a stem that leans, then two turns that close; out is the distance from its middle line
        static SKPoint At(float risen, float outwards)
        {
            const float stem = 0.45f;
            if (risen < stem)
            {
                var up = risen / stem;
                return new(-14 * MathF.Sin(up * MathF.PI / 2) - outwards, -70 * up);
            }
            var rolled = (risen - stem) / (1 - stem);
            return OnCircle(6 - 3 * rolled, -70, 20 * MathF.Pow(1 - rolled * 0.8f, 1.2f) + outwards * (1 - rolled), 180 + rolled * 600);
        }
    }

    /// <summary>Soap bubbles in a heap.</summary>
    public static void BathFoam(this SKCanvas canvas, float x, float y, float half, int count = 40)
    {
        for (var i = 0; i < count; i++)
        {
            var spot = OnCircle(0, 0, MathF.Sqrt(1 - i / (float)count), i * 137.5f);
            float radius = half * (0.13f + 0.09f * MathF.Sin(i * 2.1f)), left = x + spot.X * half, top = y + spot.Y * half * 0.42f;
            canvas.Glow(left, top, radius, White.WithAlpha(40), Hex("F6D8FF", 70), Hex(i % 2 == 0 ? "FFD9EC" : "C8F4F4", 210));
            canvas.Oval(left - radius * 0.36f, top - radius * 0.4f, radius * 0.24f, radius * 0.15f, White.WithAlpha(235));
        }
    }
}
