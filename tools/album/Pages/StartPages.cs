/*
 * Pictures the start of the game: the pages call GameManager.StartGame, and the last one runs
 * until a node named LeavingSplash appears, then 0.2 seconds more.
 */
namespace Velmora.Album.Pages;

/// <summary>What the player sees before there is a map.</summary>
public sealed class StartPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("splash", _ => GameManager.StartGame()) { Seconds = 1.6f },
        new("splash-tall", _ => GameManager.StartGame()) { Seconds = 1.2f, Size = (1080, 2400) },
        new("splash-leaves", driver =>
        {
            GameManager.StartGame();
            driver.AdvanceUntil(() => driver.Stage.Root.Find("LeavingSplash") != null, what: "the end of the splash");
        }) { Seconds = 0.2f },
    ];
}
