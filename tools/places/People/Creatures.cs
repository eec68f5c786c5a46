using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who looks on and isn't a human.</summary>
static class Creatures
{
    const string Whole = "M0 0H640V640H0Z";

    /// <summary>A gentleman. The spoon in his pocket isn't his.</summary>
    public static void Jasper(SKCanvas canvas)
    {
        SKColor fur = Hex("B2ACB9"), dark = Hex("5E5763"), waistcoat = Hex("B23A5E"), silver = Hex("DCD8EA");
        canvas.GroundShadow(44);
        const string tail = "M20-16Q60-8 65-44Q67-62 57-74";
        canvas.Limb(tail, 27, fur);
        canvas.Rings(tail, 27, dark.WithAlpha(215), 12, 13, start: 8);
        canvas.Legs(15, -34, 24, fur, dark);
        canvas.Soft("M-20-98Q-36-84-36-46Q-32-18 0-18Q32-18 36-46Q36-84 20-98Z", fur, 10);
        canvas.Soft("M-14-94Q0-70 14-94L24-90Q35-72 35-42Q20-34 0-26Q-20-34-35-42Q-35-72-24-90Z", waistcoat, 7);
        canvas.Soft("M-13-96H13L0-66Z", Hex("F2ECF8"), 3);
        foreach (var y in (int[])[-56, -44]) canvas.Disc(0, y, 3, GoldThread);
        canvas.Straight(17, -44, 19, -62, 3.5f, silver);
        canvas.SoftOval(20, -67, 6, 8, silver, 3);
        canvas.SoftBox(Around(17, -46, 17, 11), 3, waistcoat.Darker(0.15f), 3);
        canvas.Limb("M29-84Q46-68 42-50", 17, fur);
        canvas.Hand(41, -44, dark);
        canvas.Limb("M-29-84Q-48-66-30-60Q-24-60-16-64", 17, fur);
        canvas.Hand(-12, -66, dark);
        canvas.Oval(1, -93, 28, 7, Hex("3B1450", 110), blur: 3);
        canvas.Head("raccoon", Whole, 320, 595, scale: 0.2f, y: -92);
        foreach (var side in (int[])[-1, 1]) canvas.BrightEye(side * 16, -133, 8);
        foreach (var side in (int[])[-1, 1]) canvas.Soft($"M0-89L{side * 15}-97V-80Z", Hex("6A48B8"), 4);
        canvas.SoftOval(0, -88, 4.5f, 5, Hex("8A66D8"), 3);
    }

    /// <summary>She always has an office, and its ribbon.</summary>
    public static void Agatha(SKCanvas canvas)
    {
        SKColor feather = Hex("E4DBEE"), yellow = Hex("FFB43C");
        canvas.GroundShadow(38);
        foreach (var x in (int[])[-8, 14]) canvas.Limb($"M{x}-24V-4M{x - 11}-2L{x}-5L{x + 8}-2", 5, yellow);
        foreach (var (way, width) in ((string, int)[])[("M34-40Q62-42 74-58", 15), ("M32-46Q62-56 71-80", 16), ("M28-52Q54-66 57-96", 17)])
            canvas.Limb(way, width, feather);
        canvas.Soft("M-31-78Q-46-18 4-16Q50-16 49-54Q47-74 36-84L0-86Z", feather, 11);
        canvas.Head("chicken", "M0 0H640V400Q520 510 300 510Q100 505 0 470Z", 290, 540, scale: 0.16f, y: -60);
        canvas.BrightEye(-6, -96, 6.5f);
        canvas.Limb("M-31-72Q-6-54 25-69", 9, Hex("E43F6C"));
        canvas.SoftOval(-10, -52, 9, 9, GoldThread, 4);
        canvas.Disc(-10, -52, 4, Hex("FFF0B8"));
        canvas.Soft("M4-50Q26-60 40-42Q30-22 10-28Q2-34 4-50Z", Hex("EEE7F6"), 7);
    }

    /// <summary>She knits, and would rather write than knock.</summary>
    public static void Tilda(SKCanvas canvas)
    {
        SKColor green = Hex("4CBA9B"), mane = Hex("E2408F"), belly = Hex("F4D862");
        canvas.GroundShadow(58);
        canvas.Limb("M14-18Q60-4 68-34Q70-44 67-52", 21, green);
        canvas.Soft("M67-46Q48-58 58-76Q66-76 68-68Q72-78 80-74Q86-58 67-46Z", mane, 6);
        foreach (var (x, y) in ((int, int)[])[(30, -92), (40, -68), (43, -44)]) canvas.SoftOval(x, y, 13, 13, mane, 6);
        canvas.Soft("M-12-118Q-22-90-33-58Q-42-18-20-10Q4-2 28-10Q50-24 40-62Q32-92 26-118Z", green, 12);
        canvas.Soft("M-12-100Q-24-74-28-50Q-32-18-12-14Q10-14 12-42Q10-74 0-100Z", belly, 7);
        foreach (var (y, left, right) in ((int, int, int)[])[(-62, -23, 7), (-47, -27, 10), (-32, -27, 10)])
        {
            using var fold = Svg($"M{left} {y}Q{(left + right) / 2} {y + 6} {right} {y}");
            canvas.ShapeLine(fold, 2, Hex("D9A83E", 170));
        }
        foreach (var x in (int[])[-24, 24]) canvas.SoftOval(x, -9, 19, 10, green.Mix(White, 0.06f), 6);
        canvas.Head("dragon-face", "M0 0H640V560Q560 610 480 600H285V478H0Z", 385, 600, scale: 0.185f, y: -104);
        canvas.BrightEye(-16, -160, 9.5f);
        canvas.Oval(-4, -143, 8, 5, Hex("FF7CA8", 150), blur: 2);
        canvas.Limb("M22-84Q30-60 4-56", 16, green);
        Note(canvas, -24, -62);
        canvas.SoftOval(-4, -56, 8.5f, 8, green, 4);
        Scarf(canvas);
    }

    static void Scarf(SKCanvas canvas)
    {
        foreach (var (way, width) in ((string, int)[])[("M22-100Q34-80 28-54", 16), ("M-17-106Q4-92 32-108", 17)])
        {
            canvas.Limb(way, width, Hex("FFD25C"));
            canvas.Rings(way, width, Hex("F0587C", 225), 7, 14);
            canvas.Rings(way, width, Hex("8A6AE0", 225), 7, 14, start: 7);
        }
    }

    static void Note(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -10);
        canvas.Soft("M-16-13H16V13H-16Z", Hex("FFF6DC"), 4);
        canvas.Thing("red-heart", 0, 0, 14);
    }

    /// <summary>The professor.</summary>
    public static void Uma(SKCanvas canvas)
    {
        SKColor plumage = Hex("7B5346"), cap = Hex("4A3F9C");
        canvas.GroundShadow(42);
        foreach (var x in (int[])[-15, 15]) canvas.Limb($"M{x - 9}-4L{x}-8L{x + 9}-4M{x}-8V-3", 8, Hex("FF8A3C"));
        canvas.Soft("M-38-92Q-50-40-30-16Q0 0 30-16Q50-40 38-92Z", plumage, 10);
        canvas.Soft("M-28-90Q-34-40-18-18Q0-8 18-18Q34-40 28-90Z", Hex("FFC4A8"), 7);
        foreach (var (x, y) in ((int, int)[])[(-12, -60), (0, -60), (12, -60), (-6, -49), (6, -49), (0, -38)])
        {
            using var tuft = Svg($"M{x - 4} {y}Q{x} {y + 6} {x + 4} {y}");
            canvas.ShapeLine(tuft, 2.2f, Hex("E08A70"));
        }
        canvas.Oval(1, -78, 34, 8, Hex("3B1450", 100), blur: 3);
        canvas.Head("owl", "M0 0H640V250H526Q486 313 320 313Q160 313 118 250H0Z", 320, 313, scale: 0.24f, y: -78);
        foreach (var x in (float[])[-24.5f, 26.5f])
        {
            canvas.Disc(x, -106, 11, Ink);
            canvas.Disc(x - 4, -110, 4, White);
        }
        canvas.Soft("M40-80Q58-50 36-24Q26-44 30-78Z", plumage, 7);
        using (canvas.At(-24, -44, turn: -8))
        {
            canvas.SoftBox(Around(0, 0, 30, 38), 4, Hex("E8506E"), 5);
            canvas.SoftBox(Around(12, 0, 5, 34), 2, Hex("FFF2DC"), 2);
            canvas.Disc(-3, -4, 5, GoldThread);
        }
        canvas.Soft("M-40-80Q-58-48-32-28Q-20-34-24-42Q-32-54-30-78Z", plumage, 7);
        canvas.Soft("M-24-152Q0-142 24-152V-138Q0-130-24-138Z", cap.Darker(0.15f), 4);
        canvas.Soft("M0-172L48-156L0-142L-48-156Z", cap, 5);
        using (var cord = Svg("M0-157Q26-156 36-150V-134")) canvas.ShapeLine(cord, 2.6f, GoldThread);
        canvas.SoftOval(36, -131, 4, 6, GoldThread, 3);
    }
}
