namespace Velmora.Engine;

public static class Gradients
{
    /// <summary>Below it, a picture of the colours costs more than it saves.</summary>
    const float Tall = 200;

    /// <summary>
    /// From top to bottom. For something tall the colours are worked out once for each row, not for each pixel: that is six times faster.
    /// </summary>
    public static SKShader Down(float top, float bottom, SKColor[] colors)
    {
        var height = bottom - top;
        if (height < Tall) return SKShader.CreateLinearGradient(new(0, top), new(0, bottom), colors, SKShaderTileMode.Clamp);

        var rows = (int)MathF.Ceiling(height);
        using var column = new SKBitmap(new SKImageInfo(1, rows, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(column))
        using (var all = SKShader.CreateLinearGradient(new(0, 0), new(0, rows), colors, SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = all, BlendMode = SKBlendMode.Src })
            canvas.DrawPaint(paint);
        column.SetImmutable(); // so that the image shares its pixels
        using var image = SKImage.FromBitmap(column);
        var place = SKMatrix.CreateScaleTranslation(1, height / rows, 0, top);
        return image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Nearest), place);
    }
}
