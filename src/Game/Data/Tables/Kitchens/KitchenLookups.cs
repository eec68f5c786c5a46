namespace Velmora.Game.Data;

/// <summary>Looks through the rows of either kitchen.</summary>
public static class KitchenLookups
{
    /// <summary>Where a missing stage stands: no table is as long.</summary>
    const int Nowhere = 9_999_999;

    /// <summary>Levels are counted from 0 here; none past the last.</summary>
    public static DTKitchenLevelDatas? GetKitchenLevelDataByLevel(this IReadOnlyList<DTKitchenLevelDatas> levels, int level) =>
        levels.ElementAtOrDefault(level);

    public static DTKitchenTaskDatas? GetKitchenTaskDataById(this IReadOnlyList<DTKitchenTaskDatas> tasks, int id) =>
        tasks.FirstOrDefault(task => task.ID == id);

    public static int GetKitchenTaskIndex(this IReadOnlyList<DTKitchenTaskDatas> tasks, int id)
    {
        var place = tasks.TakeWhile(task => task.ID != id).Count();
        return place < tasks.Count ? place : Nowhere;
    }

    public static DTHarvestKitchenChestDatas? GetKitchenChestDataById(this IReadOnlyList<DTHarvestKitchenChestDatas> chests, int id) =>
        chests.FirstOrDefault(chest => chest.ID == id);
}
