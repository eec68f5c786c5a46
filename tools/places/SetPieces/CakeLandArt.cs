/*
 * Paints cake tiers as large as hills, and the milk that lies and falls between them. A tier's
 * record holds its geometry: sides, icing, knife marks and piping all take their points from its
 * rim, so they stay aligned when it changes. A tier is built from shadow, side, icing with its
 * drops, gloss and at last the cream at its foot. Pools and falls are independent of the record
 * and are placed by the caller. The random numbers drawn here are seeded from sizes or positions,
 * so the same input gives the same crumbs, drops and streaks.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A round layer of a cake as large as a hill: the middle of its top, how far that reaches, and how high it stands.</summary>
/// <param name="Bare">Degrees at either side where nothing runs down, so that no drop is cut off there.</param>
sealed record CakeTier(float X, float Y, float Half, float Deep, float Height, float Bare = 0)
{
    /// <summary>Its near edge.</summary>
    public float EdgeAt(float x) => Y + Deep * MathF.Sqrt(MathF.Max(0, 1 - (x - X) * (x - X) / (Half * Half)));

    /// <summary>On its edge, clockwise from the right; 90 degrees are nearest.</summary>
    public SKPoint Rim(float turn, float down = 0)
    {
        // As y grows downwards, 0 degrees is the right end, 90 the nearest point (X, Y + Deep),
        // 180 the left end. Down shifts the whole ellipse, so the foot is the same rim, lowered by
        // Height.
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return new(X + Half * cos, Y + Deep * sin + down);
    }
}

/// <summary>Land that was baked: tiers of sponge under icing, and milk that falls from one to the next.</summary>
static class CakeLandArt
{
    static readonly SKColor Sponge = Hex("F6C27C"), Crumb = Hex("B8683C"), Milk = Hex("FFB4CE"), Raspberry = Hex("7A2C4A");

    /// <summary>Its icing runs down over its side, and cream was piped around its foot.</summary>
    /// <param name="layers">What it was baked of, from the top; otherwise it's a sponge with jam.</param>
    public static void CakeTier(this SKCanvas canvas, CakeTier tier, SKColor[] icing, SKColor cream, SKColor[]? layers = null)
    {
        canvas.Oval(tier.X + 16, tier.Y + tier.Height + 16, tier.Half * 1.03f, tier.Deep * 1.08f, Raspberry.WithAlpha(120), blur: 16);
        Side(canvas, tier, layers);
        // Top and drops are one outline, so shadow, color and clip treat them as a single skin.
        // The tips come along for the highlights below.
        using var top = Iced(tier, out var tips);
        using (canvas.At(5, 12)) canvas.ShapeLine(top, 12, Raspberry.WithAlpha(120), blur: 6);
        canvas.Shape(top, icing);
        using (canvas.Inside(top))
        {
            PaletteKnife(canvas, tier);
            // Inside the clip, only the inner half of this line shows; moved up and left, it
            // darkens the lower right edges. It reads the last icing color, so icing must not be
            // empty.
            using (canvas.At(-3, -4)) canvas.ShapeLine(top, 16, icing[^1].Mix(Hex("1E5A80"), 0.4f).WithAlpha(140), blur: 6);
            using var edge = Polyline([.. Enumerable.Range(0, 61).Select(i => tier.Rim(i * 3, -5))]);
            canvas.ShapeLine(edge, 7, White.WithAlpha(210), blur: 2);
        }
        // Tips in the outer 3 percent get no highlight, as the side turns away there: with a Half
        // of 500, those 485 or more from the middle.
        foreach (var tip in tips.Where(tip => MathF.Abs(tip.X - tier.X) < tier.Half * 0.97f))
            canvas.Oval(tip.X - tier.Height * 0.05f, tip.Y - tier.Height * 0.2f, tier.Height * 0.035f, tier.Height * 0.09f, White.WithAlpha(190), blur: 1);
        Piping(canvas, tier, cream);
    }

    static void Side(SKCanvas canvas, CakeTier tier, SKColor[]? layers)
    {
        // Starts 4 above the rim, so that no gap opens under the icing.
        using var sponge = Band(tier, -4, tier.Height);
        canvas.Shape(sponge, Sponge.Lighter(0.2f), Sponge, Sponge.Mix(Crumb, 0.4f));
        // Holds until the method ends, so layers, crumbs and filling can't leave the side.
        using var clip = canvas.Inside(sponge);
        foreach (var (i, color) in (layers ?? []).Index())
        {
            // Layers share the height equally: of four on a height of 200, the second reaches from
            // 50 to 100. An empty array paints neither layers nor the jam, which needs null.
            using var layer = Band(tier, tier.Height * i / layers!.Length, tier.Height * (i + 1) / layers.Length);
            canvas.Shape(layer, color.Lighter(0.16f), color);
        }
        var chance = new Random((int)tier.Half);
        for (var i = 0; i < 260; i++)
        {
            var crumb = tier.Rim(chance.Next(180), tier.Height * chance.NextSingle());
            var size = 2 + 4 * chance.NextSingle();
            canvas.Oval(crumb.X, crumb.Y, size, size * 0.7f, Crumb.WithAlpha(70));
        }
        // The jam is painted over the lower part of the cream: on a height of 200, cream covers
        // 100 to 134 and jam 120 to 138, so 20 of the cream stay visible.
        if (layers == null) foreach (var (share, width, color) in new[] { (0.5f, 0.17f, Hex("FFF3DC")), (0.6f, 0.09f, Hex("E8447A")) })
        {
            using var filling = Band(tier, tier.Height * share, tier.Height * (share + width));
            canvas.Shape(filling, color.Lighter(0.1f), color);
        }
        using var round = new SKPaint();
        // Warm light at the left fades out by 30 percent of the width, and shade grows towards the
        // right. It comes last, so that it rounds all that lies on the side.
        round.Shader = SKShader.CreateLinearGradient(new(tier.X - tier.Half, 0), new(tier.X + tier.Half, 0),
            [Hex("FFF2B0", 90), Hex("FFF2B0", 0), Raspberry.WithAlpha(30), Raspberry.WithAlpha(190)], [0, 0.3f, 0.6f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(sponge, round);
    }

    static SKPath Band(CakeTier tier, float from, float to)
    {
        var turns = Enumerable.Range(0, 61).Select(i => i * 3f).ToArray();
        // Runs from right to left along the upper rim and back along the lower one; without the
        // reversal the outline would cross itself.
        return Polygon([.. turns.Select(turn => tier.Rim(turn, from)), .. turns.Reverse().Select(turn => tier.Rim(turn, to))]);
    }

    /// <summary>The whole top, and what ran down from it. Few drops are long.</summary>
    static SKPath Iced(CakeTier tier, out List<SKPoint> tips)
    {
        var (chance, longest) = (new Random((int)tier.Y), tier.Height * 0.62f);
        tips = [];
        using var builder = new SKPathBuilder();
        builder.MoveTo(tier.Rim(180));
        // From the left end over the far edge to the right end. The loop below comes back along
        // the near edge, with the drops.
        for (var turn = 184; turn <= 360; turn += 4) builder.LineTo(tier.Rim(turn));
        var end = 180 - tier.Bare;
        for (var turn = tier.Bare; turn < end;)
        {
            // The power makes long drops rare: lengths run from 0.2 to 1.05 of longest, but a
            // middling 0.5 gives only about 0.48.
            float width = Degrees(longest * (0.7f + 0.6f * chance.NextSingle())), length = longest * (0.2f + 0.85f * MathF.Pow(chance.NextSingle(), 1.6f));
            // With bare ends, a drop that doesn't fit is left out; without them, it's squeezed in
            // by the limits below.
            if (tier.Bare > 0 && turn + width > end) break;
            SKPoint right = tier.Rim(turn), left = tier.Rim(MathF.Min(turn + width, end)), tip = tier.Rim(MathF.Min(turn + width / 2, end), length);
            tips.Add(tip);
            builder.LineTo(right);
            // The second control point lies at the tip's depth and near the drop's side, so the
            // drop falls steeply and ends round.
            builder.CubicTo(Towards(right, left, 0.3f), new(right.X + (tip.X - right.X) * 0.1f, tip.Y), tip);
            builder.CubicTo(new(left.X + (tip.X - left.X) * 0.1f, tip.Y), Towards(left, right, 0.3f), left);
            // Has to be worked out before turn moves on, since Degrees measures at the current
            // turn.
            var next = turn + width + Degrees(longest * 0.7f * chance.NextSingle());
            for (turn += width; turn < next; turn += 1) builder.LineTo(tier.Rim(MathF.Min(turn, 180)));

            float Degrees(float way)
            {
                var (sin, cos) = MathF.SinCos(Math.Clamp(turn, 24, 156) * MathF.PI / 180);
                // Turns a length along the rim into degrees, by how far one step of angle moves
                // there. With Half 400 and Deep 100, a length of 40 is 5.7 degrees at 90, but 12.3
                // at 24. The limits on turn and the least divisor of 40 keep drops from growing
                // too wide in degrees near the ends.
                return way / MathF.Max(40, MathF.Sqrt(tier.Half * tier.Half * sin * sin + tier.Deep * tier.Deep * cos * cos)) * 180 / MathF.PI;
            }
        }
        builder.Close();
        using SKPath running = builder.Detach(), top = Polygon([.. Enumerable.Range(0, 120).Select(i => tier.Rim(i * 3))]);
        // The outline of the drops cuts straight across the bare ends; joining it with the full
        // ellipse fills them in.
        return running.Op(top, SKPathOp.Union);
    }

    static SKPoint Towards(SKPoint from, SKPoint to, float share) => new(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share);

    /// <summary>It went round and round.</summary>
    static void PaletteKnife(SKCanvas canvas, CakeTier tier)
    {
        var chance = new Random((int)tier.Half);
        for (var i = 0; i < 34; i++)
        {
            float share = 0.3f + 0.66f * chance.NextSingle(), from = chance.Next(360), length = chance.Next(16, 44);
            // Nine points of the rim, all drawn towards the middle by the same share, give an arc
            // parallel to the edge: from 90 with a length of 40, they lie 5 degrees apart.
            using var stroke = Polyline([.. Enumerable.Range(0, 9).Select(step => Towards(new(tier.X, tier.Y), tier.Rim(from + length * step / 8), share))]);
            var width = tier.Deep * 0.07f;
            canvas.ShapeLine(stroke, width, i % 2 == 0 ? White.WithAlpha(90) : Hex("2E9AA0", 34), blur: width * 0.3f);
        }
    }

    static void Piping(SKCanvas canvas, CakeTier tier, SKColor cream)
    {
        var size = tier.Height * 0.36f;
        List<SKPoint> dots = [];
        for (var turn = 0f; turn <= 180; turn += 0.5f)
        {
            var spot = tier.Rim(turn, tier.Height + size * 0.22f);
            // Equal angles aren't equally far apart on an ellipse, so small steps are tried and a
            // dot is set only once the last one is far enough: more than 32.4 for a height of 100.
            if (dots.Count == 0 || SKPoint.Distance(dots[^1], spot) > size * 0.9f) dots.Add(spot);
        }
        // Lower ones are nearer, so they come last and overlap those behind.
        foreach (var dot in dots.OrderBy(dot => dot.Y)) canvas.IcingSwirl(dot.X, dot.Y, size, size * 0.8f, cream, 2);
    }

    /// <summary>A pool or a stream that lies in the icing.</summary>
    public static void MilkPool(this SKCanvas canvas, SKPath pool)
    {
        // The pool covers the inner half of this line, which leaves a pale bank about 13 wide.
        canvas.ShapeLine(pool, 26, Hex("FAFFF4", 120), blur: 8);
        using (canvas.At(0, -3)) canvas.ShapeLine(pool, 7, Milk.Mix(Raspberry, 0.4f).WithAlpha(120), blur: 3); // the farther bank is higher
        canvas.Shape(pool, Milk.Lighter(0.5f), Milk, Milk.Mix(Hex("E85A92"), 0.3f));
        using var clip = canvas.Inside(pool);
        using (canvas.At(2, 6)) canvas.ShapeLine(pool, 10, Hex("C8407C", 110), blur: 6);
        using (canvas.At(-2, -5)) canvas.ShapeLine(pool, 7, White.WithAlpha(130), blur: 3);
        WaterArt.Glitter(canvas, pool.Bounds, (int)(pool.Bounds.Width / 12));
    }

    /// <summary>Milk that falls over the edge of a terrace, into foam.</summary>
    public static void MilkFall(this SKCanvas canvas, float x, float top, float bottom, float width)
    {
        using var place = canvas.At(x, top);
        float half = width / 2, height = bottom - top;
        // Begins 14 above the edge and widens from half to 1.12 of half at the foot, where the
        // foam covers its end.
        using var fall = Svg(
            $"M{-half} -14H{half}Q{half * 1.1f} 14 {half * 1.12f} {height}H{-half * 1.12f}Q{-half * 1.1f} 14 {-half} -14Z");
        using var sides = Svg($"M{half} 20L{half * 1.12f} {height}M{-half} 20L{-half * 1.12f} {height}");
        canvas.ShapeLine(sides, 14, Hex("7A2C4A", 100), blur: 6);
        canvas.Shape(fall, Milk.Clear(), Milk, Milk.Lighter(0.5f), Milk.Lighter(0.2f), Milk, Milk.Lighter(0.4f), Milk.Lighter(0.7f));
        var chance = new Random((int)x);
        using (canvas.Inside(fall))
        {
            for (var i = 0; i < 34; i++)
            {
                // A streak may start at 0.7 of the height and run for 0.45 more; the clip cuts off
                // what passes the foot.
                float side = half * 1.1f * (chance.NextSingle() * 2 - 1), from = height * (0.1f + 0.6f * chance.NextSingle());
                canvas.Straight(side, from, side * 1.04f, from + height * 0.45f, width * (0.01f + 0.03f * chance.NextSingle()),
                    i % 3 == 0 ? Hex("E85A92", 70) : White.WithAlpha(150));
            }
        }
        canvas.Oval(0, height, half * 1.5f, half * 0.3f, White.WithAlpha(170), blur: half * 0.12f);
        for (var i = 0; i < 40; i++)
        {
            // Near rises with i, so the foam is laid from the far side to the near one. Its balls
            // shrink towards the sides, from a factor of 1.2 in the middle to 0.7.
            float side = chance.NextSingle() * 2 - 1, near = i / 40f;
            var radius = width * (0.04f + 0.06f * chance.NextSingle()) * (1.2f - MathF.Abs(side) * 0.5f);
            canvas.Ball(side * half * 1.3f, height + (near * 2 - 1) * half * 0.16f, radius, White, Hex("FFC9DC"));
        }
    }
}
