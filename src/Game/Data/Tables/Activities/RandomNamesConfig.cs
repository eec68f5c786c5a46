namespace Velmora.Game.Data;

/// <summary>Names for rivals that the game plays itself.</summary>
public sealed class RandomNamesConfig
{
    public List<RobotName> RandomNames { get; init; } = [];

    /// <summary>The start doesn't read it: whoever needs it first does.</summary>
    public static RandomNamesConfig Table =>
        GameManager.DataTable.GetDataTable<RandomNamesConfig>()?.Data
        ?? (GameManager.DataTable.GetDataTable<RandomNamesConfig>()
            ?? GameManager.DataTable.CreateDataTable<RandomNamesConfig>()).ReadNow();

    public string GetRandomName() => Stage.Current.Random.Pick(RandomNames).Name;
}

public sealed class RobotName
{
    public int ID { get; init; }
    public string Name { get; init; } = "";
}
