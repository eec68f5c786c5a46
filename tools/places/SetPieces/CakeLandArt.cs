using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Land that was baked: terraces of sponge under icing, and milk that falls from one to the next.</summary>
static class CakeLandArt
{
    static readonly SKColor Sponge = Hex("F6C27C"), Crumb = Hex("B8683C"), Milk = Hex("FFB4CE");

    /// <summary>One layer of the cake: its top lies between two ridges, and its icing runs down over its face.</summary>
    /// <param name="drip">How far it runs: behind other things less is calmer.</param>
    public static void CakeTerrace(this SKCanvas canvas, Ridge back, Ridge front, float face, SKColor[] icing, float drip = 1)
    {
        Face(canvas, front, face);
        var chance = new Random((int)front.Level);
        List<SKPoint> tips = [];
        using var top = Iced(back, front, face * 0.62f, drip, tips, chance);
        using (canvas.At(5, 11)) canvas.ShapeLine(top, 12, Hex("7A2C4A", 110), blur: 6);
        canvas.Shape(top, icing);
        using var clip = canvas.Inside(top);
        PaletteKnife(canvas, back.Level, front.Level, chance);
        using (canvas.At(-2, -2)) canvas.ShapeLine(top, 12, icing[^1].Mix(Hex("1E5A80"), 0.4f).WithAlpha(140), blur: 5);
        foreach (var tip in tips)
            canvas.Oval(tip.X - face * 0.06f, tip.Y - face * 0.24f, face * 0.035f, face * 0.1f, White.WithAlpha(190), blur: 1);
    }

    static void Face(SKCanvas canvas, Ridge front, float face)
    {
        using var sponge = Band(front, -20, face + 40);
        canvas.Shape(sponge, Sponge.Lighter(0.2f), Sponge, Sponge.Mix(Crumb, 0.6f));
        using var clip = canvas.Inside(sponge);
        var chance = new Random((int)face);
        for (var i = 0; i < 260; i++)
        {
            float x = chance.Next(1080), size = 2 + 4 * chance.NextSingle();
            canvas.Oval(x, front.At(x) + face * chance.NextSingle(), size, size * 0.7f, Crumb.WithAlpha(70));
        }
        foreach (var (share, width, color) in new[] { (0.56f, 0.17f, Hex("FFF3DC")), (0.66f, 0.08f, Hex("E8447A")) })
        {
            using var filling = Band(front, face * share, face * (share + width));
            canvas.Shape(filling, color.Lighter(0.1f), color);
        }
    }

    static SKPath Band(Ridge ridge, float from, float to)
    {
        var across = Enumerable.Range(-4, 64).Select(i => i * 20f).ToArray();
        var upper = across.Select(x => new SKPoint(x, ridge.At(x) + from));
        var lower = across.Select(x => new SKPoint(x, ridge.At(x) + to));
        return Polygon([.. upper, .. lower.Reverse()]);
    }

    static SKPath Iced(Ridge back, Ridge front, float longest, float drip, List<SKPoint> tips, Random chance)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(-80, back.At(-80));
        for (var x = -60; x <= 1160; x += 20) builder.LineTo(x, back.At(x));
        for (var right = 1160f; right > -80;)
        {
            var width = longest * (0.7f + 0.6f * chance.NextSingle());
            var length = drip * longest * (0.3f + 0.95f * MathF.Pow(chance.NextSingle(), 1.6f)); // few are long
            float left = right - width, drop = front.At(right - width / 2) + length;
            tips.Add(new(right - width / 2, drop));
            builder.LineTo(right, front.At(right));
            builder.CubicTo(right - width * 0.3f, front.At(right), right - width * 0.05f, drop, right - width / 2, drop);
            builder.CubicTo(left + width * 0.05f, drop, left + width * 0.3f, front.At(left), left, front.At(left));
            right = left - longest * 0.8f * chance.NextSingle();
        }
        builder.Close();
        return builder.Detach();
    }

    static void PaletteKnife(SKCanvas canvas, float top, float bottom, Random chance)
    {
        for (var i = 0; i < 26; i++)
        {
            float x = chance.Next(-60, 1100), y = chance.Next((int)top, (int)bottom + 30), half = 60 + y / 9;
            using var stroke = Svg($"M{x - half} {y}Q{x} {y - half * 0.22f} {x + half} {y + half * 0.05f}");
            canvas.ShapeLine(stroke, half * 0.13f, i % 2 == 0 ? White.WithAlpha(80) : Hex("2E9AA0", 34), blur: half * 0.04f);
        }
    }

    /// <summary>A pool or a stream in the icing. The outline is in SVG notation.</summary>
    public static void MilkPool(this SKCanvas canvas, string outline)
    {
        using var pool = Svg(outline);
        canvas.ShapeLine(pool, 16, Hex("FAFFF4", 150), blur: 3);
        canvas.Shape(pool, Milk.Lighter(0.5f), Milk, Milk.Mix(Hex("E85A92"), 0.3f));
        using var clip = canvas.Inside(pool);
        using (canvas.At(4, 8)) canvas.ShapeLine(pool, 14, Hex("C8407C", 130), blur: 6);
        WaterArt.Glitter(canvas, pool.Bounds, (int)(pool.Bounds.Width / 12));
    }

    /// <summary>Milk that falls over the edge of a terrace, into foam.</summary>
    public static void MilkFall(this SKCanvas canvas, float x, float top, float bottom, float width)
    {
        using var place = canvas.At(x, top);
        float half = width / 2, height = bottom - top;
        using var fall = Svg(
            $"M{-half} -14H{half}Q{half * 1.1f} 14 {half * 1.12f} {height}H{-half * 1.12f}Q{-half * 1.1f} 14 {-half} -14Z");
        using var sides = Svg($"M{half} 20L{half * 1.12f} {height}M{-half} 20L{-half * 1.12f} {height}");
        canvas.ShapeLine(sides, 14, Hex("7A2C4A", 100), blur: 6);
        canvas.Shape(fall, Milk.Clear(), Milk, Milk.Lighter(0.5f), Milk.Lighter(0.2f), Milk, Milk.Lighter(0.4f), Milk.Lighter(0.7f));
        var chance = new Random((int)x);
        using (canvas.Inside(fall))
        {
            for (var i = 0; i < 34; i++)
            {
                float side = half * 1.1f * (chance.NextSingle() * 2 - 1), from = height * (0.1f + 0.6f * chance.NextSingle());
                canvas.Straight(side, from, side * 1.04f, from + height * 0.45f, width * (0.01f + 0.03f * chance.NextSingle()),
                    i % 3 == 0 ? Hex("E85A92", 70) : White.WithAlpha(150));
            }
        }
        canvas.Oval(0, height, half * 1.5f, half * 0.3f, White.WithAlpha(170), blur: half * 0.12f);
        for (var i = 0; i < 40; i++)
        {
            float side = chance.NextSingle() * 2 - 1, near = i / 40f;
            var radius = width * (0.04f + 0.06f * chance.NextSingle()) * (1.2f - MathF.Abs(side) * 0.5f);
            canvas.Ball(side * half * 1.3f, height + (near * 2 - 1) * half * 0.16f, radius, White, Hex("FFC9DC"));
        }
    }
}
