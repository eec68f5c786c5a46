/*
 * Paints the animals of the shore, each around its own origin, so the caller moves the canvas
 * first. Far limbs, tails and stalks are drawn before the body, near limbs and faces after it,
 * because the order alone decides what overlaps what. Several skins go through one shared painter
 * that shades inside an outline. The guiding dolphin's body, belly and fins can also be had on
 * their own, and the crab's right claw and the whale's spout are left for the caller to draw.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who lives where the sea begins.</summary>
static class ShoreFolkArt
{
    /// <summary>A crab, 150 wide, that stands on (0, 0). Its right claw is drawn apart: it may hold something up.</summary>
    public static void RoundCrab(this SKCanvas canvas, SKColor shell)
    {
        canvas.GroundShadow(2, 0, 58);
        var dark = shell.Mix(Sunlight.Plum, 0.22f);
        // The legs come before the shell, which hides their roots; side mirrors them, and each
        // further pair starts 7 lower and reaches less far out.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
                canvas.Limb($"M{side * 30} {-34 + i * 7}Q{side * (62 - i * 5)} {-44 + i * 12} {side * (62 - i * 13)} {-14 + i * 6}", 9, dark);
        canvas.CrabClaw(shell, isRight: false);
        foreach (var x in new[] { -17, 17 }) canvas.Limb($"M{x}-72V-94", 9, shell);
        canvas.Soft("M-50-44Q-54-84 0-84Q54-84 50-44Q34-10 0-10Q-34-10-50-44Z", shell, 12);
        foreach (var x in new[] { -17, 17 })
        {
            canvas.SoftOval(x, -98, 12, 13, White, 4);
            canvas.Oval(x + 2, -96, 6, 7.5f, Ink);
            canvas.Disc(x - 0.5f, -99.5f, 2.4f, White);
        }
        foreach (var x in new[] { -31, 31 }) canvas.Oval(x, -42, 8, 5, Hex("FFB0A0", 200));
        using var smile = Svg("M-14-46Q0-32 14-46");
        canvas.ShapeLine(smile, 4.5f, Hex("8A1F44"));
    }

    /// <summary>Raised, with its shoulder at the crab's side.</summary>
    public static void CrabClaw(this SKCanvas canvas, SKColor shell, bool isRight)
    {
        // Saves the canvas and restores it at the end of the method, so the mirroring does not
        // reach what the caller draws next.
        using var mirrored = new SKAutoCanvasRestore(canvas);
        // One claw is written out, the left; the right is its mirror image about x = 0.
        if (isRight) canvas.Scale(-1, 1);
        canvas.Limb("M-44-54Q-70-56-68-78", 13, shell);
        canvas.Soft("M-72-76Q-92-92-82-116Q-76-128-66-124Q-72-112-64-102Q-58-112-52-118Q-42-104-52-86Q-58-74-72-76Z", shell, 7);
    }

    /// <summary>A turtle, 200 wide, that stands on (0, 0) and looks to the left.</summary>
    public static void RoundTurtle(this SKCanvas canvas, SKColor shell, SKColor skin)
    {
        canvas.GroundShadow(0, 0, 84);
        // These are the far legs: darker, and under the shell because they come first.
        foreach (var way in new[] { "M26-24Q34-2 22 0", "M-14-24Q-20-2-34 0" }) canvas.Limb(way, 22, skin.Mix(Sunlight.Plum, 0.25f));
        canvas.Soft("M60-30Q92-34 98-14Q80-12 62-14Z", skin, 5);
        canvas.Soft("M-62-24Q-62-106 6-108Q74-106 80-24Q8-4-62-24Z", shell, 14);
        // Each plate is a hexagon, twice half in width and 1.44 times half in height: the one with
        // 24 runs from -16 to 32 and is about 35 high.
        foreach (var (x, y, half) in ((int, int, int)[])[(8, -70, 24), (-34, -52, 14), (50, -52, 14), (-10, -34, 13), (30, -34, 13)])
            canvas.Soft($"M{x - half} {y}L{x - half * 0.5f} {y - half * 0.72f}H{x + half * 0.5f}L{x + half} {y}L{x + half * 0.5f} {y + half * 0.72f}H{x - half * 0.5f}Z", shell.Lighter(0.35f), 5);
        using (canvas.At(-48, -46, turn: 24)) // its neck comes out of the shell
        {
            canvas.Oval(0, 0, 21, 31, shell.Lighter(0.45f));
            canvas.Oval(-3, 1, 17, 26, shell.Mix(Sunlight.Plum, 0.7f));
        }
        canvas.Limb("M-44-42Q-72-46-74-92", 34, skin);
        // The rim goes over the foot of the neck, and the near legs over the rim.
        canvas.Soft("M-68-30Q8-8 86-30Q92-14 76-12Q8 6-58-12Q-76-16-68-30Z", shell.Lighter(0.45f), 5);
        foreach (var way in new[] { "M58-18Q66 0 54 0", "M-48-18Q-52-2-66 0" }) canvas.Limb(way, 24, skin);
        canvas.SoftOval(-80, -108, 32, 29, skin, 9);
        using var face = canvas.At(-83, -112);
        canvas.Features(new(Hex("A06A28")) { EyesApart = 11.5f, EyeSize = 11, BrowWidth = 0, Smile = 9, MouthY = 19 });
    }

    /// <summary>Wet skin: its edges are crisp, bright where the light falls and deep blue below.</summary>
    static void Sleek(this SKCanvas canvas, SKPath path, SKColor skin, float depth)
    {
        var deep = skin.Mix(Hex("1A2C9C"), 0.5f);
        canvas.Shape(path, skin.Lighter(0.16f), skin, skin.Mix(deep, 0.35f));
        using var clip = canvas.Inside(path);
        // Moved up and left, the line leaves the clip on the lit side and comes in on the other,
        // so the dark lies along the lower right; at a depth of 12 it moves by 3.6 and 4.2.
        using (canvas.At(-depth * 0.3f, -depth * 0.35f)) canvas.ShapeLine(path, depth, deep.WithAlpha(130), blur: depth * 0.2f);
        // The opposite shift leaves a thin bright edge inside the upper left; it comes second to
        // stay crisp over the blur.
        using (canvas.At(1, 1.4f)) canvas.ShapeLine(path, 2.6f, skin.Lighter(0.55f));
    }

    static void Sleek(this SKCanvas canvas, string svg, SKColor skin, float depth)
    {
        // This overload makes the path and so disposes of it; the other leaves its path to the
        // caller.
        using var path = Svg(svg);
        canvas.Sleek(path, skin, depth);
    }

    /// <summary>A dolphin, 230 wide, in the middle of a leap to the left; (0, 0) is on the water below it.</summary>
    public static void LeapingDolphin(this SKCanvas canvas)
    {
        var skin = Hex("3E9CF2");
        canvas.Oval(4, 0, 84, 11, Hex("0D5E9E", 110), blur: 7);
        canvas.Soft("M86-70Q112-84 128-66Q112-60 104-50Q108-34 92-20Q76-34 82-60Z", skin, 7);
        canvas.Soft("M4-138Q18-172 50-172Q40-150 46-122Z", skin, 7);
        // Line breaks are white space to SVG path data, so the text can be split between points.
        canvas.Soft("""
            M-112-48Q-112-58-84-66Q-80-98-52-118Q-10-148 40-128Q84-108 98-60Q92-50 84-54
            Q66-82 36-86Q-4-90-36-64Q-56-48-78-44Q-104-38-112-48Z
            """, skin, 14);
        canvas.Soft("M-108-46Q-84-52-66-58Q-30-98 20-98Q62-94 88-56Q66-82 36-86Q-4-90-36-64Q-56-48-78-44Q-100-40-108-46Z", Hex("EAF8FF"), 4);
        canvas.Soft("M-30-80Q-32-46-4-28Q4-54-6-86Z", skin, 7);
        canvas.Oval(-56, -86, 5.5f, 7, Ink);
        canvas.Disc(-58, -89, 2.2f, White);
        canvas.Oval(-64, -72, 8, 5, Hex("FF9CC0", 150), blur: 1.5f);
    }

    /// <summary>A dolphin who shows visitors around, 130 wide and 250 high; he floats upright and looks to the left. One fin holds a pole at (-86, -132), which has to be drawn before.</summary>
    public static void GuidingDolphin(this SKCanvas canvas, SKColor skin)
    {
        // The far fin, a little darker, is laid over the pole that is already there and under the
        // body.
        canvas.Sleek("M-4-162Q-36-162-62-148Q-80-140-90-145Q-101-143-99-131Q-92-119-74-120Q-38-124-6-118Z", skin.Mix(Shadow, 0.1f), 6);
        using (var grip = Svg("M-90-144Q-80-138-83-127")) canvas.ShapeLine(grip, 3, Hex("1A2C9C", 150));
        canvas.DolphinsFins(skin);
        // The block ends the clip with the body, so the parts after it are not cut to its outline.
        using (var body = DolphinsBody())
        {
            canvas.Sleek(body, skin, 12);
            using var clip = canvas.Inside(body);
            canvas.Soft(DolphinsBelly, Hex("F2FBFF"), 6);
            canvas.Oval(6, -222, 18, 8, White.WithAlpha(90), blur: 6);
        }
        canvas.Sleek("M-16-146Q8-156 18-132Q24-104 44-84Q14-78-4-98Q-22-120-16-146Z", skin.Lighter(0.1f), 7);
        using (var smile = Svg("M-70-177Q-52-167-37-174Q-30-178-28-186")) canvas.ShapeLine(smile, 4, Ink.WithAlpha(200));
        canvas.Oval(-24, -204, 9, 11.5f, Ink);
        canvas.Disc(-27, -209, 3.8f, White);
        canvas.Disc(-21.5f, -198, 2, White.WithAlpha(200));
        canvas.Oval(-12, -184, 10, 6.5f, Hex("FF8FB8", 170), blur: 2);
    }

    /// <summary>
    /// It runs beyond the body on the left, to x = -110, so it has to be drawn inside a clip of
    /// DolphinsBody.
    /// </summary>
    public const string DolphinsBelly = "M-100-172Q-60-164-38-166Q-16-150-8-124Q6-84-6-54L-40-20L-90-60L-110-150Z";

    /// <summary>On his back and at his tail.</summary>
    public static void DolphinsFins(this SKCanvas canvas, SKColor skin)
    {
        canvas.Sleek("M36-158Q62-146 66-98Q52-108 38-94Z", skin, 6);
        using var tail = canvas.At(-20, -26, turn: 48, scale: 0.9f);
        canvas.Sleek("M-11-10Q-18 6-48 12Q-62 18-56 27Q-28 34 0 21Q28 34 56 27Q62 18 48 12Q18 6 11-10Z", skin, 6);
    }

    /// <summary>His body without fins.</summary>
    public static SKPath DolphinsBody() => JointedBodyArt.Coat(
        [(-26, -22, 9), (-10, -35, 13), (5, -52, 18.5f), (14, -73, 25), (18, -97, 31), (16, -123, 35), (9, -150, 36), (-1, -176, 35), (-12, -197, 34)],
        [(-34, -186, 17), (-65, -181, 8.5f)]);

    /// <summary>A conch, 150 wide, that lies on (0, 0). Awake, it sings at the top of its voice.</summary>
    public static void SingingConch(this SKCanvas canvas, SKColor color, bool isSilent)
    {
        canvas.GroundShadow(4, 0, 66);
        // The spire and the body whorl lean together by 38 degrees; the lip and the face come
        // after the block, in upright coordinates.
        using (canvas.At(-6, -50, turn: -38))
        {
            (int Y, int Width, int Height)[] whorls = [(-96, 11, 13), (-80, 19, 14), (-61, 30, 18), (-37, 44, 25)];
            // From the tip towards the mouth, so each wider whorl covers the lower part of the one
            // before.
            foreach (var (y, width, height) in whorls) canvas.SoftOval(0, y, width, height, color, 6);
            canvas.Soft("M-58-8Q-54-44 0-44Q56-44 60-6Q60 44 4 56Q-56 48-58-8Z", color, 13);
            using var grooves = Svg("M-52-22Q0-44 54-20M-40-48Q0-62 40-48M-27-68Q0-78 27-68");
            canvas.ShapeLine(grooves, 4, color.Lighter(0.55f).WithAlpha(190));
        }
        canvas.Soft("M20-74Q62-90 70-48Q74-8 44-4Q18-4 16-34Q14-60 20-74Z", color.Lighter(0.6f), 7);
        canvas.Shape(Svg("M30-64Q56-74 60-44Q62-16 44-14Q28-14 26-36Q24-54 30-64Z"), color.Mix(Hex("7A1F4E"), 0.75f), color.Mix(Hex("7A1F4E"), 0.35f));
        // A silent conch has no face: eyes, mouth and cheeks are left out, while the shell stays
        // the same.
        if (isSilent) return;
        using var eyes = Svg("M-42-50Q-35-60-28-50M-14-54Q-7-64 0-54");
        canvas.ShapeLine(eyes, 4.5f, Hex("7A1F4E"));
        canvas.Oval(-18, -32, 8, 10, Hex("7A1F4E"));
        canvas.Oval(-18, -27, 5, 4, Hex("FF7F9C"));
        foreach (var x in new[] { -44, 8 }) canvas.Oval(x, -38, 7, 5, Hex("FF6F94", 150), blur: 1);
    }

    /// <summary>A whale, 230 wide, who has come up to look; (0, 0) is on the water below the middle of her. Her spout is drawn apart.</summary>
    public static void CuriousWhale(this SKCanvas canvas)
    {
        SKColor skin = Hex("3E8CF0"), belly = Hex("E4F4FF");
        canvas.Sleek("M60-30Q88-58 92-92Q66-94 62-118Q88-126 104-108Q120-128 146-120Q144-94 116-90Q122-40 88 12H50Z", skin, 7);
        using var body = Svg("M-80 34C-116 14-138-44-106-86Q-72-122-16-120Q50-114 84-54Q100-22 96 34Z");
        canvas.Sleek(body, skin, 12);
        // The chin shape reaches past the body on the left and below, so the clip gives it the
        // whale's outline.
        using (canvas.Inside(body))
        {
            using var chin = Svg("M-140-40Q-66-14-20-32Q10-10 22 40H-140Z");
            canvas.Shape(chin, belly, belly.Mix(skin, 0.16f));
            using var grooves = Svg("M-104-8Q-70 0-20-10M-104 8Q-60 16-10 4");
            canvas.ShapeLine(grooves, 4, Hex("A8C8F0"));
        }
        canvas.Sleek("M2-36Q4-2 44 12Q52-20 30-46Q12-56 2-36Z", skin.Lighter(0.06f), 6);
        foreach (var x in new[] { -88, -30 })
        {
            canvas.SoftOval(x, -62, 11, 13, White, 3);
            canvas.Oval(x - 2, -60, 6.5f, 9, Ink);
            canvas.Disc(x - 5, -65, 2.8f, White);
        }
        using var smile = Svg("M-78-40Q-62-28-46-40");
        canvas.ShapeLine(smile, 4.5f, Ink);
        foreach (var x in new[] { -98, -18 }) canvas.Oval(x, -42, 9, 5, Hex("FF9CC0", 170), blur: 1.5f);
    }

    /// <summary>It stands on the whale's blowhole, 70 high.</summary>
    public static void WhaleSpout(this SKCanvas canvas)
    {
        SKColor water = Hex("9ADCFF", 190);
        // The jet rises as one stem 12 wide and parts into two falling arches; the same closed
        // path serves for the blurred halo and for the water over it.
        using (var jet = Svg("M-6 0Q-3-34-12-56Q-24-72-36-56Q-44-44-43-22Q-50-50-38-66Q-20-84 0-66Q20-84 38-66Q50-50 43-22Q44-44 36-56Q24-72 12-56Q3-34 6 0Z"))
        {
            canvas.ShapeLine(jet, 5, White.WithAlpha(120), blur: 3);
            canvas.Shape(jet, White.WithAlpha(240), water);
        }
        foreach (var (x, y, size) in new[] { (-43, -10, 4), (43, -8, 4), (0, -82, 5), (-18, -88, 3), (20, -90, 3.5f), (-32, -30, 2.5f), (31, -32, 2.5f) })
            canvas.Disc(x, y, size, White, water);
    }

    /// <summary>A lobster of old family, 170 wide; (0, 0) is under his tail. He looks through an eyeglass.</summary>
    public static void NobleLobster(this SKCanvas canvas)
    {
        SKColor shell = Hex("FF5148"), dark = shell.Mix(Sunlight.Plum, 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            using var feeler = Svg($"M{side * 10}-118Q{side * 30}-160 {side * 62}-152");
            canvas.ShapeLine(feeler, 4, dark);
            for (var leg = 0; leg < 3; leg++) canvas.Limb($"M{side * 22} {-62 + leg * 15}Q{side * 50} {-70 + leg * 17} {side * (56 - leg * 5)} {-40 + leg * 18}", 7, dark);
            // The claw's arm goes first, so that the plated claw hides its end.
            canvas.Limb($"M{side * 26}-80Q{side * 58}-74 {side * 58}-98", 12, dark);
            Armour($"M{side * 56}-92Q{side * 34}-110 {side * 42}-140Q{side * 50}-156 {side * 58}-150Q{side * 56}-134 {side * 62}-124" +
                $"Q{side * 70}-136 {side * 76}-146Q{side * 92}-134 {side * 84}-108Q{side * 76}-90 {side * 56}-92Z", 7);
        }
        // From the tail upward: the plates are 26 high but 14 apart, so each laps 12 over the one
        // before, and the breastplate then covers the top of the last.
        foreach (var (y, half) in new[] { (-4, 17), (-18, 22), (-32, 26) }) Armour($"M{-half} {y}Q{-half} {y - 13} 0 {y - 13}T{half} {y}Q{half} {y + 13} 0 {y + 13}T{-half} {y}Z", 6);
        Armour("M-32-44Q-40-112 0-122Q40-112 32-44Q0-28-32-44Z", 12);
        canvas.Soft("M-20-58L0-48L20-58V-40L0-48L-20-40Z", Hex("4A3C9C"), 4);
        foreach (var x in new[] { -14, 14 })
        {
            canvas.SoftOval(x, -100, 11, 12, White, 3);
            canvas.Oval(x + 1, -98, 5.5f, 7, Ink);
        }
        // The ring is centred on the right eye and drawn over it; the chain starts near its right
        // edge.
        canvas.OvalLine(14, -100, 15, 15, 4, GoldThread);
        using var chain = Svg("M28-94Q36-74 26-58");
        canvas.ShapeLine(chain, 2.5f, GoldThread);
        canvas.Soft("M0-80Q-12-88-28-76Q-14-70 0-74Q14-70 28-76Q12-88 0-80Z", Hex("FFE9D8"), 3); // white whiskers

        // Uses canvas, shell and dark from the method around it. After the fill, two shifted lines
        // shade the plate from within: the dark one goes up and left and so stays at the lower
        // right, the light one does the reverse.
        void Armour(string svg, float depth)
        {
            using var path = Svg(svg);
            canvas.Shape(path, shell.Lighter(0.22f), shell, dark);
            using var clip = canvas.Inside(path);
            using (canvas.At(-depth * 0.4f, -depth * 0.45f)) canvas.ShapeLine(path, depth * 1.3f, Hex("8E1E4E", 170), blur: depth * 0.35f);
            using (canvas.At(depth * 0.3f, depth * 0.35f)) canvas.ShapeLine(path, depth * 0.45f, Hex("FFC8A8", 220), blur: 1);
        }
    }
}
