using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Where no sun comes, whoever wants light brings it along.</summary>
static class DeepSeaGlowArt
{
    static readonly SKColor Night = Hex("0E2250");

    /// <summary>Thin stems with a drop of light at each end.</summary>
    public static void GlowReeds(this SKCanvas canvas, float x, float y, float height, SKColor light)
    {
        var random = new Random((int)(x * 5 + y));
        canvas.Oval(x, y, height * 0.4f, height * 0.07f, Night.WithAlpha(130), blur: height * 0.05f);
        for (var i = -4; i <= 4; i++)
        {
            float root = x + i * height * 0.05f, lean = i * height * random.Between(0.05f, 0.11f), tall = height * random.Between(0.55f, 1);
            using var stem = Svg($"M{root} {y}Q{root + lean * 0.2f} {y - tall * 0.7f} {root + lean} {y - tall}");
            canvas.ShapeLine(stem, height * 0.035f, light.Mix(Night, 0.62f));
            canvas.ShapeLine(stem, height * 0.014f, light.Mix(Night, 0.2f));
            canvas.Glow(root + lean, y - tall, height * 0.2f, light.WithAlpha(150));
            canvas.Ball(root + lean, y - tall, height * 0.05f, White, light);
        }
    }

    /// <summary>A round fish with a lamp of her own. She looks to the left.</summary>
    public static void LampFish(this SKCanvas canvas, float x, float y, float size, SKColor color, SKColor light)
    {
        using var place = canvas.At(x, y, turn: 4, scale: size / 200);
        using var rod = Svg("M-10-66Q-30-138-92-116");
        canvas.Glow(-96, -104, 130, light.WithAlpha(190), light.WithAlpha(60), light.Clear());
        canvas.Body("M66-8Q118-70 128-44Q112-4 126 38Q112 62 66 12Z", color.Mix(Night, 0.2f));
        canvas.Body("M-30-62Q10-112 52-74L40-40Z", color.Mix(Night, 0.2f));
        using var body = Svg("M-92 4Q-84-74 0-76Q78-72 86 0Q72 72-8 74Q-74 70-92 4Z");
        canvas.Shape(body, color.Lighter(0.3f), color, color.Mix(Night, 0.5f));
        using (canvas.Inside(body)) canvas.Glow(-84, -60, 110, light.WithAlpha(150));
        canvas.ShapeLine(rod, 6, color.Lighter(0.2f));
        canvas.Ball(-96, -104, 17, White, light);
        canvas.Oval(-36, -20, 20, 22, White);
        canvas.Oval(-42, -18, 11, 14, Ink);
        canvas.Disc(-46, -24, 4, White);
        using SKPath smile = Svg("M-86 22Q-52 50-14 30"), fin = Svg("M12 10Q50 8 54 40Q26 46 12 10Z");
        canvas.ShapeLine(smile, 6, color.Mix(Night, 0.65f));
        canvas.Shape(fin, color.Lighter(0.35f), color);
    }

    /// <summary>Small lights that drift, within a box.</summary>
    public static void SeaSparks(this SKCanvas canvas, SKRect box, int count, SKColor light)
    {
        var random = new Random((int)(box.Width + box.Top));
        for (var i = 0; i < count; i++)
        {
            float x = random.Between(box.Left, box.Right), y = random.Between(box.Top, box.Bottom), radius = random.Between(1.5f, 4.5f);
            canvas.Glow(x, y, radius * 4, light.WithAlpha(110));
            canvas.Disc(x, y, radius, light.Lighter(0.5f));
        }
    }
}
