/*
 * Paints an autumn landscape from back to front, so that each nearer layer covers the foot of the
 * one behind. AutumnLand makes one Random with a fixed seed and passes it through the steps, which
 * keeps the picture the same for the same sizes. An added or reordered draw from it shifts
 * whatever is painted afterwards.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Kitchen;

/// <summary>The hills behind the orchard, in the last light of the day.</summary>
static class AutumnLandArt
{
    const string Tree = "deciduous-tree@autumn";

    static readonly SKColor[] Sky = Colors("DC5D93 FFAA4F FFE381"), Ridges = Colors("EBB178 F0A04C"), Ground = Colors("E9B346 AA6B2A");
    static readonly SKColor Haze = Hex("FFC668");

    /// <summary>From the sky down to the ground.</summary>
    public static void AutumnLand(this SKCanvas canvas, float horizon, float ground)
    {
        var random = new Random(5);
        canvas.DaySky(horizon, horizon - 150, Sky, random);
        FarRidge(canvas, new(horizon, 34, 5), random);

        // Y grows downwards. The hill lies 140 below the horizon but keeps at least 80 above the
        // ground: 600 and 700 give 620, not 740.
        var middle = new Ridge(MathF.Min(horizon + 140, ground - 80), 22, 8.5f);
        canvas.Hill(middle, Ridges[1], Ridges[1].Mix(Ground[1], 0.4f));
        Crowd(canvas, middle, 155, Haze.WithAlpha(40), random, Tree);

        canvas.Hill(new(ground, 16, 3), Ground[0], Ground[1], edge: 10);
        canvas.Meadow(ground + 50, Hex("CF963A"), Colors("D8443E FFD24A FF7F3E"), random);
    }

    static void FarRidge(SKCanvas canvas, Ridge ridge, Random random)
    {
        var haze = Haze.WithAlpha(95);
        float mountainX = random.Next(220, 420), hutX = random.Next(660, 860);
        if (random.Next(2) == 0) (mountainX, hutX) = (hutX, mountainX);
        // Drawn before the hill, which hides its foot 70 below the ridge line. The hut comes after
        // the hill and so stands on it.
        canvas.Stand("mountain", mountainX, ridge.At(mountainX) + 70, 330, haze: haze);
        canvas.Hill(ridge, Ridges[0], Ridges[0].Mix(Ridges[1], 0.5f), edge: 5);
        canvas.Stand("hut", hutX, ridge.At(hutX) + 40, 190, haze: haze);
        Crowd(canvas, ridge, 100, haze, random, Tree);
    }

    /// <summary>Groups of two or three with gaps between them: an even row would look like a fence.</summary>
    static void Crowd(SKCanvas canvas, Ridge ridge, float size, SKColor haze, Random random, params string[] pictures)
    {
        // At size 100 the groups start about 120 to 220 apart.
        for (var x = random.Next(-20, 40); x < 1100; x += (int)(size * (1.2f + random.NextSingle())))
        {
            var picture = pictures[random.Next(pictures.Length)];
            var members = random.Next(1, 4);
            for (var i = 0; i < members; i++)
            {
                // At size 100 the second tree stands 45 further right and 14 lower against the
                // ridge than the first, and is mirrored.
                var memberX = x + i * size * 0.45f;
                var memberY = ridge.At(memberX) + size * (0.3f + 0.14f * i);
                canvas.Stand(picture, memberX, memberY, size * (0.75f + 0.45f * random.NextSingle()), haze: haze, mirrored: i % 2 == 1);
            }
        }
    }
}
