/*
 * Draws a raised walkway between two edge paths, from back to front: the wall below it, its top,
 * rows of slabs, and a kerb along either edge. Points on the top are found by a share of the
 * length along both edges and a share across from the far to the near one, so the slabs bend with
 * the paths. The wall is made of lowered copies of the same top, painted from the lowest up. Only
 * the first contour of each edge is measured.
 */
using Velmora.Game.Dig;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A harbour wall to walk on. Its stones follow it around every bend.</summary>
static class QuayArt
{
    const int Rows = 9, WallCourses = 3, Samples = 80;
    const float WallStep = 0.0036f;

    /// <summary>Both edges run the same way. The wall below the near one is higher the farther it is from the horizon.</summary>
    public static void Quay(this SKCanvas canvas, SKPath farEdge, SKPath nearEdge, float horizon, SKColor stone, SKColor shaded)
    {
        using SKPathMeasure far = new(farEdge), near = new(nearEdge);
        // Out along the far edge and back along the near one. If the edges ran opposite ways, this
        // outline would cross itself.
        using var top = Polygon([.. Edge(0), .. Edge(1).Reverse()]);

        Wall(canvas, top, horizon, shaded);
        canvas.Shape(top, stone.Mix(shaded, 0.4f), shaded);
        // The fixed seed lays the same stones each time.
        var random = new Random(7);
        for (var row = 0; row < Rows; row++)
            for (float from = -random.NextSingle() * 0.05f, to; from < 1; from = to)
            {
                var width = SKPoint.Distance(At(from, 0), At(from, 1));
                // A slab is 1.3 to 2.8 rows long, measured along the near edge: where the quay is
                // 180 wide, a row is 20 and a slab 26 to 56. A row may start a little before 0, so
                // that the joints of the rows don't line up.
                to = from + width / Rows * random.Between(1.3f, 2.8f) / near.Length;
                Slab(from, MathF.Min(to, 1), row, width, random.NextSingle());
            }
        Kerb(canvas, far, farEdge, stone, shaded);
        Kerb(canvas, near, nearEdge, stone, shaded);

        IEnumerable<SKPoint> Edge(float across) => Enumerable.Range(0, Samples + 1).Select(i => At(i / (float)Samples, across));

        SKPoint At(float share, float across)
        {
            SKPoint a = far.GetPosition(share * far.Length), b = near.GetPosition(share * near.Length);
            // 0 and 1 stay as they are, but 0.5 becomes 0.4375, so rows get wider towards the near
            // edge.
            across *= 0.75f + 0.25f * across; // what is nearer is larger
            return new(float.Lerp(a.X, b.X, across), float.Lerp(a.Y, b.Y, across));
        }

        void Slab(float from, float to, int row, float width, float tone)
        {
            float joint = width * 0.012f / near.Length, upper = (row + 0.1f) / Rows, lower = (row + 0.9f) / Rows;
            using var slab = Polygon(At(from + joint, upper), At(to - joint, upper), At(to - joint, lower), At(from + joint, lower));
            // Chance darkens a slab by up to 0.22, and its height in the picture by up to another
            // 0.5 at the bottom.
            var color = stone.Mix(shaded, 0.22f * tone + 0.5f * (slab.Bounds.MidY - top.Bounds.Top) / top.Bounds.Height);
            canvas.RoundedShape(slab, width * 0.016f, color.Lighter(0.13f), color);
        }
    }

    static void Kerb(SKCanvas canvas, SKPathMeasure length, SKPath edge, SKColor stone, SKColor shaded)
    {
        using (canvas.At(3, 5)) canvas.ShapeLine(edge, 30, shaded.Mix(Shadow, 0.3f).WithAlpha(150), blur: 3);
        canvas.ShapeLine(edge, 26, stone.Lighter(0.1f));
        using (canvas.At(-2, -3)) canvas.ShapeLine(edge, 17, stone.Lighter(0.42f));
        for (var along = 40f; along < length.Length; along += 84)
        {
            length.GetPositionAndTangent(along, out var spot, out var way);
            // The tangent turned by a right angle: the joint reaches 12 units to both sides, just
            // inside the kerb's 26.
            SKPoint aside = new(way.Y * 12, way.X * -12), from = spot - aside, to = spot + aside;
            canvas.Straight(from.X, from.Y, to.X, to.Y, 3, shaded.WithAlpha(170));
        }
    }

    static void Wall(SKCanvas canvas, SKPath top, float horizon, SKColor shaded)
    {
        const int steps = 8;
        // The lowest copy has to come first, for each higher one covers all but a strip of it.
        for (var i = WallCourses * steps; i > 0; i--)
        {
            // Shift and scale together move a point down by its distance from the horizon times i
            // * WallStep. At 500 below the horizon the lowest copy, i = 24, lies 43 lower; a point
            // on the horizon stays where it is.
            using var lower = canvas.At(0, horizon * -WallStep * i);
            canvas.Scale(1, 1 + i * WallStep);
            if (i == WallCourses * steps) canvas.ShapeLine(top, 12, Hex("BFF0EC", 110), blur: 3);
            canvas.Shape(top, shaded.Mix(Hex("1E4A66"), i / (WallCourses * steps + 6f)));
            if (i % steps == 0) Joints(canvas, top, i / steps, shaded.Mix(Shadow, 0.35f));
        }
    }

    /// <summary>Their lower ends stay visible below the next course.</summary>
    static void Joints(SKCanvas canvas, SKPath top, int course, SKColor color)
    {
        canvas.ShapeLine(top, 4, color);
        using var edge = new SKPathMeasure(top);
        // Odd courses start half a stone later, so that joints don't stand above each other.
        for (var along = course % 2 * 34f; along < edge.Length; along += 68)
        {
            var spot = edge.GetPosition(along);
            if (top.Contains(spot.X, spot.Y + 8)) continue; // the wall is on the other side
            canvas.Straight(spot.X, spot.Y - 26, spot.X, spot.Y, 4, color);
        }
    }
}
