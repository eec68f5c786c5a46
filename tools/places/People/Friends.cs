using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who follows the thread from place to place.</summary>
static class Friends
{
    static readonly SKColor Silver = Hex("C9C4DC"), Wood = Hex("D98C5C");

    /// <summary>Her robe is hemmed with the gold thread, and one of her spoons is always about.</summary>
    public static void Orla(SKCanvas canvas)
    {
        SKColor robe = Hex("3AA2F8"), skin = Hex("E2AE94");
        canvas.GroundShadow(46);
        foreach (var x in (int[])[-15, 17]) canvas.SoftOval(x, -5, 14, 7, Hex("5A3C78"), 4);
        canvas.Soft("M-20-104Q-34-96-38-56L-45-9Q-22-1 0-3Q24-1 45-9L38-56Q34-96 20-104Z", robe, 11);
        canvas.Soft("M-9-92H9L17-5Q0-1-17-5Z", Hex("2C62C8"), 5);
        using (var hem = Svg("M-41-17Q-20-9 0-11Q22-9 41-17")) canvas.ShapeLine(hem, 3, GoldThread);
        canvas.Hand(-46, -47, skin);
        canvas.Soft("M-22-102Q-42-92-57-58Q-50-45-36-48Q-26-64-16-78Z", robe, 8);
        using (canvas.At(-48, -50, turn: -24)) Spoon(canvas);
        canvas.Soft("M-36-109Q-32-88 0-82Q34-88 37-109Q30-122 0-122Q-30-122-36-109Z", Hex("45AAF5"), 6);
        canvas.Shape(Svg("M-28-110Q-20-96 0-90Q21-96 28-110Z"), Hex("16386E"), Hex("245C96"));
        canvas.Head("woman-mage-medium-light", "M40 0H600V368H536V480H490V368H424Q404 443 313 443Q222 443 200 368H40Z", 313, 443, scale: 0.27f);
        canvas.Across("M48.2-126H60.3V-6Q54-2 48.2-6Z", "C97450 DC9060 E4A370");
        canvas.Soft("M22-102Q40-96 53-80Q52-62 38-58Q28-66 16-78Z", robe, 8);
        canvas.Hand(54, -68, skin);
    }

    static void Spoon(SKCanvas canvas)
    {
        canvas.Straight(0, 8, 0, -20, 3.5f, Silver);
        canvas.SoftOval(0, -28, 6.5f, 9, Silver, 4);
    }

    /// <summary>With a pumpkin at his feet, to measure by.</summary>
    public static void Bruno(SKCanvas canvas)
    {
        SKColor shirt = Hex("41B07A"), denim = Hex("3A8CE4"), skin = Hex("A0705F");
        canvas.GroundShadow(50);
        canvas.Legs(16, -52, 27, denim, Hex("6E4238"));
        canvas.Soft("M-24-104Q-38-96-38-62V-50Q0-40 38-50V-62Q38-96 24-104Z", shirt, 9);
        canvas.Soft("M-23-82H23V-68Q38-66 38-56V-44Q20-34 0-36Q-20-34-38-44V-56Q-38-66-23-68Z", denim, 7);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Straight(side * 20, -80, side * 22, -102, 8, denim);
            canvas.Disc(side * 18, -77, 3.2f, GoldThread);
        }
        canvas.SoftBox(Around(0, -62, 24, 15), 4, Hex("57A8F4"), 3);
        canvas.Limb("M-31-90Q-46-76-42-58", 20, shirt);
        canvas.Hand(-41, -50, skin);
        canvas.Neck(skin);
        canvas.Soft("M-19-102L0-95L19-102L17-87L0-97L-17-87Z", Hex("2F9866"), 3);
        const string face = "man-farmer-medium";
        canvas.Head(face, "M90 0H436V296H418Q406 340 348 341H290Q234 340 222 296H90Z", 319, 342);
        using (new SKAutoCanvasRestore(canvas)) // on the picture, his fork hides this side of the brim
        {
            canvas.Scale(-1, 1);
            canvas.Head(face, "M90 0H203V296H90Z", 319, 342);
        }
        Fork(canvas, 52);
        canvas.Limb("M31-90Q45-84 50-72", 20, shirt);
        canvas.Hand(52, -65, skin);
        Pumpkin(canvas, -58, 0);
    }

    static void Fork(SKCanvas canvas, float x)
    {
        canvas.Limb($"M{x}-104V-3", 7, Hex("8A5A50"));
        canvas.Limb($"M{x - 15}-134V-120Q{x - 15}-110 {x - 6}-110H{x + 6}Q{x + 15}-110 {x + 15}-120V-134M{x}-134V-104", 7, Silver);
    }

    static void Pumpkin(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot);
        canvas.Oval(3, 0, 21, 5, Shadow.WithAlpha(100), blur: 2.5f);
        foreach (var side in (int[])[-11, 11, 0]) canvas.SoftOval(side, -14, 11 - MathF.Abs(side) * 0.1f, 14, Hex("FF9A3C"), 6);
        canvas.Limb("M0-27Q0-33 5-35", 5, Hex("5E9A48"));
    }

    /// <summary>Whatever she repairs also makes toast.</summary>
    public static void Zuri(SKCanvas canvas)
    {
        SKColor shirt = Hex("E4D8F2"), denim = Hex("3E8CE6"), skin = Hex("8E6056");
        canvas.GroundShadow(42);
        canvas.Legs(14, -50, 23, denim, Hex("F2A93C"));
        foreach (var x in (int[])[-14, 14]) canvas.SoftBox(Around(x, -17, 27, 8), 4, Hex("8CC4FA"), 3);
        canvas.Soft("M-21-104Q-32-96-32-64V-50Q0-42 32-50V-64Q32-96 21-104Z", shirt, 8);
        canvas.Soft("M-20-80H20V-66Q31-64 31-56V-42Q16-34 0-36Q-16-34-31-42V-56Q-31-64-20-66Z", denim, 7);
        foreach (var side in (int[])[-1, 1]) canvas.Straight(side * 17, -78, side * 19, -102, 7, denim);
        Toast(canvas, -6, -82);
        canvas.SoftBox(Around(-6, -70, 21, 14), 6, Hex("EE4A74"), 3);
        canvas.Limb("M-27-90Q-46-78-42-66Q-39-58-30-54", 17, shirt);
        canvas.Neck(skin);
        canvas.Soft("M-18-103L0-96L18-103L15-88L0-98L-15-88Z", Hex("F4EEFF"), 3);
        canvas.Head("woman-mechanic-medium-dark", "M140 0H490V336H418L380 311Q345 333 315 333Q280 333 250 311L198 338H140Z", 315, 333);
        Wrench(canvas, 53, -82);
        canvas.Limb("M27-90Q38-68 52-76", 17, shirt);
        canvas.Hand(54, -81, skin);
    }

    static void Toast(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -8);
        canvas.Soft("M-8 10V-4Q-12-12-4-13H4Q12-12 8-4V10Z", Hex("E8A85C"), 3);
        canvas.Soft("M-5 10V-4Q-7-9-2-10H2Q7-9 5-4V10Z", Hex("FFE0A4"), 2);
    }

    static void Wrench(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: 10);
        canvas.Limb("M0 16V-22", 9, Silver);
        canvas.Soft("M-5-22Q-17-30-14-44Q-12-50-6-52V-38H6V-52Q12-50 14-44Q17-30 5-22Z", Silver, 5);
    }

    /// <summary>Never lost: the map is.</summary>
    public static void Noor(SKCanvas canvas)
    {
        SKColor uniform = Hex("65598F"), skin = Hex("BE9080");
        canvas.GroundShadow(40);
        canvas.Legs(13, -46, 22, Hex("4C4272"), Hex("33264C"));
        canvas.Soft("M-21-104Q-33-96-33-62L-35-34Q0-24 35-34L33-62Q33-96 21-104Z", uniform, 9);
        canvas.Soft("M-12-104H12L2-62H-2Z", Hex("EDE6F6"), 3);
        canvas.Soft("M-4-97H4L6-72L0-64L-6-72Z", Hex("33264C"), 2);
        foreach (var y in (int[])[-54, -43]) foreach (var x in (int[])[-8, 8]) canvas.Disc(x, y, 3, GoldThread);
        canvas.Limb("M-27-90Q-46-78-42-64Q-40-56-30-52", 17, uniform);
        canvas.Neck(skin);
        canvas.Soft("M-20-107L-2-64Q-16-70-18-88L-24-92Z", Hex("75699F"), 3);
        canvas.Soft("M20-107L2-64Q16-70 18-88L24-92Z", Hex("6B5F95"), 3);
        canvas.Head("woman-pilot-medium", "M140 0H490V340H420L390 318Q350 337 318 337Q285 337 250 318L215 340H140Z", 318, 337);
        canvas.Limb("M27-90Q40-76 44-66", 17, uniform);
        Map(canvas, 52, -62);
        canvas.Hand(44, -58, skin);
    }

    static void Map(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: 8);
        canvas.Soft("M-20-18L-7-23L7-17L20-22V14L7 19L-7 13L-20 18Z", Hex("FFF0C8"), 4);
        using var route = Svg("M-13 6Q-4-12 4 0T13-12");
        using var dashes = Strokes.Line(2.4f, Hex("E8507A"));
        dashes.PathEffect = SKPathEffect.CreateDash([3, 4], 0);
        canvas.DrawPath(route, dashes);
    }
}
