/*
 * Keeps the player's settings, profile, red points and pack progress in one data object, which
 * callers read directly and change through the model's setters. Each setter hands its field by
 * reference to the inherited Change and checks no range, so callers must pass sensible values.
 * PassServiceData carries only the name, the portrait and the pack progress to and from the cloud
 * document; the other fields are not part of that exchange.
 */
namespace Velmora.Game.Data;

public sealed class CommonModelData
{
    /// <summary>Until the first start has welcomed the player.</summary>
    public bool NewPlayer = true;

    /// <summary>
    /// A flag apart from NewPlayer: the welcome at the start clears only that one.
    /// </summary>
    public bool NewPlayerForGoldCollection = true;
    public bool HasOpenDebug;
    public bool IsAudioMuted;
    public bool IsMusicMuted;
    public bool IsShakeMuted;
    public bool IsTurnOffTips = true;
    public bool IsKidMode;
    public int Music = 1;

    /// <summary>0 until one is chosen.</summary>
    public int HeadPortrait;

    /// <summary>
    /// Null until one is set, as is the name below.
    /// </summary>
    public string? Language;
    public string? PlayerName;

    /// <summary>The name was typed by the player or came with their account.</summary>
    public bool IsSetPlayerName;

    public int AccumulatedLoginDays;
    /// <summary>
    /// The four red points start out on and have a setter each, so turning one off leaves the
    /// others lit.
    /// </summary>
    public bool IsShowSettingRedPoint = true;
    public bool IsShowHeadPortraitRedPoint = true;
    public bool IsShowChangeImageRedPoint = true;
    public bool IsShowChangeImageToggleRedPoint = true;
    public string OnePlusOnePackType = "";
    public int OnePlusTwoPackGetRewardTime;
    public int ChainPackStage;
    public int BgMusicVolume = 100;
    public bool IsChangeBgImage6;
}

/// <summary>The player's settings and profile.</summary>
public sealed class CommonModel : BaseModelService<CommonModel, CommonModelData>
{
    /// <summary>
    /// DateModel.WelcomeNewPlayer reads the flag before it clears it here; whoever asks after that
    /// finds false.
    /// </summary>
    public void SetNewPlayer(bool value) => Change(ref Data.NewPlayer, value);

    public void SetNewPlayerForGoldCollection(bool value) => Change(ref Data.NewPlayerForGoldCollection, value);

    public void SetOpenDebug(bool value) => Change(ref Data.HasOpenDebug, value);

    public void SetAudioMuted(bool value) => Change(ref Data.IsAudioMuted, value);

    public void SetMusicMuted(bool value) => Change(ref Data.IsMusicMuted, value);

    public void SetShakeMuted(bool value) => Change(ref Data.IsShakeMuted, value);

    public void SetTurnOffTips(bool value) => Change(ref Data.IsTurnOffTips, value);

    /// <summary>
    /// Switches kid mode itself; the three mute flags stay as they are.
    /// </summary>
    public void SetKidMuted(bool value) => Change(ref Data.IsKidMode, value);

    public void SetMusicIndex(int value) => Change(ref Data.Music, value);

    /// <summary>
    /// Answers whether that changed anything.
    /// </summary>
    public bool SetHeadPortrait(int value) => Change(ref Data.HeadPortrait, value);

    public void SetLanguage(string? value) => Change(ref Data.Language, value);

    public void SetPlayerName(string? value) => Change(ref Data.PlayerName, value);

    /// <summary>
    /// SetPlayerName doesn't raise this flag, so a typed name needs both calls.
    /// </summary>
    public void RecordPlayerNameInput() => Change(ref Data.IsSetPlayerName, true);

    /// <summary>
    /// Replaces the total instead of adding to it: to count one more day after 4, pass 5.
    /// </summary>
    public void SetAccumulatedLoginDays(int value) => Change(ref Data.AccumulatedLoginDays, value);

    public void SetIsShowSettingRedPoint(bool value) => Change(ref Data.IsShowSettingRedPoint, value);

    public void SetIsShowHeadPortraitRedPoint(bool value) => Change(ref Data.IsShowHeadPortraitRedPoint, value);

    public void SetIsShowChangeImageRedPoint(bool value) => Change(ref Data.IsShowChangeImageRedPoint, value);

    public void SetIsShowChangeImageToggleRedPoint(bool value) => Change(ref Data.IsShowChangeImageToggleRedPoint, value);

    public void SetOnePlusOnePackType(string value) => Change(ref Data.OnePlusOnePackType, value);

    public void SetOnePlusTwoPackGetRewardTime(int value) => Change(ref Data.OnePlusTwoPackGetRewardTime, value);

    public void SetChainPackStage(int value) => Change(ref Data.ChainPackStage, value);

    public void SetBgMusicVolume(int value) => Change(ref Data.BgMusicVolume, value);

    public void SetIsChangeBgImage6(bool value) => Change(ref Data.IsChangeBgImage6, value);

    /// <summary>
    /// Each entry gives a key, the present value and a way to write a new one, so one list serves
    /// both directions. The values are written straight into the data, past the setters. A renamed
    /// key would no longer match what was stored under the old one.
    /// </summary>
    public override void PassServiceData(ServiceValues cloud)
    {
        cloud.Text("CommonModel.PlayerName", Data.PlayerName, value => Data.PlayerName = value);
        cloud.Int("CommonModel.HeadPortrait", Data.HeadPortrait, value => Data.HeadPortrait = value);
        cloud.Text("CommonModel.OnePlusOnePackType", Data.OnePlusOnePackType, value => Data.OnePlusOnePackType = value);
        cloud.Int(
            "CommonModel.OnePlusTwoPackGetRewardTime",
            Data.OnePlusTwoPackGetRewardTime,
            value => Data.OnePlusTwoPackGetRewardTime = value);
        cloud.Int("CommonModel.ChainPackStage", Data.ChainPackStage, value => Data.ChainPackStage = value);
    }
}
