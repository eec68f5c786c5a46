/*
 * Paints a seahorse shaped as the left half of a heart, in whatever colour the caller gives. The
 * figure rests on Body, a chain of circles from snout to tail, which is coated once into Outline
 * and reused by later drawings. Seahorse puts fin and crest behind that outline, then walks the
 * same chain to lay ridges across the body, and adds the face last.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SeahorseArt
{
    /// <summary>From the snout over his back to the curl of his tail; the tip of a heart lies at (0, 0), and he is its left half.</summary>
    static readonly (float X, float Y, float Radius)[] Body =
    [
        (-34, -602, 17), (-76, -610, 21), (-132, -630, 50), (-186, -668, 44), (-252, -664, 50), (-308, -598, 64), (-322, -508, 82), (-296, -404, 88), (-238, -300, 70),
        (-170, -206, 50), (-106, -126, 37), (-52, -60, 28), (-16, 4, 22),
        .. Enumerable.Range(1, 15).Select(joint =>
        {
            // The tail winds inwards around (-72, 30), 30 degrees a joint. Joint 1 lies 57.9 from
            // that middle at 5 degrees, joint 15 only 14.5 at 425 degrees, while the thickness
            // falls from about 21 to 6.
            var spot = OnCircle(-72, 30, 61 - 3.1f * joint, 30 * joint - 25);
            return (spot.X, spot.Y, 22 - 1.05f * joint);
        }),
    ];

    /// <summary>
    /// The path is built at the first drawing and then shared by all later ones, so no drawing may
    /// dispose it.
    /// </summary>
    static readonly Lazy<SKPath> Outline = new(() => JointedBodyArt.Coat(Body));

    /// <summary>Two of them, who bow to each other, are a heart.</summary>
    public static void Seahorse(this SKCanvas canvas, SKColor color)
    {
        var deep = color.Mix(Hex("7A1C5C"), 0.45f);
        using (var fin = Svg("M-386-560Q-480-520-470-420Q-456-330-366-330Z"))
        {
            canvas.Shape(fin, color.Lighter(0.45f), color.Mix(deep, 0.3f));
            for (var ray = 0; ray < 6; ray++) canvas.Straight(-380 + ray * 2, -540 + ray * 38, -462 + Math.Abs(ray - 2) * 14, -500 + ray * 30, 5, deep.WithAlpha(110));
        }
        foreach (var (x, y, size) in ((int, int, int)[])[(-150, -690, 26), (-192, -722, 32), (-240, -722, 28), (-284, -698, 22)]) canvas.SoftOval(x, y, size * 0.7f, size, color.Lighter(0.2f), 7);
        canvas.Soft(Outline.Value, color, 30);
        using (canvas.Inside(Outline.Value))
        {
            // It starts at the joint of radius 64 and stops at the first one of 18 or less, the
            // tail's fourth with 17.8. Body must keep such a thin joint before its end, or Body[i
            // + 1] would run past the list.
            for (var i = 5; Body[i].Radius > 18; i++)
                for (var half = 0; half < 2; half++)
                {
                    var (from, to) = (Body[i], Body[i + 1]);
                    float x = float.Lerp(from.X, to.X, half / 2f), y = float.Lerp(from.Y, to.Y, half / 2f), radius = from.Radius * 1.05f;
                    // The canvas turns along the body here, so a ridge drawn from -radius to
                    // radius lies across it.
                    using var place = canvas.At(x, y, float.RadiansToDegrees(MathF.Atan2(to.Y - from.Y, to.X - from.X)));
                    using var ridge = Svg($"M0 {-radius}Q{radius * 0.3f} 0 0 {radius}");
                    canvas.ShapeLine(ridge, 5 + radius * 0.05f, deep.WithAlpha(90));
                    using (canvas.At(-4, 0)) canvas.ShapeLine(ridge, 3 + radius * 0.04f, color.Lighter(0.5f).WithAlpha(150));
                }
            canvas.Oval(-236, -470, 46, 150, Hex("FFF0C0", 130), blur: 22); // what shines between them
        }
        canvas.Oval(-142, -640, 17, 20, Ink);
        canvas.Disc(-136, -648, 6.5f, White);
        canvas.Oval(-116, -612, 15, 9, Hex("FF6E90", 150), blur: 3);
    }
}
