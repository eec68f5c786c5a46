/*
 * Tests how single advert units ask, expire, choose their ids and report their income. AdsGame
 * supplies the services and a scripted network, where the load function decides what a request
 * gets and the price function what a show pays. The tests let game time pass, show adverts, and
 * then read the recorded requests, rewards and analytics events.
 */
using Velmora.Game.Ads;

namespace Velmora.Tests;

public class AdUnitTests
{
    /// <summary>A unit counts its waits in frames: so many seconds pass for each that it counts.</summary>
    const double SecondsOfADelay = 50 / 60.0;

    /// <summary>
    /// Three requests give two gaps. Less the time-out, a gap must be 24.9 to 31.3 counted waits,
    /// which is about 20.8 to 26.1 seconds. A silent network adds 8000 / 60, or 133.3 seconds, to
    /// that.
    /// </summary>
    [Theory]
    [InlineData(LoadOutcome.Failure, 0)]
    [InlineData(LoadOutcome.Silence, 8000 / 60.0)]
    public void AnIdThatKeepsFailingIsAskedLessOften(LoadOutcome outcome, double timeOut)
    {
        using var game = new AdsGame(8, load: _ => outcome);
        game.Driver.AdvanceUntil(() => game.RequestsOf(AdvertKind.Rewarded).Count == 3, 400);
        var times = game.Requests.Where(entry => entry.Request.Kind == AdvertKind.Rewarded).Select(entry => entry.Time).ToArray();
        Assert.All(times.Zip(times[1..]), pair => Assert.InRange((pair.Second - pair.First - timeOut) / SecondsOfADelay, 24.9, 31.3));
        Assert.Equal(outcome == LoadOutcome.Silence, game.Count("Ad_Time_Out") > 0);
    }

    [Theory]
    [InlineData(
        """{ "Is_Use_KV_Ads": false, "Remote_Native_Reward_Ads_Id": "tuned" }""", "NativeRewarded tuned, Rewarded velmora/rewarded")]
    [InlineData("""{ "Is_Open_Native_Reward_Ads": false }""", "Rewarded velmora/rewarded-targeted")]
    [InlineData("""{ "Is_Open_Native_Reward_Ads": false, "Is_Reward_Change_To_Native": true, "Is_Use_KVGroup": true }""",
        "NativeRewarded velmora/rewarded-as-poster")]
    public void SwitchesChooseUnitsAndIds(string remote, string requests)
    {
        // Level 7 loads nothing by itself, so device type and kid mode can still be set before
        // RequestAds makes the first requests at level 8.
        using var game = new AdsGame(7, remote);
        SystemInfoManager.DeviceType = DeviceType.Normal;
        (GameManager.PlayerData.NowLevel, GameManager.PlayerData.KidMode) = (8, true);
        game.Ads.RequestAds();
        Assert.Equal(requests, string.Join(", ", game.Loaded().Requests.Select(e => $"{e.Request.Kind} {e.Request.UnitId}")));
        Assert.True(game.House.First.IsChildDirected);
    }

    [Fact]
    public void AnAdvertThatExpiresBehindTheCurtainStillPays()
    {
        using var game = new AdsGame(8, """{ "Is_Open_Native_Reward_Ads": false }""");
        game.Driver.AdvanceUntil(game.Ads.CheckRewardedAdIsLoaded);
        // Leaves 0.2 seconds of two hours, so the advert is accepted while still good and expires
        // before it appears. The reward comes without a show event, and the second request is the
        // replacement.
        game.Driver.Advance(7199.8f);
        game.Show(isRewarded: true);
        Assert.Equal((1, 0, 2), (game.Rewards.Count, game.Count("Reward_Ads_Show"), game.Requests.Count));
    }

    /// <summary>
    /// Requests with a price group fail and only the plain interstitial fills. OfType drops the
    /// requests without targeting, so a third group asked for within the 90 seconds would make the
    /// list too long.
    /// </summary>
    [Fact]
    public void APriceGroupIsAskedForThenTheNextCheaperAndNoThird()
    {
        using var game = new AdsGame(remote: AdsGame.PriceGroups, load: request =>
            request is { Kind: AdvertKind.Interstitial, Targeting: null } ? LoadOutcome.Fill : LoadOutcome.Failure).Loaded();
        game.Script.Price = _ => AdsGame.Dollars(50_000);
        game.Show(isRewarded: false, rest: 90);
        Assert.Equal(
            [("userGroup", "INTGroup5"), ("userGroup", "INTGroup6")],
            game.Requests.Select(e => e.Request.Targeting).OfType<(string, string)>());
    }

    [Theory]
    [InlineData(true, "Rewarded_KV_Ads_Paid")]
    [InlineData(false, "Interstitial_KV_Ads_Paid")]
    public void ThePriceGroupsAdvertShowsBeforeThePlainOne(bool isRewarded, string paid)
    {
        using var game = new AdsGame(remote: AdsGame.PriceGroups, load: AdsGame.Only(AdvertKind.Rewarded, AdvertKind.Interstitial))
            .Loaded();
        // Twelve seconds let the group's advert load again, so the second show takes it too. After
        // only 0.2 seconds it is not back, and the third show falls to the plain one: two paid
        // events from three shows.
        game.Show(isRewarded);
        game.Show(isRewarded, rest: 0.2f);
        game.Show(isRewarded);
        Assert.Equal(2, game.Count(paid));
    }

    [Fact]
    public void TheSecondStackWalksOnToTheOtherNetworkAndBack()
    {
        using var game = new AdsGame(8, AdsGame.SecondStack);
        // In time for the first load, which comes two seconds after the start. The third network
        // gets a script of its own, as the others share one that now fails.
        game.Load = _ => LoadOutcome.Failure;
        game.House.Third.Script = new() { Load = FillsAll, SkipsShows = true };
        game.Driver.AdvanceUntil(game.Ads.CheckRewardedAdIsLoaded);
        game.Show(isRewarded: true, rest: 9.3f);
        var ids = game.Requests.Select(entry => entry.Request.UnitId).ToArray();
        // Three different ids are tried until one fills, and after the show the walk starts again
        // at the first.
        Assert.Equal((3, ids[0]), (ids[..3].Distinct().Count(), ids[3]));
        Assert.Equal((1, 0), (game.Rewards.Count, game.Count("Reward_Ads_Complete"))); // that network never tells of the reward

        // Records into the same list, so that the order of ids spans both scripts. The time is 0
        // because only the ids are compared.
        LoadOutcome FillsAll(AdvertRequest request)
        {
            game.Requests.Add((request, 0));
            return LoadOutcome.Fill;
        }
    }

    [Fact]
    public void TheOldBannerHangsUntilANewOneComesOrTheUnitGoes()
    {
        using var game = new AdsGame(remote: AdsGame.SecondStack).Loaded();
        game.Driver.Advance(30);
        Assert.Equal(2, game.RequestsOf(AdvertKind.Banner).Count);
        Assert.Single(game.Driver.Stage.Root.Children.OfType<BannerStrip>());

        // From here no new banner loads. The old strip stays visible although the reported height
        // is already 0, and goes only when popup adverts are removed.
        game.Load = _ => LoadOutcome.Failure;
        game.Driver.Advance(40);
        Assert.Equal((true, 0), (game.HasBanner, game.Ads.BannerAdsHeight));
        game.Ads.IsRemovePopupAds = true;
        Assert.False(game.HasBanner);
    }

    /// <summary>
    /// An amount of 900 micros is 0.0009 dollars. In euros or with unknown precision it is gathered
    /// but not reported singly, and an amount of zero does neither.
    /// </summary>
    [Theory]
    [InlineData("USD", ValuePrecision.Precise, 900, 1, 1)]
    [InlineData("EUR", ValuePrecision.Precise, 900, 1, 0)]
    [InlineData("USD", ValuePrecision.Unknown, 900, 1, 0)]
    [InlineData("USD", ValuePrecision.Precise, 0, 0, 0)]
    public void OnlyDollarsOfKnownPrecisionAreReportedOneByOne(
        string currency, ValuePrecision precision, long micros, int gathered, int reported)
    {
        using var game = new AdsGame(8).Loaded();
        game.Script.Price = _ => new(precision, micros, currency);
        game.Show(isRewarded: true);
        Assert.Equal(
            (gathered, reported, reported),
            (game.Count("AdmobAdsPaidEvent"), game.Count("OnPaidEvent"), game.Count("RV_Ads_Income_Rerudadu")));
    }
}
