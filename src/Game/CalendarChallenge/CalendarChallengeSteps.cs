using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.CalendarChallenge;

/// <summary>The calendar on the map: it opens after one of its levels, and is pointed out once.</summary>
static class CalendarChallengeSteps
{
    public static void ShowCalendar()
    {
        var calendar = GameManager.Task.CalendarChallengeManager;
        if (calendar is { NeedToShowAnim: true } or { LastFailDate: not null })
            Show(ProcessType.ShowCalendarChallengeMenu, "CalendarChallengeMenu", endsStep: true);
        else End(ProcessType.ShowCalendarChallengeMenu);
    }

    public static void GuideToCalendar()
    {
        var isDue = NowLevel >= Constant.GameConfig.UnlockCalendarChallengeLevel
            && GameManager.Task.CalendarChallengeManager?.HasShowedCalendarChallengeGuide == false;
        if (!isDue || Hud?.calendarChallengeEntranceBtn is not { } button)
        {
            End(ProcessType.ShowCalendarChallengeGuide);
            return;
        }
        HideMask();
        button.ShowGuide();
    }
}
