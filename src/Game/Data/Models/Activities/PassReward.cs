namespace Velmora.Game.Data;

/// <summary>One of the two rewards of a stage of the season pass.</summary>
public readonly record struct PassReward(int Stage, bool IsVip)
{
    /// <summary>Stands in saved games once it is claimed.</summary>
    public string Key => IsVip ? $"TilePassVIPRewardGet{Stage}" : $"TilePassFreeRewardGet{Stage}";
}
