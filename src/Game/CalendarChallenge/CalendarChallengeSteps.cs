using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.CalendarChallenge;

/// <summary>The calendar on the map: it opens after one of its levels, and is pointed out once.</summary>
static class CalendarChallengeSteps
{
    /// <summary>The player comes from one of its levels, and goes back to it.</summary>
    public static bool IsDue => GameManager.Task.CalendarChallengeManager is { NeedToShowAnim: true } or { LastFailDate: not null };

    public static void ShowCalendar()
    {
        if (IsDue) Show(ProcessType.ShowCalendarChallengeMenu, nameof(CalendarChallengeMenu));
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
