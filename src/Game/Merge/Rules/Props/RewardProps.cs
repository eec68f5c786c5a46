namespace Velmora.Game.Merge;

/// <summary>A thing that a tap turns into the game's own items.</summary>
public abstract class RewardProp(List<ItemData> rewards) : PropLogic
{
    public IReadOnlyList<ItemData> Rewards => rewards;

    public override bool WantsTap => IsLastOfRoute;

    protected internal override void OnClick()
    {
        MergeRewards.Pay(rewards);
        Board.ReleaseProp(this);
        Board.Tell(new RewardsPaid(Square, rewards));
    }

    protected internal override void Settle(Settlement settlement, int propId, PropSavedData data) => settlement.Add(rewards);
}

/// <summary>So much of one item. With nothing in it, it can only be merged.</summary>
public abstract class CashProp(TotalItemData item, int amount) : RewardProp(amount < 1 ? [] : [new(item, amount)])
{
    protected bool IsEmpty => amount < 1;

    protected override string OwnAdvice => IsEmpty || IsLastOfRoute ? base.OwnAdvice : "Merge.Advice_Take";

    protected internal override void OnClick()
    {
        if (IsEmpty) return;
        base.OnClick();
        Board.Activity.RecordCashed(item, amount);
    }
}

public sealed class CoinProp(int coins) : CashProp(TotalItemData.Coin, coins)
{
    /// <summary>A single coin is too little to be listed.</summary>
    protected internal override void Settle(Settlement settlement, int propId, PropSavedData data)
    {
        if (propId != PropIds.FirstCoin) base.Settle(settlement, propId, data);
    }
}

public sealed class StarProp(int stars) : CashProp(TotalItemData.Star, stars)
{
    protected override string OwnAdvice => IsEmpty ? "Merge.Advice_Star" : base.OwnAdvice;
}

public sealed class LifeProp(int minutes) : CashProp(TotalItemData.InfiniteLifeTime, minutes);

/// <summary>Shows what it holds before it opens.</summary>
public sealed class ChestProp(List<ItemData> rewards) : RewardProp(rewards)
{
    public override bool WantsTap => true;

    protected override string OwnAdvice => "Merge.Advice_Open";
}
