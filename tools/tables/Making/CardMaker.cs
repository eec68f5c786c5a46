namespace Velmora.Tables;

/// <summary>The cards, their sets with a reward for each season, the packs, and the chests that stars buy.</summary>
static class CardMaker
{
    const int CardsInSet = 9;

    public static void Make(Maker maker)
    {
        Sheet.Line[] sets = [.. maker.Read("card-sets")];
        maker.Tables.Add(new DTCardInfoData { CardInfos = [.. sets.SelectMany(MakeCards)] });
        maker.Tables.Add(new DTCardSetData
        {
            CardSets = [.. CalendarMaker.CardSeasons().SelectMany(season => sets.Select(set => MakeSet(set, season.ActivityID)))],
        });
        maker.Tables.Add(new DTCardPackData { CardPacks = [.. maker.Read("card-packs").Select(MakePack)] });
        maker.Tables.Add(new DTCardStarRewardData { CardStarRewards = [.. maker.Ladder("star-chest").Select(MakeStarChest)] });
    }

    /// <summary>Later sets are rarer, and hold on to their chance less once they are complete.</summary>
    static IEnumerable<CardInfo> MakeCards(Sheet.Line set)
    {
        var number = set.Number("Set");
        var (weight, reduce) = number switch { <= 5 => (300, 280), <= 10 => (150, 130), _ => (100, 80) };
        return set["Stars"].Split(',', StringSplitOptions.RemoveEmptyEntries).Select((stars, i) => new CardInfo
        {
            CardID = (number - 1) * CardsInSet + i + 1,
            CardSetID = number,
            CardStar = int.Parse(stars),
            CardWeight = weight,
            CardWeightIncrease = 300,
            CardWeightReduce = reduce,
        });
    }

    static CardSet MakeSet(Sheet.Line line, int season) => new()
    {
        ActivityID = season,
        CardSetID = line.Number("Set"),
        Reward = line.Prize("Reward").Items,
        RewardNum = line.Prize("Reward").Counts,
    };

    static CardPack MakePack(Sheet.Line line) => new()
    {
        CardPackageID = line.Number("Grade"),
        CardStarArrayWeight = (float)line.Fraction("Share"),
        CardStarArray = [.. line["Stars"].Split(',').Select(int.Parse)],
    };

    static CardStarReward MakeStarChest(Sheet.Line line) => new()
    {
        ID = line.Number("Step"),
        StarNum = line.Number("Needs"),
        Reward = line.Prize("Reward").Items,
        RewardNum = line.Prize("Reward").Counts,
    };
}
