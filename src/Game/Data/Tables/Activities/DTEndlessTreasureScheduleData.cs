/*
 * Finds a period of the endless chain, either the one that runs now or the first row with a given
 * activity id, and answers null where no row fits.
 */
namespace Velmora.Game.Data;

/// <summary>When the endless chain of chests is offered.</summary>
public sealed class DTEndlessTreasureScheduleData
{
    public List<EndlessTreasureScheduleData> EndlessTreasureScheduleDatas { get; init; } = [];

    public EndlessTreasureScheduleData? GetEndlessDataByDateTimeNow() => EndlessTreasureScheduleDatas.Running();

    public EndlessTreasureScheduleData? GetEndlessDataByActivityId(int activityId) =>
        EndlessTreasureScheduleDatas.Find(row => row.ActivityID == activityId);
}

public sealed class EndlessTreasureScheduleData : Schedule
{
    public int ActivityID { get; init; }

    public DateTime StartDateTime => StartTimeDT;

    public DateTime EndDateTime => EndTimeDT;

    /// <summary>
    /// The end moment itself still belongs to the period, as the comparison is strict.
    /// </summary>
    public bool IsOver => Dates.Now > EndTimeDT;
}
