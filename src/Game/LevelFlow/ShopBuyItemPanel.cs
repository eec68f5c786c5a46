/*
 * Offers a way to continue when a level is about to be lost. OnInit takes the ContinueOffer, sets
 * the price and decides whether an advert is offered. Paying and an earned advert reward meet in
 * GoOn, which hides the panel, runs the offer's action and announces how the player went on.
 * Closing the window goes through GiveUp, which may show further pages before the level fails.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>A level is as good as lost: play on for coins or for an advert, or give it up.</summary>
public sealed class ShopBuyItemPanel : LevelPopup
{
    readonly PopupWindow window;
    readonly FailPages pages;
    readonly PriceButton buy;
    readonly CandyButton watch;
    /// <summary>
    /// Empty until OnInit; Pay, GoOn and OffersAdvert read it without a test.
    /// </summary>
    ContinueOffer offer = null!;

    public ShopBuyItemPanel()
    {
        Children =
        [
            new Backdrop(),
            window = new PopupWindow(920, 960, "Shop.No More Space!")
            {
                Closed = GiveUp,
                Children =
                [
                    pages = new FailPages { Anchor = Anchors.Top, Y = -370, PageShown = ShowTitle },
                    buy = new PriceButton("Game.Play on") { Name = "Continue", Anchor = Anchors.Top, Y = -765 },
                    watch = new CandyButton(340, 186, Skin.Yellow, "Common.Free") { Name = "Watch", Anchor = Anchors.Top, Position = new(210, -765), Icon = "Things[clapper-board]" },
                ],
            },
            new OwnedCoins(),
        ];
        buy.Clicked = Pay;
        watch.Clicked = Watch;
    }

    /// <summary>The back key doesn't give a level up.</summary>
    public override bool IsGuide => true;

    protected override bool HoldsClock => false;

    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>Once in a level, unless the remote settings are more generous.</summary>
    bool OffersAdvert => Player.TodayWatchContinueAdTime < GameManager.Firebase.GetLong(Constant.RemoteConfig.RV_Times_Continue, 99)
        && GameManager.Ads.CheckRewardedAdIsLoaded() && GameManager.Ads.CheckRewardAdCanShow()
        && (!offer.IsHaveAdsContinue || !GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Only_Once_Show_Ads_Continue_Btn, true));

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // User data is required here: another type fails at this cast, and null at the next line.
        offer = (ContinueOffer)userData!;
        buy.Price = offer.NeedCoin;
        // Has to follow the offer, which OffersAdvert reads. It is decided once per opening, so an
        // advert that loads later doesn't bring the button back. Beside it, Play on ends at 10 and
        // the advert starts at 40, a gap of 30.
        watch.Active = OffersAdvert;
        (buy.X, buy.Width) = watch.Active ? (-185, 390) : (0, 600);
        GameManager.DataNode.SetData("isShowAdsBtn", watch.Active);
        pages.Open(FailHost.Offer);
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, RewardCallBack);
        Report();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        // Undoes the subscription made by each OnInit; otherwise one reward would be handled
        // several times after reopening.
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, RewardCallBack);
        base.OnReset();
    }

    static void Report()
    {
        if (GameManager.UI.GetUIForm<DavoZuzadPanel>() is not { } level) return;
        var share = level.GetFuuRate();
        GameManager.Firebase.RecordMessageByEvent("Level_Fail_Fuu", ("Level", Player.NowLevel), ("Percentage", share));
        // Logged in addition to the first event: a share of 0.62 sends both, 0.4 only the first.
        if (share >= 0.5f) GameManager.Firebase.RecordMessageByEvent("Level_Fail_Fuu_50Percent", ("Level", Player.NowLevel));
    }

    void Pay()
    {
        // One call both tests and takes the coins. When it fails, the panel stays open, so the
        // advert or giving up is still there.
        if (!Player.UseItem(TotalItemData.Coin, offer.NeedCoin, true))
        {
            GameManager.Firebase.RecordCoinNotEnough(ProcedureUtil.IsCalendarLevel ? 7 : 1, Player.NowLevel);
            GameManager.UI.ShowWeakHint("Shop.Not enough coins");
            return;
        }
        GoOn(CommonEventType.UseCoinToAddThreeBack);
    }

    void Watch()
    {
        if (!GameManager.Ads.ShowRewardedAd(nameof(ShopBuyItemPanel))) return;
        // Counts adverts that were shown, before any reward is known; OffersAdvert holds this
        // count against the remote limit.
        Player.TodayWatchContinueAdTime++;
        GameManager.Sound.StopSound(GameManager.DataNode.GetData("LoseSoundId", 0));
    }

    void RewardCallBack(object? sender, GameEventArgs args)
    {
        // The same event reports other adverts too, so both the placement and an earned reward are
        // asked for.
        if (args is not RewardAdEarnedRewardEventArgs { EarnedReward: true, UserData: nameof(ShopBuyItemPanel) }) return;
        GameManager.Ads.SetRewardAdColdingTime();
        GoOn(CommonEventType.WatchAdsToAddThreeBack);
    }

    /// <summary>
    /// Serves coins as well as adverts, so WatchAdsAction runs in both cases. Listeners hear of it
    /// last, when the panel is hidden and the action has been called.
    /// </summary>
    void GoOn(CommonEventType how)
    {
        HideSelf();
        offer.WatchAdsAction();
        GameManager.Event.Fire(this, CommonEventArgs.Create(how));
    }

    void GiveUp()
    {
        GameManager.DataNode.SetData("GameSettingQuit", false);
        // When leaving costs nothing, the level fails at once. Otherwise the failure is handed to
        // the pages, which decide when to call it.
        if (LevelExit.CostsNothing) LevelExit.GameFail(this);
        else pages.Next(() => LevelExit.GameFail(this));
    }

    /// <summary>
    /// The pages call this through PageShown, so the ribbon follows the page on view.
    /// </summary>
    void ShowTitle() => window.Ribbon!.Text = pages.Title;
}
