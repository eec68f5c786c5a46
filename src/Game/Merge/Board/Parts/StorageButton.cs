/*
 * Mirrors the player's list of stored props whenever Refresh is called: the button hides when the
 * list is empty, and otherwise shows the count and the last entry's picture.
 */
namespace Velmora.Game.Merge;

/// <summary>A basket with the newest of the things that found no room. Empty, it is gone.</summary>
public sealed class StorageButton : CandyButton
{
    readonly MergeLook look;
    readonly Sprite newest;
    readonly Badge count;

    public StorageButton(MergeLook look) : base(180, 170, Skin.Ivory)
    {
        this.look = look;
        (Name, DelayTime, Sound) = ("Storage", 0, "");
        Add(new Sprite("Things[basket]", 150, 150) { Y = 10 });
        newest = Add(new Sprite { Size = new(116), Y = 36 });
        count = Add(new Badge { Position = new(76, 72) });
    }

    public void Refresh(MergeActivityBase activity)
    {
        var stored = MergeManager.PlayerData.StoredProps;
        Active = stored.Count > 0;
        count.Count = stored.Count;
        // An empty list or an id without a table row leaves the former picture in place.
        if (stored is [.., var last] && activity.Tables.Props.GetDataRow(last.PropId) is { } row) newest.Key = look.Picture(row.AssetName);
    }
}
