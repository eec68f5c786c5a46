/*
 * Picks a tap by scoring what one incomplete look at the board reveals. Choose lets Look gather
 * the candidates, counts them per kind in seen and the bar's tiles in waiting, then takes the
 * highest Appeal plus a random whim. Appeal reads those shared counts, so they must be refreshed
 * first.
 */
namespace Velmora.Game.Puzzle;

/// <summary>
/// Plays as hasty people do: sees only tiles that lie open, overlooks some of them, and plans two or three taps ahead.
/// </summary>
sealed class CasualPlayer(Rng random) : SimulatedPlayer
{
    const double Notices = 0.8;
    const float Whim = 12;

    readonly int[] seen = new int[Kinds], waiting = new int[Kinds];
    readonly List<TileItemData> open = [];

    public override TileItemData? Choose(PuzzlePlay play)
    {
        Look(play, Notices);
        // A hasty look may miss every tile, and returning null would end the attempt in Play.
        if (open.Count == 0) Look(play, 1);
        Array.Clear(seen);
        foreach (var tile in open) seen[tile.TileID]++;
        play.Bar.CountOpen(waiting);
        var room = play.TileCellNum - play.Bar.OpenCount;
        var (best, highest) = (default(TileItemData), float.MinValue);
        foreach (var tile in open)
            if (Appeal(tile, room) + random.Float(0, Whim) is var appeal && appeal > highest) (best, highest) = (tile, appeal);
        return best;
    }

    void Look(PuzzlePlay play, double notices)
    {
        open.Clear();
        foreach (var place in play.Board.Places)
            if (place is { IsBeCover: false, Tile: { } tile } && CanTap(tile) && random.Chance(notices)) open.Add(tile);
        foreach (var (tile, _) in play.HoldingRow.Tiles) open.Add(tile);
    }

    float Appeal(TileItemData tile, int room)
    {
        var appeal = AppealOfKind(tile.TileID, room) + Frees(tile) * 6;
        if (tile.AttachLogic is not AttachLogic_2 { Partner: { } partner }) return appeal;
        // The first of the two fills a slot, so the partner is weighed with room - 1; averaging
        // keeps a pair comparable to a single tile.
        appeal = (appeal + AppealOfKind(partner.TileID, room - 1) + Frees(partner) * 6) / 2;
        return room switch { <= 2 => appeal - 60, 3 => appeal - 15, _ => appeal };
    }

    /// <summary>How near the kind is to three, and what it costs the bar to try.</summary>
    float AppealOfKind(int kind, int room)
    {
        var inBar = waiting[kind];
        var needed = SlotBar.Triple - inBar;
        // With one waiting and two seen, needed is 2, which gives 70 if two slots are free.
        if (seen[kind] >= needed && needed <= room) return 100 - 15 * needed;
        return inBar switch
        {
            SlotBar.Pair => 85,
            1 => room > 2 ? 30 : 12,
            _ => (seen[kind] >= 2 ? 14 : 0) - (room <= 3 ? 30 : 0),
        };
    }
}
