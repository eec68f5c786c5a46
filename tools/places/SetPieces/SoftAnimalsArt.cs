/*
 * Paints animals, and some heads alone, from back to front, so the order of the calls decides what
 * hides what. Whole animals stand on y = 0 with negative y upwards, while the heads are drawn
 * around the origin. At moves that origin until its scope ends, which lets a face be written
 * around (0, 0) wherever it sits. Sitting, CatFace and OpenEyes are shared: CatFace leaves out
 * ears and eyes, so its callers paint ears before it and eyes after it. Nothing is remembered
 * between calls but the fixed colours.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Animals with soft coats and large eyes, who look at us. The ground between their feet is the origin.</summary>
static class SoftAnimalsArt
{
    static readonly SKColor Rose = Hex("FF7A90"), Cream = Hex("FFF4E2"), Beak = Hex("FFB02E"), Dark = Hex("3A1C40");

    /// <summary>260 wide and 250 high, with a flower in his trunk.</summary>
    public static void HappyElephant(this SKCanvas canvas)
    {
        // edge is the darker hide for rims, creases and the tuft of the tail. The local functions
        // below capture it, so the whole animal keeps one line colour.
        SKColor hide = Hex("A9B2DE"), pink = Hex("FFB6C4"), edge = hide.Mix(Sunlight.Plum, 0.3f);
        canvas.GroundShadow(0, 0, 98);
        canvas.Limb("M70-96Q108-96 106-54", 9, hide.Mix(Sunlight.Plum, 0.2f));
        canvas.Soft("M100-60L112-60L116-34L106-40L96-34Z", edge, 3);
        // The hind feet stand wider, smaller and darker than the front ones, and come before the
        // body, which hides their tops. The front ones come after it, at full size.
        foreach (var x in new[] { -66, 66 }) Foot(x, 0.86f, hide.Mix(Sunlight.Plum, 0.2f)); // the hind ones
        Skin("M-58-146Q-94-112-86-62Q-74-22 0-20Q74-22 86-62Q94-112 58-146Z", hide, 8);
        canvas.SoftOval(0, -54, 40, 30, hide.Lighter(0.24f), 5);
        Folds("M-22-42Q0-34 22-42M-16-33Q0-27 16-33");
        foreach (var x in new[] { -40, 40 }) Foot(x, 1, hide);
        using var head = canvas.At(0, -164, -4);
        // Only the left ear is written out, with negative x; Twice supplies its partner. The skull
        // follows and covers the inner edges of both.
        canvas.Twice(() =>
        {
            Skin("M-34-44Q-74-86-116-60Q-140-20-122 14Q-118 24-108 26Q-104 40-90 38Q-70 52-36 26Z", hide, 7);
            canvas.Soft("M-50-32Q-78-62-104-42Q-120-16-103 12Q-92 16-88 24Q-70 32-52 14Z", pink, 5);
            using var veins = Svg("M-62-12Q-80-22-94-22M-62-4Q-80-2-92 6");
            canvas.ShapeLine(veins, 3, Hex("F08CA4"));
        });
        Skin("M0-72Q58-72 68-16Q70 26 36 44Q0 60-36 44Q-70 26-68-16Q-58-72 0-72Z", hide, 8);
        canvas.Twice(() => canvas.Limb("M-27 30Q-34 56-52 52", 12, Cream));
        const string trunk = "M0 12Q-8 84 36 88Q74 86 70 44";
        // The rim is the trunk's own line, 34 wide under a limb of 31, so 1.5 shows on either
        // side. It sets the trunk off from the head, which has the same colour.
        using (var rim = Svg(trunk)) canvas.ShapeLine(rim, 34, edge.WithAlpha(190), blur: 1);
        canvas.Limb(trunk, 31, hide);
        Folds("M-12 26Q0 32 13 26M-12 38Q1 44 14 37M-10 51Q3 55 16 47M-4 65Q8 65 19 55M8 78Q18 74 26 63M60 74Q58 66 53 61M72 66Q66 62 56 59");
        // The trunk ends at (70, 44), just below the flower's middle, so the flower must come
        // after it to look held.
        canvas.Blossom(70, 26, 22, Hex("FFAA28"));
        canvas.OpenEyes(33, -6, 12.5f);

        void Skin(string outline, SKColor color, float depth)
        {
            // The line comes first and the filling covers its inner half, which leaves a thin soft
            // rim outside the shape.
            using var path = Svg(outline);
            canvas.ShapeLine(path, 3, edge.WithAlpha(170), blur: 1);
            canvas.Soft(path, color, depth);
        }

        void Folds(string lines)
        {
            using var folds = Svg(lines);
            canvas.ShapeLine(folds, 2.6f, edge);
        }

        // The scale works from (x, 0), so a smaller foot still stands on the same ground.
        void Foot(float x, float size, SKColor color) // a leg that narrows at the knee, on a broad sole
        {
            using var place = canvas.At(x, 0, scale: size);
            Skin("M-25-116Q0-136 25-116Q32-70 23-42Q24-24 33-10Q34 4 22 4H-22Q-34 4-33-10Q-24-24-23-42Q-32-70-25-116Z", color, 6);
            Folds("M-15-52Q0-45 15-52M-12-43Q0-37 12-43M-20-25Q0-18 20-25");
            foreach (var toe in new[] { -20, 0, 20 })
            {
                // The dark oval is 2 larger than the nail on it and 1 higher, so more of the dark
                // shows above the nail than below.
                canvas.Oval(toe, -4, 10, 10, edge);
                canvas.SoftOval(toe, -3, 8, 8, Cream, 3);
            }
        }
    }

    /// <summary>160 wide and 200 high, his sunglasses on his forehead.</summary>
    public static void TigerAtLeisure(this SKCanvas canvas)
    {
        SKColor coat = Hex("FF9636"), stripe = Hex("6A2C40");
        const string tail = "M40-14Q96-10 88-66";
        canvas.Limb(tail, 18, coat);
        // The rings need the same path and width as the limb beneath them. Both come before
        // Sitting, whose body hides the root of the tail.
        canvas.Rings(tail, 18, stripe, 9, 13);
        canvas.Sitting(coat, Cream, Cream);
        foreach (var y in new[] { -84, -62 }) canvas.Twice(() => canvas.Soft($"M-50 {y}L-28 {y + 5}L-54 {y + 12}Z", stripe, 3));
        using var head = canvas.At(0, -136);
        foreach (var x in new[] { -46, 46 })
        {
            canvas.SoftOval(x, -42, 20, 20, coat, 7);
            canvas.SoftOval(x, -40, 11, 11, Cream, 4);
        }
        canvas.CatFace(coat, stripe);
        canvas.OpenEyes(27, -2, 11);
        // The bridge runs from -14 to 14, but each lens begins 4 from the middle and covers the
        // rest. The glasses end at y = -22.5, clear of the eyes, whose tops are near -15.
        canvas.Straight(-14, -38, 14, -38, 5, Dark);
        foreach (var x in new[] { -25, 25 })
        {
            canvas.SoftBox(Around(x, -36, 42, 27), 12, Hex("44307C"), 5);
            canvas.Straight(x - 10, -38, x - 2, -44, 4, White.WithAlpha(190));
        }
    }

    /// <summary>The face of whoever sells rolls at three in the morning, 124 wide around the origin.</summary>
    public static void NightBaker(this SKCanvas canvas)
    {
        SKColor coat = Hex("FFA04A"), stripe = Hex("D8642E");
        // The ears precede the face, which covers their lower corners.
        canvas.Twice(() => canvas.Soft("M-56-4L-58-74Q-54-82-44-76L-8-46Z", coat, 8));
        canvas.CatFace(coat, stripe);
        canvas.OpenEyes(27, -6, 11);
    }

    /// <summary>140 wide and 200 high, in the middle of a high note.</summary>
    public static void SingingCat(this SKCanvas canvas)
    {
        SKColor coat = Hex("FFA04A"), stripe = Hex("D8642E");
        canvas.Limb("M42-14Q98-10 88-64Q82-84 98-96", 17, coat);
        canvas.Sitting(coat, Cream, Cream);
        // Half a bow, with its point on the middle line where the two halves meet. It comes before
        // the head, so the chin may overlap it.
        canvas.Twice(() => canvas.Soft("M0-100L-26-112V-86Z", Hex("3F7BF0"), 5));
        using var head = canvas.At(0, -140, 7);
        canvas.Twice(() =>
        {
            canvas.Soft("M-56-4L-58-74Q-54-82-44-76L-8-46Z", coat, 8);
            canvas.Soft("M-47-28L-48-62L-24-46Z", Rose, 4);
        });
        canvas.CatFace(coat, stripe);
        canvas.Twice(() =>
        {
            // Closed lids and cheeks take the place of OpenEyes, which can only draw open ones.
            using var shut = Svg("M-39-2Q-28-16-17-2");
            canvas.ShapeLine(shut, 5.5f, Dark);
            canvas.Oval(-42, 16, 10, 6, Rose.WithAlpha(150), blur: 2);
        });
        // The open mouth must follow CatFace, since it lies over nearly all of the smile drawn
        // there.
        canvas.SoftOval(0, 29, 13, 15, Hex("8C1E48"), 4);
        canvas.Oval(0, 37, 8, 6, Rose);
    }

    /// <summary>220 wide and 240 high, one foot in the air.</summary>
    public static void DancingPeacock(this SKCanvas canvas)
    {
        var blue = Hex("3A72F0");
        canvas.GroundShadow(0, 0, 36);
        // The long feathers come first and the short ones fall between them. Taking half of count
        // - 1 from i centres each fan: eleven feathers turn from -97.5 to 97.5 in steps of 19.5,
        // and ten from -87.75 to 87.75.
        foreach (var (count, reach, size, color) in new[] { (11, 142, 1.1f, "149A78"), (10, 104, 0.86f, "2CC88C") })
            for (var i = 0; i < count; i++) TailFeather(canvas, (i - (count - 1) / 2f) * 19.5f, reach, size, Hex(color));
        // Three smaller fans, each with one feather fewer than the last, so every layer is half a
        // step out and covers the gaps: the first turns reach 100, 87.5 and 75 to either side.
        foreach (var (count, reach, color) in new[] { (9, 74, "1E9CB4"), (8, 58, "2E84DC"), (7, 42, "3A72F0") }) // it grows out of her back
            for (var i = 0; i < count; i++)
                using (canvas.At(0, -62, (i - (count - 1) / 2f) * 25)) canvas.Soft($"M-9 0Q-19 {-reach + 8} 0 {-reach - 10}Q19 {-reach + 8} 9 0Z", Hex(color), 5);
        canvas.Limb("M-12-36V-4H-24", 7, Beak);
        canvas.Limb("M12-36L30-24L20-10H34", 7, Beak);
        canvas.Soft("M-36-52Q-34-80-20-98Q-14-112-15-134H15Q14-112 20-98Q34-80 36-52Q32-22 0-22Q-32-22-36-52Z", blue, 11);
        canvas.SoftOval(0, -50, 20, 22, Hex("6CC8FF"), 7);
        canvas.Twice(() => canvas.Soft("M-30-76Q-58-60-50-30Q-34-32-25-54Z", Hex("2A4EC0"), 7));
        canvas.Twice(() => canvas.Soft("M0-104L-21-114V-94Z", Hex("F0384C"), 4));
        // The stems begin at y = -160, inside the head, which is painted afterwards and hides
        // their ends.
        foreach (var (x, y) in new[] { (-18, -188), (0, -197), (18, -188) })
        {
            canvas.Straight(x * 0.3f, -160, x, y, 4, blue);
            canvas.SoftOval(x, y, 7, 7, Hex("FFD84E"), 3);
        }
        canvas.SoftOval(0, -144, 29, 27, blue, 9);
        using var head = canvas.At(0, -144, scale: 0.92f);
        canvas.OpenEyes(15, -3, 9);
        canvas.Soft("M-10 3Q0-3 10 3L0 20Z", Beak, 4);
    }

    /// <summary>
    /// The pivot is (0, -64), behind the body, and reach is the length up to the feather's
    /// shoulders. The tip rises another 17 * size, as a curve goes only halfway to its control
    /// point: with reach 142 and size 1.1 it ends near 161.
    /// </summary>
    static void TailFeather(SKCanvas canvas, float turn, float reach, float size, SKColor color)
    {
        using var place = canvas.At(0, -64, turn);
        canvas.Soft($"M0 0Q{-26 * size} {-reach * 0.6f} {-24 * size} {-reach}Q0 {-reach - 34 * size} {24 * size} {-reach}Q{26 * size} {-reach * 0.6f} 0 0Z", color, 9);
        // From the largest ring to the smallest, each on top of the last. The centres sink by 2
        // each time, so the eye of the feather sits low in its rings.
        foreach (var (half, ring) in new[] { (16, "FFDC56"), (11, "24C8D0"), (6, "2C3CA8") })
            canvas.Oval(0, -reach + 2 + (16 - half) * 0.4f, half * size, half * size * 1.15f, Hex(ring));
    }

    /// <summary>110 wide and 100 high; it points to the sky.</summary>
    public static void CheerfulBird(this SKCanvas canvas, SKColor coat)
    {
        foreach (var x in new[] { -13, 13 }) canvas.Limb($"M{x}-12V-2H{x - 5}", 6, Beak);
        canvas.Soft("M34-52Q68-62 72-96Q42-94 24-70Z", coat.Mix(Sunlight.Plum, 0.2f), 7);
        // The tuft comes before the body, which hides its roots; the middle feather stands upright
        // and the others lean away from it.
        foreach (var (x, turn) in new[] { (-9, -26), (0, 0), (9, 26) })
            using (canvas.At(x, -88, turn)) canvas.SoftOval(0, -8, 6, 13, coat, 4);
        canvas.Soft("M-44-44Q-44-96 0-96Q44-96 44-44Q40-6 0-6Q-40-6-44-44Z", coat, 12);
        canvas.SoftOval(0, -28, 27, 21, Cream, 7);
        canvas.Soft("M-36-58Q-62-44-54-16Q-36-18-28-38Z", coat.Mix(Sunlight.Plum, 0.2f), 7);
        using var head = canvas.At(0, -64);
        canvas.OpenEyes(18, -1, 9.5f);
        canvas.Soft("M-12 6Q0-2 12 6L0 22Z", Beak, 4);
    }

    /// <summary>A bird with a detective's cap, 150 wide and 136 high. It looks at us, and holds up what it works with.</summary>
    /// <param name="tool">It stands on (0, 0), where the wing grips it.</param>
    public static void InspectingBird(this SKCanvas canvas, SKColor coat, SKColor cap, Action tool)
    {
        var wing = coat.Mix(Sunlight.Plum, 0.24f);
        // The far wing goes behind the body. The near two wait until the body and face are done.
        canvas.Soft("M30-34Q56-34 74-58Q80-40 68-30Q78-26 76-14Q50-4 28-14Z", wing, 6);
        foreach (var x in new[] { -15, 15 }) canvas.Limb($"M{x}-12V-2H{x - 6}", 6, Beak);
        canvas.Soft("M-46-44Q-44-106 0-106Q44-106 46-44Q42-5 0-5Q-42-5-46-44Z", coat, 12);
        canvas.SoftOval(0, -27, 30, 21, Cream, 7);
        canvas.OpenEyes(19, -70, 10.5f);
        canvas.Soft("M-15-62Q0-72 15-62L0-42Z", Beak, 4);
        canvas.Soft("M36-58Q58-44 50-16Q34-20 28-40Z", wing, 6);
        // tool is called once, without a check, so it must not be null. It draws with its origin
        // at the grip and a tilt of -12, after the body and before the wing that closes over its
        // foot.
        using (canvas.At(-60, -50, -12)) tool();
        canvas.Soft("M-32-50Q-44-60-62-62Q-72-58-68-48Q-62-30-34-26Z", wing, 6);
        canvas.Soft("M-36-92Q-32-130 0-130Q32-130 36-92Q0-104-36-92Z", cap, 7);
        // The brim follows the crown and covers its lower edge. The button comes last, over the
        // place where the flaps meet.
        canvas.Soft("M-48-86Q-36-102 0-103Q36-102 48-86Q0-98-48-86Z", cap.Mix(Sunlight.Plum, 0.3f), 4);
        foreach (var (x, turn) in new[] { (-7, -68), (7, 68) })
            using (canvas.At(x, -130, turn)) canvas.SoftOval(0, 0, 5, 9, cap.Lighter(0.3f), 3);
        canvas.Disc(0, -130, 4, Cream);
    }

    /// <summary>110 wide and 120 high; it would rather be somewhere else.</summary>
    public static void FluffyChick(this SKCanvas canvas)
    {
        var down = Hex("FFD24A");
        canvas.GroundShadow(0, 0, 40);
        foreach (var x in new[] { -15, 15 }) canvas.SoftOval(x, -4, 14, 6, Beak, 3);
        // Like the body's lower feathers, the tuft has the colour of the down, so once the body
        // covers the roots they seem to be one piece.
        foreach (var (x, turn) in new[] { (-8, -30), (0, 4), (8, 34) })
            using (canvas.At(x, -104, turn)) canvas.SoftOval(0, -7, 5, 11, down, 4);
        canvas.Soft("M-50-40Q-52-76-34-94Q0-118 34-94Q52-76 50-40Q40-4 0-4Q-40-4-50-40Z", down, 13);
        canvas.SoftOval(0, -28, 28, 21, Hex("FFF0B4"), 7);
        canvas.Twice(() => canvas.Soft("M-44-54Q-62-44-54-24Q-38-28-34-44Z", Hex("F8B02E"), 6));
        canvas.OpenEyes(21, -74, 11);
        canvas.Soft("M-9-64Q0-70 9-64L0-52Z", Hex("FF8A3C"), 3);
    }

    /// <summary>120 wide and 125 high, ready for supper.</summary>
    public static void HungryMouse(this SKCanvas canvas)
    {
        SKColor coat = Hex("B9B0D8"), pink = Hex("FFB0C0");
        canvas.Limb("M26-10Q74-4 66-34Q60-52 78-58", 7, pink);
        canvas.SoftOval(0, -32, 34, 33, coat, 9);
        canvas.Soft("M-24-58Q0-46 24-58Q22-22 0-16Q-22-22-24-58Z", Cream, 5);
        foreach (var x in new[] { -16, 16 }) canvas.SoftOval(x, -4, 13, 7, pink, 4);
        // Ears before head, so that their inner edges vanish behind it.
        foreach (var x in new[] { -38, 38 })
        {
            canvas.SoftOval(x, -100, 25, 25, coat, 7);
            canvas.SoftOval(x, -98, 15, 15, pink, 5);
        }
        canvas.Soft("M-40-74Q-36-106 0-106Q36-106 40-74Q34-48 0-44Q-34-48-40-74Z", coat, 9);
        foreach (var x in new[] { -22, 22 }) canvas.SoftOval(x, -36, 8, 8, coat, 4);
        // The handle begins beside the right paw, at (22, -36), and is painted over it; move one
        // and the other must go along.
        canvas.Limb("M24-40L40-78", 5, Hex("FFD070")); // his spoon
        canvas.SoftOval(43, -86, 8, 11, Hex("FFD070"), 4);
        using var head = canvas.At(0, -76);
        canvas.OpenEyes(18, -2, 9);
        using var smile = Svg("M-8 16Q0 24 8 16");
        canvas.ShapeLine(smile, 3.2f, Dark);
        canvas.SoftOval(0, 9, 6, 4.5f, Rose, 2);
    }

    /// <summary>150 wide and 135 high; he looks to the left.</summary>
    public static void RacingSnail(this SKCanvas canvas)
    {
        var skin = Hex("FFC98A");
        // The stalks end near (-84, -122) and (-42, -126). The eyes below are placed from the
        // head's origin, so -62 - 23 and -60 - 68 bring the left one to (-85, -128), on its stalk.
        canvas.Limb("M-72-84L-84-122M-48-86L-42-126", 9, skin);
        canvas.Soft("M82 0Q40-34-18-22Q-30-40-34-66Q-40-98-64-96Q-94-92-92-62Q-88-14-62 0Z", skin, 10);
        canvas.SnailShell();
        using var head = canvas.At(-62, -60);
        foreach (var x in new[] { -23, 21 })
        {
            canvas.SoftOval(x, -68, 15, 16, White, 4);
            // Pupil and spark are both moved to the left of the white, which is what turns his
            // gaze; OpenEyes would have him look at us.
            canvas.Oval(x - 3, -67, 8.5f, 10, Dark);
            canvas.Disc(x - 6, -71, 3.4f, White);
        }
        using var smile = Svg("M-18 0Q-6 14 10 0");
        canvas.ShapeLine(smile, 4, Dark);
        foreach (var x in new[] { -22, 14 }) canvas.Oval(x, -6, 7, 5, Rose.WithAlpha(150), blur: 2);
    }

    /// <summary>As the snail carries it, around (24, -66).</summary>
    public static void SnailShell(this SKCanvas canvas)
    {
        // The shell keeps the snail's coordinates even when it is drawn alone, so a caller who
        // wants it centred must first move the canvas by (-24, 66).
        var shell = Hex("C8643E");
        canvas.SoftOval(24, -66, 58, 54, shell, 14);
        using var coil = Svg("M66-40Q40-18 8-30Q-22-46-12-80Q4-108 36-102Q62-92 56-66Q46-46 26-52Q12-62 22-76");
        canvas.ShapeLine(coil, 9, shell.Mix(Sunlight.Plum, 0.4f));
    }

    /// <summary>130 wide, around the origin.</summary>
    public static void WhiteBearHead(this SKCanvas canvas)
    {
        SKColor fur = Hex("FBFCFF"), pad = Hex("FFB8C8");
        foreach (var x in new[] { -42, 42 })
        {
            canvas.SoftOval(x, -36, 19, 19, fur, 7);
            canvas.SoftOval(x, -34, 10, 10, pad, 4);
        }
        canvas.Soft("M-58 6Q-58-50 0-52Q58-50 58 6Q50 46 0 46Q-50 46-58 6Z", fur, 14);
        // The muzzle is laid before the smile, and the nose after it, over the upper part of the
        // muzzle.
        canvas.SoftOval(0, 18, 27, 19, White, 6);
        canvas.OpenEyes(25, -6, 10.5f);
        using var smile = Svg("M-12 20Q-6 28 0 20Q6 28 12 20");
        canvas.ShapeLine(smile, 3.5f, Dark);
        canvas.SoftOval(0, 9, 10, 7, Dark, 3);
    }

    /// <summary>130 wide, around the origin.</summary>
    public static void RaccoonHead(this SKCanvas canvas)
    {
        SKColor fur = Hex("A4ABC6"), mask = Hex("4C4468");
        foreach (var x in new[] { -42, 42 })
        {
            canvas.SoftOval(x, -40, 20, 21, fur.Mix(mask, 0.35f), 7);
            canvas.SoftOval(x, -37, 11, 12, Cream, 4);
        }
        canvas.Soft("M-64 14Q-62-52 0-54Q62-52 64 14Q44 46 0 46Q-44 46-64 14Z", fur, 13);
        // The pale patch is larger than the dark mask upon it, so a light border remains. The eyes
        // follow, as their cream rims must stand out from the mask.
        canvas.Twice(() =>
        {
            canvas.Soft("M-6-30Q-40-44-58-8Q-64 14-50 26Q-20 30-6 6Z", Cream, 6);
            canvas.Soft("M-5-18Q-32-32-50-4Q-50 18-32 20Q-10 16-5-18Z", mask, 6);
        });
        canvas.SoftOval(0, 24, 24, 17, Cream, 6);
        canvas.OpenEyes(25, -4, 10);
        using var smile = Svg("M-12 25Q-6 33 0 25Q6 33 12 25");
        canvas.ShapeLine(smile, 3.5f, Dark);
        canvas.SoftOval(0, 14, 9, 6.5f, Dark, 3);
    }

    /// <summary>100 high, in a row with its family.</summary>
    public static void SledRabbit(this SKCanvas canvas, SKColor coat)
    {
        canvas.SoftOval(0, -20, 32, 26, coat, 8);
        // Each ear turns about a point inside the head and reaches 9 below it; the head is painted
        // next and hides that end. The unequal turns, -10 and 14, keep the pair from looking
        // stiff.
        foreach (var (x, turn) in new[] { (-14, -10), (14, 14) })
            using (canvas.At(x, -74, turn))
            {
                canvas.SoftOval(0, -20, 10, 29, coat, 5);
                canvas.SoftOval(0, -18, 5, 20, Rose.Lighter(0.4f), 2);
            }
        canvas.SoftOval(0, -56, 31, 27, coat, 8);
        using var head = canvas.At(0, -58);
        canvas.OpenEyes(14, -1, 7.5f);
        // The teeth start at y = 13.5, just under the nose, which ends near 12.8.
        canvas.Box(Around(0, 18, 10, 9), 2, Cream);
        canvas.SoftOval(0, 9, 5, 3.8f, Rose, 2);
    }

    /// <summary>110 wide and 130 high, in a graduate's hat.</summary>
    public static void LearnedOwl(this SKCanvas canvas, SKColor coat)
    {
        foreach (var x in new[] { -16, 16 }) canvas.SoftOval(x, -3, 13, 6, Beak, 3);
        canvas.Soft("M-48-48Q-50-112 0-112Q50-112 48-48Q42-4 0-4Q-42-4-48-48Z", coat, 12);
        canvas.SoftOval(0, -32, 28, 25, Hex("FFE2BC"), 7);
        foreach (var (x, y) in new[] { (-12, -38), (0, -38), (12, -38), (-6, -26), (6, -26) }) canvas.Oval(x, y, 4, 2.6f, coat.WithAlpha(150));
        canvas.Twice(() => canvas.Soft("M-42-62Q-60-34-40-12Q-28-28-32-52Z", coat.Mix(Sunlight.Plum, 0.28f), 7));
        foreach (var x in new[] { -20, 20 }) canvas.SoftOval(x, -76, 22, 22, Hex("FFE9C8"), 5);
        using (canvas.At(0, -76)) canvas.OpenEyes(19, 0, 11);
        canvas.Soft("M-8-68Q0-74 8-68L0-52Z", Beak, 3);
        canvas.SoftBox(Around(0, -106, 56, 18), 7, Hex("3A44BC"), 4);
        // The board is a diamond around (0, -114) and covers the top of the band. The cord starts
        // at that middle, and the tassel hangs from the cord's end at (36, -108).
        canvas.Soft("M-54-114L0-132L54-114L0-96Z", Hex("5A66EC"), 6);
        canvas.Straight(0, -114, 36, -108, 3.5f, Beak);
        canvas.Limb("M36-108V-88", 6, Beak);
    }

    /// <summary>
    /// A seated body without head or tail. Callers paint the tail before it and the head after it.
    /// Inside, the chest lies over the haunches and under the front legs, so the legs seem to stand
    /// nearest to us.
    /// </summary>
    static void Sitting(this SKCanvas canvas, SKColor coat, SKColor chest, SKColor paw)
    {
        canvas.GroundShadow(0, 0, 70);
        canvas.Soft("M-50-8Q-62-70-30-114H30Q62-70 50-8Q0 2-50-8Z", coat, 12);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.SoftOval(side * 44, -28, 25, 26, coat, 8);
            canvas.SoftOval(side * 50, -8, 20, 10, paw, 5);
        }
        canvas.SoftOval(0, -74, 25, 32, chest, 8);
        foreach (var x in new[] { -17, 17 })
        {
            canvas.SoftBox(Around(x, -36, 28, 66), 14, coat, 7);
            canvas.SoftOval(x, -8, 17, 11, paw, 5);
        }
    }

    /// <summary>All but its eyes, around the origin.</summary>
    static void CatFace(this SKCanvas canvas, SKColor coat, SKColor stripe)
    {
        // The face is 124 wide and covers the feet of any ears painted before it. Markings come
        // next, then the muzzle, the smile and the nose, so that no stripe crosses the mouth.
        canvas.Soft("M-62 8Q-64-54 0-56Q64-54 62 8Q52 44 0 44Q-52 44-62 8Z", coat, 12);
        canvas.Soft("M-7-55H7L2-34H-2Z", stripe, 3);
        canvas.Twice(() =>
        {
            canvas.Soft("M-24-51L-13-53L-14-36Z", stripe, 3);
            canvas.Soft("M-63 2L-44 9L-61 15ZM-57 21L-40 23L-49 33Z", stripe, 3);
        });
        canvas.SoftOval(0, 24, 29, 18, Cream, 6);
        using var smile = Svg("M-13 24Q-7 33 0 24Q7 33 13 24");
        canvas.ShapeLine(smile, 3.5f, Dark);
        canvas.SoftOval(0, 14, 9, 6, Rose, 3);
    }

    /// <summary>
    /// The origin must lie on the middle line of the face, since apart is measured from it to
    /// either side. Call it after the face and anything that could cover the eyes.
    /// </summary>
    static void OpenEyes(this SKCanvas canvas, float apart, float y, float size)
    {
        foreach (var x in new[] { -apart, apart })
        {
            canvas.Oval(x, y, size * 1.08f, size * 1.22f, Cream);
            canvas.Oval(x, y, size * 0.94f, size * 1.08f, Dark);
            // Both sparks move the same way in either eye, not mirrored, so the light seems to
            // come from one side. At size 10 the large one has radius 3.8 and sits 3 left and 4
            // up.
            canvas.Disc(x - size * 0.3f, y - size * 0.4f, size * 0.38f, White);
            canvas.Disc(x + size * 0.32f, y + size * 0.46f, size * 0.18f, White);
            // The cheeks grow out from the eyes by a factor, not a fixed step: with apart 20 and
            // size 10 they lie at 29 to either side, 17 below the eyes.
            canvas.Oval(x * 1.45f, y + size * 1.7f, size * 0.85f, size * 0.5f, Rose.WithAlpha(140), blur: 2);
        }
    }
}
