/*
 * Draws things of the deep sea that carry their own light: reeds, a lamp fish and drifting sparks.
 * They share a way of glowing: a wide, faint glow first, then a small bright core over it. The
 * colour of the light comes from the caller, and Night darkens stems, shadows and fins. Reeds and
 * sparks seed their chance from their place, so that a redrawn scene does not flicker.
 */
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
        // Coordinates are not shifted here, so x and y go into the stems as they are, and also
        // into the seed: reeds at different places mostly differ.
        var random = new Random((int)(x * 5 + y));
        canvas.Oval(x, y, height * 0.4f, height * 0.07f, Night.WithAlpha(130), blur: height * 0.05f);
        for (var i = -4; i <= 4; i++)
        {
            // With height 100 the outermost stem on the right stands 20 from the middle, leans out
            // by another 20 to 44 and is 55 to 100 high. The middle stem has i = 0 and stays
            // upright. Lean is drawn before height; swapping them changes every reed.
            float root = x + i * height * 0.05f, lean = i * height * random.Between(0.05f, 0.11f), tall = height * random.Between(0.55f, 1);
            // The control point has 0.7 of the height but just 0.2 of the lean, so a stem rises
            // almost straight and bends near its tip.
            using var stem = Svg($"M{root} {y}Q{root + lean * 0.2f} {y - tall * 0.7f} {root + lean} {y - tall}");
            canvas.ShapeLine(stem, height * 0.035f, light.Mix(Night, 0.62f));
            canvas.ShapeLine(stem, height * 0.014f, light.Mix(Night, 0.2f));
            canvas.Glow(root + lean, y - tall, height * 0.2f, light.WithAlpha(150));
            canvas.Ball(root + lean, y - tall, height * 0.05f, White, light);
        }
        // The stones come last because they hide where the stems enter the ground.
        foreach (var (aside, down, half) in ((float, float, float)[])
            [(-0.25f, -0.01f, 0.075f), (0.24f, -0.015f, 0.085f), (-0.02f, 0, 0.1f), (-0.15f, 0.02f, 0.1f), (0.14f, 0.025f, 0.11f), (0, 0.045f, 0.06f)])
            canvas.SoftOval(x + aside * height, y + down * height, half * height, half * height * 0.62f, Hex("2A6C94").Mix(light, 0.12f), height * 0.03f); // it grows among stones
    }

    /// <summary>A round fish with a lamp of her own. She looks to the left.</summary>
    public static void LampFish(this SKCanvas canvas, float x, float y, float size, SKColor color, SKColor light)
    {
        using var place = canvas.At(x, y, turn: 4, scale: size / 200);
        using var rod = Svg("M-10-66Q-30-138-92-116");
        // The halo lies behind the fish and has the same centre as the lamp drawn later, (-96,
        // -104); move both together, and the end of the rod with them.
        canvas.Glow(-96, -104, 130, light.WithAlpha(190), light.WithAlpha(60), light.Clear());
        canvas.Soft("M66-4Q100-66 132-58Q142-44 122-4Q144 36 130 54Q100 54 66 12Z", color.Mix(Hex("FF8FB4"), 0.35f), 9);
        canvas.Soft("M-34-62Q-16-112 14-104Q22-116 42-98Q58-92 54-64L20-52Z", color.Mix(Hex("FF8FB4"), 0.35f), 8);
        using SKPath rays = Svg("M84 0L120-42M88 4H118M84 8L118 42M-8-70L2-94M14-70L26-96M34-68L44-84");
        canvas.ShapeLine(rays, 4, color.Mix(Night, 0.4f).WithAlpha(120));
        using var body = Svg("M-92 4Q-84-74 0-76Q78-72 86 0Q72 72-8 74Q-74 70-92 4Z");
        canvas.Soft(body, color, 14);
        // The clip holds the pale belly, the spots and the lamp's shine within the body. That
        // shine sits at the upper left, on the side of the lamp.
        using (canvas.Inside(body))
        {
            canvas.Oval(-30, 66, 74, 30, color.Lighter(0.6f).WithAlpha(190), blur: 10);
            foreach (var (spotX, spotY, radius) in ((int, int, int)[])[(40, -34, 9), (60, -12, 7), (32, -8, 6), (54, 14, 5), (16, -46, 6)])
                canvas.Disc(spotX, spotY, radius, light.WithAlpha(170));
            canvas.Glow(-84, -60, 110, light.WithAlpha(150));
        }
        // The rod was outlined early but is stroked only now, so that it grows from the front of
        // the body. The lamp then covers its end, about 13 units from the lamp's centre with a
        // radius of 17.
        canvas.ShapeLine(rod, 6, color.Lighter(0.2f));
        canvas.Ball(-96, -104, 17, White, light);
        canvas.Soft("M16 14Q54 10 60 44Q30 54 16 14Z", color.Lighter(0.25f), 6);
        using var face = canvas.At(-35, -14, scale: 1.66f);
        canvas.Features(new(Hex("3C9CD0")) { EyesApart = 13, EyeSize = 13, BrowWidth = 0, Smile = 11, MouthY = 23 });
    }

    /// <summary>Small lights that drift, within a box.</summary>
    public static void SeaSparks(this SKCanvas canvas, SKRect box, int count, SKColor light)
    {
        // Width and top make the seed: a box 400 wide with its top at 100 gives 500. Moved
        // sideways, it keeps its pattern; moved up or down, it gets another.
        var random = new Random((int)(box.Width + box.Top));
        for (var i = 0; i < count; i++)
        {
            // Three draws per spark, in the order x, y, radius. Only the centres are bound to the
            // box: a glow is four times the radius and can reach up to 18 beyond it.
            float x = random.Between(box.Left, box.Right), y = random.Between(box.Top, box.Bottom), radius = random.Between(1.5f, 4.5f);
            canvas.Glow(x, y, radius * 4, light.WithAlpha(110));
            canvas.Disc(x, y, radius, light.Lighter(0.5f));
        }
    }
}
