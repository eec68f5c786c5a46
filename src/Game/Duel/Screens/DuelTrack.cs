using Velmora.Game.Activities;

namespace Velmora.Game.Duel;

/// <summary>What the duel's start and its results share: the track, a title, the karts and the score.</summary>
public abstract class DuelTrack : ContestMenu
{
    private protected readonly StartingGrid grid;
    protected readonly PkSorce score;

    protected DuelTrack(string title, Skin skin) : base(TrackArt.Key) => Furnish(
    [
        new Ribbon(600, 140, skin, title) { Y = 850 },
        grid = new StartingGrid { Y = 170 },
        new Plaque(1020, 230) { Y = -90, Radius = 70, Children = [score = new PkSorce()] },
    ]);

    protected static PkGameModel Duel => PkGameModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        grid.ShowDrivers();
        score.Init();
        base.OnInit(group, completeAction, userData);
    }
}
