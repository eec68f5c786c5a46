/*
 * Counts progress towards objectives straight in the settings store, as one all-time and one daily
 * number per type. Setting and changing both go through Count, which updates the two numbers,
 * flushes them and then fires the event.
 */
namespace Velmora.Game;

// the counters of the objectives, all-time and daily
partial class ObjectiveComponent
{
    public bool CheckObjectiveUnlock() => GameManager.PlayerData.NowLevel >= Constant.Objective.UnlockLevel;

    public void SetObjectiveProgress(ObjectiveType type, int value) => Count(type, _ => value);

    public void ChangeObjectiveProgress(ObjectiveType type, int change) => Count(type, progress => progress + change);

    public void ResetDailyObjectiveProgress()
    {
        var settings = Stage.Current.Settings;
        // Writes 0 rather than deleting the key, so a login counter no longer falls back to its
        // starting 1 afterwards.
        foreach (var type in Enum.GetNames<ObjectiveType>()) settings.SetInt(Constant.Objective.DailyObjectiveProgressPrefix + type, 0);
        settings.SetString(Constant.Objective.ClaimedDailyObjectiveIds, "");
        settings.Flush();
    }

    void Count(ObjectiveType type, Func<int, int> next)
    {
        // These two types count even below the unlock level; for the others the call does nothing
        // until then.
        if (type is not (ObjectiveType.Change_Avatar or ObjectiveType.Set_Name) && !CheckObjectiveUnlock()) return;
        var settings = Stage.Current.Settings;
        // the day on which the objectives open is the first that counts
        var first = type is ObjectiveType.Continuous_Login or ObjectiveType.Accumulated_Login ? 1 : 0;
        // Each counter is worked out from its own stored value: adding 1 can turn 40 into 41
        // all-time and 2 into 3 daily.
        foreach (var prefix in (string[])[Constant.Objective.AllTimeObjectiveProgressPrefix, Constant.Objective.DailyObjectiveProgressPrefix])
            settings.SetInt(prefix + type, next(settings.GetInt(prefix + type, first)));
        settings.Flush();
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.Objective));
    }
}
