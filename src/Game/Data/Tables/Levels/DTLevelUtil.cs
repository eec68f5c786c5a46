namespace Velmora.Game.Data;

/// <summary>Answers about a level that take several tables.</summary>
public static class DTLevelUtil
{
    static readonly LevelType plain = new() { ModeID = DTLevelID.NormalMode };

    /// <summary>Without its table, a level pays nothing but can still be played.</summary>
    public static LevelType GetLevelType(int levelNum) =>
        GameManager.DataTable.Get<DTLevelTypeID>().GetLevelTypeData(Levels.GetLevelModelType(levelNum)) ?? plain;

    /// <summary>A <see cref="LevelHardness"/>. Calendar levels show none.</summary>
    public static int GetLevelHard(int levelNum)
    {
        if (ProcedureUtil.IsCalendarLevel) return LevelHardness.Normal;
        return GetLevelType(levelNum).ModeID switch
        {
            DTLevelID.SuperHardMode => LevelHardness.SuperHard,
            DTLevelID.HardMode => LevelHardness.Hard,
            _ => LevelHardness.Normal,
        };
    }

    public static string GetSkillBGImageName(int levelNum) => $"{GetLevelHard(levelNum)}_SkillBG";

    public static string GetAddOneStepImageName(int levelNum) => $"{GetLevelHard(levelNum)}_AddOneStep";

    public static string GetAddOneStepMaterialName(int levelNum) =>
        GetLevelHard(levelNum) switch { LevelHardness.Hard => "Btn_Purple", LevelHardness.SuperHard => "Btn_Red", _ => "Btn_Blue" };

    /// <summary>Whether the level carries gold tiles now.</summary>
    public static bool IsSpecialGoldTile(int levelNum) =>
        GoldCollectionModel.Instance is { ShowedFirstMenu: true, ShowedLastMenu: false }
            && !ProcedureUtil.IsCalendarLevel
            && Levels.GetIsSpecialGoldTile(levelNum);

    /// <summary>For a number past the last level: one of the same class to play in its place, drawn with the given chance.</summary>
    public static int GetRandomLevel(int levelNum, Rng random)
    {
        const int lastOwn = 3000, repeated = 20;
        if (levelNum > lastOwn) levelNum = lastOwn - repeated + 1 + (levelNum - lastOwn - 1) % repeated;
        var candidates = Levels.GetLevelModelType(levelNum) switch
        {
            DTLevelID.SuperHardMode => Levels.SuperHardLevels,
            DTLevelID.HardMode => Levels.HardLevels,
            _ => Levels.NormalLevels,
        };
        if (Levels.GetIsSpecialGoldTile(levelNum) && candidates.FindAll(Levels.GetIsSpecialGoldTile) is { Count: > 0 } golden)
            candidates = golden;
        return candidates.Count > 0 ? random.Pick(candidates) : levelNum;
    }

    /// <summary>Above the last level the last ones repeat in the same order.</summary>
    public static int GetLevelNumByLoop(int levelNum, int maxLevelNum, int eachLoopLevelCount) =>
        levelNum <= maxLevelNum
            ? levelNum
            : maxLevelNum - eachLoopLevelCount + 1 + (levelNum - maxLevelNum - 1) % eachLoopLevelCount;

    static DTLevelID Levels => GameManager.DataTable.Get<DTLevelID>();
}
