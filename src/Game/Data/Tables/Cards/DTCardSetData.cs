namespace Velmora.Game.Data;

/// <summary>The sets of each card season and what a complete one pays.</summary>
public sealed class DTCardSetData
{
    public List<CardSet> CardSets { get; init; } = [];

    public List<CardSet> GetCurrentCardSetsByActivityID(int activityID) =>
        CardSets.FindAll(row => row.ActivityID == activityID && row.CardSetID != 0);

    /// <summary>What the whole album pays.</summary>
    public (List<TotalItemData> Items, List<int> Counts) GetCurrentFinalRewardByActivityID(int activityID) =>
        CardSets.Find(row => row.ActivityID == activityID && row.CardSetID == 0) is { } album
            ? (album.RewardTypeList, album.RewardNumList)
            : ([], []);
}

public sealed class CardSet : RewardRow
{
    Dictionary<int, CardInfo>? cardDict;

    public int ActivityID { get; init; }

    /// <summary>0 for the reward of the whole album.</summary>
    public int CardSetID { get; init; }

    /// <summary>The set's cards by id.</summary>
    public Dictionary<int, CardInfo> CardDict => cardDict ??= FindCards();

    Dictionary<int, CardInfo> FindCards()
    {
        Dictionary<int, CardInfo> cards = [];
        foreach (var card in GameManager.DataTable.Get<DTCardInfoData>().GetCardInfosByCardSetID(CardSetID)) cards[card.CardID] = card;
        return cards;
    }
}
