namespace Velmora.Engine;

/// <summary>
/// Changes how its children look as a whole: a wash of colour, or dissolving grain by grain.
/// It costs a layer of its own, so it belongs around single things for a short while.
/// </summary>
public class Effect : Node
{
    const int GrainSide = 128;

    static readonly Lazy<SKImage> Grain = new(MakeGrain);

    SKColor wash = SKColors.Transparent;
    float dissolved;

    /// <summary>Laid over the children; its alpha says how strongly. Red warns.</summary>
    public SKColor Wash
    {
        get => wash;
        set
        {
            wash = value;
            Changed();
        }
    }

    /// <summary>From 0, whole, to 1, gone.</summary>
    public float Dissolved
    {
        get => dissolved;
        set
        {
            dissolved = Math.Clamp(value, 0, 1);
            Changed();
        }
    }

    public Tween DissolveTo(float share, float seconds) =>
        Tween.Value(dissolved, share, seconds, value => Dissolved = value, this).SetEase(Ease.Linear);

    /// <summary>Glows red and fades, so often.</summary>
    public Tween Warn(int times = 3, float seconds = 0.5f) =>
        Tween.Value(0, 1, seconds, share => Wash = new(0xFF, 0x30, 0x40, (byte)(150 * MathF.Sin(share * MathF.PI))), this).SetLoops(times);

    protected internal override void DrawChildren(Brush brush)
    {
        if (dissolved >= 1) return;
        if (wash.Alpha == 0 && dissolved <= 0)
        {
            base.DrawChildren(brush);
            return;
        }
        brush.Marks?.MarkAll();
        var canvas = brush.Canvas;
        using var layer = new SKPaint { ColorFilter = wash.Alpha == 0 ? null : SKColorFilter.CreateBlendMode(wash, SKBlendMode.SrcATop) };
        canvas.SaveLayer(layer);
        base.DrawChildren(brush);
        if (dissolved > 0) EatAway(brush);
        canvas.Restore();
    }

    /// <summary>Takes away every grain whose shade is below the share.</summary>
    void EatAway(Brush brush)
    {
        brush.PlaceCanvas(this);
        // the alpha of the grain becomes 0 or 1, with a soft step between
        var steep = new float[] { 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 12, 1 - 12 * dissolved * 1.09f };
        using var paint = new SKPaint
        {
            BlendMode = SKBlendMode.DstIn,
            Shader = Grain.Value.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear)),
            ColorFilter = SKColorFilter.CreateColorMatrix(steep),
        };
        brush.Canvas.DrawRect(-Width, -Height, Width * 2, Height * 2, paint);
    }

    static SKImage MakeGrain()
    {
        using var bitmap = new SKBitmap(new SKImageInfo(GrainSide, GrainSide, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var noise = SKShader.CreatePerlinNoiseFractalNoise(0.06f, 0.06f, 3, 7, new SKSizeI(GrainSide, GrainSide));
        using (var canvas = new SKCanvas(bitmap))
        {
            using var paint = new SKPaint { Shader = noise };
            canvas.DrawRect(0, 0, GrainSide, GrainSide, paint);
        }
        // equal shares of every shade, so that half of it is gone at half the time
        var pixels = bitmap.Pixels;
        int[] order = [.. Enumerable.Range(0, pixels.Length).OrderBy(i => pixels[i].Red + pixels[i].Green * 0.01f)];
        for (var rank = 0; rank < order.Length; rank++) pixels[order[rank]] = new(255, 255, 255, (byte)(rank * 255 / order.Length));
        bitmap.Pixels = pixels;
        return SKImage.FromBitmap(bitmap);
    }
}
