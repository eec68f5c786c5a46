/*
 * Draws a theatre front either lit or closed; isClosed is handed to each part and swaps glowing
 * colours for dull ones, adds boards, and tilts the masks and the sign. DecoTheatre sets the
 * origin and calls the parts from back to front: walls, fan window, doors, canopy, blade. The
 * parts share that origin at ground level, and later ones cover edges of earlier ones, so the
 * order has to stay.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A small theatre from the days of jazz, with a shining canopy over its doors.</summary>
static class DecoTheatreArt
{
    static readonly SKColor Plaster = Hex("FFE6C0"), Shade = Hex("B8607A"), Crimson = Hex("E23E52"), Brass = Hex("F4B24A"), Petrol = Hex("2A8C9C");
    /// <summary>
    /// Both serve as gradients for the same panes, so either can take the other's place. Canopy
    /// also uses Dark[0] alone, for the letters that remain.
    /// </summary>
    static readonly SKColor[] Glowing = Colors("FFFDE0 FFE082 FFB04A"), Dark = Colors("5A4478 342458");

    /// <summary>(0, 0) is the ground below its middle; it is 430 wide with its left side, and 478 high.</summary>
    public static void DecoTheatre(this SKCanvas canvas, bool isClosed)
    {
        // In its own units the front reaches from about -230, at the blade, to 194 on the right.
        // The shift of 20 brings its middle close to 0.
        using var front = canvas.At(20, 0);
        canvas.Oval(10, 0, 206, 12, Shadow.WithAlpha(130), blur: 8);
        Walls(canvas, isClosed);
        Fan(canvas, isClosed);
        Doors(canvas, isClosed);
        Canopy(canvas, isClosed);
        Blade(canvas, isClosed);
    }

    static void Walls(SKCanvas canvas, bool isClosed)
    {
        using var side = Svg("M-188 0L-228-22V-340L-188-398Z");
        canvas.Shape(side, Hex("FFD9A0"), Hex("E89A78"), Hex("A85A78"));
        canvas.Soft("M-188-22L-228-42V-22L-188 0Z", Hex("A85A78"), 3);
        canvas.Soft("M-188-206L-228-196V-184L-188-192Z", Brass, 3);
        using (var window = Svg("M-198-50L-219-59V-146Q-216-166-208-166T-198-148Z"))
        {
            // The frame is stroked before the pane is filled; the pane covers the inner half of
            // the line, and only the outer half stays as a border.
            canvas.ShapeLine(window, 8, Brass);
            canvas.Shape(window, isClosed ? Dark : Glowing);
        }
        // From the narrowest and tallest block to the widest and lowest. Each stands on the ground
        // and covers the one before, so only steps of 22, 26 and 30 units remain visible. The
        // reverse order would hide the steps.
        foreach (var (half, top) in new[] { (54, 478), (100, 456), (146, 430), (190, 400) })
        {
            canvas.Box(new(-half, -top, half, 0), 6, Plaster.Lighter(0.3f), Plaster, Hex("F4B488"), Shade);
            canvas.Box(new(-half - 4, -top - 2, half + 4, -top + 9), 4, Colors("FFF0B8 E89A3E"));
        }
        foreach (var x in new[] { -172, -146, 146, 172 })
        {
            canvas.Box(Around(x, -212, 14, 356), 7, Plaster.Lighter(0.6f), Hex("F8C496"), Shade.Lighter(0.1f));
            canvas.Box(Around(x + 8, -212, 4, 350), 2, Shade.WithAlpha(90));
        }
    }

    /// <summary>A window like a rising sun, with the two masks before it.</summary>
    static void Fan(SKCanvas canvas, bool isClosed)
    {
        using var arch = Svg("M-124-214A124 124 0 0 1 124-214Z");
        for (var turn = 200; turn <= 340; turn += 20)
        {
            SKPoint from = OnCircle(0, -214, 148, turn), to = OnCircle(0, -214, 168, turn);
            canvas.Rod(from.X, from.Y, to.X, to.Y, 8, isClosed ? Shade.Lighter(0.2f) : Brass);
        }
        canvas.RoundedShape(arch, 18, Colors("FFF0B8 F0A844 B8683E"));
        canvas.Shape(arch, isClosed ? Dark : Glowing);
        // The bars run to a radius of 130, beyond the 124 of the arch, and the clip trims them so
        // that they meet its rim without a gap.
        using (canvas.Inside(arch))
            for (var turn = 180; turn <= 360; turn += 20)
            {
                var rim = OnCircle(0, -214, 130, turn);
                canvas.Straight(0, -214, rim.X, rim.Y, 6, isClosed ? Hex("8A6A80") : Hex("E8863E"));
            }
        canvas.Thing("performing-arts", isClosed ? 10 : 0, isClosed ? -266 : -282, 156, turn: isClosed ? 24 : 0, shadow: 6);
    }

    static void Doors(SKCanvas canvas, bool isClosed)
    {
        canvas.Box(new(-128, -150, 128, 0), 4, isClosed ? Dark : Glowing);
        // Four doors 56 wide at steps of 64, so 8 units of the box behind them shine through
        // between two doors. The knobs land at -116, -12, 12 and 116: a pair in the middle, and
        // one at each outer edge.
        for (var x = -96; x <= 96; x += 64)
        {
            canvas.Box(Around(x, -62, 56, 124), 5, Crimson.Lighter(0.15f), Crimson.Mix(Shadow, 0.35f));
            canvas.Box(Around(x, -72, 34, 76), 17, isClosed ? Dark : Glowing);
            canvas.Disc(x + (x is -96 or 32 ? -20 : 20), -26, 4, Brass);
        }
        if (isClosed)
            foreach (var turn in new[] { -9, 7 })
            {
                // The turn also sets the height: -9 puts a board at y = -84, 7 puts one at -52, so
                // the two lean against each other.
                using var place = canvas.At(0, -66 + turn * 2, turn);
                canvas.Box(Around(0, 0, 250, 18), 4, Hex("E8B088"), Hex("A06A68"));
            }
        canvas.Box(new(-146, -8, 146, 5), 5, Colors("FFE6C0 C87A78"));
    }

    static void Canopy(SKCanvas canvas, bool isClosed)
    {
        using var front = Svg("M-180-204H180V-158Q0-116-180-158Z");
        // The underside begins behind the front, which is painted after it. The curve of the
        // front's lower edge is repeated in lower, so both must change together or the bulbs leave
        // the edge.
        using var below = Svg("M-180-162Q0-118 180-162L150-142Q0-96-150-142Z");
        using SKPath upper = Svg("M-180-204H180"), lower = Svg("M-180-158Q0-116 180-158");
        canvas.Shape(below, isClosed ? Dark : Glowing);
        canvas.Shape(front, Crimson.Lighter(0.3f), Crimson, Crimson.Mix(Shadow, 0.3f));
        canvas.Box(new(-118, -194, 118, -152), 10, isClosed ? Colors("B8A0A8 8A7490") : Colors("FFFFF4 FFEFC0"));
        // Five signs, 44 apart, from -88 to 88. When closed, only those at -44 and 88 are left, in
        // a dark colour.
        for (var i = 0; i < 5; i++)
            if (!isClosed || i is 1 or 4) canvas.JazzNote(i * 44 - 88, -173, 34, i, isClosed ? Dark[0] : i % 2 == 0 ? Crimson : Petrol);
        foreach (var edge in new[] { upper, lower })
        {
            canvas.Rod(edge, 11, Brass);
            using SKPathMeasure way = new(edge);
            // Measuring along the path keeps the bulbs evenly spaced on the curve as well. The
            // straight edge is 360 long and gets 17 of them, from 8 to 344.
            for (var at = 8f; at < way.Length; at += 21) Bulb(canvas, way.GetPosition(at), isClosed);
        }
    }

    /// <summary>The sign that one sees from far down the street.</summary>
    static void Blade(SKCanvas canvas, bool isClosed)
    {
        // The origin is the top of the sign, so when closed it swings from there, with its lower
        // end moving farthest.
        using var place = canvas.At(-206, -396, isClosed ? -7 : 0);
        canvas.Box(new(-24, 0, 24, 178), 20, Colors("3AA8B0 1E6A88 1C4674"));
        canvas.BoxLine(new(-20, 4, 20, 174), 17, 4, Brass);
        for (var i = 0; i < 3; i++)
        {
            using var star = Star(0, 34 + i * 54, 15, 0.5f);
            if (!isClosed) canvas.Glow(0, 34 + i * 54, 32, Hex("FFE890", 170));
            canvas.RoundedShape(star, 4, isClosed ? Hex("6A7A98") : Hex("FFF3B0"));
        }
    }

    static void Bulb(SKCanvas canvas, SKPoint spot, bool isClosed)
    {
        if (!isClosed) canvas.Glow(spot.X, spot.Y, 15, Hex("FFF0A0", 200));
        canvas.Disc(spot.X, spot.Y, 5, isClosed ? Hex("7A5A78") : Hex("FFFFEC"));
    }
}
