/*
 * Wraps a native client in the load, show and destroy calls that a unit makes, and adds the one
 * thing the client doesn't keep: whether an advert is ready. The constructor passes the client's
 * events on under the unit's names, and every other call goes straight to the client. The two
 * sealed classes choose the client, and the rewarded one also passes on the reward.
 */
namespace Velmora.Game.Ads;

/// <summary>A native advert as a unit uses it: made for one id, loaded once, shown at most once. Its events come on any thread.</summary>
public abstract class NativeAdBase
{
    readonly NativeClientBase client;
    readonly string adUnitId;
    bool isLoaded;

    protected NativeAdBase(string adUnitId, NativeClientBase client)
    {
        (this.adUnitId, this.client) = (adUnitId, client);
        client.OnAdLoaded += () =>
        {
            // Set before the event is raised, so a handler that asks IsLoaded gets true.
            isLoaded = true;
            OnAdLoaded?.Invoke();
        };
        // A failed load leaves isLoaded as it was; only a success or Show changes it.
        client.OnAdFailedToLoad += () => OnAdFailedToLoad?.Invoke();
        client.OnPaidEvent += value => OnPaidEvent?.Invoke(value);
        client.OnAdDidPresentFullScreenContrnt += () => OnAdOpened?.Invoke();
        client.OnAdDidDismissFullScreenContent += () => OnAdClosed?.Invoke();
        client.OnAdFailedToPresentFullScreenContent += () => OnAdFailedToShow?.Invoke();
    }

    public event Action? OnAdLoaded, OnAdFailedToLoad, OnAdOpened, OnAdClosed, OnAdFailedToShow;

    public event Action<AdvertValue>? OnPaidEvent;

    protected NativeClientBase Client => client;

    public void LoadAd() => client.LoadAd(adUnitId);

    public bool IsLoaded() => isLoaded;

    public void Show()
    {
        // Cleared before the client is called, so the advert counts as used even if showing it
        // fails, and IsLoaded stays false until another load succeeds.
        isLoaded = false;
        client.Show();
    }

    public void Destroy() => client.Destroy();

    public string? GetAdUnitId() => client.GetAdUnitId();

    public string? GetMediationAdapterClassName() => client.GetMediationAdapterClassName();

    public string? GetAdSourceName() => client.GetAdSourceName();

    public string? GetAdSourceId() => client.GetAdSourceId();

    public string? GetAdSourceInstanceName() => client.GetAdSourceInstanceName();

    public string? GetAdSourceInstanceId() => client.GetAdSourceInstanceId();

    public string? GetMediationValueByKey(string key) => client.GetMediationValueByKey(key);
}

public sealed class NativeAd(string adUnitId) : NativeAdBase(adUnitId, new NativeClient());

public sealed class NativeRVAd : NativeAdBase
{
    public NativeRVAd(string adUnitId)
        : base(adUnitId, new NativeRVClient()) => Client.OnUserEarnedReward += () => OnUserEarnedReward?.Invoke();

    public event Action? OnUserEarnedReward;
}
