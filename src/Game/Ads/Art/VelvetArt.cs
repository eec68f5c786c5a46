/*
 * Draws velvet cloth with gold trim on a Skia canvas, building each outline from an SVG path
 * string. Curtain, SideDrape and Valance are the entry points, and each paints from back to front:
 * shadow or fringe first, then cloth, then braid and ornaments. Curtain and Valance first make an
 * open hem path and then close a copy of it upwards into the cloth, so that fringe, clip and braid
 * follow one curve. Changing the hem therefore moves all of them together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Ads;

/// <summary>Red velvet with a gold fringe: the great curtain, and the drapes around the stage.</summary>
static class VelvetArt
{
    /// <summary>
    /// Curtain and Valance keep this much room above the box's bottom. The strands themselves are
    /// 48 or 40 long, so they end a little short of it.
    /// </summary>
    public const float FringeLength = 54;

    public static readonly SKColor[] Gold = Colors("FFF0A8 FFC83E C9801A");

    /// <summary>
    /// The first and last colours are equal, so the gradient in Folds can repeat without a seam.
    /// </summary>
    static readonly SKColor[] Fold = Colors("7C0C2C C41E3E F0505E D62844 7C0C2C");

    /// <summary>Hangs in folds from the box's top to its fringe, which lies inside the box.</summary>
    public static void Curtain(this SKCanvas canvas, SKRect box)
    {
        const int Folds = 9;
        var width = box.Width / Folds;
        // A quadratic curve reaches half its control depth, so the 36 below dips by 18. The lowest
        // hem is then at Bottom - 56, and a 48 long strand ends at Bottom - 8, inside the box.
        var hem = box.Bottom - FringeLength - 20;
        using var edge = Svg($"M{box.Left} {hem}" + string.Concat(Enumerable.Repeat($"q{width / 2} 36 {width} 0", Folds)));
        // Nine folds end at the box's right edge, so going up to Top and back to Left closes the
        // shape.
        using var cloth = Svg($"{edge.ToSvgPathData()}V{box.Top}H{box.Left}Z");
        canvas.Fringe(edge);
        using (canvas.Inside(cloth))
        {
            canvas.Folds(box, width);
            canvas.Box(box, 0, Shadow.WithAlpha(150), Shadow.Clear(), Shadow.Clear(), Shadow.WithAlpha(70));
            canvas.Glow(box.MidX, box.MidY, 620, Hex("FFC890", 90));
            using var braid = canvas.At(0, -70);
            canvas.Braid(edge, 8);
        }
        canvas.Braid(edge, 16);
        canvas.Emblem(box.MidX, box.MidY);
    }

    /// <summary>The left drape, gathered by a cord. Mirror the canvas for the right one.</summary>
    public static void SideDrape(this SKCanvas canvas, float left, float top, float bottom)
    {
        // A height on the canvas, not a distance from top: the gathered waist stays at 90 whatever
        // top and bottom are.
        const float Cord = 90;
        for (var fold = 0; fold < 4; fold++)
        {
            // Gives 1, 0.75, 0.5 and 0.25, so the folds are 210, 157.5, 105 and 52.5 wide at the
            // top. The widest must come first, as each narrower one is painted over it from the
            // same left edge.
            var share = 1 - fold / 4f;
            using var cloth = Svg($"M{left} {top}h{210 * share}C{left + 200 * share} {Cord - 400} {left + 130 * share} {Cord - 90} "
                + $"{left + 52 * share} {Cord}Q{left + 105 * share} {Cord + 200} {left + 100 * share} {bottom}H{left}Z");
            canvas.ShapeLine(cloth, 18, Shadow.WithAlpha(130), blur: 10);
            canvas.Shape(cloth, Fold[1].Darker(fold * 0.06f), Fold[2].Darker(fold * 0.08f), Fold[1].Darker(fold * 0.06f));
            if (fold == 0) canvas.Braid(cloth, 9);
        }
        using var cord = Svg($"M{left} {Cord - 14}q30 30 62 10");
        canvas.Braid(cord, 18);
        canvas.Tassel(left + 60, Cord);
    }

    /// <summary>Three swags across the top of the stage; the cloth goes on upwards to the box's top.</summary>
    public static void Valance(this SKCanvas canvas, SKRect box)
    {
        const float Sag = 150;
        // Half of Sag is the real dip of the curve, so the swags' lowest points lie exactly
        // FringeLength above the box's bottom.
        var (width, ends) = (box.Width / 3, box.Bottom - FringeLength - Sag / 2);
        using var edge = Svg($"M{box.Left} {ends}" + string.Concat(Enumerable.Repeat($"q{width / 2} {Sag} {width} 0", 3)));
        using var cloth = Svg($"{edge.ToSvgPathData()}V{box.Top}H{box.Left}Z");
        canvas.ShapeLine(edge, 70, Shadow.WithAlpha(110), blur: 22);
        canvas.Fringe(edge);
        using (canvas.Inside(cloth))
        {
            canvas.Box(box, 0, Fold[0], Fold[1], Fold[3]);
            for (var rise = 44; rise < box.Height; rise += 52)
            {
                using var crease = canvas.At(0, -rise);
                canvas.ShapeLine(edge, 14, Fold[0].WithAlpha(190), blur: 7);
                // Adds to the shift of crease, so the light line lies 22 below the dark one: at
                // rise 44 they are 22 and 44 above the hem. The end of crease's scope has to undo
                // both shifts.
                canvas.Translate(0, 22);
                canvas.ShapeLine(edge, 9, Fold[2].WithAlpha(170), blur: 6);
            }
        }
        canvas.Braid(edge, 14);
        // Stops at 2, so tassels hang at the two joints between the swags and not at the outer
        // ends.
        for (var i = 1; i < 3; i++) canvas.Tassel(box.Left + i * width, ends);
    }

    /// <summary>
    /// One run of the gradient covers width and then repeats. Curtain passes a ninth of the box,
    /// which lines the stripes up with the scallops of its hem.
    /// </summary>
    public static void Folds(this SKCanvas canvas, SKRect box, float width)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(new(box.Left, 0), new(box.Left + width, 0), Fold, SKShaderTileMode.Repeat);
        canvas.DrawRect(box, paint);
    }

    static void Emblem(this SKCanvas canvas, float x, float y)
    {
        canvas.Oval(x, y + 16, 216, 216, Shadow.WithAlpha(140), blur: 14);
        for (var degrees = 0; degrees < 360; degrees += 15)
        {
            var bead = OnCircle(x, y, 200, degrees);
            canvas.Disc(bead.X, bead.Y, 27, Gold);
        }
        canvas.Disc(x, y, 200, Gold);
        canvas.Disc(x, y, 178, Hex("6A35B0"), Ink);
        // A rounding of 160 on a box of 320 turns the dashed line into a circle.
        canvas.DashedBox(Around(x, y, 320, 320), 160, 5, GoldThread);
        canvas.Thing("performing-arts", x, y, 228);
    }

    /// <summary>
    /// Strokes the same path twice, the lighter gold on top at 55% of the width. At width 16 that
    /// leaves a darker rim of 3.6 on either side.
    /// </summary>
    static void Braid(this SKCanvas canvas, SKPath path, float width)
    {
        canvas.ShapeLine(path, width, Gold[2]);
        canvas.ShapeLine(path, width * 0.55f, Gold[1]);
    }

    static void Fringe(this SKCanvas canvas, SKPath edge)
    {
        // Measures along the curve, so strands stay 8 apart on slopes too. Only the first contour
        // is measured, so the edge must be one unbroken line.
        using var measure = new SKPathMeasure(edge);
        for (var (way, strand) = (0f, 0); way < measure.Length; way += 8, strand++)
        {
            var root = measure.GetPosition(way);
            canvas.Straight(root.X, root.Y, root.X, root.Y + FringeLength - 6 - strand % 2 * 8, 7, Gold[strand % 3]);
        }
    }

    static void Tassel(this SKCanvas canvas, float x, float y)
    {
        using var skirt = Svg($"M{x - 10} {y + 30}h20l16 76q-26 14-52 0Z");
        canvas.Shape(skirt, Gold);
        for (var strand = -1; strand <= 1; strand++) canvas.Straight(x + strand * 5, y + 48, x + strand * 14, y + 104, 3, Gold[2]);
        // Painted last, so that the knot overlaps the top of the skirt and the strands seem to
        // come out of it.
        canvas.Disc(x, y + 18, 22, Gold);
    }
}
