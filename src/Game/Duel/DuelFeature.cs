/*
 * Joins the duel to the map, the level flow and the developer tools, and leaves its rules to
 * PkGameModel. The start of a level notes the duel's status, and its win or loss is passed to the
 * model. On a duel level there are also an intro, a greeting and, before the win page, a turn in
 * which the flags are handed out.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Duel;

/// <summary>The kart duel: one rival, some minutes, and flags for every win. See <see cref="PkGameModel"/>.</summary>
sealed class DuelFeature : Feature, ILevelGuest
{
    const float SecondsAfterFlags = 1, SecondsAfterTaunt = 1.8f;

    public override DeveloperSection DeveloperRows => new("Duel",
    [
        DeveloperTools.Switch("Duels despite the remote setting", PkGameModel.ForceOpenKey),
        new DeveloperButton("Duel: win a level", () => Duel.Win()),
        new DeveloperButton("Skip to the duel's end", () =>
        {
            // Skips exactly the time that is left, and does nothing unless a duel is running.
            if (Duel.PkGameStatus == PkGameStatus.Playing) Stage.Current.Clock.Skip(Duel.LocalEndDateTime - Dates.Now);
        }),
        DeveloperTools.Opener("Open the duel", () => GameManager.UI.ShowUIForm(nameof(PkGameStartPanel))),
    ]);

    public string? IntroForm => Duel.IsDuelLevel ? nameof(PkReadyGoPanel) : null;

    static PkGameModel Duel => PkGameModel.Instance;

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new PkGameEntrance()];

    public IEnumerable<BaseGameFailPanel> MakeLosePages() => [new PkGameLose()];

    public Node? MakeGreeting() => Duel.IsDuelLevel ? new PkStartGameRewardPanel() : null;

    /// <summary>The flags of the win fly to the duel's score.</summary>
    public bool TakesTurnBeforeWinPage(Action goOn)
    {
        // False means that no turn is taken, and goOn stays uncalled.
        if (!Duel.IsDuelLevel) return false;
        var flags = Duel.PkItemFlyNum;
        var taunt = Duel.TauntAfter(flags);
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Pk, flags);
        RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.PkGameRewardPanel, autoGetReward: false,
            () => GameManager.Task.AddDelayTriggerTask(taunt == Taunt.None ? SecondsAfterFlags : SecondsAfterTaunt, goOn),
            () => GameManager.UI.ShowUIForm(nameof(PkGameShowPkScorePanel), userData: taunt));
        // The turn is taken: goOn comes later from the delayed task, after 1 second, or 1.8 when
        // there is a taunt to show.
        return true;
    }

    /// <summary>
    /// Keeps the status from before play, since the duel's time can run out during a level.
    /// </summary>
    public override void OnLevelStarting() => Duel.RecordEnterGameStatus = Duel.PkGameStatus;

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
