namespace Velmora.Tables;

static class CardCheck
{
    const int CardsInSet = 9, Stars = 5, Grades = 5;

    public static void Look(TableSet tables, Faults faults)
    {
        var cards = tables.Get<DTCardInfoData>();
        foreach (var card in cards.CardInfos)
            faults.At($"DTCardInfoData, card {card.CardID}").Must(card.CardWeight > card.CardWeightReduce, "it has no weight");
        for (var star = 1; star <= Stars; star++)
            faults.At("DTCardInfoData").Must(cards.GetCardInfosByCardStar(star).Count > 0, $"there is no card of {star} stars");

        var sets = tables.Get<DTCardSetData>();
        foreach (var season in tables.Get<DTCardScheduleData>().CardSchedules)
        {
            var place = faults.At($"DTCardSetData, season {season.ActivityID}");
            List<int> numbers = [.. sets.GetCurrentCardSetsByActivityID(season.ActivityID).Select(set => set.CardSetID)];
            place.Must(
                numbers.Count > 0 && numbers.SequenceEqual(Enumerable.Range(1, numbers.Count)), "its sets don't run from 1 in order");
            place.Must(numbers.All(set => cards.GetCardInfosByCardSetID(set).Count == CardsInSet), $"a set hasn't {CardsInSet} cards");
            place.Must(
                sets.CardSets.Exists(set => set.ActivityID == season.ActivityID && set.CardSetID == 0), "the whole album pays nothing");
        }
        for (var grade = 1; grade <= Grades; grade++)
            LookAtPacks(tables.Get<DTCardPackData>().GetCardPacksByPackageID(grade), faults.At($"DTCardPackData, grade {grade}"));
    }

    static void LookAtPacks(List<CardPack> packs, Faults.Place place)
    {
        place.Must(packs.TrueForAll(pack => pack.CardStarArrayWeight > 0), "a pack has no weight");
        place.Must(Math.Abs(packs.Sum(pack => pack.CardStarArrayWeight) - 1) < 0.001, "its shares don't make a whole");
        place.Must(packs.TrueForAll(pack => pack.CardStarArray.Length is 2 or 3 or 4 or 6), "packs hold 2, 3, 4 or 6 cards");
        place.Must(packs.TrueForAll(pack => pack.CardStarArray.All(star => star is >= 1 and <= Stars)), "a card has no such stars");
    }
}
