/*
 * Makes one page for each tab of the window that F1 opens, with two log entries written before it
 * opens.
 */
namespace Velmora.Album.Pages;

/// <summary>The developers' window over the map.</summary>
public sealed class DeveloperPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        .. new[] { "Console", "System", "Environment", "Operations" }.Select(page =>
            new Page($"developer-{page.ToLowerInvariant()}", driver => Open(driver, page))),
    ];

    static void Open(StageDriver driver, string page)
    {
        ReachMap(driver);
        Log.Info("Level 12 begins");
        Log.Warning("The task \"adverts\" isn't done after 2 s: going on without it");
        driver.Press(Key.F1);
        driver.Advance(0.1f);
        driver.TapText(page);
    }
}
