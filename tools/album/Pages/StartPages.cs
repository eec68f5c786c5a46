using Velmora.Game;

namespace Velmora.Album.Pages;

/// <summary>What the player sees before there is a map.</summary>
public sealed class StartPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("splash", driver => Start()) { Seconds = 1.6f },
        new("splash-tall", driver => Start()) { Seconds = 1.2f, Size = (1080, 2400) },
    ];

    static void Start() => GameManager.StartGame();
}
