/*
 * Draws two props for the garden scenes, a floating paper umbrella and a tea picker's basket, as
 * extension methods on the canvas. Each moves to its place and scales by width / 200, so the
 * numbers within are for a prop about 200 wide, and callers set only place, size and, for the
 * umbrella, turn and colours.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a feast in the garden leaves behind.</summary>
static class GardenFeastArt
{
    static readonly SKColor Plum = ShrineBuildings.Plum;

    /// <summary>Oiled paper on twenty ribs, open, as it floats; (x, y) is its tip.</summary>
    public static void PaperUmbrella(this SKCanvas canvas, float x, float y, float width, float turn, SKColor paper, SKColor band)
    {
        const int ribs = 20;
        using var place = canvas.At(x, y, scale: width / 200);
        // The shadow is already an oval and therefore comes before the canvas is flattened.
        canvas.Oval(10, 24, 100, 78, Hex("123468", 150), blur: 8);
        // From here on circles become ovals, as for an umbrella seen at a slant.
        canvas.Scale(1, 0.8f);
        for (var i = 0; i < ribs; i++)
        {
            // Each fold takes 18 degrees: with no turn the first runs from 0 to 18 with its middle
            // at 9. The control point at 92 instead of 100 draws the hem inwards between the ribs.
            float from = i * 360f / ribs + turn, middle = from + 180f / ribs;
            SKPoint left = OnCircle(0, 0, 100, from), inner = OnCircle(0, 0, 92, middle), right = OnCircle(0, 0, 100, from + 360f / ribs);
            // Brightest at 235 degrees, the upper left, and darkest opposite at 55. As middle
            // includes the turn, a turned umbrella keeps its light on the same side.
            var light = 0.5f + 0.5f * MathF.Cos((middle - 235) * MathF.PI / 180);
            using var fold = Svg($"M0 0L{left.X} {left.Y}Q{inner.X} {inner.Y} {right.X} {right.Y}Z");
            canvas.Shape(fold, paper.Mix(Plum, 0.46f * (1 - light)).Mix(Hex("FFF8D0"), 0.34f * light));
            canvas.Straight(0, 0, left.X, left.Y, 1, Plum.WithAlpha(90));
        }
        canvas.OvalLine(0, 0, 64, 64, 15, band.WithAlpha(170));
        canvas.OvalLine(0, 0, 86, 86, 2, band.WithAlpha(170));
        for (var i = 0; i < 10; i++)
        {
            // Steps of 36 degrees put a blossom on every second rib.
            var spot = OnCircle(0, 0, 64, i * 36 + turn);
            canvas.Blossom(spot.X, spot.Y, 8, paper.Lighter(0.2f));
        }
        canvas.Disc(0, 0, 13, band, paper.Mix(Plum, 0.5f));
        canvas.Disc(0, -3, 6, Plum);
    }

    /// <summary>Full of tea leaves, and with a hat of straw on top: whoever picked them sleeps under a tree.</summary>
    public static void PickersBasket(this SKCanvas canvas, float x, float foot, float width)
    {
        using var place = canvas.At(x, foot, scale: width / 200);
        canvas.GroundShadow(0, 0, 100);
        using var basket = Svg("M-84-90H84Q80-30 58 0H-58Q-80-30-84-90Z");
        canvas.Body(basket, Hex("E0A458"));
        // Odd rows move by 7, about half of the step of 15, which makes the weave; the clip trims
        // it to the slanting sides.
        using (canvas.Inside(basket))
            for (var row = 0; row < 6; row++)
                for (var column = -6; column <= 6; column++)
                    canvas.Box(Around(column * 15 + row % 2 * 7, -84 + row * 16, 13, 13), 4, Hex("FFDC98", 210), Hex("B8683C", 150));
        canvas.Leafage(new(-88, -132, 88, -74), 11, Hex("5CC060"));
        // Laid over the leaves, so that they seem to rise from inside the rim.
        canvas.Rod(-84, -88, 84, -88, 12, Hex("F0BC70"));
        using var hat = canvas.At(54, -126, 14);
        using var straw = Svg("M-100 20Q-50-34 0-62Q50-34 100 20Q0 46-100 20Z");
        canvas.Body(straw, Hex("FFD27C"));
        using var clip = canvas.Inside(straw);
        // The straws spread from the hat's tip and are drawn past its brim, where the clip ends
        // them.
        for (var i = -9; i <= 9; i++) canvas.Straight(0, -62, i * 13, 44, 1.6f, Hex("A8603C", 120));
        for (var i = 1; i < 5; i++) canvas.OvalLine(0, -58, i * 25, i * 20, 1.6f, Hex("A8603C", 90));
    }
}
