/*
 * Paints the "Fairground" scene, which Register adds to Scenes as a callback that draws on the
 * canvas it is given. The order of the calls is the order of depth: sky and fireworks, hazy
 * stands, the hill, near props, and the garlands over everything. Garland and Firework work out
 * their points from shares and angles, so each can be placed and sized by its arguments alone.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Turntable;

/// <summary>A fairground at night: tents and a big wheel far off, and strings of lamps.</summary>
static class FairgroundArt
{
    const float Ground = 1390;

    static readonly SKColor[] Lamps = Colors("FFE27A FF8AC0 7FE0FF A6EE5A");

    public static void Register() => Scenes.Add("Fairground", canvas =>
    {
        // The seed is fixed and the generator is made anew for each drawing, so the sky comes out
        // the same every time.
        canvas.NightSky(Ground + 60, Colors("14144E 5034A0 FF9A8A"), new Random(3));
        Firework(canvas, 130, 470, 100, Lamps[1]);
        Firework(canvas, 960, 500, 84, Lamps[2]);
        var haze = Hex("5034A0", 70);
        canvas.Stand("ferris-wheel", 960, Ground + 30, 470, haze: haze);
        canvas.Stand("circus-tent", 110, Ground + 40, 380, haze: haze);
        canvas.Hill(new(Ground, 10, 2), Hex("7A5CC8"), Hex("2C1C66"));
        canvas.Oval(540, 1530, 520, 130, Hex("FFC070", 120), blur: 50);
        canvas.Stand("carousel-horse", 950, 1590, 220, mirrored: true);
        canvas.Stand("popcorn", 84, 1580, 140);
        canvas.Stand("teddy-bear", 196, 1600, 130);
        Garland(canvas, -40, 190, 560, 250);
        Garland(canvas, 520, 250, 1120, 190);
    });

    /// <summary>Pennants and lamps by turns, on a cord that sags.</summary>
    static void Garland(SKCanvas canvas, float left, float leftY, float right, float rightY)
    {
        const int count = 12;
        // Thirteen points share the cord from 0 to 1, both ends included. Without the cast the
        // division would be whole and leave all but the last at the start.
        SKPoint[] cord = [.. Enumerable.Range(0, count + 1).Select(i => At(i / (float)count))];
        using var line = Polyline(cord);
        canvas.ShapeLine(line, 4, Hex("E8D8FF", 200));
        foreach (var (i, point) in cord.Index())
        {
            // Even points carry pennants, so halving the index steps through the four colours
            // without skipping: 0, 2, 4, 6 take each once, and 8 begins again.
            var color = Lamps[i / 2 % Lamps.Length];
            // The tilt follows the sag: 24 degrees at the left end, none in the middle, -24 at the
            // right.
            using var place = canvas.At(point.X, point.Y, (count / 2 - i) * 4);
            if (i % 2 == 0)
            {
                using var pennant = Svg("M-27 2H27L0 62Z");
                canvas.RoundedShape(pennant, 4, color, color.Darker(0.25f));
                continue;
            }
            canvas.Glow(0, 14, 46, LampLight.WithAlpha(170));
            canvas.Disc(0, 14, 11, White, LampLight);
        }

        // The sag is greatest halfway, 340 * 0.5 * 0.5 = 85 below the straight line, and nothing
        // at the ends.
        SKPoint At(float share) => new(float.Lerp(left, right, share), float.Lerp(leftY, rightY, share) + 340 * share * (1 - share));
    }

    static void Firework(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        canvas.Glow(x, y, radius * 1.3f, color.WithAlpha(70));
        for (var ray = 0; ray < 16; ray++)
        {
            // Every second ray is shorter. At radius 100 a long one runs from 35 to 85 with its
            // spark at 100, a short one from 24.5 to 59.5 with its spark at 70.
            var reach = radius * (ray % 2 == 0 ? 1 : 0.7f);
            SKPoint from = OnCircle(x, y, reach * 0.35f, ray * 22.5f), to = OnCircle(x, y, reach * 0.85f, ray * 22.5f);
            canvas.Straight(from.X, from.Y, to.X, to.Y, 4, color);
            var spark = OnCircle(x, y, reach, ray * 22.5f);
            canvas.Disc(spark.X, spark.Y, 5, White);
        }
    }
}
