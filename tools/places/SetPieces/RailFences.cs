/*
 * Draws a fence through a row of feet, with all thicknesses as shares of its height. Rails and
 * their snow come first, so that the posts cover the ends. A single foot gives a post without
 * rails, and no feet give nothing.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class RailFences
{
    /// <summary>Two rails from post to post, with snow on all of them.</summary>
    public static void RailFence(this SKCanvas canvas, float height, SKColor wood, params SKPoint[] feet)
    {
        foreach (var (from, to) in feet.Zip(feet.Skip(1)))
        {
            foreach (var up in (float[])[height * 0.36f, height * 0.72f])
            {
                canvas.Straight(from.X, from.Y - up, to.X, to.Y - up, height * 0.13f, wood.Mix(Shadow, 0.3f));
                // Thinner and 3 units higher than the rail, so that wood stays visible below the
                // snow.
                canvas.Straight(from.X, from.Y - up - 3, to.X, to.Y - up - 3, height * 0.07f, Hex("F2ECFF"));
            }
        }
        foreach (var foot in feet)
        {
            canvas.Oval(foot.X + height * 0.2f, foot.Y, height * 0.3f, 4, Shadow.WithAlpha(70), blur: 3);
            canvas.Box(Around(foot.X, foot.Y - height / 2, height * 0.18f, height), 3, wood.Lighter(0.2f), wood.Mix(Shadow, 0.35f));
            canvas.Box(Around(foot.X, foot.Y - height, height * 0.3f, height * 0.16f), 5, White, Hex("CFC8F6"));
        }
    }
}
