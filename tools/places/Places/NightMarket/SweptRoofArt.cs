/*
 * Builds a town house by drawing one storey over and over. SweptRoofHouse moves the canvas to the
 * foot, then for each floor calls Floor and Roof, which both draw around the origin, and shifts
 * the canvas up for the next. Colours are mixed with the haze beforehand, so the two helpers know
 * nothing of distance.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Tall old town houses whose eaves turn up at the ends.</summary>
static class SweptRoofArt
{
    /// <summary>(x, y) is the middle of its foot. Haze is the colour of the distance, its alpha how far away it stands.</summary>
    public static void SweptRoofHouse(this SKCanvas canvas, float x, float y, float width, int floors, SKColor roof, SKColor haze)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        for (var floor = 0; floor < floors; floor++)
        {
            // Windows take less haze than walls: at alpha 128 a wall is half haze, a window about
            // 0.18, so its light still shows from afar.
            Floor(canvas, Tint(Hex("D8806A")), Tint(Hex("5A3068")), Hex("FFC860").Mix(haze.WithAlpha(255), haze.Alpha / 700f));
            Roof(canvas, Tint(roof.Lighter(0.3f)), Tint(roof.Mix(Shadow, 0.3f)));
            // The step up comes before the shrinking, so it counts in this storey's units: 76,
            // then 63.84, and so on.
            canvas.Translate(0, -76);
            canvas.Scale(0.84f);
        }

        SKColor Tint(SKColor color) => color.Mix(haze.WithAlpha(255), haze.Alpha / 255f);
    }

    static void Floor(SKCanvas canvas, SKColor lit, SKColor shaded, SKColor light)
    {
        canvas.Box(new(-42, -62, 42, 2), 2, shaded, lit, shaded);
        foreach (var left in new[] { -34, -10, 14 })
        {
            canvas.Box(new(left - 2, -44, left + 22, -8), 3, shaded);
            canvas.Box(new(left, -42, left + 20, -10), 2, light.Lighter(0.5f), light);
            canvas.Straight(left + 10, -42, left + 10, -10, 1.6f, shaded);
            canvas.Straight(left, -30, left + 20, -30, 1.6f, shaded);
        }
    }

    static void Roof(SKCanvas canvas, SKColor lit, SKColor shaded)
    {
        using var tiles = Svg("M-66-60Q-40-64-32-90H32Q40-64 66-60Q60-48 44-48H-44Q-60-48-66-60Z");
        using var rows = Svg("M-24-88Q-28-66-42-50M-12-88L-20-50M0-88V-50M12-88L20-50M24-88Q28-66 42-50");
        canvas.RoundedShape(tiles, 3, lit, shaded);
        canvas.ShapeLine(rows, 2, shaded.WithAlpha(150));
        canvas.Straight(-30, -90, 30, -90, 6, lit);
    }
}
