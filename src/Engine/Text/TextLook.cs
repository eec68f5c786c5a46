namespace Velmora.Engine;

/// <summary>
/// What letters are made of. White down to the middle, then a tint; a round outline, a darker side below it that makes them
/// thick, and a soft shadow. Widths are parts of the size.
/// </summary>
public sealed record TextLook(SKColor Top, SKColor Bottom)
{
    public static readonly TextLook White = Plain(SKColors.White);

    /// <summary>Without an outline there is no thick side either.</summary>
    public SKColor Edge { get; init; }

    /// <summary>The whole line; half of it lies under the letters.</summary>
    public float Outline { get; init; }

    public float Thickness { get; init; } = 0.07f;

    public SKColor Shadow { get; init; }

    public static TextLook Plain(SKColor color) => new(color, color);

    public static TextLook Outlined(SKColor top, SKColor bottom, SKColor edge, float outline = 0.2f) =>
        new(top, bottom) { Edge = edge, Outline = outline, Shadow = Side(edge).WithAlpha(90) };

    internal bool HasOutline => Outline > 0 && Edge.Alpha > 0;

    internal SKColor LowerSide => Side(Edge);

    static SKColor Side(SKColor edge) =>
        new((byte)(edge.Red * 0.72f), (byte)(edge.Green * 0.72f), (byte)(edge.Blue * 0.72f), edge.Alpha);
}
