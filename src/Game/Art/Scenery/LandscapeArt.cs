/*
 * Paints a landscape from the sky to the front ground, each layer covering the foot of the one
 * behind. DrawBackdrop passes one Random through the steps, so an added or removed draw changes
 * what comes after it for the same seed. Pictures find their footing through Ridge.At, which gives
 * the height of the line at their x.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The landscape from the sky down to the ground, without the objects that stand on it.</summary>
static class LandscapeArt
{
    /// <summary>Seed changes the hills and where the trees stand. Returns the edge of the ground.</summary>
    public static Ridge DrawBackdrop(this SKCanvas canvas, SceneFamily family, float horizon, float ground, int seed)
    {
        var random = new Random(seed);
        canvas.DrawSky(family, horizon, random);
        Hovering(canvas, family, horizon);
        FarRidge(canvas, family, new(horizon, 34, seed), random);
        if (family.Air.HasFlag(SceneAir.Sea)) Sea(canvas, family, horizon - 60);

        // Lies 140 below the horizon but at least 80 above the front ground: 890 and 1290 give
        // 1030, while 890 and 1000 would give 920.
        var middleLevel = MathF.Min(horizon + 140, ground - 80);
        // Each ridge multiplies the seed differently, so that their waves do not run in parallel.
        MiddleRidge(canvas, family, new(middleLevel, 22, seed * 1.7f), random);

        var front = new Ridge(ground, 16, seed * 0.6f);
        canvas.Hill(front, family.Ground[0], family.Ground[1], edge: 10);
        if (family.HasGrass) canvas.Meadow(ground + 50, family, random);
        else canvas.Pebbles(ground + 50, family, random);
        return front;
    }

    /// <summary>
    /// A family has either no hovering pictures or at least two, as the second is read without a
    /// check.
    /// </summary>
    static void Hovering(SKCanvas canvas, SceneFamily family, float horizon)
    {
        if (family.Hovering.Length == 0) return;
        canvas.Hover(family.Hovering[0], 240, horizon * 0.78f, 190, family.Haze.WithAlpha(60));
        canvas.Hover(family.Hovering[1], 880, horizon * 0.62f, 120, family.Haze.WithAlpha(60), mirrored: true);
    }

    static void FarRidge(SKCanvas canvas, SceneFamily family, Ridge ridge, Random random)
    {
        var haze = family.Haze.WithAlpha(95);
        float landmarkX = random.Next(220, 420), secondX = random.Next(660, 860);
        if (random.Next(2) == 0) (landmarkX, secondX) = (secondX, landmarkX);
        // Sea scenes have no far land; Sea puts both landmarks into the water instead.
        if (family.Air.HasFlag(SceneAir.Sea)) return;

        // Drawn before the hill, which then hides its foot. The second landmark comes after the
        // hill and stands on the slope.
        canvas.Stand(family.Landmarks[0], landmarkX, ridge.At(landmarkX) + 70, 330, haze: haze);
        canvas.Hill(ridge, family.Ridges[0], family.Ridges[0].Mix(family.Ridges[1], 0.5f), edge: 5);
        canvas.Stand(family.Landmarks[1], secondX, ridge.At(secondX) + 40, 190, haze: haze);
        Crowd(canvas, family.FarCrowd, ridge, 100, haze, random);
    }

    static void MiddleRidge(SKCanvas canvas, SceneFamily family, Ridge ridge, Random random)
    {
        canvas.Hill(ridge, family.Ridges[1], family.Ridges[1].Mix(family.Ground[1], 0.4f));
        Crowd(canvas, family.MiddleCrowd, ridge, 155, family.Haze.WithAlpha(40), random);
    }

    /// <summary>Groups of two or three with gaps between them: an even row would look like a fence.</summary>
    static void Crowd(SKCanvas canvas, string[] pictures, Ridge ridge, float size, SKColor haze, Random random)
    {
        for (var x = random.Next(-20, 40); x < 1100; x += (int)(size * (1.2f + random.NextSingle())))
        {
            // The list must not be empty, or the index fails.
            var picture = pictures[random.Next(pictures.Length)];
            // The upper bound is exclusive, so this gives one to three.
            var members = random.Next(1, 4);
            for (var i = 0; i < members; i++)
            {
                // At size 100 the members stand 45 apart, with their feet 30, 44 and 58 below the
                // ridge line, so later ones overlap earlier ones as if nearer.
                var memberX = x + i * size * 0.45f;
                var memberY = ridge.At(memberX) + size * (0.3f + 0.14f * i);
                canvas.Stand(picture, memberX, memberY, size * (0.75f + 0.45f * random.NextSingle()), haze: haze, mirrored: i % 2 == 1);
            }
        }
    }

    static void Sea(SKCanvas canvas, SceneFamily family, float top)
    {
        var water = new SKRect(0, top, 1080, top + 420);
        canvas.Box(water, 0, family.Water.Lighter(0.5f), family.Water, Hex("1F8FD0"));
        WaterArt.Glitter(canvas, water, 60);
        canvas.Stand(family.Landmarks[0], 300, top + 70, 260, haze: family.Haze.WithAlpha(60));
        canvas.Stand(family.Landmarks[1], 770, top + 90, 230, haze: family.Haze.WithAlpha(50));
    }
}
