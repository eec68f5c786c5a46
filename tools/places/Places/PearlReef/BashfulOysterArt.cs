/*
 * Draws an oyster, open around its pearl or shut to a dark gap with eyes. BashfulOyster scales the
 * canvas so that its parts can use one set of numbers, made for a width of 200, and calls Ruffle
 * for the frills and Face for the pearl's looks. The bowl comes last in both cases and covers the
 * lower edge of what lies in the shell.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class BashfulOysterArt
{
    static readonly SKColor Plum = Hex("4A2A86");

    /// <summary>A pearl lives in it, and blushes; (x, y) is its foot. A shut one only looks out.</summary>
    public static void BashfulOyster(this SKCanvas canvas, float x, float y, float width, SKColor color, bool isOpen, bool isSinging = false)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        canvas.Oval(10, -4, 100, 15, Plum.WithAlpha(120), blur: 8);
        if (isOpen)
        {
            canvas.Scallop(0, -38, 98, color);
            canvas.Glow(0, -66, 92, Hex("FFF6D0", 230), Hex("FFE0B0", 110), Hex("FFE0B0", 0));
            Ruffle(canvas, -50, 84, Hex("FFB0CC"));
            canvas.RoyalPearl(0, -72, 42);
            Face(canvas, isSinging);
        }
        else
        {
            canvas.Oval(0, -48, 88, 28, Hex("3A2068"));
            canvas.EyesInTheDark(0, -54, 110);
            // The squeeze to 0.56 is for the lid alone: it ends with this block, before the outer
            // frill and the bowl are drawn.
            using var lid = canvas.At(0, -74);
            canvas.Scale(1, 0.56f);
            canvas.Scallop(0, 0, 98, color);
        }
        Ruffle(canvas, -32, 92, color.Lighter(0.62f));
        using var bowl = Svg("M-98-32Q-86 2-34 4H34Q86 2 98-32Q50-14 0-14T-98-32Z");
        canvas.Body(bowl, color);
        foreach (var rib in (int[])[-60, -30, 0, 30, 60]) canvas.Straight(rib * 1.05f, -15, rib * 0.6f, 1, 3, White.WithAlpha(90));
    }

    static void Ruffle(SKCanvas canvas, float y, float half, SKColor color)
    {
        // The square of i bends the row up at its ends: they lie 36 * 0.36, about 13, higher than
        // the middle. With a half of 92 the outermost balls sit at 83.6.
        for (var i = -6; i <= 6; i++) canvas.Ball(i * half / 6.6f, y + 12 - i * i * 0.36f, 14, color.Lighter(0.5f), color.Mix(Plum, 0.16f));
    }

    static void Face(SKCanvas canvas, bool isSinging)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var lashes = Svg($"M{side * 15 - 7}-78q7 8 14 0");
            canvas.ShapeLine(lashes, 4, Plum);
            canvas.Oval(side * 25, -64, 8, 5, Hex("FF6E9E", 150), blur: 2.5f);
        }
        if (isSinging) canvas.Oval(0, -56, 8, 10, Hex("A83A78"));
        else
        {
            using var smile = Svg("M-6-63q6 6 12 0");
            canvas.ShapeLine(smile, 3.5f, Plum);
        }
    }
}
