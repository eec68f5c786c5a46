/*
 * Keeps the quest's button on the map in step with the clock. Refresh brings the quest up to date,
 * derives visibility, countdown, colour and lock from its state, and hands itself to the countdown
 * to be run again. A click chooses its form from the same state, so the two have to agree on what
 * each state means.
 */
using static Velmora.Game.Frame.Constant.GameConfig;

namespace Velmora.Game.Glacier;

/// <summary>The quest on the map: green to start, blue with the run's time and progress, red during a pause.</summary>
public sealed class GlacierQuestEntrance : EntranceUIForm
{
    readonly Badge progress;

    public GlacierQuestEntrance() : base("GlacierQuest.OnMap", "Glacier[Entrance]", Skin.Green)
    {
        UIType = UIFormType.LeftUI;
        progress = Add(new Badge("", 44, Skin.Violet) { Position = new(44, 56) });
    }

    public override EntranceRank Rank => EntranceRank.Passing;

    /// <summary>
    /// An open run stays reachable after the weekly window has shut. Waiting and paused quests need
    /// the window, but only the preview level, so the button can appear while still locked.
    /// </summary>
    public override bool IsOnMap => Quest.ActivityState switch
    {
        GlacierQuestState.Clear or GlacierQuestState.Close => false,
        GlacierQuestState.Open => Quest.CheckActivityIsOpen,
        _ => Quest.CheckIsInActivityOpenDay && GameManager.PlayerData.NowLevel >= UnlockPreviewGlacierQuestLevel,
    };

    protected override bool OfflineAffected => true;

    static GlacierQuestTaskManager Quest => GlacierQuestTaskManager.Instance;

    static GlacierQuestModel Model => GlacierQuestModel.Instance;

    public override void OnButtonClick()
    {
        if (IsLocked) ShowUnlockPromptBox(UnlockGlacierQuestLevel, "GlacierQuest.Unlock", $"{GlacierQuestTaskManager.MostCoins}");
        else if (Quest.ActivityState == GlacierQuestState.Open) GameManager.UI.ShowUIForm(nameof(GlacierQuestMenu));
        else if (Quest.IsCanClaimedReward) GlacierSteps.ShowPrize();
        else GameManager.UI.ShowUIForm(nameof(GlacierQuestStartMenu));
    }

    public override void Refresh()
    {
        Quest.FollowClock();
        // This follows FollowClock, so a run that has expired is already back to Wait when the new
        // day is judged. IsOnMap has to be read after both.
        Quest.NewDayRefresh();
        Active = IsOnMap;
        var state = Quest.ActivityState;
        var isPaused = state is GlacierQuestState.Time or GlacierQuestState.ClearTime;
        var isRunning = state == GlacierQuestState.Open;

        // the window opens and shuts on the hour, and the countdown goes on out of sight; a moment later the day has surely turned
        var nextHour = Dates.Now.Date.AddHours(Dates.Now.Hour + 1).AddSeconds(0.1);
        // While the quest waits on Wednesday at 14:20, the next look comes just after 15:00, when
        // the window opens.
        ShowTime(isRunning ? Model.EndTime : isPaused ? Model.RestartTime : nextHour, Refresh);
        Timer.Urgent = isPaused;
        EntranceBtn.Skin = isRunning ? Skin.Blue : isPaused ? Skin.Red : Skin.Green;
        progress.Text = isRunning ? $"{Model.CurLevel}/{GlacierQuestTaskManager.WinsNeeded}" : "";
        if (!Quest.IsUnlock)
        {
            OnLocked();
            ShowLocked(UnlockGlacierQuestLevel);
            return;
        }
        OnUnlocked();
        if (!isRunning && !isPaused) ShowCaption("Common.Start");
    }
}
