/*
 * Stores the progress of the merge activity: its period, board, store, offer level and advert
 * limits. Single values are written through properties, while two resets work on the record
 * directly and save once: ResetByNewDay for the advert limits, ResetData for the board.
 * PassServiceData links part of the record to named cloud values, each with a callback that writes
 * a value back.
 */
namespace Velmora.Game.Data;

public sealed class MergeData : PlayerDataBase
{
    public int period;
    public bool isActivityStart;
    public string? savedPropDistributedMap;
    public int currentMaxMergeStage;
    public string? storePropIds;
    public int mergeEnergyBoxLevelCollectNum;
    public int getFinalRewardTime;
    /// <summary>
    /// Offers start at 1, here and again in ResetData.
    /// </summary>
    public int curMergeOfferLevel = 1;
    public int showAdsGetBubbleTime;
    public DateTime bubbleBreakNextAdsReadyTime;
    public DateTime getBoxNextAdsReadyTime;
    public bool IsHaveEnterActivity;

    /// <summary>
    /// Returns nothing despite its name: it performs the daily reset. It does not save, so
    /// ResetByNewDay does that right after.
    /// </summary>
    public override void IsRefreshDataByNewDay()
    {
        showAdsGetBubbleTime = 0;
        // The earliest date puts both waiting times in the past, so neither advert is held back.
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

    /// <summary>
    /// Only ever sets the flag; ResetData does not take it back.
    /// </summary>
    public void RecordEnterActivity() => Change(ref Data.IsHaveEnterActivity, true);

    /// <summary>The day's adverts can be watched again.</summary>
    public void ResetByNewDay()
    {
        Data.IsRefreshDataByNewDay();
        SaveToLocal();
    }

    /// <summary>Clears the board for the next period.</summary>
    public void ResetData()
    {
        // The period, the energy box count, the entered flag and the two advert times are not
        // touched here, so a caller that starts a new period sets Period itself.
        Data.isActivityStart = false;
        // Null stands for no saved board and no stored props, the same as in a new record.
        Data.savedPropDistributedMap = Data.storePropIds = null;
        Data.currentMaxMergeStage = Data.showAdsGetBubbleTime = Data.getFinalRewardTime = 0;
        Data.curMergeOfferLevel = 1;
        SaveToLocal();
    }

    /// <summary>
    /// The advert count, both advert times and the entered flag are not passed, so they stay out of
    /// this exchange. A new field takes part only once it gets its own call here.
    /// </summary>
    public override void PassServiceData(ServiceValues cloud)
    {
        // The key is a literal, so renaming the field leaves it unchanged. The callback looks up
        // Data when it runs and writes the field directly, without Change or a save.
        cloud.Int("MergeModel.period", Data.period, value => Data.period = value);
        cloud.Bool("MergeModel.isActivityStart", Data.isActivityStart, value => Data.isActivityStart = value);
        cloud.Text("MergeModel.savedPropDistributedMap", Data.savedPropDistributedMap, value => Data.savedPropDistributedMap = value);
        cloud.Int("MergeModel.currentMaxMergeStage", Data.currentMaxMergeStage, value => Data.currentMaxMergeStage = value);
        cloud.Text("MergeModel.storePropIds", Data.storePropIds, value => Data.storePropIds = value);
        cloud.Int(
            "MergeModel.mergeEnergyBoxLevelCollectNum",
            Data.mergeEnergyBoxLevelCollectNum,
            value => Data.mergeEnergyBoxLevelCollectNum = value);
        cloud.Int("MergeModel.getFinalRewardTime", Data.getFinalRewardTime, value => Data.getFinalRewardTime = value);
        cloud.Int("MergeModel.curMergeOfferLevel", Data.curMergeOfferLevel, value => Data.curMergeOfferLevel = value);
    }
}
