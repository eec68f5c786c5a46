namespace Velmora.Game.Merge;

/// <summary>So many routes share the square that small change may block it: when nothing better is left, the player can cash that.</summary>
public sealed class SweetheartHints(MergeComponent board) : MergeHints(board)
{
    IEnumerable<TapHint> SmallChange =>
        from prop in Resting.OfType<RewardProp>()
        where prop is CoinProp or StarProp && prop is { IsAvailable: true, Rewards.Count: > 0, PropId: not PropIds.FirstCoin }
        select new TapHint(prop);

    protected override IEnumerable<Hint> Find()
    {
        Hint[] better = [.. base.Find()];
        return better.Length > 0 ? better : SmallChange;
    }
}
