using System.Collections.Concurrent;
using static Velmora.Game.Frame.Constant.RemoteConfig;

namespace Velmora.Game.Ads;

/// <summary>
/// One slot of one network: it loads an advert, keeps it until it is shown, and loads again by itself. The networks answer on
/// any thread, so they only post work, of which the unit does one piece a frame. Its waits are counted in frames, not in seconds.
/// </summary>
public abstract class AdUnitBase(AdvertKind kind)
{
    public const long NoPrice = -1;

    protected const float Disarmed = -1;

    const float AdsTimeOutNum = 120, TimeOutStep = 0.015f, QueueStep = 0.02f;
    const int MostExtraDelay = 6, LongestBackOff = 20;

    readonly ConcurrentQueue<AdsEvent> eventQueue = new();
    string[]? adsIds;
    int attempt;
    bool isRequesting;

    public virtual string? CurAdsId => AdsIdModel?.GetCurAdsId();

    protected AdvertKind Kind => kind;

    protected bool IsRewarded => kind is AdvertKind.Rewarded or AdvertKind.NativeRewarded;

    protected AdsIdModel_AdsIds? AdsIdModel { get; private set; }

    protected bool IsLoad { get; set; }

    protected float LoadAdsTimeOut { get; set; } = Disarmed;

    /// <summary>What the last advert paid, in millionths.</summary>
    protected long AdsPrice { get; set; } = NoPrice;

    protected static double RealTime => Stage.Current.Clock.UnscaledTime;

    public abstract bool IsLoaded();

    /// <summary>False: nothing started, and nothing follows. A rewarded advert carries its placement.</summary>
    public abstract bool Show(object? userData);

    public virtual long GetPrice() => AdsPrice;

    public virtual int GetHeight() => 0;

    public virtual void ShowBanner() { }

    public virtual void HideBanner() { }

    /// <summary>Another list starts the waterfall anew; without one it goes on where it is.</summary>
    public virtual void LoadAd(string[]? ids)
    {
        ids ??= adsIds;
        if (ids is not { Length: > 0 } || IsLoaded()) return;
        if (ids != adsIds) (adsIds, AdsIdModel) = (ids, new(ids));
        LoadAdsTimeOut = AdsTimeOutNum;
        SetRequesting(true);
        attempt++;
        Request(CurAdsId!);
    }

    public virtual void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (eventQueue.TryDequeue(out var next))
        {
            if (next.DelayTime > 0) eventQueue.Enqueue(next with { DelayTime = next.DelayTime - QueueStep });
            else EngineUtility.InvokeSafely(next.Action);
        }

        if (IsLoaded()) LoadAdsTimeOut = Disarmed;
        if (LoadAdsTimeOut <= 0) return;
        LoadAdsTimeOut -= TimeOutStep;
        if (LoadAdsTimeOut > 0) return;
        GameManager.Firebase.RecordMessageByEvent("Ad_Time_Out");
        LoadFailed();
    }

    /// <summary>Lets go of the advert and of all that waits: the unit is idle, and answers to its earlier loads change nothing.</summary>
    public virtual void Dispose()
    {
        IsLoad = false;
        LoadAdsTimeOut = Disarmed;
        SetRequesting(false);
        attempt++;
        eventQueue.Clear();
    }

    /// <summary>The manager lets go of the unit for good.</summary>
    public virtual void Drop() => Dispose();

    /// <summary>Asks the network.</summary>
    protected virtual void Request(string id) { }

    /// <summary>A way from any thread into this unit's queue, good for the present load.</summary>
    protected Action<Action> OwnMailbox() => Mailbox(work => eventQueue.Enqueue(new(work, 0)));

    protected Action<Action> Mailbox(Action<Action> queue)
    {
        var addressed = attempt;
        return work => queue(() =>
        {
            if (attempt == addressed) work();
        });
    }

    protected void LoadSucceeded()
    {
        IsLoad = true;
        SetRequesting(false);
        AdsIdModel?.LoadSuccess();
    }

    protected void LoadFailed()
    {
        AdsIdModel?.LoadFail();
        Reload();
    }

    /// <summary>Disposes, and loads again after a while.</summary>
    protected void Reload()
    {
        Dispose();
        eventQueue.Enqueue(new(() => LoadAd(null), AdsDelayLoadTime()));
    }

    /// <summary>Longer when the whole waterfall has just failed.</summary>
    float AdsDelayLoadTime()
    {
        var remote = GameManager.Firebase;
        var rounds = remote.GetBool(If_Use_AdmobSDK, true) ? AdsIdModel?.RoundsJustFailed ?? 0 : 0;
        var backOff = Math.Min(LongestBackOff, rounds * remote.GetLong(Round_Delay_Load_Ads_Time, 20));
        var extra = new Rng((int)Stage.Current.Clock.Frame).Next(MostExtraDelay + 1);
        return remote.GetLong(LoadAds_DelayTime, 5) + extra + backOff;
    }

    /// <summary>The service knows of the ordinary kinds' loads. A unit takes back only what it has said itself.</summary>
    void SetRequesting(bool value)
    {
        if (isRequesting == value) return;
        isRequesting = value;
        switch (kind)
        {
            case AdvertKind.Banner: GameManager.Ads.IsRequestingBannerAd = value; break;
            case AdvertKind.Interstitial: GameManager.Ads.IsRequestingInterstitialAd = value; break;
            case AdvertKind.Rewarded: GameManager.Ads.IsRequestingRewardAd = value; break;
        }
    }
}
