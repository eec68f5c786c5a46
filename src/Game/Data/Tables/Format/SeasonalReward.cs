/*
 * Chooses between a normal and a card pair of lists by asking CardModel on every access, so the
 * answer can change while the parsed lists stay. A derived row supplies the cells and may override
 * how they are parsed.
 */
namespace Velmora.Game.Data;

/// <summary>A reward that is another one while a card season runs. Both stand in list cells of the row.</summary>
public abstract class SeasonalReward
{
    List<TotalItemData>? items, cardItems;
    List<int>? counts, cardCounts;

    /// <summary>
    /// Types and counts each ask for the season separately, so pair them only when both were read
    /// in the same state.
    /// </summary>
    public List<TotalItemData> RewardTypeList => CardModel.Instance.IsInCardActivity ? CardRewardTypeList : NormalRewardTypeList;

    public List<int> RewardNumList => CardModel.Instance.IsInCardActivity ? CardRewardNumList : NormalRewardNumList;

    public List<TotalItemData> NormalRewardTypeList => items ??= ReadItems(NormalCells.Items);

    public List<int> NormalRewardNumList => counts ??= ReadCounts(NormalCells.Counts);

    public List<TotalItemData> CardRewardTypeList => cardItems ??= ReadItems(CardCells.Items);

    public List<int> CardRewardNumList => cardCounts ??= ReadCounts(CardCells.Counts);

    protected abstract (string Items, string Counts) NormalCells { get; }

    protected abstract (string Items, string Counts) CardCells { get; }

    protected virtual List<TotalItemData> ReadItems(string cell) => Cell.Items(cell);

    protected virtual List<int> ReadCounts(string cell) => Cell.Numbers(cell);
}
