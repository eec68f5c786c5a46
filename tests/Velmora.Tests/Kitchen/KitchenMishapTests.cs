/*
 * Disturbs a kitchen from outside and checks that no coins, tries or pages go wrong: the clock
 * jumps, the window changes, adverts and popups cover the level, a save arrives from another
 * device, or taps come at random. The tests bring the kitchen to a page with the steps of
 * KitchenGame, cause the mishap there and then look at the open forms and the model.
 */
using Velmora.Game.Activities;
using Velmora.Game.Ads;
using Velmora.Game.Kitchen;
using static Velmora.Game.Kitchen.KitchenPage;

namespace Velmora.Tests;

/// <summary>What comes between a player and a kitchen: the clock, another device, other popups, their own fingers.</summary>
public sealed class KitchenMishapTests : KitchenGame
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NoPackIsOnSaleOnceTheTimeIsUp(bool isHarvest)
    {
        // One ticket fewer than a new run has is too few for a level, so Cook leads to the page
        // that sells more.
        Begin(isHarvest, tickets: -1);
        EnterHub();
        Press(Main, "Cook");
        Await(GetMore);
        SkipDays(17);
        // Both pages must be gone after 17 days, and only the harvest has an end page to show.
        Assert.Equal((null, null, isHarvest), (Form(GetMore), Form(Main), Form(End) != null));
    }

    [Fact]
    public void AClockThatWasAheadMakesNoRunLongerAndKeepsNobodyFromTheirTurn()
    {
        Begin(isHarvest: false);
        var end = Manager.EndTime;
        SkipDays(-100);
        DateModel.Instance.Data.LastLoginDate = Dates.Now.AddDays(-1);
        GameManager.Activity.Shutdown();
        GameManager.Activity.Initialize();
        // The run's end moves back by the same 100 days as the clock, so the time left stays the
        // same.
        Assert.Equal(100, (end - Manager.EndTime).TotalDays, tolerance: 0.01);
    }

    /// <summary>The first stage asks for one level's praise, the ninth for more.</summary>
    [Theory]
    [InlineData(1, 0, 0, false, true)]
    [InlineData(9, 0, 0, false, false)]
    [InlineData(9, 30, 0, false, true)]
    [InlineData(9, 0, 0, true, true)]
    [InlineData(9, 0, 60, false, true)]
    public void OnlyWhoseWinCanLeadToNoPrizeAnyMoreIsNotOfferedToGoOn(
        int stage, int tickets, int secondsLeft, bool hasAdvert, bool isOffered)
    {
        // A hundred tickets get the level started. They are cut to the number of the case only
        // afterwards, because the start needs some itself.
        Begin(isHarvest: false, tickets: 100);
        Model.TaskId = stage;
        if (hasAdvert) Driver.FillAdverts(AdvertKind.Rewarded);
        EnterHub();
        StartLevel();
        Player.UseItem(Manager.Kind.Ticket, Manager.Tickets - tickets);
        Driver.AdvanceUntil(() => Level.Play.IsLost, 90);
        // The end is moved only once the level is lost, so that the time can't run out during
        // play.
        Model.EndTime = Dates.Now.AddSeconds(secondsLeft);
        Driver.AdvanceUntil(() => Form(GameContinue) != null || Form(GameLose) != null, 3);
        Assert.Equal(isOffered, Form(GameContinue) != null);
    }

    [Theory]
    [InlineData("BuyContinue")]
    [InlineData(nameof(KitchenGameContinueMenu))]
    public void AKitchenThatClosesBehindTheOfferToGoOnTakesNeitherCoinsNorAnAdvertsTime(string button)
    {
        Driver.FillAdverts(AdvertKind.Rewarded);
        Begin(isHarvest: true, tickets: 5);
        (Model.TaskId, HarvestKitchenManager.Instance.Model.ChestId) = (13, 4); // one game isn't enough for its dish
        Player.AddItemNum(TotalItemData.Coin, 1000);
        EnterHub();
        StartLevel();
        Manager.NoteAdvert(); // it paid for this level, and can't pay for the next
        Driver.AdvanceUntil(() => Level.Play.IsLost, 90);
        Await(GameContinue);
        // Read while the offer is open, so only the press on it could change the number. The press
        // must lead to the lose page without taking anything.
        var coins = Player.CoinNum;
        SkipDays(17);
        Press(GameContinue, button);
        Assert.Equal((coins, true), (Player.CoinNum, Form(GameLose) != null));
    }

    [Fact]
    public void InAWindowTallerThanTheHubNoTapReachesTheMap()
    {
        Driver.Stage.Resize(400, 1200);
        Begin(isHarvest: false);
        EnterHub();
        // No spot of the map's level button may be visible beside the hub at 400 by 1200.
        Assert.Null(Sight.SpotOf(Driver.Find("LevelButton")));
    }

    [Fact]
    public void AHubWhoseTimeRunsOutBehindAnotherPageWaitsForThatPage()
    {
        Begin(isHarvest: true);
        EnterHub();
        Press(Main, "Recipes");
        SkipDays(17);
        // The end page must not come up over the recipes. It appears once the back key has closed
        // them.
        Assert.Null(Form(End));
        Driver.Escape();
        Press(End, "OK");
        Driver.AdvanceUntil(() => IsMapFree && !GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI)), 2);
    }

    [Fact]
    public void AHubWhoseTimeRunsOutInTheFirstVisitClosesAfterIt()
    {
        Begin(isHarvest: false);
        // Begin has cleared this flag, so it is set again to get the first visit with its guide.
        Model.IsFirstOpenMainMenu = true;
        EnterHub();
        SkipDays(17);
        Driver.AdvanceUntil(() => Form(Main)!.Find("OK")!.Active);
        Driver.Escape();
        Press(Main, "OK");
        Driver.Advance(2);
        Assert.True(Form(Main) == null && !IsOpen<CommonGuideMenu>());
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Arabic)]
    public void WhoTapsAnAdvertsCrossAgainDoesNotCloseTheHubBelow(Language language)
    {
        GameManager.Localization.Language = language;
        Begin(isHarvest: false, tickets: 5);
        Driver.FillAdverts(AdvertKind.Interstitial);
        EnterHub();
        StartLevel();
        Driver.Escape();
        Press(GameContinue, "Quit");
        Driver.Advance(1);
        Driver.Tap(new Vector2(0, -700));
        Driver.AdvanceUntil(() => Driver.Stage.Root.Find("CloseAdvert") is { ActiveInTree: true }, 10);
        // The place is kept because the first tap may close the advert. The later taps must still
        // land there, on whatever lies below.
        var cross = Driver.Find("CloseAdvert").CanvasPosition;
        for (var taps = 0; taps < 3; taps++)
        {
            Driver.Tap(cross);
            Driver.Advance(2);
        }
        Assert.NotNull(Form(Main));
    }

    [Theory]
    [InlineData(Main)]
    [InlineData(KitchenPage.Game)]
    [InlineData(GameContinue)]
    [InlineData(GameLose)]
    public void ASaveFromAnotherDeviceClosesTheKitchen(KitchenPage page)
    {
        Begin(isHarvest: true);
        // Noted on the map, before the kitchen can change the music, to check that it comes back.
        var music = GameManager.Sound.CurrentBgMusicName;
        // Makes the arrival open the hub by itself, so this test needs no EnterHub.
        Player.IsFirstShowEveryDay_Kitchen = true;
        Arrive();
        // Relies on the order of the enum: each later page is reached through the ones before it.
        // Game needs its type name here, because alone it would mean the namespace Velmora.Game.
        if (page >= KitchenPage.Game) StartLevel();
        if (page >= GameContinue) Driver.Escape();
        if (page >= GameLose) Press(GameContinue, "Quit");
        Await(page);

        RestoredGame.TakeOver(() => { });
        Driver.Advance(2);
        Assert.All(Enum.GetValues<KitchenPage>(), any => Assert.Null(Form(any)));
        Assert.Equal((true, music), (IsMapFree, GameManager.Sound.CurrentBgMusicName));
    }

    [Fact]
    public void TheBeltStandsStillUnderAnyPopupAndWithoutTheFocus()
    {
        Begin(isHarvest: false);
        EnterHub();
        StartLevel();
        GameManager.UI.ShowUIForm(nameof(TopSureQuitPanel));
        Driver.Advance(0.2f);
        var top = Level.Play.Belt.Top;
        Driver.Advance(3);
        // The focus goes before the popup is hidden, so one of the two always holds the belt and
        // its top must stay exactly the same.
        Driver.Stage.SetFocus(false);
        GameManager.UI.HideUIForm(nameof(TopSureQuitPanel));
        Driver.Advance(3);
        Assert.Equal(top, Level.Play.Belt.Top);
        Driver.Stage.SetFocus(true);
        Driver.AdvanceUntil(() => Level.Play.Belt.Top > top, 1);
    }

    /// <summary>With an advert on offer there is a cross, and the back key does what that does.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheBackKeyGivesALostLevelUpWhereThePageHasACross(bool hasAdvert)
    {
        Begin(isHarvest: false);
        if (hasAdvert) Driver.FillAdverts();
        EnterHub();
        StartLevel();
        Manager.CanWatchAdsContinue = hasAdvert;
        Driver.AdvanceUntil(() => Form(GameContinue) != null, 60);
        Driver.Escape(); // meant for the level, which has just been lost
        Driver.Advance(1);
        Assert.Equal((hasAdvert, !hasAdvert), (Shows("Close"), Shows("Quit")));
        // This press comes a second after the page opened and counts. With a cross it gives up and
        // books one failure; without one the page stays and FailedNum is 0.
        Driver.Escape();
        Driver.Advance(1);
        Assert.Equal((hasAdvert, hasAdvert ? 1 : 0), (Form(GameLose) != null, Model.FailedNum));

        bool Shows(string button) => Form(GameContinue)!.Find(button)!.ActiveInTree;
    }

    [Fact]
    public void WhileAnAdvertIsDueNeitherTapsNorTheBackKeyGiveUp()
    {
        Begin(isHarvest: false);
        Driver.FillAdverts();
        EnterHub();
        StartLevel();
        Await(GameContinue);
        Driver.Advance(1);
        // The position is kept because the tap on it comes while the advert covers the page.
        // Neither that tap nor the back key may book a failure.
        var cross = Form(GameContinue)!.Find("Close")!.CanvasPosition;
        Driver.Tap(Form(GameContinue)!.Find<AdvertButton>()!);
        Driver.AdvanceUntil(() => GameManager.Ads.IsShowing, 1);
        Driver.Escape();
        Driver.Tap(cross);
        Driver.WatchAdvert();
        Driver.AdvanceUntil(() => Level.Play.IsRunning, 2);
        Assert.Equal(0, Model.FailedNum);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TenTapsASecondLeaveEveryTileWhereTheRulesHaveIt(bool isHarvest)
    {
        Begin(isHarvest);
        // Begin has switched the guides off; here they are wanted, since they hold the belt too.
        Model.IsShowGameGuide = Model.IsShowTopGuide = Model.IsShowChooseBarGuide = true;
        Player.AddItemNum(TotalItemData.Coin, 100_000);
        EnterHub();
        Press(Main, "Cook");
        var (play, random) = (Level.Play, new Rng(1));
        // Ends before the level does, so that its page is still there for the comparison below.
        for (var tap = 0; tap < 300 && play.Phase < KitchenPhase.Ending; tap++)
        {
            // The page means a loss or a mere pause by the back key, and each has its own button.
            // The coins added above pay for going on.
            if (Form(GameContinue) != null) Press(GameContinue, play.IsLost ? "BuyContinue" : "Continue");
            // The focus is drawn anew before each tap and is missing in about one of ten. The
            // fixed seed makes a failure repeatable.
            Driver.Stage.SetFocus(random.Chance(0.9));
            if (random.Chance(0.02)) Driver.Escape();
            else Driver.Tap(new Vector2(random.Float(-470, 470), random.Float(-800, 0)));
            Driver.AdvanceFrames(4);
        }
        // Without the focus the belt stands still, while two seconds let moving tiles arrive. Only
        // then can the views be compared with the rules.
        Driver.Stage.SetFocus(false);
        Driver.Advance(2);
        // Each tile on the belt or in the bar must have one view, so a lost or leftover view shows
        // up in the count.
        Assert.Equal(
            play.Belt.Columns.Sum(column => column.Count) + play.Bar.Tiles.Count(), Level.Descendants().OfType<KitchenTileItem>().Count());
        AssertBeltIsShownAsItIs();
    }
}
