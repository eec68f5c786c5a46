/*
 * Paints a ship from back to front, either in service or laid up. WorldLiner paints the funnels,
 * then the two decks, then the hull, each covering the foot of what stands behind it, and hangs
 * the lights over everything. The flag isLaidUp goes down to each part: it takes away smoke, glow
 * and lights, darkens windows and portholes, and adds an anchor.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A ship for the whole world, 290 long, bound for the left. (0, 0) is the middle of its waterline.</summary>
static class WorldLinerArt
{
    static readonly SKColor Red = Hex("F0506A"), Plum = Hex("4A2468"), Cream = Hex("FFF0DC");

    public static void WorldLiner(this SKCanvas canvas, bool isLaidUp)
    {
        foreach (var (x, height) in new[] { (-20, 150), (42, 142) }) Funnel(canvas, x, height, isLaidUp);
        // The upper deck comes first: it ends at -76, and the lower one starts at -80 and covers
        // its edge.
        foreach (var (left, top, right, windows) in new[] { (-64, -108, 84, 8), (-92, -80, 106, 11) })
            Deck(canvas, new(left, top, right, top + 32), windows, isLaidUp);
        Hull(canvas, isLaidUp);
        if (!isLaidUp) Lights(canvas);
    }

    static void Funnel(SKCanvas canvas, float x, float height, bool isLaidUp)
    {
        // Moves the origin to the funnel's foot and tilts it until the method ends, so all below
        // is measured from there. A height of 150 leaves a length of 54.
        using var leaning = canvas.At(x, -96, 7);
        var length = height - 96;
        for (var puff = 0; puff < 3 && !isLaidUp; puff++)
            canvas.Oval(12 + puff * 17, -length - 8 - puff * 5, 10 + puff * 3, 8 + puff * 2, Hex("E8D8FF", (byte)(170 - puff * 40)), blur: 4);
        canvas.Across($"M-13 0V{-length}H13V0Z", "FF9A9A F0506A 8A2C68");
        canvas.Across($"M-13 {-length * 0.55f}V{-length * 0.8f}H13V{-length * 0.55f}Z", "FFFFFF FFE9A8 C89AB0");
        canvas.Oval(0, -length, 13, 4, Plum);
    }

    static void Deck(SKCanvas canvas, SKRect house, int windows, bool isLaidUp)
    {
        canvas.Box(house, 7, Cream, Cream.Mix(Hex("B890D0"), 0.5f));
        canvas.Box(new(house.Left - 6, house.Top - 3, house.Right + 6, house.Top + 5), 4, White, Hex("D8B0C8"));
        for (var i = 0; i < windows; i++)
        {
            // Centres each pane in an equal share of the wall: 8 windows in a width of 148 stand
            // 18.5 apart, the first 9.25 from the edge.
            var pane = Around(house.Left + (i + 0.5f) * house.Width / windows, house.Top + 17, 10, 12);
            if (!isLaidUp) canvas.BoxGlow(pane, 4, 5, Hex("FFC850", 200));
            canvas.Box(pane, 4, isLaidUp ? Colors("6A5A90 44345A") : Colors("FFFDE0 FFC24A"));
        }
    }

    static void Hull(SKCanvas canvas, bool isLaidUp)
    {
        using SKPath hull = Svg("M-148-66Q-70-50 40-50H122Q142-50 138-26Q132 2 112 14H-98Q-126-8-148-66Z"), rail = Svg("M-146-66Q-70-50 40-50H124");
        canvas.Shape(hull, Hex("6C8CFF"), Hex("3B52C4"), Hex("2B2C84"));
        // The clip trims the red box, which is wider than the ship, to the hull, and keeps only
        // the inner half of the shading line.
        using (canvas.Inside(hull))
        {
            canvas.Box(new(-160, -8, 160, 20), 0, Red, Red.Mix(Plum, 0.5f));
            canvas.ShapeLine(hull, 16, Plum.WithAlpha(80), blur: 7);
        }
        canvas.ShapeLine(rail, 7, Cream);
        for (var x = -96; x < 124; x += 22)
        {
            if (!isLaidUp) canvas.Glow(x, -28, 11, Hex("FFD060", 190));
            canvas.Disc(x, -28, 5, isLaidUp ? Hex("2B2C64") : Hex("FFF2B0"));
        }
        if (isLaidUp) canvas.Thing("anchor", -112, -24, 46);
    }

    /// <summary>From the bow over the funnels to the stern.</summary>
    static void Lights(SKCanvas canvas)
    {
        using var line = Svg("M-146-68Q-94-104-72-158Q0-140 76-156Q96-104 128-54");
        foreach (var x in new[] { -72, 76 }) canvas.Rod(x, -104, x, -158, 4, Cream);
        // Measuring along the path keeps the bulbs 17 apart on the curve itself, however steep it
        // is.
        using var measure = new SKPathMeasure(line);
        for (var along = 8f; along < measure.Length; along += 17)
        {
            var bulb = measure.GetPosition(along);
            canvas.Glow(bulb.X, bulb.Y, 10, Hex("FFE080", 210));
            canvas.Disc(bulb.X, bulb.Y, 2.6f, Hex("FFFDE8"));
        }
    }
}
