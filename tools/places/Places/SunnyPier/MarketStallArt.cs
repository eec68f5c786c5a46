/*
 * Paints a stall in a space 200 units wide whose origin is the middle of its foot, with heights as
 * negative y. MarketStall lays down shadow and back wall, then light or shutter, then posts,
 * counter and awning, each over the last. An open stall differs from a shut one only in its wall,
 * its glow and its slats.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A wooden stall with a striped awning. Small wares stand on its counter or, as its sign, on its roof.</summary>
static class MarketStallArt
{
    const int Stripes = 7;

    /// <summary>(x, y) is the middle of its foot. The counter is at 38 % of its height, the roof at 82 %.</summary>
    public static void MarketStall(this SKCanvas canvas, float x, float y, float width, SKColor color, bool isOpen)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        canvas.Oval(14, 0, 112, 13, Shadow.WithAlpha(110), blur: 7);
        canvas.Box(new(-84, -168, 84, -4), 6, isOpen ? Colors("FFD98A FFB868 B8743C") : Colors("6A5266 56405A"));
        if (isOpen) canvas.Glow(0, -130, 92, Hex("FFFBD0", 230));
        else Shutter(canvas);
        foreach (var side in new[] { -88, 88 }) canvas.Rod(side, -172, side, -4, 12, Hex("FFF3E0"));
        Counter(canvas, color);
        Awning(canvas, color);
    }

    static void Shutter(SKCanvas canvas)
    {
        // Five slats, from -150 to -86, each 14 high with a gap of 2. The lowest reaches below
        // -84, where the counter is painted over it.
        for (var y = -150; y < -84; y += 16) canvas.Box(new(-80, y, 80, y + 14), 4, Colors("C9A68C A27F78"));
    }

    static void Counter(SKCanvas canvas, SKColor color)
    {
        canvas.Box(new(-92, -78, 92, -2), 8, Colors("FFF8EA F3D3B0"));
        for (var i = 0; i < 4; i++) canvas.Box(new(-84 + i * 43, -62, -47 + i * 43, -10), 7, color.Lighter(0.5f), color.Lighter(0.15f));
        canvas.Box(new(-102, -86, 102, -70), 7, Colors("F6C58A C98541"));
    }

    static void Awning(SKCanvas canvas, SKColor color)
    {
        canvas.Box(new(-92, -140, 92, -118), 0, Shadow.WithAlpha(90), Shadow.Clear());
        for (var i = 0; i < Stripes; i++)
        {
            // Seven stripes of 32 make 224, from -112 to 112. The upper edge is drawn in to 0.78
            // of that, about 87 on each side, where the rod ends.
            float left = -112 + i * 32, right = left + 32;
            var cloth = i % 2 == 0 ? color : Hex("FFF8EA");
            using var stripe = Svg($"M{left * 0.78f}-188H{right * 0.78f}L{right}-138Q{right}-120 {left + 16}-120T{left}-138Z");
            canvas.Shape(stripe, cloth.Lighter(0.3f), cloth, cloth.Mix(Shadow, 0.16f));
        }
        canvas.Rod(-88, -188, 88, -188, 8, color.Lighter(0.2f));
    }
}
