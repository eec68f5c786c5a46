using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>Coins: a heap in a panel, nothing without one; either way five of them spin into the coin bar.</summary>
public sealed class CoinFlyReward : FlyReward
{
    const int Coins = 5;

    public override int SortPriority => 10;

    public override void OnInit(TotalItemData rewardType, int rewardNum, int rewardTypeCount, bool autoGetReward)
    {
        base.OnInit(rewardType, rewardNum, rewardTypeCount, autoGetReward);
        body.Active = RewardManager.Instance.RewardPanel != null;
    }

    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos) => CoinShower.Pour(this, body, RewardNum, Coins, targetPos);
}
