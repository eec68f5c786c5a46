/*
 * Keeps the device's scheduled reminders in step with whether the player is in the game. Init
 * opens the gate, and until then changes of focus and SendNotification do nothing. Each later
 * change of focus clears what is scheduled; on leaving, ScheduleWeek walks the table for the
 * coming days, Choose settles the text for a row and Schedule hands it on, after which the
 * features are asked for their own reminders.
 */
namespace Velmora.Game.Frame;

/// <summary>Reminds players of the game while they are away: a week ahead when they leave, nothing more once they are back.</summary>
public sealed class NotificationComponent : FrameworkComponent
{
    const int DaysAhead = 7;

    /// <summary>Models on which reminders make trouble.</summary>
    static readonly string[] excludedModels = ["CPH2269", "Redmi dandelion", "Redmi 10A", "motorola", "Nokia EAG", "Moto G Pure"];

    public NotificationComponent() => Stage.Current.FocusChanged += OnFocusChanged;

    public bool IsInit { get; private set; }

    public void Init()
    {
        // A refused call leaves IsInit false, so a later call checks again, for instance once the
        // player allows reminders.
        if (IsInit || GameManager.PlayerData.NotificationForbidden || IsExcludedDevice()) return;
        IsInit = true;
        Outside.Notifications.CancelAll();
    }

    /// <summary>A feature's own reminder, at a local time.</summary>
    public void SendNotification(NotificationKey key, DateTime time)
    {
        // A time that has passed is dropped silently. The key's name goes along as data, whereas
        // the weekly reminders carry an empty string.
        if (IsInit && time > Dates.Now) Schedule(key, time, key.ToString());
    }

    public override void Shutdown() => Outside.Notifications.CancelAll();

    static bool IsExcludedDevice() =>
        excludedModels.Any(Outside.Device.Model.Contains) || SystemInfoManager.CheckIsSpecialDeviceOptimizeHeavyWork();

    void OnFocusChanged(bool hasFocus)
    {
        if (!IsInit) return;
        // Cancelling comes before the check of the player's choice, so reminders already scheduled
        // also go when the player has forbidden them since Init. On leaving it keeps a second
        // round from piling onto the first.
        Outside.Notifications.CancelAll();
        if (hasFocus || GameManager.PlayerData.NotificationForbidden) return;
        EngineUtility.InvokeSafely(ScheduleWeek);
        foreach (var feature in Features.All) EngineUtility.InvokeSafely(feature.ScheduleReminders);
    }

    static void ScheduleWeek()
    {
        if (GameManager.DataTable.GetDataTable<DTNotificationData>()?.Data is not { } table) return;
        var now = Dates.Now;
        var taken = new HashSet<DateTime>();
        // Covers today and the six days after it. Leaving on a Wednesday at 15:00 skips that day's
        // row for 10:00 and ends with Tuesday.
        for (var day = now.Date; day < now.Date.AddDays(DaysAhead); day = day.AddDays(1))
        {
            foreach (var row in table.GetNotificationData(day.DayOfWeek))
            {
                var time = day.AddHours(row.Hours).AddMinutes(row.Minutes);
                // The order matters: the first row to claim a time keeps it, even if Choose then
                // gives nothing, and Choose runs last because it may draw a random text and record
                // the draw.
                if (time > now && taken.Add(time) && Choose(row.Key) is { } key) Schedule(key, time, "");
            }
        }
        NotificationModel.Instance.SaveToLocal();
    }

    /// <summary>Which text a row of the table stands for today; none while its feature is closed.</summary>
    static NotificationKey? Choose(NotificationKey key)
    {
        var level = GameManager.PlayerData.NowLevel;
        var hasLeague = level >= Constant.GameConfig.UnlockPersonRankGameLevel;
        return key switch
        {
            NotificationKey.DavoZuzad_Normal => ChooseNormal(),
            NotificationKey.DavoZuzad_TurnTable =>
                level >= Constant.GameConfig.UnlockNormalTurntableLevel ? NotificationKey.TurnTable_RandomTerm_1 : null,
            NotificationKey.DavoZuzad_PersonRank_StartOrOngoing when hasLeague =>
                GameManager.Task.PersonRankManager.TaskState == PersonRankState.Playing
                    ? NotificationKey.PersonRank_OnGoing
                    : NotificationKey.PersonRank_Start,
            NotificationKey.DavoZuzad_PersonRank_StartOrOngoing => null,
            NotificationKey.DavoZuzad_PersonRank_Finished => hasLeague ? key : null,
            _ => key,
        };
    }

    /// <summary>Never the same text twice in a row.</summary>
    static NotificationKey ChooseNormal()
    {
        // The cast back to a key relies on the values from Normal_RandomTerm_1 to
        // Normal_RandomTerm_11 being consecutive. Next leaves out its upper bound, hence last + 1.
        const int first = (int)NotificationKey.Normal_RandomTerm_1, last = (int)NotificationKey.Normal_RandomTerm_11;
        var player = GameManager.PlayerData;
        int chosen;
        do chosen = Stage.Current.Random.Next(first, last + 1);
        while (chosen == player.LastNotificationRandomNum);
        player.LastNotificationRandomNum = chosen;
        return (NotificationKey)chosen;
    }

    static void Schedule(NotificationKey key, DateTime time, string data)
    {
        var texts = GameManager.Localization;
        var titleTerm = $"Notification.{key}_Title";
        // A term without a text comes back unchanged, which is how a missing title is noticed and
        // replaced by the general one. The body has no such fallback.
        var title = texts.GetString(titleTerm);
        Outside.Notifications.Schedule(new Notification(
            title == titleTerm ? texts.GetString("Notification.GeneralTitle") : title,
            texts.GetString($"Notification.{key}_Body"), time, "normal_small", "normal_big", data));
    }
}
