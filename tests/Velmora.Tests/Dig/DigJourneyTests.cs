/*
 * Follows one player from an empty stock through a real level and back to the map. The run is
 * started directly and not through its popup, and the pack is marked as shown so that it doesn't
 * cover the board. The shortage popup then leads to the level, whose win pays the pickaxe.
 */
using Velmora.Game.Dig;
using Velmora.Game.LevelFlow;

namespace Velmora.Tests;

/// <summary>From the dig into a real level, and back.</summary>
public class DigJourneyTests
{
    [Fact]
    public void WhoRunsOutOfPickaxesWinsMoreInALevel()
    {
        using var game = new LevelGame(DigPlayerData.UnlockLevel);
        var (driver, saved) = (game.Driver, HiddenTempleManager.PlayerData);
        driver.Stage.Clock.Skip(new DateTime(2026, 12, 20, 10, 0, 0) - driver.Stage.Clock.Now);
        driver.Advance(2);
        Assert.True(HiddenTempleManager.Instance.StartActivity());
        saved.SubtractPickaxeNum(saved.PickaxeNum);
        saved.HasAutoShowedGiftPackMenu = true;
        DigSteps.OpenScreen();
        driver.Advance(1);
        driver.Tap("Grid_0_0");
        game.Press("BeatLevel", wait: 1);
        Assert.NotNull(GameManager.UI.GetUIForm<LevelPlayMenu>()!.Find<LevelPlayMenu_HiddenTempleArea>());

        game.Enter();
        // Entering the level must close the dig screen, which was still open behind the level's
        // menu.
        Assert.False(GameManager.UI.HasUIForm(nameof(HiddenTempleMainMenu)));
        game.Win();
        game.ReachWellDone();
        Assert.Contains(GameManager.UI.GetUIForm<GameWellDonePanel>()!.Descendants(), node => node is Sprite { Key: DigPainters.Pickaxe });
        game.Press("Home");
        game.ReachMap();
        // The first win gives one pickaxe and lifts the streak to stage 2.
        Assert.Equal((1, 2), (saved.PickaxeNum, saved.PickaxeWinStreakStage));
        Assert.Empty(driver.Errors);
    }
}
