/*
 * Paints six storybook figures, each on the canvas it is handed, with the ground near y = 0 and
 * heights negative. Later strokes cover earlier ones, so the order of statements is the order of
 * depth: what lies behind comes first, then body and clothes, then the head with its hair and hat.
 * AtHead throws the chin's shadow on what is already painted and then moves the origin to the
 * middle of the head, so it has to follow the body. The scopes that At and AtHead return give the
 * former coordinates back when they are disposed. Between calls only three fixed colours are
 * shared.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Whom one meets in books, old ones and new ones.</summary>
static class Storybook
{
    static readonly SKColor Cream = Hex("FFF8EE"), Red = Hex("F0406C"), Gold = Hex("FFC23C");

    /// <summary>She began the evening as a needle, and will stay until the last waltz.</summary>
    public static void Princess(SKCanvas canvas)
    {
        SKColor gown = Hex("FF7EB6"), skin = Hex("FFD0AE"), hair = Hex("C4682C");
        canvas.Soft("M-40-150Q-66-120-58-92Q-70-70-48-54H48Q70-70 58-92Q66-120 40-150Z", hair, 12);
        canvas.Soft("M-26-60Q-56-42-70-10Q-50 0-34-5Q-17 2 0-3Q17 2 34-5Q50 0 70-10Q56-42 26-60Z", gown, 12);
        canvas.Soft("M-10-56H10Q22-30 27-5Q13 1 0-3Q-13 1-27-5Q-22-30-10-56Z", gown.Mix(White, 0.45f), 7);
        // The frill follows a hem that rises towards its sides: i = 0 lands at (0, -9), i = 4 at
        // (62, -15.4) and i = -4 at (-62, -15.4). The square treats both sides alike; a change to
        // the gown's lower edge needs new factors here.
        for (var i = -4; i <= 4; i++) canvas.SoftOval(i * 15.5f, -9 - i * i * 0.4f, 9, 6, Cream, 3);
        canvas.Soft("M-13-92Q-44-84-46-66Q-34-46 0-46Q34-46 46-66Q44-84 13-92Z", skin, 8);
        // The bodice lies over the skin and leaves the shoulders bare. The cream line after it
        // retraces its upper edge, so the two must be moved together.
        canvas.Soft("M-32-68Q-16-76 0-62Q16-76 32-68L27-48Q0-38-27-48Z", gown, 9);
        canvas.Limb("M-31-66Q-15-74 0-60Q15-74 31-66", 5, Cream);
        canvas.Twice(() => canvas.SoftOval(-45, -64, 18, 15, gown.Mix(White, 0.2f), 7));
        foreach (var (x, y) in ((float, float)[])[(-21, -83), (-14, -77), (-5, -74), (5, -74), (14, -77), (21, -83)]) canvas.SoftOval(x, y, 4.6f, 4.6f, Cream, 3);
        // The head gets a block of its own because the arms come after it and are measured from
        // the ground again. Inside, order is depth once more: the bun goes behind the face, the
        // parted hair over it, and the crown over the hair.
        using (canvas.AtHead(turn: 4))
        {
            canvas.SoftOval(0, -52, 24, 17, hair, 8);
            canvas.Gloss("M-12-60Q0-68 12-61", 5, 130);
            canvas.Head(skin, new(Hex("3E9CF0")) { EyeSize = 13, Brows = hair.Darker(0.35f), BrowTilt = 14, Smile = 12, Laugh = 9, HasLashes = true });
            canvas.PartedHair(hair);
            canvas.Twice(() =>
            {
                canvas.Limb("M-46-4Q-57 14-48 28Q-42 38-50 48", 9, hair);
                canvas.SoftOval(-44, 20, 4.5f, 5.5f, Hex("8FE4FF"), 3);
            });
            canvas.Soft("M-32-38L-37-62L-20-52L0-76L20-52L37-62L32-38Q0-54-32-38Z", GoldThread, 5);
            // The pearls sit on the crown's outer and middle points, one unit off each tip: the
            // tip at (0, -76) has its pearl at (0, -77).
            foreach (var (x, y) in ((int, int)[])[(-36, -63), (36, -63), (0, -77)]) canvas.SoftOval(x, y, 5, 5, Cream, 3);
            canvas.SoftOval(0, -55, 6, 7.5f, Hex("F0406C"), 4);
            canvas.Twice(() => canvas.SoftOval(-19, -49, 4, 4.5f, Hex("5CC8FF"), 3));
        }
        canvas.Limb("M-46-62Q-58-44-46-32", 13, skin);
        canvas.Hand(-43, -29, skin);
        canvas.Limb("M46-62Q66-66 72-88", 13, skin);
        canvas.Hand(74, -95, skin);
        // Drawn late to cover the seam where the bodice meets the gown; it runs one unit above the
        // bodice's lower edge.
        canvas.Limb("M-25-49Q0-39 25-49", 6, Gold);
    }

    /// <summary>He counts under his breath, and treads on nobody.</summary>
    public static void Prince(SKCanvas canvas)
    {
        SKColor coat = Hex("F4F0FF"), skin = Hex("A66844"), hair = Hex("38223C"), sash = Hex("3F8CF0");
        // The trousers start at -36, well behind the coat, whose hem hangs to -18 in the middle.
        // Raise that hem and more leg shows; raise it past -36 and the legs end in the air.
        canvas.Legs(14, -36, 23, Hex("3A4EA8"), Hex("38223C"));
        canvas.Soft("M-25-92Q-42-78-39-50L-40-24Q0-12 40-24L39-50Q42-78 25-92Z", coat, 10);
        canvas.Soft("M-30-88L-12-92L40-42L38-26Z", sash, 5);
        // Three heights, painted on both sides, give six buttons. They follow the sash so that the
        // ones it crosses, such as (12, -56), stay whole.
        foreach (var y in (int[])[-70, -56, -42]) canvas.Twice(() => canvas.SoftOval(-12, y, 4, 4, Gold, 2));
        canvas.Limb("M-33-77Q-66-80-78-94", 17, coat);
        canvas.Hand(-84, -98, skin);
        canvas.Limb("M33-77Q60-60 36-48", 17, coat);
        canvas.Hand(29, -46, skin);
        // The epaulettes come after both arms because they hide where the sleeves start, at (-33,
        // -77) and (33, -77).
        canvas.Twice(() => canvas.SoftOval(-35, -81, 15, 8, Gold, 4));
        // This scope lasts to the end of the method, so whatever is added below is measured from
        // the head and tilted with it. Body parts belong above this line.
        using var head = canvas.AtHead(turn: -6);
        canvas.Head(skin, new(Hex("8A5030")) { Brows = hair, BrowWidth = 6, Smile = 13, Smirk = -6, Gaze = new(-0.15f, 0) }, jaw: 4);
        canvas.Soft("M-49 4Q-60-44-24-56Q18-68 44-44Q56-26 49 4Q43-6 40-18Q10-14-6-32Q-20-14-38-16Q-44-6-49 4Z", hair, 8);
        canvas.Gloss("M-32-40Q-18-50 0-50", 5);
        canvas.Soft("M-24-50L-29-76L-13-64L0-82L13-64L29-76L24-50Q0-62-24-50Z", GoldThread, 5);
        canvas.SoftOval(0, -63, 5, 6, Red, 3);
    }

    /// <summary>Everything that sinks is hers. She has eleven forks.</summary>
    public static void Mermaid(SKCanvas canvas)
    {
        SKColor skin = Hex("C88458"), hair = Hex("F0508C"), tail = Hex("2CC4B0"), fin = Hex("7AE8D0");
        canvas.Soft("M-66 2Q-74-18-48-24Q-30-36-4-30Q30-34 44-18Q64-14 60 2Z", Hex("8C86C4"), 10);
        canvas.SoftOval(-54, -4, 9, 6, Hex("FF8C7A"), 4);
        canvas.Soft("M-40-148Q-72-110-62-76Q-74-52-56-34Q-40-40-34-56H34Q44-38 60-44Q70-60 60-80Q70-112 40-148Z", hair, 13);
        // The tail fin and its gloss precede the tail, which then covers the fin's root near (78,
        // -56).
        canvas.Soft("M78-56Q50-66 48-96Q72-96 80-78Q90-100 112-94Q112-64 78-56Z", fin, 8);
        canvas.Gloss("M60-86Q70-74 77-62M102-86Q90-76 82-64", 3, 150);
        canvas.Soft("M-27-60Q-44-14 4-8Q70-4 88-52Q80-64 70-60Q56-34 36-36Q26-42 27-60Z", tail, 11);
        foreach (var (x, y) in ((int, int)[])[(-14, -38), (2, -40), (18, -40), (-8, -25), (9, -26), (27, -25), (44, -24), (58, -34)])
        {
            // One scale is an arc hanging from two points 12 apart. A quadratic curve reaches only
            // halfway to its control point, so y + 9 makes it 4.5 deep: for (2, -40) it runs from
            // (-4, -40) to (8, -40) and sinks to -35.5. Each path is disposed before the next one
            // is made.
            using var scale = Svg($"M{x - 6} {y}Q{x} {y + 9} {x + 6} {y}");
            canvas.ShapeLine(scale, 2.8f, fin);
        }
        canvas.Soft("M-19-92Q-28-76-23-56Q0-44 23-56Q28-76 19-92Z", skin, 8);
        canvas.Twice(() => Shell(canvas, -12, -66, 13, Hex("A878F4")));
        // This band hides the join of skin and tail, so it has to come after both.
        canvas.Soft("M-28-60Q0-46 28-60L27-51Q0-37-28-51Z", fin, 4);
        canvas.Limb("M-23-78Q-50-66-52-40", 13, skin);
        canvas.Hand(-52, -33, skin);
        canvas.Limb("M23-78Q46-66 54-84", 13, skin);
        using (canvas.AtHead(turn: -6))
        {
            canvas.Head(skin, new(Hex("2CB49C"))
            {
                EyeSize = 13, Brows = hair.Darker(0.35f), BrowTilt = 10, Smile = 12, Laugh = 9, HasLashes = true,
            });
            canvas.PartedHair(hair);
            canvas.Twice(() => canvas.Limb("M-45-8Q-60 10-50 28Q-42 42-54 56", 15, hair));
            using (var star = Star(-32, -36, 17, 0.5f))
            using (var starfish = star.WithRoundCorners(2)) canvas.Soft(starfish, Gold, 5);
            // The pearls step down as they move outwards along the head: x = 10 gives -47.5, x =
            // 22 gives -43.3 and x = 34 gives -39.1.
            foreach (var x in (int[])[10, 22, 34]) canvas.SoftOval(x, -51 + x * 0.35f, 5, 5, Cream, 3);
        }
        // The shell is held, so it goes over the arm and under the hand, which is left until the
        // very end. At this size its base lies near -86, where a hand around -88 covers it.
        Shell(canvas, 56, -100, 17, Hex("FFB0C8"));
        canvas.SoftOval(56, -102, 7, 7, Cream, 3);
        canvas.Hand(55, -88, skin);
    }

    /// <summary>
    /// Drawn around its own middle for a size of 16 and then scaled, so rib width and shading depth
    /// grow with it: size 13 gives 0.8125, size 17 gives 1.0625. The scope ends with the method and
    /// leaves the caller's coordinates as they were. The ribs stand 2.7 apart at the foot and 9
    /// apart at the top, which makes the fan.
    /// </summary>
    static void Shell(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using var place = canvas.At(x, y, scale: size / 16);
        canvas.Soft("M-4 13Q-20 4-16-8Q-8-18 0-15Q8-18 16-8Q20 4 4 13Z", color, 6);
        foreach (var top in (int[])[-9, 0, 9]) canvas.Straight(top * 0.3f, 9, top, -9, 2, color.Darker(0.2f));
    }

    /// <summary>No taller than a tulip, and twice as proud.</summary>
    public static void Fairy(SKCanvas canvas)
    {
        SKColor skin = Hex("FFD4B8"), hair = Hex("8A5CF0"), petal = Hex("FF86B8"), leaf = Hex("5CC466"), wing = Hex("B4ECFF");
        canvas.Twice(() =>
        {
            canvas.Soft("M-10-66Q-44-72-72-46Q-84-16-56-14Q-26-18-8-54Z", wing.Mix(Hex("D8A8FF"), 0.6f), 8);
            canvas.Soft("M-10-70Q-42-152-92-142Q-112-112-84-80Q-54-56-10-62Z", wing, 10);
            canvas.Gloss("M-24-74Q-54-104-82-124M-28-68Q-58-78-84-98", 4, 200);
            canvas.Disc(-84, -118, 6, Hex("FFE27A"));
            canvas.Disc(-60, -28, 5, Hex("FFE27A"));
        });
        canvas.Limb("M-10-36Q-12-20-7-6", 13, skin);
        canvas.Limb("M10-36Q20-24 16-12", 13, skin);
        canvas.SoftOval(-7, -4, 9, 7, leaf, 4);
        canvas.SoftOval(18, -9, 9, 7, leaf, 4);
        // The outer petals come first and the middle one last, on top. The remainder picks the
        // shade: 58 and 30 leave 2, -58 and -30 leave -2, and only 0 leaves 0, so the middle petal
        // alone is lighter. Other angles may change the pattern.
        foreach (var turn in (int[])[-58, 58, -30, 30, 0])
        {
            using var skirt = canvas.At(0, -62, turn);
            canvas.Soft("M-8 0Q-20 26 0 44Q20 26 8 0Z", turn % 4 == 0 ? petal.Lighter(0.2f) : petal, 7);
        }
        canvas.Soft("M-19-90Q-28-76-19-58Q0-50 19-58Q28-76 19-90Q0-78-19-90Z", leaf, 7);
        canvas.Limb("M-22-78Q-48-70-48-52", 12, skin);
        canvas.Hand(-48, -46, skin);
        canvas.Limb("M22-78Q50-76 60-94", 12, skin);
        // Wand, glow and star come before the hand, which closes over the wand: at y = -98 the
        // stick passes x = 62.6, and the hand is centred on 62.
        canvas.Straight(58, -86, 74, -128, 5, Hex("C87C4C"));
        canvas.Glow(77, -138, 30, Hex("FFF6B0", 235));
        using (var star = Star(77, -138, 17, 0.5f))
        using (var spark = star.WithRoundCorners(2)) canvas.Soft(spark, Gold, 5);
        canvas.Hand(62, -98, skin);
        using var head = canvas.AtHead(turn: -5);
        canvas.Bob(hair);
        // The ears go before the face so that it covers their roots.
        canvas.Twice(() => canvas.Soft("M-40-4Q-54-20-70-18Q-64 8-42 14Z", skin, 5));
        canvas.Head(skin, new(Hex("E0508C"))
        {
            EyeSize = 13.5f, Brows = hair.Darker(0.25f), BrowWidth = 3.5f, BrowTilt = 13, Smile = 10, Smirk = -7, HasLashes = true,
        });
        canvas.Soft("M-49 2Q-54-42 0-46Q54-42 49 2Q44-12 32-22Q8-8-16-26Q-40-12-49 2Z", hair, 6);
        foreach (var turn in (int[])[-44, 44, -22, 22, 0]) // a tulip makes a good hat
        {
            using var hat = canvas.At(0, -66, turn);
            // The same test as in the skirt gives another pattern here: -44, 44 and 0 divide by 4
            // and are lighter, while -22 and 22 are not, so light and plain petals alternate. They
            // meet at (0, -66), where the stem begins.
            canvas.Soft("M-7 0Q-19 20 0 36Q19 20 7 0Z", turn % 4 == 0 ? petal.Lighter(0.2f) : petal, 6);
        }
        canvas.Limb("M0-66Q2-78 12-82", 6, leaf);
    }

    /// <summary>Three wishes. The small print is rather long.</summary>
    public static void Genie(SKCanvas canvas)
    {
        SKColor skin = Hex("4CB4F8"), hair = Hex("2E2A6C"), waistcoat = Hex("F0408C");
        using (canvas.At(-18, -15, scale: 2.1f)) Guests.Lamp(canvas, 0, 0);
        canvas.Soft("M-34-84Q-40-58-10-52Q14-48 22-36L32-38Q52-54 34-84Z", skin, 10);
        canvas.Gloss("M-18-64Q6-56 22-46", 5, 110);
        // Lifts all that follows by 32, above the smoke. AtHead counts from here as well, so the
        // head's middle ends up at -156 instead of -124. The head's scope is the later one and is
        // therefore closed first.
        using var cloud = canvas.At(0, -32);
        canvas.Soft("M-28-92Q-50-78-42-44Q0-32 42-44Q50-78 28-92Z", waistcoat, 11);
        canvas.Soft("M-15-93H15L6-40H-6Z", skin, 5);
        canvas.Soft("M-43-47Q0-35 43-47V-34Q0-21-43-34Z", Gold, 5);
        canvas.SoftOval(0, -34, 8, 8, Red, 4);
        // The arms cross by order: this one goes underneath, the next over it. The gold band and
        // the oval then finish the upper arm with a bracelet and a hand.
        canvas.Limb("M39-78Q62-62 50-54Q40-50-8-62", 18, skin);
        canvas.Limb("M-39-78Q-62-62-50-54Q-40-50 12-62", 18, skin);
        canvas.Limb("M10-67L12-57", 8, Gold);
        canvas.SoftOval(24, -65, 11, 9, skin, 4);
        using var head = canvas.AtHead(turn: 5);
        canvas.Limb("M2-46Q2-62 20-64Q36-64 38-50", 15, hair);
        canvas.Limb("M-8-47H12", 9, Gold);
        canvas.Head(skin, new(Hex("FFB03C"))
        {
            Brows = hair, BrowWidth = 7, BrowTilt = -10, Smile = 15, Laugh = 9, Smirk = -8, MouthY = 24, Cheeks = Hex("8A5CF0", 100),
        }, jaw: 7);
        canvas.Soft("M-10 41Q0 36 10 41Q12 54 2 66Q-12 56-10 41Z", hair, 4);
        canvas.Twice(() => canvas.OvalLine(-49, 23, 6, 7, 3.6f, Gold));
    }

    /// <summary>The spell is simple. Remembering why he came upstairs isn't.</summary>
    public static void Mage(SKCanvas canvas)
    {
        SKColor robe = Hex("6C48D0"), lining = Hex("FFB43C"), skin = Hex("F4C09C"), beard = Hex("D4E2F8");
        foreach (var x in (int[])[-17, 17]) canvas.SoftOval(x, -4, 15, 6, Hex("8A5040"), 4);
        canvas.Soft("M-24-92Q-40-64-54-10Q-26 0 0-3Q26 0 54-10Q40-64 24-92Z", robe, 12);
        using (var hem = Svg("M-50-16Q-24-6 0-9Q24-6 50-16")) canvas.ShapeLine(hem, 5, GoldThread);
        foreach (var (x, y, size) in ((int, int, int)[])[(-34, -28, 8), (36, -30, 7), (28, -52, 5), (-30, -54, 5)])
        {
            using var star = Star(x, y, size, 0.5f);
            canvas.RoundedShape(star, 1.5f, GoldThread);
        }
        // The staff precedes the sleeve and the hand, since the hand at x = -74 has to close
        // around it. The hook leaves room for the orb, whose glow lies beneath it.
        canvas.Limb("M-74-128V-3", 8, Hex("B4704C"));
        canvas.Limb("M-74-126Q-92-138-84-154Q-74-166-62-156", 8, Hex("B4704C"));
        canvas.Glow(-72, -142, 24, Hex("A8FFE0", 230));
        canvas.SoftOval(-72, -142, 10, 11, Hex("3CE0B4"), 5);
        canvas.Soft("M-26-86Q-66-84-82-56L-62-40Q-42-48-24-64Z", robe.Lighter(0.12f), 8);
        canvas.SoftOval(-70, -51, 7, 11, lining, 4);
        canvas.Hand(-74, -59, skin);
        canvas.Soft("M26-86Q60-86 76-100L86-78Q66-54 24-62Z", robe.Lighter(0.12f), 8);
        canvas.SoftOval(80, -90, 7, 12, lining, 4);
        canvas.Hand(86, -96, skin);
        foreach (var (x, y, size) in ((int, int, int)[])[(88, -122, 13), (74, -138, 7), (98, -142, 8)]) canvas.Spark(x, y, size, Hex("FFF0A0"));
        using var head = canvas.AtHead(turn: 5);
        canvas.Twice(() => canvas.Soft("M-40-24Q-58-4-52 22Q-46 34-36 30Z", beard, 6));
        // Smile and BrowWidth are zero because the beard would cover a mouth drawn now. The mouth
        // is painted on the beard further down, then the moustache, the nose and the bushy brows.
        canvas.Head(skin, new(Hex("6C48D0")) { Brows = beard, BrowWidth = 0, Smile = 0, Gaze = new(0.2f, -0.12f) });
        canvas.Soft("M-48 4Q-34 18-18 19Q0 14 18 19Q34 18 48 4Q52 36 34 58Q18 74 6 102Q-2 92-8 78Q-30 64-38 50Q-50 30-48 4Z", beard, 12);
        canvas.Gloss("M-18 44Q-10 62 0 78M14 42Q12 56 8 66", 4, 150);
        using (var smile = Svg("M-10 31Q0 41 10 31")) canvas.ShapeLine(smile, 4, Hex("7C1A3C"));
        canvas.Twice(() => canvas.Soft("M2 19Q-20 12-46 34Q-30 40-16 33Q-4 30 2 25Z", beard.Lighter(0.5f), 5));
        canvas.SoftOval(0, 17, 8, 7, Hex("F49C8C"), 3);
        canvas.Twice(() => canvas.Soft("M-8-13Q-20-26-42-16Q-46-8-40-8Q-22-14-8-8Z", beard.Lighter(0.5f), 4));
        canvas.Oval(0, -20, 42, 7, Hex("3B1450", 90), blur: 3);
        // Shifts the hat up by 5 but not the shadow before it, which belongs on the brow. No scope
        // of its own undoes this; the head's scope does, at the end of the method. Anything added
        // below moves too.
        canvas.Translate(0, -5);
        canvas.Soft("M-40-28Q-28-56-22-70Q-20-84-42-80Q-18-102 8-86Q30-66 40-28Q0-12-40-28Z", robe, 10);
        canvas.Soft("M-40-36Q0-22 40-36L42-24Q0-9-42-24Z", lining, 4);
        canvas.Soft("M-68-24Q-50-32-39-27Q0-12 39-27Q50-32 68-24Q66-14 42-13Q0-4-42-13Q-66-14-68-24Z", robe.Lighter(0.14f), 6);
        canvas.Gloss("M-24-44Q-14-64-8-78", 6);
        using var moon = Svg("M8-66A11 11 0 1 0 15-47A9.5 9.5 0 0 1 8-66Z");
        canvas.RoundedShape(moon, 1, GoldThread);
    }
}
