/*
 * Draws one basin of a terrace from back to front: shadow, wall, drips, falling water, rim and
 * pool. SinterTerrace moves the canvas first, so all places count from the middle of the surface.
 * Its local functions share its arguments: Point gives a spot on the wavy edge, Outline strings
 * such spots into a path, and Falls hangs water from them. They use the same seed, x, so drips and
 * falls start right on the rim.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Basins that warm water has built for itself, one below the other.</summary>
static class SinterTerraceArt
{
    static readonly SKColor Cream = Hex("FFF0D4"), Rose = Hex("F4AE9C"), Plum = Hex("8C4C88"), Foam = Hex("F4FFFF");

    /// <summary>(x, y) is the middle of its surface, depth the height of its wall. A dry one has sand in it.</summary>
    /// <param name="isByDay">Then its water runs over into the next.</param>
    public static void SinterTerrace(this SKCanvas canvas, float x, float y, float half, float halfDeep, float depth, bool isDry, bool isByDay)
    {
        using var place = canvas.At(x, y);
        using SKPath rim = Outline(0, x), inside = Outline(17, x);
        using (canvas.At(0, depth + 8)) canvas.ShapeLine(rim, 22, Plum.WithAlpha(130), blur: 10);
        // Slices go from the foot up, each over the one below. With a depth of 40, the slice at 40
        // is 75% Plum, and the one at 20 is 37.5% Plum, then lightened by 0.25.
        for (var down = depth; down >= 0; down -= 4)
            using (canvas.At(0, down)) canvas.Shape(rim, Rose.Mix(Plum, down / depth * 0.75f).Lighter(0.5f * (1 - down / depth)));
        // Seeding by place gives the same drips and ripples at each drawing. The ripples draw
        // their numbers after the drips, so another count of drips changes them too.
        var chance = new Random((int)(x + y));
        for (var turn = 4f; turn < 177; turn += 560 / half) // it hangs over its own edge
        {
            var edge = Point(turn, 0, x);
            var length = depth * chance.Between(0.35f, 0.95f);
            canvas.Straight(edge.X, edge.Y, edge.X, edge.Y + length, chance.Next(6, 13), (chance.Next(3) > 0 ? Cream : Plum).WithAlpha((byte)chance.Next(50, 130)));
        }
        if (isByDay && !isDry) Falls(canvas);
        canvas.Shape(rim, Cream, Cream.Mix(Rose, 0.35f));
        canvas.Shape(inside, isDry ? Colors(isByDay ? "FFE9AC FFDC98 F4BC80" : "FFC8D8 F8B0CC E094C0") : Colors("C4FFE8 58E0D0 1CB0C0 1490B0"));
        using (canvas.Inside(inside))
        {
            using (canvas.At(0, -6)) canvas.ShapeLine(inside, 20, (isDry ? Hex("B06C6C") : Hex("086084")).WithAlpha(90), blur: 7);
            if (!isDry)
                for (var i = 0; i < half / 8; i++)
                    canvas.Oval(chance.Between(-half, half), chance.Between(-halfDeep, halfDeep), chance.Between(10, 44), 2.4f, Foam.WithAlpha((byte)chance.Next(60, 170)));
        }
        canvas.ShapeLine(inside, 3, isDry ? Cream : Foam.WithAlpha(200));

        SKPoint Point(float turn, float inset, float seed)
        {
            // Both waves must fit a whole number of times into 360 degrees, here 3 and 10, or the
            // outline would have a step where it closes.
            var wave = 1 + 0.035f * MathF.Sin(turn * MathF.PI / 60 + seed) + 0.02f * MathF.Sin(turn * MathF.PI / 18 + seed);
            var spot = OnCircle(0, 0, wave, turn);
            return new(spot.X * (half - inset), spot.Y * (halfDeep - inset * 0.55f));
        }

        SKPath Outline(float inset, float seed) => Polygon([.. Enumerable.Range(0, 90).Select(i => Point(i * 4, inset, seed))]);

        void Falls(SKCanvas canvas)
        {
            foreach (var (from, to) in ((int, int)[])[(38, 66), (84, 98), (116, 140)])
            {
                // The division is in whole numbers: falls 28, 14 and 24 degrees wide give 9, 4 and
                // 8.
                canvas.SoftFall((aside, down) => Point(float.Lerp(to, from, aside), 0, x) + new SKPoint(0, down * (depth + 2)), (to - from) / 3, Colors("C8FAF8 6CDCE8 B0F4F8 F4FFFF"), isLow: true);
                SKPoint right = Point(from, 0, x), left = Point(to, 0, x), middle = Point((from + to) / 2f, 0, x);
                foreach (var (end, aside) in new[] { (right, -0.28f), (left, -0.28f), (middle, 0f) })
                    canvas.FallsFoam(end.X + (end.X - middle.X) * aside, end.Y + depth + 5, (right.X - left.X) * 0.24f);
            }
        }
    }
}
