/*
 * Supplies the progress that claims and lists compare with a goal's target. Counted kinds keep two
 * numbers in Settings, one for the daily list and one for all time, and a report changes both.
 * Other kinds are worked out from the player's level, possessions or areas when asked, so their
 * stored counters have no effect on the result. Changes are saved and then announced to the
 * screens, and the same keys go to the cloud.
 */
namespace Velmora.Game.Objectives;

// how far each kind of goal has come: counted as it is reported, or measured when somebody asks
partial class ObjectiveComponent : IServiceModel
{
    const string ServicePrefix = "ObjectModel.";

    static readonly bool[] BothLists = [false, true];

    static SettingsStore Settings => Stage.Current.Settings;

    static PlayerDataComponent Player => GameManager.PlayerData;

    public bool CheckObjectiveUnlock() => Player.NowLevel >= Constant.Objective.UnlockLevel;

    /// <summary>They have opened today: what the player did before that doesn't count.</summary>
    public bool IsOpeningDay => CheckObjectiveUnlock() && Settings.GetInt(Constant.Objective.DayBeganLocked) == 1;

    public void SetObjectiveProgress(ObjectiveType type, int value) => Count(type, _ => value);

    public void ChangeObjectiveProgress(ObjectiveType type, int change) => Count(type, progress => progress + change);

    /// <summary>
    /// Writes 0 and doesn't remove the key, so the starting values in Counter no longer apply
    /// afterwards: consecutive logins go on from 0, not from 1.
    /// </summary>
    public void ClearObjectiveProgress(ObjectiveType type, bool isAllTime)
    {
        Settings.SetInt(CounterKey(type, isAllTime), 0);
        GameManager.Task.AddSaveDataTask();
    }

    /// <summary>A new day: nothing is counted and nothing is claimed.</summary>
    public void ResetDailyObjectiveProgress()
    {
        // Counters and claims must be emptied before TurnDailySet, because the new offer leaves
        // out claimed goals and puts complete ones first.
        foreach (var type in Enum.GetValues<ObjectiveType>()) ClearObjectiveProgress(type, isAllTime: false);
        StoredIds.Write(ClaimedKey(isAllTime: false), []);
        Settings.SetInt(Constant.Objective.DayBeganLocked, CheckObjectiveUnlock() ? 0 : 1);
        TurnDailySet();
        TellScreens();
    }

    /// <summary>
    /// The list matters just for counted kinds; a measured kind gives the same number for both. On
    /// level 12, Complete_Level gives 11. A missing goal gives 0, and nothing falls below 0.
    /// </summary>
    public int GetObjectiveProgress(ObjectiveData? goal, bool isAllTime) => Math.Max(0, goal?.Type switch
    {
        null => 0,
        ObjectiveType.Unlock_Scenes => GameManager.DataTable.Get<DTBGID>().BGItemDatas.Count(IsEarned),
        ObjectiveType.Unlock_SceneSet => GameManager.DataTable.Get<DTBGID>().BGThemeDict.Values.Count(theme => theme.TrueForAll(IsOwned)),
        ObjectiveType.Unlock_TileSets => GameManager.DataTable.Get<DTTileID>().TileDatas.Count(IsOwned),
        ObjectiveType.LogIntoTheGame => 1,
        ObjectiveType.Complete_Chapter => Player.GetHighestFinishedDecorationAreaID(),
        ObjectiveType.Complete_Level => Player.NowLevel - 1,
        { } counted => Counter(counted, isAllTime),
    });

    public void PassServiceData(ServiceValues cloud)
    {
        foreach (var key in BothLists.Select(ClaimedKey))
            cloud.Text(ServicePrefix + key, Settings.GetString(key), value => Settings.SetString(key, value));
        // Pairs each kind with both lists, so every kind gives two keys, daily before all-time.
        foreach (var key in Enum.GetValues<ObjectiveType>().SelectMany(_ => BothLists, CounterKey))
            cloud.Int(ServicePrefix + key, Settings.GetInt(key), value => Settings.SetInt(key, value));
        cloud.Then(() =>
        {
            // Claims and counters decide what is offered, so both lists are built anew from them.
            // Clearing the flag also means that this no longer passes for the opening day.
            Settings.SetInt(Constant.Objective.DayBeganLocked, 0);
            RefreshDailyObjective();
            RefreshAllTimeObjective(isObjectiveClaim: false);
        });
    }

    void IServiceModel.SaveToLocal() => GameManager.Task.AddSaveDataTask();

    /// <summary>
    /// The enum member's name is part of the saved key, so renaming a member would lose its stored
    /// progress.
    /// </summary>
    static string CounterKey(ObjectiveType type, bool isAllTime) =>
        (isAllTime ? Constant.Objective.AllTimeObjectiveProgressPrefix : Constant.Objective.DailyObjectiveProgressPrefix) + type;

    /// <summary>Until the first new day after the objectives have opened, only the player's calendar has counted days.</summary>
    static int Counter(ObjectiveType type, bool isAllTime) => Settings.GetInt(CounterKey(type, isAllTime), type switch
    {
        ObjectiveType.Continuous_Login => 1,
        ObjectiveType.Accumulated_Login => DateModel.Instance.DaysSinceFirstLogin + 1,
        _ => 0,
    });

    /// <summary>Backgrounds that everybody has from the first level on are no achievement.</summary>
    static bool IsEarned(BGItemData scene) =>
        scene.BGUnlockLevel != Constant.GameConfig.FirstLevel && scene.BGUnlockLevel <= Player.NowLevel && IsOwned(scene);

    static bool IsOwned(BGItemData scene) => scene.BGPrice <= 0 || Player.IsOwnBGID(scene.ID);

    static bool IsOwned(TileData skin) => skin.TilePrice <= 0 || Player.IsOwnTileID(skin.ID);

    void Count(ObjectiveType type, Func<int, int> next)
    {
        // Avatar and name count even before the objectives open, since a player may set them
        // early; other reports are dropped until then.
        if (type is not (ObjectiveType.Change_Avatar or ObjectiveType.Set_Name) && !CheckObjectiveUnlock()) return;
        // Each list goes on from its own number: with 2 today and 40 in all, a change of 3 stores
        // 5 and 43. SetObjectiveProgress ignores the old number and stores one value in both.
        foreach (var isAllTime in BothLists) Settings.SetInt(CounterKey(type, isAllTime), next(Counter(type, isAllTime)));
        GameManager.Task.AddSaveDataTask();
        TellScreens();
    }
}
