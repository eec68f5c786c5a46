namespace Velmora.Game.Data;

/// <summary>The player's world as every feature reads and changes it. The models behind it keep the records.</summary>
public sealed partial class PlayerDataComponent : FrameworkComponent
{
    public PlayerDataComponent()
    {
        UpdateDayEvent = NewDayEvent;
        var stage = Stage.Current;
        // a player who turns away may not come back, and a hidden window has no next frame to save in
        stage.FocusChanged += hasFocus =>
        {
            if (!hasFocus) stage.Settings.Flush();
        };
    }

    /// <summary>What the day check runs when a new day begins.</summary>
    public Action UpdateDayEvent { get; }

    public int NowLevel { get => LevelModel.Instance.Data.Level; set => LevelModel.Instance.SetLevelNum(value); }

    public int MaxLevel => LevelModel.MaxLevel;

    public int EachChapterLevelNum => LevelModel.EachChapterLevelNum;

    public int CurChapter => LevelModel.Instance.CurChapter;

    public int MaxChapter => LevelModel.Instance.MaxChapter;

    /// <summary>Called once by the start, when the tables and the remote settings are there.</summary>
    public void Init()
    {
        DateModel.Instance.WelcomeNewPlayer();
        CheckNewPlayerState();
        RefreshPlayerBehavior();
        DateModel.Instance.RefreshDate(UpdateDayEvent);
    }

    public override void Update(float elapseSeconds, float realElapseSeconds) => DateModel.Instance.RefreshDate(UpdateDayEvent);

    public void NewDayEvent()
    {
        RefreshPlayerBehavior();
        GameManager.Objective.ResetDailyObjectiveProgress();
    }

    public void RefreshPlayerBehavior() => PlayerBehaviorModel.Instance.Refresh();

    /// <summary>Chooses the first settings of a player who has not won a level yet, and what is tuned from outside.</summary>
    public void CheckNewPlayerState()
    {
        if (NowLevel <= Constant.GameConfig.FirstLevel)
        {
            TurnOffTips = GameManager.Firebase.GetBool(Constant.RemoteConfig.Is_Turn_Off_Hint, false);
            if (SystemInfoManager.IsLowMemorySize) MusicMuted = AudioMuted = ShakeMuted = true;
        }
        BgMusicVolume = (int)GameManager.Firebase.GetDouble(Constant.RemoteConfig.Bg_Music_Volume, 30);
        IsChangeBgImage6 = GameManager.Firebase.GetBool(Constant.RemoteConfig.Is_Change_Bg_Image_6_To_New_Image, false);
        NewPlayer = false;
    }

    public int RealLevel(int levelNum) => LevelModel.Instance.RealLevel(levelNum);

    public bool IsFirstLevelSuccess(int levelNum) => LevelModel.Instance.IsFirstLevelSuccess(levelNum);

    public void RecordFirstLevelSuccess(int levelNum) => LevelModel.Instance.RecordFirstLevelSuccess(levelNum);
}
