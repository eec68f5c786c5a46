/*
 * Draws leaves, and builds piles, trees, shrubs, forests and garlands from them. MapleLeaf and
 * Crown are the building blocks: piles, trees and garlands scatter single leaves, while trees,
 * shrubs and forests stack crowns made of round tufts. Colours come from the caller and are mixed
 * towards one shared shade and one shared sunlight. Randomness is seeded by a constant or by
 * position, so a repeated call with the same values scatters things the same way; an extra random
 * draw shifts what follows it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Everything with leaves: they take any colour, so that autumn is only one of its seasons.</summary>
static class MapleArt
{
    /// <summary>
    /// Inside this class the name Sunlight means this colour, not the type that has Plum.
    /// </summary>
    static readonly SKColor Shade = Hex("6B2A5E"), Sunlight = Hex("FFF0A0");

    /// <summary>Size is the leaf's height.</summary>
    public static void MapleLeaf(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        // The outline runs from -92 to 68, which is 160 high. The leaf turns around (x, y), which
        // lies on its middle vein and not at its stalk.
        using var place = canvas.At(x, y, turn, size / 160);
        using var leaf = Svg("M0-92L16-58L34-66L30-26L54-48L60-34L86-38L76-12L88 0L50 26L54 40L5 32V68"
            + "H-5V32L-54 40L-50 26L-88 0L-76-12L-86-38L-60-34L-54-48L-30-26L-34-66L-16-58Z");
        canvas.RoundedShape(leaf, 7, color.Mix(Sunlight, 0.4f), color, color.Mix(Shade, 0.2f));
        using var veins = Svg("M0 30V-62M50-22L0 28L-50-22M60 6L0 30L-60 6");
        canvas.ShapeLine(veins, 4, color.Mix(Shade, 0.3f).WithAlpha(130));
    }

    /// <summary>A mound. Its colours run from the sunny side to the shade.</summary>
    public static void LeafPile(this SKCanvas canvas, float x, float y, float width, float height, SKColor[] colors)
    {
        var random = new Random(8);
        canvas.Oval(x + width * 0.05f, y - 4, width * 0.53f, width * 0.07f, Shadow.WithAlpha(130), blur: 8);
        canvas.Oval(x, y - height * 0.4f, width * 0.4f, height * 0.4f, colors[^1]);
        for (var row = 0f; row <= 1; row += 0.09f) // from the top down: nearer leaves lie over those behind
        {
            // A quarter circle gives the mound its round outline: the top row has no width and
            // holds one leaf, the last is almost 0.45 to either side.
            var half = 0.45f * MathF.Sqrt(1 - (1 - row) * (1 - row));
            for (var side = -half; side <= half; side += 0.085f)
            {
                // The cap of 0.99 keeps the index below the array's length: with five colours,
                // 4.95 becomes 4. There must be at least one colour.
                var dark = Math.Clamp(0.15f + 0.9f * side + 0.35f * row + 0.3f * random.NextSingle(), 0, 0.99f);
                // The squared term lowers the leaves towards both ends of a row, so that rows
                // arch.
                var leafY = y - 14 - (height - 18) * (1 - row) + height * 0.5f * side * side;
                canvas.MapleLeaf(x + side * width, leafY, width * 0.2f, random.Next(360), colors[(int)(dark * colors.Length)]);
            }
        }
    }

    /// <summary>(x, y) is its foot.</summary>
    public static void MapleTree(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(14, 0, 34, 4, Shadow.WithAlpha(90), blur: 3);
        using var trunk = Svg("M-7 1Q-3-18-4-40L-20-58L-15-60L0-46L16-60L20-57L5-40Q4-16 9 1Z");
        canvas.Shape(trunk, Hex("9A6450"), Hex("6E4256"));
        foreach (var (crownX, crownY, half) in ((int, int, int)[])
        [
            (22, -46, 19), (-23, -48, 20), (0, -52, 20), (16, -68, 22), (-14, -70, 23), (2, -84, 18),
        ])
            canvas.Crown(crownX, crownY, half, half * 0.86f, color, 90);
        // Only these loose leaves differ from tree to tree. The crowns above seed themselves from
        // their fixed local places, so their tufts repeat in every tree.
        var random = new Random((int)x);
        for (var i = 0; i < 90; i++)
        {
            // The square root spreads the leaves evenly over the disc; without it they would crowd
            // in the middle.
            var spot = OnCircle(0, -64, 42 * MathF.Sqrt(random.NextSingle()), random.Next(360));
            var tone = spot.X + spot.Y < -60 ? color.Mix(Sunlight, 0.3f) : color.Mix(Shade, 0.12f);
            canvas.MapleLeaf(spot.X, spot.Y, random.Next(5, 9), random.Next(360), tone);
        }
    }

    /// <summary>In bloom; (x, y) is its foot.</summary>
    public static void Shrub(this SKCanvas canvas, float x, float y, float width, SKColor color, SKColor blossom)
    {
        var random = new Random((int)(x + y));
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(6, 0, 52, 7, Shadow.WithAlpha(110), blur: 4);
        // The middle crown comes last and overlaps the two beside it.
        foreach (var (crownX, half) in ((int, int)[])[(-26, 24), (27, 23), (0, 31)])
            canvas.Crown(crownX, -half * 0.78f, half, half * 0.8f, color, 60);
        for (var i = 0; i < 24; i++)
        {
            var spot = OnCircle(0, 0, 0.3f + 0.7f * random.NextSingle(), random.Next(180, 360));
            using var petals = Star(spot.X * 44, spot.Y * 42 - 6, 3, 0.5f);
            canvas.RoundedShape(petals, 2.4f, blossom.Lighter(0.4f), blossom);
            canvas.Disc(spot.X * 44, spot.Y * 42 - 6, 1.4f, Hex("FFDF6A"));
        }
    }

    /// <summary>Crowns on a slope far away, in rows from the ridge down. The haze's alpha says how far.</summary>
    public static void Forest(this SKCanvas canvas, Ridge ridge, float size, int rows, SKColor[] colors, SKColor haze)
    {
        var random = new Random((int)ridge.Level);
        for (var row = 0; row < rows; row++)
        {
            // Size must be above zero, or x would never reach the end.
            for (var x = -20f; x < 1110; x += size * (0.5f + 0.6f * random.NextSingle()))
            {
                var half = size * (0.36f + 0.3f * random.NextSingle());
                // The haze is made opaque and its alpha becomes the share of the mix: 128 takes a
                // colour about halfway. So crowns stay solid and hide those behind them, however
                // hazy they are.
                var color = colors[random.Next(colors.Length)].Mix(haze.WithAlpha(255), haze.Alpha / 255f);
                canvas.Crown(x, ridge.At(x) + row * size * 0.42f - half * 0.4f, half, half * 1.25f, color, 26);
            }
        }
    }

    /// <summary>Leaves and small lights on a string.</summary>
    public static void LeafGarland(this SKCanvas canvas, SKPoint from, SKPoint to, float sag, SKColor[] colors)
    {
        // The ends must be at least 34 apart, so that there are two knots or more. At 340 there
        // are 11 knots, and 9 of them carry something, as both ends stay bare.
        var count = (int)(SKPoint.Distance(from, to) / 34);
        // The factor 4 * share * (1 - share) is 0 at both ends and 1 in the middle, so the thread
        // hangs exactly sag lower there.
        SKPoint[] knots = [.. Enumerable.Range(0, count + 1).Select(i => i / (float)count).Select(share =>
            new SKPoint(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share)))];
        using var thread = Polyline(knots);
        canvas.ShapeLine(thread, 5, Hex("8A5048"));
        foreach (var (i, (x, y)) in knots[1..^1].Select(knot => (knot.X, knot.Y + 14)).Index())
        {
            // Every third place, from the first on, is a light. Leaves turn between 155 and 204
            // degrees, so their tips hang down; i = 1 gives 202.
            if (i % 3 > 0) canvas.MapleLeaf(x, y, 36, 155 + i * 47 % 50, colors[i % colors.Length]);
            else canvas.Glow(x, y, 42, White, LampLight.WithAlpha(240), Hex("FFC850", 100), Hex("FFC850", 0));
        }
    }

    /// <summary>Tufts of leaves, spread like a sunflower's seeds, brighter towards the upper left.</summary>
    public static void Crown(this SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, SKColor color, int tufts)
    {
        const float goldenAngle = 137.5f;
        var random = new Random((int)(x * 7 + y));
        canvas.Oval(x, y, halfWidth * 0.9f, halfHeight * 0.9f, color.Mix(Shade, 0.3f));
        // From the rim inwards, so that the tufts in the middle lie on top.
        for (var i = tufts - 1; i >= 0; i--)
        {
            var spot = OnCircle(0, 0, MathF.Sqrt((i + 0.5f) / tufts), i * goldenAngle);
            var light = Math.Clamp(0.4f - 0.4f * spot.X - 0.5f * spot.Y + 0.2f * random.NextSingle(), 0, 1);
            // Both branches meet at the plain colour when light is 0.5; at 0 it is 0.4 towards the
            // shade, at 1 it is 0.5 towards the sun.
            var tone = light < 0.5f ? color.Mix(Shade, 0.4f - 0.8f * light) : color.Mix(Sunlight, light - 0.5f);
            // Dividing by the root of the count keeps the cover alike: more tufts means smaller
            // ones.
            var radius = halfWidth * (0.95f + 0.55f * random.NextSingle()) / MathF.Sqrt(tufts);
            var (tuftX, tuftY) = (x + spot.X * halfWidth * 0.92f, y + spot.Y * halfHeight * 0.92f);
            canvas.Disc(tuftX, tuftY, radius, tone);
            canvas.Glow(tuftX - radius * 0.3f, tuftY - radius * 0.35f, radius * 0.75f, tone.Mix(Sunlight, 0.35f));
        }
    }
}
