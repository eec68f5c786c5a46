/*
 * Registers the calendar's pictures by name, each with a size and a painter that draws around the
 * middle of its canvas. The day pieces share one outline and differ in colours, while the two
 * pages share one painter and differ in size and number of rings. The day panel and the map
 * entrance ask for the pieces by these same names, so a name must change in both places.
 * Registering also adds the wall's season scenes, so one call prepares both.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.CalendarChallenge;

/// <summary>A cream calendar on gold rings, its puzzle pieces and its stamp.</summary>
static class CalendarArt
{
    /// <summary>
    /// A body of 84 by 84 around the origin, with tabs at the top and right and notches at the
    /// bottom and left. The tabs reach about 61 from the middle, which fits the 136 wide pictures.
    /// </summary>
    const string PieceOutline =
        "M-42-42H-13C-24-68 24-68 13-42H42V-13C68-24 68 24 42 13V42H12C21 24-21 24-12 42H-42V12C-26 21-26-21-42-12Z";

    public static void Register()
    {
        CalendarWall.Register();
        // The page takes up the full 980 by 1040, so the rings, 42 above its top edge, and the
        // lower sheets, up to 20 below its bottom edge, need the margin.
        Pictures.Add("Calendar[Sheet]", 980, 1040, canvas => Sheet(canvas, Around(0, 0, 980, 1040), rings: 8), margin: 70);
        Pictures.Add("Calendar[Leaf]", 640, 700, canvas => Sheet(canvas, Around(0, 0, 640, 700), rings: 4), margin: 70);
        Pictures.Add("Calendar[Open]", 136, 136, canvas => Piece(canvas, Skin.Blue));
        Pictures.Add("Calendar[Today]", 136, 136, canvas => Piece(canvas, Skin.Violet));
        Pictures.Add("Calendar[Great]", 136, 136, canvas => Piece(canvas, Skin.Yellow));
        Pictures.Add("Calendar[Done]", 136, 136, canvas =>
        {
            Piece(canvas, Skin.Yellow);
            canvas.Tick(2, -2, 54);
        });
        Pictures.Add("Calendar[Future]", 136, 136, canvas =>
        {
            using var outline = Svg(PieceOutline);
            canvas.Shape(outline, Colors("F6E0BC FBEDD2"));
            canvas.ShapeLine(outline, 3, Hex("E2BC8A"));
        });
        Pictures.Add("Calendar[Right]", 100, 100, canvas => canvas.Symbol(Symbol.Next, 0, 0, 70, Skin.Yellow));
        Pictures.Add("Calendar[Left]", 100, 100, canvas =>
        {
            canvas.Scale(-1, 1);
            canvas.Symbol(Symbol.Next, 0, 0, 70, Skin.Yellow);
        });
        Pictures.Add("Calendar[Mark]", 260, 260, Mark);
        Pictures.Add("Calendar[Stamp]", 290, 380, Stamp);
    }

    static void Piece(SKCanvas canvas, Skin skin)
    {
        using var outline = Svg(PieceOutline);
        // The rim is painted 7 lower first, so that it shows under the face as the thickness of
        // the piece.
        using (canvas.At(0, 7)) canvas.RoundedShape(outline, 8, skin.Rim);
        canvas.RoundedShape(outline, 8, skin.Rim);
        canvas.Shape(outline, skin.Top, skin.Bottom);
        // The clip lasts until the method returns, so both highlights stay within the piece, but a
        // tick painted afterwards is not cut.
        using var inside = canvas.Inside(outline);
        using (canvas.At(1, 3)) canvas.ShapeLine(outline, 4, White.WithAlpha(130));
        canvas.Oval(-14, -30, 30, 12, White.WithAlpha(80), blur: 4);
    }

    static void Sheet(SKCanvas canvas, SKRect box, int rings)
    {
        canvas.BoxShadow(box, 44, 22, 20);
        // Counts down so that the farthest sheet is painted first: it ends 20 below the page, the
        // nearer one 10 below.
        for (var below = 2; below > 0; below--)
        {
            canvas.Box(box.Inset(below * 7).Moved(0, below * 17), 44, Hex("EBCFA4"));
            canvas.BoxLine(box.Inset(below * 7).Moved(0, below * 17), 44, 3, Hex("C79A62"));
        }
        canvas.Box(box, 44, Colors("FFFDF4 FFF1D6"));
        using (canvas.Inside(box, 44))
        {
            var head = box with { Bottom = box.Top + 180 };
            canvas.BoxShadow(head, 0, 6, 6, 70);
            canvas.Box(head, 0, Colors("FF9CCB E9478F"));
            canvas.Stitches(head.Inset(14), 32, White.WithAlpha(170));
        }
        // Painted after the clip has ended, or the outer half of the line would be cut off.
        canvas.BoxLine(box, 44, 5, Hex("A8506E"));
        for (var i = 0; i < rings; i++)
        {
            // Each ring stands in the middle of an equal share of the width: 4 rings on 640 are
            // 160 apart, the first 80 from the left edge.
            var x = box.Left + box.Width * (i + 0.5f) / rings;
            canvas.Disc(x, box.Top + 34, 18, Hex("6A1848"));
            canvas.Box(Around(x, box.Top, 28, 84), 14, Hex("8F4506"));
            canvas.Box(Around(x, box.Top, 21, 77), 11, Colors("FFF6A8 FFCB3A F0961A"));
            canvas.Straight(x - 3, box.Top - 28, x - 3, box.Top + 2, 5, White.WithAlpha(200));
        }
    }

    static void Mark(SKCanvas canvas)
    {
        var ink = Hex("E8366A", 235);
        using var tick = Svg("M-52 2L-16 40L54-42");
        canvas.Disc(0, 0, 118, Hex("FFE3EE", 210));
        canvas.OvalLine(0, 0, 118, 118, 13, ink);
        canvas.DashedBox(Around(0, 0, 192, 192), 96, 6, ink);
        canvas.ShapeLine(tick, 30, ink);
    }

    static void Stamp(SKCanvas canvas)
    {
        var wood = Colors("F2B872 B86E34");
        using var neck = Svg("M-30-80Q-22 30-72 70H72Q22 30 30-80Z");
        // The order hides the joints: the block covers the top of the base and the foot of the
        // neck, and the knob covers the neck's upper end.
        canvas.Box(new(-128, 140, 128, 188), 16, Colors("FF7A9C C21E56"));
        canvas.RoundedShape(neck, 8, wood[1], Hex("8A4A20"));
        canvas.Box(new(-142, 64, 142, 156), 26, wood);
        canvas.Box(new(-142, 124, 142, 150), 8, Colors("FFF6A8 F0961A"));
        canvas.Disc(0, -112, 76, wood);
        canvas.Oval(-22, -142, 28, 18, White.WithAlpha(150), blur: 5);
    }
}
