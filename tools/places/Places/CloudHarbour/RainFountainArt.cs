/*
 * Draws a fountain in a wet and a dry state from the same parts. RainFountain sets up a space 240
 * wide with its origin at the foot, then stacks Basin, pole, Rain and Umbrella in it; isDry drops
 * the rain, empties the bowl and flips the umbrella.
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
        // Drawn before the scale is set, so it takes its size from the real width.
        canvas.GroundShadow(x, y, width * 0.5f);
        using var place = canvas.At(x, y, scale: width / 240);
        using (canvas.Fading(isDry))
        {
            Basin(canvas, isDry);
            canvas.Rod(0, -62, 0, -228, 13, Gold);
            if (!isDry) Rain(canvas);
            using (canvas.At(0, isDry ? -176 : -178, turn: isDry ? 7 : 0))
            {
                // Minus one mirrors the umbrella about its hem, so the cloth that rose 98 above it
                // now hangs 98 below.
                canvas.Scale(1, isDry ? -1 : 1);
                Umbrella(canvas);
            }
        }
        // Outside the fading, so that the nest keeps its full colours.
        if (isDry) canvas.Thing("nest-with-eggs", -2, -188, 74);
    }

    static void Basin(SKCanvas canvas, bool isDry)
    {
        canvas.Oval(5, 8, 94, 24, Sunlight.Plum.WithAlpha(190), blur: 5);
        canvas.Body("M-86-16V0Q-84 22 0 23T86 0V-16Z", Stone.Mix(Sunlight.Plum, 0.14f)); // a round step
        canvas.Oval(0, -15, 86, 21, Stone.Lighter(0.35f));
        canvas.Oval(3, -13, 74, 17, Sunlight.Plum.WithAlpha(150), blur: 3);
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
        // The ribs start 2 above the cloth, and their strokes would spill over the hem without the
        // clip.
        using (canvas.Inside(cloth)) canvas.ShapeLine(ribs, 4, Hex("A8562C", 110));
        canvas.Rod(0, -98, 0, -112, 7, Gold);
    }

    /// <summary>It pours from the umbrella's hem in drops, and spreads a little on its way.</summary>
    static void Rain(SKCanvas canvas)
    {
        using (var veil = Svg("M-92-178H92L100-62Q0-34-100-62Z")) canvas.Shape(veil, Hex("8CE0F8", 40), Hex("C8F4FF", 130));
        for (var thread = -4; thread <= 4; thread++)
        {
            // Even threads land further forward, from -50 in the middle to -61.2 at the sides,
            // following the round bowl; odd ones land further back, at -70.
            float top = thread * 22, foot = thread * 23.5f, end = thread % 2 == 0 ? -50 - thread * thread * 0.7f : -70;
            // The remainder staggers the start by 0, 17, 16, 23 or 12 from the middle outwards, or
            // the drops would fall in level rows. Drops of 15 follow every 31.
            for (float y = -182 + thread * thread * 17 % 26; y < end - 8; y += 31)
            {
                // Goes from top at height -180 to foot at -50, so the outermost thread drifts from
                // 88 to 94.
                float X(float height) => float.Lerp(top, foot, (height + 180) / 130);
                canvas.Straight(X(y), y, X(y + 15), y + 15, 7, Hex("5CC4F0"));
                canvas.Straight(X(y), y, X(y + 15), y + 15, 3.6f, White);
            }
            canvas.OvalLine(foot, end, 12, 3.6f, 2, White.WithAlpha(190));
        }
    }
}
