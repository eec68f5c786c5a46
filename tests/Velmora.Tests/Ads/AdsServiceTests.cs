/*
 * Tests the advert service as the game sees it: which adverts load at which level, who may show
 * when, and what is counted or reported. Tests build an AdsGame with remote settings and a load
 * script, let its clock run, and compare the results of calls with the recorded events and the
 * player's counters. The last two play long sessions, where rare outcomes and pauses between
 * adverts have time to matter.
 */
using Velmora.Game.Ads;

namespace Velmora.Tests;

public class AdsServiceTests
{
    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>
    /// Rewarded units start at level 8, interstitials at 9 and the banner at 10. The request with
    /// index 0 is due at 2 seconds and the one with index 4 at 10, up to a quarter of a second
    /// late.
    /// </summary>
    [Theory]
    [InlineData(7, "")]
    [InlineData(8, "NativeRewarded Rewarded")]
    [InlineData(9, "NativeInterstitial NativeRewarded Interstitial Rewarded")]
    [InlineData(10, "NativeInterstitial NativeRewarded Banner Interstitial Rewarded")]
    public void FirstLoadsTakeTurnsTwoSecondsApart(int level, string kinds)
    {
        using var game = new AdsGame(level).Loaded();
        Assert.Equal(kinds, string.Join(' ', game.Requests.Select(entry => entry.Request.Kind)));
        Assert.All(game.Requests.Index(), entry => Assert.InRange(entry.Item.Time - 2 * (entry.Index + 1), 0, 0.25));
    }

    [Fact]
    public void InterstitialsShowAboveLevelTenAndKeepTheirTimes()
    {
        using var game = new AdsGame(10).Loaded();
        var finished = 0;
        // At level 10 the show is refused though the adverts have loaded. The callback still runs,
        // since the game waits for it to go on.
        Assert.Equal((false, 1, 0), (game.Ads.ShowInterstitialAd(() => finished++), finished, game.Count("should_show_Int")));

        Player.NowLevel = 11;
        // One below 80, so the next show must send af_interstitial_80.
        Player.AFShowInterstitial = 79;
        var start = game.Driver.Stage.Clock.Time;
        Assert.True(game.Ads.ShowInterstitialAd(() => finished++));
        // Refused while the interstitial is still running, so two shows cannot overlap.
        Assert.False(game.Ads.ShowRewardedAd("Second"));
        GameManager.Task.ClearAllDelayTriggerTasks(); // as entering a level does
        At(0.5, () => GameManager.CurState != null);
        At(0.9, () => Player.WatchInterstitialAdTimeToday == 1);
        At(1.5, () => finished == 2);
        Assert.Equal(
            (false, null, true),
            (GameManager.UI.HasUIForm(nameof(AdsCanvasPanel)), GameManager.CurState, Player.ShowRemoveAdsMenuWhenBackToMap));
        var told = ((LocalAnalytics)Outside.Attribution).Events;
        Assert.Equal(
            ["BannerAd", "NativeInterstitialAd", "af_interstitial_80"], told.Select(e => e.Name == "ad_revenue" ? e["ad_type"] : e.Name));

        // Pins an event to its moment after the start. Calls must come in order of time, because
        // each one moves the same clock forward.
        void At(double seconds, Func<bool> happens)
        {
            game.Driver.AdvanceUntil(happens, 2);
            Assert.InRange(game.Driver.Stage.Clock.Time - start - seconds, -0.02, 0.04);
        }
    }

    [Theory]
    [InlineData(true, "NoFill")]
    [InlineData(false, "NoNet")]
    public void AMissingInterstitialIsReportedAndHoldsNobodyUp(bool isOnline, string reason)
    {
        // Loading has failed in both cases, so only the network set afterwards decides which
        // reason is reported, next to the total.
        using var game = new AdsGame(load: _ => LoadOutcome.Failure).Loaded();
        Outside.Network = new LocalNetwork { IsReachable = isOnline };
        var isFinished = false;
        Assert.Equal((false, true), (game.Ads.ShowInterstitialAd(() => isFinished = true), isFinished));
        Assert.Equal(["total", reason], game.Events.Where(e => e.Name == "AdInterShowFail").Select(e => e["key"]));
    }

    [Fact]
    public void OfflineNothingFillsAndAdvertsReturnWithTheNetwork()
    {
        using var game = new AdsGame();
        (game.Script.Load, game.House.IsOpen) = (null, true);
        Outside.Network = new LocalNetwork { IsReachable = false };
        game.Driver.Advance(120);
        Assert.Equal((false, false, false), (game.Ads.ShowRewardedAd("Test"), game.Ads.ShowInterstitialAd(null), game.HasBanner));
        Outside.Network = new LocalNetwork();
        game.Driver.AdvanceUntil(game.Ads.CheckRewardedAdIsLoaded, 60);
    }

    /// <summary>
    /// A unit's price is unknown until it has shown once, so the first two shows take one unit
    /// each. The third goes to the dearer: 3001 beats 3000, and at 5000 each the native one wins.
    /// </summary>
    [Theory]
    [InlineData(5000, 5000, "NativeRewardedAd RewardedAd NativeRewardedAd")]
    [InlineData(3000, 3001, "NativeRewardedAd RewardedAd RewardedAd")]
    public void UnknownPricesGoFirstThenTheHigherOne(long native, long normal, string shown)
    {
        using var game = new AdsGame(9).Loaded();
        game.Script.Price = kind => AdsGame.Dollars(kind == AdvertKind.Rewarded ? normal : native);
        for (var i = 0; i < 3; i++) game.Show(isRewarded: true);
        Assert.Equal(shown, string.Join(' ', game.Events.Where(e => e.Name == "ad_impression_rv").Select(e => e["content_type"])));
    }

    [Fact]
    public void TheDayHasACapAndOffersCoolDown()
    {
        using var game = new AdsGame(remote: """{ "RV_Times_Total": 1, "Level_RV_CD": 5 }""").Loaded();
        game.Show(isRewarded: true);
        Assert.Equal((false, false), (game.Ads.CheckRewardedAdIsLoaded(), game.Ads.ShowRewardedAd("Test")));

        // Stores the end of the pause, five minutes ahead of the clock. Skipping 5.1 minutes
        // therefore passes it only just.
        game.Ads.SetRewardAdColdingTime();
        Assert.StartsWith("05/04/2026 10:05:", game.Driver.Stage.Settings.GetString("RewardAdColdingTime"));
        Assert.False(game.Ads.CheckRewardAdCanShow());
        game.Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(5.1));
        Assert.True(game.Ads.CheckRewardAdCanShow());
    }

    [Theory]
    [InlineData("{}")]
    [InlineData(AdsGame.SecondStack)]
    public void TheBannerWaitsForTheLastWhoHidIt(string remote)
    {
        using var game = new AdsGame(remote: remote).Loaded();
        Assert.Equal((true, 108), (game.HasBanner, game.Ads.BannerAdsHeight));
        // Hiding is kept by name: A's return does not bring the banner back while B still hides
        // it, and neither does a reload.
        game.Ads.HideBanner("A");
        game.Ads.HideBanner("B");
        game.Ads.ShowBanner("A");
        game.Ads.DestroyBannerAndReLoad();
        // Looks after every frame for 180 frames, because a banner that flashes up for a single
        // one is wrong too.
        for (var frame = 0; frame < 180; frame++)
        {
            game.Driver.AdvanceFrames();
            Assert.False(game.HasBanner);
        }
        game.Ads.ShowBanner("B");
        Assert.True(game.HasBanner);

        Player.IsRemoveAds = true; // as the item does
        game.Driver.AdvanceFrames();
        // Removing adverts takes the banner and the interstitials, but rewarded ones stay, as the
        // player chooses those.
        Assert.Equal((false, false, true), (game.HasBanner, game.Ads.CheckInterstitialAdIsLoaded(), game.Ads.CheckRewardedAdIsLoaded()));

        game.Ads.IsRemovePopupAds = false;
        game.Ads.ReInitAds();
        game.Ads.RequestAds();
        Assert.True(game.Loaded().HasBanner);
    }

    [Theory]
    [InlineData("{}")]
    [InlineData(AdsGame.PriceGroups)]
    [InlineData(AdsGame.SecondStack)]
    public void UnitsDroppedInMidLoadLeaveNothingBehind(string remote)
    {
        // The silent banner is still waiting when the interstitial is asked for, so both are
        // caught in mid-load. An answer that arrives after the removal must not count as a load.
        using var game = new AdsGame(
            remote: remote, load: request => request.Kind == AdvertKind.Banner ? LoadOutcome.Silence : LoadOutcome.Fill);
        game.Driver.AdvanceUntil(() => game.RequestsOf(AdvertKind.Interstitial).Count == 1);
        Assert.True(game.Ads is { IsRequestingBannerAd: true, IsRequestingInterstitialAd: true });
        game.Ads.IsRemovePopupAds = true;
        Assert.False(game.Ads.IsRequestingAd);
        game.Driver.Advance(1);
        Assert.Equal(0, game.Count("InterstitialLoadSuccess"));
    }

    [Fact]
    public void ARefusedShowEndsTheRequestUncountedAndMakesRoomForAnother()
    {
        using var game = new AdsGame(remote: AdsGame.PriceGroups, load: AdsGame.Only(AdvertKind.Rewarded));
        game.Script.Show = _ => ShowOutcome.Refused;
        // Cleared only once the adverts are loaded, and the first of them is still refused. It
        // gives its reward but leaves the day's count at 0; the next one plays and makes it 1.
        game.Loaded().Script.Show = null;
        game.Show(isRewarded: true);
        Assert.Equal((1, 0), (game.Rewards.Count, Player.TodayWatchRewardedAdTime));
        game.Show(isRewarded: true);
        Assert.Equal((2, 1), (game.Rewards.Count, Player.TodayWatchRewardedAdTime));
    }

    /// <summary>VELMORA_ADVERTS=1000 asks that often.</summary>
    [Theory]
    [InlineData("""{ "RV_Times_Total": 9999 }""")]
    [InlineData("""{ "RV_Times_Total": 9999, "Is_Use_KVGroup": true }""")]
    [InlineData("""{ "RV_Times_Total": 9999, "If_Use_AdmobSDK": false }""")]
    public void EveryAcceptedRequestGetsExactlyOneEvent(string remote)
    {
        var requests = int.Parse(Environment.GetEnvironmentVariable("VELMORA_ADVERTS") ?? "100");
        var chance = new Rng(5);
        // Out of 20 entries 14 fill, 5 fail and 1 stays silent: 70, 25 and 5 percent. The fixed
        // seed repeats the same choices in each run.
        LoadOutcome[] loads =
        [
            .. Enumerable.Repeat(LoadOutcome.Fill, 14), .. Enumerable.Repeat(LoadOutcome.Failure, 5), LoadOutcome.Silence,
        ];
        using var game = new AdsGame(8, remote, _ => chance.Pick(loads));
        game.Script.Show = _ => chance.Pick(Enum.GetValues<ShowOutcome>());
        for (var i = 0; i < requests; i++)
        {
            game.Script.AnswersOnAnotherThread = chance.Chance(0.3);
            // Asks again until a show is accepted. The refused attempts use the same number, so an
            // event from one of them would appear as a duplicate in the final comparison.
            game.Driver.AdvanceUntil(() => game.Ads.ShowRewardedAd($"{i}"), 2000);
            GameManager.Task.ClearAllDelayTriggerTasks();
            game.Driver.WatchAdvert();
        }
        game.Driver.Advance(2);
        // The numbers must come back once each and in order, though delayed tasks were cleared
        // after every request. Refused shows are rewarded but not counted as watched, hence the
        // wide range below.
        Assert.Equal(Enumerable.Range(0, requests).Select(i => $"{i}"), game.Rewards);
        Assert.InRange(Player.TodayWatchRewardedAdTime, requests / 2, requests);
        Expect.NoErrors(game.Driver);
    }

    [Theory]
    [InlineData("{}")]
    [InlineData(AdsGame.SecondStack)]
    public void AnHourOfPlayHasFewInterstitialsAndNoneForWhoChoosesAdverts(string remote)
    {
        using var game = new AdsGame(30, remote);
        game.Script.Load = null;
        game.House.IsOpen = true;
        Play(minutes: 60, choosesAdverts: false);
        var shown = game.Count("Show_Interstitial");
        Assert.InRange(shown, 4, 5);
        game.Driver.AdvanceUntil(game.Ads.CheckInterstitialAdIsLoaded, 700); // it is taken back after the first chosen one
        Play(minutes: 30, choosesAdverts: true);
        Assert.Equal((15, shown), (game.Rewards.Count, game.Count("Show_Interstitial")));

        // A minute is 30 + 28 + 2 seconds, and an interstitial is asked for at second 58. Sixty
        // such requests may show only four or five. In the second half an advert is chosen every
        // other minute, 15 in all, and no interstitial is added.
        void Play(int minutes, bool choosesAdverts)
        {
            for (var minute = 0; minute < minutes; minute++)
            {
                game.Driver.Advance(30);
                if (choosesAdverts && minute % 2 == 0) Assert.True(game.Ads.ShowRewardedAd("Test"));
                game.Driver.Advance(28);
                game.Ads.ShowInterstitialAd(null);
                game.Driver.Advance(2);
            }
        }
    }
}
