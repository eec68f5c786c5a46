using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

/// <summary>
/// A place of the story: its land, and each thing where it belongs on it. All of it is drawn on the canvas from (0, 0) to (1080, 1920);
/// the land goes on above and below, to <see cref="SceneFrame.Top"/> and <see cref="SceneFrame.Bottom"/>.
/// </summary>
abstract class Place
{
    readonly List<PlacePiece> pieces = [];
    readonly List<PlaceLight> lights = [];
    readonly List<MovingPart> movingParts = [];

    /// <summary>From the farthest to the nearest.</summary>
    public IReadOnlyList<PlacePiece> Pieces => pieces;

    /// <summary>What the objects' own light shows of the land.</summary>
    public IReadOnlyList<PlaceLight> Lights => lights;

    /// <summary>What lives by itself, for as long as the place is seen.</summary>
    public IReadOnlyList<MovingPart> MovingParts => movingParts;

    /// <summary>Where its two people touch the ground.</summary>
    public abstract SKPoint[] Feet { get; }

    /// <summary>What drifts through the air.</summary>
    public virtual SceneAir Air => SceneAir.None;

    /// <summary>What the place is known for: its emblem shows this object.</summary>
    public virtual int Landmark => pieces.Where(piece => piece.PositionId > 0).MaxBy(piece => piece.Box.Width * piece.Box.Height)!.PositionId;

    /// <summary>What never changes.</summary>
    public abstract void DrawLand(SKCanvas canvas);

    /// <summary>What adorns the land once all of it is awake; it lies on the land, behind every thing.</summary>
    public virtual void DrawFestive(SKCanvas canvas) { }

    /// <summary>An object of the story, by its number there. Things are added from the farthest to the nearest.</summary>
    /// <param name="draw">The second value says that the object still waits to be restored.</param>
    protected void Object(int positionId, SKRect box, Action<SKCanvas, bool> draw) => pieces.Add(new(positionId, box, draw));

    /// <summary>Something else that may stand before an object.</summary>
    protected void Filler(SKRect box, Action<SKCanvas> draw) => pieces.Add(new(0, box, (canvas, _) => draw(canvas)));

    /// <summary>The light that comes with an object once it is restored. It lies on the land, below every thing.</summary>
    protected void Light(int positionId, SKRect box, Action<SKCanvas> draw) => lights.Add(new(positionId, box, draw));

    /// <summary>
    /// A small part that is left out of its object's drawing and moves by itself once the object is restored;
    /// with 0 it belongs to the land and always moves.
    /// </summary>
    /// <param name="isBehind">Lies right behind its object instead of right before it.</param>
    protected void Moving(int positionId, SKRect box, Motion motion, Action<SKCanvas> draw, bool isBehind = false) =>
        movingParts.Add(new(positionId, box, motion, draw, isBehind));
}

/// <param name="PositionId">The object's number in the story, from 1; 0 for what only stands before one.</param>
sealed record PlacePiece(int PositionId, SKRect Box, Action<SKCanvas, bool> Draw)
{
    /// <summary>Shadows and glows may reach beyond the box.</summary>
    public SKRect Area => Box.Inset(-(30 + Box.Width * 0.12f));
}

sealed record PlaceLight(int PositionId, SKRect Box, Action<SKCanvas> Draw);

sealed record MovingPart(int PositionId, SKRect Box, Motion Motion, Action<SKCanvas> Draw, bool IsBehind);
