/*
 * Draws the covers that can lie over a thing on the merge board and registers them for a look.
 * Register always uses the common bubble, but takes the web and the box from the theme's own
 * Covers if there are any. Net and Parcel are extensions of the canvas with colours as parameters,
 * so other painters can use them too. Each shape is built from back to front, so the order of the
 * calls matters.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>What lies over a thing: a soap bubble, a net of gold thread, a parcel in the theme's paper.</summary>
static class CoverArt
{
    /// <summary>
    /// Without own covers the web is a gold net and the box a parcel in the look's skin. The
    /// painters are passed on as delegates.
    /// </summary>
    public static void Register(MergeLook look, Covers? own)
    {
        PropArt.Add(look, "Bubble", Bubble);
        PropArt.Add(look, "Web", own?.Web ?? (canvas => canvas.Net(GoldThread, Hex("8A5410"))));
        PropArt.Add(look, "Packingbox", own?.Box ?? (canvas => canvas.Parcel(look.Skin)));
    }

    /// <summary>
    /// The glow fills the body, and the rim, the arcs of light and the small dot go over it.
    /// </summary>
    static void Bubble(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 86, Hex("BFF0FF", 20), Hex("BFF0FF", 30), Hex("9FDCFF", 60), Hex("7FB8FF", 190));
        canvas.OvalLine(0, 0, 85, 85, 4, Hex("6FB4F5"));
        canvas.Arc(76, 10, 70, 6, Hex("FF9AE0", 170));
        canvas.Arc(72, 195, 50, 9, White.WithAlpha(235));
        canvas.Disc(-14, -70, 5, White);
    }

    /// <param name="pin">A ready-made picture that holds its corners.</param>
    public static void Net(this SKCanvas canvas, SKColor thread, SKColor shade, string? pin = null)
    {
        var box = Around(0, 0, 160, 160);
        // The wide dark threads go first and the thin bright ones on top, which leaves a dark edge
        // of 1.5 on each side.
        Threads(6.5f, shade.WithAlpha(200));
        Threads(3.5f, thread);
        // The pins come after the threads to hide their ends at the corners. They are drawn
        // outside the clip, as at 72 with a radius of 11 they reach past the box's edge at 80.
        foreach (var (x, y) in new[] { (-72, -72), (72, -72), (-72, 72), (72, 72) })
        {
            canvas.Disc(x, y + 2, 11, Skin.Yellow.Rim);
            canvas.Disc(x, y, 9, Skin.Yellow.Top, Skin.Yellow.Bottom);
            if (pin != null) canvas.Piece(pin, x, y, 38);
        }

        void Threads(float width, SKColor color)
        {
            canvas.BoxLine(box, 26, width, color);
            using var clip = canvas.Inside(box, 26);
            for (var x = -160; x <= 160; x += 80)
            {
                canvas.Straight(x - 80, -80, x + 80, 80, width, color);
                canvas.Straight(x + 80, -80, x - 80, 80, width, color);
            }
        }
    }

    public static void Parcel(this SKCanvas canvas, Skin skin)
    {
        var paper = skin.Top.Lighter(0.5f);
        var (box, lid) = (new SKRect(-70, -52, 70, 74), new SKRect(-77, -66, 77, -24));
        canvas.BoxShadow(box, 16, 6, 4, 90);
        canvas.Box(box, 16, paper, paper.Mix(skin.Bottom, 0.45f));
        using (canvas.Inside(box, 16))
        {
            // Three rows of five dots, with every second column 12 lower. For example i = 6 is
            // column 1 of row 1 and lands at x = -29, y = 26 + 12 = 38.
            for (var i = 0; i < 15; i++) canvas.Disc(-58 + i % 5 * 29, -4 + i / 5 * 30 + i % 5 % 2 * 12, 5, White.WithAlpha(150));
            // A shadow under the lid: the lid is drawn later and covers it down to -24, so the
            // strip from there to -15 shows.
            canvas.Box(new(-80, -30, 80, -15), 0, skin.Rim.WithAlpha(70));
        }
        canvas.Box(lid, 13, paper.Lighter(0.45f), paper);
        // The ribbon runs over lid and box alike, so it has to follow both.
        canvas.Box(new(-12, lid.Top, 12, box.Bottom), 2, Colors("FFE58A F2AE34"));
        using var bow = Svg("M0-64C-20-96-52-80-34-64C-26-58-10-62 0-64C20-96 52-80 34-64C26-58 10-62 0-64Z");
        // The same outline is drawn twice, 11 wide and then 6, which leaves a dark edge of 2.5
        // around the bow. The knot then covers the middle.
        canvas.ShapeLine(bow, 11, Hex("D98E1E"));
        canvas.ShapeLine(bow, 6, Hex("FFDF78"));
        canvas.Disc(0, -64, 9, Colors("FFEFA0 F2AE34"));
    }
}

/// <summary>The painters of a theme that has a web and a packing box of its own.</summary>
sealed record Covers(Action<SKCanvas> Web, Action<SKCanvas> Box);
