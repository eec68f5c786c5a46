namespace Velmora.Game;

/// <summary>Three places above the bar for tiles that were taken out of it. They can be tapped again.</summary>
public sealed class HoldingRowView : Node
{
    const float Pitch = 150, PileRise = 14;

    readonly Node places;

    public HoldingRowView()
    {
        Size = new(Pitch * HoldingRow.SlotCount, 140);
        Add(places = new Node { Alpha = 0, Children = [.. Enumerable.Range(0, HoldingRow.SlotCount).Select(slot => new HoldingPlace { X = (slot - 1) * Pitch })] });
    }

    /// <summary>A tile comes from the bar; of several, each a little later than the one before.</summary>
    public void Take(TileItem view, HoldingRow row, int order)
    {
        var slot = row.Tiles.First(entry => entry.Tile == view.Data).Slot;
        var target = new Vector2((slot - 1) * Pitch, row.HeightOf(view.Data) * PileRise);
        view.SetParent(this);
        view.KillTweens();
        view.MovesSince = double.MinValue;
        view.JumpTo(target, 70, 0.35f).SetDelay(MathF.Max(0, order - 1) * 0.2f);
        view.ScaleTo(1, 0.35f);
        view.RotateTo(0, 0.2f);
        view.Interactable = true;
        Refresh(row);
    }

    /// <summary>The empty places show only while some tile waits here.</summary>
    public void Refresh(HoldingRow row)
    {
        places.KillTweens();
        places.FadeTo(row.Count > 0 ? 1 : 0, 0.25f);
    }
}
