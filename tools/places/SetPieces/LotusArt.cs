/*
 * Draws a lotus leaf, a flower on a stalk and a flower that holds a flame, as extension methods on
 * the canvas. Each public method moves the canvas to (x, y) and scales it, so its shapes can use
 * fixed numbers; disposing that placement undoes it. Both flowers go through Petals, which fans
 * one shared outline around the origin.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Lotus, with and without its flower.</summary>
static class LotusArt
{
    static readonly SKPath Petal = Svg("M0 0Q-27-20-24-46Q-18-66 0-78Q18-66 24-46Q27-20 0 0Z");
    /// <summary>
    /// Turn in degrees and reach for each petal. The outermost pairs come first and the upright one
    /// last, so it lies on top.
    /// </summary>
    static readonly (int, float)[] FarPetals = [(-40, 0.94f), (40, 0.94f), (-20, 1), (20, 1), (0, 1.02f)];
    static readonly (int, float)[] NearPetals =
        [(-78, 0.86f), (78, 0.86f), (-56, 0.84f), (56, 0.84f), (-28, 0.8f), (28, 0.8f), (0, 0.74f)];

    public static void LotusLeaf(this SKCanvas canvas, float x, float y, float width, SKColor color)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        using var leaf = Svg("M0 0L34-17Q58-6 50 8Q34 24 0 23Q-46 22-52 2Q-48-20 0-22Q12-22 22-20Z");
        using var veins = Svg("M0 0L-40-6M0 0L-30 14M0 0L2 20M0 0L34 12M0 0L-14-18");
        canvas.Oval(4, 8, 52, 22, Shadow.WithAlpha(90), blur: 4);
        canvas.RoundedShape(leaf, 4, color.Lighter(0.4f), color, color.Mix(Shadow, 0.3f));
        canvas.ShapeLine(veins, 2, White.WithAlpha(90));
    }

    /// <summary>A lotus that holds its flower above the water; (x, y) is where its stalk comes out.</summary>
    public static void SunriseLotus(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        using var place = canvas.At(x, y, scale: height / 200);
        canvas.Oval(4, 2, 26, 6, Hex("062838", 120), blur: 3);
        using var stalk = Svg("M0 0Q-12-70 0-130");
        canvas.Rod(stalk, 8, Hex("5CB068"));
        // The petals' origin moves to the stalk's top. The tallest reaches 124 + 78 * 1.02, about
        // 204 units, which is close to the 200 that stand for the height.
        using var head = canvas.At(0, -124);
        Petals(canvas, color, [.. FarPetals, .. NearPetals]);
    }

    static void Petals(SKCanvas canvas, SKColor color, (int Turn, float Reach)[] petals)
    {
        foreach (var (turn, reach) in petals)
        {
            using var turned = canvas.At(0, 0, turn, reach);
            // Petals that lean left are lighter: a turn of -40 gives 0.58, a turn of 40 gives
            // 0.42.
            canvas.Shape(Petal, color, color.Lighter(0.5f + turn * -0.002f), Hex("FFF4D4"));
            canvas.Straight(0, -14, 0, -58, 1.4f, color.WithAlpha(90));
        }
    }

    /// <summary>A flower that lies on its leaf and holds a flame between its petals.</summary>
    public static void LotusLight(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Glow(0, -50, 130, Hex("FFF8CC", 230), Hex("C4F8C4", 90), Hex("B0F4CC", 0));
        canvas.LotusLeaf(0, 10, 190, Hex("3FA860"));
        canvas.Oval(4, 12, 52, 11, Hex("062838", 120), blur: 4);
        canvas.Scale(0.92f);
        // The order makes the depth: far petals, flame, then near petals over the flame's foot.
        Petals(canvas, Hex("F46070"), FarPetals);
        canvas.Body("M-17-48Q-24-84 0-122Q24-84 17-48Q0-34-17-48Z", Hex("FFC23E"));
        canvas.Body("M-9-50Q-12-72 0-94Q12-72 9-50Q0-42-9-50Z", Hex("FFF8CC"));
        Petals(canvas, Hex("F46070"), NearPetals);
    }
}
