namespace Velmora.Game.Rewards;

/// <summary>
/// The panel in which rewards are shown: the <see cref="RewardPanel"/> class of that name, or the plain one where there is none.
/// </summary>
public enum RewardPanelType
{
    /// <summary>No panel: the items appear over whatever is on screen.</summary>
    None = 0,
    DefaultRewardPanel = 1,
    ChestRewardPanel = 2,
    JackpotRewardPanel = 3,
    PersonRankRewardPanel = 4,
    PersonRankRewardPanel2 = 5,
    DecorationChestRewardPanel = 6,
    MapTaskChestRewardPanel = 7,
    PinataRewardPanel = 8,
    NewPlayerPackageRewardPanel = 9,
    TurntableRewardPanel = 10,
    SkillUnlockRewardPanel = 11,
    ClimbBeanstalkChestRewardPanel = 12,
    CalendarRewardPanel = 13,
    GoldCollectionChestRewardPanel = 14,
    TilePassRewardPanel = 15,
    TransparentRewardPanel = 16,
    BalloonRiseChestRewardPanel = 17,
    ClimbBeanstalkLevelChestRewardPanel = 18,
    MergeChestRewardPanel = 19,
    MergeDigChestRewardPanel = 20,
    RoyalChestRewardPanel = 21,
    EndlessChestRewardPanel = 22,
    PkGameRewardPanel = 23,
    GiftRewardPanel = 24,
    CardSetRewardPanel = 25,
    CardFinalChestRewardPanel = 26,
    CardStarChestRewardPanel = 27,
    CardTransparentRewardPanel = 28,
    StartCardPackRewardPanel = 29,
    HarvestKitchenNewDishRewardPanel = 30,
    HarvestKitchenChestRewardPanel = 31,
}
