/*
 * Decides whether the rating question is due and runs it as a step of the map. IsRatingDue only
 * asks, while AskForRating asks again with isSave true and then shows one of two menus or ends the
 * step at once. Every path has to reach End for ShowRate, or the step would stay open.
 */
using System.Collections;
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Map;

/// <summary>The question whether the player likes the game.</summary>
static class RatingSteps
{
    public static bool IsRatingDue() => IsRatingDue(isSave: false);

    static bool IsRatingDue(bool isSave)
    {
        var player = GameManager.PlayerData;
        // The checks stop at the first that is true, so with isSave true the later ones aren't
        // called.
        return player.IsShowRateByLevel(player.NowLevel, isSave)
            || player.IsShowRateByWinCount(isSave)
            || player.IsShowRateByUnlockBG(isSave);
    }

    public static void AskForRating()
    {
        HideMask();
        if (!IsRatingDue(isSave: true))
        {
            End(ProcessType.ShowRate);
            return;
        }
        var menu = GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Show_Rate_Us_Menu, true) ? "RateUsMenu" : "EvaluationMenu";
        Show(
            ProcessType.ShowRate, menu, endsStep: true,
            shown: () => GameManager.UI.GetUIForm(menu)?.SetHideAction(() => GameManager.Instance.Run(EndOnceThanked())));
    }

    /// <summary>The thanks would hang over the next page.</summary>
    static IEnumerator EndOnceThanked()
    {
        // Holds the step open while a WeakHintMenu is still up.
        yield return Wait.Until(() => !GameManager.UI.HasUIForm(nameof(WeakHintMenu)));
        End(ProcessType.ShowRate);
    }
}
