/*
 * Drives both kitchens, the diner and the harvest, through the game's forms: buttons pressed by
 * name, taps, the back key, adverts, purchases and a clock that can skip days. A test sets the
 * scene with Begin or Choose and by writing to Model, Player or Manager, comes to the map with
 * Arrive or to the hub with EnterHub, and often goes on into a level. It then checks the forms on
 * show, Level.Play, and the player's coins, tickets and praise. Tickets passed to Begin are added
 * to the 5 a kitchen starts with, and a level costs 5, so the argument decides how many levels can
 * be paid for.
 */
using Velmora.Game.Ads;
using Velmora.Game.Dig;
using Velmora.Game.Duel;
using Velmora.Game.Kitchen;
using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;
using static Velmora.Game.Kitchen.KitchenPage;

namespace Velmora.Tests;

/// <summary>Both kitchens through their screens.</summary>
public sealed class KitchenRunTests : KitchenGame
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APlayerIsWelcomedGuidedAndPaidForAFirstService(bool isHarvest)
    {
        Choose(isHarvest);
        // Tickets from before don't carry over: after the arrival there are 5, not 22. Those pay
        // for the one guided level, which leaves 0.
        Player.AddItemNum(Manager.Kind.Ticket, 17);
        Arrive();
        Assert.Equal(5, Manager.Tickets);
        Press(Welcome, "Rules");
        Driver.Advance(2);
        Driver.Escape();
        Press(Welcome, "Start");
        // Only the diner's hub has a page to confirm before the guide opens.
        if (!isHarvest)
        {
            Driver.AdvanceUntil(() => Form(Main)!.Find("OK")!.Active);
            Press(Main, "OK");
        }
        Driver.AdvanceUntil(IsOpen<CommonGuideMenu>);
        Driver.Advance(1);
        Press(Main, "Cook");
        Driver.Advance(3);
        // The back key must not ask about leaving during the guide: the holds below are Guide
        // alone, without Question.
        Driver.Escape();
        Assert.Equal((0, KitchenHold.Guide), (Manager.Tickets, Level.Play.Holds));

        Cook();
        Await(GameWin);
        Driver.Advance(3);
        Assert.Null(GameManager.Sound.CurrentBgMusicName);
        Assert.True(Driver.Shows("x 6"));
        Press(GameWin, "OK");
        Assert.Equal(1, SitThroughPayout());
        // The map's queue is still waiting behind the open hub; it can run out only after the back
        // key has closed it.
        Assert.NotEqual(0, GameManager.Process.Count);
        Driver.Escape();
        Driver.AdvanceUntil(() => IsMapFree);
        Assert.Equal(1, LevelGame.Reports("Kitchen_Match_Challenge_Start"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALostLevelIsContinuedGivenUpAndTriedAgain(bool isHarvest)
    {
        // Ten tickets in all, enough for the first try and the retry, so none are left at the end.
        Begin(isHarvest, tickets: 5);
        // Brings the coins to exactly 1000, whatever the player began with, so that a continue at
        // 900 leaves 100.
        Player.AddItemNum(TotalItemData.Coin, 1000 - Player.CoinNum);
        Driver.FillAdverts();
        EnterHub();
        Press(Main, "Cook");
        Driver.Advance(2);

        // the back key asks, and doesn't answer its own question; nor does the window's focus
        Driver.Escape();
        Await(GameContinue);
        Driver.Escape();
        Driver.Stage.SetFocus(false);
        Driver.Advance(0.2f);
        Driver.Stage.SetFocus(true);
        Driver.Advance(0.2f);
        Assert.True(Level.Play.Holds.HasFlag(KitchenHold.Question));
        Press(GameContinue, "Continue");

        Driver.AdvanceUntil(() => Level.Play.IsLost, 60);
        // A lost level is already stopped, so the back key adds no hold to it.
        Driver.Escape();
        Assert.Equal(KitchenHold.None, Level.Play.Holds);
        Press(GameContinue, "BuyContinue");
        Assert.Equal((100, 1800, 4), (Player.CoinNum, Manager.ContinuePrice, Level.Play.Belt.Rows));
        Assert.Equal(Manager.Kind.Music, GameManager.Sound.CurrentBgMusicName);
        AssertBeltIsShownAsItIs();

        Press(GameContinue, nameof(KitchenGameContinueMenu));
        Driver.WatchAdvert();
        Driver.AdvanceUntil(() => Level.Play.IsRunning);
        // Kept so that the retry can be told from this level, which stays in place until a new one
        // is made.
        var lost = Level.Play;
        Press(GameContinue, "Quit");
        Driver.Advance(3);
        Assert.Null(GameManager.Sound.CurrentBgMusicName);
        Press(GameLose, "Cook");
        Driver.AdvanceUntil(() => Level.Play != lost && Form(GameLose) == null, 60);
        // The level was lost more than once, but giving it up counts as one failure. The new
        // level's price is back at 900 after having doubled to 1800.
        Assert.Equal((0, 1, 900), (Manager.Tickets, Model.FailedNum, Manager.ContinuePrice));
    }

    [Theory]
    [InlineData(true, "Kitchen.TrayFull")]
    [InlineData(false, "Kitchen.BeltFull")]
    public void ALostLevelSaysWhatIsFull(bool fillsTray, string reason)
    {
        Begin(isHarvest: false, tickets: 5);
        EnterHub();
        StartLevel();
        var play = Level.Play;
        while (fillsTray && !play.IsLost)
            Assert.Contains(play.Belt.Columns.SelectMany(column => column).Where(IsNoThird).ToList(), play.Tap);
        // With a full tray the level is lost already and this returns at once; otherwise the
        // untouched belt needs time to reach its end.
        Driver.AdvanceUntil(() => play.IsLost, 60);
        Await(GameContinue);
        Assert.True(Says(GameContinue, reason));

        // Leaves out a tile whose kind is held twice, because a third would clear a set and the
        // tray would never fill.
        bool IsNoThird(FoodTile tile) => play.Bar.Tiles.Count(held => held.Kind == tile.Kind) < 2;
    }

    [Fact]
    public void TheQuestionBeforeLeavingCountsWhoGoesHomeMeanwhile()
    {
        Begin(isHarvest: true);
        EnterHub();
        Press(Main, "Cook");
        // Stops when a guest has been served but still stands at the counter, before the praise is
        // counted.
        CookUntil(() => Level.Play.Counter.Customers.Any(guest => guest.IsServed));
        Driver.Escape();
        Await(GameContinue);
        Assert.Equal(0, Level.Play.Counter.Praise);
        // The question holds the level, yet a guest who has been served still leaves, and the open
        // form must follow the count from 0 to 1.
        Driver.AdvanceUntil(() => Level.Play.Counter.Praise == 1, 5);
        Assert.Contains(Form(GameContinue)!.Descendants().OfType<IShowsText>(), text => text.ShownText == "1/6");
        Assert.True(Says(GameContinue, "Kitchen.RuleServe"));
    }

    [Fact]
    public void AnAdvertPaysForAHarvestLevelButNotForTwoInARow()
    {
        Begin(isHarvest: true, tickets: 5);
        (Model.TaskId, HarvestKitchenManager.Instance.Model.ChestId) = (13, 4); // one game isn't enough for its dish
        Driver.FillAdverts();
        EnterHub();
        Press(Main, "Cook");
        Cook();
        Press(GameWin, "KitchenGameNextLevel");
        Driver.WatchAdvert();
        // Another advert is ready, so the missing retry button can't be put down to having none to
        // show.
        Driver.FillAdverts();
        Driver.AdvanceUntil(() => Level.Play.IsRunning);
        Driver.Escape();
        Press(GameContinue, "Quit");
        Assert.False(Form(GameLose)!.Find("KitchenGameRetryLevel")!.Active);
        Assert.Equal((8, 1), (Model.PraiseNum, LevelGame.Reports("Kitchen_Match_Challenge_Next_Level")));
    }

    [Fact]
    public void ACustomersTimeOutLeadsToTheOfferToContinue()
    {
        Begin(isHarvest: false, tickets: 5);
        Player.AddItemNum(TotalItemData.Coin, 1000);
        EnterHub();
        Press(Main, "Cook");
        Driver.AdvanceUntil(() => Level.Play.IsRunning);
        // Called directly, so the test needn't play until a customer has really waited too long.
        Level.Play.WaitTimeOut();
        Press(GameContinue, "BuyContinue");
        Driver.AdvanceUntil(() => Level.Play.IsRunning);
    }

    /// <summary>Each holds the level at its moment, and the next touch does no more than close it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EitherDangerBringsItsTipAtOnceAndTheBeltGoesOnWithTheNextTouch(bool isTray)
    {
        Begin(isHarvest: false);
        Model.IsShowChooseBarGuide = Model.IsShowTopGuide = true;
        EnterHub();
        StartLevel();
        var play = Level.Play;
        if (isTray)
        {
            var tiles = play.Belt.Columns.SelectMany(column => column).ToList();
            // The filter runs before each tap and so sees the bar as the last tap left it. It
            // takes no third of a kind and stops once the bar is nearly full.
            foreach (var tile in tiles.Where(tile => play.Bar is { IsNearlyFull: false } bar && bar.HeldOf(tile.Kind) < 2)) play.Tap(tile);
        }
        else
        {
            Driver.AdvanceUntil(() => play.IsWarning, 60);
        }
        Assert.Equal(KitchenHold.Guide, play.Holds);

        var (top, held) = (play.Belt.Top, play.Bar.Held);
        var tileBelow = Level.Table.Belt.ViewOf(play.Belt.Columns[3][^1])!.CanvasPosition;
        // This tap comes at the moment the tip appears and must not close it; the one a second
        // later does. Both aim at a tile, so an unchanged number held shows that neither reached
        // the belt.
        Driver.Tap(tileBelow);
        Driver.Advance(1);
        Assert.Equal((KitchenHold.Guide, top), (play.Holds, play.Belt.Top));
        Driver.Tap(tileBelow);
        Driver.Advance(0.2f);
        Assert.True(play.IsRunning && play.Belt.Top > top && play.Bar.Held == held);
        // Only the tip that was shown is used up; the other stays due.
        Assert.Equal((isTray, !isTray), (Model.IsShowTopGuide, Model.IsShowChooseBarGuide));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(17)] // between two windows
    public void AtLevelTwelveTheHarvestIsShownOnceAndLocked(int daysLater)
    {
        Choose(isHarvest: true);
        SkipDays(daysLater);
        Player.NowLevel = 12;
        Arrive();
        Press(Welcome, "Locked");
        Driver.Escape();
        // The second arrival must go straight to a free map, without the welcome page.
        Arrive();
        Assert.True(IsMapFree);
    }

    [Fact]
    public void WhoNeverGotInIsToldThatTheDinerHasClosed()
    {
        Begin(isHarvest: false);
        Player.NowLevel = 20;
        SkipDays(17);
        Arrive();
        Await(End);
    }

    /// <summary>
    /// The third dish is still ahead at stage 1 and behind at stage 4. The chest number follows by
    /// whole division: 1 / 4 is 0 and 4 / 4 is 1.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void ADishWithThreePrizesListsThemBeforeAndAfterItIsLearnt(int stage)
    {
        Begin(isHarvest: true);
        (Model.TaskId, HarvestKitchenManager.Instance.Model.ChestId) = (stage, stage / 4);
        EnterHub();
        Press(Main, "Recipes");
        var list = GameManager.UI.GetUIForm<HarvestKitchenRewardListMenu>()!;
        Tap(list.Find("Dish3")!);
        Assert.Equal(3, list.Find<ItemPromptBox>()!.Descendants().Count(node => node is PromptItemSlot { ActiveInTree: true }));
        // The box closes by itself within this time, without another tap.
        Driver.Advance(2);
        Assert.False(list.Find<ItemPromptBox>()!.Active);
    }

    [Fact]
    public void BehindAPrizeStandsThePriceThatWillHold()
    {
        Begin(isHarvest: false);
        Manager.ActivityLevelWin(Manager.Tasks[0].TargetPraise);
        EnterHub();
        // The hub opens with the price of the stage just finished and must have changed to the
        // next one by the time the prize covers it.
        Assert.True(Driver.Shows($"-{Manager.Tasks[0].ChallengeToolNumber}"));
        Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing);
        Assert.True(Driver.Shows($"-{Manager.Tasks[1].ChallengeToolNumber}"));
    }

    [Fact]
    public void MissingCoinsAreBoughtInTheShopAndContinueAtOnce()
    {
        Begin(isHarvest: false);
        // Leaves 899 coins, one short of the first continue, so the button leads to the shop.
        Player.UseItem(TotalItemData.Coin, Player.CoinNum - 899);
        EnterHub();
        Press(Main, "Cook");
        Press(GameContinue, "BuyContinue");
        Driver.Advance(1);
        ShopGame.Buy(
            Driver, GameManager.UI.GetUIForm<ShopMenuManager>()!.Descendants().OfType<CommonBuyButton>().First(buy => buy.ActiveInTree));
        // Nobody presses continue again: the purchase alone must close the popups, pay and set the
        // belt going. The doubled price below shows that the continue was charged.
        Driver.AdvanceUntil(() => Level.Play.IsRunning && !GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI)), 5);
        Assert.Equal(1800, Manager.ContinuePrice);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WithoutTicketsTheHubSellsAPack(bool isHarvest)
    {
        // Leaves 4 tickets, one too few for a level. The pack adds 40, hence the 44 below.
        Begin(isHarvest, tickets: -1);
        EnterHub();
        Press(Main, "Cook");
        Await(GetMore);
        ShopGame.Buy(Driver, Form(GetMore)!.Find("Buy")!);
        Assert.Equal("44", Form(Main)!.Find<TicketBar>()!.Text);
        Press(Main, "Close");
        var entrance = isHarvest ? Entrance<HarvestKitchenEntrance>() : (KitchenEntranceBase)Entrance<KitchenEntrance>();
        Driver.AdvanceUntil(() => entrance.ActiveInTree);
        Assert.Contains(entrance.Descendants().OfType<Badge>(), sign => sign.ActiveInTree && sign.Text == $"{Manager.ChallengeCount}");
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 20)]
    public void PraiseForEveryStageLeadsToTheEndPage(bool isHarvest, int panels)
    {
        Begin(isHarvest);
        var coins = Player.CoinNum;
        // The praise for all stages comes in one win, so the hub has to pay out one stage after
        // another in a single visit.
        Manager.ActivityLevelWin(Manager.Tasks.Sum(task => task.TargetPraise));
        EnterHub();
        Assert.Equal(panels, SitThroughPayout());
        Assert.Equal(isHarvest ? 2940 : 960, Player.CoinNum - coins);
        if (isHarvest)
        {
            Driver.Advance(3);
            Assert.True(IsOpen<HarvestKitchenCompleteMenu>());
            Driver.Escape();
        }
        Press(Main, "Finish");
        Press(End, "OK");
        Arrive();
        Assert.True(IsMapFree && !Manager.CheckActivityHasStarted() && !Manager.CheckCanShowEntrance());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void DuesArePaidOnceAlsoOffline(bool isHarvest)
    {
        Begin(isHarvest);
        Model.PraiseNum = 16;
        var coins = Player.CoinNum;
        ((LocalNetwork)Outside.Network).IsReachable = false;
        SkipDays(17);
        // Coins are compared with the amount before the first arrival, so 200 after both rounds
        // means that the second paid nothing.
        for (var arrival = 0; arrival < 2; arrival++)
        {
            Arrive();
            Assert.Equal(arrival == 0, Form(End) != null);
            Driver.Escape();
            Collect();
            Driver.AdvanceUntil(() => IsMapFree);
            Assert.Equal(200, Player.CoinNum - coins);
        }
    }

    [Fact]
    public void AHarvestHubWhoseTimeRunsOutPaysItsDues()
    {
        Begin(isHarvest: true);
        EnterHub();
        Model.PraiseNum = 7;
        var coins = Player.CoinNum;
        // The time runs out while the hub is open, so the end page has to come without a new
        // arrival.
        SkipDays(17);
        Press(End, "OK");
        Assert.True(RewardManager.Instance.IsShowing);
        Assert.Equal((100, false), (Player.CoinNum - coins, Manager.CheckActivityHasStarted()));
    }

    /// <summary>
    /// A first try at hardness 1 earns 6 tickets, but only 2 after a loss. Hardness 2 raises a
    /// first try to 9.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 6)]
    [InlineData(1, 1, 2)]
    [InlineData(0, 2, 9)]
    [InlineData(2, 7, 1)]
    public void OrdinaryWinsEarnTickets(int losses, int hardness, int tickets)
    {
        Begin(isHarvest: false);
        GameManager.Activity.OnLevelWin(losses, hardness);
        Assert.Equal(5 + tickets, Manager.Tickets);
        Assert.Contains(LevelGuests.Ask(guest => guest.TokenOf(hardness)), token => token.Kind == TokenKind.KitchenChefHat);

        // Runs the map step that flies the earned tokens to the entrance, which must have none
        // left to show afterwards.
        RunStep(ProcessType.EntranceFlyObjects, RewardSteps.FlyTokens);
        Driver.AdvanceUntil(() => IsMapFree);
        Assert.False(Entrance<KitchenEntrance>().HasTokens);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void FromTheHubAnOrdinaryLevelEarnsTheMissingTickets(bool isHarvest)
    {
        Begin(isHarvest, tickets: -1);
        Player.IsFirstShowEveryDay_Kitchen = true;
        Arrive();
        Press(Main, "Cook");
        Press(GetMore, "PlayLevel");
        Assert.NotNull(GameManager.UI.GetUIForm<LevelPlayMenu>()!.Find<LevelTag>());
        Assert.Contains(
            LevelGuests.All.SelectMany(guest => guest.MakeLosePages()), page => page is TicketLosePanel { IsShowFailPanel: true });
        // Read before the win, which may move the player on to a level of another hardness.
        var level = Player.NowLevel;
        game.Enter();
        Assert.Null(Form(Main));
        game.Win();
        Assert.Equal(4 + KitchenManagerBase.GetPropNum(DTLevelUtil.GetLevelHard(level), isFirstTry: true), Manager.Tickets);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EveryFoodHasItsPictures(bool isHarvest)
    {
        Begin(isHarvest);
        foreach (var task in Manager.Tasks)
        {
            // MakeLevel goes by the current task, so setting it here builds a level for each stage
            // in turn.
            Model.TaskId = task.ID;
            var data = Manager.MakeLevel().Data;
            Assert.All(data.CurrentTileTypeList.Append(data.CoinKind), food => Assert.True(Pictures.Has(Manager.Kind.Tile(food))));
            Assert.DoesNotContain(".", GameManager.Localization.GetString(HarvestKitchenMainMenu.DishTerm(task.ID)));
        }
    }

    /// <summary>Whoever comes back from its level has chosen to be there.</summary>
    [Fact]
    public void AfterALevelAHubThatOpenedByItselfTakesTheFirstTap()
    {
        Begin(isHarvest: true, tickets: 20);
        Arrive();
        StartLevel();
        Driver.Escape();
        Driver.Advance(1);
        Press(GameContinue, "Quit");
        Await(GameLose);
        Driver.Advance(1);
        Driver.Escape();
        Await(Main);
        Driver.Advance(1);
        // Tapped directly, with one wait: the hub must take this first tap and not use it up on
        // something else.
        Tap(Form(Main)!.Find("Cook")!, wait: 1);
        Assert.NotNull(Form(KitchenPage.Game));
    }

    [Fact]
    public void TheHubRemindsOnceOfAnEvenNumberOfLevelsAndOnceADay()
    {
        // Ten tickets are two levels' worth, so the first arrival opens the hub and the next one
        // doesn't. Another ten make four levels and bring it back, and so does the next day.
        Begin(isHarvest: false, tickets: 5);
        Arrive();
        Press(Main, "Close");
        Arrive();
        Assert.True(IsMapFree);
        Player.AddItemNum(Manager.Kind.Ticket, 2 * Manager.Cost);
        Arrive();
        Press(Main, "Close");
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        Driver.Advance(1);
        Arrive();
        Press(Main, "Close");
        Arrive();
        Assert.True(IsMapFree);
    }

    /// <summary>Only its clock goes. A tap still pays what is due; then the harvest ends at once, and the diner at the next arrival.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AKitchenWhoseTimeRunsOutOnTheMapKeepsItsButtonAndSaysGoodbyeOnce(bool isHarvest)
    {
        Begin(isHarvest, tickets: 5);
        Model.PraiseNum = Manager.Tasks[0].TargetPraise;
        var coins = Player.CoinNum;
        // Skips exactly to the end of the period, with one stage's prize still unclaimed.
        Driver.Stage.Clock.Skip(Manager.EndTime - Dates.Now);
        Driver.Advance(2);
        var entrance = isHarvest ? Entrance<HarvestKitchenEntrance>() : (KitchenEntranceBase)Entrance<KitchenEntrance>();
        Assert.Equal((true, true, false), (IsMapFree, entrance.Active, entrance.Find<ClockBar>()!.Active));

        EnterHub();
        Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing, 5);
        Collect();
        Driver.AdvanceUntil(() => Form(Main) == null, 5);
        if (!isHarvest)
        {
            // The diner is gone from the map by now, but its end page waits for the next arrival;
            // the harvest shows its own straight after the hub.
            Assert.True(IsMapFree && !entrance.Active);
            Arrive();
        }
        Press(End, "OK");
        Driver.AdvanceUntil(() => IsMapFree);
        Assert.True(Player.CoinNum > coins);
        Arrive();
        Assert.Null(Form(End));
    }

    [Fact]
    public void APeriodThatWasPlayedLeavesTheSlotToOthers()
    {
        Begin(isHarvest: false);
        Manager.EndActivity();
        // Clears the current period, so that only the record of having played it can keep the
        // start process from taking it again.
        GameManager.Activity.SetCurPeriodID(0);
        Manager.ActivityStartProcess();
        Assert.Equal(0, GameManager.Activity.GetCurActivityID());
    }

    /// <summary>
    /// Compares the term and not the translated text, so the language doesn't matter, and skips
    /// texts that are hidden.
    /// </summary>
    bool Says(KitchenPage page, string term) =>
        Form(page)!.Descendants().OfType<RichTextLocalize>().Any(text => text.ActiveInTree && text.Term == term);
}
