/*
 * Draws lavender cushions by scaling shared outlines that are 100 wide. Leaves and florets are
 * grown once, when the class is first used, with fixed seeds and sorted into one path per tone;
 * both take their roots and directions from Shoots. So cushions in bloom differ only in size,
 * colour and the choice between two sets of florets, while a withered one reuses dome and leaves
 * and adds stalks by chance.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Lavender as it grows in rows: round cushions, of which a thousand make a hillside.</summary>
static class LavenderCushionArt
{
    /// <summary>
    /// Wider cushions get 44 spikes of small florets; at 85 or less, 17 spikes of larger ones do.
    /// </summary>
    const float Near = 85;

    static readonly SKPath Dome = Svg("M-46-4C-50-34-28-52 0-52S50-34 46-4Q0 14-46-4Z");
    static readonly SKPath[] Leaves = GrowLeaves();
    static readonly SKPath[] FarFlorets = GrowFlorets(17, 12), NearFlorets = GrowFlorets(44, 7.5f);

    /// <summary>(x, y) is the middle of its foot. Florets in three tones, from the shaded to the sunlit; without them it isn't in bloom.</summary>
    public static void LavenderCushion(this SKCanvas canvas, float x, float y, float width, SKColor leaf, params SKColor[] florets)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(17, 0, 52, 15, Sunlight.Plum.WithAlpha(80));
        var shade = leaf.Mix(Hex("2E5A78"), 0.5f);
        // Takes no florets or three: a single one fails here, and a fourth would find no path in
        // the loop below.
        canvas.Shape(Dome, florets.Length > 0 ? [florets[1], florets[0], shade] : [leaf, shade]);
        canvas.Shape(Leaves[0], leaf, shade);
        if (florets.Length == 0) canvas.Shape(Leaves[1], leaf.Mix(Hex("FFF3B0"), 0.5f), leaf);
        var grown = width > Near ? NearFlorets : FarFlorets;
        for (var tone = 0; tone < florets.Length; tone++) canvas.Shape(grown[tone], florets[tone]);
    }

    /// <summary>Nobody has watered it: its stalks hang over, and their flowers have dried.</summary>
    public static void WitheredLavender(this SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(10, 0, 48, 12, Sunlight.Plum.WithAlpha(90));
        // Keeps the flattening to dome and leaves; the stalks after it stand at full height.
        using (canvas.At(0, 0))
        {
            canvas.Scale(0.86f, 0.6f);
            canvas.Shape(Dome, Hex("907C78"), Hex("6C5A70"));
            canvas.Shape(Leaves[0], Hex("80706C"));
            canvas.Shape(Leaves[1], Hex("AC947C"));
        }
        var chance = new Random((int)(x + y));
        foreach (var root in (int[])[-28, 20, -6, 34, -16])
        {
            // Leans outwards: chance adds -16 to 15, so only the stalk rooted at -6 can fall to
            // either side.
            float side = root + chance.Next(-16, 16) < 0 ? -1 : 1, top = chance.Next(40, 70), bend = root + side * chance.Next(9, 15);
            // Rises, then tips over: root 20, top 50 and bend 30 to the right pass (30, -50) and
            // end at (43, -38).
            using var stalk = Svg(FormattableString.Invariant($"M{root} -10Q{root} {-top} {bend} {-top}T{bend + side * 13} {-top + 12}"));
            canvas.ShapeLine(stalk, 3, Hex("B49C84"));
            using var flower = canvas.At(bend + side * 13, -top + 10, turn: side * -14);
            foreach (var (down, half) in ((int, float)[])[(26, 4), (19, 6), (11, 7), (3, 6)])
            {
                canvas.Oval(1, down + 1.5f, half, 5, Hex("7A5878"));
                canvas.Oval(-0.5f, down, half - 1, 4, Hex("C4A0B8"));
            }
        }
    }

    /// <summary>Those in the shade, then those in the light.</summary>
    static SKPath[] GrowLeaves()
    {
        var random = new Random(5);
        SKPathBuilder[] tones = [new(), new()];
        foreach (var (root, turn) in Shoots(90, random))
        {
            var tip = root + OnCircle(0, 0, random.Between(12, 21), turn);
            // The upper left is mostly lit: at (-30, -30) nine leaves in ten are, at (30, -10) one
            // in ten.
            var isLit = random.Between(-50, 50) - root.X - root.Y > 20;
            tones[isLit ? 1 : 0].AddPoly([root + new SKPoint(-2.6f, 0), tip, root + new SKPoint(2.6f, 0)], close: true);
        }
        return [.. tones.Select(tone => tone.Detach())];
    }

    /// <summary>
    /// The tones run from shaded to sunlit, the order in which the caller's colours are matched to
    /// them.
    /// </summary>
    static SKPath[] GrowFlorets(int spikes, float size)
    {
        var random = new Random(11);
        SKPathBuilder[] tones = [new(), new(), new()];
        foreach (var (root, turn) in Shoots(spikes, random))
        {
            var length = random.Between(30, 46);
            var light = 0.45f - root.X / 80 - (root.Y + 26) / 60 + random.Between(-0.3f, 0.3f);
            for (var up = 0f; up <= length; up += size * 0.8f)
            {
                var spot = root + OnCircle(random.Between(-2, 2), 0, up, turn);
                // Spikes get lighter towards the tip: with light at 0.45 the value climbs from
                // 0.85 to 1.85, so from tone 0 to tone 1.
                var tone = (int)Math.Clamp(3 * light + up / length - 0.5f, 0, 2);
                tones[tone].AddOval(Around(spot.X, spot.Y, size * (1.25f - 0.6f * up / length), size));
            }
        }
        return [.. tones.Select(tone => tone.Detach())];
    }

    /// <summary>All over the dome, and bent upwards.</summary>
    static IEnumerable<(SKPoint Root, float Turn)> Shoots(int count, Random random)
    {
        for (var i = 0; i < count; i++)
        {
            // Steps of 0.618 spread the shoots without a pattern, from -178 to -2 degrees, which
            // is the upper half.
            var turn = (i * 0.618f + 0.1f) % 1 * 176 - 178;
            // Halfway between its own direction and straight up: -10 becomes -50, give or take 14.
            // The caller draws from the same Random between two shoots, so a change there moves
            // later shoots too.
            yield return (OnCircle(0, -4, 48 * MathF.Sqrt(random.NextSingle()), turn), (turn - 90) / 2 + random.Next(-14, 15));
        }
    }
}
