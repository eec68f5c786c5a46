/*
 * Paints shapes straight onto a canvas through extension methods that keep no state. For the bar,
 * SlotBarFrame calls SlotTray first, then SlotRecess for each slot and ExtraSlot last, because
 * later paint covers earlier. The order of the lines within a method matters for the same reason.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Puzzle;

/// <summary>What only the level screen draws.</summary>
static class PuzzleArt
{
    public static void SlotTray(this SKCanvas canvas, SKRect tray)
    {
        var rim = tray.Inset(-14);
        canvas.BoxShadow(rim, 46, 14, 14, 140);
        // Reaches 10 lower than the rim painted over it, so a brown strip stays visible as the
        // tray's thickness.
        canvas.Box(new(rim.Left, rim.Top, rim.Right, rim.Bottom + 10), 46, Hex("6B3A1E"));
        canvas.Box(rim, 46, Colors("FFD894 E39B4C"));
        canvas.BoxLine(rim.Inset(4), 42, 4, Hex("FFF3CE"));
        canvas.DashedBox(rim.Inset(9), 37, 3, Hex("A8632C", 150));
        canvas.Box(tray, 34, Shadow);
        // Begins 6 lower than the shadow beneath it, which leaves a dark strip along the upper
        // edge.
        canvas.Box(new(tray.Left, tray.Top + 6, tray.Right, tray.Bottom), 32, Colors("3A1B66 6A3FA6"));
    }

    public static void SlotRecess(this SKCanvas canvas, float x, float y)
    {
        var box = Around(x, y, 107, 117);
        canvas.Box(box, 24, Shadow.WithAlpha(130));
        canvas.BoxLine(box.Inset(1.5f), 23, 3, Hex("B78BEA", 90));
    }

    /// <summary>Sets the eighth slot apart: a seam before it, and a golden rim.</summary>
    public static void ExtraSlot(this SKCanvas canvas, float x, float y)
    {
        canvas.BoxLine(Around(x, y, 103, 113), 22, 4, Hex("FFD894", 200));
        // 58.5 is half the distance between slots: with the seventh at 292.5 and the eighth at
        // 409.5, the seam falls at 351.
        canvas.Straight(x - 58.5f, y - 56, x - 58.5f, y + 56, 4, Hex("FFD894"));
    }

    /// <summary>A free place of the holding row.</summary>
    public static void HoldingPlace(this SKCanvas canvas)
    {
        var place = Around(0, 0, 132, 134);
        canvas.Box(place, 28, Hex("1E4E4A", 70));
        canvas.DashedBox(place.Inset(3), 26, 4, White.WithAlpha(170));
    }

    /// <summary>The cords on which the level's sign hangs.</summary>
    public static void SignCords(this SKCanvas canvas, float top)
    {
        foreach (var x in new[] { -110, 110 })
        {
            canvas.Straight(x, top, x, 20, 9, Hex("A8632C"));
            canvas.Straight(x, top, x, 20, 4, Hex("FFD894"));
        }
    }

    /// <summary>A toy windmill: six folded sails around a golden pin.</summary>
    public static void Pinwheel(this SKCanvas canvas, float radius)
    {
        var colors = Colors("FF6FA8 FFD23E 57C8FF 8BE05A B583FF FF8A5C");
        for (var i = 0; i < colors.Length; i++)
        {
            // Six colours give steps of 60 degrees. The sails are drawn for a radius of 100, so a
            // radius of 210 scales them by 2.1.
            using var turned = canvas.At(0, 0, i * 360f / colors.Length, radius / 100);
            using var sail = Svg("M0 0C-4-40 8-78 46-86C40-62 46-30 0 0Z");
            using var fold = Svg("M0 0C14-26 40-44 46-86C64-56 48-14 0 0Z");
            canvas.RoundedShape(sail, 5, colors[i].Lighter(0.35f), colors[i]);
            canvas.RoundedShape(fold, 5, colors[i].Darker(0.12f), colors[i].Darker(0.3f));
        }
        // The pin lies outside the scaled space of the sails and takes its size from the radius.
        // Painted last, it covers the point where they meet.
        canvas.Disc(0, 0, radius * 0.12f, Hex("A85408"));
        canvas.Disc(0, 0, radius * 0.09f, Colors("FFF7B0 FFB224"));
    }
}
