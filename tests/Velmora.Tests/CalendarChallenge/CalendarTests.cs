/*
 * Checks the calendar of daily levels: which level a day gets, what a try costs, and how a win is
 * stored, shown and paid. The clock starts at 10:00 on 20 February 2027, so past days, the
 * previous month and the month's end are all in reach. Most tests enter through the entrance
 * button and use WinToday or PlayAndGiveUp to run a level. Finished days live in the model by
 * date, and several tests fill them in beforehand to stand just before or after a chest.
 */
using Velmora.Game.Ads;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;

namespace Velmora.Tests;

public sealed class CalendarTests() : DatedGame(Today.AddHours(10), level: 68)
{
    const string Menu = nameof(CalendarChallengeMenu);

    static readonly DateTime Today = new(2027, 2, 20);

    static CalendarChallengeManager Calendar => GameManager.Task.CalendarChallengeManager;

    static CalendarChallengeModel Model => CalendarChallengeModel.Instance;

    DayPlayButton PlayButton => (DayPlayButton)Driver.Find("PlayDay");

    [Fact]
    public void TheFirstTwelveDaysFollowTheRhythmInAnyOrderAndKeepTheirLevels()
    {
        // The days are asked for out of order on purpose: the rhythm follows the order in which
        // days are first opened, not their dates.
        int[] days = [7, 1, 20, 3, 19, 2, 11, 5, 8, 14, 4, 6];
        var levels = days.Select(LevelOf).ToList();
        var table = GameManager.DataTable.Get<DTLevelID>();
        (string Name, bool IsHard, bool IsTimed)[] sorts =
        [
            ("e", false, false), ("h", true, false), ("et", false, true), ("ht", true, true),
        ];
        // A level number is its row's number plus ChallengeLevelBase. Single also demands that no
        // level is in two of the four lists, as it throws on a second match.
        var met = levels.Select(level => sorts.Single(sort =>
            table.GetChallengeLevelList(sort.IsHard, sort.IsTimed).Contains(level - DTLevelID.ChallengeLevelBase)).Name);
        Assert.Equal("e h h et ht h e ht h et h ht", string.Join(' ', met));
        // Asking again must return the stored levels. A fresh draw would go on in the rhythm and
        // give others.
        Assert.Equal(levels, days.Select(LevelOf));

        // The untimed rows vanish and the queues are emptied, as if the table had changed under a
        // running game. Day 9 was not asked for before, so it needs a new level, which must come
        // from the rows that remain.
        table.LevelChallengeDatas.RemoveAll(row => row.TimeLimit == 0);
        Model.EasyRandomLevelQueue.Clear();
        Model.HardRandomLevelQueue.Clear();
        var replacement = LevelOf(9) - DTLevelID.ChallengeLevelBase;
        Assert.Contains(table.LevelChallengeDatas, row => row.LevelID == replacement);

        static int LevelOf(int day)
        {
            GameManager.DataNode.SetData("CalendarChallengeDate", new DateTime(2027, 2, day));
            return Calendar.GetRandomLevel();
        }
    }

    [Fact]
    public void TodayIsFreeThenCostsCoinsThenAnAdvertAndNeverALife()
    {
        SetCoins(45);
        // All lives are used up first, so every try below also proves that the calendar asks for
        // none.
        Player.UseItem(TotalItemData.Life, Player.LifeNum);
        Enter<CalendarChallengeEntranceBtn>();
        PlayAndGiveUp();
        Assert.Equal((45, ButtonState.NeedCoins, Today), (Player.CoinNum, PlayButton.State, PlayButton.Day));

        // This tap and the one in PlayAndGiveUp fall two frames apart. They must pay once: 45 - 30
        // leaves 15, where paying twice would not be possible.
        Driver.Tap(PlayButton);
        Driver.AdvanceFrames(2);
        PlayAndGiveUp();
        Assert.Equal((15, 0), (Player.CoinNum, Player.LifeNum));

        // 15 coins do not cover the price of 30, so the shop opens. Once adverts are available,
        // the same button offers one instead.
        Tap(PlayButton, wait: 1);
        Assert.True(ShopGame.IsOpen(nameof(ShopMenuManager)));
        Driver.Escape();
        Driver.FillAdverts();
        Driver.Advance(1);
        Tap(PlayButton);
        Driver.WatchAdvert();
        WaitForLevel();
        Assert.Equal((15, ButtonState.NeedAds), (Player.CoinNum, Calendar.ChallengeStartType));
        Assert.Equal((Levels.Panel.PanelData!.LevelNum, true), (Calendar.PlayingLevel, Calendar.CheckIfNeedToShowFreeSkillProb()));
    }

    [Fact]
    public void AWinSurvivesAKillOnItsPageAndTheChestIsPaidOnce()
    {
        // Six finished days and today's win make seven, the number that brings the first chest.
        FinishFirstDays(6);
        var (coins, undos) = (Player.CoinNum, Stock(TotalItemData.Prop_Back));
        WinToday();
        game.WaitsFor = Menu;
        game.Kill(untilShown: true);
        Assert.IsType<CalendarRewardPanel>(RewardManager.Instance.RewardPanel);
        Assert.Equal(0.2725f, GameManager.UI.GetUIForm(Menu)?.Find<CalendarSliderManager>()!.Bar.Share ?? 0, 0.0001f);
        Assert.NotNull(RewardManager.Instance.RewardPanel.Find("RoundBox"));
        // 30 coins for the win and 200 from the chest. They must be there although the game was
        // killed on the win page, before Claim was tapped.
        Assert.Equal((coins + 230, undos + 1), (Player.CoinNum, Stock(TotalItemData.Prop_Back)));

        game.WaitsFor = null;
        game.Kill();
        Enter<CalendarChallengeEntranceBtn>();
        Driver.Advance(4);
        Assert.Equal((coins + 230, undos + 1), (Player.CoinNum, Stock(TotalItemData.Prop_Back)));
    }

    [Fact]
    public void TheWinPagePaysOnceAndLetsNobodyGoBeforeItsStamp()
    {
        var coins = Player.CoinNum;
        WinToday();
        // Escape must be refused here, or the Claim button below would be gone.
        Driver.Escape();
        Tap("Claim", wait: 0.3f);
        Driver.Advance(5);
        Assert.True(Driver.Shows("1/7"));
        Assert.Equal((true, null), (ShopGame.IsOpen(nameof(CalendarChallengeWin)), GameManager.Sound.CurrentBgMusicName));
        Driver.Escape();
        PassPopupsUntil(Menu);
        Driver.Advance(4);
        // Today is done, so the play button moves on to the day before.
        Assert.Equal((coins + 30, Today.AddDays(-1)), (Player.GetCurItemNum(TotalItemData.Coin), PlayButton.Day));
    }

    [Fact]
    public void BetweenAWonDayAndTheNextPageTheMapIsNotSeen()
    {
        WinToday();
        Tap("Claim", wait: 4);
        Driver.Escape();
        Driver.AdvanceUntil(() =>
        {
            var page = GameManager.UI.GetUIGroup(UIFormType.PopupUI)!.CurrentUIForm;
            // At each step either a held picture or an active page must cover the map. A single
            // step with neither would show as a flicker.
            Assert.True(Driver.Stage.HoldsPicture || page is { ActiveInTree: true });
            return page is { ActiveInTree: true } and not CalendarChallengeWin;
        }, 1);
    }

    [Fact]
    public void WhoTapsWhereTheNextDaysPriceJustComesPaysNothing()
    {
        WinToday();
        // The win's 30 coins are already included, since the win pays before Claim is tapped. Any
        // later difference is therefore the price of a try.
        var coins = Player.CoinNum;
        Tap("Claim", wait: 4);
        Driver.Escape();
        PassPopupsUntil(Menu);
        Driver.AdvanceUntil(() => Driver.Stage.Root.Find<DayPlayButton>() is { ActiveInTree: true });
        // The button has only just appeared and now carries a price. A tap at this moment was
        // probably meant for what stood there before, so it must be ignored, while a later one
        // pays 30.
        Driver.Advance(0.6f);
        Driver.Tap(PlayButton.CanvasPosition);
        Driver.Advance(1);
        Assert.Equal((coins, true), (Player.CoinNum, ShopGame.IsOpen(Menu)));
        Tap(PlayButton);
        Assert.Equal(coins - 30, Player.CoinNum);
    }

    [Fact]
    public void ACelebrationThatIsCutShortIsMadeUpForOnce()
    {
        FinishFirstDays(7);
        Model.LastWinDate = new(2027, 2, 7);
        var coins = Player.CoinNum;
        // The stay grows from 0 to 4 to 8 seconds. The first visit is too short for the chest, the
        // second pays its 200 coins, and the third must add nothing.
        for (var visit = 0; visit < 3; visit++)
        {
            Enter<CalendarChallengeEntranceBtn>();
            Driver.Advance(visit * 4);
            Collect();
            GameManager.UI.HideUIForm(Menu);
            Assert.Equal(coins + (visit == 0 ? 0 : 200), Player.CoinNum);
        }
    }

    [Fact]
    public void TheGuidesLeadToTheCalendarAndToLastMonth()
    {
        Calendar.HasShowedCalendarChallengeGuide = false;
        // With February finished back to its first day, the guide has to lead to the previous
        // month to find a day to play.
        Calendar.FinishBackTo(new(2027, 2, 1));
        Arrive();
        PassPopupsUntil(nameof(CommonGuideMenu));
        Driver.Advance(1);
        Tap(Entrance<CalendarChallengeEntranceBtn>().EntranceBtn, wait: 2);
        for (var taps = 0; taps < 5; taps++)
        {
            // Taps on the spot of the Close button must not get through while the guide is up.
            Driver.Tap(Driver.Find("Close").CanvasPosition);
            Driver.Advance(0.5f);
        }
        Assert.True(ShopGame.IsOpen(nameof(CommonGuideMenuByFinger)));
        Tap("PreviousMonth");
        Tap("Day12");
        Assert.Equal((new DateTime(2027, 1, 12), ButtonState.NeedCoins), (PlayButton.Day, PlayButton.State));
        Assert.Equal(nameof(ProcessType.ShowCalendarChallengeGuide), GameManager.Process.CurrentProcessName);
        Driver.Escape();
        Driver.Advance(0.5f);
        Assert.NotEqual(nameof(ProcessType.ShowCalendarChallengeGuide), GameManager.Process.CurrentProcessName);
    }

    [Fact]
    public void AtMidnightTheOpenCalendarOffersTheNewDay()
    {
        Enter<CalendarChallengeEntranceBtn>();
        // A whole day passes with the page open. The new day is free, though nobody has left and
        // entered again.
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        Driver.Advance(1);
        Assert.Equal((Today.AddDays(1), ButtonState.Free), (PlayButton.Day, PlayButton.State));
    }

    [Fact]
    public void WhoLosesADayOfLastMonthAfterTheMonthsEndMayTryItAgain()
    {
        Enter<CalendarChallengeEntranceBtn>();
        Tap("PreviousMonth");
        Tap("Day20");
        // Nine days after 20 February is 1 March, so January is no longer the previous month when
        // the level is lost. The day must still be offered for another try.
        PlayAndGiveUp(days: 9);
        Assert.Equal((new DateTime(2027, 1, 20), ButtonState.NeedCoins), (PlayButton.Day, PlayButton.State));
    }

    [Theory]
    [InlineData(Language.English, "Feb 20")]
    [InlineData(Language.Spanish, "20 de feb")]
    [InlineData(Language.Vietnamese, "20 thg 2")]
    [InlineData(Language.Japanese, "2月20日")]
    public void ThePlayButtonWritesItsDayShortInTheNewLanguage(Language language, string day)
    {
        Enter<CalendarChallengeEntranceBtn>();
        // The language changes while the page is open, so the button has to rewrite its text and
        // not just format it once.
        GameManager.Localization.Language = language;
        Driver.Advance(1);
        Assert.True(Driver.Shows(day));
    }

    [Fact]
    public void AWinThatARestoredGameDoesntHaveIsNotCelebrated()
    {
        // The last win names today, but today is not among the finished days. A page that trusted
        // the date would count one day back and show -1.
        Model.LastWinDate = Today;
        Enter<CalendarChallengeEntranceBtn>();
        Assert.False(Driver.Shows("-1"));
        Tap("Close");
    }

    static void FinishFirstDays(int count)
    {
        // The keys are dates as year-month-day with two digits, such as 2027-02-07. SaveToLocal
        // makes them outlast a kill.
        for (var day = 1; day <= count; day++) Model.FinishDays[$"2027-02-{day:00}"] = 1;
        Model.SaveToLocal();
    }

    /// <summary>
    /// Ends on the win page with Claim untapped, so each test decides what happens there. The first
    /// try is free, hence no free skill is offered.
    /// </summary>
    void WinToday()
    {
        Enter<CalendarChallengeEntranceBtn>();
        Tap(PlayButton);
        var level = WaitForLevel();
        Assert.False(Calendar.CheckIfNeedToShowFreeSkillProb());
        level.CheckWin(isForce: true);
        WaitFor(nameof(CalendarChallengeWin));
        Driver.Advance(1);
    }

    void PlayAndGiveUp(int days = 0)
    {
        Tap(PlayButton);
        WaitForLevel();
        // The days pass while the level is running, after it was paid for and before it is lost.
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(days));
        LevelExit.GameFail(game.Show<GameSettingPanel>());
        PassPopupsUntil(Menu);
        Driver.Advance(0.5f);
    }
}
