/*
 * Draws a particle by copying a small picture kept for its shape and colour. DrawParticle looks
 * the picture up and has PaintParticle make it on first use, with OutlineOf supplying the shapes
 * that are paths. Size, turn, place and opacity are applied while copying and need no pictures of
 * their own, but each new colour value, its alpha included, adds one.
 */
namespace Velmora.Engine;

/// <summary>Each shape is drawn once in each colour, and then copied.</summary>
public sealed partial class Brush
{
    /// <summary>
    /// Both the picture's pixels and the unit of scale: a particle of size 32 is copied at 0.5. The
    /// shapes are painted with fixed numbers up to 31 from the middle, so they have to change along
    /// with it.
    /// </summary>
    const float ParticleSide = 64;

    readonly Dictionary<(ParticleShape, uint), SKImage> particleImages = [];

    internal void DrawParticle(Matrix3x2 matrix, ParticleShape shape, SKColor color, Vector2 place, float size, float turn, float alpha)
    {
        if (!particleImages.TryGetValue((shape, (uint)color), out var image))
            particleImages[(shape, (uint)color)] = image = PaintParticle(shape, color);
        // Turn and Y are negated because particles count Y upwards and the canvas downwards: place
        // (10, 20) becomes (10, -20).
        var (sin, cos) = MathF.SinCos(-turn * MathF.PI / 180);
        var scale = size / ParticleSide;
        var own = new Matrix3x2(cos * scale, sin * scale, -sin * scale, cos * scale, place.X, -place.Y);
        var space = ToSkia(own * matrix);
        var box = SKRect.Create(-ParticleSide / 2, -ParticleSide / 2, ParticleSide, ParticleSide);
        // Whatever changes the look belongs in the hash; place, size and turn enter it through the
        // matrix.
        Marks?.Mark(space.MapRect(box), HashCode.Combine(shape, color, own * matrix, alpha, Alpha));
        SaveAndSet(space);
        var ink = PaintFor(SKColors.White.WithAlpha((byte)Math.Clamp(alpha * 255, 0, 255)));
        ink.IsAntialias = false; // the picture's edges are empty
        Canvas.DrawImage(image, -ParticleSide / 2, -ParticleSide / 2, Smooth, ink);
        ink.IsAntialias = true;
        Canvas.Restore();
    }

    static SKImage PaintParticle(ParticleShape shape, SKColor color)
    {
        using var surface = SKSurface.Create(new SKImageInfo(
            (int)ParticleSide, (int)ParticleSide, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        var canvas = surface.Canvas;
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(ParticleSide / 2, ParticleSide / 2);
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        switch (shape)
        {
            case ParticleShape.Dot:
                // Solid to 0.6 of the radius, 18 of 30, then out to nothing at the rim.
                paint.Shader = SKShader.CreateRadialGradient(
                    new(0, 0), 30, [color, color, color.WithAlpha(0)], [0, 0.6f, 1], SKShaderTileMode.Clamp);
                canvas.DrawCircle(0, 0, 30, paint);
                break;
            case ParticleShape.Confetti:
                canvas.DrawRoundRect(-30, -16, 60, 32, 4, 4, paint);
                break;
            case ParticleShape.Ring:
                paint.Style = SKPaintStyle.Stroke;
                paint.StrokeWidth = 7;
                canvas.DrawCircle(0, 0, 27, paint);
                break;
            default:
                using (var outline = SKPath.ParseSvgPathData(OutlineOf(shape))!) canvas.DrawPath(outline, paint);
                break;
        }
        return surface.Snapshot();
    }

    /// <summary>
    /// Centred on (0, 0) and within 32 of it each way, or the picture cuts it off. The last arm
    /// draws Spark, and any shape added without an arm or case of its own.
    /// </summary>
    static string OutlineOf(ParticleShape shape) => shape switch
    {
        ParticleShape.Star => "M0-30L8.8-12.1 28.5-9.3 14.3 4.6 17.6 24.3 0 15-17.6 24.3-14.3 4.6-28.5-9.3-8.8-12.1Z",
        ParticleShape.Leaf => "M-28 8C-18-18 12-24 28-10C18 16-10 22-28 8Z",
        ParticleShape.Flake =>
            "M-3-30H3V-5.2L24.5-17.6 27.5-12.4 6 0 27.5 12.4 24.5 17.6 3 5.2V30H-3V5.2L-24.5 17.6-27.5 12.4-6 0-27.5-12.4-24.5-17.6-3-5.2Z",
        _ => "M0-31Q3-3 31 0Q3 3 0 31Q-3 3-31 0Q-3-3 0-31Z",
    };
}
