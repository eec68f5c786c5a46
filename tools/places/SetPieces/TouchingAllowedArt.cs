/*
 * Draws four separate props: a cord between posts, a block of ice, hanging towels and the print of
 * a palm. They share no state. Cord and block stand on the canvas's current origin, so the caller
 * moves that first; towels and print take their own positions.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What keeps people away from beautiful things, and what invites them again.</summary>
static class TouchingAllowedArt
{
    /// <summary>Brass posts and a cord of velvet: hands off.</summary>
    public static void VelvetCord(this SKCanvas canvas, float half)
    {
        // Such a curve passes halfway between its ends and its control point, so the cord's lowest
        // point is at -30, not -8. The posts come later and cover its ends.
        using var cord = Svg($"M{-half}-52Q0-8 {half}-52");
        canvas.Rod(cord, 9, Hex("E8306C"));
        foreach (var side in new[] { -half, half })
        {
            canvas.Oval(side, 0, 15, 5, Hex("9C7040"));
            canvas.Rod(side, -2, side, -56, 7, Hex("F0B848"));
            canvas.Ball(side, -62, 8, Hex("FFE8A8"), Hex("B07838"));
        }
    }

    /// <summary>A cut block to show things on.</summary>
    public static void IcePlinth(this SKCanvas canvas, float half, float height)
    {
        canvas.Across($"M{-half * 0.8f} 0V{-height}H{half * 0.8f}V0Z", "F4FFFF 7CDCEC 4A80D4");
        foreach (var edge in new[] { -0.4f, 0.34f }) canvas.Straight(half * edge, -height, half * edge, 0, 2.5f, White.WithAlpha(170));
        canvas.FrostStar(-2, -height * 0.48f, half * 0.26f, 3, White);
        foreach (var y in new[] { -7, -height }) canvas.Box(Around(0, y, half * 2, 16), 6, Colors("FFFFFF 9CDCF0"));
    }

    /// <summary>Towels on a line, still steaming.</summary>
    public static void WarmTowels(this SKCanvas canvas, SKPoint from, SKPoint to, float sag, SKColor[] colors)
    {
        // The control point lies 2 * sag below the middle of both ends, which brings the rope
        // itself down by sag.
        using var rope = Svg($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + sag * 2} {to.X} {to.Y}");
        canvas.ShapeLine(rope, 4, Hex("8C6CB0"));
        using var measure = new SKPathMeasure(rope);
        // Steps along the rope's length, not along x, so a slope keeps the spacing. A length of
        // 300 gives pegs at 34, 100, 166 and 232. A rope of 74 or less stays bare; a longer one
        // needs at least one colour, as i % 0 throws.
        for (var (way, i) = (34f, 0); way < measure.Length - 40; way += 66, i++)
        {
            var peg = measure.GetPosition(way);
            using var place = canvas.At(peg.X, peg.Y, turn: MathF.Sin(i * 2) * 5);
            var color = colors[i % colors.Length];
            canvas.Box(new(-24, -3, 24, 74), 5, color.Lighter(0.35f), color);
            foreach (var y in new[] { 50, 60 }) canvas.Straight(-20, y, 20, y, 4, White.WithAlpha(210));
            canvas.Steam(0, -4, 34);
        }
    }

    /// <summary>Somebody has touched the floor; size is half the width of the palm.</summary>
    public static void HandPrint(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size / 17);
        // Set after the turn, so it shortens the hand along its own length, whichever way it
        // points.
        canvas.Scale(1, 0.7f);
        canvas.Oval(0, 0, 17, 16, color);
        foreach (var (finger, length) in new[] { (-150, 26), (-112, 33), (-88, 35), (-64, 33), (-20, 27) })
        {
            var tip = OnCircle(0, 0, length, finger);
            canvas.Straight(tip.X * 0.4f, tip.Y * 0.4f, tip.X, tip.Y, 9, color);
        }
    }
}
