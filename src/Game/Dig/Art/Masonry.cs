/*
 * Drawing helpers for stone and plants, written as extensions of the canvas so that painters can
 * combine them. Blocks fills an area with calls of Block, Meander repeats one spiral through
 * Carve, and Vine and Fronds are built from Leaf. Chance comes in from the caller and is used up
 * in drawing order: the same seed repeats a picture, while an added or moved draw changes what
 * follows it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Dig;

/// <summary>What a ruin is made of: hewn blocks, carved bands, and the jungle that grows over them.</summary>
static class Masonry
{
    /// <summary>
    /// Includes the lower bound but not the upper, and takes one number from the generator per
    /// call.
    /// </summary>
    public static float Between(this Random chance, float from, float to) => from + chance.NextSingle() * (to - from);

    /// <summary>One block with a lit upper edge and a few pores.</summary>
    public static void Block(this SKCanvas canvas, SKRect box, SKColor stone, SKColor dark, Random chance, float radius = 12)
    {
        canvas.Box(box, radius, dark);
        var face = box.Inset(3);
        canvas.Box(face, radius - 2, stone.Mix(dark, 0.45f));
        // The rectangle shrinks between the layers. Raising the bottom by 7 leaves a shaded foot
        // of the layer below, and lowering the top by 4 leaves a strip of the light one as the lit
        // edge.
        face.Bottom -= 7;
        canvas.Box(face, radius - 2, stone.Lighter(0.32f));
        face.Top += 4;
        canvas.Box(face, radius - 2, stone.Lighter(0.08f), stone.Mix(dark, 0.14f));
        // One pore for each 2200 of area, rounded up: a block of 122 by 122 gets 7, of which the
        // first, fourth and seventh are white.
        for (var i = 0; i < box.Width * box.Height / 2200; i++)
        {
            var (x, y) = (chance.Between(face.Left + 12, face.Right - 12), chance.Between(face.Top + 9, face.Bottom - 9));
            canvas.Oval(x, y, chance.Between(2, 8), chance.Between(1.5f, 3.5f), (i % 3 == 0 ? White : dark).WithAlpha(42));
        }
    }

    /// <summary>Courses of blocks of uneven length.</summary>
    public static void Blocks(this SKCanvas canvas, SKRect area, float course, SKColor stone, SKColor dark, Random chance)
    {
        // Needed because the blocks start left of the area and run past its right and lower edges.
        using var inside = canvas.Inside(area);
        canvas.Box(area, 0, dark);
        for (var y = area.Top; y < area.Bottom; y += course)
        {
            // A random start keeps the joints of the courses from lining up. It lies less than one
            // course to the left, and a block is at least 1.3 courses long, so the first one
            // always reaches into the area.
            for (var x = area.Left - chance.Between(0, course); x < area.Right;)
            {
                var length = course * chance.Between(1.3f, 2.3f);
                canvas.Block(new(x, y, x + length, y + course), stone.Mix(dark, chance.Between(0, 0.3f)), dark, chance);
                x += length;
            }
        }
    }

    /// <summary>A groove in stone: dark, with light on its lower lip.</summary>
    public static void Carve(this SKCanvas canvas, SKPath line, float width, SKColor color)
    {
        // The light copy lies half a width lower; the groove drawn over it leaves only its lower
        // lip showing.
        using (canvas.At(0, width * 0.5f)) canvas.ShapeLine(line, width, White.WithAlpha(95));
        canvas.ShapeLine(line, width, color);
    }

    /// <summary>A row of square spirals.</summary>
    public static void Meander(this SKCanvas canvas, float left, float right, float y, float size, SKColor color)
    {
        using var spiral = Svg("M-20 12H-12V-12H14V10H0V0");
        // Rounds down to whole spirals, which are then spread over the full width. From -150 to
        // 150 at a size of 36 there are 8, each 37.5 from the next; a width below one size draws
        // none.
        var count = (int)((right - left) / size);
        for (var i = 0; i < count; i++)
        {
            using var place = canvas.At(left + (i + 0.5f) * (right - left) / count, y, scale: size / 42);
            canvas.Carve(spiral, 4.5f, color);
        }
    }

    /// <summary>Grows from (x, y); at a turn of 0 it points to the right.</summary>
    public static void Leaf(this SKCanvas canvas, float x, float y, float length, float turn, SKColor color)
    {
        // The blade is drawn 100 long, so the scale brings it to the wanted length, and the line
        // widths shrink or grow with it.
        using var place = canvas.At(x, y, turn, length / 100);
        using var blade = Svg("M0 0C10-36 62-34 100 0C62 30 10 34 0 0Z");
        canvas.ShapeLine(blade, 7, color.Darker(0.6f));
        canvas.Shape(blade, color.Lighter(0.3f), color, color.Darker(0.3f));
        using var veins = Svg("M2 0H84M22 0L38-15M22 0L38 14M46 0L61-12M46 0L61 11");
        canvas.ShapeLine(veins, 2.6f, color.Darker(0.4f).WithAlpha(170));
    }

    /// <summary>Hangs down from (x, y), unless it is turned.</summary>
    public static void Vine(this SKCanvas canvas, float x, float y, float length, SKColor color, Random chance, float turn = 0)
    {
        const float step = 8;
        using var place = canvas.At(x, y, turn);
        var phase = chance.Between(0, 6);
        // A point every 8 along the stem, swaying by up to 14 to either side: a length of 200
        // gives 25 points, the last at 192.
        SKPoint[] points =
        [
            .. Enumerable.Range(0, (int)(length / step)).Select(i => new SKPoint(MathF.Sin(phase + i * 0.19f) * 14, i * step)),
        ];
        using var stem = Polyline(points);
        using (canvas.At(5, 9)) canvas.ShapeLine(stem, 18, Shadow.WithAlpha(70), blur: 7);
        canvas.ShapeLine(stem, 11, color.Darker(0.6f));
        canvas.ShapeLine(stem, 6, color.Darker(0.15f));
        // Works from the tip upwards, so higher leaves overlap lower ones like shingles. Steps of
        // 4 points put a leaf every 32 and make i / 4 fall by one each time, which switches the
        // side.
        for (var i = points.Length - 1; i > 0; i -= 4)
        {
            var aside = (i / 4 % 2 == 0 ? 1 : -1) * chance.Between(30, 65);
            canvas.Leaf(points[i].X, points[i].Y, chance.Between(42, 64), 90 + aside, color.Darker(chance.Between(0, 0.25f)));
        }
    }

    /// <summary>A fan of large leaves around a direction.</summary>
    public static void Fronds(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color, Random chance)
    {
        // Outer leaves come first and the middle one last, on top. The shade follows the same
        // order, from about 0.36 darker at 62 degrees through 0.2 at 34 to none in the middle.
        foreach (var aside in new[] { -62, 62, -34, 34, 0 })
        {
            var shade = color.Darker(Math.Abs(aside) / 170f);
            canvas.Leaf(x, y, size * chance.Between(0.8f, 1.05f), turn + aside + chance.Between(-7, 7), shade);
        }
    }
}
