/*
 * Builds plants from simple shapes in the colours it is given. Meadow fills the ground from back
 * to front, mixing GrassTuft with FlowerGroup, which sets three Flowers side by side. Bush stands
 * alone and adds its own Berries.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>Grass, flowers and bushes, drawn so that they take any colour.</summary>
static class PlantArt
{
    static readonly SKColor DarkGreen = Hex("1E7A3C");

    public static void GrassTuft(this SKCanvas canvas, float x, float y, float size, SKColor color, Random random)
    {
        var blades = 4 + random.Next(3);
        for (var i = 0; i < blades; i++)
        {
            // Fans the blades out evenly around upright: five of them lean -40, -20, 0, 20 and 40
            // degrees, each off by up to 6.
            var lean = (i - (blades - 1) / 2f) * 20 + random.Next(-6, 7);
            // The blade below is 100 high with its foot at the origin, hence the division; it ends
            // up 0.7 to 1.2 times the size and turns about its foot.
            using var place = canvas.At(x + (i - blades / 2f) * size * 0.1f, y, lean, size * (0.7f + 0.5f * random.NextSingle()) / 100);
            using var blade = Svg("M-13 0Q-8-60 8-100Q12-50 13 0Z");
            canvas.Shape(blade, color.Mix(Hex("F4FF9C"), 0.38f), color);
        }
    }

    /// <summary>Size is the bush's width.</summary>
    public static void Bush(this SKCanvas canvas, float x, float y, float size, SKColor color, SKColor berries)
    {
        // The outer balls reach 63 to either side on a grid where 100 stands for the size, so 190
        // spreads about 239 wide.
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Oval(0, 0, 62, 9, Hex("123A3A", 90), blur: 5);
        (float X, float Y, float Radius)[] balls = [(-36, -20, 27), (36, -20, 27), (0, -36, 36), (-16, -16, 28), (20, -15, 28)];
        foreach (var (ballX, ballY, radius) in balls)
        {
            using var leaves = new SKPaint { IsAntialias = true };
            leaves.Shader = SKShader.CreateRadialGradient(
                new(ballX - 10, ballY - radius / 2), radius * 1.7f, // lit from the upper left
                [color.Mix(Hex("F6FFA8"), 0.48f), color, color.Mix(Hex("0E4A3C"), 0.45f)], SKShaderTileMode.Clamp);
            canvas.DrawCircle(ballX, ballY, radius, leaves);
        }
        // Seeded by place, so a bush keeps its berries in each drawing and takes no numbers from a
        // shared Random.
        Berries(canvas, berries, new Random((int)x));
    }

    /// <summary>Tufts and flowers over a whole meadow, smaller towards the back.</summary>
    public static void Meadow(this SKCanvas canvas, float top, SKColor leaves, SKColor[] petals, Random random)
    {
        const int count = 90;
        var grass = leaves.Mix(DarkGreen, 0.3f);
        for (var i = 0; i < count; i++)
        {
            // Grows with i, from 0 to just below 1, so nearer plants are painted later and cover
            // those behind.
            var nearness = (i + random.NextSingle()) / count;
            float x = random.Next(1080), y = top + (SceneFrame.Bottom - top) * nearness, size = 12 + 14 * nearness;
            // One plant in three is a flower group. For i of 0, 3, 6 and 9 the petal index is 0,
            // 1, 2 and 0, so three colours are needed.
            if (i % 3 > 0) canvas.GrassTuft(x, y, size * 1.2f, grass, random);
            else FlowerGroup(canvas, x, y, size * 0.8f, petals[i / 3 % 3]);
        }
    }

    static void FlowerGroup(SKCanvas canvas, float x, float y, float size, SKColor petal)
    {
        for (var i = 0; i < 3; i++) canvas.Flower(x + (i - 1) * size, y + i % 2 * size * 0.5f, size, petal);
    }

    public static void Flower(this SKCanvas canvas, float x, float y, float size, SKColor petal)
    {
        // The stalk starts at the flower's centre and comes first, so that the petals cover its
        // top.
        canvas.Straight(x, y, x, y + size * 0.8f, size * 0.14f, Hex("2F8A3C"));
        for (var i = 0; i < 5; i++)
        {
            var spot = OnCircle(x, y, size * 0.3f, i * 72);
            canvas.Disc(spot.X, spot.Y, size * 0.25f, petal);
        }
        canvas.Disc(x, y, size * 0.2f, Hex("FFD84A"));
    }

    static void Berries(SKCanvas canvas, SKColor color, Random random)
    {
        for (var i = 0; i < 9; i++)
        {
            float x = random.Next(-46, 47), y = -random.Next(10, 58);
            canvas.Disc(x, y + 2, 5, color.Darker(0.25f));
            canvas.Disc(x, y, 4.8f, color);
        }
    }
}
