namespace Velmora.Game.Puzzle;

static class Digs
{
    /// <summary>For each place, itself and all above it that have to be empty before a tile there can be taken.</summary>
    public static TileSet[] Find(IReadOnlyList<TilePlace> places)
    {
        var numbers = places.Select((place, i) => (place, i)).ToDictionary(entry => entry.place, entry => entry.i);
        var found = new TileSet[places.Count];
        for (var i = places.Count - 1; i >= 0; i--)
        {
            found[i] = TileSet.Of(i);
            foreach (var above in places[i].Above) found[i] |= found[numbers[above]];
        }
        // glued tiles go together; what lies on one holds both
        for (var i = 0; i < places.Count; i++)
            if (places[i].Tile?.AttachLogic is AttachLogic_2 { Partner.Place: { } partner }) found[i] |= found[numbers[partner]];
        return found;
    }
}
