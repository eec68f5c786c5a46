namespace Velmora.Game.Puzzle;

/// <summary>The half-tile grid of a layer: its cells are numbered row by row, from the upper left.</summary>
public static class CellGrid
{
    public const int InRow = 16, Count = InRow * InRow;

    public static int ColumnOf(int cell) => cell % InRow;

    public static int RowOf(int cell) => cell / InRow;

    public static int At(int column, int row) => row * InRow + column;
}
