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
        using var place = canvas.At(x, y, scale: size / 100);
        var chance = new Random((int)x);
        canvas.Oval(14, 0, 42, 5, Shadow.WithAlpha(80), blur: 4);
        using var trunk = Svg("M-7 1Q-3-16-6-34L-20-52L6-44L18-56L7-32Q4-14 9 1Z");
        canvas.Shape(trunk, Colors("7A4A3C B07448 8A5438"));
        const int count = 150;
        var dark = leaves.Mix(Hex("1E6A50"), 0.6f);
        for (var i = 0; i < count; i++)
        {
            var height = i / (float)count; // from the shaded underside up to the crown
            var reach = 42 * MathF.Sqrt(1 - MathF.Pow(height * 1.9f - 0.9f, 2));
            float leafX = reach * (chance.NextSingle() * 2 - 1), leafY = -34 - height * 56;
            var light = Math.Clamp(height * 1.1f - leafX / 80 + chance.NextSingle() * 0.3f - 0.2f, 0, 1);
            var shade = dark.Mix(leaves.Mix(Hex("FFF27A"), 0.5f), light);
            canvas.Disc(leafX, leafY, 5 + 4 * chance.NextSingle(), shade.Lighter(0.14f), shade);
            if (i % 6 == 5 && i > 30) canvas.Disc(leafX * 0.9f, leafY + 10, 2.7f, fruits.Lighter(0.5f), fruits, fruits.Mix(Shadow, 0.2f));
        }
    }
}
