/*
 * Draws a bicycle seen from the side, with the ground at y = 0. Bicycle paints the wheels first,
 * then handlebar, frame and fork, and last the pedals and the saddle, which hide the ends of the
 * tubes. Wheel draws one wheel around a given hub.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class BicycleArt
{
    /// <summary>
    /// The tyre reaches 36.5 from the hub, so at this height it just touches the ground. The paths
    /// of frame, fork and mudguards repeat these places as numbers and have to move along with
    /// them.
    /// </summary>
    static readonly SKPoint Front = new(-60, -36), Rear = new(62, -36);

    /// <summary>It rides to the left on its wheels, from the middle between them. Left alone for years, it loses the front one.</summary>
    public static void Bicycle(this SKCanvas canvas, SKColor color, bool isWorn = false)
    {
        if (!isWorn) Wheel(canvas, Front);
        Wheel(canvas, Rear);
        SKColor grip = Hex("5A3450"), steel = Hex("D9CDE8");
        using SKPath frame = Svg("M62-36L6-32L32-104M62-36L26-86M6-32Q-20-40-40-84"), fork = Svg("M-60-36L-36-112"),
            bar = Svg("M-36-110Q-46-132-24-132H-6"), bend = Svg("M-62-76Q-84-72-96-52M66-78Q92-74 104-50");
        canvas.ShapeLine(bar, 6, grip);
        canvas.Straight(-18, -132, -2, -132, 11, grip);
        // Each tube is drawn twice: wide and dark, then narrower, lighter and shifted up to the
        // left, which leaves a shaded edge at the lower right.
        foreach (var path in new[] { frame, fork })
        {
            canvas.ShapeLine(path, 10, color.Mix(Shadow, 0.25f));
            using var lit = canvas.At(-1, -1.5f);
            canvas.ShapeLine(path, 6, color.Lighter(0.15f));
        }
        if (!isWorn) canvas.ShapeLine(bend, 5, color);
        canvas.Ball(6, -32, 12, Hex("FFE89A"), Hex("E8902E"));
        canvas.Straight(6, -32, 14, -14, 5, steel);
        canvas.Straight(8, -12, 22, -12, 7, grip);
        canvas.Body("M10-114Q14-122 34-118Q52-126 56-114Q54-104 38-104Q18-104 10-114Z", Hex("9A5A48"));
    }

    static void Wheel(SKCanvas canvas, SKPoint hub)
    {
        using var place = canvas.At(hub.X, hub.Y);
        // Six lines through the hub make twelve spokes, so half a circle is enough.
        for (var turn = 0; turn < 180; turn += 30)
        {
            var rim = OnCircle(0, 0, 31, turn);
            canvas.Straight(-rim.X, -rim.Y, rim.X, rim.Y, 2, Hex("C8BCD8"));
        }
        canvas.OvalLine(0, 0, 32, 32, 9, Hex("46306A"));
        canvas.OvalLine(0, 0, 28, 28, 3, Hex("F4ECFF"));
        canvas.Disc(0, 0, 6, Hex("F4ECFF"), Hex("A898C0"));
    }
}
