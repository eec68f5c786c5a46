/*
 * Lets native adverts run as full-screen paid units. Request creates a front, wraps it in a
 * FrontAdvert and loads it, and the front's events come back through the mailbox made for that
 * request. FrontAdvert turns the front's calls and events into those of IAdvert, so that Keep and
 * the showing code can treat it like other adverts.
 */
namespace Velmora.Game.Ads;

/// <summary>A unit whose advert comes over the bridge: a new front for every load. It never expires.</summary>
public abstract class NativeUnit(AdvertKind kind, string stateText) : PaidUnit(kind, stateText)
{
    protected abstract NativeAdBase CreateFront(string id);

    protected override void Request(string id)
    {
        // Keeps the first start time through failed tries, so the recorded time covers the whole
        // row of loads.
        RecordStartLoadTime ??= RealTime;
        // Set before Keep, which reads Post. The handlers use the local copy, so they stay with
        // this request's mailbox when Post is replaced.
        var post = Post = OwnMailbox();
        var front = CreateFront(id);
        Keep(new FrontAdvert(front));
        // Both handlers go on before LoadAd, so that an answer given at once isn't missed.
        front.OnAdLoaded += () => post(OnLoaded);
        front.OnAdFailedToLoad += () => post(LoadFailed);
        front.LoadAd();
    }

    protected virtual void OnLoaded() => LoadSucceeded();

    protected override void OnClosed()
    {
        GameManager.Ads.Reward(this, UserData, AdsComponent.RewardDelay);
        Reload();
    }

    /// <summary>Lets a front be held like any other advert.</summary>
    sealed class FrontAdvert(NativeAdBase front) : IAdvert
    {
        public event Action<AdvertValue>? Paid { add => front.OnPaidEvent += value; remove => front.OnPaidEvent -= value; }

        public string ResponseId => front.GetAdUnitId() ?? "";

        public string Adapter => front.GetMediationAdapterClassName() ?? "";

        public bool CanShow => front.IsLoaded();

        public void Show(Action<AdvertMoment> happened)
        {
            // Attached before Show for the same reason: a front may fail during the call itself.
            front.OnAdClosed += () => happened(AdvertMoment.Closed);
            front.OnAdFailedToShow += () => happened(AdvertMoment.Failed);
            front.Show();
        }

        public void Dispose() => front.Destroy();
    }
}

public sealed class Interstitial_NativeAds_AdMob() : NativeUnit(AdvertKind.NativeInterstitial, "ShowSelfNativeInterstitialAds_Admob")
{
    protected override NativeAdBase CreateFront(string id) => new NativeAd(id);

    protected override void OnLoaded()
    {
        RecordLoadSuccess("NativeInterstitialLoadSuccess");
        base.OnLoaded();
    }
}

public sealed class Reward_NativeAds_AdMob() : NativeUnit(AdvertKind.NativeRewarded, "ShowSelfNativeRewardedAd_Admob")
{
    protected override NativeAdBase CreateFront(string id) => new NativeRVAd(id);
}
