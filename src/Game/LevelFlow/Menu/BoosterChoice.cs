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

    bool IsChosenByTime
    {
        get => GameManager.DataNode.GetData($"InfiniteSetBoostSelected_{item.TotalItemType}", false);
        set => GameManager.DataNode.SetData($"InfiniteSetBoostSelected_{item.TotalItemType}", value);
    }

    string UnlockKey => $"IsBoostUnlockAnimShowed_{item.TotalItemType}";

    /// <summary>Another saved game has taken the place of the one that packed them.</summary>
    public static void Forget()
    {
        foreach (var booster in (TotalItemData[])[TotalItemData.Prop_AddOneStep, TotalItemData.FireworkBoost])
        {
            var choice = new BoosterChoice(booster);
            choice.IsSelected = choice.IsChosenByTime = false;
        }
        GameManager.DataNode.SetData("UsedAdsBoost", false);
    }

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
        var isEndless = IsUnlocked && EndlessMinutes > 0;
        if (isEndless || IsChosenByTime) IsSelected = isEndless;
        IsChosenByTime = isEndless;
    }

    /// <summary>
    /// The level takes it. What was endless when it was chosen costs nothing, even if an introduction has outlasted its time.
    /// </summary>
    public void Spend()
    {
        if (!IsChosenByTime && EndlessMinutes <= 0) Player.UseItem(item, 1, isPlayCoinAudio: true);
        FollowEndlessTime();
        if (Stock < 1) IsSelected = false;
    }
}
