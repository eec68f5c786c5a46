using Velmora.Game;

namespace Velmora.Album.Pages;

/// <summary>Where the start leads.</summary>
public sealed class JourneyPages : AlbumPages
{
    public override IEnumerable<Page> Pages => [new("map", ReachMap)];

    static void ReachMap(StageDriver driver)
    {
        GameManager.StartGame();
        driver.AdvanceUntil(() => GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.None }, what: "the map");
    }
}
