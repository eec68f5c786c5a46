using static Velmora.Game.Data.TotalItemData;

namespace Velmora.Album.Pages;

/// <summary>Prizes: in their panels, and on their way home.</summary>
public sealed class RewardPages : AlbumPages
{
    static readonly ItemData[] Prizes =
    [
        new(Coin, 250), new(Star, 3), new(Prop_Back, 2), new(InfiniteLifeTime, 30), new(Prop_Absorb, 1), new(FireworkBoost, 3),
        new(Life, 5),
        new(Prop_ChangePos, 1), new(Prop_Grab, 2), new(InfiniteMagnifierBoost, 90), new(Pickaxe, 4), new(CardPack3, 1), new(RemoveAds, 1),
        new(Pk, 6),
    ];

    public override IEnumerable<Page> Pages =>
    [
        new("reward-one", driver => Give(driver, RewardPanelType.DefaultRewardPanel, 1)),
        new("reward-three", driver => Give(driver, RewardPanelType.DefaultRewardPanel, 3)) { Seconds = 1.5f },
        new("reward-twelve", driver => Give(driver, RewardPanelType.DefaultRewardPanel, 12)) { Seconds = 3.5f },
        new("reward-arc", driver => Give(driver, RewardPanelType.DefaultRewardPanel, 14)) { Seconds = 4 },
        new("reward-homecoming", driver => Give(driver, RewardPanelType.None, 2, isAuto: true)) { Seconds = 0.95f },
    ];

    static void Give(StageDriver driver, RewardPanelType type, int kinds, bool isAuto = false, Action? created = null)
    {
        MapPages.ReachWith(driver, 6);
        RewardManager.Instance.AddNeedGetReward(Prizes.Take(kinds));
        RewardManager.Instance.ShowNeedGetRewards(type, isAuto, null, onCreatePanelSuccess: created);
    }
}
