namespace Velmora.Tables;

static class ObjectiveCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        var items = PrizeCheck.ItemNumbers(tables);
        var (daily, allTime) = (tables.Get<DTDailyObjective>().ObjectiveDatas, tables.Get<DTAllTimeObjective>());
        foreach (var (table, goal) in daily.Select(goal => ("DTDailyObjective", goal)).Concat(allTime.ObjectiveDatas.Select(goal => ("DTAllTimeObjective", goal))))
        {
            var place = $"{table}, goal {goal.ID}";
            faults.Unless(goal.TargetNum > 0 && goal.Type != ObjectiveType.None, place, "there is nothing to do");
            faults.Unless(items.Contains((int)goal.RewardType) && goal.RewardNum > 0, place, "it pays nothing");
        }
        foreach (var goal in allTime.ObjectiveDatas)
            faults.Unless(LeadsToStart(goal, allTime), $"DTAllTimeObjective, goal {goal.ID}", "no chain of goals leads to it");
        List<int> sets = [.. daily.Select(goal => goal.TypeId).Distinct().Order()];
        faults.Unless(sets.SequenceEqual(Enumerable.Range(1, sets.Count)), "DTDailyObjective", "a day has no goals");
    }

    static bool LeadsToStart(ObjectiveData goal, DTAllTimeObjective goals)
    {
        HashSet<int> passed = [];
        for (var next = goal; next != null && passed.Add(next.ID); next = goals.GetData(next.PreObjective))
            if (next.PreObjective == 0) return true;
        return false;
    }
}
