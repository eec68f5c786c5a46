namespace Velmora.Game.Puzzle;

/// <summary>The level about to be played, prepared for this player, and what its screen has to remember about it.</summary>
public sealed class DavoZuzadPanelData
{
    /// <summary>
    /// The number shown and reported. A calendar level has its own number plus <see cref="DTLevelID.ChallengeLevelBase"/>.
    /// </summary>
    public int LevelNum { get; private init; }

    public required DavoZuzad_LevelData DavoZuzadData { get; init; }

    /// <summary>The piles' directions, for <see cref="PuzzlePlay"/>.</summary>
    public PileDirections RecordRandomMoveDict { get; } = [];

    /// <summary>The offer of a prop for an advert was taken.</summary>
    public bool IsWatchDaliyAds { get; set; }

    /// <summary>The level was continued once, for an advert or for coins: no advert does it again.</summary>
    public bool IsHaveContinue { get; private set; }

    /// <summary>The loss is written down; only the way out is left.</summary>
    public bool IsGivenUp { get; set; }

    /// <summary>Unscaled seconds since the game's start.</summary>
    public double LastInputTime { get; set; } = Stage.Current.Clock.UnscaledTime;

    /// <summary>Whole unscaled seconds since the game's start.</summary>
    public int RecordStartGameTime { get; } = (int)Stage.Current.Clock.UnscaledTime;

    public void SetIsHaveContinue() => IsHaveContinue = true;

    /// <summary>The player's current level; null when its file is missing or damaged.</summary>
    public static DavoZuzadPanelData? InitData()
    {
        var player = GameManager.PlayerData;
        var level = player.RealLevel(0);
        if (DavoZuzad_LevelData.GetDavoZuzadLevelData(level) is not { } data || !CanEnd(data, level)) return null;
        LevelModel.Instance.RecordEnterLevelCount();
        Ease(data, level, LevelModel.Instance.Data.RecordEnterGameCount);
        var panelData = new DavoZuzadPanelData { LevelNum = player.NowLevel, DavoZuzadData = data };
        // the mine may have closed without having said so yet
        panelData.Deal(DTLevelUtil.IsSpecialGoldTile(level) && !GoldCollectionModel.Instance.EndTime.HasPassed());
        data.GasolineCount = TilePassModel.Instance.GetOilDrumNum();
        DavoZuzadUtil.AddOilDrumAttachItem(data, data.GasolineCount, Stage.Current.Random);
        return panelData;
    }

    /// <summary>The level of the chosen day.</summary>
    public static DavoZuzadPanelData? InitCalendarData()
    {
        var calendar = GameManager.Task.CalendarChallengeManager;
        var levelNum = calendar.GetRandomLevel();
        if (DavoZuzad_LevelData.GetDavoZuzadCalendarChallengeLevelTypeData(levelNum) is not { } data) return null;
        if (!CanEnd(data, levelNum)) return null;
        calendar.ReportStart(levelNum);
        var panelData = new DavoZuzadPanelData { LevelNum = levelNum, DavoZuzadData = data };
        panelData.Deal(isGoldLevel: false);
        return panelData;
    }

    /// <summary>A level from the editor, as it was drawn.</summary>
    public static DavoZuzadPanelData InitTrialData(int levelNum, DavoZuzad_LevelData data)
    {
        DavoZuzad_LevelData.Place(data);
        var panelData = new DavoZuzadPanelData { LevelNum = levelNum, DavoZuzadData = data };
        panelData.Deal(isGoldLevel: false);
        return panelData;
    }

    /// <summary>How many tiles the current level has, as its file says.</summary>
    public static int GetNowLevelTileTotalCount() =>
        DavoZuzad_LevelData.GetDavoZuzadLevelData(GameManager.PlayerData.RealLevel(0))?.TotalCount ?? 0;

    /// <summary>A board that could never be cleared counts as a damaged file. The editor may still open it.</summary>
    static bool CanEnd(DavoZuzad_LevelData data, int level)
    {
        if (DavoZuzadUtil.ComesInThrees(data.AllLayerTileDict)) return true;
        Log.Error($"Level {level} can't be played: its tiles don't come in threes");
        return false;
    }

    void Deal(bool isGoldLevel) =>
        DavoZuzadUtil.GetNewData(DavoZuzadData, RecordRandomMoveDict, Stage.Current.Random, isGoldLevel);

    /// <summary>Fewer kinds at the first start of a day, and after more tries than the level's table row allows.</summary>
    static void Ease(DavoZuzad_LevelData data, int level, int enterCount)
    {
        if (GameManager.DataTable.Get<DTLevelID>().GetLevelData(level) is not { } row) return;
        var player = GameManager.PlayerData;
        var isFirstOfDay = player.GetGameToMapCountByDay() == 0;
        if (isFirstOfDay) player.RecordGameToMapCountByDay();
        var reduce = isFirstOfDay ? (int)GameManager.Firebase.GetLong("First_Level_Reduce_Type_Num_By_Day", 2) : enterCount - row.TryCount;
        DavoZuzadUtil.ReduceKinds(data, reduce, row.TypeCountMin);
    }
}
