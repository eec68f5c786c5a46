namespace Velmora.Game.Merge;

/// <summary>The things that the rules know by number. The family is the number's ten thousands, the level its last two digits.</summary>
public static class PropIds
{
    public const int FirstMain = 10101, FirstCoin = 20101, LastCoin = 20105, FirstStar = 40101;

    public const int MainFamily = 1, CoinFamily = 2, ChestFamily = 3, StarFamily = 4;

    public static int FamilyOf(int propId) => propId / 10_000;

    public static int LevelOf(int propId) => propId % 100;
}
