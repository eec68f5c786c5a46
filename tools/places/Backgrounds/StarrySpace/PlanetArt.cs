/*
 * Paints globes, an asteroid and comets on the caller's canvas. Each public method moves and
 * scales the canvas, so its shapes can be written in small fixed units (a globe has radius 100),
 * and the using declarations put it back at the end. Globes are built up in order: the glow, the
 * surface inside a round clip, and last the light from Shaded. Random details come from seeded
 * generators, so the same arguments give the same picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What circles in the dark.</summary>
static class PlanetArt
{
    static readonly SKColor Night = Hex("1C0C58");

    /// <summary>Its bands run from pole to pole; the light comes from the upper left.</summary>
    public static void Planet(this SKCanvas canvas, float x, float y, float radius, float turn, params SKColor[] bands)
    {
        // The first band colour also serves the glow and the last one the shadow, so bands needs
        // at least one entry; with just one, no wavy bands are drawn.
        canvas.Glow(x, y, radius * 1.45f, bands[0].WithAlpha(150), bands[0].WithAlpha(150), bands[0].WithAlpha(60), bands[0].Clear());
        using var place = canvas.At(x, y, turn, radius / 100);
        // The seed comes from place and size: to move a planet is also to give it other waves and
        // spots.
        var chance = new Random((int)(x + radius));
        using (canvas.Inside(Around(0, 0, 200, 200), 100))
        {
            canvas.Box(Around(0, 0, 220, 220), 0, bands[0].Lighter(0.2f), bands[0]);
            for (var i = 1; i < bands.Length; i++)
            {
                // With 4 bands the tops lie at -54, -4 and 46. Each shape reaches on down to 120,
                // so the next band has to be painted over it, from the top downwards.
                float top = -104 + 200f * i / bands.Length, wave = chance.Between(-7, 7);
                using var band = Svg($"M-110 {top}C-70 {top + 16 + wave}-40 {top + 20 - wave} 0 {top + 20}S70 {top + 16 + wave} 110 {top}V120H-110Z");
                canvas.Shape(band, bands[i].Lighter(0.1f), bands[i]);
                canvas.ShapeLine(band, 1.6f, White.WithAlpha(70));
            }
            for (var i = 0; i < 9; i++)
                canvas.Oval(chance.Next(-80, 80), chance.Next(-70, 90), chance.Next(8, 26), chance.Between(1.5f, 4), (i % 2 == 0 ? White : Night).WithAlpha(50), blur: 1);
        }
        canvas.Shaded(turn, bands[^1].Mix(Night, 0.6f));
    }

    /// <summary>A planet with seas, land and clouds.</summary>
    public static void GardenPlanet(this SKCanvas canvas, float x, float y, float radius, float turn)
    {
        canvas.Glow(x, y, radius * 1.4f, Hex("9CF0FF", 200), Hex("9CF0FF", 200), Hex("7CC8FF", 80), Hex("7CC8FF", 0));
        using var place = canvas.At(x, y, turn, radius / 100);
        var chance = new Random(6);
        using (canvas.Inside(Around(0, 0, 200, 200), 100))
        {
            canvas.Box(Around(0, 0, 220, 220), 0, Colors("7CE4F4 38B0F0 2C78E0"));
            foreach (var (side, down, size) in new[] { (-52, -28, 44), (-20, 40, 30), (44, -58, 26), (58, 8, 38), (16, 82, 24), (-84, 42, 20), (4, -92, 34) })
            {
                // Forty points 9 degrees apart close the circle. The three sines run through about
                // 3, 5 and 10 whole waves on the way, so the coast meets itself without a step;
                // side and down shift them, which gives the lands different shapes.
                using var land = Polygon([.. Enumerable.Range(0, 40).Select(i => OnCircle(side, down,
                    size * (1 + 0.2f * MathF.Sin(i * 0.471f + side) + 0.14f * MathF.Sin(i * 0.785f + down) + 0.06f * MathF.Sin(i * 1.57f)), i * 9))]);
                canvas.ShapeLine(land, 7, Hex("A8F4F0", 130), blur: 2);
                canvas.RoundedShape(land, 3, Colors("C8F08C 5CD088 38A890"));
                using var inland = canvas.Inside(land);
                canvas.Oval(side + 4, down - 4, size * 0.44f, size * 0.3f, Hex("F4E49C", 170), blur: 6);
            }
            for (var i = 0; i < 13; i++)
            {
                using var cloud = Svg($"M{chance.Next(-100, 40)} {-88 + i * 15}q{chance.Next(14, 30)}-9 {chance.Next(32, 46)} 0t{chance.Next(20, 50)}-3");
                canvas.ShapeLine(cloud, chance.Between(3, 9), White.WithAlpha(190), blur: 1.6f);
            }
        }
        canvas.Shaded(turn, Hex("182C88"));
    }

    /// <summary>A globe of radius 100 lies in the light, however it is turned.</summary>
    static void Shaded(this SKCanvas canvas, float turn, SKColor dark)
    {
        // Undoes the planet's own turn, so this has to be called while that turn is still on the
        // canvas. A tilt set by the caller stays.
        using var upright = canvas.At(0, 0, -turn);
        using var shade = new SKPaint { IsAntialias = true };
        // The far rim lies about 165 from the light's centre (65 to the middle and 100 beyond),
        // just inside the 168 where the darkest tone is reached.
        shade.Shader = SKShader.CreateRadialGradient(new(-42, -50), 168,
            [White.WithAlpha(120), White.Clear(), dark.WithAlpha(50), dark.WithAlpha(225)], [0, 0.34f, 0.6f, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(0, 0, 100.5f, shade);
        canvas.Arc(98, 168, 110, 3, White.WithAlpha(150));
    }

    /// <summary>A world for one. (x, y) is the middle of its ground.</summary>
    public static void Asteroid(this SKCanvas canvas, float x, float y, float width, SKColor color)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        using var rock = Svg("M-100 4C-98-18-52-22 0-20S98-20 100 4C102 26 60 34 40 50S-16 66-36 48S-100 32-100 4Z");
        canvas.Glow(0, 14, 150, color.WithAlpha(120), color.Clear());
        canvas.Shape(rock, color.Lighter(0.6f), color, color.Mix(Night, 0.6f));
        using var inside = canvas.Inside(rock);
        canvas.ShapeLine(rock, 5, White.WithAlpha(150), blur: 1.6f);
        foreach (var (side, down, half) in new[] { (-56, 22, 15), (4, 36, 20), (58, 20, 12) }) canvas.Crater(side, down, half, half * 0.6f, color.Mix(Night, 0.3f));
    }

    /// <summary>Its tail points to where it was turned.</summary>
    public static void Comet(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        // The wide tails come first, so the shorter, narrower ones lie on top. Turn 0 points
        // straight up; at size 104 the longest tail reaches 666 from the head.
        foreach (var (half, length, tone) in new[] { (60, 640, color), (46, 480, color.Lighter(0.4f)), (24, 360, White) })
        {
            using var tail = Svg($"M{-half} 0Q{-half * 0.8f} {-length * 0.5f} 0 {-length}Q{half * 0.8f} {-length * 0.5f} {half} 0Z");
            canvas.Shape(tail, tone.Clear(), tone.WithAlpha(190));
        }
        canvas.Glow(0, 0, 130, color.Lighter(0.5f).WithAlpha(200), color.Clear());
        canvas.Ball(0, 0, 56, White, color.Mix(Night, 0.2f));
    }
}
