/*
 * Plays the dig theme through its screen, with taps, drags and time that moves only as the driver
 * advances it. The tests cover what the rules alone can't show: guides, hints, banners, the timing
 * of digs and scrolls, and what survives when the game is killed halfway. Most open a board from
 * its saved text, act on it and then compare the screen with the state behind it. Calls on Driver
 * act at a chosen moment, which the tests of haste and power cuts depend on.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Merge.GuideTriggerType;
using static Velmora.Tests.MergeGame;

namespace Velmora.Tests;

public sealed class MineScreenTests : IDisposable
{
    /// <summary>
    /// The clods in row 5 hold the board still, so tests that don't dig append this to avoid a
    /// scroll. When both are dug, the clod in row 6 is the highest and the board moves by two
    /// layers.
    /// </summary>
    const string LastClodsAbove = "5#0#50101#0$5#5#50101#0$6#2#50103#0";

    readonly MergeGame game = new(theme: MergeTheme.DigTreasure);

    static MergeMainMenu_DigTreasure Shaft => (MergeMainMenu_DigTreasure)Screen!;

    StageDriver Driver => game.Driver;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ANewPeriodLeadsThroughItsGuidesToTheFirstDigs()
    {
        // The saved period and the guides are both cleared, so that the start process begins a new
        // period and teaches from the first guide.
        MergeManager.PlayerData.SavedPeriod = 0;
        ForgetGuides(Enum.GetValues<GuideTriggerType>());
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        game.Press("StartMerge");
        Driver.Advance(2);
        game.TapAnywhere();
        Assert.Equal(Guide_DigDialog1, Teaching);

        game.TapAnywhere();
        game.Tap(2, 1);
        // The tap on 2,1 costs no pickaxe, so all 10 are left. The two digs that follow take one
        // each and leave 8.
        Assert.Equal((Guide_DigDialog2, 10), (Teaching, MergeRulesGame.Boxes));
        game.Tap(2, 2);
        game.Tap(2, 3);
        Assert.Equal((Guide_DigDialog4, 8), (Teaching, MergeRulesGame.Boxes));

        Driver.Advance(1);
        game.TapAnywhere();
        game.Escape();
        Assert.Null(Screen);
        // A start process that was never ended would still be named here after the board is
        // closed.
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    [Fact]
    public void HastyDigsStartOneScrollWhichStopsDragsAndIsCheered()
    {
        // Digging both clods of row 5 leaves the one in row 6, which needs three digs and gets
        // only one. It rises to row 4, so the scroll is two layers, to 1000 metres.
        game.Open($"3#3#20103#0${LastClodsAbove}");
        Driver.Tap(PlaceOf(5, 0));
        Driver.Tap(PlaceOf(5, 5));
        Driver.Tap(PlaceOf(6, 2));
        Driver.Advance(0.35f);
        // The drag comes while the digs and the scroll are under way and must do nothing. The
        // thing rides up from 3,3 to 1,3 instead of landing on 2,0.
        Driver.Drag(PlaceOf(3, 3), PlaceOf(2, 0));

        Driver.AdvanceUntil(() => Driver.Shows("Down we go!"), 4, "the banner");
        Assert.True(Driver.Shows("1000M") && Driver.Shows("1000 metres deep!"));
        Driver.Advance(5);
        Assert.Equal((2, 20103), (MineDepth.Layers, Board.At(1, 3)?.PropId));
        Assert.False(Shaft.IsBusy);
        // The same kind of drag works once the screen is no longer busy, so the block doesn't
        // outlast the scroll.
        game.Drag((1, 3), (0, 0));
        Assert.Equal(20103, Board.At(0, 0)?.PropId);
    }

    [Fact]
    public void APowerCutUnderARaisedPickaxeLosesNeitherTheDigNorTheScroll()
    {
        game.Open("5#0#50101#0");
        Driver.Tap(PlaceOf(5, 0));
        // The pickaxe is paid for but hasn't landed yet when the game is killed.
        Driver.Advance(0.15f);
        game.Kill();
        Driver.PassMapSteps();
        game.Open(MergeModel.Instance.SavedPropDistributedMap);
        Driver.Advance(3);
        // The dig lands after the reopening without a second payment, so 9 are left. No clod
        // remains then, and the board moves by its full four layers.
        Assert.Equal((9, 4), (MergeRulesGame.Boxes, MineDepth.Layers));
        Assert.Contains(Board.Grid.Props, prop => prop is { PropId: 70101, IsAvailable: true });
    }

    /// <summary>
    /// The only clod is in row 6, so the board scrolls by two layers after opening. In the second
    /// case 10103 leaves from row 0 into the storage, which calls up the guide.
    /// </summary>
    [Theory]
    [InlineData("", None)]
    [InlineData("0#0#10103#0$", Guide_DigDialog7)]
    public void TheStorageIsTaughtOnlyWithSomethingInIt(string above, GuideTriggerType guide)
    {
        ForgetGuides(Guide_DigDialog7);
        game.Open($"{above}6#2#50103#0");
        Driver.Advance(5);
        Assert.Equal(guide, Teaching);
        // Being shown is not enough to complete the guide.
        Assert.False(Shaft.Guides.CheckGuideIsComplete(Guide_DigDialog7));
    }

    [Fact]
    public void AGemIsTaughtPaysTwoStagesAndLeadsToTheirList()
    {
        ForgetGuides(Guide_DigDialog5, Guide_DigDialog6);
        var coins = MergeRulesGame.Owned(TotalItemData.Coin);
        game.Open($"1#0#80103#0$1#1#80103#0${LastClodsAbove}");
        // The two 80103 merge into a finished gem worth 80.
        MineStages.Points = 29;
        game.Drag((1, 0), (1, 1));
        Assert.Equal(Guide_DigDialog5, Teaching);

        game.Tap(1, 1);
        MineStages.Points += 11;
        Driver.AdvanceUntil(() => Teaching == Guide_DigDialog6, 30, "the guide to the stages");
        // 29, the gem's 80 and the 11 added make 120 points. The first two stages together take
        // 110 of them, which leaves 10 and stage 3.
        Assert.Equal((3, 10, coins + 200), (MineStages.Number, MineStages.Points, MergeRulesGame.Owned(TotalItemData.Coin)));
        Driver.Advance(1);
        game.Press("Stages");
        Assert.True(Shows<MergeStageRewardMenu_DigTreasure>() && Driver.Find("LastStage").Active);
    }

    [Fact]
    public void TheLastStageIsPaidAtOpeningAndSaysSo()
    {
        (MineStages.Number, MineStages.Points) = (MergeManager.Instance.Activity!.Tables.Stages.Count, 9000);
        // The stage was reached before the board opened, so opening alone must pay it, without a
        // dig or a gem.
        game.Open(LastClodsAbove);
        Driver.AdvanceUntil(Shows<MergeCompleteMenu_DigTreasure>, 20, "the notice");
        Driver.Advance(1);
        game.Press("DigOn");
        Assert.True(Driver.Shows("Finished"));
    }

    [Fact]
    public void WhoChoosesAThingReadsWhatItIsGoodFor()
    {
        // The things lie in the order of the advice below, so the index of each advice is also its
        // column. The two 10101 differ only in attachment 2, the web: the free one has no advice
        // of its own and gets the general line.
        game.Open($"0#0#100101#0$0#1#40101#0$0#2#110101#0$0#3#70101#0$0#4#10101#2$0#5#10101#0${LastClodsAbove}");
        string[] advice = ["Open", "Star", "Key", "Gem", "Web"];
        foreach (var (col, about) in advice.Index())
        {
            game.Tap(0, col);
            Assert.EndsWith($"Advice_{about}", Shaft.Find<AdviceLine>()!.Term);
        }
        game.Tap(0, 5);
        Assert.Equal("Merge.Bottom", Shaft.Find<AdviceLine>()!.Term);
    }

    [Fact]
    public void TheFirstTapChoosesAFinishedGemAndTheSecondTakesIt()
    {
        game.Open($"1#0#80104#0${LastClodsAbove}");
        game.Tap(1, 0);
        // The first tap only chooses, so that a gem can still be dragged or read about without
        // being used up.
        Assert.Equal((0, Board.At(1, 0)), (MineStages.Points, Screen!.Board.Input.SelectedProp));
        game.Tap(1, 0);
        // The 80 points still stand in full, as the stage they reach is paid a little later.
        Assert.Equal((80, null), (MineStages.Points, Board.At(1, 0)));
    }

    [Fact]
    public void RockCostsNothingAndWithoutPickaxesAClodOffersMore()
    {
        game.Open("4#0#50101#0$4#1#50101#5");
        Driver.Tap(PlaceOf(4, 1));
        Driver.Advance(0.4f);
        // The clod at 4,1 lies under rock, so the tap explains itself and the 10 pickaxes stay.
        Assert.True(Driver.Shows("Too hard! Dig or merge next to it.") && MergeRulesGame.Boxes == 10);

        // Without pickaxes a tap on a clod that could be dug leads to the offer of more.
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10);
        game.Tap(4, 0);
        Assert.True(Shows<MergeGetBoxMenu>());
    }

    [Fact]
    public void TheLastFossilIsMadeClaimedAndThePeriodEnds()
    {
        ForgetGuides(Guide_TapMaxReward);
        game.Open($"1#0#10111#0$1#1#10111#0$3#3#20105#0${LastClodsAbove}");
        // Counted before the merge, so the 550 below span both the claimed chest and what the end
        // of the period pays.
        var coins = MergeRulesGame.Owned(TotalItemData.Coin);
        game.Drag((1, 0), (1, 1));
        game.TapAnywhere();
        Driver.Advance(1);
        game.Tap(1, 1);
        Assert.IsType<MergeDigChestRewardPanel>(RewardManager.Instance.RewardPanel);
        game.CollectRewards();

        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10);
        // The period runs out while the board is open, and it is settled only when the player
        // leaves.
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        game.Escape();
        Assert.Null(Screen);
        Assert.True(Shows<MergeReservedRewardMenu>());
        Assert.Equal(coins + 550, MergeRulesGame.Owned(TotalItemData.Coin));
    }

    [Fact]
    public void AStageThatWasReachedButNotShownIsPaidAtTheEnd()
    {
        var coins = MergeRulesGame.Owned(TotalItemData.Coin);
        game.Open($"1#0#80104#0${LastClodsAbove}");
        MineStages.Points = 29;
        game.Tap(1, 0);
        // This second tap takes the gem, and leaving follows at once, before the stage can be
        // paid. The points are at 109 by then, but the number is still 1.
        Driver.Tap(PlaceOf(1, 0));
        game.Escape();
        Assert.Equal((null, 1), (Screen, MineStages.Number));

        MergeManager.Instance.EndActivity();
        // The end of the period has to pay a stage that was reached, even if the screen never came
        // to show it.
        Assert.Equal(coins + 200, MergeRulesGame.Owned(TotalItemData.Coin));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(12)]
    public void APowerCutKeepsAStageAndItsRewardTogether(int frames)
    {
        var coins = MergeRulesGame.Owned(TotalItemData.Coin);
        game.Open(LastClodsAbove);
        MineStages.Points = 30;
        Driver.AdvanceUntil(() => MineStages.Number == 2);
        // The cut comes very soon after the number rises. If number and reward were saved apart,
        // the player would lose the coins or get them twice.
        Driver.AdvanceFrames(frames);
        game.Kill();
        Assert.Equal((2, coins + 200), (MineStages.Number, MergeRulesGame.Owned(TotalItemData.Coin)));
    }

    [Fact]
    public void AnIdlePlayerIsShownTheClodsAndWithoutPickaxesTheKey()
    {
        game.Open($"1#0#30101#0$1#3#110101#0$2#0#10101#0$2#1#10101#0${LastClodsAbove}");
        Driver.Advance(5);
        // One mark for each of the three clods in LastClodsAbove.
        Assert.Equal(3, Shaft.Descendants().Count(node => node is Sprite mark && mark.Key == Shaft.Look.Picture("Diggable")));

        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10);
        // The two 10101 could be merged, yet without pickaxes the key and its chest come first,
        // since the chest is a way to go on.
        Assert.Equal(new MergeHint(Board.At(1, 3)!, Board.At(1, 0)!), Shaft.MakeHints().Next());
        game.Drag((1, 3), (1, 0));
        Assert.True(Board.At(1, 0) is ChestProp_DigTreasure { IsUnLock: true });
    }

    [Fact]
    public void TheNextPeriodWaitsForAnArrivalOnTheMap()
    {
        game.Open(LastClodsAbove);
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10);
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        game.Escape();
        Driver.Advance(2);
        // Leaving the board settles the old period and sets the next theme, but doesn't start it.
        // That takes the start process, run on the next line.
        Assert.Equal((MergeTheme.Cinderella, false), (MergeManager.Instance.Theme, MergeManager.Instance.CheckActivityHasStarted()));
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        Assert.True(Shows<MergeOfferMenu>());
    }
}
