/*
 * Decides for two steps of the map whether the race has something to show. Each call either shows
 * a screen or ends its step at once, with the same ProcessType in both branches. RefreshEntrance
 * stands apart and only updates the map button.
 */
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.BalloonRace;

/// <summary>The balloon race on the map: its invitation and its result.</summary>
static class BalloonRaceSteps
{
    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    public static void InviteToBalloonRace()
    {
        var model = BalloonRiseModel.Instance;
        // Stage 0 means that nothing was started in this period.
        var isDue = GameManager.Network.IsOnline && Race.CheckIsOpen && Race.Stage == 0 && !model.PoppedStartMenu;
        if (!isDue || SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop())
        {
            End(ProcessType.ShowBalloonRiseStartMenu);
            return;
        }
        // Set before the menu shows, so a repeated call ends the step instead of inviting again.
        model.PoppedStartMenu = true;
        Show(ProcessType.ShowBalloonRiseStartMenu, nameof(BalloonRiseStartMenu));
    }

    public static void ShowBalloonRaceResult()
    {
        if (GameManager.Network.IsOnline && Race.IsStageOver) Show(ProcessType.ShowBalloonRiseRewardProcess, nameof(BalloonRiseMainMenu));
        else End(ProcessType.ShowBalloonRiseRewardProcess);
    }

    /// <summary>
    /// Does nothing while there is no Hud or no entrance on it.
    /// </summary>
    public static void RefreshEntrance() => Hud?.Entrance<BalloonRiseEntrance>()?.Refresh();
}
