/*
 * Draws the won star and the empty place for one from the same outline, so that one can take the
 * other's place at equal radius. Both work in a frame where the radius is 100 units. Each stacks
 * ever narrower versions of the outline, and the wider ones stay visible as rims.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

static class StarArt
{
    /// <summary>The fat star. Radius reaches to its rounded points.</summary>
    public static void GoldStar(this SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y, scale: radius / 100);
        // The points reach 82, and half of the 34 wide line adds 17, which comes to 99 of the 100
        // units.
        using var star = Star(0, 0, 82, waist: 0.56f);
        const float rounding = 34;
        using (canvas.At(0, 14)) canvas.ShapeLine(star, rounding, Shadow.WithAlpha(120), blur: 9);
        using (canvas.At(0, 7)) canvas.ShapeLine(star, rounding, Hex("9A4A05"));
        canvas.ShapeLine(star, rounding, Hex("C96A0A"));
        canvas.RoundedShape(star, 21, Colors("FFF38A FFD028 FF9E1B"));

        using var innerLight = Star(0, -5, 56, waist: 0.58f);
        // The light fades to alpha 0, so it melts into the gold without an edge.
        canvas.RoundedShape(innerLight, 17, Hex("FFFCD8"), Hex("FFE45C", 120), Hex("FFC21E", 0));

        canvas.Disc(-50, -6, 4, White.WithAlpha(235));
        using var glint = canvas.At(-34, -22, turn: -32);
        canvas.Oval(0, 0, 13, 6.5f, White.WithAlpha(235));
    }

    /// <summary>The place of a star that was not won.</summary>
    public static void EmptyStar(this SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y, scale: radius / 100);
        using var star = Star(0, 0, 82, waist: 0.56f);
        // The widths fall from 34 to 24 to 12, leaving a faint pale rim, then a dark one, round
        // the hollow.
        canvas.ShapeLine(star, 34, Hex("FFFFFF", 70));
        canvas.ShapeLine(star, 24, Hex("2C1347"));
        canvas.RoundedShape(star, 12, Colors("2C1347 5C3A86"));
    }
}
