/*
 * Paints the building materials of an opened house: a straw roof along a path, a brick wall in a
 * rectangle, and a tiled floor seen in perspective. The three methods don't depend on each other.
 * Roof and wall take their irregularities from random numbers with a fixed seed, so the same input
 * gives the same picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What one sees of a house that is cut open.</summary>
static class OldDollHouseArt
{
    static readonly SKColor Straw = Hex("F2B85A"), Brick = Hex("D87A5A"), Plum = Hex("6A2C4A");

    /// <summary>A roof of straw along a line.</summary>
    public static void Thatch(this SKCanvas canvas, SKPath line, float thickness)
    {
        using (canvas.At(0, thickness * 0.2f)) canvas.ShapeLine(line, thickness, Shadow.WithAlpha(120), blur: 12);
        canvas.Rod(line, thickness, Straw);
        using var way = new SKPathMeasure(line);
        var chance = new Random(8);
        for (var along = 0f; along < way.Length; along += 2.2f)
        {
            way.GetPositionAndTangent(along, out var spot, out var ahead);
            using var stalk = canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)));
            // Stalks share one sequence of random numbers, so one more draw here would change
            // those that follow. Each reaches 14 to 38 units to both sides of its spot, and so
            // past the ends of the line.
            float aside = thickness * (chance.NextSingle() - 0.5f), length = 14 + 24 * chance.NextSingle();
            canvas.Straight(-length, aside, length, aside, 3, chance.Next(2) == 0 ? Hex("FFF0B0", 130) : Plum.WithAlpha(70));
        }
    }

    public static void Brickwork(this SKCanvas canvas, SKRect wall)
    {
        // Walls with the same whole-number top get the same sequence of shades.
        var chance = new Random((int)wall.Top);
        canvas.BoxShadow(wall, 4, 0, 9);
        canvas.Box(wall, 4, Plum.Mix(Brick, 0.4f));
        using var clip = canvas.Inside(wall, 4);
        // Odd rows start 22 further left, half of a 44 step, and the last bricks may overrun; the
        // clip cuts both. Bricks of 41 by 21 leave joints of 3.
        for (var (y, row) = (wall.Top, 0); y < wall.Bottom; y += 24, row++)
            for (var x = wall.Left - row % 2 * 22; x < wall.Right; x += 44)
            {
                var (lit, shaded) = (Brick.Lighter(0.3f * chance.NextSingle()), Brick.Mix(Plum, 0.25f * chance.NextSingle()));
                canvas.Box(new(x, y, x + 41, y + 21), 5, lit, shaded);
            }
        canvas.Box(wall, 0, Shadow.WithAlpha(20), Shadow.WithAlpha(60));
    }

    /// <summary>Two colours of tiles, in perspective.</summary>
    public static void TiledFloor(this SKCanvas canvas, SKPoint eye, float back, float front, SKColor one, SKColor other)
    {
        const int rows = 8;
        for (var row = 0; row < rows; row++)
            for (var column = -11; column < 11; column++)
            {
                float top = Depth(row), bottom = Depth(row + 1);
                using var tile = Polygon(Joint(column, top), Joint(column + 1, top), Joint(column + 1, bottom), Joint(column, bottom));
                var color = (row + column & 1) == 0 ? one : other;
                canvas.Shape(tile, color.Mix(Plum, 0.1f), color);
                canvas.ShapeLine(tile, 2, Plum.WithAlpha(50));
            }
        canvas.Box(new(0, back, 1080, back + 90), 0, Shadow.WithAlpha(120), Shadow.Clear());

        // Even steps in depth are even steps in 1 / distance from the eye's height. With the eye
        // at 0, back 100 and front 200, row 4 of 8 lies at 1 / 0.0075 = 133, not at 150. Neither
        // edge may be level with the eye.
        float Depth(int row) => eye.Y + 1 / float.Lerp(1 / (back - eye.Y), 1 / (front - eye.Y), row / (float)rows);
        // Columns are 72 apart at the back edge and spread in proportion to the distance below the
        // eye, so their lines meet in it.
        SKPoint Joint(int column, float y) => new(eye.X + column * 72 * (y - eye.Y) / (back - eye.Y), y);
    }
}
