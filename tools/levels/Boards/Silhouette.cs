using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>What a board covers of the table: the picture that people see first, and remember.</summary>
sealed class Silhouette(BoardSketch board)
{
    /// <summary>Two that share more of their area pass for the same picture.</summary>
    const double TooAlike = 0.8;

    /// <summary>In half tiles: each row more at one edge moves all the others, since a picture lies in the middle.</summary>
    static readonly int[] Shifts = [0, -1, 1, -2, 2];

    readonly TileSet[] shifted = [.. Shifts.Select(shift => CoveredBy(board.Layers[0], shift))];

    int Size => shifted[0].Count;

    public bool IsLike(Silhouette other)
    {
        var shared = shifted.Max(mine => (mine & other.shifted[0]).Count);
        return shared >= TooAlike * (Size + other.Size - shared);
    }

    static TileSet CoveredBy(IEnumerable<Spot> tiles, int shift) => (
        from tile in tiles
        from square in new[] { tile, tile.Move(1, 0), tile.Move(0, 1), tile.Move(1, 1) }
        let moved = square.Move(0, shift)
        where moved.Y is >= 0 and < Area.Size
        select TileSet.Of(moved.Cell)).Aggregate(default(TileSet), (all, square) => all | square);
}
