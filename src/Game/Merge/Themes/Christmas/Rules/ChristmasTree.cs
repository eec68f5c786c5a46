namespace Velmora.Game.Merge;

/// <summary>The tree without a picture: six ornaments, each earned by a level of the board and hung up by hand.</summary>
public sealed class ChristmasTree(MergeActivityBase activity)
{
    public const int LastStage = 6;

    const string StageKey = "ChristmasDecorationStage2024";

    static readonly int[] OrnamentLevels = [4, 6, 8, 10, 11, 12];

    /// <summary>How many ornaments hang.</summary>
    public static int Dressed => Math.Clamp(Stage.Current.Settings.GetInt(StageKey), 0, LastStage);

    public static bool IsComplete => Dressed == LastStage;

    /// <summary>The level that brings the next ornament; a complete tree has none.</summary>
    public static int NextLevel => OrnamentLevels.ElementAtOrDefault(Dressed);

    public static bool CanDecorate => !IsComplete && BestLevel >= NextLevel;

    /// <summary>For the badge. It counts only while the best level is one that has brought an ornament.</summary>
    public static int OrnamentsWaiting => Math.Max(0, OrnamentOf(BestLevel) - Dressed);

    public ItemData Prize => new(TotalItemData.FromInt(activity.TileRewardId), 1);

    public bool IsPrizeOwned => GameManager.PlayerData.IsOwnTileID(activity.TileId);

    static int BestLevel => MergeModel.Instance.CurrentMaxMergeStage + 1;

    /// <summary>From 1; 0: this level brings none.</summary>
    public static int OrnamentOf(int level) => Array.IndexOf(OrnamentLevels, level) + 1;

    public static void Clear()
    {
        MergePlayerData.SetInt(StageKey, 0);
        foreach (var bubble in TreeBubbles.All) bubble.Clear();
        TreeBubbles.AdvertReadyTime = default;
    }

    /// <summary>Hangs up the next ornament, which ripens every bubble. The last one brings the skin.</summary>
    public bool Decorate()
    {
        if (!CanDecorate) return false;
        MergePlayerData.SetInt(StageKey, Dressed + 1);
        TreeBubbles.RipenAll();
        if (IsComplete && !IsPrizeOwned) MergeRewards.Pay([Prize]);
        GameManager.Firebase.RecordMessageByEvent("Merge_Xmas_Tree_Decorate_Stage", ("Stage", Dressed));
        GameManager.Event.Fire(this, ChristmasDecorateEndEventArgs.Create());
        return true;
    }
}

/// <summary>One more ornament hangs on the tree.</summary>
public sealed class ChristmasDecorateEndEventArgs : GameEventArgs<ChristmasDecorateEndEventArgs>
{
    public static ChristmasDecorateEndEventArgs Create() => Acquire();
}
