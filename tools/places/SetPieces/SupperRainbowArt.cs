using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A rainbow with a foot in the clouds and one on a table.</summary>
static class SupperRainbowArt
{
    public static readonly SKColor[] Bands = Colors("FF5468 FF9440 FFD640 5FD870 38B8F4 9468F0");

    /// <summary>So many degrees above its right foot it leaves the circle, and begins to pour.</summary>
    const float Pouring = 30;

    /// <summary>(x, y) is the middle between its feet. Before supper it has run out of colours.</summary>
    public static void SupperRainbow(this SKCanvas canvas, float x, float y, float radius, bool isPale)
    {
        using var place = canvas.At(x, y, scale: radius / 240);
        foreach (var (i, band) in Bands.Index())
        {
            using var line = Strokes.Line(18.6f, isPale ? Hex(i % 2 == 0 ? "7880B4" : "5C649C", 235) : band);
            line.StrokeCap = SKStrokeCap.Butt;
            if (!isPale) line.Shader = Gradients.Down(-240, 0, [band.Lighter(0.28f), band, band]);
            var far = 231 - i * 18;
            canvas.DrawArc(new(-far, -far, far, far), 180, isPale ? 180 : 180.5f - Pouring, false, line);
        }
        if (isPale) return;
        canvas.Arc(232, 200, 76, 5, White.WithAlpha(170));
        canvas.Glow(-110, -190, 240, Hex("FFFBE0", 90));
    }

    /// <summary>Its right foot runs down to a point, and grows as narrow as what it becomes there.</summary>
    public static void PourRainbow(this SKCanvas canvas, SKPoint middle, float radius, SKPoint to, float width)
    {
        var band = radius * 0.075f;
        foreach (var (i, color) in Bands.Index())
        {
            var farRight = to.X + width * (0.5f - i / 6f);
            var (outer, inner) = (Edge(radius - i * band + 0.3f, farRight), Edge(radius - (i + 1) * band - 0.3f, farRight - width / 6 - 0.5f));
            using var strip = Svg($"M{outer[0].X} {outer[0].Y}C{outer[1].X} {outer[1].Y} {outer[2].X} {outer[2].Y} {outer[3].X} {outer[3].Y}" +
                $"H{inner[3].X}C{inner[2].X} {inner[2].Y} {inner[1].X} {inner[1].Y} {inner[0].X} {inner[0].Y}Z");
            canvas.Shape(strip, color, color.Lighter(0.12f));
        }

        // leaves the circle in its own direction, and bends on evenly towards the table
        SKPoint[] Edge(float far, float foot)
        {
            var (sin, cos) = MathF.SinCos(Pouring * MathF.PI / 180);
            SKPoint from = new(middle.X + far * cos, middle.Y - far * sin), end = new(foot, to.Y);
            var reach = SKPoint.Distance(from, end) * 0.42f;
            return [from, new(from.X + reach * sin, from.Y + reach * cos), new(foot + reach * sin, to.Y - reach * cos), end];
        }
    }

    /// <summary>The fainter one around it, whose colours run the other way.</summary>
    public static void SecondRainbow(this SKCanvas canvas, float x, float y, float radius, float width)
    {
        using var place = canvas.At(x, y);
        foreach (var (i, band) in Bands.Index())
        {
            var (far, color) = (radius + i * width, band.Lighter(0.2f).WithAlpha(90));
            using var line = Strokes.Line(width * 1.4f, White);
            line.Shader = Gradients.Down(-far, 0, [color, color, color.Clear()]);
            canvas.DrawArc(new(-far, -far, far, far), 180, 180, false, line);
        }
    }
}
