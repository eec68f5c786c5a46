/*
 * Makes flat strokes and circles look round by laying lighter tones, shifted to the upper left,
 * over a shaded base. Rods and hoops do it with three strokes, balls with a radial gradient. Heap
 * piles up balls, and Cumulus softens such a heap into a cloud inside a layer of its own.
 * Weathered draws nothing itself: it changes how later drawing looks until its result is disposed.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Round things in the light from the upper left.</summary>
static class RoundArt
{
    /// <summary>A pole, a rope, a beam: anything long and round.</summary>
    public static void Rod(this SKCanvas canvas, float x1, float y1, float x2, float y2, float width, SKColor color)
    {
        canvas.Straight(x1, y1, x2, y2, width, color.Mix(Shadow, 0.38f));
        // The shift keeps the lighter strokes on the base. On an upright rod 100 wide, the base
        // runs from -50 to 50, the colour from -46 to 22 and the glint from -34 to -14, which
        // leaves the shade on the right.
        var lit = width * 0.12f;
        canvas.Straight(x1 - lit, y1 - lit, x2 - lit, y2 - lit, width * 0.68f, color);
        canvas.Straight(x1 - 2 * lit, y1 - 2 * lit, x2 - 2 * lit, y2 - 2 * lit, width * 0.2f, color.Lighter(0.5f));
    }

    /// <summary>The same, bent.</summary>
    public static void Rod(this SKCanvas canvas, SKPath line, float width, SKColor color)
    {
        (float, float, SKColor)[] layers = [(1, 0, color.Mix(Shadow, 0.38f)), (0.68f, 0.12f, color), (0.2f, 0.24f, color.Lighter(0.5f))];
        foreach (var (share, lit, tone) in layers)
        {
            using var aside = canvas.At(-lit * width, -lit * width);
            canvas.ShapeLine(line, width * share, tone);
        }
    }

    /// <summary>A shape with its colours from the lit side to the shaded one: a tower, a funnel, a dome.</summary>
    public static void Across(this SKCanvas canvas, string outline, string colors)
    {
        using var shape = Outlines.Svg(outline);
        using var paint = new SKPaint { IsAntialias = true };
        var (left, right) = (shape.Bounds.Left, shape.Bounds.Right);
        // The ends are taken from the shape's own bounds, so the first and last colour fall on its
        // edges wherever it lies.
        paint.Shader = SKShader.CreateLinearGradient(new(left, 0), new(right, 0), Colors(colors), SKShaderTileMode.Clamp);
        canvas.DrawPath(shape, paint);
    }

    public static void Hoop(this SKCanvas canvas, float radius, float width, SKColor color)
    {
        var lit = width * 0.12f;
        canvas.OvalLine(0, 0, radius, radius, width, color.Mix(Shadow, 0.38f));
        canvas.OvalLine(-lit, -lit, radius, radius, width * 0.68f, color);
        canvas.OvalLine(-2 * lit, -2 * lit, radius, radius, width * 0.2f, color.Lighter(0.5f));
    }

    public static void Ball(this SKCanvas canvas, float x, float y, float radius, SKColor lit, SKColor shaded)
    {
        using var paint = new SKPaint { IsAntialias = true };
        // The bright spot lies 0.61 of the radius from the centre. The far edge is thus 1.61 away,
        // just where the gradient reaches its full shade.
        paint.Shader = SKShader.CreateRadialGradient(
            new(x - radius * 0.35f, y - radius * 0.5f), radius * 1.6f, [lit, lit.Mix(shaded, 0.3f), shaded], SKShaderTileMode.Clamp);
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>Many balls that are one thing.</summary>
    public static void Heap(this SKCanvas canvas, float x, float foot, float width, SKColor lit, SKColor shaded)
    {
        const int balls = 46;
        var chance = new Random((int)(x + width));
        for (var i = 0; i < balls; i++)
        {
            var low = i / (float)balls;
            // Two draws added together favour the middle. The factor holds the first balls, which
            // lie highest, within half the spread; the later ones reach further out, sit lower and
            // cover them.
            var side = (chance.NextSingle() + chance.NextSingle() - 1) * (0.5f + 0.5f * low);
            var radius = width * (0.09f + 0.07f * chance.NextSingle()) * (1.15f - 0.6f * MathF.Abs(side));
            var up = 0.36f * (1 - low) * (1 - side * side);
            canvas.Ball(x + side * width / 2, foot - width * up - radius * 0.3f, radius, lit.Mix(shaded, 0.3f * low), shaded);
        }
    }

    /// <summary>It dissolves towards its foot.</summary>
    public static void Cumulus(this SKCanvas canvas, float x, float foot, float width, SKColor? lit = null, SKColor? shaded = null)
    {
        var box = new SKRect(x - width, foot - width, x + width, foot);
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(2.5f, 2.5f) };
        // The blur takes effect on the whole layer when it is restored, so the balls melt together
        // as one.
        canvas.SaveLayer(box, soft);
        canvas.Heap(x, foot, width, lit ?? Hex("FFFEFA"), shaded ?? Hex("CBD6F6"));
        // DstIn keeps what is there only as far as the gradient is opaque. It has to run before
        // Restore, or it would erase the picture behind the cloud instead of the cloud's foot.
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fade.Shader = Gradients.Down(foot - width * 0.2f, foot, [White, White.Clear()]);
        canvas.DrawRect(box, fade);
        canvas.Restore();
    }

    /// <summary>What is drawn until the returned value is disposed has seen better days.</summary>
    public static SKAutoCanvasRestore Weathered(this SKCanvas canvas, bool wornOut)
    {
        // It notes the state of the canvas before the layer opens, so disposing it closes the
        // layer too. Without wear only a plain save is undone.
        var restore = new SKAutoCanvasRestore(canvas);
        using var paint = new SKPaint { ColorFilter = ColorChange.Mute(0.42f, 0.88f, 0.82f, 0.86f) };
        if (wornOut) canvas.SaveLayer(paint);
        return restore;
    }

    /// <summary>A rod that was bent along any way.</summary>
    public static void BentRod(this SKCanvas canvas, SKPath way, float width, SKColor color)
    {
        // These shares and shifts match those of Rod along a path; change both together if they
        // are to look alike.
        var lit = width * 0.12f;
        canvas.ShapeLine(way, width, color.Mix(Shadow, 0.38f));
        using (canvas.At(-lit, -lit)) canvas.ShapeLine(way, width * 0.68f, color);
        using (canvas.At(-2 * lit, -2 * lit)) canvas.ShapeLine(way, width * 0.2f, color.Lighter(0.5f));
    }
}
