/*
 * Builds a sandcastle in two states, whole and crushed, from the towers, spires, pennants and
 * walls of SandTowerArt, which also lends the colours Lit, Sand and Shaded. Both public methods
 * move the canvas to the middle of the foot, and the private helpers draw in those coordinates
 * without a shift of their own. The castle is painted from back to front: rear turrets, keep,
 * mound, wall, front turrets, door. A changed order would bring hidden feet and joints into view.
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
        // The rear turrets stand at y = -64, above the front ones at -6, and are narrower, which
        // makes them look farther away. The mound and the wall, drawn later, cover their feet.
        foreach (var (side, height, color) in new[] { (-98, 214, Teal), (102, 190, Coral) }) Turret(canvas, side, -64, 82, height, color);
        canvas.SandTower(0, -50, 160, 236);
        canvas.SandTower(0, -272, 104, 84);
        canvas.DripSpire(0, -350, 84, 82);
        canvas.SandPennant(0, -424, 62, Violet);
        Beads(canvas, 0, -250, 72);
        canvas.Glow(0, -196, 84, Hex("FFE27A", 170));
        canvas.SandWindow(0, -160, 52, 74, isLit: true);
        Mound(canvas);
        Wall(canvas);
        foreach (var (side, height, color) in new[] { (-172, 168, Coral), (174, 150, Teal) }) Turret(canvas, side, -6, 104, height, color);
        Door(canvas);
    }

    /// <summary>
    /// Everything is stacked from the foot upwards. With foot -64, width 82 and height 214 the
    /// spire starts at -274, 4 below the top of the tower so that no gap shows, and the pennant at
    /// about -334.
    /// </summary>
    static void Turret(SKCanvas canvas, float x, float foot, float width, float height, SKColor flag)
    {
        canvas.SandTower(x, foot, width, height);
        canvas.DripSpire(x, foot - height + 4, width * 0.78f, width * 0.8f);
        canvas.SandPennant(x, foot - height - width * 0.68f, width * 0.56f, flag);
        Beads(canvas, x, foot - height + width * 0.2f, width * 0.45f);
    }

    /// <summary>Glass that the sea has polished, pressed into the sand.</summary>
    static void Beads(SKCanvas canvas, float x, float y, float half)
    {
        for (var i = -3; i <= 3; i++)
        {
            // The lowest bit also tells odd from even below zero, where % 2 would give -1. The row
            // therefore runs coral, teal, coral and so on, with coral at both ends.
            var color = (i & 1) == 0 ? Teal : Coral;
            // The cosine is 1 in the middle and about 0.22 at the ends, so the chain hangs lowest
            // in the middle, as if laid around a round tower.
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
        // Nine battlements from -124 to 124. They reach down to -96, but the wall drawn after them
        // starts at -110 and hides their lower ends. The share of Shaded grows from 0 on the left
        // to almost 0.5 on the right; the f keeps the division from being cut to whole numbers.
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
        // Seven pearls over the top of the arch from left to right. Their radius of 42 lies midway
        // between the opening's 33 and the frame's 50, so a change to either moves the band they
        // sit on.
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
        // Each tower is drawn at (0, 0) of its own tilted place, so it leans about its foot. The
        // heap comes afterwards and buries both feet.
        using (canvas.At(-158, -50, -9)) canvas.SandTower(0, 0, 104, 150);
        using (canvas.At(168, -40, 14)) canvas.SandTower(0, 0, 96, 92);
        using var heap = Svg("M-234 0Q-226-70-168-92T-96-112Q-70-116-62-84Q-40-46 8-44T74-80Q86-108 118-96Q196-84 234 0Q120 26 0 26T-234 0Z");
        canvas.SandWall(heap);
        // The clip keeps the blurred shadows of the print within the heap; without it they would
        // darken whatever is behind.
        using (canvas.Inside(heap))
        {
            canvas.Oval(6, -54, 84, 34, Shaded.WithAlpha(150), blur: 10);
            foreach (var side in new[] { -32, 42 }) canvas.Oval(side, -36, 36, 22, Shaded.WithAlpha(120), blur: 6);
        }
        foreach (var (side, down, size) in new[] { (-110, 10, 24), (-60, 20, 16), (96, 14, 26), (150, 12, 16) })
            canvas.Ball(side, down, size, Lit, Sand.Mix(Shaded, 0.6f));
        using (canvas.At(74, -86, 38)) canvas.SandPennant(0, 0, 84, Hex("B07C9C"));
        canvas.Thing("love-letter", -6, 0, 66, turn: -8, shadow: 4);
    }
}
