/*
 * Offers a continue in a failing level and turns the player's choice into an event for the rest of
 * the game. OnInit fills the window from a ContinueOffer and subscribes to the advert and shop
 * news; OnReset undoes this. Pay and Watch both end in GoOn, which hides the panel, notes the
 * continue and fires the event, while a banner purchase hides the panel and fires its own event.
 * GiveUp leads through FailPages to LevelExit. While an advert or a page change is pending,
 * window.Interactable is false.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;

namespace Velmora.Game.Shop;

/// <summary>A level is as good as lost: play on for coins, for an advert or with a small pack, or give it up, page by page.</summary>
public sealed class ShopBuyItemPanel : LevelPopup, ICustomOnEscapeBtnClicked
{
    /// <summary>Before an advert, and after it.</summary>
    const float AdvertPause = 0.4f;

    readonly Backdrop dim, boardView;
    readonly PopupWindow window;
    readonly FailPages pages;
    readonly PriceButton buy;
    readonly CandyButton watch;
    readonly PurchaseBanner banner;
    /// <summary>
    /// Set by OnInit. OffersAdvert, Pay and GoOn read it, so none of them may run earlier.
    /// </summary>
    ContinueOffer offer = null!;

    public ShopBuyItemPanel()
    {
        Children =
        [
            dim = new Backdrop(),
            window = new PopupWindow(920, 960, "Shop.No More Space!")
            {
                Y = 190, Closed = GiveUp,
                Children =
                [
                    pages = new FailPages { Y = 110, PageShown = ShowTitle },
                    buy = new PriceButton("Game.Play on") { Name = "Continue", Y = -285, Clicked = Pay },
                    watch = new CandyButton(340, 186, Skin.Yellow, "Common.Free")
                    {
                        Name = "Watch", IsFinal = true, Position = new(210, -285), Icon = "Things[clapper-board]", Clicked = Watch,
                    },
                    banner = new PurchaseBanner { Y = -690 },
                    new CandyButton(520, 120, Skin.Blue, "Shop.See board")
                    {
                        Name = "CheckBoard", Y = -950, Clicked = () => ShowBoard(true),
                    },
                ],
            },
            new OwnedCoins(),
            boardView = new Backdrop
            {
                Color = SKColors.Transparent, Clicked = () => ShowBoard(false),
                Children =
                [
                    // as large as the row of props, which it hides: they can't be used now
                    new CandyButton(920, 210, Skin.Blue, "Common.Back") { Name = "Back", Y = -745, Clicked = () => ShowBoard(false) },
                ],
            },
        ];
        // Has to wait until the tree is built: pages is created inside the initializer of window,
        // when that field is still null.
        pages.WayOut = window.CloseButton;
    }

    protected override bool HoldsClock => false;

    static PlayerDataComponent Player => GameManager.PlayerData;

    static DavoZuzadPanel? Level => GameManager.UI.GetUIForm<DavoZuzadPanel>();

    /// <summary>Once in a level, unless the remote settings are more generous.</summary>
    bool OffersAdvert => Player.TodayWatchContinueAdTime < GameManager.Firebase.GetLong(Constant.RemoteConfig.RV_Times_Continue, 99)
        && GameManager.Ads.CheckRewardedAdIsLoaded() && GameManager.Ads.CheckRewardAdCanShow()
        && (!offer.HasContinued || !GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Only_Once_Show_Ads_Continue_Btn, true));

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Comes first because OffersAdvert reads HasContinued from it. The caller must pass a
        // ContinueOffer as user data.
        offer = (ContinueOffer)userData!;
        buy.Price = offer.NeedCoin;
        watch.Active = OffersAdvert;
        (buy.X, buy.Width) = watch.Active ? (-185, 390) : (0, 600);
        LevelAttempt.Current.OffersAdvert = watch.Active;
        // Puts the panel into its starting view, since the window and the board view are both in
        // the tree from construction.
        ShowBoard(false);
        pages.Open(FailHost.Offer);
        // None makes the banner sell a continue. A purchase hides this panel at once, but the
        // level hears of it only after the rewards have been shown.
        banner.Init(TotalItemType.None, HideSelf, () => Tell(CommonEventType.BuyPackageBannerToContinueLevel));
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        ContinueEvents.Offered(Level);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        // The delays in Watch and OnAdvertEnded belong to this panel, so a pending advert or GoOn
        // ends with it.
        this.KillTweens();
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        // Drops an unfinished visit to the shop, so that a later purchase can't pay for an offer
        // that is gone.
        ShopErrand.ForLevel.Forget();
        ShopErrand.ForKitchen.Forget();
        base.OnReset();
    }

    /// <summary>The back key does what the cross does, but never loses the level: there it only points at the cross.</summary>
    public void OnEscapeBtnClicked()
    {
        // The back key is ignored while an advert or a page change is pending.
        if (!window.Interactable) return;
        if (boardView.Active) ShowBoard(false);
        else if (pages.HasNext) GiveUp();
        else window.CloseButton!.ShowItself();
    }

    /// <summary>
    /// Runs when FailPages shows a page, and so ends the block that GiveUp put on the window.
    /// </summary>
    void ShowTitle()
    {
        window.Ribbon!.Text = pages.Title;
        window.Interactable = true;
    }

    /// <summary>
    /// Keeps the two views exclusive: either the bare board with its way back, or the window with
    /// its dim.
    /// </summary>
    void ShowBoard(bool isShown) => (boardView.Active, window.Active, dim.Active) = (isShown, !isShown, !isShown);

    void Pay()
    {
        ContinueEvents.ChoseCoins(Level);
        // A false result is taken as too few coins and sends the player to the shop.
        if (Player.UseItem(TotalItemData.Coin, offer.NeedCoin, true))
        {
            ContinueEvents.Paid(offer.NeedCoin);
            GoOn(CommonEventType.UseCoinToAddThreeBack);
            return;
        }
        ContinueEvents.LackedCoins();
        // Marks the visit, so that OnCommonEvent can call Pay again once the purchase has landed.
        ShopErrand.ForLevel.Begin();
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        // EndsWith clears the mark even when the coins still fall short, so this pays at most once
        // per visit. With 900 needed, a player who returns with 900 pays at once; one with 500
        // stays on the offer and has to tap again.
        if (ShopErrand.ForLevel.EndsWith(args) && Player.CoinNum >= offer.NeedCoin) Pay();
    }

    void Watch()
    {
        ContinueEvents.ChoseAdvert(Level);
        GameManager.Sound.StopSound(LevelAttempt.Current.LoseSoundId);
        // Blocks further taps during the pause and the advert.
        window.Interactable = false;
        Tween.Delay(AdvertPause, () =>
        {
            // The day's count rises when the advert is accepted, whether or not it earns the
            // reward later. The window then stays blocked until OnAdvertEnded; if no advert
            // starts, it is freed here.
            if (GameManager.Ads.TryRewardedAd(nameof(ShopBuyItemPanel))) Player.TodayWatchContinueAdTime++;
            else window.Interactable = true;
        }, this);
    }

    void OnAdvertEnded(object? sender, GameEventArgs args)
    {
        // UserData carries the name that Watch passed to TryRewardedAd, so adverts started
        // elsewhere are ignored.
        if (args is not RewardAdEarnedRewardEventArgs { UserData: nameof(ShopBuyItemPanel) } advert) return;
        // Without the reward the offer can be used again. With it the window stays blocked, so
        // nothing else can be chosen in the pause before GoOn.
        window.Interactable = !advert.EarnedReward;
        if (!advert.EarnedReward) return;
        GameManager.Ads.SetRewardAdColdingTime();
        ContinueEvents.Watched();
        Tween.Delay(AdvertPause, () => GoOn(CommonEventType.WatchAdsToAddThreeBack), this);
    }

    void GoOn(CommonEventType how)
    {
        // Hiding and noting the continue come before the event, so its listeners act on an offer
        // that is already updated.
        HideSelf();
        offer.NoteContinued();
        Tell(how);
    }

    void GiveUp()
    {
        LevelAttempt.Current.IsQuitFromPause = false;
        window.Interactable = false; // until the next page is there
        // If leaving costs nothing, the remaining pages are skipped and the level fails at once.
        if (LevelExit.CostsNothing) LevelExit.GameFail(this);
        else pages.Next(() => LevelExit.GameFail(this));
    }

    void Tell(CommonEventType news) => GameManager.Event.Fire(this, CommonEventArgs.Create(news));
}
