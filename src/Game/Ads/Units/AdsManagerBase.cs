/*
 * Keeps one advert unit for each slot of a stack and decides when it loads and which one is shown.
 * A subclass supplies the units, the ids and the start of its network; InitAllAdUnits fills the
 * slots, and requests and updates do nothing until IsInitComplete is true. RequestAds queues the
 * slots that are due, and Update hands them one by one to CreateAndLoad. The show methods return
 * false when no unit can be shown.
 */
using System.Runtime.CompilerServices;
using static Velmora.Game.Ads.AdsType;

namespace Velmora.Game.Ads;

/// <summary>What every stack has: five slots, first loads that take turns, and the choice of the advert that pays more.</summary>
public abstract class AdsManagerBase : IAdsManager
{
    const float SecondsBetweenFirstLoads = 2;

    /// <summary>
    /// Also gives units its length. A slot's number is its index there, so the values of AdsType
    /// must stay within 0 to 4.
    /// </summary>
    static readonly AdsType[] UpdateOrder = [Interstitial, AdsType.Reward, Banner, NativeInterstitial, NativeReward];
    static readonly AdsType[] PopupSlots = [Interstitial, NativeInterstitial, Banner];

    readonly AdUnitBase?[] units = new AdUnitBase?[UpdateOrder.Length];
    /// <summary>
    /// Slots whose first load has been queued. Only ReInitAds takes entries out, so repeated calls
    /// of RequestAds queue nothing twice.
    /// </summary>
    readonly HashSet<AdsType> requested = [];
    readonly Queue<AdsType> firstLoads = [];
    float headHasWaited;

    public bool IsInitComplete { get; set; }

    /// <summary>
    /// The answer comes from the player's data and the setter stores nothing: true empties the
    /// popup slots at once, false brings no unit back.
    /// </summary>
    public bool IsRemovePopupAds
    {
        get => GameManager.PlayerData.IsRemoveAds;
        set
        {
            if (value) DropPopupUnits();
        }
    }

    /// <summary>The start of the network has begun.</summary>
    protected bool IsInit { get; set; }

    public AdUnitBase? this[AdsType slot] => units[(int)slot];

    public abstract void Init();

    public abstract void SetChildDirectedTreatment(bool open);

    public abstract string[]? GetAdsId(AdsType type);

    public void RequestAds()
    {
        if (!IsInitComplete) return;
        var level = GameManager.PlayerData.NowLevel;
        var loadsInterstitials = !IsRemovePopupAds && level > AdsCommon.InterstitialLoadLevel;
        if (loadsInterstitials) QueueFirstLoad(NativeInterstitial);
        QueueFirstLoad(NativeReward);
        if (!IsRemovePopupAds && level >= AdsCommon.BannerNeedLevel) QueueFirstLoad(Banner);
        if (SystemInfoManager.CheckIsSpecialDeviceUseNativeAds()) return;
        if (loadsInterstitials) QueueFirstLoad(Interstitial);
        QueueFirstLoad(AdsType.Reward);
    }

    public virtual void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (!IsInitComplete) return;
        // however it came to the player: bought, won or from the cloud
        if (IsRemovePopupAds) DropPopupUnits();
        foreach (var slot in UpdateOrder) this[slot]?.Update(elapseSeconds, realElapseSeconds);

        if (firstLoads.Count == 0) return;
        // Time counts only while something waits, so three slots queued together load after about
        // 2, 4 and 6 seconds.
        headHasWaited += elapseSeconds;
        if (headHasWaited < SecondsBetweenFirstLoads) return;
        headHasWaited = 0;
        CreateAndLoad(firstLoads.Dequeue());
    }

    public bool CheckInterstitialAdIsLoaded() => IsLoaded(Interstitial) || IsLoaded(NativeInterstitial);

    public bool CheckRewardedAdIsLoaded() => IsLoaded(AdsType.Reward) || IsLoaded(NativeReward);

    public bool ShowInterstitial() => !IsRemovePopupAds && Choose(Interstitial, NativeInterstitial)?.Show(null) == true;

    public bool ShowRewardedAd(string rewardType) => Choose(AdsType.Reward, NativeReward)?.Show(rewardType) == true;

    public void ShowBanner() => this[Banner]?.ShowBanner();

    public void HideBanner() => this[Banner]?.HideBanner();

    public int GetBannerAdsHeight() => IsLoaded(Banner) && !IsRemovePopupAds ? this[Banner]!.GetHeight() : 0;

    public void DestroyBannerAndReLoad()
    {
        Put(Banner, CreateUnit(Banner));
        // Goes past requested, which still holds the banner from its first load and would refuse
        // it.
        if (GameManager.PlayerData.NowLevel >= AdsCommon.BannerNeedLevel) firstLoads.Enqueue(Banner);
    }

    public void ReInitAds()
    {
        foreach (var slot in PopupSlots) Put(slot, CreateUnit(slot));
        // Without this, RequestAds would take the new units for requested and leave them unloaded.
        requested.ExceptWith(PopupSlots);
    }

    internal void CreateAndLoad(AdsType slot)
    {
        // Checked this late because the slot may have loaded, or popups been removed, while it
        // stood in the queue.
        if (IsLoaded(slot) || (IsRemovePopupAds && PopupSlots.Contains(slot))) return;
        this[slot]?.LoadAd(GetAdsId(slot));
    }

    /// <summary>Null where the stack leaves the slot empty.</summary>
    protected abstract AdUnitBase? CreateUnit(AdsType slot);

    protected void InitAllAdUnits()
    {
        foreach (var slot in Enum.GetValues<AdsType>()) Put(slot, CreateUnit(slot));
    }

    bool IsLoaded(AdsType slot) => this[slot]?.IsLoaded() == true;

    void QueueFirstLoad(AdsType slot)
    {
        // The null test comes first, so an empty slot isn't marked and can still be queued once it
        // has a unit.
        if (this[slot] != null && requested.Add(slot)) firstLoads.Enqueue(slot);
    }

    void Put(AdsType slot, AdUnitBase? unit)
    {
        this[slot]?.Drop();
        units[(int)slot] = unit;
    }

    void DropPopupUnits()
    {
        foreach (var slot in PopupSlots) Put(slot, null);
    }

    /// <summary>A unit whose price isn't known yet goes first, to learn it; then the dearer one. The native one wins a tie.</summary>
    AdUnitBase? Choose(AdsType normalSlot, AdsType nativeSlot, [CallerMemberName] string show = "")
    {
        var native = IsLoaded(nativeSlot) ? this[nativeSlot] : null;
        var normal = IsLoaded(normalSlot) ? this[normalSlot] : null;
        // A null price compares as false, so a slot with nothing loaded falls through to the next
        // test.
        if (native?.GetPrice() < 0) return native;
        if (normal?.GetPrice() < 0) return normal;

        var (nativePrice, normalPrice) = (native?.GetPrice() ?? AdUnitBase.NoPrice, normal?.GetPrice() ?? AdUnitBase.NoPrice);
        if (this[nativeSlot] != null && this[normalSlot] != null)
            Log.Info($"{show} Ecpm Compete...Native:{nativePrice} vs Normal:{normalPrice}");
        // A normal price of 5 beats a native 3, while 4 against 4 stays native. With nothing
        // loaded both prices are NoPrice, and the result is null.
        return normalPrice > nativePrice ? normal : native;
    }
}
