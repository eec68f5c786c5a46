/*
 * Turns the answers and moments of a network's advert into calls on the listener. LoadAd has to
 * succeed before Show can play anything, and Destroy lets the advert go, after which the getters
 * answer null.
 */
namespace Velmora.Platform;

/// <summary>The far end of the bridge: takes its advert from a network, and tells the listener what becomes of it.</summary>
sealed class HouseNativeAdvert(HouseNetwork network, AdvertKind kind, INativeListener listener) : INativeAdvert
{
    IAdvert? advert;
    string? unitId;

    /// <summary>
    /// The answer may come twice: an advert that is taken back arrives as a second one without an
    /// advert, and the listener hears of a failed load.
    /// </summary>
    public void LoadAd(string adUnitId) => network.Load(new(kind, adUnitId), (loaded, error) =>
    {
        if (loaded == null)
        {
            listener.OnAdFailedToLoad(error);
            return;
        }
        (advert, unitId) = (loaded, adUnitId);
        // Subscribed before the listener hears of the load, so a show started from within
        // OnAdLoaded still reports its payment.
        loaded.Paid += value => listener.OnPaidEvent((int)value.Precision, value.Micros, value.Currency);
        listener.OnAdLoaded();
    });

    public void Show()
    {
        if (advert == null) Forward(AdvertMoment.Failed);
        else advert.Show(Forward);
    }

    public void Destroy()
    {
        // Disposing marks the advert as spent, so the network won't report it as taken back later.
        advert?.Dispose();
        (advert, unitId) = (null, null);
    }

    public string? GetAdUnitId() => unitId;

    public string? GetMediationAdapterClassName() => advert?.Adapter;

    public string? GetAdSourceName() => advert?.Adapter;

    public string? GetAdSourceId() => advert?.Adapter.ToLowerInvariant();

    public string? GetAdSourceInstanceName() => advert == null ? null : kind.ToString();

    public string? GetAdSourceInstanceId() => advert?.ResponseId;

    /// <summary>
    /// Knows the one key "response"; any other gives null.
    /// </summary>
    public string? GetMediationValueByKey(string key) => key == "response" ? advert?.ResponseId : null;

    void Forward(AdvertMoment moment)
    {
        switch (moment)
        {
            case AdvertMoment.Opened: listener.OnAdOpened(); break;
            case AdvertMoment.Rewarded: listener.OnUserEarnedReward(); break;
            case AdvertMoment.Closed: listener.OnAdClosed(); break;
            case AdvertMoment.Failed: listener.OnAdFailedToShow("Not ready"); break;
        }
    }
}
