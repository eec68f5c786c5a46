namespace Velmora.Game.Puzzle;

/// <summary>
/// Whether help would come in time. Most props act a moment after they were paid for: no tile is tapped until then,
/// but pairs that part still fill or clear the bar, and fireworks still burst what they fly at.
/// </summary>
public sealed partial class PuzzlePlay
{
    /// <summary>The tiles of pairs that part: nothing keeps them from the bar, or from going off.</summary>
    readonly List<TileItemData> parting = [];

    /// <summary>Pairs that part will fill the bar, if it isn't full already.</summary>
    public bool IsAboutToFill => WillFill(Bar.Tiles, TileCellNum);

    /// <summary>What is under way ends the level, won or lost, before anything that takes a while could help.</summary>
    public bool IsDecided => IsOver || IsAboutToFill || !WillRemain(FreeTiles);

    /// <summary>At once.</summary>
    public bool CanAddSlot => !IsOver && !HasExtraSlot && WillRemain(FreeTiles) && !WillFill(Bar.Tiles, SlotBar.SlotsWithExtra);

    /// <summary>At once.</summary>
    public bool CanUndo =>
        !IsOver && Bar.OpenCount > 0 && Bar.Tiles.LastOrDefault(tile => !tile.IsDestroyed) is { } last
            && !WillFill(Bar.Tiles.Where(tile => tile != last), TileCellNum);

    public bool CanShuffle => !IsDecided && WillRemain(Board.Tiles.Where(IsFree), 2);

    public bool CanAbsorb => !IsDecided;

    IEnumerable<TileItemData> FreeTiles => Board.Tiles.Concat(HoldingRow.Tiles.Select(entry => entry.Tile)).Where(IsFree);

    /// <param name="pull">It completes kinds instead of taking tiles out.</param>
    public bool CanGrab(bool pull)
    {
        var open = Bar.Tiles.Where(tile => !tile.IsDestroyed).Concat(parting.Where(tile => !DavoZuzadUtil.IsSpecial(tile.TileID)))
            .GroupBy(tile => tile.TileID)
            .Where(kind => kind.Count() % SlotBar.Triple > 0)
            .ToList();
        return !IsDecided && (pull
            ? WillRemain(Board.Tiles.Where(tile => IsFree(tile) && open.Exists(kind => kind.Key == tile.TileID)))
            : WillRemain(open.SelectMany(kind => kind)));
    }

    /// <summary>A firework that parts from its partner will take up to three tiles more.</summary>
    bool WillRemain(IEnumerable<TileItemData> tiles, int count = 1) =>
        tiles.Count() >= count + SlotBar.Triple * parting.Count(tile => DavoZuzadUtil.IsSpecial(tile.TileID));

    bool WillFill(IEnumerable<TileItemData> bar, int slots) => slots <= bar.Concat(parting)
        .Where(tile => !DavoZuzadUtil.IsSpecial(tile.TileID))
        .CountBy(tile => tile.TileID)
        .Sum(kind => kind.Value % SlotBar.Triple);
}
