/*
 * Runs the dig on damaged content. Each test gets its own temporary content folder, writes
 * unusable text over some files there, and then loads a level or opens the screen. The damage must
 * cost no more than the broken piece itself.
 */
using Velmora.Game.Dig;

namespace Velmora.Tests;

/// <summary>Saves, levels and tables that can't be used.</summary>
public sealed class BrokenDigTests : IDisposable
{
    readonly string content = Directory.CreateTempSubdirectory("velmora-dig-").FullName;
    readonly LevelGame game;

    /// <summary>
    /// The folder already exists here, because field initializers run before the constructor's
    /// body.
    /// </summary>
    public BrokenDigTests() => game = new(content: content);

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public void ABrokenSaveOrLevelGivesWayToOneThatCanBePlayed()
    {
        // Of the levels 21 to 40 only 33 stays readable, so the replacement is known in advance.
        // No dug square of the third save may carry over to it.
        foreach (var id in Enumerable.Range(21, 20).Except([33]))
            game.Driver.Stage.Assets.WriteText(HiddenTempleLevelData.FileOf(id), "SIZE ?");
        foreach (var board in new[] { "", "2#x", "2#21#6#6#101/0/0&#0/0&" })
        {
            HiddenTempleManager.PlayerData.SetSavedStage(2, board, "");
            var level = DigRun.LoadLevel(2)!.SaveLevelData();
            Assert.Equal((33, 0), (level.LevelId, level.DiggedGridDatas!.Count));
        }
    }

    [Theory]
    [InlineData(DRGemData.Table)]
    [InlineData(DRLevelData.Table)]
    [InlineData(DRChestData.Table)]
    public void WithABrokenTableTheScreenStillCloses(string table)
    {
        game.Driver.Stage.Assets.WriteText(RowTables.FileOf(table), "\tone\n");
        // With stage 2 current, chest 1 is earned and can be claimed, unless the chest table
        // itself is the broken one.
        HiddenTempleManager.PlayerData.CurrentStage = 2;
        DigSteps.OpenScreen();
        game.Driver.Advance(1);
        game.Press("Claim1");
        Assert.Equal(table != DRChestData.Table, HiddenTempleManager.PlayerData.GetChestIsClaimed(1));
        game.Driver.Escape();
        game.Driver.Advance(1);
        Assert.False(GameManager.UI.HasUIForm(nameof(HiddenTempleMainMenu)));
        Assert.Contains(table, Assert.Single(game.Driver.Errors));
    }
}
