/*
 * Draws scene pieces on an SKCanvas: a basket or paw sign, rings and bubbles on water, a tilted
 * thing on sand, a half-transparent thing and a hazy mountain. Callers pass a position and a size,
 * and nearly all offsets are fractions of that size, so a piece keeps its proportions. Layers go
 * from back to front, so the order of calls decides what hides what. Transforms and clips are held
 * by using variables and end in reverse order when the method returns.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>What is seen where an animal will be, and how things look that cannot fall to pieces.</summary>
static class WaitingArt
{
    const float LargeAnimal = 200;

    static readonly SKColorFilter Pale = ColorChange.Mute(0.15f, 0.96f, 0.94f, 1);
    static readonly SKColorFilter Sick = ColorChange.Mute(0.45f, 0.86f, 0.62f, 1.1f);

    /// <summary>A small animal finds a basket, a large one a sign with its footprint.</summary>
    public static void WaitingPlace(this SKCanvas canvas, float x, float y, float size, SKColor? grass)
    {
        // The basket stops growing at 150, so size 180 still gives 150. From 200 on the sign takes
        // over, 144 high at that size.
        if (size < LargeAnimal) canvas.Stand("basket", x, y, MathF.Min(size, 150), grass);
        else PawSign(canvas, x, y, size * 0.72f);
    }

    public static void WaterRings(this SKCanvas canvas, float x, float y, float halfWidth)
    {
        // Rings widen as they fade: the first reaches 0.3 of halfWidth at alpha 175, the third 0.9
        // at alpha 85. A fifth would push the alpha below zero before the byte cast.
        for (var i = 1; i <= 3; i++)
            canvas.OvalLine(x, y - 8, halfWidth * 0.3f * i, halfWidth * 0.085f * i, 4, White.WithAlpha((byte)(220 - i * 45)));
        canvas.Bubbles(x, y - halfWidth * 0.3f, halfWidth * 0.7f);
    }

    /// <summary>By the sea a boat waits for the tide, askew on a sandbank.</summary>
    public static void Aground(this SKCanvas canvas, string name, float x, float y, float size)
    {
        canvas.Oval(x, y + size * 0.02f, size * 0.66f, size * 0.19f, White.WithAlpha(170));
        canvas.Oval(x, y + size * 0.01f, size * 0.62f, size * 0.165f, Hex("DDA862"));
        canvas.Oval(x, y - size * 0.015f, size * 0.6f, size * 0.15f, Hex("FBDD9E"));
        // The sand is already painted, so it stays level; only what follows tilts.
        using var askew = canvas.At(x, y, turn: 7);
        canvas.Oval(0, 0, size * 0.4f, size * 0.05f, Hex("9A6428", 150), blur: 4);

        // a boat's picture brings its own wave, which stays below the sand
        using var aboveSand = canvas.Inside(new SKRect(-size, -size * 1.2f, size, 0));
        // Standing 0.23 of the size too low pushes the wave under the clip's lower edge, which
        // runs along the tilted zero line.
        canvas.Stand(name, 0, size * 0.23f, size, wornOut: true);
    }

    public static void Bubbles(this SKCanvas canvas, float x, float y, float size)
    {
        (float X, float Y, float Size)[] bubbles = [(-0.2f, 0.2f, 0.15f), (0.12f, 0, 0.2f), (-0.06f, -0.28f, 0.11f), (0.3f, -0.26f, 0.08f)];
        foreach (var bubble in bubbles)
        {
            float bubbleX = x + bubble.X * size, bubbleY = y + bubble.Y * size, radius = bubble.Size * size;
            canvas.Glow(bubbleX, bubbleY, radius, White.WithAlpha(30), White.WithAlpha(110));
            canvas.OvalLine(bubbleX, bubbleY, radius, radius, 3, White.WithAlpha(200));
            canvas.Disc(bubbleX - radius * 0.35f, bubbleY - radius * 0.35f, radius * 0.2f, White.WithAlpha(230));
        }
    }

    /// <summary>In the sky things turn pale instead of mossy.</summary>
    public static void Faded(this SKCanvas canvas, string name, float x, float y, float size)
    {
        // The thing is painted whole into a layer and the layer is then blended at alpha 130,
        // about half. Restore must follow, as it does the blending and pairs with SaveLayer.
        using var pale = new SKPaint { Color = White.WithAlpha(130) };
        canvas.SaveLayer(pale);
        canvas.Thing(name, x, y, size, filter: Pale);
        canvas.Restore();
    }

    /// <summary>A mountain far away. While it is unwell it puffs.</summary>
    public static void Mountain(this SKCanvas canvas, string name, float x, float y, float size, SKColor haze, bool isUnwell)
    {
        // The puffs come before the mountain, so its peak covers their lower parts.
        if (isUnwell)
        {
            canvas.Cloud(x + size * 0.12f, y - size * 0.98f, size * 0.5f, Hex("B9A0D8", 235));
            canvas.Cloud(x - size * 0.14f, y - size * 1.16f, size * 0.34f, Hex("CDB8E6", 215));
        }
        var solid = Things.SolidPart(name);
        // Puts the lowest solid part on y instead of the picture's edge. With Bottom 0.9 and size
        // 200 the centre lies at y - 80, the top at y - 180 and the solid foot at y.
        canvas.Thing(name, x, y - (solid.Bottom - 0.5f) * size, size, filter: isUnwell ? Sick : null);
        using var foot = Strokes.Fill(y - size * 0.5f, y, haze.Clear(), haze.WithAlpha(90));
        // SrcATop keeps the alpha already on the canvas, so the haze tints painted pixels and
        // leaves empty ones empty. The mountain therefore has to be drawn first.
        foot.BlendMode = SKBlendMode.SrcATop;
        canvas.DrawRect(x - size / 2, y - size * 0.5f, size, size * 0.5f, foot);
    }

    static void PawSign(SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(0, 0, 26, 4, Hex("123A3A", 95), blur: 3);
        canvas.Straight(0, -4, 0, -60, 11, Hex("7A4322"));
        canvas.Straight(-1, -4, -1, -60, 6, Hex("C98541"));
        // Moves the origin to the middle of the board, so the board and paw share one tilt while
        // the post stays upright.
        using var tilt = canvas.At(0, -66, turn: -3);
        var board = Around(0, 0, 78, 56);
        canvas.BoxShadow(board, 9, 3, 3, 90);
        canvas.Box(board, 9, Hex("7A4322"));
        canvas.Box(board.Inset(4), 6, Colors("F2BE7C D08C48"));
        canvas.Oval(0, 8, 12, 10, Hex("7A4322"));
        foreach (var (toeX, toeY) in new[] { (-17f, -3f), (-6.5f, -12f), (6.5f, -12f), (17f, -3f) })
            canvas.Oval(toeX, toeY, 5.2f, 6.6f, Hex("7A4322"));
    }
}
