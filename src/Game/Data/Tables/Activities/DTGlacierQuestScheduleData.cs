/*
 * Answers which week of the quest runs and when a week ends; without a match the id is -1 and the
 * time Cell.NoDate.
 */
namespace Velmora.Game.Data;

/// <summary>The weeks of the glacier quest.</summary>
public sealed class DTGlacierQuestScheduleData
{
    public List<GlacierQuestScheduleDatas> GlacierQuestScheduleDatas { get; init; } = [];

    public int GetNowActiveActivityID() => GlacierQuestScheduleDatas.Running()?.ActivityID ?? -1;

    public DateTime GetNowActiveActivityEndTime() => GlacierQuestScheduleDatas.Running()?.EndTimeDT ?? Cell.NoDate;

    /// <summary>
    /// Also finds weeks that aren't running, as it goes by the id alone.
    /// </summary>
    public DateTime GetActiveEndTimeByActivityID(int id) =>
        GlacierQuestScheduleDatas.Find(row => row.ActivityID == id)?.EndTimeDT ?? Cell.NoDate;
}

public sealed class GlacierQuestScheduleDatas : Schedule
{
    public int ID { get; init; }
    public int ActivityID { get; init; }
}
