using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Duel;

/// <summary>The duel on the map: its invitation and its result.</summary>
static class DuelSteps
{
    const float SecondsBeforeResult = 1;

    static PkGameModel Duel => PkGameModel.Instance;

    /// <summary>After a level it comes by itself only with a result, or once to invite.</summary>
    public static void ShowDuel()
    {
        var hasResult = Duel.PkGameStatus == PkGameStatus.Over;
        var isOpen = Duel.IsActivityOpen || Duel is { IsCanOpenByTime: true, IsCanOpenByLevel: true };
        var isInvited = isOpen && (IsColdStart || Duel is { IsActivityOpen: false, IsHaveAutoOpenPanel: false });
        if (!hasResult && !isInvited || !Outside.ReachesOthers)
        {
            EndSteps();
            return;
        }
        if (!IsColdStart) Duel.IsHaveAutoOpenPanel = true;
        if (hasResult) ShowResult();
        else if (SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop()) EndSteps();
        else ShowStart(isUnasked: true);
    }

    public static void ShowStart(bool isUnasked)
    {
        if (!Duel.IsActivityOpen) GameManager.Firebase.RecordMessageByEvent("PKMatch_Show", ("State", isUnasked ? 1 : 0));
        Show(ProcessType.ShowPkGame, nameof(PkGameStartPanel));
    }

    /// <summary>Once the rival's last score is in, unless the player has gone on to something else meanwhile.</summary>
    public static void ShowResult() => Duel.ReadFinalScore(() =>
    {
        if (GameManager.Scene.SceneType != SceneType.Map || GameManager.UI.GetAllLoadedUIForms().Any(form => form is DuelResult)) return;
        if (Duel.PkGameStatus != PkGameStatus.Over) return;
        GameManager.UI.GetUIForm<PkGameStartPanel>()?.StepAside(); // the step goes on with the result
        if (IsPlayerElsewhere)
        {
            EndSteps();
            return;
        }
        var panel = Duel.PkGameOverStatus switch
        {
            PkGameOverStatus.Win => nameof(PkGameWinPanel),
            PkGameOverStatus.Lose => nameof(PkGameFailPanel),
            _ => nameof(PkGameDeucePanel),
        };
        Show(panel, EndSteps);
    });

    /// <summary>The time has run out: the result comes by itself once nothing else is before the map.</summary>
    public static void QueueResult() => GameManager.Task.AddDelayTriggerTask(SecondsBeforeResult, () => OnceMapIsFree(() =>
    {
        if (!Outside.ReachesOthers || Duel.PkGameStatus != PkGameStatus.Over) return;
        GameManager.Process.Register(ProcessType.ShowPkGameOver, 0, ShowResult);
        GameManager.Process.ExecuteProcess();
    }));

    public static void EndSteps()
    {
        End(ProcessType.ShowPkGameOver);
        End(ProcessType.ShowPkGame);
    }
}
