/*
 * Paints a parrot in flight from back to front: the dimmed far wing, the tail, body and head, then
 * the near wing across the body. Both wings come from one local function that differs only in
 * place, turn and size, so a change to it shows on both.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class FlyingParrotArt
{
    /// <summary>To the left; 190 wide. A wing points up at 0 degrees, and down at 180.</summary>
    public static void FlyingParrot(this SKCanvas canvas, SKColor coat, float nearWing, float farWing)
    {
        SKColor[] feathers = [Hex("FFD848"), Hex("3CC878"), Hex("2C7CF0")];
        using (canvas.Dimmed(Hex("CCC0DC"))) Wing(-14, farWing, 0.84f);
        // The middle feather comes last and covers the roots of the outer two.
        foreach (var (turn, color) in ((int, SKColor)[])[(9, feathers[2]), (-7, feathers[0]), (1, coat)])
            using (canvas.At(34, 6, turn)) canvas.Body("M0-9Q60-10 96 4Q56 12 0 9Z", color);
        canvas.Body("M-56 2Q-30-28 6-20Q30-14 46 0Q30 22-6 22Q-40 22-56 2Z", coat);
        canvas.Body("M-70 8Q-66 22-52 16L-54 4Z", Hex("3A2450"));
        canvas.Ball(-46, -10, 23, coat.Lighter(0.2f), coat);
        canvas.Oval(-54, -6, 13, 12, Hex("FFF6E4"));
        canvas.Body("M-58-20Q-88-18-82 16Q-74 4-56 4Q-50-10-58-20Z", Hex("FFE2A0"));
        canvas.Disc(-47, -13, 6, Hex("2A1840"));
        canvas.Disc(-49, -15, 2.2f, White);
        Wing(6, nearWing, 1);

        void Wing(float x, float turn, float size)
        {
            using var place = canvas.At(x, -4, turn, size);
            // At 0 degrees the long feathers point right, away from the flight. Past 90 the turn
            // would bring them to the front, so the wing is mirrored first.
            if (turn > 90) canvas.Scale(-1, 1); // its long feathers always trail
            using var outline = Svg("M-15 6Q-30-52 2-112Q14-122 20-104L32-100Q40-96 35-82L46-74Q54-66 46-54L54-42Q58-32 47-24Q44 4 18 14Q-4 18-15 6Z");
            canvas.Body(outline, feathers[2]);
            using var inside = canvas.Inside(outline);
            for (var i = 0; i < 6; i++)
            {
                // The quills fan out from -92 to -47 degrees, and the clip cuts them at the wing's
                // edge.
                var tip = OnCircle(0, 0, 124, i * 9 - 92);
                canvas.Straight(0, 0, tip.X, tip.Y, 2.5f, Hex("143C90", 130));
            }
            // From the largest to the smallest, so each colour stays visible as a band.
            foreach (var (reach, color) in ((int, SKColor)[])[(76, feathers[1]), (62, feathers[0]), (44, coat)])
            {
                canvas.Disc(2, 2 + 4, reach, Shadow.WithAlpha(50));
                canvas.Disc(2, 2, reach, color.Lighter(0.15f), color);
            }
        }
    }
}
