namespace Velmora.Platform;

/// <summary>Networks that pay for showing adverts.</summary>
public interface IAdverts
{
    void Start(Action ready);

    /// <summary>Fetches one advert for one of the game's places; null when there is none to be had.</summary>
    void Load(AdvertKind kind, string unitId, Action<IAdvert?> answer);
}

public enum AdvertKind { Banner, Interstitial, Rewarded, NativeInterstitial, NativeRewarded }

/// <summary>An advert that was fetched. Disposing it takes it off the screen.</summary>
public interface IAdvert : IDisposable
{
    /// <summary>Tells each moment once; after <see cref="AdvertMoment.Closed"/> or <see cref="AdvertMoment.Failed"/> nothing more comes.</summary>
    void Show(Action<AdvertMoment> happened);

    /// <summary>What the network pays for showing it; null where it doesn't say.</summary>
    AdvertRevenue? Revenue { get; }
}

public enum AdvertMoment { Opened, Rewarded, Closed, Failed }

/// <summary><paramref name="Micros"/> are millionths of the currency; <paramref name="Precision"/> says how sure they are.</summary>
public sealed record AdvertRevenue(long Micros, string Currency, string Precision, string ResponseId, string Adapter);
