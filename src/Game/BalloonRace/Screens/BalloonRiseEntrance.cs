using Velmora.Game.Map;
using static Velmora.Game.Frame.Constant.GameConfig;

namespace Velmora.Game.BalloonRace;

/// <summary>The race on the map: an invitation, or a stage's time and the player's place. A few levels early it shows locked.</summary>
public sealed class BalloonRiseEntrance : EntranceUIForm, IMapEntrance
{
    const int FlightPriority = 21;

    readonly Badge rankText;

    public BalloonRiseEntrance() : base("BalloonRise[Entrance]", Skin.Blue)
    {
        UIType = UIFormType.LeftUI;
        rankText = Add(new Badge("", 52, Skin.Yellow) { Name = "RaceRank", Position = new(52, 52) });
    }

    public override bool IsOnMap => Race.CheckIsOpen || IsPreview;

    public bool HasTokens => BalloonRiseModel.Instance.ScoreChange;

    protected override bool OfflineAffected => true;

    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    static bool IsPreview => MapSteps.NowLevel is >= UnlockPreviewBalloonRiseLevel and < UnlockBalloonRiseLevel
        && MapSteps.IsSet(GameManager.DataTable.Get<DTBalloonRiseScheduleData>().GetNowActiveActivityEndTime());

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        GameManager.Event.Subscribe(OnRobotsScoreUpdateEventArgs.EventId, OnRobotsScoreUpdate);
        Refresh();
    }

    public override void OnRelease()
    {
        Timer.OnReset();
        GameManager.Event.Unsubscribe(OnRobotsScoreUpdateEventArgs.EventId, OnRobotsScoreUpdate);
        base.OnRelease();
    }

    public override void OnButtonClick()
    {
        if (IsLocked) ShowUnlockPromptBox(UnlockBalloonRiseLevel);
        else if (Race.HasStage) GameManager.UI.ShowUIForm(nameof(BalloonRiseMainMenu));
        else GameManager.UI.ShowUIForm(nameof(BalloonRiseStartMenu));
    }

    public void Refresh()
    {
        Timer.OnReset();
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
            ShowTime(Race.StageEndTime, () => Timer.Text = CountdownTimer.Write(TimeSpan.Zero));
            return;
        }
        ShowTime(Race.EndTime, () => Active = false);
        ShowCaption("Common.Start");
    }

    public void FlyReward() => EntranceFlyObjectManager.Instance.RegisterEntranceFlyEvent(
        "BalloonRise[Entrance]", 1, FlightPriority, new(250, 0), Vector2.Zero, this,
        () => BalloonRiseModel.Instance.ScoreChange = false, OnBalloonLanded);

    protected override void OnOffline() => rankText.Text = "";

    protected override void OnOnline() => ShowRank();

    void OnRobotsScoreUpdate(object? sender, GameEventArgs args) => ShowRank();

    void ShowRank() => rankText.Count = MapSteps.IsOnline ? Race.Rank : 0;

    void OnBalloonLanded()
    {
        EntranceBtn.PunchScale(-0.15f, 0.3f, swings: 1);
        RewardEffects.Hit(this, Vector2.Zero);
        EntranceFlyObjectManager.Instance.EndEntranceFlyEvent();
    }
}
