/*
 * Draws two nailed boards that cross at different slopes, both placed by BoardedUp and painted by
 * Plank.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class BoardedUpArt
{
    /// <summary>Two boards nailed across something whose foot is at (x, y).</summary>
    public static void BoardedUp(this SKCanvas canvas, float x, float y, float width, float height)
    {
        // The height sets how long the boards are; the width just moves them sideways, in opposite
        // directions.
        Plank(canvas, x - width * 0.1f, y - height * 0.24f, height * 0.42f, 13);
        Plank(canvas, x + width * 0.08f, y - height * 0.2f, height * 0.38f, -20);
    }

    static void Plank(SKCanvas canvas, float x, float y, float length, float turn)
    {
        // The board is drawn 100 long and scaled as a whole: a length of 84 also makes it 12.6
        // thick instead of 15, with smaller nails.
        using var place = canvas.At(x, y, turn, length / 100);
        var board = Around(0, 0, 100, 15);
        canvas.BoxShadow(board, 2, 3, 3, 90);
        canvas.Box(board, 2, Hex("5E3A22"));
        // The smaller box on top leaves 1.4 of the dark one visible as an edge.
        canvas.Box(board.Inset(1.4f), 1.5f, Colors("C08A56 94602F"));
        canvas.Straight(-40, -1.5f, 20, -2, 1, Hex("7A4A26", 160)); // grain
        canvas.Straight(-10, 3, 42, 2.4f, 1, Hex("7A4A26", 160));
        canvas.Disc(-43, 0, 2.2f, Hex("E9E4EE")); // nails
        canvas.Disc(43, 0, 2.2f, Hex("E9E4EE"));
    }
}
