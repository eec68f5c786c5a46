using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>High windows with a round top, and the light that falls through them.</summary>
static class GrandWindowArt
{
    const int Columns = 3;

    /// <summary>Small panes before whatever the action paints.</summary>
    public static void ArchedWindow(this SKCanvas canvas, SKRect box, SKColor frame, Action paintView)
    {
        var radius = box.Width / 2;
        var spring = box.Top + radius;
        using var arch = Svg($"M{box.Left} {box.Bottom}V{spring}A{radius} {radius} 0 0 1 {box.Right} {spring}V{box.Bottom}Z");
        foreach (var (width, color) in ((float, SKColor)[])
            [(70, frame.Mix(Shadow, 0.45f)), (56, frame), (30, frame.Lighter(0.4f)), (16, frame.Mix(Shadow, 0.25f))])
            canvas.ShapeLine(arch, width, color);
        using (canvas.Inside(arch))
        {
            paintView();
            Bars(canvas, box, 13, frame.Mix(Shadow, 0.35f));
            using (canvas.At(-2, -2)) Bars(canvas, box, 6, frame.Lighter(0.55f));
        }
        canvas.Moulding(new(box.Left - 48, box.Bottom - 8, box.Right + 48, box.Bottom + 34), frame);
    }

    /// <summary>A beam for each column of panes, and the dust in it. Fall is how far the light comes, to the right and down.</summary>
    public static void Sunbeams(this SKCanvas canvas, SKRect window, SKPoint fall, SKColor light)
    {
        using var shining = canvas.Shining();
        canvas.ClipRect(window.Inset(-36), SKClipOperation.Difference);
        var chance = new Random(2);
        float width = window.Width / Columns, top = window.Top + 60, height = window.Height - 60 + fall.Y;
        using var paint = Strokes.Fill(top, top + height, light.Clear(), light, light, light.Clear());
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
        for (var i = 0; i < Columns; i++)
        {
            float left = window.Left + i * width + 8, right = left + width - 16;
            using var beam = Polygon(
                new(left, top), new(right, top),
                new(right + width * 0.45f + fall.X, top + height), new(left - width * 0.2f + fall.X, top + height));
            canvas.DrawPath(beam, paint);
            for (var mote = 0; mote < 8; mote++)
            {
                var share = 0.4f + 0.5f * chance.NextSingle();
                var x = left + fall.X * share + width * chance.NextSingle();
                canvas.Glow(x, top + height * share, 5 + 6 * chance.NextSingle(), light.Lighter(0.5f).WithAlpha(170), light.Clear());
            }
        }
    }

    /// <summary>The panes' light on the ground; (x, y) is its farthest corner.</summary>
    public static void SunlitPanes(this SKCanvas canvas, float x, float y, SKColor light)
    {
        using var shining = canvas.Shining();
        canvas.Concat(new SKMatrix(1, 0.42f, x, 0, 1, y, 0, 0, 1));
        for (var row = 0; row < 4; row++)
        {
            var fading = light.Mix(light.Clear(), row * 0.16f);
            for (var column = 0; column < Columns; column++)
                canvas.BoxGlow(SKRect.Create(column * 74, row * 66, 64, 56), 6, 5, fading);
        }
    }

    static void Bars(SKCanvas canvas, SKRect box, float width, SKColor color)
    {
        float radius = box.Width / 2, spring = box.Top + radius, pane = box.Width / Columns;
        for (var x = box.Left + pane; x < box.Right - 1; x += pane) canvas.Straight(x, spring, x, box.Bottom, width, color);
        for (var y = spring; y < box.Bottom; y += pane * 1.25f) canvas.Straight(box.Left, y, box.Right, y, width, color);
        canvas.OvalLine(box.MidX, spring, radius * 0.45f, radius * 0.45f, width, color);
        for (var degrees = 210; degrees <= 330; degrees += 30)
        {
            SKPoint inner = OnCircle(box.MidX, spring, radius * 0.45f, degrees), outer = OnCircle(box.MidX, spring, radius, degrees);
            canvas.Straight(inner.X, inner.Y, outer.X, outer.Y, width, color);
        }
    }

    /// <summary>Light brings out the colours below it instead of covering them.</summary>
    public static SKAutoCanvasRestore Shining(this SKCanvas canvas)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        using var paint = new SKPaint { BlendMode = SKBlendMode.ColorDodge };
        canvas.SaveLayer(paint);
        return restore;
    }
}
