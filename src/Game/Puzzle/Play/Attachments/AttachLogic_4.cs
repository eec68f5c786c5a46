namespace Velmora.Game.Puzzle;

/// <summary>An oil drum, collected with its tile.</summary>
public sealed class AttachLogic_4(PuzzlePlay play, TileItemData tile) : AttachLogic(play, tile)
{
    bool isCollected;

    public override int AttachId => AttachIds.OilDrum;

    internal override void OnClick()
    {
        if (isCollected) return;
        isCollected = true;
        Play.CollectOilDrum(this);
    }

    /// <summary>The empty drum leaves with its tile.</summary>
    internal override void SpecialCollect(bool showEffect) => OnClick();
}
