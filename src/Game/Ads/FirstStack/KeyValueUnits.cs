/*
 * Runs short load cycles over price groups. StartCycle begins at offset 0, LoadAd asks for the
 * group of the present offset, and OnAnswer keeps the advert or posts a failure. Dispose moves the
 * offset on, so it is the step that leads to the cheaper group and finally to rest. The two sealed
 * classes differ in when an advert counts as loaded and in what else happens on closing.
 */
namespace Velmora.Game.Ads;

/// <summary>Asks for an advert of the price group that fits the last price, then of the next cheaper one, and then rests.</summary>
public abstract class KeyValueUnit(AdvertKind kind, string stateText, string logName) : PaidUnit(kind, stateText)
{
    /// <summary>
    /// Offsets 0 and 1 are attempts; 2 and above mean rest. A cycle thus makes two attempts at
    /// most.
    /// </summary>
    const int MaxOffsetIndex = 2;
    const float TimeOut = 65;

    int offsetIndex = MaxOffsetIndex;
    /// <summary>
    /// The group of the present attempt, kept even if the price changes meanwhile. Null between
    /// attempts.
    /// </summary>
    KVGroupInfo? curKVGroup;

    /// <summary>A cycle is under way.</summary>
    public bool IsValid => offsetIndex < MaxOffsetIndex;

    /// <summary>
    /// Reading this has a side effect: it picks the group and keeps it until Dispose.
    /// </summary>
    public override string? CurAdsId => (curKVGroup ??= Prices.GetCustomKVGroup(offsetIndex))?.AdsId;

    protected bool HasAdvert => base.IsLoaded();

    CustomKVManager Prices => CustomKVManager.Of(IsRewarded);

    string Attempt => $"{curKVGroup?.Value ?? "???"}|n+{offsetIndex}";

    public void StartCycle()
    {
        offsetIndex = 0;
        LoadAd(null);
    }

    public override bool IsLoaded() => HasAdvert && Advert!.CanShow;

    public override void LoadAd(string[]? ids)
    {
        if (!IsValid) return;
        // Must stay ahead of the read of CurAdsId below, which fills curKVGroup and would make
        // each first request look like a repeated one.
        if (curKVGroup != null || IsLoaded())
        {
            Say("adUnitId already loaded");
            return;
        }
        if (CurAdsId is not { } id)
        {
            // Without an id the whole cycle ends; the next offset isn't tried.
            offsetIndex = MaxOffsetIndex;
            Log.Error($"[KV]{logName} Can Load Id is Null! Ecpm :{Prices.Ecpm}");
            return;
        }
        Say("Start Load...");
        Say($"admob_custom_keyvals:{curKVGroup!.Value}|{Prices.Ecpm}|n+{offsetIndex}");
        LoadAdsTimeOut = TimeOut;
        // Renewed before the request, because OnAnswer posts a failure through it and Keep hands
        // it to the pay listener.
        Post = OwnMailbox();
        AskNetwork(new(Kind, id, curKVGroup.Value == "" ? null : (curKVGroup.Key, curKVGroup.Value)), OnAnswer);
    }

    public override bool Show(object? userData)
    {
        if (IsLoaded()) Say($"show ads:{Attempt}");
        return base.Show(userData);
    }

    /// <summary>Whatever ends an attempt, the next one asks for a cheaper group.</summary>
    public override void Dispose()
    {
        Say($"Dispose:{Attempt}");
        curKVGroup = null;
        // From 0 this leaves one more attempt, from 1 it ends the cycle. The log line comes first
        // because Attempt reads the values changed here.
        offsetIndex++;
        base.Dispose();
    }

    /// <summary>The advert is kept; the unit says when it counts as loaded.</summary>
    protected abstract void OnArrived();

    protected override void OnClosed()
    {
        Say($"Closed...{Attempt}");
        // Dispose then raises this to 3, so a shown advert ends the cycle instead of leading to a
        // cheaper group. The new price is told last, when IsValid is false and a group may start a
        // fresh cycle.
        offsetIndex = MaxOffsetIndex;
        Dispose();
        TellOfNewPrice();
    }

    protected override bool OnPaid(AdvertValue value)
    {
        Say($"HandlePaidEvent...{Attempt}|Ecpm:{value.Micros / CustomKVManager.MicrosPerEcpm}");
        // Pay reported after Dispose still reaches the base's records, but there is no group left
        // to name in the event below.
        if (!base.OnPaid(value) || curKVGroup == null) return false;
        GameManager.Firebase.RecordMessageByEvent(
            IsRewarded ? "Rewarded_KV_Ads_Paid" : "Interstitial_KV_Ads_Paid",
            ("Index", curKVGroup.Index), ("Value", value.Micros / PaidEvents.MicrosPerUnit));
        return true;
    }

    void OnAnswer(IAdvert? advert)
    {
        var seconds = RealTime - RecordStartLoadTime;
        RecordStartLoadTime = null;
        if (advert == null)
        {
            Say($"FailedToLoad...{Attempt}");
            Post(LoadFailed);
            return;
        }
        Say($"Loaded...:{Attempt}|loadTime{seconds:0.##}");
        Keep(advert);
        OnArrived();
    }

    void Say(string text) => Log.Info($"[KV]{logName} {text}");
}

public sealed class InterstitialAds_CustomKV_AdMob_Test()
    : KeyValueUnit(AdvertKind.Interstitial, "ShowSelfInterstitialAds_Admob", "InterstitialAds_CustomKV_AdMob")
{
    /// <summary>
    /// The test switch lets a held advert count as loaded even when its CanShow is false.
    /// </summary>
    public override bool IsLoaded() => base.IsLoaded() || (HasAdvert && GameManager.DataNode.GetData("IsOpenKVTest", false));

    public override bool Show(object? userData)
    {
        if (HasAdvert && !IsLoaded()) GameManager.Firebase.RecordMessageByEvent("interstitialAdNoCanShowAd");
        return base.Show(userData);
    }

    protected override void OnArrived() => IsLoad = true;
}

public sealed class RewardAds_CustomKV_Admob_Test() : KeyValueUnit(AdvertKind.Rewarded, "ShowRewardAds_Admob", "RewardAds_CustomKV_Admob")
{
    const float RewardDelay = 0.5f;

    /// <summary>
    /// IsLoad is set in the same queued step that fires the event. The group hears that event too,
    /// but LoadKVAd leaves a cycle under way alone.
    /// </summary>
    protected override void OnArrived() => ManagerMailbox()(() =>
    {
        IsLoad = true;
        GameManager.Event.Fire(this, RewardAdLoadCompleteEventArgs.Create());
    });

    protected override void OnClosed()
    {
        GameManager.Ads.Reward(this, UserData, RewardDelay);
        base.OnClosed();
    }
}
