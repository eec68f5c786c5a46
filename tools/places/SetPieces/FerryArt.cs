/*
 * Paints the ferry from back to front: funnel, bridge, lower deck, hull and ring buoy. The order
 * matters, since each roof hides the foot of what stands on it. Both decks come from the same
 * method, with a different box and number of windows. The lit state is handed down to set the
 * funnel's tilt, the pennant and the windows.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A stout ferry with two decks. The middle of its waterline is the origin; from stern to bow it measures 410.</summary>
static class FerryArt
{
    static readonly SKColor Navy = Hex("2E6CB8"), Coral = Hex("FF7A66"), Plum = Hex("5A3068");

    public static void Ferry(this SKCanvas canvas, bool isLit)
    {
        Funnel(canvas, isLit);
        Bridge(canvas, isLit);
        // The roof reaches from -136 down to -122 and so covers the foot of the bridge at -124.
        Deck(canvas, new(-168, -128, 118, -64), 7, isLit);
        Hull(canvas);
        canvas.Thing("ring-buoy", -136, -34, 34, shadow: 3);
    }

    static void Funnel(SKCanvas canvas, bool isLit)
    {
        using var leaning = canvas.At(-70, -180, turn: isLit ? -5 : -17);
        canvas.Across("M-27 6V-58Q0-50 27-58V6Z", "FFA88A FF7A66 A83A68");
        canvas.Across("M-27-24V-42Q0-34 27-42V-24Q0-16-27-24Z", "FFFFFF FFF0DC C8A0C0");
        canvas.Oval(0, -58, 27, 6, Plum);
    }

    static void Bridge(SKCanvas canvas, bool isLit)
    {
        Deck(canvas, new(-124, -184, 64, -124), 4, isLit);
        canvas.Rod(34, -186, 34, -236, 5, Hex("FFF0DC"));
        // The mast stays in both states; only the pennant needs the light.
        if (!isLit) return;
        using var pennant = Svg("M34-236Q10-246-12-232Q8-230 34-218Z");
        canvas.Shape(pennant, Hex("FFE07A"), Hex("FFB048"));
    }

    static void Deck(SKCanvas canvas, SKRect box, int windows, bool isLit)
    {
        using var house = Svg($"M{box.Left} {box.Bottom}V{box.Top}H{box.Right - 14}L{box.Right} {box.Bottom}Z");
        canvas.RoundedShape(house, 6, Hex("FFFBF0"), Hex("FFE4CC"), Hex("E0B0B8"));
        canvas.Box(new(box.Left - 10, box.Top - 8, box.Right + 2, box.Top + 6), 7, Hex("7FE0D4"), Hex("2E9CA4"));
        // The 22 keeps the panes off both walls: a box 286 wide with 7 windows gives a pitch of
        // 37.7, so panes of 27.7 with gaps of 10. The last ends 20 before the right edge, clear of
        // the slanting front.
        var pitch = (box.Width - 22) / windows;
        for (var i = 0; i < windows; i++)
        {
            var pane = SKRect.Create(box.Left + 12 + i * pitch, box.Top + 18, pitch - 10, 24);
            if (isLit) canvas.BoxGlow(pane, 7, 7, Hex("FFC850", 190));
            canvas.Box(pane, 7, isLit ? Colors("FFFCDC FFCB52") : Colors("5A4A80 44345A"));
        }
    }

    static void Hull(SKCanvas canvas)
    {
        using var hull = Svg("M-200-72Q-60-56 80-60Q150-64 208-92Q196-20 150 30H-164Q-196-10-200-72Z");
        canvas.Shape(hull, Navy.Lighter(0.35f), Navy, Navy.Mix(Plum, 0.6f));
        // The stripe, the coral bottom and the inner shade run past the outline on purpose, and
        // the clip trims them to the hull.
        using (canvas.Inside(hull))
        {
            using var band = Svg("M-210-48Q-60-34 80-38Q150-42 214-70");
            canvas.ShapeLine(band, 13, Hex("FFF3DC"));
            canvas.Box(new(-220, -8, 220, 40), 0, Coral, Coral.Mix(Plum, 0.4f));
            canvas.ShapeLine(hull, 26, Plum.WithAlpha(80), blur: 10);
        }
        // Each disc sits 42 beyond x, so they run from -108 to 144 and leave the place near -136
        // to the ring buoy.
        for (var x = -150; x < 110; x += 42) canvas.Disc(x + 42, -22, 8, Hex("FFF3DC"), Hex("C88AA0"));
        // Painted last in the hull, because it hides the seam where the deck's foot meets the
        // hull's upper edge.
        using var rail = Svg("M-200-74Q-60-58 80-62Q150-66 210-94");
        canvas.ShapeLine(rail, 9, Hex("FFE9C8"));
    }
}
