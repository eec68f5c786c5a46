namespace Velmora.Game.Puzzle;

/// <summary>
/// A place on the board for one tile. Places are fixed when the level starts; tiles come and go, and a tile is covered
/// while one lies on any place above its own.
/// </summary>
public sealed class TilePlace(int number, int layer, int cell, Vector2 position)
{
    /// <summary>Where it stands in <see cref="PuzzleBoard.Places"/>.</summary>
    public int Number => number;

    public int Layer => layer;

    /// <summary>Column + 16 × row, each step half a tile.</summary>
    public int MapID => cell;

    /// <summary>The tile's middle on the board, y up.</summary>
    public Vector2 Position => position;

    /// <summary>Places of lower layers that a tile here covers.</summary>
    public TilePlace[] Below { get; internal set; } = [];

    public TilePlace[] Above { get; internal set; } = [];

    /// <summary>Places of the same layer whose tiles touch one here side by side.</summary>
    public TilePlace[] Around { get; internal set; } = [];

    public TileItemData? Tile { get; private set; }

    /// <summary>How many tiles lie on one here, however high above it.</summary>
    public int TilesAbove { get; private set; }

    public bool IsBeCover => TilesAbove > 0;

    /// <summary>One more tile taken, and a tile here lies open.</summary>
    public bool IsCoveredOnce => TilesAbove == 1;

    internal void Put(TileItemData tile)
    {
        Tile = tile;
        tile.Place = this;
    }

    internal void Clear() => Tile = null;

    /// <summary>A tile was laid on a place above (1) or taken from it (-1).</summary>
    internal void CountAbove(int change) => TilesAbove += change;
}
