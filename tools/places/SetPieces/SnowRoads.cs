/*
 * Paints a snow road along smoothed lane stops: a pale bank, the trodden surface, then tracks
 * clipped to it. Both local functions read the same stops, so edges and runners bend together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SnowRoads
{
    static readonly SKColor Furrow = Hex("5A48B0", 110);

    /// <summary>Trodden snow, a little lower than the rest, with the tracks of a sled and of somebody's small feet.</summary>
    public static void SnowRoad(this SKCanvas canvas, LaneStop[] stops, string colors)
    {
        var way = LaneArt.Smooth(stops);
        // The second edge runs backwards, so that the outline goes round instead of crossing
        // itself.
        using var road = Polygon([.. Along(-0.5f), .. Along(0.5f).Reverse()]);
        canvas.ShapeLine(road, 40, White.WithAlpha(85), blur: 9);
        canvas.Shape(road, Colors(colors));
        using var inside = canvas.Inside(road);
        Hollow(-0.5f, 44, blur: 11); // the bank's shadow
        foreach (var runner in (float[])[-0.2f, 0.04f]) Hollow(runner, 9, blur: 2);
        foreach (var (i, stop) in way.Index())
            canvas.Oval(stop.X + stop.Width * (0.26f + i % 2 * 0.08f), stop.Y, stop.Width * 0.035f, stop.Width * 0.022f, Furrow, blur: 1);

        void Hollow(float side, float width, float blur)
        {
            using var line = Polyline([.. Along(side)]);
            canvas.ShapeLine(line, width, Furrow, blur);
        }

        // The sine moves an edge by up to 8%: at width 100 it lies 46 to 54 from the middle.
        IEnumerable<SKPoint> Along(float side) =>
            way.Select((stop, i) => new SKPoint(stop.X + stop.Width * side * (1 + 0.08f * MathF.Sin(i * 0.7f + side)), stop.Y));
    }
}
