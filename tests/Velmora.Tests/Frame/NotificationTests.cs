/*
 * Checks which local reminders are planned from a weekly table when the player leaves the game,
 * and when they are cleared. The constructor replaces the table with seven rows around a clock
 * that stands at Monday 4 May 2026, 20:00. The tests set player data, call Init and mostly take
 * the focus away with SetFocus(false), then compare what Scheduled holds. The order of Init and
 * the change under test matters, because it shows which settings still count after the start.
 */
namespace Velmora.Tests;

public sealed class NotificationTests : IDisposable
{
    // a Monday evening
    readonly PlayerGame game = new PlayerGame(new DateTime(2026, 5, 4, 20, 0, 0)).Begin();

    public NotificationTests()
    {
        Outside.Device = new LocalDevice { SystemMemory = 8192, GraphicsMemory = 8192 };
        game.Table<DTNotificationData>("""
            { "notificationData": [
                { "Key": "DavoZuzad_Normal", "DayOfWeek": "Monday", "Hours": 19 },
                { "Key": "DavoZuzad_Normal", "DayOfWeek": "Monday", "Hours": 21 },
                { "Key": "DavoZuzad_TurnTable", "DayOfWeek": "Monday", "Hours": 21 },
                { "Key": "DavoZuzad_Normal", "DayOfWeek": "Tuesday", "Hours": 12, "Minutes": 30 },
                { "Key": "DavoZuzad_TurnTable", "DayOfWeek": "Wednesday", "Hours": 12 },
                { "Key": "DavoZuzad_PersonRank_StartOrOngoing", "DayOfWeek": "Thursday", "Hours": 12 },
                { "Key": "DavoZuzad_PersonRank_Finished", "DayOfWeek": "Friday", "Hours": 12 } ] }
            """);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The 19:00 row never shows, as it is already 20:00, and the two Monday 21:00 rows yield one
    /// reminder. Level 7 gets just the Normal rows, 24 adds Wednesday's TurnTable and 25 both
    /// PersonRank rows.
    /// </summary>
    [Theory]
    [InlineData(7, "4 21:00, 5 12:30")]
    [InlineData(24, "4 21:00, 5 12:30, 6 12:00")]
    [InlineData(25, "4 21:00, 5 12:30, 6 12:00, 7 12:00, 8 12:00")]
    public void LeavingPlansTheWeekAndReturningClearsIt(int level, string times)
    {
        GameManager.PlayerData.NowLevel = level;
        GameManager.Notification.Init();
        Stage.Current.SetFocus(false);
        Assert.Equal(times, string.Join(", ", Scheduled.Select(reminder => $"{reminder.Time:%d HH:mm}")));
        // At level 7 both reminders come from the same key, so the texts must differ by more than
        // the key.
        Assert.NotEqual(Scheduled[0].Body, Scheduled[1].Body);
        Stage.Current.SetFocus(true);
        Assert.Empty(Scheduled);
    }

    [Fact]
    public void RemindersWorkAsSoonAsTheyAreSwitchedOn()
    {
        GameManager.PlayerData.NotificationForbidden = true;
        GameManager.Notification.Init();
        // Init ran while reminders were forbidden, so the switch alone has to be enough, without a
        // second Init.
        SettingSwitch.Notifications().Find<CandySwitch>()!.Clicked!();
        Stage.Current.SetFocus(false);
        Assert.NotEmpty(Scheduled);
    }

    [Fact]
    public void NobodyIsRemindedWhoDoesNotWantIt()
    {
        GameManager.Notification.Init();
        // Set after Init, so the wish must still be respected when the focus goes.
        GameManager.PlayerData.NotificationForbidden = true;
        Stage.Current.SetFocus(false);
        Assert.Empty(Scheduled);
    }

    [Fact]
    public void AFeatureRemindsOfItselfInTheFutureOnly()
    {
        GameManager.Notification.SendNotification(NotificationKey.Merge_1, game.Now.AddHours(1));
        GameManager.Notification.Init();
        // A time equal to now doesn't count as future. Both refused calls use Merge_1, this one
        // and the one before Init, so Merge_2 alone may remain.
        GameManager.Notification.SendNotification(NotificationKey.Merge_1, game.Now);
        GameManager.Notification.SendNotification(NotificationKey.Merge_2, game.Now.AddHours(1));
        Assert.Equal(["Merge_2"], Scheduled.Select(reminder => reminder.Data));
    }

    static IReadOnlyList<Notification> Scheduled => ((LocalNotifications)Outside.Notifications).Scheduled;
}
