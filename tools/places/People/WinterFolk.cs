/*
 * Paints six full figures for winter scenes, and a Santa's head that can also be drawn alone. A
 * figure is built from back to front: sack, wings or flying snow, then legs, clothes and head, and
 * last the arms and hands that reach in front. Some heads therefore sit in a block that ends
 * before the arms are drawn, while others keep their scope to the end of the method. Skier and
 * Snowboarder also tilt the whole canvas first, so their later coordinates are relative to that
 * slope or jump.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Whom the snow brings, for the album of snowy days.</summary>
static class WinterFolk
{
    /// <summary>
    /// These colours are shared across the figures: Snow is fur, beard, icing, wings and powder
    /// alike, and Holly is both gloves and an elf's tunic. A change for one figure shows in the
    /// others.
    /// </summary>
    static readonly SKColor Snow = Hex("FFF8F6"), Coal = Hex("43304E"), Holly = Hex("38B070"), Berry = Hex("F0405C"), Wood = Hex("D08A58");

    /// <summary>The list is checked, the sack is full, and somebody has already waved.</summary>
    public static void Santa(SKCanvas canvas)
    {
        // The sack comes first, as it hangs behind the coat. The hand that grips its neck at (55,
        // -96) is drawn after it.
        canvas.Soft("M44-98Q34-58 40-24Q70-8 92-34Q102-74 68-98L76-114L58-106L44-114Z", Wood, 12);
        canvas.Limb("M46-96Q58-90 68-96", 5, GoldThread);
        canvas.Legs(20, -30, 30, Berry, Coal);
        canvas.Soft("M-27-92Q-52-78-55-44Q-52-16 0-15Q52-16 55-44Q52-78 27-92Z", Berry, 12);
        canvas.Limb("M-46-21Q0-8 46-21", 13, Snow);
        canvas.Soft("M-55-50Q0-36 55-50V-38Q0-24-55-38Z", Coal, 4);
        canvas.SoftBox(Around(0, -37, 25, 19), 5, GoldThread);
        // Not a hole but a small box in the belt's colour, 11 by 7 on a buckle of 25 by 19. If the
        // belt changes colour, this has to follow.
        canvas.SoftBox(Around(0, -37, 11, 7), 2, Coal, 2);
        canvas.Limb("M39-76Q62-68 55-88", 21, Berry);
        canvas.Hand(55, -96, Holly);
        canvas.Limb("M-39-76Q-62-72-68-94", 21, Berry);
        // The cuff lies across the end of the sleeve at (-68, -94) and covers the gap to the
        // raised glove.
        canvas.Limb("M-76-94L-61-98", 11, Snow);
        canvas.SoftOval(-71, -108, 11, 11, Holly, 4);
        using var head = canvas.AtHead(turn: -4);
        canvas.SantasHead();
    }

    /// <summary>On a tile there is no room for the sack.</summary>
    public static void SantasHead(this SKCanvas canvas)
    {
        // Draws around the current origin and neither moves it nor throws a shadow; Santa calls
        // AtHead first for both. Smile is zero because the beard covers the lower face, and an
        // open mouth is painted over it.
        canvas.Head(Hex("FFD0B0"), new(Hex("3E8CE0")) { Brows = Snow, BrowWidth = 8, BrowTilt = 14, Smile = 0 }, jaw: 5);
        canvas.Soft("M-50 0Q-38 16-20 19Q0 14 20 19Q38 16 50 0Q60 40 32 58Q14 70 0 74Q-14 70-32 58Q-60 40-50 0Z", Snow, 11);
        canvas.Oval(0, 31, 9, 7, Hex("7C1A3C"));
        // The tongue ends where the mouth does: 35 + 3 and 31 + 7 both give 38. Move one and the
        // other must go along.
        canvas.Oval(0, 35, 6, 3, Hex("FF7C8C"));
        canvas.Twice(() => canvas.Soft("M2 20Q-18 12-38 24Q-34 36-18 33Q-4 31 2 25Z", Snow, 5));
        canvas.SoftOval(0, 18, 7.5f, 6, Hex("FF9A8C"), 3);
        canvas.Soft("M-43-28Q-42-80 4-82Q50-80 66-40Q60-30 50-38Q46-46 38-36Q0-50-43-28Z", Berry, 11);
        canvas.Gloss("M-30-46Q-24-64-4-69", 7);
        // The fur hides the hat's lower edge, so it has to follow the hat and its gloss.
        canvas.Limb("M-45-24Q0-46 45-24", 18, Snow);
        canvas.SoftOval(62, -30, 12, 12, Snow, 5);
    }

    /// <summary>Nobody leaves the workshop without a biscuit.</summary>
    public static void MrsClaus(SKCanvas canvas)
    {
        SKColor skin = Hex("B87850"), hair = Hex("E4DFEE");
        foreach (var x in (int[])[-15, 16]) canvas.SoftOval(x, -5, 14, 7, Coal, 4);
        canvas.Soft("M-23-90Q-38-66-54-12Q-26-1 0-3Q26-1 54-12Q38-66 23-90Z", Berry, 11);
        canvas.Limb("M-49-13Q0 2 49-13", 11, Snow);
        canvas.Soft("M-17-76H17L20-58Q32-38 34-20Q0-10-34-20Q-32-38-20-58Z", Snow, 6);
        canvas.Soft("M-27-62Q0-54 27-62V-53Q0-44-27-53Z", Holly, 3);
        // The head sits 4 lower than AtHead's default. The block ends before the arms and the
        // tray, which are measured from the ground and lie in front.
        using (canvas.AtHead(turn: 5, y: -120))
        {
            foreach (var (x, y, size) in ((int, int, int)[])[(44, -8, 15), (49, 9, 13)])
                canvas.Twice(() => canvas.SoftOval(x, y, size, size, hair, 6));
            canvas.Head(skin, new(Hex("7A4A24")) { Brows = Hex("CFC8DC"), BrowTilt = 15, Smile = 12, Laugh = 8, HasLashes = true });
            canvas.Soft("M-48-2Q-48-40 0-44Q48-40 48-2Q40-22 20-27Q-6-12-30-22Q-44-16-48-2Z", hair, 6);
            foreach (var x in (int[])[-20, 20]) canvas.OvalLine(x, 4, 17, 17, 3.2f, GoldThread);
            canvas.Straight(-4, 2, 4, 2, 3.2f, GoldThread);
            canvas.Soft("M-42-34Q-56-76 0-82Q56-76 42-34Q0-50-42-34Z", Snow, 11);
            // The frill droops to the sides with the square of i: the middle puff lies at (0,
            // -37), the outermost at (±46, -22.6). The ribbon comes afterwards and lies over the
            // puffs.
            for (var i = -4; i <= 4; i++) canvas.SoftOval(i * 11.5f, -37 + i * i * 0.9f, 9, 9, Snow, 4);
            canvas.Limb("M-40-44Q0-62 40-44", 6, Berry);
            canvas.Twice(() => canvas.Soft("M0-52Q-12-68-28-58Q-18-46 0-50Z", Holly, 4));
            foreach (var (x, y) in ((int, int)[])[(-4, -55), (5, -54), (0, -48)]) canvas.SoftOval(x, y, 4.5f, 4.5f, Berry, 2);
        }
        canvas.Twice(() => canvas.Limb("M-27-76Q-52-62-32-46", 18, Berry));
        canvas.SoftOval(0, -45, 40, 9, Hex("8EC8F8"), 4);
        // Tray, biscuits, hands: each covers part of the one before, so the hands hold the tray's
        // rim. The middle biscuit is listed last to lie on top of its neighbours.
        foreach (var x in (int[])[-21, 21, 0]) Biscuit(canvas, x, -56);
        canvas.Twice(() => canvas.Hand(-34, -44, skin));
    }

    /// <summary>
    /// The turn comes from the place: x = -21 tilts it by -10.5, x = 21 by 10.5, and x = 0 leaves
    /// it straight. Both stars are drawn around (0, 0) because At has already moved the origin, and
    /// the icing shares the biscuit's tilt.
    /// </summary>
    static void Biscuit(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: x / 2);
        using (var star = Star(0, 0, 15, 0.55f))
        using (var biscuit = star.WithRoundCorners(2)) canvas.Soft(biscuit, Hex("E89C50"), 5);
        using (var icing = Star(0, 0, 8, 0.55f)) canvas.RoundedShape(icing, 2, Snow);
    }

    /// <summary>The last present is always the one that rattles.</summary>
    public static void Elf(SKCanvas canvas)
    {
        SKColor skin = Hex("FFD2B0"), hair = Hex("E8803C"), tunic = Holly;
        foreach (var side in (int[])[-1, 1])
        {
            // The same line serves the white stocking and its rings, so they cannot drift apart.
            // It is 26 long; stripes and gaps of 6 put red at -38 to -32, -26 to -20 and -14 to
            // -12, with the white showing between. The y values must keep their minus sign, since
            // it is what parts them from x.
            var way = $"M{side * 13}-38V-12";
            canvas.Limb(way, 18, Snow);
            canvas.Rings(way, 18, Berry, 6, 6);
            using var shoe = canvas.At(side * 14, 0);
            // The shoe is drawn once, pointing right. For side = -1 the scale flips it, so the
            // toes point apart and the bells land at x = -41 and 41. The scope from the line above
            // undoes the flip before the next pass.
            canvas.Scale(side, 1);
            canvas.Soft("M-11-15H9Q12-8 22-9Q30-11 27-20Q38-14 33-4Q28 1 14 1H-7Q-14-4-11-15Z", tunic.Darker(0.15f), 4);
            canvas.SoftOval(27, -21, 5, 5, GoldThread, 2);
        }
        canvas.Soft("M-20-90Q-32-74-33-46L-42-37L-29-34L-21-24L-10-34L0-22L10-34L21-24L29-34L42-37L33-46Q32-74 20-90Z", tunic, 9);
        canvas.Soft("M-32-60Q0-50 32-60V-50Q0-40-32-50Z", Hex("8A5040"), 3);
        canvas.SoftBox(Around(0, -50, 17, 14), 4, GoldThread, 3);
        canvas.Limb("M-26-76Q-54-66-44-52", 16, tunic);
        canvas.Hand(-36, -48, skin);
        canvas.Limb("M26-76Q52-74 62-96", 16, tunic);
        // The present is packed around its own middle and tilted as a whole. The lid follows the
        // ribbon and covers its upper part, and the bow sits on the lid. The block must close
        // before the hand, which overlaps the box from below.
        using (canvas.At(68, -124, turn: 12))
        {
            canvas.SoftBox(Around(0, 0, 42, 36), 5, Hex("4AA8F4"), 6);
            canvas.SoftBox(Around(0, 0, 9, 36), 2, GoldThread, 2);
            canvas.SoftBox(Around(0, -15, 47, 11), 4, Hex("74C2FA"), 3);
            canvas.Twice(() => canvas.SoftOval(-8, -25, 9, 6, GoldThread, 3));
        }
        canvas.Hand(63, -101, skin);
        canvas.Twice(() => canvas.Soft("M0-92L-30-88L-34-70L-20-76L-12-62L0-72Z", Berry, 4));
        using var head = canvas.AtHead(turn: -6);
        // The ears precede the face, which covers their roots; the inner ear is half transparent
        // and takes on some of the skin's colour.
        canvas.Twice(() =>
        {
            canvas.Soft("M-38-8Q-58-26-78-20Q-70 12-40 18Z", skin, 6);
            canvas.Soft("M-46-2Q-58-12-68-12Q-62 4-46 10Z", Hex("F08C7C", 150), 3);
        });
        canvas.Head(skin, new(Hex("48A868")) { Brows = hair.Darker(0.2f), BrowWidth = 5, Smile = 14, Laugh = 12, Smirk = 5 });
        foreach (var (x, y) in ((int, int)[])[(-29, 17), (-22, 21), (-34, 23), (29, 17), (22, 21), (34, 23)]) canvas.Disc(x, y, 1.8f, Hex("D87848"));
        canvas.Soft("M-48 0Q-52-40 0-44Q52-40 48 0Q42-10 38-20L24-12L14-24L-2-12L-14-24L-28-12L-38-20Q-42-10-48 0Z", hair, 5);
        canvas.Soft("M-43-28Q-34-74-2-88Q-18-104-46-98Q-20-122 12-100Q38-74 43-28Q0-50-43-28Z", tunic, 10);
        canvas.Gloss("M-26-46Q-18-64-2-72", 6);
        canvas.Limb("M-44-25Q0-46 44-25", 14, Berry);
        canvas.SoftOval(-35, -98, 9, 9, GoldThread, 4);
    }

    /// <summary>The youngest of the choir. She plays by ear, and everybody listens.</summary>
    public static void Angel(SKCanvas canvas)
    {
        SKColor skin = Hex("9A6040"), hair = Hex("4A2A38"), gown = Hex("FFF6E6");
        canvas.Twice(() =>
        {
            canvas.Soft("M-14-58Q-38-108-90-112Q-102-98-88-88Q-98-76-80-68Q-84-54-64-52Q-40-40-14-50Z", Snow, 10);
            canvas.Gloss("M-28-66Q-52-80-78-90M-30-58Q-50-62-68-68", 4, 170);
        });
        canvas.Soft("M-20-88Q-34-66-42-16Q0 0 42-16Q34-66 20-88Z", gown, 10);
        using (var hem = Svg("M-38-24Q0-10 38-24")) canvas.ShapeLine(hem, 5, GoldThread);
        // Each puff is wider than it is high: size 22 gives half sizes of 26.4 and 18.7. They are
        // listed from the outside in, so the middle one lies on top, and together they hide the
        // gown's lower edge.
        foreach (var (x, y, size) in ((int, int, int)[])[(-52, -9, 18), (52, -9, 18), (-28, -15, 20), (28, -15, 20), (0, -12, 22)])
            canvas.SoftOval(x, y, size * 1.2f, size * 0.85f, Hex("E6F2FF"), 8);
        using (canvas.AtHead(turn: 6, y: -120))
        {
            // These curls frame the head from behind; the five after Head form the fringe. Swap
            // the two groups and the face disappears under the outer curls or loses its fringe.
            foreach (var (x, y) in ((int, int)[])[(-48, 4), (-50, -16), (-40, -35), (48, 4), (50, -16), (40, -35), (-22, -47), (22, -47), (0, -51)])
                canvas.SoftOval(x, y, 15, 14, hair, 6);
            canvas.Head(skin, new(Hex("B8642C"))
            {
                EyeSize = 13, Brows = hair, BrowWidth = 3.5f, BrowTilt = 16, Smile = 9, Laugh = 8, HasLashes = true,
            });
            foreach (var (x, y) in ((int, int)[])[(-35, -29), (35, -29), (-18, -36), (18, -36), (0, -32)]) canvas.SoftOval(x, y, 13, 11, hair, 6);
            // Two rings make one thick halo. The dark one is 11 wide, the bright one 7 wide and
            // one unit higher, so the dark rim shows 1 unit above and 3 below.
            canvas.OvalLine(0, -74, 33, 9, 11, Hex("E89A30"));
            canvas.OvalLine(0, -75, 33, 9, 7, Hex("FFE27A"));
        }
        canvas.Limb("M24-74Q44-62 28-46", 15, gown);
        // The lyre is drawn between the arms: the right arm passes behind it and its hand in
        // front, while the whole left arm lies over it.
        Lyre(canvas, 6, -46);
        canvas.Hand(23, -44, skin);
        canvas.Limb("M-24-74Q-42-58-22-48", 15, gown);
        canvas.Hand(-14, -48, skin);
    }

    /// <summary>
    /// Strings come first, so that the crossbar at -14 lies over their upper ends. Turn and scale
    /// end with the method, and the hands drawn after it are again in the angel's own coordinates.
    /// </summary>
    static void Lyre(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: 8, scale: 1.1f);
        foreach (var chord in (int[])[-6, 0, 6]) canvas.Straight(chord, -14, chord, 12, 2, Hex("E89A30"));
        canvas.Twice(() => canvas.Limb("M-3 15Q-20 10-13-6Q-9-18-20-22", 6, Hex("FFC23C")));
        canvas.Limb("M-13-14H13", 5, Hex("FFC23C"));
        canvas.SoftOval(0, 16, 9, 5, Hex("FFC23C"), 3);
    }

    /// <summary>She has seen the gate. The gate has not seen her.</summary>
    public static void Skier(SKCanvas canvas)
    {
        SKColor suit = Hex("F0508C"), skin = Hex("F0B48C"), hair = Hex("6A3A34"), trim = Hex("5AD0F0");
        foreach (var (x, y, size) in ((int, int, int)[])[(-88, -2, 12), (-74, -14, 9), (-70, 2, 13), (-94, -20, 6)])
            canvas.SoftOval(x, y, size, size, Snow, 5);
        // Tilts everything below, to the end of the method; the snow above stays level. The head's
        // turn of -3 adds to the 7, which leaves it at 4.
        using var slope = canvas.At(0, -8, turn: 7);
        // The far ski and far leg go first, the near ones over them, and the near ski runs across
        // the boots. The far pole precedes the jacket and passes behind it; the near one waits
        // until the end.
        canvas.Limb("M-56-14H74Q88-16 92-30", 8, Hex("FFC23C"));
        canvas.Limb("M16-48Q36-38 24-18", 23, Hex("4A4494"));
        canvas.Limb("M-12-48Q10-36-4-8", 24, Hex("564EA8"));
        canvas.SoftBox(new(12, -24, 42, -9), 6, trim, 4);
        canvas.SoftBox(new(-18, -14, 14, 2), 6, trim, 4);
        canvas.Limb("M-70 5H62Q78 3 82-13", 8, Hex("FFC23C"));
        canvas.Straight(50, -56, -14, -20, 4, Coal);
        canvas.Soft("M-22-92Q-38-76-36-50Q-20-32 8-34Q34-36 38-56Q40-78 22-92Z", suit, 10);
        canvas.Soft("M-37-66Q0-52 38-68V-58Q0-42-37-56Z", Snow, 3);
        canvas.Limb("M28-76Q54-70 56-56", 17, suit);
        canvas.Hand(58, -52, trim);
        using (canvas.AtHead(turn: -3))
        {
            canvas.Limb("M-36 22Q-58 26-66 12Q-72 4-84 8", 16, hair);
            canvas.SoftOval(-72, 6, 6, 9, trim, 3);
            canvas.Head(skin, new(Hex("3E8CE0"))
            {
                Brows = hair, BrowTilt = -8, Smile = 13, Laugh = 10, Smirk = -5, Gaze = new(0.18f, 0.06f), HasLashes = true,
            });
            canvas.Soft("M-48 0Q-50-38 0-42Q50-38 48 0Q42-14 30-20Q4-10-18-24Q-40-14-48 0Z", hair, 5);
            canvas.Soft("M-45-22Q-48-74 0-76Q48-74 45-22Q0-40-45-22Z", Snow, 10);
            // A diamond 20 wide and 24 high: for x = -28 it runs from (-38, -44) over (-28, -58)
            // to (-18, -44) and down to (-28, -34).
            foreach (var x in (int[])[-28, 0, 28]) canvas.Soft($"M{x - 10}-44L{x}-58L{x + 10}-44L{x}-34Z", suit, 3);
            canvas.SoftOval(0, -82, 14, 13, trim, 6);
            canvas.Limb("M-45-22Q0-42 45-22", 9, Coal);
            canvas.Soft("M-32-38Q0-52 32-38Q36-22 26-18Q12-22 0-26Q-12-22-26-18Q-36-22-32-38Z", Hex("FFB03C"), 6);
            canvas.Gloss("M-22-34Q-10-40 0-41", 5, 190);
        }
        // The scarf waits until the head's block is closed, because it is measured from the ground
        // and lies over the chin.
        canvas.Limb("M-24-92Q0-74 24-92", 13, Hex("FFC23C"));
        canvas.Straight(-50, -52, -92, -22, 4, Coal);
        canvas.Limb("M-28-76Q-54-72-50-56", 17, suit);
        canvas.Hand(-49, -51, trim);
    }

    /// <summary>What goes up must look good.</summary>
    public static void Snowboarder(SKCanvas canvas)
    {
        SKColor jacket = Hex("FF9A34"), trousers = Hex("3E7CE0"), skin = Hex("8E5A3C"), hair = Hex("38223C"), helmet = Hex("2FC4A8");
        foreach (var (x, y, size) in ((int, int, int)[])[(-58, -2, 10), (-40, 2, 13), (-18, 1, 9), (-74, 2, 7)])
            canvas.SoftOval(x, y, size, size * 0.8f, Snow, 4);
        // Lifts rider and board by 24 and tilts them by -11, while the snow drawn before stays on
        // the ground. The head turns back by 8 and so ends at -3.
        using var jump = canvas.At(0, -24, turn: -11);
        canvas.Soft("M-88-18Q-84-2-64-1H64Q84-2 88-18Q98 8 66 13H-66Q-98 8-88-18Z", Hex("8A54E8"), 6);
        canvas.Limb("M-60 6H-30M30 6H60", 4, Hex("FFDC5C"));
        canvas.Twice(() =>
        {
            canvas.Limb("M-12-42Q-38-36-30-14", 25, trousers);
            // The boots follow the board and the legs: they stand on the one and cover the ends of
            // the other.
            canvas.SoftBox(new(-47, -16, -16, 2), 7, Coal, 5);
        });
        canvas.Soft("M-24-92Q-42-78-42-44Q-20-30 0-32Q20-30 42-44Q42-78 24-92Z", jacket, 11);
        canvas.Soft("M-42-60Q0-48 42-60L43-46Q0-33-43-46Z", Hex("FFE26A"), 4);
        canvas.Straight(0, -88, 0, -34, 3, Coal);
        canvas.Limb("M32-76Q58-70 74-92", 20, jacket);
        canvas.SoftOval(79, -100, 11, 10, helmet, 4);
        canvas.Limb("M-32-76Q-64-66-60-32", 20, jacket);
        canvas.SoftOval(-60, -20, 11, 10, helmet, 4);
        using var head = canvas.AtHead(turn: 8);
        canvas.Twice(() => { foreach (var y in (int[])[6, 20, 33]) canvas.SoftOval(-47, y, 9, 9, hair, 4); });
        canvas.Head(skin, new(Hex("A4581E")) { Brows = hair, BrowWidth = 5.5f, Smile = 15, Laugh = 13, Smirk = -5, IsWinking = true });
        canvas.Soft("M-50-10Q-56-72 0-74Q56-72 50-10Q46-24 36-28Q0-40-36-28Q-46-24-50-10Z", helmet, 11);
        canvas.Twice(() => canvas.Soft("M-52-22Q-60-2-50 16Q-40 14-40-4L-42-24Z", helmet.Darker(0.12f), 5));
        // The strap comes before the goggles, which cover its middle and leave only the ends to be
        // seen on the helmet.
        canvas.Limb("M-50-34Q0-54 50-34", 9, Coal);
        canvas.Soft("M-36-50Q0-62 36-50Q40-30 28-26Q10-30 0-34Q-10-30-28-26Q-40-30-36-50Z", Hex("FF5C9C"), 7);
        canvas.Gloss("M-26-44Q-12-50 2-51", 6, 190);
        canvas.Gloss("M-22-64Q-8-69 8-68", 5);
    }
}
