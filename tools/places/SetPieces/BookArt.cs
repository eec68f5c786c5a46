/*
 * Draws books that stand, lie or fly, and the case that holds them. BookRow and BookPile choose
 * sizes by chance and leave the painting of each book to Spine; FlyingBook paints its own.
 * Bookcase builds the wood and hands each compartment to the caller's action, which can call
 * BookRow with the rectangle it gets. The caller's Random decides a row, whereas a pile takes its
 * seed from its place and stays the same there.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Books in rows and piles, and the cases they stand in.</summary>
static class BookArt
{
    /// <summary>Books side by side. The binding depends on how far to the right on the shelf a book stands, from 0 to 1.</summary>
    public static void BookRow(this SKCanvas canvas, SKRect shelf, Func<float, SKColor> binding, Random chance)
    {
        var x = shelf.Left;
        // A rest of 9 or less stays empty instead of holding a sliver of a book. The shelf must
        // have a height, because the widths come from it and x would not advance without one.
        while (x < shelf.Right - 9)
        {
            // On a shelf 100 high a book takes 20 to 36; the last one is cut to what is left, so
            // it doesn't stick out.
            var width = MathF.Min(shelf.Height * (0.2f + 0.16f * chance.NextSingle()), shelf.Right - x);
            var height = shelf.Height * (0.74f + 0.22f * chance.NextSingle());
            SKRect book = new(x, shelf.Bottom - height, x + width - 1, shelf.Bottom);
            canvas.Spine(book, binding((x - shelf.Left) / shelf.Width), chance.Next(3));
            x += width;
        }
    }

    /// <summary>Lying books, the lowest first; (x, y) is the middle of the pile's foot.</summary>
    public static void BookPile(this SKCanvas canvas, float x, float y, float width, SKColor[] bindings)
    {
        var chance = new Random((int)(x + y));
        canvas.Oval(x + width * 0.06f, y, width * 0.56f, width * 0.08f, Shadow.WithAlpha(140), blur: width * 0.04f);
        foreach (var (i, color) in bindings.Index())
        {
            float thick = width * (0.17f + 0.07f * chance.NextSingle()), length = width * (0.86f + 0.14f * chance.NextSingle());
            // The book is drawn standing and turned by 88 to 92 degrees to lie down. Its middle is
            // half its thickness above y, which is the top of the pile so far.
            using var place = canvas.At(x + width * 0.1f * (chance.NextSingle() - 0.5f), y - thick / 2, 90 + chance.Next(-2, 3));
            canvas.Spine(Around(0, 0, thick, length), color, i % 3);
            y -= thick;
        }
    }

    /// <summary>A case with open compartments; each is filled by the action, which gets its place, its row and its column.</summary>
    public static void Bookcase(this SKCanvas canvas, SKRect box, int rows, int columns, SKColor wood, Action<SKRect, int, int> fill)
    {
        const float post = 15, board = 9;
        float cornice = box.Height * 0.05f, plinth = box.Height * 0.06f;
        SKRect inside = new(box.Left + post, box.Top + cornice, box.Right - post, box.Bottom - plinth);
        canvas.Box(box, 8, wood.Lighter(0.12f), wood.Mix(Shadow, 0.25f));
        // One post is added because there is one fewer between the compartments than there are
        // columns. A box 300 wide has 270 inside; three columns give steps of 95, so holes of 80
        // with two posts of 15 fill it exactly.
        float width = (inside.Width + post) / columns, height = inside.Height / rows;
        for (var row = 0; row < rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var hole = SKRect.Create(inside.Left + column * width, inside.Top + row * height, width - post, height - board);
                canvas.Box(hole, 5, wood.Mix(Shadow, 0.82f), wood.Mix(Shadow, 0.55f));
                // The contents come after the dark back but before the shadow and the board, so
                // that they seem to stand inside.
                fill(hole, row, column);
                canvas.Box(new(hole.Left, hole.Top, hole.Right, hole.Top + 14), 4, Shadow.WithAlpha(130), Shadow.Clear());
                canvas.Box(new(hole.Left - 3, hole.Bottom, hole.Right + 3, hole.Bottom + board), 3, wood.Lighter(0.42f), wood);
            }
        }
        // The same step as the compartments, from 5 inside the left post, puts a line of light on
        // each post.
        for (var edge = box.Left + 5; edge < box.Right; edge += width)
            canvas.Straight(edge, inside.Top + 4, edge, inside.Bottom, 3, wood.Lighter(0.45f).WithAlpha(150));
        canvas.Moulding(new(box.Left - 8, box.Top - 4, box.Right + 8, box.Top + cornice), wood);
        canvas.Moulding(new(box.Left - 6, box.Bottom - plinth, box.Right + 6, box.Bottom), wood);
    }

    /// <summary>
    /// Ornament 0 gives two gold bands, 1 a band and a label, and other numbers a single band.
    /// </summary>
    public static void Spine(this SKCanvas canvas, SKRect book, SKColor color, int ornament)
    {
        float width = book.Width, height = book.Height, side = width * 0.2f;
        canvas.Box(book, 4, color.Lighter(0.22f), color, color.Mix(Shadow, 0.28f));
        canvas.Box(SKRect.Create(book.Left + 2, book.Top + 3, side, height - 5), 2, White.WithAlpha(90), White.WithAlpha(20));
        canvas.Box(SKRect.Create(book.Right - side, book.Top + 2, side, height - 2), 2, Shadow.WithAlpha(60));
        // Thin spines have no room for gold or a label.
        if (width < 11) return;
        foreach (var share in ornament == 0 ? (float[])[0.16f, 0.84f] : [0.2f])
            canvas.Box(Around(book.MidX, book.Top + height * share, width - 2, height * 0.05f), 1, GoldThread.WithAlpha(210));
        if (ornament == 1) canvas.Box(Around(book.MidX, book.Top + height * 0.45f, width * 0.56f, height * 0.24f), 2, Hex("FFF0D0"));
    }

    /// <summary>An open book that flaps like a gull; (x, y) is its middle.</summary>
    public static void FlyingBook(this SKCanvas canvas, float x, float y, float size, float turn, SKColor binding)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        canvas.Glow(0, 0, 78, Hex("FFE9A0", 150));
        using var wings = Svg("M0 6Q-20-32-54-22L-48 16Q-20 4 0 34Q20 4 48 16L54-22Q20-32 0 6Z");
        // The cover has the shape of the pages, but it is rounded, lies 7 lower and comes first,
        // so it shows as a rim below them.
        using (canvas.At(0, 7)) canvas.RoundedShape(wings, 9, binding.Lighter(0.2f), binding, binding.Mix(Shadow, 0.3f));
        canvas.Shape(wings, White, Hex("FFF4DC"), Hex("EBC9A0"));
        using var lines = Svg("M-44-12Q-20-18-6 6M-42-3Q-20-8-6 15M44-12Q20-18 6 6M42-3Q20-8 6 15M0 8V32");
        canvas.ShapeLine(lines, 2.4f, Bronze.WithAlpha(120));
    }
}
