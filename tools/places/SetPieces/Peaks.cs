using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

/// <summary>Mountains with their summit on the origin: the whole, its shaded side, a rib in the light, others in the shade.</summary>
static class Peaks
{
    const string HighFlank = "M0 0L26 28L53 62L108 102L140 150L198 186L238 250L308 300L378 370L488 450L608 570L680 640",
        BroadFlank = "M0 0L40 52L92 70L130 130L190 150L250 220L330 260L460 380";

    public static readonly SKPath[] High =
    [
        Svg(HighFlank + "H-520L-472 570L-392 450L-302 340L-237 290L-200 230L-152 190L-122 135L-80 102L-54 55L-27 40Z"),
        Svg(HighFlank + "H40L-27 390L24 300L-22 230L18 160L-14 102L10 55Z"),
        Svg("M-122 135L-116 214L-146 296L-112 376L-142 480L-110 640H-14L-44 520L-52 436L-78 340L-92 236Z"),
        Svg("M140 150L118 226L142 300L102 392L128 490L84 640H330L296 520L262 452L240 366L200 300L184 226Z"),
        Svg("M308 300L296 370L324 440L300 640H520L470 520L410 450L366 380Z"),
    ];

    public static readonly SKPath[] Broad =
    [
        Svg(BroadFlank + "H-430L-310 270L-250 240L-210 170L-160 150L-130 96L-70 78L-38 30Z"),
        Svg(BroadFlank + "H20L-26 260L30 190L-12 120L16 60Z"),
        Svg("M-130 96L-124 160L-150 230L-120 380H-30L-62 280L-80 220L-104 160Z"),
        Svg("M130 130L112 200L134 260L100 380H290L240 300L190 250L168 190Z"),
    ];

    /// <summary>Three colours each for the side in the light and for the one in the shade, from top to bottom.</summary>
    public static void Peak(this SKCanvas canvas, SKPath[] facets, float x, float y, float scale, SKColor[] lit, SKColor[] shaded)
    {
        using var place = canvas.At(x, y, scale: scale);
        canvas.RoundedShape(facets[0], 16, lit);
        canvas.RoundedShape(facets[1], 16, shaded);
        canvas.RoundedShape(facets[2], 8, lit[0].Mix(shaded[0], 0.42f), lit[1].Mix(shaded[0], 0.2f), lit[2]);
        foreach (var rib in facets[3..]) canvas.RoundedShape(rib, 8, shaded[0].Mix(lit[0], 0.42f), shaded[1].Mix(lit[0], 0.16f), shaded[2]);
        Gullies(canvas, facets[0], shaded[0], aside: -1);
        Gullies(canvas, facets[1], lit[0], aside: 1);
    }

    /// <summary>Creases that run down from the ridge: shade on the bright side, last light on the dark one.</summary>
    static void Gullies(SKCanvas canvas, SKPath side, SKColor color, int aside)
    {
        using var clip = canvas.Inside(side);
        var chance = new Random(7);
        for (var i = 0; i < 26; i++)
        {
            var y = 50 + i * 19f;
            float x = aside * (12 + y * chance.Between(0.1f, 0.75f)), length = 34 + y * 0.22f, width = 5 + y * 0.025f;
            using var gully = Svg($"M{x} {y}L{x + aside * width * 1.6f} {y + length * 0.45f}L{x + aside * width} {y + length}L{x - aside * width * 0.4f} {y + length * 0.5f}Z");
            canvas.RoundedShape(gully, 3, color.WithAlpha(105), color.WithAlpha(20));
        }
    }
}
