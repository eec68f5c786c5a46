namespace Velmora.Game.BalloonRace;

/// <summary>The player's score in the race is their wins in a row.</summary>
static class BalloonRaceScore
{
    public static void RecordWin()
    {
        var race = BalloonRiseModel.Instance;
        if (race.Data.stageEndTime.HasPassed() || !Outside.Network.IsReachable) return;
        race.WinningStreakTimes++;
        race.Score = race.WinningStreakTimes;
        race.ScoreChange = true;
        race.CheckIsFinishStage |= race.Score >= race.StageTarget;
    }
}
