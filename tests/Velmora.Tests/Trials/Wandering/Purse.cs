namespace Velmora.Tests;

/// <summary>The things that the player owns, with those that are still on their way to the eye.</summary>
static class Purse
{
    static readonly TotalItemType[] Kinds = Enum.GetValues<TotalItemType>();

    public static int Count(Func<TotalItemType, bool> counts) => Kinds.Where(counts).Sum(ItemModel.Instance.GetItemTotalNum);

    public static int[] Read() => Array.ConvertAll(Kinds, ItemModel.Instance.GetItemTotalNum);

    public static Dictionary<TotalItemType, int> Change(int[] before, int[] after) => Kinds.Index()
        .Where(kind => before[kind.Index] != after[kind.Index])
        .ToDictionary(kind => kind.Item, kind => after[kind.Index] - before[kind.Index]);
}
