namespace Velmora.Game.Merge;

/// <summary>A tap turns the last gem of its route into points; once every stage is paid, into a few coins.</summary>
public sealed class GemProp(int points) : PropLogic
{
    public const int Green = 30, Blue = 50, Red = 80;
    const int PointsACoin = 10;

    public int Points => points;

    /// <summary>It waits while a stage that is reached hasn't been paid.</summary>
    public override bool WantsTap => IsLastOfRoute && !Stages.IsReached;

    protected override string OwnAdvice => WantsTap ? base.OwnAdvice : "DigMerge.Advice_Gem";

    MineStages Stages => new(Board.Tables.Stages);

    protected internal override void OnClick()
    {
        if (!WantsTap) return;
        Board.ReleaseProp(this);
        if (Stages.Current == null) Sell();
        else Collect();
    }

    void Collect()
    {
        MineStages.Points += points;
        Board.Tell(new GemCollected(this));
    }

    void Sell()
    {
        ItemData coins = new(TotalItemData.Coin, points / PointsACoin);
        MergeRewards.Pay([coins]);
        Board.Activity.RecordCashed(coins.type, coins.num);
        Board.Tell(new RewardsPaid(Square, [coins]));
    }
}
