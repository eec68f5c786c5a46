namespace Velmora.Game.Data;

/// <summary>The beanstalk's ladder: what a streak of wins pays, phase by phase.</summary>
public sealed class DTClimbBeanstalkTaskData
{
    public List<ClimbBeanstalkTaskDatas> ClimbBeanstalkTaskDatas { get; init; } = [];

    /// <summary>The rungs of the current phase.</summary>
    public List<ClimbBeanstalkTaskDatas> RecentClimbBeanstalkTaskDatas { get; } = [];

    public List<ClimbBeanstalkTaskDatas> GetRecentClimbBeanstalkTaskDatas() => RecentClimbBeanstalkTaskDatas;

    public bool CheckTargetActivityIDAndPhaseIDExist(int activityID, int phaseID) =>
        ClimbBeanstalkTaskDatas.Exists(row => row.ActivityID == activityID && row.PhaseID == phaseID);

    /// <summary>One rung for each win up to the phase's last reward, blank where nothing is paid; for an unknown phase, all rows.</summary>
    public void FilterTaskDatas(int activityID, int phaseID)
    {
        var phase = new Queue<ClimbBeanstalkTaskDatas>(ClimbBeanstalkTaskDatas.Where(row =>
            row.ActivityID == activityID && row.PhaseID == phaseID));
        var height = phase.Count == 0 ? -1 : phase.Max(row => row.TargetNum);
        RecentClimbBeanstalkTaskDatas.Clear();
        if (height < 1) RecentClimbBeanstalkTaskDatas.AddRange(ClimbBeanstalkTaskDatas);
        for (var target = 1; target <= height; target++)
        {
            var isPaid = phase.TryPeek(out var next) && next.TargetNum == target;
            RecentClimbBeanstalkTaskDatas.Add(isPaid ? phase.Dequeue() : new(activityID, target));
        }
    }
}

public sealed class ClimbBeanstalkTaskDatas() : RewardRow
{
    /// <summary>A rung without a reward.</summary>
    public ClimbBeanstalkTaskDatas(int activityID, int targetNum) : this()
    {
        ID = -1;
        Index = -1;
        ChestType = -1;
        Target = TaskTarget.LevelPass;
        (ActivityID, TargetNum) = (activityID, targetNum);
    }

    public long ID { get; init; }
    public int ActivityID { get; init; }
    public int PhaseID { get; init; }
    public int Index { get; init; }
    public TaskTarget Target { get; init; }

    /// <summary>The streak of wins that reaches this rung.</summary>
    public int TargetNum { get; init; }

    /// <summary>Which chest is drawn; below 1 for none.</summary>
    public int ChestType { get; init; }
}
