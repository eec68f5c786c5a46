using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What frost in the air makes of a low sun.</summary>
static class IceHaloArt
{
    /// <summary>A ring of pale rainbow around the sun, with a second sun at each side.</summary>
    public static void IceHalo(this SKCanvas canvas, float x, float y, float radius, byte light = 170)
    {
        SKColor[] rainbow = [.. Colors("FF9CB4 FFE08C FFFFE4 9CF4E0 8CB8FF").Select(color => color.WithAlpha(light))];
        canvas.Glow(x, y, radius * 1.12f, [.. Enumerable.Repeat(White.Clear(), 34), .. rainbow, White.Clear()]);
        canvas.Oval(x, y, 16, radius * 0.98f, Hex("FFF8D8", 120), blur: 16);
        foreach (var side in new[] { -1, 1 })
        {
            var sun = x + side * radius;
            canvas.Oval(sun + side * 46, y, 74, 7, Hex("FFFBE4", 170), blur: 8);
            canvas.Glow(sun, y, radius * 0.2f, White, Hex("FFE49C", 150), Hex("FF9CB4", 0));
        }
    }

    /// <summary>A high thin cloud with the colours of mother-of-pearl; size is its width.</summary>
    public static void PearlCloud(this SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size / 200);
        canvas.SaveLayer(new SKRect(-100, -60, 100, 60), null);
        foreach (var (i, color) in Colors("FFA8D0 FFE8A8 A8FFDC 9CC8FF FFC0E4").Index())
        {
            using var wave = Svg($"M-100 {i * 5 + 6}Q-50 {i * 6 - 18} 0 {i * 5 - 6}T100 {i * 3 - 10}");
            canvas.ShapeLine(wave, 8 - i, color.WithAlpha(170), blur: 3);
        }
        using var ends = new SKPaint { BlendMode = SKBlendMode.DstIn };
        ends.Shader = SKShader.CreateRadialGradient(new(0, 0), 100, [White, White.WithAlpha(170), White.Clear()], SKShaderTileMode.Clamp);
        canvas.DrawPaint(ends);
        canvas.Restore();
    }
}
