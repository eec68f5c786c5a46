namespace Velmora.Game.Data;

/// <summary>What a won level of each mode pays.</summary>
public sealed class DTLevelTypeID
{
    public List<LevelType> LevelTypes { get; init; } = [];

    /// <summary>Used instead while the remote setting for richer advert rewards is on.</summary>
    public List<LevelType> LevelTypes2 { get; init; } = [];

    /// <summary>The row of a mode, else the normal one.</summary>
    public LevelType? GetLevelTypeData(int type)
    {
        var types = GameManager.Firebase.GetBool(Constant.RemoteConfig.Level_Win_Rewards_RV_Multiple, false) ? LevelTypes2 : LevelTypes;
        return types.Find(row => row.ModeID == type) ?? types.Find(row => row.ModeID == DTLevelID.NormalMode);
    }
}

public sealed class LevelType
{
    public int ModeID { get; init; }
    public int CoinNum { get; init; }

    /// <summary>1: an advert can multiply the coins.</summary>
    public int ADButton { get; init; }

    public int CoinsTimesNum { get; init; }
}
