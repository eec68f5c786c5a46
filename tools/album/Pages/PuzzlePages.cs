namespace Velmora.Album.Pages;

/// <summary>The level screen, from the first drop to the win, and how a level ends.</summary>
public sealed class PuzzlePages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("level-1", driver => Open(driver, 1)),
        new("level-play", driver =>
        {
            var panel = Open(driver, 128);
            for (var i = 0; i < 5; i++) TapAny(driver, panel);
        }),
        new("level-won", driver => ShowPage(driver, nameof(GameWellDonePanel), new LevelWin(128, 75, 3))) { Seconds = 2 },
        new("level-lost", driver => ShowPage(driver, nameof(ShopBuyItemPanel), new ContinueOffer(900, () => { }))),
        new("quit-question", driver => ShowPage(driver, nameof(TopSureQuitPanel), null)),
    ];

    /// <summary>Starts the whole game at a level and goes in.</summary>
    static DavoZuzadPanel Open(StageDriver driver, int level)
    {
        GameManager.StartGame();
        driver.AdvanceUntil(() => GameManager.Procedure.CurrentProcedure is ProcedureMap, 60, "the map");
        GameManager.PlayerData.NowLevel = level;
        GameManager.PlayerData.RecordSkillUnlock(TotalItemType.Prop_Back);
        GameManager.PlayerData.RecordSkillUnlock(TotalItemType.Prop_ChangePos);
        GameManager.PlayerData.RecordSkillUnlock(TotalItemType.Prop_Absorb);
        GameManager.PlayerData.RecordSkillUnlock(TotalItemType.Prop_Grab);
        ProcedureUtil.ProcedureMapToGame();
        driver.AdvanceUntil(() => GameManager.UI.GetUIForm(nameof(DavoZuzadPanel)) is { Active: true }, 30, "the level");
        driver.Advance(3);
        return GameManager.UI.GetUIForm<DavoZuzadPanel>()!;
    }

    static void ShowPage(StageDriver driver, string form, object? data)
    {
        Open(driver, 1);
        GameManager.UI.ShowUIForm(form, userData: data);
    }

    static void TapAny(StageDriver driver, DavoZuzadPanel panel)
    {
        var tile = panel.Play.Board.Tiles.First(tile => tile is { IsBeCover: false, AttachLogic: null });
        driver.Tap(panel.Find<BoardView>()![tile]);
        driver.Advance(0.5f);
    }
}
