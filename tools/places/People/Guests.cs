/*
 * Draws six people and the things they carry, round an origin at the feet with y growing
 * downwards. Each person is layered from back to front, roughly shadow, feet, clothes, head, arms,
 * and the order shifts wherever a sleeve or veil has to lie behind something. Many props are
 * painted by small methods that place themselves with At and draw round their own origin, so
 * moving one means changing its two coordinates, and those of the hand that holds it. The scopes
 * restore the canvas on leaving, so no move leaks into the next shape.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who is at home in one place or another.</summary>
static class Guests
{
    /// <summary>The baker. Try this one!</summary>
    public static void Hugo(SKCanvas canvas)
    {
        SKColor jacket = Hex("F6F0FA"), skin = Hex("FFD4B8"), hair = Hex("42283C");
        canvas.GroundShadow(52);
        canvas.Legs(18, -32, 29, Hex("6E6A9E"), Hex("4A3A60"));
        canvas.Soft("M-25-92Q-44-80-46-50Q-46-22 0-21Q46-22 46-50Q44-80 25-92Z", jacket, 11);
        foreach (var y in (int[])[-62, -48, -34]) foreach (var x in (int[])[-10, 10]) canvas.Disc(x, y, 3.4f, Hex("B49CCC"));
        canvas.Soft("M-28-90Q0-78 28-90L31-80Q0-66-31-80Z", Hex("F0406C"), 4);
        canvas.Soft("M0-76Q-18-72-15-56Q-4-58 0-70Q4-58 15-56Q18-72 0-76Z", Hex("F85A80"), 4);
        canvas.Limb("M35-76Q54-66 62-76", 20, jacket);
        using (canvas.AtHead(turn: -4))
        {
            canvas.Twice(() => canvas.Soft("M-40-34Q-54-14-47 4Q-39 0-37-12Z", hair, 4));
            canvas.Head(skin, new(Hex("94602E")) { Brows = hair, BrowWidth = 6.5f, BrowTilt = 14, Smile = 15, Laugh = 13, MouthY = 22 }, jaw: 5);
            canvas.Soft("M-45-10Q-46-36 0-38Q46-36 45-10Q34-24 16-24Q4-16-12-24Q-34-24-45-10Z", hair, 5);
            // The puffs come before the band, which covers their lower edges, and the largest
            // comes last, in the middle. Each is flattened to 0.85 of its width: 22 gives 18.7.
            foreach (var (x, y, size) in ((int, int, int)[])[(-32, -62, 19), (32, -62, 19), (0, -67, 22)])
                canvas.SoftOval(x, y, size, size * 0.85f, jacket, 8);
            canvas.Soft("M-40-58H40L42-28Q0-40-42-28Z", jacket, 6);
            // The foot of each pleat is spread by 1.04, so 20 moves out to 20.8 and the outer
            // pleats flare with the band, while the middle one, at 0, stays upright.
            foreach (var x in (int[])[-20, 0, 20]) canvas.Straight(x, -58, x * 1.04f, -44, 2.4f, Hex("C8B8DC"));
        }
        Spoon(canvas, 66, -78);
        canvas.Hand(66, -80, skin);
        canvas.Limb("M-35-76Q-56-62-58-72", 20, jacket);
        Cupcake(canvas, -62, -88);
        canvas.Hand(-61, -78, skin);
    }

    static void Cupcake(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -6, scale: 1.2f);
        canvas.Soft("M-11-10H11L8 6H-8Z", Hex("F2A860"), 4);
        canvas.Soft("M-14-10Q-16-20-7-20Q-6-30 2-30Q10-28 8-20Q16-19 14-10Q0-6-14-10Z", Hex("FF9CC4"), 5);
        canvas.Disc(1, -31, 4.4f, Hex("E8305C"));
    }

    /// <summary>
    /// The origin lies on the handle, which runs from 16 below it to 28 above, so the place passed
    /// in is about where the hand goes.
    /// </summary>
    static void Spoon(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: 10);
        canvas.Limb("M0 16V-28", 6, Hex("E09A62"));
        canvas.SoftOval(0, -38, 10, 13, Hex("E9A56C"), 5);
    }

    /// <summary>The smallest of all, and the calmest. There is always tea.</summary>
    public static void Hana(SKCanvas canvas)
    {
        SKColor kimono = Hex("30B4A0"), skin = Hex("FFD0B4"), hair = Hex("CFCADC");
        canvas.GroundShadow(42);
        foreach (var x in (int[])[-12, 13]) canvas.SoftOval(x, -4, 13, 6, Hex("F6EEF8"), 4);
        canvas.Soft("M-20-90Q-30-78-28-56L-38-8Q0 2 38-8L28-56Q30-78 20-90Z", kimono, 9);
        // The front panel laps over one side, a little lighter than the kimono so that its edge
        // shows.
        canvas.Soft("M-4-44Q14-26 16-4Q30-4 38-8L28-50Z", kimono.Mix(White, 0.14f), 5);
        foreach (var (x, y) in ((int, int)[])[(-24, -14), (-15, -27), (-4, -12), (27, -15), (21, -30)]) Blossom(canvas, x, y, 1.4f);
        canvas.SoftBox(new(-29, -60, 29, -40), 6, Hex("FF8CB4"), 5);
        canvas.Twice(() => canvas.Soft("M-20-92L4-62H-6L-26-86Z", Hex("FFF8EC"), 3));
        // She passes a head height of her own; the other people here take AtHead's default.
        using (canvas.AtHead(turn: 6, y: -118))
        {
            canvas.SoftOval(2, -56, 20, 17, hair, 7);
            canvas.Gloss("M-8-62Q-2-69 8-68", 5, 160);
            canvas.Head(skin, new(Hex("5A8A4A")) { EyeSize = 11, Brows = Hex("948AAE"), BrowTilt = 16, Smile = 9 });
            canvas.PartedHair(hair);
            canvas.Limb("M-16-66L26-46", 3.5f, Hex("D8504C")); // a hairpin
            Blossom(canvas, 27, -44, 2.5f);
        }
        // Sleeves, teapot, hands: in this order the pot lies over the sleeves and the hands over
        // the pot. The pot's body reaches 16 x 1.15 = 18.4 to either side, so hands at 17 fall
        // just within its edges.
        canvas.Twice(() => canvas.Soft("M-24-84Q-42-80-50-50Q-52-32-40-30Q-28-36-14-54L-16-66Z", kimono, 7));
        Teapot(canvas, 0, -51);
        canvas.Twice(() => canvas.Hand(-17, -48, skin));
    }

    static void Blossom(SKCanvas canvas, float x, float y, float scale)
    {
        using var place = canvas.At(x, y, scale: scale);
        // Steps of 72 give five petals, from 0 to 288; 360 is left out, as it would repeat the
        // first. The ring has a radius of 3, which a scale of 1.4 turns into 4.2. The centre is
        // painted after the loop, over the petals' inner edges.
        for (var turn = 0; turn < 360; turn += 72)
        {
            var petal = OnCircle(0, 0, 3, turn - 90);
            canvas.Disc(petal.X, petal.Y, 2.4f, Hex("FFE3EE"));
        }
        canvas.Disc(0, 0, 1.6f, Hex("FFC04C"));
    }

    static void Teapot(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, scale: 1.15f);
        canvas.Limb("M10-4Q22-8 24-17", 6, Hex("7E6BD6"));
        canvas.Limb("M-10-14Q0-32 10-14", 4, Hex("A8672C"));
        canvas.SoftOval(0, -3, 16, 13, Hex("8E7BE6"), 6);
        canvas.Disc(0, -17, 3.4f, GoldThread);
    }

    /// <summary>For you, my friend, a special price.</summary>
    public static void Leila(SKCanvas canvas)
    {
        SKColor shawl = Hex("8A5CE0"), dress = Hex("F04C80"), skin = Hex("DEA074");
        canvas.GroundShadow(46);
        foreach (var x in (int[])[-14, 16]) canvas.SoftOval(x, -5, 14, 7, Hex("F2A93C"), 4);
        canvas.Soft("M-22-88Q-30-60-46-10Q-22-1 0-3Q22-1 46-10Q30-60 22-88Z", dress, 10);
        using (var hem = Svg("M-42-20Q-22-11 0-12Q22-11 42-20")) canvas.ShapeLine(hem, 5.5f, GoldThread);
        canvas.Limb("M-24-70Q-44-62-40-52Q-37-45-25-45", 20, dress);
        canvas.Limb("M24-74Q42-56 54-66", 17, dress);
        canvas.Soft("M-30-92Q-46-78-40-60Q-14-40 20-54Q42-64 40-78Q36-92 24-96Z", shawl, 9);
        canvas.Gloss("M-30-66Q-10-54 14-62", 5, 80);
        using (canvas.AtHead(turn: 5))
        {
            canvas.Soft("M-54 2Q-60-56 0-60Q60-56 54 2Q52 38 26 47Q0 54-26 47Q-52 38-54 2Z", shawl, 12);
            // The scopes must nest in this order: the opening is read in the scaled space, and
            // Inside then holds the face within it, so the hood makes a frame. They unwind in
            // reverse, and the limit is gone before the gold is laid on the hood.
            using (canvas.At(0, 1, scale: 0.9f))
            using (var opening = Svg("M-45 4Q-46-38 0-42Q46-38 45 4Q40 42 0 44Q-40 42-45 4Z"))
            using (canvas.Inside(opening))
            {
                canvas.Head(skin, new(Hex("3C9C6C")) { EyeSize = 13, Brows = Hex("4A2438"), BrowTilt = 2, Smile = 12, Smirk = -10, HasLashes = true });
                // The line runs along the edge of the opening, so about half its width, 3.5 of 7,
                // falls inside and shows as a soft shadow on the face; Inside cuts off the rest.
                canvas.ShapeLine(opening, 7, Hex("3B1450", 130), blur: 3);
            }
            canvas.Gloss("M-46-14Q-42-46-14-53", 7);
            canvas.Twice(() => canvas.Disc(-13, -41, 3.4f, GoldThread));
            canvas.SoftOval(0, -39, 5.5f, 7, Hex("FFC23C"), 3);
        }
        Lamp(canvas, 60, -76);
        canvas.Hand(58, -66, skin);
    }

    public static void Lamp(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -6);
        canvas.Limb("M-12-4Q-24-12-20 2Q-16 6-10 2", 4, Hex("F2B13C"));
        canvas.Soft("M-16-8Q0-14 12-6Q17-5 21-14Q25-2 12 4L6 8H-6Q-16 4-16-8Z", Hex("FFC74E"), 5);
        canvas.Disc(-1, -14, 3.4f, Hex("FFC74E"));
        // The flame sits 6 above the tip of the spout, which the path puts at (21, -14).
        canvas.Glow(21, -20, 13, Hex("FFF0A8", 240));
    }

    /// <summary>The vet, who has never said no to a kitten.</summary>
    public static void Ines(SKCanvas canvas)
    {
        SKColor coat = Hex("FAF6FF"), skin = Hex("DA986E"), hair = Hex("7A4638"), blouse = Hex("7C68D8");
        canvas.GroundShadow(44);
        canvas.Legs(13, -34, 22, blouse, Hex("FF8FB4"));
        canvas.Soft("M-21-92Q-34-82-34-54L-39-20Q0-10 39-20L34-54Q34-82 21-92Z", coat, 9);
        canvas.Soft("M-12-90H12L2-60V-16H-2V-60Z", blouse, 3);
        // Two M commands make two separate strokes, one each side of the neck; the disc that
        // follows hides the end of the left one at (-12, -60).
        using (var tube = Svg("M-18-88Q-22-70-12-60M18-88Q22-76 16-68")) canvas.ShapeLine(tube, 4.5f, Hex("4A3C88"));
        canvas.SoftOval(-11, -56, 7, 7, Hex("36B4FF"), 3);
        canvas.Limb("M-27-78Q-46-64-45-50", 17, coat);
        Bag(canvas, -50, -22);
        canvas.Hand(-47, -43, skin);
        using (canvas.AtHead(turn: 7))
        {
            canvas.SoftOval(6, -50, 18, 13, hair, 6);
            canvas.Bob(hair);
            canvas.Head(skin, new(Hex("9A5A28")) { Brows = hair.Darker(0.3f), BrowTilt = 14, Smile = 11, Gaze = new(0.1f, 0.12f), HasLashes = true });
            canvas.PartedHair(hair);
        }
        canvas.Limb("M28-78Q46-62 40-48", 17, coat);
        Kitten(canvas, 16, -58);
        // The second half of the arm takes up at (40, -48), where the first ended, and comes after
        // the kitten so that it passes in front. Move that joint in both paths or the sleeve
        // breaks.
        canvas.Limb("M40-48Q32-39 16-40", 16, coat);
        canvas.Hand(8, -42, skin);
    }

    static void Bag(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Limb("M-9-14Q-8-24 0-24Q8-24 9-14", 4, Hex("8A3A4A"));
        canvas.SoftBox(Around(0, 0, 42, 32), 9, Hex("F0506E"), 6);
        canvas.Oval(0, 4, 6, 5, White);
        foreach (var (dx, dy) in ((float, float)[])[(-7, -3), (-2.5f, -7), (2.5f, -7), (7, -3)]) canvas.Disc(dx, dy, 2.5f, White);
    }

    static void Kitten(SKCanvas canvas, float x, float y)
    {
        var coat = Hex("FFAA4C");
        using var place = canvas.At(x, y, turn: -6, scale: 1.3f);
        canvas.Limb("M14 4Q24 2 21-9", 5, coat);
        canvas.SoftOval(6, 8, 13, 9, coat, 5);
        canvas.Soft("M-15-7L-14-22L-4-16H4L14-22L15-7Q13 8 0 8Q-13 8-15-7Z", coat, 5);
        // The figures for Features suit a full-sized head, so the face is drawn at 0.36 within the
        // kitten's 1.3, about 0.47 in all; an EyeSize of 13 comes out near 6. The two scopes close
        // in reverse order, face first.
        using var face = canvas.At(0, -6, scale: 0.36f);
        canvas.Features(new(Hex("4CA85C")) { EyeSize = 13, BrowWidth = 0, Smile = 8, MouthY = 20 });
        canvas.Oval(0, 13, 5, 4, Hex("E8506E"));
    }

    /// <summary>Good evening, everybody!</summary>
    public static void Ravi(SKCanvas canvas)
    {
        SKColor jacket = Hex("7450C8"), skin = Hex("B07248"), hair = Hex("38223C"), silk = Hex("30A8F8");
        canvas.GroundShadow(48);
        canvas.Twice(() =>
        {
            // Shoes come before trousers, so that the legs, widening from 26 at the waist to 32 at
            // the hem, fall over them.
            canvas.SoftBox(Around(-21, -5, 32, 10), 4, silk, 4);
            canvas.Soft("M-2-44H-28L-38-8Q-20-4-6-8Z", jacket, 7);
        });
        canvas.Soft("M-22-90Q-30-80-30-42Q0-34 30-42Q30-80 22-90Z", Hex("FFE4F4"), 7);
        canvas.Twice(() => canvas.Soft("M-22-90Q-37-82-36-38Q-24-34-13-36L-8-90Z", jacket, 7));
        canvas.SoftBox(Around(0, -41, 30, 9), 3, GoldThread, 3);
        canvas.Limb("M-27-78Q-54-70-62-104", 18, jacket);
        // Finger and hand share one scope so that they tilt together, and the hand comes second to
        // cover the finger's root.
        using (canvas.At(-64, -112, turn: -12))
        {
            canvas.Limb("M3-4L6-18", 6, skin); // up there!
            canvas.Hand(0, 0, skin);
        }
        canvas.Twice(() => canvas.Soft("M-4-60L-12-92L-44-96L-28-74L-8-50Z", silk, 5));
        using (canvas.AtHead(turn: -7))
        {
            canvas.Twice(() => canvas.Soft("M-38-36Q-54-14-47 6Q-39 0-37-12Z", hair, 4));
            Face face = new(Hex("A4581E")) { Brows = hair, BrowWidth = 5.5f, BrowTilt = -4, Smile = 13, Laugh = 13, Smirk = -7, IsWinking = true };
            // The painted bolt goes to Head as a callback, so Head settles when it is laid on;
            // drawn after this call, it would lie on top of the whole face.
            canvas.Head(skin, face, jaw: 4, makeUp: () => canvas.Soft("M-14-44L-41 4L-28 3L-35 36L-4-7L-13-6L4-44Z", Hex("FF3C84"), 2));
            canvas.Soft("M-47-4Q-58-36-40-50Q-34-66-10-62Q8-76 30-64Q52-60 50-36Q52-18 47-4Q44-18 34-24Q20-18 6-28Q-14-14-34-24Q-44-18-47-4Z", hair, 9);
            canvas.Soft("M-48-26Q-54-60-22-64Q20-76 44-58Q56-46 46-34Q34-46 10-38Q-20-26-48-26Z", hair, 8);
            canvas.Gloss("M-40-42Q-34-54-16-56Q14-64 34-52M-24-36Q0-44 16-46", 5, 90);
        }
        Microphone(canvas, 54, -70);
        canvas.Limb("M28-78Q50-46 56-58", 18, jacket);
        canvas.Hand(56, -63, skin);
    }

    static void Microphone(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -20, scale: 1.1f);
        canvas.Soft("M-5-20H5L4 14H-4Z", Hex("E4DAF4"), 3);
        canvas.SoftOval(0, -27, 10, 10, Hex("5A4474"), 5);
        canvas.SoftBox(Around(0, -20, 20, 5), 2.5f, Hex("FFD77A"), 2);
    }

    /// <summary>The bride, and high time too.</summary>
    public static void Rosa(SKCanvas canvas)
    {
        SKColor gown = Hex("FFF8FA"), skin = Hex("D08E64"), hair = Hex("D2CDDE");
        canvas.GroundShadow(56);
        // The veil hangs from -182 to -8 and comes before gown and head, as they stand in front of
        // it.
        canvas.Soft("M0-182Q-50-176-54-110Q-54-44-64-8Q0 4 64-8Q54-44 54-110Q50-176 0-182Z", Hex("F4E0F6"), 8);
        canvas.Soft("M-18-66Q-46-42-54-10Q-41-1-27-6Q-13-1 0-4Q13-1 27-6Q41-1 54-10Q46-42 18-66Z", gown, 11);
        canvas.Soft("M-20-90Q-30-82-25-60Q0-52 25-60Q30-82 20-90Z", gown, 7);
        canvas.SoftBox(Around(0, -60, 44, 9), 4, Hex("FF8CB8"), 3);
        using (canvas.AtHead(turn: -5))
        {
            canvas.SoftOval(0, -57, 20, 16, hair, 7);
            canvas.Head(skin, new(Hex("8A5030")) { Brows = Hex("948AAE"), BrowTilt = 15, Smile = 11, HasLashes = true });
            canvas.PartedHair(hair);
            // Listed from the outside inwards, so the largest rose, 11, comes last and overlaps
            // its neighbours.
            foreach (var (x, y, size) in ((int, int, int)[])[(-30, -43, 8), (30, -43, 8), (-16, -50, 9), (16, -50, 9), (0, -53, 11)])
                Rose(canvas, x, y, size, Hex("FF7FA8"));
        }
        canvas.Twice(() => canvas.Limb("M-25-78Q-44-62-16-50", 15, gown));
        Bouquet(canvas, 0, -50);
        canvas.Twice(() => canvas.Hand(-9, -42, skin));
    }

    /// <summary>
    /// Everything is worked out from size, so a rose keeps its proportions: 11 gives a height of
    /// 10.34, a last SoftOval figure of 5.5 and a darker centre of 3.52.
    /// </summary>
    static void Rose(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        canvas.SoftOval(x, y, size, size * 0.94f, color, size / 2);
        canvas.Disc(x, y, size * 0.32f, color.Darker(0.22f));
    }

    static void Bouquet(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, scale: 1.1f);
        canvas.Soft("M-5 6H5L9 24H-9Z", Hex("62B06A"), 3);
        foreach (var (dx, dy) in ((int, int)[])[(-17, -4), (17, -4), (0, 3)]) canvas.SoftOval(dx, dy, 9, 6, Hex("62B06A"), 3);
        // The roses are laid from the back forwards: the upper pair, the top one, the lower pair,
        // then the middle one, which overlaps those around it.
        foreach (var side in (int[])[-1, 1]) Rose(canvas, side * 9, -12, 8, Hex("FF7FA8"));
        Rose(canvas, 0, -18, 8, Hex("FFB0C8"));
        foreach (var side in (int[])[-1, 1]) Rose(canvas, side * 12, -2, 8, Hex("E8426E"));
        Rose(canvas, 0, -5, 8, Hex("FF9CBC"));
    }
}
