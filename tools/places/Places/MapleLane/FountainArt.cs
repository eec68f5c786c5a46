/*
 * Paints a stone fountain with two bowls around a foot at (0, 0), in units of which 240 make the
 * given width. Fountain works from back to front, because later shapes hide the seams of earlier
 * ones, and leaves the bowls and the falling water to Bowl and Water. One flag chooses between
 * running water and the crack and old leaves that Dry adds.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class FountainArt
{
    static readonly SKColor[] Stone = Colors("FFF8EC E6D3DC A88CB4");

    /// <summary>Two bowls of stone. Dry, it is full of old leaves. (x, y) is the middle of its foot.</summary>
    public static void Fountain(this SKCanvas canvas, float x, float y, float width, SKColor leaves, bool isFlowing)
    {
        using var place = canvas.At(x, y, scale: width / 240);
        canvas.Oval(10, -4, 126, 20, Shadow.WithAlpha(130), blur: 9);
        Bowl(canvas, "M-118-62Q-116-22-92-8Q0 18 92-8Q116-22 118-62Z", 30, isFlowing);
        // The seven leaves climb towards both ends: i = 0 lies at (0, -14), i = 3 at (90, -29.3),
        // turned by -27.
        for (var i = -3; i <= 3; i++) canvas.MapleLeaf(i * 30, -14 - i * i * 1.7f, 32, i * -9, leaves);
        using var column = Svg("M-24-52Q-10-70-12-110Q-14-132-30-144H30Q14-132 12-110Q10-70 24-52Q0-44-24-52Z");
        canvas.Shape(column, Stone);
        // Comes before the upper bowl, whose body then covers the place where the sheet begins.
        if (isFlowing) Water(canvas, "M30-152Q52-140 48-58H90Q88-150 65-164Z", "M60-158Q80-140 82-64M50-158Q68-140 70-64M40-158Q56-140 58-64");
        Bowl(canvas, "M-66-168Q-58-132-20-126H20Q58-132 66-168Z", 16, isFlowing);
        if (isFlowing) Water(canvas, "M0-168V-190Q9-184 12-168Z", "M0-172V-250M0-172Q14-258 32-226Q46-206 46-172M0-172Q8-256 18-228Q26-206 26-172");
        else Dry(canvas);
    }

    static void Dry(SKCanvas canvas)
    {
        canvas.Rod(0, -166, 0, -190, 11, Stone[2]); // where the water came from
        using var crack = Svg("M-66-30L-54-18L-60-8L-48 4M-54-18L-42-20");
        canvas.ShapeLine(crack, 4, Hex("6A4A78"));
        foreach (var (i, (x, y, size)) in new[] { (-78, -66, 44), (-46, -52, 50), (70, -56, 50), (-36, -172, 36), (34, -170, 32), (92, -66, 34) }.Index())
            canvas.MapleLeaf(x, y, size, i * 67, Hex(i % 2 == 0 ? "F0A050" : "D8704A"));
    }

    /// <summary>The outline begins at the left end of its rim.</summary>
    static void Bowl(SKCanvas canvas, string outline, float depth, bool isFull)
    {
        using var bowl = Svg(outline);
        // The ovals are centred on x = 0, so an outline has to be symmetric about it. The bounds
        // count control points too, so none of these may rise above the rim.
        float y = bowl.Bounds.Top, half = bowl.Bounds.Width / 2;
        canvas.Shape(bowl, Stone);
        canvas.Oval(0, y, half, depth, Stone[0]);
        canvas.Oval(0, y + 2, half * 0.89f, depth * 0.77f, isFull ? Hex("3F9FD8") : Hex("8E7694"));
        if (isFull) canvas.Oval(-half * 0.1f, y + depth * 0.16f, half * 0.74f, depth * 0.54f, Hex("7FDDF4"), blur: 3);
    }

    /// <summary>The outlines are those of the right half.</summary>
    static void Water(SKCanvas canvas, string veil, string threads)
    {
        using var sheet = Svg(veil);
        using var lines = Svg(threads);
        foreach (var side in (int[])[-1, 1])
        {
            // Encloses the flip: without it the -1 of the first round would still hold in the
            // second, and both halves would land on the left.
            using var half = canvas.At(0, 0);
            canvas.Scale(side, 1);
            canvas.Shape(sheet, Hex("E8FBFF", 235), Hex("9FE6F8", 150), Hex("D8F8FF", 0));
            canvas.ShapeLine(lines, 7, Hex("BFF0FC", 120));
            canvas.ShapeLine(lines, 3, White.WithAlpha(220));
        }
    }
}
