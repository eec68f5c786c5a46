/*
 * Checks whether a change in the player's items is exactly what the frog's pond or one sold row of
 * the endless chest gives.
 */
namespace Velmora.Tests;

/// <summary>What the frog and the endless chest sell. It reads the tables itself: a witness may look before the game has.</summary>
static class ProgressBelongings
{
    /// <summary>
    /// Tries each suffix of the leaves' rewards, from all of them down to the last leaf alone; an
    /// empty rest isn't tried.
    /// </summary>
    public static bool IsRestOfThePond(List<KeyValuePair<TotalItemType, int>> change)
    {
        var pond = Read<DTFrogJumpData>();
        var leaves = Enumerable.Range(1, pond.MaxLevel).Select(pond.GetReward).ToList();
        return Enumerable.Range(0, leaves.Count).Any(from => IsSumOf(change, leaves.Skip(from)));
    }

    public static bool IsOneSoldChest(List<KeyValuePair<TotalItemType, int>> change) => Read<DTEndlessTreasureData>().EndlessTreasureDatas
        .Exists(row => row.ProductID > 0 && IsSumOf(change, row.RewardIdsDict.Select(item => (item.Key, item.Value))));

    /// <summary>
    /// Prizes of one type are added up first, so 50 and 100 coins match a single change of 150.
    /// Endless items are left out.
    /// </summary>
    public static bool IsSumOf(List<KeyValuePair<TotalItemType, int>> change, IEnumerable<(TotalItemData Item, int Count)> prizes) => prizes
        .Where(prize => !prize.Item.IsEndless())
        .AggregateBy(prize => prize.Item.TotalItemType, 0, (sum, prize) => sum + prize.Count)
        .ToHashSet().SetEquals(change);

    static T Read<T>() where T : class, new() =>
        TableReader.Read<T>(typeof(T).Name, Stage.Current.Assets.ReadBytes($"Tables/{typeof(T).Name}.json"));
}
