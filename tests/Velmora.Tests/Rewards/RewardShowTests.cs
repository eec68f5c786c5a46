/*
 * Follows rewards from AddNeedGetReward, which raises the stock at once, through
 * ShowNeedGetRewards, which lays the queue out as icons, to the bars, which count up as the icons
 * land. Most tests therefore compare two numbers: what the Player owns and what a bar says. The
 * map game they start from has 1000 coins, 2 stars and 5 lives, and the expected totals build on
 * these. A show with a panel waits to be collected unless autoGetReward is set, and its callback
 * must come once.
 */
using Velmora.Game.Map;
using static Velmora.Game.Data.TotalItemData;

namespace Velmora.Tests;

/// <summary>From the queue through a panel into the bars.</summary>
public sealed class RewardShowTests() : MapGame(level: 3)
{
    static RewardManager Rewards => RewardManager.Instance;

    /// <summary>
    /// The text on the screen, which lags behind the stock while a show is waiting or flying.
    /// </summary>
    static string Bar(string name) => MapTopPanelManager.Current!.Find<ResourceBar>(name)!.Text;

    [Fact]
    public void QueuedCoinsCanBeSpentAtOnceAndAreCountedAsTheyLand()
    {
        List<int> shares = [];
        // Changes without a receiver are skipped, so the list holds just the shares that fly into
        // a bar, not the raise of the stock on queuing.
        GameManager.Event.Subscribe(CoinNumChangeEventArgs.EventId, (_, args) =>
        {
            if (args is CoinNumChangeEventArgs { CoinFlyReceiver: not null } coin) shares.Add(coin.ChangeNum);
        });
        Rewards.AddNeedGetReward(Coin, 30);
        Rewards.AddNeedGetReward(Coin, 30);
        Rewards.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, null);
        Assert.True(Rewards.RewardPanel!.Find("RewardBackdrop")!.Active); // after a popup the bright map would blink
        Driver.Advance(1);
        Assert.Equal((1060, "1000"), (Player.CoinNum, Bar("CoinBar")));
        // Two entries of 30 coins are shown as one icon of 60.
        Assert.Equal("60", Assert.Single(Rewards.RewardArea.Rewards).Find<RichText>()!.Text);

        Driver.Tap("RewardBackdrop");
        Driver.AdvanceUntil(() => shares.Count == 2);
        // The 60 coins land in five shares of 12. After two of them the bar is on its way to 1024
        // and may still be counting.
        Assert.InRange(int.Parse(Bar("CoinBar")), 1001, 1024);
        Collect();
        Assert.Equal([12, 12, 12, 12, 12], shares);
        Assert.Equal((1060, "1060"), (Player.CoinNum, Bar("CoinBar")));
    }

    [Fact]
    public void ItemsStandByRankAndAppearInTurn()
    {
        Rewards.AddNeedGetReward([Prop_Back, Star, Coin], [1, 2, 50]);
        Rewards.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, null);
        var icons = Rewards.RewardArea.Rewards;
        // Time is taken from the first icon, so however long the panel needs to open doesn't
        // matter; the others follow 0.2 seconds apart.
        Driver.AdvanceUntil(() => icons[0].Active);
        // They were queued the other way round: the rank decides the place from left to right, not
        // the order of queuing.
        Assert.Equal([(Coin, -310f), (Star, 0f), (Prop_Back, 310f)], icons.Select(icon => (icon.RewardType, icon.X)));
        var start = Driver.Stage.Clock.Time;
        foreach (var (icon, seconds) in icons.Zip((double[])[0, 0.2, 0.4]))
        {
            Driver.AdvanceUntil(() => icon.Active);
            Assert.Equal(seconds, Driver.Stage.Clock.Time - start, 0.04);
        }
    }

    /// <summary>
    /// The index counts from 0, and a place may be off by at most 1 unit.
    /// </summary>
    [Theory]
    [InlineData(4, 3, 180, -180)]
    [InlineData(5, 3, -160, -150)]
    [InlineData(7, 2, -310, 0)]
    [InlineData(8, 7, 170, -270)]
    [InlineData(10, 6, 390, 0)]
    [InlineData(11, 7, -390, -260)]
    [InlineData(12, 3, 390, 260)]
    [InlineData(13, 3, 220, 226)]
    public void EveryCountHasItsLayout(int count, int index, float x, float y) =>
        Assert.Equal(0, Vector2.Distance(new(x, y), RewardLayout.PlaceOf(index, count)), 1f);

    [Fact]
    public void HoweverManyIconsThereAreNoneCoversAnotherOrLeavesTheScreen()
    {
        for (var count = 13; count <= 30; count++)
        {
            var size = new Vector2(270, 380) * RewardLayout.ScaleOf(count);
            var places = Enumerable.Range(0, count).Select(index => RewardLayout.PlaceOf(index, count)).ToList();
            // Half an icon's width is added to its distance from the middle, so its edge, not its
            // centre, must stay within 540 on either side.
            Assert.All(places, place => Assert.True(Math.Abs(place.X) + size.X / 2 < 540 && place.Y > -600));
            // Two icons overlap when they are closer than their size on both axes. Each place is
            // compared with itself too, so exactly one match means that no other icon touches it.
            Assert.All(places, place => Assert.Single(places, other => Vector2.LessThanAll(Vector2.Abs(other - place), size)));
        }
    }

    [Fact]
    public void AnAreaMayAskForTheSpareFlights()
    {
        Rewards.AddNeedGetReward([Life, Prop_Back], [1, 2]);
        Rewards.ShowNeedGetRewards(new SparePanel(), autoGetReward: true, null);
        var icons = Rewards.RewardArea.Rewards.ToArray();
        // Pairs the icons with their goals in order: the life first, bound for the life bar, then
        // the prop, which SpareArea sends to the level button.
        foreach (var (icon, target) in icons.Zip([Rewards.LifeFlyReceiver!.LifeFlyTargetPos, Driver.Find("LevelButton").WorldPosition]))
            Driver.AdvanceUntil(() => Vector2.Distance(icon.WorldPosition, target) < 0.01f, 5, icon.Name);
        Driver.AdvanceUntil(() => !Rewards.IsShowing);
        Assert.Equal("6", ((RichText)Driver.Find("LifeCount")).Text);
    }

    [Theory]
    [InlineData(9999, "9999")]
    [InlineData(10_000, "10.0k")]
    [InlineData(12_345, "12.3k")]
    public void ManyCoinsAreWrittenShort(int coins, string text) => Assert.Equal(text, CoinBarManager.Write(coins));

    /// <summary>
    /// The coins fly without a panel and are still under way after 0.6 seconds, when the star's
    /// show begins. Four seconds later the older callback has run, while the newer show still waits
    /// with its single icon for Collect.
    /// </summary>
    [Fact]
    public void AnOlderFlightLeavesANewerShowAloneAndEachCompletesOnce()
    {
        List<string> done = [];
        Rewards.AddNeedGetReward(Coin, 100);
        Rewards.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true, () => done.Add("older"));
        Driver.Advance(0.6f);
        Rewards.AddNeedGetReward(Star, 2);
        Rewards.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, () => done.Add("newer"));
        Driver.Advance(4);
        Assert.Equal(["older"], done);
        Assert.True(Assert.Single(Rewards.RewardArea.Rewards).ActiveInTree);

        Collect();
        Assert.Equal(["older", "newer"], done);
        Assert.Equal(("1100", "4"), (Bar("CoinBar"), Bar("StarBar")));
    }

    /// <summary>
    /// The second show begins inside the callback of the first. If the first tidied up after
    /// calling back, it could take the new panel or its callback with it; so the panel must still
    /// stand after 6 seconds, with the coins not yet in the bar.
    /// </summary>
    [Fact]
    public void AShowStartedFromAnothersCompletionPlaysWhole()
    {
        var isDone = false;
        Rewards.AddNeedGetReward(Star, 1);
        Rewards.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true, () =>
        {
            Rewards.AddNeedGetReward(Coin, 40);
            Rewards.ShowNeedGetRewards(RewardPanelType.ChestRewardPanel, autoGetReward: false, () => isDone = true);
        });
        Driver.Advance(6);
        Assert.Equal((false, "1000", true), (isDone, Bar("CoinBar"), Driver.Shows("Tap to collect")));
        Collect();
        Assert.Equal((true, "1040"), (isDone, Bar("CoinBar")));
    }

    [Fact]
    public void GivenItemsAreShownWhileTheQueueWaitsAndIsNotPaidAgain()
    {
        Rewards.AddNeedGetReward(Coin, 70);
        // Items handed over directly take the place of the queue in this show. The coins stay
        // queued, so the count remains 1, and the stock keeps the 70 it got when they were added.
        Rewards.ShowNeedGetRewards(RewardPanelType.None, new Dictionary<TotalItemData, int> { [Prop_Grab] = 1 }, true, null);
        Assert.Equal(Prop_Grab, Assert.Single(Rewards.RewardArea.Rewards).RewardType);
        Driver.AdvanceUntil(() => !Rewards.IsShowing);
        Assert.Equal((1, 1070), (Rewards.NeedGetRewardCount, Player.CoinNum));
    }

    [Fact]
    public void APanelThatCannotBeMadeGivesWayToThePlainOne()
    {
        RewardPanels.Instance.Add(RewardPanelType.ChestRewardPanel, () => throw new InvalidOperationException());
        Rewards.AddNeedGetReward(Coin, 5);
        Rewards.ShowNeedGetRewards(RewardPanelType.ChestRewardPanel, autoGetReward: false, null);
        // IsType asks for exactly this type; a panel derived from RewardPanel wouldn't do.
        Assert.IsType<RewardPanel>(Rewards.RewardPanel);
        Collect();
        Assert.Single(Driver.Errors);
        // The error was provoked here and has just been counted, so its lines are dropped.
        Driver.Lines.Clear();
    }

    [Theory]
    [InlineData("Coin", "Treasure")]
    [InlineData("Undo", "Cushion")]
    public void AnOpenChestIsOnlyFullOfCoinsIfItBringsSome(string prize, string seen)
    {
        Rewards.AddNeedGetReward([Star, prize == "Coin" ? Coin : Prop_Back], [1, 5]);
        Rewards.ShowNeedGetRewards(RewardPanelType.ChestRewardPanel, autoGetReward: false, null);
        Driver.Advance(2);
        // Exactly one of the two parts may be visible; both cases also hold a star, which must not
        // count as treasure.
        var parts = Rewards.RewardPanel!.Descendants().Where(node => node is { ActiveInTree: true, Name: "Treasure" or "Cushion" });
        Assert.Equal(seen, Assert.Single(parts).Name);
    }

    /// <summary>Whatever a feature's panel does with its items is its own test's matter.</summary>
    [Theory]
    [InlineData(RewardPanelType.DefaultRewardPanel)]
    [InlineData(RewardPanelType.TransparentRewardPanel)]
    [InlineData(RewardPanelType.ChestRewardPanel)]
    [InlineData(RewardPanelType.GiftRewardPanel)]
    [InlineData(RewardPanelType.RoyalChestRewardPanel)]
    [InlineData(RewardPanelType.NewPlayerPackageRewardPanel)]
    [InlineData(RewardPanelType.DecorationChestRewardPanel)]
    [InlineData(RewardPanelType.ClimbBeanstalkChestRewardPanel)]
    [InlineData(RewardPanelType.ClimbBeanstalkLevelChestRewardPanel)]
    [InlineData(RewardPanelType.HarvestKitchenChestRewardPanel)]
    [InlineData(RewardPanelType.HarvestKitchenNewDishRewardPanel)]
    [InlineData(RewardPanelType.JackpotRewardPanel)]
    [InlineData(RewardPanelType.PersonRankRewardPanel)]
    [InlineData(RewardPanelType.PinataRewardPanel)]
    public void TapsAndEscapeAtEveryMomentLoseNothingAndPayNothingTwice(RewardPanelType type)
    {
        var completions = 0;
        Rewards.AddNeedGetReward([Coin, Star, Life, Gasoline, KitchenKey], [3, 7, 2, 3, 1]);
        Rewards.ShowNeedGetRewards(type, autoGetReward: false, () => completions++);
        // Escape and a tap where the level button lies take turns until the show is over, or for
        // 900 rounds at most.
        for (var frame = 0; frame < 900 && Rewards.IsShowing; frame++)
        {
            if (frame % 2 == 0) Driver.Escape();
            else Driver.Tap(Driver.Find("LevelButton").CanvasPosition);
        }
        Driver.Advance(1);
        // One completion, and each item paid once: 1000 + 3 coins, 2 + 7 stars, 5 + 2 lives. The
        // bars must then say the same.
        Assert.Equal((1, 1003, 9, 7), (completions, Player.CoinNum, Player.StarNum, Player.LifeNum));
        Assert.Equal(("1003", "9", "7"), (Bar("CoinBar"), Bar("StarBar"), ((RichText)Driver.Find("LifeCount")).Text));
        // The input was meant for the show alone: no tap may have reached the level button, and no
        // Escape the question whether to quit.
        Assert.True(LevelGame.IsOnMap && !IsOpen<TopSureQuitPanel>());
        Assert.DoesNotContain(Rewards.Layer.Descendants(), node => node is FlyReward or RewardPanel);
    }

    [Fact]
    public void TheKitchensKeyWaitsForTheCoinsAndLandsInItsChest()
    {
        var hud = MapTopPanelManager.Current!;
        // The test adds the panel to the screen itself and passes the same one to both shows, so
        // it has to be hidden afterwards and fit for use again.
        var panel = hud.Add(new HarvestKitchenNewDishRewardPanel());
        double? collected = null, landed = null;
        (panel.Area.KeySpot, panel.Area.KeyLanded) = (hud.GetChangeBGBtnTrans, () => landed = Driver.Stage.Clock.Time);
        for (var dish = 0; dish < 2; dish++) // the panel serves again
        {
            Rewards.AddNeedGetReward([KitchenKey, Coin], [1, 20]);
            Rewards.ShowNeedGetRewards(panel, autoGetReward: false, null, () => collected = Driver.Stage.Clock.Time);
            Collect();
            // The key lands about 3.12 seconds after the coins are collected. A callback that
            // stayed away in the second round would leave a time from the first, and the
            // difference would be far off.
            Assert.Equal(0.4 + 2.1 + 0.62, landed!.Value - collected!.Value, 0.15);
            Assert.False(panel.Active);
        }
    }

    [Fact]
    public void APanelThatBelongsToNoScreenIsShownAllTheSame()
    {
        Rewards.AddNeedGetReward(Coin, 5);
        Rewards.ShowNeedGetRewards(new GiftRewardPanel(), autoGetReward: false, null);
        Driver.Advance(3);
        Assert.True(Driver.Shows("Tap to collect"));
    }

    /// <summary>
    /// With its bar hidden, a star has no receiver at all, and neither have coins, while a pickaxe
    /// falls back to the map's panel itself.
    /// </summary>
    [Fact]
    public void AnItemGoesToItsOwnPlaceOrTheCommonOneButAStarOnlyToItsBar()
    {
        var hud = MapTopPanelManager.Current!;
        Assert.Same(hud, Rewards.GetReceiverByItemType(Pickaxe));
        hud.Find<StarBarManager>()!.Active = hud.Find<CoinBarManager>()!.Active = false;
        Assert.Null(Rewards.GetReceiverByItemType(Star));
        Assert.Null(Rewards.CoinFlyReceiver);
    }

    [Fact]
    public void ALevelEndsTheShowAndTakesWhatWasPendingIntoTheStock()
    {
        Rewards.AddNeedGetReward(Coin, 10);
        Rewards.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, null);
        // Queued while the first show is open, so it belongs to no show when the level begins.
        // Both amounts must be in the stock, with nothing left to show later.
        Rewards.AddNeedGetReward(Coin, 50);
        game.Enter();
        Assert.Equal((1060, false, 0), (Player.GetCurItemNum(Coin), Rewards.IsShowing, Rewards.NeedGetRewardCount));
    }

    [Fact]
    public void InALevelTheCoinBarShowsOnlyWhileCoinsFlyIn()
    {
        game.Enter();
        var bar = game.Panel.Find<CoinBarManager>()!;
        Assert.Equal(0, bar.Alpha);
        Rewards.AddNeedGetReward(Coin, 10);
        Rewards.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true, null);
        Driver.AdvanceUntil(() => !Rewards.IsShowing);
        // The bar is still fully visible as the show ends, so the new sum can be read; a second
        // later it is gone.
        Assert.Equal((1, "1010"), (bar.Alpha, bar.Text));
        Driver.Advance(1);
        Assert.Equal(0, bar.Alpha);
    }

    /// <summary>
    /// Makes its area in the constructor, so that it is already there when the manager asks for it.
    /// </summary>
    sealed class SparePanel : TransparentRewardPanel
    {
        public SparePanel() => CustomRewardArea = Add(new SpareArea());

        public override RewardArea CustomRewardArea { get; }
    }

    /// <summary>
    /// Gives the life its own kind of flight and anything else the team's.
    /// </summary>
    sealed class SpareArea : RewardArea
    {
        protected override FlyReward MakeFlyReward(TotalItemData item) =>
            item == Life ? new IncreaseLifeLimitFlyReward() : new RoyalPassTeamFlyReward();
    }
}

/// <summary>
/// Runs two games one after the other on the same data folder, which is why it starts them itself
/// instead of building on MapGame. The first queues coins and ends without showing them; the second
/// must find them in the stock and the bar, with no show and no queue left over.
/// </summary>
public sealed class UnshownRewardTests
{
    [Fact]
    public void AGameThatEndsBeforeTheShowStartsWithTheCoinsInItsBar()
    {
        var options = new StageOptions { Seed = 1, Data = Directory.CreateTempSubdirectory("velmora-rewards-").FullName };
        // The first game is disposed before the second begins, as both are reached through the
        // same static instances.
        using (var first = new LevelGame(options))
        {
            first.ReachMap();
            RewardManager.Instance.AddNeedGetReward(Coin, 60);
            first.Driver.AdvanceFrames(2);
        }
        using (var second = new LevelGame(options))
        {
            second.ReachMap();
            Assert.Equal("1060", MapTopPanelManager.Current!.Find<CoinBarManager>()!.Text);
            Assert.Equal((false, 0), (RewardManager.Instance.IsShowing, RewardManager.Instance.NeedGetRewardCount));
        }
        Directory.Delete(options.Data, recursive: true);
    }
}
