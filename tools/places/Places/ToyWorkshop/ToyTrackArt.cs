/*
 * Draws a flat ring of track from the bottom up: its shadow, the sleepers' dark undersides, their
 * light tops, and two rails of three strokes each, which rise from dark to highlight.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class ToyTrackArt
{
    /// <summary>A ring of wooden rails that lies on the floor.</summary>
    public static void ToyTrack(this SKCanvas canvas, float x, float y, float radius, float flatness)
    {
        const int sleepers = 56;
        const float gauge = 33, height = 8;
        using var place = canvas.At(x, y);
        canvas.OvalLine(4, height + 4, radius, radius * flatness, 34, Shadow.WithAlpha(45));
        // All undersides are drawn before the first top, or a sleeper's side would cover its
        // neighbour's top.
        foreach (var (down, colors) in ((float, string)[])[(height, "A8604C"), (0, "FFF2D6 F4CE9C")])
            for (var i = 0; i < sleepers; i++)
            {
                using var flat = canvas.At(0, down);
                // The flattening is set before the turn, so that a sleeper is turned in the round
                // ring and then squashed together with it.
                canvas.Scale(1, flatness);
                canvas.RotateDegrees(i * 360f / sleepers);
                canvas.Box(Around(radius, 0, 112, 24), 8, Colors(colors));
            }
        foreach (var rail in (float[])[-gauge, gauge])
            foreach (var (up, width, color) in ((float, float, string)[])[(0, 9, "9A2F4E"), (3, 8, "EE5570"), (5, 2.5f, "FFC0B4")])
                canvas.OvalLine(0, -up, radius + rail, (radius + rail) * flatness, width, Hex(color));
    }
}
