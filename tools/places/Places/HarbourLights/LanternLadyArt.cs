/*
 * Draws a tall robed woman with a torch out of vector shapes, around a point at her foot, with
 * heights as negative y. LanternLady paints the parts from back to front on one canvas, so the
 * order of its calls decides what covers what. The parts share those figure coordinates, except
 * the head, the flame and the mirrored hand, which are drawn in units of their own and then moved
 * into place. The flag isAsleep travels down to torch, crown and face and picks their sleeping
 * look.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>She who sewed the land, in copper. The wind of the bay is in her cloak and her hair; her torch is for those who are out late.</summary>
static class LanternLadyArt
{
    /// <summary>The middle of its flame, from her foot.</summary>
    public static readonly SKPoint Torch = new(-212, -762);

    /// <summary>The hand that holds the thread.</summary>
    public static readonly SKPoint Hand = new(242, -390);

    static readonly SKColor Skin = Hex("B8F6DC"), Robe = Hex("58D2B8"), Cloak = Hex("2492AC"), Hair = Hex("2A9CA4"), Gold = Hex("FFC94E"), Line = Hex("14506E");

    /// <summary>
    /// Holds her waking look; Head takes a changed copy through "with", so this shared value stays
    /// as it is.
    /// </summary>
    static readonly Face Kind = new(Hex("F0A030"))
    {
        EyeSize = 13.5f, EyesApart = 21, HasLashes = true, Brows = Line, BrowTilt = 10, Smile = 13, Laugh = 10, Cheeks = Hex("FF7C80", 130),
    };

    /// <summary>
    /// Both paths serve as filled shape and as clip, and they are kept for every later drawing, so
    /// they must not be disposed like the local ones.
    /// </summary>
    static readonly SKPath
        Gown = Svg("M-42-520Q-74-496-78-440Q-90-330-124-230Q-150-156-176-112Q-150-78-116-94Q-84-64-44-84Q-6-56 34-82Q76-58 112-88Q152-66 186-100Q214-92 232-112Q172-170 136-262Q98-360 80-440Q76-496 44-520Z"),
        Drape = Svg("M-62-506Q-44-522-22-522Q-8-470 34-430Q86-390 112-330Q134-274 176-214Q140-214 112-242Q84-296 32-322Q-30-346-98-318Q-82-370-76-440Q-74-480-62-506Z");

    /// <summary>She stands on (0, 0), 860 high.</summary>
    public static void LanternLady(this SKCanvas canvas, bool isAsleep)
    {
        // The raised arm comes before the dress, so that the gown hides its shoulder end; the
        // giving arm comes after, because it reaches out in front.
        Plinth(canvas);
        BillowingCloak(canvas);
        RaisedArm(canvas, isAsleep);
        Dress(canvas);
        GivingArm(canvas);
        // The shadow of her chin, laid on the dress before the head covers its upper part.
        canvas.Oval(10, -496, 74, 20, Line.WithAlpha(130), blur: 9);
        // Head works in small units: 10 of them become 23.6 here.
        using (canvas.At(4, -596, -4, 2.36f)) Head(canvas, isAsleep);
        if (isAsleep) canvas.Thing("spider-web", -136, -566, 92);
    }

    /// <summary>Two round steps, hemmed like everything else here.</summary>
    static void Plinth(SKCanvas canvas)
    {
        canvas.Oval(10, -34, 226, 58, Shadow.WithAlpha(130), blur: 10);
        // The wide lower step comes first, so that the upper one stands on it.
        foreach (var (y, half, height) in ((int, int, int)[])[(-46, 206, 34), (-84, 176, 30)])
        {
            // The arc bulges downwards, so y is the height of the sides and the front hangs 0.24
            // of half lower: for the lower step -46 + 49, about 3 below her foot.
            using var wall = Svg($"M{-half} {y - height}V{y}A{half} {half * 0.24f} 0 0 0 {half} {y}V{y - height}Z");
            canvas.Body(wall, Hex("F4C4A8"), slant: 0);
            canvas.Oval(0, y - height, half, half * 0.24f, Hex("FFE8D0"));
            // Smaller by 9 and 4 and moved down by 2, which leaves a light rim of the oval
            // beneath.
            canvas.Oval(0, y - height + 2, half - 9, half * 0.24f - 4, Hex("F8D0BC"));
            using var seam = Svg($"M{-half + 4} {y - height * 0.46f}A{half} {half * 0.24f} 0 0 0 {half - 4} {y - height * 0.46f}");
            canvas.Stitch(seam, 4, Gold);
        }
    }

    static void BillowingCloak(SKCanvas canvas)
    {
        const string outline = "M-60-500Q0-540 70-508Q130-470 160-400Q196-330 262-296Q286-226 256-168Q274-140 258-112Q226-130 196-118Q140-104 70-130L-20-200Z";
        canvas.Soft(outline, Cloak, 18);
        // The same outline again as a clip, so that soft folds and sparks stay on the cloth.
        using (var cloak = Svg(outline))
        using (canvas.Inside(cloak))
        {
            Fold(canvas, "M80-480Q150-350 214-130L176-120Q130-340 80-480Z", Line, 110);
            Fold(canvas, "M100-470Q176-340 258-220L246-180Q166-320 100-470Z", Hex("9CF0E8"), 90);
            foreach (var (x, y, size) in new[] { (206, -300, 11), (236, -236, 8), (214, -176, 12), (176, -358, 8) }) canvas.Spark(x, y, size, Gold.Lighter(0.3f));
        }
        // Runs a few units inside the right edge of the outline and has its own numbers, so a new
        // outline needs a new hem.
        using var hem = Svg("M158-412Q196-334 256-292Q278-226 248-166Q264-140 252-120");
        canvas.Stitch(hem, 5, Gold);
    }

    /// <summary>A fold of cloth, as soft as cloth is.</summary>
    static void Fold(SKCanvas canvas, string svg, SKColor color, byte alpha)
    {
        using var fold = Svg(svg);
        // The blur spreads beyond the path; where that would show, the caller clips first, as the
        // cloak and the dress do.
        using var paint = new SKPaint { IsAntialias = true, Color = color.WithAlpha(alpha), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        canvas.DrawPath(fold, paint);
    }

    static void Dress(SKCanvas canvas)
    {
        canvas.Oval(16, -96, 176, 26, Line.WithAlpha(120), blur: 8);
        canvas.Soft(Gown, Robe, 20);
        using (canvas.Inside(Gown))
        {
            // Each fold is drawn twice, dark and then pale 24 further left, which makes a ridge
            // between two valleys.
            foreach (var fold in (string[])["M-70-340Q-100-200-124-80L-84-76Q-64-220-70-340Z", "M-30-340Q-44-200-52-70L-8-66Q-12-220-30-340Z",
                "M20-340Q34-200 24-66L72-68Q64-220 20-340Z", "M66-330Q108-200 106-70L160-76Q136-220 66-330Z"])
            {
                Fold(canvas, fold, Line, 95);
                using (canvas.At(-24, 0)) Fold(canvas, fold, Hex("E8FFF0"), 80);
            }
            using var hem = Svg("M-172-130Q-148-98-114-114Q-82-84-42-104Q-4-76 36-102Q78-78 114-108Q152-86 186-120Q206-112 226-126");
            canvas.Stitch(hem, 6, Gold);
        }
        canvas.Soft(Drape, Robe.Lighter(0.36f), 14);
        using (canvas.Inside(Drape))
            foreach (var fold in (string[])["M-60-500Q-40-420 30-376Q90-336 120-250Q70-320 10-348Q-50-400-60-500Z", "M-38-512Q-20-440 44-396Q106-350 140-262Q90-340 30-376Q-30-430-38-512Z"])
                Fold(canvas, fold, Line, 80);
        // Repeats the right edge of Drape, point for point down to the last curve; change both
        // together. It lies outside the clip, so the rod keeps its full thickness.
        using var edge = Svg("M-22-520Q-8-470 34-430Q86-390 112-330Q134-274 172-218");
        canvas.BentRod(edge, 7, Gold);
    }

    static void RaisedArm(SKCanvas canvas, bool isAsleep)
    {
        // Torch first, hand last: the fingers have to lie over the handle to hold it.
        TorchBowl(canvas, isAsleep);
        canvas.Limb("M-70-470Q-150-474-186-520Q-204-550-208-586", 42, Skin);
        // The sleeve covers the arm up to y -544, and the wrist comes out above it.
        canvas.Soft("M-40-514Q-96-520-140-520Q-166-524-186-544Q-214-528-220-500Q-222-440-186-396Q-150-380-126-398Q-100-420-70-420Z", Robe.Lighter(0.2f), 16);
        Fold(canvas, "M-196-520Q-204-450-172-400L-150-396Q-176-450-180-520Z", Line, 80);
        Fold(canvas, "M-156-510Q-156-450-122-410L-100-416Q-130-460-132-510Z", Line, 80);
        using var hem = Svg("M-184-544Q-214-528-220-498");
        canvas.BentRod(hem, 9, Gold);
        ClosedHand(canvas);
    }

    /// <summary>Around the torch's handle.</summary>
    static void ClosedHand(SKCanvas canvas)
    {
        canvas.SoftOval(-214, -600, 25, 31, Skin, 9);
        // Four fingers, 15 apart and 15 thick, so that they lie close together.
        foreach (var finger in (int[])[-624, -609, -594, -579]) canvas.Limb($"M-192 {finger}H-222", 15, Skin);
        canvas.Limb("M-232-596Q-230-618-212-634", 14, Skin);
    }

    /// <summary>Her other hand holds the thread, for whoever needs it.</summary>
    static void GivingArm(SKCanvas canvas)
    {
        canvas.Limb("M70-462Q150-424 226-420", 40, Skin);
        // Borrows the torch hand, mirrored: x becomes 30 - x and y becomes y + 178, so its middle
        // at (-214, -600) lands on (244, -422), at the end of this arm. Moving ClosedHand moves
        // this hand too.
        using (canvas.At(30, 178))
        {
            canvas.Scale(-1, 1);
            ClosedHand(canvas);
        }
        canvas.Soft("M42-512Q92-506 130-472Q168-450 204-450Q216-426 206-396Q206-344 226-306Q164-318 130-372Q88-394 60-430Z", Robe.Lighter(0.2f), 16);
        Fold(canvas, "M108-480Q140-390 204-314L216-312Q168-396 140-466Z", Line, 80);
        using var hem = Svg("M204-450Q216-426 206-396Q206-344 225-308");
        canvas.BentRod(hem, 8, Gold);
    }

    /// <summary>In the lengths of everybody's head; the wind comes from the sea.</summary>
    static void Head(SKCanvas canvas, bool isAsleep)
    {
        canvas.Soft("M-52 8Q-64-62 2-66Q62-64 62-14Q66 14 88 16Q106 16 116 2Q122 32 92 40Q106 48 124 40Q112 68 78 62Q54 58 40 34L-30 30Q-38 54-56 68Q-68 36-52 8Z", Hair, 9);
        using (var waves = Svg("M56-16Q58 24 88 29T114 18M50 10Q58 46 84 51T112 50M-56 12Q-60 34-54 52")) canvas.ShapeLine(waves, 2.4f, Hex("B0FFF0", 130), blur: 0.8f);
        // Lies between the back hair and the face, so that the head hides the lower ends of the
        // pins.
        Crown(canvas, isAsleep);
        canvas.Head(Skin, Kind with { IsAsleep = isAsleep, Laugh = isAsleep ? 0 : Kind.Laugh });
        // The fringe has to come after the face, since it falls over the forehead.
        canvas.Soft("M-50 12Q-60-58 0-61Q60-58 50 12Q47-8 36-20Q12-14-10-32Q-22-16-39-11Q-46-4-50 12Z", Hair.Lighter(0.12f), 8);
        canvas.Gloss("M-38-22Q-28-40-12-46M14-44Q32-38 40-24", 5);
        // The top of this curve is halfway between -27 and -68, at -47.5; that is why the jewel
        // sits at -48.
        using var band = Svg("M-49-27Q0-68 49-27");
        canvas.BentRod(band, 9, Gold);
        canvas.Ball(0, -48, 8, Hex("FFF0F0"), Hex("F0506A"));
    }

    /// <summary>Pins, of course.</summary>
    static void Crown(SKCanvas canvas, bool isAsleep)
    {
        // Seven pins, 22 degrees apart, from -156 to -24, with the middle one upright at -90. Each
        // step outwards makes them 3 shorter: 78, 75, 72, 69.
        for (var ray = -3; ray <= 3; ray++)
        {
            // Leaves -3, -1, 0 and 3, so the gaps are uneven.
            if (isAsleep && ray is (-2 or 1 or 2)) continue; // somebody has borrowed them
            var turn = -90 + ray * 22;
            SKPoint from = OnCircle(0, -12, 44, turn), pin = OnCircle(0, -12, 78 - Math.Abs(ray) * 3, turn);
            canvas.Rod(from.X, from.Y, pin.X, pin.Y, 5, Hex("FFE9A0"));
            canvas.Ball(pin.X, pin.Y, 6.5f, Gold.Lighter(0.6f), Gold.Darker(0.1f));
        }
    }

    static void TorchBowl(SKCanvas canvas, bool isAsleep)
    {
        // Bowl, handle and flame all hang from Torch, but arm and hand have fixed numbers; moving
        // Torch alone would pull the handle out of her grip.
        var (x, y) = (Torch.X, Torch.Y + 34);
        canvas.Rod(x + 4, y + 180, x, y + 50, 22, Gold);
        canvas.Ball(x + 4, y + 186, 17, Gold.Lighter(0.5f), Gold.Darker(0.2f));
        canvas.Across($"M{x - 56} {y + 14}H{x + 56}Q{x + 50} {y + 54} {x + 18} {y + 66}H{x - 18}Q{x - 50} {y + 54} {x - 56} {y + 14}Z", "FFF6C0 FFC94E A85A4A");
        canvas.Rod(x - 56, y + 14, x + 56, y + 14, 14, Hex("FFE7A0"));
        // A nest takes the place of the fire, and returning here skips glow and flame alike.
        if (isAsleep)
        {
            canvas.Thing("nest-with-eggs", x, y - 16, 112);
            return;
        }
        canvas.Glow(x, y - 26, 130, Hex("FFFBE0", 240), Hex("FFD870", 130), Hex("FFB040", 0));
        using SKPath flame = Svg("M2-92C10-66 44-52 42-14C40 14 22 30 0 30C-24 30-42 14-39-12C-37-34-20-38-23-66C-8-58-2-50 0-38C9-50 9-70 2-92Z"),
            heart = Svg("M5-54C8-34 27-26 26-4C25 16 13 27 0 27C-15 27-26 14-25 0C-23-16-11-20-12-36C-3-30 1-24 2-16C7-28 8-40 5-54Z");
        // With this shift and scale the tip of the flame, at -92, comes to -728 - 28 - 110 = -866,
        // the highest point of the figure.
        using var place = canvas.At(x, y - 28, scale: 1.2f);
        // From the outside in: soft halo, flame, heart and the white-hot spot, each over the last.
        canvas.ShapeLine(flame, 12, Hex("FFF0A0", 150), blur: 7);
        canvas.RoundedShape(flame, 4, Hex("FFC048"), Hex("FF8A38"), Hex("FF5A40"));
        canvas.RoundedShape(heart, 4, Hex("FFE468"), Hex("FFD048"), Hex("FFB038"));
        canvas.Oval(0, 12, 13, 14, Hex("FFFEE8"), blur: 4);
    }
}
