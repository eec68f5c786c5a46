/*
 * Decides which league menu the map opens, one process for each step. A step first brings the term
 * up to date through CheckIsOpen, then either shows its menu or ends its process. The result takes
 * a detour: ShowResult waits for the last scores before it opens the menu.
 */
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.League;

/// <summary>The league on the map: its welcome, its result and the question for a name.</summary>
static class LeagueSteps
{
    public static void WelcomeToLeague()
    {
        var league = GameManager.Task.PersonRankManager;
        // Called for its effect on the state alone: its answer is still false for a player who
        // hasn't been welcomed.
        league.CheckIsOpen();
        // The level is checked here because the state doesn't tell whether the league is unlocked.
        if (!GameManager.Network.IsOnline || league is not { TaskState: PersonRankState.None, HasShownTodayWelcome: false }
            || GameManager.PlayerData.NowLevel < Constant.GameConfig.UnlockPersonRankGameLevel || !Outside.ReachesOthers)
        {
            End(ProcessType.PersonRankStart);
            return;
        }
        league.HasShownTodayWelcome = true;
        Show(ProcessType.PersonRankStart, nameof(PersonRankWelcomeMenu));
        GameManager.Firebase.RecordMessageByEvent("PersonRank_Start");
    }

    public static void ShowLeagueResult()
    {
        var league = GameManager.Task.PersonRankManager;
        // CheckIsOpen has to come first, as it turns a term that has run out from Playing to
        // Finished.
        var hasFinished = league.CheckIsOpen() && league.TaskState == PersonRankState.Finished;
        if (hasFinished && GameManager.Network.IsOnline) ShowResult();
        else End(ProcessType.PersonRankFinish);
    }

    /// <summary>Once the last scores are in, unless the player has gone on to something else meanwhile.</summary>
    public static void ShowResult() => PersonRankModel.Instance.ReadFinalScores(() =>
    {
        // The answer may take up to three seconds, in which the rewards may have been claimed or
        // the player may have left the map, so state, scene and menu are checked only now.
        if (PersonRankModel.Instance.TaskState != PersonRankState.Finished) return;
        if (GameManager.Scene.SceneType == SceneType.Map && !GameManager.UI.HasUIForm(nameof(PersonRankFinishedMenu)))
            StartUnlessElsewhere(ProcessType.PersonRankFinish, () => Show(ProcessType.PersonRankFinish, nameof(PersonRankFinishedMenu)));
    });

    public static void AskForLeagueName()
    {
        var league = GameManager.Task.PersonRankManager;
        // Playing begins once the player's first entry is written, so the question never comes
        // before there is a place in a group.
        if (!league.CheckIsOpen()
            || league.TaskState != PersonRankState.Playing
            || GameManager.PlayerData.RecordSetPlayerName
            || !Outside.ReachesOthers)
        {
            End(ProcessType.ShowPersonRankChangeName);
            return;
        }
        Show(ProcessType.ShowPersonRankChangeName, nameof(PersonRankMenu));
        GameManager.Firebase.RecordMessageByEvent("PersonRank_NamingGuide");
    }
}
