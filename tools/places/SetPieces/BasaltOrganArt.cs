/*
 * Draws basalt as a row of columns, standing or hanging. Both public methods walk through Columns,
 * which yields a middle, a half width and a jitter from 0 to 1 for each, and ask the caller's
 * function for the line at that middle. Pipe then paints the shaft and Cap the six-sided end over
 * it, so Cap has to come second.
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
            // Jitter lowers the crown by up to 0.7 of the width, while the bottom follows the line
            // without it. So height has to be larger than that drop for the box to stay upright.
            var crown = top(x) + jitter * width * 0.7f;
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
            // The shaft starts 40 above the frame, which keeps its rounded top out of the picture.
            Pipe(canvas, new(x - half, SceneFrame.Top - 40, x + half, foot), dark.Mix(lit, jitter * 0.2f), lit);
            Cap(canvas, x, foot, half, lit, lit.Lighter(0.16f));
        }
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
        // The seed is the width, so the same width gives the same columns at each drawing.
        var random = new Random((int)width);
        // The width must be above zero, or left would not move on and the loop would not end. The
        // last column may reach past the right edge.
        for (float left = -20, next; left < Stage.CanvasWidth; left = next)
        {
            next = left + width * random.Between(0.66f, 1.4f);
            // 0.52 instead of a half makes neighbours overlap: a column from 0 to 100 is drawn
            // from -2 to 102, which leaves no gaps.
            yield return ((left + next) / 2, (next - left) * 0.52f, random.NextSingle());
        }
    }
}
