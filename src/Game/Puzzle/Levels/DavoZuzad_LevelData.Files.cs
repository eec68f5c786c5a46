namespace Velmora.Game.Puzzle;

partial class DavoZuzad_LevelData
{
    internal const string MainFolder = "Level";
    const string CalendarFolder = "Level_Challenge_Dif";
    const string FolderKey = "RecordLevelPathName";

    /// <summary>Sets of levels that the game can read.</summary>
    public static IReadOnlyList<string> Folders { get; } = [MainFolder, "Level_A", "Level_B", "Level_C"];

    /// <summary>The level as its file has it, placed on the screen; null where there is none that can be read.</summary>
    public static DavoZuzad_LevelData? GetDavoZuzadLevelData(int levelNum) => Read(ChosenFolder(), levelNum);

    /// <param name="levelNum">The number under which a calendar level is played.</param>
    public static DavoZuzad_LevelData? GetDavoZuzadCalendarChallengeLevelTypeData(int levelNum) =>
        Read(CalendarFolder, levelNum - DTLevelID.ChallengeLevelBase);

    /// <summary>Replaces a level's file in the chosen folder, wholly or not at all.</summary>
    /// <returns>Null, or why the old file is still there.</returns>
    public static string? SaveLocal(int levelNum, DavoZuzad_LevelData data)
    {
        var name = NameOf(ChosenFolder() is { Length: > 0 } folder ? folder : MainFolder, levelNum);
        try
        {
            Stage.Current.Assets.WriteText(name, ToJson(data, indented: false));
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Level {name} can't be saved", exception);
            return exception.Message;
        }
    }

    /// <summary>A remote setting can give a player other levels, and the level editor its own.</summary>
    public static string ChosenFolder()
    {
        var recorded = Stage.Current.Settings.GetString(FolderKey, "");
        if (recorded != "") return recorded;
        var index = GameManager.Firebase.GetLong("Use_Level_Type_Index", 0);
        return index >= 0 && index < Folders.Count ? Folders[(int)index] : "";
    }

    public static void ChooseFolder(string name)
    {
        Stage.Current.Settings.SetString(FolderKey, name);
        Stage.Current.Settings.Flush();
    }

    static DavoZuzad_LevelData? Read(string folder, int level)
    {
        var assets = Stage.Current.Assets;
        var name = NameOf(folder, level);
        if (!assets.Has(name)) name = NameOf(MainFolder, level);
        try
        {
            if (assets.ReadText(name) is not { } text) return null;
            var data = FromJson(text);
            Place(data);
            return data;
        }
        catch (Exception exception)
        {
            Log.Error($"Level {name} can't be read", exception);
            return null;
        }
    }

    /// <summary>Fits the board to the screen.</summary>
    public static void Place(DavoZuzad_LevelData data)
    {
        var screen = Stage.Current.Root;
        var mayGrow = GameManager.Firebase.GetBool("ItemFunction_Change_Scale", false);
        BoardPlacement.Place(data, screen.Height / screen.Width, mayGrow ? GetMapMaxScaleByRemote : null);
    }

    static float GetMapMaxScaleByRemote => (float)GameManager.Firebase.GetDouble("Map_Max_Scale", 1.2);

    internal static string NameOf(string folder, int level) => FormattableString.Invariant($"Assets/DavoZuzad/Res/{folder}/{level}.json");
}
