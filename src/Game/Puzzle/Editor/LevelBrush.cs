namespace Velmora.Game.Puzzle;

/// <summary>What the mouse lays down next, and how.</summary>
sealed class LevelBrush
{
    public static LevelBrush Current => Stage.Current.Single<LevelBrush>();

    /// <summary>The plain random tile is what most levels are made of.</summary>
    public int TileID { get; set; } = 1;

    public int AttachID { get; set; }

    /// <summary>Which way a pile fans out.</summary>
    public TileMoveDirectionType Direction { get; set; } = TileMoveDirectionType.None;

    /// <summary>Lays and removes on the layers below too.</summary>
    public bool ThroughLayers { get; set; }

    /// <summary>Takes tiles elsewhere instead of laying new ones.</summary>
    public bool Moves { get; set; }

    public TileInfo Tile => new(TileID, AttachID, Direction);

    /// <summary>Goes on with a tile like this one.</summary>
    public void Take(TileInfo tile) => (TileID, AttachID, Direction) = (tile.TileID, tile.AttachID, tile.DirectionType);
}
