namespace Velmora.Game.Puzzle;

static class Digs
{
    /// <summary>For each place, itself and all above it that have to be empty before a tile there can be taken.</summary>
    public static TileSet[] Find(TilePlace[] places)
    {
        var found = new TileSet[places.Length];
        for (var i = places.Length - 1; i >= 0; i--)
        {
            found[i] = TileSet.Of(i);
            foreach (var above in places[i].Above) found[i] |= found[above.Number];
        }
        // glued tiles go together; what lies on one holds both
        for (var i = 0; i < places.Length; i++)
            if (places[i].Tile?.AttachLogic is AttachLogic_2 { Partner.Place: { } partner }) found[i] |= found[partner.Number];
        return found;
    }
}
