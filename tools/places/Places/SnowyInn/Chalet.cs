/*
 * Draws a chalet around an origin at the foot of its front, so that a caller places and scales it
 * with the canvas. LightOfInn paints the light on the snow and has to be called before Inn, which
 * would otherwise be covered by it. Inn builds from back to front: the shaded side wall, the gable
 * wall, shutters and windows, then balcony, sign, door and roof. The flag isLit reaches the
 * windows, the door and the roof, sets the string of bulbs, and decides whether the sign hangs
 * straight. Wall uses a fixed seed, so the stones do not change between draws.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A mountain inn of wood and stone on the origin, 490 wide and 450 high: its gable is lit, its long side lies in shade.</summary>
static class Chalet
{
    static readonly SKColor Timber = Hex("D08A50"), Beam = Hex("7E4434"), Frame = Hex("F0C088"), Shutter = Hex("D8405A");
    static readonly SKColor[] Snowy = Colors("FFFFFF DCD8FC A9A4E6");

    /// <summary>By their middle, width and height.</summary>
    static readonly (int X, int Y, int Width, int Height)[] WindowPlaces =
    [
        (-68, -252, 36, 42), (-150, -158, 32, 46), (-68, -158, 32, 46), (14, -158, 32, 46), (-164, -46, 46, 42), (28, -46, 46, 42),
        (104, -124, 28, 40), (166, -124, 28, 40), (104, -44, 28, 36), (166, -44, 28, 36),
    ];

    public static void Inn(this SKCanvas canvas, bool isLit)
    {
        canvas.Oval(14, 0, 236, 17, Shadow.WithAlpha(120), blur: 8);
        // The side wall goes first, because the gable wall reaches to x 70 and covers its near
        // edge at 66.
        Wall(canvas, "M66-200L212-196V-14L66 2Z", Hex("8A4E46"), Hex("8E80B4"));
        canvas.Outline("M-236-168L-68-352L100-168Z", Beam, Beam.Mix(Shadow, 0.4f));
        Wall(canvas, "M-206 2V-186L-68-334L70-186V2Z", Timber, Hex("CFC4E0"));
        // Open shutters, 72 wide behind windows of 32, which leaves 20 on either side. They must
        // come before the windows and share their x with the middle row of WindowPlaces.
        foreach (var x in (int[])[-150, -68, 14]) canvas.Box(Around(x, -158, 72, 54), 4, Shutter.Lighter(0.2f), Shutter.Mix(Shadow, 0.2f));
        foreach (var (x, y, width, height) in WindowPlaces) canvas.SnowyWindow(x, y, width, height, isLit, x < 70 ? Frame : Hex("C48A70"));
        // The balcony follows the windows, since its snowy rail at y -142 to -133 passes before
        // their lower edges at -135.
        Balcony(canvas);
        Sign(canvas, isLit);
        Door(canvas, isLit);
        Roof(canvas, isLit);
        foreach (var (x, y, width) in ((int, int, int)[])[(-180, 10, 90), (-8, 10, 60), (40, 10, 90), (150, 0, 140), (206, 0, 70)])
            canvas.SnowHeap(x, y, width, width * 0.2f);
        // Bulbs along both slopes of the gable: 25 aside and 26 down for each step from the ridge
        // at (-68, -342), so the outermost hang at x -243 and 107, y -160. With isLit in the
        // condition, the loop does not start at all in the dark house.
        for (var i = -7; isLit && i <= 7; i++) canvas.Bulb(-68 + i * 25, -342 + Math.Abs(i) * 26, 5, Hex("FFC850"));
    }

    /// <summary>What its windows throw on the snow.</summary>
    public static void LightOfInn(this SKCanvas canvas)
    {
        using var flat = canvas.At(0, 33);
        // Circles become flat ovals on the ground: a radius of 310 is only 93 high. The scale is
        // applied within the scope opened by canvas.At and ends with it. The small glows lie below
        // the two lower windows, the door at -68, and the middle of the pair at 104 and 166.
        canvas.Scale(1, 0.3f);
        canvas.Glow(-20, 0, 310, Hex("FFC088", 150));
        foreach (var (x, radius) in ((int, int)[])[(-164, 120), (-68, 180), (28, 130), (136, 110)])
            canvas.Glow(x, 0, radius, Hex("FFD070", 210), Hex("FFA878", 110), Hex("FF9A80", 0));
    }

    /// <summary>Logs above field stones.</summary>
    static void Wall(SKCanvas canvas, string outline, SKColor timber, SKColor stone)
    {
        using var wall = Svg(outline);
        canvas.Shape(wall, timber.Lighter(0.12f), timber, timber.Mix(Beam, 0.3f));
        using var inside = canvas.Inside(wall);
        var (random, box) = (new Random(4), wall.Bounds);
        // Logs are straight lines over the whole bounding box, 17 apart; the clip cuts them to the
        // wall, so the same loop serves the pointed gable and the slanting side.
        for (var y = box.Top; y < -90; y += 17) canvas.Straight(box.Left, y, box.Right, y, 3.5f, Beam.Mix(Shadow, 0.2f).WithAlpha(130));
        // This dark ground stays visible as the joints. Stones are 16 high in rows of 19, and 3
        // narrower than their step, which leaves a joint of 3 each way.
        canvas.Box(new(box.Left, -88, box.Right, 6), 0, stone.Mix(Shadow, 0.45f));
        for (var y = -88; y < 6; y += 19)
        {
            // Each row starts up to 19 before the wall, so the joints of neighbouring rows do not
            // line up. The width is drawn anew in the body, 22 to 41, before the step uses it; the
            // stones that stick out at both ends are clipped.
            for (float x = box.Left - random.Next(20), width; x < box.Right; x += width)
            {
                width = 22 + random.Next(20);
                var color = stone.Mix(Hex("E8B8A8"), 0.3f * random.NextSingle()).Mix(Shadow, 0.2f * random.NextSingle());
                canvas.Box(new(x, y, x + width - 3, y + 16), 7, color.Lighter(0.3f), color);
            }
        }
        // The shadow the roof throws on the wall. It is drawn last but still within the clip, so
        // it darkens logs and stones and nothing beside them.
        using var eaves = Svg("M-250-150L-68-340L112-150L250-186");
        canvas.ShapeLine(eaves, 46, Shadow.WithAlpha(120), blur: 8);
    }

    static void Balcony(SKCanvas canvas)
    {
        canvas.Box(new(-222, -108, 86, -94), 4, Frame, Beam);
        // Posts of 28 around y -121 reach from -135 to -107 and so disappear below the rail above
        // and into the floor beneath. From -214 to 80 in steps of 14 there are 22.
        for (var x = -214; x <= 80; x += 14) canvas.Box(Around(x, -121, 7, 28), 3, Frame, Timber);
        canvas.Box(new(-224, -142, 88, -133), 4, Colors("FFFFFF D4D2FA"));
    }

    /// <summary>While nobody looks after the inn, it hangs on one hook.</summary>
    static void Sign(SKCanvas canvas, bool isLit)
    {
        canvas.Straight(-206, -84, -258, -84, 5, Beam);
        // The board turns around (-220, -80), close to the bracket, which is the hook that still
        // holds. The bowl is drawn in the same turned space and tilts with it.
        using var board = canvas.At(-220, -80, turn: isLit ? 0 : -32);
        canvas.Box(Around(-16, 24, 42, 42), 9, Frame, Timber);
        canvas.Thing("steaming-bowl", -16, 22, 34);
    }

    static void Door(SKCanvas canvas, bool isLit)
    {
        if (isLit) canvas.Glow(-68, -40, 90, Hex("FFB040", 130));
        canvas.Box(new(-100, -80, -36, 4), 30, Hex("EDE4F8"), Hex("A79AC8"));
        canvas.Box(new(-92, -72, -44, 4), 24, Hex("B8503E"), Hex("7A2C3A"));
        canvas.Box(new(-82, -60, -54, -30), 12, isLit ? WindowArt.Lit : WindowArt.Dark);
        canvas.Disc(-52, -22, 3.4f, GoldThread);
        canvas.Box(new(-110, 0, -26, 12), 5, Hex("F4F0FF"), Hex("B4ACDC"));
    }

    static void Roof(SKCanvas canvas, bool isLit)
    {
        // The chimney goes down to y -330, and the snow on the slope is drawn later and hides its
        // foot. The smoke of the inn is placed by its middle, x 56, so it has to be moved along.
        canvas.Box(new(36, -420, 76, -330), 5, Hex("C4B4DC"), Hex("84709E"));
        canvas.Box(new(30, -430, 82, -412), 8, Colors("FFFFFF CFCBF8"));
        canvas.Curve("M-256-164L-68-362L118-164", 20, Beam);
        canvas.Curve("M-256-164L-68-362L118-164", 10, Frame);
        using var slope = Svg("M-68-366L92-352Q104-350 112-340L240-196Q246-178 230-178L122-166Q110-166 104-176Z");
        canvas.RoundedShape(slope, 18, Snowy);
        using var edge = Svg("M-262-168Q-270-182-258-194L-84-376Q-68-390-52-376L-44-366L-68-362L-244-176Q-254-164-262-168Z");
        // Only the first two colours are taken: the front edge of the snow catches the light and
        // has no blue shade below.
        canvas.RoundedShape(edge, 8, Snowy[..2]);
        foreach (var (x, y) in ((int, int)[])[(62, -262), (136, -254)])
        {
            canvas.Box(Around(x, y, 40, 48), 3, Timber, Beam);
            canvas.SnowyWindow(x, y, 22, 26, isLit, Frame);
            using var gable = canvas.At(x, y);
            canvas.Curve("M-30-14L0-42L30-14", 15, Hex("C4C0F0"));
            canvas.Curve("M-31-17L-1-45L29-17", 11, White);
        }
        for (var x = 126; x < 226; x += 13)
        {
            // The shift falls from 9 at x 126 to about -1 at x 217, so the row climbs with the
            // eaves. It is undone after each icicle and does not add up.
            using var eaves = canvas.At(0, 9 + (126 - x) * 0.11f); // they rise towards the back
            // The remainder makes the lengths uneven without a random source. For x 126 it is 882
            // % 15 = 12, which puts the tip at y -146, 24 below the root; it stays within 0 to 14,
            // so a length is 12 to 26.
            canvas.Outline($"M{x}-170H{x + 8}L{x + 4}-{158 - x * 7 % 15}Z", White, Hex("A8C4F8"));
        }
    }
}
