namespace Velmora.Game;

public sealed class MergeData : PlayerDataBase
{
    public int period;
    public bool isActivityStart;
    public string? savedPropDistributedMap;
    public int currentMaxMergeStage;
    public string? storePropIds;
    public int mergeEnergyBoxLevelCollectNum;
    public int getFinalRewardTime;
    public int curMergeOfferLevel = 1;
    public int showAdsGetBubbleTime;
    public DateTime bubbleBreakNextAdsReadyTime;
    public DateTime getBoxNextAdsReadyTime;
    public bool IsHaveEnterActivity;

    public override void IsRefreshDataByNewDay()
    {
        showAdsGetBubbleTime = 0;
        bubbleBreakNextAdsReadyTime = getBoxNextAdsReadyTime = Constant.GameConfig.DateTimeMin;
    }
}

/// <summary>The merge activity: its board and its stores, each as the board writes them.</summary>
public sealed class MergeModel : BaseModelService<MergeModel, MergeData>
{
    public int Period { get => Data.period; set => Change(ref Data.period, value); }

    public bool IsActivityStart { get => Data.isActivityStart; set => Change(ref Data.isActivityStart, value); }

    public string? SavedPropDistributedMap
    {
        get => Data.savedPropDistributedMap;
        set => Change(ref Data.savedPropDistributedMap, value);
    }

    public int CurrentMaxMergeStage { get => Data.currentMaxMergeStage; set => Change(ref Data.currentMaxMergeStage, value); }

    public string? StorePropIds { get => Data.storePropIds; set => Change(ref Data.storePropIds, value); }

    public int MergeEnergyBoxLevelCollectNum
    {
        get => Data.mergeEnergyBoxLevelCollectNum;
        set => Change(ref Data.mergeEnergyBoxLevelCollectNum, value);
    }

    public int GetFinalRewardTime { get => Data.getFinalRewardTime; set => Change(ref Data.getFinalRewardTime, value); }

    public int CurMergeOfferLevel { get => Data.curMergeOfferLevel; set => Change(ref Data.curMergeOfferLevel, value); }

    public int ShowAdsGetBubbleTime { get => Data.showAdsGetBubbleTime; set => Change(ref Data.showAdsGetBubbleTime, value); }

    public DateTime BubbleBreakNextAdsReadyTime
    {
        get => Data.bubbleBreakNextAdsReadyTime;
        set => Change(ref Data.bubbleBreakNextAdsReadyTime, value);
    }

    public DateTime GetBoxNextAdsReadyTime { get => Data.getBoxNextAdsReadyTime; set => Change(ref Data.getBoxNextAdsReadyTime, value); }

    /// <summary>The day's adverts can be watched again.</summary>
    public void ResetByNewDay()
    {
        Data.IsRefreshDataByNewDay();
        SaveToLocal();
    }

    /// <summary>Clears the board for the next period.</summary>
    public void ResetData()
    {
        Data.isActivityStart = false;
        Data.savedPropDistributedMap = Data.storePropIds = null;
        Data.currentMaxMergeStage = Data.showAdsGetBubbleTime = Data.getFinalRewardTime = 0;
        Data.curMergeOfferLevel = 1;
        SaveToLocal();
    }

    public override Dictionary<string, object> GetNeedSaveToServiceDictAllModelVersion() => new()
    {
        ["MergeModel.period"] = Data.period,
        ["MergeModel.isActivityStart"] = Data.isActivityStart,
        ["MergeModel.savedPropDistributedMap"] = Data.savedPropDistributedMap ?? "",
        ["MergeModel.currentMaxMergeStage"] = Data.currentMaxMergeStage,
        ["MergeModel.storePropIds"] = Data.storePropIds ?? "",
        ["MergeModel.mergeEnergyBoxLevelCollectNum"] = Data.mergeEnergyBoxLevelCollectNum,
        ["MergeModel.getFinalRewardTime"] = Data.getFinalRewardTime,
        ["MergeModel.curMergeOfferLevel"] = Data.curMergeOfferLevel,
    };

    protected override void ReadServiceData(ServiceReader document)
    {
        document.Int("MergeModel.period", value => Data.period = value);
        document.Bool("MergeModel.isActivityStart", value => Data.isActivityStart = value);
        document.Text("MergeModel.savedPropDistributedMap", value => Data.savedPropDistributedMap = value);
        document.Int("MergeModel.currentMaxMergeStage", value => Data.currentMaxMergeStage = value);
        document.Text("MergeModel.storePropIds", value => Data.storePropIds = value);
        document.Int("MergeModel.mergeEnergyBoxLevelCollectNum", value => Data.mergeEnergyBoxLevelCollectNum = value);
        document.Int("MergeModel.getFinalRewardTime", value => Data.getFinalRewardTime = value);
        document.Int("MergeModel.curMergeOfferLevel", value => Data.curMergeOfferLevel = value);
    }
}
