namespace Velmora.Game.Ads;

/// <summary>
/// Moves a node by the banner's height, from the start if the player knows the banner. Add it anywhere on the node's screen.
/// When a banner comes or goes, the node glides.
/// </summary>
/// <param name="effectDleta">How far down for each unit of banner: -1 lifts what stands at the foot.</param>
public sealed class BannerRelatedObject(Node self, float effectDleta = 1) : Node
{
    readonly float originAnchoredPositionY = self.Y;
    int? recordBannerHeight;

    protected override void OnEnable() => recordBannerHeight = null;

    protected override void OnUpdate()
    {
        // the second stack doesn't always know the height of a banner that hangs
        var height = AdvertTheatre.Instance.HasBanner || AdvertTheatre.ExpectsBanner ? BannerUnit.Height : GameManager.Ads.BannerAdsHeight;
        if (height == recordBannerHeight) return;
        var place = originAnchoredPositionY - effectDleta * height;
        if (recordBannerHeight == null) self.Y = place;
        else self.MoveYTo(place, BannerStrip.RiseSeconds);
        recordBannerHeight = height;
    }
}
