/*
 * Paints the things as actions around the middle of their square: the plain ones are a single
 * piece, the later ones are put together. Gifts goes into Sledge and Sledge into Team, each inside
 * its own shifted and scaled placement. Painting order is depth, so a thing in front must come
 * later. The parlour borrows Gifts and Santa for its arch.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>The twelve things of Winter Feast, each in a square of 160, and its box.</summary>
static class FeastThings
{
    public static readonly Action<SKCanvas>[] Route =
    [
        canvas => canvas.Piece("cookie", 0, 0, 150),
        canvas => canvas.Piece("bell", 0, 0, 166),
        canvas => canvas.Piece("socks", 0, 0, 170, filter: PlaceArt.Dyed("FF4050")),
        canvas => canvas.Piece("drum", 0, 0, 166),
        canvas => canvas.Piece("teddy-bear", 0, -10, 156),
        canvas => canvas.Piece("carousel-horse", 0, -12, 162),
        canvas => canvas.Piece("locomotive", 0, -14, 156),
        canvas => canvas.Piece("wrapped-gift", 0, -8, 150),
        canvas => Gifts(canvas, 0, -4, 1),
        canvas => Sledge(canvas, 0, 0, 1),
        Team,
        Santa,
    ];

    public static void Gifts(SKCanvas canvas, float x, float y, float scale)
    {
        // The placement ends with the method, so a caller can go on painting in its own
        // coordinates.
        using var place = canvas.At(x, y, scale: scale);
        canvas.Piece("wrapped-gift", -36, 26, 90, filter: PlaceArt.Dyed("38C878", lift: 0.1f));
        canvas.Piece("wrapped-gift", 38, 28, 84, filter: PlaceArt.Dyed("58A8FF", lift: 0.1f));
        canvas.Piece("wrapped-gift", 0, -38, 84);
    }

    public static void Santa(SKCanvas canvas)
    {
        // Painted before the sleigh, whose body then covers the lower part of the figure.
        canvas.Piece("santa-claus", 4, -14, 124);
        Sleigh(canvas);
        canvas.Piece("glowing-star", -56, -58, 56);
    }

    public static void Present(SKCanvas canvas)
    {
        canvas.Parcel(Skin.Red with { Top = Hex("E0001E") });
        canvas.Outline("M-78-54Q-78-70-60-70H-30Q-22-48-36-46Q-46-34-56-46Q-74-34-78-54Z", White, Hex("DFF3FF"));
        canvas.Piece("evergreen-tree", 42, 32, 54);
    }

    static void Sleigh(SKCanvas canvas)
    {
        canvas.Curve("M-78 44C-84 66-66 70-50 70H70M-34 54V70M40 54V70", 7, Hex("E8A52A"));
        const string body = "M-72 8C-50 4-48 28-24 28H26C46 28 48-6 76-8C80 30 68 56 40 56H-34C-60 56-70 34-72 8Z";
        canvas.Outline(body, Colors("FF6B6B B81830"));
        // The same path as the filling, so the thread runs exactly along its edge.
        canvas.Curve(body, 4, GoldThread);
    }

    static void Sledge(SKCanvas canvas, float x, float y, float scale)
    {
        // Scales multiply: within Team the gifts come out at 0.68 × 0.74, about half their size.
        using var place = canvas.At(x, y - 8, scale: scale);
        Gifts(canvas, 2, -12, 0.74f);
        Sleigh(canvas);
    }

    static void Team(SKCanvas canvas)
    {
        Sledge(canvas, 34, 6, 0.68f);
        canvas.Piece("deer", -32, -8, 130);
    }
}
