using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

static class WaterArt
{
    /// <summary>A pond or river with a sandy bank. The outline is in SVG notation.</summary>
    public static void Water(this SKCanvas canvas, string outline, SceneFamily family)
    {
        using var water = Svg(outline);
        canvas.ShapeLine(water, 26, family.Ground[1].Mix(Hex("5E3A22"), 0.35f));
        canvas.ShapeLine(water, 14, Hex("F3DDA8"));
        canvas.Shape(water, family.Water.Lighter(0.42f), family.Water, family.Water.Mix(Hex("12508E"), 0.45f));

        using var clip = canvas.Inside(water);
        using (canvas.At(0, 8)) canvas.ShapeLine(water, 22, Hex("0D3E78", 80), blur: 8); // the bank's shadow
        Glitter(canvas, water.Bounds, 34);
    }

    public static void Glitter(SKCanvas canvas, SKRect area, int count)
    {
        var random = new Random(3);
        for (var i = 0; i < count; i++)
        {
            float x = area.Left + area.Width * random.NextSingle(), y = area.Top + area.Height * random.NextSingle();
            var half = 12 + 30 * random.NextSingle();
            canvas.Straight(x - half, y, x + half, y, 3.6f, White.WithAlpha((byte)random.Next(90, 200)));
        }
    }

    /// <summary>A swimming object: its foot is under water, with rings around it.</summary>
    public static void Swim(this SKCanvas canvas, string picture, float x, float y, float size, bool wornOut = false)
    {
        var solid = Things.SolidPart(picture);
        var half = solid.Width * size * 0.5f;
        canvas.Oval(x, y + 4, half * 1.1f, half * 0.2f, Hex("0D3E78", 90), blur: 5);
        using (canvas.Inside(new SKRect(x - size, y - size * 1.2f, x + size, y + size * 0.02f)))
            canvas.Hover(picture, x, y - (solid.Bottom - 0.5f) * size + size * 0.05f, size, wornOut: wornOut);
        canvas.OvalLine(x, y + 3, half * 1.12f, half * 0.17f, 4, White.WithAlpha(130));
    }
}
