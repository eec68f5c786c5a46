/*
 * Paints the pond as one tall scene and registers it with the leaves, the throne, the frog and a
 * ring as pictures that are drawn through callbacks. Pond lays down the water, then Night covers
 * its top, and Shore adds plants and dwellers down both sides; Pad and Bloom serve the scene and
 * the single pictures alike. One random sequence runs through Pond, Night and Shore, so their
 * order of calls is part of the picture. Canvas heights count downwards from the night sky, while
 * PlaceOf counts upwards from the foot.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.FrogJump;

/// <summary>The lily pond, a whole day long: morning at its foot, then noon and dusk, and the moon over the lotus at its end.</summary>
static class PondArt
{
    public const int Strips = 9, LeafKinds = 3;
    public const float Height = Strips * TallScene.StripHeight;
    const float FirstLeaf = 520, LastLeaf = Height - 886, Horizon = 600, Dusk = 0.35f * Height;

    /// <summary>Where there is none, a lily is in bloom.</summary>
    static readonly string?[] Dwellers = ["duck", null, "turtle", "butterfly", null, "snail", "swan", null];

    /// <summary>From the middle of the pond's foot, upwards.</summary>
    public static Vector2 PlaceOf(int leaf)
    {
        // At least 1, because the height below is divided by it.
        var last = Math.Max(1, FrogLadder.LastLeaf);
        // The first and last leaf lie in the middle; between them odd ones go left and even ones
        // right, 170 to 239 away. Leaf 1 gives 37 % 70 = 37, so -207; leaf 2 gives 74 % 70 = 4, so
        // 174.
        var x = leaf == 0 || leaf == last ? 0 : (leaf % 2 == 0 ? 1 : -1) * (170 + leaf * 37 % 70);
        // LastLeaf is a height here, not a leaf's number as in FrogLadder. Without the cast,
        // whole-number division would put all leaves but the last at the foot.
        return new(x, float.Lerp(FirstLeaf, LastLeaf, (float)leaf / last));
    }

    public static void Register()
    {
        TallScene.Register("Pond", Strips, Pond);
        // Each callback keeps its own kind, so the notches point to 40, 90 and 140 degrees.
        foreach (var kind in Enumerable.Range(0, LeafKinds))
            Pictures.Add($"Pond[Leaf{kind}]", 420, 260, canvas => Pad(canvas, 190, 40 + kind * 50, Colors("A4EC70 44B852")), margin: 40);
        Pictures.Add("Pond[Throne]", 640, 380, canvas =>
        {
            Pad(canvas, 290, 60, Colors("8FE8A0 2A9A78"));
            canvas.Glow(0, -90, 300, Hex("FFD8F4", 200));
            using var bloom = canvas.At(0, -20);
            Bloom(canvas, 250);
        }, margin: 260);
        Pictures.Add("Pond[Frog]", 360, 360, FrogFigure.Paint);
        Pictures.Add("Pond[Ring]", 480, 280, canvas => canvas.OvalLine(0, 6, 230, 126, 7, White.WithAlpha(200)));
    }

    static void Pad(SKCanvas canvas, float radius, float notch, SKColor[] colors)
    {
        using var flat = canvas.At(0, 0);
        // Everything below is drawn as a circle and flattened by this, as if seen at a slant: a
        // radius of 190 becomes 380 wide and about 213 high.
        canvas.Scale(1, 0.56f);
        // The rim runs from 8 to 352 degrees past the notch, and the first point lies at 45% of
        // the radius, which leaves a wedge of 16 degrees open.
        using var leaf = Polygon(
            [OnCircle(0, 0, radius * 0.45f, notch), .. Enumerable.Range(2, 87).Select(i => OnCircle(0, 0, radius, notch + i * 4))]);
        canvas.OvalLine(0, 14, radius * 1.13f, radius * 1.16f, 5, White.WithAlpha(70));
        canvas.Oval(6, 40, radius, radius, Hex("04303E", 100), blur: 12);
        // The same outline, lower and darker, shows under the leaf as its thickness.
        using (canvas.At(0, radius * 0.1f)) canvas.RoundedShape(leaf, 12, colors[1].Darker(0.45f));
        canvas.RoundedShape(leaf, 10, colors[0].Lighter(0.4f), colors[1].Lighter(0.2f));
        canvas.Shape(leaf, colors);
        // Starts at 1, since vein 0 would run through the open notch.
        for (var vein = 1; vein < 10; vein++)
        {
            var tip = OnCircle(0, 0, radius * 0.88f, notch + vein * 36);
            canvas.Straight(0, 0, tip.X, tip.Y, radius / 45, White.WithAlpha(60));
        }
    }

    /// <summary>An open water lily, seen as its leaf is: each ring of petals stands steeper than the one around it.</summary>
    static void Bloom(SKCanvas canvas, float radius)
    {
        canvas.Oval(0, radius * 0.08f, radius * 0.86f, radius * 0.4f, Hex("04303E", 110), blur: radius / 16);
        Ring(11, reach: 1, lift: 0, Colors("FF9CCB E0307E"));
        Ring(9, reach: 0.8f, lift: 0.14f, Colors("FFB4DA EC4A93"));
        Ring(7, reach: 0.58f, lift: 0.27f, Colors("FFD2EA F873B0"));
        canvas.Oval(0, -radius * 0.3f, radius * 0.22f, radius * 0.13f, Hex("E8920C"));
        canvas.Oval(0, -radius * 0.325f, radius * 0.2f, radius * 0.115f, Hex("FFD84A"));

        // A reach below 1 also turns the ring by part of a step, so its petals don't line up with
        // the ring outside: 9 petals at 0.8 begin at 32 degrees.
        void Ring(int petals, float reach, float lift, SKColor[] colors)
        {
            // the far ones first, so that the near ones lie over them
            var turns = Enumerable.Range(0, petals).Select(i => (i + reach) * 360 / petals);
            // A petal points up, away from the viewer, at turn 0, where the cosine is 1; at 180 it
            // is -1, and that petal is drawn last.
            foreach (var turn in turns.OrderByDescending(turn => MathF.Cos(float.DegreesToRadians(turn))))
            {
                using var place = canvas.At(0, -radius * lift);
                // Set before the rotation, so it acts on the finished ring. After it, each petal
                // would be shortened along its own length and the ring would stay round.
                canvas.Scale(1, 0.56f);
                canvas.RotateDegrees(turn);
                // The petal's outline is 100 long, so this makes it radius * reach.
                canvas.Scale(radius * reach / 100);
                using var petal = Svg("M0 0C-30-22-32-64 0-100C32-64 30-22 0 0Z");
                canvas.RoundedShape(petal, 5, colors[1].Darker(0.25f));
                canvas.Shape(petal, colors);
                canvas.Straight(0, -30, 0, -80, 3, White.WithAlpha(90));
            }
        }
    }

    static void Pond(SKCanvas canvas)
    {
        // A fixed seed draws the same pond each time. One more or one fewer call of Next shifts
        // everything drawn after it.
        var random = new Random(7);
        canvas.Box(new(0, -20, 1080, Height + 20), 0, Colors("1A1F5E 232F7A 4A4AA0 8A62B0 2E8CB4 159CB0 18B2B4 3CCAC0 A6ECD4"));
        for (var i = 0; i < 420; i++)
        {
            var (x, y) = (random.Next(1080), random.Next((int)Horizon, (int)Height));
            if (i % 5 == 0) canvas.Glow(x, y, random.Next(120, 260), White.WithAlpha(26));
            canvas.Straight(x, y, x + random.Next(30, 120), y, 5, White.WithAlpha((byte)random.Next(20, 70)));
        }
        Night(canvas, random);
        // Goes 100 past the foot, so that reeds rooted below the edge still rise into view.
        for (var (y, i) = (Horizon + 150, 0); y < Height + 100; y += 170, i++) Shore(canvas, y, i, random);
        for (var i = 0; i < 70; i++)
            canvas.Spark(random.Next(1080), random.Next(500, (int)Dusk), random.Next(6, 16), Hex("FFF6A0"));
    }

    static void Night(SKCanvas canvas, Random random)
    {
        canvas.Box(new(0, -20, 1080, Horizon), 0, Colors("0E1040 3A3490"));
        for (var i = 0; i < 50; i++) canvas.Spark(random.Next(1080), random.Next(500), random.Next(3, 10), White);
        canvas.Glow(830, 380, 330, Hex("FFF6D0", 150));
        canvas.Disc(830, 380, 104, Colors("FFFDF0 FFE9A8"));
        foreach (var (x, y, radius) in ((int, int, int)[])[(800, 350, 20), (866, 410, 26), (806, 428, 11)])
            canvas.Disc(x, y, radius, Hex("EBD390", 150));
        for (var x = -20; x < 1120; x += 70) canvas.Oval(x, Horizon - 14, 70, random.Next(30, 70), Hex("14204E"));
        // Hides the lower halves of the hills, which leaves a straight waterline at the horizon.
        canvas.Box(new(0, Horizon, 1080, Horizon + 90), 0, Hex("2A3486"), Hex("1E2668"));
        // The moon's reflection fades out as it nears 1100: its alpha is 162 at 614 and 2 at 1094.
        // The loop's end and the alpha share that 1100, which keeps the cast within a byte.
        for (var y = Horizon + 14; y < 1100; y += 30)
            canvas.Oval(830 + random.Next(-30, 30), y, random.Next(40, 110), 5, Hex("FFF0B8", (byte)((1100 - y) / 3)));
    }

    /// <summary>Reeds and small leaves on one side or the other, and now and then somebody who lives there.</summary>
    static void Shore(SKCanvas canvas, float y, int index, Random random)
    {
        // Night tints the plants by up to 0.7 near the top, by half at 0.65 of Dusk, and not at
        // all from 1.3 times Dusk downwards.
        var dark = Math.Clamp(1 - y / (1.3f * Dusk), 0, 0.7f);
        SKColor[] green = [Hex("6FD06A").Mix(Hex("1C3A70"), dark), Hex("238A54").Mix(Hex("101E50"), dark)];
        var (edge, inwards) = index % 2 == 0 ? (0, 1) : (1080, -1);
        // Every third place is inhabited: 0 has the duck, 3 a lily, 6 the turtle, and 24 the duck
        // again. As 3 is odd, they also change sides.
        var (isInhabited, dweller) = (index % 3 == 0, Dwellers[index / 3 % Dwellers.Length]);
        using (canvas.At(edge + inwards * random.Next(20, 90), y + 90))
        {
            var radius = random.Next(60, 100);
            Pad(canvas, radius, random.Next(360), green);
            // Drawn inside the scope, because the flower needs the leaf's centre as its origin.
            if (isInhabited && dweller == null) Bloom(canvas, 0.85f * radius);
        }
        if (isInhabited && dweller != null) canvas.Thing(dweller, edge + inwards * 78, y + 56, 130, shadow: 6);
        for (var blade = 0; blade < 7; blade++)
        {
            // Multiplying the turn by inwards makes the reeds on both shores lean mostly towards
            // the open water.
            using var place = canvas.At(
                edge + inwards * random.Next(-20, 36), y - 40, inwards * random.Next(-8, 26), random.Next(7, 12) / 10f);
            using var reed = Svg("M-11 0Q-14-130 8-230Q10-120 11 0Z");
            canvas.Shape(reed, green);
            // Blades 0 and 4 of the seven carry a brown head.
            if (blade % 4 == 0) canvas.Box(Around(4, -190, 22, 76), 11, Hex("B8743C").Mix(Hex("2A1C50"), dark));
        }
    }
}
