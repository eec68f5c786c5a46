/*
 * Paints a giant book, a quill in its inkwell and a spoon. The book gets its perspective from the
 * four corners of its cover: GiantBook turns the canvas along the front edge for Pages, then lays
 * the cover, its gold lines and its corner fittings over them in the coordinates of the scene.
 * Quill and spoon are drawn in units of a hundredth of their height, from the foot up. Middle and
 * Towards are the small geometry that keeps the ornaments in line with a slanted cover.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A desk so large that people walk on it: books to climb, quills as high as trees, spoons to fence a garden.</summary>
static class GiantBookArt
{
    static readonly SKColor Gold = Hex("FFCB62");

    /// <summary>A lying book. Its upper cover runs clockwise from the corner at the back left; its pages show below the front edge.</summary>
    public static void GiantBook(this SKCanvas canvas, SKPoint[] cover, float thick, SKColor leather)
    {
        // Clockwise from the back left, the corners 2 and 3 are the front right and the front
        // left. Another order would hang the pages from the wrong edge.
        SKPoint right = cover[2], left = cover[3];
        var turn = float.RadiansToDegrees(MathF.Atan2(right.Y - left.Y, right.X - left.X));
        // In this space x runs along the front edge and y down the thickness, so Pages can work
        // with a level book. It comes first because the cover has to lie over the upper edge of
        // the pages.
        using (canvas.At(left.X, left.Y, turn)) Pages(canvas, SKPoint.Distance(left, right), thick, leather);
        using var top = Polygon(cover);
        // A dark copy 9 lower, of which a strip stays visible, gives the cover its own thickness.
        using (canvas.At(0, 9)) canvas.RoundedShape(top, 30, leather.Mix(Shadow, 0.45f));
        canvas.RoundedShape(top, 30, leather.Mix(Shadow, 0.28f), leather, leather.Lighter(0.2f));
        foreach (var (share, width) in ((float, float)[])[(0.93f, 7), (0.89f, 2.5f)])
        {
            // Each corner is pulled towards the mean of all four. A share of 0.93 leaves 7 percent
            // of that way as margin, so the frame keeps the slant of the cover.
            using var border = Polygon([.. cover.Select(corner => Towards(Middle(cover), corner, share))]);
            canvas.ShapeLine(border, width, Gold.WithAlpha(190));
        }
        for (var i = 0; i < 4; i++)
        {
            SKPoint corner = cover[i], one = cover[(i + 1) % 4], other = cover[(i + 3) % 4];
            // From even corners the next one lies along the front or back edge, from odd ones
            // along a side. Swapping the shares gives each fitting a tenth of the front or back
            // edge and three tenths of the side.
            var (along, aside) = i % 2 == 0 ? (0.1f, 0.3f) : (0.3f, 0.1f);
            using var fitting = Polygon(corner, Towards(corner, one, along), Towards(corner, other, aside));
            canvas.RoundedShape(fitting, 14, Hex("FFE8A0"), Gold, Hex("D88848"));
        }
    }

    static SKPoint Middle(SKPoint[] corners) => new(corners.Average(corner => corner.X), corners.Average(corner => corner.Y));

    static SKPoint Towards(SKPoint from, SKPoint to, float share) =>
        new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share));

    static void Pages(SKCanvas canvas, float width, float thick, SKColor leather)
    {
        canvas.Oval(width / 2, thick + 8, width * 0.51f, 20, Shadow.WithAlpha(170), blur: 12);
        canvas.Box(new(-14, thick - 16, width + 14, thick + 6), 10, leather.Lighter(0.2f), leather.Mix(Shadow, 0.5f));
        canvas.Across($"M0 0H{width - 6}Q{width - 34} {thick / 2} {width - 6} {thick - 10}H0Z", "FFF0CC FFE2B8 FFCFA4 E89C94 A8608C");
        // Seeded by the width, so that a book keeps its streaks whenever it is drawn.
        var chance = new Random((int)width);
        // Lines of paper every 5.5, with 14 left free above and below: a thickness of 60 gets 6 of
        // them, at 14 to 41.5. One of 28 or less gets none.
        for (var y = 14f; y < thick - 14; y += 5.5f)
        {
            var from = chance.Next((int)width / 2);
            canvas.Straight(30, y, width - 34, y, 1.6f, Hex("A8587A", 60));
            canvas.Straight(from, y + 2, from + chance.Next(60, 300), y + 2, 2, Hex("8A3E6C", 70));
        }
        // The shade that the cover throws on the pages, fading out 26 below its edge.
        canvas.Box(new(0, 0, width - 10, 26), 0, Shadow.WithAlpha(150), Shadow.Clear());
        using var spine = Svg($"M22-4Q-30 {thick / 2} 22 {thick + 4}H44Q6 {thick / 2} 44-4Z");
        canvas.Shape(spine, leather.Lighter(0.3f), leather, leather.Mix(Shadow, 0.4f));
    }

    /// <summary>A feather in its inkwell, as high as a tree. Lean is below 0 for one that bends to the left.</summary>
    public static void QuillTree(this SKCanvas canvas, float x, float foot, float height, SKColor color, float lean = 1)
    {
        using var place = canvas.At(x, foot, scale: height / 100);
        canvas.Oval(2, 0, 15, 3, Shadow.WithAlpha(150), blur: 2);
        using (canvas.At(0, -8))
        {
            // The scale holds for the feather alone and ends with this block, so the inkwell keeps
            // its shape. At -1 the feather is mirrored, at 0.5 it is half as wide.
            canvas.Scale(lean, 1);
            using var vane = Svg("M4-14L-6-22L-3-24Q-18-36-17-50L-12-49Q-18-66-6-80Q4-90 22-95Q28-84 24-70L19-71Q24-58 18-46L14-48Q16-30 4-14Z");
            using var shaft = Svg("M0 4Q-2-50 20-92");
            canvas.RoundedShape(vane, 2, color.Lighter(0.5f), color, color.Mix(Shadow, 0.35f));
            using (canvas.Inside(vane))
                for (var y = -6; y > -96; y -= 3)
                {
                    // The barbs have to start on the shaft, and this parabola follows its bend:
                    // about 5.5 to the right at a height of 50, about 18 at 90.
                    float root = 0.0022f * y * y;
                    using var barbs = Svg($"M{root} {y}Q{root - 8} {y - 4} {root - 20} {y - 16}M{root} {y}Q{root + 8} {y - 8} {root + 13} {y - 20}");
                    // Steps of 3 make y even and odd by turns, so light and dark barbs alternate.
                    canvas.ShapeLine(barbs, 0.5f, y % 2 == 0 ? White.WithAlpha(90) : Shadow.WithAlpha(50));
                }
            canvas.ShapeLine(shaft, 1.6f, Hex("FFF0D8"));
        }
        // The pot is painted after the feather to cover its foot, which reaches down to -4.
        canvas.Across("M-10-11H10Q16-9 15 0Q0 4-15 0Q-16-9-10-11Z", "8C9CF0 4850B8 2A2068");
        canvas.Oval(0, -11, 9.5f, 2.4f, Hex("B8C4FF"));
        canvas.Oval(0, -10.6f, 7.5f, 1.6f, Hex("1E1450"));
    }

    /// <summary>It stands on its handle.</summary>
    public static void StandingSpoon(this SKCanvas canvas, float x, float foot, float height, float turn = 0, SKColor? metal = null)
    {
        var silver = metal ?? Hex("D8C8EC");
        using var place = canvas.At(x, foot, turn, height / 100);
        canvas.Rod(0, 0, 0, -66, 7, silver);
        // Four ovals make the hollow: a dark edge at the right, a bright rim, the shaded bowl, and
        // a soft gleam low in it. Their small shifts give the rim its uneven width.
        canvas.Oval(1, -80, 16, 21, silver.Mix(Shadow, 0.45f));
        canvas.Oval(-1, -81, 15, 20, silver.Lighter(0.45f));
        canvas.Oval(1, -79, 12, 16.5f, silver.Mix(Shadow, 0.22f));
        canvas.Oval(3, -75, 8, 10, silver.Lighter(0.35f), blur: 2);
    }
}
