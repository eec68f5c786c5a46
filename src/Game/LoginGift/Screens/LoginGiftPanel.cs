/*
 * Presents the seven DaySlots and turns a tap, the close button or a finished advert into one
 * claim. The ways to claim meet in Claim, which lets GiftCycle grant and queue the gift before the
 * reward panel is shown. While an advert is being watched, plain claims, escape and midnight are
 * ignored, so that its result can still decide the amount. OnInit reads the state anew at each
 * opening.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.LoginGift;

/// <summary>The shelf of seven parcels. Today's is claimed plain, or doubled for an advert; leaving claims it too.</summary>
public sealed class LoginGiftPanel : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    const int ParcelsOnAShelf = 3;
    const float Pitch = 300, ButtonsY = -770;

    readonly DaySlot[] days;
    readonly Node shelves, buttons, comeBack;
    readonly AdvertButton twice;
    readonly ClockBar midnight;

    public LoginGiftPanel()
    {
        days = [.. Enumerable.Range(1, GiftCycle.Days).Select(day => new DaySlot(day, ClaimPlain) { Position = PlaceOf(day) })];
        Children =
        [
            new Backdrop(),
            Scenes.Show("GiftRoom"),
            new Ribbon(560, 140, Skin.Pink, "DailyBonus.Title") { Y = 856, Tail = 60 },
            midnight = new ClockBar(62) { Y = 716 },
            new CloseButton { Name = "Close", Position = new(476, 884), Clicked = OnClose },
            shelves = new Node { Children = days },
            buttons = new Node
            {
                Y = ButtonsY,
                Children =
                [
                    new CandyButton(440, 180, Skin.Green, "Common.Claim") { Name = "Claim", X = -214, Clicked = ClaimPlain },
                    twice = new AdvertButton(400, 164, "Advert.Double", "LoginGift") { X = 226, Ended = OnAdvertEnded },
                ],
            },
            comeBack = new RichTextLocalize("DailyBonus.Come back tomorrow", Skin.Pink.Text, 64) { Y = ButtonsY, Size = new(800, 170) },
        ];
    }

    protected override Node Body => shelves;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // The panel keeps its slots between openings, so their states are brought up to date here.
        foreach (var day in days) day.Refresh();
        (buttons.Active, comeBack.Active) = (GiftCycle.IsWaiting, !GiftCycle.IsWaiting);
        // The handler is in place before the clock starts.
        midnight.CountdownOver = OnMidnight;
        midnight.StartCountdown(Dates.Midnight);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        midnight.OnReset();
        base.OnReset();
    }

    public override void OnClose()
    {
        // Closing with a gift waiting claims it instead of hiding; during an advert the tap does
        // nothing.
        if (GiftCycle.IsWaiting) ClaimPlain();
        else HideSelf();
    }

    public override void OnLanguageChanged()
    {
        // The slots fetch their day labels as finished text, so they must be asked again.
        foreach (var day in days) day.Refresh();
        base.OnLanguageChanged();
    }

    /// <summary>The gift stays waiting.</summary>
    public void OnEscapeBtnClicked()
    {
        if (!twice.IsWatching) HideSelf();
    }

    static Vector2 PlaceOf(int day)
    {
        // Day 5 gives shelf 1, place 1: the middle of the second shelf. Day 7 would fall at the
        // left of the third, so it is centred instead. Shelf heights count from the top, while y
        // here counts upwards from the middle.
        var (shelf, place) = Math.DivRem(day - 1, ParcelsOnAShelf);
        var y = Stage.CanvasHeight / 2 - GiftRoomArt.Shelves[shelf] + ParcelArt.Height / 2;
        return new(day == GiftCycle.Days ? 0 : (place - 1) * Pitch, y);
    }

    /// <summary>The player sees the plain amounts grow.</summary>
    static void ShowDoubling()
    {
        // GiftCycle.Claim has queued the doubled amounts by now; without a reward area there is
        // nothing to animate.
        if (RewardManager.Instance.RewardArea is not { } area) return;
        area.onRewardAreaShow = () =>
        {
            area.DoubleNumberText(true, null);
            Tween.Delay(0.3f, () => GameManager.Ads.ShowInSight(() => area.DoubleNumberText(false, null), area), area);
        };
    }

    /// <summary>An advert that is playing still doubles the gift, and closes the shelf then.</summary>
    void OnMidnight()
    {
        if (!twice.IsWatching) HideSelf();
    }

    void ClaimPlain()
    {
        if (!twice.IsWatching) Claim(isDoubled: false);
    }

    void OnAdvertEnded(bool isEarned)
    {
        // An advert that earned nothing leaves the gift waiting, and the player can still claim it
        // plain.
        if (isEarned) Claim(isDoubled: true);
    }

    void Claim(bool isDoubled)
    {
        // Refuses a second claim on the same day, so a repeated tap brings up no second reward
        // panel.
        if (!GiftCycle.Claim(isDoubled)) return;
        RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.DefaultRewardPanel, false, StepAside(), null, isDoubled ? ShowDoubling : null);
    }
}
