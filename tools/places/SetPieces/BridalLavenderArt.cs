/*
 * Paints a lavender bush, either in bloom or withered, out of stalks that fan out from one foot
 * and a tuft of leaves laid over that foot. The bush picks turn and length for each stalk, then
 * hands a canvas already turned to the method for a fresh spike or a withered one, which both draw
 * straight up from (0, 0).
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Lavender from close by: one sees each flower spike.</summary>
static class BridalLavenderArt
{
    static readonly SKColor Leaf = Hex("86B890"), Dry = Hex("C09C80");
    static readonly SKColor[] Bloom = Colors("8A48E0 A868F0 C48CFF");

    /// <summary>A bush on (0, 0), 150 wide and 170 high; one that nobody waters hangs its stalks.</summary>
    public static void LavenderBush(this SKCanvas canvas, bool isDry)
    {
        for (var i = 0; i < (isDry ? 4 : 13); i++)
        {
            // As 5 and 13 share no factor, i * 5 % 13 meets each of 0 to 12 once, in mixed order:
            // turns start -33.6, -5.6, 22.4 and stay within 33.6 degrees. So neighbors overlap
            // irregularly without any chance involved.
            var turn = isDry ? i * 22 - 33 : (i * 5 % 13 - 6) * 5.6f;
            var length = 164 - MathF.Abs(turn) - i % 3 * 12;
            using var stalk = canvas.At(turn * 0.4f, -8, turn);
            if (isDry) Withered(canvas, length * 0.8f, turn < 0 ? -1 : 1);
            else Spike(canvas, length, Bloom[i % 3]);
        }
        for (var i = 0; i < 9; i++)
        {
            var aside = i * 5 % 9 - 4;
            using var blade = canvas.At(aside * 7, 2, aside * 12);
            canvas.Body(isDry ? "M-6 0Q-8-20 0-34Q8-20 6 0Z" : "M-8 0Q-13-34 0-62Q13-34 8 0Z", isDry ? Dry.Mix(Hex("6A5468"), i % 3 * 0.2f) : Leaf.Mix(Hex("4C8C84"), i % 3 * 0.3f));
        }
    }

    /// <summary>Whorl above whorl, each smaller than the one below.</summary>
    static void Spike(SKCanvas canvas, float length, SKColor bloom)
    {
        canvas.Rod(0, 0, 0, -length * 0.6f, 4, Leaf);
        for (var up = 0.46f; up < 1; up += 0.1f)
        {
            // Half shrinks from about 10.9 at the lowest whorl to 6.4 at the highest.
            var half = 12.5f * (1.2f - up * 0.72f);
            foreach (var side in (int[])[1, -1]) canvas.Ball(side * half * 0.56f, -length * up, half * 0.74f, bloom.Mix(White, side < 0 ? 0.26f : 0), bloom.Mix(Hex("4A1CA0"), 0.3f));
        }
        canvas.Ball(0, -length, 6, bloom.Lighter(0.4f), bloom);
    }

    static void Withered(SKCanvas canvas, float length, int side)
    {
        // T mirrors the control point to side * 38, straight above the end, so the stalk arches
        // over and its tip points down, where the flowers hang.
        using var stalk = Svg($"M0 0Q{side * 2} {-length} {side * 20} {-length}T{side * 38} {-length * 0.72f}");
        canvas.BentRod(stalk, 7, Dry);
        for (var i = 0; i < 4; i++) canvas.Ball(side * (38 + i * 2), -length * 0.74f + i * 12, 11 - i * 1.6f, Hex("B8A0B8"), Hex("6C4C74"));
    }
}
