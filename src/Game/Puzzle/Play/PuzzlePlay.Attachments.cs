namespace Velmora.Game.Puzzle;

/// <summary>Puts attachments on tiles and tells them what happens around them.</summary>
public sealed partial class PuzzlePlay
{
    /// <summary>Gold taken in time.</summary>
    public int GoldCount { get; private set; }

    public int OilDrumCount { get; private set; }

    void Attach(TileItemData tile, int attachID, int state = 1)
    {
        tile.AttachLogic = AttachLogic.Create(attachID, this, tile);
        if (tile.AttachLogic != null) tile.AttachLogic.AttachState = state;
    }

    internal void Release(TileItemData tile, bool showEffect)
    {
        if (tile.AttachLogic is not { } attach) return;
        tile.AttachLogic = null;
        attach.OnRelease();
        Show.OnAttachReleased(tile, attach, showEffect);
        if (attach is AttachLogic_2) Show.OnCoverChanged(tile);
    }

    /// <summary>A tile was taken somewhere: gold wears, curtains move.</summary>
    void TellAll(bool includeGold = true)
    {
        foreach (var place in Board.Places)
            if (place.Tile is { AttachLogic: { } attach } tile && (includeGold || tile.TileID != DavoZuzadUtil.GoldTileID))
                attach.OnAnyTileGet();
    }

    /// <summary>A tile next to these was taken: ice breaks.</summary>
    static void TellAround(TilePlace place)
    {
        foreach (var around in place.Around) around.Tile?.AttachLogic?.OnAroundTileGet();
    }

    /// <summary>No neighbour is left that could break the ice of a tile here; other ice can't.</summary>
    static bool IsRingEmpty(TilePlace place)
    {
        foreach (var around in place.Around)
            if (around.Tile is { IsDestroyed: false } tile && tile.AttachLogic is not AttachLogic_1) return false;
        return true;
    }

    /// <summary>The board has been laid, or laid anew.</summary>
    void SettleAttachments()
    {
        PairGlue();
        BreakLoneIce();
        KeepAWayOpen();
    }

    /// <summary>Binds glued neighbours two and two, from the right end of each run. Who finds no partner loses its glue.</summary>
    void PairGlue()
    {
        var glued = Board.Tiles.Select(tile => tile.AttachLogic).OfType<AttachLogic_2>().ToList();
        foreach (var glue in glued) glue.FindPartner(Board);
        foreach (var glue in glued.Where(glue => glue.Partner == null)) Release(glue.Tile, showEffect: false);
    }

    /// <summary>Open ice that has only ice around it could never break.</summary>
    void BreakLoneIce()
    {
        foreach (var tile in Board.Tiles)
            if (!tile.IsBeCover && tile.AttachLogic is AttachLogic_1 && IsRingEmpty(tile.Place!)) Release(tile, showEffect: true);
    }

    /// <summary>Curtains open where nothing else is left to tap: they only turn when a tile is taken, and would stay shut for ever.</summary>
    void KeepAWayOpen()
    {
        if (!hasCurtains || HoldingRow.Count > 0 || Board.Tiles.Any(IsWay)) return;
        foreach (var tile in Board.Tiles)
            if (!tile.IsBeCover) (tile.AttachLogic as AttachLogic_5_6)?.Turn(open: true);

        // a claimed tile leaves in a moment, and may uncover another
        static bool IsWay(TileItemData tile) =>
            tile.IsDestroyed || (!tile.IsDark && tile.AttachLogic is not { DisableClick: true, AttachId: not AttachIds.Glue });
    }

    internal bool RefusesGlue => IsOver || IsFull;

    internal void Part(TileItemData left, TileItemData right)
    {
        left.IsDestroyed = right.IsDestroyed = true;
        movesUnderWay++;
        TileItemData[] pair = [left, right];
        parting.AddRange(pair);
        Show.OnParting(left, right);
        timeline.After(PuzzleTimes.GlueParting, () =>
        {
            Release(left, showEffect: false);
            parting.RemoveAll(pair.Contains);
            // a shuffle can lay a firework on glue; it goes off once its partner is in the bar
            foreach (var tile in pair.OrderBy(tile => DavoZuzadUtil.IsSpecial(tile.TileID)))
            {
                if (!DavoZuzadUtil.IsSpecial(tile.TileID)) MoveToBar(tile, TakeCause.Finger);
                else if (tile.Place != null) LaunchFireworks(tile);
            }
            movesUnderWay--;
            CheckLose();
        });
    }

    internal void CollectGold(AttachLogic gold)
    {
        if (IsFull) return;
        GoldCount++;
        Show.OnCollected(gold.Tile, gold);
    }

    internal void CollectOilDrum(AttachLogic drum)
    {
        OilDrumCount++;
        Show.OnCollected(drum.Tile, drum);
    }

    internal bool OnlyCurtainsAreLeft => Board.Tiles.All(tile => tile.AttachLogic is AttachLogic_5_6);
}
