namespace Velmora.Game.Decoration;

/// <summary>How much room people, price buttons and the bars take in a scene. All places have y up.</summary>
public static class ScenePlaces
{
    public static readonly Vector2 CharacterSize = new(170, 215), ButtonSize = new(136, 176);

    /// <summary>What the map's bars, its two columns of entrances and its play button leave free, also above a banner.</summary>
    public static readonly SKRect MapRoom = new(-378, -560, 378, 700);

    /// <summary>From the decorating screen's title, above a banner, up to its slider.</summary>
    public static readonly SKRect DecoratingRoom = new(-516, -610, 516, 640);

    public static SKRect CharacterBox(Vector2 foot) => Box(foot + new Vector2(0, CharacterSize.Y / 2), CharacterSize);

    public static SKRect Box(Vector2 middle, Vector2 size) => Outlines.Around(middle.X, middle.Y, size.X, size.Y);

    /// <summary>From a drawing's canvas, with its corner at (0, 0) and y down.</summary>
    public static SKRect FromDrawing(SKRect box) => new(
        box.Left - Stage.CanvasWidth / 2, Stage.CanvasHeight / 2 - box.Bottom, box.Right - Stage.CanvasWidth / 2, Stage.CanvasHeight / 2 - box.Top);

    public static float Overlap(SKRect one, SKRect other)
    {
        var shared = SKRect.Intersect(one, other);
        return shared.Width * shared.Height;
    }
}
