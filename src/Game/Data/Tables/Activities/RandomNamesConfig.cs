namespace Velmora.Game.Data;

/// <summary>Names for rivals that the game plays itself.</summary>
public sealed class RandomNamesConfig
{
    public List<RobotName> RandomNames { get; init; } = [];

    public string GetRandomName() => Stage.Current.Random.Pick(RandomNames).Name;
}

public sealed class RobotName
{
    public int ID { get; init; }
    public string Name { get; init; } = "";
}
