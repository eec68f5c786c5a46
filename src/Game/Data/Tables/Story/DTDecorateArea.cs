namespace Velmora.Game.Data;

/// <summary>The areas of the story map.</summary>
public sealed class DTDecorateArea
{
    public List<DecorateArea> decorateArea { get; init; } = [];

    public DecorateArea? GetDecorateArea(Predicate<DecorateArea> condition) => decorateArea.Find(condition);
}

public sealed class DecorateArea
{
    List<Reward>? reward;

    public int ID { get; init; }
    public string Name { get; init; } = "";

    /// <summary>What the finished area pays: item and count joined by a colon, entries by commas.</summary>
    public string RewardString { get; init; } = "";

    public List<Reward> Reward => reward ??= [.. RewardString.Split(',').Select(entry => new Reward(entry))];
}
