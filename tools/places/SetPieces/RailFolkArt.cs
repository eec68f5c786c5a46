/*
 * Draws a mare and a scorpion from soft shapes, strictly from far to near: far limbs in a darker
 * colour, then the body, then near limbs and the face. The mare's tail and the scorpion's near
 * pincer are methods of their own, which the caller has to draw as well, in the same space as the
 * figure. MaresHead works in a space of its own, which PatientMare sets up after body and mane.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who waits for a train in the canyon. The ground between their feet is the origin.</summary>
static class RailFolkArt
{
    /// <summary>She comes towards us from the right, 230 wide and 270 high. Her tail is drawn apart: it chases flies.</summary>
    public static void PatientMare(this SKCanvas canvas, SKColor coat, SKColor mane, SKColor saddle)
    {
        // Mixed with plum, the legs and hooves on her far side step back behind the near ones.
        SKColor far = coat.Mix(Sunlight.Plum, 0.26f), hoof = Hex("7A4468");
        canvas.GroundShadow(12, -4, 100);
        using (var farLegs = JointedBodyArt.Coat(
            [(-56, -104, 24), (-68, -66, 12), (-68, -52, 11), (-72, -22, 8)], [(50, -100, 24), (42, -68, 13), (52, -52, 10), (46, -24, 8)]))
            canvas.Soft(farLegs, far, 7);
        canvas.Hoof(-73, -9, 0, hoof.Mix(Sunlight.Plum, 0.25f));
        canvas.Hoof(45, -11, 0, hoof.Mix(Sunlight.Plum, 0.25f));
        // The first chain runs from her rump up to her neck, the others are the two near legs. All
        // are one path, so a single clip holds the shading on body and legs.
        using (var body = JointedBodyArt.Coat(
            [(66, -116, 32), (22, -106, 33), (-34, -112, 38), (-50, -146, 28), (-64, -184, 22)],
            [(-30, -100, 27), (-32, -64, 14), (-31, -50, 12), (-34, -12, 9)],
            [(70, -108, 32), (76, -68, 16), (88, -50, 11.5f), (82, -12, 9)]))
        {
            canvas.Soft(body, coat, 12);
            // Keeps shading and saddle within her outline. It ends with this block, before the
            // hooves are drawn.
            using var clip = canvas.Inside(body);
            canvas.Oval(20, -72, 46, 13, far.WithAlpha(170), blur: 9);
            canvas.Oval(-56, -116, 13, 24, White.WithAlpha(60), blur: 8); // her chest, towards the light
            canvas.Oval(72, -132, 22, 10, White.WithAlpha(70), blur: 7);
            canvas.Oval(-52, -150, 30, 12, far.WithAlpha(150), blur: 9);
            canvas.Soft("M-6-150Q16-138 42-150Q50-116 34-98Q14-90-2-98Q-14-122-6-150Z", saddle, 8);
        }
        canvas.Hoof(-35, 3, 0, hoof);
        canvas.Hoof(82, 3, 0, hoof);
        // Drawn outside the clip, for it rises to -162, above the upper edge of the saddle cloth
        // at -150.
        canvas.Soft("M-10-148Q0-162 12-146Q28-138 42-152Q54-142 38-130Q16-122-4-130Q-16-138-10-148Z", Hex("B0486A"), 6);
        // The first lock runs from (-54, -218) to (-24, -184), the last from (-29, -148) to (-4,
        // -119). Each covers part of the one above it, and every other one is a little darker.
        for (var i = 0; i < 6; i++) // down her neck, lock by lock
            canvas.Limb($"M{-54 + i * 5} {-218 + i * 14}Q{-22 + i * 4} {-214 + i * 14} {-24 + i * 4} {-184 + i * 13}", 17, mane.Mix(Sunlight.Plum, i % 2 * 0.12f));
        using var head = canvas.At(-80, -200);
        MaresHead(canvas, coat, mane, hoof);
    }

    /// <summary>Turned to us by half. Its middle lies between the eyes.</summary>
    static void MaresHead(SKCanvas canvas, SKColor coat, SKColor mane, SKColor hoof)
    {
        // The ears come before the skull, which covers their roots. The left one is smaller, as it
        // is farther away.
        foreach (var (x, turn, size) in new[] { (-16, -14, 0.9f), (20, 16, 1f) })
        {
            using var ear = canvas.At(x, -24, turn, size);
            canvas.Soft("M-13 4Q-17-26 0-44Q17-26 13 4Z", coat, 5);
            canvas.Soft("M-6 0Q-9-20 0-33Q8-20 6 0Z", Hex("FFB0A8"), 3);
        }
        using var skull = JointedBodyArt.Coat([(4, -4, 32), (-16, 22, 24), (-28, 40, 23)]);
        canvas.Soft(skull, coat, 10);
        // Without the clip, the blaze and the pale muzzle would spill over the edge of the skull.
        using (canvas.Inside(skull))
        {
            canvas.Soft("M-18-40Q0-34-6-8Q-12 14-20 24L-36 20Q-26-10-18-40Z", White, 3);
            canvas.SoftOval(-32, 46, 31, 22, Hex("FFD2BE"), 7);
        }
        canvas.Oval(-42, 39, 3.6f, 5, hoof);
        canvas.Oval(-22, 41, 3.6f, 5, hoof);
        canvas.Oval(16, 17, 10, 7, Hex("FF7A90", 130), blur: 2);
        // The minus sign before 36 - i is part of the path's text: the first lock becomes
        // M6-40Q24-36 22 -16. That only works as long as 36 - i isn't negative.
        foreach (var (i, (x, y)) in new[] { (22, -16), (10, -12), (-4, -16) }.Index())
            canvas.Limb($"M6-40Q{x + 2}-{36 - i} {x} {y}", 13, mane.Mix(Sunlight.Plum, i % 2 * 0.12f));
        // The left eye is narrower but just as high, since the head is turned.
        foreach (var (x, y, half) in new[] { (13, -1, 9.5f), (-25, -3, 7f) })
        {
            canvas.Oval(x, y, half, 11.5f, Ink);
            canvas.Disc(x - 2.6f, y - 4.4f, 3.8f, White);
            canvas.Disc(x + 2.4f, y + 5, 1.8f, White.WithAlpha(200));
        }
        using SKPath smile = Svg("M-44 53Q-30 62-16 51"), lash = Svg("M22-7L29-12M23-2L31-4");
        canvas.ShapeLine(smile, 3.6f, hoof);
        canvas.ShapeLine(lash, 3, Ink);
    }

    /// <summary>From the mare's rump; the whole of it hangs on (90, -140) there.</summary>
    public static void MaresTail(this SKCanvas canvas, SKColor mane) =>
        canvas.Soft("M-6-10Q26-24 40 8Q52 42 34 76Q30 90 16 86Q22 60 12 34Q4 10-8 8Z", mane, 8);

    /// <summary>A scorpion who looks at our tickets, 170 wide, on his way to the left. His near pincer is drawn apart.</summary>
    public static void Inspector(this SKCanvas canvas, SKColor shell)
    {
        var dark = shell.Mix(Sunlight.Plum, 0.28f);
        canvas.GroundShadow(6, 0, 68);
        // Mixed with plum twice, the far legs are darker than the near ones below, and the body
        // covers where they start.
        foreach (var x in new[] { -12, 10, 32 }) canvas.Limb($"M{x}-22Q{x + 16}-32 {x + 15}-6", 8, dark.Mix(Sunlight.Plum, 0.25f));
        // The tail goes up from behind and bends forward; its parts shrink from 16 to 12, and each
        // lies over the one before.
        foreach (var (x, y, size) in new[] { (63, -56, 16), (68, -80, 15), (62, -103, 14), (46, -121, 13), (28, -131, 12) })
            canvas.SoftOval(x, y, size, size, shell.Lighter(0.06f), 6);
        canvas.Soft("M24-145Q-2-148-9-119Q6-130 22-121Q32-133 24-145Z", Hex("FFB43C"), 4);
        // Before body and head, so that the head hides where this arm begins.
        canvas.Pincer(shell, isNear: false);
        // From back to front, so that each part overlaps the one behind it and the head overlaps
        // them all.
        foreach (var (x, half, height) in new[] { (55, 21, 19), (41, 25, 23), (23, 29, 26) }) canvas.SoftOval(x, -38, half, height, shell, 7);
        foreach (var x in new[] { 4, 24, 44 }) canvas.Limb($"M{x}-22Q{x + 18}-36 {x + 18}-3", 8, dark);
        canvas.SoftOval(-12, -52, 37, 32, shell, 10);
        // Around the middle of each eye, x - 14, the pupil sits 2 to the left, the way he is
        // going. The cheeks stand farther apart than the eyes: x = -16 and 14 give eyes at -30 and
        // 0, but cheeks at -38 and 7.
        foreach (var x in new[] { -16, 14 })
        {
            canvas.SoftOval(x - 14, -58, 13, 14, White, 4);
            canvas.Oval(x - 16, -55, 7.5f, 9.5f, Ink);
            canvas.Disc(x - 18.5f, -59, 3, White);
            canvas.Oval(x * 1.5f - 14, -40, 7, 5, Hex("FF8FB0", 170));
        }
        using var smile = Svg("M-25-39Q-15-30-5-39");
        canvas.ShapeLine(smile, 4, Ink);
    }

    /// <summary>The far one is held up, the near one reaches forward from (-10, -20).</summary>
    public static void Pincer(this SKCanvas canvas, SKColor shell, bool isNear)
    {
        canvas.Limb(isNear ? "M-10-20Q-26-6-42-15" : "M-42-36Q-62-36-64-56", 11, shell);
        // Both pincers share one claw, which is drawn upright from its wrist at the origin. The
        // near one is tipped far to the left and made smaller; the far one stays almost upright.
        // The claw comes after the arm and covers its end.
        using var claw = isNear ? canvas.At(-39, -14, turn: -62, scale: 0.86f) : canvas.At(-64, -52, turn: -4);
        canvas.Soft("M-7 2Q-21-12-18-32Q-15-51-3-59Q-8-44-2-35Q3-44 9-56Q19-44 16-28Q15-10 7 2Z", shell.Lighter(0.08f), 6);
    }
}
