/*
 * Drives the level editor through the screen, with taps, drags and keys, and checks the texts it
 * shows, the draft behind it and the files it leaves. The constructor starts a game on an empty
 * content folder and opens the editor with F2. From there a test picks a level with OpenLevel,
 * draws at places that Cell works out, and may start a trial with F5, after which ComeBack waits
 * for the editor. Time passes only when the driver is told to advance, so steps that need a
 * reaction are followed by a wait.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>The editor as its user has it: with a mouse and a keyboard.</summary>
public sealed class LevelEditorTests : IDisposable
{
    /// <summary>
    /// Lies beyond the 1900 levels in the list, so it opens empty, while 2 and 30 open with tiles.
    /// </summary>
    const int NewLevel = 2000;

    readonly string content = Directory.CreateTempSubdirectory("velmora-content-").FullName;
    readonly LevelGame game;

    public LevelEditorTests()
    {
        game = new(content: content);
        game.Driver.Press(Key.F2);
        game.Driver.Advance(0.5f);
    }

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public void ALevelIsDrawnSavedOpenedAgainAndWon()
    {
        var driver = game.Driver;
        OpenLevel(NewLevel);
        Assert.True(driver.Shows("总数:0"));

        driver.Tap("TileIcons1[2]");
        driver.Drag(Cell(2, 2), Cell(6, 2)); // three side by side
        driver.Tap("TileIcons1[1]");
        driver.Tap("Mirror ↕");
        // Columns 2, 4, 6 and 8 of row 5 get a tile, and so does row 9, its mirror image. With the
        // first three that makes 11, one short of a multiple of three.
        driver.Drag(Cell(2, 5), Cell(8, 5)); // four, and four on the other side
        Assert.True(driver.Shows("总数:11") && driver.Shows("未匹配数:1"));
        // Removes a tile together with its mirror image; undo brings both back, so the count is 11
        // again before the last tile is laid on layer 2.
        RightClick(Cell(8, 9));
        driver.Press(Key.Z, control: true);
        driver.Tap("Mirror ↕");
        driver.Press(Key.PageUp);
        driver.Tap(Cell(3, 2) - new Vector2(0, 20));
        Assert.True(driver.Shows("总数:12") && driver.Shows("未匹配数:0") && driver.Shows("Layer 2"));
        Assert.Empty(Directory.GetFiles(content, "*", SearchOption.AllDirectories));

        driver.Press(Key.S, control: true);
        Assert.True(driver.Shows($"Level {NewLevel} is saved."));
        Assert.EndsWith($"{NewLevel}.json", Assert.Single(Directory.GetFiles(content, "*", SearchOption.AllDirectories)));
        OpenLevel(30); // a look at another one
        OpenLevel(NewLevel);
        Assert.Single(Directory.GetFiles(content, "*", SearchOption.AllDirectories));
        Assert.True(driver.Shows("总数:12") && driver.Shows("Layer 2"));

        driver.Tap("Judge");
        // Waits by the clock on the wall, up to 60 seconds, and runs a frame at each check so that
        // the answer can get onto the screen.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            driver.AdvanceFrames(1);
            return driver.Shows("of first attempts won");
        }, TimeSpan.FromSeconds(60)));

        // Noted before the trial, because winning it must neither pay coins nor cost a life, nor
        // move the player on to 2001.
        var (coins, lives) = (GameManager.PlayerData.CoinNum, GameManager.PlayerData.LifeNum);
        driver.Press(Key.F5);
        game.WaitForLevel();
        Assert.Equal(12, game.Play.TotalCount);
        game.Win();
        ComeBack();
        Assert.True(driver.Shows("The trial was won.") && driver.Shows("总数:12"));
        Assert.Equal(
            (coins, lives, NewLevel), (GameManager.PlayerData.CoinNum, GameManager.PlayerData.LifeNum, GameManager.PlayerData.NowLevel));
    }

    [Fact]
    public void ALostTrialLeadsBackToWhatIsNotSavedYet()
    {
        var driver = game.Driver;
        OpenLevel(30);
        driver.Tap("TileIcons1[5]");
        // Taps a cell that already has a tile, so the kind is replaced and the draft has a change
        // that isn't saved.
        driver.Tap(Cell(LevelDraft.Current.AllLayerTileDict[LevelDraft.Current.LayerIndex].Keys.First()));
        driver.Press(Key.F5);
        game.WaitForLevel();
        game.FillBar(7);
        ComeBack();
        Assert.True(driver.Shows("The trial was lost."));

        // Both ways out have to keep the unsaved change. With the lost trial before them that
        // makes three trials, and the lives must still be 5.
        foreach (var way in new Action[] { () => driver.Press(Key.F2), LeaveBySettings })
        {
            driver.Press(Key.F5);
            game.WaitForLevel();
            way();
            ComeBack();
            Assert.True(driver.Shows("The trial was left.") && LevelDraft.Current.HasChanges);
        }
        Assert.Equal(5, GameManager.PlayerData.LifeNum);
        Assert.Empty(Directory.GetFiles(content, "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void ALevelThatCannotBeSavedStaysOpen()
    {
        var driver = game.Driver;
        OpenLevel(NewLevel);
        // A file called Assets stands where saving needs a folder, so saving fails. Closing and
        // opening another level both save first, and so both are held back until it is deleted.
        File.WriteAllText(Path.Combine(content, "Assets"), "in the way");
        driver.Tap(Cell(4, 4));
        driver.Tap("Close");
        driver.Advance(0.5f);
        Assert.True(driver.Shows($"Level {NewLevel} is not saved") && driver.Shows("总数:1"));
        OpenLevel(30);
        Assert.Equal(NewLevel, LevelDraft.Current.LevelIndex);

        File.Delete(Path.Combine(content, "Assets"));
        driver.Escape();
        driver.Advance(0.5f);
        Assert.False(GameManager.UI.HasUIForm(nameof(DavoZuzad_LevelTypePanel)));
        Assert.Single(Directory.GetFiles(content, "*", SearchOption.AllDirectories));
        Assert.True(driver.Shows($"{NewLevel}")); // on the map's level button
    }

    [Fact]
    public void WhatWasDrawnCanBeChangedAndThrownAway()
    {
        var driver = game.Driver;
        OpenLevel(2);
        driver.Tap("ClearLevelBtn");
        driver.Escape(); // takes the question back
        Assert.True(driver.Shows("总数:21"));
        driver.Tap("ClearLevelBtn");
        driver.TapText("Remove all tiles");
        driver.Advance(0.1f);
        Assert.True(driver.Shows("总数:0"));
        driver.Press(Key.Z, control: true);
        Assert.True(driver.Shows("总数:21") && !LevelDraft.Current.HasChanges);

        driver.Tap("Move");
        // Takes the first tile of the last layer, so the check below can tell whether the drag
        // kept it on its own layer.
        var (layer, cell) = LevelDraft.Current.AllLayerTileDict.Select(layer => (layer.Key, layer.Value.Keys.First())).Last();
        driver.Drag(Cell(cell), Cell(0));
        Assert.True(LevelDraft.Current.AllLayerTileDict.Has(layer, 0) && !LevelDraft.Current.AllLayerTileDict.Has(layer, cell));
        driver.Tap("Undo");
        Assert.False(LevelDraft.Current.HasChanges);

        OpenLevel(NewLevel);
        driver.Tap(Cell(4, 4));
        RightClick(Cell(4, 4));
        OpenLevel(30); // an empty board holds nobody back
        Assert.Equal(30, LevelDraft.Current.LevelIndex);
        Assert.Empty(Directory.GetFiles(content, "*", SearchOption.AllDirectories));
    }

    void LeaveBySettings()
    {
        game.Driver.Escape();
        game.Driver.Advance(0.5f);
        game.Driver.Tap("Quit");
    }

    void ComeBack()
    {
        // The panel's presence ends the wait; the extra half second gives it time to settle before
        // the next key or tap.
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(DavoZuzad_LevelTypePanel)), 20, "the way back");
        game.Driver.Advance(0.5f);
    }

    void OpenLevel(int number)
    {
        // Selects the old number first, so that typing replaces it instead of adding to it. Enter
        // is what opens the level.
        game.Driver.Tap("LevelNum_InputField");
        game.Driver.Press(Key.A, control: true);
        game.Driver.Type($"{number}");
        game.Driver.Press(Key.Enter);
        game.Driver.Advance(0.1f);
    }

    void RightClick(Vector2 place)
    {
        game.Driver.Stage.Input.PressRight(place);
        game.Driver.Stage.Input.ReleaseRight(place);
        game.Driver.AdvanceFrames(1);
    }

    Vector2 Cell(int cell) => Cell(CellGrid.ColumnOf(cell), CellGrid.RowOf(cell));

    /// <summary>
    /// The inverse of DraftBoard.CellAt: cells are 60 apart with column 7 of row 7 at 0, 0. Rows
    /// count downwards while y grows upwards, so cell 0 is at -420, 420.
    /// </summary>
    Vector2 Cell(int column, int row) => game.Driver.Find("TileMap_Point").ToCanvas(new(60 * column - 420, 420 - 60 * row));
}
