/*
 * Paints a pineapple-shaped mountain with a crown of leaves and, on request, a waterfall down its
 * front. Pineapple draws the crown, then the body over the leaf roots, then a grid of fields
 * through Eye, clipped to the body. PineappleMountain calls it first and lets Fall paint over the
 * result. All of them measure from the foot at (0, 0) with y negative upwards, and take their
 * proportions from Half and Tall.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A mountain that grew like a pineapple.</summary>
static class PineappleIslandArt
{
    /// <summary>
    /// Half the body's width and half its height: the top lies at -2 * Tall = -700.
    /// </summary>
    const float Half = 262, Tall = 350;

    static readonly SKColor Gold = Hex("FFB838"), Deep = Hex("B8503C");

    /// <summary>The middle of its foot is (0, 0), and a spring lies below its crown.</summary>
    public static void PineappleMountain(this SKCanvas canvas)
    {
        canvas.Pineapple();
        Fall(canvas);
    }

    /// <summary>The middle of its foot is (0, 0). With its crown it is 1000 high.</summary>
    public static void Pineapple(this SKCanvas canvas)
    {
        // Longer leaves come before the shorter ones that overlap them. They root at -660, so the
        // longest, 350, reaches about -1010.
        foreach (var (turn, length) in ((int, int)[])[(-78, 210), (78, 210), (-58, 260), (58, 260), (-36, 310), (38, 310), (-18, 340), (18, 340), (0, 350), (-66, 170), (64, 170), (-44, 200), (44, 200), (-22, 220), (22, 220), (0, 220)])
            canvas.JungleLeaf(turn * 0.8f, -2 * Tall + 40, length, turn * 0.9f, MathF.CopySign(0.22f, turn), Hex("34B46C").Mix(Hex("7CD04C"), length / 700f), new(0.13f, 0.05f, 5));
        using var body = Svg($"M0 {-2 * Tall}C160 {-2 * Tall} {Half} {-1.5f * Tall} {Half} {-0.9f * Tall}C{Half} {-0.3f * Tall} 170 10 0 10C-170 10 {-Half} {-0.3f * Tall} {-Half} {-0.9f * Tall}C{-Half} {-1.5f * Tall}-160 {-2 * Tall} 0 {-2 * Tall}Z");
        canvas.Shape(body, Deep);
        using (canvas.Inside(body))
        {
            const float step = 58;
            // Odd rows start at column 1, which shifts them by 11 degrees, half the 22 between
            // neighbours, and makes the diamonds interlock.
            for (var (row, y) = (0, -2 * Tall + 10); y < 40; row++, y += step)
                for (var column = row % 2; column < 17; column += 2) Eye(canvas, column * 11 - 88, y, isInFlower: row > 1 && (row * 5 + column * 3) % 11 == 0);
            canvas.Glow(-90, -520, 620, Hex("FFF4B0", 130), Hex("FFF4B0", 0), Hex("6C2458", 130));
        }
    }

    /// <summary>One of its many fields, on a round wall.</summary>
    static void Eye(SKCanvas canvas, float turn, float y, bool isInFlower)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
        // Fields narrow towards the sides as on a cylinder: half is 53 at turn 0 and about 5 at 88
        // degrees.
        float x = sin * Half, half = 50 * cos + 3, lift = 52;
        var lit = Gold.Mix(Hex("F08038"), 0.5f + sin * 0.4f);
        canvas.Soft($"M{x - half} {y}L{x} {y - lift}L{x + half} {y}L{x} {y + lift}Z", lit, 12);
        if (isInFlower)
        {
            foreach (var (i, color) in Colors("FF6E9C FFF4F0 FF8C5C").Index()) canvas.Ball(x + (i * 20 - 20) * cos, y + 8 - i % 2 * 16, 13, color.Lighter(0.35f), color);
            return;
        }
        using var thorn = Svg($"M{x - half * 0.34f} {y + 12}Q{x} {y - 34} {x + half * 0.34f} {y + 12}Q{x} {y + 2} {x - half * 0.34f} {y + 12}Z");
        canvas.Shape(thorn, Hex("B8D858"), Hex("5C9C4C"));
    }

    static void Fall(SKCanvas canvas)
    {
        // The stream widens from 54 to 144 and sways. At down = 1 its middle is 46 * sin(5) = -44
        // and its y is 6, which is where the foam below is set; change them together.
        canvas.SoftFall((across, down) => new((across - 0.5f) * (54 + 90 * down) + 46 * MathF.Sin(down * 5), -2 * Tall + 26 + down * (2 * Tall - 20)), 26, Colors("FFFFFF C8F4FC 7CD8F0 E8FCFF"));
        canvas.FallsFoam(-44, 6, 92);
        foreach (var turn in (int[])[-52, 50, -24, 26, 0]) canvas.JungleLeaf(turn * 0.5f, -2 * Tall + 66, 170, turn, MathF.CopySign(0.2f, turn), Hex("5CC45C"), new(0.15f, 0.05f, 5));
    }
}
