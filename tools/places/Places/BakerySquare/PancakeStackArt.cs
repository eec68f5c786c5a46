/*
 * Draws thick pancakes seen at a slant, the light on their edges, and the butter, syrup and icing
 * that go on them. A Pancake holds the measures, and Outline turns them into a slightly uneven
 * ellipse. That shape depends on nothing but its arguments, so the side, the top, the light and
 * the clip in Without fit one another. Chance is seeded from the cake too, which gives the same
 * cake the same spots each time. Syrup and Icing differ in their colours and share Poured, where
 * Flowing melts separate lines into one shape.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>One of a stack: the middle of its upper side, and half its width.</summary>
readonly record struct Pancake(float X, float Y, float Half)
{
    /// <summary>
    /// Height of the ellipse divided by its width: a half width of 100 gives a half height of 37.
    /// Outline, EdgeAt and the spots share it, or they would drift apart.
    /// </summary>
    public const float Flatness = 0.37f;

    /// <summary>How thick it is.</summary>
    public float Thickness => Half * 0.15f;

    /// <summary>The height in the picture of its nearest edge, above x.</summary>
    public float EdgeAt(float x) => Y + Half * Flatness * MathF.Sqrt(MathF.Max(0, 1 - (x - X) * (x - X) / (Half * Half)));
}

/// <summary>Pancakes as large as a square.</summary>
static class PancakeStackArt
{
    static readonly SKColor Crust = Hex("D0742C"), Golden = Hex("F0A048"), Crumb = Hex("FFF0BC");

    public static void Pancake(this SKCanvas canvas, Pancake cake)
    {
        var (x, y, half) = cake;
        // Flatness needs the longer name Places.Pancake, since Pancake alone means this method
        // here.
        canvas.Oval(x + half * 0.04f, y + cake.Thickness * 1.1f, half * 1.03f, half * Places.Pancake.Flatness * 1.05f, Hex("5A1E3C", 150), blur: 20);
        // Builds the side from thin slices, lowest first, so each leaves just a rim of the one
        // below in sight. Should rounding skip the slice at 0, the top drawn later has the same
        // outline and covers its place.
        for (var share = 1f; share >= 0; share -= 0.04f)
        {
            var bulge = 1 + 0.022f * MathF.Sin(share * MathF.PI);
            using var slice = Outline(cake, bulge, share * cake.Thickness);
            // Pale crumb between two crusts: 0 up to a share of 0.1, full at 0.47, and 0 again
            // from 0.84.
            var crumb = MathF.Sin(Math.Clamp((share - 0.1f) / 0.74f, 0, 1) * MathF.PI);
            canvas.Shape(slice, Crust.Mix(Crumb, crumb).Mix(Hex("A04A3C"), share * 0.3f));
        }
        canvas.Pores(cake);
        using (var top = Outline(cake, 1)) canvas.Shape(top, Hex("FFE09A"), Hex("FFE6A8"));
        using var fried = Outline(cake, 0.965f);
        canvas.Shape(fried, Hex("FFCB74"), Hex("F6B458"), Golden);
        // Has to come before Browned, which paints everything the clip allows. It also trims the
        // dark line and the spots at the rim.
        using var clip = canvas.Inside(fried);
        canvas.ShapeLine(fried, half * 0.05f, Crust.WithAlpha(110), blur: half * 0.02f);
        canvas.Browned(cake, 0.008f, 0.5f, Hex("D8802C"));
        canvas.Browned(cake, 0.024f, 0.3f, Hex("B4581E"));
        var chance = new Random((int)half);
        for (var i = 0; i < 44; i++)
        {
            // The root spreads the spots evenly over the area, and without it they would crowd in
            // the middle. A draw of 0.25 lands halfway out, since that inner circle holds a
            // quarter of the area.
            var spot = OnCircle(0, 0, MathF.Sqrt(chance.NextSingle()) * half * 0.92f, chance.Next(360));
            var size = half * (0.008f + 0.016f * chance.NextSingle());
            canvas.Oval(x + spot.X, y + spot.Y * Places.Pancake.Flatness, size * 5, size * 1.8f, Hex("FFCB78", 60), blur: size);
            canvas.Oval(x - spot.X, y + spot.Y * Places.Pancake.Flatness, size, size * 0.45f, Hex("B05A24", 110));
        }
    }

    /// <summary>Where it lay on the pan: no two spots are alike.</summary>
    static void Browned(this SKCanvas canvas, Pancake cake, float fineness, float strength, SKColor color)
    {
        // Fades the finished spots as a whole: a strength of 0.5 becomes an alpha of 127. It takes
        // effect at Restore.
        using var layer = new SKPaint { Color = White.WithAlpha((byte)(strength * 255)) };
        canvas.SaveLayer(layer);
        // Dividing by Flatness makes the noise about 2.7 times finer downwards, so the spots look
        // foreshortened. The matrix swaps its colours for the given one and hardens its alpha: up
        // to 0.53 nothing shows, from about 0.64 it is solid.
        using var paint = new SKPaint
        {
            Shader = SKShader.CreatePerlinNoiseFractalNoise(fineness, fineness / Places.Pancake.Flatness, 3, cake.Half),
            ColorFilter = SKColorFilter.CreateColorMatrix(
                [0, 0, 0, 0, color.Red / 255f, 0, 0, 0, 0, color.Green / 255f, 0, 0, 0, 0, color.Blue / 255f, 0, 0, 0, 9, -4.8f]),
        };
        canvas.DrawPaint(paint);
        canvas.Restore();
    }

    /// <summary>Its side is full of little holes, and a few crumbs have come off.</summary>
    static void Pores(this SKCanvas canvas, Pancake cake)
    {
        var chance = new Random((int)cake.X);
        for (var i = 0; i < 90; i++)
        {
            var x = cake.X + (chance.NextSingle() * 2 - 1) * cake.Half * 0.96f;
            var size = cake.Half * (0.005f + 0.009f * chance.NextSingle());
            // Measured down from the upper edge at this x, between 0.34 and 0.76 of the thickness,
            // so the holes follow the curve of the side.
            canvas.Oval(x, cake.EdgeAt(x) + cake.Thickness * (0.34f + 0.42f * chance.NextSingle()), size * 1.3f, size, Hex("C47A34", 130));
        }
    }

    /// <summary>The first light from the left meets its edge.</summary>
    public static void EarlyLight(this SKCanvas canvas, Pancake cake, SKColor light)
    {
        using var edge = Outline(cake, 0.985f);
        using var across = SKShader.CreateLinearGradient(new(cake.X - cake.Half, cake.Y), new(cake.X + cake.Half * 0.7f, cake.Y + cake.Half * 0.3f), [light, light.Clear()], SKShaderTileMode.Clamp);
        // A broad soft line first, then a thin crisp one on it. The shader replaces the white, and
        // it fades out towards the right.
        foreach (var (width, blur) in new[] { (cake.Half * 0.09f, 12f), (cake.Half * 0.016f, 1f) })
        {
            using var paint = Strokes.Line(width, White);
            paint.Shader = across;
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            canvas.DrawPath(edge, paint);
        }
    }

    /// <summary>Draws only what this one doesn't hide.</summary>
    public static void Without(this SKCanvas canvas, Pancake cake)
    {
        // Cuts the outline out at the top, the middle and the bottom, which takes in the side as
        // well. The clip stays on the canvas after the return, so save before the call and restore
        // once the rest is drawn.
        foreach (var down in (float[])[0, cake.Thickness / 2, cake.Thickness])
        {
            using var hidden = Outline(cake, 1.01f, down);
            canvas.ClipPath(hidden, SKClipOperation.Difference, antialias: true);
        }
    }

    /// <summary>No two are equally round.</summary>
    static SKPath Outline(Pancake cake, float grown, float down = 0) => Polygon([.. Enumerable.Range(0, 120).Select(i =>
    {
        var turn = i * 3 * MathF.PI / 180;
        // Whole numbers of waves, 3 and 5 in a turn, let the last point meet the first without a
        // step. Together they move the edge by at most 1.9 percent, and Half and X shift them from
        // cake to cake.
        var reach = cake.Half * grown * (1 + 0.012f * MathF.Sin(3 * turn + cake.Half) + 0.007f * MathF.Sin(5 * turn + cake.X));
        return new SKPoint(cake.X + reach * MathF.Cos(turn), cake.Y + down + reach * Places.Pancake.Flatness * MathF.Sin(turn));
    })]);

    /// <summary>It runs down from the butter, over every edge. What comes close flows together.</summary>
    /// <param name="runs">Each with how wide it is.</param>
    public static void Syrup(this SKCanvas canvas, params (string Way, float Width)[] runs) =>
        canvas.Poured([Hex("8A3A1C", 80), Hex("C86A1C", 235), Hex("EC9628", 235), Hex("FFD070", 210)], runs);

    /// <summary>White icing, for what deserves a place of its own.</summary>
    public static void Icing(this SKCanvas canvas, params (string Way, float Width)[] runs) =>
        canvas.Poured([Hex("8A3A1C", 110), Hex("DDB0A8"), Hex("FFF0E0"), Hex("FFFDF6")], runs);

    /// <param name="colors">Its shadow, its edge, itself and its shine.</param>
    static void Poured(this SKCanvas canvas, SKColor[] colors, (string Way, float Width)[] runs)
    {
        // A run of 30 is drawn 30, 30, 24 and 14 wide. The shadow slips to the lower right and the
        // shine to the upper left.
        foreach (var (less, right, down, color) in new[] { (0f, 3f, 5f, colors[0]), (0f, 0f, 0f, colors[1]), (6f, -1f, -2f, colors[2]), (16f, -3f, -4f, colors[3]) })
        {
            using var place = canvas.At(right, down);
            using var together = new SKPaint { ImageFilter = Flowing(color) };
            // The runs share a layer so that the filter sees them as one, and a translucent colour
            // doesn't darken where they cross.
            canvas.SaveLayer(together);
            foreach (var (way, width) in runs)
            {
                // A run of 20 gets no shine, as just 4 would be left of it. Shine takes a width of
                // at least 22.
                if (width - less < 6) continue;
                using var run = Svg(way);
                canvas.ShapeLine(run, width - less, White);
            }
            canvas.Restore();
        }
    }

    /// <summary>Whatever is drawn gets one colour and, where it nearly touches, one outline.</summary>
    static SKImageFilter Flowing(SKColor color)
    {
        using var soft = SKImageFilter.CreateBlur(9, 9);
        // After the blur, alpha below 0.46 vanishes and above 0.54 is solid. Two lines that each
        // leave 0.25 in the gap between them add up to 0.5, and a bridge begins to form.
        using var edge = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, color.Red / 255f, 0, 0, 0, 0, color.Green / 255f, 0, 0, 0, 0, color.Blue / 255f, 0, 0, 0, 14, -6.5f]);
        using var sharp = SKImageFilter.CreateColorFilter(edge, soft);
        // The colour's own alpha comes last. Applied before the sharpening, 80 of 255 would be
        // 0.31, and the whole shadow would vanish.
        using var thin = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, color.Alpha / 255f, 0]);
        return SKImageFilter.CreateColorFilter(thin, sharp);
    }

    public static void Butter(this SKCanvas canvas, float x, float y, float size)
    {
        // The size is a percentage: at 100 the piece is 120 wide, at 50 it is 60.
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Oval(0, 14, 92, 25, Hex("FFD850", 210), blur: 5);
        canvas.Oval(-8, 12, 74, 17, Hex("FFF2A0", 200), blur: 5);
        canvas.Shape("M-60-4L0 14V30Q-20 30-60 10Z", "FFE27A FFD050");
        canvas.Shape("M60-4L0 14V30Q20 30 60 10Z", "FFC848 F2AC38");
        // Drawn last, it reaches 2 below the upper corner of both sides and hides their seam
        // there.
        canvas.Shape("M-60-4L2-25L60-4L0 16Z", "FFFDE4 FFF0A8");
    }

    static void Shape(this SKCanvas canvas, string outline, string colors)
    {
        using var path = Svg(outline);
        canvas.RoundedShape(path, 6, Colors(colors));
    }
}
