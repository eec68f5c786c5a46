using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

/// <summary>One point of a lane's middle line, and how wide the lane is there.</summary>
record struct LaneStop(float X, float Y, float Width);

/// <summary>Ways that wind over the ground, and grow wider towards the player.</summary>
static class LaneArt
{
    /// <summary>Adds points between the stops so that the lane bends softly (a Catmull-Rom curve).</summary>
    public static List<LaneStop> Smooth(LaneStop[] stops)
    {
        var last = stops[^1];
        stops =
        [
            .. stops,
            last with { Y = SceneFrame.Bottom + 40, Width = last.Width * 1.25f },
            last with { Y = SceneFrame.Bottom + 240, Width = last.Width * 1.4f },
        ];
        const int steps = 14;
        List<LaneStop> line = [];
        for (var i = 0; i < stops.Length - 1; i++)
        {
            LaneStop before = stops[Math.Max(i - 1, 0)],
                from = stops[i],
                to = stops[i + 1],
                after = stops[Math.Min(i + 2, stops.Length - 1)];
            for (var step = 0; step < steps; step++)
            {
                var t = step / (float)steps;
                line.Add(new(
                    Bend(before.X, from.X, to.X, after.X, t),
                    Bend(before.Y, from.Y, to.Y, after.Y, t),
                    Bend(before.Width, from.Width, to.Width, after.Width, t)));
            }
        }
        return line;
    }

    /// <summary>Both edges of what lies flat on the ground along any way, also across the picture.</summary>
    /// <param name="flat">How much of its depth one sees.</param>
    /// <param name="half">Half its width, by y.</param>
    public static (SKPoint[] Left, SKPoint[] Right) Edges(string way, float flat, Func<float, float> half, int steps = 120)
    {
        using var line = Svg(way);
        using var measure = new SKPathMeasure(line);
        var (left, right) = (new SKPoint[steps], new SKPoint[steps]);
        for (var i = 0; i < steps; i++)
        {
            measure.GetPositionAndTangent(measure.Length * i / (steps - 1), out var spot, out var ahead);
            SKPoint aside = new(-ahead.Y / flat, ahead.X);
            var reach = half(spot.Y) / aside.Length;
            left[i] = new(spot.X + aside.X * reach, spot.Y + aside.Y * reach * flat);
            right[i] = new(spot.X - aside.X * reach, spot.Y - aside.Y * reach * flat);
        }
        return (left, right);
    }

    /// <summary>What lies between these edges.</summary>
    public static SKPath Strip(this (SKPoint[] Left, SKPoint[] Right) edges) => Polygon([.. edges.Left, .. edges.Right.Reverse()]);

    /// <summary>A line that follows them: 0 is the left one, 1 the right one.</summary>
    public static IEnumerable<SKPoint> Along(this (SKPoint[] Left, SKPoint[] Right) edges, float side) =>
        edges.Left.Zip(edges.Right, (left, right) => new SKPoint(float.Lerp(left.X, right.X, side), float.Lerp(left.Y, right.Y, side)));

    static float Bend(float before, float from, float to, float after, float t) =>
        0.5f * (2 * from + (to - before) * t
            + (2 * before - 5 * from + 4 * to - after) * t * t
            + (3 * from - before - 3 * to + after) * t * t * t);
}
