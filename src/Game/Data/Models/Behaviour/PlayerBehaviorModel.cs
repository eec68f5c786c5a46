/*
 * Owns the behaviour data and drops what has expired. Refresh compares the stored day and version
 * with the present ones and runs the hooks of the data classes for whichever changed. The other
 * partial declarations add the accessors for each subject.
 */
namespace Velmora.Game.Data;

/// <summary>Counts what the player does, and forgets it with the day or the version it was counted for.</summary>
public sealed partial class PlayerBehaviorModel : BaseModelService<PlayerBehaviorModel, PlayerBehaviorModelData>
{
    static readonly string appVersion = typeof(PlayerBehaviorModel).Assembly.GetName().Version?.ToString(3) ?? "";

    /// <summary>Run at the start and at midnight.</summary>
    public void Refresh()
    {
        var day = (Dates.Now - Constant.GameConfig.DateTimeMin).Days;
        var isNewVersion = Data.AppVersion != appVersion;
        // Any difference counts, so a clock set back a day also starts a new one.
        var isNewDay = Data.RecordDateByDay != day;
        if (!isNewVersion && !isNewDay) return;

        Data.AppVersion = appVersion;
        Data.RecordDateByDay = day;
        if (isNewVersion) Data.IsRefreshDataByVersion();
        if (isNewDay)
        {
            Data.IsRefreshDataByNewDay();
            MergeModel.Instance.ResetByNewDay();
            // These two lie in Settings, outside Data, so no hook reaches them.
            Settings.SetInt("WeekendTodayShowTime", 0);
            Settings.SetInt("HiddenTemple_IsTodayShowedLastChanceMenu", 0);
        }
        SaveToLocal();
    }

    public bool GetIfWinLastGame() => Data.LevelData.WinLastGame;

    /// <summary>
    /// Sets the field without saving, so it reaches the disk with a later save.
    /// </summary>
    public void RecordWinLastGame(bool value) => Data.LevelData.WinLastGame = value;

    /// <summary>Written with the next record.</summary>
    public void RecordTodayWinCount() => Data.LevelData.TodayWinCount++;

    public void RecordGameToMapCount() => Store(ref Data.LevelData.GameToMapCountByDay, Data.LevelData.GameToMapCountByDay + 1);

    /// <summary>
    /// A type that isn't in the table counts as locked.
    /// </summary>
    public bool IsSkillUnlock(TotalItemType type) => Data.SkillLockData.IsSkillUnlocks.GetValueOrDefault(type);

    public void RecordSkillUnlock(params TotalItemType[] types)
    {
        var unlocks = Data.SkillLockData.IsSkillUnlocks;
        // Types missing from the table are passed over, not added. ToList is needed because the
        // loop below unlocks them: a lazy query would find none left at the count check, and
        // nothing would be saved.
        var changed = types.Where(type => unlocks.TryGetValue(type, out var isUnlocked) && !isUnlocked).ToList();
        foreach (var type in changed) unlocks[type] = true;
        if (changed.Count > 0) SaveToLocal();
    }

    public override void PassServiceData(ServiceValues cloud)
    {
        // Only these four values are shared with the cloud. The rest stays in the local save.
        cloud.Int("PlayerBehaviorModel.TurntableCoinSpinGuaranteeLevel", Data.TurntableData.TurntableCoinSpinGuaranteeLevel, value =>
            Data.TurntableData.TurntableCoinSpinGuaranteeLevel = value);
        cloud.Int("PlayerBehaviorModel.TurntableCoinSpinCumulativeNumber", Data.TurntableData.TurntableCoinSpinCumulativeNumber, value =>
            Data.TurntableData.TurntableCoinSpinCumulativeNumber = value);
        cloud.Bool(
            "PlayerBehaviorModel.IsFirstFreeByDaliy",
            Data.TurntableData.IsFirstFreeByDaliy,
            value => Data.TurntableData.IsFirstFreeByDaliy = value);
        cloud.Bool(
            "PlayerBehaviorModel.IsShowDaliyGiftBtn",
            Data.DaliyGiftData.IsShowDaliyGiftBtn,
            value => Data.DaliyGiftData.IsShowDaliyGiftBtn = value);
    }
}
