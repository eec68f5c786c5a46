using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>One table for everybody: it winds through the land towards the player, with a stool for each guest.</summary>
/// <param name="centrepieces">Where something great stands on it: nobody sits or eats behind that.</param>
sealed class LongSupperTable(LaneStop[] stops, SKRect[] centrepieces)
{
    const float TopHeight = 0.2f, Row = 0.3f;

    static readonly SKColor Cloth = Hex("FFF8EA"), Fold = Hex("C9A2C4");

    readonly List<LaneStop> line = LaneArt.Smooth(stops);

    public void DrawBare(SKCanvas canvas)
    {
        using (var shadow = Ribbon(-0.62f, 0.7f, down: 0.36f))
            canvas.ShapeLine(shadow, 14, Sunlight.Plum.WithAlpha(70), blur: 12);
        foreach (var (x, y, width) in Seats()) Stool(canvas, x, y, width);
        using var hanging = Ribbon(-0.55f, 0.55f, down: TopHeight);
        using var top = Ribbon(-0.5f, 0.5f);
        canvas.Shape(hanging, Fold.Lighter(0.25f), Fold);
        canvas.Shape(top, Cloth, Cloth.Mix(Hex("FFD9B0"), 0.5f));
        canvas.ShapeLine(top, 3, White.WithAlpha(190));
        foreach (var (x, y, width) in Covers()) Plate(canvas, x, y, width);
    }

    /// <summary>A strip along the table between two shares of its width, from -0.5 to 0.5.</summary>
    public SKPath Ribbon(float left, float right, float down = 0)
    {
        var there = line.Select(stop => new SKPoint(stop.X + left * stop.Width, stop.Y + down * stop.Width));
        var back = line.Select(stop => new SKPoint(stop.X + right * stop.Width, stop.Y + down * stop.Width)).Reverse();
        return Polygon([.. there, .. back]);
    }

    /// <summary>The middle of each plate, and the table's width there, from the farthest to the nearest.</summary>
    public IEnumerable<LaneStop> Covers() => BothSides(0.35f);

    public IEnumerable<LaneStop> Seats() => BothSides(0.74f);

    IEnumerable<LaneStop> BothSides(float aside)
    {
        var next = line[0].Y;
        foreach (var stop in line)
        {
            if (stop.Y < next) continue;
            next = stop.Y + stop.Width * Row;
            foreach (var x in (float[])[stop.X - aside * stop.Width, stop.X + aside * stop.Width])
                if (!centrepieces.Any(area => area.Contains(x, stop.Y))) yield return stop with { X = x };
        }
    }

    static void Stool(SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y + width * 0.2f, scale: width / 100);
        canvas.Oval(3, 13, 17, 6, Sunlight.Plum.WithAlpha(110), blur: 3);
        foreach (var side in (int[])[-9, 0, 9]) canvas.Rod(side, 0, side * 1.2f, 13, 3.5f, Hex("C07A50"));
        canvas.Oval(0, 2, 16, 7, Hex("A8456E"));
        canvas.Oval(0, -1, 16, 7, Hex("FF8F7A"));
        canvas.Oval(-3, -3, 9, 3, Hex("FFD0A8", 170), blur: 1);
    }

    static void Plate(SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(1, 2, 12, 6.6f, Sunlight.Plum.WithAlpha(70), blur: 1);
        canvas.Oval(0, 0, 11.5f, 6, Hex("FFFFFF"));
        canvas.Oval(0, 0.4f, 7.6f, 3.7f, Hex("DDE6F6"));
    }
}
