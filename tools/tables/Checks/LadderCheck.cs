/*
 * Compares the step numbers of each reward table with the run they must form, mostly through
 * Numbered, and checks the wheel's weights and the beanstalk's rising targets besides. Tables that
 * hold several activities are grouped by activity first, since each one counts its steps anew.
 */
namespace Velmora.Tables;

/// <summary>Ladders are climbed by number: none may be missing.</summary>
static class LadderCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        var wheel = tables.Get<DTNormalTurntable>().turntableRewardData;
        Numbered(wheel.Select(row => row.Index), 1, 8, faults.At("DTNormalTurntable"));
        Numbered(tables.Get<DTLoginGift>().LoginGiftDatas.Select(row => row.Day), 1, 7, faults.At("DTLoginGift"));
        Numbered(
            tables.Get<DTCalendarChallengeData>().CalendarChallengeRewardDatas.Select(row => row.RewardLevel),
            0,
            3,
            faults.At("DTCalendarChallengeData"));
        var frog = tables.Get<DTFrogJumpData>();
        // The frog's last step comes from the table's own MaxLevel, so this checks that the
        // rewards and that number agree.
        Numbered(frog.FrogJumpRewardDatas.Select(row => row.Level), 1, frog.MaxLevel, faults.At("DTFrogJumpData"));
        // The end is the number of rows, so a gap or a duplicate still shows: three rows numbered
        // 1, 2, 4 are held against 1, 2, 3.
        foreach (var run in tables.Get<DTGoldCollectionData>().GoldCollectionStages.GroupBy(row => row.ActivityID))
            Numbered(run.Select(row => row.Index), 1, run.Count(), faults.At("DTGoldCollectionData"));
        // The pass counts from 0, so its last step is one less than its number of rows.
        foreach (var pass in tables.Get<DTTilePassData>().TilePassDatas.GroupBy(row => row.ActivityID))
            Numbered(pass.Select(row => row.Index), 0, pass.Count() - 1, faults.At("DTTilePassData"));

        foreach (var sector in wheel)
            faults.At($"DTNormalTurntable, sector {sector.Index}").Must(sector.Probability > 0, "it has no weight");
        foreach (var phase in tables.Get<DTClimbBeanstalkTaskData>().ClimbBeanstalkTaskDatas.GroupBy(row => (row.ActivityID, row.PhaseID)))
        {
            // Pairs each rung with the next one. Targets 5, 8, 8 fail at the second pair, and a
            // phase with a single rung has no pairs and passes.
            var rises = phase.Zip(phase.Skip(1)).All(pair => pair.First.TargetNum < pair.Second.TargetNum);
            faults.At($"DTClimbBeanstalkTaskData, phase {phase.Key.PhaseID}").Must(rises, "the rungs don't rise");
        }
        LookAtLeagues(tables.Get<DTPersonRankTaskData>(), faults);
        LookAtRace(tables.Get<DTBalloonRiseReward>(), faults);
    }

    /// <summary>
    /// Both ends are included, and the numbers must come in order: 0 to 3 means exactly 0, 1, 2, 3.
    /// A missing, repeated, extra or misplaced step fails, and so does an empty list when a step is
    /// expected.
    /// </summary>
    static void Numbered(IEnumerable<int> numbers, int from, int to, Faults.Place place) =>
        place.Must(numbers.SequenceEqual(Enumerable.Range(from, to - from + 1)), $"the steps don't run from {from} to {to} in order");

    static void LookAtLeagues(DTPersonRankTaskData leagues, Faults faults)
    {
        // Four leagues, each with six reward brackets numbered 0 to 5. A league without brackets
        // is noted too, as an empty list doesn't match.
        for (var league = 0; league < 4; league++)
        {
            var place = faults.At($"DTPersonRankTaskData, league {league}");
            place.Must(leagues.GetPersonRankTaskDataByLevel(league) != null, "it doesn't exist");
            var brackets = leagues.PersonRankRewardDatas.Where(row => row.PersonRankLevel == league).Select(row => row.RewardLevel);
            Numbered(brackets, 0, 5, place);
        }
    }

    static void LookAtRace(DTBalloonRiseReward race, Faults faults)
    {
        foreach (var run in race.BalloonRiseStages.GroupBy(row => row.ActivityID))
            foreach (var bucket in (int[])[50, 100, 150, 9999])
                Numbered(
                    run.Where(row => row.LevelCondition == bucket).Select(row => row.Stage),
                    1,
                    3,
                    faults.At($"DTBalloonRiseReward, players below level {bucket}"));
    }
}
