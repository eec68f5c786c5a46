using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A rainbow with a foot in the clouds and one on a table.</summary>
static class SupperRainbowArt
{
    public static readonly SKColor[] Bands = Colors("FF5468 FF9440 FFD640 5FD870 38B8F4 9468F0");

    /// <summary>
    /// From the clouds over (x, y) to the table, where it's as narrow as what it becomes there. Before supper it has run out of colours.
    /// </summary>
    /// <param name="radius">Of its middle line.</param>
    /// <param name="down">How far below (x, y) its right foot stands.</param>
    public static void SupperRainbow(this SKCanvas canvas, float x, float y, float radius, float from, float to, float down, bool isPale)
    {
        canvas.SaveLayer();
        foreach (var (i, band) in Bands.Index())
        {
            using var strip = Polygon([.. Edge(i - 0.06f), .. Edge(i + 1.06f).Reverse()]);
            if (isPale) canvas.Shape(strip, Hex(i % 2 == 0 ? "7880B4" : "5C649C", 235));
            else canvas.Shape(strip, band.Lighter(0.34f), band.Lighter(0.06f), band);
        }
        if (!isPale)
        {
            using var shine = Polyline([.. Edge(0.32f).Skip(14).Take(36)]);
            canvas.ShapeLine(shine, 6, White.WithAlpha(180));
        }
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fade.Shader = Gradients.Down(y - 40, y + down, [White, White.Clear()]);
        canvas.DrawRect(new(x - radius - from, y - 40, isPale ? x + radius + from : x, y + down + 2), fade); // what doesn't reach the table is lost in the clouds
        canvas.Restore();

        IEnumerable<SKPoint> Edge(float band)
        {
            const int steps = 90;
            yield return new(x - radius - from * (0.5f - band / 6), y + down);
            for (var i = 0; i <= steps; i++)
            {
                var width = float.Lerp(from, to, MathF.Pow(i / (float)steps, 2));
                yield return OnCircle(x, y, radius + width * (0.5f - band / 6), 180 + i * 180f / steps);
            }
            yield return new(x + radius + to * (0.5f - band / 6), y + down);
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
