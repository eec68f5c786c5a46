namespace Velmora.Game.Dig;

/// <summary>What the dig remembers, as loose settings. All that changes in one frame reaches the disk together.</summary>
public sealed class DigPlayerData
{
    public const int UnlockLevel = 55, CanAutoShowMenuPickaxeNum = 20, LongestStreak = 3;

    static SettingsStore Settings => Stage.Current.Settings;

    /// <summary>1 to 5 while the player digs, 6 once all doors are open.</summary>
    public int CurrentStage
    {
        get => Math.Clamp(Read("HiddenTemple_Stage", 1), 1, TemplePlan.HallOfGold);
        set => Write("HiddenTemple_Stage", value);
    }

    public bool HasStageLeft => CurrentStage <= TemplePlan.LastStage;

    public int CurActivityPeriod
    {
        get => Read("HiddenTemple_CurActivityPeriod");
        set => Write("HiddenTemple_CurActivityPeriod", value);
    }

    /// <summary>The pickaxes that the next win earns.</summary>
    public int PickaxeWinStreakStage
    {
        get => Read("HiddenTemple_PickaxeWinStreakStage", 1);
        set => Write("HiddenTemple_PickaxeWinStreakStage", value);
    }

    /// <summary>Earned in levels, and not yet flown to the entrance.</summary>
    public int PickaxeLevelCollectNum
    {
        get => Read("HiddenTemple_PickaxeLevelCollectNum");
        set => Write("HiddenTemple_PickaxeLevelCollectNum", value);
    }

    /// <summary>How many runs have started on this device.</summary>
    public int OpenActivityTime
    {
        get => Read("HiddenTemple_OpenActivityTime");
        set => Write("HiddenTemple_OpenActivityTime", value);
    }

    public bool IsFirstRun => OpenActivityTime == 1;

    public bool TodayShowedLastChanceMenu
    {
        get => Read("HiddenTemple_IsTodayShowedLastChanceMenu") != 0;
        set => Write("HiddenTemple_IsTodayShowedLastChanceMenu", value ? 1 : 0);
    }

    public bool HasAutoShowedGiftPackMenu
    {
        get => Read("HiddenTemple_IsAutoShowGiftPackMenu") != 0;
        set => Write("HiddenTemple_IsAutoShowGiftPackMenu", value ? 1 : 0);
    }

    /// <summary>When an advert may bring a pickaxe again.</summary>
    public DateTime AdsPickaxeNextReadyTime
    {
        get => StoredDate.TryRead(Settings.GetString("HiddenTemple_AdsPickaxeNextReadyTime"), out var date) ? date : Cell.NoDate;
        set => Write("HiddenTemple_AdsPickaxeNextReadyTime", StoredDate.Write(value));
    }

    public int PickaxeNum => GameManager.PlayerData.GetItemNum(TotalItemData.Pickaxe);

    public void AddPickaxeNum(int count)
    {
        if (count > 0) GameManager.PlayerData.AddItemNum(TotalItemData.Pickaxe, count);
    }

    /// <summary>False where there are too few.</summary>
    public bool SubtractPickaxeNum(int count) => count > 0 && GameManager.PlayerData.UseItem(TotalItemData.Pickaxe, count);

    public void ClearPickaxeWinStreakStage() => PickaxeWinStreakStage = 1;

    public bool GetChestIsClaimed(int stage) => Read($"HiddenTemple_ChestIsClaimed{stage}") != 0;

    public void SetChestIsClaimed(int stage, bool isClaimed) => Write($"HiddenTemple_ChestIsClaimed{stage}", isClaimed ? 1 : 0);

    /// <summary>Both are empty for a stage that has yet to begin.</summary>
    public (string Board, string Taps) GetSavedStage(int stage) =>
        (Settings.GetString(BoardKey(stage)), Settings.GetString(TapsKey(stage)));

    public void SetSavedStage(int stage, string board, string taps)
    {
        Write(BoardKey(stage), board);
        Write(TapsKey(stage), taps);
    }

    /// <summary>Nothing of a run is carried into the next, not even a pickaxe.</summary>
    public void ClearAllData()
    {
        (CurActivityPeriod, CurrentStage) = (0, 1);
        for (var stage = 1; stage <= TemplePlan.LastStage; stage++)
        {
            SetChestIsClaimed(stage, false);
            SetSavedStage(stage, "", "");
        }
        SubtractPickaxeNum(PickaxeNum);
        PickaxeLevelCollectNum = 0;
        ClearPickaxeWinStreakStage();
        AdsPickaxeNextReadyTime = Cell.NoDate;
        HasAutoShowedGiftPackMenu = false;
    }

    static string BoardKey(int stage) => $"HiddenTemple_SavedStageLevelData{stage}";

    static string TapsKey(int stage) => $"HiddenTemple_SavedDoubleBlockData{stage}";

    static int Read(string key, int fallback = 0) => Settings.GetInt(key, fallback);

    static void Write(string key, string value)
    {
        Settings.SetString(key, value);
        GameManager.Task.AddSaveDataTask();
    }

    static void Write(string key, int value)
    {
        Settings.SetInt(key, value);
        GameManager.Task.AddSaveDataTask();
    }
}
