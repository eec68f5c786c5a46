namespace Velmora.Game.Ads;

/// <summary>A full-screen unit of the first network, which tells what each advert pays.</summary>
public abstract class PaidUnit(AdvertKind kind, string stateText) : FullScreenUnit(kind, stateText)
{
    /// <summary>When the present row of loads began.</summary>
    protected double? RecordStartLoadTime { get; set; }

    protected Action<Action> ManagerMailbox() => Mailbox(AdmobUtils.ConcurrentQueue.Enqueue);

    /// <summary>The answer always comes by the manager's queue.</summary>
    protected void AskNetwork(AdvertRequest request, Action<IAdvert?> answered)
    {
        RecordStartLoadTime ??= RealTime;
        var post = ManagerMailbox();
        Outside.Adverts.First.Load(request, (advert, _) => post(() => answered(advert)));
    }

    /// <summary>Takes the advert, in place of any earlier one, and listens for its pay.</summary>
    protected void Keep(IAdvert advert)
    {
        Advert?.Dispose();
        Advert = advert;
        var post = Post;
        advert.Paid += value => post(() => OnPaid(value));
    }

    protected void RecordLoadSuccess(string name)
    {
        var seconds = RealTime - RecordStartLoadTime.GetValueOrDefault();
        GameManager.Firebase.RecordMessageByEvent(name, ("Time", seconds), ("FailCount", AdsIdModel!.GetFailCount()));
        RecordStartLoadTime = null;
    }

    /// <summary>True when it was paid in dollars that can be counted on.</summary>
    protected virtual bool OnPaid(AdvertValue value)
    {
        AdsPrice = value.Micros;
        if (Kind is AdvertKind.Interstitial or AdvertKind.Rewarded) CustomKVManager.Of(IsRewarded).RecordAdsPrice(value.Micros);
        if (!PaidEvents.Record(Kind, value, Advert)) return false;
        GameManager.Firebase.RecordMessageByEvent(
            IsRewarded ? Constant.AnalyticsEvent.Rewarded_Ads_Paid : Constant.AnalyticsEvent.Interstitial_Ads_Paid,
            ("Memory", EngineUtility.GetSystemMemory()), ("Value", value.Micros / PaidEvents.MicrosPerUnit));
        return true;
    }

    /// <summary>Price groups may ask for their next advert.</summary>
    protected void TellOfNewPrice() => GameManager.Event.Fire(this, AdsEcpmRefreshEventArgs.Create(IsRewarded));
}
