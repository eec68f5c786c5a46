namespace Velmora.Game.Puzzle;

/// <summary>A curtain. It opens and closes with every tile taken, and stays open once only curtains are left.</summary>
public sealed class AttachLogic_5_6(PuzzlePlay play, TileItemData tile, bool isOpen) : AttachLogic(play, tile)
{
    public bool IsOpen { get; private set; } = isOpen;

    public override int AttachId => IsOpen ? AttachIds.OpenCurtain : AttachIds.ClosedCurtain;

    public override bool DisableClick => !IsOpen;

    internal override void OnClick()
    {
        if (!IsOpen) Play.Show.OnRefused(Tile);
    }

    internal override void OnAnyTileGet()
    {
        if (!Tile.IsBeCover && !Tile.IsDestroyed) Turn(Play.OnlyCurtainsAreLeft || !IsOpen);
    }

    internal void Turn(bool open)
    {
        if (open == IsOpen) return;
        IsOpen = open;
        Play.Show.OnAttachChanged(Tile);
    }
}
