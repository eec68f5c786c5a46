using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class NightRevealArt
{
    /// <summary>As long as a thing waits, it stands in the dark like the land around it.</summary>
    /// <param name="edge">What a far light leaves on it: see <see cref="EdgeOfLight"/>.</param>
    public static Action<SKCanvas, bool> InTheDark(Action<SKCanvas, bool> draw, SKColor? dark = null, SKImageFilter? edge = null) => (canvas, isWorn) =>
    {
        using var night = new SKPaint { ColorFilter = isWorn ? SKColorFilter.CreateLighting(dark ?? Hex("C0C8F4"), SKColors.Black) : null, ImageFilter = isWorn ? edge : null };
        canvas.SaveLayer(night);
        draw(canvas, isWorn);
        canvas.Restore();
    };

    /// <summary>As long as a thing waits, the sky leaves it only an edge of light, and it sinks into the dusk towards its foot.</summary>
    public static Action<SKCanvas, bool> AtDusk(SKRect box, Action<SKCanvas, bool> draw, SKPoint towards, SKColor light, SKColor dark) => InTheDark((canvas, isWorn) =>
    {
        if (!isWorn)
        {
            draw(canvas, false);
            return;
        }
        canvas.WithLitEdge(towards, light, () => draw(canvas, true));
        using var dusk = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        dusk.Shader = Gradients.Down(box.Top, box.Bottom, [Hex("FFC090", 50), Hex("3A2470", 0), Hex("241C60", 84)]);
        canvas.DrawPaint(dusk);
    }, dark);

    /// <summary>It has an edge of the night's own light, as <see cref="WithLitEdge"/> draws it.</summary>
    public static Action<SKCanvas, bool> InTheDark(Action<SKCanvas, bool> draw, SKColor dark, SKPoint towards, SKColor light)
    {
        var dim = InTheDark(draw, dark);
        return (canvas, isWorn) =>
        {
            if (isWorn) canvas.WithLitEdge(towards, light, () => dim(canvas, true));
            else dim(canvas, false);
        };
    }

    /// <summary>What stands before something dark has an edge of light on the side from which the light comes.</summary>
    /// <param name="towards">To the light, as long as the edge is wide.</param>
    public static void WithLitEdge(this SKCanvas canvas, SKPoint towards, SKColor light, Action draw)
    {
        draw();
        using var onTop = new SKPaint { BlendMode = SKBlendMode.SrcATop, Color = White.WithAlpha(light.Alpha) };
        canvas.SaveLayer(onTop);
        Silhouette(new() { ImageFilter = SKImageFilter.CreateDilate(1, 1) }); // its soft outline, too
        using var inner = SKImageFilter.CreateBlur(2, 2, SKImageFilter.CreateOffset(-towards.X, -towards.Y));
        Silhouette(new() { BlendMode = SKBlendMode.DstOut, ImageFilter = inner });
        canvas.Restore();

        void Silhouette(SKPaint layer)
        {
            canvas.SaveLayer(layer);
            // shadows on the ground are no part of it
            using var solid = new SKPaint
            {
                ColorFilter = SKColorFilter.CreateColorMatrix(
                    [0, 0, 0, 0, light.Red / 255f, 0, 0, 0, 0, light.Green / 255f, 0, 0, 0, 0, light.Blue / 255f, 0, 0, 0, 2.6f, -1.2f]),
            };
            canvas.SaveLayer(solid);
            draw();
            canvas.Restore();
            canvas.Restore();
            layer.Dispose();
        }
    }

    /// <summary>A thin line on that side of all that is solid: a shadow has no edge that could shine.</summary>
    public static SKImageFilter EdgeOfLight(float right, float down, SKColor light) => SKImageFilter.CreateMerge(
        SKImageFilter.CreateDropShadowOnly(right, down, 1, 1, light, SKImageFilter.CreateColorFilter(
            SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 4, -3]))),
        null);

    /// <summary>A lamp at (x, y) takes the night away from the land around it, which was painted by daylight.</summary>
    public static void Reveal(this SKCanvas canvas, float x, float y, float reach, SKColor light, SKPicture land)
    {
        var box = Around(x, y, reach * 2, reach * 2);
        using var clip = canvas.Inside(box);
        using var dye = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(light, SKColors.Black) };
        canvas.SaveLayer(box, dye);
        canvas.DrawPicture(land);
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fade.Shader = SKShader.CreateRadialGradient(new(x, y), reach, [White, White.Clear()], [0.3f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPaint(fade);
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
