/*
 * Plays on the map screen and checks what its bars, entrances, buttons and guides show. HudTests
 * starts from a player at level 9 and changes level, lives or coins before it looks;
 * NewPlayerMapTests has a fresh game for each test and drives it onto the map itself. Both read
 * the open map through MapTopPanelManager.Current, which must exist by then. Tests that bring
 * their own entrances put a factory for the map form into FormCatalog first, and call PassMapSteps
 * after that, so that the map is built from them.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using Velmora.Game.Merge;

namespace Velmora.Tests;

public sealed class HudTests() : MapGame(level: 9)
{
    /// <summary>
    /// Reads the label on the screen and not Player.LifeNum, so a bar that lags behind the stored
    /// number is caught.
    /// </summary>
    string Lives => ((RichText)Driver.Find("LifeCount")).Text;

    /// <summary>
    /// Both halves of the pair equal hasMenu: at level 9 the button leaves the map at once and no
    /// menu is open, at level 10 the menu stands over a map that is still there.
    /// </summary>
    [Theory]
    [InlineData(9, false)]
    [InlineData(10, true)]
    public void FromLevelTenOnAMenuComesBeforeTheLevel(int level, bool hasMenu)
    {
        Player.NowLevel = level;
        game.Press("LevelButton");
        Assert.Equal((hasMenu, hasMenu), (IsOpen<LevelPlayMenu>(), LevelGame.IsOnMap));
    }

    /// <summary>
    /// The page's button lies exactly over the level button, so the first tap closes the page and
    /// the second falls on what is below. After 0.15 seconds that second tap must do nothing; after
    /// 0.45 it counts as meant and, as level 9 has no menu, the map is left.
    /// </summary>
    [Theory]
    [InlineData(0.15f, true)]
    [InlineData(0.45f, false)]
    public void ADoubleTapThatClosesAPageStartsNoLevelBelow(float apart, bool isOnMap)
    {
        var place = Driver.Find("LevelButton").CanvasPosition;
        FormCatalog.Instance.Add(nameof(LastPage), () => new LastPage(place));
        GameManager.UI.ShowUIForm(nameof(LastPage));
        Driver.Advance(2);
        Driver.Tap(place);
        Driver.Advance(apart);
        Driver.Tap(place);
        Driver.Advance(0.5f);
        Assert.Equal((false, isOnMap), (IsOpen<LastPage>(), LevelGame.IsOnMap));
    }

    /// <summary>The merge game's colour changes with its theme, and sales are stickers of different shapes.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NeighboursAmongTheEntrancesWearDifferentColours(bool isLeft)
    {
        // One side at a time, in the order in which the map lists its entrances; sales and the
        // merge entrance are left out before neighbours are paired.
        MapButtonForm[] column =
        [
            .. MapTopPanelManager.Current!.Entrances.Where(entrance =>
                entrance.UIType == UIFormType.LeftUI == isLeft && entrance is { IsSale: false } and not MergeEntrance),
        ];
        // Zipping the column with itself moved on by one pairs each entrance with the next: a, b,
        // c gives (a, b) and (b, c). Skins are compared by reference, so two entrances clash when
        // they share the same Skin object.
        Assert.All(column.Zip(column.Skip(1)), pair => Assert.NotSame(pair.First.EntranceBtn.Skin, pair.Second.EntranceBtn.Skin));
    }

    [Fact]
    public void InNoLanguageDoTwoEntrancesBearTheSameName() => Expect.Nothing(Languages.Supported.SelectMany(language =>
    {
        // The query below is lazy, but SelectMany runs through the names of one language before it
        // asks for the next, so GetString still works in the language set here. Collecting the
        // queries first and reading them later would check the last language again and again.
        GameManager.Localization.Language = language.Language;
        return MapTopPanelManager.Current!.Entrances
            .Where(entrance => entrance.Title != "") // the merge game, out of season
            .GroupBy(entrance => GameManager.Localization.GetString(entrance.Title))
            .Where(same => same.Count() > 1)
            .Select(same => $"{language.Code}: {same.Key}");
    }));

    /// <summary>
    /// The player's stock is already raised when the map comes in, while the bars still show less
    /// and catch up as the rewards arrive. The test therefore looks twice: during the flight the
    /// star bar must differ from the stock, and when the question opens both bars must agree with
    /// it.
    /// </summary>
    [Fact]
    public void HomeFromAWinThePayFliesIntoTheBarsAndThenComesTheQuestionForARating()
    {
        Player.NowLevel = 15;
        Player.RecordUnlockBG(15);
        Player.AddItemNum(TotalItemData.Coin, 5000); // enough to play on after a loss
        game.Enter();
        game.Win();
        game.ReachWellDone();
        game.Press("Home", wait: 0);
        // Home is pressed without a wait and time stops as soon as the rewards show on the map;
        // any later the stars could have landed, and the check for a difference would fail.
        Driver.AdvanceUntil(() => MapTopPanelManager.Current is { ActiveInTree: true } && RewardManager.Instance.IsShowing);
        var (coins, stars) = (MapTopPanelManager.Current!.Find<CoinBarManager>()!, MapTopPanelManager.Current.Find<StarBarManager>()!);
        Assert.NotEqual($"{Player.StarNum}", stars.Text);

        Driver.AdvanceUntil(() => IsOpen<RateUsMenu>());
        Assert.Equal((CoinBarManager.Write(Player.CoinNum), $"{Player.StarNum}"), (coins.Text, stars.Text));
        game.Press("Rate_Btn");
        Assert.StartsWith("market://details?id=", Assert.Single(((NoDesktop)Driver.Stage.Desktop).OpenedLinks));
        // The step has to be over before the next line looks, or a hint that outlives it would go
        // unnoticed.
        Driver.AdvanceUntil(() => GameManager.Process.CurrentProcessName != nameof(ProcessType.ShowRate));
        Assert.False(IsOpen<WeakHintMenu>()); // the thanks don't hang over the next page
        Assert.False(Player.IsEffectiveDisplayRate()); // nobody knows what became of it: another day may ask again
    }

    /// <summary>
    /// The report belongs to level 21 alone: level 20 is too early and 25 too late. The map is
    /// refreshed twice in each case, so a report sent at each refresh would make 2 at level 21
    /// instead of 1.
    /// </summary>
    [Theory]
    [InlineData(20, 0)]
    [InlineData(21, 1)]
    [InlineData(25, 0)]
    public void TheFirstSightOfTheLockedLeagueIsReportedOnce(int level, int reports)
    {
        Player.NowLevel = level;
        for (var visit = 0; visit < 2; visit++)
        {
            GameManager.UI.RefreshUIByFirebaseLogin();
            Driver.Advance(1);
        }
        Assert.Equal(reports, LevelGame.Reports("PersonRank_IconPreview"));
    }

    /// <summary>
    /// The bar is switched off while nine hours pass, so it can't count along; being switched on
    /// again has to bring it up to date, with five lives, nothing to buy and the word for a full
    /// bar.
    /// </summary>
    [Fact]
    public void AfterANightTheLifeBarShowsTheLivesThatCameBack()
    {
        Player.UseItem(TotalItemData.Life, 3);
        var bar = MapTopPanelManager.Current!.Find<LifeBar>()!;
        bar.Active = false;
        Driver.Stage.Clock.Skip(TimeSpan.FromHours(9));
        bar.Active = true;
        Assert.Equal(("5", false, true), (Lives, bar.CanBuy, Driver.Shows("Full")));
    }

    /// <summary>
    /// The clock goes back a day and then on by one hour, which leaves it 23 hours behind the
    /// start. Lives must still come back during that hour: the bar ends at 4, one short of the full
    /// five, and is not stuck until the old time is reached again.
    /// </summary>
    [Fact]
    public void TheLifeBarFollowsAClockThatIsSetBackBesideTheOpenMap()
    {
        Player.UseItem(TotalItemData.Life, 3);
        MapTopPanelManager.Current!.Find<LifeBar>()!.Refresh();
        foreach (var hours in (int[])[-24, 1])
        {
            // Time runs for two seconds after each jump so that the open bar meets the earlier
            // clock before the next jump. One jump of -23 hours would show it no hour going by.
            Driver.Stage.Clock.Skip(TimeSpan.FromHours(hours));
            Driver.Advance(2);
        }
        Assert.Equal("4", Lives);
    }

    /// <summary>
    /// A refill adds five lives to what is there: 3 become 8 with the 1000 coins untouched, and
    /// later 0 become 5 for 900 coins.
    /// </summary>
    [Fact]
    public void TheFirstRefillIsFreeAndTheNextTakesNineHundredCoins()
    {
        Refill(withLives: 3);
        Assert.Equal(("8", 1000), (Lives, Player.CoinNum));

        // Leaves 899 coins, one short of the price: no life and no coin may change, and the life
        // panel closes.
        Player.UseItem(TotalItemData.Coin, 101);
        Refill(withLives: 0);
        Assert.Equal((0, 899, false), (Player.LifeNum, Player.CoinNum, IsOpen<LifeShopPanel>()));

        // The shop is closed so that the life bar can be pressed again, and one more coin makes
        // exactly 900, which must be enough and leave 0.
        GameManager.UI.HideUIForm("ShopMenuManager");
        Player.AddItemNum(TotalItemData.Coin, 1);
        Refill(withLives: 0);
        Assert.Equal(("5", 0), (Lives, Player.CoinNum));
    }

    /// <summary>
    /// A page whose single button closes it and stands at the given place, so that two taps on one
    /// spot meet first this button and then whatever lies under the page.
    /// </summary>
    sealed class LastPage : CenterForm
    {
        public LastPage(Vector2 place) =>
            Children = [new CandyButton(400, 200, Skin.Green, "Common.OK") { Position = place, Clicked = HideSelf }];
    }

    /// <summary>
    /// Uses up lives until withLives are left, so withLives must not exceed Player.LifeNum. The
    /// stock is changed behind the bar's back, hence the Refresh before the bar is pressed.
    /// </summary>
    void Refill(int withLives)
    {
        Player.UseItem(TotalItemData.Life, Player.LifeNum - withLives);
        MapTopPanelManager.Current!.Find<LifeBar>()!.Refresh();
        game.Press("LifeBarButton");
        game.Press("Refill", wait: 2);
    }
}

/// <summary>
/// xUnit makes a new instance for each test case, so each has its own game, which Dispose ends. The
/// constructor doesn't drive it to the map, which leaves a test time to register another map form
/// or to change the player first.
/// </summary>
public sealed class NewPlayerMapTests : IDisposable
{
    readonly LevelGame game = new(new StageOptions { Seed = 1, Data = "" });

    public void Dispose() => game.Dispose();

    [Fact]
    public void ANewPlayerIsLedToTheDecorateButton()
    {
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(CommonGuideMenu)));
        game.Press("Help_Btn", wait: 1);
        Assert.True(PlayerBehaviorModel.Instance.HasShownHelpFirstGuide());
        Assert.True(GameManager.UI.HasUIForm("DecorationOperationPanel"));
    }

    /// <summary>
    /// Three seconds with the settings open must not bring the guide over them; it has to come once
    /// Escape has closed them.
    /// </summary>
    [Fact]
    public void TheFirstGuideWaitsForAPlayerWhoOpensTheSettingsFirst()
    {
        game.Press("Setting_Btn", wait: 3);
        Assert.False(GameManager.UI.HasUIForm(nameof(CommonGuideMenu)));
        game.Driver.Escape();
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(CommonGuideMenu)), 3, "the first guide");
    }

    [Fact]
    public void WhoPassedTheFirstGuideByIsStillToldWhatCanBeRestored()
    {
        GameManager.PlayerData.NowLevel = 2;
        game.Driver.PassMapSteps();
        Assert.True(MapTopPanelManager.Current!.Find("DecorateRedPoint")!.Active);
    }

    /// <summary>
    /// With the first guide recorded as seen, the finger has to wait: it is absent after 4 seconds
    /// and present after 5.2. The tap must hide it at once, as no time is advanced before the last
    /// check.
    /// </summary>
    [Fact]
    public void AFingerPointsAtTheLevelUntilSomethingIsTouched()
    {
        game.Driver.PassMapSteps();
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide();
        var finger = MapTopPanelManager.Current!.Find<GuideHand>("IdleHand")!;
        game.Driver.Advance(4);
        Assert.False(finger.Active);
        game.Driver.Advance(1.2f);
        Assert.True(finger.Active);
        game.Driver.Tap(new Vector2(0, 600));
        Assert.False(finger.Active);
    }

    /// <summary>
    /// Entrance number 2 is kept off the map, so count + 1 are made and count are seen. With 12,
    /// the numbers 0 to 12 put six on the left (0, 4, 6, 8, 10, 12) and six on the right; with 24
    /// there are twelve on each side, where the scale may shrink to 0.8.
    /// </summary>
    [Theory]
    [InlineData(12, 1)]
    [InlineData(16, 1)]
    [InlineData(20, 0.8)]
    [InlineData(24, 0.8)]
    public void EntrancesStayLargeAndOverlapNeitherEachOtherNorTheButtons(int count, float leastScale)
    {
        var entrances = Enumerable.Range(0, count + 1).Select(number => new Entrance(number, isOnMap: number != 2)).ToArray();
        FormCatalog.Instance.Add(nameof(MapTopPanelManager), () => new MapTopPanelManager(entrances));
        game.Driver.PassMapSteps();
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide();
        var scale = MapTopPanelManager.Current!.LeftRootScale;
        Assert.InRange(scale, leastScale, 1);
        foreach (var entrance in entrances.Where(entrance => entrance.Active))
        {
            // the corners of all that is seen of it, its caption too
            foreach (var corner in (Vector2[])[new(-70, 70), new(70, 70), new(-70, -95), new(70, -95)])
            {
                // ToCanvas includes the entrance's place and scale, so the corners stay right on a
                // column that was made smaller.
                game.Driver.Tap(entrance.ToCanvas(corner));
                game.Driver.Advance(0.3f);
            }
            Assert.True(entrance.ToCanvas(new(0, MapButtonForm.Bottom)).Y > game.Driver.Find("Help_Btn").CanvasPosition.Y + 110);
        }
        // Four corners make four taps. A smaller number means that something else took a tap, a
        // larger one that a neighbour's corner lay on this entrance; the hidden entrance must have
        // none.
        Assert.Equal(entrances.Select(entrance => entrance.IsOnMap ? 4 : 0), entrances.Select(entrance => entrance.Taps));
    }

    /// <summary>Whoever has claimed the day's gift finds the pig where it was.</summary>
    [Fact]
    public void WhatPassesMovesNothingElseUntilTheNextArrival()
    {
        // Even numbers put all seven in the left column, with the passing one at its head, where
        // its going would shift the most.
        EntranceRank[] ranks = [EntranceRank.Passing, EntranceRank.Sale, .. Enumerable.Repeat(EntranceRank.Lasting, 5)];
        var entrances = ranks.Select((rank, i) => new Entrance(2 * i, isOnMap: true, rank)).ToArray();
        FormCatalog.Instance.Add(nameof(MapTopPanelManager), () => new MapTopPanelManager(entrances));
        game.Driver.PassMapSteps();
        var before = Places();
        entrances[0].Active = false;
        game.Driver.Advance(0.5f);
        Assert.Equal(before, Places());

        // Only a new arrival may close the gap. The first entrance is switched off again before
        // any time passes, so that the map is laid out without it and the others move.
        GameManager.UI.HideUIForm(nameof(MapTopPanelManager));
        GameManager.UI.ShowUIForm(nameof(MapTopPanelManager));
        entrances[0].Active = false;
        game.Driver.Advance(2);
        Assert.NotEqual(before, Places());

        Vector2[] Places() => [.. entrances.Skip(1).Select(entrance => entrance.CanvasPosition)];
    }

    [Fact]
    public void FormsOfASideStandInAColumnInTheOrderInWhichTheyWereMade()
    {
        game.Driver.PassMapSteps();
        // Even numbers again, so the five forms share the left side.
        var forms = Enumerable.Range(0, 5).Select(number => new Entrance(2 * number, isOnMap: true)).ToArray();
        foreach (var (i, form) in forms.Index())
        {
            FormCatalog.Instance.Add($"Side{i}", () => form);
            GameManager.UI.ShowUIForm($"Side{i}");
            game.Driver.Advance(0.1f);
        }
        Assert.Equal((new Vector2(72.4f, -1440), 0.95f), (forms[4].Position, forms[4].Scale));

        // Side0 is hidden and shown again last, yet it takes the head of the column, since the
        // place follows the order of making. Side2 stays away and leaves no gap: from -580 the
        // four others stand 229 apart.
        GameManager.UI.HideUIForm("Side0");
        GameManager.UI.HideUIForm("Side2");
        GameManager.UI.ShowUIForm("Side0");
        game.Driver.Advance(0.1f);
        Assert.Equal([-580, -809, -1038, -1267], forms.Where(form => form != forms[2]).Select(form => form.Y));
    }

    /// <summary>
    /// An entrance that opens nothing and counts its clicks; an even number puts it on the left, an
    /// odd one on the right. Rank and IsOnMap get their values after the base constructor has run,
    /// so code in that constructor would still read their defaults.
    /// </summary>
    sealed class Entrance : EntranceUIForm
    {
        public Entrance(int number, bool isOnMap, EntranceRank rank = EntranceRank.Lasting)
            : base("Frog.OnMap", "Things[frog]", Skin.Green) =>
            (UIType, IsOnMap, Rank) = (number % 2 == 0 ? UIFormType.LeftUI : UIFormType.RightUI, isOnMap, rank);

        public override EntranceRank Rank { get; }

        public override bool IsOnMap { get; }

        public int Taps { get; private set; }

        public override void OnButtonClick() => Taps++;
    }
}
