using System.Globalization;

namespace Velmora.Game.Data;

/// <summary>The game's way to the outside services: remote settings, analytics and sign-in.</summary>
public sealed partial class FirebaseComponent : FrameworkComponent
{
    readonly Dictionary<(string Key, Type Type), object> remoteValues = [];

    /// <summary>Events are taken down from now on; those before are lost.</summary>
    public bool IsInitFirebaseApp { get; private set; }

    public bool IsInitRemoteConfig { get; private set; }

    /// <summary>The remote settings have come, or won't come any more.</summary>
    public bool IsFetchRemoteConfig { get; private set; }

    public void InitFirebaseApp()
    {
        if (IsInitFirebaseApp) return;
        IsInitFirebaseApp = true;
        if (GameManager.PlayerData.UserID is { Length: > 0 } userId && !Outside.SignIn.Accepts(userId)) SignOut();
        if (Stage.Current.Settings.HasGaps) FirebaseServiceUtil.ForgetUploads();
        RecordAppOpenEvent();
        InitRemoteConfig();
    }

    public void InitRemoteConfig()
    {
        if (IsInitRemoteConfig) return;
        IsInitRemoteConfig = true;
        FetchRemoteConfigDataAsync();
    }

    public void FetchRemoteConfigDataAsync()
    {
        if (!IsFetchRemoteConfig) Outside.RemoteSettings.Fetch(_ => IsFetchRemoteConfig = true);
    }

    public bool GetBool(string key, bool defaultValue) => GetRemote(key, defaultValue, Convert.ToBoolean);

    public long GetLong(string key, long defaultValue) => GetRemote(key, defaultValue, Convert.ToInt64);

    public double GetDouble(string key, double defaultValue) => GetRemote(key, defaultValue, Convert.ToDouble);

    public string GetString(string key, string defaultValue) =>
        GetRemote(key, defaultValue, (value, culture) => Convert.ToString(value, culture)!);

    /// <summary>Once the settings have come, the first answer for a key holds until the game ends.</summary>
    T GetRemote<T>(string key, T defaultValue, Func<object, IFormatProvider, T> convert) where T : notnull
    {
        if (!IsFetchRemoteConfig) return defaultValue;
        if (remoteValues.TryGetValue((key, typeof(T)), out var known)) return (T)known;
        try
        {
            var value = (Outside.RemoteSettings.Find(key) ?? RemoteDefaults.Values.GetValueOrDefault(key)) is { } found
                ? convert(found, CultureInfo.InvariantCulture)
                : defaultValue;
            remoteValues[(key, typeof(T))] = value;
            return value;
        }
        catch (Exception e) when (e is FormatException or InvalidCastException or OverflowException)
        {
            return defaultValue;
        }
    }
}
