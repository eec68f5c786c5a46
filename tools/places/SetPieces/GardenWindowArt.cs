using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class GardenWindowArt
{
    /// <summary>A window with a cross of glazing bars. Radius rounds its corners; half its width makes it a porthole. Without a view, it is dark outside.</summary>
    public static void GardenWindow(this SKCanvas canvas, SKRect box, float radius, bool isLit, SKColor[]? view = null)
    {
        if (isLit) canvas.BoxGlow(box.Inset(-8), radius, 14, Hex("FFD25A", 170));
        canvas.Box(box.Inset(-8), radius + 8, Hex("FFF8E6"), Hex("E2B9A0"));
        canvas.Box(box, radius, isLit ? Colors("FFF9C8 FFD25A FF9F4A") : view ?? Colors("4A3D6E 6E5C8C"));
        using var clip = canvas.Inside(box, radius);
        canvas.Oval(box.Left, box.Top, box.Width * 0.7f, box.Height * 0.5f, White.WithAlpha(isLit ? (byte)60 : (byte)30));
        canvas.Straight(box.MidX, box.Top, box.MidX, box.Bottom, 6, Hex("FFF3DC"));
        canvas.Straight(box.Left, box.MidY, box.Right, box.MidY, 6, Hex("FFF3DC"));
    }
}
