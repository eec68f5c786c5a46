/*
 * Builds jagged cave openings and paints the stone around them. A caller first paints what is seen
 * through the hole, then hands the outline, from Opening or a path of its own, to CaveWall, which
 * covers the rest; CrystalRim can then set crystals along the same outline. Chance is seeded from
 * the arguments, so equal arguments give an equal picture. The caller owns the path and disposes
 * it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Rock as one sees it from inside.</summary>
static class CaveArt
{
    static readonly SKColor Dark = Hex("1C0C4C");

    /// <summary>An opening with corners, as it breaks.</summary>
    public static SKPath Opening(float x, float y, float half, float high, int seed)
    {
        const int corners = 22;
        var chance = new Random(seed);
        return Polygon([.. Enumerable.Range(0, corners).Select(i =>
        {
            // Corners are 16.4 degrees apart and stray by at most 0.3 of that, so they keep their
            // order and the outline cannot cross itself. A half of 290 reaches from 261 to about
            // 325.
            var spot = OnCircle(0, 0, chance.Between(0.9f, 1.12f), (i + chance.Between(-0.3f, 0.3f)) * 360 / corners);
            return new SKPoint(x + spot.X * half, y + spot.Y * high);
        })]);
    }

    /// <summary>Everything but an opening. The light behind it touches the edge, and soaks into the stone.</summary>
    public static void CaveWall(this SKCanvas canvas, SKPath opening, SKColor stone, SKColor light)
    {
        using var wall = new SKAutoCanvasRestore(canvas);
        // Holds until the method returns, and cuts the inner half off the three lines along the
        // edge; they go from wide and faint to narrow and bright.
        canvas.ClipPath(opening, SKClipOperation.Difference, antialias: true);
        canvas.Box(SceneFrame.Whole.Inset(-60), 0, stone.Mix(Dark, 0.3f), stone, stone.Mix(Dark, 0.4f));
        Facets(canvas, stone);
        canvas.ShapeLine(opening, 190, light.WithAlpha(90), blur: 46);
        canvas.ShapeLine(opening, 56, light.WithAlpha(120), blur: 12);
        canvas.ShapeLine(opening, 12, light.Lighter(0.5f).WithAlpha(220), blur: 1.5f);
    }

    /// <summary>
    /// Relies on the clip its caller has set. The stone's red value is the seed, so each colour
    /// keeps its own pattern.
    /// </summary>
    static void Facets(SKCanvas canvas, SKColor stone)
    {
        var chance = new Random(stone.Red);
        for (var i = 0; i < 90; i++)
        {
            float x = chance.Next(-40, 1120), y = chance.Next((int)SceneFrame.Top, (int)SceneFrame.Bottom), size = chance.Next(60, 170);
            var turn = chance.Next(360);
            using var facet = Polygon(
                OnCircle(x, y, size, turn), OnCircle(x, y, size * 0.7f, turn + 80), OnCircle(x, y, size * 0.9f, turn + 170), OnCircle(x, y, size * 0.5f, turn + 260));
            canvas.Shape(facet, i % 2 == 0 ? stone.Lighter(0.4f).WithAlpha(50) : Dark.WithAlpha(40), stone.Clear());
        }
    }

    /// <summary>Crystals that grow out of the rim of an opening, towards its middle.</summary>
    /// <param name="from">Where on its way around they begin and end, from 0 to 1.</param>
    public static void CrystalRim(this SKCanvas canvas, SKPath opening, float from, float to, float size, params SKColor[] colors)
    {
        using var way = new SKPathMeasure(opening);
        var chance = new Random((int)size);
        SKPoint middle = new(opening.Bounds.MidX, opening.Bounds.MidY);
        // Steps by 0.5 to 0.8 of the size, 80 to 128 for 160, so the size must be above zero for
        // the loop to end.
        for (var at = from * way.Length; at < to * way.Length; at += size * chance.Between(0.5f, 0.8f))
        {
            var root = way.GetPosition(at);
            // A crystal grows upwards when unturned, hence the 90: from a root straight below the
            // middle the angle is -90, which gives 0, give or take 12.
            using var druse = canvas.At(root.X, root.Y, float.RadiansToDegrees(MathF.Atan2(middle.Y - root.Y, middle.X - root.X)) + 90 + chance.Next(-12, 13));
            foreach (var side in (int[])[-1, 0, 1])
            {
                var height = size * (side == 0 ? chance.Between(0.7f, 1.2f) : chance.Between(0.4f, 0.7f));
                canvas.Crystal(side * size * 0.18f, size * 0.08f, size * 0.24f, height, colors[chance.Next(colors.Length)], side * 16);
            }
        }
    }
}
