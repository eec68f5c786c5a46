/*
 * Lays leaf shade over what is already on the canvas, so it has to be called after the scene it
 * darkens. Shade and spots of light are painted into a layer of their own, which is multiplied
 * with the picture when it is restored. White changes nothing in a multiplication, so a white spot
 * is a hole in the shade.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class DappledShadeArt
{
    /// <summary>The shade of leaves above whoever looks, from the top downwards, with the light that falls through between them.</summary>
    public static void DappledShade(this SKCanvas canvas, float top, float full, SKColor shade)
    {
        var chance = new Random(12);
        using var multiplied = new SKPaint { BlendMode = SKBlendMode.Multiply }; // colours stay colours
        canvas.SaveLayer(multiplied);
        // The shade deepens from white at top to its full colour at full, so it has no visible
        // upper edge.
        using (var depth = Strokes.Fill(top, full, White, shade)) canvas.DrawRect(0, top, 1080, SceneFrame.Bottom - top, depth);
        using var light = new SKPaint { IsAntialias = true };
        for (var y = top; y < SceneFrame.Bottom; y += 15)
        {
            // Spots grow on the way down: 16 at the top, 21 a hundred units lower. Their blur
            // grows with them.
            float x = chance.Next(-40, 1120), size = 16 + (y - top) * 0.05f;
            for (var spot = chance.Next(3, 8); spot > 0; spot--)
            {
                light.Color = White.WithAlpha((byte)chance.Next(150, 256));
                light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1 + size * 0.05f);
                // The place ends with each spot, before Restore below, which must meet the layer
                // itself.
                using var place = canvas.At(x + chance.Next(-4, 5) * size, y + chance.Next(-2, 3) * size * 0.6f, -14);
                canvas.DrawOval(0, 0, size * chance.Next(6, 15) / 10f, size * chance.Next(3, 6) / 10f, light);
            }
        }
        canvas.Restore();
    }
}
