/*
 * Paints a tall statue on a giant spool of thread, holding up a torch, in an awake and an asleep
 * state. LanternLady scales the canvas once and then calls a private painter for each part from
 * back to front; those use unscaled numbers measured from her foot, except for the head, which has
 * its own origin. The flag isAsleep is handed down to the parts that change: the torch becomes a
 * nest, the thread and some rays go, and the eyes close. Paths used for both filling and clipping
 * are shared static fields.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>She who sewed the land, in copper, on the spool that all its thread came from. The wind of the bay is in her cloak; her torch is for those who are out late.</summary>
static class LanternLadyArt
{
    /// <summary>
    /// Applied twice: to the canvas when she is drawn and to Torch, so that the point given to
    /// callers stays on the flame whatever the size.
    /// </summary>
    const float Size = 1.06f;

    /// <summary>
    /// Static fields are set in the order they are written, so this has to stay above Torch, which
    /// would otherwise be worked out from (0, 0). In unscaled units; Torch comes to about (-118.7,
    /// -812).
    /// </summary>
    static readonly SKPoint Flame = new(-112, -766);

    /// <summary>The middle of its flame, from her foot.</summary>
    public static readonly SKPoint Torch = new(Flame.X * Size, Flame.Y * Size);

    static readonly SKColor Skin = Hex("B4F4DA"), Robe = Hex("5CD2B8"), Cloak = Hex("1F8CA4"), Hair = Hex("24909C"), Gold = Hex("FFC94E"), Line = Hex("14506E");

    /// <summary>
    /// Parsed once and used at each drawing, both to fill and to clip, so unlike the local paths
    /// they must not be disposed or changed by a painter.
    /// </summary>
    static readonly SKPath
        Skirt = Svg("M-30-424Q-54-366-62-300Q-70-214-100-150Q-80-134-58-147Q-36-130-12-145Q12-128 36-143Q60-124 86-138Q112-116 138-126Q168-108 200-132Q150-176 116-268Q86-350 44-424Z"),
        Bodice = Svg("M-54-502Q-28-520-14-520Q6-506 24-518Q46-516 58-498Q60-462 46-436Q42-424 46-410Q6-398-34-410Q-32-426-38-440Q-54-470-54-502Z"),
        Drape = Svg("M-56-504Q-40-516-26-516Q-14-470 22-436Q60-404 84-370Q102-340 98-300Q92-250 112-206Q84-214 70-250Q58-290 30-316Q-6-338-50-344Q-50-372-33-408Q-32-430-44-456Q-54-480-56-504Z");

    /// <summary>She stands on (0, 0), 900 high.</summary>
    public static void LanternLady(this SKCanvas canvas, bool isAsleep)
    {
        // The scale is not undone here: a caller who goes on drawing in its own units has to save
        // the canvas before and restore it after.
        canvas.Scale(Size);
        GreatSpool(canvas, isAsleep);
        Wind(canvas);
        RaisedArm(canvas, isAsleep);
        // The gown comes after the cloak and the raised arm to cover the shoulder, and before the
        // giving arm, whose thread runs down over the skirt.
        Gown(canvas);
        GivingArm(canvas, isAsleep);
        using (canvas.At(0, -602, -5))
        {
            // The crown goes before the face, so that the head and hair hide the lower ends of the
            // rays.
            Crown(canvas, isAsleep);
            Face(canvas, isAsleep);
        }
        if (isAsleep)
        {
            canvas.Thing("spider-web", -80, -600, 74);
            return;
        }
        foreach (var edge in (string[])["M-52-300Q-60-220-82-160", "M-45-490Q-42-464-31-436", "M-124-560Q-133-510-115-468"])
            canvas.Gloss(edge, 7, 220); // her own torch shines on her
    }

    /// <summary>All of the thread that holds the land together has come from it.</summary>
    static void GreatSpool(SKCanvas canvas, bool isBare)
    {
        canvas.Oval(8, 4, 176, 28, Shadow.WithAlpha(130), blur: 9);
        // The lower flange, the barrel, the thread and then the upper flange: the last one covers
        // the top of the barrel, which starts at -122, within the flange's -128 to -112.
        Flange(-18, 158);
        canvas.Across("M-108-122H108V-22Q0 10-108-22Z", isBare ? "E8C8B8 B48C94 6C5080" : "FFF0A0 FFC650 E08A44 8C4A60");
        // Nine turns, from -112 to -24. Each sags by 14 in the middle and ends 4 higher than it
        // began, so the thread looks wound round the barrel and not ruled across it.
        for (var y = -112; y < -14; y += 11)
        {
            using var thread = Svg($"M-110 {y}Q0 {y + 30} 110 {y - 4}");
            canvas.ShapeLine(thread, 2.6f, Hex("9A4A40", (byte)(isBare ? 60 : 130)));
        }
        Flange(-128, 138);

        // A disc seen slightly from above: the lower oval, a band 16 high and the upper oval, each
        // oval 0.15 as deep as it is wide. A half of 158 gives a depth of 23.7.
        void Flange(float y, float half)
        {
            canvas.Oval(0, y + 16, half, half * 0.15f, Hex("8C6098"));
            canvas.Box(new(-half, y, half, y + 16), 0, Colors("F4D0C0 A87898"));
            canvas.Oval(0, y, half, half * 0.15f, Hex("FFF0D8"));
            canvas.Oval(0, y + 1, half - 9, half * 0.15f - 3, Hex("ECC0B4"));
        }
    }

    /// <summary>What it blows towards the city: her cloak and her hair.</summary>
    static void Wind(SKCanvas canvas)
    {
        // One outline serves both the cloak and the clip for its folds and sparks, so the two
        // cannot drift apart.
        const string outline = "M-46-508Q0-536 50-512Q116-484 144-420Q166-366 206-330Q216-262 192-214Q206-190 196-166Q172-186 148-176Q112-162 60-160L20-200Z";
        canvas.Soft(outline, Cloak, 16);
        using (var cloak = Svg(outline))
        using (canvas.Inside(cloak))
        {
            Fold(canvas, "M60-500Q130-400 176-200L150-170Q110-380 60-500Z", Line, 110);
            Fold(canvas, "M80-490Q156-390 204-270L196-230Q146-370 80-490Z", Hex("9CF0E8"), 90);
            foreach (var (x, y, size) in new[] { (150, -340, 9), (182, -290, 7), (166, -236, 10), (126, -410, 7), (138, -276, 6) }) canvas.Spark(x, y, size, Gold.Lighter(0.3f));
        }
        using var hem = Svg("M144-424Q166-366 202-326Q210-262 186-214Q198-192 190-172");
        canvas.Stitch(hem, 4.5f, Gold);

        canvas.Soft("M-50-610Q-58-684 4-688Q62-684 66-622Q74-576 116-566Q152-560 176-582Q172-534 128-528Q152-510 178-516Q154-478 104-488Q70-496 52-468Q20-500-30-496Q-58-540-50-610Z", Hair, 12);
        using var waves = Svg("M40-650Q52-560 120-546T170-570M36-600Q46-520 104-508T160-508M20-590Q24-530 56-490");
        canvas.ShapeLine(waves, 4, Line.WithAlpha(110), blur: 1.2f);
        // The same waves again, light and moved by (-2, -6), lie beside the dark ones and give the
        // hair its relief.
        using (canvas.At(-2, -6)) canvas.ShapeLine(waves, 3, Hex("B0FFF0", 130), blur: 1);
    }

    /// <summary>A fold of cloth, as soft as cloth is.</summary>
    static void Fold(SKCanvas canvas, string svg, SKColor color, byte alpha)
    {
        using var fold = Svg(svg);
        // The blur spreads past the outline of the fold, so folds close to an edge need Inside
        // around them if they are not to stain what lies behind.
        using var paint = new SKPaint { IsAntialias = true, Color = color.WithAlpha(alpha), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
        canvas.DrawPath(fold, paint);
    }

    static void Gown(SKCanvas canvas)
    {
        canvas.Soft("M-14-556Q-12-528-40-510L44-508Q18-526 18-556Z", Skin.Mix(Line, 0.14f), 6);
        canvas.Soft("M-66-150Q-64-122-44-124Q-26-126-28-148Z", Gold, 6); // the tip of a shoe
        // Covers all but the tip of the shoe, and the bodice then covers the top of the skirt.
        canvas.Soft(Skirt, Robe, 16);
        using (canvas.Inside(Skirt))
        {
            foreach (var fold in (string[])["M-24-410Q-50-260-88-140L-64-140Q-40-270-24-410Z", "M-6-410Q-22-260-42-136L-20-136Q-12-270-6-410Z", "M10-410Q14-250 6-132L34-134Q26-270 10-410Z",
                "M24-410Q50-260 58-132L86-136Q62-280 24-410Z", "M34-410Q80-250 128-112L162-112Q100-256 34-410Z", "M40-400Q96-260 176-112L200-132Q116-250 40-400Z"])
            {
                Fold(canvas, fold, Line, 105);
                // Each fold is drawn twice, dark and then light 15 to the left, so that it reads
                // as a ridge lit from the side of the torch.
                using (canvas.At(-15, 0)) Fold(canvas, fold, Hex("E8FFF0"), 100);
            }
            // Follows the scallops of Skirt 17 units higher: its point (-58, -147) is (-58, -164)
            // here. If the skirt's edge changes, this has to follow.
            using var hem = Svg("M-102-167Q-80-151-58-164Q-36-147-12-162Q12-145 36-160Q60-141 86-155Q112-133 138-143Q164-127 188-146");
            canvas.Stitch(hem, 5, Gold);
        }
        canvas.Soft(Bodice, Robe.Lighter(0.12f), 12);
        using (canvas.Inside(Bodice))
        {
            Fold(canvas, "M22-516Q30-480 0-446L12-440Q44-476 40-516Z", Line, 70);
            Fold(canvas, "M56-470Q50-440 30-424L50-410Z", Line, 80);
        }
        canvas.Soft(Drape, Robe.Lighter(0.36f), 12);
        using (canvas.Inside(Drape))
            foreach (var fold in (string[])["M-46-510Q-36-440 20-392Q70-350 84-280Q60-340 14-376Q-40-420-46-510Z", "M-34-512Q-22-452 30-414Q84-372 92-300Q70-368 24-400Q-30-440-34-512Z"])
                Fold(canvas, fold, Line, 90);
        // Repeats the right-hand edge of Drape almost number for number, so the cord leaves the
        // cloth if only one of them is changed.
        using var edge = Svg("M-26-516Q-14-470 22-436Q60-404 84-370Q102-340 98-300Q92-250 110-208");
        canvas.BentRod(edge, 6, Gold);
        canvas.Ball(-40, -504, 11, Hex("FFF0F0"), Hex("F0506A")); // a button holds it
        canvas.OvalLine(-40, -504, 11, 11, 3, Gold);
    }

    static void RaisedArm(SKCanvas canvas, bool isAsleep)
    {
        // The torch comes first and the hand last, so that the shaft passes between the arm and
        // the fingers. Grip sits at -690, on a shaft that runs from -640 up to -712.
        TorchBowl(canvas, isAsleep);
        canvas.Soft("M-34-516Q-84-536-104-580Q-112-620-120-676Q-112-690-98-678Q-90-620-80-588Q-62-552-24-504Z", Skin, 10);
        canvas.Soft("M-30-516Q-74-534-96-582Q-112-596-130-580Q-152-520-128-458Q-110-430-96-434Q-92-466-58-470Q-46-480-40-490Z", Robe.Lighter(0.2f), 12);
        Fold(canvas, "M-116-580Q-130-510-112-446L-100-450Q-116-520-108-580Z", Line, 90);
        Fold(canvas, "M-100-576Q-106-520-76-474L-60-476Q-90-520-92-576Z", Line, 90);
        using var hem = Svg("M-95-584Q-112-598-130-581");
        canvas.BentRod(hem, 7, Gold);
        Grip(canvas, Flame.X + 2, -690);
    }

    /// <summary>The thread runs through her other hand, to whoever needs it.</summary>
    static void GivingArm(SKCanvas canvas, bool isAsleep)
    {
        // The fingers go before the palm, which covers their roots.
        foreach (var finger in (string[])["M160-440Q176-450 190-447", "M160-437Q178-439 191-435", "M158-433Q174-429 185-424", "M152-442Q160-455 172-459"]) canvas.Limb(finger, 8, Skin);
        canvas.Soft("M84-452Q116-430 146-446Q160-450 168-442Q172-430 160-424Q148-414 132-412Q104-408 78-426Z", Skin, 8);
        canvas.Soft("M34-514Q66-510 80-478Q96-452 128-440Q136-424 128-408Q124-372 138-336Q104-346 88-390Q62-408 46-448Z", Robe.Lighter(0.2f), 12);
        Fold(canvas, "M62-480Q84-430 108-352L122-344Q108-420 62-480Z", Line, 90);
        using var hem = Svg("M128-440Q136-424 128-408Q124-372 137-338");
        canvas.BentRod(hem, 6, Gold);
        if (isAsleep) return;
        // Runs from the hand to (88, -92), which lies on the barrel of the spool, so hand, thread
        // and spool have to move together.
        using var thread = Svg("M170-444Q190-400 156-330T136-210Q140-160 100-128Q92-116 88-92");
        canvas.ShapeLine(thread, 12, Hex("FFC050", 130), blur: 4);
        canvas.ShapeLine(thread, 5, Gold.Lighter(0.3f));
    }

    /// <summary>Four fingers around something upright.</summary>
    static void Grip(SKCanvas canvas, float x, float y)
    {
        canvas.SoftOval(x, y, 15, 18, Skin, 5);
        // Fingers at -12, -4, 4 and 12; the outer two reach 10.6 and the inner two 12.2, which
        // rounds the fist.
        for (var finger = -12; finger <= 12; finger += 8) canvas.SoftOval(x + 3, y + finger, 13 - Math.Abs(finger) * 0.2f, 5, Skin, 2.6f);
    }

    static void Crown(SKCanvas canvas, bool isAsleep)
    {
        for (var ray = -3; ray <= 3; ray++)
        {
            // Rays -3, -1, 0 and 3 are left when she sleeps.
            if (isAsleep && ray is (-2 or 1 or 2)) continue; // somebody has borrowed them
            // Seven rays, 23 degrees apart, spread from -159 to -21 around straight up at -90. The
            // middle one ends 104 from the centre, the outermost 104 - 18 = 86.
            var turn = -90 + ray * 23;
            SKPoint from = OnCircle(0, -22, 46, turn), pin = OnCircle(0, -22, 104 - Math.Abs(ray) * 6, turn);
            canvas.Rod(from.X, from.Y, pin.X, pin.Y, 5, Hex("FFF0C0"));
            canvas.Ball(pin.X, pin.Y, 8, Gold.Lighter(0.6f), Gold.Darker(0.1f));
        }
    }

    static void Face(SKCanvas canvas, bool isAsleep)
    {
        canvas.Soft("M-46-10Q-48-56 0-58Q48-56 46-10Q46 18 26 37Q10 50 0 50Q-10 50-26 37Q-46 18-46-10Z", Skin, 10);
        canvas.Glow(-10, -14, 46, Hex("FFF4C8", 130), Hex("FFF4C8", 0));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 30, 21, 11, 7, Hex("FF8078", 150), blur: 4);
            using var place = canvas.At(side * 20, 3, scale: 1.16f);
            // Flips the left eye, so Eye needs only one drawing with its inner corner on the left.
            // The place is restored after each round; otherwise the flip would carry over to the
            // next eye.
            canvas.Scale(side, 1);
            Eye(canvas, isAsleep);
        }
        canvas.Oval(1.5f, 19, 5, 3.4f, Skin.Mix(Line, 0.4f), blur: 1.2f);
        canvas.Oval(-0.5f, 16, 3, 4, Skin.Lighter(0.6f), blur: 1);
        using SKPath lips = Svg("M-11 30Q-5 29-3 30Q0 32 3 30Q5 29 11 30Q6 40 0 40Q-6 40-11 30Z"), smile = Svg("M-14 28.5Q-8 34 0 34Q8 34 14 28.5");
        canvas.Shape(lips, Hex("F49088"), Hex("E0686E"));
        canvas.ShapeLine(smile, 2.2f, Hex("8C3450"));
        // The hair comes after the features to frame the face, and the band and its jewel after
        // the hair.
        canvas.Soft("M-6-56Q-34-46-43-16Q-48 8-42 34Q-36 62-52 92Q-74 70-66 40Q-60 10-62-16Q-58-78 2-80Q56-78 61-26Q66 6 52 34Q48 8 43-12Q34-42-6-56Z", Hair.Lighter(0.1f), 7);
        using SKPath strands = Svg("M-12-68Q-44-54-54-8Q-58 30-56 74M8-68Q42-56 54-6"), band = Svg("M-53-40Q0-84 54-40");
        canvas.ShapeLine(strands, 2.6f, Hex("B0FFF0", 150), blur: 0.8f);
        canvas.BentRod(band, 12, Gold);
        canvas.Ball(0, -63, 9, Hex("FFF0F0"), Hex("F0506A"));
    }

    /// <summary>The left corner is the inner one.</summary>
    static void Eye(SKCanvas canvas, bool isClosed)
    {
        using SKPath brow = Svg("M-9-17Q3-23 15-15"), closed = Svg("M-12 2Q0 11 13 1L17-1");
        canvas.ShapeLine(brow, 2.6f, Line.WithAlpha(210));
        if (isClosed)
        {
            // A closed eye is only a brow and a curved line, so the rest is skipped.
            canvas.ShapeLine(closed, 3, Line);
            return;
        }
        using SKPath almond = Svg("M-11 4Q-6-10 3-10Q12-9 13.5 1Q8 11 0 11Q-8 10-11 4Z"), lid = Svg("M-11 4Q-6-10 3-10Q12-9 13.5 1L18-4M12-5L16-9");
        canvas.Shape(almond, Hex("E0F4F0"), White);
        using (canvas.Inside(almond))
        {
            // The iris is larger than the opening and is trimmed by it. The amber oval sits 3
            // lower, so the top of the iris stays dark, as if shaded by the lid.
            canvas.Oval(1, 1, 8.4f, 10, Line.Darker(0.3f));
            canvas.Oval(1, 4, 6.4f, 6, Hex("F0A840"), blur: 0.8f);
            canvas.Oval(1, 1, 3.6f, 4.6f, Line.Darker(0.5f));
        }
        // Being mirrored with the eye, the glint lies towards the nose on both sides.
        canvas.Disc(-1.5f, -2.5f, 2.8f, White);
        canvas.ShapeLine(lid, 3.2f, Line.Darker(0.3f));
    }

    static void TorchBowl(SKCanvas canvas, bool isAsleep)
    {
        // Lies 14 below the middle of the flame; the bowl, the nest and the fire are all placed
        // from here, so the whole torch moves with Flame.
        var (x, y) = (Flame.X, Flame.Y + 14);
        canvas.Rod(x, y + 112, x, y + 40, 15, Gold);
        canvas.Ball(x, y + 118, 11, Gold.Lighter(0.5f), Gold.Darker(0.2f));
        canvas.Across($"M{x - 40} {y + 14}H{x + 40}Q{x + 36} {y + 42} {x + 14} {y + 52}H{x - 14}Q{x - 36} {y + 42} {x - 40} {y + 14}Z", "FFF6C0 FFC94E A85A4A");
        canvas.Rod(x - 40, y + 14, x + 40, y + 14, 10, Hex("FFE7A0"));
        if (isAsleep)
        {
            // The nest takes the place of the fire, and the early return leaves out the glow as
            // well.
            canvas.Thing("nest-with-eggs", x, y - 10, 84);
            return;
        }
        canvas.Glow(x, y - 16, 104, Hex("FFFBE0", 240), Hex("FFD870", 130), Hex("FFB040", 0));
        using SKPath flame = Svg("M2-92C10-66 44-52 42-14C40 14 22 30 0 30C-24 30-42 14-39-12C-37-34-20-38-23-66C-8-58-2-50 0-38C9-50 9-70 2-92Z"),
            heart = Svg("M5-54C8-34 27-26 26-4C25 16 13 27 0 27C-15 27-26 14-25 0C-23-16-11-20-12-36C-3-30 1-24 2-16C7-28 8-40 5-54Z");
        // The flame's own top is at -92, so it ends at -769 - 92 * 0.85 = -847, and times Size
        // that is the 900 or so of her full height.
        using var place = canvas.At(x, y - 17, scale: 0.85f);
        canvas.ShapeLine(flame, 12, Hex("FFF0A0", 150), blur: 7);
        // From the outside in: a blurred halo, the flame, its paler heart and a soft white core,
        // each over the last.
        canvas.RoundedShape(flame, 4, Hex("FFC048"), Hex("FF8A38"), Hex("FF5A40"));
        canvas.RoundedShape(heart, 4, Hex("FFE468"), Hex("FFD048"), Hex("FFB038"));
        canvas.Oval(0, 12, 13, 14, Hex("FFFEE8"), blur: 4);
    }
}
