/*
 * Paints the race track scene from back to front: sky, ground, road, then a floodlight and a stand
 * for each side, and bunting over it all. One random sequence with a fixed seed runs through the
 * sky and both stands, so an extra draw in one step changes the crowd painted after it. The road
 * is given in depth units that OnTrack turns into screen points.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Duel;

/// <summary>The race track at dusk: full stands under floodlights, and the straight that runs towards the player.</summary>
static class TrackArt
{
    public const string Key = "DuelTrack";

    const float Horizon = 640, Middle = 540;

    static readonly SKColor[] Crowd = Colors("FF6FA8 FFD23E 57C8FF 8BE05A FFFFFF FF8A5A");

    public static void Register() => Scenes.Add(Key, canvas =>
    {
        var random = new Random(5);
        Sky(canvas, random);
        canvas.Box(new(0, Horizon, 1080, SceneFrame.Bottom), 0, Colors("3F9A72 1F5A5A 1A2A4A"));
        Straight(canvas);
        foreach (var side in (int[])[-1, 1])
        {
            // The light comes before the stand, whose roof hides the foot of its pole.
            Floodlight(canvas, side);
            Stand(canvas, side, random);
        }
        Bunting(canvas);
    });

    static void Sky(SKCanvas canvas, Random random)
    {
        canvas.Backcloth(0, Horizon, Colors("261660 5A2C9C C8509C FF8A6A FFD48A"));
        for (var i = 0; i < 40; i++) canvas.Spark(random.Next(1080), random.Next(-240, 300), random.Next(3, 10), White);
        canvas.Glow(Middle, 600, 380, Hex("FFF0A0", 230), Hex("FFF0A0", 0));
        canvas.Disc(Middle, 580, 110, Hex("FFFBE0"), Hex("FFC860"));
        canvas.Cloud(250, 400, 300, Hex("FFB8C8", 130));
        canvas.Cloud(840, 350, 340, Hex("FFB8C8", 110));
        using var hills = Svg("M0 520Q160 470 330 590Q450 630 560 612Q700 600 800 540Q940 470 1080 510V650H0Z");
        canvas.Shape(hills, Hex("8A48A8"), Hex("5A3A96"));
        canvas.Stand("ferris-wheel", 740, 610, 200, haze: Hex("8A48A8", 110));
        canvas.Stand("circus-tent", 360, 630, 130, haze: Hex("8A48A8", 110));
    }

    /// <summary>Across runs from -1 to 1 between the edges; depth from 0 at the horizon.</summary>
    static SKPoint OnTrack(float across, float depth) => new(Middle + across * (70 + MathF.Sqrt(depth) * 17), Horizon + depth);

    static void Patch(SKCanvas canvas, float left, float right, float far, float near, SKColor color)
    {
        // The sides are straight between the corners, so the track's curve comes from laying many
        // short rows.
        using var patch = Polygon(OnTrack(left, far), OnTrack(right, far), OnTrack(right, near), OnTrack(left, near));
        canvas.Shape(patch, color);
        canvas.ShapeLine(patch, 1.5f, color);
    }

    static void Straight(SKCanvas canvas)
    {
        const int rows = 34;
        const float kerb = 0.09f;
        for (var row = 0; row < rows; row++)
        {
            // Depth grows with the square of the row and OnTrack takes its root, so each row
            // widens the road by the same amount, about 20 units a side. Row 0 is 1.35 high and
            // row 33 about 90, and each row starts where the one before ended.
            float far = row * row * 1.35f, near = (row + 1) * (row + 1) * 1.35f;
            var dusk = (float)row / rows;
            Patch(canvas, -1, 1, far, near, Hex("9A6A9E").Mix(Hex("2E2458"), MathF.Sqrt(dusk)));
            // The middle line is nine dashes, on rows 0, 3, 6 and so on to 24.
            if (row % 3 == 0 && row < 27) Patch(canvas, -0.015f, 0.015f, far, near, GoldThread.Mix(Ink, dusk * 0.6f));
            // Two strips lie at each side, one outside the road's edge and one inside it, starting
            // at -1.09, -1, 0.91 and 1. Adding i to the row sets neighbours off by one, which
            // makes a chequer.
            foreach (var (i, edge) in new[] { -1 - kerb, -1, 1 - kerb, 1 }.Index())
                Patch(canvas, edge, edge + kerb, far, near, (row + i) % 2 == 0 ? White.Mix(Ink, dusk * 0.4f) : Hex("241A3C"));
        }
    }

    static void Stand(SKCanvas canvas, int side, Random random)
    {
        using var place = canvas.At(Middle, 0);
        // The shapes are written for the right side; a side of -1 mirrors them about the middle,
        // so x 200 lands on 740 or 340.
        canvas.Scale(side, 1);
        using var seats = Svg("M200 590L545 430V740L200 660Z");
        canvas.Shape(seats, Hex("3B1C5A"), Hex("54307E"));
        for (var row = 0; row < 6; row++)
        {
            for (var x = 210f; x < 550; x += 9 + (x - 200) / 26)
            {
                // Goes from about 0 at the far end to 1 at the near one, where the rows are 43
                // apart instead of 9 and the people are larger.
                var near = (x - 200) / 345;
                var y = float.Lerp(600 + row * 9, 470 + row * 43, near) + random.Next(-2, 3);
                canvas.Oval(x, y + 7 + near * 9, 5 + near * 6, 5 + near * 7, Crowd[random.Next(Crowd.Length)].Mix(Ink, 0.2f));
                canvas.Disc(x, y, 3 + near * 4.5f, Hex("FFD8B0").Darker(random.NextSingle() * 0.5f));
            }
        }
        var skin = side < 0 ? Skin.Blue : Skin.Red;
        using var roof = Svg("M190 574L545 384V440L196 594Z");
        using var fence = Svg("M196 652L545 712V768L196 672Z");
        foreach (var part in (SKPath[])[roof, fence])
        {
            canvas.ShapeLine(part, 6, skin.Rim);
            canvas.Shape(part, skin.Top, skin.Bottom);
        }
    }

    static void Floodlight(SKCanvas canvas, int side)
    {
        using var place = canvas.At(Middle, 0);
        canvas.Scale(side, 1);
        using var beam = Svg("M400 290L470 310L260 1000L-120 900Z");
        canvas.Shape(beam, LampLight.WithAlpha(90), LampLight.Clear());
        canvas.Straight(440, 300, 440, 480, 12, Ink);
        canvas.Glow(440, 286, 120, LampLight.WithAlpha(200), LampLight.Clear());
        canvas.Box(Around(440, 286, 104, 68), 14, Ink);
        // The remainder picks the column and the whole division the row: lamp 4 sits at 440, 301.
        for (var lamp = 0; lamp < 6; lamp++) canvas.Disc(410 + lamp % 3 * 30, 271 + lamp / 3 * 30, 12, White, LampLight);
    }

    static void Bunting(SKCanvas canvas)
    {
        for (var i = 0; i < 15; i++)
        {
            // Runs from -1 to 1, so the string hangs at 30 in the middle and rises to -30 at the
            // ends. Pennants are about 77 apart and each piece of string is 80 long, so the pieces
            // join.
            var across = (i - 7) / 7f;
            using var place = canvas.At(Middle + across * 540, 30 - across * across * 60, turn: -across * 12);
            using var pennant = Svg("M-34 0H34L0 62Z");
            canvas.RoundedShape(pennant, 4, Crowd[i % Crowd.Length], Crowd[i % Crowd.Length].Mix(Ink, 0.3f));
            canvas.Straight(-40, 0, 40, 0, 4, GoldThread);
        }
    }
}
