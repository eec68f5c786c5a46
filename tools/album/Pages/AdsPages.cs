/*
 * Pictures the adverts as full plays, posters and banners, and the panels around them. Play turns
 * a spot and a kind into the delegate of a page, and Seconds chooses the moment of the performance
 * that is caught. The other pages open a panel or fill banners on the map or in a level.
 */
using Velmora.Game.Ads;
using Velmora.Platform;

namespace Velmora.Album.Pages;

/// <summary>The puppet theatre: every spot as a play, a poster and a banner.</summary>
public sealed class AdsPages : AlbumPages
{
    /// <summary>
    /// Two pages take their spot by position, so Spot.All needs at least ten entries and a new
    /// order changes these pictures.
    /// </summary>
    public override IEnumerable<Page> Pages =>
    [
        .. Spot.All.Select(spot =>
            new Page($"advert-show-{spot.Name.ToLowerInvariant()}", Play(spot, AdvertKind.Rewarded)) { Seconds = 3.9f }),
        .. Spot.All.Select(spot =>
            new Page($"advert-poster-{spot.Name.ToLowerInvariant()}", Play(spot, AdvertKind.NativeInterstitial)) { Seconds = 3 }),
        new("advert-bow", Play(Spot.All[9], AdvertKind.Interstitial)) { Seconds = 4.72f },
        new("advert-tall-window", Play(Spot.All[6], AdvertKind.Rewarded)) { Seconds = 1.6f, Size = (1080, 2400) },
        new("advert-banners", driver =>
        {
            ReachMap(driver);
            driver.Stage.Root.Add(new Backdrop());
            // Spots that share a headline give one strip, that of the first; the strips stand at
            // 850, 746, 642 and so on downwards.
            foreach (var (i, spot) in Spot.All.DistinctBy(spot => spot.Headline).Index())
                driver.Stage.Root.Add(BannerStrip.Bill(spot)).Y = 850 - i * 104;
        }),
        new("advert-curtain", driver =>
        {
            ReachMap(driver);
            GameManager.UI.ShowUIForm(nameof(AdsCanvasPanel));
        }),
        new("advert-consent", driver =>
        {
            ReachMap(driver);
            GameManager.UI.ShowUIForm(nameof(AdvertConsentPanel));
        }),
        new("advert-banner-on-map", driver =>
        {
            ReachMap(driver);
            GameManager.PlayerData.NowLevel = 10;
            driver.FillAdverts(AdvertKind.Banner);
        }),
        new("advert-banner-in-level", driver =>
        {
            PuzzlePages.Open(driver, 41);
            driver.FillAdverts(AdvertKind.Banner);
        }),
    ];

    /// <summary>
    /// Nothing is started until the page calls the returned delegate; the performance gets an empty
    /// callback because no reward follows here.
    /// </summary>
    static Action<StageDriver> Play(Spot spot, AdvertKind kind) => driver =>
    {
        ReachMap(driver);
        driver.Stage.Root.Add(new Performance(spot, kind, () => { }));
    };
}
