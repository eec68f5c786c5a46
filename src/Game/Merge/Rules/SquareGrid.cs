/*
 * Holds the cells in one flat array, row after row, and finds a square by turning row and column
 * into an index. Neighbour queries go through Around, which drops whatever falls off the board.
 */
namespace Velmora.Game.Merge;

/// <summary>The squares of a board, and who lies beside whom.</summary>
public sealed class SquareGrid(int rows, int cols)
{
    static readonly (int Row, int Col)[] Cross = [(-1, 0), (0, 1), (1, 0), (0, -1)];
    static readonly (int Row, int Col)[] Ring = [(-1, 0), (-1, 1), (0, 1), (1, 1), (1, 0), (1, -1), (0, -1), (-1, -1)];

    readonly Square[] squares = [.. Enumerable.Range(0, rows * cols).Select(index => new Square(index / cols, index % cols))];

    public int Rows => rows;

    public int Cols => cols;

    /// <summary>Row by row.</summary>
    public IReadOnlyList<Square> Squares => squares;

    public IEnumerable<PropLogic> Props => squares.Select(square => square.FilledProp).OfType<PropLogic>();

    public Square? FirstEmptySquare => Array.Find(squares, square => square.IsFree);

    /// <summary>
    /// The column needs its own check: with 5 columns, (0, 5) would otherwise give index 5, which
    /// is the square at row 1, column 0.
    /// </summary>
    public Square? GetSquare(int row, int col) => row < 0 || row >= rows || col < 0 || col >= cols ? null : squares[row * cols + col];

    /// <summary>Above, right, below, left.</summary>
    public IEnumerable<Square> GetSquaresWithinCross(Square square) => Around(square, Cross);

    /// <summary>Searches ring by ring, clockwise from above. An empty start has no answer.</summary>
    public Square? GetNearestEmptySquare(Square start)
    {
        Queue<Square> waiting = new([start]);
        HashSet<Square> seen = [start];
        while (waiting.TryDequeue(out var square))
        {
            // A reserved square is neither an answer nor a way through, and a reserved start ends
            // the search with null.
            if (square.IsReserved) continue;
            if (square.FilledProp == null) return square == start ? null : square;
            // Add is both test and mark: a square enters the queue only once, so the search ends.
            foreach (var next in Around(square, Ring).Where(seen.Add)) waiting.Enqueue(next);
        }
        return null;
    }

    IEnumerable<Square> Around(Square square, (int Row, int Col)[] ways) =>
        ways.Select(way => GetSquare(square.Row + way.Row, square.Col + way.Col)).OfType<Square>();
}
