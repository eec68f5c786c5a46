/*
 * Draws a pumpkin in a space 160 units wide with its foot at the origin, and a lantern made of the
 * same pumpkin with a face on top. The lantern is layered: a glow if it is lit, then the whole
 * pumpkin, then the face in the same scale.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class PumpkinArt
{
    static readonly SKColor[] Skin = Colors("FFD27A FF9A3A EE6A2C A83A4E");

    /// <summary>(x, y) is the middle of its foot.</summary>
    public static void Pumpkin(this SKCanvas canvas, float x, float y, float width, bool isInTheAir = false)
    {
        using var place = canvas.At(x, y, scale: width / 160);
        if (!isInTheAir) canvas.Oval(8, -3, 80, 11, Shadow.WithAlpha(130), blur: 6);
        using (var stem = Svg("M-9-108Q-6-132-22-142L-6-150Q12-136 12-108Z")) canvas.Shape(stem, Colors("C9D86A 5E8A4A"));
        // The outer ribs come first so that the middle one covers them; 52 + 28 = 80 on each side
        // gives the full 160.
        foreach (var (rib, halfWidth) in ((int, int)[])[(-52, 28), (52, 28), (-30, 32), (30, 32), (0, 32)])
        {
            using var skin = new SKPaint { IsAntialias = true };
            skin.Shader = SKShader.CreateRadialGradient(new(rib - 10, -88), 100, Skin, SKShaderTileMode.Clamp);
            // The middle rib reaches down to 0, while those at 52 are 50.7 high by half and end
            // about 7 units above the foot.
            canvas.DrawOval(rib, -58, halfWidth, 58 - Math.Abs(rib) * 0.14f, skin);
        }
    }

    /// <summary>With a face, which smiles as soon as there is a light in it.</summary>
    public static void PumpkinLantern(this SKCanvas canvas, float x, float y, float width, bool isLit)
    {
        // The glow is drawn before the pumpkin, which covers its middle.
        if (isLit) canvas.Glow(x, y - width * 0.35f, width * 0.75f, Hex("FFC850", 170), Hex("FFA030", 60), Hex("FFA030", 0));
        canvas.Pumpkin(x, y, width);
        using var place = canvas.At(x, y, scale: width / 160);
        using var face = Svg("M-42-66Q-30-98-16-66Q-29-74-42-66ZM42-66Q30-98 16-66Q29-74 42-66Z" + (isLit
            ? "M-52-50Q-28-42-14-44L-10-34L0-32L10-34L14-44Q28-42 52-50Q40-12 0-10Q-40-12-52-50Z"
            : "M-34-20Q0-54 34-20Q0-38-34-20Z"));
        // The line is drawn first, so the fill hides its inner half.
        canvas.ShapeLine(face, 5, isLit ? Hex("B8402E") : Hex("5A2A4A"));
        canvas.Shape(face, isLit ? Colors("FFF6A8 FFE060 FFB638") : Colors("4A2448 2E1438"));
    }
}
