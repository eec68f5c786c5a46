using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Rounded things without an outline: warm light from the upper left, plum shade at the lower right.</summary>
static class VolumeArt
{
    static readonly SKColor Warmth = Hex("FFF2B0"), Plum = Hex("3B1450");

    /// <param name="slant">1 for light that falls from the corner, 0 for light from the side, as on a trunk.</param>
    public static void Body(this SKCanvas canvas, SKPath path, SKColor color, float slant = 1)
    {
        var box = path.Bounds;
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(
            new(0, 0.5f - slant / 2), new(1, 0.5f + slant / 2), Shades(color), null, SKShaderTileMode.Clamp,
            new SKMatrix(box.Width, 0, box.Left, 0, box.Height, box.Top, 0, 0, 1));
        canvas.DrawPath(path, paint);
    }

    public static void Body(this SKCanvas canvas, string svg, SKColor color, float slant = 1)
    {
        using var path = Outlines.Svg(svg);
        canvas.Body(path, color, slant);
    }

    public static void Ball(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(
            new(x - radius * 0.35f, y - radius * 0.5f), radius * 1.6f, Shades(color), SKShaderTileMode.Clamp);
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A boulder that lies flat; size is its width.</summary>
    public static void FoxWoodsStone(this SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using var place = canvas.At(x, y);
        canvas.Scale(1, 0.7f);
        canvas.Ball(0, 0, size / 2, color);
    }

    static SKColor[] Shades(SKColor color) => [color.Mix(Warmth, 0.5f), color, color.Mix(Plum, 0.5f)];
}
