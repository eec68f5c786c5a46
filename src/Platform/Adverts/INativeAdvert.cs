namespace Velmora.Platform;

/// <summary>The far end of the bridge: one native advert. Its details are null until it has loaded.</summary>
public interface INativeAdvert
{
    void LoadAd(string adUnitId);

    void Show();

    void Destroy();

    string? GetAdUnitId();

    string? GetMediationAdapterClassName();

    string? GetAdSourceName();

    string? GetAdSourceId();

    string? GetAdSourceInstanceName();

    string? GetAdSourceInstanceId();

    string? GetMediationValueByKey(string key);
}

/// <summary>What the far end tells, on any thread.</summary>
public interface INativeListener
{
    void OnAdLoaded();

    void OnAdFailedToLoad(object error);

    void OnAdOpened();

    void OnAdClosed();

    void OnAdFailedToShow(object error);

    void OnUserEarnedReward();

    void OnPaidEvent(int precision, long valueInMicros, string currencyCode);
}
