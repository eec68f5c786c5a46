/*
 * Hands the player's identity to PlayerLoginModel, their preferences and red points to
 * CommonModel, and their notification choices to NotificationModel. Getters read a model's Data
 * and setters call the model's methods, so no player value sits in a field here. Two getters can
 * also write: PlayerName and HeadPortrait store a random value when the stored one is unusable.
 * SetPlayerNameByLogin and RecordSetPlayerName together decide whether an account's name is still
 * taken.
 */
namespace Velmora.Game.Data;

// who the player is, and how they like the game
partial class PlayerDataComponent
{
    /// <summary>
    /// Avatars are numbered from 1 to this count. Lowering it makes HeadPortrait replace any stored
    /// number above the new count at its next read.
    /// </summary>
    const int PortraitCount = 9;

    public string? UserID { get => PlayerLoginModel.Instance.Data.UserID; set => PlayerLoginModel.Instance.SetUserID(value); }

    public string? UserName { get => PlayerLoginModel.Instance.Data.UserName; set => PlayerLoginModel.Instance.SetUserName(value); }

    public LoginType LoginSdkName
    {
        get => PlayerLoginModel.Instance.Data.LoginSdkNameType;
        set => PlayerLoginModel.Instance.SetLoginSdkName(value);
    }

    public bool IsShowLoginGuide
    {
        get => PlayerLoginModel.Instance.Data.IsHaveShowLoginGuide;
        set => PlayerLoginModel.Instance.SetIsHaveShowLoginGuide(value);
    }

    public bool IsHaveShowSaveDataGuide
    {
        get => PlayerLoginModel.Instance.Data.IsHaveShowSaveDataGuide;
        set => PlayerLoginModel.Instance.SetIsHaveShowSaveDataGuide(value);
    }

    /// <summary>When the game was last saved to the cloud; the present time if never.</summary>
    public string GetLastSaveDataTime =>
        PlayerLoginModel.Instance.Data.RecordLastSaveDataTime is { Length: > 0 } time ? time : StoredDate.Write(Dates.Now);

    /// <summary>
    /// Until the login data holds a time, GetLastSaveDataTime answers a later present time at each
    /// read.
    /// </summary>
    public void RecordSaveDataTime() => PlayerLoginModel.Instance.RecordSaveDataTime();

    public bool IsCanShowGuideByLevel() => PlayerLoginModel.Instance.IsCanShowGuideByLevel();

    /// <summary>An account's name never replaces one that the player chose.</summary>
    public void SetPlayerNameByLogin(string displayName)
    {
        if (RecordSetPlayerName) return;
        PlayerName = displayName;
        // The flag goes up for an account's name too, so the first one taken also stays when a
        // later login brings another.
        RecordSetPlayerName = true;
    }

    /// <summary>A player without a name gets one when it is first read.</summary>
    public string PlayerName
    {
        get
        {
            // Next(1000) gives 0 to 999 and D3 pads it, so 7 becomes User007. Two players can get
            // the same name. RecordSetPlayerName is not written here, so a login may still replace
            // the made-up name.
            if (string.IsNullOrEmpty(Common.PlayerName)) PlayerName = $"User{Stage.Current.Random.Next(1000):D3}";
            return Common.PlayerName!;
        }
        set => CommonModel.Instance.SetPlayerName(value);
    }

    /// <summary>The player chose their name. Writing it notes that, whatever the value.</summary>
    public bool RecordSetPlayerName { get => Common.IsSetPlayerName; set => CommonModel.Instance.RecordPlayerNameInput(); }

    /// <summary>A player without an avatar, or with one that this game lacks, gets one when it is first read.</summary>
    public int HeadPortrait
    {
        get
        {
            // The upper bound of Next is exclusive, hence the + 1: without it avatar 9 would never
            // be drawn. A stored 0 or 10 is replaced, 1 and 9 are kept. The new number goes
            // through the setter, so a mere read can fire ChangeHeadPortrait.
            if (Common.HeadPortrait is < 1 or > PortraitCount) HeadPortrait = Stage.Current.Random.Next(1, PortraitCount + 1);
            return Common.HeadPortrait;
        }
        set
        {
            // The event depends on the model's answer, and the range is checked in the getter, not
            // here.
            if (CommonModel.Instance.SetHeadPortrait(value)) FireCommon(CommonEventType.ChangeHeadPortrait);
        }
    }

    public string? Language { get => Common.Language; set => CommonModel.Instance.SetLanguage(value); }

    public bool NewPlayer { get => Common.NewPlayer; set => CommonModel.Instance.SetNewPlayer(value); }

    public bool HasOpenDebug { get => Common.HasOpenDebug; set => CommonModel.Instance.SetOpenDebug(value); }

    /// <summary>
    /// While the player is still at the first level and the device is low on memory,
    /// CheckNewPlayerState sets this, AudioMuted and ShakeMuted to true.
    /// </summary>
    public bool MusicMuted { get => Common.IsMusicMuted; set => CommonModel.Instance.SetMusicMuted(value); }

    public bool AudioMuted { get => Common.IsAudioMuted; set => CommonModel.Instance.SetAudioMuted(value); }

    public bool ShakeMuted { get => Common.IsShakeMuted; set => CommonModel.Instance.SetShakeMuted(value); }

    public bool TurnOffTips { get => Common.IsTurnOffTips; set => CommonModel.Instance.SetTurnOffTips(value); }

    public bool KidMode { get => Common.IsKidMode; set => CommonModel.Instance.SetKidMuted(value); }

    public int Music { get => Common.Music; set => CommonModel.Instance.SetMusicIndex(value); }

    /// <summary>
    /// CheckNewPlayerState overwrites this with the remote value at each start, or with 30 if there
    /// is none, whatever the player's level. Its cast drops fractions: 45.9 becomes 45.
    /// </summary>
    public int BgMusicVolume { get => Common.BgMusicVolume; set => CommonModel.Instance.SetBgMusicVolume(value); }

    public bool IsChangeBgImage6 { get => Common.IsChangeBgImage6; set => CommonModel.Instance.SetIsChangeBgImage6(value); }

    public int AccumulatedLoginDays { get => Common.AccumulatedLoginDays; set => CommonModel.Instance.SetAccumulatedLoginDays(value); }

    public string BGMusicName => "BGM_Map";

    /// <summary>What plays in a level, and on the map while its newest area stands complete. Hard levels are a little tenser.</summary>
    public string HappyBgMusicName =>
        GameManager.Scene.SceneType == SceneType.Game && DTLevelUtil.GetLevelHard(RealLevel(0)) != LevelHardness.Normal
            ? "BGM_Levels_Hard"
            : "BGM_Levels";

    public bool IsShowSettingRedPoint
    {
        get => Common.IsShowSettingRedPoint;
        set => CommonModel.Instance.SetIsShowSettingRedPoint(value);
    }

    public bool IsShowHeadPortraitRedPoint
    {
        get => Common.IsShowHeadPortraitRedPoint;
        set => CommonModel.Instance.SetIsShowHeadPortraitRedPoint(value);
    }

    public bool IsShowChangeImageRedPoint
    {
        get => Common.IsShowChangeImageRedPoint;
        set => CommonModel.Instance.SetIsShowChangeImageRedPoint(value);
    }

    public bool IsShowChangeImageToggleRedPoint
    {
        get => Common.IsShowChangeImageToggleRedPoint;
        set => CommonModel.Instance.SetIsShowChangeImageToggleRedPoint(value);
    }

    public bool NotificationForbidden
    {
        get => NotificationModel.Instance.Data.IsNotificationForbidden;
        set => NotificationModel.Instance.SetNotificationMuted(value);
    }

    public DateTime NotificationScheduledWeek
    {
        get => NotificationModel.Instance.Data.NotificationScheduledWeek;
        set => NotificationModel.Instance.SetNotificationScheduledWeek(value);
    }

    public int LastNotificationRandomNum
    {
        get => NotificationModel.Instance.Data.LastNotificationRandomNum;
        set => NotificationModel.Instance.SetLastNotificationRandomNum(value);
    }

    /// <summary>
    /// Looked up anew at each read, so a Data object that the model has exchanged is not missed.
    /// </summary>
    static CommonModelData Common => CommonModel.Instance.Data;

    /// <summary>
    /// This component is the sender. The extra values reach Create as one array, empty if the
    /// caller gives none.
    /// </summary>
    void FireCommon(CommonEventType type, params object?[] userDatas) =>
        GameManager.Event.Fire(this, CommonEventArgs.Create(type, userDatas));
}
