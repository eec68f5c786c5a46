/*
 * Draws the parts of a city street: houses with windows, shop fronts, a water tower and a lamp.
 * Each method can be called alone and in any order; they share only the colours below. CityBlock
 * takes its chance from the caller, so a seeded one gives the same house again, and houses that
 * share one depend on the order in which they are drawn.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a big city is made of, on a warm evening.</summary>
static class BigCityArt
{
    public static readonly SKColor Petrol = Hex("2E7288"), Night = Hex("1B3F6A"), Crimson = Hex("E23E52"), Brass = Hex("F4B24A");

    /// <summary>A house with rows of windows, some of them lit. Depth is how dark the others are.</summary>
    public static void CityBlock(
        this SKCanvas canvas, SKRect wall, SKColor color, SKColor light, int columns, int rows, Random chance, float depth = 0.35f)
    {
        canvas.Box(wall, 2, color.Lighter(0.08f), color, color.Mix(Hex("FFC080"), 0.25f));
        var (width, height) = (wall.Width / columns, wall.Height / rows);
        // One index counts row by row: with 4 columns, window 6 is in column 2 of row 1, so its
        // middle is 2.5 widths and 1.6 heights from the wall's corner.
        for (var i = 0; i < columns * rows; i++)
        {
            float x = wall.Left + (i % columns + 0.5f) * width, y = wall.Top + (i / columns + 0.6f) * height;
            var window = Around(x, y, width * 0.5f, height * 0.56f);
            // 0, 1 and 2 out of five numbers light the window, so about three in five are lit.
            if (chance.Next(5) < 3) canvas.Box(window, width * 0.06f, light.Lighter(0.4f), light);
            else canvas.Box(window, width * 0.06f, color.Mix(Night, depth), color.Mix(Night, depth * 0.6f));
            // It covers up to half of the window, lit or not. Each window thus takes two numbers
            // from chance, whichever colour it got.
            var blind = window.Height * chance.Between(0, 0.5f);
            canvas.Box(new(window.Left, window.Top, window.Right, window.Top + blind), width * 0.06f, light.Mix(color, 0.45f));
            canvas.Box(Around(x, window.Bottom + height * 0.03f, width * 0.62f, height * 0.06f), 2, color.Lighter(0.35f), color);
        }
    }

    /// <summary>The ground floor, with a light and an awning in every shop.</summary>
    public static void CityShops(this SKCanvas canvas, SKRect front, int count)
    {
        canvas.Box(front, 0, Petrol.Mix(Night, 0.5f));
        for (var i = 0; i < count; i++)
        {
            var shop = SKRect.Create(front.Left + i * front.Width / count, front.Top, front.Width / count, front.Height).Inset(9);
            canvas.Box(shop, 4, Colors("FFF6C8 FFCB62 F08A50"));
            // The awning comes after its shop and is 4 wider on both sides, so it hides the upper
            // edge. Red and brass take turns, beginning with red.
            canvas.Awning(shop.Left - 4, shop.Right + 4, front.Top - 4, front.Height * 0.26f, i % 2 == 0 ? Crimson : Brass);
        }
    }

    public static void RoofWaterTower(this SKCanvas canvas, float x, float foot)
    {
        // The legs lean inwards and end 8 above the bottom of the tank, which is drawn next and
        // covers their tops.
        foreach (var side in new[] { -40, -14, 14, 40 }) canvas.Rod(x + side, foot, x + side * 0.9f, foot - 60, 7, Night.Lighter(0.15f));
        canvas.Across($"M{x - 52} {foot - 150}H{x + 52}L{x + 48} {foot - 52}H{x - 48}Z", "FFB070 B8605A 5A3A68");
        foreach (var y in new[] { 74, 100, 126 }) canvas.Straight(x - 50, foot - y, x + 50, foot - y, 3, Night.WithAlpha(120));
        // The roof starts 4 below the top of the tank, so that no gap shows between them.
        canvas.Across($"M{x - 60} {foot - 146}L{x} {foot - 196}L{x + 60} {foot - 146}Z", "FFC890 A85A60 4A3464");
    }

    /// <summary>
    /// At size 1 it is 476 high, up to the top of the middle globe; all its measures grow with
    /// size.
    /// </summary>
    public static void GlobeLamp(this SKCanvas canvas, float x, float foot, float size)
    {
        using var place = canvas.At(x, foot, scale: size);
        canvas.Oval(6, 0, 44, 9, Shadow.WithAlpha(120), blur: 5);
        canvas.Rod(0, -20, 0, -400, 15, Petrol);
        foreach (var (y, width) in new[] { (-10, 64), (-30, 42), (-110, 28), (-330, 26) })
            canvas.Box(Around(0, y, width, 20), 9, Petrol.Lighter(0.4f), Petrol, Night);
        using var arms = Svg("M-52-392Q-52-340 0-336Q52-340 52-392");
        canvas.Rod(arms, 10, Petrol);
        // The outer globes cover the ends of the arms. The middle one comes last, so its glow also
        // falls on the other two.
        foreach (var (side, y) in new[] { (-52, -418), (52, -418), (0, -446) })
        {
            canvas.Glow(side, y, 84, Hex("FFF0B0", 190), Hex("FFD070", 70), Hex("FFD070", 0));
            canvas.Ball(side, y, 30, Hex("FFFFF0"), Hex("FFC860"));
        }
    }
}
