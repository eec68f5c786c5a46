using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who waits for a train in the canyon. The ground between their feet is the origin.</summary>
static class RailFolkArt
{
    /// <summary>She looks to the left, 240 wide and 250 high. Her tail is drawn apart: it chases flies.</summary>
    public static void PatientMare(this SKCanvas canvas, SKColor coat, SKColor mane, SKColor saddle, bool hasCold = false)
    {
        SKColor far = coat.Mix(Sunlight.Plum, 0.24f), hoof = Hex("7A4468");
        canvas.GroundShadow(4, 0, 96);
        foreach (var way in new[] { "M-40-92L-48-50L-40-8", "M62-96L74-52L62-8" }) Leg(canvas, way, far, hoof);
        canvas.Soft("M-74-118Q-76-160-36-160Q10-146 50-162Q92-164 92-118Q90-82 62-80Q0-62-46-80Q-70-90-74-118Z", coat, 13);
        foreach (var way in new[] { "M-56-100L-62-52L-62-8", "M76-104L84-54L86-8" }) Leg(canvas, way, coat, hoof);
        canvas.Soft("M-12-162Q12-152 36-163Q44-122 26-104Q8-98-8-106Q-22-130-12-162Z", saddle, 8);
        canvas.Soft("M-14-166Q0-150 14-151Q28-152 38-168Q46-150 30-142Q10-134-8-142Q-22-152-14-166Z", Hex("B0486A"), 6);
        foreach (var (x, y, size) in new[] { (-28, -164, 15), (-34, -184, 17), (-44, -206, 18), (-58, -226, 18) }) canvas.SoftOval(x, y, size, size, mane, 6);
        canvas.Soft("M-74-108Q-86-160-92-196Q-88-232-64-234Q-46-214-36-178Q-26-150-30-118Q-50-98-74-108Z", coat, 12);
        foreach (var x in new[] { -84, -64 }) canvas.Soft($"M{x - 9}-228Q{x - 8}-256 {x + 2}-262Q{x + 13}-250 {x + 10}-226Z", coat, 5);
        canvas.Soft("M-58-216Q-60-240-84-240Q-104-238-112-214L-142-186Q-154-168-140-158Q-126-150-108-162Q-78-170-64-188Z", coat, 11);
        canvas.Soft("M-122-200L-142-186Q-154-168-140-158Q-126-150-110-162Q-104-184-122-200Z", Hex("FFC8B4"), 6);
        foreach (var (x, y, size) in new[] { (-78, -240, 15), (-94, -234, 13) }) canvas.SoftOval(x, y, size, size, mane, 5);
        canvas.Oval(-137, -176, 3.5f, 5, hoof);
        canvas.Oval(-84, -188, 10, 6, Hex("FF7A90", 130), blur: 2);
        if (hasCold)
        {
            Sneeze(canvas);
            return;
        }
        canvas.Oval(-93, -205, 8, 10, Ink);
        canvas.Disc(-96, -209, 3.4f, White);
        using var smile = Svg("M-132-163Q-118-160-112-172M-82-212L-74-218");
        canvas.ShapeLine(smile, 4, hoof);
    }

    static void Sneeze(SKCanvas canvas)
    {
        canvas.Oval(-136, -178, 15, 13, Hex("FF3A52", 200), blur: 4);
        canvas.SoftOval(-122, -158, 9, 8, Hex("8C1E48"), 3);
        using var shut = Svg("M-104-214L-88-205L-104-196");
        canvas.ShapeLine(shut, 5.5f, Ink);
        canvas.Soft("M-78-172Q-60-156-38-164L-34-146Q-62-134-86-152Z", Hex("38B8D0"), 6); // his scarf
        foreach (var (x, y, turn) in new[] { (-168, -180, 6), (-190, -194, 14), (-170, -156, -14), (-196, -168, -4), (-182, -134, -30) })
            using (canvas.At(x, y, turn)) canvas.Soft("M13 0Q10 7 2 8Q-9 7-10 0Q-9-7 2-8Q10-7 13 0Z", Hex("8ADCFF"), 3);
    }

    /// <summary>From the mare's rump; the whole of it hangs on (90, -140) there.</summary>
    public static void MaresTail(this SKCanvas canvas, SKColor mane) =>
        canvas.Soft("M-6-10Q26-24 40 8Q52 42 34 76Q30 90 16 86Q22 60 12 34Q4 10-8 8Z", mane, 8);

    static void Leg(SKCanvas canvas, string way, SKColor coat, SKColor hoof)
    {
        canvas.Limb(way, 21, coat);
        using var leg = Svg(way);
        var foot = leg.LastPoint;
        canvas.Soft($"M{foot.X - 12}-13H{foot.X + 11}L{foot.X + 14} 1H{foot.X - 16}Z", hoof, 4);
    }

    /// <summary>A scorpion who looks at our tickets, 170 wide. The pincer that holds the punch is drawn apart.</summary>
    public static void Inspector(this SKCanvas canvas, SKColor shell)
    {
        var dark = shell.Mix(Sunlight.Plum, 0.28f);
        canvas.GroundShadow(0, 0, 66);
        foreach (var (x, y, size) in new[] { (30, -62, 17), (50, -84, 16), (58, -108, 15), (50, -130, 14), (32, -143, 13) })
            canvas.SoftOval(x, y, size, size, dark.Lighter(0.08f), 6);
        canvas.Soft("M24-156Q4-160-6-138Q8-142 22-132Q34-142 24-156Z", Hex("FFB43C"), 4);
        foreach (var side in new[] { -1, 1 })
            foreach (var (reach, rise) in new[] { (62, 30), (56, 16), (44, 4) })
                canvas.Limb($"M{side * 26}-30L{side * reach * 0.8f} {-34 - rise * 0.5f}L{side * reach}-2", 9, dark);
        canvas.Pincer(shell, isRight: false);
        canvas.Soft("M-42-40Q-44-86 0-88Q44-86 42-40Q36-6 0-6Q-36-6-42-40Z", shell, 11);
        foreach (var (y, half) in new[] { (-24, 26), (-14, 18) }) canvas.Straight(-half, y, half, y, 3.5f, dark.WithAlpha(150));
        foreach (var x in new[] { -17, 17 })
        {
            canvas.SoftOval(x, -58, 13, 14, White, 4);
            canvas.Oval(x, -55, 6.5f, 8, Ink);
            canvas.Disc(x - 2.5f, -59, 2.6f, White);
            canvas.Oval(x * 1.75f, -40, 7, 5, Hex("FF8FB0", 170));
        }
        using var smile = Svg("M-10-39Q0-30 10-39");
        canvas.ShapeLine(smile, 4, Ink);
    }

    public static void Pincer(this SKCanvas canvas, SKColor shell, bool isRight)
    {
        using var mirrored = new SKAutoCanvasRestore(canvas);
        if (isRight) canvas.Scale(-1, 1);
        canvas.Limb("M-36-44Q-58-40-64-58", 12, shell);
        canvas.Soft("M-66-56Q-88-66-84-92Q-78-104-70-98Q-74-86-66-80Q-62-90-56-98Q-46-90-50-70Q-54-56-66-56Z", shell, 6);
    }
}
