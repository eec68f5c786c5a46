using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Windows, each for its kind of house. Behind a dark one nobody is at home.</summary>
static class WindowArt
{
    public static readonly SKColor[] Lit = Colors("FFFBD2 FFD868 FF9C3C"), Dark = Colors("5A5C9C 2E2C62");

    /// <summary>A small window with a round top. (x, y) is the middle of its sill.</summary>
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

    /// <summary>A window with a cross. At night its light is what one sees first.</summary>
    public static void ForestWindow(this SKCanvas canvas, SKRect box, float radius, bool isLit)
    {
        if (isLit) canvas.BoxGlow(box, radius, 18, Hex("FFD24A", 190));
        canvas.Box(box.Inset(-7), radius + 6, Hex("B8703C"), Hex("7A4030"));
        canvas.Box(box, radius, isLit ? Colors("FFFBD8 FFD65A FFA63C") : Colors("3A2A64 54407C"));
        canvas.Straight(box.MidX, box.Top, box.MidX, box.Bottom, 6, Hex("A05C38"));
        canvas.Straight(box.Left, box.MidY, box.Right, box.MidY, 6, Hex("A05C38"));
    }

    /// <summary>A window with a cross of wood and snow on its sill.</summary>
    public static void SnowyWindow(this SKCanvas canvas, float x, float y, float width, float height, bool isLit, SKColor frame)
    {
        var (box, bar) = (Around(x, y, width, height), width * 0.09f);
        if (isLit) canvas.Glow(x, y, height * 1.25f, Hex("FFA850", 160), Hex("FF8A58", 50), Hex("FF8A58", 0));
        canvas.Box(box.Inset(-bar), bar, frame.Lighter(0.3f), frame.Mix(Shadow, 0.2f));
        canvas.Box(box, bar * 0.5f, isLit ? Lit : Dark);
        canvas.Straight(x, box.Top, x, box.Bottom, bar, frame);
        canvas.Straight(box.Left, y - bar, box.Right, y - bar, bar, frame);
        canvas.Box(Around(x, box.Bottom + bar, width + bar * 5, bar * 2.2f), bar, Colors("FFFFFF C9C6F4"));
    }

    /// <summary>A window with a cross of bars.</summary>
    public static void LitWindow(this SKCanvas canvas, SKRect box, float radius, bool isLit)
    {
        SKColor frame = Hex("6E3A52"), dark = Hex("3A2468");
        if (isLit) canvas.BoxGlow(box, radius, box.Width * 0.3f, Hex("FFD060", 200));
        canvas.Box(box.Inset(-5), radius + 5, Hex("C07A5A"), frame);
        canvas.Box(box, radius, isLit ? Colors("FFFBD8 FFC94A") : [dark.Lighter(0.1f), dark]);
        canvas.Straight(box.MidX, box.Top, box.MidX, box.Bottom, 4, frame);
        canvas.Straight(box.Left, box.MidY, box.Right, box.MidY, 4, frame);
    }
}
