namespace Velmora.Game.Merge;

/// <summary>The way to the offers; its badge counts down to the next large one.</summary>
public sealed class SaleButton : CandyButton
{
    readonly Badge left;

    public SaleButton(MergeLook look) : base(180, 170, Skin.Pink)
    {
        (Name, Icon) = ("Sale", "Things[shopping-bags]");
        Clicked = () => look.Show(nameof(MergeOfferMenu));
        Add(new Badge("Merge.Offers", 50, Skin.Pink) { Y = -84 });
        left = Add(new Badge { Position = new(76, 72) });
    }

    public bool CountsDown { get; init; } = true;

    public void Refresh(MergeActivityBase activity)
    {
        Active = activity.Offers.Current != null;
        left.Count = CountsDown ? activity.Offers.LeftInGroup : 0;
    }
}
