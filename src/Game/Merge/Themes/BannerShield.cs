namespace Velmora.Game.Merge;

/// <summary>Keeps the advert banner away while it is on screen: the large boards reach down to the lower edge.</summary>
sealed class BannerShield : Node
{
    const string Request = "Merge";

    protected override void OnEnable() => GameManager.Ads.HideBanner(Request);

    protected override void OnDisable() => GameManager.Ads.ShowBanner(Request);
}
