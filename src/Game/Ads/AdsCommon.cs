/*
 * Gathers the decisions about adverts in one place, computed anew at each read so that a changed
 * setting counts from the next use. Remote values come through Firebase with a default beside each
 * key; local switches are integers in the device's settings, read by IsSet and written by Set.
 * Where both exist, a local switch mostly forces a feature on, while the Yandex one overrules the
 * remote choice of the first stack.
 */
using System.Runtime.CompilerServices;
using static Velmora.Game.Frame.Constant.RemoteConfig;

namespace Velmora.Game.Ads;

/// <summary>The switches of the adverts. Each is read when it is used: from the remote settings, or from this device's own.</summary>
public static class AdsCommon
{
    /// <summary>
    /// How many levels before the show gate loading may begin: with the default gate of 10,
    /// InterstitialLoadLevel is 8.
    /// </summary>
    const int LevelsOfLoadingAhead = 2;

    public static int AdsInitLevel => (int)Remote.GetLong(Ads_Init_Level, 8);

    public static bool IsUseKVAds => Remote.GetBool(Is_Use_KV_Ads, true);

    /// <summary>
    /// Either source is enough, so clearing the local switch doesn't turn this off while the remote
    /// value is true.
    /// </summary>
    public static bool IsUseKVGroup => Remote.GetBool(Is_Use_KVGroup, false) || IsSet("LocalOpenKV");

    public static bool IsLowPerformanceMachine => SystemInfoManager.IsLowPerformanceMachine();

    /// <summary>Interstitials show above this level.</summary>
    public static long InterstitialNeedLevel => Remote.GetLong(Show_Interstitial_Start_Level, 10);

    public static long InterstitialLoadLevel => InterstitialNeedLevel - LevelsOfLoadingAhead;

    public static long BannerNeedLevel => Remote.GetLong(Show_Banner_Start_Level, 10);

    /// <summary>The first stack asks for consent before it starts.</summary>
    public static bool IsOpenUseGprp => Remote.GetBool(Enable_GPRP, false) || IsCanLocalUseGprp;

    /// <summary>The first stack serves the game, not the second.</summary>
    public static bool IsAdsUseAdmob => Remote.GetBool(If_Use_AdmobSDK, true) && !IsCanLocalUseYandex;

    public static string RemoteNativeInterstitialAdId => Remote.GetString(Remote_Native_Interstitial_Ads_Id, "");

    public static string RemoteNativeRewardAdId => Remote.GetString(Remote_Native_Reward_Ads_Id, "");

    /// <summary>
    /// The local switch can only add: with it off the remote value decides, and with it on a remote
    /// false is ignored.
    /// </summary>
    public static bool IsOpenNativeInterstitialAds =>
        Remote.GetBool(Is_Open_Native_Interstitial_Ads, true) || IsForceOpenNativeInterstitial;

    public static bool IsOpenNativeRewardAds => Remote.GetBool(Is_Open_Native_Reward_Ads, true) || IsForceOpenNativeReward;

    /// <summary>A native unit takes the slot of the ordinary one.</summary>
    public static bool IsInterstitialChangeNative =>
        IsForceOpenNativeChangeInterstitial || IsOnForLesserDevices(Is_Interstitial_Change_To_Native);

    public static bool IsRewardChangeNative => IsForceOpenNativeChangeReward || IsOnForLesserDevices(Is_Reward_Change_To_Native);

    /// <summary>
    /// Without an argument the property's own name becomes the settings key, for the getter and the
    /// setter alike. Renaming such a property would therefore lose the stored value.
    /// </summary>
    public static bool IsCanLocalUseYandex { get => IsSet(); set => Set(value); }

    /// <summary>
    /// The key is spelled out because its capitals differ from the property's name; getter and
    /// setter must pass the same one.
    /// </summary>
    public static bool IsCanLocalUseGprp { get => IsSet("IsCanLocalUseGPRP"); set => Set(value, "IsCanLocalUseGPRP"); }

    public static bool IsForceOpenNativeInterstitial { get => IsSet(); set => Set(value); }

    public static bool IsForceOpenNativeReward { get => IsSet(); set => Set(value); }

    public static bool IsForceOpenNativeChangeInterstitial { get => IsSet(); set => Set(value); }

    public static bool IsForceOpenNativeChangeReward { get => IsSet(); set => Set(value); }

    static FirebaseComponent Remote => GameManager.Firebase;

    /// <summary>
    /// Both ends of the range count. A device outside it gets false whatever the remote value says,
    /// and within it a missing value also means false.
    /// </summary>
    static bool IsOnForLesserDevices(string key) =>
        SystemInfoManager.DeviceType is >= DeviceType.SurpLow and <= DeviceType.Normal && Remote.GetBool(key, false);

    /// <summary>
    /// Only a stored 1 means on; any other number reads as off.
    /// </summary>
    static bool IsSet([CallerMemberName] string key = "") => Stage.Current.Settings.GetInt(key) == 1;

    static void Set(bool isOn, [CallerMemberName] string key = "")
    {
        Stage.Current.Settings.SetInt(key, isOn ? 1 : 0);
        // Flushed with each change, so the switch doesn't wait for a later save.
        Stage.Current.Settings.Flush();
    }
}
