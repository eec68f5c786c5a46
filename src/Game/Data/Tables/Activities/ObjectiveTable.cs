namespace Velmora.Game.Data;

/// <summary>Goals that pay a reward when they are claimed.</summary>
public abstract class ObjectiveTable
{
    public List<ObjectiveData> ObjectiveDatas { get; init; } = [];

    public ObjectiveData? GetData(int id) => ObjectiveDatas.Find(row => row.ID == id);
}

/// <summary>Chains of goals: claiming one can offer the next.</summary>
public sealed class DTAllTimeObjective : ObjectiveTable;

/// <summary>Sets of goals that take turns from day to day.</summary>
public sealed class DTDailyObjective : ObjectiveTable;

public sealed class ObjectiveData
{
    public int ID { get; init; }
    public ObjectiveType Type { get; init; }
    public int TargetNum { get; init; }
    public TotalItemType RewardType { get; init; }
    public int RewardNum { get; init; }

    /// <summary>The goal that must be claimed first; 0 for none.</summary>
    public int PreObjective { get; init; }

    /// <summary>The daily set that the goal belongs to, from 1.</summary>
    public int TypeId { get; init; }
}
