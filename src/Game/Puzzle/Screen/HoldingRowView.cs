namespace Velmora.Game.Puzzle;

/// <summary>Three places above the bar for tiles that were taken out of it. They can be tapped again.</summary>
public sealed class HoldingRowView : Node
{
    const float Pitch = 150, PileRise = 14;

    readonly Node places;

    public HoldingRowView()
    {
        Size = new(Pitch * HoldingRow.SlotCount, 140);
        Add(places = new Node
        {
            Alpha = 0,
            Children = [.. Enumerable.Range(0, HoldingRow.SlotCount).Select(slot => new HoldingPlace { X = (slot - 1) * Pitch })],
        });
    }

    /// <summary>Where a tile of the row stands; in a slot that holds several, a little above the one before.</summary>
    public static Vector2 PlaceOf(TileItemData tile, HoldingRow row)
    {
        var slot = row.Tiles.First(entry => entry.Tile == tile).Slot;
        return new((slot - 1) * Pitch, row.HeightOf(tile) * PileRise);
    }

    /// <summary>The empty places show only while some tile waits here.</summary>
    public void Refresh(HoldingRow row)
    {
        var alpha = row.Count > 0 ? 1 : 0;
        if (places.Alpha == alpha) return;
        places.KillTweens();
        places.FadeTo(alpha, 0.25f);
    }
}
