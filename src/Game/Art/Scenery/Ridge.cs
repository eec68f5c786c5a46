using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>A rolling line across the screen: two waves on top of each other.</summary>
record Ridge(float Level, float Height, float Shift)
{
    public float At(float x) =>
        Level + Height * (0.6f * MathF.Sin(x / 170 + Shift) + 0.4f * MathF.Sin(x / 75 + Shift * 2.3f));
}

static class RidgeArt
{
    /// <summary>The hill below a ridge: lit at the top, with a bright edge and a few soft spots.</summary>
    public static void Hill(this SKCanvas canvas, Ridge ridge, SKColor lit, SKColor shaded, float edge = 8)
    {
        using var hill = Outline(ridge);
        using (var paint = Strokes.Fill(ridge.Level - ridge.Height, ridge.Level + 600, lit, shaded))
            canvas.DrawPath(hill, paint);

        using var clip = canvas.Inside(hill);
        Mottle(canvas, ridge, lit, shaded);
        if (edge > 0) canvas.ShapeLine(hill, edge * 2, lit.Mix(Hex("FFFBC0"), 0.5f).WithAlpha(190), blur: edge * 0.35f);
    }

    /// <summary>Runs past the screen on all sides, or the bright edge would show as a frame.</summary>
    static SKPath Outline(Ridge ridge)
    {
        List<SKPoint> points = [new(-80, SceneFrame.Bottom + 80)];
        for (var x = -80; x <= 1160; x += 10) points.Add(new(x, ridge.At(x)));
        points.Add(new(1160, SceneFrame.Bottom + 80));
        return Polygon([.. points]);
    }

    static void Mottle(SKCanvas canvas, Ridge ridge, SKColor lit, SKColor shaded)
    {
        var random = new Random((int)ridge.Level);
        for (var i = 0; i < 24; i++)
        {
            var color = i % 2 == 0 ? lit.Lighter(0.35f).WithAlpha(34) : shaded.Mix(Hex("143C50"), 0.5f).WithAlpha(30);
            float x = random.Next(1080), y = ridge.Level + 40 + random.Next(700), width = 90 + random.Next(190);
            canvas.Oval(x, y, width, width * 0.2f, color, blur: 16);
        }
    }
}
