/*
 * Tells from the tables of all merge themes whether a price or a purchase is one that the merge
 * game offers.
 */
namespace Velmora.Tests;

/// <summary>What the merge game sells, in any of its themes.</summary>
static class MergeBelongings
{
    static IEnumerable<MergeTables> Themes =>
        Enum.GetValues<MergeTheme>().Where(theme => theme != MergeTheme.None).Select(theme => new MergeTables(RowTables.Current, theme));

    public static bool IsBubblePrice(int coins) => Themes.Any(theme => theme.Bubbles.Any(row => row.BubbleCostCoinNum == coins));

    /// <summary>
    /// Product and rewards must match in the same offer; the right product with another offer's
    /// rewards is refused.
    /// </summary>
    public static bool IsOneOffer(ProductNameType product, List<KeyValuePair<TotalItemType, int>> change) => Themes
        .SelectMany(theme => theme.Offers)
        .Any(offer => offer.ProductID == (int)product
            && ProgressBelongings.IsSumOf(change, offer.Rewards.Select(reward => (reward.type, reward.num))));
}
