/*
 * Draws a fountain in a space 240 units wide, from its basin up to the umbrella on a golden pole.
 * One flag decides everything that differs: with water, there is a set of threads before and
 * another after the umbrella; when dry, there is none, the umbrella is flipped and a nest lies in
 * it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>It rains from a golden umbrella into a stone basin. While it is dry, the wind has turned the umbrella inside out.</summary>
static class RainFountainArt
{
    static readonly SKColor Stone = Hex("F4DCD6"), Gold = Hex("FFBE4A");

    /// <summary>(x, y) is the middle of its foot. It is 1.15 times as high as wide.</summary>
    public static void RainFountain(this SKCanvas canvas, float x, float y, float width, bool isDry)
    {
        // Uses the caller's units, so it has to come before the space is scaled.
        canvas.GroundShadow(x, y, width * 0.5f);
        using var place = canvas.At(x, y, scale: width / 240);
        using (canvas.Fading(isDry))
        {
            Basin(canvas, isDry);
            canvas.Rod(0, -62, 0, -228, 13, Gold);
            if (!isDry) Rain(canvas, -34, 0.8f);
            using (canvas.At(0, isDry ? -176 : -178, turn: isDry ? 7 : 0))
            {
                // Flipping puts the top of the cloth at about -78 and its hem at about -180, so it
                // opens upwards like a bowl. The nest at -188 is placed to match.
                canvas.Scale(1, isDry ? -1 : 1);
                Umbrella(canvas);
            }
        }
        // Drawn after the Fading block has ended, so nest and front threads are not part of it.
        if (isDry) canvas.Thing("nest-with-eggs", -2, -188, 74);
        else Rain(canvas, -44, 1);
    }

    static void Basin(SKCanvas canvas, bool isDry)
    {
        canvas.Body("M-70-20H70L84 4Q0 26-84 4Z", Stone.Mix(Sunlight.Plum, 0.12f));
        canvas.Body("M-118-66Q-112-8-62-6Q0 6 62-6Q112-8 118-66Z", Stone);
        canvas.Oval(0, -66, 120, 30, Stone.Lighter(0.6f));
        canvas.Oval(0, -64, 106, 23, isDry ? Hex("8C6E8C") : Hex("2FA8D8"));
        if (isDry) foreach (var (x, y) in ((int, int)[])[(-60, -58), (-30, -50), (52, -54), (74, -62)]) canvas.Oval(x, y, 11, 5, Hex("B88A58"));
        else canvas.Oval(-20, -68, 74, 13, Hex("9CE8F8"), blur: 4);
    }

    static void Umbrella(SKCanvas canvas)
    {
        using var cloth = Svg("M-98 4Q-92-92 0-98Q92-92 98 4Q82-14 64 4Q48-14 32 6Q16-12 0 6Q-16-12-32 6Q-48-14-64 4Q-82-14-98 4Z");
        using var ribs = Svg("M0-100Q-70-80-64 6M0-100Q-35-80-32 6M0-100V6M0-100Q35-80 32 6M0-100Q70-80 64 6");
        canvas.Body(cloth, Gold);
        using (canvas.Inside(cloth)) canvas.ShapeLine(ribs, 4, Hex("A8562C", 110));
        canvas.Rod(0, -98, 0, -112, 7, Gold);
    }

    /// <summary>One thread of water from each tip of the umbrella.</summary>
    static void Rain(SKCanvas canvas, float foot, float spread)
    {
        foreach (var tip in (int[])[-96, -64, -32, 0, 32, 64, 96])
        {
            // Outer threads end higher, following the round basin: with foot -44 the middle one
            // ends at -44 and those at 96 at about -63. Spread moves the threads together without
            // changing where they end.
            float x = tip * spread, end = foot - MathF.Abs(tip) * 0.2f;
            canvas.Straight(x, -170, x, end, 7, Hex("5CC8F0", 150));
            canvas.Straight(x - 1, -168, x - 1, end - 8, 2.6f, White.WithAlpha(230));
            canvas.OvalLine(x, end, 11, 3.6f, 2.4f, White.WithAlpha(220));
        }
    }
}
