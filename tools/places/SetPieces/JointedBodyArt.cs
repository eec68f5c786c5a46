using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

/// <summary>Animals on hooves: bodies that taper from joint to joint, under one coat.</summary>
static class JointedBodyArt
{
    /// <summary>Steps in a unit: what is joined is made of small squares, finer than anybody sees.</summary>
    const int Fineness = 8;

    /// <summary>A coat over chains of round joints; the creases where they meet are filled.</summary>
    public static SKPath Coat(params (float X, float Y, float Radius)[][] chains)
    {
        const float crease = 8;
        using var flesh = new SKRegion();
        foreach (var chain in chains)
            foreach (var (from, to) in chain.Zip(chain.Skip(1))) Join(flesh, from, to);
        using var brush = Strokes.Line(2 * crease * Fineness, SKColors.Black);
        using (var outside = flesh.GetBoundaryPath())
        using (var rim = brush.GetFillPath(outside)!)
            flesh.Op(Region(rim), SKRegionOperation.Union);
        using (var outside = flesh.GetBoundaryPath())
        using (var rim = brush.GetFillPath(outside)!)
            flesh.Op(Region(rim), SKRegionOperation.Difference);
        var coat = flesh.GetBoundaryPath();
        coat.Transform(SKMatrix.CreateScale(1f / Fineness, 1f / Fineness));
        return coat;
    }

    /// <summary>Two joints and the skin that spans them.</summary>
    static void Join(SKRegion flesh, (float X, float Y, float Radius) from, (float X, float Y, float Radius) to)
    {
        var way = new SKPoint(to.X - from.X, to.Y - from.Y);
        var ahead = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        var aside = float.RadiansToDegrees(MathF.Acos(Math.Clamp((from.Radius - to.Radius) / way.Length, -1, 1)));
        const int points = 40;
        var skin = new SKPoint[2 * points];
        for (var i = 0; i < points; i++)
        {
            var share = i / (points - 1f);
            skin[i] = OnCircle(to.X, to.Y, to.Radius, ahead + aside * (2 * share - 1));
            skin[points + i] = OnCircle(from.X, from.Y, from.Radius, ahead + aside + (360 - 2 * aside) * share);
        }
        using var part = Polygon(skin);
        part.Transform(SKMatrix.CreateScale(Fineness, Fineness));
        flesh.Op(Region(part), SKRegionOperation.Union);
    }

    static SKRegion Region(SKPath path)
    {
        var region = new SKRegion();
        region.SetPath(path);
        return region;
    }

    /// <summary>Its middle lies above (x, y).</summary>
    public static void Hoof(this SKCanvas canvas, float x, float y, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Soft("M-8-15Q0-18 8-15L13-1Q0 2-13-1Z", color, 4);
    }
}
