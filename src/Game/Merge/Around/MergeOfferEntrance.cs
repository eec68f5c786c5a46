namespace Velmora.Game.Merge;

/// <summary>The way from the map to the merge game's offers, while any are left.</summary>
public sealed class MergeOfferEntrance : MergeMapButton
{
    /// <summary>The board's own button shows the same things: the plus says that there are more to be had here.</summary>
    public MergeOfferEntrance() : base("", Skin.Pink) => Picture.Add(new Sprite("Sign[Plus]", 60, 60) { Position = new(-50, 44) });

    public override EntranceRank Rank => EntranceRank.Sale;

    public override bool IsOnMap => Manager.Activity is { HasStarted: true, IsOver: false, Offers.Current: not null };

    public override void OnButtonClick() => Manager.Activity?.Look.Show(nameof(MergeOfferMenu));

    protected override void Show(MergeActivityBase activity)
    {
        Title = activity.Look.Term("Merge.SaleOnMap");
        ShowGoods(activity.Look.Box, StickerCut.Tag, Skin.Green);
        SetWarningSign(activity.Offers.Current is { ProductID: 0 });
        ShowTime(activity.EndTime, Refresh);
    }
}
