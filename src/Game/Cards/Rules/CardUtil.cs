/*
 * Answers what the player has collected and changes it. CardModel holds the state: the tables'
 * sets, and two dictionaries of card ids by set, one for collected cards and one for new ones.
 * Counts start from the tables' cards and look each up in the saved ids. Methods that change the
 * ids save the model themselves.
 */
namespace Velmora.Game.Cards;

/// <summary>The player's collection. Saved cards that the tables don't know count nowhere.</summary>
public static class CardUtil
{
    /// <summary>By grade, from 1.</summary>
    public static readonly IReadOnlyList<TotalItemData> Packs =
    [
        TotalItemData.CardPack1, TotalItemData.CardPack2, TotalItemData.CardPack3, TotalItemData.CardPack4, TotalItemData.CardPack5,
    ];

    /// <summary>From so many cards on, a set draws its missing ones to itself.</summary>
    const int WellBegun = 3;

    public static IEnumerable<CardSet> Sets => Cards.CardSetDict.Values;

    public static int TotalCollectNum => Sets.Sum(CardSetCollectNum);

    public static int CompletedCardSetNum => Sets.Count(IsComplete);

    public static bool IsAlbumFull => TotalCollectNum == Cards.TotalCardNum;

    static CardModel Cards => CardModel.Instance;

    /// <summary>
    /// Relies on the pack types being consecutive in the enum: CardPack1 gives 1, CardPack5 gives
    /// 5.
    /// </summary>
    public static int GradeOf(TotalItemData pack) => pack.TotalItemType - TotalItemType.CardPack1 + 1;

    public static CardSet SetOf(CardInfo card) => Cards.CardSetDict[card.CardSetID];

    public static bool IsCollected(CardInfo card) => Holds(Cards.CollectCardDict, card);

    /// <summary>The player hasn't looked at it yet.</summary>
    public static bool IsNew(CardInfo card) => Holds(Cards.NewCardDict, card);

    public static int CardSetCollectNum(CardSet set) => set.CardDict.Values.Count(IsCollected);

    public static bool IsComplete(CardSet set) => set.CardDict.Values.All(IsCollected);

    public static bool HasNew(CardSet set) => NewIn(set) > 0;

    public static int NewIn(CardSet set) => set.CardDict.Values.Count(IsNew);

    /// <summary>
    /// The weight follows the state of the whole set: the base weight with 0 to 2 cards, more from
    /// the third on, and less once it is complete. Completeness is tested first, since a full set
    /// would otherwise get the increase.
    /// </summary>
    public static float CardRealWeight(CardInfo card)
    {
        var set = SetOf(card);
        if (IsComplete(set)) return card.CardWeight - card.CardWeightReduce;
        return CardSetCollectNum(set) < WellBegun ? card.CardWeight : card.CardWeight + card.CardWeightIncrease;
    }

    /// <summary>Draws the cards of a pack, collects them, credits the doubles and spends the pack: all in one save.</summary>
    public static IReadOnlyList<DrawnCard> OpenCardPack(int grade)
    {
        var stars = GameManager.DataTable.Get<DTCardPackData>().RandomGetCardStarListByPackageID(grade);
        // Only the highest grade, 5, promises a new card.
        var pack = new PackOpening(stars).Open(promisesNewCard: grade == Packs.Count);
        // Doubles pay their own stars: two doubles of 2 and 4 stars add 6, new cards add nothing.
        Cards.ExtraStarNum += pack.Where(drawn => !drawn.IsNew).Sum(drawn => drawn.Card.CardStar);
        GameManager.PlayerData.UseItem(Packs[grade - 1], 1);
        CardRecords.RecordCardPackageOpen(grade);
        return pack;
    }

    /// <summary>False: the player had it already.</summary>
    public static bool SetNewCollectCardState(CardInfo card)
    {
        // Add returns false for an id already present, so a double is neither marked as new nor
        // saved again.
        if (!IdsBeside(Cards.CollectCardDict, card).Add(card.CardID)) return false;
        IdsBeside(Cards.NewCardDict, card).Add(card.CardID);
        Cards.SaveToLocal();
        return true;
    }

    public static void TakeBack(CardInfo card)
    {
        IdsBeside(Cards.CollectCardDict, card).Remove(card.CardID);
        // Also saves, which covers the removal above.
        RemoveNew(card);
    }

    public static void RemoveNew(CardInfo card)
    {
        // Reads without creating an entry, so a set with no new cards stays absent.
        Cards.NewCardDict.GetValueOrDefault(card.CardSetID)?.Remove(card.CardID);
        Cards.SaveToLocal();
    }

    public static void RemoveNew(CardSet set)
    {
        if (Cards.NewCardDict.Remove(set.CardSetID)) Cards.SaveToLocal();
    }

    public static void CompleteCardSet(int cardSetID)
    {
        // An unknown id throws here; CardsFeature checks for it before calling.
        foreach (var card in Cards.CardSetDict[cardSetID].CardDict.Values) SetNewCollectCardState(card);
    }

    static bool Holds(Dictionary<int, HashSet<int>> bySet, CardInfo card) =>
        bySet.GetValueOrDefault(card.CardSetID)?.Contains(card.CardID) == true;

    /// <summary>
    /// For writing: a missing set of ids is created and stored, so additions reach the model. Holds
    /// is for reading and leaves the dictionary as it is.
    /// </summary>
    static HashSet<int> IdsBeside(Dictionary<int, HashSet<int>> bySet, CardInfo card) =>
        bySet.GetValueOrDefault(card.CardSetID) ?? (bySet[card.CardSetID] = []);
}
