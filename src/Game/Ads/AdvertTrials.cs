namespace Velmora.Game.Ads;

/// <summary>Adverts in a game without a window, where none fills unless somebody asks.</summary>
public static class AdvertTrials
{
    /// <summary>
    /// From now on these kinds always fill, and one of each is ready; without kinds, both rewarded ones.
    /// The game must have started, and the player have reached the first level with adverts.
    /// </summary>
    public static void FillAdverts(this StageDriver driver, params AdvertKind[] kinds)
    {
        if (kinds.Length == 0) kinds = [AdvertKind.Rewarded, AdvertKind.NativeRewarded];
        foreach (var network in ((HouseAdverts)Outside.Adverts).Networks)
            network.Script.Load = request => kinds.Contains(request.Kind) ? LoadOutcome.Fill : LoadOutcome.Failure;

        var ads = GameManager.Ads;
        ads.RequestAds();
        driver.AdvanceUntil(() => ads.IsInitComplete, 6, $"the start of the adverts, from level {AdsCommon.AdsInitLevel} on,");
        var slots = Array.ConvertAll(kinds, kind => (AdsType)kind);
        foreach (var slot in slots) ads.Manager!.CreateAndLoad(slot);
        driver.AdvanceUntil(() => slots.All(slot => ads.Manager![slot]?.IsLoaded() != false), 1, "the adverts' arrival");
        driver.AdvanceFrames(2); // buttons hear of it
    }

    /// <summary>Plays the advert that a tap has just asked for, until its end is told and the curtain rises.</summary>
    public static void WatchAdvert(this StageDriver driver)
    {
        driver.AdvanceUntil(() => GameManager.Ads.IsShowing, 1, "the start of an advert");
        driver.AdvanceUntil(() => !GameManager.Ads.IsShowing, 15, "the end of the advert");
    }
}
