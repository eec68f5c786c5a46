namespace Velmora.Game.Ads;

/// <summary>What the banners of both stacks share: a view that stays loaded once it is.</summary>
public abstract class BannerUnit() : AdUnitBase(AdvertKind.Banner)
{
    /// <summary>In canvas units.</summary>
    public const int Height = IBannerView.Height * (int)Stage.CanvasWidth / IBannerView.ScreenWidth;

    protected IBannerView? View { get; set; }

    public override bool IsLoaded() => View != null && IsLoad;

    public override bool Show(object? userData)
    {
        if (IsLoaded()) ShowBanner();
        return IsLoaded();
    }

    public override int GetHeight() => IsLoaded() ? Height : 0;

    public override void ShowBanner() => View?.IsVisible = true;

    public override void HideBanner() => View?.IsVisible = false;

    public override void Dispose()
    {
        View?.Dispose();
        View = null;
        base.Dispose();
    }

    /// <param name="logName">How a failure names the network.</param>
    protected void Load(IBannerView view, Action<Action> post, string logName)
    {
        View = view;
        // the network would show it at once, a frame before the unit hears of it
        view.IsVisible = !GameManager.Ads.IsBannerAdInHideStatus;
        view.Load(error => post(() =>
        {
            if (error == null)
            {
                OnLoaded();
                return;
            }
            Log.Info($"{logName} BannerAd Failed To Load,Reason {CurAdsId}...Error:{error}");
            if (!IsLoad) LoadFailed();
        }));
    }

    protected virtual void OnLoaded()
    {
        LoadSucceeded();
        if (GameManager.Ads.IsBannerAdInHideStatus) GameManager.Ads.HideBanner(null);
    }
}
