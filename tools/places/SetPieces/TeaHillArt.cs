/*
 * Draws a tea plantation: hedges, blossoms, mist and far mountains. TeaHill holds the geometry,
 * and both TeaRows and TeaFlowers ask it for the height and size of a row, so the flowers follow
 * the hedges when the hill changes. Rows are painted from the summit towards the player, each over
 * the foot of the one behind. TeaFlowers belongs after TeaRows, which would otherwise paint over
 * the blossoms. Seeds come from the row or the hill, so the leaves stay put from one drawing to
 * the next.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A hill of clipped tea: its rows bend round the summit at (X, Top), and grow from Row units towards the player.</summary>
record TeaHill(float X, float Top, float Bend, float Row, int Rows, SKColor Leaf)
{
    const float Growth = 1.1f, Pitch = 1.85f;

    public float SizeOf(int row) => Row * MathF.Pow(Growth, row);

    /// <summary>
    /// The height of a row's line, with y growing downwards. The fraction sums up the sizes of all
    /// rows before it: with Row 20, row 2 lies 1.85 * (20 + 22) = 77.7 below Top. Bend is the drop
    /// 100 units beside the summit and grows with the square of the distance; it fades by 2% a row,
    /// so it would be gone at row 50 and turn upwards after that.
    /// </summary>
    public float At(float x, int row) =>
        Top + Pitch * Row * (MathF.Pow(Growth, row) - 1) / (Growth - 1) + Bend * MathF.Pow((x - X) / 100, 2) * (1 - 0.02f * row);
}

static class TeaHillArt
{
    static readonly SKColor Sun = Hex("F4FFA6"), Shade = Hex("14505E"), Milk = Hex("F6FFEE");

    public static void TeaRows(this SKCanvas canvas, TeaHill hill)
    {
        var soil = hill.Leaf.Mix(Shade, 0.55f);
        // Runs from -2 to 29, so from x = -80 to 1160. The lower corners of the polygon use the
        // same two values; change them together, or the sides of the ground will slant.
        var summit = Enumerable.Range(-2, 32).Select(i => new SKPoint(i * 40, hill.At(i * 40, 0)));
        using var ground = Polygon([new(-80, SceneFrame.Bottom + 60), .. summit, new(1160, SceneFrame.Bottom + 60)]);
        canvas.Shape(ground, soil);
        for (var row = 0; row < hill.Rows; row++) Hedge(canvas, hill, row);
    }

    /// <summary>A dark coat of leaves, one in the day, one in the sun, and this year's tips.</summary>
    static void Hedge(SKCanvas canvas, TeaHill hill, int row)
    {
        // From here on each layer is lighter or sits higher than what it covers, so the order
        // matters. The dark coat reaches about 0.86 of a size below the row's line and the lighter
        // one only 0.17, which leaves a dark foot under each hedge.
        Coat(canvas, hill, row, 0.9f, up: 0, hill.Leaf.Mix(Shade, 0.3f));
        Sprigs(canvas, hill, row, 0.1f, hill.Leaf.Mix(Shade, 0.12f));
        Coat(canvas, hill, row, 0.62f, up: 0.42f, hill.Leaf.Mix(Sun, 0.12f));
        Sprigs(canvas, hill, row, 0.28f, hill.Leaf.Mix(Shade, 0.06f));
        Sprigs(canvas, hill, row, 0.6f, hill.Leaf.Mix(Sun, 0.27f));
        Sprigs(canvas, hill, row, 0.85f, hill.Leaf.Mix(Sun, 0.5f));
        Sprigs(canvas, hill, row, 1, hill.Leaf.Mix(Sun, 0.76f));
    }

    static void Coat(SKCanvas canvas, TeaHill hill, int row, float share, float up, SKColor color)
    {
        var size = hill.SizeOf(row);
        // Both coats of a row get the same seed and thus the same widths, so the lighter clumps
        // sit right above the dark ones.
        var chance = new Random(row);
        using var builder = new SKPathBuilder();
        for (var x = -size; x < 1080 + size; x += size * 0.6f)
            builder.AddOval(Around(x, hill.At(x, row) - size * up, size * share * chance.Between(2, 2.5f), size * share * 1.9f));
        using var leaves = builder.Detach();
        canvas.Shape(leaves, color);
    }

    /// <summary>Pointed leaves that grow upwards, around a height in the hedge.</summary>
    static void Sprigs(SKCanvas canvas, TeaHill hill, int row, float up, SKColor color)
    {
        var size = hill.SizeOf(row);
        // The height is part of the seed; without it, all layers of a row would repeat the same
        // leaves, merely shifted upwards.
        var chance = new Random(row + (int)(up * 100));
        using var builder = new SKPathBuilder();
        for (var x = -size; x < 1080 + size; x += size * 0.28f)
        {
            float y = hill.At(x, row) - size * (up + chance.Between(-0.16f, 0.16f));
            // Degrees, with -90 straight up: a leaf may lean up to 70 to either side but does not
            // point down.
            float length = size * chance.Between(0.45f, 0.7f), turn = chance.Next(-160, -20);
            SKPoint tip = OnCircle(x, y, length, turn);
            // Control points on both sides of the tip's direction make a leaf about 0.35 of its
            // length broad in the middle.
            SKPoint left = OnCircle(x, y, length * 0.62f, turn - 34), right = OnCircle(x, y, length * 0.62f, turn + 34);
            builder.MoveTo(x, y);
            builder.QuadTo(left.X, left.Y, tip.X, tip.Y);
            builder.QuadTo(right.X, right.Y, x, y);
        }
        using var leaves = builder.Detach();
        canvas.Shape(leaves, color);
    }

    /// <summary>Tea blooms white, with gold in the middle, where nobody has picked it, down to the foot of the hill: in tufts, half in the leaves.</summary>
    public static void TeaFlowers(this SKCanvas canvas, TeaHill hill, float foot)
    {
        var chance = new Random((int)hill.X);
        for (var row = 0; row < hill.Rows; row++)
        {
            var (size, radius) = (hill.SizeOf(row), 3 + hill.SizeOf(row) * 0.17f);
            // Random numbers are drawn in the loop's header alone, before the test against foot.
            // Moving foot therefore adds or removes tufts without shifting the others.
            for (var x = size * chance.Between(0, 6); x < 1080; x += size * chance.Between(2.4f, 7))
                if (hill.At(x, row) < foot)
                    foreach (var (aside, down, share) in ((float, float, float)[])[(-1.5f, 0.5f, 0.7f), (1.3f, 0.7f, 0.8f), (0, 0, 1)])
                    {
                        var (flowerX, flowerY) = (x + aside * radius, hill.At(x, row) - size * 0.66f + down * radius);
                        canvas.Oval(flowerX + 2, flowerY + radius * 0.5f, radius * share, radius * share * 0.8f, Shade.WithAlpha(120), blur: 2);
                        canvas.Blossom(flowerX, flowerY, radius * share, Milk);
                    }
        }
    }

    /// <summary>A bank of mist around (x, y).</summary>
    public static void MorningMist(this SKCanvas canvas, float x, float y, float half, float height, byte alpha)
    {
        using var place = canvas.At(x, y);
        // Squashes the round glow into an oval, half wide and height high to each side of its
        // middle; half must not be 0.
        canvas.Scale(1, height / half);
        canvas.Glow(0, 0, half, Milk.WithAlpha(alpha), Milk.WithAlpha((byte)(alpha * 0.72f)), Milk.WithAlpha((byte)(alpha * 0.25f)), Milk.Clear());
    }

    /// <summary>A mountain whose foot is lost in mist, with pines on its ledges; (x, y) is its summit.</summary>
    public static void MistPeak(this SKCanvas canvas, float x, float y, float width, float height, SKColor color)
    {
        using (canvas.At(x, y))
        {
            canvas.Scale(width / 100, height / 100);
            using var peak = Svg("M-78 100Q-52 80-48 54Q-46 42-37 36Q-34 10-20 3Q-4-5 9 4Q21 11 23 29Q35 35 36 54Q40 80 78 100Z");
            using var lit = Svg("M-78 100Q-52 80-48 54Q-46 42-37 36Q-34 10-20 3Q-10-2-3 0Q-16 14-14 34Q-28 48-26 66Q-34 84-40 100Z");
            canvas.Shape(peak, color, color.WithAlpha(200), Milk.Clear());
            canvas.Shape(lit, Milk.WithAlpha(70), Milk.WithAlpha(40), Milk.Clear());
        }
        // Shares of width and height that match the ledges in the path above, such as (-37, 36)
        // and (23, 29); if the outline changes, these must follow. The trees are drawn outside the
        // scaled block, so a broad mountain does not stretch them.
        foreach (var (aside, down) in ((float, float)[])[(-0.34f, 0.35f), (-0.12f, 0.02f), (0.06f, 0.03f), (0.25f, 0.3f)])
            TableTree(canvas, x + aside * width, y + down * height, 18 + width * 0.1f, color.Mix(Shade, 0.12f));
    }

    /// <summary>Somebody tall has trimmed its top.</summary>
    static void TableTree(SKCanvas canvas, float x, float foot, float height, SKColor color)
    {
        using var place = canvas.At(x, foot, scale: height / 100);
        canvas.Straight(0, 12, 4, -76, 8, color);
        foreach (var (side, up, half) in ((int, int, int)[])[(-20, -40, 24), (26, -58, 24), (2, -88, 40)])
        {
            // Quarters are exact in a float, so the loop does reach 1 and sets nine discs. On the
            // broadest tier they are 10 apart with a radius of 12, so they merge into one crown.
            for (var tuft = -1f; tuft <= 1; tuft += 0.25f)
                canvas.Disc(side + tuft * half, up - 6 * (1 - tuft * tuft), 12, color.Mix(Sun, 0.3f), color);
        }
    }
}
