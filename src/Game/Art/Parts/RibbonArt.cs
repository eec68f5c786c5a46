/*
 * Draws a title ribbon centred on a point. Ribbon paints the tails first, so that the band hides
 * their inner ends, then adds the gloss and the stitches. Tail knows just the right side and is
 * called twice, once on a mirrored canvas.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The title ribbon: a band over two folded tails.</summary>
static class RibbonArt
{
    const float TailDrop = 34; // the tails hang this much lower than the band
    const float Overlap = 46;  // and reach this far behind it

    public static void Ribbon(this SKCanvas canvas, float x, float y, float width, float height, Skin skin, float tail = 74)
    {
        foreach (var side in new[] { -1, 1 })
        {
            using var place = canvas.At(x, y);
            // A scale of -1 flips the tail to the left. The placement ends with each pass, so the
            // flip does not reach the next one.
            canvas.Scale(side, 1);
            Tail(canvas, width / 2, height / 2, tail, skin);
        }

        var band = Around(x, y, width, height);
        canvas.BoxShadow(band, 30, 10, 9);
        canvas.Box(band, 32, skin.Rim);
        var face = band.Inset(7);
        canvas.Box(face, 26, skin.Top, skin.Top.Mix(skin.Bottom, 0.7f), skin.Bottom);
        canvas.Box(new(face.Left + 5, face.Top + 4, face.Right - 5, face.MidY), 22, White.WithAlpha(100), White.WithAlpha(10));
        // The inset is 8 for a height of 100 and stays at 12 from 150 upwards.
        canvas.Stitches(face.Inset(MathF.Min(12, height * 0.08f)), 18, White.WithAlpha(190));
    }

    /// <summary>The right tail, seen from the ribbon's middle.</summary>
    static void Tail(SKCanvas canvas, float halfWidth, float halfHeight, float length, Skin skin)
    {
        float inner = halfWidth - Overlap, outer = halfWidth + length;
        float top = TailDrop - halfHeight, bottom = TailDrop + halfHeight;
        // The third point lies 34 further in than the two outer corners and cuts the notch.
        using var tail = Polygon(
            new(inner, top), new(outer, top + 6), new(outer - 34, TailDrop + 3), new(outer, bottom), new(inner, bottom));
        using (canvas.At(0, 12)) canvas.ShapeLine(tail, 4, Shadow.WithAlpha(120), blur: 9);
        canvas.ShapeLine(tail, 9, skin.Rim);
        canvas.Shape(tail, skin.Lip, skin.Lip.Mix(skin.Rim, 0.5f));

        // Fills the corner between the band's lower edge and the tail that hangs below it, as the
        // dark back of the cloth.
        using var fold = Polygon(new(inner, halfHeight - 4), new(halfWidth - 4, halfHeight - 8), new(inner, bottom));
        canvas.Shape(fold, skin.Rim.Darker(0.3f));
    }
}
