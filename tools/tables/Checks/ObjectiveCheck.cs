/*
 * Checks that each goal in the objective tables asks for something, pays something and can be
 * reached through the goals before it. Look picks these tables out of the whole set by their type,
 * so a new ObjectiveTable is covered without being named here.
 */
namespace Velmora.Tables;

static class ObjectiveCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        var items = PrizeCheck.ItemNumbers(tables);
        foreach (var (name, table) in tables.All)
        {
            if (table is not ObjectiveTable goals) continue;
            foreach (var goal in goals.ObjectiveDatas)
            {
                var place = faults.At($"{name}, goal {goal.ID}");
                place.Must(goal.TargetNum > 0 && goal.Type != ObjectiveType.None, "there is nothing to do");
                place.Must(items.Contains((int)goal.RewardType) && goal.RewardNum > 0, "it pays nothing");
                place.Must(LeadsToStart(goal, goals), "no chain of goals leads to it");
            }
        }
        // Sets of daily goals must be numbered from 1 without a gap: the types 1, 1, 2, 4 become
        // 1, 2, 4, which differs from 1, 2, 3.
        List<int> sets = [.. tables.Get<DTDailyObjective>().ObjectiveDatas.Select(goal => goal.TypeId).Distinct().Order()];
        faults.At("DTDailyObjective").Must(sets.SequenceEqual(Enumerable.Range(1, sets.Count)), "a day has no goals");
    }

    /// <summary>
    /// Walks back through PreObjective until a goal has 0 there, which marks the start of a chain.
    /// </summary>
    static bool LeadsToStart(ObjectiveData goal, ObjectiveTable goals)
    {
        // Add fails on a goal seen before, so a circle such as 3, 2, 3 ends the walk instead of
        // running forever.
        HashSet<int> passed = [];
        for (var next = goal; next != null && passed.Add(next.ID); next = goals.GetData(next.PreObjective))
            if (next.PreObjective == 0) return true;
        return false;
    }
}
