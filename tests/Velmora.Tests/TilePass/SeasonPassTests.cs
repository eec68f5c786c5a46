/*
 * Plays the season pass through its whole life: joining, gathering fuel, claiming, buying, ending
 * and starting again. Tests set the shared TilePassModel directly, usually through Join, then
 * enter by the map entrance or run single process steps as an arrival on the map does. Fuel waits
 * in LevelCollectTargetNum until it is banked or flown into TotalTargetNum, which decides the
 * stages reached. Arrive keeps the order of reset, end and start, on which the change of seasons
 * depends. Long advances let flights and menus finish before the next tap.
 */
using Velmora.Game.Cards;
using Velmora.Game.GoldCollection;
using Velmora.Game.TilePass;

namespace Velmora.Tests;

public sealed class SeasonPassTests(Xunit.Abstractions.ITestOutputHelper output) : MapGame(32)
{
    static TilePassModel Pass => TilePassModel.Instance;

    /// <summary>
    /// Simulates 28 days by the number of wins alone, without moving the clock: 8 a day makes 224
    /// wins and must reach 14 to 16 stages, 25 a day makes 700 and must reach exactly 30. The level
    /// rises with each win because the fuel a win brings depends on the level.
    /// </summary>
    [Theory]
    [InlineData(8, 14, 16)]
    [InlineData(25, 30, 30)]
    public void ASeasonOfDailyWinsReachesItsStages(int winsADay, int least, int most)
    {
        SeasonPass.Join();
        for (var win = 0; win < 28 * winsADay; win++, Player.NowLevel++)
        {
            Pass.LevelCollectTargetNum = Pass.GetOilDrumNum();
            SeasonPass.BankFuel();
        }
        output.WriteLine($"{Pass.ReachedStages()} stages with {Pass.TotalTargetNum} fuel");
        Assert.InRange(Pass.ReachedStages(), least, most);
    }

    [Fact]
    public void APlayerJoinsClaimsAndBuysTheSuperPass()
    {
        Pass.TotalTargetNum = 15;
        Arrive();
        Driver.Escape(); // leads on, as the button does
        Driver.Advance(6);
        // 15 fuel leaves 2 of the 10 needed for the next stage, with three free rewards waiting.
        Assert.Equal((true, 3), (Driver.Shows("2 / 10"), Pass.CheckUnclaimedRewards()));

        var coins = Player.CoinNum;
        game.Press("Activate");
        Buy("BuySuperPass");
        // The super pass adds 1000 coins and enough fuel to show 12 of 22. ShowedGuide is set as
        // well, because Activate was pressed on the way.
        Assert.Equal((true, true, coins + 1000), (Driver.Shows("12 / 22"), Pass.ShowedGuide, Player.CoinNum));
        while (DTLevelUtil.GetLevelHard(Player.RealLevel(0)) < 2) Player.NowLevel++;
        // The loop above raises the level until its hardness is at least 2, where a win is worth 6
        // drums.
        Assert.Equal(6, Pass.GetOilDrumNum());

        game.Press("Vip7");
        game.Press("Vip7");
        // The two presses together bring 300 coins and leave 17 rewards. ClaimAll then brings 1000
        // more and leaves none.
        Assert.Equal((coins + 1300, 17), (Player.CoinNum, Pass.CheckUnclaimedRewards()));
        game.Press("ClaimAll");
        Collect();
        Assert.Equal((coins + 2300, 0), (Player.CoinNum, Pass.CheckUnclaimedRewards()));
        game.Press("Close");
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    /// <summary>
    /// While the guide is up, a tap on a reward must claim nothing, so the count stays at 3.
    /// Leaving by key or button does not mark the guide as seen; pressing Activate does, and only
    /// then does the same tap bring the count down to 2.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheGuideComesAgainUntilItsButtonIsTapped(bool usesBackKey)
    {
        Join(fuel: 15);
        Pass.ShowedGuide = false;
        Enter<TilePassEntrance>();
        Driver.Advance(6);
        TapReward("Free2");
        Assert.Equal((3, false), (Pass.CheckUnclaimedRewards(), Pass.ShowedGuide));
        if (usesBackKey) Driver.Escape();
        else game.Press("Close");
        Driver.Advance(1);
        Assert.False(IsOpen<TilePassMainMenu>());

        Enter<TilePassEntrance>();
        Driver.Advance(1);
        TapReward("Free2");
        Assert.Equal(3, Pass.CheckUnclaimedRewards());
        game.Press("Activate");
        Assert.Equal((true, true), (Pass.ShowedGuide, IsOpen<TilePassActivateMenu>()));
        Driver.Escape();
        Driver.Advance(1);
        TapReward("Free2");
        Assert.Equal(2, Pass.CheckUnclaimedRewards());
    }

    [Fact]
    public void ClaimClaimsAndATapBesideItListsSeveralItems()
    {
        Join(fuel: 40);
        Pass.IsVIP = true;
        Enter<TilePassEntrance>();
        var waiting = Pass.CheckUnclaimedRewards();
        // This tap comes right after entering, and a claim must not go through yet.
        TapReward("Free0", "Claim");
        Assert.Equal(waiting, Pass.CheckUnclaimedRewards()); // the plane still flies

        Driver.Advance(8);
        TapReward("Vip3");
        // A tap on the card's middle opens the list of items and claims nothing. The tap on its
        // Claim part below takes one reward and also closes the list.
        Assert.Equal((waiting, true), (Pass.CheckUnclaimedRewards(), Driver.Stage.Root.Find<ItemPromptBox>() is { ActiveInTree: true }));
        TapReward("Vip3", "Claim");
        Assert.Equal((waiting - 1, false), (Pass.CheckUnclaimedRewards(), Driver.Stage.Root.Find<ItemPromptBox>() is { ActiveInTree: true }));
    }

    [Fact]
    public void TheUpgradeAddsFuelButNoCoinsAndLeavingTheFlightLosesNothing()
    {
        Join(fuel: 15);
        Enter<TilePassEntrance>();
        // Leaves while the plane is still under way. The 6 rewards counted later show that nothing
        // was lost: three stages, each with a free and a golden reward.
        Driver.Escape();
        Driver.Advance(1);
        Enter<TilePassEntrance>();
        var coins = Player.CoinNum;
        game.Press("Activate");
        Buy("BuyPass");
        Assert.Equal(6, Pass.CheckUnclaimedRewards());
        game.Press("Activate");
        Buy("BuySuperPass");
        // Coins were read before both purchases, so 1000 is the sum of the two, no more than the
        // super pass brings when bought outright. The fuel goes from 15 to 115.
        Assert.Equal((coins + 1000, 115, true), (Player.CoinNum, Pass.TotalTargetNum, Pass.IsSuperVIP));
    }

    [Fact]
    public void ThePlaneIsHeardOnItsWholeWay()
    {
        Join(fuel: 15);
        Enter<TilePassEntrance>();
        Driver.AdvanceUntil(() => Heard("SFX_goldenpass_missioncomplete") > 0);
        // One move sound is expected for each step of CurrentIndex after the first. Asking for
        // more than 2 keeps the test from passing on a way with hardly any steps.
        Assert.Equal((Pass.CurrentIndex - 1, true), (Heard("SE_ScrewPass_Move"), Pass.CurrentIndex > 2));

        int Heard(string name) => Driver.Stage.Sound.Played.Count(sound => sound.Name == name);
    }

    [Fact]
    public void FuelFliesInAndThePassOpensWhenMuchWaits()
    {
        Join(fuel: 11);
        Pass.LevelCollectTargetNum = 2;
        // The flight turns the waiting 2 into 11 + 2 = 13, and the pass opens without a tap.
        // Closing it has to end the process step too, or the map's queue would stand still.
        RunStep(ProcessType.EntranceFlyObjects, RewardSteps.FlyTokens);
        Driver.AdvanceUntil(IsOpen<TilePassMainMenu>);
        Assert.Equal((13, 0), (Pass.TotalTargetNum, Pass.LevelCollectTargetNum));
        game.Press("Close");
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    [Fact]
    public void FuelThatHasNotFlownYetOutlastsTheNextWin()
    {
        Join(fuel: 0);
        game.Enter();
        Pass.LevelCollectTargetNum = 3; // the win before has led straight to this level
        // Read before the win, since winning may change the level on which this number depends.
        // The new fuel must be added to the waiting 3, not replace it.
        var drums = Pass.GetOilDrumNum();
        game.Panel.CheckWin(isForce: true);
        game.ReachWellDone();
        Assert.Equal(3 + drums, Pass.LevelCollectTargetNum);
    }

    [Fact]
    public void FuelFliesAfterTheGoldOfTheSameLevel()
    {
        Player.NowLevel = Constant.GameConfig.UnlockGoldCollectionLevel;
        Join(fuel: 0);
        Entrance<GoldCollectionEntrance>().Active = true;
        (Pass.LevelCollectTargetNum, GoldCollectionModel.Instance.LevelCollectNum) = (2, 3);
        // Both kinds are waiting when the flight starts. After 0.1 the fuel is still 0, and by 0.5
        // it has arrived, behind the gold.
        RewardSteps.FlyTokens();
        Driver.Advance(0.1f);
        Assert.Equal(0, Pass.TotalTargetNum);
        Driver.Advance(0.4f);
        Assert.Equal(2, Pass.TotalTargetNum);
    }

    [Fact]
    public void AnEndedPeriodPaysOnceAndTheNextBeginsEmpty()
    {
        Join(fuel: 14);
        Pass.LastRecordTargetNum = 14;
        // Free0 counts as already claimed, so the end must pay only the other free rewards: 100
        // coins and one undo.
        Pass.AddRewardGetStatus("TilePassFreeRewardGet0");
        var (coins, undos) = (Player.CoinNum, Player.GetItemNum(TotalItemData.Prop_Back));
        SkipDays(28);
        Pass.LevelCollectTargetNum = 1;
        // Fuel won before the end still counts after it: 14 + 1 = 15.
        Entrance<TilePassEntrance>().FlyReward();
        Assert.Equal(15, Pass.TotalTargetNum);
        RunStep(ProcessType.ShowTilePassEndProcess, TilePassSteps.EndTilePass);
        Driver.Escape();
        game.Press("Quit");
        game.Press("GoOn", wait: 0.1f);
        // Checked shortly after GoOn and before Collect, so the goods must be booked by the press
        // itself, not by tapping through the rewards.
        Assert.Equal((coins + 100, undos + 1, true), (Player.CoinNum, Player.GetItemNum(TotalItemData.Prop_Back), Pass.ShowedEndMenu));
        Collect();

        // A second arrival must not pay again: the coins stay the same and the new season starts
        // from zero.
        Arrive();
        Assert.True(IsOpen<TilePassStartMenu>());
        Assert.Equal((coins + 100, 0, 0), (Player.CoinNum, Pass.TotalTargetNum, Pass.LastRecordTargetNum));
    }

    /// <summary>The game was closed just as it began, and stayed closed until it was over.</summary>
    [Fact]
    public void ASeasonThatEndsUnseenIsSettledBeforeTheNextBegins()
    {
        Join(fuel: 14);
        Pass.ShowedStartMenu = false;
        SkipDays(28);
        // The old season is over but not settled, so the start step may neither open its menu nor
        // clear the 14 fuel, which is still owed.
        RunStep(ProcessType.ShowTilePassStartMenu, TilePassSteps.StartTilePass);
        Assert.Equal((false, false, 14), (IsOpen<TilePassStartMenu>(), SeasonPass.IsRunning, Pass.TotalTargetNum));

        var coins = Player.CoinNum;
        RunStep(ProcessType.ShowTilePassEndProcess, () => TilePassSteps.EndTilePass(offersLastChance: false));
        game.Press("GoOn", wait: 0.1f);
        Collect();
        RunStep(ProcessType.ShowTilePassStartMenu, TilePassSteps.StartTilePass); // at the same arrival
        Assert.Equal((true, false), (Player.CoinNum > coins, IsOpen<TilePassStartMenu>()));
        // Even after the payment, the start step alone did not open the new season. A new arrival
        // begins with the reset step, and that makes room for it.
        Arrive();
        Assert.Equal((true, 0), (IsOpen<TilePassStartMenu>(), Pass.TotalTargetNum));
    }

    [Fact]
    public void TheEndMenuCanLeadStraightIntoTheNextPeriod()
    {
        Join(fuel: 14);
        Pass.AddRewardGetStatus("TilePassFreeRewardGet0");
        SkipDays(28);
        RunStep(ProcessType.ShowTilePassEndProcess, () => TilePassSteps.EndTilePass(offersLastChance: false));
        var undos = Stock(TotalItemData.Prop_Back);
        // Goes on from the end menu without GoOn. The undo must still be paid, and ShowedEndMenu
        // must be false again so that the new season can have its own end.
        GameManager.UI.GetUIForm<TilePassEndMenu>()!.ShowNextStartMenu();
        Driver.Advance(1);
        Assert.True(IsOpen<TilePassStartMenu>() && SeasonPass.IsRunning);
        Assert.Equal((undos + 1, 0, false), (Stock(TotalItemData.Prop_Back), Pass.TotalTargetNum, Pass.ShowedEndMenu));

        Pass.ShowedGuide = true;
        // The first escape leads from the start menu into the pass, the second out of it, after
        // which no step may remain.
        Driver.Escape();
        Driver.Advance(3);
        Driver.Escape();
        Driver.Advance(1);
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    [Fact]
    public void TheLastChancePaysEveryGoldenRewardAndTheEndOnlyTheFreeOnes()
    {
        Join(fuel: 0);
        // The expected sum is fixed before the purchase and relies on the first last-chance item
        // being coins. The end menu then adds 50 for the free reward that waits even at 0 fuel.
        var coins = Player.CoinNum + PassProducts.LastChanceItems()[0].num;
        SkipDays(28);
        RunStep(ProcessType.ShowTilePassEndProcess, TilePassSteps.EndTilePass);
        game.Press("Buy");
        Confirm();
        Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing);
        Assert.Equal(coins, Player.CoinNum);
        Collect();
        Driver.Advance(1);
        // The end menu may not have come up at this point, so it is only pressed if it is open.
        if (IsOpen<TilePassEndMenu>()) game.Press("GoOn");
        Collect();
        Assert.Equal((coins + 50, true, null), (Player.CoinNum, Pass.ShowedEndMenu, GameManager.Process.CurrentProcessName));
    }

    [Fact]
    public void RulesThatWereAskedForTwiceCanBeClosed()
    {
        // The second request comes 0.1 after the first, when the form may still be opening. One
        // escape has to be enough to close it.
        for (var i = 0; i < 2; i++)
        {
            GameManager.UI.ShowUIForm(nameof(TilePassRules));
            Driver.Advance(0.1f);
        }
        Driver.Advance(3);
        Driver.Escape();
        Driver.Advance(1);
        Assert.False(IsOpen<TilePassRules>());
    }

    [Fact]
    public void APeriodThatEndsOnScreenSellsNoMoreButStillPays()
    {
        Join(fuel: 0);
        Enter<TilePassEntrance>();
        game.Press("Activate");
        SkipDays(28);
        // The offer closes by itself when the season runs out, and a golden reward must not bring
        // it back. The free reward can still be claimed, which leaves 0.
        Assert.False(IsOpen<TilePassActivateMenu>());
        game.Press("Vip0");
        Assert.False(IsOpen<TilePassActivateMenu>());
        game.Press("Free0");
        Assert.Equal(0, Pass.CheckUnclaimedRewards());
    }

    [Fact]
    public void AClaimedCardPackIsOpenedAndTheRouteGoesOn()
    {
        Player.NowLevel = 60;
        Driver.JoinCardSeason();
        Join(fuel: 15);
        Enter<TilePassEntrance>();
        Driver.Advance(6);
        TapReward("Free2", "Claim");
        Collect();
        game.Press("Free1");
        // Of the three rewards that 15 fuel gives, Free2 is a card pack and Free1 follows it, so
        // one remains. The pack must be opened exactly once.
        Assert.Equal((1, 1), (LevelGame.Reports("Card_Package_Open"), Pass.CheckUnclaimedRewards()));
    }

    /// <summary>
    /// Joins with the given fuel and marks start menu and guide as seen, so that a test can enter
    /// the pass directly. The entrance is refreshed because the model was changed behind its back.
    /// </summary>
    static void Join(int fuel)
    {
        SeasonPass.Join();
        (Pass.TotalTargetNum, Pass.ShowedStartMenu, Pass.ShowedGuide) = (fuel, true, true);
        Entrance<TilePassEntrance>().Refresh();
    }

    /// <summary>
    /// The order matters: an ended season has to be settled before the next can start, and the
    /// reset comes before both.
    /// </summary>
    void Arrive()
    {
        RunStep(ProcessType.ResetTilePassData, TilePassSteps.ResetTilePass);
        RunStep(ProcessType.ShowTilePassEndProcess, TilePassSteps.EndTilePass);
        RunStep(ProcessType.ShowTilePassStartMenu, TilePassSteps.StartTilePass);
    }

    /// <summary>As a finger does, whatever lies over the reward.</summary>
    void TapReward(string reward, string part = "")
    {
        var card = Driver.Find(reward);
        Driver.Tap((part == "" ? card : card.Find(part)!).CanvasPosition);
        Driver.Advance(1);
    }

    /// <summary>
    /// Pays, waits for the unlock menu, dismisses it with a tap in the corner and lets what follows
    /// play out. It suits only purchases that open this menu; the last chance uses Confirm alone.
    /// </summary>
    void Buy(string button)
    {
        game.Press(button);
        Confirm();
        Driver.AdvanceUntil(IsOpen<TilePassVIPUnlockMenu>);
        Driver.Advance(2);
        Driver.Tap(Vector2.Zero);
        Driver.Advance(12);
    }

    void Confirm() => game.Press("Pay");
}
