namespace Velmora.Game.Merge;

/// <summary>The families that only the mine has; see <see cref="PropIds"/>.</summary>
public static class MineIds
{
    public const int Clods = 5, Cups = 6, GreenGems = 7, RedGems = 8, BlueGems = 9, Finds = 10, Keys = 11, Hearts = 12;
    public const int Chest = 30101, Key = 110101;

    const int KindsOfFinds = 7;

    public static IEnumerable<int> AllFinds => Enumerable.Range(1, KindsOfFinds).Select(kind => PropIds.FirstOf(Finds, kind));

    /// <summary>Chests, cups, finds and keys: they lie in a hollow, which breaks open with them.</summary>
    public static bool IsTreasure(int propId) => PropIds.FamilyOf(propId) is PropIds.ChestFamily or Cups or Finds or Keys;

    /// <summary>Whatever else comes out of the rock is held by a web.</summary>
    public static bool ComesOutFree(int propId) => IsTreasure(propId) || PropIds.FamilyOf(propId) == Clods;
}
