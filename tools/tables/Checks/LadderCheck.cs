namespace Velmora.Tables;

/// <summary>Ladders are climbed by number: none may be missing.</summary>
static class LadderCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        Counted("DTNormalTurntable", tables.Get<DTNormalTurntable>().turntableRewardData.Select(row => row.Index), from: 1, faults, count: 8);
        Counted("DTLoginGift", tables.Get<DTLoginGift>().LoginGiftDatas.Select(row => row.Day), from: 1, faults, count: 7);
        Counted("DTCalendarChallengeData", tables.Get<DTCalendarChallengeData>().CalendarChallengeRewardDatas.Select(row => row.RewardLevel), from: 0, faults, count: 4);
        Counted("DTFrogJumpData", tables.Get<DTFrogJumpData>().FrogJumpRewardDatas.Select(row => row.Level), from: 1, faults);
        foreach (var run in tables.Get<DTGoldCollectionData>().GoldCollectionStages.GroupBy(row => row.ActivityID))
            Counted("DTGoldCollectionData", run.Select(row => row.Index), from: 1, faults);
        foreach (var pass in tables.Get<DTTilePassData>().TilePassDatas.GroupBy(row => row.ActivityID))
            Counted("DTTilePassData", pass.Select(row => row.Index), from: 0, faults);

        foreach (var sector in tables.Get<DTNormalTurntable>().turntableRewardData)
            faults.Unless(sector.Probability > 0, $"DTNormalTurntable, sector {sector.Index}", "it has no weight");
        foreach (var phase in tables.Get<DTClimbBeanstalkTaskData>().ClimbBeanstalkTaskDatas.GroupBy(row => (row.ActivityID, row.PhaseID)))
            faults.Unless(phase.Zip(phase.Skip(1)).All(pair => pair.First.TargetNum < pair.Second.TargetNum), $"DTClimbBeanstalkTaskData, phase {phase.Key.PhaseID}", "the rungs don't rise");
        LookAtLeagues(tables.Get<DTPersonRankTaskData>(), faults);
        LookAtRace(tables.Get<DTBalloonRiseReward>(), faults);
    }

    static void Counted(string place, IEnumerable<int> numbers, int from, Faults faults, int? count = null)
    {
        List<int> all = [.. numbers];
        faults.Unless(all.SequenceEqual(Enumerable.Range(from, count ?? all.Count)), place, $"the steps don't run from {from}{(count == null ? "" : $" to {from + count - 1}")} in order");
    }

    static void LookAtLeagues(DTPersonRankTaskData leagues, Faults faults)
    {
        for (var league = 0; league < 4; league++)
        {
            faults.Unless(leagues.GetPersonRankTaskDataByLevel(league) != null, "DTPersonRankTaskData", $"there is no league {league}");
            for (var bracket = 0; bracket < 6; bracket++)
                faults.Unless(leagues.PersonRankRewardDatas.Exists(row => row.PersonRankLevel == league && row.RewardLevel == bracket), "DTPersonRankTaskData", $"league {league} pays nothing for bracket {bracket}");
        }
    }

    static void LookAtRace(DTBalloonRiseReward race, Faults faults)
    {
        foreach (var run in race.BalloonRiseStages.GroupBy(row => row.ActivityID))
            foreach (var bucket in (int[])[50, 100, 150, 9999])
                for (var stage = 1; stage <= 3; stage++)
                    faults.Unless(run.Any(row => row.LevelCondition == bucket && row.Stage == stage), "DTBalloonRiseReward", $"race {run.Key} pays nothing for stage {stage} of players below level {bucket}");
    }
}
