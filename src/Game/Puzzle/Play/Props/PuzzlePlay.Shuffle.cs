namespace Velmora.Game.Puzzle;

/// <summary>
/// The shuffle. Places keep what belongs to them, most attachments included; the tiles change places, and some of a kind
/// that the player needs come to lie open.
/// </summary>
public sealed partial class PuzzlePlay
{
    public bool Shuffle()
    {
        var places = Board.Places.Where(place => place.Tile != null).ToList();
        if (IsOver || places.Count < 2) return false;
        var tiles = places.Select(place => place.Tile!).ToList();
        var order = DrawOrder(places);
        var attachments = tiles.Select(tile => (Id: tile.AttachID, State: tile.AttachLogic?.AttachState ?? 1)).ToList();
        // gold travels with its tile; a drum whose place it came to would be lost, so where there is gold drums travel as well
        int[] travelling = attachments.Exists(its => its.Id == AttachIds.Gold) ? [AttachIds.Gold, AttachIds.OilDrum] : [AttachIds.Gold];
        foreach (var tile in tiles) tile.AttachLogic = null;

        var moves = new List<ShuffledTile>(places.Count);
        for (var i = 0; i < places.Count; i++)
        {
            var tile = tiles[order[i]];
            places[i].Put(tile);
            var (own, ofPlace) = (attachments[order[i]], attachments[i]);
            var keepsOwn = travelling.Contains(ofPlace.Id) || (travelling.Contains(own.Id) && own.State < AttachLogic_3.Gone);
            Attach(tile, keepsOwn ? own.Id : ofPlace.Id, keepsOwn ? own.State : 1);
            moves.Add(new(tile, places[order[i]], places[i]));
        }
        SettleAttachments();
        Show.OnShuffled(moves);
        return true;
    }

    /// <summary>For each place, the number of the place whose tile comes there.</summary>
    List<int> DrawOrder(List<TilePlace> places)
    {
        var order = Enumerable.Range(0, places.Count).ToList();
        random.Shuffle(order);
        for (var i = 0; i < places.Count; i++)
            if (DavoZuzadUtil.IsSpecial(places[i].Tile!.TileID)) Bring(i, to: i);

        var (kind, wanted) = NeededKind(places);
        var open = Enumerable.Range(0, places.Count).Where(i => IsOpenToTap(places[i].Tile!)).ToList();
        foreach (var i in Enumerable.Range(0, places.Count).Where(i => places[i].Tile!.TileID == kind).Take(wanted))
        {
            if (open.Count == 0) break;
            var place = random.Pick(open);
            open.Remove(place);
            Bring(i, to: place);
        }
        return order;

        void Bring(int tile, int to)
        {
            var from = order.IndexOf(tile);
            (order[from], order[to]) = (order[to], order[from]);
        }
    }

    /// <summary>A kind that the bar holds, and how many more complete it; with an empty bar, three of the topmost tile's kind.</summary>
    (int Kind, int Wanted) NeededKind(List<TilePlace> places)
    {
        foreach (var kind in Bar.Kinds)
            if (Bar[kind].Count >= SlotBar.Pair) return (kind, 1);
        return Bar.Kinds.Count > 0 ? (Bar.Kinds[^1], SlotBar.Pair) : (places[^1].Tile!.TileID, SlotBar.Triple);
    }

    static bool IsOpenToTap(TileItemData tile) =>
        !tile.IsBeCover
            && !DavoZuzadUtil.IsSpecial(tile.TileID)
            && tile.AttachLogic is not { DisableClick: true, AttachId: not AttachIds.Glue };
}
