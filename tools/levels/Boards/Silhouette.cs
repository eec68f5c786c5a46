using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>What people see first of a board, and remember: how much of the table it covers, and where it lies open.</summary>
sealed class Silhouette(BoardSketch board)
{
    /// <summary>Two that share more of their area pass for the same picture.</summary>
    const double TooAlike = 0.8;

    /// <summary>So do two that also have their open and their covered tiles in the same places, though their edges differ more.</summary>
    const double TooAlikeInside = 0.65;

    /// <summary>In half tiles: each row more at one edge moves all the others, since a picture lies in the middle.</summary>
    const int FurthestShift = 4;

    readonly Look[] shifted = [.. Enumerable.Range(-FurthestShift, 2 * FurthestShift + 1).Select(Look.Of(board).Move)];

    /// <summary>The same picture with one more tile across its middle, where the table has room for it.</summary>
    readonly Look? wider = Look.Of(board).Widen();

    Look Unmoved => shifted[FurthestShift];

    public bool IsLike(Silhouette other) => Shows(other.Unmoved) || Shows(other.wider) || other.Shows(wider);

    bool Shows(Look? picture)
    {
        if (picture is not { } theirs) return false;
        var both = Unmoved.Size + theirs.Size;
        return Array.Exists(shifted, mine =>
        {
            var (open, covered) = ((mine.Open & theirs.Open).Count, (mine.Covered & theirs.Covered).Count);
            var shared = (mine.All & theirs.All).Count;
            return shared >= TooAlike * (both - shared) || open + covered >= TooAlikeInside * (both - shared);
        });
    }

    /// <summary>A board from above, in squares of half a tile.</summary>
    readonly record struct Look(TileSet All, TileSet Open)
    {
        /// <summary>The first and the last square of each row.</summary>
        static readonly TileSet Sides = Enumerable.Range(0, Area.Size)
            .Aggregate(default(TileSet), (set, row) => set | TileSet.Of(row * Area.Size) | TileSet.Of((row + 1) * Area.Size - 1));

        public TileSet Covered => All - Open;

        public int Size => All.Count;

        public static Look Of(BoardSketch board)
        {
            TileSet all = default, open = default;
            foreach (var tile in Enumerable.Reverse(board.Layers).SelectMany(layer => layer))
            {
                var squares = TileSet.Of(tile.Cell) | TileSet.Of(tile.Move(1, 0).Cell)
                    | TileSet.Of(tile.Move(0, 1).Cell) | TileSet.Of(tile.Move(1, 1).Cell);
                if ((squares & all).IsEmpty) open |= squares;
                all |= squares;
            }
            return new(all, open);
        }

        /// <summary>What leaves the table is lost, and with it nothing that the other board could share.</summary>
        public Look Move(int rows) => new(Move(All, rows), Move(Open, rows));

        /// <summary>Null where it would leave the table.</summary>
        public Look? Widen() => (All & Sides).IsEmpty ? new(Widen(All), Widen(Open)) : null;

        /// <summary>Both halves step aside, and the two squares in the middle also stay.</summary>
        static TileSet Widen(TileSet squares)
        {
            var widened = default(TileSet);
            foreach (var square in squares)
            {
                var column = square % Area.Size;
                widened |= TileSet.Of(column < Area.Size / 2 ? square - 1 : square + 1);
                if (column is Spot.Middle or Spot.Middle + 1) widened |= TileSet.Of(square);
            }
            return widened;
        }

        static TileSet Move(TileSet squares, int rows)
        {
            var moved = default(TileSet);
            foreach (var square in squares)
                if (square + rows * Area.Size is >= 0 and < TileSet.Most and var cell) moved |= TileSet.Of(cell);
            return moved;
        }
    }
}
