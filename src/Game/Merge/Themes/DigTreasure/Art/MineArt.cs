/*
 * Paints what surrounds the mine's board: the scene behind it, its banner, the timber frame, the
 * backing of the rows, the book and the stage chest. Register hands the painters to Pictures and
 * PropArt under names taken from the look, with the sizes they need. GroundAt later turns a board
 * row into one of those names, so both go through GroundKey. The painters share Plank, Lantern,
 * Wall, Rails and Cluster, and their random detail comes from fixed seeds, so a picture painted
 * again comes out the same.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Fossil Mine as a place: a timbered shaft between lamps, from the earth through clay down to violet rock.</summary>
static class MineArt
{
    /// <summary>
    /// Side of one board square. MergeActivity_DigTreasure passes the same constant to its look, so
    /// squares, ground and frame change size together.
    /// </summary>
    public const float Cell = 150;

    public static readonly Skin ChestDye = Skin.Violet;

    /// <summary>So many rows of ground differ, before they come again.</summary>
    const int GroundKinds = 4;

    /// <summary>
    /// Thickness of the frame's timber. Register widens the cloth by it on both sides, and Frame
    /// grows the squares by it to find the outer edge.
    /// </summary>
    const float Beam = 46;

    /// <summary>
    /// Timber runs from light to dark: Plank fills its face with 0 and 1 and takes 2 for outline
    /// and dark grain, so the order matters.
    /// </summary>
    static readonly SKColor[] Timber = Colors("D69A55 A8662E 4A2410"), Brass = Colors("FFEE9A E09A26");
    static readonly SKColor[] Amethyst = Colors("F3DDFF BB82FF 7440D8 34186E");

    public static void Register(MergeLook look)
    {
        var squares = Around(0, 0, MineDepth.Cols * Cell, MineDepth.Rows * Cell);
        PropArt.AddPlace(look, Cave, Banner);
        Pictures.Add(look.Cloth, squares.Width + 2 * Beam, squares.Height + 2 * Beam, canvas => Frame(canvas, squares), margin: 50);
        Pictures.Add(look.Emblem, 160, 160, MineThings.Skull, margin: 20);
        PropArt.Add(look, "Book", Book);
        PropArt.Add(look, "StageChest", canvas => canvas.Chest(0, 0, 170, ChestDye));
        // One picture for each pair of stratum and kind, so three strata with four kinds make
        // twelve. A kind that GroundAt can return but this loop leaves out would have no picture.
        foreach (var stratum in Stratum.All)
        foreach (var kind in Enumerable.Range(0, GroundKinds))
            Pictures.Add(GroundKey(look, stratum, kind), squares.Width, Cell, canvas => Ground(canvas, stratum, kind), margin: 2);
    }

    /// <summary>The wall behind one row of the mine.</summary>
    public static string GroundAt(MergeLook look, int row) => GroundKey(look, Stratum.At(row), Math.Abs(row) % GroundKinds);

    static string GroundKey(MergeLook look, Stratum stratum, int kind) => look.Picture($"Ground_{stratum.Name}_{kind}");

    /// <summary>
    /// One row of squares, centred on zero. The kind shifts the two light colours by one square, so
    /// neighbouring rows form a chequerboard; GroundKinds must stay even, or the pattern would
    /// break where kind 3 gives way to kind 0.
    /// </summary>
    static void Ground(SKCanvas canvas, Stratum stratum, int kind)
    {
        var row = Around(0, 0, MineDepth.Cols * Cell, Cell);
        // The dark base reaches 2 beyond the row, which is the margin given in Register, and shows
        // as a joint 4 wide between squares that are each inset by 2.
        canvas.Box(row.Inset(-2), 0, stratum.Ground[2]);
        for (var col = 0; col < MineDepth.Cols; col++)
        {
            var square = SKRect.Create(row.Left + col * Cell, row.Top, Cell, Cell);
            var color = stratum.Ground[(col + kind) % 2];
            canvas.Box(square.Inset(2), 20, color.Mix(stratum.Ground[2], 0.22f), color, color);
            // Kind and column together give each square of a stratum its own seed: with four kinds
            // they run from 0 to 4 * Cols - 1 without a repeat.
            ClodArt.Speckle(canvas, square.Inset(18), stratum.Ground[2].WithAlpha(60), count: 5, seed: kind * MineDepth.Cols + col);
        }
    }

    /// <summary>Two posts and two beams; the squares show through between them.</summary>
    static void Frame(SKCanvas canvas, SKRect squares)
    {
        var outer = squares.Inset(-Beam);
        foreach (var x in (float[])[outer.Left, squares.Right]) Plank(canvas, SKRect.Create(x, outer.Top, Beam, outer.Height));
        // The beams come after the posts and cover their ends. They stick out 26 at either side
        // and 10 above or below the posts.
        foreach (var y in (float[])[outer.Top - 10, squares.Bottom])
            Plank(canvas, SKRect.Create(outer.Left - 26, y, outer.Width + 52, Beam + 10));
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
        {
            // The centre of the joint between post and beam. A beam is Beam + 10 = 56 thick and
            // ends 10 outside the outer edge, so its middle lies 18 inside that edge, which is
            // Beam / 2 - 5.
            var corner = new SKPoint(x * (outer.Right - Beam / 2), y * (outer.Bottom - Beam / 2 + 5));
            canvas.Box(Around(corner.X, corner.Y + 2, 70, 72), 16, Timber[2]);
            canvas.Box(Around(corner.X, corner.Y, 62, 62), 13, Brass);
            canvas.Disc(corner.X, corner.Y, 12, Colors("9A5A10 FFE9A0"));
        }

        foreach (var side in (int[])[-1, 1])
        foreach (var y in (int[])[-330, 190])
            Lantern(canvas, side * (outer.Right + 6), y + side * 60, 0.72f);
    }

    /// <summary>
    /// A board whose grain follows its longer side. The seed is its left edge, so posts at
    /// different places differ, while the frame's two beams, equal in left edge and size, get the
    /// same grain.
    /// </summary>
    static void Plank(SKCanvas canvas, SKRect box)
    {
        canvas.BoxShadow(box, 12, 6, 6, 130);
        canvas.Box(box, 12, Timber[2]);
        canvas.Box(box.Inset(4), 9, Timber[0], Timber[1]);
        var (random, isUpright) = (new Random((int)box.Left), box.Height > box.Width);
        var grain = box.Inset(13);
        // Strokes start inside the grain area but run on for up to 129, so the clip has to cut
        // them off before the plank's rim.
        using var clip = canvas.Inside(box.Inset(8));
        for (var i = 0; i < 22; i++)
        {
            var (x, y) = (grain.Left + random.NextSingle() * grain.Width, grain.Top + random.NextSingle() * grain.Height);
            var length = random.Next(40, 130);
            canvas.Straight(
                x, y, isUpright ? x : x + length, isUpright ? y + length : y, 2.5f,
                i % 3 == 0 ? White.WithAlpha(50) : Timber[2].WithAlpha(70));
        }
    }

    static void Lantern(SKCanvas canvas, float x, float y, float scale)
    {
        using var place = canvas.At(x, y, scale: scale);
        canvas.Glow(0, 0, 66, Hex("FFE27A", 220), Hex("FFC24A", 90), Hex("FFB030", 0));
        canvas.OvalLine(0, -58, 13, 15, 6, Timber[2]);
        canvas.Box(Around(0, 0, 60, 78), 24, Timber[2]);
        canvas.Box(Around(0, 0, 50, 70), 20, Colors("FFFBD0 FFC83E"));
        canvas.Oval(0, 4, 11, 19, White, blur: 3);
        foreach (var cap in (int[])[-38, 38])
        {
            canvas.Box(Around(0, cap, 62, 22), 10, Timber[2]);
            canvas.Box(Around(0, cap, 54, 14), 7, Brass);
        }
    }

    static void Cave(SKCanvas canvas)
    {
        Wall(canvas, new(0, SceneFrame.Top, 1080, SceneFrame.Bottom), bands: 13);
        foreach (var (name, x, y, turn) in new[] { ("spiral-shell", 6, 440, 20), ("bone", 1066, 560, 50), ("fish", 10, 900, -60) })
            canvas.Imprint(name, x, y, 110, turn, Hex("7A4622"));
        foreach (var (x, y) in new[] { (30, 620), (1050, 700), (30, 1150), (1050, 1260), (540, 60), (540, 1790) })
            canvas.Glow(x, y, 330, Hex("FFC860", 110), Hex("FFC860", 0));
        // Rails and crystals follow the glows, so the light doesn't wash over them, and the
        // crystals at the bottom stand in front of the rails.
        Rails(canvas, 0, 1080, 1890);
        foreach (var (x, y, height) in new[]
        {
            (14, 1900, 250), (1068, 1900, 270), (290, 1880, 110), (800, 1880, 130), (20, 1480, 120), (1060, 1520, 120),
        })
            Cluster(canvas, x, y, height);
    }

    /// <summary>Layer upon layer, from brown to violet, with stones in them.</summary>
    static void Wall(SKCanvas canvas, SKRect area, int bands)
    {
        var (colors, random) = (Colors("8A5228 6A3A1C 8C3A26 642640 46247A 2A1656"), new Random(5));
        for (var i = 0; i < bands; i++)
        {
            // Maps the bands onto the six colours. The last band gets 4.999 rather than 5, so that
            // index + 1 stays within the array; with 13 bands, band 6 gets about 2.5, halfway
            // between colours 2 and 3. At least two bands are needed, because of the divisor.
            var depth = i * (colors.Length - 1.001f) / (bands - 1);
            var color = colors[(int)depth].Mix(colors[(int)depth + 1], depth % 1);
            // Starting 0.3 of a band too high makes up for the ragged edge, which drops by up to
            // 0.28, so no gap shows at the top. Each band is two heights deep, and the next one is
            // painted over its lower part.
            var (top, height) = (area.Top + (i - 0.3f) * area.Height / bands, area.Height / bands);
            using var band = Polygon(
            [
                .. Enumerable.Range(0, 10)
                    .Select(k => new SKPoint(area.Left + k * area.Width / 9, top + random.NextSingle() * height * 0.28f)),
                new(area.Right, top + 2 * height), new(area.Left, top + 2 * height),
            ]);
            canvas.ShapeLine(band, 12, color.Lighter(0.14f));
            canvas.Shape(band, color, color.Darker(0.4f));
            for (var k = 0; k < 12; k++)
            {
                var stone = Around(
                    area.Left + random.NextSingle() * area.Width,
                    top + height * (0.45f + random.NextSingle() * 0.5f),
                    random.Next(22, 62),
                    random.Next(16, 30));
                canvas.Box(stone.Moved(0, 4), 14, color.Darker(0.4f));
                canvas.Box(stone, 14, color.Lighter(0.2f), color);
            }
        }
    }

    static void Rails(SKCanvas canvas, float left, float right, float y)
    {
        // Sleepers first, so that the rail lies across their upper edge.
        for (var x = left + 30; x < right; x += 84) canvas.Box(Around(x, y + 14, 54, 22), 6, Timber[1], Timber[2]);
        canvas.Box(new(left, y - 6, right, y + 7), 0, Colors("DCE4F4 66729A"));
    }

    static void Cluster(SKCanvas canvas, float x, float y, float height)
    {
        canvas.Glow(x, y - height / 2, height, Hex("C79BFF", 120), Hex("C79BFF", 0));
        // The side crystals come first and the tallest last, in front. Their feet move apart with
        // the lean: at height 130 the one turned by 30 stands 15 to the right.
        foreach (var (share, turn) in new[] { (0.66f, -36), (0.76f, 30), (1, -3) })
            canvas.Crystal(Amethyst, x + turn * height / 260, y, height * share, turn);
    }

    static void Banner(SKCanvas canvas)
    {
        Wall(canvas, Around(0, 0, 800, 380), bands: 5);
        canvas.Imprint("spiral-shell", -250, -50, 84, 20, Hex("8C4A26"));
        canvas.Imprint("bone", 230, 10, 80, 10, Hex("7A3A40"));
        Rails(canvas, -400, 400, 164);
        canvas.Cart(-244, 90, 0.95f);
        Cluster(canvas, 268, 166, 130);
        // The timber comes after wall, rails and crystals to frame them, and the beam after the
        // posts to cover their tops.
        foreach (var x in (int[])[-392, 346]) Plank(canvas, SKRect.Create(x, -190, Beam, 400));
        Plank(canvas, new(-410, -194, 410, -140));
        Lantern(canvas, 270, -86, 0.8f);
    }

    static void Book(SKCanvas canvas)
    {
        canvas.Piece("orange-book", 0, 0, 190);
        canvas.Imprint("spiral-shell", 6, -8, 86, 0, Hex("FFE0A0"));
    }
}
