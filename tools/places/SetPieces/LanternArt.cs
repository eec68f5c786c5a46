using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Small lights of people who live without a lamp post.</summary>
static class LanternArt
{
    /// <summary>A storm lantern that stands or hangs; (x, y) is the middle of its foot.</summary>
    public static void FoxWoodsLantern(this SKCanvas canvas, float x, float y, float height, bool isLit)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        if (isLit) canvas.Glow(0, -38, 100, Hex("FFD86A", 190));
        using var handle = Svg("M-20-66C-26-108 26-108 20-66");
        canvas.ShapeLine(handle, 4, Hex("8A4E3C"));
        canvas.Box(Around(0, -38, 42, 52), 15, isLit ? Colors("FFFBD8 FFD24A FF9A3E") : Colors("7C78A8 5A5488"));
        if (isLit) canvas.Oval(0, -34, 8, 15, White, blur: 3);
        canvas.Box(Around(0, -68, 46, 12), 6, Hex("E88A4A"), Hex("9A3E3A"));
        canvas.Box(Around(0, -7, 52, 14), 6, Hex("E88A4A"), Hex("9A3E3A"));
    }

    /// <summary>It hangs on a long thread; (x, y) is its middle.</summary>
    public static void PaperLantern(this SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        canvas.Straight(x, y - size * 4, x, y, 2.5f, color.Mix(Shadow, 0.5f));
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Glow(0, 0, 130, color.Lighter(0.3f).WithAlpha(150));
        canvas.Oval(0, 0, 50, 44, color);
        canvas.Glow(0, 6, 48, White.Mix(LampLight, 0.5f), color.Clear());
        foreach (var rib in (int[])[14, 34]) canvas.OvalLine(0, 0, rib, 43, 2.5f, color.Mix(Shadow, 0.3f).WithAlpha(110));
        canvas.Box(Around(0, -43, 34, 9), 4, color.Mix(Shadow, 0.4f));
        canvas.Box(Around(0, 43, 34, 9), 4, color.Mix(Shadow, 0.4f));
    }

    /// <summary>A window with a cross. At night its light is what one sees first.</summary>
    public static void Window(this SKCanvas canvas, SKRect box, float radius, bool isLit)
    {
        if (isLit) canvas.BoxGlow(box, radius, 18, Hex("FFD24A", 190));
        canvas.Box(box.Inset(-7), radius + 6, Hex("B8703C"), Hex("7A4030"));
        canvas.Box(box, radius, isLit ? Colors("FFFBD8 FFD65A FFA63C") : Colors("3A2A64 54407C"));
        canvas.Straight(box.MidX, box.Top, box.MidX, box.Bottom, 6, Hex("A05C38"));
        canvas.Straight(box.Left, box.MidY, box.Right, box.MidY, 6, Hex("A05C38"));
    }
}
