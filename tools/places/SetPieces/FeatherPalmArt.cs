/*
 * Draws a palm in a space 400 high: a trunk of overlapping balls, then fronds around a crown at
 * (-50, -330), then dates unless it is thirsty. Frond sets leaflets along a bent rib, all of them
 * from the one shared Blade, which is therefore never disposed.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A date palm, frond by frond.</summary>
static class FeatherPalmArt
{
    static readonly SKColor Leaf = Hex("4FBE62"), Dry = Hex("D8A866"), Shade = Hex("14625E"), Bark = Hex("C07A58");
    static readonly SKPath Blade = Svg("M0 0Q24-9 52 0Q24 7 0 0Z");

    /// <summary>(x, y) is its foot. Thirsty, it has kept three fronds, and they hang.</summary>
    public static void FeatherPalm(this SKCanvas canvas, float x, float y, float height, bool isThirsty)
    {
        using var place = canvas.At(x, y, scale: height / 400);
        canvas.GroundShadow(10, 0, 50);
        for (var i = 0; i < 21; i++)
        {
            // Squared for x but not for y, so the trunk stands upright at its foot and leans
            // further left as it rises towards the crown.
            var up = i / 21f;
            canvas.Ball(-50 * up * up, -8 - 316 * up, 19 - 6 * up, Bark.Lighter(0.4f), Bark.Mix(Shadow, 0.4f));
        }
        using var crown = canvas.At(-50, -330);
        // Also the order of painting: later fronds lie over earlier ones.
        int[] turns = isThirsty ? [158, 66, 24] : [270, 236, -58, 208, -30, 182, -4, 156, 22, 126, 50];
        foreach (var turn in turns) Frond(canvas, turn, isThirsty);
        if (isThirsty) return;
        foreach (var (side, down) in new[] { (-16, 14), (0, 20), (16, 14), (-8, 30), (9, 32), (0, 42) })
            canvas.Ball(side, down, 9, Hex("FFC85A"), Hex("D8503A"));
    }

    /// <summary>It leaves the crown in this direction, and its tip gives way to its own weight.</summary>
    static void Frond(SKCanvas canvas, float turn, bool isThirsty)
    {
        const int leaves = 24;
        // The way is the bend of the curve, not its end: (96, 0) gives a tip at (134, 74), or
        // (134, 120) when thirsty.
        SKPoint way = OnCircle(0, 0, 96, turn), tip = new(way.X * 1.4f, way.Y * 0.9f + (isThirsty ? 120 : 74));
        var (light, shade) = isThirsty ? (Hex("FFDCA0"), Hex("7A3E4C")) : (Hex("D8F27A"), Shade);
        var color = (isThirsty ? Dry : Leaf)
            .Mix(isThirsty ? light : Hex("F4F07A"), Math.Clamp(0.14f - way.Y / 300 - way.X / 500, 0, 0.5f))
            .Mix(shade, Math.Clamp(way.Y / 260, 0, 0.3f));
        using var rib = Svg($"M0 0Q{way.X} {way.Y} {tip.X} {tip.Y}");
        using var length = new SKPathMeasure(rib);
        // Starting at 3 leaves the first eighth of the rib bare, as a stalk.
        for (var i = 3; i <= leaves; i++)
        {
            var along = i / (float)leaves;
            length.GetPositionAndTangent(length.Length * along, out var spot, out var ahead);
            // Leaflets are 0.71 of full size near the stalk, full about halfway and 0.57 at the
            // tip.
            var size = 0.25f + 0.75f * MathF.Sin(MathF.PI * (0.12f + 0.74f * along));
            foreach (var side in new[] { -1, 1 })
            {
                using var leaf = canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)) + side * 52, size);
                // True for the leaflet on the upper side, whichever way the frond runs.
                canvas.Shape(Blade, side * ahead.X < 0 ? color.Mix(light, 0.3f) : color.Mix(shade, 0.5f));
            }
        }
        canvas.ShapeLine(rib, 4, color.Lighter(0.4f));
    }
}
