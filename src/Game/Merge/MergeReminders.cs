namespace Velmora.Game.Merge;

/// <summary>One reminder each afternoon of a period: to have a look, to go on, and in the last days to hurry.</summary>
static class MergeReminders
{
    const int Hour = 16, LastDays = 3;

    public static IEnumerable<(NotificationKey Key, DateTime Time)> Of(MergeActivityBase activity, bool isUnlocked)
    {
        var (first, last) = (activity.StartTime.Date.AddHours(Hour), activity.EndTime.Date.AddHours(Hour));
        var days = Enumerable.Range(0, (last - first).Days + 1).Select(day => first.AddDays(day));
        if (!MergeModel.Instance.Data.IsHaveEnterActivity)
            return days.Where(time => isUnlocked && time < activity.EndTime).Select(time => (NotificationKey.Merge_1, time));

        return days.Where(time => activity.HasStarted && time < last)
            .Select(time => (time < last.AddDays(-LastDays) ? NotificationKey.Merge_3 : NotificationKey.Merge_2, time));
    }
}
