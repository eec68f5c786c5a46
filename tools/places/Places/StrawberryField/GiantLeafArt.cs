/*
 * Draws a leaf of three toothed leaflets from shapes that are built once, 100 long, and then
 * scaled to the wanted length. Side holds one edge, from which Whole, Far and the veins are
 * derived. GiantLeaf calls Leaflet for each of its three parts, and Leaflet stacks shadow,
 * thickness and surface through its local function Lay.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Strawberry leaves so large that one can park a tractor on them. They lie on the ground.</summary>
static class GiantLeafArt
{
    const float Lying = 0.44f, Length = 100;
    const int Teeth = 9;

    /// <summary>
    /// Static fields are set in the order they are written, so this one has to stay above the
    /// shapes that read it. Each tooth takes four points: its width grows from 0.91 to about 0.98
    /// and drops back at the next notch.
    /// </summary>
    static readonly SKPoint[] Side = [.. Enumerable.Range(0, Teeth * 4 + 1).Select(i =>
    {
        var along = i / (Teeth * 4f);
        var tooth = 1 - i % 4 / 4f; // each rises slowly and ends in a notch
        // The power of 0.82 moves the widest spot to about 43 percent of the length. At the tip
        // the sine comes out a hair below zero, and without Max the outer power would give NaN.
        return new SKPoint(along * Length, Length * 0.43f * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(along, 0.82f))), 0.75f) * (1 - 0.09f * tooth));
    })];

    static readonly SKPath
        Whole = Polygon([.. Side, .. Side.Reverse().Select(spot => new SKPoint(spot.X, -spot.Y))]),
        Far = Polygon([.. Side.Select(spot => new SKPoint(spot.X, -spot.Y)), new(0, 0)]),
        Rib = Svg("M0 0Q50 2 94 0"), Veins = Veined();

    /// <summary>Its stalk ends at (x, y), its middle leaflet points to where it is turned: 90 is towards the player. With a flatness of 1 it hangs in the air.</summary>
    public static void GiantLeaf(this SKCanvas canvas, float x, float y, float length, float turn, SKColor color, float flatness = Lying)
    {
        // The middle leaflet comes last and covers the roots of the two shorter ones.
        foreach (var side in (int[])[-96, 96, 0]) Leaflet(canvas, x, y, length * (side == 0 ? 1 : 0.86f), turn + side, color, flatness);
    }

    static void Leaflet(SKCanvas canvas, float x, float y, float length, float turn, SKColor color, float flatness)
    {
        SKColor dark = color.Mix(Hex("0A5264"), 0.6f), light = color.Mix(Hex("F8FFA0"), 0.42f);
        Lay(length * 0.11f, () => canvas.ShapeLine(Whole, 9, Hex("0C2450", 120), blur: 5));
        Lay(length * 0.045f, () => canvas.RoundedShape(Whole, 4, dark));
        Lay(0, () =>
        {
            using (var paint = new SKPaint { IsAntialias = true })
            {
                paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(Length, 0), [dark, color, color.Mix(light, 0.4f)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
                canvas.DrawPath(Whole, paint);
            }
            canvas.Shape(Far, light.WithAlpha(90));
            canvas.ShapeLine(Veins, 1.5f, light.WithAlpha(150));
            using (canvas.At(0, 1.6f)) canvas.ShapeLine(Rib, 3, dark.WithAlpha(120), blur: 1);
            canvas.ShapeLine(Rib, 2.4f, light.Lighter(0.3f));
            canvas.ShapeLine(Whole, 1.5f, light.WithAlpha(170));
        });

        void Lay(float down, Action draw)
        {
            using var place = canvas.At(x, y + down);
            // The turn acts first and the flattening after it, so a leaf shrinks towards the
            // ground whichever way it points: one of 200 turned to 90 reaches down only 88.
            canvas.Scale(length / Length, length / Length * flatness);
            canvas.RotateDegrees(turn);
            draw();
        }
    }

    static SKPath Veined()
    {
        using var veins = new SKPathBuilder();
        for (var i = 1; i < Teeth; i++)
            foreach (var side in (int[])[-1, 1])
            {
                // Every fourth point is a notch, so the veins run to the notches and stop at 92
                // percent of the way.
                var tip = Side[i * 4];
                veins.MoveTo(tip.X - 14 - i * 0.4f, 0);
                veins.QuadTo(tip.X - 6, side * tip.Y * 0.4f, tip.X, side * tip.Y * 0.92f);
            }
        return veins.Detach();
    }
}
