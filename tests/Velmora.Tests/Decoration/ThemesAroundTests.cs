/*
 * Follows themes into the level flow and the merge game, each in a whole game that is disposed at
 * the end of its test. One test wins a level and uses the background it gives; the other taps a
 * skin that belongs to the running merge period.
 */
using Velmora.Game.Decoration;
using Velmora.Game.Merge;

namespace Velmora.Tests;

/// <summary>Themes that other parts of the game give.</summary>
public sealed class ThemesAroundTests
{
    [Fact]
    public void TheBackgroundOfAWonLevelIsUsedAndTheWayHomeStaysOpen()
    {
        using var game = new LevelGame(level: 9);
        game.Enter();
        game.Win();
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(GetBGPanel)));
        game.Driver.Advance(0.6f);
        game.Press("Use_Btn", wait: 2.2f);
        Assert.Equal("BG_3", ((Sprite)game.Driver.Find("Background")).Key);
        // The background panel comes between the win and the closing screen, so it has to be
        // answered before this step can be reached.
        game.ReachWellDone();
        game.Press("Home");
        game.Driver.AdvanceUntil(() => GameManager.Scene.SceneType == SceneType.Map);
        Assert.Empty(game.Driver.Errors);
    }

    [Fact]
    public void TheSkinOfTheRunningMergeGameLeadsToIt()
    {
        using var game = new MergeGame(theme: MergeTheme.Halloween);
        var driver = game.Driver;
        var period = MergeManager.Schedule.First(row => row.Covers(driver.Stage.Clock.Now));
        GameManager.UI.ShowUIForm(nameof(ChangeImagePanel));
        driver.Advance(1.2f);
        game.Game.Press("Tab1");
        // The list jumps by position and not by id, hence the lookup; the short wait after it lets
        // the cell appear before it is searched for.
        driver.Stage.Root.Find<LoopScrollView<TileImageCell>>()!.JumpTo(ThemeRules.ListedSkins().IndexOf(period.TileId));
        driver.Advance(0.1f);
        driver.Tap(driver.Find($"Skin{period.TileId}").Find("SkinButton")!);
        driver.Advance(1);
        Assert.Contains(GameManager.UI.GetAllLoadedUIForms(), form => form is MergeMainMenuBase);
        Assert.False(GameManager.PlayerData.IsOwnTileID(period.TileId));
    }
}
