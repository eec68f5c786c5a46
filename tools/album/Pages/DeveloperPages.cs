using Velmora.Game;

namespace Velmora.Album.Pages;

/// <summary>The developers' window over the map.</summary>
public sealed class DeveloperPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        .. new[] { "Console", "System", "Environment", "Operations" }.Select(page => new Page($"developer-{page.ToLowerInvariant()}", driver => Open(driver, page))),
    ];

    static void Open(StageDriver driver, string page)
    {
        GameManager.StartGame();
        driver.AdvanceUntil(() => GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.None }, what: "the map");
        driver.Press(Key.F1);
        driver.Advance(0.1f);
        driver.TapText(page);
    }
}
