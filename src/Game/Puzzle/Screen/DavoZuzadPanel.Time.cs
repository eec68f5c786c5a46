using Velmora.Game.LevelFlow;

namespace Velmora.Game.Puzzle;

/// <summary>Some levels of the calendar must be won in time.</summary>
public sealed partial class DavoZuzadPanel
{
    readonly TimeBar timeBar;

    public bool IsTimeLimitLevel => PanelData is { } level && LimitOf(level) > 0;

    /// <summary>Null without a limit, and until its guide has been read.</summary>
    TimeBar? Clock => timeBar.HasLimit ? timeBar : null;

    /// <summary>A prop works, a reward is shown, or a popup covers the board.</summary>
    bool IsKeptFromPlaying =>
        !Interactable || RewardManager.Instance.IsShowing || GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI));

    static int LimitOf(DavoZuzadPanelData level) => GameManager.DataTable.Get<DTLevelID>().GetLevelLimitTime(level.LevelNum);

    void WireClock()
    {
        timeBar.CountDownOver = LoseByTime;
        timeBar.LostFocus = ShowPausePage;
        timeBar.IsHeld = () => IsKeptFromPlaying;
    }

    void StartTimeLimit()
    {
        var limit = LimitOf(PanelData!);
        if (limit <= 0) return;
        GameManager.UI.ShowUIForm(
            nameof(TimeLimitGuideTemplate), userData: new TimeLimit(limit, timeBar.ClockPlace, Begin), showFailAction: Begin);

        void Begin()
        {
            if (PanelData != null) timeBar.Begin(limit);
        }
    }

    /// <summary>Nothing is lost while only the bar is left to clear, and tiles that are on their way may still get there.</summary>
    void LoseByTime()
    {
        if (PanelData == null || play.IsGameLose || (play.Board.OrdinaryCount == 0 && play.HoldingRow.Count == 0)) return;
        if (play.Board.Tiles.Any(tile => tile.IsDestroyed)) return;
        NoteTime(timeBar);
        ShowLoseItemPanel(isDirectQuit: false);
    }

    /// <summary>For the page that offers the time back.</summary>
    static void NoteTime(TimeBar clock) => LevelAttempt.Current.Time = (clock.ContinueAddTime, clock.IsTimeOver);
}
