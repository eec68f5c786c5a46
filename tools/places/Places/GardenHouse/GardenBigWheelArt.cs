using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A ferris wheel that is a flower: petals between its spokes, tulips to ride in. Asleep, it has lost all of them but one or two.</summary>
static class GardenBigWheelArt
{
    public const int Gondolas = 8;

    const float Hub = -142;

    static readonly SKColor[] Cloths = Colors("2FA4F0 8A4FE8 FF6A3C FFB01E");

    /// <summary>
    /// Without its gondolas, which travel. (x, y) is the ground between its feet; its whole height is 2.5 times the radius.
    /// </summary>
    public static void GardenBigWheel(this SKCanvas canvas, float x, float y, float radius, bool isAsleep)
    {
        canvas.GroundShadow(x, y, radius * 0.8f);
        using var place = canvas.At(x, y, scale: radius / 100);
        canvas.Sunlit(new(-125, -265, 125, 10), isAsleep, () =>
        {
            Legs(canvas, Hex("8A5FB8"), 8);
            Rim(canvas);
            for (var i = 0; i < Gondolas; i++)
                if (!isAsleep || i is 2 or 7) Petal(canvas, i * 45, isAsleep ? 0.8f : 1);
            if (isAsleep)
            {
                var hook = OnCircle(0, Hub, 100, 22.5f);
                using var hanging = canvas.At(hook.X, hook.Y, turn: 24);
                canvas.Gondola(0);
            }
            Legs(canvas, Hex("FFE6B8"), 0);
            canvas.Disc(0, Hub, 25, Colors("FFE873 F0982C"));
            using var star = Star(0, Hub, 14, 0.5f);
            canvas.RoundedShape(star, 3, White);
        });
        if (!isAsleep) return;
        canvas.Climber("M-66 0Q-40-50-30-80Q0-110 30-90", 10, LeafageArt.Ivy);
        canvas.Climber("M84 0Q50-10 44-50", 9, LeafageArt.Ivy);
    }

    /// <summary>Where its hub is, and how far from there its gondolas hang.</summary>
    public static (SKPoint Hub, float Rim) GardenWheelAt(float x, float y, float radius) => (new(x, y + Hub * radius / 100), radius);

    static void Rim(SKCanvas canvas)
    {
        for (var i = 0; i < Gondolas; i++)
        {
            var end = OnCircle(0, Hub, 98, i * 45 + 22.5f);
            canvas.Straight(0, Hub, end.X, end.Y, 5, Hex("F2A93C"));
        }
        canvas.OvalLine(0, Hub, 98, 98, 10, Hex("C8386E"));
        canvas.OvalLine(-0.8f, Hub - 1.2f, 98, 98, 5, Hex("FF8FB0"));
        for (var i = 0; i < Gondolas * 3; i++)
        {
            var bulb = OnCircle(0, Hub, 98, i * 15);
            canvas.Disc(bulb.X, bulb.Y, 3.4f, Hex("FFF6B8"));
        }
    }

    static void Petal(SKCanvas canvas, float turn, float size)
    {
        using var place = canvas.At(0, Hub, turn, size);
        using var petal = Svg("M12 0Q40-26 66-24Q89-20 89 0Q89 20 66 24Q40 26 12 0Z");
        canvas.Shape(petal, Colors("FF86B4 F0457F"));
        using var blush = Svg("M24 0Q50-11 76-5Q80 0 76 5Q50 11 24 0Z");
        canvas.Shape(blush, Hex("FFD3E2", 190));
    }

    /// <summary>A tulip under a leaf; it hangs from (0, 0), on a wheel whose radius is 100.</summary>
    public static void Gondola(this SKCanvas canvas, int number)
    {
        var cloth = Cloths[number % Cloths.Length];
        using var hanging = canvas.At(0, 0, scale: 1.1f);
        foreach (var side in new[] { -11, 11 }) canvas.Straight(side, 4, side, 24, 3, Hex("FFF3D0"));
        using var leaf = Svg("M-21 9Q-12-7 0-8Q12-7 21 9Q0 2-21 9Z");
        using var tulip = Svg("M-18 16L-9 23L0 15L9 23L18 16Q22 42 0 43Q-22 42-18 16Z");
        canvas.RoundedShape(leaf, 3, Colors("7BD65A 2E9E5E"));
        canvas.RoundedShape(tulip, 3, cloth.Lighter(0.25f), cloth, cloth.Mix(Sunlight.Plum, 0.3f));
        canvas.Oval(-9, 30, 3, 7, White.WithAlpha(120));
    }

    static void Legs(SKCanvas canvas, SKColor color, float right)
    {
        foreach (var side in new[] { -60, 60 })
        {
            canvas.Straight(right, Hub, side + right, 0, 11, color.Mix(Sunlight.Plum, 0.45f));
            canvas.Straight(right - 1.5f, Hub, side + right - 1.5f, 0, 6, color);
        }
        canvas.Straight(right - 26, -62, right + 26, -62, 6, color);
    }
}
