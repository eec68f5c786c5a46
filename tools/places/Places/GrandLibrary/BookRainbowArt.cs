/*
 * Draws a bookcase bent into a bow, on a canvas that the caller has already moved to the middle of
 * that bow. BookRainbow paints from back to front: the shadow and the back, the curved shelves
 * through Books, the posts, and at last the frames and feet that cover their ends. Bow gives them
 * their common outline, half a circle on two straight legs.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A bookcase that was built like a rainbow: one walks below it.</summary>
static class BookRainbowArt
{
    public const float Half = 376, Opening = 150;

    const int Shelves = 5;
    /// <summary>
    /// Five shelves of 39 inside the outer post reach from 360 down to 165, so 15 are left before
    /// Opening.
    /// </summary>
    const float Shelf = 39, Post = 16;

    /// <summary>(0, 0) is the middle of its bow, and its feet stand that far below. The books are given by their shelf, counted from the outer one, and their place on it from 0 to 1.</summary>
    public static void BookRainbow(this SKCanvas canvas, float feet, SKColor wood, bool isEmpty, Func<int, float, SKColor> binding)
    {
        using var whole = Bow(Half, feet);
        using var opening = Bow(Opening, feet + 20);
        using (new SKAutoCanvasRestore(canvas))
        {
            // The frames wait until this clip is undone: they straddle its edge and would lose
            // half of their width.
            canvas.ClipPath(opening, SKClipOperation.Difference, antialias: true);
            using (canvas.At(10, 14)) canvas.ShapeLine(whole, 20, Shadow.WithAlpha(150), blur: 14);
            canvas.Shape(whole, wood.Mix(Shadow, 0.62f), wood.Mix(Shadow, 0.78f));
            for (var shelf = 0; shelf < Shelves; shelf++) Books(canvas, shelf, feet, isEmpty, binding);
            for (var turn = -72; turn <= 72; turn += 36)
                using (canvas.At(0, 0, turn)) canvas.Box(new(-7, -Half, 7, -Opening), 3, wood.Lighter(0.3f), wood, wood.Mix(Shadow, 0.3f));
            foreach (var side in (int[])[-1, 1])
                canvas.Moulding(new(side < 0 ? -Half : Opening, -6, side < 0 ? -Opening : Half, 8), wood);
        }
        foreach (var (radius, width) in ((float, float)[])[(Half, 24), (Opening, 20)])
        {
            using var frame = Bow(radius, feet, isOpen: true);
            canvas.ShapeLine(frame, width, wood.Mix(Shadow, 0.4f));
            using (canvas.At(-1.5f, -2)) canvas.ShapeLine(frame, width * 0.7f, wood);
            using (canvas.At(-2.5f, -4)) canvas.ShapeLine(frame, width * 0.22f, wood.Lighter(0.6f));
        }
        foreach (var side in (int[])[-1, 1])
            canvas.Moulding(new(side < 0 ? -Half - 18 : Opening - 16, feet - 26, side < 0 ? -Opening + 16 : Half + 18, feet + 6), wood);
    }

    static SKPath Bow(float radius, float feet, bool isOpen = false) =>
        Svg($"M{-radius} {feet}V0A{radius} {radius} 0 0 1 {radius} 0V{feet}{(isOpen ? "" : "Z")}");

    /// <summary>In its feet they lie on each other.</summary>
    static void Books(SKCanvas canvas, int number, float feet, bool isEmpty, Func<int, float, SKColor> binding)
    {
        // The seed hangs on the shelf alone, so each drawing repeats the same books and gaps.
        var chance = new Random(number + 3);
        float outer = Half - Post - number * Shelf, inner = outer - Shelf + 6, middle = (outer + inner) / 2, length = 2 * feet + MathF.PI * middle;
        const float some = 42;
        for (var way = some / 2; way < length; way += some)
        {
            // The way runs along the shelf's middle line from the left foot to the right one. On
            // shelf 0 with feet at 190 it is about 1459 long: at 21 the books are turned by -90
            // and moved 169 down, at the top both are 0.
            var turn = Math.Clamp((way - feet) / (length - 2 * feet), 0, 1) * 180 - 90;
            var down = way < feet ? feet - way : MathF.Max(0, way - (length - feet));
            using var place = canvas.At(0, down, turn);
            var share = way / length;
            if (!isEmpty || chance.Next(7) == 0) canvas.BookRow(new(-some / 2, -outer, some / 2 + 4, -inner), _ => binding(number, share), chance);
        }
        using var board = Bow(inner - 3, feet, isOpen: true);
        canvas.ShapeLine(board, 5, Hex("C88450"));
        canvas.ShapeLine(board, 2, Hex("FFD89A"));
    }
}
