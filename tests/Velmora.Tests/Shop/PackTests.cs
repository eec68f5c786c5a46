/*
 * Checks the packs that are sold for a season, a weekend or a run of purchases: when each is on
 * sale, what it contains and which one follows it. The tests start a ShopGame at a chosen date,
 * open a pack's menu and buy through the helpers at the end of the class. Several packs leave free
 * gifts that are still to be claimed, and this state is stored with the player, so some tests skip
 * the clock past midnight or kill the game to see that the gifts are paid once.
 */
using Velmora.Game.Shop;
using static Velmora.Game.Data.ProductNameType;
using static Velmora.Tests.ShopGame;

namespace Velmora.Tests;

public class PackTests
{
    /// <summary>
    /// The very second of midnight belongs to neither season: one second before it the old pack is
    /// on sale, one second after it the new one. The last row shows a pack of 2040 still on sale in
    /// the following January.
    /// </summary>
    [Theory]
    [InlineData("2025-08-06 23:59:59", "SummerTwoColumnPackMenu")]
    [InlineData("2025-08-07 00:00:00", null)]
    [InlineData("2025-08-07 00:00:01", "FireworksPackMenu")]
    [InlineData("2026-12-26 12:00:00", "XmasPackMenu2026")]
    [InlineData("2027-03-10 00:00:00", "StPatrickPackMenu2027")]
    [InlineData("2041-01-10 00:00:00", "AnimalPackMenu2040")]
    public void ASeasonIsOnSaleInsideItsDays(DateTime time, string? form)
    {
        using var driver = new StageDriver();
        Assert.Equal(form, GameManager.DataTable.CreateDataTable<DTSeasonPackSchedule>().ReadNow().OnSale(time)?.FormName);
    }

    [Fact]
    public void WhileAStepOfTheMapWaitsATapOnAPackDoesNothingNorLater()
    {
        using var game = new ShopGame(new(2026, 12, 29), level: 30);
        game.ComeToRest();
        // The action does nothing, so the step stays open until UnregisterAll. The tap made
        // meanwhile must be dropped and not kept for later; only a new tap opens the pack.
        GameManager.Process.Register(ProcessType.ShowGuide, 1, () => { });
        game.Driver.Tap(game.Driver.Stage.Root.Find<SeasonPackEntrance>()!.EntranceBtn);
        game.Driver.Advance(1);
        GameManager.Process.UnregisterAll();
        game.Driver.Advance(1);
        Assert.False(IsOpen(Seasons.OnSale!.FormName));
        game.Driver.Tap(game.Driver.Stage.Root.Find<SeasonPackEntrance>()!.EntranceBtn);
        game.Driver.Advance(1);
        Assert.True(IsOpen(Seasons.OnSale!.FormName));
    }

    [Fact]
    public void EverySeasonOfAYearOpensFromTheMapAndPaysWhatItShows()
    {
        using var game = new ShopGame(new(2026, 12, 29), level: 30);
        var seasons = Seasons.Table.Seasons.FindAll(season => season.StartTimeDT.Year == 2027);
        // The sorted packs of the year must equal the sorted values of the enum, so each kind has
        // exactly one season, with none missing and none twice.
        Assert.Equal(Enum.GetValues<SeasonalPack>(), seasons.Select(season => season.Pack).Order());
        Assert.All(Seasons.Table.Seasons, season => Assert.True(FormCatalog.Instance.Has(season.FormName)));
        var entrance = game.Driver.Stage.Root.Find<SeasonPackEntrance>()!;
        Game.Merge.MergeManager.PlayerData.EndPeriod(); // or its end would be announced on the way
        game.Driver.Lines.Clear();
        foreach (var season in seasons)
        {
            // Goes to one hour after the season's start, well clear of the moment at which no pack
            // is on sale.
            game.Driver.Stage.Clock.Skip(season.StartTimeDT.AddHours(1) - game.Driver.Stage.Clock.Now);
            game.ComeToRest(); // other features greet the new day
            entrance.OnInit(null); // as when the map comes up
            game.Driver.Advance(0.2f);
            game.Driver.Tap(entrance.EntranceBtn);
            game.Driver.Advance(1);
            var menu = GameManager.UI.GetUIForm(season.FormName)!;
            var (card, coins) = (menu.Find<PackageCard>()!, Player.CoinNum);
            // The amount is read off the card before the purchase, then compared with the coins
            // that really came in, written with the same grouping of digits.
            var shown = card.Find<DisplayCoinArea>()!.Find<RichText>()!.Text;
            game.Buy(card.BuyButton);
            Assert.Equal(shown, EngineExtension.GroupDigits(Player.CoinNum - coins));
            // Gifts that come with a pack are paid out here, after the comparison, so that they
            // don't mix with the coins of this purchase or the next.
            Seasons.GiveOverdueGifts();
            GameManager.UI.HideUIForm(menu);
            game.Driver.Advance(0.2f);
        }
        Assert.Empty(game.Driver.Errors);
    }

    [Fact]
    public void ChristmasSellsCardsInACardSeasonAndThePicnicClimbsItsLadder()
    {
        using var game = new ShopGame(new(2026, 12, 26, 12, 0, 0), level: 49);
        Assert.Equal([Christmas_Package_Small, Christmas_Package_Big], ChristmasSells());
        // This flag marks the card season as begun, and from then on the same menu sells the two
        // packages with cards.
        CardModel.Instance.Data.IsShowedStartPanel = true;
        Assert.Equal([Christmas_Card_Package_Small, Christmas_Card_Package_Big], ChristmasSells());

        // The query is lazy: nothing is bought until ToList runs it in the next line. Running it a
        // second time would buy four more packs.
        var sold = Enumerable.Range(0, 4).Select(_ => BuyFirst(game, game.Show<WeekendPicnicPackMenu>()));
        Assert.Equal([Weekend_Package_Small, Weekend_Package_Middle, Weekend_Package_Big, Weekend_Package_Big], sold.ToList());
        Assert.Equal(135, game.Driver.Stage.Settings.GetInt("WeekendPicnicPeriod"));
        Assert.All(WeekendPicnic.Ladder, step =>
        {
            // Worth of a step in coins: its own coins plus a third of the price of every extra.
            var coins = Package.CoinsOf(step.Product) + Package.ExtrasOf(step.Product)
                .Sum(item => item.num * PropPack.Of(item.type).Price / 3.0);
            var price = GameManager.DataTable.Get<DTProductID>().ProductIDDatas.Find(row => row.ProductName == $"{step.Product}")!.Price;
            // The worth is turned into a price ending in .99, and the discount is cut to whole
            // percent. Were a step worth 10000 coins, that gives 9.9, rounded down to 9, less
            // 0.01: 8.99. At a price of 4.49 it would be 50 percent off.
            Assert.Equal((int)(100 * (1 - price / (Math.Floor(coins * 0.00099) - 0.01))), step.PercentOff);
        });

        List<ProductNameType> ChristmasSells()
        {
            var buttons = game.Show<ChristmasPackMenu>("XmasPackMenu2026").Descendants().OfType<CommonBuyButton>();
            game.Driver.Escape();
            return [.. buttons.Select(button => button.Order.Product)];
        }
    }

    [Fact]
    public void TheFreeTwinFollowsItsPurchaseAndThenTheLargerOneIsOffered()
    {
        using var game = new ShopGame(new(2026, 11, 3), level: 30);
        var (menu, coins) = (game.Show<CinemaPackMenu>("CinemaPackMenu2026"), Player.CoinNum);
        game.Buy(game.Driver.Find("Free")); // locked, it buys
        // Menu and product are stored together as one text, so the claim that is still open can be
        // found again after a restart. The text is empty once the twin has been taken.
        Assert.Equal("CinemaPackMenu2026,Film_One_Plus_One_Small", Player.OnePlusOnePackType);
        Claim(game, "Free");
        // The 4000 coins are those of the purchase and its twin together.
        Assert.Equal(
            (coins + 4000, "", Film_One_Plus_One_Big), (Player.CoinNum, Player.OnePlusOnePackType, FirstButton(menu).Order.Product));
    }

    [Fact]
    public void TwoGiftsAreTakenInAnyOrderAndOnceEach()
    {
        using var game = new ShopGame(new(2026, 10, 11), level: 30);
        var (menu, coins) = (game.Show<TravelingPackMenu>("TravelingPackMenu2026"), Player.CoinNum);
        Assert.Equal(Travel_Package_Small, BuyFirst(game, menu));
        Claim(game, "Free2");
        // -3 stands while only the second gift has been taken. After the first one too it is back
        // at 0, and the larger pack is offered.
        Assert.Equal((-3, false), (Player.OnePlusTwoPackGetRewardTime, menu.Find("Free2")!.Active));
        Claim(game, "Free1");
        Assert.Equal(
            (coins + 6000, 0, Travel_Package_Big), (Player.CoinNum, Player.OnePlusTwoPackGetRewardTime, FirstButton(menu).Order.Product));
    }

    /// <summary>
    /// All rows begin one minute before midnight of the last day. The player either stays for that
    /// minute with the menu open or is away for five, and the sum must be the same.
    /// </summary>
    [Theory]
    [InlineData("CinemaPackMenu2026", "2026-11-09 23:59:00", 4000, false)]
    [InlineData("CinemaPackMenu2026", "2026-11-09 23:59:00", 4000, true)]
    [InlineData("TravelingPackMenu2026", "2026-10-16 23:59:00", 6000, false)]
    [InlineData("TravelingPackMenu2026", "2026-10-16 23:59:00", 6000, true)]
    public void GiftsThatAreLeftArePaidOnceWhenTheSeasonEnds(string form, DateTime lastMinute, int worth, bool isAway)
    {
        using var game = new ShopGame(lastMinute, level: 30);
        var coins = Player.CoinNum;
        BuyFirst(game, game.Show<PackMenu>(form));
        if (isAway) game.Kill(TimeSpan.FromMinutes(5), untilShown: true);
        else game.Driver.Advance(60);
        Assert.Equal((coins + worth, false), (Player.CoinNum, IsOpen(form)));
        // The coins are already with the player while the goods are on show, so a kill at this
        // point must neither lose them nor pay them again.
        game.Kill(); // while they are shown
        Assert.Equal(coins + worth, Player.CoinNum);
    }

    [Fact]
    public void ATwinThatNamesNoProductIsLoggedAndCleared()
    {
        // The text has the right form but no such product. It is set before the start, because
        // that is when it is read and cleared.
        using var game = new ShopGame(before: () => Player.OnePlusOnePackType = "CinemaPackMenu,Nothing");
        Assert.Equal("", Player.OnePlusOnePackType);
        Assert.Contains(game.Driver.Lines, line => line.Text.Contains("names no product"));
    }

    [Fact]
    public void TheChainOpensLinkByLinkAndBeginsAgain()
    {
        using var game = new ShopGame(new(2027, 2, 8), level: 30);
        var buttons = game.Show<ValentinePackMenu>("ValentinePackMenu2027").Descendants().OfType<CommonBuyButton>().ToList();
        // At every link exactly one button is both visible and usable, and it is the next in
        // order. After the last purchase the stage is 0 and the first button is back.
        foreach (var next in buttons)
        {
            Assert.Equal([next], buttons.Where(button => button is { Active: true, Usable: true }));
            game.Buy(next);
        }
        Assert.Equal((0, true), (Player.ChainPackStage, buttons[0].Active));
    }

    [Fact]
    public void TheFireworksGoOnAfterTheirFirstRound()
    {
        using var game = new ShopGame();
        var rockets = game.Show<FireworksPackMenu>().Descendants().OfType<ParticleEffect>().Take(4).ToList();
        game.Driver.Advance(5);
        var bursts = 0;
        // Counting starts after five seconds, when the first round is over. Four rockets that go
        // on should end about twice each in the next five, so the range has some room around
        // eight.
        foreach (var rocket in rockets) rocket.Ended += () => bursts++;
        game.Driver.Advance(5);
        Assert.InRange(bursts, 7, 10);
    }

    [Fact]
    public void TheCeremonyRisesWithAPurchaseAndFallsWithARefusal()
    {
        using var game = new ShopGame(level: 51);
        Assert.Equal(Ceremony_Level_package_1, BuyFirst(game, game.Show<CeremonyPackMenu>()));
        // Opened again right after a purchase, the menu offers the second package. Left with
        // Escape, it falls back to the first.
        Assert.Equal(Ceremony_Level_package_2, FirstButton(game.Show<CeremonyPackMenu>()).Order.Product);
        game.Driver.Escape();
        Assert.Equal(Ceremony_Level_package_1, FirstButton(game.Show<CeremonyPackMenu>()).Order.Product);
    }

    [Fact]
    public void WithoutACatalogueEveryOfferOpensAndCloses()
    {
        using var game = new ShopGame();
        // Both tables are emptied, so no product has a price or contents. The forms still have to
        // open, close by their cross and log no error.
        GameManager.DataTable.Get<DTProductID>().ProductIDDatas.Clear();
        GameManager.DataTable.Get<DTShopPackageData>().ShopPackageDatas.Clear();
        string[] forms =
        [
            nameof(ShopMenuManager), nameof(RemoveAdsMenu), nameof(PiggyBankMenu), nameof(WeekendPicnicPackMenu), nameof(CeremonyPackMenu),
            "HardLevelSupportPackMenu", .. Seasons.Table.Seasons.DistinctBy(season => season.Pack).Select(season => season.FormName),
        ];
        foreach (var form in forms)
        {
            game.Driver.Tap(game.Show<UIForm>(form).Find("Close")!);
            game.Driver.Advance(0.2f);
            Assert.False(IsOpen(form), form);
        }
        Assert.Empty(game.Driver.Errors);
    }

    [Fact]
    public void ChristmasHasItsOwnMusicUntilItsGoodsHaveLanded()
    {
        using var game = new ShopGame(new(2026, 12, 10), level: 30);
        var music = GameManager.Sound.CurrentBgMusicName;
        var menu = game.Show<ChristmasPackMenu>("XmasPackMenu2026");
        Assert.Equal("SFX_Merge_Xmas_Tree_Bgm", GameManager.Sound.CurrentBgMusicName);
        BuyFirst(game, menu);
        // Waits until the goods have landed and the map is quiet; only then may the usual music be
        // back.
        game.ComeToRest();
        Assert.Equal(music, GameManager.Sound.CurrentBgMusicName);
    }

    [Fact]
    public void APackThatIsBoughtDoesntComeBackWhenAPopupOverItsGoodsCloses()
    {
        using var game = new ShopGame(level: 51);
        // The goods are left uncollected on purpose: the popup has to open and close over them,
        // and the bought pack must not return from beneath it.
        game.Driver.Tap(FirstButton(game.Show<CeremonyPackMenu>()));
        Answer(game.Driver, "Pay");
        GameManager.UI.HideUIForm(game.Show<PurchaseCancelMenu>()); // as a pack of cards does
        Assert.False(IsOpen(nameof(CeremonyPackMenu)));
    }

    [Fact]
    public void ATwinThatIsBoughtInTheSeasonsLastSecondsComesAtOnce()
    {
        using var game = new ShopGame(new(2026, 11, 9, 23, 58, 0), level: 30);
        var coins = Player.CoinNum;
        game.Driver.Tap(FirstButton(game.Show<CinemaPackMenu>("CinemaPackMenu2026")));
        game.Driver.Advance(1);
        // The clock goes from 23:58:01 to 00:00:01 while the store's question is open, so the
        // payment arrives after the season has ended. The twin can't be claimed in the menu any
        // more and has to come with the purchase.
        game.Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(2));
        Answer(game.Driver, "Pay");
        Collect(game.Driver);
        Assert.Equal((coins + 4000, false), (Player.CoinNum, IsOpen("CinemaPackMenu2026")));
    }

    [Fact]
    public void GiftsWhoseSeasonEndsWaitWhileThePlayerIsBusyElsewhere()
    {
        using var game = new ShopGame(new(2026, 11, 9, 23, 58, 0), level: 30);
        var coins = Player.CoinNum;
        BuyFirst(game, game.Show<CinemaPackMenu>("CinemaPackMenu2026"));
        game.Driver.Escape();
        game.Show<ShopMenuManager>();
        game.Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(2));
        game.Driver.Advance(1);
        // The season is over, but the open shop holds the gift back. Once the shop is closed, it
        // is shown within a second.
        Assert.False(RewardManager.Instance.IsShowing);
        game.Driver.Escape();
        game.Driver.Advance(1);
        Assert.Equal((coins + 4000, true), (Player.CoinNum, RewardManager.Instance.IsShowing));
    }

    [Theory]
    [InlineData("2026-01-06 12:00:00", 30, "AnimalPackMenu", true, false)] // on later days only after three levels
    [InlineData("2027-01-05 12:00:00", 30, "AnimalPackMenu2026", false, false)]
    [InlineData("2027-05-08 12:00:00", 48, "WeekendPicnicPackMenu", false, false)]
    [InlineData("2027-05-08 12:00:00", 49, "WeekendPicnicPackMenu", true, true)]
    public void APackComesUpByItselfAtMostOnceADay(DateTime day, int level, string form, bool comesUp, bool comesUpTomorrow)
    {
        var isSeen = false;
        using var game = new ShopGame(day.AddDays(-7));
        // The game begins a week early, so the steps of 7, 0 and 1 days lead to the day itself, a
        // second start on that day and the day after. ToList runs them in this order, and each
        // goes on from the state the last one left.
        Assert.Equal([comesUp, false, comesUpTomorrow], new[] { 7, 0, 1 }.Select(ComesUpAfter).ToList());

        bool ComesUpAfter(int days)
        {
            (Player.NowLevel, isSeen) = (level, false);
            game.Driver.Advance(0.1f);
            // ComeToRest passes popups on its way, so looking afterwards would miss the pack. This
            // endless tween looks again and again while time runs and remembers if the form was
            // open even once.
            game.Kill(TimeSpan.FromDays(days), before: () => Tween.Value(0, 1, 1, _ => isSeen |= IsOpen(form)).SetLoops(-1));
            for (var arrival = 0; arrival < 3; arrival++) // where much else comes first, it waits
            {
                MapSteps.Instance.Register();
                GameManager.Process.ExecuteProcess();
                game.ComeToRest();
            }
            return isSeen;
        }
    }

    /// <summary>
    /// The first buy button in the menu's tree stands for the pack's present offer.
    /// </summary>
    static CommonBuyButton FirstButton(UIForm menu) => menu.Find<CommonBuyButton>()!;

    /// <summary>
    /// Returns what was bought. The product is read before the purchase, since the button may
    /// already offer the next one afterwards.
    /// </summary>
    static ProductNameType BuyFirst(ShopGame game, UIForm menu)
    {
        var product = FirstButton(menu).Order.Product;
        game.Buy(FirstButton(menu));
        return product;
    }

    /// <summary>
    /// Taps the button of a free gift and collects it at once; no store question comes in between.
    /// </summary>
    static void Claim(ShopGame game, string button)
    {
        game.Driver.Tap(button);
        Collect(game.Driver);
    }
}
