namespace Velmora.Album.Pages;

/// <summary>The level screen, from the first drop to the win.</summary>
public sealed class PuzzlePages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("level-start", driver => Open(driver, 1)),
        new("level-play", driver =>
        {
            var panel = Open(driver, 21);
            for (var i = 0; i < 5; i++) TapAny(driver, panel);
        }),
    ];

    static DavoZuzadPanel Open(StageDriver driver, int level)
    {
        driver.Stage.Root.Add(GameManager.Instance);
        driver.Stage.Root.Add(new Sprite("Area1_Land"), 0);
        GameManager.DataTable.CreateDataTable<DTLevelID>().ReadNow("DTLevelID");
        GameManager.DataTable.CreateDataTable<DTLevelTypeID>().ReadNow("DTLevelTypeID");
        GameManager.PlayerData.NowLevel = level;
        GameManager.UI.ShowUIForm(nameof(DavoZuzadPanel));
        driver.Advance(3);
        return (DavoZuzadPanel)GameManager.UI.GetUIForm(nameof(DavoZuzadPanel))!;
    }

    static void TapAny(StageDriver driver, DavoZuzadPanel panel)
    {
        var tile = panel.Play.Board.Tiles.First(tile => !tile.IsBeCover);
        driver.Tap(panel.Find<BoardView>()![tile]);
        driver.Advance(0.5f);
    }
}
