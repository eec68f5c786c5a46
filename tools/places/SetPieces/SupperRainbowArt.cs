using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A rainbow with a foot in the clouds and one on a table.</summary>
static class SupperRainbowArt
{
    public static readonly SKColor[] Bands = Colors("FF5468 FF9440 FFD640 5FD870 38B8F4 9468F0");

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
            canvas.DrawArc(new(-far, -far, far, far), 180, 180, false, line);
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
            float right = middle.X + radius - i * band, left = right - band - 1;
            float farRight = to.X + width * (0.5f - i / 6f), farLeft = farRight - width / 6 - 0.5f, bend = (middle.Y + to.Y) / 2;
            using var strip = Svg($"M{left} {middle.Y}C{left} {bend} {farLeft} {bend} {farLeft} {to.Y}H{farRight}C{farRight} {bend} {right} {bend} {right} {middle.Y}Z");
            canvas.Shape(strip, color, color.Lighter(0.12f));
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
