/*
 * Draws one slab and passes its tap to the callback it was given, which decides whether the square
 * can be dug.
 */
namespace Velmora.Game.Dig;

/// <summary>The slab over one square.</summary>
public class DigGrid : Sprite, IPressable
{
    readonly int stage;
    readonly Action<DigGrid> tapped;

    public DigGrid(DigStage board, DigSquare square, Action<DigGrid> tapped)
    {
        (stage, Square, this.tapped) = (board.Number, square, tapped);
        (Name, Size, TakesTaps) = ($"Grid_{square.Row}_{square.Col}", new(DigBoard.Cell), true);
        Show(board.TapsLeft(square));
    }

    public DigSquare Square { get; }

    public bool IsHard { get; private set; }

    /// <summary>What lies there while the square takes so many blows.</summary>
    public void Show(int tapsLeft)
    {
        IsHard = tapsLeft > 1;
        // The look depends on row and column alone, so a slab keeps its pattern from blow to blow;
        // row 1, column 2 gives 9 before the remainder.
        Key = DigPainters.Slab(stage, (Square.Row * Square.Row + Square.Row * 2 + Square.Col * 3) % PitArt.SlabLooks, IsHard);
        Active = tapsLeft > 0;
    }

    public void OnClick(Pointer pointer) => tapped(this);
}
