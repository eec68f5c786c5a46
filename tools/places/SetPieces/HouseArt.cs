/*
 * Draws whole cottages and the parts that other houses can borrow. Cottage sets up a scaled place,
 * paints walls, beams, door and windows from back to front, and then closes the top in one of two
 * ways: Rafters for a ruin, or Shingles with boards along the gable, and a RoofHole if nobody
 * lives there. Window, Awning, Shingles, RoofHole and Planks work in the caller's coordinates and
 * derive their details from the size they get.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Cottages, and what other houses need too: roofs, planks, awnings, windows with light in them.</summary>
static class HouseArt
{
    static readonly SKColor Beam = Hex("9A5E4C");

    /// <summary>Seen from a corner: its gable to the left, its long side in the shade. (x, y) is the middle of its foot.</summary>
    /// <param name="hasSmoke">False where the place lets it rise.</param>
    /// <param name="isRoofless">Nothing but its rafters is left, and planks bar its door.</param>
    public static void Cottage(this SKCanvas canvas, float x, float y, float width, SKColor roof, bool isLivedIn, bool hasSmoke = true, bool isRoofless = false)
    {
        using var place = canvas.At(x, y, scale: width / 210);
        canvas.Oval(8, 0, 108, 9, Shadow.WithAlpha(110), blur: 6);
        foreach (var (puffX, puffY, radius) in ((int, int, int)[])[(44, -206, 11), (54, -224, 15), (46, -244, 19)])
            if (isLivedIn && hasSmoke) canvas.Glow(puffX, puffY, radius, Hex("FFFAF0", 230), Hex("FFE9D8", 190), Hex("FFE9D8", 0));
        // The chimney comes before the roof, so that the slope, whose ridge is at -172, covers its
        // foot at -140 and leaves the upper 26 units in sight.
        canvas.Box(new(30, -198, 52, -140), 3, Colors("F6B08A 9A4A5E"));

        using var side = Svg("M18 0V-90H96V0Z");
        using var gable = Svg("M-92 0V-88L-36-158L20-88V0Z");
        using var beams = Svg("M-88-3V-86H94V-3M18-3V-86M-36-150V-88M-88-44L-62-86M18-44L-8-86");
        using var door = Svg("M-53 0V-38Q-36-66-19-38V0Z");
        canvas.Shape(side, Colors("EBC3A8 B98698"));
        canvas.Shape(gable, Colors("FFF9E6 FFE7C2 F3C79E"));
        canvas.ShapeLine(beams, 6, Beam);
        // The line is centred on the door's outline and the door is filled afterwards, so only the
        // outer half of the 6, a frame of 3, remains.
        canvas.ShapeLine(door, 6, Beam);
        canvas.Shape(door, Colors("4FB8B0 2A7A86"));
        foreach (var (left, top) in ((int, int)[])[(-80, -62), (-16, -62), (-48, -122), (46, -64)])
            canvas.Window(SKRect.Create(left, top, 25, 28), isLivedIn);

        // A ruin ends here and never uses the roof's colour. Its windows and smoke still follow
        // isLivedIn.
        if (isRoofless)
        {
            Rafters(canvas);
            return;
        }
        using var slope = Svg("M-38-172H52L112-80H30Z");
        using var boards = Svg("M-104-76L-38-168L28-76");
        canvas.Shingles(slope, 15, roof);
        if (!isLivedIn) canvas.RoofHole(50, -124);
        canvas.ShapeLine(boards, 17, roof.Mix(Shadow, 0.3f));
        using (canvas.At(-1, -3)) canvas.ShapeLine(boards, 11, roof.Lighter(0.3f));
    }

    static void Rafters(SKCanvas canvas)
    {
        using var bars = Svg("M-64-32L-8-12M-62-10L-10-34");
        canvas.ShapeLine(bars, 9, Beam.Lighter(0.25f));
        using var attic = Svg("M-36-158L20-88H96L54-158Z");
        canvas.Shape(attic, Hex("4A3060"), Hex("2E1A40"));
        // Rafters run from (along - 38, -168) to (along + 24, -82), with two exceptions that look
        // broken: 66 begins lower, at -140, and 44 stops at (50, -118) instead of (68, -82). The
        // remainder by 4 is 0 for 0, 44 and 88 and 2 for the others, so the shades alternate.
        foreach (var along in (int[])[0, 22, 44, 66, 88])
            canvas.Straight(along - 38, along == 66 ? -140 : -168, along + (along == 44 ? 6 : 24), along == 44 ? -118 : -82, 7, along % 4 == 0 ? Beam : Beam.Lighter(0.2f));
        canvas.Straight(-38, -166, 30, -166, 7, Beam.Lighter(0.3f));
        canvas.Straight(-100, -80, -38, -166, 11, Beam);
        canvas.Straight(-38, -166, 26, -80, 11, Beam);
    }

    /// <summary>Where the shingles have slid off, one sees the battens.</summary>
    public static void RoofHole(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        using var hole = Svg("M-26-4L-18-19L-6-14L0-22L14-16L24-2L18 6L26 16L6 20L-2 14L-14 20L-18 8Z");
        canvas.Shape(hole, Hex("2E1A40"), Hex("5A3A60"));
        using (canvas.Inside(hole))
        {
            foreach (var rafter in (int[])[-16, 2, 20]) canvas.Straight(rafter - 8, -26, rafter + 10, 24, 4, Beam);
            foreach (var batten in (int[])[-10, 7]) canvas.Straight(-30, batten, 30, batten, 3, Beam.Lighter(0.25f));
            // The hole's own outline, moved by (2, 4) and still clipped to the hole, leaves a
            // shadow inside its upper left edge. It comes last to fall on the battens too.
            using (canvas.At(2, 4)) canvas.ShapeLine(hole, 5, Hex("1E1030", 170), blur: 2);
        }
    }

    public static void Window(this SKCanvas canvas, SKRect box, bool isLit)
    {
        // Bars stay at least 3 wide: a box 25 wide would give 2.25 and gets 3, one 60 wide gets
        // 5.4. The frame grows outwards by this much, so the box is the pane alone.
        var bar = MathF.Max(3, box.Width * 0.09f);
        if (isLit) canvas.Glow(box.MidX, box.MidY, box.Width * 1.25f, Hex("FFD860", 130));
        canvas.Box(box.Inset(-bar), bar, Colors("FFF6E0 D9A98A"));
        canvas.Box(box, bar, isLit ? Colors("FFF9CC FFD05A FF9F3E") : Colors("6A5A86 3E2A58"));
        canvas.Straight(box.MidX, box.Top, box.MidX, box.Bottom, bar, Hex("F6DDBC"));
        canvas.Straight(box.Left, box.MidY, box.Right, box.MidY, bar, Hex("F6DDBC"));
    }

    /// <summary>Stripes that end in scallops.</summary>
    public static void Awning(this SKCanvas canvas, float left, float right, float top, float height, SKColor color)
    {
        // The last bit makes the count odd and at least 1, so the division below never meets zero.
        // 300 wide and 50 high gives 10.2, rounded to 10, then 11 stripes.
        var stripes = (int)MathF.Round((right - left) / height * 1.7f) | 1; // the same colour at both ends
        var pitch = (right - left) / stripes;
        canvas.Oval((left + right) / 2, top + height, (right - left) / 2, 8, Shadow.WithAlpha(90), blur: 5);
        for (var i = 0; i < stripes; i++)
        {
            var cloth = i % 2 == 0 ? color : Hex("FFF8E8");
            canvas.Box(SKRect.Create(left + i * pitch, top, pitch, height), 0, cloth.Lighter(0.3f), cloth);
            canvas.Disc(left + (i + 0.5f) * pitch, top + height, pitch / 2, cloth, cloth.Mix(Shadow, 0.18f));
        }
    }

    /// <summary>A slope of a roof, covered with rounded tiles.</summary>
    public static void Shingles(this SKCanvas canvas, SKPath slope, float size, SKColor color)
    {
        canvas.RoundedShape(slope, 8, color.Mix(Shadow, 0.2f));
        using var clip = canvas.Inside(slope);
        var (random, bounds) = (new Random(4), slope.Bounds);
        // Rows climb from the bottom, so each one laps over the row below. At size 15 a tile is
        // 22.5 high and a row rises 12, which hides 10.5 of the lower tile. Odd rows shift by half
        // a tile; the clip trims what overhangs.
        for (var (y, row) = (bounds.Bottom, 0); y > bounds.Top - size; y -= size * 0.8f, row++)
        {
            for (var x = bounds.Left - row % 2 * size / 2; x < bounds.Right + size; x += size)
            {
                var tile = color.Mix(Shadow, 0.24f * (y - bounds.Top) / bounds.Height).Lighter(0.22f * random.NextSingle());
                var box = SKRect.Create(x - size / 2, y - size * 1.5f, size - 1, size * 1.5f);
                canvas.Box(box, size * 0.45f, tile.Lighter(0.12f), tile, tile.Mix(Shadow, 0.3f));
            }
        }
    }

    /// <summary>Upright, side by side.</summary>
    public static void Planks(this SKCanvas canvas, SKRect box, int count, SKColor top, SKColor bottom)
    {
        var width = box.Width / count;
        canvas.Box(box, 3, bottom.Mix(Shadow, 0.3f));
        for (var i = 0; i < count; i++)
        {
            // Gives 0, 0.12, 0.06 and then repeats, so neighbours always differ without any chance
            // involved.
            var shade = i * 5 % 3 * 0.06f;
            var plank = SKRect.Create(box.Left + i * width, box.Top, width, box.Height).Inset(1.2f);
            canvas.Box(plank, 3, top.Mix(Shadow, shade), bottom.Mix(Shadow, shade));
        }
    }
}
