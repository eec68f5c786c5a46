/*
 * Hangs a row of flags on a sagging rope between two points. SignalFlags sets knots along a
 * parabola and draws the rope through them, then turns the canvas along each stretch and lets Flag
 * choose colours and sign from the flag's number alone.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Ships and harbours dress in these when there is something to celebrate.</summary>
static class SignalFlagsArt
{
    static readonly SKColor[] Cloths = Colors("FF6F5E FFD23E 2E8CE8 35BDB4 FFFFFF");

    public static void SignalFlags(this SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        const float pitch = 62;
        // The ends must lie at least 62 apart, as count divides the shares below. A distance of
        // 1097 gives 17 flags, about 64.5 apart.
        var count = (int)(SKPoint.Distance(from, to) / pitch);
        SKPoint[] knots = [.. Enumerable.Range(0, count + 1).Select(i => At(i / (float)count))];
        using var rope = Polyline(knots);
        canvas.ShapeLine(rope, 4, Hex("FFF3E0"));
        for (var i = 0; i < count; i++)
        {
            var along = knots[i + 1] - knots[i];
            using var place = canvas.At(knots[i].X, knots[i].Y, turn: float.RadiansToDegrees(MathF.Atan2(along.Y, along.X)));
            Flag(canvas, i);
        }

        // The factor 4 makes sag the full drop at the middle: 4 * 0.5 * 0.5 is 1.
        SKPoint At(float share) => new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share));
    }

    static void Flag(SKCanvas canvas, int number)
    {
        var (cloth, sign) = (Cloths[number % 5], Cloths[(number * 2 + 4) % 5]);
        using var flag = Svg("M8 0H54Q50 22 56 42Q32 36 6 42Q12 20 8 0Z");
        canvas.Shape(flag, cloth.Lighter(0.2f), cloth, cloth.Mix(Shadow, 0.14f));
        // The signs run beyond the cloth, so the clip trims them to its waving edge.
        using var clip = canvas.Inside(flag);
        using var pattern = Svg((number % 4) switch { 0 => "M31-4V50M0 20H64", 1 => "M0 20H64", 2 => "M4-4L60 46", _ => "M30 20H32" });
        canvas.ShapeLine(pattern, number % 4 == 3 ? 20 : 11, sign);
    }
}
