/*
 * Paints a clay station in the slanted projection of CornerwiseArt. Rectangles are floor plans,
 * measured along the long wall and away from it, with heights given separately; Spot turns such a
 * position into a canvas point, while OnLongSide and OnShortSide let shapes be drawn flat on a
 * wall, where y is the negative height. AdobeStation paints the main block, the tower on its roof
 * and the openings, then either boards or the porch and pots. isClosed decides that and is handed
 * down to the tower, clock and openings.
 */
using static Velmora.Places.CornerwiseArt;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A railway station of clay, with a clock tower. Its long side looks at the trains.</summary>
static class AdobeStationArt
{
    static readonly SKColor Clay = Hex("FFE2BE"), Turquoise = Hex("22B3AE"), Cherry = Hex("E8405A"), Beam = Hex("9A5A4A");
    static readonly SKColor[] Lit = Colors("FFFAD0 FFD766 FFB04A"), Dark = Colors("5A4272 3A2656");

    /// <summary>(x, y) is the corner that stands nearest to the eye.</summary>
    public static void AdobeStation(this SKCanvas canvas, float x, float y, bool isClosed)
    {
        using var place = canvas.At(x, y);
        // This lasts until the method returns, so the tower, its cactus and the boards are covered
        // too.
        using var faded = canvas.Weathered(isClosed);
        canvas.CornerwiseShadow(new(-300, 0, 30, 160));
        canvas.CornerwiseBlock(new(-300, 0, 0, 160), 0, 172, Clay, 10);
        Trim(canvas, new(-300, 0, 0, 160), 164);
        Tower(canvas, isClosed);
        using (canvas.OnLongSide())
        {
            for (var beam = -284; beam < 0; beam += 38) canvas.Disc(beam, -148, 8, Hex("E0A078"), Beam);
            Opening(canvas, -262, 62, 84, 62, isClosed);
            Opening(canvas, -172, 58, 116, 0, isClosed);
            Opening(canvas, -88, 62, 84, 62, isClosed);
        }
        using (canvas.OnShortSide(0)) Opening(canvas, 50, 60, 84, 56, isClosed);
        if (isClosed)
        {
            // Boards go over the finished openings. The return leaves a closed station without
            // awning, peppers and pots.
            BoardedUp(canvas);
            return;
        }
        Porch(canvas);
        foreach (var (along, away) in new[] { (-278, 36), (-30, 40), (-40, 120) })
        {
            var pot = Spot(along, away, 172);
            canvas.Thing("potted-plant", pot.X, pot.Y - 20, 58, shadow: 2);
        }
    }

    static void Tower(SKCanvas canvas, bool isClosed)
    {
        canvas.CornerwiseBlock(new(-190, 34, -82, 136), 172, 330, Clay, 10);
        Trim(canvas, new(-190, 34, -82, 136), 320);
        using (canvas.OnLongSide(34)) Clock(canvas, -136, -272, isClosed);
        using (canvas.OnShortSide(-82)) Opening(canvas, 62, 46, 66, 232, isClosed);
        // The middle of the tower's floor, (-190 - 82) / 2 = -136 and (34 + 136) / 2 = 85, on top
        // of its roof. Dome or cactus is drawn around it.
        var top = Spot(-136, 85, 330);
        using var place = canvas.At(top.X, top.Y);
        if (isClosed)
        {
            canvas.Saguaro(4, 6, 76, isThirsty: false); // it has been closed for that long
            return;
        }
        canvas.Across("M-58 4Q-60-62 0-70Q60-62 58 4Q0 30-58 4Z", "7FE4D4 2CBDB4 158C98 0E5F7C");
        canvas.Rod(0, -68, 0, -106, 7, Hex("FFD35A"));
        canvas.Body("M4-104Q30-112 52-98Q34-92 48-78Q24-84 4-78Z", Cherry);
        canvas.Ball(0, -108, 8, Hex("FFF3B4"), Hex("C97A22"));
    }

    /// <summary>A painted line around the wall.</summary>
    static void Trim(SKCanvas canvas, SKRect floor, float up)
    {
        // Three points make two strokes, because only the near long wall and the short wall are in
        // view.
        using var line = Polyline(Spot(floor.Left + 3, floor.Top, up), Spot(floor.Right, floor.Top, up), Spot(floor.Right, floor.Bottom - 3, up));
        canvas.ShapeLine(line, 9, Turquoise);
    }

    static void Clock(SKCanvas canvas, float x, float y, bool hasStopped)
    {
        using var place = canvas.At(x, y, turn: hasStopped ? 14 : 0);
        using var marks = Svg("M0-31V-27M31 0H27M0 31V27M-31 0H-27");
        // Running, the long hand points straight up and the short one about 118 degrees clockwise
        // from it, close to four o'clock. Stopped, a single hand dangles.
        using var hands = Svg(hasStopped ? "M0 0L-4 20" : "M0-22V0L15 8");
        canvas.Disc(0, 0, 44, Colors("FFE9A0 D98A34"));
        canvas.Disc(0, 0, 36, White, Hex("FFE9C8"));
        canvas.ShapeLine(marks, 5, Beam);
        canvas.ShapeLine(hands, 6, Ink);
    }

    /// <summary>A door or a window with a round top; up is how high its sill lies.</summary>
    static void Opening(SKCanvas canvas, float left, float width, float height, float up, bool isDark)
    {
        // The arch is a half circle, so height must be at least half the width. With left -262,
        // width 62, height 84 and up 62, the sides rise to y -115 and the top reaches -146.
        var (half, middle) = (width / 2, left + width / 2);
        using var opening = Svg($"M{left} {-up}V{-up - height + half}A{half} {half} 0 0 1 {left + width} {-up - height + half}V{-up}Z");
        canvas.RoundedShape(opening, 14, Turquoise.Lighter(0.25f), Turquoise.Mix(Shadow, 0.2f));
        canvas.Shape(opening, isDark ? Dark : Lit);
        canvas.Straight(middle, -up, middle, -up - height + 3, 5, Turquoise);
        canvas.Straight(left, -up - height * 0.5f, left + width, -up - height * 0.5f, 5, Turquoise);
    }

    static void BoardedUp(SKCanvas canvas)
    {
        using var side = canvas.OnLongSide();
        // Each x is the middle of an opening in AdobeStation, such as -262 + 62 / 2 = -231, so the
        // two must be moved together. The door gets two boards.
        foreach (var (x, y, turn) in new[] { (-231, -102, 16), (-143, -44, -14), (-143, -84, 9), (-57, -104, -18) })
        {
            using var board = canvas.At(x, y, turn);
            canvas.Box(Around(2, 4, 92, 20), 3, Sunlight.Plum.WithAlpha(120));
            canvas.Box(Around(0, 0, 92, 19), 3, Colors("E8B27A A8704E"));
        }
    }

    /// <summary>Striped cloth over the door, and strings of peppers to dry.</summary>
    static void Porch(SKCanvas canvas)
    {
        const int stripes = 5;
        // A negative distance lies in front of the wall. The cloth runs from -186 to -100, 14
        // wider than the door on either side.
        const float near = -40, start = -186, width = 86f / stripes;
        // These hooks fall between and beside the three openings, so the peppers hang against bare
        // wall.
        foreach (var along in new[] { -284, -190, -98, -14 })
        {
            var hook = Spot(along, 0, 138);
            for (var pepper = 0; pepper < 6; pepper++)
                canvas.Thing("hot-pepper", hook.X + pepper % 2 * 10 - 5, hook.Y + pepper * 8, 24, turn: pepper % 2 * 70 - 10);
        }
        for (var i = 0; i < stripes; i++)
        {
            float left = start + i * width, right = left + width;
            var cloth = i % 2 == 0 ? Cherry : Hex("FFF6E4");
            using var slope = Polygon(Spot(left, 0, 150), Spot(right, 0, 150), Spot(right, near, 126), Spot(left, near, 126));
            canvas.RoundedShape(slope, 1, cloth.Lighter(0.2f), cloth);
            using var front = canvas.OnLongSide(near);
            // The hanging edge starts at 128, 2 above the slope's lower end at 126, so no gap
            // shows between them.
            canvas.Box(new(left, -128, right, -108), 8, cloth, cloth.Mix(Sunlight.Plum, 0.25f));
        }
    }
}
