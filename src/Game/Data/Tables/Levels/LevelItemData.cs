namespace Velmora.Game.Data;

/// <summary>How one level is tuned.</summary>
public sealed class LevelItemData
{
    public int LevelID { get; init; }

    /// <summary>1 to 3 normal, 4 hard, 5 super hard; of calendar levels 101 easy and 102 hard.</summary>
    public int ModeID { get; init; }

    /// <summary>Above 0: carries gold tiles while gold is collected.</summary>
    public int SpecialTile { get; set; }

    /// <summary>Tries before the level gets easier by losing kinds of tiles.</summary>
    public int TryCount { get; init; }

    /// <summary>The fewest kinds of tiles that easing leaves.</summary>
    public int TypeCountMin { get; init; }

    /// <summary>Seconds; 0 for none.</summary>
    public int TimeLimit { get; init; }
}
