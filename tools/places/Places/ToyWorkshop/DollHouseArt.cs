/*
 * Draws the parts of an open-fronted house: rooms, floorboards, a shingled roof and hanging lamps.
 * DollRoom builds a room from flat shapes, back to front, and calls DollFloor for its boards;
 * DollRoof and DollLamp are separate, so that a caller can lay them over finished rooms. Nothing
 * is kept between calls, and all positions are in the coordinates of the canvas.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Houses whose front is open, as on a dolls' house.</summary>
static class DollHouseArt
{
    /// <summary>
    /// How far the back wall is inset at the sides and the bottom. DollRoom and DollFloor both use
    /// it, which makes the floor meet the wall.
    /// </summary>
    const float Depth = 34;

    static readonly SKColor[] Boards = Colors("E8A468 C47A50");

    /// <summary>A room that one looks into. The pattern is drawn on its back wall.</summary>
    public static void DollRoom(this SKCanvas canvas, SKRect front, SKColor paper, Action<SKRect> pattern)
    {
        SKRect back = new(front.Left + Depth, front.Top + Depth * 0.6f, front.Right - Depth, front.Bottom - Depth);
        // This box fills the whole front and stays visible as the right-hand wall, which has no
        // polygon of its own.
        canvas.Box(front, 0, paper.Mix(Shadow, 0.38f), paper.Mix(Shadow, 0.22f));
        using var left = Polygon(
            new(front.Left, front.Top), new(back.Left, back.Top), new(back.Left, back.Bottom), new(front.Left, front.Bottom));
        canvas.Shape(left, paper.Mix(Shadow, 0.5f), paper.Mix(Shadow, 0.3f));
        canvas.Box(back, 0, paper.Mix(Shadow, 0.16f), paper, paper.Lighter(0.12f));
        // The clip lets a pattern run past the wall's edge, so it needn't fit its last stripe or
        // star.
        using (canvas.Inside(back)) pattern(back);
        canvas.DollFloor(front.Left, front.Right, front.Bottom);
        using var ceiling = Polygon(
            new(front.Left, front.Top), new(front.Right, front.Top), new(back.Right, back.Top), new(back.Left, back.Top));
        canvas.Shape(ceiling, paper.Mix(Shadow, 0.68f), paper.Mix(Shadow, 0.5f));
        canvas.Box(new(back.Left, back.Top, back.Right, back.Top + 60), 0, Shadow.WithAlpha(90), Shadow.Clear());
    }

    /// <summary>Its floorboards; they end at the open front.</summary>
    public static void DollFloor(this SKCanvas canvas, float left, float right, float front)
    {
        using var floor = Polygon(new(left + Depth, front - Depth), new(right - Depth, front - Depth), new(right, front), new(left, front));
        canvas.Shape(floor, Boards[1].Mix(Shadow, 0.25f), Boards[0]);
        canvas.Box(new(left + Depth, front - Depth - 9, right - Depth, front - Depth), 2, Colors("FFF3DC DDB08C"));
        // Both ends of a groove take the same share of their edge, so the grooves spread towards
        // the front: twelve of them, from 0.06 to 0.94.
        for (var share = 0.06f; share < 1; share += 0.08f)
        {
            float far = float.Lerp(left + Depth, right - Depth, share), near = float.Lerp(left, right, share);
            canvas.Straight(far, front - Depth + 2, near, front, 2, Hex("7A3A44", 90));
        }
    }

    /// <summary>The edge of a roof with its shingles, from the eaves on the left over the ridge to the right.</summary>
    public static void DollRoof(this SKCanvas canvas, SKPoint ridge, SKPoint eaves, SKColor tiles)
    {
        float run = ridge.X - eaves.X, fall = eaves.Y - ridge.Y, slope = float.RadiansToDegrees(MathF.Atan2(fall, run));
        // The run must be at least 34, or steps is 0 and the share below becomes 0 / 0. A run of
        // 520 gives 15 steps.
        var steps = (int)(run / 34);
        using var gable = Polyline(eaves, ridge, new(2 * ridge.X - eaves.X, eaves.Y));
        canvas.ShapeLine(gable, 76, Shadow.WithAlpha(120), blur: 14);
        for (var i = 0; i <= steps; i++)
            foreach (var side in (int[])[-1, 1])
            {
                // The share falls from 1 at the eaves to 0 at the ridge, so a higher shingle
                // overlaps the one below it. Each lies 9 degrees flatter than the slope.
                var share = 1 - i / (float)steps;
                using var place = canvas.At(ridge.X + side * run * share, ridge.Y + fall * share, side * (slope - 9));
                canvas.Box(new(-42, -52, 42, -8), 16, tiles.Lighter(0.3f), tiles, tiles.Mix(Shadow, 0.4f));
            }
        canvas.Rod(gable, 34, Hex("FFF0D8"));
        for (var i = 1; i < steps; i += 2)
            foreach (var side in (int[])[-1, 1])
                canvas.Disc(ridge.X + side * run * i / steps, ridge.Y + fall * i / steps, 7, tiles.Lighter(0.2f), tiles);
    }

    /// <summary>A lamp on a cord that begins at (x, y).</summary>
    public static void DollLamp(this SKCanvas canvas, float x, float y, float cord, bool isLit)
    {
        canvas.Straight(x, y, x, y + cord, 4, Hex("5A2E54"));
        using var place = canvas.At(x, y + cord);
        if (isLit) canvas.Glow(0, 32, 84, Hex("FFF6C0", 230), Hex("FFE080", 0));
        canvas.Disc(0, 29, 17, isLit ? Colors("FFFFF0 FFE890") : Colors("B8A8C8 8A78A0"));
        // The shade comes last and hides the upper half of the bulb.
        canvas.Body("M-8 0H8Q12 8 22 12Q38 18 42 30H-42Q-38 18-22 12Q-12 8-8 0Z", Hex("E8455E"));
    }
}
