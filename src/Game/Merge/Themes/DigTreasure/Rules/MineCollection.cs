namespace Velmora.Game.Merge;

/// <summary>Which things the player has seen in this period.</summary>
public static class MineCollection
{
    /// <summary>Fossils count up to the best one that was made.</summary>
    public static bool Has(int propId) => PropIds.FamilyOf(propId) == PropIds.MainFamily
        ? PropIds.LevelOf(propId) - 1 <= MergeModel.Instance.CurrentMaxMergeStage
        : IsUnlocked(propId);

    /// <summary>False: it was known already.</summary>
    public static bool Add(int propId)
    {
        if (IsUnlocked(propId)) return false;
        MergePlayerData.SetInt(KeyOf(propId), 1);
        return true;
    }

    public static void Clear(MergeTables tables)
    {
        foreach (var row in tables.Props) Stage.Current.Settings.Delete(KeyOf(row.Id));
    }

    static bool IsUnlocked(int propId) => Stage.Current.Settings.GetInt(KeyOf(propId)) == 1;

    static string KeyOf(int propId) => $"PropIsUnlock{propId}";
}
