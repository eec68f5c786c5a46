namespace Velmora.Game.Glacier;

/// <summary>Starts a run, or counts the pause after a fall down and then offers the next.</summary>
public sealed class GlacierQuestStartMenu : PopupMenuForm
{
    const float ClockY = -44, ButtonY = -450;

    readonly RichTextLocalize text;
    readonly ClockBar clockBar;
    readonly CandyButton playButton;
    readonly Node climber;

    public GlacierQuestStartMenu() => Children =
    [
        new Backdrop(),
        new PopupWindow(960, 1280, "GlacierQuest.Title", Velvet.Normal, Skin.Blue)
        {
            Closed = HideSelf,
            Children =
            [
                new Sprite("GlacierPostcard") { Y = 240 },
                new Sprite("Glacier[Floe]", 400, 261) { Position = new(150, 170) },
                new Sprite("Glacier[Gold]") { Position = new(150, 290) },
                new Sprite("Glacier[Floe]", 276, 180) { Position = new(-215, 75) },
                climber = new Node { Position = new(-215, 65), Scale = 1.4f },
                text = new RichTextLocalize("", TextLooks.Reading, 50) { Y = -200, Size = new(790, 200), Reading = true },
                playButton = new CandyButton(540, 180, Skin.Green, "Common.Start")
                {
                    Name = "StartRun", Y = ButtonY, Clicked = OnClickPlayBtn, Face = { Stitched = true },
                },
                clockBar = new ClockBar(60),
            ],
        },
    ];

    static GlacierQuestTaskManager Quest => GlacierQuestTaskManager.Instance;

    static GlacierQuestModel Model => GlacierQuestModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Refresh();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        clockBar.OnReset();
        base.OnReset();
    }

    void Refresh()
    {
        Quest.FollowClock();
        (Model.IsFirstPop, Model.NeedPopStart) = (false, false);
        var isPaused = Quest.ActivityState is GlacierQuestState.Time or GlacierQuestState.ClearTime;
        text.Term = isPaused ? "GlacierQuest.Pause" : "GlacierQuest.Start";
        playButton.Active = !isPaused;
        (clockBar.Y, clockBar.Scale, clockBar.Urgent) = (isPaused ? ButtonY + 30 : ClockY, isPaused ? 1.8f : 1, isPaused);
        clockBar.CountdownOver = isPaused ? Refresh : HideSelf;
        clockBar.StartCountdown(isPaused ? Model.RestartTime : Quest.StartDeadline);
        climber.DestroyChildren();
        var player = climber.Add(GlacierQuestHeadIcon.OfPlayer());
        if (isPaused) player.Freeze();
        else player.Play(GlacierQuestHeadIcon.Cheer, loop: true);
    }

    void OnClickPlayBtn()
    {
        if (!Quest.CanStart)
        {
            HideSelf();
            return;
        }
        Quest.StartRun();
        GlacierSteps.RefreshEntrance();
        HandOver(ProcessType.GlacierQuest, nameof(GlacierQuestTeamMenu));
    }
}
