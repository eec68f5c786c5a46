using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A wave as high as a house, about to curl over. All its water flows from its foot, round a hollow, into the crest.</summary>
static class GreatWaveArt
{
    const float Sea = 40, Foot = 90, Tip = 362, Hollow = 300;

    static readonly SKColor[] Water = Colors("D8F0A8 7CE8C0 30D0CC 14B0CC 1088C0 1464AC 1C4494 1C3480");

    /// <summary>The middle of its hollow is (0, 0).</summary>
    public static void GreatWave(this SKCanvas canvas)
    {
        const int layers = 60, strands = 130;
        for (var i = layers - 1; i >= 0; i--)
        {
            var depth = i / (float)layers;
            Strand(canvas, depth, depth + 1.6f / layers, Sea, Tip, isPointed: false, Shade(depth));
        }
        var chance = new Random(4);
        for (var i = 0; i < strands; i++)
        {
            float depth = chance.NextSingle(), from = chance.Between(Sea, 270), length = chance.Between(50, 130);
            var color = i % 3 == 0 ? Shade(depth + 0.24f).WithAlpha(120) : Hex("E0FFF4", (byte)chance.Next(40, 130));
            Strand(canvas, depth, depth + chance.Between(0.005f, 0.016f), from, MathF.Min(from + length, Tip), isPointed: true, color);
        }
        Foam(canvas, chance);
    }

    /// <summary>Where it breaks it is white, and throws drops ahead.</summary>
    static void Foam(SKCanvas canvas, Random chance)
    {
        const float from = 190;
        for (var turn = from; turn < Tip; turn += 1.6f)
        {
            var way = (turn - from) / (Tip - from);
            var size = 14 + 46 * MathF.Sin(way * 2.9f);
            for (var i = 0; i < 3; i++)
            {
                var spot = OnCircle(0, 0, Reach(turn, 1) + chance.Between(-0.9f, 0.7f) * size, turn);
                canvas.Ball(spot.X, spot.Y, size * chance.Between(0.3f, 0.76f), White, Hex("78BCEC"));
            }
            var drop = OnCircle(0, 0, Reach(turn, 1) + size * chance.Between(1, 3), turn + 6);
            canvas.Ball(drop.X, drop.Y, chance.Between(4, 13), White, Hex("C8E8FC"));
        }
    }

    /// <summary>What flows between two lines of the wave, from one direction to another.</summary>
    static void Strand(SKCanvas canvas, float inner, float outer, float from, float to, bool isPointed, SKColor color)
    {
        const int steps = 60;
        using var strand = Polygon([.. Enumerable.Range(0, steps + 1).Select(step => At(step, 1)), .. Enumerable.Range(0, steps + 1).Select(step => At(steps - step, -1))]);
        canvas.Shape(strand, color);

        SKPoint At(int step, int side)
        {
            var way = step / (float)steps;
            var half = (outer - inner) / 2 * (isPointed ? MathF.Sin(way * MathF.PI) : 1);
            return Spot(float.Lerp(from, to, way), (inner + outer) / 2 + side * half);
        }
    }

    /// <summary>Before its foot the sea is level.</summary>
    static SKPoint Spot(float turn, float depth) => turn < Foot ? new((Foot - turn) * 12, Reach(Foot, depth)) : OnCircle(0, 0, Reach(turn, depth), turn);

    /// <summary>How far a line is from the middle: towards the foot they part.</summary>
    static float Reach(float turn, float depth)
    {
        var width = MathF.Sin((Tip - turn) / (Tip - Foot) * MathF.PI / 2);
        return Hollow * (0.8f + 0.2f * MathF.Min(1, width * 3)) + depth * (300 * width + 1000 * MathF.Pow(width, 8));
    }

    static SKColor Shade(float depth)
    {
        var place = Math.Clamp(depth, 0, 0.999f) * (Water.Length - 1);
        return Water[(int)place].Mix(Water[(int)place + 1], place % 1);
    }

    /// <summary>It looks to the right, 250 wide with its middle at (0, 0), and spreads its fins as others spread wings.</summary>
    public static void FlyingFish(this SKCanvas canvas, SKColor scales, SKColor fins)
    {
        canvas.Soft("M30 10Q10 70-60 110Q-70 60-20 16Z", fins.Mix(Hex("E85068"), 0.4f));
        canvas.Soft("M-70 0Q-100-54-146-66Q-132-20-112 2Q-132 30-140 74Q-98 54-70 8Z", fins);
        canvas.Soft("M-40-34Q-30-74 10-76Q30-60 40-38Z", fins);
        using (var body = Svg("M-92 4Q-60-48 20-52Q96-50 108 0Q96 48 20 50Q-60 50-92 4Z"))
        {
            canvas.Soft(body, scales, 14);
            using var inside = canvas.Inside(body);
            canvas.Oval(20, 54, 110, 28, Hex("FFF8E0"), blur: 5);
        }
        canvas.Soft("M24 0Q0-60-84-84Q-100-30-24 18Q6 22 24 0Z", fins);
        canvas.Curve("M8 0L-68-68M0 6L-74-38M-8 10L-62-8", 3, Hex("E85068", 130));
        canvas.Disc(66, -12, 18, White);
        canvas.Disc(70, -11, 11, Hex("2A1840"));
        canvas.Disc(66, -16, 4.4f, White);
        canvas.Oval(50, 14, 10, 7, Hex("FF8CA8", 190), blur: 2);
        canvas.Curve("M76 16Q86 24 96 14", 5, Hex("2A1840"));
    }
}
