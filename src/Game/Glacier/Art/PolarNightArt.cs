/*
 * Paints the polar sea, and sets the style of its falling snow. Sea works from far to near, since
 * each layer covers the one before: sky, aurora, distant bergs, water with its reflections, near
 * bergs, then floes and their residents. The postcard calls the same method, so a change to Sea
 * shows in both pictures.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Glacier;

/// <summary>Blue ice and open water under northern lights.</summary>
static class PolarNightArt
{
    /// <summary>
    /// Sky, water and bergs are placed from this line, but floes and residents have fixed heights
    /// and would not move with it.
    /// </summary>
    const float Horizon = 640;

    public static readonly ParticleStyle Snow = new()
    {
        Shape = ParticleShape.Dot, Colors = [White.WithAlpha(200)], Rate = 7, Seconds = float.MaxValue, Life = (4, 7), Size = (8, 18),
        Speed = (60, 130), Direction = (250, 280), Area = new(1080, 1900), EndSize = 0.6f, FadeFrom = 0.6f,
    };

    public static void Register()
    {
        Scenes.Add("GlacierSea", Sea);
        ScenePictures.Add("GlacierPostcard", 820, 560, canvas =>
        {
            var box = Around(0, 0, 820, 560);
            canvas.Box(box, 48, Skin.Blue.Rim);
            using var inside = canvas.Inside(box.Inset(6), 43);
            // At 0.76 the scene's width of 1080 becomes 821, just enough for the card's 820, and
            // -410 is the card's left edge. The horizon lands at about 6, close to the middle.
            using var cutting = canvas.At(-410, -480, scale: 0.76f);
            Sea(canvas);
        });
    }

    static void Sea(SKCanvas canvas)
    {
        // The fixed seed makes every painting alike. Stars, far bergs and glints draw from it in
        // turn, so an extra call changes all that come later.
        var random = new Random(3);
        canvas.Backcloth(0, Horizon + 10, Colors("120C48 1E2478 2F56B0 62B4DC"));
        for (var i = 0; i < 90; i++) canvas.Disc(random.Next(1080), random.Next(-240, 520), random.Next(2, 4), White.WithAlpha(190));
        Aurora(canvas, 330, 0.6f, Hex("C878FF"));
        Aurora(canvas, 470, 2.6f, Hex("5CFFB8"));
        // Bergs 260 wide stand 150 apart, so they overlap into an unbroken range.
        for (var x = -20; x < 1140; x += 150) Berg(canvas, x, Horizon, 260, random.Next(70, 150));
        canvas.Box(new(0, Horizon, 1080, SceneFrame.Bottom), 0, Colors("49B4DC 1F7CC8 1858AC 123A88 0E2668"));
        for (var i = 0; i < 7; i++) canvas.Oval(100 + i * 150, Horizon + 130 + i % 3 * 50, 50, 130, Hex("5CFFB8", 34), blur: 30);
        for (var i = 0; i < 110; i++)
        {
            var (x, y) = (random.Next(1080), Horizon + 20 + random.Next(1500));
            // Glints grow towards the viewer: about 15 long just below the horizon, about 72 at
            // the bottom.
            canvas.Straight(x, y, x + 14 + (y - Horizon) / 26, y, 4, White.WithAlpha((byte)random.Next(20, 60)));
        }
        Berg(canvas, 60, Horizon + 50, 340, 270);
        Berg(canvas, 1040, Horizon + 60, 320, 240);
        foreach (var (x, y, width) in ((int, int, int)[])
        [
            (30, 990, 90), (1060, 1080, 100), (545, 1240, 60), (20, 1470, 90), (560, 960, 44),
        ])
            IceFloeArt.Floe(canvas, x, y, width);
        Resident(canvas, "snowman", 985, 770, 120);
        Resident(canvas, "penguin", 965, 1740, 150);
        canvas.Thing("spouting-whale", 90, 1850, 150);
    }

    static void Resident(SKCanvas canvas, string picture, float x, float y, float size)
    {
        // The floe is 1.4 times as wide as its resident, so 120 stands on 168.
        IceFloeArt.Floe(canvas, x, y, size * 1.4f);
        canvas.Stand(picture, x, y + 8, size);
    }

    /// <summary>A curtain of thin rays, bright at its wavy hem.</summary>
    static void Aurora(SKCanvas canvas, float hem, float phase, SKColor color)
    {
        // Rays 8 wide start every 4, so neighbours overlap by half and blend into a curtain.
        for (var x = -10; x < 1090; x += 4)
        {
            // The slow wave swings by 70 and the quick one by 22, so the hem stays within 92 of
            // its given height.
            var foot = hem + 70 * MathF.Sin(x / 170f + phase) + 22 * MathF.Sin(x / 61f);
            var height = 270 + 50 * MathF.Sin(x / 23f + phase) + 30 * MathF.Sin(x / 9f);
            canvas.Box(new(x, foot - height, x + 8, foot), 0, color.Clear(), color.WithAlpha(16), color.WithAlpha(40),
                color.WithAlpha(76), color.WithAlpha(120), color.Clear());
        }
    }

    static void Berg(SKCanvas canvas, float x, float foot, float width, float height)
    {
        using var place = canvas.At(x, foot);
        // The outline is 200 wide and 100 high with its foot at 0, so 340 by 270 scales by 1.7 and
        // 2.7.
        canvas.Scale(width / 200, height / 100);
        using var whole = Svg("M-100 0L-76-46L-52-54L-22-100L6-84L24-90L58-44L76-40L100 0Z");
        using var shade = Svg("M-22-100L6-84L24-90L58-44L76-40L100 0H14L-4-38L-26-58Z");
        canvas.Shape(whole, White, Hex("BDEBFF"), Hex("7CC8F4"));
        canvas.Shape(shade, Hex("8FC4F4"), Hex("3F86D8"));
    }
}
