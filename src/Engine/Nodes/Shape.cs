/*
 * Describes a rounded box by a few values and leaves the keeping of its picture to Painted. The
 * setters store a value and call Repaint, so several changes before the next Draw cost one
 * painting. That Draw looks up a shared picture by LookKey, and Paint runs within PaintArea if a
 * new one is needed.
 */
namespace Velmora.Engine;

/// <summary>A box with round corners: one colour or a gradient from top to bottom, a line around it, a soft shadow below.</summary>
public class Shape : Painted
{
    static readonly SKColor ShadowColor = new(0x2A, 0x10, 0x40, 110);

    float radius, stroke, shadow;
    SKColor[] colors = [SKColors.White];
    SKColor strokeColor = SKColors.White;

    public Shape() { }

    /// <summary>
    /// Without colours the array is empty and the box gets no fill, only its shadow and line; the
    /// constructor without arguments keeps white.
    /// </summary>
    public Shape(float width, float height, params SKColor[] colors)
    {
        Size = new(width, height);
        Colors = colors;
    }

    public SKColor[] Colors { get => colors; set { colors = value; Repaint(); } }

    public float Radius { get => radius; set { radius = value; Repaint(); } }

    /// <summary>The width of the line, which lies inside the box.</summary>
    public float Stroke { get => stroke; set { stroke = value; Repaint(); } }

    public SKColor StrokeColor { get => strokeColor; set { strokeColor = value; Repaint(); } }

    /// <summary>How far below the box the shadow falls; it is as soft as it is deep.</summary>
    public float Shadow { get => shadow; set { shadow = value; Repaint(); } }

    protected override SKRect PaintArea
    {
        get
        {
            // The blur fades out about three times its sigma away, and the shadow lies lower by
            // its own depth: 10 reaches 30 up and sideways, 40 down.
            var reach = shadow * 3;
            return new(-Width / 2 - reach, -Height / 2 - reach, Width / 2 + reach, Height / 2 + reach + shadow);
        }
    }

    /// <summary>
    /// The length tells a single colour from the same one followed by a transparent default. Bake
    /// adds size, scale and gray.
    /// </summary>
    protected override object? LookKey =>
        (radius, stroke, shadow, strokeColor, colors.Length, colors.FirstOrDefault(), colors.ElementAtOrDefault(1),
         colors.ElementAtOrDefault(2));

    protected override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        using var paint = new SKPaint { IsAntialias = true };
        if (shadow > 0)
        {
            paint.Color = ShadowColor;
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shadow);
            canvas.DrawRoundRect(new(box.Left, box.Top + shadow, box.Right, box.Bottom + shadow), radius, radius, paint);
            paint.MaskFilter = null;
        }
        if (colors.Length > 0)
        {
            paint.Color = colors[0];
            if (colors.Length > 1)
            {
                (paint.Color, paint.Shader) =
                    (SKColors.White, Gradients.Down(box.Top, box.Bottom, colors));
            }
            canvas.DrawRoundRect(box, radius, radius, paint);
            paint.Shader = null;
        }
        if (stroke <= 0) return;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = stroke;
        paint.Color = strokeColor;
        // A stroke straddles its path, so the path moves in by half: a line of 4 with radius 12
        // runs 2 inside with radius 10, and its outer edge meets the box.
        box.Inflate(-stroke / 2, -stroke / 2);
        canvas.DrawRoundRect(box, MathF.Max(0, radius - stroke / 2), MathF.Max(0, radius - stroke / 2), paint);
    }
}
