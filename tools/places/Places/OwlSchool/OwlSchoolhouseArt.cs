/*
 * Paints an owl-shaped schoolhouse in one call, awake or asleep as isAsleep says. The public
 * method moves the origin to the doorstep and works from back to front: shadow, ear tufts, body,
 * belly and wings, then door, eyes, beak and hat. The helpers draw in that shifted system, and
 * eyes and hat shift it once more to their own middle. Nothing is kept between calls, and shifts
 * and clips end with the using that opened them.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A schoolhouse that is an owl under a mortarboard, 430 wide and 480 high. It sleeps behind closed shutters.</summary>
static class OwlSchoolhouseArt
{
    static readonly SKColor Feather = Hex("DC7A3C"), Down = Hex("FFD48C"), Cloth = Hex("5B4AC0"), Claw = Hex("FF9A3C");

    /// <summary>(x, y) is the middle of its doorstep.</summary>
    public static void OwlSchoolhouse(this SKCanvas canvas, float x, float y, bool isAsleep)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(14, 2, 214, 20, Shadow.WithAlpha(150), blur: 10);
        foreach (var side in (int[])[-1, 1])
        {
            using var mirrored = canvas.Mirrored(side);
            canvas.Body("M-186-300Q-212-380-204-446Q-130-420-70-396Z", side < 0 ? Feather : Feather.Mix(Shadow, 0.2f));
        }
        Plumage(canvas, "M-146 0Q-204-130-186-270Q-166-398 0-402Q166-398 186-270Q204-130 146 0Z", 32, Feather);
        Plumage(canvas, "M-104 0Q-128-90-108-168Q-80-206 0-206Q80-206 108-168Q128-90 104 0Z", 24, Down);
        foreach (var side in (int[])[-1, 1])
        {
            using var mirrored = canvas.Mirrored(side);
            Plumage(canvas, "M-180-232Q-240-96-158-14Q-112-84-124-196Q-146-232-180-232Z", 38, Feather.Mix(Shadow, side < 0 ? 0.16f : 0.34f));
        }
        if (!isAsleep) canvas.Glow(0, -110, 150, Hex("FFB84A", 150));
        Door(canvas, isAsleep);
        foreach (var side in (int[])[-1, 1]) Eye(canvas, side * 82, -272, isAsleep);
        canvas.Body("M-30-262Q0-284 30-262Q24-214 0-196Q-24-214-30-262Z", Claw);
        Mortarboard(canvas, isAsleep);
    }

    /// <summary>
    /// The scale is -side, so side -1 stays as it is and side 1 is flipped: outlines drawn through
    /// this are written for the left half, and a point at -186 lands on 186. The state is saved
    /// before scaling, so disposing the result takes the flip back.
    /// </summary>
    static SKAutoCanvasRestore Mirrored(this SKCanvas canvas, int side)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        canvas.Scale(-side, 1);
        return restore;
    }

    /// <summary>Shingles that are feathers, on something round.</summary>
    static void Plumage(SKCanvas canvas, string outline, float size, SKColor color)
    {
        using var body = Svg(outline);
        using (canvas.At(2, 5)) canvas.ShapeLine(body, 5, Shadow.WithAlpha(110), blur: 5);
        // From here on drawing is cut to the outline. The blurred shadow has to come earlier
        // because it spills over the edge, while the gradient fills the whole bounding box and
        // would show at its corners without the clip.
        using var clip = canvas.Inside(body);
        canvas.Shingles(body, size, color);
        using var paint = new SKPaint();
        var box = body.Bounds;
        paint.Shader = SKShader.CreateLinearGradient(
            new(box.Left, box.Top), new(box.Right, box.Bottom),
            [Hex("FFF0B0", 110), Hex("FFF0B0", 0), Hex("7A2C5C", 30), Hex("5A1C60", 150)], SKShaderTileMode.Clamp);
        canvas.DrawRect(box, paint);
    }

    /// <summary>A round window; its shutter is the eyelid.</summary>
    static void Eye(SKCanvas canvas, float x, float y, bool isAsleep)
    {
        using var place = canvas.At(x, y);
        if (!isAsleep) canvas.Glow(0, 0, 128, Hex("FFD860", 190));
        canvas.Ball(0, 0, 82, Down);
        canvas.Disc(2, 3, 64, Hex("7A3C4C"));
        // A closed eye is finished inside this branch; the bright pane, bars and pupil further
        // down belong to the open one alone.
        if (isAsleep)
        {
            using var lid = Svg("M-60 0A60 60 0 1 1 60 0A60 60 0 1 1-60 0Z");
            canvas.Shingles(lid, 30, Feather.Mix(Down, 0.3f));
            using var lashes = Svg("M-54 14Q0 54 54 14M-34 32L-44 48M0 40V58M34 32L44 48");
            canvas.ShapeLine(lashes, 8, Hex("5A2C48"));
            return;
        }
        canvas.Glow(0, 0, 60, Hex("FFFBD0"), Hex("FFDC58"), Hex("FFAE34"));
        canvas.Disc(0, 0, 59, Hex("FFD84A", 90));
        foreach (var turn in (int[])[45, 135])
        {
            // A point and its negative are the two ends of a diameter, so each bar is 116 long and
            // passes through the middle.
            var bar = OnCircle(0, 0, 58, turn);
            canvas.Straight(-bar.X, -bar.Y, bar.X, bar.Y, 6, Hex("A85A34"));
        }
        canvas.Disc(0, 0, 31, Hex("54305C"), Hex("2A1440"));
        canvas.Disc(-10, -12, 10, White);
    }

    static void Door(SKCanvas canvas, bool isAsleep)
    {
        using var door = Svg("M-42 0V-84A42 42 0 0 1 42-84V0Z");
        canvas.RoundedShape(door, 18, Hex("D8885A"), Hex("8A4A54"));
        canvas.Shape(door, isAsleep ? Colors("6A5C94 4A3C74") : Colors("3CC8C0 1C7CA0"));
        foreach (var x in (int[])[-14, 14]) canvas.Straight(x, -118, x, -2, 3, Shadow.WithAlpha(70));
        canvas.LitWindow(Around(0, -84, 34, 34), 17, !isAsleep);
        canvas.Ball(28, -46, 6, GoldThread);
        if (isAsleep) canvas.BoardedUp(0, 20, 70, 190);
        // The middle toe comes last, at offset 0, so that it lies over its neighbours: 24 apart
        // with a radius of 17, they overlap by 10.
        foreach (var x in (int[])[-88, 88])
            foreach (var toe in (int[])[-24, 24, 0]) canvas.Ball(x + toe, 0, 17, Claw);
        canvas.Box(new(-56, -4, 56, 12), 8, Colors("FFE8C8 B88890"));
    }

    /// <summary>The school bell hangs from its tassel.</summary>
    static void Mortarboard(SKCanvas canvas, bool isAsleep)
    {
        using var tilted = canvas.At(0, -392, isAsleep ? 5 : -3);
        canvas.Body("M-98-26V12Q0 44 98 12V-26Z", Cloth.Mix(Shadow, 0.3f));
        using var board = Svg("M-178-34L0-80L178-34L0 14Z");
        // The darker copy lies 9 lower and shows under the edge as the board's thickness, so it
        // goes first.
        using (canvas.At(0, 9)) canvas.RoundedShape(board, 12, Cloth.Mix(Shadow, 0.4f));
        canvas.RoundedShape(board, 12, Cloth.Lighter(0.35f), Cloth);
        canvas.Ball(0, -36, 11, GoldThread);
        using var cord = Svg("M0-36Q90-40 146-22Q156-10 154 34");
        canvas.Rod(cord, 7, GoldThread);
        // The cord ends at (154, 34), just above the bell; move one and the other must follow.
        canvas.Thing("bell", 154, 60, 66, turn: isAsleep ? 0 : 14, shadow: 3);
    }
}
