using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.CalendarChallenge;

/// <summary>The calendar on the map: it opens after one of its levels, and is pointed out once.</summary>
static class CalendarChallengeSteps
{
    public static void ShowCalendar()
    {
        if (GameManager.Task.CalendarChallengeManager is { NeedToShowAnim: true } or { LastFailDate: not null })
            Show(ProcessType.ShowCalendarChallengeMenu, nameof(CalendarChallengeMenu));
        else End(ProcessType.ShowCalendarChallengeMenu);
    }

    public static void GuideToCalendar()
    {
        var isDue = GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockCalendarChallengeLevel
            && !GameManager.Task.CalendarChallengeManager.HasShowedCalendarChallengeGuide;
        if (!isDue || Hud?.Entrance<CalendarChallengeEntranceBtn>() is not { ActiveInTree: true } button)
        {
            End(ProcessType.ShowCalendarChallengeGuide);
            return;
        }
        HideMask();
        button.ShowGuide();
    }
}
