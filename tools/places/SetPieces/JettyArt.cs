/*
 * Draws three kinds of wooden way: a jetty seen from the side, a landing that comes towards the
 * viewer, and a path of planks on sand. Jetty, JettyAbove and PostsInWater belong together and
 * must get the same left and right, because each works out the posts' places anew. Landing
 * interpolates between its two ends, while SandWay turns a drawn line into points on the ground,
 * spaces its planks there and projects them back. Random numbers have fixed seeds, so a picture
 * comes out the same each time.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Wooden ways, to the water and over it.</summary>
static class JettyArt
{
    /// <summary>
    /// From post to post. Front posts start at left + 22 and back posts at left + 46, which the
    /// other two methods reach as x + 24; change one of these and the foam and the cut-out leave
    /// the posts.
    /// </summary>
    const float Pitch = 104;

    static readonly SKColor Wood = Hex("D89A62"), Weed = Hex("5E8F62");

    /// <summary>Its deck's front edge is at y. Its posts stand at foot, and show how high the water used to be.</summary>
    public static void Jetty(this SKCanvas canvas, float left, float right, float y, float foot)
    {
        const float depth = 44;
        for (var x = left + 46; x < right; x += Pitch) Post(canvas, x, y, foot - depth * 0.7f, 17, Wood.Mix(Shadow, 0.42f));
        canvas.Box(new(left + 10, y + 6, right, y + 46), 0, Shadow.WithAlpha(120), Shadow.Clear());
        for (var x = left + 22; x < right; x += Pitch) Post(canvas, x, y, foot, 24, Wood);
        // The rail's uprights start 8 below the deck's back edge, so the deck has to follow and
        // cover their feet.
        HandRail(canvas, left, right, y - depth);
        Deck(canvas, left, right, y, depth);
    }

    /// <summary>What stays before the water when it rises as high as this.</summary>
    public static SKPath JettyAbove(float left, float right, float y, float water)
    {
        using var builder = new SKPathBuilder();
        // Holds the deck and its rail: the front board ends at y + 21, and the upper rail runs at
        // y - 88, inside the 100 allowed here. The caller owns the returned path.
        builder.AddRect(new(left - 4, y - 100, right, y + 21));
        for (var x = left + 22; x < right; x += Pitch)
        {
            builder.AddRoundRect(new(x - 12, y, x + 12, water + 4), 12, 5);
            builder.AddRoundRect(new(x + 16, y, x + 32, water - 20), 8, 4);
        }
        return builder.Detach();
    }

    /// <summary>What the water makes of its posts: they stand in foam, and on their heads.</summary>
    public static void PostsInWater(this SKCanvas canvas, float left, float right, float water)
    {
        for (var x = left + 22; x < right; x += Pitch)
            foreach (var (middle, foot, half) in new[] { (x + 24, water - 24, 8), (x, water, 12) })
            {
                // Ripples sway 3 to either side, shrinking and fading as they go down. A front
                // post, half 12, gets six, with alpha from 150 to 60; a back post, half 8, gets
                // four. A tenth would push alpha below zero before the cast.
                for (var (y, wave) = (foot + 8, 0); y < foot + half * 5; y += 9, wave++)
                    canvas.Oval(middle + (wave % 2 * 2 - 1) * 3, y, half * (1.1f - wave * 0.12f), 4.5f, Wood.Mix(Shadow, 0.45f).WithAlpha((byte)(150 - wave * 18)));
                canvas.Oval(middle, foot + 1, half * 1.9f, half * 0.62f, White.WithAlpha(230));
                canvas.OvalLine(middle, foot + 2, half * 2.9f, half * 0.95f, 2.5f, White.WithAlpha(150));
            }
    }

    /// <summary>It leads from the shore over the water to the player, between posts with ropes. Its ends have half its width as Z.</summary>
    public static void Landing(this SKCanvas canvas, SKPoint3 far, SKPoint3 near)
    {
        using (var shade = Polygon(new(far.X, far.Y + 50), new(far.X + far.Z + 40, far.Y + 50), new(near.X + near.Z + 60, near.Y + 40), new(near.X, near.Y + 40)))
            canvas.ShapeLine(shade, 14, Shadow.WithAlpha(90), blur: 12);
        foreach (var (x, y, half) in new[] { At(0.48f), At(0.98f) })
            foreach (var side in new[] { -1.08f, 1.08f })
                canvas.OvalLine(x + side * half, y + half * 0.24f, half * 0.24f, half * 0.08f, 2.5f, White.WithAlpha(150));
        using (var under = Polygon(new(far.X - far.Z, far.Y), new(far.X + far.Z, far.Y), new(near.X + near.Z, near.Y), new(near.X - near.Z, near.Y)))
            canvas.Shape(under, Wood.Mix(Shadow, 0.62f));
        var chance = new Random(4);
        // Works from far to near and steps by 0.22 of the half width at that point, so planks
        // deepen towards the viewer: 22 where the half width is 100, 66 where it is 300. Far must
        // lie higher in the picture than near, and both half widths must be above zero for y to
        // advance.
        for (var y = far.Y; y < near.Y;)
        {
            var (x, _, half) = At((y - far.Y) / (near.Y - far.Y));
            using (canvas.At(x, y + half * 0.1f))
                Plank(canvas, half, half * 0.22f, Wood.Lighter(0.12f + 0.2f * chance.NextSingle()), 2 + 0.03f * chance.NextSingle());
            y += half * 0.22f;
        }
        foreach (var side in new[] { -1, 1 })
        {
            (float X, float Y, float Width)[] posts = [.. new[] { 0.08f, 0.48f, 0.98f }.Select(At).Select(at => (at.X + side * at.Half * 1.08f, at.Y, at.Half * 0.2f))];
            foreach (var (from, to) in posts.Zip(posts.Skip(1)))
            {
                // The ends are tied 1.9 post widths up, where the posts get their bands. The
                // control point lies midway between the feet, so the middle of the rope hangs at
                // half the height of its ends.
                using var rope = Svg($"M{from.X} {from.Y - from.Width * 1.9f}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2} {to.X} {to.Y - to.Width * 1.9f}");
                canvas.ShapeLine(rope, to.Width * 0.3f, Wood.Mix(Shadow, 0.4f));
                using (canvas.At(-1, -1)) canvas.ShapeLine(rope, to.Width * 0.17f, Hex("FFE6B8"));
            }
            // Posts follow the ropes in order to hide their ends.
            foreach (var (x, y, width) in posts)
            {
                canvas.Rod(x, y - width * 2.2f, x, y + width, width, Wood);
                canvas.Oval(x, y - width * 2.5f, width * 0.42f, width * 0.2f, Wood.Lighter(0.6f));
                canvas.Box(Around(x, y - width * 1.9f, width * 1.12f, width * 0.42f), width * 0.2f, Hex("FFE6B8"), Wood.Mix(Shadow, 0.2f));
            }
        }

        (float X, float Y, float Half) At(float share) =>
            (float.Lerp(far.X, near.X, share), float.Lerp(far.Y, near.Y, share), float.Lerp(far.Z, near.Z, share));
    }

    /// <summary>
    /// A way of planks between two beams, level above the sand. Its middle line, from the near end to the far one, and half its width,
    /// in the height of the eyes above the ground, become a way on that ground; each plank is seen from there.
    /// </summary>
    public static void SandWay(this SKCanvas canvas, string middle, float half, float horizon)
    {
        const float middleOfView = 540, focus = 1500, pitch = 0.042f, thickness = 0.011f, gap = 0.14f;
        using var line = Svg(middle);
        using var measure = new SKPathMeasure(line);
        List<(SKPoint Spot, SKPoint Across)> joints = [];
        // Starting with a full pitch walked puts the first joint at the very beginning of the
        // line.
        var (last, walked) = (OnGround(0), pitch);
        for (var share = 0f; share < 1; share += 0.001f)
        {
            var spot = OnGround(share);
            var step = spot - last;
            walked += step.Length;
            last = spot;
            if (walked < pitch) continue;
            var ahead = OnGround(share + 0.002f) - spot;
            // The direction of travel turned by a quarter and stretched to half the width. For a
            // way that leads straight off, (0, 1) becomes (half, 0), so adding it goes right and
            // subtracting it goes left.
            joints.Add((spot, new(ahead.Y / ahead.Length * half, -ahead.X / ahead.Length * half)));
            // Keeps the remainder, so that small overshoots do not add up along the way. Spacing
            // is even on the ground and therefore tightens with distance in the picture.
            walked -= pitch;
        }
        // One edge runs out and the other comes back reversed; without that the outline would
        // cross itself.
        using (var lying = Polygon([.. joints.Select(joint => Seen(joint.Spot - Scaled(joint.Across, 0.93f))), .. joints.Select(joint => Seen(joint.Spot + Scaled(joint.Across, 0.93f))).Reverse()]))
        {
            using (canvas.At(-7, 13)) canvas.ShapeLine(lying, 22, Hex("8E4A5E", 100), blur: 9);
            canvas.Shape(lying, Wood.Mix(Shadow, 0.62f));
        }
        var chance = new Random(4);
        // Joints run from near to far, so counting down paints the far boards first and lets near
        // ones overlap them. Each board needs two joints, hence the stop at 1.
        for (var i = joints.Count - 1; i > 0; i--)
        {
            var (near, far) = (joints[i - 1], joints[i]);
            SKPoint[] corners =
            [
                Seen(Between(near.Spot - near.Across, far.Spot - far.Across, gap)),
                Seen(Between(near.Spot + near.Across, far.Spot + far.Across, gap)),
                Seen(far.Spot + far.Across),
                Seen(far.Spot - far.Across),
            ];
            // Pixels below the horizon equal the height of the eyes in pixels at that distance, so
            // size scales whatever belongs to this board: at 300 its thickness is 3.3.
            var (size, color) = (corners[0].Y - horizon, Wood.Lighter(0.02f + 0.3f * chance.NextSingle()));
            using var board = Polygon(corners);
            using (canvas.At(0, size * thickness)) canvas.RoundedShape(board, 2, color.Mix(Shadow, 0.6f));
            canvas.RoundedShape(board, 2, color.Lighter(0.22f), color.Lighter(0.04f));
            foreach (var side in new[] { -0.84f, 0.84f })
            {
                var nail = Seen(Between(near.Spot + Scaled(near.Across, side), far.Spot + Scaled(far.Across, side), 0.55f));
                canvas.Oval(nail.X, nail.Y, size * 0.0036f, size * 0.0028f, Shadow.WithAlpha(130));
            }
        }
        foreach (var side in new[] { -1, 1 }) // a beam holds their ends in line
        {
            // The beam reaches from 0.93 to 1.02 of the half width and so covers the boards' ends
            // at 1. Its foot drops by 0.035 of the height of the eyes, which is 10.5 pixels at 300
            // below the horizon.
            SKPoint[] inner = [.. joints.Select(joint => Seen(joint.Spot + Scaled(joint.Across, side * 0.93f)))],
                outer = [.. joints.Select(joint => Seen(joint.Spot + Scaled(joint.Across, side * 1.02f)))],
                foot = [.. outer.Select(spot => new SKPoint(spot.X, spot.Y + (spot.Y - horizon) * 0.035f))];
            using SKPath top = Polygon([.. inner, .. outer.Reverse()]), front = Polygon([.. outer, .. foot.Reverse()]);
            if (side > 0) canvas.Shape(front, Wood.Mix(Shadow, 0.45f));
            canvas.Shape(top, Wood.Lighter(0.34f), Wood.Lighter(0.16f));
        }

        SKPoint OnGround(float share)
        {
            measure.GetPosition(measure.Length * share, out var spot);
            // Undoes the perspective, in units of the height of the eyes. A spot 60 right of the
            // middle and 300 below the horizon lies 0.2 aside and 5 away; Seen turns that back
            // into 60 and 300. The line has to stay below the horizon, where the divisor is
            // positive.
            return new((spot.X - middleOfView) / (spot.Y - horizon), focus / (spot.Y - horizon));
        }

        SKPoint Seen(SKPoint ground) => new(middleOfView + ground.X * focus / ground.Y, horizon + focus / ground.Y);

        static SKPoint Scaled(SKPoint way, float share) => new(way.X * share, way.Y * share);

        static SKPoint Between(SKPoint from, SKPoint to, float share) => from + Scaled(to - from, share);
    }

    static void Plank(SKCanvas canvas, float half, float height, SKColor color, float length)
    {
        var board = Around(0, 0, half * length, height * 0.88f);
        canvas.Box(board.Moved(height * 0.12f, height * 0.3f), height * 0.2f, Shadow.WithAlpha(70));
        canvas.Box(board, height * 0.2f, color.Lighter(0.25f), color, color.Mix(Shadow, 0.18f));
        foreach (var side in new[] { -0.86f, 0.86f }) canvas.Disc(side * half, 0, height * 0.08f, Shadow.WithAlpha(120));
    }

    static void Post(SKCanvas canvas, float x, float top, float foot, float width, SKColor color)
    {
        canvas.Oval(x + width * 0.5f, foot + 4, width * 1.5f, width * 0.34f, Shadow.WithAlpha(90), blur: 5);
        canvas.Rod(x, top, x, foot - 4, width, color);
        // The weed begins at 45 percent of the post's height and fades in from nothing, so it has
        // no hard upper edge.
        var weed = new SKRect(x - width / 2, float.Lerp(top, foot, 0.45f), x + width / 2, foot + width * 0.3f);
        canvas.Box(weed, width * 0.4f, Weed.Clear(), Weed.WithAlpha(190), Weed.Mix(Shadow, 0.3f));
    }

    static void HandRail(SKCanvas canvas, float left, float right, float y)
    {
        const float height = 44;
        for (var x = left + 14; x < right; x += 78) canvas.Rod(x, y + 8, x, y - height, 9, Hex("FFF3E0"));
        foreach (var share in new[] { 0.5f, 1 }) canvas.Rod(left + 8, y - height * share, right, y - height * share, 8, Hex("FFF3E0"));
    }

    static void Deck(SKCanvas canvas, float left, float right, float y, float depth)
    {
        using var floor = Polygon(new(left + 10, y - depth), new(right, y - depth), new(right, y), new(left, y));
        canvas.Shape(floor, Wood.Mix(Shadow, 0.6f));
        var chance = new Random(2);
        for (var x = left; x < right; x += 26)
        {
            // Planks lean 10 to the right at the back, like the floor's left edge. They advance by
            // 26 but are 24 wide in front and 23 behind, which leaves dark gaps of 2 and 3.
            using var plank = Polygon(new(x + 10, y - depth), new(x + 33, y - depth), new(x + 24, y), new(x, y));
            var color = Wood.Lighter(0.18f + 0.24f * chance.NextSingle());
            canvas.Shape(plank, color.Mix(Shadow, 0.12f), color);
        }
        canvas.Box(new(left - 4, y - 3, right, y + 21), 6, Wood.Lighter(0.3f), Wood, Wood.Mix(Shadow, 0.35f));
    }
}
