namespace Velmora.Game.Puzzle;

/// <summary>
/// A level being played, without its picture: the board, the bar, the holding row and every rule between them.
/// </summary>
/// <remarks>
/// A screen prepares a level, makes its play, lays one view for each of <see cref="PuzzleBoard.Tiles"/> and implements
/// <see cref="IPuzzleShow"/>:
/// <code>
/// play = new PuzzlePlay(level, piles, Stage.Current.Random) { Show = this };
/// play.Press(tile);             // a finger on a tile; also play.Undo, Shuffle, Absorb, Grab, AddSlot, Continue
/// play.Advance(deltaTime);      // every frame: clearings, the win and what props have claimed follow in their time
/// </code>
/// A move changes the play at once, so the next tap never waits for a picture. Without a screen, <see cref="Settle"/>
/// runs what is still to come. The same seed and the same moves give the same play.
/// </remarks>
public sealed partial class PuzzlePlay
{
    readonly Timeline timeline = new();
    readonly Rng random;
    readonly bool hasCurtains;

    /// <summary>While pairs part or props choose, a full bar does not end the level.</summary>
    int movesUnderWay;

    public PuzzlePlay(DavoZuzad_LevelData level, PileDirections piles, Rng random)
    {
        this.random = random;
        Board = new PuzzleBoard(level.AllLayerTileDict, piles);
        TotalCount = Board.Count;
        foreach (var tile in Board.Tiles) Attach(tile, level.AllLayerTileDict[tile.Layer][tile.MapID].AttachID);
        hasCurtains = Board.Tiles.Any(tile => tile.AttachLogic is AttachLogic_5_6);
        SettleAttachments();
    }

    public IPuzzleShow Show { get; init; } = new NoShow();

    public PuzzleBoard Board { get; }

    public SlotBar Bar { get; } = new();

    public HoldingRow HoldingRow { get; } = new();

    /// <summary>Slots of the bar: 7, or 8 with the extra one.</summary>
    public int TileCellNum { get; private set; } = SlotBar.Slots;

    public bool HasExtraSlot => TileCellNum == SlotBar.SlotsWithExtra;

    public bool IsGameWin { get; private set; }

    public bool IsGameLose { get; private set; }

    /// <summary>Tiles at the start.</summary>
    public int TotalCount { get; }

    /// <summary>Tiles still to clear, wherever they are.</summary>
    public int SurplusCount => HoldingRow.Count + Board.OrdinaryCount + Bar.OpenCount;

    /// <summary>Tiles that are gone. Fireworks still lie there, though nobody has to clear them.</summary>
    public int ClearedCount => TotalCount - HoldingRow.Count - Board.Count - Bar.OpenCount;

    /// <summary>From 0 at the start to 1.</summary>
    public float ClearedShare => (TotalCount - SurplusCount) / (float)TotalCount;

    /// <summary>The next tile would fill the bar.</summary>
    public bool IsNearlyFull => Bar.OpenCount + 1 >= TileCellNum;

    /// <summary>Taps that made the bar's tiles completable are told to the screen.</summary>
    public bool PraisesTaps { get; set; }

    /// <summary>Nothing is on its way.</summary>
    public bool IsSettled => timeline.IsEmpty;

    bool IsOver => IsGameWin || IsGameLose;

    /// <summary>The full bar ends the level: nothing more goes in.</summary>
    bool IsFull => movesUnderWay == 0 && Bar.OpenCount >= TileCellNum;

    public void Advance(float seconds) => timeline.Advance(seconds);

    public void Settle() => timeline.Finish();

    /// <summary>A finger on a tile of the board or of the holding row.</summary>
    public void Press(TileItemData tile)
    {
        if (IsOver || tile.IsBeCover || !CanBeTaken(tile)) return;
        tile.AttachLogic?.OnClick();
        if (tile.AttachLogic is { DisableClick: true }) return;
        if (tile.TileID == DavoZuzadUtil.FireworkTileID) LaunchFireworks(tile);
        else if (PraisesTaps) Praised(tile, () => Take(tile));
        else Take(tile);
    }

    /// <summary>Moves a tile into the bar as a tap does, whatever lies on it.</summary>
    public void Take(TileItemData tile)
    {
        if (IsOver || IsFull || !CanBeTaken(tile)) return;
        MoveToBar(tile, TakeCause.Finger);
        CheckLose();
    }

    /// <summary>Claimed tiles belong to whoever claimed them, bar tiles have arrived.</summary>
    bool CanBeTaken(TileItemData tile) => !tile.IsDestroyed && (tile.Place != null || HoldingRow.Contains(tile));

    void MoveToBar(TileItemData tile, TakeCause cause)
    {
        var place = Leave(tile);
        Bar.Add(tile);
        Show.OnTaken(tile, cause);
        if (cause == TakeCause.Finger) TellAll();
        if (place != null) Uncover(place);
        Release(tile, showEffect: false);
        tile.IsDestroyed = false;
        tile.ClickInfo = cause == TakeCause.Finger ? place : null;
        MoveAlongBar(tile);
        clicksSinceMatch++;
        if (cause == TakeCause.Finger && place != null) TellAround(place);
        KeepAWayOpen();
    }

    /// <summary>The place on the board that a tile left empty; null when it came from the holding row.</summary>
    TilePlace? Leave(TileItemData tile)
    {
        if (tile.Place != null) return Board.Remove(tile);
        HoldingRow.Remove(tile);
        return null;
    }

    void Uncover(TilePlace place)
    {
        PuzzleBoard.Uncover(place);
        foreach (var below in place.Below)
        {
            if (below.Tile is not { } tile) continue;
            TellCover(tile);
            if (!tile.IsBeCover && tile.AttachLogic != null && IsRingEmpty(below)) tile.AttachLogic.OnAroundTileEmpty();
        }
    }

    /// <summary>A glued tile is as dark as its partner.</summary>
    void TellCover(TileItemData tile)
    {
        Show.OnCoverChanged(tile);
        if (tile.AttachLogic is AttachLogic_2 { Partner: { } partner }) Show.OnCoverChanged(partner);
    }

    sealed class NoShow : IPuzzleShow;
}
