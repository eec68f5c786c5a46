using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class FieldArt
{
    /// <summary>A field on a distant slope, whose rows run together in one point. The outline is in SVG notation.</summary>
    public static void CropField(this SKCanvas canvas, string outline, SKPoint vanishing, SKColor crop, SKColor soil)
    {
        using var field = Svg(outline);
        canvas.Shape(field, soil.Lighter(0.2f), soil);
        using var clip = canvas.Inside(field);
        const float pitch = 34;
        var below = field.Bounds.Bottom + 40;
        for (var x = field.Bounds.Left - 500; x < field.Bounds.Right + 500; x += pitch)
        {
            using var row = Polygon(vanishing, new(x, below), new(x + pitch * 0.62f, below));
            canvas.Shape(row, crop.Lighter(0.3f), crop);
        }
    }

    /// <summary>Grass along trodden ground, taller towards the front. The edge runs clockwise.</summary>
    public static void GrassFringe(this SKCanvas canvas, SKPath edge, SKColor grass)
    {
        var chance = new Random(6);
        using var measure = new SKPathMeasure(edge);
        for (var along = 0f; along < measure.Length; along += chance.Next(10, 60))
        {
            measure.GetPositionAndTangent(along, out var spot, out var ahead);
            var height = (8 + spot.Y / 75) * chance.Next(6, 14) / 10;
            float outwards = height * 0.45f, x = spot.X + ahead.Y * outwards, y = spot.Y - ahead.X * outwards;
            canvas.GrassTuft(x, y, height, grass.Mix(Hex("1E7A5C"), y / 4000), chance);
        }
    }

    /// <summary>A broad tree, lit from the upper left; size is its height. Its fruits may as well be blossoms.</summary>
    public static void FruitTree(this SKCanvas canvas, float x, float y, float size, SKColor leaves, SKColor fruits)
    {
        canvas.Tree(x, y, size, leaves, tuft: 5);
        using var place = canvas.At(x, y, scale: size / 100);
        for (var i = 0; i < 18; i++)
        {
            var spot = OnCircle(0, -67, 4 + 7.2f * MathF.Sqrt(i), i * 137.5f);
            canvas.Oval(spot.X + 0.8f, spot.Y + 1.6f, 3, 2.8f, Sunlight.Plum.WithAlpha(110), blur: 0.6f);
            canvas.Disc(spot.X, spot.Y, 2.9f, fruits.Lighter(0.35f), fruits, fruits.Mix(Shadow, 0.25f));
            canvas.Disc(spot.X - 0.9f, spot.Y - 1, 0.8f, White.WithAlpha(190));
        }
    }
}
