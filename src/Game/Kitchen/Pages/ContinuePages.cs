/*
 * Asks whether a lost or interrupted level goes on, and carries out the answer. OnInit reads
 * play.IsLost to choose the buttons: coins and perhaps an advert for a lost level, a free resume
 * otherwise. Buy and an earned advert end in Leave with KitchenLoseContinue, Resume ends in Leave
 * with KitchenContinue, and GiveUp reports the loss and hands the level to the lose page. Two
 * subscriptions, one on the level's counter and one on the common event, run from OnInit to
 * OnReset and must stay paired.
 */
using Velmora.Game.Activities;
using Velmora.Game.Shop;

namespace Velmora.Game.Kitchen;

/// <summary>
/// Over a level that is lost, or that the player wants to leave: go on or give up. Its user data is the level. A tap beside it
/// puts it aside for a look at the belt.
/// </summary>
public abstract class ContinuePage : KitchenPopup
{
    /// <summary>
    /// ButtonsY takes it off again: -850 in the window plus 60 comes to -790 on the page, so moving
    /// the window leaves the buttons where they are.
    /// </summary>
    const float WindowY = 60;

    /// <summary>Over the tray: where dishes lie, a finger may still be on its way to one.</summary>
    const float ButtonsY = -790 - WindowY;

    const float LeftX = -256, RightX = 271, SilenceSeconds = 2.5f;

    readonly Backdrop backdrop;
    readonly PopupWindow window;
    readonly OwnedCoins coins;
    readonly ResourceBar served;
    readonly RichTextLocalize reason, tip;
    readonly PriceButton buyBtn;
    readonly AdvertButton watchAdsBtn;
    readonly CandyButton continueBtn, giveUpBtn;
    /// <summary>
    /// Null until the first OnInit, hence the check in OnReset. The handlers that write play! rely
    /// on OnInit having run.
    /// </summary>
    KitchenPlay? play;

    protected ContinuePage(KitchenManagerBase manager) : base(manager)
    {
        // The lambda reads window only when tapped, after it has been assigned. A visible window
        // means that the tap starts a look at the belt, a hidden one that it ends it.
        Children =
        [
            backdrop = new Backdrop { Name = "Peek", HidesFoot = true, Clicked = () => Peek(window!.Active) },
            window = Window(900, "Settings.Are You Sure?"),
            coins = new OwnedCoins { Position = new(-345, -62) },
            tip = new RichTextLocalize("", TextLooks.Gold, 48) { Y = -650, Size = new(960, 70) },
        ];
        (window.Y, window.Closed) = (WindowY, GiveUp);
        // The cross gives up just as giveUpBtn does, so it carries the same flag.
        window.CloseButton!.IsFinal = true;
        window.Add(new KitchenVignette(Kind, "worry", hasCustomers: true) { Y = 115 });
        served = window.Add(new ResourceBar(270, Kind.GuestPicture, 100) { Y = -110, CanBuy = false });
        reason = window.Add(Words("", -270, 190));
        buyBtn = window.Add(new PriceButton("Common.Continue", 520)
        {
            Name = "BuyContinue", Position = new(LeftX, ButtonsY), Clicked = Buy,
        });
        // It shares its place with buyBtn. OnInit turns on one of the two, by IsLost.
        continueBtn = window.Add(new CandyButton(520, 186, Skin.Green, "Common.Continue")
        {
            Name = "Continue", Position = new(LeftX, ButtonsY), Clicked = Resume,
        });
        giveUpBtn = window.Add(new CandyButton(470, 186, Skin.Red)
        {
            Name = "Quit", IsFinal = true, Position = new(RightX, ButtonsY), Clicked = GiveUp,
        });
        // It shares its place with giveUpBtn, and OfferAdvert shows one of them. MayWatch isn't a
        // mere question here: MayGoOn gives up when its answer is no.
        watchAdsBtn = window.Add(new AdvertButton(470, 186, "Common.Free", nameof(KitchenGameContinueMenu))
        {
            Position = new(RightX, ButtonsY), MayWatch = MayGoOn, Started = OnAdvertStarted, Ended = OnAdvertEnded,
        });
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // The user data must be a KitchenPlay. Null or another type throws before anything is
        // shown.
        play = (KitchenPlay)userData!;
        play.Counter.Leaving += OnCustomerLeaving;
        ShowServed(play);
        (buyBtn.Active, buyBtn.Price, continueBtn.Active) = (play.IsLost, Manager.ContinuePrice, !play.IsLost);
        giveUpBtn.Text = play.IsLost ? "Lose.Give up" : "Lose.Quit";
        // The conditions are asked from left to right and stop at the first that fails, so a level
        // that isn't lost never gets as far as the advert service.
        OfferAdvert(play.IsLost && Manager.CanWatchAdsContinue && GameManager.Ads.CheckRewardedAdIsLoaded()
            && GameManager.Ads.CheckRewardAdCanShow());
        // Brings window, coins, backdrop and tip back to their usual state, whatever an earlier
        // peek left behind.
        Peek(false);
        // Dropped before the subscription below, so that an errand begun earlier can't make
        // OnCommonEvent buy.
        ShopErrand.ForKitchen.Forget();
        if (play.IsLost) Mourn();
        Kind.Vibrate(EVibatorType.VeryShort);
        // OnAdvertStarted clears CanWatchAdsContinue, so an opening after that goes unrecorded
        // while it stays false. IsLost isn't asked, so a paused level counts too. The number is
        // what is still to be served: 9 of 12 gives 3.
        if (Manager is { ContinueOfCoinNum: 0, CanWatchAdsContinue: true })
            Manager.Record("Challenge_Show_Continue", ("stage", Manager.Model.TaskId), ("num", play.Counter.Total - play.Counter.Praise));
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        if (play != null) play.Counter.Leaving -= OnCustomerLeaving;
        base.OnReset();
    }

    /// <summary>The back key does what a tap on the cross would do now: nothing without one, or before it can have been read.</summary>
    public override void OnClose()
    {
        // ActiveInTree is false when OfferAdvert has hidden the cross, and also during a peek,
        // when the whole window is hidden.
        if (window.CloseButton is { ActiveInTree: true } cross && Stage.Current.Input.Counts(cross)) GiveUp();
    }

    /// <summary>Who was served before the pause still goes home in it.</summary>
    void OnCustomerLeaving(Customer customer, float seconds) => ShowServed(play!);

    void ShowServed(KitchenPlay level)
    {
        // It reads "9/12" after nine of twelve. The tray is asked about before IsLost, so that the
        // second case is left with the other losses, and the rule shows for a level that can still
        // be resumed.
        served.Text = $"{level.Counter.Praise}/{level.Counter.Total}";
        reason.Term = level.Phase == KitchenPhase.LostByBar ? "Kitchen.TrayFull"
            : level.IsLost ? "Kitchen.BeltFull"
            : "Kitchen.RuleServe";
    }

    void Mourn()
    {
        GameManager.Sound.StopMusic(0.1f);
        GameManager.Sound.PlayUISound("SFX_Level_Fail_Lose_Lives");
        GameManager.Sound.PlayMusicLater(Kind.Music, SilenceSeconds);
    }

    /// <summary>It takes the place of the button that gives up, and a cross does that instead.</summary>
    void OfferAdvert(bool isOffered)
    {
        (watchAdsBtn.Active, window.CloseButton!.Active, giveUpBtn.Active) = (isOffered, isOffered, !isOffered);
        // OnAdvertEnded moves this button to the middle, so each new offer has to put it back.
        buyBtn.X = LeftX;
    }

    void Peek(bool isPeeking)
    {
        // window.Active doubles as the state that the backdrop's tap reads. The backdrop itself
        // only fades and stays active, so it can take the tap that ends the peek.
        window.Active = coins.Active = !isPeeking;
        backdrop.Alpha = isPeeking ? 0.1f : 1;
        tip.Term = isPeeking ? "Common.Tap to continue" : "Kitchen.Peek";
    }

    /// <summary>The kitchen may have closed behind the page.</summary>
    bool MayGoOn()
    {
        // A no also leaves the page through GiveUp, so callers have nothing left to do but return.
        var isWorthIt = Manager.IsWorthWinning(play!);
        if (!isWorthIt) GiveUp();
        return isWorthIt;
    }

    void Buy()
    {
        if (!MayGoOn()) return;
        // Too few coins start a trip to the shop and leave this page open. OnCommonEvent calls Buy
        // again when the trip ends.
        if (!Manager.BuyContinue())
        {
            ShopErrand.ForKitchen.Begin();
            return;
        }
        Manager.Record("Challenge_Choose_Continue", ("type", 1));
        Leave(CommonEventType.KitchenLoseContinue);
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        // The coins are counted before Buy, because a Buy that fails would begin the errand over
        // again. With 850 coins and a price of 900 the page simply stays.
        if (ShopErrand.ForKitchen.EndsWith(args) && GameManager.PlayerData.CoinNum >= Manager.ContinuePrice) Buy();
    }

    void OnAdvertStarted()
    {
        // The chance is spent as the advert starts, so one that is broken off uses it up as well.
        Manager.CanWatchAdsContinue = false;
        Manager.Record("Challenge_Choose_Continue", ("type", 2));
    }

    void OnAdvertEnded(bool isEarned)
    {
        (watchAdsBtn.Active, buyBtn.X) = (false, 0); // the cross stays
        // Without the reward the page stays open: the buy button now stands alone in the middle,
        // and since giveUpBtn is still hidden, the cross is the way out.
        if (!isEarned) return;
        GameManager.Ads.SetRewardAdColdingTime();
        Leave(CommonEventType.KitchenLoseContinue);
    }

    void Resume() => Leave(CommonEventType.KitchenContinue);

    /// <summary>
    /// Coins and adverts send the same news, KitchenLoseContinue. Only Resume, offered for a level
    /// that isn't lost, sends KitchenContinue.
    /// </summary>
    void Leave(CommonEventType news)
    {
        HideSelf();
        GameManager.Sound.PlayMusic(Kind.Music); // whoever goes on needn't wait for it
        Manager.Tell(news);
    }

    void GiveUp()
    {
        // The loss is reported before the lose page opens. That page gets the level as well, and
        // tells from its IsLost and Phase which words to show.
        Manager.ActivityLevelLose();
        HandOver(KitchenPage.GameLose, userData: play);
    }
}

public sealed class KitchenGameContinueMenu() : ContinuePage(KitchenManager.Instance);

public sealed class HarvestKitchenGameContinueMenu() : ContinuePage(HarvestKitchenManager.Instance);
