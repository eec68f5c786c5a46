/*
 * Draws a standing figure on a pedestal in one of two states: awake with a burning torch, a lit
 * door and a running thread, or asleep with a nest in the torch bowl and the lights out. SpoolLady
 * is the way in: it scales the canvas, paints the pedestal from the ground up, then moves the
 * origin to her feet for the rest. The helpers paint straight onto the same canvas from back to
 * front, so the order of the calls decides what covers what.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>She who sewed the land, in copper: a crown of pins, a tape around her neck, a spool of gold thread, and a torch for those who are out late.</summary>
static class SpoolLadyArt
{
    const float Size = 1.1f, Shoes = -104;

    /// <summary>
    /// The middle of the torch in the units from before the scaling: -90 * 1.1 = -99 across and
    /// (-104 - 352) * 1.1 = -501.6 up. It repeats x and y from TorchBowl, so move both together.
    /// </summary>
    public static readonly SKPoint Torch = new(-90 * Size, (Shoes - 352) * Size);

    static readonly SKColor Skin = Hex("A4F0D4"), Copper = Hex("4CCBB0"), Hair = Hex("1E8C9C"), Gold = Hex("FFC94E"), Line = Hex("1B5A7C");

    /// <summary>She stands on (0, 0), 570 high.</summary>
    public static void SpoolLady(this SKCanvas canvas, bool isAsleep)
    {
        // The scale is not tied to a using, so it stays on the canvas until the caller restores
        // it.
        canvas.Scale(Size);
        Pedestal(canvas, isAsleep);
        // From here y = 0 is at her feet, within the top slab of the pedestal; the pedestal itself
        // had to be drawn before this move.
        using var figure = canvas.At(0, Shoes);
        canvas.Soft("M-36-192Q-60-90-90 0Q0 14 90 0Q66-100 40-192Z", Hair.Mix(Line, 0.35f), 12); // her cloak
        Crown(canvas);
        canvas.Soft("M-44-286Q-70-236-56-190Q-50-168-30-172H30Q50-168 56-190Q70-236 44-286Z", Hair, 12);
        // The bowl and its handle come before the hand, so that the fingers close over the handle,
        // which runs from y = -322 down to -268.
        TorchBowl(canvas, isAsleep);
        canvas.Limb("M-34-184Q-70-206-88-286", 23, Skin);
        Robe(canvas);
        Sleeve(canvas);
        Grip(canvas, -90, -294);
        Head(canvas, isAsleep);
        Spool(canvas, 20, -112, isAsleep);
        canvas.Limb("M62-122Q54-104 34-104", 17, Skin);
        canvas.Soft("M26-194Q52-188 68-158Q84-126 70-104Q58-98 46-112Q50-136 34-158Z", Copper.Lighter(0.2f), 9);
        // The thread lies over the spool but under the hand that follows, so she seems to hold it.
        if (!isAsleep) Thread(canvas);
        Grip(canvas, 34, -104);
        if (isAsleep) return;
        foreach (var edge in (string[])["M-50-282Q-62-244-56-204", "M-98-234Q-99-188-77-150", "M-43-264Q-44-240-30-226", "M-50-108Q-62-62-84-8", "M-98-290Q-88-250-80-240"])
            canvas.Gloss(edge, 6, 210); // her own torch shines on her
    }

    static void Pedestal(SKCanvas canvas, bool isAsleep)
    {
        canvas.Across("M-84 0L-70-100H70L84 0Z", "FFEFD4 ECB4A8 A8709C 6E4C94");
        // Two rows, at -76 and -48. The remainder keeps its sign, so -76 % 3 * 3 moves the upper
        // row 3 to the left, while -48 leaves the lower one in place.
        for (var y = -76; y < -20; y += 28)
            foreach (var x in (int[])[-52, 52])
                canvas.Box(Around(x + y % 3 * 3, y, 26, 15), 4, White.WithAlpha(50));
        foreach (var (y, width) in new[] { (-6, 188), (-100, 160) })
            canvas.Box(Around(0, y, width, 18), 7, Colors("FFF4DC E8B0AC B07CA4"));
        using var door = Svg("M-20-14V-54Q0-84 20-54V-14Z");
        // The light goes under the door, so only what spills past the frame is seen.
        if (!isAsleep) canvas.Glow(0, -40, 56, Hex("FFD070", 210), Hex("FFB050", 0));
        canvas.ShapeLine(door, 7, Hex("FFF4DC"));
        canvas.Shape(door, isAsleep ? Colors("5A4272 3A2656") : Colors("FFFBD0 FFB84A"));
    }

    static void Robe(SKCanvas canvas)
    {
        const string outline = "M-42-190Q-20-202 0-202Q20-202 42-190Q54-150 46-118Q62-60 80 0Q64 10 52 0Q38 12 24 1Q8 13-8 1Q-24 12-38 0Q-56 10-78 0Q-62-60-46-118Q-54-150-42-190Z";
        canvas.Soft(outline, Copper, 15);
        using SKPath robe = Svg(outline), belt = Svg("M-56-116Q0-98 56-116");
        using var folds = Svg("M-30-100Q-40-50-58 4M-10-96Q-14-46-22 4M12-96Q14-46 16 4M32-100Q42-50 52 4");
        using SKPath hem = Svg("M-84-16Q-58-8-40-15Q-24-6-8-14Q8-4 24-14Q40-5 54-15Q68-8 86-16"), tape = Svg("M-24-200Q-34-160-26-128M24-200Q34-170 28-142");
        // The folds, hem and belt run past the outline of the robe and are cut off by this clip.
        // The tape is drawn after it ends and keeps its full shape.
        using (canvas.Inside(robe))
        {
            canvas.Box(new(20, -210, 90, 20), 0, Line.WithAlpha(34));
            canvas.ShapeLine(folds, 9, Line.WithAlpha(120), blur: 3);
            // The same folds again, 8 to the left and pale: a lit ridge beside each dark crease.
            using (canvas.At(-8, 0)) canvas.ShapeLine(folds, 6, Hex("E0FFEC", 170), blur: 2.4f);
            canvas.Stitch(hem, 4.5f, Gold);
            canvas.ShapeLine(belt, 17, Line.WithAlpha(90), blur: 3);
            canvas.BentRod(belt, 13, Gold);
        }
        canvas.BentRod(tape, 12, Gold.Lighter(0.25f));
        // Six marks on each side, from y = -184 to -139, each 5 long. They follow fixed x values
        // and not the curve of the tape, so a new tape path needs new marks.
        foreach (var side in (int[])[-1, 1])
            for (var y = -184; y < -136; y += 9) canvas.Straight(side * 29 - 4, y, side * 29 + 1, y, 1.8f, Hex("A85A3A"));
    }

    /// <summary>It has slid down from the arm that holds the torch.</summary>
    static void Sleeve(SKCanvas canvas)
    {
        canvas.Soft("M-26-194Q-52-214-72-250Q-92-252-100-240Q-102-186-78-146Q-62-128-48-142Q-44-160-34-170Z", Copper.Lighter(0.2f), 12);
        using var folds = Svg("M-84-232Q-84-184-62-150M-70-232Q-62-196-46-174");
        canvas.ShapeLine(folds, 5, Line.WithAlpha(90), blur: 2);
        using var hem = Svg("M-72-246Q-86-249-96-237");
        canvas.BentRod(hem, 7, Gold);
    }

    /// <summary>Four fingers and a thumb around something upright.</summary>
    static void Grip(SKCanvas canvas, float x, float y)
    {
        canvas.SoftOval(x, y, 13, 14, Skin, 5);
        // The steps -9, -3, 3 and 9 give four fingers; the outer two are a little shorter, 9.2
        // against 10.4.
        for (var finger = -9; finger <= 9; finger += 6) canvas.SoftOval(x + 3, y + finger, 11 - Math.Abs(finger) * 0.2f, 4, Skin, 2.4f);
    }

    static void Crown(SKCanvas canvas)
    {
        // Seven pins, 24 degrees apart and even on both sides of -90. SpoolLady draws them before
        // the hair and the head, which then hide their inner ends.
        for (var turn = -162; turn <= -18; turn += 24)
        {
            SKPoint from = OnCircle(0, -262, 40, turn), pin = OnCircle(0, -262, 73, turn);
            canvas.Rod(from.X, from.Y, pin.X, pin.Y, 4.5f, Hex("FFF0C0"));
            canvas.Ball(pin.X, pin.Y, 7, Gold.Lighter(0.6f), Gold.Darker(0.1f));
        }
    }

    static void Head(SKCanvas canvas, bool isAsleep)
    {
        canvas.SoftBox(new(-14, -228, 14, -190), 8, Skin.Mix(Line, 0.16f), 6);
        // The neck above is placed from her feet; what follows is placed from the head and tilts
        // with it.
        using var head = canvas.AtHead(turn: -3, y: -258);
        canvas.Head(Skin, new(Hex("F0A040"))
        {
            HasLashes = true, IsAsleep = isAsleep, Brows = Line, Smile = 10, Laugh = 0, Gaze = new(-0.08f, 0.04f), Cheeks = Hex("FF7C80", 140),
        });
        canvas.PartedHair(Hair);
        using SKPath waves = Svg("M-46 0Q-44-22-20-34M46 0Q42-24 4-36M-54 20Q-56 50-46 72M54 20Q58 50 48 74"), band = Svg("M-46-25Q0-69 46-25");
        canvas.ShapeLine(waves, 2.6f, Line.WithAlpha(110), blur: 0.8f);
        canvas.BentRod(band, 11, Gold);
        canvas.Ball(0, -47, 8, Hex("FFF0F0"), Hex("F0506A"));
    }

    /// <summary>All of the thread that holds the land together has come from it.</summary>
    static void Spool(SKCanvas canvas, float x, float y, bool isEmpty)
    {
        // Only this glow depends on isEmpty; the body and its windings are drawn either way.
        if (!isEmpty) canvas.Glow(x, y, 50, Hex("FFE08A", 200), Hex("FFC050", 0));
        canvas.Across($"M{x - 19} {y - 26}H{x + 19}V{y + 26}H{x - 19}Z", "FFF6B8 FFC94E D07A3A");
        // Seven windings from -21 to 21, each rising by 3 to the right. The two end discs come
        // afterwards and cover the edges.
        for (var thread = -21; thread < 26; thread += 7) canvas.Straight(x - 18, y + thread, x + 18, y + thread - 3, 2, Hex("C8703A", 150));
        foreach (var end in (int[])[-28, 28]) canvas.Box(Around(x, y + end, 54, 11), 5, Colors("FFF4E0 D89A94"));
    }

    static void Thread(SKCanvas canvas)
    {
        using var way = Svg("M2-92Q-40-60-36-14T-54 100");
        canvas.ShapeLine(way, 12, Hex("FFC050", 130), blur: 4);
        canvas.Stitch(way, 5, Gold);
    }

    static void TorchBowl(SKCanvas canvas, bool isAsleep)
    {
        const float x = -90, y = -352;
        canvas.Rod(x, y + 84, x, y + 30, 13, Gold);
        canvas.Across($"M{x - 27} {y + 10}H{x + 27}L{x + 11} {y + 38}H{x - 11}Z", "FFF6C0 FFC94E A85A4A");
        canvas.Rod(x - 27, y + 10, x + 27, y + 10, 8, Hex("FFE7A0"));
        // The nest takes the place of the fire, and the return keeps the glow and the flames from
        // being drawn over it.
        if (isAsleep)
        {
            canvas.Thing("nest-with-eggs", x, y - 4, 58);
            return;
        }
        canvas.Glow(x, y - 12, 66, Hex("FFFBE0", 240), Hex("FFD870", 130), Hex("FFB040", 0));
        using SKPath flame = Svg("M2-92C10-66 44-52 42-14C40 14 22 30 0 30C-24 30-42 14-39-12C-37-34-20-38-23-66C-8-58-2-50 0-38C9-50 9-70 2-92Z"),
            heart = Svg("M5-54C8-34 27-26 26-4C25 16 13 27 0 27C-15 27-26 14-25 0C-23-16-11-20-12-36C-3-30 1-24 2-16C7-28 8-40 5-54Z");
        // The flame paths are drawn around their own origin, so this move and scale set the fire
        // into the bowl as a whole.
        using var place = canvas.At(x, y - 14, scale: 0.76f);
        canvas.ShapeLine(flame, 12, Hex("FFF0A0", 150), blur: 7);
        canvas.RoundedShape(flame, 4, Hex("FFC048"), Hex("FF8A38"), Hex("FF5A40"));
        canvas.RoundedShape(heart, 4, Hex("FFE468"), Hex("FFD048"), Hex("FFB038"));
        canvas.Oval(0, 12, 13, 14, Hex("FFFEE8"), blur: 4);
    }
}
