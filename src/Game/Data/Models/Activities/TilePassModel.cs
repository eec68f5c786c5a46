namespace Velmora.Game;

/// <summary>The season pass: the fuel that the player collected for it, and the rewards they took.</summary>
public sealed class TilePassModel : BaseModelService<TilePassModel, TilePassModel.TilePassData>
{
    const int UnclaimedWorthOpening = 3;

    // nested, because the pass's table calls its rows the same
    public sealed class TilePassData
    {
        public int currentIndex;
        public bool isVIP;
        public bool isSuperVIP;

        /// <summary>Fuel collected in this season.</summary>
        public int totalTargetNum;

        /// <summary>Fuel collected in the level being played.</summary>
        public int levelCollectTargetNum;

        public bool showedGuide;
        public bool showedStartMenu;
        public bool showedEndMenu;
        public DateTime endTime;

        /// <summary>The keys of the rewards taken.</summary>
        public List<string> rewardGetStatus = [];

        public int recordUnclaimedRewardNum;
        public int recordShowTilePassPanelCount;
        public int lastRecordTargetNum;
    }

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

    public bool IsUnlockByDateTime => Data.endTime > Stage.Current.Clock.Now;

    /// <summary>The fuel that the current level pays.</summary>
    public int GetOilDrumNum()
    {
        if (!IsUnlockByLevel || !IsUnlockByDateTime) return 0;
        var pass = GameManager.DataTable.Get<DTTilePassData>();
        if (Data.totalTargetNum >= pass.GetTotalTargetNum(pass.CurrentTilePassDatas.Count - 1)) return 0;
        return (DTLevelUtil.GetLevelHard(GameManager.PlayerData.RealLevel(0)) + 1) * (Data.isSuperVIP ? 2 : 1);
    }

    public bool CheckRewardGetStatus(string key) => Data.rewardGetStatus.Contains(key);

    public void AddRewardGetStatus(string key)
    {
        if (!CheckRewardGetStatus(key)) Data.rewardGetStatus.Add(key);
        SaveToLocal();
    }

    /// <summary>How many rewards of the stages reached still wait.</summary>
    public int CheckUnclaimedRewards()
    {
        var fuel = Data.totalTargetNum;
        var count = 0;
        var stages = GameManager.DataTable.Get<DTTilePassData>().CurrentTilePassDatas;
        for (var i = 0; i < stages.Count && (fuel -= stages[i].TargetNum) >= 0; i++)
        {
            if (!CheckRewardGetStatus($"TilePassFreeRewardGet{i}")) count++;
            if (Data.isVIP && !CheckRewardGetStatus($"TilePassVIPRewardGet{i}")) count++;
        }
        return count;
    }

    /// <summary>The pass opens by itself when enough rewards wait, and more than last time.</summary>
    public bool IsNeedOpenTilePassPanelByUnClaimedRewardNum(int currentCount) =>
        currentCount >= UnclaimedWorthOpening && currentCount > Data.recordUnclaimedRewardNum;

    public void RecordLastUnClaimedRewardNum() => Change(ref Data.recordUnclaimedRewardNum, CheckUnclaimedRewards());

    public void RecordTilePassOpen() => Store(ref Data.recordShowTilePassPanelCount, Data.recordShowTilePassPanelCount + 1);

    public int GetCurPeriodsIdByEndDateTime() => GameManager.DataTable.Get<DTTilePassScheduleData>().GetCurPeriodsIdByEndDateTime(Data.endTime);

    /// <summary>Clears the table for the next season. The guide is not shown again.</summary>
    public void ResetData()
    {
        Data = new TilePassData { showedGuide = Data.showedGuide, lastRecordTargetNum = Data.lastRecordTargetNum };
        SaveToLocal();
    }

    public override Dictionary<string, object> GetNeedSaveToServiceDictAllModelVersion() => new()
    {
        ["TilePassModel.currentIndex"] = Data.currentIndex,
        ["TilePassModel.isVIP"] = Data.isVIP,
        ["TilePassModel.isSuperVIP"] = Data.isSuperVIP,
        ["TilePassModel.totalTargetNum"] = Data.totalTargetNum,
        ["TilePassModel.levelCollectTargetNum"] = Data.levelCollectTargetNum,
        ["TilePassModel.showedGuide"] = Data.showedGuide,
        ["TilePassModel.showedStartMenu"] = Data.showedStartMenu,
        ["TilePassModel.showedEndMenu"] = Data.showedEndMenu,
        ["TilePassModel.endTime"] = (Data.endTime - DateTime.MinValue).TotalMilliseconds,
        ["TilePassModel.rewardGetStatus"] = RecordJson.Write(Data.rewardGetStatus),
        ["TilePassModel.lastRecordTargetNum"] = Data.lastRecordTargetNum,
    };

    protected override void ReadServiceData(ServiceReader document)
    {
        document.Int("TilePassModel.currentIndex", value => Data.currentIndex = value);
        document.Bool("TilePassModel.isVIP", value => Data.isVIP = value);
        document.Bool("TilePassModel.isSuperVIP", value => Data.isSuperVIP = value);
        document.Int("TilePassModel.totalTargetNum", value => Data.totalTargetNum = value);
        document.Int("TilePassModel.levelCollectTargetNum", value => Data.levelCollectTargetNum = value);
        document.Bool("TilePassModel.showedGuide", value => Data.showedGuide = value);
        document.Bool("TilePassModel.showedStartMenu", value => Data.showedStartMenu = value);
        document.Bool("TilePassModel.showedEndMenu", value => Data.showedEndMenu = value);
        document.Date("TilePassModel.endTime", value => Data.endTime = value);
        document.Json<List<string>>("TilePassModel.rewardGetStatus", value => Data.rewardGetStatus = value);
        document.Int("TilePassModel.lastRecordTargetNum", value => Data.lastRecordTargetNum = value);
    }
}
