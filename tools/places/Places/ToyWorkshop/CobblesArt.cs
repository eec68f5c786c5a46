/*
 * Draws two kinds of stone paving: Cobbles fills a path with rows that grow downwards, and
 * CobbledStreet lays rows in perspective towards a point. Both paint a dark ground first, then
 * clip to their area and lay the stones, which may therefore overrun its edge. The fixed seeds
 * give the same paving on every drawing; one more call to random inside a loop would change all
 * the stones after it.
 */
using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

static class CobblesArt
{
    /// <summary>Paves an area with rounded stones, which grow towards the player.</summary>
    public static void Cobbles(this SKCanvas canvas, SKPath area, SKColor color, SKColor shade)
    {
        var (random, bounds) = (new Random(11), area.Bounds);
        canvas.ShapeLine(area, 26, shade.WithAlpha(110), blur: 7);
        canvas.Shape(area, color.Mix(shade, 0.36f), color.Mix(shade, 0.5f));
        using var clip = canvas.Inside(area);
        // Stones at the sides are lifted by 3 * 0.5 * 0.5 = 0.75 of their height, so the rows go
        // on 90 below the area to fill its lower corners.
        for (var (y, height) = (bounds.Top, 12f); y < bounds.Bottom + 90; y += height, height *= 1.036f)
        {
            for (var (x, width) = (bounds.Left, 0f); x < bounds.Right; x += width)
            {
                width = height * (1.2f + 0.9f * random.NextSingle());
                var fromMiddle = (x + width / 2 - bounds.MidX) / bounds.Width;
                var stone = color.Mix(shade, 0.24f * random.NextSingle());
                var rise = height * 3 * fromMiddle * fromMiddle; // rows bend, or they would look like a wall
                var box = SKRect.Create(x, y - rise, width, height).Inset(height * 0.05f);
                canvas.Box(box, height * 0.46f, stone.Lighter(0.25f), stone, stone.Mix(shade, 0.18f));
            }
        }
    }

    /// <summary>A street before the player's feet: its stones run to a point in the distance, and lie flatter towards it.</summary>
    public static void CobbledStreet(this SKCanvas canvas, SKRect area, SKPoint distance, SKColor color, SKColor shade)
    {
        var random = new Random(12);
        canvas.Box(area, 0, color.Mix(shade, 0.55f), color.Mix(shade, 0.7f));
        using var clip = canvas.Inside(area);
        for (var (y, height) = (area.Top - 8, 0f); y < area.Bottom; y += height)
        {
            // The point must lie above area.Top - 8, since at down = 0 the height is 0 and y would
            // stop advancing. At down = 622 a row is 622 * 622 / 19000, about 20, high.
            var down = y - distance.Y;
            height = down * down / 19000;
            // Stones are placed by their slope from the point, not by x, so that their seams run
            // to it.
            var (gap, end) = (height * 0.31f, (area.Width / 2 + 90) / down);
            for (float from = -end, to; from < end; from = to)
            {
                to = from + 0.06f + 0.05f * random.NextSingle();
                using var top = Polygon(Seam(from, y + gap, gap), Seam(to, y + gap, -gap), Seam(to, y + height - gap, -gap), Seam(from, y + height - gap, gap));
                var stone = color.Mix(shade, 0.26f * random.NextSingle());
                canvas.RoundedShape(top, height * 0.5f, stone.Lighter(0.3f), stone, stone.Mix(shade, 0.24f));
            }
        }

        SKPoint Seam(float number, float y, float aside) => new(distance.X + number * (y - distance.Y) + aside, y);
    }
}
