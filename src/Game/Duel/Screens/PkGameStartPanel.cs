/*
 * Sells a duel, plays the search for a rival, and offers the next level while the duel runs. Start
 * takes the fee and spins the reels; when the search answers, StopReel lands them and has the
 * model begin the duel a little later. The model's PkGameStart event comes back to OnCommonEvent,
 * which seats the rival and calls ShowState to swap the buttons. IsSearching in the model is true
 * from the payment until the duel begins, and blocks closing meanwhile. OnReset undoes what OnInit
 * and the animations set up.
 */
namespace Velmora.Game.Duel;

/// <summary>Where a duel is bought, its rival found, and its next level begun.</summary>
public sealed class PkGameStartPanel : DuelTrack
{
    const float ButtonY = -790, SecondsToRead = 2.3f, SecondsADot = 0.2f;
    const int EntranceId = 9;

    readonly Speaker zuri;
    readonly RivalSearch search;
    readonly StageLadder ladder;
    readonly ClockBar timer;
    readonly CandyButton startBtn, playBtn;
    readonly Node btnParent, corners, searching, dots;
    readonly RichText coinText;
    /// <summary>
    /// Set by the first OnShow and cleared by OnReset, so a page that is merely uncovered again
    /// doesn't replay the ladder and Zuri's words.
    /// </summary>
    bool isShowing;

    public PkGameStartPanel() : base("Pk.Kart Duel", Skin.Red)
    {
        Content.Add(zuri = new Speaker("Duel[Zuri]", 270, side: -1) { Y = 490 }, index: 0);
        Furnish(
        [
            new Node { KeepsSides = true, Children = [search = new RivalSearch()] },
            new CoinBarManager { Position = new(0, 725) },
            ladder = new StageLadder { Y = -425 },
            timer = new ClockBar(64) { Y = -662 },
            btnParent = new Node
            {
                Y = ButtonY,
                Children =
                [
                    startBtn = new CandyButton(640, 180, Skin.Green)
                    {
                        Name = "Start", IsFinal = true, Clicked = Start,
                        Children =
                        [
                            new RichTextLocalize("Common.Start", Skin.Green.Text, 72)
                            {
                                Position = new(-135, 8), Size = new(280, 100), Wrap = false,
                            },
                            new Sprite("TotalItemAtlas[Coin]", 90, 90) { Position = new(65, 8) },
                            coinText = new RichText(TextLooks.Gold, 68) { Position = new(195, 8), Size = new(170, 90) },
                        ],
                    },
                    playBtn = new CandyButton(560, 180, Skin.Green, "Common.Play") { Name = "Play", Clicked = Play },
                ],
            },
            searching = new Node
            {
                Y = ButtonY + 20,
                Children =
                [
                    new RichTextLocalize("Pk.Searching", Skin.Violet.Text, 68) { Size = new(900, 90) },
                    dots = new Node { Y = -80, Children = [Dot(-50), Dot(0), Dot(50)] },
                ],
            },
            corners = new Node { Children = [MakeRulesButton(nameof(PkRulesPanel)), MakeCloseButton()] },
        ]);
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        // Must precede ShowState, since an expired ladder falls back to stage 1 and the price with
        // it: a player left at stage 3 then reads 100, not 500.
        Duel.SetLastOpenPkDateTime();
        ShowState();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        if (!isShowing) ShowGuide();
        isShowing = true;
    }

    public override void OnReset()
    {
        // Goes before Begin below, which fires PkGameStart: a page being reset should not answer
        // it by seating a rival and starting a countdown.
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        isShowing = false;
        this.KillTweens();
        ladder.KillTweens();
        timer.OnReset();
        score.Reel.Stop();
        search.Stop();
        zuri.FallSilent();
        Duel.Begin(); // whatever ends a search, the fee is paid
        base.OnReset();
    }

    protected override void Close()
    {
        if (!Duel.IsSearching) HideSelf();
    }

    protected override void OnUpdate()
    {
        if (!searching.Active) return;
        // Three dots make the remainder run from 0 to 3, one step each 0.2 seconds. At 0.5 seconds
        // it is 2, so the first two dots show; after 0.8 seconds the round starts again with none.
        var shown = (int)(Stage.Current.Clock.Time / SecondsADot) % (dots.Children.Count + 1);
        foreach (var (i, dot) in dots.Children.Index()) dot.Active = i < shown;
    }

    static Shape Dot(float x) => new(26, 26, SKColors.White) { X = x, Radius = 13 };

    /// <summary>
    /// Before a purchase only Start shows; during a search neither button does, and the corners are
    /// inert. A running duel shows Play and the timer. Once time is up Play stays visible but
    /// unusable, and no new countdown is started.
    /// </summary>
    void ShowState()
    {
        var status = Duel.PkGameStatus;
        (searching.Active, corners.Interactable) = (Duel.IsSearching, !Duel.IsSearching);
        startBtn.Active = status == PkGameStatus.None && !Duel.IsSearching;
        playBtn.Active = status != PkGameStatus.None;
        playBtn.Usable = timer.Active = status == PkGameStatus.Playing;
        coinText.Text = $"{Duel.NeedCoinStartPkGame}";
        if (!timer.Active) return;
        // Set before the countdown starts, so that the handler is in place however little time is
        // left.
        timer.CountdownOver = OnTimeOver;
        timer.StartCountdown(Duel.LocalEndDateTime);
    }

    /// <summary>The result takes this page's place, if it can be had.</summary>
    void OnTimeOver()
    {
        // The state is now Over, so this disables Play and hides the timer before the page is
        // left.
        ShowState();
        if (Outside.ReachesOthers) DuelSteps.ShowResult();
        else HideSelf();
    }

    /// <summary>The button waits for the ladder where that has news, and for Zuri.</summary>
    void ShowGuide()
    {
        // Taken before the ladder plays, because SetRank makes both stages equal, and TakeGuide
        // compares them to see whether the player moved up.
        var (from, to, words) = (Duel.Data.LastRankNum, Duel.Data.CurRankNum, TakeGuide());
        // The buttons show at once only with nothing to say and no stage change. After a silent
        // move from 2 to 3 they appear when the ladder is done; after a sentence, 2.3 seconds
        // later.
        btnParent.Active = words == null && from == to;
        startBtn.Interactable = false;
        ladder.Show(from, to, () =>
        {
            startBtn.Interactable = true;
            Duel.SetRank();
            if (words != null) zuri.Say(words);
            if (!btnParent.Active) Tween.Delay(words == null ? 0 : SecondsToRead, ShowButtons, this);
        });
    }

    /// <summary>Each of Zuri's two sentences is said once.</summary>
    static string? TakeGuide()
    {
        if (!Duel.Data.IfOpenFirstGuide)
        {
            Duel.SetFirstGuide();
            return "Pk.Get ready for Kart Duel!";
        }
        // The second sentence needs a rise not yet shown, say from 1 to 2, and no open duel. It is
        // marked as said before it is spoken, so leaving early doesn't bring it back.
        if (Duel.IsActivityOpen || Duel.Data.IfOpenUpgradesGuide || Duel.Data.LastRankNum >= Duel.Data.CurRankNum) return null;
        Duel.SetSecondGuide();
        return "Pk.Well done! You've advanced to the next stage, unlocking a greater reward multiplier!";
    }

    void ShowButtons()
    {
        btnParent.Active = true;
        Tween.Sequence(btnParent)
            .Append(btnParent.ScaleTo(new Vector2(1.26f, 0.85f), 0.15f).SetEase(Ease.OutSine))
            .Append(btnParent.ScaleTo(1, 0.15f).SetEase(Ease.OutBack));
    }

    void Start()
    {
        // Asked again at the press, since the page may have stayed open past the end of the
        // weekend.
        if (!Duel.IsCanOpenByTime)
        {
            HideSelf();
            return;
        }
        zuri.FallSilent();
        if (!Duel.Enter())
        {
            GameManager.Firebase.RecordMessageByEvent("Coin_Not_Enough", ("EntranceID", EntranceId), ("Source", "PkContinue"));
            GameManager.Purchase.OpenShop();
            return;
        }
        // Enter has set IsSearching, so this hides Start before the search runs and a second press
        // can't take a second fee.
        ShowState();
        score.Reel.Spin();
        search.Spin();
        try
        {
            Duel.MatchTargetPlayer(StopReel);
        }
        catch (Exception fault)
        {
            Log.Error("The search for a rival failed", fault);
            // The fee is already taken, so a failed search still lands the reels and leads to
            // Begin, which accepts a duel without a rival.
            StopReel();
        }
    }

    void StopReel()
    {
        score.Reel.Land(Duel.Rival.PlayerHeadPortrait);
        search.Land(Duel.Rival.PlayerHeadPortrait);
        // The duel's clock starts only when the reels have landed. This task is no tween of the
        // page, so KillTweens doesn't cancel it; if OnReset has called Begin first, the later call
        // finds the duel open and returns.
        GameManager.Task.AddDelayTriggerTask(PortraitReel.SecondsToLand, Duel.Begin);
    }

    void Play() => LeadToLevel();

    void OnCommonEvent(object? sender, GameEventArgs e)
    {
        if (e is CommonEventArgs { Type: CommonEventType.PkGameStart })
        {
            GameManager.Sound.PlayAudio("SFX_PKDing");
            score.Reel.Stop();
            score.Init();
            // The grid is drawn anew through this callback, handed to the search, rather than
            // directly as for later news.
            search.TakeSeat(grid.ShowDrivers);
            ShowState();
        }
        else if (e is CommonEventArgs { Type: CommonEventType.PkListenData } && Duel.PkGameStatus == PkGameStatus.Playing)
        {
            score.Init();
            search.Stop(); // it may still hold nobody's face
            grid.ShowDrivers();
        }
    }
}
