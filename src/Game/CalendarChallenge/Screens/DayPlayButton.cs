/*
 * Button that starts the day held in Day and shows its price. Calendar.StateOf decides everything:
 * Refresh turns the state into looks, and Play into an action. Free and paid days start at once,
 * while an advert is awaited through an event that ends in OnAdvertEnded.
 */
using static Velmora.Game.CalendarChallenge.CalendarChallengeFeature;

namespace Velmora.Game.CalendarChallenge;

/// <summary>Starts the chosen day, and shows what that takes, coins or an advert, or what the day's free try brings.</summary>
public sealed class DayPlayButton : CandyButton
{
    /// <summary>
    /// Sent with the advert request and compared with the event's UserData, so the end of an advert
    /// shown for another purpose is ignored.
    /// </summary>
    const string Placement = "DailyChallengeStart";
    const int FramesBetweenLooks = 20;

    readonly RichTextLocalize action;
    readonly RichText date, amount;
    readonly Node words, coins, advert;
    readonly ClockBar tomorrow;
    /// <summary>
    /// The day an advert is being watched for. It is set exactly while the event is subscribed, so
    /// null means that nothing is awaited.
    /// </summary>
    DateTime? awaitedDay;

    public DayPlayButton() : base(680, 210, Skin.Green)
    {
        (Name, Clicked) = ("PlayDay", Play);
        Face.Add(words = new Node
        {
            Children =
            [
                action = new RichTextLocalize("Common.Play", Skin.Green.Text, 76) { Y = 42, Size = new(400, 90), Wrap = false },
                date = new RichText(Skin.Green.Text, 46) { Y = -26, Size = new(400, 56), Wrap = false },
                tomorrow = new ClockBar(58) { Y = -28 },
            ],
        });
        coins = Face.Add(new Plaque(250, 100)
        {
            Position = new(176, Face.FaceCenter.Y), Radius = 50,
            Children =
            [
                amount = new RichText(Skin.Violet.Text, 62) { X = -36 },
                new Sprite("Sign[Coin]", 72, 72) { X = 72 },
            ],
        });
        advert = Face.Add(new Sprite("Things[clapper-board]", 120, 120) { Position = new(220, Face.FaceCenter.Y) });
    }

    public DateTime Day
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public ButtonState State => Calendar.StateOf(Day);

    protected override void OnUpdate()
    {
        // The state can change without anyone setting Day, so it is read again every 20 frames.
        if (Stage.Current.Clock.Frame % FramesBetweenLooks == 0) Refresh();
    }

    /// <summary>
    /// Without this the event would still call a button that is gone.
    /// </summary>
    protected override void OnDestroy() => StopWaiting();

    void Refresh()
    {
        var state = State;
        // Locked alone may mean just this day; with no open day left at all, the button counts
        // down to tomorrow instead of showing a date.
        var isAllDone = state == ButtonState.Locked && Calendar.GetNearestUncompletedLevel() == null;
        Usable = state != ButtonState.Locked;
        (coins.Active, advert.Active) = (state is ButtonState.NeedCoins or ButtonState.Free, state == ButtonState.NeedAds);
        amount.Text = state == ButtonState.Free ? $"+{CalendarChallengeManager.WinCoins}" : $"\u2212{CalendarChallengeManager.Price}";
        IsFinal = state is ButtonState.NeedCoins or ButtonState.NeedAds;
        // The words move left to make room for the coin plaque or the clapper board on the right.
        words.X = coins.Active || advert.Active ? -100 : 0;
        action.Look = date.Look = Usable ? Skin.Green.Text : Skin.Grey.Text;
        action.Term = isAllDone ? "Story.ComingSoon" : "Common.Play";
        if (isAllDone) tomorrow.StartCountdown(CalendarChallengeManager.Today.AddDays(1));
        tomorrow.Active = isAllDone;
        date.Text = isAllDone ? "" : CalendarChallengeManager.GetShortDateString(Day);
    }

    void Play()
    {
        // Stops a second start while an advert is awaited or a challenge is already running.
        if (awaitedDay != null || Calendar.IsPlayingCalendarChallenge) return;
        switch (State)
        {
            case ButtonState.NeedAds:
                awaitedDay = Day;
                // Subscribed before the advert is asked for, so an early answer is not missed. A
                // refused request ends the waiting at once, and the button can be used again.
                GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
                if (!GameManager.Ads.TryRewardedAd(Placement)) StopWaiting();
                break;
            case ButtonState.NeedCoins when GameManager.PlayerData.CoinNum < CalendarChallengeManager.Price:
                GameManager.Firebase.RecordCoinNotEnough(CoinWay.CalendarStart, GameManager.PlayerData.NowLevel);
                GameManager.Purchase.OpenShop();
                break;
            // What is left here is a free day, or a paid one with enough coins, as the cases above
            // have taken the others. The price is not deducted here; the state is handed on as the
            // way of paying.
            case not ButtonState.Locked and var payment:
                Calendar.StartCalendarChallenge(Day, payment);
                break;
        }
    }

    void OnAdvertEnded(object? sender, GameEventArgs args)
    {
        if (args is not RewardAdEarnedRewardEventArgs { UserData: Placement } end || awaitedDay is not { } day) return;
        StopWaiting();
        // Starts the day that was remembered, because another one may have been selected since. An
        // advert that earned nothing just ends the waiting.
        if (end.EarnedReward) Calendar.StartCalendarChallenge(day, ButtonState.NeedAds);
    }

    void StopWaiting()
    {
        if (awaitedDay == null) return;
        awaitedDay = null;
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
    }
}
