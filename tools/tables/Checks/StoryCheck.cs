namespace Velmora.Tables;

static class StoryCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        var objects = tables.Get<DTDecorateItem>();
        var areas = tables.Get<DTDecorateArea>().decorateArea.ToDictionary(area => area.ID, area => objects.GetDecorateItems(area.ID));
        var items = PrizeCheck.ItemNumbers(tables);
        foreach (var area in tables.Get<DTDecorateArea>().decorateArea)
        {
            var place = $"DTDecorateArea, area {area.ID}";
            faults.Unless(area.Reward.Count > 0 && area.Reward.TrueForAll(reward => items.Contains(reward.itemId) && reward.number > 0), place, $"\"{area.RewardString}\" is no reward");
            faults.Unless(CanBeFinished(areas[area.ID]), place, "not all of its objects can be restored");
        }
        foreach (var item in objects.decorateItem)
            faults.Unless(areas.ContainsKey(item.Belong) && item.Cost > 0, $"DTDecorateItem, object {item.ID}", "it has no area or no price");

        foreach (var line in tables.Get<DTHelp>().HelpDatas)
            faults.Unless(areas.TryGetValue(line.Chapter, out var standing) && line.BuildSchedule <= standing.Count, $"DTHelp, line {line.ID}", "its moment never comes");
        var remarks = tables.Get<DTIdleDialogue>().IdleDialogueData;
        foreach (var remark in remarks.Skip(1)) // the first is for whoever has nothing to say
            faults.Unless(areas.TryGetValue(remark.Chapter, out var standing) && remark.BuildScheduleStart <= Math.Min(remark.BuildScheduleEnd, standing.Count) && remark.Role > 0, $"DTIdleDialogue, remark {remark.ID}", "nobody ever says it");
    }

    static bool CanBeFinished(List<DecorateItem> objects)
    {
        HashSet<int> standing = [];
        while (objects.Find(item => !standing.Contains(item.ID) && item.Require.All(standing.Contains)) is { } next) standing.Add(next.ID);
        return objects.Count > 0 && standing.Count == objects.Count;
    }
}
