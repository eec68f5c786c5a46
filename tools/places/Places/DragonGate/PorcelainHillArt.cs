using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A land as it is painted on old cups: hills like the scales of somebody huge, and a wall that winds over them.</summary>
static class PorcelainHillArt
{
    static readonly SKColor Milk = Hex("FFF4E2");

    /// <summary>A hill that fades towards its foot; (x, y) is its top.</summary>
    public static void PorcelainHill(this SKCanvas canvas, float x, float y, float width, float height, SKColor glaze)
    {
        using var place = canvas.At(x, y);
        float half = width / 2;
        float steep = half * 0.96f, waist = height * 0.4f;
        using var hill = Svg($"M{-half} {height}C{-steep} {waist} {-half * 0.42f} 0 0 0S{steep} {waist} {half} {height}Z");
        canvas.Shape(hill, glaze, glaze.Mix(Milk, 0.32f), glaze.Mix(Milk, 0.72f), Milk);
        using var clip = canvas.Inside(hill);
        canvas.Glow(-half * 0.3f, height * 0.1f, half * 0.8f, White.WithAlpha(80));
        for (var ring = 1; ring < 5; ring++)
        {
            using var inner = canvas.At(0, height * 0.11f * ring + 4);
            canvas.Scale(1 - ring * 0.13f, 1 - ring * 0.1f);
            canvas.ShapeLine(hill, width * 0.009f + 1, Milk.WithAlpha((byte)(150 - ring * 24)));
        }
    }

    /// <summary>Rings within rings, as the brush likes them; flatness 1 is upright, less lies on the ground.</summary>
    public static void BrushRings(this SKCanvas canvas, float x, float y, float radius, float gap, float width, SKColor color, float flatness = 1)
    {
        for (var left = radius; left > 0; left -= gap) canvas.OvalLine(x, y, left, left * flatness, width, color);
    }

    public static void PorcelainCloud(this SKCanvas canvas, float x, float y, float scale)
    {
        using var place = canvas.At(x, y, scale: scale);
        canvas.Box(new(-130, 8, 140, 36), 14, White.WithAlpha(210), Milk.WithAlpha(120));
        foreach (var (side, up, radius) in ((int, int, int)[])[(64, 0, 36), (-66, 2, 34), (-6, -16, 52)])
        {
            canvas.Disc(side, up, radius, White, Milk, Hex("DCE4FC"));
            canvas.BrushRings(side, up, radius - 11, 11, 3.4f, Hex("6C94EC", 150));
        }
        canvas.Box(new(-90, 24, 100, 44), 10, White.WithAlpha(230), Milk.WithAlpha(150));
    }

    public static SKColor[] DragonScales(bool isAwake) => isAwake ? Colors("B8FFE0 3CE4B4 1C94A0") : Colors("FFFFFF A89CE8 5850B0");

    /// <summary>A wall like a dragon's back, or the back itself; it runs behind the land, from a thick end to a thin one.</summary>
    public static void DragonBack(this SKCanvas canvas, string way, float thick, float thin, bool isAwake, bool hasSpine = true)
    {
        using var line = Svg(way);
        using var measure = new SKPathMeasure(line);
        var (scales, spine) = (DragonScales(isAwake), isAwake ? Hex("FF8CAC") : Hex("D4CCF4"));
        var joint = 0;
        for (var walked = measure.Length; walked > 0; walked -= float.Lerp(thick, thin, walked / measure.Length) * 0.24f)
        {
            var width = float.Lerp(thick, thin, walked / measure.Length);
            measure.GetPositionAndTangent(walked, out var spot, out var ahead);
            if (hasSpine && joint++ % 2 == 0) canvas.Ball(spot.X + ahead.Y * width * 0.54f, spot.Y - ahead.X * width * 0.54f, width * 0.2f, spine);
            canvas.Disc(spot.X, spot.Y + 2, width / 2 + 1, Shadow.WithAlpha(110));
            canvas.Disc(spot.X, spot.Y, width / 2, scales);
        }
    }

    /// <summary>A pine with its needles in flat clouds; each is given by its middle and half its width.</summary>
    public static void CloudPine(this SKCanvas canvas, string trunk, float thick, SKColor needles, params (int X, int Y, int Half)[] clouds)
    {
        using var wood = Svg(trunk);
        canvas.BentRod(wood, thick, Hex("8C5068"));
        foreach (var (x, y, half) in clouds)
        {
            canvas.Oval(x + 8, y + half * 0.26f, half * 0.9f, half * 0.2f, Shadow.WithAlpha(90), blur: 8);
            canvas.Leafage(new(x - half, y - half * 0.42f, x + half, y + half * 0.24f), half * 0.17f + 5, needles);
        }
    }
}
