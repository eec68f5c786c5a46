namespace Velmora.Game.Kitchen;

/// <summary>Where tapped tiles wait, kind beside kind. A kind keeps its place among the others even while none of it is here.</summary>
public sealed class ChosenBar
{
    public const int Slots = 7, SetSize = 3;

    readonly OrderedDictionary<int, List<FoodTile>> groups = [];

    /// <summary>From the first slot on. Sets that are about to merge are among them, so there may be more than the slots.</summary>
    public IEnumerable<FoodTile> Tiles => groups.Values.SelectMany(group => group);

    /// <summary>The tiles that belong to no complete set.</summary>
    public int Held => groups.Values.Sum(group => group.Count % SetSize);

    public bool IsFull => Held >= Slots;

    public bool IsNearlyFull => Held >= Slots - 1;

    public int HeldOf(int kind) => groups.TryGetValue(kind, out var group) ? group.Count % SetSize : 0;

    /// <summary>Answers the set that the tile completes, if it does.</summary>
    internal FoodTile[]? Add(FoodTile tile)
    {
        if (!groups.TryGetValue(tile.Kind, out var group)) groups[tile.Kind] = group = [];
        group.Add(tile);
        return group.Count % SetSize == 0 ? [.. group[^SetSize..]] : null;
    }

    internal void Remove(FoodTile[] set) => groups[set[0].Kind].RemoveAll(set.Contains);

    internal void Clear() => groups.Clear();
}
