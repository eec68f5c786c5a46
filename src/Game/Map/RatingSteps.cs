using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Map;

/// <summary>The question whether the player likes the game.</summary>
static class RatingSteps
{
    public static bool IsRatingDue() => IsRatingDue(isSave: false);

    static bool IsRatingDue(bool isSave)
    {
        var player = GameManager.PlayerData;
        return player.IsShowRateByLevel(NowLevel, isSave) || player.IsShowRateByWinCount(isSave) || player.IsShowRateByUnlockBG(isSave);
    }

    public static void AskForRating()
    {
        HideMask();
        if (!IsRatingDue(isSave: true)) End(ProcessType.ShowRate);
        else
        {
            Show(
                ProcessType.ShowRate,
                GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Show_Rate_Us_Menu, true) ? "RateUsMenu" : "EvaluationMenu");
        }
    }
}
