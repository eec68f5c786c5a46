using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Duel;

/// <summary>The duel on the map: its invitation and its result.</summary>
static class DuelSteps
{
    public static void ShowDuel()
    {
        var duel = PkGameModel.Instance;
        if (!IsColdStart)
        {
            // after a level it comes by itself only with a result, or once to invite
            var isInvited = duel is { IsActivityOpen: false, IsHaveAutoOpenPanel: false, IsCanOpenByLevel: true, IsCanOpenByTime: true };
            var hasResult = duel is { IsActivityOpen: true, PkGameStatus: PkGameStatus.Over };
            if (!Outside.Network.IsReachable || !(isInvited || hasResult))
            {
                End(ProcessType.ShowPkGame);
                return;
            }
            duel.IsHaveAutoOpenPanel = true;
        }
        OpenDuel(duel);
    }

    static void OpenDuel(PkGameModel duel)
    {
        const ProcessType step = ProcessType.ShowPkGame;
        var isOpen = duel.IsActivityOpen || duel is { IsCanOpenByTime: true, IsCanOpenByLevel: true };
        if (!Outside.Network.IsReachable || !isOpen)
        {
            End(step);
        }
        else if (duel.PkGameStatus == PkGameStatus.Over)
        {
            duel.RemoveListen();
            Show(step, duel.PkGameOverStatus switch
            {
                PkGameOverStatus.Win => "PkGameWinPanel",
                PkGameOverStatus.Lose => "PkGameFailPanel",
                _ => "PkGameDeucePanel",
            }, UIFormType.PopupUI);
        }
        else if (SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop())
        {
            End(step);
        }
        else
        {
            if (!duel.IsActivityOpen) GameManager.Firebase.RecordMessageByEvent("PKMatch_Show", ("State", 1));
            Show(step, "PkGameStartPanel", UIFormType.PopupUI);
        }
    }
}
