using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>Two fanned piles beside a board.</summary>
static class PileUp
{
    static readonly (TileMoveDirectionType Direction, int X, int Y)[] Ways =
    [
        (TileMoveDirectionType.Right, 1, 0),
        (TileMoveDirectionType.Left, -1, 0),
        (TileMoveDirectionType.Up, 0, -1),
        (TileMoveDirectionType.Down, 0, 1),
    ];

    /// <returns>False where the board leaves no room.</returns>
    public static bool Add(BoardSketch board, int height, Rng random)
    {
        var taken = Area.Under(board.Layers.SelectMany(layer => layer));
        var places = (from y in Enumerable.Range(0, Spot.Last + 1)
                      from x in Enumerable.Range(0, 6)
                      let spot = new Spot(x, y)
                      where IsFree(taken, spot)
                      from way in Ways
                      let fanned = spot.Move(way.X, way.Y)
                      where fanned.X >= 0 && fanned.X < 6 && fanned.Y is >= 0 and <= Spot.Last && IsFree(taken, fanned)
                      select (Spot: spot, way.Direction)).ToList();
        if (places.Count == 0) return false;
        var (place, direction) = random.Pick(places);
        if (direction == TileMoveDirectionType.Up && ReachesTooHigh(board, place, height)) direction = Aside(taken, place) ?? direction;
        Add(board, place, direction, height);
        return true;
    }

    /// <summary>
    /// Above seven rows of full size, a high pile that fans upwards would push the lowest into the row for returned tiles. Boards that
    /// are any wider or higher are drawn smaller.
    /// </summary>
    static bool ReachesTooHigh(BoardSketch board, Spot place, int height)
    {
        const int sevenRows = 12, lowPile = 4;
        var tiles = board.Layers.SelectMany(layer => layer).ToList();
        var isFullSize = tiles.TrueForAll(tile => tile is { X: > 0 and < Spot.Last, Y: > 0 and < Spot.Last });
        return isFullSize && height > lowPile && tiles.Max(tile => tile.Y) - place.Y == sevenRows;
    }

    static TileMoveDirectionType? Aside(Area taken, Spot place) => Ways
        .Where(way => way.Y == 0 && IsFree(taken, place.Move(way.X, 0)))
        .Select(way => (TileMoveDirectionType?)way.Direction)
        .FirstOrDefault();

    /// <summary>One pile here, its mirrored twin on the other side.</summary>
    public static void Add(BoardSketch board, Spot place, TileMoveDirectionType direction, int height)
    {
        board.Piles[place] = direction;
        board.Piles[place.Mirrored] = direction switch
        {
            TileMoveDirectionType.Right => TileMoveDirectionType.Left,
            TileMoveDirectionType.Left => TileMoveDirectionType.Right,
            _ => direction,
        };
        while (board.Layers.Count < height) board.Layers.Add([]);
        foreach (var layer in board.Layers.Take(height)) layer.UnionWith([place, place.Mirrored]);
    }

    static bool IsFree(Area taken, Spot tile) => !taken.Touches(tile) && !taken.Touches(tile.Mirrored);
}
