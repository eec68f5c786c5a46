/*
 * Tells which gold collection runs now and when it ends, searching anew at each call; with none
 * running the answers are -1 and Cell.NoDate.
 */
namespace Velmora.Game.Data;

/// <summary>When gold is collected.</summary>
public sealed class DTGoldCollectionScheduleData
{
    public List<GoldCollectionSchedule> GoldCollectionSchedules { get; init; } = [];

    public int GetNowActiveActivityID() => GoldCollectionSchedules.Running()?.ActivityID ?? -1;

    public DateTime GetNowActiveActivityEndTime() => GoldCollectionSchedules.Running()?.EndTimeDT ?? Cell.NoDate;
}

public sealed class GoldCollectionSchedule : Schedule
{
    public int ID { get; init; }
    public int ActivityID { get; init; }
}
