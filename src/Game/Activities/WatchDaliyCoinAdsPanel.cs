/*
 * Offers coins for a rewarded advert in a popup. The constructor builds the whole tree and keeps
 * hold of the badge and the tick, which later methods change. A tap on the watch button passes
 * through HasAdvertsLeft, then Count when the advert starts and Pay when it ends, so CoinAdverts
 * hears of the start even if nothing is earned afterwards. The number of adverts left belongs to
 * CoinAdverts; the panel only mirrors it.
 */
namespace Velmora.Game.Activities;

/// <summary>Asks before one of the <see cref="CoinAdverts"/>. Who ticks the box isn't asked again.</summary>
public sealed class WatchDaliyCoinAdsPanel : PopupMenuForm
{
    readonly Badge advertsLeft;
    readonly Sprite tick;
    /// <summary>
    /// The count behind the badge's present text, so that the text is written again only when the
    /// count changes.
    /// </summary>
    int shownLeft;

    public WatchDaliyCoinAdsPanel() => Children =
    [
        new Backdrop(),
        new PopupWindow(940, 1060, "Advert.Free coins", ribbon: Skin.Yellow)
        {
            Closed = HideSelf,
            Children =
            [
                new Well(780, 430)
                {
                    Y = 180,
                    Children =
                    [
                        new Sprite("Sign[Rays]", 420, 420),
                        new Sprite("TotalItemAtlas[Coin3]", 300, 300) { Y = 36 },
                        new RichText(TextLooks.Gold, 104, $"+{CoinAdverts.Coins}") { Y = -134 },
                        advertsLeft = new Badge("", 76, Skin.Violet) { Position = new(290, 150) },
                    ],
                },
                new AdvertButton(560, 180, "Common.Watch", nameof(WatchDaliyCoinAdsPanel))
                {
                    Y = -180, MayWatch = HasAdvertsLeft, Started = Count, Ended = Pay,
                    Children = [new DaliyWatchRedPoint { Position = new(262, 74) }],
                },
                new DelayButton
                {
                    Name = "Choose", Y = -380, Size = new(740, 100), Clicked = Choose,
                    Children =
                    [
                        new Well(84, 84) { X = -310, Radius = 22, Children = [tick = new Sprite("Sign[Tick]", 76, 76) { Active = false }] },
                        new RichTextLocalize("Advert.Don't ask again", TextLooks.Reading, 44)
                        {
                            X = 60, Size = new(600, 90), Reading = true, Align = TextAlign.Left,
                        },
                    ],
                },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // OnUpdate alone wouldn't do: with 0 adverts left the count equals the initial shownLeft,
        // and the badge would stay blank.
        ShowAdvertsLeft();
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>One less with each advert, and all of them again at midnight.</summary>
    protected override void OnUpdate()
    {
        if (shownLeft != CoinAdverts.Left) ShowAdvertsLeft();
    }

    /// <summary>
    /// Also gives the refusal: with none left the hint appears and false keeps the advert from
    /// starting.
    /// </summary>
    static bool HasAdvertsLeft()
    {
        if (CoinAdverts.AreLeft) return true;
        GameManager.UI.ShowWeakHint("Turntable.No more chances today");
        return false;
    }

    void Choose() => tick.Active = !tick.Active;

    void ShowAdvertsLeft() => (shownLeft, advertsLeft.Text) = (CoinAdverts.Left, CoinAdverts.LeftText);

    void Count()
    {
        // The tick is recorded only when an advert starts. Ticking the box and closing the panel
        // leaves no trace.
        if (tick.Active) GameManager.PlayerData.RecordIsShowWatchAdsPanel();
        CoinAdverts.Begin();
    }

    void Pay(bool isEarned)
    {
        // After an unearned advert the panel stays open and nothing is paid.
        if (!isEarned) return;
        HideSelf();
        CoinAdverts.Pay();
    }
}
