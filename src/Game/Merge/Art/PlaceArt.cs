/*
 * Draws what the places of different themes have in common and registers the larger parts as
 * pictures under the names a MergeLook gives. AddCloth builds the framed cloth and lets the caller
 * paint each square, while AddArch registers three pictures that the caller paints whole.
 * AlongArch holds the geometry of the arch, and ArchLine draws through its points. The other
 * methods are small drawing helpers and a colour filter, and none of them keeps state between
 * calls.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>What the places of the themes are made alike of: the framed cloth under the things, and the arch above it.</summary>
static class PlaceArt
{
    /// <param name="patch">Draws one square; it hears whether that is one of every other.</param>
    /// <param name="corner">The ready-made picture on the frame's four buttons.</param>
    public static void AddCloth(MergeLook look, int rows, int cols, Action<SKCanvas, SKRect, bool> patch, string corner, float border = 44)
    {
        // The squares lie centred on (0, 0), and the frame reaches one border further on each
        // side: at 44 the box is 88 wider and higher than the squares.
        var inside = Around(0, 0, cols * look.Cell, rows * look.Cell);
        var box = inside.Inset(-border);
        Pictures.Add(look.Cloth, box.Width, box.Height, canvas =>
        {
            canvas.BoxShadow(box, border + 20, 16, 14, 120);
            canvas.Box(box.Moved(0, 12), border + 20, look.Velvet.Bottom.Darker(0.3f));
            canvas.Box(box, border + 20, look.Velvet.Top, look.Velvet.Bottom);
            canvas.Stitches(box.Inset(border * 0.39f), border + 6, GoldThread);
            canvas.Box(inside.Inset(-border * 0.2f), 32, Colors("FFE98A E8A52A"));
            using (canvas.Inside(inside, 24)) Patches(canvas);
            // The signs mirror one corner into four, which works only because the squares are
            // centred on (0, 0).
            foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            {
                // The buttons are drawn for a border of 44 and shrink or grow with it, so a border
                // of 22 halves them.
                using var place = canvas.At(x * (inside.Right + border * 0.4f), y * (inside.Bottom + border * 0.4f), scale: border / 44);
                canvas.Disc(0, 3, 31, Skin.Yellow.Rim);
                canvas.Disc(0, 0, 29, Skin.Yellow.Top, Skin.Yellow.Bottom);
                canvas.Thing(corner, 0, 0, 46);
            }
        }, margin: 40);

        void Patches(SKCanvas canvas)
        {
            // One loop walks row by row: past the last column it returns to column 0 of the next
            // row. With three columns it goes (0, 2), then (1, 0).
            for (var (row, col) = (0, 0); row < rows; (row, col) = col + 1 < cols ? (row, col + 1) : (row + 1, 0))
            {
                var square = SKRect.Create(inside.Left + col * look.Cell, inside.Top + row * look.Cell, look.Cell, look.Cell);
                // Keeps the caller's painting inside its own square; the clip ends with each turn
                // of the loop.
                using var clip = canvas.Inside(square);
                // A chequered pattern: (0, 0) gives false, (0, 1) and (1, 0) give true, (1, 1)
                // gives false again.
                patch(canvas, square, (row + col) % 2 == 1);
            }
        }
    }

    /// <summary>The progress strip, what its left foot stands on, and the picture at its end.</summary>
    public static void AddArch(MergeLook look, Action<SKCanvas> strip, Action<SKCanvas> foot, Action<SKCanvas> emblem)
    {
        Pictures.Add(look.Strip, ProgressBoard.StripSize.X, ProgressBoard.StripSize.Y, strip, margin: 30);
        Pictures.Add(look.StripFoot, 230, 92, foot, margin: 40);
        Pictures.Add(look.Emblem, 160, 160, emblem, margin: 30);
    }

    /// <summary>Evenly many places along the arch, from its left foot, so far outside its middle line.</summary>
    public static SKPoint[] AlongArch(int count, float outside = 0)
    {
        // The foot is the lower edge of the strip picture, whose middle is (0, 0) and whose y
        // grows downwards. The extra distance widens both radii alike.
        var (radius, foot) = (ProgressBoard.Radius + new Vector2(outside), ProgressBoard.StripSize.Y / 2);
        // The share runs from 0 to 1 in half turns, so three places stand at 0, 90 and 180
        // degrees: left foot, top, right foot. The count must be at least 2, because the step
        // divides by count - 1.
        var turns = Enumerable.Range(0, count).Select(i => float.SinCosPi(i / (count - 1f)));
        return [.. turns.Select(turn => new SKPoint(-turn.CosPi * radius.X, foot - turn.SinPi * radius.Y))];
    }

    /// <summary>
    /// Sixty points joined by straight pieces pass for a curve.
    /// </summary>
    public static void ArchLine(this SKCanvas canvas, float width, SKColor color, float outside = 0, float blur = 0)
    {
        using var line = Polyline(AlongArch(60, outside));
        canvas.ShapeLine(line, width, color, blur);
    }

    /// <summary>A small lamp that shines.</summary>
    public static void Bulb(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        canvas.Glow(x, y, radius * 3.2f, color.WithAlpha(190), color.Clear());
        canvas.Disc(x, y, radius, color.Lighter(0.75f), color);
    }

    public static void Stars(this SKCanvas canvas, SKRect sky, int count, SKColor? light = null)
    {
        // Seeding with the count gives the same sky at each drawing. One more or one less random
        // number taken in the loop would shift all the stars after it.
        var random = new Random(count);
        for (var i = 0; i < count; i++)
        {
            var (x, y) = (sky.Left + random.NextSingle() * sky.Width, sky.Top + random.NextSingle() * sky.Height);
            if (i % 7 == 0) canvas.Spark(x, y, 11, light ?? Hex("FFF6D0"));
            else canvas.Disc(x, y, 1.5f + random.NextSingle() * 2, (light ?? White).WithAlpha(200));
        }
    }

    public static void Outline(this SKCanvas canvas, string svg, params SKColor[] colors)
    {
        using var path = Svg(svg);
        canvas.Shape(path, colors);
    }

    public static void Curve(this SKCanvas canvas, string svg, float width, SKColor color)
    {
        using var path = Svg(svg);
        canvas.ShapeLine(path, width, color);
    }

    /// <summary>A picture in shades of one colour.</summary>
    public static SKColorFilter Dyed(string color, float lift = 0.25f)
    {
        // As SKColorF the channels run from 0 to 1, the range in which the matrix and its lift are
        // reckoned.
        var dye = (SKColorF)Hex(color);
        return SKColorFilter.CreateColorMatrix([.. Shade(dye.Red), .. Shade(dye.Green), .. Shade(dye.Blue), 0, 0, 0, 1, 0]);

        // One row of the matrix: it weighs red, green and blue into a brightness, then scales that
        // by the dye's channel. For a channel of 0.8 and a lift of 0.25, black becomes 0.2 and
        // white 1.08, which is cut to 1.
        float[] Shade(float share) => [0.36f * share, 0.6f * share, 0.14f * share, 0, lift * share];
    }
}
