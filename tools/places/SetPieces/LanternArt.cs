/*
 * Paints four kinds of lantern, each in a space 100 units to its height or size, which At scales
 * to what the caller asks for. They differ in their anchor: the foot for the storm lantern and the
 * lamp post, the middle for the paper one, the hook for the miner's. Glows under the body light
 * the surroundings.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Lights that one lights by hand.</summary>
static class LanternArt
{
    /// <summary>A storm lantern that stands or hangs; (x, y) is the middle of its foot.</summary>
    public static void FoxWoodsLantern(this SKCanvas canvas, float x, float y, float height, bool isLit)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        if (isLit) canvas.Glow(0, -38, 100, Hex("FFD86A", 190));
        using var handle = Svg("M-20-66C-26-108 26-108 20-66");
        canvas.ShapeLine(handle, 4, Hex("8A4E3C"));
        // The glass spans y = -64 to -12 and runs 2 units under both the lid and the foot, so no
        // gap shows. The lid also hides the ends of the handle.
        canvas.Box(Around(0, -38, 42, 52), 15, isLit ? Colors("FFFBD8 FFD24A FF9A3E") : Colors("7C78A8 5A5488"));
        if (isLit) canvas.Oval(0, -34, 8, 15, White, blur: 3);
        canvas.Box(Around(0, -68, 46, 12), 6, Hex("E88A4A"), Hex("9A3E3A"));
        canvas.Box(Around(0, -7, 52, 14), 6, Hex("E88A4A"), Hex("9A3E3A"));
    }

    /// <summary>It hangs on a long thread; (x, y) is its middle.</summary>
    public static void PaperLantern(this SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        // Drawn before the scaling, so the thread is 2.5 wide at any size. It ends at the middle,
        // where the paper covers it.
        canvas.Straight(x, y - size * 4, x, y, 2.5f, color.Mix(Shadow, 0.5f));
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Glow(0, 0, 130, color.Lighter(0.3f).WithAlpha(150));
        canvas.Oval(0, 0, 50, 44, color);
        // This second glow lies on the paper and fades into its own colour made clear, so the
        // light seems to come from within.
        canvas.Glow(0, 6, 48, White.Mix(LampLight, 0.5f), color.Clear());
        // Ovals of equal height but half-widths of 14 and 34 read as ribs running round a ball.
        foreach (var rib in (int[])[14, 34]) canvas.OvalLine(0, 0, rib, 43, 2.5f, color.Mix(Shadow, 0.3f).WithAlpha(110));
        canvas.Box(Around(0, -43, 34, 9), 4, color.Mix(Shadow, 0.4f));
        canvas.Box(Around(0, 43, 34, 9), 4, color.Mix(Shadow, 0.4f));
    }

    /// <summary>A miner's lantern that hangs from (x, y).</summary>
    public static void Lantern(this SKCanvas canvas, float x, float y, float height, bool isLit)
    {
        var dark = Hex("3A2468");
        using var place = canvas.At(x, y, scale: height / 100);
        if (isLit) canvas.Glow(0, 58, 130, Hex("FFE890", 190), Hex("FFC850", 70), Hex("FFC850", 0));
        canvas.OvalLine(0, 14, 16, 14, 7, dark);
        canvas.Box(Around(0, 60, 50, 62), 14, isLit ? Colors("FFFDE4 FFC94A") : [dark.Lighter(0.35f), dark.Lighter(0.1f)]);
        // The glass reaches from 29 to 91, so both bands overlap its ends by more than 6.
        canvas.Box(new(-32, 22, 32, 38), 8, Hex("8E78D0"), dark);
        canvas.Box(new(-32, 84, 32, 100), 8, Hex("8E78D0"), dark);
    }

    /// <summary>On a post; (x, y) is its foot.</summary>
    public static void Lamp(this SKCanvas canvas, float x, float y, float height)
    {
        var iron = Hex("3B2A5C");
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(0, 0, 12, 3, Hex("123A3A", 90), blur: 3);
        canvas.Straight(0, 0, 0, -78, 6, iron);
        canvas.Straight(-0.8f, 0, -0.8f, -78, 2.5f, Hex("7B62B0"));
        canvas.Glow(0, -87, 36, Hex("FFF0A0", 190), Hex("FFD860", 0));
        // The post ends at -78 and this box reaches down to -76, which hides the joint. The bright
        // pane laid over it later leaves an iron rim of 2.75 all round.
        canvas.Box(Around(0, -87, 17, 22), 4, iron);
        canvas.Box(Around(0, -98.5f, 21, 4.5f), 2, iron);
        canvas.Box(Around(0, 0, 14, 5), 2, iron);
        canvas.Box(Around(0, -87, 11.5f, 16.5f), 3, Colors("FFFBD8 FFC94A"));
    }
}
