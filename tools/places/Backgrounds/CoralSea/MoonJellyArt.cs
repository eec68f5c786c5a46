/*
 * Draws a glowing jellyfish around the middle of its hem, from the back forwards: halo, thin
 * threads, four frilled arms, then the bell with the lights inside it. The bell has a fixed size,
 * while reach sets only how far threads and arms hang. Threads and arms start near y 0 and are
 * painted before the bell, which covers their upper ends. Nothing is random: sines of the index or
 * of the position make the parts differ, so equal input gives an equal picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class MoonJellyArt
{
    /// <summary>A jellyfish as large as the moon, and as bright: 860 wide, with the middle of its hem at (0, 0). Its arms hang as far as this.</summary>
    public static void MoonJelly(this SKCanvas canvas, float reach)
    {
        SKColor pink = Hex("FF9CCB"), violet = Hex("8C5CF0");
        canvas.Glow(0, -170, 820, Hex("FFB8E0", 170), Hex("B070F0", 80), Hex("6C48E0", 30), Hex("6C48E0", 0));
        for (var thread = -9; thread <= 9; thread++)
        {
            // Sway and length come from the index. The middle thread, 0, hangs straight at the
            // full reach, and the others get between 0.72 and 1 of it.
            float x = thread * 43, sway = 46 * MathF.Sin(thread * 2.1f), length = reach * (0.72f + 0.28f * MathF.Abs(MathF.Cos(thread * 1.7f)));
            using var hair = Svg($"M{x} 0C{x + sway} {length * 0.3f} {x - sway * 1.6f} {length * 0.6f} {x + sway} {length}");
            canvas.ShapeLine(hair, 9, violet.Lighter(0.3f).WithAlpha(70), blur: 4);
            using var thinning = Strokes.Line(4, White);
            // The gradient ends at this thread's own length, so each one fades out exactly at its
            // tip. That is why the paint is made anew in the loop.
            thinning.Shader = Gradients.Down(0, length, [Hex("FFD8F4"), Hex("FFD8F4", 170), Hex("C8A8FF", 0)]);
            canvas.DrawPath(hair, thinning);
        }
        foreach (var (x, width, share, turn) in ((int, int, float, int)[])[(-190, 60, 0.72f, 4), (180, 64, 0.8f, -3), (-70, 74, 0.92f, 1), (70, 70, 0.66f, -2)]) Ribbon(canvas, x, width, reach * share, turn, pink);
        using var bell = Svg("M-430 10C-460-260-280-470 0-470S460-260 430 10Q400 62 360 22Q316 74 270 30Q222 82 176 36Q130 86 88 38Q44 88 0 40Q-44 88-88 38Q-130 86-176 36Q-222 82-270 30Q-316 74-360 22Q-400 62-430 10Z");
        canvas.Shape(bell, Hex("FFE0F0", 240), Hex("FFACD8", 235), Hex("D888F0", 230), Hex("9C6CF4", 235), Hex("F0A0E8", 245));
        using (canvas.Inside(bell))
        {
            canvas.Glow(0, -190, 330, Hex("FFF4D0", 250), Hex("FFD0C8", 190), Hex("FFB0D8", 0));
            // One number sets place and tilt: 54 gives x 167, y -172 and 32 degrees, and 18 gives
            // x 56, y -197 and 11 degrees. So the rings lie on a shallow arch and lean outwards.
            foreach (var turn in (int[])[-54, -18, 18, 54]) // the four rings that such a moon has
                using (canvas.At(turn * 3.1f, -210 + Math.Abs(turn) * 0.7f, turn * 0.6f))
                {
                    canvas.OvalLine(0, 0, 50, 66, 20, Hex("FF8CC0", 150));
                    canvas.OvalLine(0, 0, 50, 66, 6, Hex("FFF0F4", 220));
                }
            for (var rib = -5; rib <= 5; rib++)
            {
                using var line = Svg($"M{rib * 20}-440Q{rib * 84}-250 {rib * 84} 60");
                canvas.ShapeLine(line, 7, Hex("7C48D0", 46), blur: 3);
            }
            // The outline is moved 10 left and 16 down under a clip that stays put, so the light
            // reaches furthest in along the top and the right.
            using (canvas.At(-10, 16)) canvas.ShapeLine(bell, 40, White.WithAlpha(90), blur: 16);
            canvas.Oval(-230, -320, 90, 34, White.WithAlpha(190), blur: 14);
        }
        canvas.ShapeLine(bell, 6, Hex("FFF0FA", 200), blur: 1.5f);
    }

    /// <summary>A frilled arm.</summary>
    static void Ribbon(SKCanvas canvas, float x, float width, float length, float turn, SKColor color)
    {
        using var place = canvas.At(x, 10, turn);
        const int points = 90;
        // The sides -1 and 1 give the two borders, and 0.12 a fold close to the middle. All three
        // come from one formula and therefore sway together.
        SKPoint[] left = Edge(-1), right = Edge(1), fold = Edge(0.12f);
        using SKPath arm = Polygon([.. left, .. right.Reverse()]), middle = Polyline(fold), hems = Polyline([.. left, .. right.Reverse()]);
        canvas.ShapeLine(arm, 16, color.WithAlpha(90), blur: 9);
        canvas.Shape(arm, Hex("FFD0E8", 240), color.WithAlpha(225), Hex("B878F0", 150));
        using (canvas.Inside(arm)) canvas.ShapeLine(middle, width * 0.5f, Hex("C458B0", 100), blur: width * 0.14f);
        canvas.ShapeLine(hems, 4, Hex("FFF0FA", 190));

        // Here down runs from 0 at the root to exactly 1 at the tip, where the width term is 0 and
        // both borders meet in a point. Halfway, each border still stands about 0.67 of width from
        // the middle, before the frill. The factor 74 makes nearly twelve ripples, with seven or
        // eight points to each, so far fewer points would make them jagged. Adding x shifts the
        // waves, so that no two arms look alike.
        SKPoint[] Edge(float side) => [.. Enumerable.Range(0, points).Select(i => i / (points - 1f)).Select(down =>
            new SKPoint(26 * MathF.Sin(down * 9 + x) + side * width * (1 - MathF.Pow(down, 1.6f)) * (0.86f + 0.2f * MathF.Sin(down * 74 + side * 2 + x)), length * down))];
    }
}
