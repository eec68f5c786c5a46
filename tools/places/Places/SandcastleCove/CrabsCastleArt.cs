/*
 * Draws one sandcastle in two states, whole by CrabsCastle and flattened by SatOnCastle, out of
 * the towers, spires, walls and flags of SandTowerArt. Both move the canvas to the castle's foot
 * first, so the helpers work in coordinates where (0, 0) is the middle of the foot and up is
 * negative. They paint from back to front without any depth test, so the order of calls decides
 * what stands before what.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;
using static Velmora.Places.SandTowerArt;

namespace Velmora.Places;

/// <summary>A sandcastle as large as a house, with one window; and what is left when a dragon has sat down on it.</summary>
static class CrabsCastleArt
{
    static readonly SKColor Coral = Hex("FF6B5E"), Teal = Hex("22BDB6"), Violet = Hex("9A6CF0");

    /// <summary>(x, y) is the middle of its foot; it is 470 wide and 490 high.</summary>
    public static void CrabsCastle(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(10, 4, 226);
        // The rear pair of turrets stands 64 higher and is narrower, so it looks further away.
        // Keep, mound and wall then cover its feet, and the front pair follows after the wall.
        foreach (var (side, height, color) in new[] { (-98, 214, Teal), (102, 190, Coral) }) Turret(canvas, side, -64, 82, height, color);
        canvas.SandTower(0, -50, 160, 236);
        canvas.SandTower(0, -272, 104, 84);
        canvas.DripSpire(0, -350, 84, 82);
        canvas.SandPennant(0, -424, 62, Violet);
        Beads(canvas, 0, -250, 72);
        // The glow lies under the window, which is drawn next and stays crisp.
        canvas.Glow(0, -196, 84, Hex("FFE27A", 170));
        canvas.SandWindow(0, -160, 52, 74, isLit: true);
        Mound(canvas);
        Wall(canvas);
        foreach (var (side, height, color) in new[] { (-172, 168, Coral), (174, 150, Teal) }) Turret(canvas, side, -6, 104, height, color);
        Door(canvas);
    }

    static void Turret(SKCanvas canvas, float x, float foot, float width, float height, SKColor flag)
    {
        // Spire, flag and beads are placed from the tower's top and width. The spire starts 4
        // below the top to leave no gap, and the flag's foot is sunk into its tip: for width 104
        // the tip is about 79 above the tower and the flag starts at about 71.
        canvas.SandTower(x, foot, width, height);
        canvas.DripSpire(x, foot - height + 4, width * 0.78f, width * 0.8f);
        canvas.SandPennant(x, foot - height - width * 0.68f, width * 0.56f, flag);
        Beads(canvas, x, foot - height + width * 0.2f, width * 0.45f);
    }

    /// <summary>Glass that the sea has polished, pressed into the sand.</summary>
    static void Beads(SKCanvas canvas, float x, float y, float half)
    {
        // Seven beads, three to each side of the middle. The cosine is largest at 0, so the middle
        // bead hangs lowest and the row seems to run around a round wall.
        for (var i = -3; i <= 3; i++)
        {
            var color = (i & 1) == 0 ? Teal : Coral;
            canvas.Ball(x + i * half * 0.29f, y + half * 0.2f * MathF.Cos(i * 0.45f), half * 0.1f, color.Lighter(0.5f), color);
        }
    }

    static void Mound(SKCanvas canvas)
    {
        using var mound = Svg("M-232-2Q-206-58-130-66H130Q206-58 232-2Q120 24 0 24T-232-2Z");
        canvas.SandWall(mound);
    }

    static void Wall(SKCanvas canvas)
    {
        // Nine battlements from -124 to 124. They reach down to -96 while the wall starts at -110,
        // so the wall has to be drawn after them to cover their feet. The mix grows from 0 to
        // about 0.5, as the light comes from the left.
        for (var x = -124; x <= 124; x += 31)
            canvas.Box(new(x - 11, -128, x + 11, -96), 5, Lit.Lighter(0.3f), Sand.Mix(Shaded, (x + 124) / 500f));
        using var wall = Svg("M-136-110H136V-4Q0 22-136-4Z");
        canvas.SandWall(wall);
        foreach (var side in new[] { -88, 88 }) canvas.Scallop(side, -46, 28, side < 0 ? Hex("FF9C8C") : Hex("B58CF0"));
    }

    static void Door(SKCanvas canvas)
    {
        using var frame = Svg("M-50 14V-62A50 50 0 0 1 50-62V14Z");
        using var arch = Svg("M-33 16V-60A33 33 0 0 1 33-60V16Z");
        canvas.SandWall(frame);
        canvas.Shape(arch, Colors("FF9A3C FFCB5C FFF6C0"));
        // Seven pearls over the arch, from 180 at the left through 270 at the top to 360. Radius
        // 42 is about midway between the opening at 33 and the frame's edge at 50.
        for (var turn = 180; turn <= 360; turn += 30)
        {
            var spot = OnCircle(0, -61, 42, turn);
            canvas.Ball(spot.X, spot.Y, 7, White, Hex("F0A8B0"));
        }
        canvas.Oval(0, 20, 58, 10, Lit);
    }

    /// <summary>In its middle is the print of somebody who is very sorry.</summary>
    public static void SatOnCastle(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(10, 4, 226);
        // The leaning towers come first, so that the broken walls hide their feet.
        using (canvas.At(-164, -40, -9)) canvas.SandTower(0, 0, 104, 156);
        using (canvas.At(170, -34, 14)) canvas.SandTower(0, 0, 96, 96);
        // The last number is half the width of the grooves and has to reach past the outline: 90
        // for a piece that ends at 86, 220 for one that ends at 216.
        Broken(canvas, "M-84-40L-79-188L-66-195L-56-190L-50-174L-38-178L-28-171L-26-150H26L29-168L42-163L50-136L61-134L68-108L81-99L86-40Z", 90);
        Broken(canvas, "M-214 0Q-212-44-186-52L-152-58L-147-114L-125-117L-122-136L-104-133L-101-112L-87-109L-79-89L-64-85Q-54-52 0-50Q52-52 60-76L76-82L84-103L102-101L106-124L124-120L127-98L140-91L147-60L184-52Q212-42 216 0Q120 24 0 24T-214 0Z", 220);
        SeatPrint(canvas);
        WashedSteps(canvas);
        foreach (var (side, down, size, turn) in ((int, int, int, int)[])[(-196, 10, 26, 20), (-66, 22, 20, -14), (84, 18, 26, 32), (124, 10, 18, -20), (186, 14, 24, 12)])
            using (canvas.At(side, down, turn)) canvas.Box(Around(0, -size / 2, size, size), 5, Lit.Lighter(0.3f), Sand, Sand.Mix(Shaded, 0.6f));
        using (canvas.At(92, -84, 38)) canvas.SandPennant(0, 0, 84, Hex("B07C9C"));
        canvas.Thing("love-letter", 0, -64, 56, turn: -8, shadow: 4);
    }

    /// <summary>A wall that has come down bucket by bucket. Its thickness shows along the break.</summary>
    static void Broken(SKCanvas canvas, string outline, float half)
    {
        using var wall = Svg(outline);
        // A darker copy, 7 to the right and 6 up, is drawn first and peeps out behind the wall.
        using (canvas.At(7, -6)) canvas.RoundedShape(wall, 4, Sand.Mix(Shaded, 0.6f));
        canvas.SandWall(wall);
        // Courses stops just above y = 0, so an outline handed to Broken needs its foot near
        // there.
        canvas.Courses(wall, half, wall.Bounds.Top + 24);
        // The clip leaves just the inner half of the bright edge, so it doesn't spill onto the
        // darker copy.
        using var clip = canvas.Inside(wall);
        canvas.ShapeLine(wall, 4, Lit.Lighter(0.5f).WithAlpha(150));
    }

    static void SeatPrint(SKCanvas canvas)
    {
        using var print = Svg("M-72-50Q-66-66-34-64Q-10-64 0-58Q10-64 34-64Q66-66 72-50Q70-28 36-28Q12-28 0-38Q-12-28-36-28Q-70-28-72-50Z");
        // The light line sits 3 lower and is then covered by the print, which leaves a lit lower
        // rim and makes the shape look pressed in.
        using (canvas.At(0, 3)) canvas.ShapeLine(print, 4, Lit.Lighter(0.5f));
        canvas.Shape(print, Sand.Mix(Shaded, 0.95f), Sand.Mix(Shaded, 0.55f), Sand.Mix(Shaded, 0.15f));
    }

    /// <summary>They led to the door. The tide has taken a bite out of each.</summary>
    static void WashedSteps(SKCanvas canvas)
    {
        // Each step is a height with its left and right end. The tread rises 7 above that height
        // and covers the riser's upper edge; both outlines are notched at the right.
        foreach (var (top, left, right) in ((int, int, int)[])[(-22, -44, 30), (-6, -58, 46), (10, -74, 34)])
        {
            using SKPath riser = Svg($"M{left} {top}H{right}Q{right - 12} {top + 8} {right - 4} {top + 17}H{left + 5}Q{left + 10} {top + 8} {left} {top}Z"),
                tread = Svg($"M{left + 6} {top - 7}H{right - 30}Q{right - 26} {top + 1} {right - 12} {top - 3}L{right} {top + 2}H{left}Z");
            canvas.Shape(riser, Sand, Sand.Mix(Shaded, 0.7f));
            canvas.RoundedShape(tread, 3, Lit.Lighter(0.3f));
        }
    }
}
