using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>One light for all that is drawn by hand: warm from the upper left, plum at the lower right.</summary>
static class Sunlight
{
    public static readonly SKColor Plum = Hex("4A1F63");

    static readonly SKColorFilter Sleep = ColorChange.Mute(0.42f, 0.80f, 0.76f, 0.86f);

    /// <summary>What sleeps has lost most of its colour, but not its light.</summary>
    public static void Sunlit(this SKCanvas canvas, SKRect box, bool isAsleep, Action draw)
    {
        using var paint = new SKPaint { ColorFilter = isAsleep ? Sleep : null };
        canvas.SaveLayer(paint);
        draw();
        StandingArt.Over(canvas, box, SKShader.CreateLinearGradient(
            new(box.Left, box.Top), new(box.Right, box.Bottom),
            [Hex("FFF2B0", 90), Hex("FFF2B0", 0), Plum.WithAlpha(105)], SKShaderTileMode.Clamp));
        canvas.Restore();
    }

    /// <summary>The shadow of something that touches the ground at (x, y).</summary>
    public static void GroundShadow(this SKCanvas canvas, float x, float y, float halfWidth) =>
        canvas.Oval(x + halfWidth * 0.12f, y, halfWidth, 4 + halfWidth * 0.1f, Plum.WithAlpha(110), blur: 4 + halfWidth * 0.05f);

    /// <summary>Draws what a strong light shows: all of it near its middle, and nothing any more at its reach.</summary>
    public static void ShownBy(this SKCanvas canvas, SKPoint light, float reach, Action draw)
    {
        using var near = new SKPaint { BlendMode = SKBlendMode.DstIn };
        near.Shader = SKShader.CreateRadialGradient(light, reach, [White, White.Clear()], [0.6f, 1], SKShaderTileMode.Clamp);
        canvas.SaveLayer(null);
        draw();
        canvas.DrawPaint(near);
        canvas.Restore();
    }

    /// <summary>Falls away from a strong light, from the foot of what stands in it.</summary>
    public static void LongShadow(this SKCanvas canvas, SKPoint light, float x, float y, float halfWidth, SKColor color)
    {
        SKPoint far = new(x + (x - light.X) * 0.52f, y + (y - light.Y) * 0.38f);
        using var shadow = Outlines.Polygon(new(x - halfWidth, y), new(x + halfWidth, y), new(far.X + halfWidth * 1.3f, far.Y), new(far.X - halfWidth * 1.3f, far.Y));
        using var paint = Strokes.Fill(y, far.Y, color, color.Clear());
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8);
        canvas.DrawPath(shadow, paint);
    }
}
