using static Velmora.Game.Outlines;
using static Velmora.Game.Palette;

namespace Velmora.Game;

/// <summary>What only the level screen draws.</summary>
static class PuzzleArt
{
    public static void SlotTray(this SKCanvas canvas, SKRect tray)
    {
        var rim = tray.Inset(-14);
        canvas.BoxShadow(rim, 46, 14, 14, 140);
        canvas.Box(new(rim.Left, rim.Top, rim.Right, rim.Bottom + 10), 46, Hex("6B3A1E"));
        canvas.Box(rim, 46, Colors("FFD894 E39B4C"));
        canvas.BoxLine(rim.Inset(4), 42, 4, Hex("FFF3CE"));
        canvas.DashedBox(rim.Inset(9), 37, 3, Hex("A8632C", 150));
        canvas.Box(tray, 34, Shadow);
        canvas.Box(new(tray.Left, tray.Top + 6, tray.Right, tray.Bottom), 32, Colors("3A1B66 6A3FA6"));
    }

    public static void SlotRecess(this SKCanvas canvas, float x, float y)
    {
        var box = Around(x, y, 107, 117);
        canvas.Box(box, 24, Shadow.WithAlpha(130));
        canvas.BoxLine(box.Inset(1.5f), 23, 3, Hex("B78BEA", 90));
    }

    /// <summary>A free place of the holding row.</summary>
    public static void HoldingPlace(this SKCanvas canvas)
    {
        var place = Around(0, 0, 132, 134);
        canvas.Box(place, 28, Hex("1E4E4A", 70));
        canvas.DashedBox(place.Inset(3), 26, 4, White.WithAlpha(170));
    }

    /// <summary>The cords on which the level's sign hangs.</summary>
    public static void SignCords(this SKCanvas canvas)
    {
        foreach (var x in new[] { -110, 110 })
        {
            canvas.Straight(x, -60, x, 20, 9, Hex("A8632C"));
            canvas.Straight(x, -60, x, 20, 4, Hex("FFD894"));
        }
    }
}
