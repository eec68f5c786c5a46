/*
 * Paints a teddy bear in one of two states, chosen by a single flag: whole, with a lit heart and a
 * raised head, or worn, with a dark heart, a tilted head and a loose thread for an eye. Parts are
 * laid from back to front, so the order of calls decides what hides what: arms and ears, belly,
 * legs, heart, head, scarf. Nearly all the fur comes from one helper that stretches a shaded ball.
 * The button is public, and can be drawn without the bear.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A teddy bear who has been loved a lot.</summary>
static class ButtonBearArt
{
    static readonly SKColor Fur = Hex("F0A050"), Cream = Hex("FFE2AE"), Seam = Hex("9A4A38"), Eye = Hex("3A1C38");

    /// <summary>He sits on (x, y). Before, one of his eyes is missing.</summary>
    public static void ButtonBear(this SKCanvas canvas, float x, float y, float height, bool hasBothEyes)
    {
        // The bear is laid out 440 high with its seat at y = 0, so everything above has a negative
        // y.
        using var place = canvas.At(x, y, scale: height / 440);
        canvas.Oval(8, -4, 205, 20, Shadow.WithAlpha(150), blur: 12);
        // Arms and ears come first, so that belly and head cover their inner ends.
        foreach (var side in (int[])[-1, 1])
        {
            Plush(canvas, side * 142, -186, 44, 84, side * (hasBothEyes ? -38 : -14), Fur);
            Plush(canvas, side * 96, -404, 44, 44, 0, Fur);
            Plush(canvas, side * 94, -400, 25, 25, 0, Cream);
        }
        Plush(canvas, 0, -130, 134, 130, 0, Fur);
        Plush(canvas, 0, -118, 84, 88, 0, Cream);
        foreach (var side in (int[])[-1, 1]) Leg(canvas, side);
        HeartLamp(canvas, isLit: hasBothEyes);
        // The origin moves to the neck, and the head tilts around it. Face parts therefore count
        // from here: the eyes lie at y = -100, which is -332 for the upright bear.
        using (canvas.At(0, -232, hasBothEyes ? 0 : 7))
        {
            Head(canvas);
            Bead(canvas);
            if (hasBothEyes) SewnButton(canvas, 52, -100, 25, Hex("A4582C"));
            else LostEye(canvas);
        }
        Scarf(canvas);
    }

    /// <summary>A button with its thread.</summary>
    public static void SewnButton(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        // Laid out for a radius of 25, so thread and holes grow with the button: a radius of 50
        // doubles them all.
        using var place = canvas.At(x, y, scale: radius / 25);
        canvas.Oval(2, 4, 26, 26, Shadow.WithAlpha(120), blur: 3);
        canvas.Ball(0, 0, 25, color);
        canvas.OvalLine(0, 0, 18, 18, 3, color.Mix(Shadow, 0.3f));
        canvas.OvalLine(-1, 1, 18, 18, 2, color.Lighter(0.4f));
        // Each turn brings two holes and the thread between them; 45 and 135 degrees together give
        // four holes and a cross. The thread follows its holes, so that its ends cover their
        // middles.
        foreach (var turn in (int[])[45, 135])
        {
            using var thread = canvas.At(0, 0, turn);
            foreach (var hole in (int[])[-8, 8]) canvas.Disc(hole, 0, 4, color.Mix(Shadow, 0.7f));
            canvas.Straight(-8, 0, 8, 0, 3, Cream);
        }
    }

    static void Plush(SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn);
        // Stretching the canvas instead of the radius lets the ball's shading stretch along. The
        // turn was applied before, so the halves are measured along the turned axes.
        canvas.Scale(halfWidth / 100, halfHeight / 100);
        canvas.Ball(0, 0, 100, color);
    }

    static void Leg(SKCanvas canvas, int side)
    {
        // A soft shadow on the belly, which has to be there already, lifts the leg off it.
        canvas.Oval(side * 118 + 6, -54, 66, 66, Shadow.WithAlpha(70), blur: 10);
        Plush(canvas, side * 122, -62, 64, 66, side * 12, Fur);
        Plush(canvas, side * 126, -60, 41, 44, side * 12, Cream);
        using var seam = Svg("M-16-14L16 14M16-14L-16 14");
        using var place = canvas.At(side * 126, -60);
        // Only the foot at the left has the cross.
        if (side < 0) canvas.Stitch(seam, 5, Seam);
    }

    /// <summary>He is a night light, too.</summary>
    static void HeartLamp(SKCanvas canvas, bool isLit)
    {
        using var place = canvas.At(0, -120, isLit ? 0 : 8);
        using SKPath heart = Svg("M0 48C-34 26-62 6-62-20C-62-46-20-54 0-26C20-54 62-46 62-20C62 6 34 26 0 48Z"), hem = new(heart);
        // The hem is a copy, so the heart keeps its size. It grows around (0, 0) by 12 percent: a
        // side at 62 moves to about 69, which leaves a border of 7 for the stitches.
        hem.Transform(SKMatrix.CreateScale(1.12f, 1.12f));
        // This glow lies behind the heart as a halo; the smaller one further down lies on it and
        // makes it shine from within.
        if (isLit) canvas.Glow(0, -4, 128, Hex("FFF0A0", 240), Hex("FFC860", 130), Hex("FFB050", 0));
        canvas.RoundedShape(hem, 8, Hex("B83A50"));
        canvas.RoundedShape(heart, 8, isLit ? Colors("FF9A8C FF5C7C E83A70") : Colors("A890B8 7A6494"));
        if (isLit) canvas.Glow(0, -8, 44, Hex("FFFCE0"), Hex("FFE890", 200), Hex("FFB070", 0));
        canvas.Stitch(hem, 3.5f, Cream);
        using (canvas.At(-32, -26, turn: -28)) canvas.Oval(0, 0, 13, 6, White.WithAlpha(isLit ? (byte)230 : (byte)90));
    }

    static void Head(SKCanvas canvas)
    {
        canvas.Oval(0, 4, 104, 22, Shadow.WithAlpha(90), blur: 10);
        Plush(canvas, 0, -88, 128, 108, 0, Fur);
        Plush(canvas, 0, -58, 58, 44, 0, Cream);
        using var parting = Svg("M0-194Q-8-160 0-128");
        canvas.Stitch(parting, 5, Seam);
        using var nose = Svg("M-20-86Q0-96 20-86Q20-68 0-64Q-20-68-20-86Z");
        canvas.RoundedShape(nose, 4, Colors("7A3A50 3A1C38"));
        using var smile = Svg("M0-64V-50M-24-50Q-12-34 0-50Q12-34 24-50");
        canvas.ShapeLine(smile, 5, Eye);
        foreach (var side in (int[])[-1, 1]) canvas.Oval(side * 84, -62, 22, 14, Hex("FF7A6A", 110), blur: 6);
    }

    static void Bead(SKCanvas canvas)
    {
        canvas.Disc(-52, -100, 17, Colors("5A2E54 2A1030"));
        canvas.Disc(-58, -107, 6, White);
    }

    /// <summary>Only its thread is left.</summary>
    static void LostEye(SKCanvas canvas)
    {
        // Sits at (52, -100), just where the button would be sewn on; both have to move together.
        canvas.Oval(52, -100, 21, 21, Seam.WithAlpha(110), blur: 4);
        using var thread = Svg("M42-108L62-92M62-108L42-92M52-96Q74-72 60-52T72-22");
        canvas.ShapeLine(thread, 5, Hex("FFF0D0"));
    }

    static void Scarf(SKCanvas canvas)
    {
        // The loose end goes first, so that the loop lies over its upper edge. The scarf as a
        // whole comes after the head and outside its tilt, and hides the neck in both states.
        using var end = Svg("M30-236L86-142L46-128L6-226Z");
        canvas.RoundedShape(end, 8, Colors("E8486A A8284E"));
        using var scarf = Svg("M-92-246Q0-204 92-246");
        canvas.Rod(scarf, 34, Hex("F0506E"));
        using var stripes = Svg("M-62-242L-56-220M-22-236L-20-212M22-236L20-212M62-242L56-220M46-166L74-176");
        canvas.ShapeLine(stripes, 9, Cream);
    }
}
