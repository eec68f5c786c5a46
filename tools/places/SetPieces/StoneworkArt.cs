/*
 * Paints cobbled paths, pebble borders, terrace walls and gate posts out of one kind of rounded
 * stone. Each public method lays out its own boxes and leaves colour and shading to Stone, while
 * Cobbles ends by calling Pebbles to finish its edge. Every one makes a Random with a fixed or
 * position-based seed, so a picture comes out the same on each drawing, and Stone takes its colour
 * from that same sequence.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Paths, walls and gate posts of field stones.</summary>
static class StoneworkArt
{
    static readonly SKColor[] Stones = Colors("FCE9C4 F6DBB4 EDCDB8 F9E0B4");
    static readonly SKColor Joint = Hex("B98A86"), Moss = Hex("9DB766"), Grass = Hex("58B85E");

    /// <summary>A paved outline with pebbles along its edge. The stones grow with their distance from the far end.</summary>
    public static void Cobbles(this SKCanvas canvas, SKPath outline, float farEnd)
    {
        var random = new Random(3);
        canvas.ShapeLine(outline, 26, Hex("2B7A58", 110), blur: 7);
        canvas.Shape(outline, Stones[1].Mix(Moss, 0.4f), Moss);
        // Rows start left of the outline and run past its right side; the clip trims them to the
        // shape.
        using (canvas.Inside(outline))
        {
            float height;
            for (var y = outline.Bounds.Top; y < outline.Bounds.Bottom; y += height)
            {
                height = SizeAt(y);
                // A start up to 29 further left keeps the joints of neighbouring rows from lining
                // up.
                for (var x = outline.Bounds.Left - random.Next(30); x < outline.Bounds.Right;)
                {
                    var width = height * (1.2f + 1.2f * random.NextSingle());
                    using (canvas.At(x + width / 2, y + height * random.Next(40, 60) / 100, random.Next(-4, 5)))
                        Stone(canvas, Around(0, 0, width - 1 - height * 0.1f, height * 0.86f), random);
                    x += width;
                }
            }
        }

        // A shade over the finished stones. It needs to come after them and before the pebbles,
        // which hide the cut edge and stay unshaded.
        canvas.Shape(outline, Sunlight.Plum.Clear(), Sunlight.Plum.WithAlpha(20), Sunlight.Plum.WithAlpha(95));
        canvas.Pebbles(outline, SizeAt);

        // 13 at the far end and above it, then growing downwards: 500 below farEnd gives 13 + 17 =
        // 30.
        float SizeAt(float y) => 13 + MathF.Max(0, y - farEnd) * 0.034f;
    }

    /// <summary>A row of round stones with some grass along an outline; their size depends on their height in the picture.</summary>
    public static void Pebbles(this SKCanvas canvas, SKPath outline, Func<float, float> sizeAt)
    {
        var random = new Random(5);
        using var edge = new SKPathMeasure(outline);
        // The loop moves on by the size of each stone, so sizeAt must return more than zero or it
        // never ends.
        for (var way = 0f; way < edge.Length;)
        {
            edge.GetPosition(way, out var spot);
            var size = sizeAt(spot.Y) * (0.7f + 0.35f * random.NextSingle());
            canvas.Oval(spot.X + 2, spot.Y + size * 0.22f, size * 0.6f, size * 0.4f, Sunlight.Plum.WithAlpha(90));
            Stone(canvas, Around(spot.X, spot.Y, size * 1.15f, size * 0.85f), random);
            if (random.Next(4) == 0) canvas.GrassTuft(spot.X, spot.Y + size * 0.6f, size * 1.2f, Grass, random);
            // The step of 1.1 is a little less than the stone's width of 1.15, so neighbours
            // touch.
            way += size * 1.1f;
        }
    }

    /// <summary>A dry wall that holds a terrace; its top follows the ridge.</summary>
    public static void DryWall(this SKCanvas canvas, float left, float right, Ridge top, float height, SKColor grass)
    {
        var random = new Random((int)left);
        var course = height / 3;
        // Row 2 is the lowest. Going upwards lets each course overlap the one below, and the lower
        // ones get more shade: 0.26, 0.13, then 0.
        for (var row = 2; row >= 0; row--)
        {
            // Only the middle row starts one course further left, which breaks up the joints.
            for (var x = left - row % 2 * course; x < right;)
            {
                var width = course * (1.3f + 1.2f * random.NextSingle());
                var y = top.At(x + width / 2) + row * course;
                canvas.Box(new(x - 2, y - 2, x + width + 2, y + course + 3), course * 0.4f, Joint.Mix(Sunlight.Plum, 0.25f));
                Stone(canvas, new(x, y, x + width - 2, y + course - 1), random, shade: row * 0.13f);
                x += width;
            }
        }
        for (var x = left; x < right; x += 13) canvas.GrassTuft(x, top.At(x) + 7, 20, grass, random);
    }

    /// <summary>A post of five courses with a ball on its cap.</summary>
    public static void GatePost(this SKCanvas canvas, float x, float y, float height)
    {
        canvas.GroundShadow(x, y, height * 0.34f);
        var random = new Random((int)x);
        canvas.Sunlit(Around(x, y - height / 2, height * 0.6f, height * 1.2f), isAsleep: false, () =>
        {
            var course = height * 0.15f;
            for (var i = 0; i < 5; i++)
            {
                // The joint swaps sides from course to course: for a height of 100 it lies at
                // -6.5, then 6.5, between edges at -19 and 19.
                var (top, half, split) = (y - course * (i + 1), height * 0.19f, (i % 2 - 0.5f) * height * 0.13f);
                canvas.Box(new(x - half, top, x + half, top + course + 2), 8, Joint.Mix(Sunlight.Plum, 0.25f));
                Stone(canvas, new(x - half, top, x + split - 2, top + course - 3), random);
                Stone(canvas, new(x + split + 2, top, x + half, top + course - 3), random);
            }
            // Five courses reach 0.75 of the height, and the cap starts at 0.74, so it rests on
            // them without a gap.
            canvas.Box(Around(x, y - height * 0.78f, height * 0.5f, height * 0.08f), 9, Stones[0].Lighter(0.4f), Stones[2]);
            canvas.Disc(x, y - height * 0.91f, height * 0.11f, Stones[0].Lighter(0.5f), Stones[2], Joint);
        });
    }

    static void Stone(SKCanvas canvas, SKRect box, Random random, float shade = 0)
    {
        var stone = Stones[random.Next(Stones.Length)].Mix(Sunlight.Plum, shade);
        canvas.Box(box, box.Height * 0.42f, stone.Lighter(0.35f), stone, stone.Mix(Joint, 0.35f));
    }
}
