/*
 * Paints a swan and a rabbit in units of their own, which the canvas scales to the size asked for.
 * Both public methods put down a shadow, then build the animal from back to front within a Sunlit
 * callback, and finish with what lies before it: the water line and roses, or the daisy and paws.
 * The private helpers draw at the canvas's current place and so rely on the transform that their
 * caller has set. The flowers come from Blossom, which chooses its form by radius.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class GardenAnimalsArt
{
    /// <summary>A swan with roses in its feathers; (x, y) is the middle of its water line.</summary>
    public static void RoseSwan(this SKCanvas canvas, float x, float y, float width, bool isBlushing = false, bool isPlumed = false)
    {
        // The swan is drawn about 200 units wide, so a width of 100 halves everything below, line
        // widths included.
        using var place = canvas.At(x, y, scale: width / 200);
        canvas.Oval(6, 6, 104, 17, Hex("0D3E78", 90), blur: 5);
        canvas.Sunlit(new(-110, -170, 110, 10), isAsleep: false, () =>
        {
            if (isPlumed) SwanPlumage(canvas);
            else SwanBody(canvas);
            // The head comes after the body because the neck starts at (-60, -24), inside the
            // body, and has to lie over it.
            SwanHead(canvas, isBlushing);
        });
        // Drawn over the finished body, so the ring of light crosses its lower edge and the swan
        // sits in the water instead of on it.
        canvas.OvalLine(4, 3, 102, 15, 4, White.WithAlpha(150));
        // Blossom compares the unscaled radius with 13, so of these three the rose of 15 gets the
        // second ring of petals, however large the swan is. It comes last because it overlaps the
        // other two.
        foreach (var (left, up, size, petal) in new[] { (-62, -34, 12, "FFB8CE"), (-28, -36, 11, "FFD24E"), (-45, -28, 15, "FF6F9E") })
            canvas.Blossom(left, up, size, Hex(petal));
    }

    static void SwanBody(SKCanvas canvas)
    {
        using var body = Svg("M-78-14Q-84-64-36-70Q10-70 50-74Q84-82 104-108Q108-54 82-20Q62 6 4 6Q-64 8-78-14Z");
        canvas.Shape(body, Colors("FFFFFF FFF6F2 D8C8F0"));
        // One wing, drawn twice: the lilac copy first, moved by (-5.6, 14), then the white one at
        // its own place. What stays visible of the first is a second row of feathers below the
        // wing.
        foreach (var (down, color) in new[] { (14, "E9DDF8"), (0, "FFFFFF") })
        {
            using var feathers = canvas.At(-down * 0.4f, down);
            using var wing = Svg("M-34-46Q-22-92 34-92Q78-92 108-130Q112-98 92-76Q98-76 102-80Q94-54 70-48Q74-46 80-46Q60-20 20-20Q-30-20-34-46Z");
            canvas.RoundedShape(wing, 4, Hex(color), Hex("E2D2F4"));
        }
        using var quills = Svg("M2-54Q46-52 84-80M-4-38Q36-30 64-50");
        canvas.ShapeLine(quills, 4, Hex("CDB8E8"));
    }

    /// <summary>Feather by feather, the long ones below.</summary>
    static void SwanPlumage(SKCanvas canvas)
    {
        canvas.Soft("M-78-14Q-84-64-36-70Q10-70 50-64Q84-66 100-84Q104-44 82-20Q62 6 4 6Q-64 8-78-14Z", Hex("F4E4F8"), 16);
        using var feather = Svg("M0 0C-17-18-17-58 0-84C17-58 17-18 0 0Z");
        // The order is that of overlapping: the long feathers first, about 113 units at a length
        // of 1.34, and the short ones near the neck last, so that each group hides the roots of
        // the one before. A feather points up by itself; a turn of 86 lays it almost flat towards
        // the tail.
        foreach (var (x, y, turn, length) in new[]
        {
            (-2, -46, 46, 1.34f), (0, -42, 56, 1.4f), (2, -36, 66, 1.36f), (2, -30, 76, 1.26f), (0, -22, 86, 1.1f),
            (-26, -46, 44, 1), (-26, -40, 58, 1.06f), (-26, -33, 72, 1.04f), (-26, -26, 86, 0.94f),
            (-42, -42, 52, 0.66f), (-42, -34, 70, 0.7f), (-42, -27, 88, 0.64f),
        })
        {
            using var place = canvas.At(x, y, turn, length);
            // The shift happens in the turned space of the feather. At a turn of 46 as at 86 it
            // still leads mostly downwards, so the shadow falls on the feathers below.
            using (canvas.At(3, 2)) canvas.Shape(feather, Hex("8A5CB8", 110), Hex("8A5CB8", 50));
            canvas.Soft(feather, Hex("FFF6FA"), 8);
            // The clip keeps the soft shades within this feather. It ends with the pass of the
            // loop, before the place does, so the next feather starts from the untouched canvas.
            using var clip = canvas.Inside(feather);
            canvas.Oval(0, -4, 18, 26, Hex("E4B4E0", 190), blur: 9);
            canvas.Oval(-4, -62, 4, 16, White, blur: 3);
        }
    }

    static void SwanHead(SKCanvas canvas, bool isBlushing)
    {
        using var neck = Svg("M-60-24C-96-70-16-88-36-128Q-48-152-72-140");
        canvas.ShapeLine(neck, 25, Hex("E6D8F4"));
        // The light stroke is 5 narrower and moved by 2, which leaves a shaded rim of about 4.5 on
        // the right and 0.5 on the left.
        using (canvas.At(-2, -2)) canvas.ShapeLine(neck, 20, Hex("FFFDFA"));
        using var beak = Svg("M-82-150Q-104-144-114-128Q-98-124-80-130Z");
        canvas.RoundedShape(beak, 4, Colors("FFB84A F0703A"));
        canvas.Oval(-83, -145, 7, 6, Ink);
        if (!isBlushing)
        {
            canvas.Disc(-68, -144, 4.5f, Ink);
            canvas.Disc(-69.5f, -146, 1.6f, White);
            return;
        }
        canvas.Oval(-66, -145, 6, 7.5f, Ink);
        canvas.Disc(-68, -148, 2.6f, White);
        canvas.Oval(-58, -133, 7, 4.5f, Hex("FF8CB0", 170), blur: 1.5f);
    }

    /// <summary>A rabbit that sits up with a daisy in its paws.</summary>
    public static void DaisyRabbit(this SKCanvas canvas, float x, float y, float height)
    {
        // The ears start 108 above the ground and are 66 long, which with their tilt gives a total
        // of about 172.
        using var place = canvas.At(x, y, scale: height / 172);
        var coat = Colors("FFDDB0 EFA566 C87646");
        canvas.GroundShadow(0, 0, 52);
        canvas.Sunlit(new(-60, -176, 60, 8), isAsleep: false, () =>
        {
            // Ears first: their roots reach down to about -102, and the head, whose top is at
            // -120, covers them.
            RabbitEars(canvas, coat);
            using var body = Svg("M-40-8Q-46-60 0-66Q46-60 40-8Q0 8-40-8Z");
            using var head = Svg("M-44-82Q-40-120 0-120Q40-120 44-82Q40-52 0-52Q-40-52-44-82Z");
            canvas.Shape(body, coat);
            canvas.Oval(0, -26, 22, 26, Hex("FFF3DC"));
            foreach (var side in new[] { -24, 24 }) canvas.Oval(side, -4, 20, 10, Hex("F7BC82"));
            canvas.Shape(head, coat[0], coat[1]);
            RabbitFace(canvas);
        });
        // Stalk, flower and paws, in this order: the paws close over the stalk from both sides,
        // and the rabbit seems to hold it. A radius of 16 makes Blossom fill the flower.
        canvas.Straight(0, -16, 4, -44, 4, Hex("3E9E50"));
        canvas.Blossom(4, -48, 16, White);
        foreach (var side in new[] { -11, 13 }) canvas.Oval(side, -28, 10, 9, Hex("F7BC82"));
    }

    static void RabbitEars(SKCanvas canvas, SKColor[] coat)
    {
        foreach (var (side, turn) in new[] { (-18, -9), (19, 16) })
        {
            using var place = canvas.At(side, -108, turn);
            using var ear = Svg("M-13 6Q-22-46 0-66Q22-46 13 6Z");
            canvas.RoundedShape(ear, 4, coat[0], coat[1]);
            canvas.Oval(0, -26, 7, 26, Hex("FF9FB0"));
        }
    }

    static void RabbitFace(SKCanvas canvas)
    {
        canvas.Oval(0, -69, 21, 14, Hex("FFF6E4"));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 30, -72, 9, 6, Hex("FF8F9A", 170));
            canvas.Oval(side * 19, -88, 6, 8.5f, Ink);
            // Cheeks and eyes are mirrored by side, but the glint is moved by -2 in both eyes,
            // since the light comes from one direction.
            canvas.Disc(side * 19 - 2, -91, 2.4f, White);
        }
        canvas.Oval(0, -77, 6, 4.5f, Hex("E8587A"));
        using var smile = Svg("M-8-68Q-4-63 0-69Q4-63 8-68");
        canvas.ShapeLine(smile, 2.6f, Hex("8A4630"));
    }
}
