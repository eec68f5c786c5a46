namespace Velmora.Game.Ads;

/// <summary>
/// The second stack's banner. The third network's changes by itself; the second network's is replaced now and then,
/// and the old one stays on screen until a new one has come.
/// </summary>
public sealed class BannerAds_YandexMyTargetMix : BannerUnit
{
    IBannerView? lastBanner;
    string viewId = "";
    bool isShow = true;
    float showBannerTime;

    bool NeedsRefreshing => IsLoaded() && MixedIds.IsName(viewId);

    /// <summary>The third network doesn't tell its height.</summary>
    public override int GetHeight() => NeedsRefreshing ? Height : 0;

    public override void ShowBanner() => SetVisible(true);

    public override void HideBanner() => SetVisible(false);

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        base.Update(elapseSeconds, realElapseSeconds);
        if (!NeedsRefreshing || !isShow || showBannerTime <= 0) return;
        showBannerTime -= elapseSeconds;
        if (showBannerTime > 0) return;
        (lastBanner, View, IsLoad) = (View, null, false);
        Request(viewId);
    }

    public override void Drop()
    {
        base.Drop();
        DropLastBanner();
    }

    protected override void Request(string id)
    {
        View?.Dispose();
        viewId = id;
        Load(MixedIds.NetworkOf(id).CreateBanner(id, refreshesItself: !MixedIds.IsName(id)), OwnMailbox(), MixedIds.LogNameOf(id));
    }

    protected override void OnLoaded()
    {
        ShowBanner();
        base.OnLoaded();
        showBannerTime = GameManager.Firebase.GetLong(Constant.RemoteConfig.Yandex_Banner_Refresh_Time, 30);
        DropLastBanner();
    }

    void SetVisible(bool isVisible)
    {
        isShow = isVisible;
        View?.IsVisible = isVisible;
        lastBanner?.IsVisible = isVisible;
    }

    void DropLastBanner()
    {
        lastBanner?.Dispose();
        lastBanner = null;
    }
}
