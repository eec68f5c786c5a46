/*
 * Turns each ladder of rewards into its own config table, one row for a line of the source. The
 * ladders share the columns Step, Group, Needs and Reward, but what Group and Needs mean differs
 * from ladder to ladder, so each row maker reads them its own way. Prizes are written as two
 * lists, items and counts, that belong together by position. Where a table has card columns,
 * CardPrize fills them from the card season's cell, or from the normal prize if that cell is
 * empty.
 */
namespace Velmora.Tables;

/// <summary>
/// Everything that pays step by step: wheel, gifts, leagues, frog, beanstalk, gold, race, endless chests and the season pass.
/// </summary>
static class LadderMaker
{
    /// <summary>
    /// Written into each rung as its activity, so whatever schedules the beanstalk has to use the
    /// same number.
    /// </summary>
    public const int BeanstalkID = 20240919;

    public static void Make(Maker maker)
    {
        // The tables share no type of their own, so they are held as objects and added one by one.
        object[] tables =
        [
            new DTNormalTurntable { turntableRewardData = [.. maker.Ladder("wheel").Select(MakeSector)] },
            new DTLoginGift { LoginGiftDatas = [.. maker.Ladder("login-gift").Select(MakeGift)] },
            new DTCalendarChallengeData { CalendarChallengeRewardDatas = [.. maker.Ladder("calendar-chest").Select(MakeMonthlyChest)] },
            MakeLeagues([.. maker.Ladder("league")]),
            new DTFrogJumpData { FrogJumpRewardDatas = [.. maker.Ladder("frog").Select(MakeLeaf)] },
            new DTClimbBeanstalkTaskData { ClimbBeanstalkTaskDatas = [.. maker.Ladder("beanstalk").Select(MakeRung)] },
            new DTGoldCollectionData { GoldCollectionStages = [.. maker.Ladder("gold").Select(MakeGoldStage)] },
            new DTBalloonRiseReward { BalloonRiseStages = [.. maker.Ladder("balloon-race").Select(MakeRaceStage)] },
            new DTEndlessTreasureData { EndlessTreasureDatas = [.. maker.Ladder("endless-chest").Select(MakeEndlessChest)] },
            new DTTilePassData { TilePassDatas = [.. maker.Read("season-pass").Select(MakePassStage)] },
        ];
        foreach (var table in tables) maker.Tables.Add(table);
    }

    /// <summary>What a step pays in a card season: mostly the same.</summary>
    public static Prize CardPrize(Sheet.Line line, string column = "Reward") =>
        line[$"{column} in a card season"] == "" ? line.Prize(column) : line.Prize($"{column} in a card season");

    /// <summary>
    /// Needs holds the sector's probability here, not a goal to reach.
    /// </summary>
    static TurntableReward MakeSector(Sheet.Line line) => new()
    {
        Index = line.Number("Step"),
        Probability = line.Number("Needs"),
        Rewards = line.Prize("Reward").Items,
        RewardsNum = line.Prize("Reward").Counts,
        CardRewards = CardPrize(line).Items,
        CardRewardsNum = CardPrize(line).Counts,
    };

    /// <summary>
    /// RewardTypes needs one entry for each part of the prize, to stay in step with the ids and
    /// counts: a prize of three parts gives "1,1,1".
    /// </summary>
    static LoginGiftData MakeGift(Sheet.Line line) => new()
    {
        Day = line.Number("Step"),
        RewardIDs = line.Prize("Reward").Items,
        RewardNums = line.Prize("Reward").Counts,
        RewardTypes = string.Join(',', line.Prize("Reward").Parts.Select(_ => 1)),
    };

    /// <summary>
    /// The table has no card columns, so a card season's cell in this ladder would go unread.
    /// </summary>
    static CalendarChallengeRewardData MakeMonthlyChest(Sheet.Line line) => new()
    {
        RewardLevel = line.Number("Step"),
        Rewards = line.Prize("Reward").Items,
        RewardsNum = line.Prize("Reward").Counts,
    };

    /// <summary>
    /// Makes two lists from the same lines: one row for each league, and one reward row for each
    /// line. Both number the leagues by their place in the list of names, so they agree.
    /// </summary>
    static DTPersonRankTaskData MakeLeagues(Sheet.Line[] lines)
    {
        // Leagues are numbered from 0 in the order in which their names first appear, so moving
        // lines in the source can renumber them.
        List<string> leagues = [.. lines.Select(line => line["Group"]).Distinct()];
        // Indexed by league number: the first gets 20, the fourth 0. A fifth league would run past
        // the end and throw, so it needs an entry here.
        int[] rising = [20, 10, 5, 0];
        return new()
        {
            PersonRankTaskDatas =
            [
                .. leagues.Select((_, league) => new PersonRankTaskData { PersonRankLevel = league, UpRange = rising[league] }),
            ],
            PersonRankRewardDatas = [.. lines.Select(line => new PersonRankRewardData
            {
                PersonRankLevel = leagues.IndexOf(line["Group"]),
                RewardLevel = line.Number("Step"),
                Rewards = line.Prize("Reward").Items,
                RewardsNum = line.Prize("Reward").Counts,
                CardRewards = CardPrize(line).Items,
                CardRewardsNum = CardPrize(line).Counts,
            })],
        };
    }

    /// <summary>
    /// A leaf has room for a single item, so only the first part of a prize is used and further
    /// parts are dropped. An empty prize throws.
    /// </summary>
    static FrogJumpRewardData MakeLeaf(Sheet.Line line) => new()
    {
        Level = line.Number("Step"),
        RewardType = line.Prize("Reward").Parts[0].Item,
        RewardNum = line.Prize("Reward").Parts[0].Count,
        CardRewardType = CardPrize(line).Parts[0].Item,
        CardRewardNum = CardPrize(line).Parts[0].Count,
    };

    /// <summary>
    /// The place counts from 0 over the whole ladder, so ID and Index run on through the phases,
    /// and the order of the lines is the order of the rungs. Group must have the phase's number as
    /// its second word, or parsing fails.
    /// </summary>
    static ClimbBeanstalkTaskDatas MakeRung(Sheet.Line line, int place) => new()
    {
        ID = place + 1,
        ActivityID = BeanstalkID,
        PhaseID = int.Parse(line["Group"].Split(' ')[1]),
        Index = place + 1,
        Target = TaskTarget.LevelPass,
        TargetNum = line.Number("Step"),
        Reward = line.Prize("Reward").Items,
        RewardNum = line.Prize("Reward").Counts,
        ChestType = ChestOf(line),
    };

    /// <summary>The number in "chest 3".</summary>
    static int ChestOf(Sheet.Line line) => int.Parse(line["Needs"].Split(' ')[1]);

    /// <summary>
    /// Step gives the stage's place and Needs the gold to collect, whereas a beanstalk rung takes
    /// its goal from Step.
    /// </summary>
    static GoldCollectionStage MakeGoldStage(Sheet.Line line) => new()
    {
        ActivityID = CalendarMaker.OnlyRun,
        Index = line.Number("Step"),
        Target = TaskTarget.CollectGold,
        TargetNum = line.Number("Needs"),
        Reward = line.Prize("Reward").Items,
        RewardNum = line.Prize("Reward").Counts,
        CardReward = CardPrize(line).Items,
        CardRewardNum = CardPrize(line).Counts,
    };

    /// <summary>
    /// Index runs on over all lines, while Stage is the step as written and may repeat under
    /// another Group. Group must be a plain number here, as it becomes the level condition.
    /// </summary>
    static BalloonRiseStage MakeRaceStage(Sheet.Line line, int place) => new()
    {
        Index = place + 1,
        ActivityID = CalendarMaker.OnlyRun,
        LevelCondition = line.Number("Group"),
        Stage = line.Number("Step"),
        Reward = line.Prize("Reward").Items,
        RewardNum = line.Prize("Reward").Counts,
        CardReward = CardPrize(line).Items,
        CardRewardNum = CardPrize(line).Counts,
    };

    /// <summary>
    /// ProductID is 0 for a free step, else the product's enum value plus one. ShopMaker numbers
    /// its catalogue the same way, so the two must change together. Empty Needs means no chest and
    /// gives 0; "chest 3" gives 3.
    /// </summary>
    static EndlessTreasureDatas MakeEndlessChest(Sheet.Line line) => new()
    {
        ActivityID = line.Number("Step"),
        ProductID = line["Group"] == "free" ? 0 : (int)line.Name<ProductNameType>("Group") + 1,
        Rewardlevel = line.Number("Step"),
        RewardChestID = line["Needs"] == "" ? 0 : ChestOf(line),
        Reward = line.Prize("Reward").Items,
        RewardNum = line.Prize("Reward").Counts,
        CardReward = CardPrize(line).Items,
        CardRewardNum = CardPrize(line).Counts,
    };

    /// <summary>
    /// The pass has columns of its own: Stage, Fuel, Free and Paid. Only the free prize can differ
    /// in a card season; the paid one is written to both pairs of columns.
    /// </summary>
    static TilePassData MakePassStage(Sheet.Line line) => new()
    {
        ActivityID = CalendarMaker.OnlyRun,
        Index = line.Number("Stage"),
        TargetNum = line.Number("Fuel"),
        FreeRewards = line.Prize("Free").Items,
        FreeRewardsNum = line.Prize("Free").Counts,
        VipRewards = line.Prize("Paid").Items,
        VipRewardsNum = line.Prize("Paid").Counts,
        CardFreeRewards = CardPrize(line, "Free").Items,
        CardFreeRewardsNum = CardPrize(line, "Free").Counts,
        CardVipRewards = line.Prize("Paid").Items,
        CardVipRewardsNum = line.Prize("Paid").Counts,
    };
}
