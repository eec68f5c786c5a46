using Velmora.Game.LevelFlow;

namespace Velmora.Game.Duel;

/// <summary>The kart duel: one rival, some minutes, and flags for every win. See <see cref="PkGameModel"/>.</summary>
sealed class DuelFeature : Feature, ILevelGuest
{
    public override DeveloperSection DeveloperRows => new("Duel",
    [
        DeveloperTools.Switch("Duels despite the remote setting", PkGameModel.ForceOpenKey),
        new DeveloperButton("Duel: win a level", () => Duel.Win()),
        new DeveloperButton("Skip to the duel's end", () =>
        {
            if (Duel.PkGameStatus == PkGameStatus.Playing) Stage.Current.Clock.Skip(Duel.LocalEndDateTime - MapSteps.Now);
        }),
        DeveloperTools.Opener("Open the duel", () => GameManager.UI.ShowUIForm(nameof(PkGameStartPanel))),
    ]);

    static PkGameModel Duel => PkGameModel.Instance;

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new PkGameEntrance()];

    public IEnumerable<BaseGameFailPanel> MakeLosePages() => [new PkGameLose()];

    public override void OnLevelWon()
    {
        if (Duel.IsDuelLevel) Duel.Win();
    }

    public override void OnLevelLost() => Duel.Lose();

    public override void AddPictures()
    {
        KartArt.Register();
        TrackArt.Register();
    }
}
