/*
 * Puts the race's button on the map and keeps it in step with the race. Refresh alone chooses
 * between hidden, locked, running stage and invitation, and OnUpdate calls it again as soon as the
 * stage's end time differs from the one last shown. A tap opens the screen that fits the same
 * state, while network changes and score news touch just the rank badge.
 */
using static Velmora.Game.Frame.Constant.GameConfig;

namespace Velmora.Game.BalloonRace;

/// <summary>The race on the map: an invitation, or a stage's time and the player's place. A few levels early it shows locked.</summary>
public sealed class BalloonRiseEntrance : EntranceUIForm
{
    readonly Badge rankText;
    DateTime shownStage;

    public BalloonRiseEntrance() : base("Balloon.OnMap", "BalloonRise[Entrance]", Skin.Blue)
    {
        UIType = UIFormType.LeftUI;
        rankText = Add(new Badge("", 52, Skin.Yellow) { Name = "RaceRank", Position = new(52, 52) });
    }

    public override EntranceRank Rank => EntranceRank.Passing;

    public override bool IsOnMap => Race.CheckIsOpen || IsPreview;

    public override bool HasTokens => BalloonRiseModel.Instance.ScoreChange;

    public override TokenTurn TokenTurn => TokenTurn.BalloonRace;

    protected override bool OfflineAffected => true;

    protected override int[] News => [OnRobotsScoreUpdateEventArgs.EventId];

    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    /// <summary>
    /// The lower level counts and the upper does not, so the preview ends exactly at the level that
    /// unlocks the race. It also needs an activity whose end time is set.
    /// </summary>
    static bool IsPreview => GameManager.PlayerData.NowLevel is >= UnlockPreviewBalloonRiseLevel and < UnlockBalloonRiseLevel
        && GameManager.DataTable.Get<DTBalloonRiseScheduleData>().GetNowActiveActivityEndTime().IsSet();

    /// <summary>A new day ends a stage at any moment.</summary>
    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (shownStage != Race.StageEndTime) Refresh();
    }

    public override void OnButtonClick()
    {
        if (IsLocked) ShowUnlockPromptBox(UnlockBalloonRiseLevel);
        else if (Race.HasStage) GameManager.UI.ShowUIForm(nameof(BalloonRiseMainMenu));
        else GameManager.UI.ShowUIForm(nameof(BalloonRiseStartMenu));
    }

    public override void Refresh()
    {
        Timer.OnReset();
        // Stored before the early returns. Otherwise a hidden or locked entrance would differ from
        // StageEndTime in OnUpdate and refresh again each frame.
        shownStage = Race.StageEndTime;
        Active = IsOnMap;
        if (!Active) return;
        Race.UpdateRobotScore();
        ShowRank();
        if (!Race.CheckIsOpen)
        {
            OnLocked();
            ShowLocked(UnlockBalloonRiseLevel);
            return;
        }
        OnUnlocked();
        if (Race.HasStage)
        {
            // At zero the button stays and shows an empty clock. The event's own countdown below
            // hides the button instead.
            ShowTime(Race.StageEndTime, () => Timer.Text = CountdownTimer.Write(TimeSpan.Zero));
            return;
        }
        ShowTime(Race.EndTime, () => Active = false);
        ShowCaption("Common.Start");
    }

    public override void FlyReward() =>
        FlyTokens("BalloonRise[Entrance]", 1, started: () => BalloonRiseModel.Instance.ScoreChange = false, landed: null);

    protected override void OnOffline() => rankText.Text = "";

    protected override void OnOnline() => ShowRank();

    protected override void OnNews() => ShowRank();

    /// <summary>
    /// Offline the count is 0, whatever rank the race last had.
    /// </summary>
    void ShowRank() => rankText.Count = GameManager.Network.IsOnline ? Race.Rank : 0;
}
