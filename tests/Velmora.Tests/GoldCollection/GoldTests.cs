/*
 * Follows a gold rush from the locked entrance to its end and into the next one, on a stage with a
 * movable clock. Join raises the player to level 42 and lets the arrival on the map open the week;
 * Bring books gold, arrives again and reports the reward panels that appeared. The tests share the
 * manager and the model behind Gold and Model, and move time with clock skips, Return or a kill
 * that restarts the game later.
 */
using Velmora.Game.GoldCollection;
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>On the first whole day of a gold rush.</summary>
public sealed class GoldTests() : DatedGame(new(2026, 12, 27, 13, 0, 0), level: 38)
{
    static GoldCollectionTaskManager Gold => GameManager.Task.GoldCollectionTaskManager;

    static GoldCollectionModel Model => GoldCollectionModel.Instance;

    [Fact]
    public void BelowItsLevelTheMineOnlyTellsWhenItOpens()
    {
        Enter<GoldCollectionEntrance>();
        Tap("Locked");
        Assert.True(ShopGame.IsOpen(nameof(GoldCollectionStartPanel)));
        // Looking at the panel from level 38 must not start the week: the index stays 0 and the
        // level holds no gold.
        Assert.Equal((0, false), (Gold.CurrentIndex, DTLevelUtil.IsSpecialGoldTile(38)));

        Driver.Escape();
        Join();
        Assert.DoesNotContain(Entrance<GoldCollectionEntrance>().Descendants(), node => node is Sprite { Key: "Sign[Lock]", Active: true });
    }

    [Fact]
    public void TheStartPanelLeadsToALevelWithGoldAndItsStepWaitsForTheMenu()
    {
        Player.NowLevel = 42;
        Arrive();
        PassPopupsUntil(nameof(GoldCollectionStartPanel));
        Tap("Go", wait: 1);
        Assert.True(ShopGame.IsOpen(nameof(LevelPlayMenu)) && DTLevelUtil.IsSpecialGoldTile(42));
        // The step that showed the panel is still the current one while the play menu is open, so
        // no later step of the arrival can come in between.
        Assert.Equal(nameof(ProcessType.ShowGoldCollectionStartPanel), GameManager.Process.CurrentProcessName);
    }

    [Theory]
    [InlineData(42)]
    [InlineData(1901)]
    public void AfterTheWeekNoLevelHoldsGoldForNothing(int level)
    {
        Player.NowLevel = level;
        Arrive();
        PassPopupsUntil(nameof(GoldCollectionStartPanel));
        // The board is dealt anew by each call of GoldOnTheBoard, so the same level can be
        // compared within the week and four days later, when it must hold none.
        Assert.InRange(GoldOnTheBoard(), 3, 30);
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(4));
        Assert.Equal(0, GoldOnTheBoard());
        Levels.Enter();
        Assert.True(CommonModel.Instance.Data.NewPlayerForGoldCollection); // nor is it explained

        static int GoldOnTheBoard() => DavoZuzadPanelData.InitData()!.DavoZuzadData.GoldTileCount;
    }

    [Fact]
    public void OnlyTheStartPanelOpensTheWeekWhoeverLooksInBefore()
    {
        Player.NowLevel = 42;
        Entrance<GoldCollectionEntrance>().Refresh();
        Enter<GoldCollectionEntrance>();
        // The menu opens for a player of level 42, but neither the refresh nor the visit puts gold
        // into the level. That takes the start panel, which comes with the arrival below.
        Assert.Equal((true, false), (ShopGame.IsOpen(nameof(GoldCollectionMenu)), DTLevelUtil.IsSpecialGoldTile(42)));
        Driver.Escape();
        Driver.Advance(1);
        Arrive();
        PassPopupsUntil(nameof(GoldCollectionStartPanel));
        Assert.True(DTLevelUtil.IsSpecialGoldTile(42));
    }

    /// <summary>
    /// The stages need 3, 4, 5 and 6. With 4 gold the first is paid and 1 of 4 is left. With 14,
    /// three stages take 3 + 4 + 5 = 12 and 2 of 6 are left, yet there is one panel for all three.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 0, "2 / 3", null)]
    [InlineData(4, 100, 0, "1 / 4", RewardPanelType.DefaultRewardPanel)]
    [InlineData(14, 180, 10, "2 / 6", RewardPanelType.DefaultRewardPanel)]
    public void TheBarPaysEveryCompleteStageInOnePanelAndKeepsTheRest(int gold, int coins, int minutes, string bar, RewardPanelType? panel)
    {
        Join(3, 4, 5, 6);
        var before = (Coins: Player.CoinNum, Minutes: Player.GetInfiniteLifeTime());
        var panels = Bring(gold);
        Assert.Equal(panel == null ? [] : [panel.Value], panels);
        Assert.Equal(
            (before.Coins + coins, bar, 0), (Player.CoinNum, MapSteps.Hud!.Find<GoldBar>()!.Slider.Caption, Model.LevelCollectNum));
        Assert.Equal(before.Minutes + minutes, Player.GetInfiniteLifeTime(), 1f);
    }

    [Fact]
    public void TheLastChestEndsTheWeekAndTheNextOneStartsAnew()
    {
        Join();
        var stages = Gold.DataTable.GoldCollectionStages;
        // Stage indexes start at 1, so the count is the index of the last stage. OnInit then lets
        // the manager take up the changed model.
        Model.CurrentIndex = stages.Count;
        Gold.OnInit();
        Assert.Equal([RewardPanelType.GoldCollectionChestRewardPanel], Bring(stages[^1].TargetNum));
        Assert.Equal((true, false), (Model.ShowedLastMenu, Entrance<GoldCollectionEntrance>().Active));

        // The end has already been shown here, so the restart two weeks later finds the new week
        // begun, with index 1 and no gold.
        game.Kill(TimeSpan.FromDays(14));
        Assert.Equal((1, 0, true, false), (Gold.CurrentIndex, Gold.TotalCollectNum, Model.ShowedFirstMenu, Model.ShowedLastMenu));
    }

    [Fact]
    public void WhoWasAwayHearsThatTheWeekIsOverAndThenFindsTheNextOneOpen()
    {
        Join();
        game.Kill(TimeSpan.FromDays(14));
        // Nobody has seen the end this time. After the restart it is told first, while EndTime is
        // still the old one, and only then does the start panel open the next week.
        Assert.Equal((true, false), (Model.ShowedLastMenu, Dates.Now < Model.EndTime));
        PassPopupsUntil(nameof(GoldCollectionStartPanel));
        Assert.Equal((1, true, false), (Gold.CurrentIndex, Model.ShowedFirstMenu, Model.ShowedLastMenu));
    }

    [Fact]
    public void TheCountdownEndsTheWeekOnTheMap()
    {
        Join();
        // No arrival follows the skip, so the end panel has to come from the countdown on the map
        // itself.
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(4));
        WaitFor(nameof(GoldCollectionEndPanel));
        Assert.True(Model.ShowedLastMenu);
    }

    [Fact]
    public void AStageThatTheLastLevelCompletedIsPaidAfterTheWeekHasEnded()
    {
        Join();
        var coins = Player.CoinNum;
        // The gold is booked but not yet paid out when the four days pass. The return must pay the
        // first stage's 100 coins and still close the week.
        Gold.Collect(Gold.DataTable.GoldCollectionStages[0].TargetNum);
        Return(Dates.Now.AddDays(4));
        Assert.Equal((coins + 100, true), (Player.CoinNum, Model.ShowedLastMenu));
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void TheWarningShowsThePrizeThatTheGoldWouldWin(int collected, bool showsPrize)
    {
        Join(3, 4);
        var page = Driver.Stage.Root.Add(new GoldCollectionLosePanel());
        Assert.False(page.IsShowFailPanel);
        // The first stage needs 3, so 2 gold in the current attempt win nothing and 3 bring up the
        // stage bar.
        LevelAttempt.Current.Gold = collected;
        page.ShowFailPanel();
        Assert.Equal((true, showsPrize), (page.IsShowFailPanel, page.Find<StageBar>() != null));
    }

    /// <param name="needs">In place of the table's own.</param>
    void Join(params int[] needs)
    {
        // The needs have to be in the table before the arrival that opens the week. Without
        // arguments the loop does nothing and the table keeps its own numbers.
        var stages = Gold.DataTable.GoldCollectionStages;
        foreach (var (i, need) in needs.Index())
            stages[i] = new()
            {
                Index = i + 1, Target = stages[i].Target, TargetNum = need, Reward = stages[i].Reward, RewardNum = stages[i].RewardNum,
            };
        Player.NowLevel = 42;
        Arrive();
        game.ComeToRest();
    }

    /// <summary>Comes home with gold, and answers the panels that were shown. No other step may begin while the bar is out.</summary>
    List<RewardPanelType> Bring(int gold)
    {
        HashSet<RewardPanel> panels = [];
        HashSet<string?> steps = [];
        // Watches every step of the stage, because panels and the bar come and go before the game
        // is at rest. The sets keep a panel seen in many steps as one.
        Driver.Stepped += () =>
        {
            if (RewardManager.Instance.RewardPanel is { } panel) panels.Add(panel);
            if (MapSteps.Hud?.Find<GoldBar>() is { Active: true }) steps.Add(GameManager.Process.CurrentProcessName);
        };
        Gold.Collect(gold);
        Arrive();
        game.ComeToRest();
        // Exactly one step may have been seen, so this also fails if the bar never came out.
        Assert.Equal([nameof(ProcessType.ShowGoldCollectionReward)], steps);
        return [.. panels.Select(panel => panel.RewardPanelType)];
    }
}
