using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.BalloonRace;

/// <summary>The balloon race on the map: its invitation and its result.</summary>
static class BalloonRaceSteps
{
    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    public static void InviteToBalloonRace()
    {
        var isDue = GameManager.Network.IsOnline && Race.CheckIsOpen && Race.Stage == 0 && !BalloonRiseModel.Instance.PoppedStartMenu
            && !SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop();
        if (isDue) Show(ProcessType.ShowBalloonRiseStartMenu, nameof(BalloonRiseStartMenu));
        else End(ProcessType.ShowBalloonRiseStartMenu);
    }

    public static void ShowBalloonRaceResult()
    {
        if (GameManager.Network.IsOnline && Race.IsStageOver) Show(ProcessType.ShowBalloonRiseRewardProcess, nameof(BalloonRiseMainMenu));
        else End(ProcessType.ShowBalloonRiseRewardProcess);
    }

    public static void RefreshEntrance() => Hud?.Entrance<BalloonRiseEntrance>()?.Refresh();
}
