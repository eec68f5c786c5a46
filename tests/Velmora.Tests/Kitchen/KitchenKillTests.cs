/*
 * Kills the game while a reward panel is open and checks after the restart that each stage and
 * chest is paid exactly once. Join writes a run straight into the model and books the praise of a
 * finished level; entering the hub then starts the payout, and KillInPanel stops it in the panel
 * with the given number.
 */
using Velmora.Game.Kitchen;

namespace Velmora.Tests;

/// <summary>The game is killed in a reward panel of a hub, and starts again on what the disk holds.</summary>
public sealed class KitchenKillTests() : DatedGame(new(2026, 12, 26, 10, 0, 0), level: 40)
{
    static KitchenManager Diner => KitchenManager.Instance;

    static HarvestKitchenManager Harvest => HarvestKitchenManager.Instance;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void TwoStagesArePaidOnceEach(int killedInPanel)
    {
        var coins = Player.CoinNum;
        // Stage 1 takes 6 of the praise and stage 2 takes 7, which leaves 5 of the 7 for stage 3.
        Join(Diner, stage: 1, praise: 6 + 7 + 5);
        Enter<KitchenEntrance>();
        KillInPanel(killedInPanel);
        // The stage is already moved on in the save when its panel shows: a kill in panel 1 leaves
        // TaskId 2, in panel 2 TaskId 3.
        Assert.Equal(killedInPanel + 1, Diner.Model.TaskId);

        Enter<KitchenEntrance>();
        Driver.Advance(3);
        Collect();
        Driver.AdvanceUntil(() => Driver.Shows("5/7"), 5);
        Assert.Equal(100 + 100, Player.CoinNum - coins);
    }

    [Fact]
    public void TheLastStageEndsTheRunInTheSameSave()
    {
        var coins = Player.CoinNum;
        Join(Diner, stage: 10, praise: 16);
        Enter<KitchenEntrance>();
        KillInPanel(1);
        Assert.Equal((true, 400), (Diner.Model.EverFinishedTargetActivityID(1), Player.CoinNum - coins));
    }

    [Fact]
    public void BetweenTheLastDishAndItsChestTheHubOpensFinishedAndPaysIt()
    {
        var coins = Player.CoinNum;
        Join(Harvest, stage: 15, praise: 16);
        // Set after Join, which initialises the model.
        Harvest.Model.ChestId = 4;
        Enter<HarvestKitchenEntrance>();
        KillInPanel(1);
        // Only the dish's 100 coins are paid so far. The chest's 500 must come with the next
        // visit.
        Assert.Equal(100, Player.CoinNum - coins);

        Enter<HarvestKitchenEntrance>();
        Driver.Advance(1);
        Collect();
        WaitFor(nameof(HarvestKitchenCompleteMenu));
        Assert.Equal((true, 100 + 500), (Driver.Find("Finish").Active, Player.CoinNum - coins));
    }

    /// <summary>A run that has been welcomed, just after a level that earned so much praise.</summary>
    void Join(KitchenManagerBase kitchen, int stage, int praise)
    {
        var model = kitchen.Model;
        model.Init(1);
        (model.TaskId, model.EndTime, model.ChallengeNum) = (stage, Driver.Stage.Clock.Now.AddDays(2), kitchen.ChallengeCount);
        model.IsFirstStart = model.IsFirstOpenMainMenu = Player.IsFirstShowEveryDay_Kitchen = false;
        kitchen.ActivityLevelWin(praise);
        // The praise was booked without a level page, so the news is sent by hand.
        kitchen.Tell(CommonEventType.KitchenInfoChanged);
        Driver.Advance(0.5f);
    }

    void KillInPanel(int panel)
    {
        // Panels count from 1. Earlier ones are closed with the back key, and the wanted one is
        // left open for the kill.
        for (var shown = 1; ; shown++)
        {
            Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing);
            Driver.Advance(2);
            if (shown == panel) break;
            Driver.Escape();
            Driver.AdvanceUntil(() => !RewardManager.Instance.IsShowing);
        }
        game.Kill();
    }
}
