/*
 * Checks how the dig shares the map's queue of steps. The constructor comes back from a level,
 * queues the two phases of the activity with a marker behind them, and taps Start, so each test
 * begins with the pack on offer. The tests then close screens and look at whether the marker has
 * been reached.
 */
using Velmora.Game.Dig;

namespace Velmora.Tests;

/// <summary>A run begins at a return from a level, and other steps of the map wait behind it.</summary>
public sealed class DigAmongStepsTests : DatedGame
{
    /// <summary>
    /// Set by the last phase alone, so it stays false as long as anything holds the queue before
    /// it.
    /// </summary>
    bool hasMapGoneOn;

    public DigAmongStepsTests() : base(new(2026, 12, 19, 10, 0, 0), level: 2)
    {
        Player.NowLevel = DigPlayerData.UnlockLevel;
        MapTrials.ComeFromLevel();
        Saved.OpenActivityTime = 1; // no guide
        RunPhases(Manager.ActivityStartProcess, Manager.ActivityAfterStartProcess, () => hasMapGoneOn = true);
        Tap("Start", wait: 5);
    }

    static HiddenTempleManager Manager => HiddenTempleManager.Instance;

    static DigPlayerData Saved => HiddenTempleManager.PlayerData;

    [Fact]
    public void WhoBuysThePackAtTheStartAndLeavesIsNotSentBackIn()
    {
        ShopGame.Buy(Driver, GameManager.UI.GetUIForm<HiddenTempleGiftPackMenu>()!.Find("Buy")!);
        // There are enough pickaxes for the screen to open by itself, so a closed screen below
        // isn't due to a lack of them.
        Assert.True(Saved.PickaxeNum >= DigPlayerData.CanAutoShowMenuPickaxeNum);
        Escape();
        Assert.Equal((false, true), (IsOpen<HiddenTempleMainMenu>(), hasMapGoneOn));

        Driver.Stage.Clock.Skip(TimeSpan.FromHours(1));
        RunPhases(Manager.ActivityAfterStartProcess); // a later return
        Assert.True(IsOpen<HiddenTempleMainMenu>());
    }

    [Fact]
    public void TheMapWaitsForTheNoticeOfARunThatEndedOnItsScreen()
    {
        Escape(); // the offer
        // With none left, no question about unused pickaxes comes between the screen and the
        // notice.
        Saved.SubtractPickaxeNum(Saved.PickaxeNum);
        Driver.Stage.Clock.Skip(HiddenTempleManager.EndTime - Dates.Now);
        Driver.Advance(1);
        Escape();
        Assert.Equal((true, false), (IsOpen<HiddenTempleEndMenu>(), hasMapGoneOn));
        Escape();
        Assert.True(hasMapGoneOn);
    }

    void RunPhases(params Action[] phases)
    {
        foreach (var (i, phase) in phases.Index())
        {
            // A phase ends its own step at once. What makes the next one wait is therefore
            // whatever the phase itself has put into the queue.
            GameManager.Process.Register($"Phase{i}", 1, () =>
            {
                phase();
                GameManager.Process.EndProcess($"Phase{i}");
            });
        }
        GameManager.Process.ExecuteProcess();
        Driver.Advance(1);
    }

    void Escape()
    {
        Driver.Escape();
        Driver.Advance(1);
    }
}
