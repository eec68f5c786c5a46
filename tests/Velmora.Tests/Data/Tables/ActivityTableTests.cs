/*
 * Checks the lookups of the event tables: rewards by place, repeating chest chains, beanstalk
 * rungs, run schedules, gold stages and kitchen tasks. Most tests build a few rows in memory and
 * compare a lookup's answer with values worked out by hand. Those that depend on time share the
 * game clock, which starts at noon on 4 May 2026 and is moved with Skip. The last three tests read
 * the real tables through GameManager.DataTable and ReadNow instead, and check the calendar as a
 * whole: no gap between passes, no clash of two digging events, and no two changes too close
 * together.
 */
using Velmora.Game.Dig;
using Velmora.Game.Merge;

namespace Velmora.Tests;

public sealed class ActivityTableTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance for each case, so a clock skipped in one test doesn't reach the
    /// next. Noon is also the last moment of the first row in the two schedule tests below, which
    /// therefore start right on a boundary.
    /// </summary>
    readonly StageDriver game = new(new() { Now = new(2026, 5, 4, 12, 0, 0), Data = "" });

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 2)]
    [InlineData(4, 3)]
    [InlineData(10, 3)]
    [InlineData(11, 4)]
    [InlineData(25, 4)]
    [InlineData(26, 5)]
    [InlineData(0, 5)]
    public void ALeaguePaysByBrackets(int place, int bracket)
    {
        // Bracket i pays i + 1 coins, so the number of coins tells which bracket was chosen. Place
        // 10 gives 4 coins, so bracket 3; place 11 gives 5, so bracket 4. Place 0, which is no
        // real place, falls into the last bracket like 26 and beyond.
        var league = new DTPersonRankTaskData
        {
            PersonRankRewardDatas =
            [
                .. Enumerable.Range(0, 6)
                    .Select(i =>
                        new PersonRankRewardData { PersonRankLevel = 2, RewardLevel = i, Rewards = "1,2", RewardsNum = $"{i + 1},1" }),
            ],
        };
        Assert.Equal(bracket + 1, league.GetRewardsByLevel(2, place)[TotalItemData.Coin]);
    }

    [Theory]
    [InlineData(100, 100)]
    [InlineData(101, 77)]
    [InlineData(124, 100)]
    [InlineData(125, 77)]
    public void TheEndOfTheChestChainRepeats(int id, int sameAs)
    {
        // Past the last row the final 24 rows go round: 101 gives 77, 124 gives 100, and 125
        // starts again at 77.
        var chain = new DTEndlessTreasureData
        {
            EndlessTreasureDatas = [.. Enumerable.Range(1, 100).Select(i => new EndlessTreasureDatas { ActivityID = i })],
        };
        Assert.Equal(sameAs, chain.GetEndlessTreasureDatasById(id).ActivityID);
    }

    [Fact]
    public void FreeChestsAreSummedUpToTheNextSoldOne()
    {
        // Each chest holds 2 pickaxes (item 25) and 5 of item 0. Item 0 must be left out of the
        // sum, or Assert.Single would find two entries.
        List<EndlessTreasureDatas> chests =
        [
            .. Enumerable.Range(1, 24).Select(_ => new EndlessTreasureDatas { Reward = "25,0", RewardNum = "2,5" }),
        ];
        var chain = new DTEndlessTreasureData { EndlessTreasureDatas = chests };
        Assert.Equal(24 * 2, Assert.Single(chain.GetFreeRewardChest(1)).Value); // nothing is sold: one round

        // A chest with ProductID -1 isn't free either: its 100 pickaxes stay out, and only the 2
        // from the first chest are left.
        chests[1] = new() { ProductID = -1, Reward = "25", RewardNum = "100" };
        chests[2] = new() { ProductID = 3 };
        Assert.Equal(KeyValuePair.Create(TotalItemData.Pickaxe, 2), Assert.Single(chain.GetFreeRewardChest(1)));
        Assert.Empty(chain.GetCardFreeRewardChest(1));
    }

    [Fact]
    public void TheBeanstalkHasARungForEachWin()
    {
        // Phase 2 has targets 2 and 4 only. The wins between them, 1 and 3, must come as filler
        // rungs with ID -1, so that the ladder has four rungs.
        var ladder = new DTClimbBeanstalkTaskData
        {
            ClimbBeanstalkTaskDatas =
            [
                new() { ID = 1, ActivityID = 7, PhaseID = 1, TargetNum = 3 },
                new() { ID = 2, ActivityID = 7, PhaseID = 2, TargetNum = 2 },
                new() { ID = 3, ActivityID = 7, PhaseID = 2, TargetNum = 4 },
            ],
        };
        ladder.FilterTaskDatas(7, 2);
        Assert.Equal([(-1, 1), (2, 2), (-1, 3), (3, 4)], ladder.RecentClimbBeanstalkTaskDatas.Select(rung => (rung.ID, rung.TargetNum)));
        // No row has phase 3. The lookup then falls back to the whole list, phase 1 included,
        // rather than to an empty ladder.
        ladder.FilterTaskDatas(7, 3);
        Assert.Equal(ladder.ClimbBeanstalkTaskDatas, ladder.RecentClimbBeanstalkTaskDatas);
    }

    [Theory]
    [InlineData("2026-05-07", "2026-05-07")] // another version had other dates
    [InlineData("2027-05-07", "2026-04-23")] // the clock was ahead
    public void ARunKeepsItsEndUnlessNoneCouldLastSoLong(DateTime end, DateTime kept)
    {
        // The only run lasts three days. An end on 7 May is two and a half days from now and is
        // kept; one a year ahead can't belong to such a run, so the end of the row takes its
        // place, which is already past.
        List<GoldCollectionSchedule> rushes = [new() { StartTime = "2026/04/20 00:00:00", EndTime = "2026/04/23 00:00:00" }];
        Assert.Equal(kept, rushes.PlausibleEnd(end));
    }

    [Fact]
    public void ScheduleLookupsTakeTheFirstRowThatHoldsNow()
    {
        var quests = new DTGlacierQuestScheduleData
        {
            GlacierQuestScheduleDatas =
            [
                new() { ActivityID = 1, StartTime = "2026/05/01 00:00:00", EndTime = "2026/05/04 12:00:00" },
                new() { ActivityID = 2, StartTime = "2026/05/04 12:00:00", EndTime = "2026/05/08 00:00:00" },
            ],
        };
        // At noon exactly both rows hold the moment, because start and end are inclusive here. The
        // first row wins, so the order of rows matters.
        Assert.Equal((1, new(2026, 5, 4, 12, 0, 0)), (quests.GetNowActiveActivityID(), quests.GetNowActiveActivityEndTime()));
        game.Stage.Clock.Skip(TimeSpan.FromSeconds(1));
        Assert.Equal(2, quests.GetNowActiveActivityID());
        // Nine days on, both rows are over. Callers get -1 and DateTime.MinValue, not an
        // exception.
        game.Stage.Clock.Skip(TimeSpan.FromDays(9));
        Assert.Equal((-1, DateTime.MinValue), (quests.GetNowActiveActivityID(), quests.GetNowActiveActivityEndTime()));
    }

    [Fact]
    public void ATurnThatWasTakenIsNotOfferedAgain()
    {
        // Unlike the quest lookup above, this one treats the end as exclusive, so at noon the
        // second turn is the answer. Passing its ID as periodID marks it as taken, and null comes
        // back although the window is still open.
        var turns = new DTActivityRoutineEventScheduleData
        {
            ScheduleDatas =
            [
                new() { ID = 1, ActivityID = 9, StartTime = "2026/05/01 00:00:00", EndTime = "2026/05/04 12:00:00" },
                new() { ID = 2, ActivityID = 9, StartTime = "2026/05/04 12:00:00", EndTime = "2026/05/05 00:00:00" },
            ],
        };
        Assert.Equal(2, turns.CheckIsInSchedule(9, periodID: 0)?.ID); // the first is over at its last moment
        Assert.Null(turns.CheckIsInSchedule(9, periodID: 2));
        Assert.Null(turns.CheckIsInSchedule(8, periodID: 0));
    }

    [Theory]
    [InlineData("2026-05-01 00:00", -1, "2026-05-10")]
    [InlineData("2026-05-09 00:00", 1, "2026-05-10")]
    [InlineData("2026-05-20 00:00", 1, "0001-01-01")]
    [InlineData("2026-05-20 00:01", -1, "2026-06-01")]
    [InlineData("2026-06-10 00:00", 2, "0001-01-01")]
    [InlineData("2026-07-10 00:00", -1, "0001-01-01")]
    public void ACardSeasonIsAnnouncedADayAhead(DateTime now, int season, DateTime next)
    {
        // Skip takes a difference, which is negative for the case of 1 May: the clock then goes
        // back.
        game.Stage.Clock.Skip(now - game.Stage.Clock.Now);
        var seasons = new DTCardScheduleData
        {
            CardSchedules =
            [
                new() { ActivityID = 1, StartTime = "2026/05/10 00:00:00", EndTime = "2026/05/20 00:00:00" },
                new() { ActivityID = 2, StartTime = "2026/06/01 00:00:00", EndTime = "2026/06/20 00:00:00" },
            ],
        };
        // Season 1 counts as active from 9 May, a day before its start, and the next start is
        // still its own, 10 May. Once it has begun there is no next start, even at its last moment
        // on 20 May; a minute later no season is active and 1 June is announced.
        Assert.Equal((season, next), (seasons.GetNowActiveActivityID(), seasons.GetNextActivityStartTime()));
    }

    [Fact]
    public void GoldStagesAddUp()
    {
        // The targets are 10, 20 and 30, and the amount needed is their running sum: 10, 30, 60.
        // An index outside 1 to 3 gives 0 here and no stage in the lookup below.
        var gold = new DTGoldCollectionData
        {
            GoldCollectionStages =
            [
                .. Enumerable.Range(1, 3).Select(i => new GoldCollectionStage { ActivityID = 7, Index = i, TargetNum = 10 * i }),
            ],
        };
        Assert.Equal([0, 10, 30, 60, 0], Enumerable.Range(0, 5).Select(gold.GetNeedCollectNum));
        Assert.Equal([null, 7001, 7003, null], ((int[])[0, 1, 3, 4]).Select(i => gold.GetStageTaskByIndex(i)?.StageID));
        // The stage number isn't ActivityID * 1000 + Index: that fits 7001 and 7003, but would
        // give 7123 here.
        Assert.Equal(70123, new GoldCollectionStage { ActivityID = 7, Index = 123 }.StageID);
    }

    [Fact]
    public void SomeListsSkipWhatIsNoNumberAndSomeRefuseIt()
    {
        // The item list drops the empty entry and the x, and reads " 7" in spite of its space. The
        // count list is strict about the empty entry and throws, but only when the property is
        // read, not when the row is made.
        var task = new DTKitchenTaskDatas { Rewards = "1,, 7,x", RewardsNum = "5,,6" };
        Assert.Equal([TotalItemData.Coin, TotalItemData.Star], task.RewardsList);
        Assert.Throws<FormatException>(() => task.RewardsNumList);
    }

    [Fact]
    public void AKitchenStageFindsItsPlaceAndOneThatIsMissingIsBeyondEveryLevel()
    {
        // The index is the position in the array, not the ID: stage 9 is at 2. A missing stage
        // gets 9,999,999 and not -1, so that a comparison with a level places it after them all.
        DTKitchenTaskDatas[] tasks = [.. ((int[])[4, 6, 9]).Select(id => new DTKitchenTaskDatas { ID = id })];
        DTKitchenLevelDatas[] levels = [new(), new(), new()];
        Assert.Equal([0, 2, 9_999_999], ((int[])[4, 9, 5]).Select(tasks.GetKitchenTaskIndex));
        Assert.Equal((tasks[1], null), (tasks.GetKitchenTaskDataById(6), tasks.GetKitchenTaskDataById(5)));
        // A level is used as a zero-based position, so with three rows level 2 is the last and
        // level 3 gives null.
        Assert.Equal((levels[2], null), (levels.GetKitchenLevelDataByLevel(2), levels.GetKitchenLevelDataByLevel(3)));
    }

    [Fact]
    public void PassesFollowWithoutAGap()
    {
        // Zipping the rows with themselves shifted by one pairs each pass with its follower. A
        // gap, an overlap or rows out of order all break the equality of end and start.
        var rows = GameManager.DataTable.CreateDataTable<DTTilePassScheduleData>().ReadNow().TilePassSchedules;
        Assert.True(rows[0].StartTimeDT <= new DateTime(2025, 1, 1) && rows[^1].EndTimeDT >= new DateTime(2041, 1, 1));
        Assert.All(rows.Zip(rows.Skip(1)), pair => Assert.Equal(pair.First.EndTimeDT, pair.Second.StartTimeDT));
    }

    /// <summary>A run counts from its start: who joins at the last moment of a window digs on for as long again.</summary>
    [Fact]
    public void TheTempleNeverMeetsTheMine()
    {
        // Both sides are real calendars. A dig can go on for Time minutes after its window closes,
        // so that much is added to its end before it is compared with a mine.
        var turns = GameManager.DataTable.CreateDataTable<DTActivityRoutineEventScheduleData>().ReadNow().ScheduleDatas;
        var mines = MergeManager.Schedule.Where(period => period.Theme == MergeTheme.DigTreasure).ToList();
        var digs = turns.FindAll(turn => turn.ActivityID == HiddenTempleManager.Instance.ActivityID);
        Assert.All(digs, dig =>
            Assert.DoesNotContain(mines, mine => dig.StartTimeDT < mine.EndTime && dig.EndTimeDT.AddMinutes(dig.Time) > mine.StartTime));
        // Starts must lie two to nine weeks apart. Rows out of order give a negative distance and
        // fail as well.
        Assert.All(digs.Zip(digs.Skip(1)), pair =>
            Assert.InRange((pair.Second.StartTimeDT - pair.First.StartTimeDT).TotalDays, 14, 63));
    }

    /// <summary>
    /// Nobody should meet much at once. League, duel and glacier turn at three on Mondays, Wednesdays and Fridays: that is rule, and all else
    /// keeps clear of it.
    /// </summary>
    [Fact]
    public void NothingTurnsWithinADayOfAnotherThing()
    {
        // 6 January 2025 is a Monday, and adding 0, 2 and 4 days gives Monday, Wednesday and
        // Friday. 800 weeks reach into spring 2040.
        var (tables, monday) = (GameManager.DataTable, new DateTime(2025, 1, 6, 15, 0, 0));
        IEnumerable<DateTime> moments =
        [
            .. Enumerable.Range(0, 800).SelectMany(week => ((int[])[0, 2, 4]).Select(day => monday.AddDays(7 * week + day))),
            .. MergeManager.Schedule.Select(period => period.StartTime),
            .. tables.CreateDataTable<DTActivityRoutineEventScheduleData>().ReadNow().ScheduleDatas.Select(turn => turn.StartTimeDT),
            .. Turns(tables.CreateDataTable<DTGoldCollectionScheduleData>().ReadNow().GoldCollectionSchedules),
            .. Turns(tables.CreateDataTable<DTBalloonRiseScheduleData>().ReadNow().BalloonRiseSchedules),
            .. Turns(tables.CreateDataTable<DTEndlessTreasureScheduleData>().ReadNow().EndlessTreasureScheduleDatas),
            .. Turns(tables.CreateDataTable<DTTilePassScheduleData>().ReadNow().TilePassSchedules),
            .. Turns(tables.CreateDataTable<DTCardScheduleData>().ReadNow().CardSchedules),
        ];
        // Distinct merges equal moments, so an end that is also the next start counts once. It
        // also means that two things turning at the very same moment are not reported here.
        DateTime[] ordered = [.. moments.Distinct().Order()];
        // In sorted order the smallest distance is between neighbours, so comparing those is
        // enough. Exactly one day apart is allowed.
        Assert.DoesNotContain(ordered.Zip(ordered.Skip(1)), pair => pair.Second - pair.First < TimeSpan.FromDays(1));

        // The end of a run counts as a change just like its start. Merge periods and routine event
        // turns are listed above with their starts alone.
        static IEnumerable<DateTime> Turns(IEnumerable<Schedule> rows) => rows.SelectMany(row => (DateTime[])[row.StartTimeDT, row.EndTimeDT]);
    }
}
