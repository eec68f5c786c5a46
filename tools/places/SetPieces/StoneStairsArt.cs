/*
 * Draws steps down a lane, with place and width interpolated between its stops. StoneStairs walks
 * down in y and hands each tread to Step, which paints the front first and the tread over its
 * upper edge.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class StoneStairsArt
{
    /// <summary>Worn steps that come down towards the player, from the first stop to the last.</summary>
    public static void StoneStairs(this SKCanvas canvas, LaneStop[] stops, SKColor stone)
    {
        for (var y = stops[0].Y; y < stops[^1].Y;)
        {
            // The stops must be sorted by rising Y. Then from.Y <= y < to.Y, so both neighbours
            // exist and the division is never by zero.
            var after = Array.FindIndex(stops, stop => stop.Y > y);
            LaneStop from = stops[after - 1], to = stops[after];
            var share = (y - from.Y) / (to.Y - from.Y);
            float middle = float.Lerp(from.X, to.X, share), width = float.Lerp(from.Width, to.Width, share);
            // Wider means nearer: a width of 200 gives a tread of 16 and a riser of 11.
            float tread = 9 + width * 0.035f, riser = 6 + width * 0.025f;
            Step(canvas, new(middle - width / 2, y, middle + width / 2, y + tread), riser, stone);
            y += tread + riser;
        }
    }

    static void Step(SKCanvas canvas, SKRect tread, float riser, SKColor stone)
    {
        var front = new SKRect(tread.Left + 2, tread.Bottom - 6, tread.Right - 2, tread.Bottom + riser + 3);
        canvas.Box(front, 3, stone.Mix(Shadow, 0.3f), stone.Mix(Shadow, 0.6f));
        canvas.Box(tread, 5, stone, stone.Lighter(0.35f));
        canvas.Straight(tread.Left + 5, tread.Bottom - 2, tread.Right - 5, tread.Bottom - 2, 2.5f, Hex("FFE8C0", 190));
    }
}
