/*
 * Paints a mare from back to front, so what comes later covers the joins of what came before:
 * tail, far legs, body, near hooves, mane, scarf and at last the head. Points are measured from
 * the ground where she stands, with y negative upwards, while Head, Ear and NearHoof have origins
 * of their own that their callers place with At. The blanket is painted while the clip to her body
 * is still in force. MaresEars and Sneeze are separate pictures with their own origins, and
 * SneezingMare calls neither.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The vet's largest patient, 470 wide and 560 high, on her way to the left. She stands on (0, 0), and sneezes.</summary>
static class SneezingMareArt
{
    static readonly SKColor Chestnut = Hex("D9804C"), Cream = Hex("FFE4A8"), Sock = Hex("FFF6E8"), Hoof = Hex("7A4A6A"), Ink = Hex("3A1C40");
    static readonly SKColor Wool = Hex("FF5F7C"), Mint = Hex("2FBFB0");

    /// <summary>
    /// The shade of what is turned away from the light: far legs, belly, brow and far ear. It is
    /// mixed anew at each reading, from the same coat as the near side, so a change of Chestnut
    /// changes both.
    /// </summary>
    static SKColor Far => Chestnut.Mix(Sunlight.Plum, 0.27f);

    public static void SneezingMare(this SKCanvas canvas)
    {
        Tail(canvas);
        FarLegs(canvas);
        // One outline from three chains of joints, each a point and a thickness. The first climbs
        // from the rump to the top of the neck; the legs begin inside the trunk at y = -236, so
        // that they grow out of it, and end at y = -14, just above the hooves.
        using (var body = JointedBodyArt.Coat(
            [(120, -258, 66), (40, -246, 62), (-40, -246, 64), (-96, -262, 60), (-132, -318, 46), (-166, -388, 37), (-186, -430, 32)],
            [(122, -236, 64), (104, -172, 36), (132, -122, 18), (146, -98, 14), (137, -56, 10.5f), (133, -30, 12), (124, -14, 10)],
            [(-100, -236, 52), (-104, -172, 25), (-105, -126, 16), (-106, -106, 15.5f), (-106, -62, 10.5f), (-107, -30, 12), (-115, -14, 10)]))
        {
            canvas.Soft(body, Chestnut, 17);
            // From here to the end of the block nothing can spill over her outline, which is why
            // the socks and lights may be plain ovals, larger than the places they colour.
            using var clip = canvas.Inside(body);
            canvas.Oval(10, -182, 92, 20, Far.WithAlpha(150), blur: 14); // her belly
            canvas.Oval(142, -292, 42, 20, White.WithAlpha(80), blur: 12);
            canvas.Oval(-142, -270, 14, 44, White.WithAlpha(90), blur: 10); // her chest, towards the light
            using var thigh = Svg("M78-236Q74-186 100-160");
            canvas.ShapeLine(thigh, 7, Far.WithAlpha(110), blur: 5);
            foreach (var x in new[] { 132, -108 }) canvas.SoftOval(x, -20, 27, 36, Sock, 6);
            foreach (var (x, y, size) in new[] { (146, -250, 7), (164, -232, 5), (132, -222, 5), (156, -208, 4), (146, -186, 3) }) canvas.Oval(x, y, size, size * 0.9f, Hex("FFE6C0", 120), blur: 1.5f);
            Blanket(canvas);
        }
        // The hooves come after the clip has ended, as they reach below the legs. Each stands 6 to
        // the left of its leg's last joint: 124 gives 118, and -115 gives -121.
        foreach (var x in new[] { 118, -121 }) NearHoof(canvas, x, 0, 0, Hoof);
        Mane(canvas);
        Scarf(canvas);
        using var head = canvas.At(-202, -440, turn: -33, scale: 1.06f);
        // This stretches the head along its own axes, after the turn. With the 1.06 above it comes
        // to about 0.99 in length and 1.08 in height. Scale opens no scope, so it lasts until head
        // is disposed.
        canvas.Scale(0.93f, 1.02f);
        Head(canvas);
    }

    /// <summary>One of them has left the ground: it's a large sneeze.</summary>
    static void FarLegs(SKCanvas canvas)
    {
        using (var legs = JointedBodyArt.Coat(
            [(80, -226, 56), (60, -168, 30), (80, -122, 16), (91, -100, 13), (78, -58, 10), (72, -32, 11), (62, -16, 9)],
            [(-112, -228, 44), (-150, -190, 23), (-178, -162, 15), (-186, -150, 14), (-172, -112, 9.5f), (-164, -90, 11), (-154, -82, 9)]))
        {
            canvas.Soft(legs, Far, 10);
            using var clip = canvas.Inside(legs);
            // Only the standing leg gets a sock: the oval ends at y = -52, and the lifted leg
            // stays above that.
            canvas.SoftOval(68, -20, 26, 32, Sock.Mix(Sunlight.Plum, 0.2f), 5);
        }
        NearHoof(canvas, 57, -4, 0, Hoof.Mix(Sunlight.Plum, 0.25f));
        // The lifted hoof is placed and turned by hand to suit the last joint at (-154, -82). If
        // that joint moves, these numbers must follow.
        NearHoof(canvas, -142, -68, -52, Hoof.Mix(Sunlight.Plum, 0.25f));
    }

    /// <summary>
    /// Serves the far legs too, in a darker colour. The origin is at the sole, so (x, y) is where
    /// the hoof meets the ground and turn tilts it about that point.
    /// </summary>
    static void NearHoof(SKCanvas canvas, float x, float y, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Soft("M-9-21Q4-26 16-20L20-2Q2 3-23-1Q-22-10-9-21Z", color, 5);
    }

    static void Tail(SKCanvas canvas)
    {
        // Seven locks share nearly one root and fan out below. The remainders of i keep the ends
        // and colours uneven: lock 0 ends at (230, -86), lock 1 at (228, -102) and lock 6 at (158,
        // -86).
        for (var i = 0; i < 7; i++)
            canvas.Lock(new(164, -296 + i * 3), new(236 - i * 5, -330 + i * 14), new(254 - i * 8, -200 + i * 8), new(230 - i * 12 + i % 2 * 10, -86 - i % 3 * 16), 21, Cream.Mix(Hex("E89A50"), i % 3 * 0.17f));
    }

    /// <summary>It flies, as her whole head does.</summary>
    static void Mane(SKCanvas canvas)
    {
        // Counts down so that the upper locks fall over the lower ones. Lock 9 is rooted at (-78,
        // -300), low on the neck, and lock 0 at (-186, -462), behind the ears.
        for (var i = 9; i >= 0; i--)
        {
            float x = -186 + i * 12, y = -462 + i * 18;
            canvas.Lock(new(x, y), new(x + 66, y - 44 + i * 3), new(x + 66, y + 40), new(x + 126 - i * 8, y + 40 + i % 3 * 14 - i * 2), 23, Cream.Mix(Hex("E89A50"), i % 3 * 0.14f));
        }
        // Painted over the locks, this strip hides their roots and makes one crest of them.
        canvas.Soft("M-196-474Q-150-474-132-420Q-104-366-78-340Q-92-322-112-346Q-150-392-172-430Z", Cream.Mix(Hex("E89A50"), 0.1f), 9);
    }

    static void Blanket(SKCanvas canvas)
    {
        using var blanket = Svg("M-62-330H104Q122-250 108-196Q24-162-56-190Q-76-256-62-330Z");
        // The shadow is the same outline, moved by (3, 7) and laid first, so only a soft edge of
        // it shows below the blanket.
        using (canvas.At(3, 7)) canvas.ShapeLine(blanket, 8, Sunlight.Plum.WithAlpha(100), blur: 6);
        canvas.Soft(blanket, Mint, 14);
        using var clip = canvas.Inside(blanket);
        foreach (var (x, width) in new[] { (-34, 14), (-12, 5), (52, 5), (76, 14) })
        {
            using var stripe = Svg($"M{x}-330Q{x + 16}-250 {x + 2}-160");
            canvas.ShapeLine(stripe, width, Hex("FFF2CC", 225));
        }
        using SKPath hem = Svg("M-60-196Q24-168 112-202"), seam = Svg("M-60-207Q24-179 112-213");
        canvas.ShapeLine(hem, 13, Hex("FFD25A"));
        // The seam is the hem's curve raised by 11. As the hem reaches 6.5 to either side of its
        // line, the stitches run just above it.
        canvas.Stitch(seam, 3, White);
        canvas.Disc(22, -246, 25, White, Hex("FFEDE0"));
        canvas.Box(Around(22, -246, 32, 11), 3, Hex("F0445E"));
        canvas.Box(Around(22, -246, 11, 32), 3, Hex("F0445E"));
    }

    static void Scarf(SKCanvas canvas)
    {
        using SKPath end = Svg("M-86-356Q-44-366-10-342Q22-322 54-336L58-296Q18-282-18-302Q-50-322-84-312Z"), wound = Svg("M-212-386Q-160-334-82-368Q-66-344-82-322Q-156-288-206-340Q-222-364-212-386Z");
        // The fringe goes first, and the scarf's loose end then covers where the threads begin.
        foreach (var i in new[] { 0, 1, 2, 3 }) canvas.Rod(55 + i, -331 + i * 10, 72 + i, -334 + i * 11, 5, Wool.Lighter(0.35f));
        foreach (var part in new[] { end, wound })
        {
            using (canvas.At(3, 8)) canvas.ShapeLine(part, 5, Sunlight.Plum.WithAlpha(90), blur: 5);
            canvas.Soft(part, Wool, 10);
            // The clip belongs to one turn of the loop. It must end before the next part, or the
            // second would be cut to what both have in common.
            using var clip = canvas.Inside(part);
            for (var x = -236; x < 70; x += 13)
            {
                using var rib = Svg($"M{x}-400Q{x + 14}-340 {x + 4}-280");
                canvas.ShapeLine(rib, 3, Wool.Mix(Sunlight.Plum, 0.35f).WithAlpha(110));
            }
            // It is drawn for both parts but shows on the loose end alone, for the wound part
            // stops left of x = -66.
            using var stripe = Svg("M28-350Q40-310 34-270");
            canvas.ShapeLine(stripe, 11, Hex("FFF2CC", 230));
        }
    }

    /// <summary>Its nose points to the left; her eye is at the origin.</summary>
    static void Head(SKCanvas canvas)
    {
        Ear(canvas, 22, -52, 22, Far);
        canvas.Soft("M-50 46Q-92 62-120 48Q-134 38-122 26L-60 20Z", Chestnut.Mix(Sunlight.Plum, 0.1f), 6); // her chin
        // The open mouth lies over the chin and under the skull, whose lower edge becomes the
        // upper lip. The tongue must therefore come before the skull as well.
        canvas.Soft("M-136 8Q-124 42-96 38Q-72 36-62 20Z", Hex("8C2448"), 4);
        canvas.Oval(-98, 32, 16, 6, Hex("FF7A90"));
        using var skull = Svg("M52-60C24-82-14-78-38-56C-64-42-96-42-124-44C-152-46-170-30-170-10C-170 8-156 18-138 16C-120 16-104 22-88 32C-70 44-48 62-14 68C28 74 64 52 70 14C74-16 70-42 52-60Z");
        canvas.Soft(skull, Chestnut, 13);
        using (canvas.Inside(skull))
        {
            canvas.Soft("M10-84Q-14-66-40-48Q-76-34-128-34Q-150-46-126-60Q-60-84 10-84Z", White, 4); // her blaze
            canvas.Oval(-150, -10, 42, 40, Hex("FFD8C4"), blur: 9);
            canvas.Oval(-168, -20, 20, 26, Hex("FF5068", 210), blur: 8); // it's a bad cold
            using var chops = Svg("M-170 8Q-140 24-118 12");
            canvas.ShapeLine(chops, 6, Far.WithAlpha(80), blur: 3);
            canvas.Oval(22, 44, 46, 12, Far.WithAlpha(70), blur: 9);
        }
        canvas.Soft("M-157-19Q-148-30-139-23Q-134-14-143-11Q-153-9-157-19Z", Hex("A8405C"), 2);
        canvas.Oval(-34, 26, 21, 13, Hex("FF6A80", 150), blur: 5);
        using SKPath lid = Svg("M-38-10Q-14 20 20-4"), lashes = Svg("M-31 0L-43 9M-18 8L-24 20M-2 9L0 22M12 3L22 13"), brow = Svg("M-40-32Q-16-42 8-30");
        canvas.ShapeLine(lid, 8, Ink);
        canvas.ShapeLine(lashes, 5, Ink);
        canvas.ShapeLine(brow, 6, Far);
        // The near ear follows the skull and the far one precedes it; that order alone tells them
        // apart in depth.
        Ear(canvas, 44, -48, 40, Chestnut);
        foreach (var (i, (x, y)) in new[] { (-30, -34), (-8, -24), (16, -20) }.Index())
            canvas.Lock(new(44, -66), new(20 + i * 8, -104 + i * 4), new(x - 14, -78), new(x, y), 14, Cream.Mix(Hex("E89A50"), i % 2 * 0.17f));
    }

    /// <summary>All that looks out where she has hidden; her forehead begins at (0, 0).</summary>
    public static void MaresEars(this SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 }) Ear(canvas, side * 25, 4, side * 11, Chestnut);
        canvas.Soft("M-44 80Q-50-14 0-16Q50-14 44 80Z", Chestnut, 10);
        // The outer locks come first and the middle one last, on top. For x = 20 the tip is at
        // (10, 40); for x = -18, the third, it is at about (-24, 36).
        foreach (var (i, x) in new[] { 20, 10, -18, -8, 1 }.Index()) canvas.Lock(new(2, -26), new(x - 4, -44), new(x * 1.4f - 4, -4), new(x * 0.9f - 8, 40 - i * 2), 8, Cream.Mix(Hex("E89A50"), i % 3 * 0.2f));
    }

    static void Ear(SKCanvas canvas, float x, float y, float turn, SKColor coat)
    {
        // The origin is the foot of the ear, so it turns there as a real one would. The outline is
        // 56 high, and 70 after scaling.
        using var place = canvas.At(x, y, turn, 1.25f);
        canvas.Soft("M-17 8Q-22-26 2-56Q22-26 15 8Z", coat, 6);
        canvas.Soft("M-8 4Q-12-22 1-42Q12-22 7 4Z", Hex("FFB0A8"), 4);
    }

    /// <summary>Where it all goes, from her nostrils at (0, 0) to the left.</summary>
    public static void Sneeze(this SKCanvas canvas)
    {
        // The puffs grow with their distance from the nostrils, from 11 at x = -18 to 34 at x =
        // -120. The white ones that follow brighten the middle.
        foreach (var (x, y, size) in new[] { (-18, 0, 11), (-40, -6, 18), (-44, 12, 18), (-74, -18, 27), (-78, 20, 28), (-112, -28, 32), (-120, 22, 34), (-138, -4, 30) })
            canvas.SoftOval(x, y, size, size * 0.92f, Hex("EEF8FF"), 9);
        foreach (var (x, y, size) in new[] { (-46, 2, 14), (-78, 0, 24), (-114, -2, 36) }) canvas.Oval(x, y, size, size, White, blur: 4);
        // The pointed end of a drop is at its right. The lower it flies, the further it is turned,
        // so the point still trails back towards the nose.
        foreach (var (x, y, turn, size) in new[] { (-186, -22, 4, 1.5f), (-174, 46, -28, 1.9f), (-112, 76, -52, 1.5f) })
            using (canvas.At(x, y, turn, size)) canvas.Soft("M15 0Q4 1-1 6Q-11 7-11 0Q-11-7-1-6Q4-1 15 0Z", Hex("A8E8FF"), 3);
    }
}
