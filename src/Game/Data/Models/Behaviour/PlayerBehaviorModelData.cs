/*
 * Gathers the saved behaviour records of all subjects in one object and passes a new day or
 * version on to each. PlayerBehaviorModel.Refresh calls the two hooks, after it has updated the
 * version and day kept here.
 */
using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

/// <summary>What the game remembers of the player's behaviour, most of it for a day or for one version of the game.</summary>
public sealed class PlayerBehaviorModelData : PlayerDataBase
{
    /// <summary>
    /// Null before the first refresh, which therefore counts as a new version.
    /// </summary>
    public string? AppVersion;

    /// <summary>Whole days from 2000 to the last refresh.</summary>
    public int RecordDateByDay;

    public PlayerLevelData LevelData = new();
    public PlayerRateData RateData = new();
    public PlayerGuideData GuideData = new();
    public PlayerAdsData AdsData = new();
    public PlayerDaliyGiftData DaliyGiftData = new();
    public PersonRankBehaviourData PersonRankBehaviourData = new();
    public TurntableData TurntableData = new();
    public SkillLockData SkillLockData = new();
    public CommonBehaviorData CommonBehaviorData = new();
    public ActivityPackData ActivityPackData = new();
    public DaliyWatchAdsData DaliyWatchAdsData = new();
    public GlacierQuestDayData GlacierQuestDayData = new();
    public BalloonRiseBehaviourData BalloonRiseBehaviourData = new();
    public ClimbBeanstalkDayData ClimbBeanstalkDayData = new();
    public KitchenDayData KitchenDayData = new();
    public FrogJumpActivityData FrogJumpActivityData = new();

    /// <summary>
    /// Built anew at each access, so it holds the present objects even if loading replaced them.
    /// Left out of the JSON, as the same records are fields above. A record added there must be
    /// listed here too, or its hooks won't run.
    /// </summary>
    [JsonIgnore]
    public PlayerDataBase[] playerDataList =>
    [
        LevelData, RateData, GuideData, AdsData, DaliyGiftData, PersonRankBehaviourData, TurntableData, SkillLockData,
        CommonBehaviorData, ActivityPackData, DaliyWatchAdsData, GlacierQuestDayData, BalloonRiseBehaviourData,
        ClimbBeanstalkDayData, KitchenDayData, FrogJumpActivityData,
    ];

    public override void IsRefreshDataByVersion()
    {
        foreach (var data in playerDataList) data.IsRefreshDataByVersion();
    }

    public override void IsRefreshDataByNewDay()
    {
        // Runs in the order of the list. A record without its own rule falls back on the base
        // method.
        foreach (var data in playerDataList) data.IsRefreshDataByNewDay();
    }
}
