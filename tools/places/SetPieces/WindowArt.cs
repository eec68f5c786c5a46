using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class WindowArt
{
    /// <summary>A small window with a round top. (x, y) is the middle of its sill. Behind a dark one nobody is at home.</summary>
    public static void CottageWindow(this SKCanvas canvas, float x, float y, float width, float height, bool isLit, SKColor frame)
    {
        using var place = canvas.At(x, y);
        if (isLit) canvas.Glow(0, -height / 2, height * 1.15f, Hex("FFE07A", 150));
        float half = width / 2, shoulder = half - height;
        using var opening = Svg($"M{-half} 0V{shoulder}A{half} {half} 0 0 1 {half} {shoulder}V0Z");
        canvas.RoundedShape(opening, 11, frame.Lighter(0.25f), frame.Mix(Shadow, 0.25f));
        canvas.Shape(opening, isLit ? Colors("FFF9D0 FFD45A FFAE3C") : Colors("3A2A5C 5A4A78"));
        canvas.Straight(0, 0, 0, -height + 2, 4.5f, frame);
        canvas.Straight(-half, -height * 0.46f, half, -height * 0.46f, 4.5f, frame);
        canvas.Box(Around(0, 4, width + 20, 9), 4, frame.Lighter(0.35f), frame.Mix(Shadow, 0.2f));
    }
}
