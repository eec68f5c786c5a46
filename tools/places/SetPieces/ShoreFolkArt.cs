using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who lives where the sea begins.</summary>
static class ShoreFolkArt
{
    /// <summary>A crab, 150 wide, that stands on (0, 0). Its right claw is drawn apart: it may hold something up.</summary>
    public static void RoundCrab(this SKCanvas canvas, SKColor shell)
    {
        canvas.GroundShadow(2, 0, 58);
        var dark = shell.Mix(Sunlight.Plum, 0.22f);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                canvas.Limb($"M{side * 30} {-34 + i * 7}Q{side * (62 - i * 5)} {-44 + i * 12} {side * (62 - i * 13)} {-14 + i * 6}", 9, dark);
        canvas.CrabClaw(shell, isRight: false);
        foreach (var x in new[] { -17, 17 }) canvas.Limb($"M{x}-72V-94", 9, shell);
        canvas.Soft("M-50-44Q-54-84 0-84Q54-84 50-44Q34-10 0-10Q-34-10-50-44Z", shell, 12);
        foreach (var x in new[] { -17, 17 })
        {
            canvas.SoftOval(x, -98, 12, 13, White, 4);
            canvas.Oval(x + 2, -96, 6, 7.5f, Ink);
            canvas.Disc(x - 0.5f, -99.5f, 2.4f, White);
        }
        foreach (var x in new[] { -31, 31 }) canvas.Oval(x, -42, 8, 5, Hex("FFB0A0", 200));
        using var smile = Svg("M-14-46Q0-32 14-46");
        canvas.ShapeLine(smile, 4.5f, Hex("8A1F44"));
    }

    /// <summary>Raised, with its shoulder at the crab's side.</summary>
    public static void CrabClaw(this SKCanvas canvas, SKColor shell, bool isRight)
    {
        using var mirrored = new SKAutoCanvasRestore(canvas);
        if (isRight) canvas.Scale(-1, 1);
        canvas.Limb("M-44-54Q-70-56-68-78", 13, shell);
        canvas.Soft("M-72-76Q-92-92-82-116Q-76-128-66-124Q-72-112-64-102Q-58-112-52-118Q-42-104-52-86Q-58-74-72-76Z", shell, 7);
    }

    /// <summary>A dolphin, 230 wide, in the middle of a leap to the left; (0, 0) is on the water below it.</summary>
    public static void LeapingDolphin(this SKCanvas canvas)
    {
        var skin = Hex("3E9CF2");
        canvas.Oval(4, 0, 84, 11, Hex("0D5E9E", 110), blur: 7);
        canvas.Soft("M86-70Q112-84 128-66Q112-60 104-50Q108-34 92-20Q76-34 82-60Z", skin, 7);
        canvas.Soft("M4-138Q18-172 50-172Q40-150 46-122Z", skin, 7);
        canvas.Soft("""
            M-112-48Q-112-58-84-66Q-80-98-52-118Q-10-148 40-128Q84-108 98-60Q92-50 84-54
            Q66-82 36-86Q-4-90-36-64Q-56-48-78-44Q-104-38-112-48Z
            """, skin, 14);
        canvas.Soft("M-108-46Q-84-52-66-58Q-30-98 20-98Q62-94 88-56Q66-82 36-86Q-4-90-36-64Q-56-48-78-44Q-100-40-108-46Z", Hex("EAF8FF"), 4);
        canvas.Soft("M-30-80Q-32-46-4-28Q4-54-6-86Z", skin, 7);
        canvas.Oval(-56, -86, 5.5f, 7, Ink);
        canvas.Disc(-58, -89, 2.2f, White);
        canvas.Oval(-64, -72, 8, 5, Hex("FF9CC0", 150), blur: 1.5f);
    }

    /// <summary>A conch, 150 wide, that lies on (0, 0). Awake, it sings at the top of its voice.</summary>
    public static void SingingConch(this SKCanvas canvas, SKColor color, bool isSilent)
    {
        canvas.GroundShadow(4, 0, 66);
        using (canvas.At(-6, -50, turn: -38))
        {
            (int Y, int Width, int Height)[] whorls = [(-96, 11, 13), (-80, 19, 14), (-61, 30, 18), (-37, 44, 25)];
            foreach (var (y, width, height) in whorls) canvas.SoftOval(0, y, width, height, color, 6);
            canvas.Soft("M-58-8Q-54-44 0-44Q56-44 60-6Q60 44 4 56Q-56 48-58-8Z", color, 13);
            using var grooves = Svg("M-52-22Q0-44 54-20M-40-48Q0-62 40-48M-27-68Q0-78 27-68");
            canvas.ShapeLine(grooves, 4, color.Lighter(0.55f).WithAlpha(190));
        }
        canvas.Soft("M20-74Q62-90 70-48Q74-8 44-4Q18-4 16-34Q14-60 20-74Z", color.Lighter(0.6f), 7);
        canvas.Shape(Svg("M30-64Q56-74 60-44Q62-16 44-14Q28-14 26-36Q24-54 30-64Z"), color.Mix(Hex("7A1F4E"), 0.75f), color.Mix(Hex("7A1F4E"), 0.35f));
        if (isSilent) return;
        using var eyes = Svg("M-42-50Q-35-60-28-50M-14-54Q-7-64 0-54");
        canvas.ShapeLine(eyes, 4.5f, Hex("7A1F4E"));
        canvas.Oval(-18, -32, 8, 10, Hex("7A1F4E"));
        canvas.Oval(-18, -27, 5, 4, Hex("FF7F9C"));
        foreach (var x in new[] { -44, 8 }) canvas.Oval(x, -38, 7, 5, Hex("FF6F94", 150), blur: 1);
    }
}
