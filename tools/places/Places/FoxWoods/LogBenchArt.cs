/*
 * Paints the log either whole with its blanket or broken in two, around the middle of its foot.
 * Both states go through Log, so bark, moss and end rings stay the same; Piece shows only a part
 * of it through clips. The pieces are painted before the toadstools that grow on them, and the
 * blanket after the log it lies on.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A log to sit on, with a blanket. The middle of its foot is the origin.</summary>
static class LogBenchArt
{
    const string Outline = "M-108-86H104Q126-84 126-46Q126-6 104-4H-108Z";

    public static void LogBench(this SKCanvas canvas, bool isBroken)
    {
        canvas.Oval(0, 0, 130, 14, Shadow.WithAlpha(130), blur: 8);
        if (isBroken)
        {
            // Only the jagged side of these shapes cuts anything; the others lie outside the log.
            // The two pieces are shifted by -4 and 10 and turned differently, which opens the gap.
            Piece(canvas, "M-160-140H-24L-22-86L-4-80L-16-73L-12-66L14-60L-8-51L-16-42L2-36L-14-27L-18-16L-4-12L-22-2V20H-160Z", "M-160-140H-22Q-44-50-24 20H-160Z", -4, turn: 2);
            Piece(canvas, "M160-140H32L30-86L20-78L28-70L4-62L24-54L26-44L14-37L28-28L26-18L12-11L32-2V20H160Z", "M160-140H30Q52-50 32 20H160Z", 10, turn: 11);
            canvas.Toadstool(-52, -84, 34, -8, Hex("F4806A"), glows: false);
            canvas.Toadstool(-26, -82, 22, 10, Hex("F4806A"), glows: false);
            return;
        }
        Log(canvas);
        Blanket(canvas);
    }

    /// <summary>What is left of it on one side of the break, with pale splinters.</summary>
    static void Piece(SKCanvas canvas, string splinters, string bark, float x, float turn)
    {
        using var place = canvas.At(x, 0, turn);
        using SKPath wood = Svg(splinters), rest = Svg(bark);
        // Pale wood fills the longer, splintered shape, then the full log covers the shorter one.
        // Near y -60 a tooth reaches x 14 while the bark ends near -33, so about 47 stays pale.
        using (canvas.Inside(wood)) canvas.Body(Outline, Hex("D89C6C"));
        using (canvas.Inside(rest)) Log(canvas);
    }

    static void Log(SKCanvas canvas)
    {
        canvas.Body(Outline, Hex("B06A3C"));
        for (var i = 0; i < 7; i++)
        {
            var y = -78 + i * 11;
            // The remainders scatter the grain without chance: i = 3 runs from -59 to 41. Starts
            // stay below -20 and ends at 20 or more, so no line turns back.
            canvas.Straight(-80 + i * 27 % 60, y, 20 + i * 37 % 90, y + 1, 3, Hex("6A3040", 110));
        }
        canvas.Oval(20, -84, 90, 8, Hex("8CCB4A", 200), blur: 4); // moss
        canvas.Oval(-108, -45, 23, 41, Hex("8A4A34"));
        canvas.Oval(-109, -45, 18, 35, Hex("F4C88A"));
        foreach (var ring in (int[])[1, 2]) canvas.OvalLine(-109, -45, ring * 6, ring * 12, 2.5f, Hex("C8864E"));
    }

    static void Blanket(SKCanvas canvas)
    {
        using var blanket = Svg("M-8-86Q30-100 66-87Q78-56 74-22Q60-12 46-20Q30-10 14-20Q0-12-10-24Q-18-56-8-86Z");
        using (canvas.At(5, 5)) canvas.ShapeLine(blanket, 8, Shadow.WithAlpha(110), blur: 4);
        canvas.Shape(blanket, Hex("FF7A8E"), Hex("E8466A"), Hex("A02C5A"));
        // The stripes are drawn longer than the blanket, and this clip trims them to its edge.
        using var clip = canvas.Inside(blanket);
        using var stripes = Svg("M-20-74Q30-88 84-74M-20-54Q30-68 84-54M-20-34Q30-48 84-34M6-96L2-10M30-96V-10M54-96L58-10");
        canvas.ShapeLine(stripes, 5, Hex("FFE0B0", 170));
        canvas.Oval(30, -78, 40, 9, White.WithAlpha(90), blur: 4); // where it bends over the log
        canvas.Box(new(-30, -44, 90, 0), 0, Shadow.Clear(), Shadow.WithAlpha(120));
    }
}
