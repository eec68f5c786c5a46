/*
 * Draws corals, sponges, anemones, kelp and the boulder wall behind them. Staghorn and SeaFan
 * differ mainly in the numbers they hand to Branches, which grows forking twigs by recursion and
 * strokes them one generation at a time; the other methods stand alone. Most shapes are outlined
 * about 100 units large and scaled to the size asked for. Where chance is used, its seed comes
 * from the position, so a plant looks the same each time it is drawn in the same place.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What grows on a reef. Everything stands with its foot at (x, y).</summary>
static class ReefGrowthArt
{
    static readonly SKColor Deep = Hex("2C1A6E");

    /// <summary>Round branches that fork and turn to the light.</summary>
    public static void Staghorn(this SKCanvas canvas, float x, float y, float height, SKColor color) =>
        Branches(canvas, x, y, height, color, thickness: 0.12f, generations: 4, fork: 27, -38, 2, 40);

    /// <summary>A fan of fine twigs, so thin that the water shines through.</summary>
    public static void SeaFan(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        // The scale must end before Branches is called, which takes x, y and height in the
        // caller's units and would otherwise be scaled twice.
        using (canvas.At(x, y, scale: height / 100))
        {
            using var web = Svg("M-4 0Q-30-14-64-34Q-82-62-58-82Q-36-104-4-100Q34-106 58-82Q82-60 64-34Q30-14 4 0Z");
            canvas.Shape(web, color.Lighter(0.3f).WithAlpha(40), color.WithAlpha(120));
        }
        Branches(canvas, x, y, height, color, thickness: 0.05f, generations: 6, fork: 17, -50, -18, 14, 48);
    }

    static void Branches(
        SKCanvas canvas, float x, float y, float height, SKColor color, float thickness, int generations, float fork, params int[] leans)
    {
        var random = new Random((int)(x * 3 + y));
        // One path for each generation, since all twigs of the same age share one width and tone.
        SKPathBuilder[] growing = [.. Enumerable.Range(0, generations).Select(_ => new SKPathBuilder())];
        // A twig is on average 0.79 as long as the one it grows from. Dividing by that series
        // makes a whole chain about 1.1 times height, however many generations there are: the
        // first twig gets 0.38 of height with four of them, 0.30 with six. The bends use up the
        // surplus.
        foreach (var lean in leans) Grow(new(x + lean * height * 0.002f, y), lean - 90, height * 0.23f / (1 - MathF.Pow(0.79f, generations)), 0);
        SKPath[] branches = [.. growing.Select(path => path.Detach())];
        // Shade, colour and light each go over all generations before the next begins. Otherwise
        // the shade of a young twig would lie across the light of its parent at the fork.
        foreach (var (light, share, tone) in ((float, float, SKColor)[])
            [(0, 1, color.Mix(Deep, 0.36f)), (0.1f, 0.78f, color.Mix(Deep, 0.06f)), (0.2f, 0.4f, color.Lighter(0.14f))])
            for (var i = 0; i < generations; i++)
            {
                var age = (i + 1f) / generations; // young twigs are thin and pale
                var width = height * thickness * (1.15f - 0.65f * age);
                using (canvas.At(-width * light, -width * light)) canvas.ShapeLine(branches[i], width * share, tone.Lighter(0.2f * age * age));
            }
        // Dashes of almost no length with wide gaps turn the stroke into a row of dots.
        using var dots = SKPathEffect.CreateDash([0.1f, height * thickness * 0.42f], 0);
        using var polyps = Strokes.Line(height * thickness * 0.13f, White.WithAlpha(120));
        polyps.PathEffect = dots;
        foreach (var branch in branches)
        {
            canvas.DrawPath(branch, polyps);
            branch.Dispose();
        }

        void Grow(SKPoint foot, float heading, float length, int age)
        {
            if (age == generations) return;
            var tip = OnCircle(foot.X, foot.Y, length, heading);
            growing[age].MoveTo(foot);
            // A heading of -90 points straight up. The bend lies further from it than the heading
            // does, so a twig sets out sideways and then curves upwards: for -50 the control point
            // lies at -26.
            growing[age].QuadTo(OnCircle(foot.X, foot.Y, length * 0.6f, heading + (heading + 90) * 0.6f), tip);
            // Each twig ends in two. Their common direction first turns a fifth of the way towards
            // the top, from -50 to -58, and fork then spreads them to both sides.
            foreach (var side in (int[])[-1, 1])
                Grow(tip, float.Lerp(heading, -90, 0.2f) + side * fork * random.Between(0.7f, 1.3f), length * random.Between(0.66f, 0.92f), age + 1);
        }
    }

    /// <summary>A wall of boulders with small growth on it; its top is a line of their heads.</summary>
    public static void ReefWall(this SKCanvas canvas, SKRect box, float boulder, params SKColor[] growth)
    {
        var random = new Random((int)(box.Left + box.Top));
        // Rows run downwards and lie closer than a boulder is high, so each row covers the feet of
        // the one above. The box is no clip: heads stick out over its edges.
        for (var y = box.Top; y < box.Bottom; y += boulder * 0.62f)
        {
            var depth = (y - box.Top) / box.Height;
            for (var x = box.Left; x < box.Right; x += boulder * 0.85f)
            {
                float radius = boulder * random.Between(0.5f, 0.8f), middle = x + random.Next(-9, 10), height = y + random.Next(-8, 9);
                canvas.Ball(middle, height, radius, Hex("A9C4F2").Mix(Deep, 0.15f + depth * 0.35f), Hex("5550A8").Mix(Deep, depth * 0.5f));
                if (random.Next(3) > 0) continue;
                // About one boulder in three gets here. At least one growth colour is needed, as
                // an empty list has no element to pick.
                var color = growth[random.Next(growth.Length)];
                for (var i = 0; i < 6; i++)
                    canvas.Ball(middle + random.Next(-16, 12), height - random.Next(-4, 22), random.Between(4, 9), color.Lighter(0.4f), color.Mix(Deep, 0.25f));
            }
        }
    }

    /// <summary>A dome with winding grooves.</summary>
    public static void BrainCoral(this SKCanvas canvas, float x, float y, float half, SKColor color)
    {
        using var place = canvas.At(x, y, scale: half / 100);
        canvas.Oval(10, 0, 108, 18, Deep.WithAlpha(110), blur: 9);
        using var dome = Svg("M-100 0Q-112-64-62-98Q0-130 60-98Q114-62 100 0Q50 18 0 16T-100 0Z");
        canvas.Body(dome, color);
        using var clip = canvas.Inside(dome);
        for (var i = 0; i < 7; i++)
        {
            // Each groove is 252 wide and starts 9 further right than the last, so its ends can
            // leave the dome; the clip cuts them off.
            using var groove = Svg($"M{-130 + i * 9} {-118 + i * 25}q18-30 36-4t36-6t36 4t36-8t36 6t36-4t36 6");
            canvas.ShapeLine(groove, 9, color.Mix(Deep, 0.4f).WithAlpha(150));
            using (canvas.At(-2, -6)) canvas.ShapeLine(groove, 4, White.WithAlpha(80));
        }
    }

    /// <summary>A family of hollow tubes.</summary>
    public static void TubeSponge(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        // Place, share of the height and tilt of each tube. The two tallest come first, so that
        // the short ones stand in front. With a height of 200 the second stands 19.2 to the right
        // and is 164 long.
        foreach (var (side, tall, turn) in ((float, float, float)[])[(-0.1f, 1, -5), (0.16f, 0.82f, 9), (-0.3f, 0.62f, -16), (0.34f, 0.5f, 20), (0.04f, 0.54f, 2)])
        {
            using var place = canvas.At(x + side * height * 0.6f, y, turn, height / 100);
            using var tube = Svg($"M-9 2Q-16 {-50 * tall}-14 {-100 * tall}H14Q16 {-50 * tall} 9 2Z");
            canvas.Body(tube, color, slant: 0.3f);
            canvas.Oval(0, -100 * tall, 15, 6, color.Lighter(0.5f));
            canvas.Oval(0, -100 * tall + 1, 10, 3.6f, color.Mix(Deep, 0.75f));
        }
    }

    /// <summary>Soft fingers that sway; fish and clerks live among them.</summary>
    public static void SeaAnemone(this SKCanvas canvas, float x, float y, float half, SKColor color)
    {
        using var place = canvas.At(x, y, scale: half / 100);
        canvas.Oval(6, 0, 92, 16, Deep.WithAlpha(110), blur: 8);
        for (var i = 0; i < 34; i++)
        {
            var near = i / 34f;
            // Sines of the index scatter the fingers without chance. Later ones stand in front, so
            // they are shorter and paler, and those far from the middle are shorter too. The first
            // has its root at 0, its tip at 16 and its top at -96.
            float root = MathF.Sin(i * 2.4f) * 62, tip = root * 1.6f + MathF.Cos(i * 1.7f) * 16, top = -96 + near * 44 + MathF.Abs(root) * 0.4f;
            using var finger = Svg($"M{root} {near * 6}Q{root * 1.5f} {top * 0.5f} {tip} {top}");
            canvas.ShapeLine(finger, 15, color.Mix(Deep, 0.4f - near * 0.3f));
            using (canvas.At(-2.5f, -1)) canvas.ShapeLine(finger, 7, color.Lighter(near * 0.3f));
            canvas.Ball(tip, top, 10, White, color.Lighter(0.35f));
        }
    }

    /// <summary>A long stem of leaves that leans with the current.</summary>
    public static void Kelp(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        const float step = 0.045f;
        using var leaf = Svg("M0 0Q-22-34-6-68Q2-88 22-104Q30-60 20-34Q12-10 0 0Z");
        // This makes 23 leaves on alternating sides, each with the piece of stem that leads to the
        // next. Further up they shrink and stand more upright.
        for (var (risen, side) = (0f, 1); risen < 1; risen += step, side = -side)
        {
            SKPoint foot = At(risen), next = At(risen + step);
            canvas.Straight(foot.X, foot.Y, next.X, next.Y, 5 + height * 0.008f * (1 - risen), color.Mix(Deep, 0.35f));
            using var place = canvas.At(foot.X, foot.Y, side * (52 - 26 * risen));
            var size = height * 0.0016f * (1.15f - 0.5f * risen);
            canvas.Scale(side * size, size);
            canvas.Shape(leaf, color.Lighter(0.35f), color, color.Mix(Deep, 0.3f));
        }

        // x also sets the phase of the sway, so neighbours bend differently. Even the foot is
        // shifted by it, up to 0.05 of height.
        SKPoint At(float risen) => new(x + MathF.Sin(risen * 5 + x) * height * 0.05f, y - height * risen);
    }

    /// <summary>Many polyps, lit as one ball.</summary>
    public static void PolypBall(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        var polyps = (int)(28 + radius);
        // Squaring each channel darkens the weak ones most: 255 stays 255, but 128 falls to 64.
        SKColor shade = new((byte)(color.Red * color.Red / 255), (byte)(color.Green * color.Green / 255), (byte)(color.Blue * color.Blue / 255));
        shade = shade.Mix(Hex("4A2A86"), 0.3f); // the colour's own depth first, or it turns grey
        canvas.Ball(x, y, radius, color, shade);
        for (var i = 0; i < polyps; i++)
        {
            // The root keeps the density even from rim to middle. The first polyps lie at the rim
            // and the last near the centre, where they overlap the earlier ones.
            var spot = OnCircle(0, 0, MathF.Sqrt(1 - i / (float)polyps) * 0.96f, i * 137.5f); // a golden angle spreads them evenly
            var light = Math.Clamp(0.5f - spot.X * 0.35f - spot.Y * 0.6f, 0, 1);
            var tone = shade.Mix(color, light).Lighter(light * 0.2f);
            canvas.Ball(x + spot.X * radius, y + spot.Y * radius, radius * 0.17f, tone.Lighter(0.24f), tone);
        }
    }
}
