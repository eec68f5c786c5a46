namespace Velmora.Game.Puzzle;

/// <summary>
/// Plays as hasty people do: sees only tiles that lie open, overlooks some of them, and plans two or three taps ahead.
/// </summary>
sealed class CasualPlayer(Rng random) : SimulatedPlayer
{
    const double Notices = 0.8;
    const float Whim = 12;

    readonly int[] seen = new int[Kinds];
    readonly List<TileItemData> open = [];

    public override TileItemData? Choose(PuzzlePlay play)
    {
        Look(play, Notices);
        if (open.Count == 0) Look(play, 1);
        Array.Clear(seen);
        foreach (var tile in open) seen[tile.TileID]++;
        var room = play.TileCellNum - play.Bar.OpenCount;
        return open.Count == 0 ? null : open.MaxBy(tile => Appeal(play, tile, room) + random.Float(0, Whim));
    }

    void Look(PuzzlePlay play, double notices)
    {
        open.Clear();
        foreach (var tile in play.Board.Tiles)
            if (CanTap(tile) && random.Chance(notices)) open.Add(tile);
        foreach (var (tile, _) in play.HoldingRow.Tiles) open.Add(tile);
    }

    float Appeal(PuzzlePlay play, TileItemData tile, int room)
    {
        var appeal = AppealOfKind(play, tile.TileID, room) + Frees(tile) * 6;
        if (tile.AttachLogic is not AttachLogic_2 { Partner: { } partner }) return appeal;
        appeal = (appeal + AppealOfKind(play, partner.TileID, room - 1) + Frees(partner) * 6) / 2;
        return room switch { <= 2 => appeal - 60, 3 => appeal - 15, _ => appeal };
    }

    /// <summary>How near the kind is to three, and what it costs the bar to try.</summary>
    float AppealOfKind(PuzzlePlay play, int kind, int room)
    {
        var inBar = play.Bar[kind].Count % 3;
        var needed = 3 - inBar;
        if (seen[kind] >= needed && needed <= room) return 100 - 15 * needed;
        return inBar switch
        {
            2 => 85,
            1 => room > 2 ? 30 : 12,
            _ => (seen[kind] >= 2 ? 14 : 0) - (room <= 3 ? 30 : 0),
        };
    }
}
