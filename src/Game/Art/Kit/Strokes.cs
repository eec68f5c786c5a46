using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>
/// The few strokes that everything is made of. Several colours in a fill make a gradient from top to bottom.
/// Every call makes its own paint, which is fine for a picture that is drawn once and kept.
/// </summary>
static class Strokes
{
    public static void Box(this SKCanvas canvas, SKRect box, float radius, params SKColor[] colors)
    {
        using var paint = Fill(box.Top, box.Bottom, colors);
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    public static void BoxLine(this SKCanvas canvas, SKRect box, float radius, float width, SKColor color)
    {
        using var paint = Line(width, color);
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    public static void DashedBox(this SKCanvas canvas, SKRect box, float radius, float width, SKColor color)
    {
        using var paint = Line(width, color);
        paint.PathEffect = SKPathEffect.CreateDash([width * 4.2f, width * 2.9f], 0);
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    /// <summary>The soft shadow of a box, a little below it.</summary>
    public static void BoxShadow(this SKCanvas canvas, SKRect box, float radius, float down, float blur, byte alpha = 110)
    {
        using var paint = Soft(Shadow.WithAlpha(alpha), blur);
        canvas.DrawRoundRect(box.Moved(0, down), radius, radius, paint);
    }

    /// <summary>A light all around a box, for things that call for a tap.</summary>
    public static void BoxGlow(this SKCanvas canvas, SKRect box, float radius, float blur, SKColor color)
    {
        using var paint = Soft(color, blur);
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    public static void Disc(this SKCanvas canvas, float x, float y, float radius, params SKColor[] colors)
    {
        using var paint = Fill(y - radius, y + radius, colors);
        canvas.DrawCircle(x, y, radius, paint);
    }

    public static void Oval(this SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, SKColor color, float blur = 0)
    {
        using var paint = Soft(color, blur);
        canvas.DrawOval(x, y, halfWidth, halfHeight, paint);
    }

    public static void OvalLine(this SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, float width, SKColor color)
    {
        using var paint = Line(width, color);
        canvas.DrawOval(x, y, halfWidth, halfHeight, paint);
    }

    /// <summary>A piece of a ring around the middle; degrees run clockwise from the right.</summary>
    public static void Arc(this SKCanvas canvas, float radius, float from, float sweep, float width, SKColor color)
    {
        using var paint = Line(width, color);
        canvas.DrawArc(new(-radius, -radius, radius, radius), from, sweep, false, paint);
    }

    /// <summary>A round light; the colours run from its middle outwards.</summary>
    public static void Glow(this SKCanvas canvas, float x, float y, float radius, params SKColor[] colors)
    {
        if (colors.Length == 1) colors = [colors[0], colors[0].Clear()];
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(new(x, y), radius, colors, SKShaderTileMode.Clamp);
        canvas.DrawCircle(x, y, radius, paint);
    }

    public static void Shape(this SKCanvas canvas, SKPath path, params SKColor[] colors)
    {
        using var paint = Fill(path.Bounds.Top, path.Bounds.Bottom, colors);
        canvas.DrawPath(path, paint);
    }

    public static void ShapeLine(this SKCanvas canvas, SKPath path, float width, SKColor color, float blur = 0)
    {
        using var paint = Line(width, color);
        if (blur > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        canvas.DrawPath(path, paint);
    }

    /// <summary>A filled shape with its corners rounded off by a line of the same paint.</summary>
    public static void RoundedShape(this SKCanvas canvas, SKPath path, float rounding, params SKColor[] colors)
    {
        using var paint = Fill(path.Bounds.Top, path.Bounds.Bottom, colors);
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.StrokeWidth = rounding;
        paint.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(path, paint);
    }

    public static void Straight(this SKCanvas canvas, float x1, float y1, float x2, float y2, float width, SKColor color)
    {
        using var paint = Line(width, color);
        canvas.DrawLine(x1, y1, x2, y2, paint);
    }

    /// <summary>Moves, turns and scales until the returned value is disposed.</summary>
    public static SKAutoCanvasRestore At(this SKCanvas canvas, float x, float y, float turn = 0, float scale = 1)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(scale);
        return restore;
    }

    /// <summary>Draws only inside the path until the returned value is disposed.</summary>
    public static SKAutoCanvasRestore Inside(this SKCanvas canvas, SKPath path)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
        return restore;
    }

    public static SKAutoCanvasRestore Inside(this SKCanvas canvas, SKRect box, float radius = 0)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        using var rounded = new SKRoundRect(box, radius, radius);
        canvas.ClipRoundRect(rounded, SKClipOperation.Intersect, antialias: true);
        return restore;
    }

    public static SKPaint Fill(float top, float bottom, params SKColor[] colors)
    {
        var paint = new SKPaint { IsAntialias = true };
        if (colors.Length == 1) paint.Color = colors[0];
        else paint.Shader = Gradients.Down(top, bottom, colors);
        return paint;
    }

    public static SKPaint Line(float width, SKColor color) => new()
    {
        IsAntialias = true,
        Color = color,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    static SKPaint Soft(SKColor color, float blur) => new()
    {
        IsAntialias = true,
        Color = color,
        MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
    };
}
