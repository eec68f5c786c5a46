namespace Velmora.Game.Art;

/// <summary>Rectangles and outlines to draw with.</summary>
static class Outlines
{
    /// <summary>The rectangle with its middle at (x, y).</summary>
    public static SKRect Around(float x, float y, float width, float height) =>
        new(x - width / 2, y - height / 2, x + width / 2, y + height / 2);

    /// <summary>The same rectangle, smaller by the margin on every side.</summary>
    public static SKRect Inset(this SKRect box, float margin) =>
        new(box.Left + margin, box.Top + margin, box.Right - margin, box.Bottom - margin);

    public static SKRect Moved(this SKRect box, float right, float down)
    {
        box.Offset(right, down);
        return box;
    }

    public static SKPoint OnCircle(float x, float y, float radius, float degrees)
    {
        var angle = degrees * MathF.PI / 180;
        return new(x + MathF.Cos(angle) * radius, y + MathF.Sin(angle) * radius);
    }

    /// <summary>An outline in the notation of SVG: M move, L line, Q and C curves, Z close.</summary>
    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data)!;

    public static SKPath Polygon(params SKPoint[] corners) => Through(corners, close: true);

    public static SKPath Polyline(params SKPoint[] points) => Through(points, close: false);

    static SKPath Through(SKPoint[] points, bool close)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(points, close);
        return builder.Detach();
    }

    /// <summary>A five-pointed star. Waist is the inner radius as a share of the outer one.</summary>
    public static SKPath Star(float x, float y, float radius, float waist)
    {
        var corners = Enumerable.Range(0, 10)
            .Select(i => OnCircle(x, y, i % 2 == 0 ? radius : radius * waist, i * 36 - 90));
        return Polygon([.. corners]);
    }
}
