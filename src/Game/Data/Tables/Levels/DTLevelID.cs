namespace Velmora.Game.Data;

/// <summary>Every level's mode and tuning, and the levels of the calendar.</summary>
public sealed class DTLevelID
{
    /// <summary>Modes below these are normal levels.</summary>
    public const int NormalMode = 1, HardMode = 4, SuperHardMode = 5;

    /// <summary>Added to a calendar level's number where it is played.</summary>
    public const int ChallengeLevelBase = 9_000_000;

    const int EasyChallenge = 101, HardChallenge = 102;

    List<int>? normalLevels, hardLevels, superHardLevels;

    public List<LevelItemData> LevelItemDatas { get; init; } = [];
    public List<LevelItemData> LevelChallengeDatas { get; init; } = [];

    /// <summary>The levels that are played again, in another order, by who has finished them all.</summary>
    public List<int> NormalLevels => normalLevels ??= ReplayLevels(mode => mode < HardMode);

    public List<int> HardLevels => hardLevels ??= ReplayLevels(mode => mode == HardMode);

    public List<int> SuperHardLevels => superHardLevels ??= ReplayLevels(mode => mode == SuperHardMode);

    public LevelItemData? GetLevelData(int level) => LevelItemDatas.Find(row => row.LevelID == level);

    /// <summary>The level's mode; past the last level the modes of the last hundred repeat.</summary>
    public int GetLevelModelType(int level)
    {
        if (LevelItemDatas.Count == 0) return 1;
        var last = LevelItemDatas[^1].LevelID;
        if (level > last) level -= 100 * ((level - last) / 100) + 100;
        return Math.Max(GetLevelData(level)?.ModeID ?? 1, 1);
    }

    /// <summary>The numbers of the calendar levels of one sort, shuffled.</summary>
    public Queue<int> GetChallengeLevelList(bool isHard, bool isTimeLimit)
    {
        var mode = isHard ? HardChallenge : EasyChallenge;
        List<int> levels =
        [
            .. from row in LevelChallengeDatas where row.ModeID == mode && row.TimeLimit != 0 == isTimeLimit select row.LevelID,
        ];
        Stage.Current.Random.Shuffle(levels);
        return new(levels);
    }

    /// <summary>Seconds for a calendar level under the number it is played with; 0 for none.</summary>
    public int GetLevelLimitTime(int level) =>
        LevelChallengeDatas.Find(row => row.LevelID + ChallengeLevelBase == level)?.TimeLimit ?? 0;

    public bool GetIsSpecialGoldTile(int level) => GetLevelData(level) is { SpecialTile: >= 1 };

    /// <summary>Until the game ends: the table itself stays as it is.</summary>
    public void SetAsSpecialGoldTile(int level)
    {
        if (GetLevelData(level) is { } row) row.SpecialTile = 1;
    }

    List<int> ReplayLevels(Func<int, bool> isWanted) =>
        [
            .. from row in LevelItemDatas
                where row.LevelID is >= LevelModel.RandomLevelMin and <= LevelModel.TotalLevelNum && isWanted(row.ModeID)
                select row.LevelID,
        ];
}
