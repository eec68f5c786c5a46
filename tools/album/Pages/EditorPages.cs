using Velmora.Game.Puzzle;

namespace Velmora.Album.Pages;

/// <summary>The level editor with a level of the game, as it is drawn and as it will be played.</summary>
public sealed class EditorPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("editor", driver => Open(driver, 128)),
        new("editor-look", driver =>
        {
            Open(driver, 128);
            driver.Press(Key.V);
            driver.Stage.Input.Move(new(0, 290));
        }),
    ];

    static void Open(StageDriver driver, int level)
    {
        ReachMap(driver);
        GameManager.PlayerData.NowLevel = level;
        DavoZuzad_LevelTypePanel.Open();
        driver.Advance(0.5f);
        driver.Press(Key.PageDown);
    }
}
