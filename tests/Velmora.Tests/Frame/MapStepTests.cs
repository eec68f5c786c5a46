/*
 * Tests the chain of steps that runs when the player arrives on the map: paying rewards, then
 * prompts, gifts, offers and activities, until the map is free to tap. Start builds a stage with a
 * chosen date and level, and Return and Arrive come back from a level through
 * MapTrials.BeginReturn. Steps closes popups at once, whereas LookAtSteps leaves them open for a
 * moment. Both answers come from ShownForms, which reads the log for the forms that were shown, so
 * the log is cleared before each round.
 */
using Velmora.Game.League;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using Velmora.Game.Shop;
using Velmora.Game.TilePass;

namespace Velmora.Tests;

/// <summary>What happens on the map before the player may tap.</summary>
public sealed class MapStepTests : IDisposable
{
    /// <summary>
    /// Each test needs its own date and level, so the driver is made by Start or by the test
    /// itself. Until then it is null, and no helper may be called.
    /// </summary>
    StageDriver driver = null!;

    public void Dispose() => driver.Dispose();

    [Fact]
    public void ALevelsEarningsArePaidOnceAndTheMapIsThePlayers()
    {
        Start(new(2026, 5, 4), level: 5);
        // These two settings carry a level's winnings to the map, where a step pays them.
        driver.Stage.Settings.SetInt("LevelWinCoin", 20);
        driver.Stage.Settings.SetInt("LevelWinStar", 1);
        var (coins, stars) = (GameManager.PlayerData.CoinNum, GameManager.PlayerData.StarNum);
        // The first return pays and the second finds nothing left, so the sums rise by 20 and 1
        // once.
        Return();
        Return();
        Assert.Equal((coins + 20, stars + 1), (GameManager.PlayerData.CoinNum, GameManager.PlayerData.StarNum));
    }

    [Fact]
    public void TheFiftiethLevelIsCelebratedWhenItWasWon()
    {
        Start(new(2026, 5, 4), level: 51);
        // Level 51 alone is not enough: without waiting winnings nothing counts as just won. With
        // the 20 coins below the ceremony comes, and the return after that finds them spent.
        Assert.DoesNotContain("CeremonyPackMenu", Return());
        driver.Stage.Settings.SetInt("LevelWinCoin", 20);
        Assert.Contains("CeremonyPackMenu", Return());
        Assert.DoesNotContain("CeremonyPackMenu", Return());
    }

    [Fact]
    public void WhoHasGoneOnAtOnceCelebratesTheFiftiethLevelAtTheNextArrival()
    {
        Start(new(2026, 5, 4), level: 51);
        driver.Stage.Settings.SetInt("LevelWinCoin", 20);
        MapTrials.BeginReturn();
        // Waits until the reward step is over and a later step is running, so the winnings are
        // already paid when the player leaves. The ceremony must then be remembered by other
        // means.
        driver.AdvanceUntil(() => GameManager.Process.CurrentProcessName is not (null or nameof(ProcessType.ShowGameToMapReward)), 10);
        LevelPlayMenu.Open();
        ProcedureUtil.ProcedureMapToGame();
        driver.Advance(2);
        // By now the player has also won level 51. The ceremony still comes, and it is the one for
        // level 50.
        GameManager.PlayerData.NowLevel++;
        Assert.Contains("CeremonyPackMenu", Arrive());
        Assert.Equal(50, LevelPacks.CeremonyLevel);
    }

    [Fact]
    public void WhatIsDueComesPageAfterPagePromptsBeforeGiftsAndGiftsBeforeOffers()
    {
        Start(new(2026, 1, 5), level: 29);
        // The start at level 29 gets its own pages out of the way; moving to 30 afterwards makes
        // the offer due at the next arrival.
        GameManager.PlayerData.NowLevel = 30;
        GameManager.PlayerData.ShowRemoveAdsMenuWhenBackToMap = true;
        string[] due = ["RemoveAdsMenu", "LoginGiftPanel", "AnimalPackMenu"];
        // Filtering the shown forms by the expected names keeps their order and ignores whatever
        // else appears.
        Assert.Equal(due, Arrive().Where(due.Contains));
        // Having been shown once, none of the three is due at the next arrival.
        Assert.DoesNotContain(Arrive(), due.Contains);
    }

    [Fact]
    public void WhatBeginsWithALevelComesWithThatLevel()
    {
        Start(new(2026, 12, 28, 9, 0, 0), level: 17);
        List<string> seen = [];
        for (var level = 18; level < 42; level++)
        {
            GameManager.PlayerData.NowLevel = level;
            // A trailing number is cut from the form's name, and the level is put in front, as in
            // "18 LoginGiftPanel".
            seen.AddRange(Arrive().Select(form => $"{level} {form.TrimEnd([.. "0123456789"])}"));
            CardModel.Instance.ShowedStartPanel = CardModel.Instance.ShowedPreviewPanel; // as its button does
        }
        // two activities begin with level 21, but only one at an arrival
        string[] activities = ["HarvestKitchenWelcomeMenu", "MergeStartMenu_DigTreasure"];
        // Levels 18 to 41 have two digits, so the first two characters are the level. The test
        // accepts either activity first, provided that one comes at 21 and the other at 22.
        Assert.Equal(["21", "22"], seen.Where(form => activities.Any(form.EndsWith)).Select(form => form[..2]));
        Assert.Equal(
            [
                "18 LoginGiftPanel", "25 PersonRankWelcomeMenu", "30 CardSetStartPanel", "32 TilePassStartMenu", "34 PkGameStartPanel",
                "41 GoldCollectionStartPanel",
            ],
            seen.Where(form => !activities.Any(form.EndsWith)));
    }

    [Fact]
    public void TheDaysGiftOpensByItselfOnceWhileTheGameRuns()
    {
        Start(new(2026, 5, 4, 22, 0, 0), level: 20);
        Assert.Contains("LoginGiftPanel", Return());
        // From 22:00 this leads to 10:00 on the next day. A new date during the same run must not
        // open the gift by itself again.
        driver.Stage.Clock.Skip(TimeSpan.FromHours(12));
        driver.Advance(2);
        Assert.DoesNotContain("LoginGiftPanel", Return());
    }

    [Fact]
    public void WhoHasOpenedALevelsMenuBetweenTwoStepsIsNotCalledBackButTheQuestionWhetherToQuitGivesWay()
    {
        Start(new(2026, 1, 5), level: 30);
        driver.Stage.Clock.Skip(TimeSpan.FromDays(14)); // another merge game's turn
        GameManager.PlayerData.ShowRemoveAdsMenuWhenBackToMap = true;
        LevelPlayMenu.Open();
        RunSteps();
        // With the level menu open the steps are dropped, but the ads prompt keeps its flag and so
        // stays due for a later arrival.
        Assert.Equal((0, true), (GameManager.Process.Count, GameManager.PlayerData.ShowRemoveAdsMenuWhenBackToMap));
        Assert.True(GameManager.UI.GetUIForm<LevelPlayMenu>()!.ActiveInTree);

        GameManager.UI.HideUIForm(nameof(LevelPlayMenu));
        driver.Escape();
        driver.Advance(1);
        Assert.True(GameManager.UI.HasUIForm(nameof(TopSureQuitPanel)));
        RunSteps();
        // The quit question counts differently: the steps begin and the question is closed.
        Assert.Equal((true, false), (GameManager.Process.Count > 0, GameManager.UI.HasUIForm(nameof(TopSureQuitPanel))));

        void RunSteps()
        {
            // The steps are registered and started by hand here, because PassMapSteps would close
            // the very popups whose effect is being tested.
            driver.Advance(1);
            MapTrials.ComeFromLevel();
            MapSteps.Instance.Register();
            GameManager.Process.ExecuteProcess();
            driver.Advance(5);
        }
    }

    /// <summary>
    /// The rows come in pairs around a limit: level 29 against 30, level 48 against 49, and Friday
    /// 8 May against Monday 11 May at the same level.
    /// </summary>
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
        // The start already shows the offer once, which makes it a known one. On the next day it
        // stays away for two returns, comes at the third and is gone at the fourth.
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
        // The background form has been built already, so it has to be found and be inactive, not
        // be absent.
        Assert.False(GameManager.UI.GetUIForm(ProcedureGame.Background)!.Active);
    }

    [Fact]
    public void AStepWaitsAsLongAsThePlayerLooksAtItsReward()
    {
        const ProcessType step = ProcessType.BackPayCardPack;
        Start(new(2026, 5, 4), level: 5);
        // The step ends only through the callback of the reward panel. Automatic collection is off
        // and nobody taps, so the panel stays open.
        GameManager.Process.Register(step, 1, () =>
        {
            RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, 50);
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, () => MapSteps.End(step));
        });
        GameManager.Process.ExecuteProcess();
        driver.Advance(2);
        // Three minutes are reported to the watch, which would otherwise give up a step after one.
        // A reward on show keeps the step alive.
        for (var minute = 0; minute < 3; minute++) MapSteps.Instance.Watch(60);
        Assert.Equal($"{step}", GameManager.Process.CurrentProcessName);
    }

    sealed class ForgetfulMenu : PopupMenuForm
    {
        /// <summary>
        /// Clearing the hide action loses the call that would have ended the step, so closing this
        /// menu leaves the step running.
        /// </summary>
        public override void OnReset() => SetHideAction(null);
    }

    [Fact]
    public void AStepWhoseFormForgetsToEndItDoesNotKeepTheMapForEver()
    {
        driver = new();
        // The replacement needs a stage but must come before StartGame, so this test cannot use
        // Start, which does both.
        FormCatalog.Instance.Add("TilePassStartMenu", () => new ForgetfulMenu());
        GameManager.PlayerData.NowLevel = Constant.GameConfig.UnlockTilePassLevel;
        GameManager.StartGame();
        // Steps returns at all only because the watch ends the stuck step; the log line below
        // shows that it did.
        Assert.Contains("TilePassStartMenu", Steps());
        Assert.Contains(driver.Lines, line => line.Text.Contains("ShowTilePassStartMenu has run for a minute"));
    }

    [Fact]
    public void WhoTapsAwayTheMaskOfAStuckStepHasTheMap()
    {
        Start(new(2026, 5, 4), level: 5);
        // With no start action, nothing will ever report this step as ended, and the mask stays
        // up.
        GameManager.Process.Register(ProcessType.ShowGameToMapReward, 1, start: null, () => true);
        GameManager.Process.ExecuteProcess();
        driver.Advance(4);
        // Taps a place where no button is meant, at most six times, and stops as soon as the mask
        // has gone. The level button must then react.
        for (var taps = 0; taps < 6 && GameManager.UI.HasUIForm(nameof(GlobalMaskPanel)); taps++) driver.Tap(Vector2.Zero);
        driver.Tap("LevelButton");
        driver.Advance(1);
        Assert.IsType<ProcedureGame>(GameManager.Procedure.CurrentProcedure);
    }

    [Fact]
    public void WithoutALifeTheShopOpensAndWithEndlessOnesNoneIsSpent()
    {
        Start(new(2026, 5, 4), level: 5);
        var player = GameManager.PlayerData;
        player.UseItem(TotalItemData.Life, player.LifeNum);
        // The callback receives false because no life is left, and the attempt from the map leaves
        // the procedure unchanged.
        ProcedureUtil.ProcedureGameToGame(Assert.False);
        ProcedureUtil.ProcedureMapToGame();
        driver.Advance(1);
        Assert.IsType<ProcedureMap>(GameManager.Procedure.CurrentProcedure);

        // During endless lives a level starts at a count of 0, and the count stays 0.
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
        // After 61 minutes two lives are back. Starting the level takes one, so the 1 at the end
        // proves that the second tap took none.
        driver.Stage.Clock.Skip(TimeSpan.FromMinutes(61));
        driver.Tap("LevelButton");
        driver.AdvanceFrames(3);
        // Taps the position and not the named button, so the tap lands on whatever lies there
        // while the level is opening.
        driver.Tap(driver.Find("LevelButton").CanvasPosition);
        driver.Advance(1);
        Assert.IsType<ProcedureGame>(GameManager.Procedure.CurrentProcedure);
        Assert.Equal(1, player.LifeNum);
    }

    /// <summary>Starts the game for a player of that level, and answers which forms the map's steps asked for.</summary>
    List<string> Start(DateTime date, int level)
    {
        // A fixed seed and date make the steps the same at every run.
        driver = new(new StageOptions { Now = date, Data = "", Seed = 1 });
        GameManager.PlayerData.NowLevel = level;
        GameManager.StartGame();
        return Steps();
    }

    /// <summary>Comes back from a level.</summary>
    List<string> Return()
    {
        MapTrials.BeginReturn();
        return Steps();
    }

    /// <summary>The forms that the steps show, whether they are built yet or not; each popup is closed at once.</summary>
    List<string> Steps()
    {
        // Lines from earlier rounds would otherwise be counted as forms of this one.
        driver.Lines.Clear();
        driver.PassMapSteps(limit: 120);
        return ShownForms();
    }

    /// <summary>Comes back from a level, and looks at what comes before the map.</summary>
    List<string> Arrive()
    {
        driver.Lines.Clear();
        MapTrials.BeginReturn();
        LookAtSteps();
        return ShownForms();
    }

    /// <summary>Closes each popup only when it has been seen.</summary>
    void LookAtSteps() => driver.AdvanceUntil(() =>
    {
        // Time passes inside the condition itself, so a form is on screen for up to 0.3 seconds
        // before it is closed below.
        driver.Advance(0.3f);
        foreach (var type in new[] { UIFormType.PopupUI, UIFormType.GuideUI })
            GameManager.UI.HideUIForm(GameManager.UI.GetUIGroup(type)?.CurrentUIForm);
        // A reward panel is left with Escape, since hiding the popup and guide groups does not
        // finish it.
        if (RewardManager.Instance.IsShowing) driver.Escape();
        return GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.None };
    }, 60);

    List<string> ShownForms()
    {
        // A form's name is whatever follows this word in an info line of the log. The wording
        // there and here must stay the same, or the list comes back empty.
        const string shows = " shows ";
        return
        [
            .. driver.Lines.Where(line => line.Level == LogLevel.Info && line.Text.Contains(shows))
                .Select(line => line.Text.Split(shows)[1]),
        ];
    }
}
