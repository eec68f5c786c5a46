namespace Velmora.Game.Data;

/// <summary>How hard a level is called. Pictures, settings and reports are named after these numbers.</summary>
public static class LevelHardness
{
    public const int Normal = 0, Hard = 1, SuperHard = 2;

    /// <summary>A hard level pays double, a super hard one triple.</summary>
    public static int Multiplier(int hardness) => hardness switch { Hard => 2, SuperHard => 3, _ => 1 };
}
