/*
 * Draws a fountain that either runs or has dried up, in coordinates whose origin is the middle of
 * its foot. SpoutFountain paints the pillar and trough that both states share, then either hands
 * over to RunDry and stops, or goes on to water, jets and flowers. RunDry relies on the origin and
 * weathering that its caller still holds open.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SpoutFountainArt
{
    static readonly SKColor[] Stone = Colors("FFF8E6 F2D6C8 B890B4"), Glaze = Colors("6CD0CC 2FA0B4 2C6C9C");

    /// <summary>A village fountain: two spouts in a stone above a trough, 220 wide; (x, y) is the middle of its foot.</summary>
    public static void SpoutFountain(this SKCanvas canvas, float x, float y, bool isFlowing)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(6, -4, 112);
        using var weathered = canvas.Weathered(!isFlowing);
        // Both outlines share the same foot and sides at -50 and 50; the dry one breaks off in a
        // jagged top instead of an arch.
        using var pillar = Svg(isFlowing ? "M-50-30V-134Q-50-186 0-190Q50-186 50-134V-30Z" : "M-50-30V-150L-34-162L-20-146L-4-154L10-134L30-140L50-122V-30Z");
        canvas.Shape(pillar, Glaze);
        canvas.ShapeLine(pillar, 8, Stone[0]);
        if (isFlowing) using (canvas.At(0, -146, scale: 0.46f)) canvas.Body(HeartChapelArt.Heart, Hex("FF8FA8"));
        canvas.Box(new(-110, -72, 110, 0), 22, Glaze);
        canvas.Oval(0, -66, 106, 19, Stone[0]);
        canvas.Oval(0, -64, 92, 13, isFlowing ? Hex("3FA9D0") : Hex("8E7694"));
        if (!isFlowing)
        {
            RunDry(canvas);
            return;
        }
        canvas.Oval(-12, -62, 70, 8, Hex("8FEAF4"), blur: 3);
        foreach (var side in new[] { -1, 1 })
        {
            // The side mirrors the jet, which leaves at 26 and lands at 62. The brass spout runs
            // from 12 to 30 and is drawn afterwards, so it covers the start of the water.
            using var jet = Svg($"M{side * 26}-112Q{side * 62}-116 {side * 62}-64");
            canvas.ShapeLine(jet, 15, Hex("7FDDF4", 150));
            canvas.ShapeLine(jet, 7, White.WithAlpha(230));
            canvas.OvalLine(side * 62, -62, 20, 6, 3, White);
            canvas.Rod(side * 12, -112, side * 30, -112, 11, Hex("F0B548"));
        }
        canvas.FlowerBed(new(-106, 4), new(106, 6), 34, Hex("6DBE6C"), Colors("FF7FA6 FFF3E4 FFD24E"));
    }

    /// <summary>One spout hangs over the cracked trough, the other has fallen into it.</summary>
    static void RunDry(SKCanvas canvas)
    {
        SKColor brass = Hex("F0B548"), hollow = Hex("4A3858");
        using SKPath stain = Svg("M-30-100V-76M-22-104V-74M24-104V-76"), bent = Svg("M-12-118H-24Q-40-118-40-98"), crack = Svg("M-66-50L-54-36L-62-24L-46-6M-54-36L-42-32");
        // This is the same oval as the water surface in SpoutFountain and paints over it; change
        // both together. The smaller oval sits 4 lower, which leaves more of the dark hollow
        // showing at the back.
        canvas.Oval(0, -64, 92, 13, hollow);
        canvas.Oval(0, -60, 78, 8, Hex("A88A90"));
        canvas.ShapeLine(stain, 7, Hex("6A9C98", 170), blur: 2);
        canvas.Disc(24, -114, 9, hollow);
        canvas.Rod(bent, 13, brass);
        canvas.Thing("droplet", -40, -80, 20, shadow: 0);
        using (canvas.At(-8, -62, turn: 14)) canvas.Rod(-16, 0, 14, 0, 12, brass);
        canvas.ShapeLine(crack, 4, hollow);
        canvas.Thing("nest-with-eggs", 60, -80, 70);
    }
}
