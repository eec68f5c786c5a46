/*
 * Registers the pictures of the rewards and lists developer rows, each of which tries out one
 * reward panel. A row's button leads to Give, which queues a fixed set of items and starts a show
 * in the panel of that row.
 */
using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Rewards;

/// <summary>Everything that the game gives passes through here: see <see cref="RewardManager"/>.</summary>
sealed class RewardsFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Rewards",
    [
        Row("No panel", RewardPanelType.None),
        Row("Plain", RewardPanelType.DefaultRewardPanel),
        Row("Transparent", RewardPanelType.TransparentRewardPanel),
        Row("Level chest", RewardPanelType.ChestRewardPanel),
        Row("Gift", RewardPanelType.GiftRewardPanel),
        Row("Piggy bank", RewardPanelType.RoyalChestRewardPanel),
        Row("Parcel", RewardPanelType.NewPlayerPackageRewardPanel),
        Row("Area chest", RewardPanelType.DecorationChestRewardPanel),
        Row("Beanstalk chest", RewardPanelType.ClimbBeanstalkChestRewardPanel),
        Row("Egg", RewardPanelType.ClimbBeanstalkLevelChestRewardPanel),
        Row("Crate", RewardPanelType.HarvestKitchenChestRewardPanel),
        Row("New dish", RewardPanelType.HarvestKitchenNewDishRewardPanel),
        Row("Jackpot", RewardPanelType.JackpotRewardPanel),
        Row("League cup", RewardPanelType.PersonRankRewardPanel),
        Row("League chest", RewardPanelType.PersonRankRewardPanel2),
        Row("Task chest", RewardPanelType.MapTaskChestRewardPanel),
        Row("Piñata", RewardPanelType.PinataRewardPanel),
    ]);

    public override void AddPictures() => RewardPainters.Register();

    static DeveloperButton Row(string caption, RewardPanelType type) => Opener(caption, () => Give(type));

    static void Give(RewardPanelType type)
    {
        var rewards = RewardManager.Instance;
        // The items are really granted, as queuing them saves them to the player's data. The lists
        // pair up by position: 250 coins, 3 stars, 1 life and 2 of Prop_Back. Keep them equally
        // long, or nothing is queued.
        rewards.AddNeedGetReward([TotalItemData.Coin, TotalItemData.Star, TotalItemData.Life, TotalItemData.Prop_Back], [250, 3, 1, 2]);
        // These two types collect by themselves, the others wait for a tap. Nothing has to follow
        // the show, hence the null.
        rewards.ShowNeedGetRewards(type, autoGetReward: type is RewardPanelType.None or RewardPanelType.TransparentRewardPanel, null);
    }
}
