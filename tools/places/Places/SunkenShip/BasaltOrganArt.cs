/*
 * Draws two rows of basalt columns, one standing and one hanging, as extension methods on the
 * canvas. Both walk the sequence that Columns yields from left to right, hand each shaft to Pipe
 * and then close its visible end, the standing row with Cap and the hanging one with Tip. The
 * caller's function gives the line at a column's middle; the column's jitter, from 0 up to 1,
 * moves its end below that line and also varies its shade.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Rock that cooled into columns, like the pipes of an organ.</summary>
static class BasaltOrganArt
{
    /// <summary>They stand side by side across the picture, up to a line, and their tops are worn like steps.</summary>
    public static void BasaltSteps(this SKCanvas canvas, Func<float, float> top, float height, float width, SKColor stone, SKColor depth)
    {
        foreach (var (x, half, jitter) in Columns(width))
        {
            var crown = top(x) + jitter * width * 0.7f;
            // Only the crown is moved by the jitter, the foot stays at top(x) + height, so height
            // has to exceed 0.7 * width or a low column turns upside down.
            Pipe(canvas, new(x - half, crown, x + half, top(x) + height), stone.Lighter(jitter * 0.12f), depth);
            Cap(canvas, x, crown, half, stone.Lighter(0.42f), stone.Lighter(0.2f));
        }
    }

    /// <summary>They hang from above the picture down to a line.</summary>
    public static void BasaltCeiling(this SKCanvas canvas, Func<float, float> end, float width, SKColor dark, SKColor lit)
    {
        foreach (var (x, half, jitter) in Columns(width))
        {
            var foot = end(x) + jitter * width * 1.2f;
            // Starting 40 above the frame keeps the rounded upper corners out of the picture.
            Pipe(canvas, new(x - half, SceneFrame.Top - 40, x + half, foot), dark.Mix(lit, jitter * 0.2f), lit);
            Tip(canvas, x, foot, half, lit);
        }
    }

    /// <summary>Each of its three faces runs out in a slant of its own.</summary>
    static void Tip(SKCanvas canvas, float x, float y, float half, SKColor stone)
    {
        float top = y - half * 0.3f, end = y + half * 1.3f, edge = half * 0.48f;
        using SKPath left = Polygon(new(x - half, top), new(x - edge, top), new(x - half * 0.1f, end), new(x - half, y + half * 0.2f)),
            front = Polygon(new(x - edge - 1, top), new(x + edge + 1, top), new(x + half * 0.2f, end - half * 0.16f), new(x - half * 0.1f, end)),
            right = Polygon(new(x + edge, top), new(x + half, top), new(x + half, y), new(x + half * 0.2f, end - half * 0.16f));
        canvas.Shape(left, stone.Mix(White, 0.05f), stone.Lighter(0.22f));
        canvas.Shape(right, stone.Mix(Shadow, 0.13f), stone.Mix(Shadow, 0.3f));
        // The front comes last and is 1 wider on both sides at the top, so it covers the joints
        // with the other two faces.
        canvas.Shape(front, stone, stone.Mix(Shadow, 0.12f));
    }

    static void Cap(SKCanvas canvas, float x, float y, float half, SKColor far, SKColor near)
    {
        using var cap = Svg($"M{x - half} {y}L{x - half * 0.5f} {y - half * 0.32f}H{x + half * 0.5f}L{x + half} {y}L{x + half * 0.5f} {y + half * 0.32f}H{x - half * 0.5f}Z");
        canvas.RoundedShape(cap, half * 0.16f, far, near);
    }

    static void Pipe(SKCanvas canvas, SKRect box, SKColor top, SKColor bottom)
    {
        canvas.Box(box, box.Width * 0.14f, top, bottom);
        var edge = box.Width * 0.26f;
        canvas.Box(new(box.Left, box.Top, box.Left + edge, box.Bottom), box.Width * 0.14f, White.WithAlpha(34), White.WithAlpha(10));
        canvas.Box(new(box.Right - edge, box.Top, box.Right, box.Bottom), box.Width * 0.14f, Shadow.WithAlpha(56), Shadow.WithAlpha(30));
    }

    static IEnumerable<(float X, float Half, float Jitter)> Columns(float width)
    {
        // The seed is the whole part of the width, so the same width gives the same row at each
        // drawing and the rocks don't jump between frames.
        var random = new Random((int)width);
        // The width must be above zero, or left never reaches the canvas edge and the loop doesn't
        // end.
        for (float left = -20, next; left < Stage.CanvasWidth; left = next)
        {
            next = left + width * random.Between(0.66f, 1.4f);
            // A half of 0.52 instead of 0.5 lets neighbours overlap: a step of 50 gives a half of
            // 26, 1 past each side, so no gap shows.
            yield return ((left + next) / 2, (next - left) * 0.52f, random.NextSingle());
        }
    }
}
