namespace Velmora.Game;

/// <summary>The level about to be played: its file, eased where the player keeps failing, and dealt anew.</summary>
public sealed class DavoZuzadPanelData
{
    const string LevelFolder = "Assets/DavoZuzad/Res/Level";
    const string CalendarFolder = "Assets/DavoZuzad/Res/Level_Challenge_Dif";

    DavoZuzadPanelData(int levelNum, DavoZuzad_LevelData data)
    {
        LevelNum = levelNum;
        DavoZuzadData = data;
        LastInputTime = Stage.Current.Clock.UnscaledTime;
        RecordStartGameTime = (int)Stage.Current.Clock.UnscaledTime;
    }

    /// <summary>The number shown and reported.</summary>
    public int LevelNum { get; }

    public DavoZuzad_LevelData DavoZuzadData { get; }

    /// <summary>Where piles lean, from the placeholders that were dealt.</summary>
    public PileDirections RecordRandomMoveDict { get; } = [];

    /// <summary>The props of the four buttons.</summary>
    public IReadOnlyList<TotalItemData> SkillItemList { get; } =
        [TotalItemData.Prop_Back, TotalItemData.Prop_ChangePos, TotalItemData.Prop_Absorb, TotalItemData.Prop_Grab];

    /// <summary>The eighth slot was opened in this level.</summary>
    public bool IsUseAddSkill { get; set; }

    /// <summary>The one continue by advert was taken.</summary>
    public bool IsHaveContinue { get; private set; }

    public bool IsWatchDaliyAds { get; set; }

    /// <summary>Unscaled seconds; hints come when nothing was touched for a while.</summary>
    public double LastInputTime { get; set; }

    public int RecordStartGameTime { get; }

    public void SetIsHaveContinue() => IsHaveContinue = true;

    /// <summary>Null where the level's file is missing or can't be played.</summary>
    public static DavoZuzadPanelData? InitData()
    {
        var player = GameManager.PlayerData;
        var real = player.RealLevel(0);
        if (Read($"{LevelFolder}/{real}.json") is not { } level) return null;
        LevelModel.Instance.RecordEnterLevelCount();
        Ease(level, real);
        var data = new DavoZuzadPanelData(player.NowLevel, level);
        DavoZuzadUtil.GetNewData(level, data.RecordRandomMoveDict, Stage.Current.Random, DTLevelUtil.IsSpecialGoldTile(real));
        level.GasolineCount = TilePassModel.Instance.GetOilDrumNum();
        if (level.GasolineCount > 0) DavoZuzadUtil.AddOilDrumAttachItem(level, level.GasolineCount, Stage.Current.Random);
        PlaceBoard(level);
        return data;
    }

    static DavoZuzad_LevelData? Read(string file)
    {
        try
        {
            if (Stage.Current.Assets.ReadText(file) is { } text) return DavoZuzad_LevelData.FromJson(text);
            Log.Error($"There is no level file \"{file}\".");
        }
        catch (Exception exception)
        {
            Log.Error($"The level file \"{file}\" can't be read", exception);
        }
        return null;
    }

    /// <summary>The day's first level, and one that was lost too often, have fewer kinds.</summary>
    static void Ease(DavoZuzad_LevelData level, int real)
    {
        if (GameManager.DataTable.Get<DTLevelID>().GetLevelData(real) is not { } row) return;
        var reduce = LevelModel.Instance.Data.RecordEnterGameCount - row.TryCount;
        if (GameManager.PlayerData.GetGameToMapCountByDay() == 0)
        {
            GameManager.PlayerData.RecordGameToMapCountByDay();
            reduce = (int)GameManager.Firebase.GetLong(Constant.RemoteConfig.First_Level_Reduce_Type_Num_By_Day, 2);
        }
        DavoZuzadUtil.ReduceKinds(level, reduce, row.TypeCountMin);
    }

    static void PlaceBoard(DavoZuzad_LevelData level)
    {
        var window = Stage.Current.Root.Size;
        var grows = GameManager.Firebase.GetBool(Constant.RemoteConfig.ItemFunction_Change_Scale, false);
        BoardPlacement.Place(level, window.Y / window.X, grows ? 2 : null);
        level.Scale = MathF.Min(level.Scale, grows ? 2 : 1);
    }
}
