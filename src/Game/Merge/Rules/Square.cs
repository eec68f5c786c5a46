namespace Velmora.Game.Merge;

/// <summary>A cell of the board; row 0 is at the top.</summary>
public sealed class Square(int row, int col)
{
    public int Row => row;

    public int Col => col;

    public PropLogic? FilledProp { get; internal set; }

    /// <summary>Kept for something that is on its way: nothing else lands here.</summary>
    public bool IsReserved { get; set; }

    public bool IsFree => FilledProp == null && !IsReserved;
}
