/*
 * Draws a fountain in two states, running or frozen, with y growing downwards from the middle of
 * its foot, so what stands up has negative y. SneezeFountain paints the body from the ground up,
 * with Bowl for the large basin, and then hands over to Water or Icicles, which lie in front of
 * it. Water pairs the curves in Jets with the colours in Lights and lets Drops scatter beads along
 * them. SnowInFountain is a separate call whose heaps use the same origin.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SneezeFountainArt
{
    /// <summary>
    /// These are open curves that stop at y -150. Water adds V-84 to bring them down to the large
    /// bowl, so an entry must not close itself. Zip pairs them with Lights and drops whatever has
    /// no partner.
    /// </summary>
    static readonly string[] Jets =
    [
        "M0-196C-34-282-88-262-100-150", "M0-196C34-282 88-262 100-150", "M0-196C-14-306-52-290-58-150", "M0-196C14-306 52-290 58-150",
    ];

    static readonly SKColor[] Lights = Colors("FF8CC0 FFD060 8CF4C0 B49CFF");

    /// <summary>A fountain of ice, 280 wide and 290 high, drawn from the middle of its foot. Frozen, it has sunk into the snow.</summary>
    public static void SneezeFountain(this SKCanvas canvas, bool isFrozen)
    {
        canvas.Across("M-62 0Q-40-14-36-40H36Q40-14 62 0Q0 14-62 0Z", "E8FFF8 7CD4E0 4A78C4");
        Bowl(canvas, -84, 138, 26, isFrozen);
        canvas.Across("M-20-84Q-9-110-13-160H13Q9-110 20-84Q0-76-20-84Z", "F4FFFA 8CDCE4 5A8CD0");
        canvas.Across("M-40-178Q-34-152-10-150H10Q34-152 40-178Q0-168-40-178Z", "F4FFFA 8CE4E0 4A80CC");
        canvas.Oval(0, -178, 40, 8, Hex("F0FFFA"));
        canvas.Across("M-9-176L-5-202H5L9-176Z", "FFF4C8 F0B548 B07838");
        if (isFrozen) Icicles(canvas);
        else Water(canvas);
    }

    static void Bowl(SKCanvas canvas, float y, float half, float depth, bool isFrozen)
    {
        float side = half * 0.86f, foot = half * 0.2f;
        canvas.Across($"M{-half} {y}Q{-side} {y + 66} {-foot} {y + 70}H{foot}Q{side} {y + 66} {half} {y}Z", "F4FFFA 8CE4E0 4A80CC");
        // The ridges keep a fixed spacing of 27 and suit a half of 138: the outermost reaches 115
        // from the middle. With i at 0 a ridge is 26 long, at 4 it is 26 - 16 = 10.
        for (var i = -4; i <= 4; i++)
            canvas.Outline($"M{i * 27 - 7} {y + 24 - i * i * 0.8f}h14l-7 {26 - i * i}Z", Colors("FFFFFF B4F0F0"));
        canvas.Oval(0, y, half, depth, Hex("F0FFFA"));
        canvas.Oval(0, y + 3, half * 0.9f, depth * 0.76f, isFrozen ? Hex("A4BEDC") : Hex("189CC8"));
        if (!isFrozen) canvas.Oval(-16, y + 5, half * 0.7f, depth * 0.5f, Hex("6CF0E4"), blur: 5);
    }

    static void Water(SKCanvas canvas)
    {
        canvas.Outline("M0-200C-34-282-88-262-100-150V-84H100V-150C88-262 34-282 0-200Z",
            White.WithAlpha(130), Hex("8CE4FC", 60), White.WithAlpha(110));
        foreach (var (i, x) in (((int[])[-84, -28, 30, 86])).Index()) canvas.Oval(x, -78, 34, 9, Lights[i], blur: 6);
        foreach (var (jet, light) in Jets.Zip(Lights))
        {
            using var line = Svg(jet + "V-84");
            foreach (var (aside, width, color) in new[] { (1, 18f, Hex("3C9CD0", 150)), (0, 14, light.Mix(Hex("C8F4FF"), 0.5f).WithAlpha(225)), (-5, 2.5f, White), (3, 2, White.WithAlpha(150)) })
            {
                using var place = canvas.At(aside, 0);
                canvas.ShapeLine(line, width, color, blur: 0.5f);
            }
            Drops(canvas, line, light);
            var foot = line.LastPoint;
            for (var foam = -16; foam <= 16; foam += 8)
                canvas.Ball(foot.X + foam, foot.Y - 3 - foam * foam % 5, 7 - MathF.Abs(foam) * 0.15f, White, Hex("A4ECFC"));
            canvas.OvalLine(foot.X, foot.Y + 2, 26, 7, 2.5f, White.WithAlpha(200));
        }
        for (var i = 0; i < 16; i++)
            canvas.Ball(MathF.Sin(i * 2.4f) * 112, -130 - i * 37 % 150, 3 + i % 3 * 1.6f, White, Hex("6CDCEC"));
    }

    /// <summary>They leave the jet on its way down.</summary>
    static void Drops(SKCanvas canvas, SKPath jet, SKColor light)
    {
        using var measure = new SKPathMeasure(jet);
        for (var i = 0; i < 7; i++)
        {
            // The share of the length runs from 0.34 to 0.34 + 0.54 = 0.88 for i 6, so no drop
            // passes the end of the jet.
            var spot = measure.GetPosition(measure.Length * (0.34f + (i * 0.09f + i * i % 3 * 0.02f)));
            canvas.Ball(spot.X + (i % 3 == 1 ? -1 : 1) * (9 + i * 5 % 8), spot.Y, 2 + i * 3 % 4, White, light.Mix(Hex("58C4EC"), 0.5f));
        }
    }

    /// <summary>Of its water only a beard of ice is left, and snow has filled the bowls.</summary>
    static void Icicles(SKCanvas canvas)
    {
        for (var i = -4; i <= 4; i++)
        {
            // Odd places lose 26, which gives 74, 45, 62, 21 and 26 from the middle outwards. i &
            // 1 is 1 for negative odd numbers too, where i % 2 would give -1 and lengthen the left
            // side.
            var length = 74 - i * i * 3 - (i & 1) * 26;
            canvas.Outline($"M{i * 9 - 7} -172h14L{i * 9 + 1} {-172 + length}Z", Colors("FFFFFF BCD8F0 7C9CCC"));
        }
    }

    /// <summary>What has fallen into the frozen fountain since.</summary>
    public static void SnowInFountain(this SKCanvas canvas)
    {
        foreach (var (x, y, width, height) in ((int, int, int, int)[])
            [(0, -176, 92, 44), (-66, -82, 130, 46), (62, -82, 140, 36), (0, -76, 236, 32), (-110, 6, 120, 26), (104, 8, 140, 34)])
            canvas.SnowHeap(x, y, width, height);
    }
}
