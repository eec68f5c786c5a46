namespace Velmora.Tables;

static class CardCheck
{
    const int CardsInSet = 9, Stars = 5;

    public static void Look(TableSet tables, Faults faults)
    {
        var cards = tables.Get<DTCardInfoData>();
        foreach (var card in cards.CardInfos)
            faults.Unless(card.CardWeight > 0 && card.CardWeight > card.CardWeightReduce, $"DTCardInfoData, card {card.CardID}", "it has no weight");
        for (var star = 1; star <= Stars; star++) faults.Unless(cards.GetCardInfosByCardStar(star).Count > 0, "DTCardInfoData", $"there is no card of {star} stars");

        var sets = tables.Get<DTCardSetData>();
        foreach (var season in tables.Get<DTCardScheduleData>().CardSchedules)
        {
            List<int> numbers = [.. sets.GetCurrentCardSetsByActivityID(season.ActivityID).Select(set => set.CardSetID)];
            var place = $"DTCardSetData, season {season.ActivityID}";
            faults.Unless(numbers.Count > 0 && numbers.SequenceEqual(Enumerable.Range(1, numbers.Count)), place, "its sets don't run from 1 in order");
            faults.Unless(numbers.All(set => cards.GetCardInfosByCardSetID(set).Count == CardsInSet), place, $"a set hasn't {CardsInSet} cards");
            faults.Unless(sets.CardSets.Exists(set => set.ActivityID == season.ActivityID && set.CardSetID == 0), place, "the whole album pays nothing");
        }
        LookAtPacks(tables.Get<DTCardPackData>(), faults);
    }

    static void LookAtPacks(DTCardPackData packs, Faults faults)
    {
        for (var grade = 1; grade <= 5; grade++)
        {
            var place = $"DTCardPackData, grade {grade}";
            var rows = packs.GetCardPacksByPackageID(grade);
            faults.Unless(rows.TrueForAll(row => row.CardStarArrayWeight > 0) && Math.Abs(rows.Sum(row => row.CardStarArrayWeight) - 1) < 0.001, place, "its shares don't make a whole");
            faults.Unless(rows.TrueForAll(row => row.CardStarArray.Length is 2 or 3 or 4 or 6), place, "packs hold 2, 3, 4 or 6 cards");
            faults.Unless(rows.TrueForAll(row => row.CardStarArray.All(star => star is >= 1 and <= Stars)), place, "a card has no such stars");
        }
    }
}
