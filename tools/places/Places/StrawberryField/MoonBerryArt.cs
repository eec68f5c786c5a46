using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Strawberries, from one that fills a hand to a plant that is one of a thousand.</summary>
static class MoonBerryArt
{
    static readonly SKPath Flesh = Svg("M0-42C32-52 52-30 45-2C38 25 17 48 0 51C-17 48-38 25-45-2C-52-30-32-52 0-42Z");
    static readonly SKPath Sepal = Svg("M-7-2C-16 10-13 28 3 40C13 26 15 10 7-2Z");
    static readonly Growth[] Plants = [Grow(3), Grow(8), Grow(14)];

    /// <summary>(x, y) is its middle, size its height.</summary>
    public static void MoonBerry(this SKCanvas canvas, float x, float y, float size, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, size / 106);
        BerryFlesh(canvas);
        canvas.BerryCap(0, -41, 1);
    }

    static void BerryFlesh(SKCanvas canvas)
    {
        using (var paint = new SKPaint { IsAntialias = true })
        {
            paint.Shader = SKShader.CreateRadialGradient(new(-18, -24), 82, Colors("FF9C84 FF4A55 E3244C 9A1550"), SKShaderTileMode.Clamp);
            canvas.DrawPath(Flesh, paint);
        }
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 4 - row % 2 - row / 3; i++)
            {
                float y = -22 + row * 15, x = (i - (3 - row % 2 - row / 3) / 2f) * (23 - row * 2);
                canvas.Oval(x + 0.8f, y + 1, 3.4f, 4.8f, Hex("8A1048", 130));
                canvas.Oval(x, y, 2, 3.4f, Hex("FFE08A"));
            }
        canvas.Oval(-25, -22, 7, 12, White.WithAlpha(150), blur: 3);
    }

    /// <summary>The green hat of a berry: its sepals hang from (x, y).</summary>
    public static void BerryCap(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        using var stalk = Svg("M0 2Q-1-10 7-17");
        canvas.ShapeLine(stalk, 6, Hex("3E9A5A"));
        canvas.ShapeLine(stalk, 2, Hex("C4F08A"));
        foreach (var turn in (int[])[84, -84, 48, -48, 0])
        {
            using var sepal = canvas.At(0, 0, turn);
            canvas.Shape(Sepal, Hex("B4E876"), Hex("4FB060"), Hex("2A8060"));
        }
    }

    /// <summary>A large leaf with its three leaflets; its stalk ends at (x, y), and it grows upwards until it is turned.</summary>
    public static void BerryLeaf(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        using var leaflet = Svg("M0 2C-14-6-25-14-23-24L-28-30L-24-36L-27-43L-20-47L-19-54L-10-56L0-62L10-56L19-54L20-47L27-43L24-36L28-30L23-24C25-14 14-6 0 2Z");
        using var veins = Svg("M0 0V-52M0-12L-16-26M0-12L16-26M0-27L-15-40M0-27L15-40");
        foreach (var side in (int[])[-68, 68, 0])
        {
            using var grown = canvas.At(0, 0, side);
            canvas.RoundedShape(leaflet, 4, color.Mix(Hex("F4FFA8"), side > 0 ? 0.2f : 0.45f), color, color.Mix(Hex("1E4A78"), 0.45f));
            canvas.ShapeLine(veins, 1.8f, Hex("F0FFC0", 110));
        }
    }

    /// <summary>As many as fit into a width, tips up, row above row; (x, y) is the middle of the lowest.</summary>
    public static void BerryHeap(this SKCanvas canvas, float x, float y, float width, int rows, float size)
    {
        for (var row = rows - 1; row >= 0; row--)
        {
            var count = (int)(width / size / 0.72f) - row;
            for (var i = 0; i < count; i++)
                canvas.MoonBerry(x + (i - (count - 1) / 2f) * size * 0.72f, y - row * size * 0.52f, size, 180 + (i * 47 + row * 31) % 80 - 40);
        }
    }

    /// <summary>A plant with its foot at (x, y), in four tones of green from the shaded to the lit one. Without a berry's colour it bears none.</summary>
    public static void BerryPlant(this SKCanvas canvas, float x, float y, float width, int sort, SKColor[] greens, SKColor? berry)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        var plant = Plants[sort % Plants.Length];
        canvas.Oval(10, 2, 54, 13, Sunlight.Plum.WithAlpha(90));
        canvas.Oval(0, -24, 42, 25, greens[0]);
        for (var tone = 0; tone < greens.Length; tone++) canvas.Shape(plant.Leaves[tone], greens[tone]);
        if (berry is not { } red) return;
        canvas.Shape(plant.Berries, red.Lighter(0.2f), red);
        canvas.Shape(plant.Shine, White.WithAlpha(170));
        canvas.Shape(plant.Petals, White);
        canvas.Shape(plant.Pollen, Hex("FFD04A"));
    }

    sealed record Growth(SKPath[] Leaves, SKPath Berries, SKPath Shine, SKPath Petals, SKPath Pollen);

    static Growth Grow(int seed)
    {
        var random = new Random(seed);
        SKPathBuilder[] tones = [new(), new(), new(), new()];
        SKPathBuilder berries = new(), shine = new(), petals = new(), pollen = new();
        const int leaves = 30;
        for (var i = leaves; i > 0; i--)
        {
            var spot = OnCircle(0, 0, MathF.Sqrt(i / (float)leaves), i * 137.5f + seed);
            var light = 0.4f - spot.X * 0.24f - spot.Y * 0.4f + random.Between(-0.4f, 0.4f);
            var tone = (int)Math.Clamp(light * 4, 0, 3);
            var turn = MathF.Atan2(spot.Y - 0.4f, spot.X) * 180 / MathF.PI;
            foreach (var leaflet in (int[])[-62, 62, 0]) Leaflet(tones[tone], new(spot.X * 40, -26 + spot.Y * 21), turn + leaflet, 1.2f - tone * 0.14f);
        }
        foreach (var x in (int[])[-38, -14, 12, 36])
        {
            var (berryX, y) = (x + random.Next(-6, 7), 2 - x * x / 130f + random.Next(-5, 5));
            berries.AddPoly([.. Enumerable.Range(0, 12).Select(i => OnCircle(berryX, y, i is 2 or 3 or 4 ? 13 : 9.5f, i * 30))], close: true);
            shine.AddOval(Around(berryX - 3, y - 3, 3, 4.5f));
        }
        for (var i = seed % 3; i < 2; i++) // not every one is in bloom
        {
            float x = random.Next(-30, 30), y = random.Next(-44, -18);
            for (var petal = 0; petal < 360; petal += 72)
            {
                var spot = OnCircle(x, y, 4.6f, petal);
                petals.AddOval(Around(spot.X, spot.Y, 7, 7));
            }
            pollen.AddOval(Around(x, y, 5, 5));
        }
        return new([.. tones.Select(tone => tone.Detach())], berries.Detach(), shine.Detach(), petals.Detach(), pollen.Detach());
    }

    /// <summary>A strawberry's leaf has three of them. Lit ones are drawn last, and smaller, so that shade stays around them.</summary>
    static void Leaflet(SKPathBuilder leaves, SKPoint root, float turn, float size)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
        leaves.AddPoly([.. Enumerable.Range(0, 10).Select(i =>
        {
            var rim = OnCircle(8, 0, 1, i * 36);
            float along = size * (8 + (rim.X - 8) * 8.5f), aside = size * rim.Y * 6;
            return new SKPoint(root.X + along * cos - aside * sin, root.Y + along * sin + aside * cos);
        })], close: true);
    }
}
