using System.Globalization;

namespace Velmora.Game.CalendarChallenge;

/// <summary>A level for every day of the calendar.</summary>
sealed class CalendarChallengeFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Calendar",
    [
        new DeveloperButton("Calendar: this month", () => FinishCalendar(months: 0)),
        new DeveloperButton("Calendar: two months", () => FinishCalendar(months: 1)),
    ]);

    /// <summary>Every day from today back to the first of the month, or of an earlier one.</summary>
    static void FinishCalendar(int months)
    {
        var calendar = CalendarChallengeModel.Instance;
        var today = Stage.Current.Clock.Now.Date;
        for (var day = new DateTime(today.Year, today.Month, 1).AddMonths(-months); day <= today; day = day.AddDays(1))
            calendar.FinishDays.TryAdd(day.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture), 1);
        calendar.SaveToLocal();
    }
}
