/*
 * Checks that the story can be played through: areas can be finished, objects belong to an area
 * and cost something, and spoken lines have a moment at which they fit. The loop over the areas
 * must come first, because it fills the sizes that the later loops measure objects, help lines and
 * remarks against.
 */
namespace Velmora.Tables;

static class StoryCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        var objects = tables.Get<DTDecorateItem>();
        var items = PrizeCheck.ItemNumbers(tables);
        // The number of objects in each area, by the area's ID. It is also the highest building
        // step that a line of that chapter can wait for.
        Dictionary<int, int> sizes = [];
        foreach (var area in tables.Get<DTDecorateArea>().decorateArea)
        {
            var place = faults.At($"DTDecorateArea, area {area.ID}");
            place.Must(
                area.Reward.TrueForAll(reward => items.Contains(reward.itemId) && reward.number > 0),
                $"\"{area.RewardString}\" is no reward");
            place.Must(CanBeFinished(objects.GetDecorateItems(area.ID)), "not all of its objects can be restored");
            sizes[area.ID] = objects.GetDecorateItems(area.ID).Count;
        }
        foreach (var item in objects.decorateItem)
            faults.At($"DTDecorateItem, object {item.ID}")
                .Must(sizes.ContainsKey(item.Belong) && item.Cost > 0, "it has no area or no price");

        // An unknown chapter counts as -1, so that even a line for step 0 fails there. In an area
        // of 5 objects, step 5 still passes and step 6 doesn't.
        foreach (var line in tables.Get<DTHelp>().HelpDatas)
            faults.At($"DTHelp, line {line.ID}")
                .Must(line.BuildSchedule <= sizes.GetValueOrDefault(line.Chapter, -1), "its moment never comes");
        // the first remark is for whoever has nothing to say
        foreach (var remark in tables.Get<DTIdleDialogue>().IdleDialogueData.Skip(1))
        {
            // The end may lie beyond the area and is cut to its size: a remark for steps 3 to 99
            // in an area of 10 objects is checked as 3 to 10.
            var last = Math.Min(remark.BuildScheduleEnd, sizes.GetValueOrDefault(remark.Chapter, -1));
            faults.At($"DTIdleDialogue, remark {remark.ID}")
                .Must(remark.BuildScheduleStart <= last && remark.Role > 0, "nobody ever says it");
        }
    }

    /// <summary>
    /// Restores, again and again, any object whose requirements all stand already, until none is
    /// left that can be. Objects that wait for each other, or for one outside the area, never get
    /// their turn.
    /// </summary>
    static bool CanBeFinished(List<DecorateItem> objects)
    {
        HashSet<int> standing = [];
        while (objects.Find(item => !standing.Contains(item.ID) && item.Require.All(standing.Contains)) is { } next) standing.Add(next.ID);
        // An area without objects fails too. As standing is a set, an ID that repeats within the
        // area also leaves it short of the full count.
        return objects.Count > 0 && standing.Count == objects.Count;
    }
}
