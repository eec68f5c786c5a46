/*
 * Paints a house front as a grid of equal cells with a window in each. TownHouse lays down the
 * wall and its bricks, then the windows row by row, then the ledges and the cornice, which so
 * cover any glow that spills onto them. A null tenant makes Window paint a dark pane instead of a
 * lit one. The bricks are scattered from a seed taken from the wall's position, so a redraw
 * repeats them.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>An old house in the city, late at night: most of it sleeps, and where there's light, somebody listens.</summary>
static class TownHouseArt
{
    static readonly Cast.Bust[] Tenants = [.. Cast.Diners.Values];

    /// <param name="awake">The lit windows, counted from the upper left one.</param>
    public static void TownHouse(this SKCanvas canvas, SKRect wall, SKColor color, int columns, int floors, params int[] awake)
    {
        canvas.Box(wall, 0, color.Mix(Shadow, 0.22f), color, color.Mix(Hex("FFB080"), 0.3f));
        Bricks(canvas, wall, color);
        var (width, height) = (wall.Width / columns, wall.Height / floors);
        for (var i = 0; i < columns * floors; i++)
        {
            // The origin is the middle of the cell's lower edge: in three columns, window 4 stands
            // 1.5 widths from the left and 2 heights below the top. The scale makes each cell 136
            // units high for Window.
            using var place = canvas.At(wall.Left + (i % columns + 0.5f) * width, wall.Top + (i / columns + 1) * height, scale: height / 136);
            // The cell's width is turned into Window's units before the limit applies: 100 wide
            // and 136 high gives 33, while 100 by 68 would give 66 and gets 46. The tenant follows
            // from the window's number and the column count, so the order of awake doesn't matter,
            // and numbers outside the grid light nothing.
            Window(canvas, MathF.Min(46, width * 0.33f * 136 / height), color, Array.IndexOf(awake, i) < 0 ? null : Tenants[(i * 5 + 3 * columns) % Tenants.Length]);
        }
        for (var floor = 1; floor < floors; floor++)
        {
            var y = wall.Top + floor * height;
            canvas.Box(new(wall.Left, y + 4, wall.Right, y + 14), 0, Shadow.WithAlpha(70), Shadow.Clear());
            canvas.Box(new(wall.Left - 2, y - 5, wall.Right + 2, y + 5), 3, color.Lighter(0.5f), color.Lighter(0.12f));
        }
        Cornice(canvas, wall, color);
    }

    /// <summary>Only here and there, as one remembers a wall.</summary>
    static void Bricks(SKCanvas canvas, SKRect wall, SKColor color)
    {
        var chance = new Random((int)(wall.Left + wall.Top));
        for (var y = wall.Top + 40; y < wall.Bottom - 10; y += 13)
            if (chance.Next(3) == 0)
                canvas.Box(SKRect.Create(chance.Between(wall.Left + 4, wall.Right - 28), y, 24, 10), 3, color.Lighter(0.16f).WithAlpha(150));
    }

    static void Cornice(SKCanvas canvas, SKRect wall, SKColor color)
    {
        var (left, right, top) = (wall.Left, wall.Right, wall.Top);
        canvas.Box(new(left, top + 20, right, top + 48), 0, Shadow.WithAlpha(120), Shadow.Clear());
        for (var x = left + 12; x < right; x += 20) canvas.Box(Around(x, top + 15, 10, 12), 3, color.Lighter(0.55f), color.Mix(Shadow, 0.2f));
        canvas.Box(new(left - 8, top - 6, right + 8, top + 12), 4, color.Lighter(0.6f), color.Lighter(0.1f));
        canvas.Box(new(left - 14, top - 18, right + 14, top - 4), 5, color.Lighter(0.8f), color.Lighter(0.3f));
    }

    /// <summary>It stands on the floor's edge at (0, 0), 118 high.</summary>
    static void Window(SKCanvas canvas, float half, SKColor wall, Cast.Bust? tenant)
    {
        // The path text needs decimal points; a decimal comma would split one coordinate into two.
        // A larger value widens the sides and top but leaves the foot at -22.
        string Arch(float more) => FormattableString.Invariant($"M{-half - more}-22V-84Q{-half - more} {-104 - more} 0 {-104 - more}T{half + more}-84V-22Z");
        using SKPath frame = Svg(Arch(8)), pane = Svg(Arch(0));
        if (tenant != null) canvas.Glow(0, -60, half * 2.2f, Hex("FFB858", 170), Hex("FF9A60", 60), Hex("FF9A60", 0));
        canvas.Shape(frame, wall.Lighter(0.6f), wall.Lighter(0.2f));
        canvas.Shape(pane, tenant != null ? Colors("FFFBD8 FFD670 FFA050") : Colors("22386E 34588C 4A7AA0"));
        using (canvas.Inside(pane))
            if (tenant != null)
            {
                using (canvas.At(half * 0.06f, -30 - half * 0.78f)) canvas.Portrait(tenant, half * 1.7f);
                // The curtains are centred just outside the pane, and the clip leaves only their
                // inner part.
                foreach (var side in new[] { -1, 1 }) canvas.Oval(side * half * 1.02f, -66, half * 0.3f, 62, Hex("E2566A"));
            }
            else
            {
                canvas.Straight(0, -110, 0, -20, 5, wall.Lighter(0.2f));
                canvas.Straight(-half, -62, half, -62, 5, wall.Lighter(0.2f));
                using var gleam = Svg(FormattableString.Invariant($"M{-half}-34L{half * 0.4f}-110H{half * 0.9f}L{-half * 0.5f}-22H{-half}Z"));
                canvas.Shape(gleam, White.WithAlpha(34));
            }
        canvas.Box(new(-half - 14, -24, half + 14, -14), 4, wall.Lighter(0.7f), wall.Lighter(0.2f));
        if (tenant == null) return;
        // The remainder makes the leaves uneven: for half = 33 they begin at -27, -31, -29 and -27
        // again. The box painted last hides their lower parts.
        for (var x = -half; x <= half; x += 11) canvas.Ball(x, -27 - (x + half) % 3 * 2, 8, Hex("8CE0A0"), Hex("2A7C70"));
        for (var x = -half + 5; x <= half; x += 19) canvas.Ball(x, -32, 5.5f, Hex("FFC8DC"), Hex("F0508C"));
        canvas.Box(new(-half - 8, -24, half + 8, -8), 5, Colors("F0A070 9A4A58"));
    }
}
