namespace Velmora.Game.Ads;

/// <summary>A plain unit, and beside it one that tries for a better price. If that one has an advert, it shows first.</summary>
public abstract class GroupUnit(AdvertKind kind, PlainUnit adUnit, KeyValueUnit adUnit_KV, int loadedEventId) : AdUnitBase(kind)
{
    AdUnitBase? Ready => adUnit_KV.IsLoaded() ? adUnit_KV : adUnit.IsLoaded() ? adUnit : null;

    public override bool IsLoaded() => Ready != null;

    public override long GetPrice() => Ready?.GetPrice() ?? NoPrice;

    public override bool Show(object? userData) => Ready?.Show(userData) == true;

    public override void LoadAd(string[]? ids)
    {
        GameManager.Event.Subscribe(loadedEventId, LoadKVAd);
        GameManager.Event.Subscribe(AdsEcpmRefreshEventArgs.EventId, OnAdsEcpmRefresh);
        adUnit.LoadAd(ids);
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        adUnit.Update(elapseSeconds, realElapseSeconds);
        adUnit_KV.Update(elapseSeconds, realElapseSeconds);
    }

    /// <summary>Only stops listening; the members keep what they have.</summary>
    public override void Dispose()
    {
        GameManager.Event.Unsubscribe(loadedEventId, LoadKVAd);
        GameManager.Event.Unsubscribe(AdsEcpmRefreshEventArgs.EventId, OnAdsEcpmRefresh);
    }

    public override void Drop()
    {
        Dispose();
        adUnit.Drop();
        adUnit_KV.Drop();
    }

    void OnAdsEcpmRefresh(object? sender, GameEventArgs args)
    {
        if (((AdsEcpmRefreshEventArgs)args).IsRV == IsRewarded) LoadKVAd(sender, args);
    }

    /// <summary>Only with a plain advert in hand, and a price to go by.</summary>
    void LoadKVAd(object? sender, GameEventArgs args)
    {
        if (!adUnit_KV.IsValid && CustomKVManager.Of(IsRewarded).Ecpm != null && adUnit.IsLoaded()) adUnit_KV.StartCycle();
    }
}

public sealed class InterstitialAdsGroup_AdMob() : GroupUnit(
    AdvertKind.Interstitial, new InterstitialAds_AdMob(), new InterstitialAds_CustomKV_AdMob_Test(),
    InterstitialAdLoadCompleteEventArgs.EventId);

public sealed class RewardAdsGroup_Admob() : GroupUnit(
    AdvertKind.Rewarded, new RewardAds_Admob(), new RewardAds_CustomKV_Admob_Test(), RewardAdLoadCompleteEventArgs.EventId);
