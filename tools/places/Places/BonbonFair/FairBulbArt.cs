using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class FairBulbArt
{
    /// <summary>Glowing bulbs in a row: on a cable, along a roof, around a stage. Their colours take turns.</summary>
    public static void FairBulbs(this SKCanvas canvas, SKPath line, float step, float size, params SKColor[] colors)
    {
        using var measure = new SKPathMeasure(line);
        for (var i = 0; i * step <= measure.Length; i++)
        {
            var (spot, color) = (measure.GetPosition(i * step), colors[i % colors.Length]);
            canvas.Glow(spot.X, spot.Y, size * 3.2f, color.WithAlpha(190), color.WithAlpha(60), color.Clear());
            canvas.Disc(spot.X, spot.Y, size, White, color.Lighter(0.5f));
        }
    }

    /// <summary>A cable that hangs between two points, with its bulbs.</summary>
    public static void FairBulbCable(this SKCanvas canvas, SKPoint from, SKPoint to, float sag, float size, params SKColor[] colors)
    {
        using var cable = Svg($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + 2 * sag} {to.X} {to.Y}");
        canvas.ShapeLine(cable, size * 0.4f, Hex("2A1040"));
        canvas.FairBulbs(cable, size * 7, size, colors);
    }
}
