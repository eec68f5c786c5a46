using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>One table for everybody: it winds through the land towards the player, with a bench on either side.</summary>
/// <param name="centrepieces">Where something great stands on it: nobody sits or eats behind that, nor in the smoke.</param>
sealed class LongSupperTable(LaneStop[] stops, SKRect[] centrepieces)
{
    const float TopHeight = 0.2f, Row = 0.3f;

    static readonly SKColor Cloth = Hex("FFF8EA"), Fold = Hex("C9A2C4");

    readonly List<LaneStop> line = LaneArt.Smooth(stops);

    public void DrawBare(SKCanvas canvas)
    {
        using (var shadow = Ribbon(-0.62f, 0.7f, down: 0.36f))
            canvas.ShapeLine(shadow, 14, Sunlight.Plum.WithAlpha(70), blur: 12);
        foreach (var part in Benches())
            foreach (var side in (int[])[-1, 1])
                Bench(canvas, part, side);
        using var hanging = Ribbon(-0.55f, 0.55f, down: TopHeight);
        using var top = Ribbon(-0.5f, 0.5f);
        canvas.Shape(hanging, Fold.Lighter(0.25f), Fold);
        canvas.Shape(top, Cloth, Cloth.Mix(Hex("FFD9B0"), 0.5f));
        canvas.ShapeLine(top, 3, White.WithAlpha(190));
        foreach (var (x, y, width) in Covers()) Plate(canvas, x, y, width);
    }

    /// <summary>A strip along the table between two shares of its width, from -0.5 to 0.5.</summary>
    public SKPath Ribbon(float left, float right, float down = 0) => Ribbon(line, left, right, down);

    static SKPath Ribbon(List<LaneStop> line, float left, float right, float down)
    {
        var there = line.Select(stop => new SKPoint(stop.X + left * stop.Width, stop.Y + down * stop.Width));
        var back = line.Select(stop => new SKPoint(stop.X + right * stop.Width, stop.Y + down * stop.Width)).Reverse();
        return Polygon([.. there, .. back]);
    }

    /// <summary>The middle of each plate, and the table's width there, from the farthest to the nearest.</summary>
    public IEnumerable<LaneStop> Covers()
    {
        var next = line[0].Y;
        foreach (var stop in line)
        {
            if (stop.Y < next) continue;
            next = stop.Y + stop.Width * Row;
            foreach (var side in (int[])[-1, 1])
                if (stop with { X = stop.X + side * 0.35f * stop.Width } is var cover && IsFree(cover))
                    yield return cover;
        }
    }

    /// <summary>Two on each bench, from the farthest to the nearest.</summary>
    public IEnumerable<(LaneStop Seat, int TowardsTable)> Seats() =>
        from part in Benches()
        from share in (float[])[0.18f, 0.66f]
        let stop = part.MinBy(stop => MathF.Abs(stop.Y - float.Lerp(part[0].Y, part[^1].Y, share)))
        from side in (int[])[-1, 1]
        let seat = stop with { X = stop.X + side * 0.74f * stop.Width }
        where IsFree(seat) && !Hides(seat.X, seat.Y - seat.Width * 0.3f)
        select (seat, -side);

    /// <summary>Where it runs across, who sits before it would have no face.</summary>
    bool Hides(float x, float y) => line.MinBy(stop => MathF.Abs(stop.Y - y)) is var stop && MathF.Abs(stop.X - x) < stop.Width * 0.5f;

    bool IsFree(LaneStop stop) => !centrepieces.Any(area => area.Contains(stop.X, stop.Y));

    /// <summary>Each is somewhat longer than the table is wide, and then there's a gap to climb through.</summary>
    IEnumerable<List<LaneStop>> Benches()
    {
        var next = line[0].Y;
        while (line.Where(stop => stop.Y >= next).ToList() is { Count: > 1 } rest)
        {
            var length = rest[0].Width * 0.95f;
            yield return rest.TakeWhile(stop => stop.Y < next + length).ToList();
            next += length * 1.16f;
        }
    }

    static void Bench(SKCanvas canvas, List<LaneStop> part, int side)
    {
        float inner = side * 0.67f, outer = side * 0.93f;
        using SKPath shadow = Ribbon(part, inner, outer + 0.12f, 0.36f), edge = Ribbon(part, inner, outer, 0.25f), seat = Ribbon(part, inner, outer, 0.19f);
        canvas.ShapeLine(shadow, part[0].Width * 0.06f, Sunlight.Plum.WithAlpha(100), blur: part[0].Width * 0.05f);
        foreach (var stop in (LaneStop[])[part[0], part[^1]])
            foreach (var x in (float[])[inner, outer])
                canvas.Rod(stop.X + x * stop.Width, stop.Y + 0.24f * stop.Width, stop.X + x * stop.Width, stop.Y + 0.34f * stop.Width, stop.Width * 0.03f, Hex("B06A50"));
        canvas.RoundedShape(edge, part[0].Width * 0.03f, Hex("B06A50"));
        canvas.RoundedShape(seat, part[0].Width * 0.03f, Hex("F8C08A"), Hex("EBA070"));
    }

    static void Plate(SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(1, 2, 12, 6.6f, Sunlight.Plum.WithAlpha(70), blur: 1);
        canvas.Oval(0, 0, 11.5f, 6, Hex("FFFFFF"));
        canvas.Oval(0, 0.4f, 7.6f, 3.7f, Hex("DDE6F6"));
    }
}
