/*
 * Draws the animals that stand and watch, one public method for each, with y = 0 as the ground and
 * heights negative. A method lays down the ground shadow first and then builds the figure from
 * back to front, so that the paw or wing that holds something is painted last. Faces come from the
 * shared Features recipe, which follows Faces.Mood, and beaks and noses are added on top. Tilda
 * and her reflection share TildasBody and differ in tail, bust and arms.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who looks on and isn't a human.</summary>
static class Creatures
{
    /// <summary>
    /// Used by the body and by JaspersFace, which other figures can wear without the body, so head
    /// and paws keep the same colours.
    /// </summary>
    public static readonly SKColor JaspersFur = Hex("B4B2CC"), JaspersMask = Hex("544A70");

    static readonly SKColor Cream = Hex("FFF6EA"), Beak = Hex("FFB02E"), DragonSkin = Hex("2FC49A");

    /// <summary>A gentleman. The spoon in his pocket isn't his.</summary>
    public static void Jasper(SKCanvas canvas)
    {
        SKColor fur = JaspersFur, dark = JaspersMask, waistcoat = Hex("D03A68"), silver = Hex("E4E0F2");
        canvas.GroundShadow(50);
        // Limb and Rings need the same path and the same width, or the rings would slip off the
        // tail.
        const string tail = "M20-16Q62-8 68-44Q70-66 58-78";
        canvas.Limb(tail, 29, fur);
        canvas.Rings(tail, 29, dark.WithAlpha(215), 12, 13, start: 8);
        canvas.Legs(16, -30, 24, fur, dark);
        canvas.Soft("M-20-88Q-38-74-38-40Q-34-16 0-16Q34-16 38-40Q38-74 20-88Z", fur, 10);
        canvas.Soft("M-14-84Q0-60 14-84L26-80Q37-64 37-38Q20-28 0-20Q-20-28-37-38Q-37-64-26-80Z", waistcoat, 7);
        canvas.Soft("M-14-86H14L0-54Z", Cream, 3);
        foreach (var y in (int[])[-46, -34]) canvas.Disc(0, y, 3.4f, GoldThread);
        // The spoon goes in before the pocket, which then hides the lower end of the handle.
        canvas.Straight(19, -38, 22, -56, 4, silver);
        canvas.SoftOval(23, -62, 7, 9, silver, 3);
        canvas.SoftBox(Around(19, -39, 19, 12), 3, waistcoat.Darker(0.15f), 3);
        canvas.Limb("M29-74Q48-56 44-40", 17, fur);
        canvas.Hand(43, -34, dark);
        using (canvas.AtHead(turn: 5, y: -126)) canvas.JaspersFace();
        // Follows the head, whose chin reaches down to about -80, while the bow begins at -87.
        canvas.Twice(() => canvas.Soft("M0-77L-18-87V-66Z", Hex("7A50E0"), 4));
        canvas.SoftOval(0, -76, 5, 5.5f, Hex("9C78F4"), 3);
        // The left arm is painted after waistcoat and bow because its paw rests on the chest.
        canvas.Limb("M-29-74Q-54-52-30-50Q-24-50-16-54", 17, fur);
        canvas.Hand(-12, -56, dark);
    }

    /// <summary>
    /// Draws around the middle of the face and leaves place and tilt to the caller's AtHead.
    /// </summary>
    public static void JaspersFace(this SKCanvas canvas)
    {
        SKColor fur = JaspersFur, dark = JaspersMask;
        canvas.Twice(() =>
        {
            canvas.SoftOval(-42, -40, 20, 21, fur.Mix(dark, 0.4f), 7);
            canvas.SoftOval(-41, -37, 11, 12, Hex("FFC4D0"), 4);
        });
        canvas.Soft("M-66 14Q-62-50 0-52Q62-50 66 14Q48 46 0 46Q-48 46-66 14Z", fur, 12);
        // The dark patch lies inside the pale one and leaves a light rim around the mask.
        canvas.Twice(() =>
        {
            canvas.Soft("M-4-28Q-36-44-57-10Q-68 12-54 20Q-30 32-4 8Z", Cream, 6);
            canvas.Soft("M-4-16Q-32-30-50-2Q-52 20-34 22Q-8 18-4-16Z", dark, 6);
        });
        // Covers the lower inner ends of the mask and gives the mouth, at 27, a light ground. The
        // nose has to wait until Features is done.
        canvas.SoftOval(0, 24, 25, 18, Cream, 6);
        canvas.Features(new(Hex("9A6CF0"))
        {
            EyesApart = 23, BrowWidth = 0, Gaze = new(0.2f, -0.05f), Smile = 13, Smirk = -8, MouthY = 27, Cheeks = Hex("FF9CB0", 60),
        });
        canvas.SoftOval(0, 14, 9, 6.5f, Hex("3A1C40"), 3);
    }

    /// <summary>She always has an office, and its ribbon.</summary>
    public static void Agatha(SKCanvas canvas)
    {
        SKColor feather = Hex("FBF6FF"), comb = Hex("F03C60");
        canvas.GroundShadow(46);
        // A minus sign also separates two numbers in a path. For x = 16 this gives
        // M16-20V-4M6-2L16-5L26-2, a leg and its spread toes; a height that isn't negative would
        // need a space before it.
        foreach (var x in (int[])[-16, 16]) canvas.Limb($"M{x}-20V-4M{x - 10}-2L{x}-5L{x + 10}-2", 6, Beak);
        // The tail is painted before the body, which hides the roots of the feathers.
        foreach (var (way, width) in ((string, int)[])[("M34-40Q62-42 72-60", 17), ("M32-46Q62-56 70-84", 18), ("M28-52Q54-66 57-104", 19)])
            canvas.Limb(way, width, feather.Mix(Hex("C0A0E0"), 0.3f));
        foreach (var (x, y, size) in ((int, int, int)[])[(-17, -148, 12), (16, -148, 12), (0, -154, 15)])
            canvas.SoftOval(x, y, size, size * 1.1f, comb, 6);
        canvas.Soft("M-54-48Q-50-74-46-100Q-42-146 0-146Q42-146 46-100Q50-74 54-48Q50-12 0-12Q-50-12-54-48Z", feather, 14);
        canvas.Limb("M-44-84Q-16-40 40-34", 12, comb);
        // Head and body are one shape here, so the face is placed on it directly instead of
        // through AtHead.
        using (canvas.At(0, -106))
        {
            // A Smile of 0 keeps the mouth away in every mood, as the beak stands in its place.
            canvas.Features(new(Hex("4A78E8")) { EyeSize = 13, Brows = Hex("8A70A8"), BrowWidth = 5, BrowTilt = -16, Smile = 0, HasLashes = true });
            // Drawn before the beak, which covers their upper ends.
            foreach (var x in (int[])[-6, 6]) canvas.SoftOval(x, 27, 6.5f, 9, comb, 4);
            canvas.Soft("M-14 12Q0 0 14 12Q10 24 0 27Q-10 24-14 12Z", Beak, 5);
        }
        canvas.SoftOval(16, -42, 12, 12, GoldThread, 5);
        using (var star = Star(16, -42, 7, 0.5f)) canvas.RoundedShape(star, 1, Hex("FFF8D8"));
        // The wings come last, and the right one hides the lower end of the ribbon.
        canvas.Twice(() => canvas.Soft("M-46-76Q-70-52-60-36Q-48-26-34-36Q-30-58-46-76Z", feather.Mix(Hex("C0A0E0"), 0.16f), 7));
    }

    /// <summary>She knits, and would rather write than knock.</summary>
    public static void Tilda(SKCanvas canvas)
    {
        canvas.GroundShadow(58);
        TildasBody(canvas);
        // The bust is made for a larger figure; it shrinks around the neck at -92, so the join
        // with the body stays in place.
        using (canvas.At(0, -92, scale: 0.72f)) canvas.DragonBust();
        // Lies between body and arms. It spans about -33 to 5, and the arms end at -32 and 8, so
        // the paws cover its edges. Moving the note means moving them too.
        Note(canvas, -14, -46);
        canvas.Limb("M-36-72Q-50-50-32-44", 16, DragonSkin);
        canvas.Limb("M36-72Q46-44 8-42", 16, DragonSkin);
    }

    /// <summary>What a mirror shows her: a beauty, one paw at her hip.</summary>
    public static void TildasReflection(SKCanvas canvas)
    {
        canvas.GroundShadow(58);
        // Pulls the tail 14 closer to the body; its root stays hidden behind the body.
        TildasBody(canvas, tailX: -14);
        using (canvas.At(0, -92, turn: -5, scale: 0.72f))
        {
            canvas.DragonBust(isWinking: true);
            // Placed in the space of the bust, so it tilts and shrinks with her head: 66 becomes
            // about 48.
            canvas.Thing("crown", 0, -134, 66, shadow: 3);
        }
        // Swings out to the left and comes back to (-42, -36), which puts the paw at her hip.
        canvas.Limb("M-39-74Q-70-54-42-36", 16, DragonSkin);
        canvas.Limb("M38-74Q54-44 14-46", 16, DragonSkin);
    }

    /// <summary>
    /// Draws what both pictures of her share, without bust and arms, which the callers add
    /// afterwards. Only the tail and its tuft follow tailX.
    /// </summary>
    static void TildasBody(SKCanvas canvas, float tailX = 0)
    {
        SKColor belly = Hex("FFDC7C"), mane = Hex("F23D8C");
        using (canvas.At(tailX, 0))
        {
            canvas.Limb("M14-18Q64-2 72-40", 22, DragonSkin);
            canvas.Soft("M72-34Q50-46 58-66Q68-68 72-58Q78-68 87-64Q92-46 72-34Z", mane, 6);
        }
        canvas.Soft("M-28-104Q-50-96-49-62Q-50-4 0-4Q50-4 49-62Q50-96 28-104Z", DragonSkin, 13);
        canvas.Soft("M-16-90Q-30-64-30-40Q-28-10 0-10Q28-10 30-40Q30-64 16-90Z", belly, 8);
        foreach (var y in (int[])[-34, -22])
        {
            // The middle of the fold hangs 4 below its ends, half of the 8 by which the control
            // point is lowered.
            using var fold = Svg($"M-24 {y}Q0 {y + 8} 24 {y}");
            canvas.ShapeLine(fold, 2.4f, Hex("E0A03C", 190));
        }
        canvas.Twice(() =>
        {
            canvas.SoftOval(-26, -9, 20, 11, DragonSkin.Mix(White, 0.12f), 6);
            foreach (var x in (int[])[-38, -27, -16]) canvas.SoftOval(x, -4, 4.5f, 4, Cream, 2);
        });
    }

    /// <summary>
    /// Here x and y are the middle of the sheet, and the heart is turned along with it.
    /// </summary>
    static void Note(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -10);
        canvas.Soft("M-19-16H19V16H-19Z", Hex("FFF6DC"), 4);
        canvas.Soft("M0 10Q-14 0-9-7Q-4-11 0-5Q4-11 9-7Q14 0 0 10Z", Hex("F0406C"), 4);
    }

    /// <summary>The professor.</summary>
    public static void Uma(SKCanvas canvas)
    {
        SKColor plumage = Hex("94604E"), cap = Hex("5A4CD0"), down = Hex("FFD8B4");
        canvas.GroundShadow(48);
        foreach (var x in (int[])[-17, 17]) canvas.SoftOval(x, -4, 15, 7, Hex("FF8A3C"), 4);
        canvas.Soft("M-46-100Q-62-46-40-20Q-24-6 0-6Q24-6 40-20Q62-46 46-100Z", plumage, 12);
        canvas.SoftOval(0, -42, 34, 34, down, 9);
        foreach (var (x, y) in ((int, int)[])[(-4, -58), (10, -58), (3, -46), (17, -46), (10, -34)])
        {
            // A small downward arc around x: for (-4, -58) it runs from -9 to 1 and sags by 3.5.
            using var tuft = Svg($"M{x - 5} {y}Q{x} {y + 7} {x + 5} {y}");
            canvas.ShapeLine(tuft, 2.6f, Hex("E89A74"));
        }
        using (canvas.At(0, -112))
        {
            // The shadow of the head falls on the chest, so it has to come before the head.
            canvas.Oval(0, 36, 42, 9, Hex("3B1450", 110), blur: 4);
            canvas.Soft("M-60 0Q-58-22-64-56Q-40-44-24-42H24Q40-44 64-56Q58-22 60 0Q54 36 0 36Q-54 36-62 0Z", plumage, 12);
            foreach (var x in (int[])[-25, 25]) canvas.SoftOval(x, 0, 29, 28, down, 7);
            // The eyes sit on the pale discs, 23 from the middle against the discs' 25. Brows
            // appear only in moods that give her some, and the beak replaces the mouth.
            canvas.Features(new(Hex("FFC21E")) { EyesApart = 23, EyeSize = 18, BrowWidth = 0, Smile = 0 });
            canvas.Soft("M-9 10Q0 2 9 10L0 28Z", Hex("FF8A3C"), 4);
        }
        // The right wing stays behind the book; the left one is drawn after it and holds it.
        canvas.Soft("M46-92Q70-56 42-22Q28-44 34-84Z", plumage.Darker(0.1f), 7);
        using (canvas.At(-24, -42, turn: -8))
        {
            canvas.SoftBox(Around(0, 0, 34, 42), 4, Hex("F04C74"), 5);
            canvas.SoftBox(Around(14, 0, 5, 38), 2, Hex("FFF2DC"), 2);
            using var star = Star(-3, -4, 8, 0.5f);
            canvas.RoundedShape(star, 1, GoldThread);
        }
        canvas.Soft("M-46-92Q-72-56-36-26Q-20-32-24-42Q-36-56-34-84Z", plumage.Darker(0.1f), 7);
        // Lowers everything that follows by 8, so the board written around -183 lands near -175,
        // closer to the head. Whatever is added below has to reckon with this.
        canvas.Translate(0, 8);
        canvas.Soft("M-30-172Q0-164 30-172V-156Q0-144-30-156Z", cap.Darker(0.15f), 4);
        // The board covers the upper part of the band, and the cord then starts from its middle,
        // so this order has to stay.
        canvas.Soft("M0-203L52-183L0-164L-52-183Z", cap, 6);
        using (var cord = Svg("M0-184Q28-183 40-178V-160")) canvas.ShapeLine(cord, 3, GoldThread);
        canvas.SoftOval(40, -156, 5, 8, GoldThread, 3);
    }
}
