namespace Velmora.Game.LevelFlow;

/// <summary>Whether a booster is taken into the next level. The choice outlives the menu; the level spends what is chosen.</summary>
sealed class BoosterChoice(TotalItemData item)
{
    const int GiftMinutes = 15;

    public TotalItemData Item => item;

    public int UnlockLevel =>
        item == TotalItemData.FireworkBoost ? Constant.GameConfig.UnlockFireworkBoost : Constant.GameConfig.UnlockAddOneStepBoostLevel;

    /// <summary>The player has reached its level, and has yet to see it open.</summary>
    public bool WaitsForUnlock => Player.NowLevel == UnlockLevel && Stage.Current.Settings.GetInt(UnlockKey) == 0;

    public bool IsUnlocked => Player.NowLevel >= UnlockLevel && !WaitsForUnlock;

    public int Stock => Player.GetItemNum(item);

    public float EndlessMinutes => Player.GetInfiniteBoostTime(item.TotalItemType);

    public bool IsSelected
    {
        get => GameManager.DataNode.GetData($"BoostIsSelected_{item.TotalItemType}", false);
        set => GameManager.DataNode.SetData($"BoostIsSelected_{item.TotalItemType}", value);
    }

    static PlayerDataComponent Player => GameManager.PlayerData;

    string UnlockKey => $"IsBoostUnlockAnimShowed_{item.TotalItemType}";

    public void Unlock()
    {
        Stage.Current.Settings.SetInt(UnlockKey, 1);
        Player.AddInfiniteBoostTime(item.TotalItemType, GiftMinutes);
        GameManager.Task.AddSaveDataTask();
        FollowEndlessTime();
    }

    /// <summary>
    /// A booster without end is always chosen, and no longer once its time is over: nobody spends their stock by surprise.
    /// </summary>
    public void FollowEndlessTime()
    {
        var chosenByTime = $"InfiniteSetBoostSelected_{item.TotalItemType}";
        var isEndless = IsUnlocked && EndlessMinutes > 0;
        if (isEndless || GameManager.DataNode.GetData(chosenByTime, false)) IsSelected = isEndless;
        GameManager.DataNode.SetData(chosenByTime, isEndless);
    }
}
