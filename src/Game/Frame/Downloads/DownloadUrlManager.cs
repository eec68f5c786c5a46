namespace Velmora.Game.Frame;

/// <summary>Where content is fetched from: a main address, and a mirror for players who can't reach it.</summary>
public sealed class DownloadUrlManager
{
    public const string DefaultDownloadUrl = "https://content.velmora.example/VelmoraHelp";
    public const string RussiaDownloadUrl = "https://mirror.velmora.example/VelmoraHelp";

    bool usesMirror;

    static DownloadUrlManager Current => Stage.Current.Single<DownloadUrlManager>();

    public static string DownloadUrl => !UsesFirstStack && Current.usesMirror ? RussiaDownloadUrl : DefaultDownloadUrl;

    /// <summary>Only players with the other advert networks need the mirror.</summary>
    static bool UsesFirstStack => GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Use_AdmobSDK, true);

    /// <summary>After a failure the next download tries the other address.</summary>
    public static void SetRussiaFailCallBack()
    {
        if (!UsesFirstStack) Current.usesMirror = !Current.usesMirror;
    }

    public static void ForceUseRussiaCDN() => Current.usesMirror = true;
}
