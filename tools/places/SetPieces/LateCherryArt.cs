/*
 * Paints a cherry tree from separate parts: a bough, clouds in blossom or still in bud, budding
 * twigs and loose petals. Callers lay the parts over each other themselves; only CherryBuds leans
 * on another method here, Twigs, which needs the leaf spots before any leaf is drawn. Each
 * scattered part seeds its own Random from its arguments, so the same call repeats the same
 * picture, and one more draw of chance shifts all that follow it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Cherry trees: wood that is always there, and clouds of blossom that come late.</summary>
static class LateCherryArt
{
    public static readonly SKColor Bark = Hex("8A5068");

    static readonly SKColor Lit = Hex("FFE6EC"), Pink = Hex("FF9FBE"), Shaded = Hex("C4528E");

    /// <summary>Blossom fills the oval: dark below, lit from the upper left, with single flowers on top.</summary>
    public static void CherryCloud(this SKCanvas canvas, SKRect cloud, float puff)
    {
        var chance = new Random((int)(cloud.Left * 3 + cloud.Top));
        // Grows with the oval's area measured in puffs: 200 by 100 with a puff of 20 gives 8 + 85
        // = 93 balls to each coat.
        var count = 8 + (int)(cloud.Width * cloud.Height / (puff * puff) * 1.7f);
        for (var coat = 0; coat < 3; coat++)
        {
            // Counts down from the rim to the middle, so that inner balls lie over outer ones.
            for (var i = count; i > 0; i--)
            {
                // Works in a circle of radius 1, stretched to the oval below. The root keeps the
                // density even, and each coat shrinks as it moves to the upper left: the last has
                // radius 0.6 around (-0.2, -0.32), so its centres still stay inside the oval.
                var spot = OnCircle(-0.1f * coat, -0.16f * coat, MathF.Sqrt(i / (float)count) * (1 - coat * 0.2f), i * 137.5f + coat * 40);
                // Higher is darker. The first coat has 0.62 in its middle; the last falls below 0
                // at its upper left, hence the clamp.
                var shade = Math.Clamp(0.62f - coat * 0.26f + 0.22f * (spot.X + spot.Y), 0, 1);
                float x = cloud.MidX + spot.X * cloud.Width / 2, y = cloud.MidY + spot.Y * cloud.Height / 2;
                canvas.Ball(x, y, puff * chance.Between(0.35f, 0.8f) * (1 - coat * 0.18f), Lit.Mix(Pink, shade), Pink.Mix(Shaded, shade));
            }
        }
        for (var i = count; i > 0; i--)
        {
            var spot = OnCircle(-0.06f, -0.1f, MathF.Sqrt(chance.NextSingle()), chance.Next(360));
            float x = cloud.MidX + spot.X * cloud.Width / 2, y = cloud.MidY + spot.Y * cloud.Height / 2;
            canvas.Blossom(x, y, puff * chance.Between(0.18f, 0.36f), Lit.Mix(Pink, 0.6f * chance.NextSingle()));
        }
    }

    /// <summary>
    /// What a cloud of blossom looks like while it is still choosing what to wear. Its twigs grow from its foot, or all along a
    /// bough, from left to right.
    /// </summary>
    public static void CherryBuds(this SKCanvas canvas, SKRect cloud, float puff, SKPoint[]? bough = null)
    {
        // Without a bough, all twigs start from one point a fifth of a puff below the cloud.
        bough ??= [new(cloud.MidX, cloud.Bottom + puff * 0.2f)];
        var chance = new Random((int)(cloud.Left * 3 + cloud.Top));
        // There is no minimum here, so a very small oval gets neither leaves nor twigs.
        var leaves = new SKPoint[(int)(cloud.Width * cloud.Height / (puff * puff) * 1.6f)];
        foreach (ref var leaf in leaves.AsSpan())
        {
            var spot = OnCircle(0, 0, MathF.Sqrt(chance.NextSingle()), chance.Next(360));
            leaf = new(cloud.MidX + spot.X * cloud.Width / 2, cloud.MidY + spot.Y * cloud.Height / 2);
        }
        // Wood comes first, so that the leaves cover it.
        Twigs(canvas, leaves, puff, bough);
        foreach (var (i, spot) in leaves.Index())
        {
            using var leaf = canvas.At(spot.X, spot.Y, chance.Next(-70, 70), puff / 100);
            canvas.Oval(0, 0, 20, 44, Hex("6FA67E").Mix(Hex("C9DC94"), chance.NextSingle()));
            // Buds sit on each fourth leaf and twigs end near each third, so only one leaf in
            // twelve has both.
            if (i % 4 == 0) canvas.Ball(14, -34, 17, Hex("F3A3B4"), Hex("A8507E"));
        }
    }

    /// <summary>A thin branch with young leaves to both sides and a bud at its tip.</summary>
    public static void BuddingTwig(this SKCanvas canvas, string line)
    {
        using var twig = Svg(line);
        canvas.Rod(twig, 5, Bark);
        using var way = new SKPathMeasure(twig);
        var side = 1;
        for (var along = 20f; along < way.Length; along += 11, side = -side)
        {
            way.GetPositionAndTangent(along, out var spot, out var ahead);
            // The leaf is drawn pointing up: 90 degrees lay it along the twig, and 52 more or less
            // open it to one side.
            using var leaf = canvas.At(spot.X, spot.Y, MathF.Atan2(ahead.Y, ahead.X) * 180 / MathF.PI + 90 + side * 52);
            canvas.Soft("M0 2Q-9-10 0-25Q9-10 0 2Z", Hex("6FA67E").Mix(Hex("C9DC94"), along / way.Length), 3);
        }
        var tip = twig.LastPoint;
        canvas.Ball(tip.X, tip.Y, 7, Hex("F3A3B4"), Hex("A8507E"));
    }

    /// <summary>Every twig forks off the nearest older one, first sideways, then up to the light, and gets thinner on its way.</summary>
    static void Twigs(SKCanvas canvas, SKPoint[] leaves, float puff, SKPoint[] bough)
    {
        var wood = new List<(SKPoint Spot, float Width)>();
        for (var i = 0; i <= 6; i++)
        {
            var along = i / 6f * (bough.Length - 1);
            // Seven starting points are spread by index, not by length: with three points, i = 4
            // gives 1.33, a third of the way from the second to the last. The minimum keeps the
            // end in range; the bough needs at least one point.
            SKPoint from = bough[(int)along], to = bough[Math.Min((int)along + 1, bough.Length - 1)];
            wood.Add((new(float.Lerp(from.X, to.X, along % 1), float.Lerp(from.Y, to.Y, along % 1)), puff * 0.26f));
        }
        var old = wood.ToArray();
        // Tips close to the bough grow first, so that their twigs are there for farther ones to
        // fork from.
        foreach (var tip in leaves.Where((_, i) => i % 3 == 0).OrderBy(leaf => old.Min(part => SKPoint.Distance(part.Spot, leaf))))
        {
            // Thick wood counts as nearer: 10 away and 5 wide scores 0, and wins over 6 away and 2
            // wide, which scores 2.
            var (root, width) = wood.MinBy(part => SKPoint.Distance(part.Spot, tip) - part.Width * 2);
            var bend = new SKPoint(float.Lerp(root.X, tip.X, 0.7f), float.Lerp(root.Y, tip.Y, 0.25f));
            for (var way = 0.1f; way <= 1; way += 0.1f)
            {
                float rest = 1 - way, thick = width * (0.85f - 0.3f * way);
                var spot = new SKPoint(
                    rest * rest * root.X + 2 * rest * way * bend.X + way * way * tip.X, rest * rest * root.Y + 2 * rest * way * bend.Y + way * way * tip.Y);
                var before = way < 0.15f ? root : wood[^1].Spot;
                // The least width holds for drawing only; the list keeps the true one, by which
                // later twigs choose their root.
                canvas.Straight(before.X, before.Y, spot.X, spot.Y, Math.Max(thick, puff * 0.05f), Bark);
                wood.Add((spot, thick));
            }
        }
    }

    /// <summary>A tapering, knotty branch along the outline.</summary>
    public static void CherryWood(this SKCanvas canvas, string outline)
    {
        using var wood = Svg(outline);
        canvas.Body(wood, Bark, slant: 0.3f);
        using var inside = canvas.Inside(wood);
        var chance = new Random(outline.Length);
        // One streak for each 1600 square units of the bounds, rounded up; the clip hides those
        // that miss the wood.
        for (var i = wood.Bounds.Width * wood.Bounds.Height / 1600; i > 0; i--)
        {
            float x = wood.Bounds.Left + wood.Bounds.Width * chance.NextSingle(), y = wood.Bounds.Top + wood.Bounds.Height * chance.NextSingle();
            canvas.Straight(x, y, x + chance.Next(8, 22), y + 2, 2.4f, Hex("E2A8A0", 120));
        }
    }

    /// <summary>Petals in the oval, on the ground or in the air.</summary>
    public static void CherryPetals(this SKCanvas canvas, SKRect area, int count)
    {
        var chance = new Random(count);
        for (var i = 0; i < count; i++)
        {
            var spot = OnCircle(0, 0, MathF.Sqrt(chance.NextSingle()), chance.Next(360));
            using var place = canvas.At(area.MidX + spot.X * area.Width / 2, area.MidY + spot.Y * area.Height / 2, chance.Next(-40, 40));
            canvas.Oval(1, 3, 8, 4, ShrineBuildings.Plum.WithAlpha(70));
            canvas.Oval(0, 0, 8, 4.5f, Hex("FFE4EC").Mix(Pink, chance.NextSingle()));
        }
    }
}
