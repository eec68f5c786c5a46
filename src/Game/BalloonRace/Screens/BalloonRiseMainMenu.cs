/*
 * Shows a running or finished stage and takes the player through its end. OnInit builds one panel
 * for each lane, and ShowStandings lets them move to the current scores, at once and again on each
 * score event. A winner's arrival or the end of the clock leads to ShowSettlementProcess, which
 * lays the settlement panel over the race. Leaving goes through OnClose, which settles the stage
 * and, after a win, opens the chest by way of Claim. The Interactable flag of the buttons node is
 * the shared lock: while it is false, OnClose does nothing.
 */
using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.BalloonRace;

/// <summary>The five balloons of a stage. Once it is over, leaving the screen settles it.</summary>
public sealed class BalloonRiseMainMenu : CenterForm, ICustomOnEscapeBtnClicked
{
    const string BannerRequest = "BalloonRise";
    const float LanePitch = 208;

    readonly RichTextLocalize title, text;
    readonly Sprite chest;
    readonly ClockBar clockBar;
    readonly Node sky, overlay, buttons;
    readonly CandyButton playButton, tipButton;
    readonly ItemPromptBox itemPromptBox;
    /// <summary>
    /// Indexed by lane in the order of Race.Lanes, so ShowStandings must meet the racers in the
    /// same order as OnInit did.
    /// </summary>
    BalloonRisePlayerPanel[] playerPanels = [];
    BalloonRiseSettlementPanel? settlementPanel;
    /// <summary>
    /// True from the moment a winner starts to rise or the settlement opens. Score events are then
    /// ignored, so they can't restart the balloons or free the buttons.
    /// </summary>
    bool isFinishing;

    public BalloonRiseMainMenu() => Children =
    [
        Scenes.Show("BalloonSky"),
        sky = new Node(),
        new Ribbon(690, 120, Skin.Red) { Y = 845, Tail = 40 },
        new Plaque(940, 190)
        {
            Y = 685,
            Children =
            [
                new DelayButton
                {
                    Name = "StageChest", X = -340, Size = new(190, 168), Clicked = OnChestButtonClick,
                    Children = [chest = new Sprite(BalloonArt.Chest(1), 190, 168) { Rotation = 5 }],
                },
                text = new RichTextLocalize("", Skin.Violet.Text, 46) { Position = new(105, 2), Size = new(650, 130) },
            ],
        },
        title = new RichTextLocalize("Level.Balloon stage", Skin.Red.Text, 58) { Y = 847, Size = new(630, 80), Wrap = false },
        clockBar = new ClockBar(58) { Y = 580 },
        overlay = new Node { Stretch = true },
        buttons = new Node
        {
            Children =
            [
                tipButton = new RulesButton(96) { Position = new(-470, 860), Clicked = ShowRules },
                new CloseButton(96) { Position = new(470, 860), Clicked = OnClose },
                playButton = new CandyButton(520, 170) { Name = "RacePlay", Y = -835, Clicked = OnPlay, Face = { Stitched = true } },
            ],
        },
        itemPromptBox = new ItemPromptBox(),
        new Veil { While = () => !buttons.Interactable },
    ];

    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        title.SetParameterValue("0", $"{Race.Stage}");
        chest.Key = BalloonArt.Chest(Race.Stage);
        // Has to come before ShowStandings, which looks up a panel for each lane.
        playerPanels = [.. Race.Lanes.Select(AddLane)];
        (buttons.Interactable, tipButton.Active, playButton.Scale) = (true, true, 1);
        clockBar.CountdownOver = ShowSettlementProcess;
        clockBar.StartCountdown(Race.StageEndTime);
        ShowStandings();
        GameManager.Event.Subscribe(OnRobotsScoreUpdateEventArgs.EventId, OnRobotsScoreUpdate);
        Stage.Current.Input.AnyPress += HidePrompt;
        GameManager.Ads.HideBanner(BannerRequest);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnRelease()
    {
        // Ends a pending delay that would otherwise free the buttons after the screen has gone.
        this.KillTweens();
        playButton.KillTweens();
        clockBar.OnReset();
        sky.DestroyChildren();
        overlay.DestroyChildren();
        // The lines from here undo what OnInit and the settlement set up. The null panel matters
        // most: ShowSettlementProcess returns at once while one is set, so the next stage would
        // have no ending.
        itemPromptBox.HidePromptBox();
        (settlementPanel, isFinishing) = (null, false);
        GameManager.Event.Unsubscribe(OnRobotsScoreUpdateEventArgs.EventId, OnRobotsScoreUpdate);
        Stage.Current.Input.AnyPress -= HidePrompt;
        GameManager.Ads.ShowBanner(BannerRequest, clearAllRequests: false);
        base.OnRelease();
    }

    public override void OnClose()
    {
        // A second tap, or the escape key during a movement, ends here, so a stage is not settled
        // twice by one visit.
        if (!buttons.Interactable) return;
        buttons.Interactable = false;
        if (Race.IsStageWon)
        {
            Claim();
            return;
        }
        // Reached on each way out without a win, also while the stage still runs.
        Race.Settle();
        BalloonRaceSteps.RefreshEntrance();
        HideSelf();
    }

    public void OnEscapeBtnClicked() => OnClose();

    /// <summary>A new day has ended the stage.</summary>
    protected override void OnUpdate()
    {
        // After midnight there is no stage left to settle, so the screen hides without going
        // through OnClose.
        if (Race.HasStage) return;
        HideSelf();
        GameManager.UI.ShowWeakHint("Balloon.Midnight");
    }

    static void ShowRules() => GameManager.UI.ShowUIForm(nameof(BalloonRiseRules));

    BalloonRisePlayerPanel AddLane(BalloonRisePlayerBase racer, int lane)
    {
        // Lanes are placed around the player's, which stands at 0. Its neighbours are at -208 and
        // 208.
        var panel = sky.Add(new BalloonRisePlayerPanel(lane, racer) { X = (lane - BalloonArt.PlayersLane) * LanePitch });
        panel.ClaimButton.TakesTaps = racer.IsSelf;
        // Only the player's own chest takes taps. After a win it claims, before that it shows what
        // is inside.
        panel.ClaimButton.Clicked = () =>
        {
            if (Race.IsStageWon) OnClose();
            else OnChestButtonClick();
        };
        return panel;
    }

    void OnRobotsScoreUpdate(object? sender, GameEventArgs args)
    {
        if (!isFinishing) ShowStandings();
    }

    /// <summary>The buttons wait while balloons move; after a winner's rise it is the settlement that frees them.</summary>
    void ShowStandings()
    {
        ShowState();
        // Max draws the lanes one by one, so this line also starts their movement and must run
        // through them just once. The answer is the longest rise, 0 if nobody moves or there are
        // no lanes, and infinity if a winner is on the way.
        var seconds = Race.Lanes.Select((racer, lane) => playerPanels[lane].Show(racer, ShowSettlementProcess)).DefaultIfEmpty().Max();
        // Leaves a delay from an earlier movement running, since that one still has to free the
        // buttons.
        if (seconds == 0) return;
        // Drops the delay of an earlier, shorter movement, which would free the buttons while
        // balloons still rise.
        this.KillTweens();
        buttons.Interactable = false;
        // An infinite wait can't be timed. The winner's panel calls ShowSettlementProcess when its
        // chest is caught, and that frees the buttons.
        isFinishing = float.IsInfinity(seconds);
        if (isFinishing) playButton.Scale = 0;
        else Tween.Delay(seconds, () => buttons.Interactable = true, this);
    }

    void ShowState()
    {
        if (Race.CheckIsFinishStage) clockBar.SetFinishState();
        text.SetParameterValue("0", $"{Race.StageTarget}", localize: false);
        // A win is asked first, because a won stage also counts as finished and would otherwise
        // show the words for a loss.
        text.Term = Race.IsStageWon ? "Balloon.MainWin" : Race.CheckIsFinishStage ? "Balloon.MainLose" : "Balloon.MainDes";
        playButton.Text = Race.IsStageWon ? "Common.Claim" : Race.IsStageOver ? "Common.OK" : "Common.Play";
    }

    void ShowSettlementProcess()
    {
        // Both the clock and a winner's arrival lead here. Whichever comes second finds the panel
        // and stops.
        if (settlementPanel != null) return;
        // A delay left from ShowStandings would free the buttons before the settlement has played.
        this.KillTweens();
        ShowState();
        clockBar.SetFinishState();
        isFinishing = true;
        buttons.Interactable = false;
        tipButton.Active = false;
        playButton.Scale = 0;
        // The order decides the words: a win comes first, then the end of the whole event, then a
        // stage that somebody else finished. What remains is a stage that ran out of time.
        settlementPanel = overlay.Add<BalloonRiseSettlementPanel>(
            Race.IsStageWon ? new("Balloon.You win", "Balloon.MainWin")
            : Race.EndTime.HasPassed() ? new("Balloon.Title", "Balloon.Over")
            : Race.CheckIsFinishStage ? new("Balloon.Title", "Balloon.MainLose")
            : new("Calendar.Time Is Up!", "Balloon.Try again"));
        var wait = Race.IsStageWon ? settlementPanel.ShowWin(playerPanels[BalloonArt.PlayersLane].ClaimButton) : settlementPanel.ShowFail();
        // The button grows for 0.3 seconds after the wait, and the lock opens when it is full
        // size. After a loss the wait is 0.5, so the player can leave after 0.8 seconds; after a
        // win it is 1.0, so after 1.3.
        playButton.ScaleTo(1, 0.3f).SetEase(Ease.OutBack).SetDelay(wait);
        // a clock of its own: a finger that still lies on the button ends the button's movement
        Tween.Delay(wait + 0.3f, () => buttons.Interactable = true, settlementPanel);
    }

    void OnChestButtonClick()
    {
        // Without a reward row for the stage the tap does nothing.
        if (Race.Reward is not { } row) return;
        itemPromptBox.Init(row.RewardTypeList, row.RewardNumList);
        itemPromptBox.ShowPromptBox(PromptBoxShowDirection.Down, chest.CanvasPosition);
    }

    void HidePrompt(Pointer pointer) => itemPromptBox.HidePromptBox();

    void OnPlay()
    {
        // Read before OnClose, which settles the stage and can change the answer. The level menu
        // follows only if the stage was still open.
        var isOver = Race.IsStageOver;
        OnClose();
        if (!isOver) LevelPlayMenu.Open();
    }

    /// <summary>The map's step goes on until the chest's content has landed.</summary>
    void Claim()
    {
        var stage = Race.Stage;
        // Without a settlement panel, as when the win was already shown on an earlier visit, the
        // chest still hangs in the player's lane and the flight starts there.
        var from = settlementPanel?.Chest ?? playerPanels[BalloonArt.PlayersLane].ClaimButton;
        var (place, scale) = (from.CanvasPosition, from.Width / BalloonRiseChestRewardPanel.ChestWidth);
        // Stage, place and scale are read above, while the race still holds the stage and the
        // chest is still on screen.
        Race.Settle();
        // Hands over the action that ends the map's step. It goes to the reward manager, so the
        // step lasts until the rewards are done.
        var end = StepAside();
        BalloonRaceSteps.RefreshEntrance();
        var rewards = RewardManager.Instance;
        rewards.ShowNeedGetRewards(
            RewardPanelType.BalloonRiseChestRewardPanel, autoGetReward: false, end,
            onCreatePanelSuccess: () => (rewards.RewardPanel as BalloonRiseChestRewardPanel)?.SetChest(stage, place, scale));
    }
}
