/*
 * Paints five supper dishes as balloons around the origin, without placing or scaling them, so the
 * caller chooses spot and size. Each method works from back to front and keeps no state between
 * calls. Where a pattern has to end at the edge of a shape, the same outline is painted first and
 * then used as a clip.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Balloons in the shape of what one brings to supper: plump cloth, 100 wide around the origin.</summary>
static class SupperBalloonsArt
{
    static readonly SKColor Berry = Hex("F2405A"), Cocoa = Hex("9A5238"), Sugar = Hex("FFF6EC");

    public static void Cup(SKCanvas canvas)
    {
        // The handle comes first so that the cup covers both its ends.
        canvas.Limb("M34-28Q72-34 68-4Q62 22 28 16", 14, Sugar.Mix(Sunlight.Plum, 0.08f));
        const string body = "M-44-36Q0-24 44-36Q48 20 20 42Q0 50-20 42Q-48 20-44-36Z";
        canvas.Soft(body, Sugar, 20);
        using (var cup = Svg(body))
        using (canvas.Inside(cup))
        {
            // The stripe runs to 56 on both sides, beyond the cup, and the clip trims it to the
            // curved wall.
            canvas.Limb("M-56-4Q0 14 56-4", 12, Berry);
            canvas.Glow(-22, -10, 90, White.WithAlpha(90), White.Clear(), Sunlight.Plum.WithAlpha(110));
        }
        canvas.SoftOval(0, -36, 44, 12, Sugar, 4);
        canvas.Oval(0, -35, 36, 8, Cocoa);
        canvas.Oval(-8, -37, 20, 3, Hex("E8A878", 160), blur: 2);
    }

    public static void Strawberry(SKCanvas canvas)
    {
        canvas.Soft("M-48-18Q-46-48 0-40Q46-48 48-18Q50 18 8 50Q0 55-8 50Q-50 18-48-18Z", Berry, 22);
        foreach (var (x, y) in new[] { (-30, -12), (-8, -14), (16, -14), (34, -8), (-22, 8), (2, 8), (24, 10), (-10, 28), (12, 30) })
            canvas.SoftOval(x, y, 3, 4.6f, Hex("FFD98A"), 2);
        canvas.Oval(-24, -24, 13, 7, White.WithAlpha(120), blur: 4);
        canvas.Limb("M0-44Q0-58 8-62", 7, Hex("4E9A54"));
        foreach (var turn in new[] { -64, -30, 30, 64, 0 })
            using (canvas.At(0, -46, turn)) canvas.Soft("M-9 0Q-11 20 0 30Q11 20 9 0Z", Hex("6CC060"), 7);
    }

    public static void Gourd(SKCanvas canvas) => canvas.Pumpkin(0, 46, 108, isInTheAir: true);

    public static void Doughnut(SKCanvas canvas)
    {
        // The arc stops 0.2 short of its start, because an SVG arc with equal ends is left out
        // altogether.
        canvas.Limb("M0-31A31 31 0 1 1-0.2-31", 36, Hex("E6A05C"));
        canvas.Limb("M0-33A31 30 0 1 1-0.2-33", 27, Hex("FF8CB4"));
        var colors = Colors("FFF6EC FFD75A 6CD8E0 9A7CF0");
        for (var i = 0; i < 14; i++)
        {
            // 25.7 is about 360 / 14, so the sprinkles go round once, alternating between an outer
            // and an inner ring. Turning each by another 67 degrees keeps them from looking
            // aligned.
            var spot = OnCircle(0, -3, i % 2 == 0 ? 36 : 26, i * 25.7f);
            using var place = canvas.At(spot.X, spot.Y, turn: i * 67);
            canvas.Rod(-3, 0, 3, 0, 4, colors[i % 4]);
        }
    }

    public static void Cupcake(SKCanvas canvas)
    {
        const string paper = "M-38 2H38L27 48Q0 56-27 48Z";
        canvas.Soft(paper, Hex("58B4E8"), 14);
        using (var cup = Svg(paper))
        using (canvas.Inside(cup))
            for (var pleat = -3; pleat <= 3; pleat++) canvas.Straight(pleat * 12, 0, pleat * 8.6f, 56, 3, Sunlight.Plum.WithAlpha(60));
        // From the bottom up, so each narrower tier rests on the one below.
        foreach (var (y, half, height) in new[] { (2, 46, 16), (-16, 37, 16), (-34, 26, 14), (-48, 14, 11) })
            canvas.SoftOval(0, y, half, height, Hex("FFB0D0"), 11);
        canvas.SoftOval(0, -62, 10, 10, Berry, 6);
        canvas.Disc(-3, -65, 2.6f, White);
    }
}
