/*
 * Draws the castle's outworks on the beach: a long wall along the water with a tower at each end,
 * and a round terrace of packed sand. BeachWall samples one curve into foot points and derives the
 * wall, its battlements and its shells from them, so they all follow a change of Shore. The sand
 * surfaces come from SandTowerArt, and the order of painting decides what overlaps.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;
using static Velmora.Places.SandTowerArt;

namespace Velmora.Places;

/// <summary>What makes a beach part of a castle.</summary>
static class SandWallArt
{
    /// <summary>
    /// It runs from right to left, so index 0 in BeachWall is the right end.
    /// </summary>
    const string Shore = "M1010 1476Q960 1532 860 1560T560 1640T230 1650T-60 1690";

    /// <summary>It runs along the shore, from a tower on the right past the foot of a greater one, and on out of sight.</summary>
    public static void BeachWall(this SKCanvas canvas)
    {
        const int steps = 64;
        using var shore = Svg(Shore);
        using var measure = new SKPathMeasure(shore);
        var foot = new SKPoint[steps + 1];
        // 65 points, evenly spaced by length and not by curve parameter, so the battlements don't
        // bunch up in the bends.
        for (var i = 0; i <= steps; i++) measure.GetPosition(measure.Length * i / steps, out foot[i]);
        // The left tower goes before the wall, which passes in front of it. The right one is drawn
        // at the end and hides the wall's beginning.
        Tower(canvas, 44, 1640, 176, 134, Hex("8A5CE8"));
        using (canvas.At(0, 8)) canvas.ShapeLine(shore, 40, Hex("0A5A80", 120), blur: 12);
        // The wall grows from 44 high at the right to about 82 at the left, where it comes nearer.
        SKPoint[] top = [.. foot.Select((spot, i) => new SKPoint(spot.X, spot.Y - 44 - i * 0.6f))];
        // Battlements sit on odd points up to 59 and reach 20 below the top edge. The wall is
        // filled afterwards and covers that part.
        for (var i = 1; i < steps - 4; i += 2)
        {
            var (x, y, half) = (top[i].X, top[i].Y, 11 + i * 0.14f);
            canvas.Box(new(x - half, y - half * 1.6f, x + half, y + 20), 6, Lit.Lighter(0.3f), Sand, Sand.Mix(Shaded, 0.3f));
        }
        using (var wall = Polygon([.. foot, .. top.Reverse()])) canvas.SandWall(wall);
        using (var rim = Polyline(top)) canvas.ShapeLine(rim, 5, Lit.Lighter(0.4f));
        // Stepping by 9 switches between even and odd, which makes the two colours alternate.
        for (var i = 6; i < steps - 6; i += 9) canvas.Scallop(foot[i].X, foot[i].Y - 14, 21 + i * 0.12f, i % 2 == 0 ? Hex("FF9C8C") : Hex("B58CF0"));
        Tower(canvas, 1002, 1500, 124, 150, Hex("1FB5B0"));
    }

    static void Tower(SKCanvas canvas, float x, float foot, float width, float height, SKColor flag)
    {
        // The dark oval lies under the tower as its reflection in the water; the foam goes over
        // the foot afterwards.
        canvas.Oval(x, foot + width * 0.16f, width * 0.72f, width * 0.16f, Hex("0A5A80", 110), blur: 7);
        canvas.SandTower(x, foot, width, height);
        using (var foam = Svg(FormattableString.Invariant($"M{x - width * 0.2f} {foot + width * 0.1f}Q{x + width * 0.16f} {foot + width * 0.16f} {x + width * 0.56f} {foot + width * 0.01f}")))
            canvas.ShapeLine(foam, 5, White.WithAlpha(220), blur: 1);
        canvas.DripSpire(x, foot - height + 4, width * 0.78f, width * 0.8f);
        canvas.SandPennant(x, foot - height - width * 0.68f, width * 0.5f, flag);
    }

    /// <summary>A low round of packed sand where one can spread a towel.</summary>
    public static void PicnicTerrace(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(-14, 52, 216, 116, Hex("8A3A60", 110), blur: 16);
        using var side = Svg("M-206 0A206 118 0 0 0 206 0V36A206 118 0 0 1-206 36Z");
        canvas.SandWall(side);
        // The second fill is translucent and darkens the sand, so the side stays in shade below
        // the bright top.
        canvas.Shape(side, Shaded.WithAlpha(90), Shaded.WithAlpha(150));
        canvas.Oval(0, 0, 206, 118, Lit.Lighter(0.35f));
        canvas.Oval(0, 3, 199, 113, Lit.Mix(Sand, 0.36f));
        canvas.Oval(40, -22, 130, 66, Hex("FFF6CC", 190), blur: 22);
        for (var turn = 24; turn < 170; turn += 24)
        {
            // A radius of 1 gives a plain direction, which is then stretched to the terrace's oval
            // and moved 20 down onto its side. Seven shells, from 24 to 168 degrees.
            var spot = OnCircle(0, 0, 1, turn);
            canvas.Scallop(spot.X * 204, spot.Y * 118 + 20, 17, turn % 48 == 0 ? Hex("FF9CA8") : Hex("8ADCD0"));
        }
    }
}
