/*
 * Makes the weekly schedule of reminders and registers their title and body texts. Both sources
 * name a reminder by its NotificationKey, which links a scheduled row to its texts.
 */
namespace Velmora.Tables;

/// <summary>The reminders of a week, and their texts.</summary>
static class ReminderMaker
{
    public static void Make(Maker maker)
    {
        maker.Tables.Add(new DTNotificationData { notificationData = [.. maker.Read("reminders").Select(MakeReminder)] });
        maker.Text("Notification.GeneralTitle", "Velmora!");
        foreach (var line in maker.Read("reminder-texts"))
        {
            maker.Text($"Notification.{line.Name<NotificationKey>("Reminder")}_Title", line["Title"]);
            maker.Text($"Notification.{line.Name<NotificationKey>("Reminder")}_Body", line["Body"]);
        }
    }

    static NotificationData MakeReminder(Sheet.Line line)
    {
        // Hours need two digits on a 24-hour clock: "09:05" gives 9 and 5, but "9:05" throws.
        var time = TimeOnly.ParseExact(line["Time"], "HH:mm");
        return new()
        {
            Key = line.Name<NotificationKey>("Reminder"),
            DayOfWeek = line.Name<DayOfWeek>("Day"),
            Hours = time.Hour,
            Minutes = time.Minute,
        };
    }
}
