/*
 * Builds the card tables from their source sheets and registers them with the maker. Make reads
 * the sets once and uses them twice: for the cards, which are the same in every season, and for
 * the set rewards, which are repeated for each season of the calendar. CalendarMaker in turn calls
 * AlbumOf to give each season its album, so the two classes depend on each other. Album pages also
 * check their pictures and hand their English names to the maker.
 */
namespace Velmora.Tables;

/// <summary>The cards, their sets with a reward for each season, the packs, and the chests that stars buy.</summary>
static class CardMaker
{
    /// <summary>
    /// The subject under which the names of cards and sets are gathered, and so the name of their
    /// file of texts.
    /// </summary>
    const string Names = "card-names";

    public static void Make(Maker maker)
    {
        // Kept as an array because the lines are gone through again for each season.
        Sheet.Line[] sets = [.. maker.Read("card-sets")];
        maker.Tables.Add(new DTCardInfoData { CardInfos = [.. sets.SelectMany(MakeCards)] });
        maker.Tables.Add(new DTCardSetData
        {
            CardSets = [.. CalendarMaker.CardSeasons().SelectMany(season => sets.Select(set => MakeSet(set, season.ActivityID)))],
        });
        maker.Tables.Add(new DTCardPackData { CardPacks = [.. maker.Read("card-packs").Select(MakePack)] });
        maker.Tables.Add(new DTCardStarRewardData { CardStarRewards = [.. maker.Ladder("star-chest").Select(MakeStarChest)] });
        maker.Tables.Add(new DTCardAlbumData { CardAlbumPages = [.. maker.Read("card-albums").Select(line => MakePage(maker, line))] });
    }

    /// <summary>A season counts until the next one starts.</summary>
    public static AlbumTheme AlbumOf(int activityID, DateTime start, DateTime nextStart)
    {
        // A season with its pause lasts 63 days, and October 20 and December 25 lie 66 days apart,
        // so no season holds both. The others alternate by number: 200001 is odd and gets
        // SunnyVoyage, 200002 gets AnimalFriends.
        if (Holds(month: 12, day: 25)) return AlbumTheme.SnowyDays;
        if (Holds(month: 10, day: 20)) return AlbumTheme.PumpkinNights;
        return activityID % 2 == 1 ? AlbumTheme.SunnyVoyage : AlbumTheme.AnimalFriends;

        // The date means midnight, while seasons turn in the afternoon, so a season starting on
        // that very day leaves the date to the one before. The year of the start is enough: a
        // season that runs past New Year is over by early March.
        bool Holds(int month, int day) => new DateTime(start.Year, month, day) is var date && start <= date && date < nextStart;
    }

    /// <summary>A card is written "picture=Name". Albums that show the same thing share its name.</summary>
    static CardAlbumPage MakePage(Maker maker, Sheet.Line line)
    {
        string[][] cards = [.. line["Cards"].Split(',').Select(card => card.Split('='))];
        // Each card must split into exactly two parts with a name in the second; "a", "a=" and
        // "a=b=c" all stop the making. This has to come before the loop below, which reads
        // card[1].
        if (cards.Any(card => card is not [_, not ""])) throw new FormatException($"{line.Place}: a card has no name.");
        // Picture throws if there is no such picture, and Text throws if the same term already has
        // another name.
        foreach (var card in cards) maker.Text(CardAlbumPage.TermOf(maker.Picture(card[0])), card[1], Names);
        return new()
        {
            Album = line.Name<AlbumTheme>("Album"),
            CardSetID = line.Number("Set"),
            Name = maker.Text($"CardSet.{line["Name"]}", line["Name"], Names),
            Scenery = line.Name<CardScenery>("Scenery"),
            Extras = string.Join(',', line["Extras"].Split(',').Select(maker.Picture)),
            Pictures = string.Join(',', cards.Select(card => card[0])),
        };
    }

    /// <summary>Later sets are rarer, and hold on to their chance less once they are complete.</summary>
    static IEnumerable<CardInfo> MakeCards(Sheet.Line set)
    {
        var number = set.Number("Set");
        var (weight, reduce) = number switch { <= 5 => (300, 280), <= 10 => (150, 130), _ => (100, 80) };
        // The ID comes from the card's position in the list of stars, so a star put in the middle
        // renumbers the cards after it. IDs stay unique while a set has no more than IdsPerSet
        // cards: the second card of set 3 is 3 * IdsPerSet + 2.
        return set["Stars"].Split(',', StringSplitOptions.RemoveEmptyEntries).Select((stars, i) => new CardInfo
        {
            CardID = number * CardInfo.IdsPerSet + i + 1,
            CardSetID = number,
            CardStar = int.Parse(stars),
            CardWeight = weight,
            CardWeightIncrease = 300,
            CardWeightReduce = reduce,
        });
    }

    /// <summary>
    /// The same line serves every season, so a set's reward repeats and only ActivityID tells its
    /// rows apart.
    /// </summary>
    static CardSet MakeSet(Sheet.Line line, int season) => new()
    {
        ActivityID = season,
        CardSetID = line.Number("Set"),
        Reward = line.Prize("Reward").Items,
        RewardNum = line.Prize("Reward").Counts,
    };

    /// <summary>
    /// The stars become a list of whole numbers here; an entry that is no number throws and stops
    /// the making.
    /// </summary>
    static CardPack MakePack(Sheet.Line line) => new()
    {
        CardPackageID = line.Number("Grade"),
        CardStarArrayWeight = (float)line.Fraction("Share"),
        CardStarArray = [.. line["Stars"].Split(',').Select(int.Parse)],
    };

    /// <summary>
    /// The prize is written as two parallel texts, items and counts, under the pair of names that
    /// PrizeCheck recognizes.
    /// </summary>
    static CardStarReward MakeStarChest(Sheet.Line line) => new()
    {
        ID = line.Number("Step"),
        StarNum = line.Number("Needs"),
        Reward = line.Prize("Reward").Items,
        RewardNum = line.Prize("Reward").Counts,
    };
}
