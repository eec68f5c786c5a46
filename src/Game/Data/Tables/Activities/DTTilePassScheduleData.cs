namespace Velmora.Game.Data;

/// <summary>The periods of the season pass.</summary>
public sealed class DTTilePassScheduleData
{
    public List<TilePassSchedule> TilePassSchedules { get; init; } = [];

    public DateTime GetNowActiveActivityEndTime() => TilePassSchedules.Running()?.EndTimeDT ?? Cell.NoDate;

    /// <summary>The pass of the period that the player is in; -1 outside of one.</summary>
    public int GetNowActiveActivityID() => TilePassSchedules.Find(row => row.EndTimeDT == TilePassModel.Instance.EndTime)?.ActivityID ?? -1;

    public int GetCurPeriodsIdByEndDateTime(DateTime endDateTime) =>
        TilePassSchedules.Find(row => row.StartTimeDT < endDateTime && row.EndTimeDT == endDateTime)?.PeriodsID ?? 0;
}

public sealed class TilePassSchedule : Schedule
{
    public int ID { get; init; }
    public int ActivityID { get; init; }
    public int PeriodsID { get; init; }
}
