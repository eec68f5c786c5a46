namespace Velmora.Game.Objectives;

// the counters of the objectives, all-time and daily
partial class ObjectiveComponent : IServiceModel
{
    const string ServicePrefix = "ObjectModel.";

    static readonly string[] textKeys = [Constant.Objective.ClaimedAllTimeObjectiveIds, Constant.Objective.ClaimedDailyObjectiveIds];

    static readonly string[] countKeys =
    [
        .. from type in Enum.GetNames<ObjectiveType>()
           from prefix in (string[])[Constant.Objective.DailyObjectiveProgressPrefix, Constant.Objective.AllTimeObjectiveProgressPrefix]
           select prefix + type,
    ];

    static SettingsStore Settings => Stage.Current.Settings;

    public bool CheckObjectiveUnlock() => GameManager.PlayerData.NowLevel >= Constant.Objective.UnlockLevel;

    public void SetObjectiveProgress(ObjectiveType type, int value) => Count(type, _ => value);

    public void ChangeObjectiveProgress(ObjectiveType type, int change) => Count(type, progress => progress + change);

    public void ResetDailyObjectiveProgress()
    {
        foreach (var type in Enum.GetNames<ObjectiveType>()) Settings.SetInt(Constant.Objective.DailyObjectiveProgressPrefix + type, 0);
        Settings.SetString(Constant.Objective.ClaimedDailyObjectiveIds, "");
        GameManager.Task.AddSaveDataTask();
    }

    public void PassServiceData(ServiceValues cloud)
    {
        foreach (var key in textKeys) cloud.Text(ServicePrefix + key, Settings.GetString(key), value => Settings.SetString(key, value));
        foreach (var key in countKeys) cloud.Int(ServicePrefix + key, Settings.GetInt(key), value => Settings.SetInt(key, value));
    }

    void IServiceModel.SaveToLocal() => GameManager.Task.AddSaveDataTask();

    void Count(ObjectiveType type, Func<int, int> next)
    {
        if (type is not (ObjectiveType.Change_Avatar or ObjectiveType.Set_Name) && !CheckObjectiveUnlock()) return;
        // the day on which the objectives open is the first that counts
        var first = type is ObjectiveType.Continuous_Login or ObjectiveType.Accumulated_Login ? 1 : 0;
        foreach (var prefix in (string[])[Constant.Objective.AllTimeObjectiveProgressPrefix, Constant.Objective.DailyObjectiveProgressPrefix])
            Settings.SetInt(prefix + type, next(Settings.GetInt(prefix + type, first)));
        GameManager.Task.AddSaveDataTask();
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.Objective));
    }
}
