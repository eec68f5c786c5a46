/*
 * Registers the pictures for the beanstalk's background: two tall skies, a cloud, an arrow and the
 * airships. Register hands each picture a drawing action, and Sky, Island and Airship do the
 * painting. One Sky method serves both looks, with StalkLook and a list of colours making the
 * difference. Everything is painted from back to front, so the order of the calls decides what
 * covers what.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Beanstalk;

/// <summary>The sky behind the beanstalk, from far hills up to the first stars, and what floats in it.</summary>
static class SkyScenes
{
    /// <summary>
    /// Airships must match the number of dyes in Register, which names the pictures Stalk[Airship0]
    /// to Stalk[Airship2].
    /// </summary>
    public const int Strips = 3, Airships = 3;
    public const float Height = Strips * TallScene.StripHeight;

    public static void Register()
    {
        TallScene.Register(StalkLook.Meadow.Sky, Strips, canvas => Sky(canvas, StalkLook.Meadow, "4A6EE0 4FA8F4 8ED8FF E4F8FF"));
        TallScene.Register(StalkLook.SkyGarden.Sky, Strips, canvas => Sky(canvas, StalkLook.SkyGarden, "9C8CF0 D8AEF6 FFC4DE FFF0D0"));
        Pictures.Add("Stalk[Cloud]", 420, 220, canvas =>
        {
            // The bluish cloud goes first, a little lower and wider, and shows as a shaded edge
            // under the white one.
            canvas.Cloud(0, 62, 370, Hex("B8C4F0"));
            canvas.Cloud(0, 50, 360, White);
        }, margin: 60);
        Pictures.Add("ClimbBeanstalk_EasterCommon[up]", 140, 140, canvas =>
        {
            using var arrow = Svg("M0-56L52 0H24V54H-24V0H-52Z");
            // The wider dark shape lies underneath and remains as a rim around the green arrow.
            canvas.RoundedShape(arrow, 24, Skin.Green.Rim);
            canvas.RoundedShape(arrow, 10, Skin.Green.Top, Skin.Green.Bottom);
        });
        foreach (var (index, dye) in ((Skin[])[Skin.Pink, Skin.Blue, Skin.Yellow]).Index())
            Pictures.Add($"Stalk[Airship{index}]", 380, 260, canvas => Airship(canvas, dye));
    }

    static void Sky(SKCanvas canvas, StalkLook look, string colors)
    {
        // A fixed seed gives the same sky each time. The loops share it, so a change in the number
        // of stars also changes the clouds' size and brightness.
        var random = new Random(5);
        canvas.Box(new(0, -20, 1080, Height + 20), 0, Colors(colors));
        canvas.Glow(170, 1900, 520, Hex("FFF8D0", 220));
        // Stars stay in the top 1000 units, above the hills.
        for (var i = 0; i < 50; i++) canvas.Spark(random.Next(1080), random.Next(1000), random.Next(4, 14), White);
        // The remainder spreads the clouds across the width without a visible row: cloud 2 stands
        // at 770 and cloud 3 wraps round to 0. Downwards they go evenly from 420 to 2268.
        for (var i = 0; i < 22; i++)
            canvas.Cloud(i * 410 % 1180 - 50, 420 + i * 88, random.Next(180, 420), White.WithAlpha((byte)random.Next(110, 230)));
        if (look.HasEggs)
            foreach (var (x, y) in ((int, int)[])[(930, 2000), (130, 1450), (950, 900)]) Island(canvas, look, x, y);
        // The third colour of the list tints the hills, so a list needs at least three.
        var haze = Colors(colors)[2];
        // The farthest ridge comes first and the nearer ones cover its foot. Haze falls from 0.7
        // at the back to 0.45 and 0.2, which makes the distance visible.
        for (var far = 2; far >= 0; far--)
        {
            // Moves the origin to the top of the lowest 1920 units, so the ridges keep their place
            // at the foot if Strips changes.
            using var place = canvas.At(0, Height - 1920);
            var ridge = new Ridge(1440 - far * 110, 46, far * 2.1f);
            canvas.Hill(ridge, look.Grass[0].Mix(haze, 0.2f + far * 0.25f), look.Grass[1].Mix(haze, 0.2f + far * 0.25f));
            // The last ridge has no trees. On the middle one they are 80 in size, on the nearest
            // 130, and each stands 24 below the ridge line so that its foot is sunk in the hill.
            for (var x = 60 + far * 70; x < 1080 && far < 2; x += 230) canvas.Stand("deciduous-tree", x, ridge.At(x) + 24, 130 - far * 50);
        }
    }

    static void Island(SKCanvas canvas, StalkLook look, float x, float y)
    {
        using var place = canvas.At(x, y);
        using var rock = Svg("M-120 0Q-100 70-40 90L0 150L36 96Q104 70 120 0Z");
        canvas.RoundedShape(rock, 14, Colors("E6BCD8 A888D0"));
        canvas.Oval(0, 0, 134, 32, look.Grass[0]);
        // Uses the first three flowers of the look, at -70, 0 and 70, so Flowers must hold at
        // least three.
        for (var i = -1; i <= 1; i++) canvas.Stand(look.Flowers[i + 1], i * 70, 8, 80);
    }

    static void Airship(SKCanvas canvas, Skin dye)
    {
        using var fins = Svg("M-110-30L-176-96L-164-30L-176 36Z");
        using var hull = Svg("M-150-30C-110-130 170-130 176-30C170 70-110 70-150-30Z");
        canvas.RoundedShape(fins, 10, dye.Top, dye.Bottom);
        // The ropes come before gondola and hull, which then cover their ends.
        foreach (var x in (int[])[-30, 60]) canvas.Straight(x * 1.3f, 30, x, 84, 4, Bronze);
        canvas.Box(Around(15, 94, 130, 46), 20, Colors("F2B872 B86E34"));
        canvas.RoundedShape(hull, 8, dye.Lip);
        canvas.Shape(hull, dye.Top.Lighter(0.3f), dye.Bottom.Lighter(0.2f));
        // Clips what follows to the hull, so the stripe and the shine don't run over its edge.
        using var inside = canvas.Inside(hull);
        canvas.OvalLine(14, -30, 190, 40, 22, White.WithAlpha(200));
        canvas.Oval(40, -84, 70, 10, White.WithAlpha(150), blur: 5);
    }
}
