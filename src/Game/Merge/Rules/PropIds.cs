namespace Velmora.Game.Merge;

/// <summary>The things that the rules know by number. The family is the number's ten thousands, the level its last two digits.</summary>
public static class PropIds
{
    public const int FirstMain = 10101, FirstCoin = 20101, LastCoin = 20105, FirstStar = 40101;

    public const int MainFamily = 1, CoinFamily = 2, ChestFamily = 3, StarFamily = 4;

    const int FamilySize = 10_000, RouteSize = 100;

    /// <summary>The lowest level of a route of the family; most have only one.</summary>
    public static int FirstOf(int family, int route = 1) => family * FamilySize + route * RouteSize + 1;

    public static int FamilyOf(int propId) => propId / FamilySize;

    public static int LevelOf(int propId) => propId % RouteSize;
}
