using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>A picture that belongs to its place: shadow, light from above, and grass over its foot.</summary>
static class StandingArt
{
    /// <summary>
    /// (x, y) is where the object touches the ground. Grass is the ground's colour, or null where none grows.
    /// Haze is the colour of the distance; its alpha says how far away the object is.
    /// </summary>
    public static void Stand(
        this SKCanvas canvas, string picture, float x, float y, float size,
        SKColor? grass = null, SKColor? haze = null, bool mirrored = false)
    {
        var (name, tint) = ColorChange.Split(picture);
        var solid = Things.SolidPart(name);
        var width = solid.Width * size;
        ContactShadow(canvas, x, y, width, haze?.Alpha ?? 0);

        using (canvas.At(x, y))
        {
            canvas.Scale(mirrored ? -1 : 1, 1);
            var box = SKRect.Create(-solid.MidX * size, -solid.Bottom * size + size * 0.015f, size, size);
            LitPicture(canvas, name, box, tint, haze);
        }

        if (grass is { } color) GrassOverFoot(canvas, x, y, width, size, color);
    }

    /// <summary>An object in the air or in the sea, with its middle at (x, y).</summary>
    public static void Hover(
        this SKCanvas canvas, string picture, float x, float y, float size, SKColor? haze = null, bool mirrored = false)
    {
        var (name, tint) = ColorChange.Split(picture);
        using var place = canvas.At(x, y);
        canvas.Scale(mirrored ? -1 : 1, 1);
        LitPicture(canvas, name, Around(0, 0, size, size), tint, haze);
    }

    static void ContactShadow(SKCanvas canvas, float x, float y, float width, byte haze)
    {
        var alpha = (byte)Math.Max(20, 95 - haze); // far shadows drown in the haze
        canvas.Oval(x + width * 0.05f, y, width * 0.54f, width * 0.05f + 5, Hex("123A3A", alpha), blur: 3 + width * 0.03f);
    }

    static void LitPicture(SKCanvas canvas, string name, SKRect box, SKColorFilter? tint, SKColor? haze)
    {
        canvas.SaveLayer(box, null);
        using (var paint = new SKPaint { ColorFilter = tint })
            canvas.ThingIn(box, name, paint);
        Light(canvas, box);
        if (haze is { } color) Over(canvas, box, SKShader.CreateColor(color));
        canvas.Restore();
    }

    /// <summary>Warm from the upper left, blue shade at the lower right.</summary>
    static void Light(SKCanvas canvas, SKRect box) =>
        Over(canvas, box, SKShader.CreateLinearGradient(
            new(box.Left, box.Top), new(box.Right, box.Bottom),
            [Hex("FFF2B0", 46), Hex("FFF2B0", 0), Hex("1B3C78", 50)], SKShaderTileMode.Clamp));

    /// <summary>Colours only what the layer already holds.</summary>
    public static void Over(SKCanvas canvas, SKRect box, SKShader shader)
    {
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.SrcATop };
        canvas.DrawRect(box, paint);
    }

    /// <summary>These blades make the object and the ground one piece.</summary>
    static void GrassOverFoot(SKCanvas canvas, float x, float y, float width, float size, SKColor ground)
    {
        var random = new Random((int)(x * 7 + y));
        var color = ground.Mix(Hex("1E7A3C"), 0.22f);
        var height = 14 + size * 0.015f;
        for (var left = -width / 2; left < width / 2; left += 17)
        {
            float bladeX = x + left + random.Next(17), bladeY = y + size * 0.018f + 6 + random.Next(5);
            canvas.GrassTuft(bladeX, bladeY, height * (0.8f + 0.5f * random.NextSingle()), color, random);
        }
    }
}
