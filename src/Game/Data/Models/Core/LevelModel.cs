namespace Velmora.Game.Data;

public sealed class LevelModelData
{
    /// <summary>The next level to play.</summary>
    public int Level = 1;

    /// <summary>Hard and surprise levels that were won before.</summary>
    public List<int> FirstHardOrSurpLevelSuccess = [];

    /// <summary>How often the current level was begun since the last win.</summary>
    public int RecordEnterGameCount;
}

/// <summary>How far the player has come.</summary>
public sealed class LevelModel : BaseModelService<LevelModel, LevelModelData>
{
    public const int MaxLevel = 1_000_000;

    /// <summary>So many have a file; those above are played again from among them.</summary>
    public const int TotalLevelNum = 1900;

    public const int EachChapterLevelNum = 45;

    /// <summary>The lowest level that is played again.</summary>
    public const int RandomLevelMin = 501;

    public int CurChapter => Chapter(Data.Level);

    public int MaxChapter => Chapter(MaxLevel);

    public bool IsUseRecordLevelData => GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Use_Record_Level_Data, false);

    public void SetLevelNum(int levelNum) => Store(ref Data.Level, Math.Max(levelNum, 1));

    /// <summary>The level file that is played under a number, the same one every time; 0 asks for the current level.</summary>
    public int RealLevel(int levelNum)
    {
        if (levelNum == 0) levelNum = Data.Level;
        // a generator of its own: the game's would repeat its wheels and card packs after every such level
        return levelNum <= TotalLevelNum ? levelNum : DTLevelUtil.GetRandomLevel(levelNum, new Rng(levelNum));
    }

    public bool IsFirstLevelSuccess(int levelNum) => !Data.FirstHardOrSurpLevelSuccess.Contains(levelNum);

    public void RecordFirstLevelSuccess(int levelNum)
    {
        if (!IsFirstLevelSuccess(levelNum)) return;
        Data.FirstHardOrSurpLevelSuccess.Add(levelNum);
        SaveToLocal();
    }

    public void RecordEnterLevelCount() => Store(ref Data.RecordEnterGameCount, Data.RecordEnterGameCount + 1);

    public void ClearEnterLevelCountByWin() => Store(ref Data.RecordEnterGameCount, 0);

    public override void PassServiceData(ServiceValues cloud) =>
        cloud.Int("LevelModel.Level", Data.Level, value => Data.Level = value, least: 1);

    static int Chapter(int level) => (level + EachChapterLevelNum - 1) / EachChapterLevelNum;
}
