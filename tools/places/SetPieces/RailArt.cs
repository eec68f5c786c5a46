/*
 * Draws a railway along a line of stops, each with a place and a width. The stops are smoothed
 * once, and gravel, sleepers and rails are laid on that line in this order, each covering the one
 * before. All sizes across are shares of the width at a stop, so the track narrows with it.
 */
using Velmora.Game.Dig;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A railway that winds towards the player on wooden sleepers.</summary>
static class RailArt
{
    /// <summary>From below to the top of the steel: how far aside, half as wide as, in shares of a sleeper's length.</summary>
    static readonly (float Aside, float Half, SKColor Color)[] Steel =
        [(0.012f, 0.045f, Hex("3A2360")), (0, 0.034f, Hex("A9A3D6")), (-0.012f, 0.012f, Hex("F2F0FF"))];

    public static void Rails(this SKCanvas canvas, LaneStop[] stops, SKColor gravel)
    {
        var line = LaneArt.Smooth(stops);
        Gravel(canvas, line, gravel);
        Sleepers(canvas, line);
        foreach (var side in new[] { -0.33f, 0.33f })
            foreach (var (aside, half, color) in Steel)
            {
                using var rail = Strip(line, side + aside, half);
                canvas.Shape(rail, color);
            }
    }

    static void Gravel(SKCanvas canvas, List<LaneStop> line, SKColor color)
    {
        using var bed = Strip(line, 0, 0.62f);
        canvas.ShapeLine(bed, 34, color.Mix(Shadow, 0.2f), blur: 14);
        canvas.Shape(bed, color, color.Mix(Shadow, 0.1f), color.Mix(Shadow, 0.25f));
        var random = new Random(5);
        foreach (var stop in line.SelectMany(stop => Enumerable.Repeat(stop, 5)))
            canvas.Stone(stop.X + stop.Width * random.Between(-0.66f, 0.66f), stop.Y + random.Next(12),
                stop.Width * random.Between(0.025f, 0.06f), color.Mix(Shadow, random.Between(0, 0.25f)));
    }

    static void Sleepers(SKCanvas canvas, List<LaneStop> line)
    {
        const float foreshortening = 0.3f;
        // Stops closer than 0.24 of a sleeper's length below the last one are skipped: after one
        // 100 wide at y = 200, the next lies at 224 or lower. The line must have a stop and run
        // downwards, for stops above this mark get no sleeper.
        var next = line[0].Y;
        foreach (var (stop, after) in line.Zip(line.Skip(1)))
        {
            if (stop.Y < next) continue;
            next = stop.Y + stop.Width * 0.24f;
            // Sideways steps count for 0.3 only: 10 aside and 10 down turn the sleeper by about 17
            // degrees, not 45. Straight down gives no turn.
            var turn = -MathF.Atan2((after.X - stop.X) * foreshortening, after.Y - stop.Y);
            using var place = canvas.At(stop.X, stop.Y, float.RadiansToDegrees(turn), stop.Width / 100);
            canvas.Box(new(-51, -2, 51, 12), 4, Hex("3A1C48", 150));
            canvas.Box(new(-50, -5, 50, 8), 4, Hex("6E3F4E"));
            canvas.Box(new(-50, -6, 50, 4), 4, Colors("D59A72 A8674E"));
        }
    }

    static SKPath Strip(List<LaneStop> line, float aside, float half)
    {
        // Down the left side and back up the right one, which closes the outline without crossing.
        var left = line.Select(stop => new SKPoint(stop.X + (aside - half) * stop.Width, stop.Y));
        var right = line.Select(stop => new SKPoint(stop.X + (aside + half) * stop.Width, stop.Y)).Reverse();
        return Polygon([.. left, .. right]);
    }
}
