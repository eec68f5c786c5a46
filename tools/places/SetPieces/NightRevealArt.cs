using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A light that changes all the land around it.</summary>
static class NightRevealArt
{
    /// <summary>A lamp at (x, y) takes the night away from the land around it, which was painted by daylight.</summary>
    public static void Reveal(this SKCanvas canvas, float x, float y, float reach, SKColor light, SKPicture land) => canvas.ShownBy(new(x, y), reach, () =>
    {
        using var dyed = canvas.Dimmed(light);
        canvas.DrawPicture(land);
    }, core: 0.3f);

    /// <summary>Draws what a strong light shows: all of it near its middle, and nothing any more at its reach.</summary>
    /// <param name="core">The share of its reach in which nothing fades.</param>
    public static void ShownBy(this SKCanvas canvas, SKPoint light, float reach, Action draw, float core = 0.6f)
    {
        using var clip = canvas.Inside(Around(light.X, light.Y, reach * 2, reach * 2));
        using var near = new SKPaint { BlendMode = SKBlendMode.DstIn };
        near.Shader = SKShader.CreateRadialGradient(light, reach, [White, White.Clear()], [core, 1], SKShaderTileMode.Clamp);
        canvas.SaveLayer(null);
        draw();
        canvas.DrawPaint(near);
        canvas.Restore();
    }

    /// <summary>The farther from the light, the deeper the colours of all that was drawn.</summary>
    public static void Falloff(this SKCanvas canvas, SKPoint light, float reach, string colors)
    {
        using var shade = new SKPaint { BlendMode = SKBlendMode.Multiply };
        shade.Shader = SKShader.CreateRadialGradient(light, reach, Colors(colors), SKShaderTileMode.Clamp);
        canvas.DrawPaint(shade);
    }

    /// <summary>A land that its lights show once more, each in its own colour.</summary>
    public static SKPicture Recorded(Action<SKCanvas> land)
    {
        using var recorder = new SKPictureRecorder();
        land(recorder.BeginRecording(new(0, SceneFrame.Top, 1080, SceneFrame.Bottom), useRTree: true));
        return recorder.EndRecording();
    }

    /// <summary>Light that falls out of an opening: its edges are the softer the farther it has come.</summary>
    /// <param name="rays">How strong it is in each direction, clockwise from the right.</param>
    public static void LightFan(this SKCanvas canvas, SKPoint from, float reach, SKColor light, params (float Turn, byte Alpha)[] rays) =>
        canvas.LightFan(from, reach, light, SKBlendMode.Plus, rays); // what lies on the ground shows through

    public static void LightFan(this SKCanvas canvas, SKPoint from, float reach, SKColor light, SKBlendMode blend, params (float Turn, byte Alpha)[] rays)
    {
        using var warm = new SKPaint { BlendMode = blend };
        canvas.SaveLayer(warm);
        using var fan = new SKPaint();
        fan.Shader = SKShader.CreateSweepGradient(from, [.. rays.Select(ray => light.WithAlpha(ray.Alpha))], [.. rays.Select(ray => ray.Turn / 360)]);
        canvas.DrawPaint(fan);
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fade.Shader = SKShader.CreateRadialGradient(from, reach,
            [White, White.WithAlpha(225), White.WithAlpha(160), White.Clear()], [0.14f, 0.45f, 0.7f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(fade);
        canvas.Restore();
    }

    /// <summary>What a thing throws on the ground, away from the light. (x, y) is its foot.</summary>
    public static void LongShadow(this SKCanvas canvas, SKPoint light, float x, float y, float half, float length, SKColor color)
    {
        using var place = canvas.At(x, y, MathF.Atan2(light.X - x, y - light.Y) * 180 / MathF.PI);
        using var shadow = Svg($"M{-half} 0Q0 {-half * 0.3f} {half} 0L{half * 1.25f} {length}H{-half * 1.25f}Z");
        using var paint = Strokes.Fill(0, length, color.WithAlpha(150), color.WithAlpha(56), color.Clear());
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 15);
        canvas.DrawPath(shadow, paint);
    }
}
