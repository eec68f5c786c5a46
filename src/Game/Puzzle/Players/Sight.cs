namespace Velmora.Game.Puzzle;

/// <summary>What can be seen of a board.</summary>
static class Sight
{
    const int WholeTile = 0b1111;

    /// <summary>A tile here would lie open, or a corner of it would show.</summary>
    public static bool Shows(TilePlace place)
    {
        int hidden = 0, missing = place.TilesAbove;
        foreach (var above in place.Above)
        {
            if (missing == 0) break;
            if (above.Tile == null) continue;
            var across = CellGrid.ColumnOf(above.MapID) - CellGrid.ColumnOf(place.MapID);
            hidden |= QuartersUnder(across, down: CellGrid.RowOf(above.MapID) - CellGrid.RowOf(place.MapID));
            missing--;
        }
        return hidden != WholeTile;
    }

    /// <summary>The quarters of a tile that one lying so many half tiles beside and below it hides.</summary>
    static int QuartersUnder(int across, int down) =>
        (across switch { < 0 => 0b0101, > 0 => 0b1010, _ => WholeTile }) & (down switch { < 0 => 0b0011, > 0 => 0b1100, _ => WholeTile });
}
