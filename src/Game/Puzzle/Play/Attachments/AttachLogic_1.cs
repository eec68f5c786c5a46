namespace Velmora.Game.Puzzle;

/// <summary>Ice. It refuses taps until a neighbour of the uncovered tile is taken.</summary>
public sealed class AttachLogic_1(PuzzlePlay play, TileItemData tile) : AttachLogic(play, tile)
{
    public override int AttachId => AttachIds.Ice;

    public override bool DisableClick => true;

    internal override void OnClick() => Play.Show.OnRefused(Tile);

    internal override void OnAroundTileGet()
    {
        if (!Tile.IsBeCover) Play.Release(Tile, showEffect: true);
    }

    internal override void OnAroundTileEmpty() => Play.Release(Tile, showEffect: true);
}
