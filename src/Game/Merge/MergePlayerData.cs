namespace Velmora.Game.Merge;

/// <summary>What the merge game remembers beside <see cref="MergeModel"/>: the started period, the boxes, the storage.</summary>
public sealed class MergePlayerData
{
    const string PeriodKey = "Merge_SavedPeriod", SerialKey = "MergeSerialId";
    const int DefaultUnlockLevel = 21;

    static SettingsStore Settings => Stage.Current.Settings;

    static MergeModel Model => MergeModel.Instance;

    /// <summary>The row of the schedule that the player has started; 0: none.</summary>
    public int SavedPeriod { get => Settings.GetInt(PeriodKey); set => SetInt(PeriodKey, value); }

    public int ActivityUnlockLevel =>
        (int)GameManager.Firebase.GetDouble(Constant.RemoteConfig.Event_Merge_UnlockLevel, DefaultUnlockLevel);

    public int MergeEnergyBoxNum => GameManager.PlayerData.GetItemNum(TotalItemData.MergeEnergyBox);

    /// <summary>The things that found no room on the board, oldest first.</summary>
    public List<StoredProp> StoredProps => [.. (Model.StorePropIds ?? "").Split(':').Select(StoredProp.Read).OfType<StoredProp>()];

    public void AddMergeEnergyBoxNum(int count) => GameManager.PlayerData.AddItemNum(TotalItemData.MergeEnergyBox, count);

    public bool SubtractMergeEnergyBoxNum(int count) => GameManager.PlayerData.UseItem(TotalItemData.MergeEnergyBox, count);

    /// <summary>Reads none of the others: a deep mine stores many hundreds.</summary>
    public void AddStorePropId(int propId, PropSavedData? data = null) =>
        Model.StorePropIds = $"{Model.StorePropIds}:{new StoredProp(propId, data).Write()}".TrimStart(':');

    public void RemoveLastStorePropId() => Model.StorePropIds = string.Join(':', StoredProps.SkipLast(1).Select(prop => prop.Write()));

    /// <summary>A number that no other thing on the board has.</summary>
    public int NextSerialId()
    {
        var last = Settings.GetInt(SerialKey);
        var next = last == int.MaxValue ? 1 : last + 1;
        SetInt(SerialKey, next);
        return next;
    }

    /// <summary>A period begins with nothing.</summary>
    public void ClearAllData()
    {
        Model.ResetData();
        SubtractMergeEnergyBoxNum(MergeEnergyBoxNum);
    }

    /// <summary>What was settled is gone, so that nothing can be taken twice.</summary>
    public void EndPeriod() => (SavedPeriod, Model.SavedPropDistributedMap, Model.StorePropIds) = (0, "", null);

    /// <summary>A loose number, saved with whatever else changes in this frame.</summary>
    public static void SetInt(string key, int value)
    {
        Settings.SetInt(key, value);
        GameManager.Task.AddSaveDataTask();
    }
}
