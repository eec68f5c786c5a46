/*
 * Brings a game to the point where a given advert can be watched and tells how to recognise its
 * reward. Start picks the day, level and theme, then Reach hands over to the method for the
 * place's surroundings, which plays or sets up the game and returns an Offer. Start has to come
 * first with the same place, since Reach counts on the level or theme chosen there. The button is
 * looked up but not tapped, and IsPaid reads the live game, so it can be polled after the advert.
 */
using Velmora.Game.Activities;
using Velmora.Game.Ads;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.FrogJump;
using Velmora.Game.Kitchen;
using Velmora.Game.LevelFlow;
using Velmora.Game.LoginGift;
using Velmora.Game.Merge;
using Velmora.Game.Puzzle;
using Velmora.Game.Turntable;

namespace Velmora.Tests;

/// <summary>Where an advert can be watched for something.</summary>
public enum AdvertPlace
{
    /// <summary>
    /// The order carries meaning: Reach splits the places by comparing them with WinCoins, Calendar
    /// and TreeBubble, and InAKitchen takes everything from HarvestContinue on for the harvest. A
    /// new place has to stand inside its own group.
    /// </summary>
    Continue, ExtraSlot, PropChoice, PropGift, Booster, WinCoins, WheelSpin, WheelPrize, LoginGift, DailyCoins, Frog, Calendar,
    MergeBubble, MergeBoxes, TreeBubble, KitchenContinue, KitchenRetry, KitchenNext, HarvestContinue, HarvestRetry, HarvestNext,
}

/// <summary>The way to each of those places, and what the advert brings there.</summary>
static class AdvertPlaces
{
    /// <param name="IsPaid">The player has got what the advert was for.</param>
    public sealed record Offer(Node Button, Func<bool> IsPaid);

    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>A game on the map, on a day and at a level on which the place is open.</summary>
    public static LevelGame Start(AdvertPlace place)
    {
        if (place is AdvertPlace.MergeBubble or AdvertPlace.MergeBoxes or AdvertPlace.TreeBubble)
            return StartMerge(place == AdvertPlace.TreeBubble ? MergeTheme.Christmas : MergeTheme.StPatricks);
        var game = new LevelGame(place == AdvertPlace.Calendar ? 68 : 41, changesScale: place == AdvertPlace.PropGift);
        GameManager.UI.RefreshUIByFirebaseLogin();
        game.Driver.Advance(1);
        return game;
    }

    public static Offer Reach(this LevelGame game, AdvertPlace place)
    {
        // The arms are tried from the top, so a bound needs to name just the end of its group:
        // LoginGift is 8, fails <= WinCoins (5) and is caught by <= Calendar (11).
        var offer = place switch
        {
            <= AdvertPlace.WinCoins => AroundALevel(game, place),
            <= AdvertPlace.Calendar => OnTheMap(game, place),
            <= AdvertPlace.TreeBubble => InTheMergeGame(game, place),
            _ => InAKitchen(game, place),
        };
        game.Driver.Advance(0.5f);
        return offer;
    }

    static Offer AroundALevel(LevelGame game, AdvertPlace place)
    {
        if (place == AdvertPlace.Booster)
        {
            var menu = Show<LevelPlayMenu>(game);
            // Guides may open over the menu during these six seconds; they are hidden second by
            // second so that they don't stay in front of the button.
            for (var seconds = 0; seconds < 6; seconds++)
            {
                game.Driver.Advance(1);
                foreach (var guide in GameManager.UI.GetAllLoadedUIForms().OfType<GuideMenu>()) GameManager.UI.HideUIForm(guide);
            }
            return new(menu.Find("AdBoost")!, () => GameManager.UI.HasUIForm(nameof(AdShowBoostPanel)));
        }
        game.Enter();
        var level = game.Panel;
        switch (place)
        {
            case AdvertPlace.Continue:
                while (!level.IsGameLose) game.FillBar(1);
                game.Driver.Advance(1);
                return new(Named(game, "Watch"), () => game.IsPlaying);
            case AdvertPlace.ExtraSlot:
                // Uses up the whole stock, so that the slot can't be had from an item the player
                // already owns.
                Player.UseItem(TotalItemData.Prop_AddOneStep, Player.GetItemNum(TotalItemData.Prop_AddOneStep));
                return new(level.Find<ExtraSlotButton>()!, () => game.Play.HasExtraSlot);
            case AdvertPlace.PropChoice:
                Player.RecordShowDaliyWatchAdsGuide(); // the first choice is free
                // Goes on absorbing, with a second after each step, until 32 percent of the level
                // is cleared; the choice is looked up after that.
                for (; game.Play.ClearedShare < 0.32f; game.Driver.Advance(1)) game.Play.Absorb();
                return new(level.Find<DaliyWatchAdsTemplate>()!, () => GameManager.UI.HasUIForm(nameof(DaliyWatchAdsPanel)));
            case AdvertPlace.PropGift:
                game.Driver.Advance(3);
                return new(level.Find<DaliyWatchAdsTemplateNew>()!, () => level.PanelData!.IsWatchDaliyAds);
            default:
                level.CheckWin(isForce: true);
                game.ReachWellDone();
                // The coins are counted from the well-done page on, so what was written before it
                // doesn't pass for the advert's reward.
                return new(Named(game, "Multiply"), Grows(() => Stage.Current.Settings.GetInt("LevelWinCoin")));
        }
    }

    static Offer OnTheMap(LevelGame game, AdvertPlace place)
    {
        switch (place)
        {
            case AdvertPlace.WheelSpin:
                // The free spin is spent before the wheel is shown. WheelPrize below spends it on
                // screen instead, because it needs the prize that the spin brings.
                LuckyWheel.Spin(SpinKind.Free);
                var wheel = Show<NormalTurntable>(game);
                return new(wheel.Find<AdvertButton>()!, () => wheel.IsBusy);
            case AdvertPlace.WheelPrize:
                Show<NormalTurntable>(game);
                game.Press("FreeSpin", wait: 14);
                return new(Named(game, "DoubleTurntableReward"), () => LevelGame.Reports("Spin_Double") == 1);
            case AdvertPlace.LoginGift:
                return new(Show<LoginGiftPanel>(game).Find<AdvertButton>()!, () => LevelGame.Reports("Sign_In_WatchAd_DoubleReward") == 1);
            case AdvertPlace.DailyCoins:
                return new(Show<WatchDaliyCoinAdsPanel>(game).Find<AdvertButton>()!, Grows(() => Player.CoinNum));
            case AdvertPlace.Frog:
                Player.IsFirstStartFrogJumpActivity = false;
                return new(Show<FrogJumpMenu>(game).Find<AdvertButton>()!, Grows(() => LevelGame.Reports("Frog_ad_AD")));
            default:
                // Takes the player's coins down to zero before the menu opens; the button is then
                // pointed at yesterday rather than today.
                Player.UseItem(TotalItemData.Coin, Player.CoinNum);
                var button = Show<CalendarChallengeMenu>(game).Find<DayPlayButton>()!;
                button.Day = CalendarChallengeManager.Today.AddDays(-1);
                return new(button, () => GameManager.UI.HasUIForm(nameof(DavoZuzadPanel)));
        }
    }

    static Offer InTheMergeGame(LevelGame game, AdvertPlace place)
    {
        // Has to be stored before the tap on the entrance opens the merge game. Its first two
        // numbers are the place that the MergeBubble case taps.
        MergeModel.Instance.SavedPropDistributedMap = "2#4#10106#1";
        game.Driver.Tap(game.Driver.Stage.Root.Find<MergeEntrance>()!.EntranceBtn);
        game.Driver.Advance(1);
        switch (place)
        {
            case AdvertPlace.MergeBubble:
                game.Driver.Tap(MergeGame.PlaceOf(2, 4));
                return new(Named(game, "BubbleAdvert"), () => MergeModel.Instance.ShowAdsGetBubbleTime == 1);
            case AdvertPlace.MergeBoxes:
                MergeManager.Instance.Activity!.Look.Show(nameof(MergeGetBoxMenu));
                game.Driver.Advance(1);
                return new(Named(game, "MergeGetBox"), Grows(() => Player.GetItemNum(TotalItemData.MergeEnergyBox)));
            default:
                game.Press("Tree", wait: 2);
                // The bubble's reward and its time, two hours ahead of the game's clock, are
                // written with the tree already open, so the open page has to pick them up.
                Stage.Current.Settings.SetInt("ChristmasBubbleRewardId_0", 3);
                Stage.Current.Settings.SetString("ChristmasBubbleGetRewardTime_0", StoredDate.Write(Stage.Current.Clock.Now.AddHours(2)));
                return new(Named(game, "ChristmasBubble_0"), Grows(() => Player.CoinNum));
        }
    }

    static Offer InAKitchen(LevelGame game, AdvertPlace place)
    {
        KitchenManagerBase kitchen = place >= AdvertPlace.HarvestContinue ? HarvestKitchenManager.Instance : KitchenManager.Instance;
        var (driver, model) = (game.Driver, kitchen.Model);
        KitchenGame.SkipToOpening(driver, kitchen.Kind.IsHarvest);
        GameManager.UI.HideUIForm("GoldCollectionEndPanel"); // its week has ended meanwhile, and no belt moves under a popup
        kitchen.ActivityStartProcess();
        // Cleared before the main page is shown, to keep first-time guides from getting between
        // the page and the press on Cook.
        model.IsFirstStart = model.IsFirstOpenMainMenu = model.IsShowGameGuide = model.IsShowTopGuide = model.IsShowChooseBarGuide = false;
        GameManager.UI.ShowUIForm(kitchen.Kind.Form(KitchenPage.Main));
        game.Press("Cook", wait: 3);
        var level = (KitchenLevelMenu)GameManager.UI.GetUIForm(kitchen.Kind.Form(KitchenPage.Game))!;
        // Kept as the run to compare with: Retry and Next count as paid once level.Play is another
        // one.
        var play = level.Play;
        // The tickets left after Cook are used up, so a further round can't be paid for with them.
        Player.UseItem(kitchen.Kind.Ticket, kitchen.Tickets);
        if (place is AdvertPlace.KitchenContinue or AdvertPlace.HarvestContinue)
        {
            driver.AdvanceUntil(() => play.IsLost, 90);
            driver.Advance(2);
            return new(Named(game, nameof(KitchenGameContinueMenu)), () => play.IsRunning);
        }
        var isLost = place is AdvertPlace.KitchenRetry or AdvertPlace.HarvestRetry;
        GameManager.UI.ShowUIForm(kitchen.Kind.Form(isLost ? KitchenPage.GameLose : KitchenPage.GameWin));
        driver.Advance(1);
        return new(Named(game, isLost ? "KitchenGameRetryLevel" : "KitchenGameNextLevel"), () => level.Play != play);
    }

    /// <summary>
    /// The day is chosen to suit the theme and has to be set when the game is created. The activity
    /// must be started before the tree is decorated, because the tree is built on
    /// MergeManager.Instance.Activity.
    /// </summary>
    static LevelGame StartMerge(MergeTheme theme)
    {
        var game = new LevelGame(new StageOptions { Now = MergeRulesGame.DayOf(theme), Seed = 1, Data = "" });
        game.ReachMap();
        Player.NowLevel = 21;
        MergeManager.Instance.StartActivity();
        foreach (var guide in Enum.GetValues<GuideTriggerType>()) Stage.Current.Settings.SetInt(MergeGuideMenu.KeyOf(theme, guide), 1);
        MergeModel.Instance.CurrentMaxMergeStage = 3;
        if (theme == MergeTheme.Christmas) new ChristmasTree(MergeManager.Instance.Activity!).Decorate();
        game.Driver.Advance(0.5f);
        return game;
    }

    /// <summary>
    /// Relies on a form being known by the name of its type. The second lets it open; if it isn't
    /// there by then, the null reaches the caller despite the ! and fails at its first use.
    /// </summary>
    static T Show<T>(LevelGame game) where T : UIForm
    {
        GameManager.UI.ShowUIForm(typeof(T).Name);
        game.Driver.Advance(1);
        return GameManager.UI.GetUIForm<T>()!;
    }

    /// <summary>Also one that isn't offered just now.</summary>
    static Node Named(LevelGame game, string name) =>
        game.Driver.Stage.Root.Descendants().Last(node => node.Name == name && node is not UIForm);

    /// <summary>
    /// Reads the count at once and compares later, so call it when the screen is ready and before
    /// the advert starts. From 5 coins, 5 gives false and 6 gives true; a count that drops first
    /// has to climb past its start again.
    /// </summary>
    static Func<bool> Grows(Func<int> count)
    {
        var before = count();
        return () => count() > before;
    }
}
