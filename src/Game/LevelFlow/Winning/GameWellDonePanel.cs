/*
 * Plays the page of a won level and leads on to the next level or the map. OnInit takes the
 * LevelResult, signs up for item flights and earned adverts, and lets the head, the rewards row
 * and the bar append their steps to one sequence, with the buttons last. A see-through backdrop
 * lies over the page meanwhile, and a tap on it completes the sequence. An earned advert comes
 * back as an event, which raises the coins. OnReset takes back the sign-ups and destroys what
 * ShowAnim built, so that the panel can be opened again.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>
/// A level is won: its stars, coins and tokens, the way to the next present, and the way on. Its user data is a
/// <see cref="LevelResult"/>, whose sums <see cref="LevelPayout"/> has written down already.
/// </summary>
public sealed class GameWellDonePanel : PopupMenuForm, ICustomOnEscapeBtnClicked, IItemFlyReceiver
{
    const string AdvertPlacement = nameof(GameWellDonePanel);
    const int LastDirectLevel = 5;

    readonly WinSky sky;
    readonly Node page, shown, buttons, effects, hurry;
    readonly CandyButton home;
    readonly MultiplyButton advert;
    readonly WellDoneTaskControl task;
    GameWellDonePanel_RewardsArea rewards = null!;
    LevelRewardBar? bar;
    LevelResult win = null!;
    Sequence show = null!;
    /// <summary>
    /// Set by the first departure and cleared in OnInit: a second tap can't go on twice, nor can a
    /// late tap on the backdrop complete a killed show.
    /// </summary>
    bool isLeaving;

    public GameWellDonePanel() => Children =
    [
        sky = new WinSky(),
        effects = new Node { Stretch = true, BlocksTaps = false },
        page = new Node
        {
            Children =
            [
                shown = new Node(),
                buttons = new Node
                {
                    Y = -725,
                    Children =
                    [
                        advert = new MultiplyButton { Name = "Multiply", IsFinal = true, X = -299, Clicked = WatchAdvert },
                        home = new CandyButton(620, 200) { Name = "Home", Clicked = OnHomeButtonClick, Face = { Stitched = true } },
                    ],
                },
            ],
        },
        hurry = new Backdrop { Alpha = 0, Clicked = FinishShow },
        task = new WellDoneTaskControl(),
    ];

    public ReceiverType ReceiverType => ReceiverType.Common;

    public Node GetReceiverSceneObject => this;

    protected override Node Body => page;

    /// <summary>The first levels follow each other without a visit to the map.</summary>
    static bool LeadsToNextLevel => !GameManager.Task.HasFailureToTell
        && GameManager.PlayerData.NowLevel <= LastLevelWithoutMap;

    /// <summary>
    /// With the default of 5, a NowLevel of 5 still leads straight into the next run, and 6 leads
    /// to the map.
    /// </summary>
    static long LastLevelWithoutMap => GameManager.Firebase.GetLong(Constant.RemoteConfig.Win_Direct_Next_End_Level, LastDirectLevel);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (win, isLeaving) = ((LevelResult)userData!, false);
        sky.Hardness = win.Hardness;
        RewardManager.Instance.RegisterItemFlyReceiver(this);
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, OnRewardAdEarned);
        home.Text = LeadsToNextLevel ? "Common.Next" : "Common.Home";
        advert.Show(win.CoinsTimesNum, LevelPayout.CoinsOf(win) * win.CoinsTimesNum);
        // Coins must have been won, for the count-up after the advert runs on the last entry of
        // the rewards row, which is the coins' own only then.
        OfferAdvert(win is { IsAdsBtn: true, CoinNum: > 0 } && GameManager.Ads.CheckRewardedAdIsLoaded());
        if (advert.Active) GameManager.Firebase.RecordMessageByEvent("Level_Bonus_Reward_Show", ("Level", win.CurLevel));
        ShowAnim();
        GameManager.Sound.PlayAudio(nameof(SoundType.WIN));
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, OnRewardAdEarned);
        // Not completed, so that the callbacks of an unfinished show don't run on nodes about to
        // be destroyed.
        this.KillTweens();
        shown.DestroyChildren();
        effects.DestroyChildren();
        task.ClearAnim();
        bar = null;
        base.OnReset();
    }

    public void OnEscapeBtnClicked() => OnHomeButtonClick();

    public void OnHomeButtonClick()
    {
        if (isLeaving) return;
        (isLeaving, buttons.Interactable) = (true, false);
        this.KillTweens();
        bar?.KillTweens(); // a present that isn't open yet waits on the map
        // The first guest to answer true ends the search and holds GoOn for later, so the page can
        // hide; with none, GoOn runs here and the page stays up.
        if (LevelGuests.All.Any(guest => guest.TakesTurnAfterWin(GoOn))) HideSelf();
        else GoOn();
    }

    public Vector2 GetItemTargetPos(TotalItemData type) => home.WorldPosition;

    public void OnFlyEnd(TotalItemData type)
    {
        home.KillTweens(complete: true);
        home.PunchScale(-0.1f, 0.1f, 1);
    }

    /// <summary>The page stays until what follows has cleared the screen.</summary>
    static void GoOn()
    {
        if (LeadsToNextLevel) ProcedureUtil.StartNextRun();
        else ProcedureUtil.ProcedureGameToMap();
    }

    /// <summary>One thing after another: stars, coins, the first try, the bar, and last the buttons.</summary>
    void ShowAnim()
    {
        (buttons.Alpha, buttons.Interactable, hurry.Active) = (0, false, true);
        show = Tween.Sequence(this);
        // The head comes first because it inserts its steps at fixed times, counted from the start
        // of the sequence.
        shown.Add(new WellDoneHead(win.Hardness) { Y = 270 }).AppendShow(show, win.StarVector * WorldUnit, StarsLanded);
        rewards = shown.Add(new GameWellDonePanel_RewardsArea(win) { Y = -160 });
        rewards.AppendShow(show);
        if (RewardStretch.At(win.CurLevel) is { } stretch)
        {
            bar = shown.Add(new LevelRewardBar(stretch, win.CurLevel) { Y = -450 });
            bar.AppendShow(show, win.NowLevel);
        }
        show.Append(buttons.FadeTo(1, 0.2f)).Call(() => (buttons.Interactable, hurry.Active) = (true, false));
    }

    /// <summary>A tap brings the show to its end, with the counts and the present that it has set going.</summary>
    void FinishShow()
    {
        if (isLeaving) return;
        // The show goes first: its callbacks start the tweens of the entries and the bar, which
        // aren't part of it and are completed by the two calls after.
        show.Kill(complete: true);
        rewards.FinishShow();
        bar?.KillTweens(complete: true);
    }

    void StarsLanded()
    {
        Celebration.Play("FallingConfetti", effects, new(0, effects.Height / 2));
        task.ShowAnim();
    }

    /// <summary>The way on stays in the middle, where the finger knows it.</summary>
    void OfferAdvert(bool isOffered)
    {
        // Beside the advert, home spans -69 to 501 and so still covers the middle; the advert, 420
        // wide at -299, ends at -89.
        advert.Active = advert.Usable = isOffered;
        (home.X, home.Width) = isOffered ? (216, 570) : (0, 620);
    }

    void WatchAdvert()
    {
        GameManager.Firebase.RecordMessageByEvent("Level_Bonus_Reward_Click_AD", ("Level", win.CurLevel));
        // The button stays active though unusable, because OnRewardAdEarned pays out only while it
        // is active.
        if (GameManager.Ads.TryRewardedAd(AdvertPlacement)) advert.Usable = false;
    }

    void OnRewardAdEarned(object? sender, GameEventArgs args)
    {
        // Rewards of other placements pass by, and so does a second event, since the first one
        // takes the offer away.
        if (args is not RewardAdEarnedRewardEventArgs { UserData: AdvertPlacement } || !advert.Active) return;
        OfferAdvert(false);
        // Multiply books the extra coins before the count starts: 60 with a factor of 2 adds 60 to
        // what is owed and answers 120.
        rewards.ShowCoinTextAnim(LevelPayout.CoinsOf(win), LevelPayout.Multiply(win));
    }

    /// <summary>Says by how much an advert multiplies the coins, and what they will be.</summary>
    sealed class MultiplyButton : CandyButton
    {
        readonly RichText coins;
        readonly Badge times;

        public MultiplyButton() : base(420, 200, Skin.Yellow) => Children =
        [
            new Sprite("Things[clapper-board]", 108, 108) { Position = new(-134, 12) },
            new Sprite("TotalItemAtlas[Coin]", 84, 84) { Position = new(-30, 10) },
            coins = new RichText(Skin.Yellow.Text, 76) { Position = new(100, 10), Size = new(166, 100) },
            times = new Badge("", 84, Skin.Pink) { Position = new(168, 96), Rotation = -8 },
        ];

        public void Show(int multiple, int total) => (times.Text, coins.Text) = ($"x{multiple}", $"{total}");
    }
}
