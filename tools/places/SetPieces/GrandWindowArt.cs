/*
 * Paints a round-topped window around a view that the caller supplies, and offers a layer for
 * light. ArchedWindow strokes the frame, clips to the arch, lets the action paint, and then lays
 * the glazing bars and the sill over it. Bars derives the same arch from the same box, so a change
 * to one has to be made in the other.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>High windows with a round top.</summary>
static class GrandWindowArt
{
    const int Columns = 3;

    /// <summary>Small panes before whatever the action paints.</summary>
    public static void ArchedWindow(this SKCanvas canvas, SKRect box, SKColor frame, Action paintView)
    {
        var radius = box.Width / 2;
        // Here the straight sides end and the half circle begins: a box 300 wide has both radius
        // and spring 150 below its top. It should be higher than half its width.
        var spring = box.Top + radius;
        using var arch = Svg($"M{box.Left} {box.Bottom}V{spring}A{radius} {radius} 0 0 1 {box.Right} {spring}V{box.Bottom}Z");
        // From wide to narrow, each stroke leaves a band of the one before. All are centred on the
        // arch, so their inner halves lie under what the action paints.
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

    static void Bars(SKCanvas canvas, SKRect box, float width, SKColor color)
    {
        float radius = box.Width / 2, spring = box.Top + radius, pane = box.Width / Columns;
        // Three columns in a box of 300 give bars at 100 and 200. The 1 taken off keeps rounding
        // from adding another on the right edge.
        for (var x = box.Left + pane; x < box.Right - 1; x += pane) canvas.Straight(x, spring, x, box.Bottom, width, color);
        for (var y = spring; y < box.Bottom; y += pane * 1.25f) canvas.Straight(box.Left, y, box.Right, y, width, color);
        canvas.OvalLine(box.MidX, spring, radius * 0.45f, radius * 0.45f, width, color);
        // Five spokes around 270, which is straight up. Those at 180 and 360 are left out because
        // the bar at the spring already runs there.
        for (var degrees = 210; degrees <= 330; degrees += 30)
        {
            SKPoint inner = OnCircle(box.MidX, spring, radius * 0.45f, degrees), outer = OnCircle(box.MidX, spring, radius, degrees);
            canvas.Straight(inner.X, inner.Y, outer.X, outer.Y, width, color);
        }
    }

    /// <summary>Light brings out the colours below it instead of covering them.</summary>
    public static SKAutoCanvasRestore Shining(this SKCanvas canvas)
    {
        // Made before the layer, so that disposing it also closes the layer. That is the moment
        // when the light is blended in, so the caller has to draw first and dispose afterwards.
        var restore = new SKAutoCanvasRestore(canvas);
        using var paint = new SKPaint { BlendMode = SKBlendMode.ColorDodge };
        canvas.SaveLayer(paint);
        return restore;
    }
}
