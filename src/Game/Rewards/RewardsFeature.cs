using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Rewards;

/// <summary>Everything that the game gives passes through here: see <see cref="RewardManager"/>.</summary>
sealed class RewardsFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Rewards",
    [
        Opener("No panel", () => Give(RewardPanelType.None)),
        Opener("Plain panel", () => Give(RewardPanelType.DefaultRewardPanel)),
    ]);

    public override void AddPictures() => RewardPainters.Register();

    static void Give(RewardPanelType type)
    {
        var rewards = RewardManager.Instance;
        rewards.AddNeedGetReward([TotalItemData.Coin, TotalItemData.Star, TotalItemData.Life, TotalItemData.Prop_Back], [250, 3, 1, 2]);
        rewards.ShowNeedGetRewards(type, autoGetReward: type is RewardPanelType.None or RewardPanelType.TransparentRewardPanel, null);
    }
}
