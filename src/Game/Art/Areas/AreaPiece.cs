namespace Velmora.Game.Art;

/// <summary>
/// One thing that stands in an area, apart from the land: an object of the story, or something that only fills a gap.
/// The map shows the pieces in their order, each as a sprite at its place.
/// </summary>
public sealed class AreaPiece
{
    readonly int area, index;
    readonly SKRect box;
    readonly Action<SKCanvas, bool> draw;

    /// <summary>The drawing gets the whole area's canvas and whether the object still waits to be restored.</summary>
    internal AreaPiece(int area, int index, int positionId, SKRect box, Action<SKCanvas, bool> draw)
    {
        (this.area, this.index, this.box, this.draw) = (area, index, box, draw);
        PositionId = positionId;
    }

    /// <summary>The object's number in the story, from 1; 0 for what only fills a gap.</summary>
    public int PositionId { get; }

    /// <summary>Its middle on the canvas, y up.</summary>
    public Vector2 Position => new(box.MidX - Stage.CanvasWidth / 2, Stage.CanvasHeight / 2 - box.MidY);

    public Vector2 Size => new(box.Width, box.Height);

    /// <summary>The sprite for a state: 0 is worn out, 1 restored. What fills a gap has one.</summary>
    public string KeyOf(int type) => PositionId > 0 ? $"Area{area}_{type}_{PositionId}" : $"Area{area}_Filler_{index}";

    internal void Draw(SKCanvas canvas, bool wornOut) => draw(canvas, wornOut);

    internal void Register()
    {
        if (PositionId > 0) Register(0);
        Register(1);
    }

    void Register(int type) => Pictures.Add(KeyOf(type), box.Width, box.Height, canvas =>
    {
        canvas.Translate(-box.MidX, -box.MidY);
        draw(canvas, type == 0);
    }, margin: 30 + box.Width * 0.12f);
}
