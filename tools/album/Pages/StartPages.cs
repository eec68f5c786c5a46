using Velmora.Game;

namespace Velmora.Album.Pages;

/// <summary>What the player sees before there is a map.</summary>
public sealed class StartPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("splash", driver => Start()) { Seconds = 1.6f },
        new("splash-tall", driver => Start()) { Seconds = 1.2f, Size = (1080, 2400) },
        new("splash-leaves", driver =>
        {
            Start();
            driver.AdvanceUntil(() => driver.Stage.Root.Find("LeavingSplash") != null, what: "the end of the splash");
        }) { Seconds = 0.2f },
    ];

    static void Start() => GameManager.StartGame();
}
