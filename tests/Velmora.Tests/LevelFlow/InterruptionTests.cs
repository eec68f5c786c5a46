/*
 * Plays the screens around a level while something cuts in: the game is killed, the day ends, the
 * network fails or a saved game replaces the one being played. A test assigns `game` a `ShopGame`
 * with a chosen date and level, moves it on through `Driver`, and then compares what `Player`
 * owns. `Enter`, `Reach` and `Await` bring the game to the screen in question. `Driver` and
 * `Dispose` both go through `game`, which starts as null, so a test has to assign it first.
 * `Dispose` also fails a test whose own assertions passed if the driver gathered errors on the
 * way.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>The world doesn't wait for the screens around a level: the power fails, the day ends, another saved game arrives.</summary>
public sealed class InterruptionTests : IDisposable
{
    /// <summary>
    /// Both dates are Mondays at ten, three weeks apart; the race test needs the later one for its
    /// banner to be there.
    /// </summary>
    static readonly DateTime Monday = new(2026, 5, 4, 10, 0, 0), RaceDay = new(2026, 5, 25, 10, 0, 0);

    ShopGame game = null!;

    static PlayerDataComponent Player => GameManager.PlayerData;

    StageDriver Driver => game.Driver;

    public void Dispose()
    {
        // The errors are copied while the game still exists and asserted only after it is
        // disposed, so a failing assertion can't leave the game behind for the next test.
        var errors = Driver.Errors.ToList();
        game.Dispose();
        Assert.Empty(errors);
    }

    /// <summary>In the victory, on the page, as the present opens, as it flies, and while the pay comes home.</summary>
    [Theory]
    [InlineData(1f)]
    [InlineData(5f)]
    [InlineData(8f)]
    [InlineData(10.5f)]
    [InlineData(13.5f)]
    public void AGameThatIsKilledAfterAWinPaysItOnce(float seconds)
    {
        game = new(Monday, level: 17);
        var (coins, stars) = (Player.CoinNum, Player.StarNum);
        Enter().CheckWin(isForce: true);
        // Time passes in half seconds, so 1 means two steps. The back key is pressed only once
        // `time` is past 8, when nine seconds have gone by, so just the cases 10.5 and 13.5 leave
        // the page and are killed later on the way.
        for (var time = 0f; time < seconds; time += 0.5f)
        {
            Driver.Advance(0.5f);
            if (time > 8 && GameManager.Procedure.CurrentProcedure is ProcedureGame) Driver.Escape();
        }
        game.Kill(before: () => Player.RecordShowLoginGiftByToday());
        // The sum is the same for all five moments: 45 coins for a win at the first try, 200 from
        // the present, one star and a full set of lives. A payment made both before and after the
        // kill, or lost between them, would change it.
        Assert.Equal((18, coins + 45 + 200, stars + 1, 5), (Player.NowLevel, Player.CoinNum, Player.StarNum, Player.LifeNum));
        Assert.Equal(CoinBarManager.Write(Player.CoinNum), MapTopPanelManager.Current!.Find<CoinBarManager>()!.Text);
    }

    [Fact]
    public void APresentThatIsStillOwedIsNotPushedOutByTheNext()
    {
        game = new(Monday, level: 3);
        var coins = Player.CoinNum;
        // The second win is noted while the present of the first is still unpaid. One call of
        // `TakeChest` must then bring both, 200 + 200; keeping only the latest would give 200.
        foreach (var level in (int[])[4, 17]) LevelPayout.NoteWin(new(0, false, 1, level, level + 1, default, 0, false));
        LevelPayout.TakeChest();
        Assert.Equal(coins + 200 + 200, Player.CoinNum);
    }

    [Theory]
    [InlineData(nameof(LevelPlayMenu))]
    [InlineData(nameof(BoostPurchaseMenu))]
    [InlineData(nameof(ElementUnlockPanel))]
    [InlineData(nameof(GameWinPanel))]
    [InlineData(nameof(GameWellDonePanel))]
    [InlineData(nameof(LevelPlayType.Retry))]
    [InlineData(nameof(RewardShow))]
    public void AnotherSavedGameThatArrivesOverAScreenLeadsToItsMap(string screen)
    {
        game = new(Monday, level: 14);
        ((LocalSignIn)Outside.SignIn).Chooser = (_, chosen) => chosen(new Account("ann", "Ann"));
        GameManager.Firebase.SigninWithGoogle(null);
        Driver.Advance(1);
        // The copy on the server is written at level 14. The level is changed only afterwards, so
        // the two games differ and the final check for 14 proves that the server's copy was taken.
        FirebaseServiceUtil.SaveToServiceInOneDoc();
        Driver.Advance(1);
        var (coins, stars) = (Player.CoinNum, Player.StarNum);
        // `ElementUnlockPanel` comes up by itself at level 11, the other screens are reached from
        // 17.
        Player.NowLevel = screen == nameof(ElementUnlockPanel) ? 11 : 17;
        Reach(screen);

        FirebaseServiceUtil.GetDataFromServiceInOneDoc((_, _, useServer, _) => useServer(), null);
        Driver.Advance(5);
        game.ComeToRest();
        Assert.Equal((14, coins, stars), (Player.NowLevel, Player.CoinNum, Player.StarNum));
        Assert.True(Driver.Shows("Level 14") && Driver.Shows($"{coins}"));
    }

    [Fact]
    public void AnObjectiveWhoseDayHasEndedOnTheBannerIsPaidOnceAndMakesWayForTheNext()
    {
        game = new(Monday, level: 28);
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 3);
        var menu = game.Show<LevelPlayMenu>();
        var yesterdays = menu.Find("ClaimObjective")!;
        var coins = Player.CoinNum;
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        Driver.Advance(2);
        // The first tap goes to yesterday's button, the second to the place where it was, and so
        // hits whatever lies there by then. A gain of exactly 30 shows that the second tap neither
        // claimed again nor claimed the next objective.
        Driver.Tap(yesterdays);
        Driver.Tap(yesterdays.CanvasPosition);
        Driver.Advance(2);
        Assert.Equal((true, coins + 30), (yesterdays.IsDestroyed, Player.CoinNum));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARaceThatIsOverOrOutOfReachDoesNotStartFromItsBanner(bool isOver)
    {
        game = new(RaceDay, level: 52);
        game.Show<LevelPlayMenu>();
        // Either two days pass while the banner is open or the network goes away; in both cases
        // the tap comes from a menu that was opened while the race could still be joined.
        if (isOver) Driver.Stage.Clock.Skip(TimeSpan.FromDays(2));
        else ((LocalNetwork)Outside.Network).IsReachable = false;
        Driver.Tap("StartRace");
        Driver.Advance(1);
        Assert.False(BalloonRiseModel.Instance.IsStageRunning);
    }

    [Fact]
    public void ABoughtBoosterIsPaidOnceAndChosenBeforeTheLevelCanStart()
    {
        game = new(Monday, level: 28);
        Player.UseItem(TotalItemData.FireworkBoost, Player.GetItemNum(TotalItemData.FireworkBoost));
        // 6000 coins would cover the price of 2900 twice, so if a second of the six taps also
        // bought, 200 would be left and not 3100.
        Player.AddItemNum(TotalItemData.Coin, 6000 - Player.CoinNum);
        // Positions are kept instead of elements, so that the later taps land on whatever is on
        // top at that spot, as a finger would, even while the purchase menu is closing.
        var play = game.Show<LevelPlayMenu>().Find("Play")!.CanvasPosition;
        var buy = game.Show<BoostPurchaseMenu>(userData: TotalItemData.FireworkBoost).Find("Buy")!.CanvasPosition;
        for (var frame = 0; frame < 6; frame++) Driver.Tap(buy);
        for (var frame = 0; frame < 600 && LevelGame.IsOnMap; frame++) Driver.Tap(play);
        Driver.Advance(5);
        Assert.Equal((3100, 2), (Player.CoinNum, Player.GetItemNum(TotalItemData.FireworkBoost)));
    }

    DavoZuzadPanel Enter()
    {
        ProcedureUtil.ProcedureMapToGame();
        Await(nameof(DavoZuzadPanel));
        Driver.Advance(1.5f);
        return GameManager.UI.GetUIForm<DavoZuzadPanel>()!;
    }

    void Reach(string screen)
    {
        switch (screen)
        {
            case nameof(LevelPlayMenu) or nameof(BoostPurchaseMenu):
                game.Show<LevelPlayMenu>();
                if (screen == nameof(BoostPurchaseMenu)) game.Show<BoostPurchaseMenu>(userData: TotalItemData.FireworkBoost);
                break;
            case nameof(LevelPlayType.Retry):
                Enter();
                // `LevelPlayType.Retry` names no form: its screen is the `LevelPlayMenu` that
                // follows a lost level, so the loss has to be played out first.
                LevelExit.GameFail(game.Show<GameLoseLifePanel>());
                Await(nameof(LevelPlayMenu));
                break;
            case nameof(RewardShow):
                RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, 70);
                // Without `autoGetReward` the show stays open and waits for the player. The 70
                // coins belong to the game that is about to be replaced and must not turn up in
                // the final count.
                RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.ChestRewardPanel, autoGetReward: false, null);
                Driver.Advance(2);
                break;
            default:
                var level = Enter();
                // The victory and its page need a won level, while the element's panel appears on
                // entering, before a win could be forced.
                if (screen != nameof(ElementUnlockPanel)) level.CheckWin(isForce: true);
                Await(screen);
                break;
        }
    }

    void Await(string form) => Driver.AdvanceUntil(() => ShopGame.IsOpen(form), 20, form);
}
