using Velmora.Game.League;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using Velmora.Game.TilePass;

namespace Velmora.Tests;

/// <summary>What happens on the map before the player may tap.</summary>
public sealed class MapStepTests : IDisposable
{
    StageDriver driver = null!;

    public void Dispose() => driver.Dispose();

    [Fact]
    public void ALevelsEarningsArePaidOnceAndTheMapIsThePlayers()
    {
        Start(new(2026, 5, 4), level: 5);
        driver.Stage.Settings.SetInt("LevelWinCoin", 20);
        driver.Stage.Settings.SetInt("LevelWinStar", 1);
        var (coins, stars) = (GameManager.PlayerData.CoinNum, GameManager.PlayerData.StarNum);
        Return();
        Return();
        Assert.Equal((coins + 20, stars + 1), (GameManager.PlayerData.CoinNum, GameManager.PlayerData.StarNum));
    }

    [Fact]
    public void WhoHasComeFarAtOnceIsTaughtOneThingAtATime()
    {
        driver = new(new StageOptions { Now = new(2026, 5, 4), Data = "", Seed = 1 });
        GameManager.PlayerData.NowLevel = 129;
        GameManager.StartGame();
        var lessons = 0;
        for (var arrivals = 0; lessons < 3; arrivals++)
        {
            Assert.InRange(arrivals, 0, 50);
            var before = lessons;
            if (arrivals > 0) BeginReturn();
            LookAtSteps();
            bool[] taught =
            [
                PlayerBehaviorModel.Instance.HasShownObjectiveGuide(), CardModel.Instance.ShowedPreviewPanel,
                GameManager.Task.CalendarChallengeManager!.HasShowedCalendarChallengeGuide,
            ];
            CardModel.Instance.ShowedStartPanel |= taught[1]; // as its button does
            lessons = taught.Count(isTaught => isTaught);
            Assert.InRange(lessons - before, 0, 1);
        }
    }

    [Fact]
    public void TheFiftiethLevelIsCelebratedWhenItWasWon()
    {
        Start(new(2026, 5, 4), level: 51);
        Assert.DoesNotContain("CeremonyPackMenu", Return());
        driver.Stage.Settings.SetInt("LevelWinCoin", 20);
        Assert.Contains("CeremonyPackMenu", Return());
    }

    [Fact]
    public void OneThingComesBeforeTheMapPromptsBeforeGiftsAndGiftsBeforeOffers()
    {
        Start(new(2026, 1, 5), level: 29);
        GameManager.PlayerData.NowLevel = 30;
        GameManager.PlayerData.ShowRemoveAdsMenuWhenBackToMap = true;
        List<string> seen = [];
        for (var arrival = 0; arrival < 6; arrival++)
        {
            seen.Add(string.Join(' ', Arrive()));
        }
        Assert.DoesNotContain(seen, forms => forms.Contains(' '));
        Assert.Equal(
            ["RemoveAdsMenu", "LoginGiftPanel", "AnimalPackMenu"],
            seen.FindAll(form => form is "RemoveAdsMenu" or "LoginGiftPanel" or "AnimalPackMenu"));
    }

    /// <summary>Nor does a prize or a gift begin a new rest.</summary>
    [Fact]
    public void AfterAGreetingOffersRestForSomeLevelsButNeitherTheDaysGiftNorAPrize()
    {
        Start(new(2026, 1, 5), level: 29, restingReturns: 3);
        GameManager.PlayerData.NowLevel = 30;
        GameManager.PlayerData.ShowRemoveAdsMenuWhenBackToMap = true;
        PersonRankModel.Instance.HasShownWelcome = true;
        List<string> seen = [];
        for (var arrival = 0; arrival < 9; arrival++)
        {
            PersonRankModel.Instance.TaskState = arrival == 3 ? PersonRankState.Finished : PersonRankState.None;
            seen.Add(string.Join(' ', Arrive()));
        }
        Assert.Equal(["RemoveAdsMenu", "LoginGiftPanel", "", nameof(PersonRankFinishedMenu), "AnimalPackMenu", "", "", "", ""], seen);
    }

    /// <summary>A gift a day, and the first page of each game for which no win counts, or no prize brings cards, before it.</summary>
    [Fact]
    public void WhatBeginsWithALevelComesWithThatLevelHoweverLongOffersRest()
    {
        Start(new(2026, 12, 28, 9, 0, 0), level: 17, restingReturns: 100);
        List<string> seen = [];
        for (var level = 18; level < 42; level++)
        {
            if (level is 20 or 40) driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
            GameManager.PlayerData.NowLevel = level;
            seen.AddRange(Arrive().Select(form => $"{level} {form.TrimEnd([.. "0123456789"])}"));
        }
        Assert.Equal(
            [
                "18 LoginGiftPanel", "20 LoginGiftPanel", "25 PersonRankWelcomeMenu", "30 CardSetStartPanel",
                "40 LoginGiftPanel", "41 GoldCollectionStartPanel",
            ],
            seen);

        // the season pass counts wins without its page, which a tap on its button brings
        Assert.True(SeasonPass.IsRunning);
        driver.Tap(MapTopPanelManager.Current!.Entrance<TilePassEntrance>()!.EntranceBtn);
        driver.Advance(1);
        driver.Tap("GoOn");
        driver.Advance(2);
        Assert.True(GameManager.UI.HasUIForm(nameof(TilePassMainMenu)) && !TilePassSteps.IsStartDue && GameManager.Process.Count == 0);
    }

    [Fact]
    public void TheDaysGiftComesAgainThoughTheGameIsNeverClosed()
    {
        Start(new(2026, 5, 4, 22, 0, 0), level: 20);
        for (var day = 0; day < 2; day++)
        {
            Assert.Contains("LoginGiftPanel", Return().Concat(Return()));
            Assert.DoesNotContain("LoginGiftPanel", Return());
            driver.Stage.Clock.Skip(TimeSpan.FromHours(12));
            driver.Advance(2);
        }
    }

    /// <summary>Only the calendar comes before it, for who has just played one of its levels.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AResultThatWinsWaitForComesAtOnceAndWhatOnlyRemindsMakesWay(bool isFromCalendar)
    {
        Start(new(2026, 5, 4), level: 29);
        GameManager.PlayerData.IsRemoveAds = PiggyBankModel.Instance.Data.IsMapShowPigPanel = true;
        (PersonRankModel.Instance.HasShownWelcome, PersonRankModel.Instance.TaskState) = (true, PersonRankState.Finished);
        if (isFromCalendar) GameManager.Task.CalendarChallengeManager!.LastFailDate = MapSteps.Now;
        var forms = Arrive();
        Assert.Equal(isFromCalendar, forms[0] == "CalendarChallengeMenu");
        Assert.Contains(nameof(PersonRankFinishedMenu), forms);
        Assert.DoesNotContain("PiggyBankMenu", forms);
    }

    [Fact]
    public void AKitchensFirstPageWaitsForAResult()
    {
        Start(new(2026, 5, 4), level: 29);
        KitchenGame.SkipToOpening(driver, isHarvest: true);
        (PersonRankModel.Instance.HasShownWelcome, PersonRankModel.Instance.TaskState) = (true, PersonRankState.Finished);
        Assert.Equal([nameof(PersonRankFinishedMenu)], Arrive());

        (PersonRankActivityManager.Current.HasShownTodayWelcome, PersonRankModel.Instance.TaskState) = (true, PersonRankState.None);
        Assert.Equal(["LoginGiftPanel"], Arrive());
        Assert.Equal(["HarvestKitchenWelcomeMenu"], Arrive());
    }

    [Fact]
    public void WhoHasOpenedALevelsMenuBetweenTwoStepsIsNotCalledBackButTheQuestionWhetherToQuitGivesWay()
    {
        Start(new(2026, 1, 5), level: 30);
        driver.Stage.Clock.Skip(TimeSpan.FromDays(14)); // another merge game's turn
        GameManager.PlayerData.ShowRemoveAdsMenuWhenBackToMap = true;
        LevelPlayMenu.Open();
        RunSteps();
        Assert.Equal((0, true), (GameManager.Process.Count, GameManager.PlayerData.ShowRemoveAdsMenuWhenBackToMap));
        Assert.True(GameManager.UI.GetUIForm<LevelPlayMenu>()!.ActiveInTree);

        GameManager.UI.HideUIForm(nameof(LevelPlayMenu));
        driver.Escape();
        driver.Advance(1);
        Assert.True(GameManager.UI.HasUIForm(nameof(TopSureQuitPanel)));
        RunSteps();
        Assert.Equal((true, false), (GameManager.Process.Count > 0, GameManager.UI.HasUIForm(nameof(TopSureQuitPanel))));

        void RunSteps()
        {
            driver.Advance(1);
            MapSteps.Instance.Register(isColdStart: false);
            GameManager.Process.ExecuteProcess();
            driver.Advance(5);
        }
    }

    [Theory]
    [InlineData("2026-01-05", 29, null)] // too early for offers
    [InlineData("2026-01-05", 30, "AnimalPackMenu")]
    [InlineData("2026-01-16", 30, "SweetMomentsPackThreeColumnPackMenu")]
    [InlineData("2026-05-08", 48, null)]
    [InlineData("2026-05-08", 49, "WeekendPicnicPackMenu")] // a Friday
    [InlineData("2026-05-11", 49, null)]
    public void AnOfferComesInItsTime(DateTime date, int level, string? pack) =>
        Assert.Equal(pack, Start(date, level).Find(form => form.EndsWith("PackMenu")));

    [Fact]
    public void AKnownOfferWaitsForTheThirdReturnOfANewDay()
    {
        Start(new(2026, 1, 5, 12, 0, 0), level: 30);
        driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        driver.AdvanceFrames(60); // the day check
        List<bool> offered = [];
        for (var i = 0; i < 4; i++) offered.Add(Return().Contains("AnimalPackMenu"));
        Assert.Equal([false, false, true, false], offered);
    }

    [Fact]
    public void TheLevelsBackgroundIsNotDrawnBehindTheMap()
    {
        Start(new(2026, 5, 4), level: 5);
        Assert.False(GameManager.UI.GetUIForm(ProcedureGame.Background)!.Active);
    }

    [Fact]
    public void AStepWaitsAsLongAsThePlayerLooksAtItsReward()
    {
        const ProcessType step = ProcessType.BackPayCardPack;
        Start(new(2026, 5, 4), level: 5);
        GameManager.Process.Register(step, 1, () =>
        {
            RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, 50);
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, () => MapSteps.End(step));
        });
        GameManager.Process.ExecuteProcess();
        driver.Advance(2);
        for (var minute = 0; minute < 3; minute++) MapSteps.Instance.Watch(60);
        Assert.Equal($"{step}", GameManager.Process.CurrentProcessName);
    }

    sealed class ForgetfulMenu : PopupMenuForm
    {
        public override void OnReset() => SetHideAction(null);
    }

    [Fact]
    public void AStepWhoseFormForgetsToEndItDoesNotKeepTheMapForEver()
    {
        driver = new();
        FormCatalog.Instance.Add("TilePassStartMenu", () => new ForgetfulMenu());
        GameManager.PlayerData.NowLevel = Constant.GameConfig.UnlockTilePassLevel;
        GameManager.StartGame();
        Assert.Contains("TilePassStartMenu", Steps());
        Assert.Contains(driver.Lines, line => line.Text.Contains("ShowTilePassStartMenu has run for a minute"));
    }

    [Fact]
    public void WithoutALifeTheShopOpensAndWithEndlessOnesNoneIsSpent()
    {
        Start(new(2026, 5, 4), level: 5);
        var player = GameManager.PlayerData;
        player.UseItem(TotalItemData.Life, player.LifeNum);
        ProcedureUtil.ProcedureGameToGame(Assert.False);
        ProcedureUtil.ProcedureMapToGame();
        driver.Advance(1);
        Assert.IsType<ProcedureMap>(GameManager.Procedure.CurrentProcedure);

        player.AddInfiniteLifeTime(5);
        ProcedureUtil.ProcedureMapToGame();
        driver.Advance(1);
        Assert.IsType<ProcedureGame>(GameManager.Procedure.CurrentProcedure);
        Assert.Equal(0, player.LifeNum);
    }

    [Fact]
    public void ALifeThatHasComeBackStartsALevelAndASecondTapCostsNoSecondOne()
    {
        Start(new(2026, 5, 4), level: 5);
        var player = GameManager.PlayerData;
        player.UseItem(TotalItemData.Life, player.LifeNum);
        driver.Stage.Clock.Skip(TimeSpan.FromMinutes(61));
        driver.Tap("LevelButton");
        driver.AdvanceFrames(3);
        driver.Tap(driver.Find("LevelButton").CanvasPosition);
        driver.Advance(1);
        Assert.IsType<ProcedureGame>(GameManager.Procedure.CurrentProcedure);
        Assert.Equal(1, player.LifeNum);
    }

    /// <summary>Starts the game for a player of that level, and answers which forms the map's steps asked for.</summary>
    List<string> Start(DateTime date, int level, int restingReturns = 0)
    {
        driver = new(new StageOptions { Now = date, Data = "", Seed = 1 });
        MapSteps.Instance.RestingReturns = restingReturns;
        GameManager.PlayerData.NowLevel = level;
        GameManager.StartGame();
        return Steps();
    }

    /// <summary>Comes back from a level.</summary>
    List<string> Return()
    {
        BeginReturn();
        return Steps();
    }

    static void BeginReturn()
    {
        GameManager.Scene.SetSceneType(SceneType.Game);
        GameManager.Procedure.ProcedureSkipType = ProcedureSkipType.GameToMap;
        GameManager.Procedure.ChangeState<ProcedureMapPreload>();
    }

    /// <summary>The forms that the steps show, whether they are built yet or not; each popup is closed at once.</summary>
    List<string> Steps()
    {
        driver.Lines.Clear();
        driver.PassMapSteps(limit: 120);
        return ShownForms();
    }

    /// <summary>Comes back from a level, and looks at what comes before the map.</summary>
    List<string> Arrive()
    {
        driver.Lines.Clear();
        BeginReturn();
        LookAtSteps();
        return ShownForms();
    }

    /// <summary>Closes each popup only when it has been seen.</summary>
    void LookAtSteps() => driver.AdvanceUntil(() =>
    {
        driver.Advance(0.3f);
        foreach (var type in new[] { UIFormType.PopupUI, UIFormType.GuideUI })
            GameManager.UI.HideUIForm(GameManager.UI.GetUIGroup(type)?.CurrentUIForm);
        if (RewardManager.Instance.IsShowing) driver.Escape();
        return GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.None };
    }, 60);

    List<string> ShownForms()
    {
        const string shows = " shows ";
        return
        [
            .. driver.Lines.Where(line => line.Level == LogLevel.Info && line.Text.Contains(shows))
                .Select(line => line.Text.Split(shows)[1]),
        ];
    }
}
