/*
 * Loads full-screen adverts from whichever network owns the waterfall's id, and loads again once
 * they are closed. The answer goes through the unit's mailbox and ends in LoadFailed or OnLoaded;
 * the rewarded unit also announces its load and settles the reward before it reloads.
 */
namespace Velmora.Game.Ads;

/// <summary>A full-screen unit of the second stack: the waterfall's id decides which network is asked.</summary>
public abstract class MixedUnit(AdvertKind kind, string stateText, string failureText) : FullScreenUnit(kind, stateText)
{
    protected override void Request(string id)
    {
        // Taken before asking, so it carries this attempt's number: an answer that comes after
        // Dispose is dropped.
        var post = Post = OwnMailbox();
        MixedIds.NetworkOf(id).Load(new(Kind, id), (advert, error) => post(() =>
        {
            if (advert == null)
            {
                Log.Info($"{MixedIds.LogNameOf(id)} {failureText}{id}...Error:{error}");
                LoadFailed();
                return;
            }
            Advert = advert;
            OnLoaded();
        }));
    }

    protected virtual void OnLoaded() => LoadSucceeded();

    protected override void OnClosed() => Reload();
}

public sealed class InterstitialAds_YandexMyTargetMix()
    : MixedUnit(AdvertKind.Interstitial, "ShowInterstitialAds_Yandex", "InterstitialAd FailedToLoad...");

public sealed class RewardAds_YandexMyTargetMix()
    : MixedUnit(AdvertKind.Rewarded, "ShowRewardAds_Yandex", "RewardedAd Failed To Load,Reason ")
{
    protected override void Request(string id)
    {
        Log.Info($"YandexMyTargetMix RewardedAd Start Load...{id}");
        base.Request(id);
    }

    protected override void OnLoaded()
    {
        base.OnLoaded();
        // Fired after the base call, so listeners find the unit already marked as loaded.
        GameManager.Event.Fire(this, RewardAdLoadCompleteEventArgs.Create());
    }

    protected override void OnClosed()
    {
        RewardAtOnce(isComplete: IsUserEarnedReward);
        Reload();
    }

    protected override void OnFailedToShow()
    {
        // An advert that couldn't be shown counts as complete, while a closed one needs the reward
        // to be earned.
        RewardAtOnce(isComplete: true);
        Reload();
    }
}
