using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.EndlessChest;

/// <summary>A plum vault in candlelight, and the gold thread that winds through it and out of the picture.</summary>
static class VaultArt
{
    static readonly SKColor[] Gold = Colors("FFF6A8 FFCB3A F0961A");

    static readonly Vector2[] Places =
    [
        new(-260, 230), new(260, 230), new(260, -190), new(-260, -190), new(-260, -610), new(260, -610), new(820, -610),
    ];

    /// <summary>The seventh lies beyond the edge.</summary>
    public static Vector2 PlaceOf(int slot) => Places[slot];

    public static void Register()
    {
        Scenes.Add("Vault", Vault);
        Pictures.Add("Vault[Cushion]", 440, 320, canvas => Cushion(canvas, Colors("B47CF4 6A30C0 34146E")), margin: 40);
        Pictures.Add("Vault[RoyalCushion]", 440, 320, canvas => Cushion(canvas, Colors("FF7A9C C8205C 660C3A")), margin: 40);
        Pictures.Add("Vault[Icon]", 170, 170, canvas =>
        {
            canvas.Chest(0, -6, 156, Skin.Red);
            canvas.EndlessMark(40, 44, 76);
        });
    }

    static void Cushion(SKCanvas canvas, SKColor[] velvet)
    {
        using var cushion = Svg("M-196-128Q0-164 196-128Q176 0 200 124Q0 160-200 124Q-176 0-196-128Z");
        canvas.Oval(0, 140, 200, 26, Shadow.WithAlpha(190), blur: 12);
        canvas.RoundedShape(cushion, 30, velvet[2]);
        canvas.RoundedShape(cushion, 22, Gold);
        canvas.RoundedShape(cushion, 8, velvet[0], velvet[1]);
        using (canvas.Inside(cushion))
        {
            for (var x = -420; x <= 420; x += 84)
            {
                canvas.Straight(x - 160, -160, x + 160, 160, 4, velvet[2].WithAlpha(60));
                canvas.Straight(x + 160, -160, x - 160, 160, 4, velvet[2].WithAlpha(60));
            }
            canvas.ShapeLine(cushion, 40, velvet[2].WithAlpha(150), blur: 16);
            canvas.Glow(0, -50, 170, White.WithAlpha(110));
        }
        foreach (var (x, y) in ((int, int)[])[(-204, -134), (204, -134), (-208, 130), (208, 130)])
        {
            for (var fringe = -2; fringe <= 2; fringe++) canvas.Straight(x, y, x + fringe * 6, y + 46, 6, Gold[1 + (fringe & 1)]);
            canvas.Disc(x, y, 16, Gold);
        }
    }

    static void Vault(SKCanvas canvas)
    {
        var random = new Random(3);
        canvas.Backcloth(0, SceneFrame.Bottom, Colors("2A0F40 4C1E62 2A0F40"));
        for (var row = -3; row < 23; row++)
        {
            for (var x = row % 2 * 90 - 180; x < 1080; x += 180)
                canvas.Box(
                    new(x + 4, row * 96 + 4, x + 176, row * 96 + 92), 14, Hex("B070D8", (byte)random.Next(16, 48)), Hex("B070D8", 8));
        }
        using var arch = Svg("M20 2200V620C20 20 1060 20 1060 620V2200");
        canvas.ShapeLine(arch, 130, Shadow.WithAlpha(170), blur: 24);
        canvas.ShapeLine(arch, 76, Hex("6E3A8E"));
        canvas.ShapeLine(arch, 8, Hex("E0A850"));
        foreach (var x in (int[])[112, 968])
        {
            canvas.Glow(x, 380, 380, Hex("FFB050", 150));
            canvas.Box(Around(x, 520, 170, 26), 12, Gold);
            canvas.Thing("candle", x, 425, 190);
        }
        Thread(canvas);
        canvas.Glow(540, 2000, 620, Hex("FFB050", 130));
        for (var i = 0; i < 260; i++)
        {
            var x = random.Next(-20, 1100);
            canvas.Coin(x, 1850 + i * 1.25f - MathF.Abs(x - 540) / 9, random.Next(54, 80));
            if (i == 70) Treasures(canvas);
        }
        for (var i = 0; i < 40; i++) canvas.Spark(random.Next(1080), random.Next(300, 1900), random.Next(4, 12), GoldThread);
    }

    static void Treasures(SKCanvas canvas)
    {
        canvas.Thing("crown", 540, 1840, 170, turn: -10, shadow: 6);
        canvas.Thing("gem-stone", 330, 1870, 96, turn: 16, shadow: 6);
        canvas.Thing("old-key", 760, 1860, 120, shadow: 6);
    }

    static void Thread(SKCanvas canvas)
    {
        using var thread = Polyline([.. Places.Select(place => new SKPoint(540 + place.X, 960 - place.Y))]);
        using var measure = new SKPathMeasure(thread);
        canvas.ShapeLine(thread, 50, Hex("FFC040", 110), blur: 18);
        canvas.ShapeLine(thread, 24, Hex("8F4506"));
        for (var along = 0f; along < measure.Length; along += 15)
        {
            measure.GetPositionAndTangent(along, out var point, out var way);
            using var place = canvas.At(point.X, point.Y, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) + 30);
            canvas.Box(Around(0, 0, 11, 26), 6, Gold);
        }
    }
}
