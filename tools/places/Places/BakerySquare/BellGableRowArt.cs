using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A house in a row: its front, how wide it is and how high its eaves are.</summary>
record BellGable(SKColor Paint, float Width, float Height, SKColor Awning);

/// <summary>Narrow old houses with bell gables, wall to wall.</summary>
static class BellGableRowArt
{
    const float Floor = 104;
    static readonly SKColor Trim = Hex("FFF8E8");

    /// <summary>
    /// One side of a street that runs away from the player. Foot is where it ends, far away; from there it comes nearer, and
    /// doubles in size after half of the depth. The houses are named from the farthest to the nearest.
    /// </summary>
    public static void BellGableRow(this SKCanvas canvas, SKPoint vanishing, SKPoint foot, float depth, params BellGable[] houses)
    {
        using var street = canvas.At(0, 0);
        canvas.Concat(new SKMatrix(-vanishing.X / depth, 0, foot.X, -vanishing.Y / depth, 1, foot.Y, -1 / depth, 0, 1));
        foreach (var house in houses)
        {
            canvas.BellGableHouse(house);
            canvas.Translate(house.Width, 0);
        }
    }

    /// <summary>Seen from the front, to the right of (0, 0).</summary>
    public static void BellGableHouse(this SKCanvas canvas, BellGable house)
    {
        var (paint, width, height, awning) = house;
        canvas.Box(new(width * 0.7f, -height - 96, width * 0.84f, -height), 3, Hex("F0A284"), Hex("A85C6C"));
        canvas.Box(new(width * 0.67f, -height - 100, width * 0.87f, -height - 88), 3, Hex("FFD0A8"), Hex("C88078"));
        using var front = Svg(
            $"M0 0V{-height}Q{width * 0.2f} {-height} {width * 0.24f} {-height - 46}Q{width * 0.3f} {-height - 96} {width / 2} {-height - 100}" +
            $"Q{width * 0.7f} {-height - 96} {width * 0.76f} {-height - 46}Q{width * 0.8f} {-height} {width} {-height}V0Z");
        canvas.Shape(front, paint.Lighter(0.3f), paint, paint.Mix(Shadow, 0.16f));
        canvas.ShapeLine(front, 7, Trim);
        Round(canvas, width / 2, -height - 34);
        for (var y = -height + 18; y < -Floor - 60; y += 84)
            foreach (var x in new[] { 0.28f, 0.72f }) Window(canvas, width * x, y, paint);
        canvas.Box(new(14, -Floor + 20, width * 0.55f, -16), 5, Colors("FFF3B0 FFC25A"));
        canvas.Box(new(width * 0.66f, -Floor + 16, width - 12, 0), 12, awning.Lighter(0.1f), awning.Mix(Shadow, 0.35f));
        canvas.Awning(6, width - 6, -Floor, 26, awning);
    }

    static void Round(SKCanvas canvas, float x, float y)
    {
        canvas.Disc(x, y, 19, Trim, Hex("E2C4B4"));
        canvas.Disc(x, y, 13, Colors("FFF3B0 FFB050"));
    }

    static void Window(SKCanvas canvas, float x, float y, SKColor paint)
    {
        foreach (var side in new[] { -1, 1 }) canvas.Box(Around(x + side * 22, y + 26, 13, 50), 2, paint.Mix(Shadow, 0.35f), paint.Mix(Shadow, 0.5f));
        canvas.Box(Around(x, y + 26, 32, 56), 4, Trim);
        canvas.Box(Around(x, y + 26, 24, 48), 3, Hex("BFE6F4"), Hex("6C9CC8"));
        canvas.Straight(x, y + 4, x, y + 48, 3, Trim);
        canvas.Straight(x - 12, y + 20, x + 12, y + 20, 3, Trim);
        canvas.Box(Around(x, y + 57, 44, 9), 4, Hex("6CC070"), Hex("2F8A68"));
        for (var i = -2; i <= 2; i++) canvas.Disc(x + i * 9, y + 51 + i % 2 * 3, 5, i % 2 == 0 ? Hex("FF6A6A") : Hex("FFE27A"));
    }
}
