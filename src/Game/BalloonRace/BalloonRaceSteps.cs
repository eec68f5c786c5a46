using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.BalloonRace;

/// <summary>The balloon race on the map: its invitation and its result.</summary>
static class BalloonRaceSteps
{
    public static void InviteToBalloonRace()
    {
        var race = BalloonRiseModel.Instance;
        if (!IsOnline
            || SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop()
            || !race.CheckIsOpen()
            || race.PoppedStartMenu
            || race.Data.stage != 0)
        {
            End(ProcessType.ShowBalloonRiseStartMenu);
            return;
        }
        race.PoppedStartMenu = true;
        Show(ProcessType.ShowBalloonRiseStartMenu, "BalloonRiseStartMenu", UIFormType.PopupUI, endsStep: true);
    }

    public static void ShowBalloonRaceResult()
    {
        var race = BalloonRiseModel.Instance;
        if (!IsOnline || !race.CheckIsFinishStage && !(IsSet(race.Data.stageEndTime) && HasPassed(race.Data.stageEndTime)))
            End(ProcessType.ShowBalloonRiseRewardProcess);
        else Show(ProcessType.ShowBalloonRiseRewardProcess, "BalloonRiseMainMenu", UIFormType.CenterUI, endsStep: true);
    }
}
