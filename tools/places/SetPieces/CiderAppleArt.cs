/*
 * Draws apples whole, heaped, floating, flattened, hollowed for a candle, or sliced on a string.
 * CiderApple is the base: CiderAppleHeap repeats it, BobbingApple clips it at the waterline, and
 * AppleCandle puts a flame on a bobbing one. Sorts holds the reds that heap, floating apples and
 * rings choose from.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Apples one by one, in heaps, and afloat.</summary>
static class CiderAppleArt
{
    static readonly SKColor[] Sorts = Colors("F0324A E8283E F4503E FF6A48 D81E48");

    /// <summary>(x, y) is its middle.</summary>
    public static void CiderApple(this SKCanvas canvas, float x, float y, float radius, float turn, SKColor color)
    {
        // The outline is drawn for a radius of about 50, and the scale brings it to the one asked
        // for.
        using var place = canvas.At(x, y, turn, radius / 50);
        using var stalk = Svg("M0-34Q0-52 9-62");
        canvas.Body("M0-36C-18-54-56-46-54-4C-52 32-28 52-12 49Q0 44 12 49C28 52 52 32 54-4C56-46 18-54 0-36Z", color);
        canvas.Oval(-24, -18, 11, 16, White.WithAlpha(150), blur: 4);
        canvas.Oval(0, -37, 15, 5, Sunlight.Plum.WithAlpha(120), blur: 3);
        canvas.ShapeLine(stalk, 6, Hex("7A4638"));
    }

    /// <summary>A heap as wide at its foot as the given width; (x, y) is the middle of its foot.</summary>
    public static void CiderAppleHeap(this SKCanvas canvas, float x, float y, float width, int rows, float radius)
    {
        // Seeding with the width makes a heap come out the same at every drawing. The turn is
        // drawn before the colour, so another call to chance would change all that follows.
        var chance = new Random((int)width);
        // From the top row down, so that lower apples lie in front of those above them.
        for (var row = rows - 1; row >= 0; row--)
        {
            // Each row loses 0.95 of a radius at both ends. Width 200 and radius 20 give half = 80
            // for the lowest row, hence apples at -80, -46, -12, 22 and 56. The extra 1 in the
            // loop allows for rounding, and a row too narrow for an apple stays empty.
            var half = width / 2 - radius - row * radius * 0.95f;
            for (var aside = -half; aside <= half + 1; aside += radius * 1.7f)
                canvas.CiderApple(x + aside, y - radius - row * radius * 1.35f, radius * 1.08f, chance.Next(-30, 31), Sorts[chance.Next(Sorts.Length)]);
        }
    }

    /// <summary>It bobs: its lower part is under water, with a ring around it.</summary>
    public static void BobbingApple(this SKCanvas canvas, float x, float y, float radius, int sort)
    {
        canvas.Oval(x + radius * 0.2f, y + radius * 0.5f, radius * 1.25f, radius * 0.5f, Hex("0E4A6E", 110));
        // What lies more than 0.55 of the radius below the middle is cut off as under water. The
        // sort fixes both turn and colour, so it must count from 0: sort 2 turns by 74 % 50 - 25 =
        // -1.
        using (canvas.Inside(new SKRect(x - radius * 2, y - radius * 2, x + radius * 2, y + radius * 0.55f)))
            canvas.CiderApple(x, y, radius, sort * 37 % 50 - 25, Sorts[sort % Sorts.Length].Mix(Hex("7AC8C8"), 0.14f));
        using var ripple = Svg($"M{x - radius * 1.15f} {y + radius * 0.42f}q{radius * 1.15f} {radius * 0.5f} {radius * 2.3f} 0");
        canvas.ShapeLine(ripple, radius * 0.13f, White.WithAlpha(170));
    }

    /// <summary>One that somebody sat on, (x, y) is where it lies.</summary>
    public static void FlatApple(this SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y, scale: radius / 50);
        canvas.Oval(2, 4, 66, 6, Sunlight.Plum.WithAlpha(130), blur: 3);
        canvas.Body("M0-40C-20-56-68-58-73-28C-75-2-42 8-12 5Q0 2 12 5C42 8 75-2 73-28C68-58 20-56 0-40Z", Hex("F0324A"));
        canvas.Oval(-40, -40, 14, 8, White.WithAlpha(170), blur: 3);
        canvas.Oval(0, -38, 22, 6, Sunlight.Plum.WithAlpha(130), blur: 3);
        canvas.Limb("M0-36Q-2-54 9-66", 6, Hex("7A4638"));
        canvas.Soft("M6-56Q24-80 50-68Q36-46 6-56Z", Hex("6CBC4A"), 4);
    }

    /// <summary>A candle in a hollow apple that floats.</summary>
    public static void AppleCandle(this SKCanvas canvas, float x, float y, float radius)
    {
        // The glow goes behind the apple; the lit hollow and the two flame ovals go on top of it.
        canvas.Glow(x, y - radius * 0.6f, radius * 2.8f, Hex("FFF8D8", 200), Hex("FFEFC4", 70), Hex("FFEFC4", 0));
        canvas.BobbingApple(x, y, radius, 0);
        canvas.Oval(x, y - radius * 0.7f, radius * 0.62f, radius * 0.24f, Hex("FFF3C0"));
        canvas.Oval(x, y - radius * 1.15f, radius * 0.2f, radius * 0.5f, Hex("FFB23E"));
        canvas.Oval(x, y - radius * 1.05f, radius * 0.11f, radius * 0.3f, White);
    }

    /// <summary>Slices of apples dry on a string, with small lights between them.</summary>
    public static void AppleRings(this SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        // One span for each full 32 of distance: 200 gives 6 spans and 7 knots. The ends must be
        // at least 32 apart to give a span at all.
        var count = (int)(SKPoint.Distance(from, to) / 32);
        // The factor 4 * share * (1 - share) is 0 at both ends and 1 in the middle, so the string
        // hangs exactly sag lower there.
        SKPoint[] knots = [.. Enumerable.Range(0, count + 1).Select(i => i / (float)count).Select(share =>
            new SKPoint(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share)))];
        using var thread = Polyline(knots);
        using (canvas.At(2, 5)) canvas.ShapeLine(thread, 7, Hex("5A1E4A", 120), blur: 2);
        canvas.ShapeLine(thread, 7, Hex("FFE9BE"));
        // The two end knots carry nothing. Of five inner knots, numbers 0 and 3 become lights and
        // 1, 2 and 4 become slices.
        foreach (var (i, knot) in knots[1..^1].Index())
        {
            using var place = canvas.At(knot.X, knot.Y + 12, i * 47);
            if (i % 3 == 0)
            {
                canvas.Glow(0, 0, 40, White, LampLight.WithAlpha(230), Hex("FFC850", 90), Hex("FFC850", 0));
                continue;
            }
            canvas.Disc(0, 0, 17, Sorts[i % Sorts.Length]);
            canvas.Disc(0, 0, 14, Hex("FFFBE0"), Hex("FFE8B0"));
            using var core = Star(0, 0, 8, 0.45f);
            canvas.Shape(core, Hex("C98A4A"));
        }
    }
}
