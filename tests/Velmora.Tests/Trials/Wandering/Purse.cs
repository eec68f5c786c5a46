namespace Velmora.Tests;

/// <summary>The things that the player owns, with those that are still on their way to the eye.</summary>
static class Purse
{
    /// <summary>A duel's flags buy nothing: they count in the duel's own record.</summary>
    public static readonly TotalItemType[] Kinds = [.. Enum.GetValues<TotalItemType>().Except([TotalItemType.PkItem])];

    /// <summary>One of the four below the board has run out.</summary>
    public static bool LacksAProp =>
        Kinds.Any(item => IsProp(item) && item != TotalItemType.Prop_AddOneStep && !ItemModel.Instance.CheckNum(item));

    public static bool IsProp(TotalItemType item) => item is >= TotalItemType.Prop_Back and <= TotalItemType.Prop_Grab;

    /// <summary>Something came that is of use beyond its own feature, and no coins went for it.</summary>
    public static bool IsPrize(Dictionary<TotalItemType, int> change) => change.GetValueOrDefault(TotalItemType.Coin) >= 0
        && change.Any(item => item.Value > 0
            && (IsProp(item.Key) || item.Key is TotalItemType.Coin or TotalItemType.FireworkBoost or >= TotalItemType.CardPack1));

    public static int Count(Func<TotalItemType, bool> counts) => Kinds.Where(counts).Sum(ItemModel.Instance.GetItemTotalNum);

    public static int[] Read() => Array.ConvertAll(Kinds, ItemModel.Instance.GetItemTotalNum);

    public static Dictionary<TotalItemType, int> Change(int[] before, int[] after) => Kinds.Index()
        .Where(kind => before[kind.Index] != after[kind.Index])
        .ToDictionary(kind => kind.Item, kind => after[kind.Index] - before[kind.Index]);
}
