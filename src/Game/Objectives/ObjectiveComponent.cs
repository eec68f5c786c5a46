namespace Velmora.Game.Objectives;

/// <summary>Daily and all-time objectives.</summary>
public sealed partial class ObjectiveComponent : FrameworkComponent
{
    /// <summary>Reads the tables; nobody waits for them.</summary>
    public void Initialize()
    {
        var tables = GameManager.DataTable;
        if (!tables.HasDataTable<DTAllTimeObjective>()) tables.CreateDataTable<DTAllTimeObjective>().ReadData(nameof(DTAllTimeObjective));
        if (!tables.HasDataTable<DTDailyObjective>()) tables.CreateDataTable<DTDailyObjective>().ReadData(nameof(DTDailyObjective));
    }

    /// <summary>The objectives that levels count for, complete ones or the others. None is offered yet.</summary>
    public (List<int> Daily, List<int> AllTime) GetObjectiveStatusIdByLevel(bool isComplete) => ([], []);
}
