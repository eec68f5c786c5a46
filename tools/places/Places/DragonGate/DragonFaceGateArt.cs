/*
 * Draws a gatehouse with a dragon's face as an extension of the canvas, with wall, mouth, two
 * roofs, eyes, horns and snout painted from bottom to top and back to front. DragonFaceGate sets
 * the order, and the later parts hide the edges of the earlier ones. Its isAsleep flag shuts the
 * doors and eyes and takes scales from the roofs, while the rest looks the same in both states.
 * The parts share fixed coordinates, so a height changed in one has to be matched in its
 * neighbours. HookedCoat is also open to other drawings.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A gatehouse that looks like whoever lives in it: two round windows, horns on the ridge, and a mouth that says "Come in".
/// The middle of its foot is the origin; it is 480 wide and 512 high.
/// </summary>
static class DragonFaceGateArt
{
    static readonly SKColor Stone = Hex("FFF0DA"), Blue = Hex("5470CC"), Red = Hex("F2523E"), Jade = Hex("22B295"), Gold = Hex("FFC548");

    public static void DragonFaceGate(this SKCanvas canvas, bool isAsleep)
    {
        canvas.Oval(10, 0, 226, 20, Shadow.WithAlpha(130), blur: 9);
        Foot(canvas);
        Plinth(canvas);
        Mouth(canvas, isAsleep);
        Mane(canvas);
        // The lower roof goes over the top of the wall, and the band with the eyes then covers its
        // ridge at -280. The upper roof follows and hides the top of that band, and the snout at
        // the end lies over the lower roof.
        Roof(canvas, -184, 1, isAsleep);
        canvas.Across("M-142-386H142V-262H-142Z", "FF8A62 F2523E E04440 A02A56");
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 136, -386, side * 136, -264, 15, Red);
            using var place = canvas.At(side * 70, -320, scale: 1.36f);
            Eye(canvas, 0, 0, isAsleep);
        }
        Roof(canvas, -390, 0.8f, isAsleep);
        // The horns start at -426 in their own coordinates. Lowered by -38 they stand at -464, on
        // the ridge of the upper roof, and their tips reach -512, the full height of the gate.
        using (canvas.At(0, -38)) Horns(canvas);
        Snout(canvas);
    }

    /// <summary>Rosy curls below the upper roof, like Tilda's own.</summary>
    static void Mane(SKCanvas canvas)
    {
        // The curls are drawn before the roofs and the band, so only what sticks out at the sides
        // remains visible.
        foreach (var side in (int[])[-1, 1])
            foreach (var (x, y, radius) in ((int, int, int)[])[(152, -400, 30), (186, -374, 32), (198, -332, 34), (184, -290, 36)])
            {
                canvas.Ball(side * x, y, radius, Hex("FF7CA4"));
                canvas.BrushRings(side * x, y, radius - 11, 10, 4, Hex("C83C80", 150));
            }
    }

    static void Snout(SKCanvas canvas)
    {
        using var snout = Svg("M-98-190Q-104-246-52-250Q-26-252 0-240Q26-252 52-250Q104-246 98-190Q70-158 0-160Q-70-158-98-190Z");
        foreach (var side in (int[])[-1, 1])
        {
            // The side mirrors the whisker. It starts at 84, inside the snout's outline, so that
            // the snout drawn later covers its root.
            using var whisker = Svg($"M{side * 84}-190C{side * 120}-146 {side * 156}-196 {side * 190}-164S{side * 232}-104 {side * 206}-100");
            using (canvas.At(3, 7)) canvas.ShapeLine(whisker, 10, Shadow.WithAlpha(110), blur: 4);
            canvas.BentRod(whisker, 10, Gold);
        }
        canvas.Oval(4, -186, 94, 50, Shadow.WithAlpha(170), blur: 11);
        canvas.ShapeLine(snout, 5, Jade.Mix(Hex("0E5468"), 0.66f));
        canvas.Body(snout, Jade.Lighter(0.14f));
        // The chin reaches beyond the outline at the sides and below, and the clip trims it to the
        // snout.
        using (canvas.Inside(snout))
        {
            using var chin = Svg("M-100-196Q-84-178-62-182Q-30-190 0-178Q30-190 62-182Q84-178 100-196V-150H-100Z");
            canvas.Shape(chin, Hex("FFE9B0"), Hex("E8B878"));
            canvas.Oval(0, -242, 60, 9, White.WithAlpha(90), blur: 5);
        }
        using SKPath mouth = Svg("M-88-204Q-84-180-62-182Q-30-190 0-178Q30-190 62-182Q84-180 88-204"), groove = Svg("M0-198V-179");
        canvas.ShapeLine(mouth, 6, Hex("0E5468"));
        canvas.ShapeLine(groove, 4, Hex("0E5468", 150));
        foreach (var side in (int[])[-1, 1])
        {
            using (canvas.At(side * 34, -212, turn: side * 24)) canvas.Oval(0, 0, 13, 9, Hex("0E5468"));
            canvas.Oval(side * 70, -206, 15, 9, Hex("FF8CB0", 170), blur: 4);
        }
    }

    static void Foot(SKCanvas canvas)
    {
        using var wall = Svg("M-206-190H206L222 0H-222Z");
        canvas.Body(wall, Stone);
        using var clip = canvas.Inside(wall);
        for (var row = 0; row < 6; row++)
            for (var column = -4; column < 5; column++)
            {
                // Bricks of 57 by 27 on a grid of 62 by 32 leave joints of 5, and odd rows shift
                // by half a step, 31. The outer bricks run past the sloping wall and are clipped.
                var brick = Around(column * 62 + row % 2 * 31, -16 - row * 32, 57, 27);
                // The sum is taken before the &, and & 3 gives 0 to 3 for negative columns too,
                // where % could go below zero. Column -4 in row 1 gives -1 & 3 = 3, so the alpha
                // is 34 + 36 = 70.
                canvas.Box(brick, 8, White.WithAlpha(120), Blue.WithAlpha((byte)(34 + (column + row * 3 & 3) * 12)));
            }
        canvas.Box(new(-230, -190, 230, -128), 0, Shadow.WithAlpha(130), Shadow.Clear());
        canvas.Box(new(-230, -50, 230, -24), 0, Shadow.Clear(), Shadow.WithAlpha(70));
    }

    /// <summary>Large stones that carry the wall, and reach into the ground.</summary>
    static void Plinth(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
            for (var stone = 0; stone < 3; stone++)
            {
                // The stones sit at 208, 154 and 100 from the middle. The innermost reach in to
                // 72, and the frame of the mouth, drawn next, covers that edge.
                var x = side * (208 - stone * 54);
                canvas.Box(Around(x, -11, 56, 32), 9, Stone, Stone.Mix(Blue, 0.16f), Stone.Mix(Shadow, 0.5f));
                canvas.Straight(x - 20, -23, x + 20, -23, 4, White.WithAlpha(110));
            }
    }

    static void Mouth(SKCanvas canvas, bool isShut)
    {
        using var arch = Svg("M-76 0V-76Q-76-148 0-148Q76-148 76-76V0Z");
        // The three lines share one path, and the filling covers their inner halves. What stays is
        // a frame 15 wide, with red up to 10 and gold up to 2.5.
        canvas.ShapeLine(arch, 30, Red.Mix(Shadow, 0.25f));
        canvas.ShapeLine(arch, 20, Red);
        canvas.ShapeLine(arch, 5, Gold);
        canvas.Shape(arch, isShut ? Colors("8A3C58 5C2A58") : Colors("FFB04A FFD870 FFF6C4"));
        // The clip lasts to the end of the method. It also cuts the fangs, which start above the
        // arch at -152, along its curve.
        using var clip = canvas.Inside(arch);
        if (isShut) Doors(canvas);
        else Hall(canvas);
        foreach (var side in (int[])[-1, 1]) canvas.Body($"M{side * 18}-152H{side * 50}L{side * 35}-108Z", Hex("FFFBF0"));
    }

    static void Doors(SKCanvas canvas)
    {
        canvas.Straight(0, -150, 0, 0, 5, Shadow);
        foreach (var side in (int[])[-1, 1])
        {
            // The nine studs form three columns, at 18, 38 and 58 from the gap, and three rows, at
            // -24, -54 and -84.
            for (var stud = 0; stud < 9; stud++) canvas.Ball(side * (18 + stud % 3 * 20), -24 - stud / 3 * 30, 5, Hex("D8A060"));
            canvas.OvalLine(side * 14, -66, 9, 11, 4, Hex("E8B468"));
        }
    }

    /// <summary>A hook for coats, and somebody's steps up to the kitchen.</summary>
    static void Hall(SKCanvas canvas)
    {
        // Each step is 13 higher and 9 narrower on both sides than the one before, so the flight
        // seems to lead away from the door.
        for (var step = 0; step < 4; step++)
            canvas.Box(new(-56 + step * 9, -16 - step * 13, 56 - step * 9, -2 - step * 13), 3, Hex("FFE4A0"), Hex("E8804C"));
        canvas.Rod(-60, -100, 60, -100, 6, Hex("B85A44"));
        foreach (var (x, color) in ((int, string)[])[(-44, "3C78D8"), (44, "E84C78")]) canvas.HookedCoat(x, -98, 52, Hex(color));
        foreach (var side in (int[])[-1, 1]) canvas.Body($"M{side * 78} 8V-150L{side * 60}-130V-6Z", Red);
    }

    /// <summary>A coat on its hook at (x, y).</summary>
    public static void HookedCoat(this SKCanvas canvas, float x, float y, float height, SKColor cloth)
    {
        // The coat is drawn about 100 high and scaled to the height asked for, so 52 gives a scale
        // of 0.52. The hook is at the origin and the cloth hangs below it.
        using var place = canvas.At(x, y, scale: height / 100);
        using var hook = Svg("M0-6Q14-2 10 10Q4 18 0 12");
        canvas.ShapeLine(hook, 5, Gold);
        canvas.Body("M-14 12Q-30 16-38 40L-46 74Q-38 82-30 76L-26 56L-34 98Q0 110 34 98L26 56L30 76Q38 82 46 74L38 40Q30 16 14 12Z", cloth);
        canvas.Body("M-14 11L0 40L14 11Q0 4-14 11Z", cloth.Mix(White, 0.55f));
        canvas.Straight(0, 42, 0, 100, 2.5f, cloth.Mix(Shadow, 0.45f));
        foreach (var button in (int[])[54, 72, 90]) canvas.Disc(6, button, 3.4f, Gold);
    }

    /// <summary>
    /// A shut eye ends after the lid, before the pupil. The highlights are not mirrored, so both
    /// eyes catch the light from the upper left.
    /// </summary>
    static void Eye(SKCanvas canvas, float x, float y, bool isShut)
    {
        if (!isShut) canvas.Glow(x, y, 62, Hex("FFE08A", 190), Hex("FFC060", 0));
        canvas.Ball(x, y, 38, Gold);
        canvas.Disc(x, y, 30, isShut ? Colors("3C9C90 2C6C88") : Colors("FFFFF0 FFF0A8 FFCA58"));
        if (isShut)
        {
            using var place = canvas.At(x, y);
            using var lid = Svg("M-24 2Q0 22 24 2M-15 10L-20 18M15 10L20 18");
            canvas.ShapeLine(lid, 5, Hex("1C2C58"));
            return;
        }
        canvas.Disc(x, y + 1, 22, Hex("241C58"), Hex("5A3CB8"), Hex("A878F0"));
        canvas.Disc(x, y + 1, 13, Hex("1C1448"));
        canvas.Disc(x - 8, y - 8, 8, White);
        canvas.Disc(x + 8, y + 9, 4, White.WithAlpha(220));
    }

    /// <summary>
    /// The y is where the roof sits, with the ridge 96 above it and the eaves near it; the scale
    /// shrinks the whole roof around that point.
    /// </summary>
    static void Roof(SKCanvas canvas, float y, float scale, bool isWorn)
    {
        using var place = canvas.At(0, y, scale: scale);
        using var tiles = Svg("M-234-34Q-170-22-142-94H142Q170-22 234-34Q220 6 156 10Q0 18-156 10Q-220 6-234-34Z");
        using (canvas.At(0, 9)) canvas.Shape(tiles, Red.Mix(Shadow, 0.2f), Red.Mix(Shadow, 0.55f));
        canvas.RoundedShape(tiles, 6, Jade.Lighter(0.35f), Jade, Jade.Mix(Hex("1C3C90"), 0.5f));
        using (canvas.Inside(tiles))
            for (var row = 0; row < 6; row++)
                for (var column = -9; column < 10; column++)
                {
                    // The pattern depends only on row and column, so the same scales are missing
                    // in both roofs each time. In row 1 they are columns 6 and -5, where the sums
                    // are 33 and -22.
                    var isLost = isWorn && (column * 5 + row * 3) % 11 == 0;
                    // Spacing grows from 21 to 29 and the radius from 13 to 18 towards the eaves,
                    // so the scales fan out with the roof. Odd rows shift by half a scale, and the
                    // clip trims the ends.
                    Scale(canvas, (column + row % 2 * 0.5f) * (21 + row * 1.6f), -92 + row * 19, 13 + row, isLost);
                }
        canvas.Rod(-146, -96, 146, -96, 15, Gold);
        foreach (var side in (int[])[-1, 1]) canvas.Ball(side * 232, -38, 11, Gold);
    }

    static void Scale(SKCanvas canvas, float x, float y, float radius, bool isLost)
    {
        // The dark disc, 3 lower, shows as a rim that sets each scale off from the next.
        canvas.Disc(x, y + 3, radius, Hex("144C80", 110));
        canvas.Disc(x, y, radius, isLost ? Colors("3C4470 2C2850") : [Jade.Lighter(0.42f), Jade, Jade.Mix(Hex("1C4C98"), 0.4f)]);
    }

    static void Horns(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var horn = Svg($"M{side * 92}-426Q{side * 96}-458 {side * 128}-470M{side * 102}-450Q{side * 96}-466 {side * 100}-474");
            canvas.BentRod(horn, 13, Gold);
        }
        canvas.Ball(0, -444, 17, Hex("FF7A68"));
    }
}
