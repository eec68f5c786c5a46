namespace Velmora.Game.CalendarChallenge;

/// <summary>A level for every day of the calendar: see <see cref="CalendarChallengeManager"/>.</summary>
sealed class CalendarChallengeFeature : Feature
{
    /// <summary>Starts with the first visit to the map.</summary>
    public static CalendarChallengeManager Calendar => GameManager.Task.CalendarChallengeManager;

    public override DeveloperSection DeveloperRows => new("Calendar",
    [
        DeveloperTools.Opener("Open calendar", () => GameManager.UI.ShowUIForm(nameof(CalendarChallengeMenu))),
        new DeveloperButton("Calendar: this month", () => Calendar.FinishBackTo(Calendar.LastDay.AddMonths(1))),
        new DeveloperButton("Calendar: two months", () => Calendar.FinishBackTo(Calendar.LastDay)),
    ]);

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new CalendarChallengeEntranceBtn()];

    public override void AddPictures()
    {
        CalendarArt.Register();
        MonthlyChest.Register();
    }
}
