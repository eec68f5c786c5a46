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
        return found;
    }

    /// <summary>For one who knows of all glue, seen or not: glued tiles go together, and what lies on one holds both.</summary>
    public static TileSet[] FindWithGlue(TilePlace[] places)
    {
        var found = Find(places);
        for (var i = 0; i < places.Length; i++)
            if (places[i].Tile?.AttachLogic is AttachLogic_2 { Partner.Place: { } partner }) found[i] |= found[partner.Number];
        return found;
    }
}
