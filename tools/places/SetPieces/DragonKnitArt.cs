using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Knitting so large that one can land on it.</summary>
static class DragonKnitArt
{
    const int Columns = 18;
    const float EyeLevel = 143, Focus = 1100;

    /// <summary>The colours that Tilda knits with.</summary>
    public static readonly SKColor[] Wool = Colors("FF5C6C FFC84A FFF4DC 7C6CF0 FF94BC FFF4DC");

    static readonly SKColor Light = Hex("FFE6B8"), Dusk = Hex("A8206E");

    /// <summary>
    /// A scarf that lies flat and runs into the distance. The way is seen from above, with the eye at (0, 0), in hundredths of half
    /// the scarf's breadth, and begins at the nearest row. (x, horizon) is the point straight ahead.
    /// </summary>
    /// <param name="eyeLevel">The higher the eye, the narrower the scarf looks.</param>
    /// <param name="arch">How high its middle rises, as that of a bridge; its near end then has a fringe.</param>
    public static void DragonKnit(this SKCanvas canvas, float x, float horizon, SKPath way, SKColor[] stripes, float eyeLevel = EyeLevel, float arch = 0)
    {
        using var measure = new SKPathMeasure(way);
        var rows = new List<KnitRow>();
        for (var along = 0f; along < measure.Length;)
        {
            measure.GetPositionAndTangent(along, out var middle, out var ahead);
            rows.Add(new(x, horizon, eyeLevel - arch * MathF.Sin(along / measure.Length * MathF.PI), middle, ahead));
            along += MathF.Max(9.5f, middle.Y * middle.Y / 60000); // far rows would be thinner than a pixel
        }
        Shade(canvas, [.. rows.TakeWhile(row => row.Middle.Y < 4.9f * eyeLevel)]);
        if (arch > 0)
        {
            Below(canvas, [.. rows.Select(row => row with { EyeLevel = eyeLevel })]);
            Fringe(canvas, rows[0], stripes);
        }
        for (var i = rows.Count - 2; i >= 0; i--) Ground(canvas, rows[i + 1], rows[i], WoolOf(i));
        for (var i = rows.Count - 2; i >= 0; i--)
            Stitches(canvas, rows[i + 1], rows[i], WoolOf(i), DuskOf(i)); // they overlap the row behind

        SKColor WoolOf(int row) => stripes[row / 2 % stripes.Length].Mix(Dusk, DuskOf(row));

        float DuskOf(int row) => Math.Clamp((rows[row].At(0).Y - 1340) / 1100, 0, 0.5f); // the nearest rows lie in the shade
    }

    /// <summary>The last row is still on the needle, which reaches across the whole picture; y is its middle.</summary>
    public static void DragonNeedle(this SKCanvas canvas, float y, SKColor wool)
    {
        canvas.Oval(540, y + 26, 700, 14, Sunlight.Plum.WithAlpha(130), blur: 9);
        canvas.Rod(-60, y + 12, 1140, y - 12, 42, Hex("F2B45E"));
        for (var x = -20; x < 1120; x += 76)
            canvas.Rod(x - 13, y - 34 - x * 0.01f, x + 9, y + 20 - x * 0.02f, 44, wool);
    }

    public static void DragonYarn(this SKCanvas canvas, float x, float y, float radius, SKColor wool, SKColor? shade = null)
    {
        var dark = shade ?? Sunlight.Plum;
        canvas.Ball(x, y, radius, wool.Lighter(0.2f), wool.Mix(dark, 0.6f));
        using var ball = new SKPathBuilder();
        ball.AddCircle(x, y, radius);
        using var outline = ball.Detach();
        using var clip = canvas.Inside(outline);
        foreach (var turn in (int[])[-30, 40, 100])
            using (canvas.At(x, y, turn))
                for (var strand = 0; strand < 6; strand++)
                {
                    using var thread = canvas.At(0, radius * (0.98f - strand * 0.17f));
                    canvas.OvalLine(0, 0, radius * 1.1f, radius * 0.5f, radius * 0.15f, wool.Mix(dark, 0.3f));
                    canvas.OvalLine(-2, -3, radius * 1.1f, radius * 0.5f, radius * 0.1f, wool.Mix(Light, 0.1f + strand * 0.05f));
                }
        canvas.Glow(x - radius * 0.4f, y - radius * 0.5f, radius * 1.7f, Hex("FFF2D0", 110), Hex("FFF2D0", 0), dark.WithAlpha(150));
    }

    /// <summary>The shadow that an arch leaves on what it crosses.</summary>
    static void Below(SKCanvas canvas, KnitRow[] flat)
    {
        using var outline = Outline(flat);
        using var aside = canvas.At(12, 6);
        canvas.Shape(outline, Sunlight.Plum.WithAlpha(120));
        canvas.ShapeLine(outline, 12, Sunlight.Plum.WithAlpha(70), blur: 6);
    }

    static SKPath Outline(KnitRow[] rows) =>
        Outlines.Polygon([.. rows.Select(row => row.At(-1)), .. rows.Reverse().Select(row => row.At(1))]);

    static void Shade(SKCanvas canvas, KnitRow[] near)
    {
        using var outline = Outline(near);
        using var lower = canvas.At(0, 22);
        canvas.ShapeLine(outline, 16, Sunlight.Plum.WithAlpha(120), blur: 11);
    }

    static void Fringe(SKCanvas canvas, KnitRow end, SKColor[] wool)
    {
        const int tassels = 15;
        for (var i = 0; i < tassels; i++)
        {
            var knot = end.At((i + 0.5f) * 2 / tassels - 1);
            canvas.Rod(knot.X, knot.Y, knot.X + i % 3 * 3 - 3, knot.Y + 30 + i * 7 % 4 * 2, StitchOf(end) * 0.72f, wool[i % wool.Length]);
        }
    }

    static float StitchOf(KnitRow row) => MathF.Abs(row.At(1).X - row.At(-1).X) / Columns;

    static void Ground(SKCanvas canvas, KnitRow far, KnitRow near, SKColor wool)
    {
        using var ground = Outlines.Polygon(far.At(-1), far.At(1), near.At(1), near.At(-1));
        canvas.RoundedShape(ground, 2, StitchOf(near) < 5 ? wool : wool.Mix(Sunlight.Plum, 0.26f));
    }

    static void Stitches(SKCanvas canvas, KnitRow far, KnitRow near, SKColor wool, float dusk)
    {
        var stitch = StitchOf(near);
        if (stitch < 5) return;
        using var builder = new SKPathBuilder();
        for (var column = 0; column < Columns; column++)
        {
            float left = column * 2f / Columns - 1, width = 2f / Columns;
            foreach (var (top, foot) in ((float, float)[])[(0.14f, 0.36f), (0.86f, 0.64f)])
            {
                builder.MoveTo(far.At(left + width * top));
                builder.LineTo(near.At(left + width * foot));
            }
        }
        using var wools = builder.Detach();
        if (wool is { Red: > 220, Green: > 200, Blue: > 150 }) // nothing is lighter than cream, so its stitches need a shade
        {
            canvas.ShapeLine(wools, stitch * 0.46f, wool.Mix(Hex("C8605A"), 0.42f));
            using (canvas.At(-stitch * 0.04f, -stitch * 0.05f)) canvas.ShapeLine(wools, stitch * 0.3f, wool);
        }
        else canvas.ShapeLine(wools, stitch * 0.44f, wool);
        using (canvas.At(-stitch * 0.05f, -stitch * 0.06f))
            canvas.ShapeLine(wools, stitch * 0.2f, wool.Mix(Light, 0.26f - dusk * 0.22f));
        foreach (var side in (int[])[-1, 1])
            canvas.Rod(far.At(side).X, far.At(side).Y, near.At(side).X, near.At(side).Y, stitch * 0.62f, wool.Mix(Light, 0.3f));
    }

    /// <summary>Where one row lies on the ground, and how it is seen.</summary>
    readonly record struct KnitRow(float X, float Horizon, float EyeLevel, SKPoint Middle, SKPoint Ahead)
    {
        /// <param name="side">-1 is its left end, 1 its right one.</param>
        public SKPoint At(float side)
        {
            float across = Middle.X + Ahead.Y * side * 100, depth = MathF.Max(60, Middle.Y - Ahead.X * side * 100);
            return new(X + across / depth * Focus, Horizon + EyeLevel / depth * Focus);
        }
    }
}
