/*
 * Holds one ordinary full-screen advert and loads another once it has closed, failed to show or
 * grown too old. Request asks the network, keeps the answer and posts OnLoaded, which starts the
 * clock for the advert's age; the sealed classes then fire their load events. No timer watches the
 * age: it is checked when IsLoaded is called.
 */
namespace Velmora.Game.Ads;

/// <summary>The first network's ordinary full-screen advert. It keeps for two hours.</summary>
public abstract class PlainUnit(AdvertKind kind, string stateText) : PaidUnit(kind, stateText)
{
    const double LifeSeconds = 7200;

    /// <summary>
    /// The moment of expiry, in RealTime. Infinity means that no clock runs: nothing is loaded yet,
    /// or the advert is being shown.
    /// </summary>
    double loadedAdLifeTime = double.PositiveInfinity;

    public override bool IsLoaded()
    {
        // Asking can change the unit: an advert loaded at 100 is dropped by the first call at 7300
        // or later, and a new load begins.
        if (RealTime < loadedAdLifeTime) return base.IsLoaded();
        Log.Info("Admob RewardedAd adUnitId is expired!");
        Reload();
        return false;
    }

    public override bool Show(object? userData)
    {
        if (!IsLoaded()) return false;
        if (!Advert!.CanShow)
        {
            Reload(); // it would refuse for ever
            return false;
        }
        loadedAdLifeTime = double.PositiveInfinity; // what plays must be heard to its end
        return base.Show(userData);
    }

    public override void Dispose()
    {
        loadedAdLifeTime = double.PositiveInfinity;
        base.Dispose();
    }

    protected override void Request(string id)
    {
        // Must precede AskNetwork, since Keep and the posted OnLoaded both go through Post.
        Post = ManagerMailbox();
        AskNetwork(new(Kind, id), advert =>
        {
            if (advert == null)
            {
                LoadFailed();
                return;
            }
            Keep(advert);
            IsLoad = !IsRewarded; // a rewarded one counts only once features can hear of it
            // Queued rather than called, so an interstitial already counts as loaded one step
            // before its event is fired.
            Post(OnLoaded);
        });
    }

    protected virtual void OnLoaded()
    {
        LoadSucceeded();
        loadedAdLifeTime = RealTime + LifeSeconds;
    }

    protected override void OnClosed()
    {
        Reload();
        TellOfNewPrice();
    }

    protected override void OnFailedToShow() => Reload();
}

public sealed class InterstitialAds_AdMob() : PlainUnit(AdvertKind.Interstitial, "ShowInterstitialAds_Admob")
{
    protected override void OnLoaded()
    {
        RecordLoadSuccess("InterstitialLoadSuccess");
        base.OnLoaded();
        // Fired last, because a listening GroupUnit checks IsLoaded before it starts its price
        // group.
        GameManager.Event.Fire(this, InterstitialAdLoadCompleteEventArgs.Create());
    }
}

public sealed class RewardAds_Admob() : PlainUnit(AdvertKind.Rewarded, "ShowRewardAds_Admob")
{
    protected override void OnLoaded()
    {
        base.OnLoaded();
        GameManager.Event.Fire(this, RewardAdLoadCompleteEventArgs.Create());
    }

    protected override void OnClosed()
    {
        GameManager.Ads.Reward(this, UserData, AdsComponent.RewardDelay);
        if (IsUserEarnedReward) RecordComplete();
        base.OnClosed();
    }

    protected override void OnFailedToShow()
    {
        // The player gets the reward as if the advert had been watched, since the failure wasn't
        // theirs.
        RewardAtOnce(isComplete: true);
        base.OnFailedToShow();
    }
}
