/*
 * Keeps one player's progress in the season pass and works out from it what the current level pays
 * and which rewards wait. Fuel in totalTargetNum is measured against the stage targets of
 * DTTilePassData to get the stages reached. From those stages and the list of reward keys already
 * taken come the unclaimed rewards, and their count decides whether the panel opens by itself. The
 * properties write through Change, while methods that alter a list or replace Data call
 * SaveToLocal themselves. ResetData starts a new season, and EndTime has to be set after it before
 * the pass counts as running.
 */
namespace Velmora.Game.Data;

/// <summary>The season pass: the fuel that the player collected for it, and the rewards they took.</summary>
public sealed class TilePassModel : BaseModelService<TilePassModel, TilePassModel.TilePassData>
{
    const int SuperVIPTimes = 2;
    const int UnclaimedWorthOpening = 3;

    // nested, because the pass's table calls its rows the same
    public sealed class TilePassData
    {
        public int currentIndex;
        public bool isVIP;
        public bool isSuperVIP;

        /// <summary>Fuel collected in this season.</summary>
        public int totalTargetNum;

        /// <summary>Fuel of won levels that has yet to fly to the map's entrance.</summary>
        public int levelCollectTargetNum;

        public bool showedGuide;
        public bool showedStartMenu;
        public bool showedEndMenu;
        public DateTime endTime;

        /// <summary>The keys of the rewards taken.</summary>
        public List<string> rewardGetStatus = [];

        /// <summary>
        /// The unclaimed count at the last RecordLastUnClaimedRewardNum, which a later count must
        /// exceed for the panel to open by itself.
        /// </summary>
        public int recordUnclaimedRewardNum;
        public int recordShowTilePassPanelCount;
        public int lastRecordTargetNum;
    }

    /// <summary>
    /// Change takes the stored value by ref, which a property can't supply, so the members of
    /// TilePassData have to stay fields.
    /// </summary>
    public int CurrentIndex { get => Data.currentIndex; set => Change(ref Data.currentIndex, value); }

    public bool IsVIP { get => Data.isVIP; set => Change(ref Data.isVIP, value); }

    public bool IsSuperVIP { get => Data.isSuperVIP; set => Change(ref Data.isSuperVIP, value); }

    public int TotalTargetNum { get => Data.totalTargetNum; set => Change(ref Data.totalTargetNum, value); }

    public int LastRecordTargetNum { get => Data.lastRecordTargetNum; set => Change(ref Data.lastRecordTargetNum, value); }

    public int LevelCollectTargetNum { get => Data.levelCollectTargetNum; set => Change(ref Data.levelCollectTargetNum, value); }

    public bool ShowedGuide { get => Data.showedGuide; set => Change(ref Data.showedGuide, value); }

    public bool ShowedStartMenu { get => Data.showedStartMenu; set => Change(ref Data.showedStartMenu, value); }

    public bool ShowedEndMenu { get => Data.showedEndMenu; set => Change(ref Data.showedEndMenu, value); }

    public DateTime EndTime { get => Data.endTime; set => Change(ref Data.endTime, value); }

    public bool IsUnlockByLevel => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockTilePassLevel;

    /// <summary>
    /// A default endTime lies in the past, so this is false until a season's end is set.
    /// </summary>
    public bool IsUnlockByDateTime => Data.endTime > Dates.Now;

    /// <summary>The fuel that the current level pays.</summary>
    public int GetOilDrumNum()
    {
        if (!IsUnlockByLevel || !IsUnlockByDateTime) return 0;
        var pass = GameManager.DataTable.Get<DTTilePassData>();
        // Once the fuel covers the last stage, levels pay nothing more. The index is zero-based,
        // hence Count - 1.
        if (Data.totalTargetNum >= pass.GetTotalTargetNum(pass.CurrentTilePassDatas.Count - 1)) return 0;
        var hardness = DTLevelUtil.GetLevelHard(GameManager.PlayerData.RealLevel(0));
        // With a multiplier of 3 a level pays 3, or 6 for a super VIP.
        return LevelHardness.Multiplier(hardness) * (Data.isSuperVIP ? SuperVIPTimes : 1);
    }

    public bool CheckRewardGetStatus(string key) => Data.rewardGetStatus.Contains(key);

    public void AddRewardGetStatus(string key)
    {
        // A key is kept once, so taking the same reward again adds nothing. The list is changed in
        // place, which is why the save is called by hand.
        if (!CheckRewardGetStatus(key)) Data.rewardGetStatus.Add(key);
        SaveToLocal();
    }

    /// <summary>How many stages the fuel has completed.</summary>
    public int ReachedStages()
    {
        var fuel = Data.totalTargetNum;
        // The lambda uses up the local copy of the fuel stage by stage, so the query may be run
        // just once. With targets 10, 20, 30 and 35 fuel, 25 and then 5 remain, the third stage
        // gives -25, and the result is 2. A stage met exactly counts.
        return GameManager.DataTable.Get<DTTilePassData>().CurrentTilePassDatas.TakeWhile(stage => (fuel -= stage.TargetNum) >= 0).Count();
    }

    /// <summary>The rewards of the stages reached that still wait.</summary>
    public List<PassReward> UnclaimedRewards() =>
    [
        .. from stage in Enumerable.Range(0, ReachedStages())
           from isVip in (bool[])[false, true]
           let reward = new PassReward(stage, isVip)
           where (!isVip || Data.isVIP) && !CheckRewardGetStatus(reward.Key)
           select reward,
    ];

    /// <summary>
    /// With two stages reached, isVIP set and one key taken, this is 2 * 2 - 1 = 3. Without isVIP
    /// the second reward of each stage is left out.
    /// </summary>
    public int CheckUnclaimedRewards() => UnclaimedRewards().Count;

    /// <summary>The pass opens by itself when enough rewards wait, and more than last time.</summary>
    public bool IsNeedOpenTilePassPanelByUnClaimedRewardNum(int currentCount) =>
        currentCount >= UnclaimedWorthOpening && currentCount > Data.recordUnclaimedRewardNum;

    /// <summary>
    /// The count is taken afresh here, so after rewards are claimed the recorded number can go down
    /// as well as up.
    /// </summary>
    public void RecordLastUnClaimedRewardNum() => Change(ref Data.recordUnclaimedRewardNum, CheckUnclaimedRewards());

    public void RecordTilePassOpen() => Store(ref Data.recordShowTilePassPanelCount, Data.recordShowTilePassPanelCount + 1);

    public int GetCurPeriodsIdByEndDateTime() =>
        GameManager.DataTable.Get<DTTilePassScheduleData>().GetCurPeriodsIdByEndDateTime(Data.endTime);

    /// <summary>Clears the table for the next season. The guide is not shown again.</summary>
    public void ResetData()
    {
        // The initializer reads the old showedGuide before Data is replaced. The taken keys go
        // too, so the same stage numbers can be claimed in the next season.
        Data = new TilePassData { showedGuide = Data.showedGuide };
        SaveToLocal();
    }

    public override void PassServiceData(ServiceValues cloud)
    {
        // Each value goes out with its key, its present state and a setter. The setters write to
        // the fields directly, not through Change, and look up Data when they run.
        cloud.Int("TilePassModel.currentIndex", Data.currentIndex, value => Data.currentIndex = value);
        cloud.Bool("TilePassModel.isVIP", Data.isVIP, value => Data.isVIP = value);
        cloud.Bool("TilePassModel.isSuperVIP", Data.isSuperVIP, value => Data.isSuperVIP = value);
        cloud.Int("TilePassModel.totalTargetNum", Data.totalTargetNum, value => Data.totalTargetNum = value);
        cloud.Int("TilePassModel.levelCollectTargetNum", Data.levelCollectTargetNum, value => Data.levelCollectTargetNum = value);
        cloud.Bool("TilePassModel.showedGuide", Data.showedGuide, value => Data.showedGuide = value);
        cloud.Bool("TilePassModel.showedStartMenu", Data.showedStartMenu, value => Data.showedStartMenu = value);
        cloud.Bool("TilePassModel.showedEndMenu", Data.showedEndMenu, value => Data.showedEndMenu = value);
        cloud.Date("TilePassModel.endTime", Data.endTime, value => Data.endTime = value);
        cloud.Json("TilePassModel.rewardGetStatus", Data.rewardGetStatus, value => Data.rewardGetStatus = value);
        cloud.Int("TilePassModel.lastRecordTargetNum", Data.lastRecordTargetNum, value => Data.lastRecordTargetNum = value);
    }
}
