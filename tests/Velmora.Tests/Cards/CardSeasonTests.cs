/*
 * Takes a card season through its dated stages and checks what the player sees, owns and has saved
 * at each. A test sets the clock with GoTo, runs the matching step with RunStep, works the open
 * form, and then looks at the running step, the saved card data and the player's items. The order
 * matters: a step judges the season by the clock at the moment it runs, so the date has to be set
 * first. Game state is reached through static singletons, so each later step in a test builds on
 * what the earlier ones left behind.
 */
using Velmora.Game.Cards;

namespace Velmora.Tests;

public class CardSeasonTests : CardGame
{
    /// <summary>
    /// Null once no step is running, which is how the tests tell a finished step from one that
    /// still waits for the player.
    /// </summary>
    static string? RunningStep => GameManager.Process.CurrentProcessName;

    [Fact]
    public void ANewPlayerIsWelcomedAndLedToTheAlbumAndItsRules()
    {
        RunStep(ProcessType.ShowCardSetStartPanel, CardSteps.StartCardSeason);
        Driver.Escape();
        Collect();
        // One opening reported and no pack left in stock: the welcome pack was opened on
        // collecting and not put aside.
        Assert.Equal((1, 0), (LevelGame.Reports("Card_Package_Open"), Player.GetItemNum(TotalItemData.CardPack5)));
        Driver.Advance(1);
        Assert.True(IsOpen<CardSetGuideMenu>());
        Enter<CardSetEntrance>();
        Assert.True(IsOpen<CardSetGuideMenu>());
        Tap("Rules");
        // Dragging 600 units to the left turns the rules to the page with index 1.
        Driver.Drag(new(300, 0), new(-300, 0));
        Driver.Advance(1);
        Assert.Equal(1, Form<CardSetRulesPanel>()!.Find<PageSwiper>()!.CurrentPage);
        Driver.Tap(Vector2.Zero);
        Assert.Null(Form<CardSetRulesPanel>());
        // Closing the rules isn't the end of the step. It takes one more Escape, and by then the
        // guide is saved as shown.
        Assert.NotNull(RunningStep);
        Driver.Escape();
        Assert.Equal((null, true), (RunningStep, Saved.IsShowedGuide));
    }

    [Fact]
    public void OnlyTheShownButtonEndsTheWayToTheAlbumAndToItsRules()
    {
        RunStep(ProcessType.ShowCardSetStartPanel, CardSteps.StartCardSeason);
        Driver.Escape();
        Collect();
        Driver.Advance(1);
        // The guide points at the album's entrance here, and at the rules once the album is open.
        // Each time another button is tried before the right one.
        TapBeside(Driver.Find("LevelButton"));
        Enter<CardSetEntrance>();
        Driver.Advance(1);
        TapBeside(Driver.Find("CloseAlbum"));
        Tap("Rules");
        Assert.Equal((false, true), (IsOpen<CardSetGuideMenu>(), Saved.IsShowedGuide));

        // Taps a button that the guide isn't showing and presses Escape, five times over 2.5
        // seconds. The guide has to stay open and unsaved through all of it.
        void TapBeside(Node button)
        {
            for (var taps = 0; taps < 5; taps++)
            {
                Driver.Tap(button.CanvasPosition);
                Driver.Escape();
                Driver.Advance(0.5f);
            }
            Assert.Equal((true, false), (IsOpen<CardSetGuideMenu>(), Saved.IsShowedGuide));
        }
    }

    [Theory, InlineData("SeasonButton"), InlineData("cross"), InlineData("Escape")]
    public void WhatWasNeverFetchedIsPaidOnceAtTheEnd(string way)
    {
        // Two completed sets of nine cards make the 18 of 135 that the end panel shows. Neither
        // reward is fetched, so both are still owed when the season ends.
        Driver.JoinCardSeason();
        CardUtil.CompleteCardSet(2);
        CardUtil.CompleteCardSet(8);
        var magnet = Set(2).RewardTypeList[1];
        var (coins, magnets) = (Player.CoinNum, Player.GetItemNum(magnet));
        GoTo(new(2027, 1, 19));
        RunStep(ProcessType.ShowCardSetEndPanel, CardSteps.EndCardSeason);
        Assert.True(Driver.Shows("Cards: 18/135") && Driver.Shows("Sets: 2/15"));
        Leave<CardSetEndPanel>();
        Assert.True(Driver.Shows("460"));
        Leave<CardSetLastRewardPanel>();
        // The album is already emptied while the step still waits for the reward to be collected.
        // The exact sums below would show a reward that was paid twice.
        Assert.Empty(Saved.CardCollectDict);
        Assert.NotNull(RunningStep);
        Collect();
        Assert.Equal((coins + 460, magnets + 2, null), (Player.CoinNum, Player.GetItemNum(magnet), RunningStep));

        void Leave<T>() where T : UIForm
        {
            // The three ways out are the device's Escape, the form's own CloseButton, and the
            // button found by the name in the test data.
            if (way == "Escape") Driver.Escape();
            else Driver.Tap(way == "cross" ? Form<T>()!.Find<CloseButton>()! : Driver.Find(way));
            Driver.Advance(1);
        }
    }

    [Fact]
    public void ASeasonPaysAlsoWhenItsEndCannotBeShown()
    {
        Driver.JoinCardSeason();
        CardUtil.CompleteCardSet(2);
        var coins = Player.CoinNum;
        // Makes the end panel's factory throw, so the step has to pay and clear the cards without
        // the form.
        FormCatalog.Instance.Add(CardForms.Name<CardSetEndPanel>(), () => throw new InvalidOperationException("A picture is missing."));
        GoTo(new(2027, 1, 19));
        RunStep(ProcessType.ShowCardSetEndPanel, CardSteps.EndCardSeason);
        Assert.Equal((null, 0), (RunningStep, Saved.CardCollectDict.Count));
        Assert.True(Player.CoinNum > coins);
        // Takes out the expected error alone; other lines stay in the driver's list.
        Driver.Lines.RemoveAll(line => line.Text.Contains("A picture is missing."));
    }

    [Fact]
    public void TheDayBeforeASeasonOnlyCountsDownAndPacksWaitForItsStart()
    {
        Driver.JoinCardSeason();
        GoTo(new(2027, 1, 15, 15, 0, 0));
        RunStep(ProcessType.ShowCardSetCountDownPanel, CardSteps.CountDownCardSeason);
        // Just after 15:00 the countdown stands a little under a full day, at 23 and 59.
        Assert.True(Driver.Shows("23") && Driver.Shows("59"));
        Driver.Escape();
        GoTo(new(2027, 1, 20));
        RunStep(ProcessType.ShowCardSetEndPanel, CardSteps.EndCardSeason);
        Driver.Escape();
        RewardManager.Instance.AddNeedGetReward(TotalItemData.CardPack2, 2);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: true, null);
        Collect();
        // Between seasons there are no sets to draw from, so both packs stay in stock unopened and
        // no step is left hanging.
        Assert.Equal((2, null, 0), (Player.GetItemNum(TotalItemData.CardPack2), RunningStep, CardUtil.Sets.Count()));

        GoTo(new(2027, 1, 23, 3, 0, 0));
        RunStep(ProcessType.ShowCardSetPreviewPanel, CardSteps.PreviewCardSeason);
        // About eleven hours remain at 3:00, so 18:00 on the same day, used further down, lies
        // after the start.
        Assert.StartsWith("11", Form<CardSetStartPanel>()!.Find<ClockBar>()!.Text);
        Tap("SeasonButton");
        RunStep(ProcessType.ShowCardSetStartPanel, CardSteps.StartCardSeason);
        // Run too early, the start step ends at once and leaves ShowedStartPanel false, so the
        // real start can still show its panel.
        Assert.Equal((null, false, true), (RunningStep, Cards.ShowedStartPanel, Entrance<CardSetEntrance>().Active));

        GoTo(new(2027, 1, 23, 18, 0, 0));
        RunStep(ProcessType.ShowCardSetStartPanel, CardSteps.StartCardSeason);
        Tap("SeasonButton");
        Collect();
        Assert.Equal((1, AlbumTheme.SunnyVoyage), (LevelGame.Reports("Card_Package_Open"), CardAlbum.Current.Theme));
        Driver.Advance(1);
        GameManager.UI.HideUIForm(nameof(CardSetGuideMenu));
        RunStep(ProcessType.BackPayCardPack, CardSteps.PayOutCardPacks);
        Collect();
        // The welcome pack was the first report; the two packs kept since the break bring the
        // count to three.
        Assert.Equal((3, 0, null), (LevelGame.Reports("Card_Package_Open"), Player.GetItemNum(TotalItemData.CardPack2), RunningStep));
    }

    /// <summary>
    /// In June the season is 200015. Back in December, a player who hasn't joined returns to
    /// 200012, while one who has joined keeps 200015 and finds it running.
    /// </summary>
    [Theory, InlineData(false, 200012), InlineData(true, 200015)]
    public void AClockThatWasAheadOnceShutsNobodyOutUntilThatDate(bool hasJoined, int season)
    {
        GoTo(new(2027, 6, 1));
        Cards.ResetData();
        Assert.Equal(200015, Cards.CardActivityID);
        if (hasJoined) Driver.JoinCardSeason();
        // After the clock goes back, this time lies months ahead. It must not block buying a pack
        // with coins until then.
        Cards.CoinToPackTime = Driver.Stage.Clock.UtcNow;
        GoTo(new(2026, 12, 10));
        RunStep(ProcessType.ShowCardSetEndPanel, CardSteps.EndCardSeason);
        Assert.Equal((season, true, hasJoined), (Cards.CardActivityID, CardSeason.IsRunning, Entrance<CardSetEntrance>().IsOnMap));
        Assert.True(Cards.CanUseCoinForPack);
    }

    [Fact]
    public void AJourneyWestDoesntAnnounceASeasonAgain()
    {
        var eve = new DateTime(2027, 1, 22, 20, 0, 0);
        GoTo(eve);
        Cards.ResetData();
        Assert.Equal(200013, Cards.CardActivityID);
        Cards.ShowedPreviewPanel = true;
        // Ten hours back is still 22 January, at 10:00. So small a step must not clear the mark
        // that the preview was shown, unlike the jump of months in the test above.
        GoTo(eve.AddHours(-10));
        RunStep(ProcessType.ShowCardSetEndPanel, CardSteps.EndCardSeason);
        Assert.True(Cards.ShowedPreviewPanel);
    }

    /// <summary>
    /// Season 200013 isn't in these rows; its album, SunnyVoyage, is checked by the test that plays
    /// the start on 23 January.
    /// </summary>
    [Theory]
    [InlineData(200011, AlbumTheme.PumpkinNights), InlineData(200012, AlbumTheme.SnowyDays), InlineData(200014, AlbumTheme.AnimalFriends)]
    public void AlbumsFollowTheYear(int season, AlbumTheme album) =>
        Assert.Equal(album, GameManager.DataTable.Get<DTCardScheduleData>().GetSeason(season)!.Album);
}
