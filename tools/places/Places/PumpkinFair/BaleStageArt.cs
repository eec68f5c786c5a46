/*
 * Paints a round straw step in two separate passes, so that a light can be laid between them.
 * BaleStep sets down the shadow, then the bales of the front through Bale, and last the upper side
 * through Top. One seeded Random goes through these calls, so the same place gives the same straw
 * when it is drawn again. BaleShade comes afterwards, with the same numbers as its step, and
 * darkens the front.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A round stage that was piled up from bales of straw, one step on the other.</summary>
static class BaleStageArt
{
    static readonly SKColor Lit = Hex("FFF0A8"), Straw = Hex("F6C45C"), Shaded = Hex("B0603C"), Twine = Hex("E8484A");

    /// <summary>(x, y) is the middle of its upper side, which one sees from above.</summary>
    public static void BaleStep(this SKCanvas canvas, float x, float y, float half, float depth, float height)
    {
        const int bales = 19;
        using var place = canvas.At(x, y);
        canvas.Oval(0, height + 6, half + 16, depth + 14, Hex("5A1C50", 150), blur: 16);
        var random = new Random((int)(x + y));
        // The half turn of the front is shared out evenly: with 19 bales one takes about 9.5
        // degrees, and number 9 has 90, the middle of the front, at its centre.
        for (var i = 0; i < bales; i++) Bale(canvas, i * 180f / bales, (i + 1) * 180f / bales, half, depth, height, random);
        Top(canvas, half, depth, random);
    }

    /// <summary>A light on the stage doesn't reach its front, only the edge above.</summary>
    public static void BaleShade(this SKCanvas canvas, float x, float y, float half, float depth, float height)
    {
        using var place = canvas.At(x, y);
        // The outline follows the front rim, drops by height and returns along the lower rim.
        // Invariant formatting keeps decimal commas out of the path, where they would split one
        // number in two.
        using var front = Svg(FormattableString.Invariant($"M{-half} 0A{half} {depth} 0 0 0 {half} 0V{height}A{half} {depth} 0 0 1 {-half} {height}Z"));
        // The shade ends at depth + height, the lowest point of the front: 260 for a depth of 186
        // and a height of 74.
        using var shade = Strokes.Fill(depth * 0.5f, depth + height, Hex("F4A48C"), Hex("B05C80"));
        // Multiply only darkens what is already painted, so straw and twine still show through.
        shade.BlendMode = SKBlendMode.Multiply;
        canvas.DrawPath(front, shade);
        using var edge = Svg(FormattableString.Invariant($"M{-half} 0A{half} {depth} 0 0 0 {half} 0"));
        canvas.ShapeLine(edge, 5, Hex("FFF0A4"));
    }

    static void Bale(SKCanvas canvas, float from, float to, float half, float depth, float height, Random random)
    {
        // Turns an angle on the rim and a distance below it into a point. The circle is stretched
        // to half by depth, so bales of equal angle look narrower towards the sides.
        SKPoint Spot(float turn, float down)
        {
            var spot = OnCircle(0, 0, 1, turn);
            return new(spot.X * half, spot.Y * depth + down);
        }

        // Facing is 1 at 90 degrees and falls towards 0 at both ends. The middle bale gets 0.06 to
        // 0.20 of the shaded colour, the first one about 0.44 to 0.58.
        var facing = 1 - MathF.Abs((from + to) / 2 - 90) / 90;
        var color = Straw.Mix(Shaded, 0.46f - 0.4f * facing + random.Between(0, 0.14f));
        // The two points in the middle let the bale follow the curve; four corners alone would cut
        // straight across it.
        using var bale = Polygon(Spot(from, 4), Spot((from + to) / 2, 4), Spot(to, 4), Spot(to, height), Spot((from + to) / 2, height), Spot(from, height));
        canvas.RoundedShape(bale, 7, color.Mix(Lit, 0.35f), color, color.Mix(Shaded, 0.55f));
        // A straw reaches 9 to both sides of its spot, so the clip has to cut it off at the bale's
        // edge.
        using (canvas.Inside(bale))
            for (var i = 0; i < 50; i++)
            {
                var spot = Spot(random.Between(from, to), random.Between(6, height));
                canvas.Straight(spot.X - 9, spot.Y + random.Between(-2, 2), spot.X + 9, spot.Y, 1.8f, i % 3 == 0 ? Shaded.WithAlpha(130) : Lit.WithAlpha(120));
            }
        using (var gap = Polyline(Spot(to, 6), Spot(to, height))) canvas.ShapeLine(gap, 3.5f, Hex("6A2A40", 150));
        foreach (var share in (float[])[0.3f, 0.7f])
        {
            var turn = float.Lerp(from, to, share);
            using var twine = Polyline(Spot(turn, 2), Spot(turn, height - 2));
            canvas.ShapeLine(twine, 3.4f, Twine);
        }
    }

    static void Top(SKCanvas canvas, float half, float depth, Random random)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(new(-half, -depth, half, depth));
        using var top = builder.Detach();
        canvas.Shape(top, Straw.Mix(Shaded, 0.3f), Straw.Mix(Shaded, 0.1f), Straw);
        using (canvas.Inside(top))
            for (var i = 0; i < half * 1.4f; i++)
            {
                // Stalks grow from 7 at the far rim to 17 at the near one, which makes the surface
                // lie flat. Spots in the corners of this rectangle fall outside the oval and are
                // clipped away.
                float x = random.Between(-half, half), y = random.Between(-depth, depth), reach = 7 + (y + depth) / depth * 5;
                using var stalk = canvas.At(x, y, random.Between(-35, 35));
                canvas.Straight(-reach, 0, reach, 0, 2, i % 3 == 0 ? Shaded.WithAlpha(110) : Hex("FFF2B0", 170));
            }
        canvas.ShapeLine(top, 5, Hex("FFF8CC", 200));
    }
}
