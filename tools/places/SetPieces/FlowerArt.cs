/*
 * Draws flowers from overlapping discs and small outlines, singly or in masses. Blossom serves
 * both Drift and FlowerBed, while FlowersInGrass has its own simpler flower, and Sunflower sets
 * its head on the stem last. The scattering methods seed their random numbers from their position,
 * so a repeated call gives the same picture. Adding, dropping or reordering a random draw
 * therefore changes everything drawn after it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Single flowers, beds of them, and meadows full.</summary>
static class FlowerArt
{
    static readonly SKColor Stem = Hex("2F8A48"), Stalk = Hex("3F9A5C"), Pollen = Hex("FFD85A");

    /// <summary>Five petals; a large one is filled like a rose.</summary>
    public static void Blossom(this SKCanvas canvas, float x, float y, float radius, SKColor petal)
    {
        // A radius of exactly 13 still gives the plain flower, which has the larger heart.
        var isFilled = radius > 13;
        Petals(0.6f, 0.5f, -90, petal);
        // Turned by 36 degrees against the outer ring, half the step of 72, so these petals lie
        // over the gaps.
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

    /// <summary>Flowers scattered over grass or leaves, densest in the middle.</summary>
    public static void Drift(this SKCanvas canvas, SKRect area, float size, params SKColor[] petals)
    {
        var random = new Random((int)(area.Left + area.Top * 3));
        // One flower for every 8 squares of the given size: 200 by 100 at size 10 makes 25. The
        // counter is a float, so a fraction left over adds one more. The size must be above zero,
        // or the loop would not end.
        for (var i = area.Width * area.Height / (size * size * 8); i > 0; i--)
        {
            // The distance is drawn evenly, without a square root, which crowds the middle: about
            // half the flowers fall within half the radius, a quarter of the area.
            var spot = OnCircle(0, 0, random.NextSingle(), random.Next(360));
            float x = area.MidX + spot.X * area.Width / 2, y = area.MidY + spot.Y * area.Height / 2;
            canvas.Oval(x + 2, y + size * 0.8f, size, size * 0.4f, Sunlight.Plum.WithAlpha(60));
            // Needs at least one colour, since Next(0) returns 0 and an empty array has no such
            // element.
            canvas.Blossom(x, y, size * random.Between(0.6f, 1), petals[random.Next(petals.Length)]);
        }
    }

    /// <summary>Spires, daisies and roses above a low hedge, from one point to another. Without petals, only the hedge is green.</summary>
    public static void FlowerBed(this SKCanvas canvas, SKPoint from, SKPoint to, float height, SKColor leaves, params SKColor[] petals)
    {
        var random = new Random((int)(from.X + to.Y));
        // A bed 300 long and 50 high gives 42, and as the loop includes its end, 43 plants.
        var count = (int)(SKPoint.Distance(from, to) / height * 7);
        for (var i = 0; i <= count; i++)
        {
            // The first shares are 0.3, 0.918 and 0.536.
            var share = (i * 0.618f + 0.3f) % 1; // neighbours never follow each other: else they would lie like scales
            // Grows from 0 to 1 in drawing order. Later plants stand lower in the picture and are
            // shorter, so they don't hide the earlier ones behind them.
            var nearness = i / (float)count;
            float x = float.Lerp(from.X, to.X, share), y = float.Lerp(from.Y, to.Y, share) + height * 0.2f * nearness;
            var radius = height * random.Between(0.16f, 0.26f);
            canvas.Leafage(Around(x, y - radius * 0.7f, radius * 2.2f, radius * 1.9f), radius * 0.42f, leaves.Mix(Stalk, random.NextSingle()));

            // Leaving here also skips the random draws below, so the hedge of a bed without petals
            // is not leaf for leaf that of the same bed in flower.
            if (petals.Length == 0) continue;
            var top = y - height * random.Between(0.35f, 1.1f) * (1.2f - 0.5f * nearness);
            var lean = x + height * random.Between(-0.2f, 0.2f);
            var petal = petals[random.Next(petals.Length)];
            canvas.Straight(x, y - radius, lean, top, height * 0.035f, Stalk);
            // Blossoms reach 0.17 of the height, so filled ones appear only in beds higher than
            // about 76.
            if (i % 4 == 0) Spire(canvas, lean, top, height * 0.45f, petal);
            else canvas.Blossom(lean, top, height * random.Between(0.1f, 0.17f), petal);
        }
    }

    static void Spire(SKCanvas canvas, float x, float top, float height, SKColor petal)
    {
        const int rings = 7;
        // From the broad foot to the narrow tip, so that each ring overlaps the one below. The
        // radius shrinks from 0.176 to 0.068 of the height, and odd and even rings swing to
        // opposite sides.
        for (var i = rings; i > 0; i--)
        {
            var radius = height * (0.05f + 0.018f * i);
            var swing = (i % 2 - 0.5f) * radius;
            canvas.Disc(x + swing, top + height * i / rings, radius, petal.Lighter(0.3f), petal.Mix(Sunlight.Plum, 0.2f));
        }
    }

    /// <summary>Flowers of one kind that grow close together, with grass between them.</summary>
    public static void FlowersInGrass(this SKCanvas canvas, float x, float y, float width, float height, float size, SKColor petals, SKColor grass)
    {
        var chance = new Random((int)(x + y));
        var count = (int)(width * height / (size * size * 1.5f));
        for (var i = 0; i < count; i++)
        {
            // Runs from -1 at the back towards 1 at the front, so nearer flowers cover farther
            // ones.
            var depth = 2f * i / count - 1;
            // Half the width of the ellipse at this depth: width / 2 in the middle, 0 at the very
            // back. It keeps the patch round.
            var reach = MathF.Sqrt(1 - depth * depth) * width / 2;
            float flowerX = x + reach * (chance.NextSingle() * 2 - 1), flowerY = y + depth * height / 2;
            if (i % 2 == 0) canvas.GrassTuft(flowerX + size * 0.6f, flowerY + size * 1.2f, size * 1.5f, grass, chance);
            canvas.MeadowFlower(flowerX, flowerY, size * chance.Next(75, 120) / 100f, petals, chance);
        }
    }

    static void MeadowFlower(this SKCanvas canvas, float x, float y, float size, SKColor petals, Random chance)
    {
        canvas.Straight(x, y, x + size * 0.1f, y + size * 1.1f, size * 0.12f, Stem);
        // A turn below 72 is enough, as five petals look the same after each step of 72.
        using var place = canvas.At(x, y, chance.Next(72), size / 100);
        for (var i = 0; i < 5; i++)
        {
            var spot = OnCircle(0, 0, 32, i * 72);
            // The side is judged before the flower's turn, so the shade turns with it.
            canvas.Disc(spot.X, spot.Y, 27, petals.Mix(Shadow, spot.Y > 0 ? 0.14f : 0));
        }
        canvas.Disc(0, 0, 19, Colors("FFE56A F2A428"));
    }

    /// <summary>A whole plant, from its foot at (x, y). One that droops hangs its head.</summary>
    public static void Sunflower(this SKCanvas canvas, float x, float y, float height, bool isDrooping = false)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(3, 0, 18, 3, Shadow.WithAlpha(90), blur: 2);
        using var stem = Svg(isDrooping ? "M0 0Q6-50-2-66Q-12-86-22-56" : "M0 0Q-4-40 0-74");
        canvas.ShapeLine(stem, 5, Hex("3E9A4A"));
        canvas.ShapeLine(stem, 1.7f, Hex("9AD860"));
        using var blade = Svg("M0 0Q2-13 16-13Q26-9 32 1Q18 11 0 0Z");
        foreach (var (leafY, turn) in new[] { (-18, -8), (-24, 196), (-38, -16) })
        {
            // Drooping draws each leaf 40 percent closer to 90, which is straight down: -8 becomes
            // 31.2 and 196 becomes 153.6, so both sides sag.
            using var leaf = canvas.At(-1.5f, leafY, isDrooping ? 90 + (turn - 90) * 0.6f : turn);
            canvas.Shape(blade, Colors("A4DE64 3E9A4A"));
        }
        if (isDrooping) canvas.SunflowerHead(-23, -50, 18, 130);
        else canvas.SunflowerHead(0, -74, 26, -6);
    }

    public static void SunflowerHead(this SKCanvas canvas, float x, float y, float radius, float turn)
    {
        using var place = canvas.At(x, y, turn, radius / 100);
        using var petal = Svg("M-17-46Q-25-84 0-104Q25-84 17-46Z");
        const int petals = 17;
        // The darker ring lies behind and is shifted by half a step, about 10.6 degrees, so its
        // longer petals show between those in front.
        foreach (var (offset, length, colors) in new[] { (0.5f, 1f, "F09A1E E07A1C"), (0, 0.9f, "FFE766 FFC22E F29A20") })
        {
            for (var i = 0; i < petals; i++)
            {
                using var turned = canvas.At(0, 0, (i + offset) * 360 / petals, length);
                canvas.Shape(petal, Colors(colors));
            }
        }
        canvas.Oval(3, 5, 56, 56, Hex("8A3A1C", 130), blur: 4);
        canvas.Disc(0, 0, 53, Colors("9A5A30 6A3426"));
        for (var i = 1; i < 90; i++)
        {
            // The square root keeps the seeds evenly dense. The last lies at 5.3 * 9.43, about 50,
            // just inside the disc of 53.
            var seed = OnCircle(0, 0, 5.3f * MathF.Sqrt(i), i * 137.5f); // as real ones grow
            canvas.Disc(seed.X, seed.Y, 2.1f, Hex("D08A48", 150));
        }
    }

    /// <summary>A row of lavender; (x, y) is the middle of its foot.</summary>
    public static void Lavender(this SKCanvas canvas, float x, float y, float width, float height, SKColor grass)
    {
        // Only y counts here, so rows at the same y and of the same size are alike wherever they
        // start.
        var chance = new Random((int)y);
        canvas.Oval(x, y + height * 0.1f, width * 0.55f, height * 0.22f, Shadow.WithAlpha(60), blur: 9);
        for (var left = -width / 2; left < width / 2; left += height * 0.13f)
        {
            // Fans the row out, from -17 degrees at the left to 17 at the right, give or take 7.
            var lean = left / width * 34 + chance.Next(-7, 8);
            using var spike = canvas.At(x + left, y + chance.Next(12), lean, height * chance.Next(75, 110) / 10000f);
            canvas.Straight(0, 0, 0, -60, 5, Stem);
            // Florets change sides as they climb from -42 to -98, and close in from 6.5 to 1
            // beside the stalk.
            for (var i = 0; i < 11; i++)
            {
                var floret = Hex("CBA6FC").Mix(Hex("7444C4"), Math.Clamp(chance.NextSingle() * 0.7f + i % 2 * 0.3f, 0, 1));
                canvas.Oval((i % 2 * 2 - 1) * (6.5f - i * 0.55f), -42 - i * 5.6f, 7.4f - i * 0.3f, 6, floret);
            }
        }
        // Comes last, so that the grass hides the feet of the stalks.
        for (var left = -width / 2; left < width / 2; left += height * 0.2f)
            canvas.GrassTuft(x + left, y + height * 0.12f, height * 0.45f, grass, chance);
    }
}
