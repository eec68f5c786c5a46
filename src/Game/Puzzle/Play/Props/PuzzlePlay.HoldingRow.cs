namespace Velmora.Game.Puzzle;

/// <summary>What takes tiles out of the bar again: undo, the continue after a loss, and the crane.</summary>
public sealed partial class PuzzlePlay
{
    /// <summary>So many tiles the crane, or a continue, takes out of the bar.</summary>
    public const int ContinueTiles = 3;

    /// <summary>Takes back the rightmost bar tile.</summary>
    /// <param name="toBoard">Back to its place on the board, if it still has one; else, and otherwise, it goes to the holding row.</param>
    public void Undo(bool toBoard)
    {
        if (IsOver || Bar.OpenCount == 0 || Bar.TakeLast() is not { } tile) return;
        if (!toBoard || tile.ClickInfo is not { Tile: null } place)
        {
            Hold(tile, order: 0);
            return;
        }
        tile.ClickInfo = null;
        Board.Put(tile, place);
        Show.OnReturned(tile);
        foreach (var below in place.Below)
            if (below.Tile is { } covered) TellCover(covered);
    }

    /// <summary>A lost level goes on, with room in the bar again.</summary>
    /// <param name="pull">Room comes from tiles pulled off the board, as with <see cref="Grab"/>.</param>
    public void Continue(bool pull)
    {
        IsGameLose = false;
        Grab(pull);
    }

    /// <summary>Makes room in the bar: its last three tiles go to the holding row, or two of its kinds are completed.</summary>
    public void Grab(bool pull)
    {
        if (IsOver) return;
        if (pull)
        {
            CompleteTwoKinds();
            return;
        }
        // pairs that part at the same time can overfill the bar: one slot is free afterwards in any case
        var count = Math.Min(Math.Max(ContinueTiles, Bar.OpenCount - TileCellNum + 1), Bar.OpenCount);
        for (var order = 1; order <= count; order++)
            if (Bar.TakeLast(openOnly: true) is { } tile) Hold(tile, order);
    }

    void Hold(TileItemData tile, int order)
    {
        tile.ClickInfo = null;
        HoldingRow.Add(tile);
        Show.OnHeld(tile, order);
    }

    /// <summary>The bar's eighth slot.</summary>
    public void AddSlot()
    {
        TileCellNum = SlotBar.SlotsWithExtra;
        Show.OnSlotAdded();
    }
}
