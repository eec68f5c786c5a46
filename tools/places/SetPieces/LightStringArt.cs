/*
 * Hangs a wire between two points and sets glowing lamps along it, repeating the colours in turn;
 * at least one colour is needed.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class LightStringArt
{
    /// <summary>Small lamps on a wire.</summary>
    /// <param name="glow">How far each shines, and how far it is to the next.</param>
    public static void LightString(this SKCanvas canvas, SKPoint from, SKPoint to, float sag, float glow, params SKColor[] colors)
    {
        // A curve goes only halfway to its control point, hence twice the sag.
        using var wire = Svg($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + sag * 2} {to.X} {to.Y}");
        canvas.ShapeLine(wire, 4, colors[0].Mix(Hex("3A1C4A"), 0.8f));
        using var way = new SKPathMeasure(wire);
        // With a glow of 60, a wire 200 long has lamps at 30, 90 and 150.
        for (var (along, i) = (30f, 0); along < way.Length; along += glow, i++)
        {
            way.GetPosition(along, out var spot);
            var color = colors[i % colors.Length];
            canvas.Glow(spot.X, spot.Y + 16, glow, color.WithAlpha(220), color.WithAlpha(90), color.Clear());
            canvas.Oval(spot.X, spot.Y + 16, 10, 14, color.Lighter(0.75f));
        }
    }
}
