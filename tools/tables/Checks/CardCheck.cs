/*
 * Checks the card tables against each other: cards by number, weight and stars, album pages
 * against the sets, each season's sets, and the packs of each grade. Every fault is noted with its
 * place and the checks go on, so one run reports them all.
 */
namespace Velmora.Tables;

static class CardCheck
{
    /// <summary>
    /// A set's size is used for card numbers, for the cards counted in each set and for the
    /// pictures on an album page, so all three change together.
    /// </summary>
    const int CardsInSet = 9, Stars = 5, Grades = 5;

    public static void Look(TableSet tables, Faults faults)
    {
        var cards = tables.Get<DTCardInfoData>();
        foreach (var card in cards.CardInfos)
        {
            var place = faults.At($"DTCardInfoData, card {card.CardID}");
            place.Must(card.CardWeight > card.CardWeightReduce, "it has no weight");
            // A card's number is its set's number times IdsPerSet plus its place, and that place
            // must be 1 to 9.
            place.Must(card.CardID - card.CardSetID * CardInfo.IdsPerSet is >= 1 and <= CardsInSet, "its number is no place in its set");
        }
        foreach (var album in Enum.GetValues<AlbumTheme>())
            LookAtAlbum(tables.Get<DTCardAlbumData>().GetPages(album), cards, faults.At($"DTCardAlbumData, {album}"));
        for (var star = 1; star <= Stars; star++)
            faults.At("DTCardInfoData").Must(cards.GetCardInfosByCardStar(star).Count > 0, $"there is no card of {star} stars");

        var sets = tables.Get<DTCardSetData>();
        foreach (var season in tables.Get<DTCardScheduleData>().CardSchedules)
        {
            var place = faults.At($"DTCardSetData, season {season.ActivityID}");
            List<int> numbers = [.. sets.GetCurrentCardSetsByActivityID(season.ActivityID).Select(set => set.CardSetID)];
            // The order of the rows counts, not just their numbers: 1, 3, 2 fails as 1, 2, 4 does.
            // An empty season is caught first, since an empty list would equal an empty range.
            place.Must(
                numbers.Count > 0 && numbers.SequenceEqual(Enumerable.Range(1, numbers.Count)), "its sets don't run from 1 in order");
            place.Must(numbers.All(set => cards.GetCardInfosByCardSetID(set).Count == CardsInSet), $"a set hasn't {CardsInSet} cards");
            // The row with set number 0 holds the reward for the whole album. It is looked up
            // apart because the season's list above has to begin at 1.
            place.Must(
                sets.CardSets.Exists(set => set.ActivityID == season.ActivityID && set.CardSetID == 0), "the whole album pays nothing");
        }
        for (var grade = 1; grade <= Grades; grade++)
            LookAtPacks(tables.Get<DTCardPackData>().GetCardPacksByPackageID(grade), faults.At($"DTCardPackData, grade {grade}"));
    }

    static void LookAtAlbum(List<CardAlbumPage> pages, DTCardInfoData cards, Faults.Place place)
    {
        // Distinct keeps the order in which sets first appear among the cards, and the pages must
        // follow that same order.
        var sets = cards.CardInfos.Select(card => card.CardSetID).Distinct();
        place.Must(pages.Select(page => page.CardSetID).SequenceEqual(sets), "it hasn't one page for each set");
        place.Must(pages.TrueForAll(page => page.PictureList.Length == CardsInSet), "a page hasn't one picture for each card");
        // Pictures are counted across all pages of the album, so a picture used twice is found
        // even when its cards belong to different sets.
        foreach (var twins in pages.SelectMany(page => page.PictureList).CountBy(picture => picture).Where(seen => seen.Value > 1))
            place.Add($"{twins.Key} leads two cards");
    }

    static void LookAtPacks(List<CardPack> packs, Faults.Place place)
    {
        place.Must(packs.TrueForAll(pack => pack.CardStarArrayWeight > 0), "a pack has no weight");
        // The shares are fractions of 1, and the tolerance allows for rounding in their sum. A
        // grade without packs sums to 0 and fails here, though the other checks pass on an empty
        // list.
        place.Must(Math.Abs(packs.Sum(pack => pack.CardStarArrayWeight) - 1) < 0.001, "its shares don't make a whole");
        place.Must(packs.TrueForAll(pack => pack.CardStarArray.Length is 2 or 3 or 4 or 6), "packs hold 2, 3, 4 or 6 cards");
        place.Must(packs.TrueForAll(pack => pack.CardStarArray.All(star => star is >= 1 and <= Stars)), "a card has no such stars");
    }
}
