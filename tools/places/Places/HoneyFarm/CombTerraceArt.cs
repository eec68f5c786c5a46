/*
 * Draws meadows with six sides on steps of wax, and the honeycomb in the front of each step. A
 * CombTerrace holds only measures and colours, and its Corners give the outline that the rest is
 * worked out from. Faces turns the three near edges into walls, with a matrix that lets Cells lay
 * out comb as if on a plain upright rectangle. The CombTerrace method paints empty comb and
 * meadow, and HoneyInComb later fills the same cells, so the two must go on sharing Faces and
 * Cells.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A step of the land, and what grows on it.</summary>
/// <param name="Half">Half its width.</param>
/// <param name="Depth">From its middle to its front edge, as the player sees it.</param>
/// <param name="Drop">How much of its comb shows in front.</param>
readonly record struct CombTerrace(float X, float Y, float Half, float Depth, float Drop, SKColor Far, SKColor Near)
{
    /// <summary>Its corners from the left, along the far side, and back along the near one.</summary>
    public SKPoint[] Corners(float margin = 0)
    {
        // The depth shrinks in proportion to the width, and a tenth more: Half 300, Depth 98 and a
        // margin of 13 give 287 and about 93.3. Half divides here, so it must not be zero. Callers
        // rely on the order of the corners: 5 to 4 is the front edge.
        var (half, depth) = (Half - margin, Depth - margin * Depth / Half * 1.1f);
        return
        [
            new(X - half, Y), new(X - half / 2, Y - depth), new(X + half / 2, Y - depth),
            new(X + half, Y), new(X + half / 2, Y + depth), new(X - half / 2, Y + depth),
        ];
    }
}

/// <summary>Land as bees would lay it out: six-sided meadows in frames of wax, with honeycomb where it steps down.</summary>
static class CombTerraceArt
{
    static readonly SKColor Wax = Hex("F6BE5E"), Umber = Hex("8A3F34");

    public static void CombTerrace(this SKCanvas canvas, CombTerrace terrace)
    {
        // The shadow lies at the foot of the walls, one Drop below the meadow, and comes first so
        // that the walls cover its inner part.
        using (var whole = Polygon(terrace.Corners()))
        using (canvas.At(0, terrace.Drop)) canvas.ShapeLine(whole, 30, Umber.WithAlpha(110), blur: 14);
        foreach (var (number, face) in Faces(terrace).Index())
        {
            // Walls darken from left to right, with 0.12, 0.28 and 0.44 of Umber.
            var wall = Wax.Mix(Umber, 0.12f + 0.16f * number);
            using (canvas.At(0, 0))
            {
                canvas.Concat(face.Place);
                // One unit wider at both ends, so that no gap opens where two walls meet.
                canvas.Box(new(-1, 0, face.Length + 1, terrace.Drop), 0, wall, wall.Mix(Umber, 0.35f));
                Cells(canvas, face.Length, terrace.Drop, (x, y, size, chance) =>
                {
                    using var cell = Cell(x, y, size * 0.86f);
                    canvas.RoundedShape(cell, 3, wall.Mix(Umber, 0.5f), wall.Mix(Umber, 0.24f));
                });
            }
        }
        using SKPath rim = Polygon(terrace.Corners()), inner = Polygon(terrace.Corners(13));
        // Painted after the walls to cover their upper ends; the smaller meadow then leaves a
        // frame of wax.
        canvas.RoundedShape(rim, 14, Wax.Lighter(0.2f), Wax.Lighter(0.5f));
        canvas.RoundedShape(inner, 12, terrace.Far, terrace.Far.Mix(terrace.Near, 0.6f), terrace.Near);
        using var clip = canvas.Inside(inner);
        using (canvas.At(0, -6)) canvas.ShapeLine(inner, 20, Hex("2A6A5A", 90), blur: 8);
    }

    /// <summary>The bees have been here: most cells are full, and it runs down where there was too much.</summary>
    public static void HoneyInComb(this SKCanvas canvas, CombTerrace terrace)
    {
        foreach (var face in Faces(terrace))
        {
            using var place = canvas.At(0, 0);
            canvas.Concat(face.Place);
            Cells(canvas, face.Length, terrace.Drop, (x, y, size, chance) =>
            {
                // About one cell in seven stays empty. The three walls have the same length and
                // height, hence the same seed in Cells, so the gaps are alike on each and don't
                // change between drawings.
                if (chance.Next(7) == 0) return;
                using var cell = Cell(x, y, size * 0.86f);
                canvas.RoundedShape(cell, 3, Colors("FFD872 FFBC40 F09A30"));
                canvas.Oval(x - size * 0.25f, y - size * 0.4f, size * 0.2f, size * 0.13f, White.WithAlpha(110));
            });
            canvas.Box(new(0, 0, face.Length, terrace.Drop), 0, Umber.WithAlpha(70), Umber.Clear(), Umber.WithAlpha(110));
        }
        var corners = terrace.Corners();
        var random = new Random((int)terrace.X);
        canvas.Straight(corners[5].X, corners[5].Y + 1, corners[4].X, corners[4].Y + 1, 11, Hex("FFE27A"));
        for (var x = corners[5].X + 20; x < corners[4].X - 10; x += random.Next(50, 130))
        {
            float half = random.Next(6, 12), length = terrace.Drop * random.Between(0.3f, 0.85f);
            // The straight part ends one radius early and the half circle adds it again, so the
            // tip hangs exactly length below the edge. That is at most 0.85 of the Drop, which
            // keeps it on the wall.
            using var drip = Svg($"M{x - half * 2.4f} {terrace.Y + terrace.Depth - 3}Q{x - half} {terrace.Y + terrace.Depth + 3} {x - half} {terrace.Y + terrace.Depth + length - half}"
                + $"A{half} {half} 0 0 0 {x + half} {terrace.Y + terrace.Depth + length - half}Q{x + half} {terrace.Y + terrace.Depth + 3} {x + half * 2.4f} {terrace.Y + terrace.Depth - 3}Z");
            canvas.Shape(drip, Colors("FFF2A0 FFC83A F59A22"));
            canvas.Oval(x - half * 0.3f, terrace.Y + terrace.Depth + length - half * 1.3f, half * 0.25f, half * 0.5f, White.WithAlpha(210));
        }
    }

    static void Cells(SKCanvas canvas, float length, float height, Action<float, float, float, Random> draw)
    {
        var rows = height < 64 ? 2 : 3;
        // Three rows take 5.4 sizes, so a wall 84 high gets cells of about 15.6.
        var size = height / (rows * 1.5f + 0.9f);
        var chance = new Random((int)(length + height));
        using var clip = canvas.Inside(new SKRect(0, 0, length, height));
        // Rows lie 1.5 sizes apart and cells 1.74, about the square root of three, as hexagons
        // standing on a corner need; odd rows start half a cell later.
        for (var row = 0; row < rows; row++)
            for (var x = row % 2 == 0 ? size * 0.5f : size * 1.37f; x < length + size; x += size * 1.74f)
                draw(x, size * (1.3f + row * 1.5f), size, chance);
    }

    static SKPath Cell(float x, float y, float size) => Polygon([.. Enumerable.Range(0, 6).Select(i => OnCircle(x, y, size, i * 60 + 30))]);

    /// <summary>The three walls that the player sees, from the left.</summary>
    static IEnumerable<(SKMatrix Place, float Length)> Faces(CombTerrace terrace)
    {
        var corners = terrace.Corners();
        foreach (var (left, right) in new[] { (corners[0], corners[5]), (corners[5], corners[4]), (corners[4], corners[3]) })
        {
            // Half stands for the length of all three walls. The front is really that long and
            // keeps its scale, while the slanting ones span half of it and are squeezed, 300 into
            // 150. The matrix slopes x along the edge but leaves y upright.
            var length = terrace.Half;
            yield return (new((right.X - left.X) / length, 0, left.X, (right.Y - left.Y) / length, 1, left.Y, 0, 0, 1), length);
        }
    }
}
