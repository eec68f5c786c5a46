/*
 * Paints every state of the diggable clods, the hard rock and the mark for a cell that can be dug.
 * Register makes one picture for each stratum, number of digs and digs already done, and the name
 * it builds is the key to that picture. A clod's outline follows its full number of digs, while
 * its pebbles, cracks and bar follow the progress. The small helpers are shared by clod and rock.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Clods are round and colourful, and their pebbles tell the digs. The rock that can't be dug is square and grey.</summary>
static class ClodArt
{
    /// <summary>
    /// Lumps and Pebbles need an entry for each number up to this one, and Cracks one fewer, as no
    /// clod is drawn with all its digs done. Raise them together.
    /// </summary>
    const int MostDigs = 3;

    static readonly string[] Lumps =
    [
        "M-66 40C-82 6-60-44-22-54C8-68 52-54 66-18C82 16 70 56 36 64C0 72-50 72-66 40Z",
        "M-74 46C-88 10-78-42-44-58C-16-78 34-74 60-52C86-28 86 28 70 54C44 78-52 80-74 46Z",
        "M-82 52C-90 10-88-46-62-68C-26-86 36-86 66-66C90-40 90 24 80 58C50 84-56 86-82 52Z",
    ];

    static readonly (int X, int Y)[][] Pebbles = [[(0, 2)], [(-27, -8), (27, 10)], [(0, -30), (-34, 18), (34, 18)]];

    static readonly string[] Cracks = ["M14-76L2-48L20-30L6-6M2-48L-26-44", "M-84-4L-52 2L-40-14M-52 2L-50 34M82-20L54-14L44-36"];

    public static void Register(MergeLook look)
    {
        // Six pictures for each stratum: 1 + 2 + 3. With three digs the names end in _3, _3_Dug1
        // and _3_Dug2; an untouched clod has no Dug part.
        foreach (var stratum in Stratum.All)
        foreach (var digs in Enumerable.Range(1, MostDigs))
        foreach (var dug in Enumerable.Range(0, digs))
            PropArt.Add(look, $"Clod_{stratum.Name}_{digs}{(dug == 0 ? "" : $"_Dug{dug}")}", canvas => Clod(canvas, stratum, digs, dug));
        PropArt.Add(look, "Clod", HardRock);
        PropArt.Add(look, "Diggable", Mark);
    }

    static void Clod(SKCanvas canvas, Stratum stratum, int digs, int dug)
    {
        var (lit, middle, shade) = (stratum.Clod[0], stratum.Clod[1], stratum.Clod[2]);
        using var lump = Svg(Lumps[digs - 1]);
        canvas.Oval(0, 72, 72, 13, shade.WithAlpha(110), blur: 5);
        canvas.ShapeLine(lump, 9, shade);
        canvas.Shape(lump, middle, middle.Mix(shade, 0.55f));
        using (canvas.Inside(lump))
        {
            // The lighter copy is shifted up and to the left inside the clip, which leaves the
            // darker shape showing as a rim below.
            using (canvas.At(-3, -15)) canvas.Shape(lump, lit.Lighter(0.15f), lit, middle);
            canvas.Oval(-30, -46, 34, 13, White.WithAlpha(90), blur: 6);
            // The seed is digs and not dug, so the speckles stay in place while the clod is being
            // dug.
            Speckle(canvas, Around(0, 0, 150, 130), shade.WithAlpha(70), count: 14, seed: digs);
            foreach (var crack in Cracks.Take(dug)) Crack(canvas, crack, shade);
        }

        // The list at index n - 1 holds n pebbles: with 3 digs and 1 done, index 1 gives the two
        // that are left.
        foreach (var (x, y) in Pebbles[digs - dug - 1]) Pebble(canvas, x, y - 4, shade);
        if (dug > 0) Bar(canvas, digs, digs - dug);
    }

    public static void Speckle(SKCanvas canvas, SKRect area, SKColor color, int count, int seed)
    {
        // A fixed seed gives the same spots at each drawing. Size, x and y are drawn in that
        // order, and changing it would move them.
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var size = 2.5f + random.NextSingle() * 4;
            canvas.Oval(
                area.Left + random.NextSingle() * area.Width, area.Top + random.NextSingle() * area.Height, size * 1.4f, size, color);
        }
    }

    static void Pebble(SKCanvas canvas, float x, float y, SKColor shade)
    {
        canvas.Box(Around(x, y + 4, 46, 38), 19, shade.WithAlpha(190));
        canvas.Box(Around(x, y, 40, 32), 16, Colors("FFFDF2 F3DDB0 D2B078"));
        canvas.Oval(x - 6, y - 7, 8, 4, White);
    }

    static void Crack(SKCanvas canvas, string line, SKColor color)
    {
        using var crack = Svg(line);
        // A pale copy, 2 to the right and 3 down, lies under the crack and makes it look cut in.
        using (canvas.At(2, 3)) canvas.ShapeLine(crack, 5, White.WithAlpha(60));
        canvas.ShapeLine(crack, 5, color);
    }

    static void Bar(SKCanvas canvas, int digs, int left)
    {
        const float width = 120;
        canvas.Box(Around(0, 66, width + 8, 26), 13, Hex("2E170C"));
        // Each dig has a slot of width / digs, less 4 for the gap. With 3 digs and 2 left, green
        // cells 36 wide start at -58 and -18, and the third slot stays dark.
        for (var i = 0; i < left; i++)
            canvas.Box(SKRect.Create(-width / 2 + i * width / digs + 2, 58, width / digs - 4, 16), 8, Skin.Green.Top, Skin.Green.Bottom);
    }

    static void HardRock(SKCanvas canvas)
    {
        using var block = Svg("M-80-66L-64-80H56L80-60V62L62 80H-60L-80 58Z");
        using var face = Svg("M-66-56L-54-68H50L66-52V40L52 56H-52L-66 40Z");
        canvas.RoundedShape(block, 17, Hex("352C3C"));
        canvas.RoundedShape(block, 9, Colors("9A8F9E 6C6275 4A4155"));
        canvas.RoundedShape(face, 8, Colors("8E8496 71677C"));
        Speckle(canvas, Around(0, -6, 116, 104), Hex("4A4155", 90), count: 10, seed: 9);
        Crack(canvas, "M-66 6L-38 0L-24 20L-28 54M-38 0L-32-24M30-68L22-40L44-26L66-32", Hex("50475B"));
        canvas.Spark(34, 22, 10, Hex("FFE9A8"));
    }

    static void Mark(SKCanvas canvas)
    {
        var box = Around(0, 0, 168, 168);
        canvas.Box(box, 44, Hex("FFF3A0", 80));
        canvas.BoxLine(box, 44, 13, White);
        // The narrower line over the white one leaves 3 of white on either side.
        canvas.BoxLine(box, 44, 7, Skin.Yellow.Bottom);
        canvas.Piece("pick", 44, -44, 86);
    }
}
