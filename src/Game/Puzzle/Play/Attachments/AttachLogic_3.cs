namespace Velmora.Game.Puzzle;

/// <summary>Gold. It wears with every tile taken elsewhere and pays only while it lasts.</summary>
public sealed class AttachLogic_3(PuzzlePlay play, TileItemData tile) : AttachLogic(play, tile)
{
    /// <summary>The state in which it has worn off.</summary>
    public const int Gone = 5;

    public override int AttachId => AttachIds.Gold;

    internal override void OnAnyTileGet()
    {
        if (Tile.IsBeCover || AttachState >= Gone) return;
        AttachState++;
        Play.Show.OnAttachChanged(Tile);
    }

    internal override void OnClick()
    {
        if (AttachState < Gone) Play.CollectGold(this);
    }

    internal override void SpecialCollect(bool showEffect)
    {
        OnClick();
        base.SpecialCollect(showEffect);
    }
}
