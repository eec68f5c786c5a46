namespace Velmora.Game.Puzzle;

/// <summary>Glue. Two tiles side by side leave the board together.</summary>
public sealed class AttachLogic_2(PuzzlePlay play, TileItemData tile) : AttachLogic(play, tile)
{
    public override int AttachId => AttachIds.Glue;

    public override bool DisableClick => true;

    public TileItemData? Partner { get; private set; }

    public bool IsLeftGlue { get; private set; }

    internal override void OnClick()
    {
        if (Play.RefusesGlue || Partner == null) return;
        if (Partner.IsBeCover)
        {
            Play.Show.OnRefused(Tile);
            Play.Show.OnRefused(Partner);
            return;
        }
        // a partner that a firework flies at stays the firework's: the glue lets go, and the tap takes this tile alone
        if (Partner.IsDestroyed) Play.Release(Tile, showEffect: false);
        else if (IsLeftGlue) Play.Part(Tile, Partner);
        else Play.Part(Partner, Tile);
    }

    internal override void OnRelease()
    {
        if (Partner is not { } partner) return;
        Partner = null;
        Play.Release(partner, showEffect: false);
    }

    /// <summary>With an odd number of glued tiles to its right, a tile binds to the right one, else to the left one.</summary>
    internal void FindPartner(PuzzleBoard board)
    {
        var column = CellGrid.ColumnOf(Tile.MapID);
        var gluedToTheRight = 0;
        for (var step = 2; column + step < CellGrid.InRow && TileAt(step) is { } next; step += 2)
            if (next.AttachLogic is AttachLogic_2) gluedToTheRight++;

        IsLeftGlue = gluedToTheRight % 2 == 1;
        var partner = IsLeftGlue ? TileAt(2) : column >= 2 ? TileAt(-2) : null;
        Partner = partner?.AttachLogic is AttachLogic_2 ? partner : null;

        TileItemData? TileAt(int step) => board.PlaceAt(Tile.Layer, Tile.MapID + step)?.Tile;
    }
}
