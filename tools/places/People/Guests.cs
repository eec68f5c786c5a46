using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who is at home in one place or another.</summary>
static class Guests
{
    public static void Hugo(SKCanvas canvas)
    {
        SKColor jacket = Hex("EDE6F4"), skin = Hex("FBD0B6");
        canvas.GroundShadow(48);
        canvas.Legs(16, -46, 26, Hex("6E6A92"), Hex("4A3A60"));
        canvas.Soft("M-24-104Q-39-94-39-62L-40-34Q0-24 40-34L39-62Q39-94 24-104Z", jacket, 10);
        foreach (var y in (int[])[-78, -64, -50]) foreach (var x in (int[])[-9, 9]) canvas.Disc(x, y, 3, Hex("A99CBC"));
        canvas.Limb("M-31-90Q-50-78-46-64", 20, jacket);
        canvas.Neck(skin);
        canvas.Soft("M-25-106Q0-98 25-106L28-99Q0-88-28-99Z", Hex("E43F6C"), 4);
        canvas.Soft("M0-97Q-16-92-13-78Q-3-80 0-92Q3-80 13-78Q16-92 0-97Z", Hex("EE4A74"), 4);
        canvas.Head("man-cook-light", "M150 0H480V300H406Q394 341 345 343H288Q236 341 219 300H150Z", 314, 344);
        Cupcake(canvas, -50, -66);
        canvas.Hand(-49, -58, skin);
        Spoon(canvas, 53, -66);
        canvas.Limb("M31-90Q42-72 51-74", 20, jacket);
        canvas.Hand(54, -74, skin);
    }

    static void Cupcake(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Soft("M-11-10H11L8 6H-8Z", Hex("F2A860"), 4);
        canvas.Soft("M-14-10Q-16-20-7-20Q-6-30 2-30Q10-28 8-20Q16-19 14-10Q0-6-14-10Z", Hex("FF9CC4"), 5);
        canvas.Disc(1, -31, 4, Hex("E8305C"));
    }

    static void Spoon(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: 8);
        canvas.Limb("M0 14V-32", 6, Hex("E09A62"));
        canvas.SoftOval(0, -42, 10, 13, Hex("E9A56C"), 5);
    }

    public static void Hana(SKCanvas canvas)
    {
        SKColor kimono = Hex("4FAFA0"), skin = Hex("F6CBB4");
        canvas.GroundShadow(40);
        foreach (var x in (int[])[-11, 12]) canvas.SoftOval(x, -4, 12, 6, Hex("F6EEF8"), 4);
        canvas.Soft("M-20-104Q-30-98-31-62L-29-8Q0 0 29-8L31-62Q30-98 20-104Z", kimono, 9);
        canvas.Soft("M-4-44Q12-26 14-4Q24-3 29-8L31-50Z", Hex("48A79B"), 5);
        foreach (var (x, y) in ((int, int)[])[(-19, -28), (-7, -14), (21, -27), (20, -11)]) Blossom(canvas, x, y);
        canvas.SoftBox(new(-32, -66, 32, -40), 6, Hex("F58FB0"), 5);
        canvas.SoftBox(new(-32, -56, 32, -50), 3, Hex("FFE08A"), 2);
        canvas.Neck(skin);
        canvas.Soft("M-18-106L4-74H-6L-24-102Z", Hex("FFF2E0"), 3);
        canvas.Soft("M18-106L-6-74H4L24-102Z", Hex("FFF8EC"), 3);
        canvas.Head("old-woman-light", "M0 0H640V640H0Z", 320, 608, scale: 0.165f);
        canvas.Soft("M-24-99Q-42-94-47-62Q-44-50-33-52Q-20-56-13-68L-16-80Z", kimono, 7);
        canvas.Soft("M24-99Q42-94 47-62Q44-50 33-52Q20-56 13-68L16-80Z", kimono, 7);
        Teapot(canvas, 0, -68);
        canvas.Hand(-15, -64, skin);
        canvas.Hand(15, -64, skin);
    }

    static void Blossom(SKCanvas canvas, float x, float y)
    {
        for (var turn = 0; turn < 360; turn += 72)
        {
            var petal = OnCircle(x, y, 3, turn - 90);
            canvas.Disc(petal.X, petal.Y, 2.4f, Hex("FFE3EE"));
        }
        canvas.Disc(x, y, 1.6f, Hex("FFC04C"));
    }

    static void Teapot(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Limb("M10-4Q22-8 24-17", 6, Hex("7E6BD6"));
        canvas.Limb("M-10-14Q0-32 10-14", 4, Hex("A8672C"));
        canvas.SoftOval(0, -3, 16, 13, Hex("8E7BE6"), 6);
        canvas.Disc(0, -17, 3.4f, GoldThread);
    }

    public static void Leila(SKCanvas canvas)
    {
        SKColor shawl = Hex("8158C8"), dress = Hex("E0527E"), skin = Hex("C09280");
        canvas.GroundShadow(44);
        foreach (var x in (int[])[-13, 15]) canvas.SoftOval(x, -5, 13, 7, Hex("F2A93C"), 4);
        canvas.Soft("M-22-100Q-32-70-42-10Q-20-2 0-3Q22-2 42-10Q32-70 22-100Z", dress, 10);
        using (var hem = Svg("M-39-19Q-20-11 0-12Q22-11 39-19")) canvas.ShapeLine(hem, 5, GoldThread);
        canvas.Limb("M-27-88Q-44-76-42-60", 18, dress);
        canvas.Hand(-42, -52, skin);
        canvas.Limb("M27-88Q38-74 42-68", 18, dress);
        Lamp(canvas, 47, -66);
        canvas.Hand(46, -60, skin);
        canvas.Soft("M-24-112Q-40-98-40-70Q-14-52 20-66Q38-76 39-86Q36-104 24-112Z", shawl, 8);
        canvas.Head("woman-with-headscarf-medium", "M150 0H500V383H434Q425 449 315 449Q214 449 203 383H150Z", 315, 386);
    }

    static void Lamp(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Limb("M-12-4Q-24-12-20 2Q-16 6-10 2", 4, Hex("F2B13C"));
        canvas.Soft("M-16-8Q0-14 12-6Q20-4 26-14Q28-2 12 4L6 8H-6Q-16 4-16-8Z", Hex("FFC74E"), 5);
        canvas.Disc(-1, -14, 3.4f, Hex("FFC74E"));
        canvas.Glow(26, -20, 11, Hex("FFE89A", 220));
    }

    public static void Ines(SKCanvas canvas)
    {
        SKColor coat = Hex("F4EEFA"), skin = Hex("BE9080");
        canvas.GroundShadow(42);
        canvas.Legs(13, -40, 21, Hex("6C5AA0"), Hex("FF8FB4"));
        canvas.Soft("M-21-104Q-33-96-33-62L-37-22Q0-12 37-22L33-62Q33-96 21-104Z", coat, 9);
        canvas.Soft("M-11-104H11L2-72V-18H-2V-72Z", Hex("6C5AA0"), 3);
        canvas.Limb("M-27-90Q-42-76-40-60", 17, coat);
        canvas.Neck(skin);
        canvas.Soft("M-20-107L-2-70Q-16-74-18-90L-24-94Z", Hex("FFFFFF"), 3);
        canvas.Soft("M20-107L2-70Q16-74 18-90L24-94Z", Hex("F6F0FF"), 3);
        using (var tube = Svg("M-17-106Q-20-86-12-78M17-106Q20-92 16-84")) canvas.ShapeLine(tube, 4, Hex("5A4A88"));
        canvas.SoftOval(-11, -74, 6, 6, Hex("4AA6F0"), 3);
        canvas.Head("woman-health-worker-medium", "M150 0H490V338H418L392 314Q350 330 320 330Q288 330 258 314L212 338H150Z", 320, 330);
        Bag(canvas, -44, -30);
        canvas.Hand(-41, -52, skin);
        canvas.Limb("M28-90Q44-74 38-58", 17, coat);
        Kitten(canvas, 15, -68);
        canvas.Limb("M38-58Q32-50 16-51", 16, coat);
        canvas.Hand(9, -53, skin);
    }

    static void Bag(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Limb("M-9-14Q-8-24 0-24Q8-24 9-14", 4, Hex("8A3A4A"));
        canvas.SoftBox(Around(0, 0, 40, 30), 8, Hex("E8506E"), 6);
        canvas.Disc(0, 3, 5, White);
        foreach (var (dx, dy) in ((float, float)[])[(-6, -3), (-2.2f, -6), (2.2f, -6), (6, -3)]) canvas.Disc(dx, dy, 2.2f, White);
    }

    static void Kitten(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -6, scale: 1.2f);
        canvas.Limb("M14 4Q22 2 20-8", 5, Hex("F29A48"));
        canvas.SoftOval(6, 8, 13, 9, Hex("FFB05C"), 5);
        canvas.Soft("M-13-8L-12-22L-3-15H3L12-22L13-8Q12 6 0 6Q-12 6-13-8Z", Hex("FFB05C"), 5);
        foreach (var side in (int[])[-5, 5]) canvas.Oval(side, -6, 1.8f, 2.6f, Hex("3A2038"));
        canvas.Disc(0, -2, 1.8f, Hex("E8506E"));
    }

    public static void Ravi(SKCanvas canvas)
    {
        SKColor jacket = Hex("6A56A4"), skin = Hex("96685C");
        canvas.GroundShadow(44);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.SoftBox(Around(side * 17, -5, 32, 10), 4, Hex("2F9CE8"), 4);
            canvas.Soft($"M{side * 3}-54H{side * 27}L{side * 34}-8Q{side * 17}-4 {side * 2}-8Z", jacket, 7);
        }
        canvas.Soft("M-22-104Q-33-96-32-48Q0-40 32-48Q33-96 22-104Z", Hex("F2D8F6"), 7);
        canvas.Soft("M-22-104Q-36-96-35-46Q-24-42-13-44L-8-104Z", jacket, 7);
        canvas.Soft("M22-104Q36-96 35-46Q24-42 13-44L8-104Z", jacket, 7);
        canvas.SoftBox(Around(0, -49, 30, 8), 3, GoldThread, 3);
        canvas.Limb("M-28-90Q-48-84-60-98", 18, jacket);
        canvas.Hand(-64, -104, skin);
        canvas.Neck(skin);
        canvas.Soft("M-7-84L-12-108L-40-116L-24-86L-8-60Z", Hex("35A2EC"), 5);
        canvas.Soft("M7-84L12-108L40-116L24-86L8-60Z", Hex("2F93DE"), 5);
        canvas.Head("man-singer-medium-dark", "M150 0H450V290H400Q398 379 325 379H285Q206 379 204 290H150Z", 304, 379);
        Microphone(canvas, 44, -84);
        canvas.Limb("M28-88Q44-64 46-74", 18, jacket);
        canvas.Hand(45, -78, skin);
    }

    static void Microphone(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -14);
        canvas.Soft("M-5-20H5L4 14H-4Z", Hex("D8CCEC"), 3);
        canvas.SoftOval(0, -27, 10, 10, Hex("5A4474"), 5);
        canvas.SoftBox(Around(0, -20, 20, 5), 2.5f, Hex("E4DAF4"), 2);
    }

    /// <summary>The bride.</summary>
    public static void Rosa(SKCanvas canvas)
    {
        SKColor gown = Hex("FFF6F8"), skin = Hex("B88272");
        canvas.GroundShadow(52);
        canvas.Soft("M0-184Q-38-176-44-100Q-48-40-58-6Q0 4 58-6Q48-40 44-100Q38-176 0-184Z", Hex("F4E4F4", 215), 8);
        canvas.Soft("M-18-76Q-44-50-50-10Q-38-2-25-6Q-12 2 0-3Q12 2 25-6Q38-2 50-10Q44-50 18-76Z", gown, 11);
        canvas.Soft("M-20-104Q-30-96-24-72Q0-64 24-72Q30-96 20-104Z", gown, 7);
        canvas.SoftBox(Around(0, -72, 42, 8), 4, Hex("FF9CC0"), 3);
        canvas.Neck(skin);
        canvas.Head("old-woman-medium", "M0 0H640V640H0Z", 320, 600, scale: 0.165f);
        canvas.Limb("M-25-92Q-38-76-14-62", 15, gown);
        canvas.Limb("M25-92Q38-76 14-62", 15, gown);
        Bouquet(canvas, 0, -62);
        canvas.Hand(-8, -56, skin);
        canvas.Hand(8, -56, skin);
    }

    static void Bouquet(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Soft("M-5 6H5L9 24H-9Z", Hex("62B06A"), 3);
        foreach (var (dx, dy) in ((int, int)[])[(-17, -4), (17, -4), (0, 3)]) canvas.SoftOval(dx, dy, 9, 6, Hex("62B06A"), 3);
        (int, int, string)[] roses =
        [
            (-9, -12, "FF7FA8"), (9, -12, "FF7FA8"), (0, -18, "FFB0C8"), (-12, -2, "E8426E"), (12, -2, "E8426E"), (0, -5, "FF9CBC"),
        ];
        foreach (var (dx, dy, color) in roses)
        {
            canvas.SoftOval(dx, dy, 8, 7.5f, Hex(color), 4);
            canvas.Disc(dx, dy, 2.6f, Hex(color).Darker(0.22f));
        }
    }
}
