/*
 * Draws one dashed path three times with a single paint: a shadow shifted down and right, the
 * thread itself, and a thin highlight shifted up and left.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class StitchArt
{
    /// <summary>A running stitch along a line, with the shadow of its thread.</summary>
    public static void Stitch(this SKCanvas canvas, SKPath line, float width, SKColor thread)
    {
        // The lengths are fixed here, 15 on and 9.5 off for a width of 5, so the thinner highlight
        // keeps the same rhythm.
        using var stitches = SKPathEffect.CreateDash([width * 3f, width * 1.9f], 0);
        using var paint = Strokes.Line(width, Sunlight.Plum.WithAlpha((byte)(thread.Alpha / 3)));
        paint.PathEffect = stitches;
        using (canvas.At(width * 0.2f, width * 0.45f)) canvas.DrawPath(line, paint);
        paint.Color = thread;
        canvas.DrawPath(line, paint);
        paint.StrokeWidth = width * 0.35f;
        paint.Color = White.WithAlpha((byte)(thread.Alpha * 0.7f));
        using (canvas.At(-width * 0.1f, -width * 0.18f)) canvas.DrawPath(line, paint);
    }
}
