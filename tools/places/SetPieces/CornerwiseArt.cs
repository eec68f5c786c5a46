using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Things that stand with a corner towards the eye: one sees their long side, the short side at its right end, and their top.
/// A spot on them is so far along the long side, so far away from it, and so high.
/// </summary>
static class CornerwiseArt
{
    const float Upright = 0.92f;

    static readonly SKPoint Along = new(0.793f, 0.256f), Away = new(0.609f, -0.333f);

    public static SKPoint Spot(float along, float away, float height = 0) =>
        new(along * Along.X + away * Away.X, along * Along.Y + away * Away.Y - height * Upright);

    /// <summary>Until the returned value is disposed, x runs along and y runs down on an upright face.</summary>
    public static SKAutoCanvasRestore OnLongSide(this SKCanvas canvas, float away = 0) => Face(canvas, Along, Spot(0, away));

    /// <summary>Until the returned value is disposed, x runs away and y runs down on an upright face.</summary>
    public static SKAutoCanvasRestore OnShortSide(this SKCanvas canvas, float along) => Face(canvas, Away, Spot(along, 0));

    static SKAutoCanvasRestore Face(SKCanvas canvas, SKPoint across, SKPoint origin)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        canvas.Concat(new SKMatrix(across.X, 0, origin.X, across.Y, Upright, origin.Y, 0, 0, 1));
        return restore;
    }

    /// <param name="floor">From left to right it runs along, from top to bottom away.</param>
    public static void CornerwiseBlock(this SKCanvas canvas, SKRect floor, float bottom, float top, SKColor color, float edge = 4)
    {
        var (near, right) = (floor.Top, floor.Right);
        using (canvas.OnShortSide(right))
            canvas.Box(new(near, -top, floor.Bottom, -bottom), 2, color.Mix(Sunlight.Plum, 0.24f), color.Mix(Sunlight.Plum, 0.44f));
        using (canvas.OnLongSide(near))
            canvas.Box(new(floor.Left, -top, right, -bottom), 2, color.Lighter(0.16f), color, color.Mix(Sunlight.Plum, 0.12f));
        using var lid = Level(floor, top);
        using var rim = Polyline(Spot(floor.Left, near, top), Spot(right, near, top), Spot(right, floor.Bottom, top));
        canvas.RoundedShape(lid, edge * 0.6f, color.Lighter(0.5f), color.Lighter(0.28f));
        canvas.ShapeLine(rim, edge, color.Lighter(0.55f));
    }

    /// <summary>The same outline again and again, from one end to the other: a boiler, a vaulted roof.</summary>
    public static void CornerwiseSweep(this SKCanvas canvas, float from, float to, string outline, params SKColor[] colors)
    {
        using var shape = Svg(outline);
        for (var along = from; along <= to; along += 3)
            using (canvas.OnShortSide(along)) canvas.Shape(shape, colors);
    }

    public static void CornerwiseShadow(this SKCanvas canvas, SKRect floor)
    {
        using var shadow = Level(floor, 0);
        using var aside = canvas.At(8, 5);
        canvas.ShapeLine(shadow, 20, Sunlight.Plum.WithAlpha(70), blur: 7);
        canvas.Shape(shadow, Sunlight.Plum.WithAlpha(100));
    }

    static SKPath Level(SKRect floor, float height) => Polygon(
        Spot(floor.Left, floor.Top, height), Spot(floor.Right, floor.Top, height),
        Spot(floor.Right, floor.Bottom, height), Spot(floor.Left, floor.Bottom, height));
}
