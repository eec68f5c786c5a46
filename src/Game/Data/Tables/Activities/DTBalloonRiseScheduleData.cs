namespace Velmora.Game.Data;

/// <summary>The periods of the balloon race.</summary>
public sealed class DTBalloonRiseScheduleData
{
    public List<BalloonRiseSchedule> BalloonRiseSchedules { get; init; } = [];

    public DateTime GetNowActiveActivityEndTime() => BalloonRiseSchedules.Running()?.EndTimeDT ?? Cell.NoDate;

    /// <summary>The race of the period that the player is in; -1 outside of one.</summary>
    public int GetNowActiveActivityID() =>
        BalloonRiseSchedules.Find(row => row.EndTimeDT == BalloonRiseModel.Instance.Data.endTime)?.ActivityID ?? -1;
}

public sealed class BalloonRiseSchedule : Schedule
{
    public int ID { get; init; }
    public int ActivityID { get; init; }
}
