/*
 * Joins the game to a native advert made by the platform side. Calls from the game are handed to
 * farEnd, which was given this object as its listener and reports back through INativeListener.
 * Those methods are implemented explicitly, so they are reached through the interface and not by
 * code that holds a client. The two sealed classes differ only in the kind of advert they ask for.
 */
namespace Velmora.Game.Ads;

/// <summary>The game's end of the bridge: calls go over as they are, and callbacks become events on the thread they come on.</summary>
public abstract class NativeClientBase : INativeListener
{
    readonly INativeAdvert farEnd;

    /// <summary>
    /// The listener is handed over while it is still being built, when no event has a subscriber
    /// yet; a callback that came at this point would be dropped by the null checks below.
    /// </summary>
    protected NativeClientBase(AdvertKind kind) => farEnd = Outside.Adverts.CreateNative(kind, this);

    public event Action? OnAdLoaded, OnAdFailedToLoad, OnUserEarnedReward;

    public event Action? OnAdFailedToPresentFullScreenContent, OnAdDidPresentFullScreenContrnt, OnAdDidDismissFullScreenContent;

    public event Action<AdvertValue>? OnPaidEvent;

    public void LoadAd(string adUnitId) => farEnd.LoadAd(adUnitId);

    public void Show() => farEnd.Show();

    public void Destroy() => farEnd.Destroy();

    public string? GetAdUnitId() => farEnd.GetAdUnitId();

    public string? GetMediationAdapterClassName() => farEnd.GetMediationAdapterClassName();

    public string? GetAdSourceName() => farEnd.GetAdSourceName();

    public string? GetAdSourceId() => farEnd.GetAdSourceId();

    public string? GetAdSourceInstanceName() => farEnd.GetAdSourceInstanceName();

    public string? GetAdSourceInstanceId() => farEnd.GetAdSourceInstanceId();

    public string? GetMediationValueByKey(string key) => farEnd.GetMediationValueByKey(key);

    void INativeListener.OnAdLoaded() => OnAdLoaded?.Invoke();

    /// <summary>
    /// The error goes no further: subscribers learn that loading failed, not why.
    /// </summary>
    void INativeListener.OnAdFailedToLoad(object error) => OnAdFailedToLoad?.Invoke();

    void INativeListener.OnAdOpened() => OnAdDidPresentFullScreenContrnt?.Invoke();

    void INativeListener.OnAdClosed() => OnAdDidDismissFullScreenContent?.Invoke();

    void INativeListener.OnAdFailedToShow(object error) => OnAdFailedToPresentFullScreenContent?.Invoke();

    void INativeListener.OnUserEarnedReward() => OnUserEarnedReward?.Invoke();

    /// <summary>
    /// The cast checks nothing, so a number that the enum doesn't define is passed on as it is. The
    /// value stays in millionths: 2500 means 0.0025 of the currency.
    /// </summary>
    void INativeListener.OnPaidEvent(int precision, long valueInMicros, string currencyCode) =>
        OnPaidEvent?.Invoke(new((ValuePrecision)precision, valueInMicros, currencyCode));
}

public sealed class NativeClient() : NativeClientBase(AdvertKind.NativeInterstitial);

public sealed class NativeRVClient() : NativeClientBase(AdvertKind.NativeRewarded);
