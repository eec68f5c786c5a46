namespace Velmora.Game.Puzzle;

/// <summary>Plays a level without props. People lie between the two kinds there are, so a balance is measured with both in turn.</summary>
abstract class SimulatedPlayer
{
    /// <summary>More than there are kinds of tiles.</summary>
    public const int Kinds = 32;

    /// <summary>The hasty player for even attempts, the attentive one for odd ones.</summary>
    public static SimulatedPlayer InTurn(int attempt, Rng random) =>
        attempt % 2 == 0 ? new CasualPlayer(random) : new AttentivePlayer(random);

    public Attempt Play(PuzzlePlay play)
    {
        int least = play.TileCellNum, before = least, brinks = 0;
        while (!play.IsGameWin && !play.IsGameLose)
        {
            if (Choose(play) is not { } tile) break;
            play.Press(tile);
            play.Settle();
            var room = play.TileCellNum - play.Bar.OpenCount;
            least = Math.Min(least, room);
            if (room == 1 && before > 1) brinks++;
            before = room;
        }
        return new(play.IsGameWin, play.ClearedShare, least, brinks, play.GoldCount);
    }

    /// <summary>The tile to tap next; null when none can be tapped.</summary>
    public abstract TileItemData? Choose(PuzzlePlay play);

    /// <summary>A glued tile takes the tap for its pair.</summary>
    protected static bool CanTap(TileItemData tile) => !tile.IsDark && tile.AttachLogic is AttachLogic_2 or not { DisableClick: true };

    /// <summary>Tiles that can be tapped once this one is gone.</summary>
    protected static int Frees(TileItemData tile)
    {
        if (tile.Place == null) return 0;
        var freed = 0;
        foreach (var below in tile.Place.Below)
            if (below.Tile != null && below.IsCoveredOnce) freed++;
        foreach (var around in tile.Place.Around)
            if (around.Tile is { IsBeCover: false, AttachLogic: AttachLogic_1 }) freed++;
        return freed;
    }
}
