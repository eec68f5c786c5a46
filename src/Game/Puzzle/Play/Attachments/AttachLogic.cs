namespace Velmora.Game.Puzzle;

/// <summary>Something that lies on a board tile and changes how it is taken.</summary>
public abstract class AttachLogic(PuzzlePlay play, TileItemData tile)
{
    protected PuzzlePlay Play => play;

    public TileItemData Tile => tile;

    public abstract int AttachId { get; }

    /// <summary>The tile can't be tapped into the bar.</summary>
    public virtual bool DisableClick => false;

    /// <summary>How far gold has worn: 1 to 4, and 5 when it is gone. 1 for all others.</summary>
    public int AttachState { get; internal set; } = 1;

    /// <summary>Null for nothing, and for a number that no attachment has.</summary>
    internal static AttachLogic? Create(int attachId, PuzzlePlay play, TileItemData tile) => attachId switch
    {
        AttachIds.Ice => new AttachLogic_1(play, tile),
        AttachIds.Glue => new AttachLogic_2(play, tile),
        AttachIds.Gold => new AttachLogic_3(play, tile),
        AttachIds.OilDrum => new AttachLogic_4(play, tile),
        AttachIds.ClosedCurtain or AttachIds.OpenCurtain => new AttachLogic_5_6(play, tile, isOpen: attachId == AttachIds.OpenCurtain),
        _ => null,
    };

    /// <summary>The tile was tapped.</summary>
    internal virtual void OnClick() { }

    /// <summary>A neighbour on the same layer was taken.</summary>
    internal virtual void OnAroundTileGet() { }

    /// <summary>The tile has just been uncovered and no neighbour is left but ice.</summary>
    internal virtual void OnAroundTileEmpty() { }

    /// <summary>Any tile was taken.</summary>
    internal virtual void OnAnyTileGet() { }

    /// <summary>A prop or a firework takes the tile.</summary>
    internal virtual void SpecialCollect(bool showEffect) => Play.Release(Tile, showEffect);

    internal virtual void OnRelease() { }
}
