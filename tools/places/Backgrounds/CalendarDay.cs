/*
 * Paints the calendar's background: a round land cut into thirty jigsaw pieces, one of them a gap,
 * with a sun of that piece's shape above it. Piece gives an outline on a flat grid of unit
 * squares, and Spot bends grid points into the land's perspective; Loose uses the same outline
 * unbent for the sun and the balloons' cargo. Month paints sky, land, beam and sun in that order,
 * and Festival paints the balloons, clouds and figures in front. TodayColumn and TodayRow tie gap,
 * beam and sun together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Behind the puzzles of the calendar: a land of thirty pieces, and the sun of the day is the one that it lacks.</summary>
static class CalendarDay
{
    /// <summary>
    /// Static fields are set from top to bottom, so Gold and Side are still unset when this one is
    /// made. The two methods need them and must not run before the class is ready.
    /// </summary>
    public static readonly Background Picture = new(Month, Festival) { SmallTop = 225 };

    /// <summary>
    /// Today's piece is in the middle column, which puts the gap at about (540, 1189), straight
    /// below the sun. Another column would slant the beam.
    /// </summary>
    const int Columns = 5, Rows = 6, TodayColumn = 2, TodayRow = 3;

    static readonly SKColor Gold = Hex("FFC93C");

    /// <summary>A piece's side from (0, 0) to (100, 0), with its knob above.</summary>
    static readonly SKPoint[] Side = Sample("M0 0C30 7 47 9 41-6C28-20 32-36 50-36C68-36 72-20 59-6C53 9 70 7 100 0");

    /// <summary>The sun rises above the gap that has its shape.</summary>
    static void Month(SKCanvas canvas)
    {
        SKPoint sun = new(540, 490);
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("C4501C E87C1C F8A020 FCB434 F8A850 F08C5C DC6C74 A8508C"));
        canvas.Rays(sun.X, sun.Y, 1500, 24, Hex("FFF0A0", 130));
        Clouds(canvas, "E8844C", (80, 600, 440), (1010, 680, -480), (930, 260, 330), (150, 250, -300));
        Clouds(canvas, "DC6C5C", (540, 940, 560), (120, 1000, -520), (980, 1010, 560), (20, 1300, 480), (1070, 1330, -500), (60, 1620, -560), (1020, 1640, 560));
        Land(canvas, sun);
        Way(canvas, sun);
        Sun(canvas, sun);
        canvas.Falloff(new(540, 700), 1500, "FFFFFF FFFAEC F8DCC0 D89C94");
    }

    static void Land(SKCanvas canvas, SKPoint sun)
    {
        // Walks once around the grid. Each Edge leaves out its end, which the next one brings as
        // its start, so no corner comes twice.
        using var land = Polygon([.. Edge(0, 0, Columns, 0), .. Edge(Columns, 0, Columns, Rows), .. Edge(Columns, Rows, 0, Rows), .. Edge(0, Rows, 0, 0)]);
        using (canvas.At(0, 130)) canvas.ShapeLine(land, 60, Hex("8C2C50", 130), blur: 26);
        // Fourteen layers from the deepest up, each lighter than the one below, build the
        // thickness; the green surface then covers the last.
        for (var deep = 84; deep > 0; deep -= 6)
            using (canvas.At(0, deep)) canvas.RoundedShape(land, 12, Hex("FFD45C").Mix(Hex("B85028"), deep / 84f));
        canvas.RoundedShape(land, 12, Colors("B4EC6C 5CD484 34BC94 2CA4A4"));
        // Fields and river are drawn past the coast and cut off by it.
        using (canvas.Inside(land))
        {
            canvas.CropField("M-40 780H360Q330 900 220 1000Q120 1060-40 1060Z", new(420, 560), Hex("F8D45C"), Hex("E0A83C"));
            canvas.CropField("M700 780H1120V1130Q900 1120 800 1010Q720 920 700 780Z", new(640, 560), Hex("F48CA8"), Hex("C8609C"));
            canvas.CropField("M-40 1300Q200 1240 360 1330Q420 1450 380 1600H-40Z", new(420, 700), Hex("B49CF0"), Hex("7C6CD0"));
            using var river = LaneArt.Edges("M560 760C560 880 330 900 330 1040C330 1220 800 1160 790 1330C780 1440 640 1480 640 1640", 0.5f, y => 26 + (y - 760) * 0.09f).Strip();
            canvas.ShapeLine(river, 16, Hex("1C6C8C", 130), blur: 7);
            canvas.ShapeLine(river, 9, Hex("FFF0B0"));
            canvas.Shape(river, Colors("C8F8F0 5CD0E0 2C9CD8 2C7CCC"));
        }
        for (var day = 0; day < Columns * Rows; day++)
        {
            // Days count along the rows: day 17 gives row 3 and column 2, which is today's piece.
            var (row, column) = Math.DivRem(day, Columns);
            // Every point goes through Spot by itself, so neighbours still meet along their bent
            // sides.
            using var piece = Polygon([.. Piece(column, row).Select(Spot)]);
            if ((column, row) == (TodayColumn, TodayRow)) Gap(canvas, piece);
            else
            {
                canvas.Shape(piece, (column + row) % 2 == 0 ? Hex("FFF8C0", 44) : Hex("0C5C80", 40));
                using (canvas.Inside(piece)) canvas.ShapeLine(piece, 20, Hex("14607C", 70), blur: 6);
            }
            // Seams grow wider and stronger towards the player, up to 10 wide with an opacity of
            // 240 in row 5. A seventh row would ask for 270, more than a byte holds.
            canvas.ShapeLine(piece, 5 + row, Hex("FFDC7C", (byte)(90 + row * 30)));
        }
        // Trees and cottages stand on the pieces, so they come after the seams.
        canvas.TreesInLight(sun, Hex("5CBF62"), Hex("1F6A70"), (330, 850, 100), (760, 850, 110), (820, 870, 80), (170, 1200, 140), (930, 1230, 160));
        canvas.Cottage(250, 900, 130, Hex("F0605C"), isLivedIn: true);
        canvas.Cottage(880, 990, 130, Hex("5C8CF0"), isLivedIn: true);
    }

    /// <summary>There the light of the clouds below comes up.</summary>
    static void Gap(SKCanvas canvas, SKPath piece)
    {
        // The fill that follows covers the inner half of this line and leaves a glow around the
        // gap.
        canvas.ShapeLine(piece, 30, Hex("FFF0A0", 200), blur: 14);
        canvas.Shape(piece, Colors("B85028 FFB83C FFF0A8"));
    }

    /// <summary>The light on which the piece will come down to its gap.</summary>
    static void Way(SKCanvas canvas, SKPoint sun)
    {
        // Half a piece beyond its corner is the middle of the gap. The beam is computed from there
        // and follows when today's piece changes.
        var gap = Spot(new(TodayColumn + 0.5f, TodayRow + 0.5f));
        using var beam = Svg($"M{sun.X - 130} {sun.Y}H{sun.X + 130}L{gap.X + 90} {gap.Y}Q{gap.X} {gap.Y + 50} {gap.X - 90} {gap.Y}Z");
        using var light = Strokes.Fill(sun.Y, gap.Y + 30, Hex("FFF4A0", 200), Hex("FFF0A0", 130), Hex("FFECA0", 50));
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16);
        canvas.DrawPath(beam, light);
    }

    static void Sun(SKCanvas canvas, SKPoint sun)
    {
        canvas.Glow(sun.X, sun.Y, 470, Hex("FFEC84", 230), Hex("FFDC68", 140), Hex("FFD060", 0));
        // The same column and row as the gap give the same knobs and notches, but without Spot the
        // piece stays square and upright.
        using var piece = Loose(TodayColumn, TodayRow, 300, 300);
        using var place = canvas.At(sun.X, sun.Y, -8);
        canvas.ShapeLine(piece, 44, Hex("D8641C", 150), blur: 14);
        using (canvas.At(6, 20)) canvas.RoundedShape(piece, 16, Hex("C4541C"));
        canvas.RoundedShape(piece, 16, Colors("FFF4A0 FFDC4C FFAC24"));
        using (canvas.Inside(piece)) canvas.ShapeLine(piece, 26, Hex("FFFDE0", 200), blur: 6);
    }

    /// <summary>Balloons bring the days to come, and somebody can hardly wait for the piece of today.</summary>
    static void Festival(SKCanvas canvas)
    {
        var cloths = Colors("E8405C FFF0B8 1CA8A8 FFF0B8");
        canvas.Pennants(new(-30, -90), new(540, -250), 50, 46, cloths);
        canvas.Pennants(new(540, -250), new(1110, -90), 50, 46, cloths);
        Delivery(canvas, 180, 172, 0.47f, Colors("E8405C FFF0C0"), 2, 4);
        Delivery(canvas, 828, 166, 0.44f, Colors("1CA8A8 FFF0C0"), 2, 3);
        Clouds(canvas, "D0586C", (60, 1800, 520), (1020, 1810, -540), (330, 1990, 620), (800, 2000, -640), (540, 2120, 700));
        Clouds(canvas, "D0586C", (90, 2290, 640), (1000, 2300, -660), (540, 2340, 760));
        Gift(canvas, 276, 1330);
        using (canvas.At(800, 1340, scale: 1.15f))
        {
            // The tail goes first, so that the puppy's body covers its root.
            using (canvas.At(64, -78)) canvas.PuppysTail();
            canvas.WaffleThePuppy();
        }
        foreach (var (x, y, size) in new[] { (300, 90, 30), (50, 60, 22), (1030, 40, 28), (700, 216, 20), (30, 1560, 26), (1050, 1600, 32) })
            canvas.Spark(x, y, size, Hex("FFFBD0"));
    }

    static void Clouds(SKCanvas canvas, string shade, params (float X, float Foot, float Width)[] clouds)
    {
        foreach (var (x, foot, width) in clouds) canvas.Billow(x, foot, width, Hex("FFE08C"), Hex(shade));
    }

    static void Delivery(SKCanvas canvas, float x, float y, float size, SKColor[] cloth, int column, int row)
    {
        using var place = canvas.At(x, y, scale: size);
        // The ropes draw together from 70 to 21 on either side; the islet and the balloon painted
        // after them hide their ends.
        foreach (var side in new[] { -70, -24, 24, 70 }) canvas.Straight(side, 0, side * 0.3f, -100, 3, Hex("8C4C3C"));
        Islet(canvas, 0, 0, 170, column, row);
        // This move has no using of its own and lasts until place ends, so anything added below
        // would hang at the balloon's height.
        canvas.Translate(0, -96);
        canvas.BalloonCloth(cloth);
    }

    /// <summary>A piece that lies flat, with the land on it.</summary>
    static void Islet(SKCanvas canvas, float x, float y, float width, int column, int row)
    {
        using var place = canvas.At(x, y);
        using var piece = Loose(column, row, width * 0.72f, width * 0.34f);
        // For a width of 170 the side is eight layers, from 22.1 down to 1.1, with the darkest at
        // the bottom.
        for (var deep = width * 0.13f; deep > 0; deep -= 3)
            using (canvas.At(0, deep)) canvas.RoundedShape(piece, 8, Hex("FFD45C").Mix(Hex("B04C30"), deep / width * 7));
        canvas.RoundedShape(piece, 8, Hex("FFE88C"));
        canvas.Shape(piece, Colors("B4E86C 5CC880 2CA088"));
    }

    static void Gift(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, scale: 1.3f);
        canvas.GroundShadow(0, 0, 50);
        canvas.Soft("M-46-62H46L42 0Q0 8-42 0Z", Hex("8C54DC"));
        canvas.Soft("M-11-62H11V4H-11Z", Gold, 4);
        canvas.Soft("M-52-80H52V-58Q0-50-52-58Z", Hex("A874F0"));
        canvas.Soft("M-12-80H12V-56H-12Z", Gold, 4);
        canvas.Soft("M0-80Q-24-118-46-104Q-52-82 0-80ZM0-80Q24-118 46-104Q52-82 0-80Z", Gold, 6);
    }

    /// <summary>Around (0, 0).</summary>
    static SKPath Loose(int column, int row, float width, float height) =>
        Polygon([.. Piece(column, row).Select(spot => new SKPoint((spot.X - column - 0.5f) * width, (spot.Y - row - 0.5f) * height))]);

    /// <summary>Flat, each a unit wide and high. What is a knob of one is a notch of its neighbour.</summary>
    static IEnumerable<SKPoint> Piece(int column, int row)
    {
        // Clockwise from the upper left, which makes the sides top, right, bottom and left, and a
        // knob of 1 points outwards on each of them.
        SKPoint[] corners = [new(column, row), new(column + 1, row), new(column + 1, row + 1), new(column, row + 1)];
        // Right and bottom take the neighbour's value with its sign turned. Today's piece, (2, 3),
        // gets 1, -1, 1, 1: knobs above, below and on the left, and a notch on the right, into
        // which the left knob of (3, 3) fits.
        int[] knobs = [Up(column, row), -Aside(column + 1, row), -Up(column, row + 1), Aside(column, row)];
        for (var i = 0; i < 4; i++)
        {
            SKPoint from = corners[i], way = corners[(i + 1) % 4] - from;
            // Turns Side into the direction of this side. Neighbours walk their common side in
            // opposite directions, so Side has to look the same from both ends or gaps would open.
            foreach (var spot in Side)
                yield return new(from.X + way.X * spot.X - way.Y * spot.Y * knobs[i], from.Y + way.Y * spot.X + way.X * spot.Y * knobs[i]);
        }

        // The outer sides get 0, which flattens the knob to a straight coast.
        static int Up(int column, int row) => row is 0 or Rows ? 0 : (column + row / 2) % 2 == 1 ? 1 : -1;
        static int Aside(int column, int row) => column is 0 or Columns ? 0 : (row + column / 2) % 2 == 0 ? 1 : -1;
    }

    static IEnumerable<SKPoint> Edge(float column, float row, float toColumn, float toRow) =>
        Enumerable.Range(0, 20).Select(i => Spot(new(float.Lerp(column, toColumn, i / 20f), float.Lerp(row, toRow, i / 20f))));

    /// <summary>The pieces are square, and yet their land is round: wider and lower towards the player.</summary>
    static SKPoint Spot(SKPoint flat)
    {
        // Brings the grid to -1 to 1 both ways, with (0, 0) in its middle. Points have to stay
        // within the grid: beyond it the power below can get a negative base and yield no number.
        float across = flat.X * 2 / Columns - 1, down = flat.Y * 2 / Rows - 1;
        var near = 0.5f + 0.5f * down * MathF.Sqrt(1 - across * across / 2);
        // The roots pull the corners in and make the square round: the near right corner lands at
        // about (919, 1427), while the middle of the near edge lies at (540, 1560). The width
        // grows with near, from 480 to 546 on either side.
        return new(540 + across * MathF.Sqrt(1 - down * down / 2) * (480 + 66 * near), 730 + 830 * MathF.Pow(near, 1.1f));
    }

    static SKPoint[] Sample(string side)
    {
        const int steps = 40;
        using var line = Svg(side);
        using var measure = new SKPathMeasure(line);
        // Forty points evenly spaced along the line, scaled to a side of length 1. The end is left
        // out, since the next side starts there.
        return [.. Enumerable.Range(0, steps).Select(i => measure.GetPosition(measure.Length * i / steps)).Select(spot => new SKPoint(spot.X / 100, spot.Y / 100))];
    }
}
