/*
 * Paints flowers, singly with Blossom and in numbers with FlowerBed and Drift. The latter two seed
 * a Random from their position, so the same call gives the same flowers each time a scene is
 * drawn. The numbers are taken in a fixed order, and one more or one fewer call to the generator
 * changes all that follows it. FlowerBed sets hedge, stalk and head plant by plant, from the back
 * to the front.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class GardenFlowerArt
{
    static readonly SKColor Stalk = Hex("3F9A5C"), Pollen = Hex("FFD85A");

    /// <summary>Spires, daisies and roses above a low hedge, from one point to another. Without petals, only the hedge is green.</summary>
    public static void FlowerBed(this SKCanvas canvas, SKPoint from, SKPoint to, float height, SKColor leaves, params SKColor[] petals)
    {
        var random = new Random((int)(from.X + to.Y));
        // Seven plants for a stretch as long as the bed is high: 300 long and 100 high gives 21,
        // and the loop draws 22, as it includes both ends.
        var count = (int)(SKPoint.Distance(from, to) / height * 7);
        for (var i = 0; i <= count; i++)
        {
            // The shares for i = 0, 1, 2, 3 are 0.3, 0.918, 0.536 and 0.154.
            var share = (i * 0.618f + 0.3f) % 1; // neighbours never follow each other: else they would lie like scales
            // Later plants stand up to a fifth of the height lower and cover earlier ones, so the
            // order of drawing passes for depth.
            var nearness = i / (float)count;
            float x = float.Lerp(from.X, to.X, share), y = float.Lerp(from.Y, to.Y, share) + height * 0.2f * nearness;
            var radius = height * random.Between(0.16f, 0.26f);
            canvas.Leafage(Around(x, y - radius * 0.7f, radius * 2.2f, radius * 1.9f), radius * 0.42f, leaves.Mix(Stalk, random.NextSingle()));

            // Leaving here also skips the random numbers for the flower, so from the second bush
            // on the hedge differs from that of the same bed with petals.
            if (petals.Length == 0) continue;
            // The last factor falls from 1.2 at the back to 0.7 at the front: the tallest reach
            // 1.32 heights behind and 0.77 before, and do not hide each other.
            var top = y - height * random.Between(0.35f, 1.1f) * (1.2f - 0.5f * nearness);
            var lean = x + height * random.Between(-0.2f, 0.2f);
            var petal = petals[random.Next(petals.Length)];
            canvas.Straight(x, y - radius, lean, top, height * 0.035f, Stalk);
            if (i % 4 == 0) Spire(canvas, lean, top, height * 0.45f, petal);
            else canvas.Blossom(lean, top, height * random.Between(0.1f, 0.17f), petal);
        }
    }

    /// <summary>Flowers scattered over grass or leaves, densest in the middle.</summary>
    public static void Drift(this SKCanvas canvas, SKRect area, float size, params SKColor[] petals)
    {
        var random = new Random((int)(area.Left + area.Top * 3));
        // One flower for every 8 squares of its size: an area of 400 by 100 with a size of 10 gets
        // 50.
        for (var i = area.Width * area.Height / (size * size * 8); i > 0; i--)
        {
            // An even spread of the radius, without a square root, is what crowds the flowers in
            // the middle.
            var spot = OnCircle(0, 0, random.NextSingle(), random.Next(360));
            float x = area.MidX + spot.X * area.Width / 2, y = area.MidY + spot.Y * area.Height / 2;
            canvas.Oval(x + 2, y + size * 0.8f, size, size * 0.4f, Sunlight.Plum.WithAlpha(60));
            canvas.Blossom(x, y, size * random.Between(0.6f, 1), petals[random.Next(petals.Length)]);
        }
    }

    /// <summary>Five petals; a large one is filled like a rose.</summary>
    public static void Blossom(this SKCanvas canvas, float x, float y, float radius, SKColor petal)
    {
        var isFilled = radius > 13;
        Petals(0.6f, 0.5f, -90, petal);
        // The inner ring starts at -54, 36 degrees after the outer one, so its petals sit over the
        // gaps.
        if (isFilled) Petals(0.36f, 0.36f, -54, petal.Mix(Sunlight.Plum, 0.1f));
        canvas.Disc(x, y, radius * (isFilled ? 0.2f : 0.34f), Pollen);

        void Petals(float ring, float size, int turn, SKColor color)
        {
            for (var i = 0; i < 5; i++)
            {
                var spot = OnCircle(x, y, radius * ring, i * 72 + turn);
                canvas.Disc(spot.X, spot.Y, radius * size, color.Lighter(0.35f), color);
            }
        }
    }

    static void Spire(SKCanvas canvas, float x, float top, float height, SKColor petal)
    {
        const int rings = 7;
        // From the wide bottom, 0.176 of the height, to the tip with 0.068, so that upper blooms
        // overlap lower ones. Odd and even rings swing half a radius to opposite sides.
        for (var i = rings; i > 0; i--)
        {
            var radius = height * (0.05f + 0.018f * i);
            var swing = (i % 2 - 0.5f) * radius;
            canvas.Disc(x + swing, top + height * i / rings, radius, petal.Lighter(0.3f), petal.Mix(Sunlight.Plum, 0.2f));
        }
    }
}
