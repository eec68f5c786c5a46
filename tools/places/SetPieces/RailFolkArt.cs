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
        foreach (var (x, y, size) in new[] { (-164, -172, 10), (-182, -182, 16), (-186, -160, 17), (-208, -190, 19), (-230, -172, 21), (-210, -152, 20) })
            canvas.SoftOval(x, y, size, size * 0.9f, Hex("F4FBFF"), 6);
        foreach (var (x, y, size) in new[] { (-186, -171, 15), (-208, -172, 20) }) canvas.Oval(x, y, size, size, White, blur: 3);
        foreach (var (x, y, turn, size) in new[] { (-190, -208, 34, 0.9f), (-226, -216, 32, 1.1f), (-264, -186, 10, 1.2f), (-258, -152, -14, 1), (-226, -124, -34, 1.1f), (-190, -134, -40, 0.8f) })
            using (canvas.At(x, y, turn, size)) canvas.Soft("M15 0Q4 1-1 6Q-11 7-11 0Q-11-7-1-6Q4-1 15 0Z", Hex("A8E8FF"), 3);
    }

    /// <summary>From the mare's rump; the whole of it hangs on (90, -140) there.</summary>
    public static void MaresTail(this SKCanvas canvas, SKColor mane) =>
        canvas.Soft("M-6-10Q26-24 40 8Q52 42 34 76Q30 90 16 86Q22 60 12 34Q4 10-8 8Z", mane, 8);

    static void Leg(SKCanvas canvas, string way, SKColor coat, SKColor hoof)
    {
        using var leg = Svg(way);
        SKPoint hip = leg.GetPoint(0), knee = leg.GetPoint(1), foot = leg.LastPoint;
        canvas.Soft( // strong above, slim below the knee
            FormattableString.Invariant($"M{hip.X - 20} {hip.Y - 6}Q{hip.X} {hip.Y - 22} {hip.X + 19} {hip.Y - 4}Q{hip.X + 18} {knee.Y - 16} {knee.X + 10} {knee.Y}")
            + FormattableString.Invariant($"Q{knee.X + 7} {knee.Y + 16} {foot.X + 9} {foot.Y - 2}H{foot.X - 9}Q{knee.X - 9} {knee.Y + 18} {knee.X - 11} {knee.Y}Q{hip.X - 22} {knee.Y - 14} {hip.X - 20} {hip.Y - 6}Z"),
            coat, 8);
        canvas.Soft($"M{foot.X - 12}-13H{foot.X + 11}L{foot.X + 14} 1H{foot.X - 16}Z", hoof, 4);
    }

    /// <summary>A scorpion who looks at our tickets, 170 wide, on his way to the left. His near pincer is drawn apart.</summary>
    public static void Inspector(this SKCanvas canvas, SKColor shell)
    {
        var dark = shell.Mix(Sunlight.Plum, 0.28f);
        canvas.GroundShadow(6, 0, 68);
        foreach (var x in new[] { -12, 10, 32 }) canvas.Limb($"M{x}-22Q{x + 16}-32 {x + 15}-6", 8, dark.Mix(Sunlight.Plum, 0.25f));
        foreach (var (x, y, size) in new[] { (63, -56, 16), (68, -80, 15), (62, -103, 14), (46, -121, 13), (28, -131, 12) })
            canvas.SoftOval(x, y, size, size, shell.Lighter(0.06f), 6);
        canvas.Soft("M24-145Q-2-148-9-119Q6-130 22-121Q32-133 24-145Z", Hex("FFB43C"), 4);
        canvas.Pincer(shell, isNear: false);
        foreach (var (x, half, height) in new[] { (55, 21, 19), (41, 25, 23), (23, 29, 26) }) canvas.SoftOval(x, -38, half, height, shell, 7);
        foreach (var x in new[] { 4, 24, 44 }) canvas.Limb($"M{x}-22Q{x + 18}-36 {x + 18}-3", 8, dark);
        canvas.SoftOval(-12, -52, 37, 32, shell, 10);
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
        using var claw = isNear ? canvas.At(-39, -14, turn: -62, scale: 0.86f) : canvas.At(-64, -52, turn: -4);
        canvas.Soft("M-7 2Q-21-12-18-32Q-15-51-3-59Q-8-44-2-35Q3-44 9-56Q19-44 16-28Q15-10 7 2Z", shell.Lighter(0.08f), 6);
    }
}
