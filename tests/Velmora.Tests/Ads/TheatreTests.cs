/*
 * Checks the adverts the game performs itself: how a play holds and releases the game, how banners
 * move the map's buttons, what the plays may praise, and when consent is asked. Tests about the
 * choice of a play go through Play and Perform, which start an interstitial, take its spot and
 * tear it down without waiting for its end. Others run a whole advert with the driver and compare
 * clocks, forms or reports. AdvertTheatre and GameManager are reached statically, and the tests
 * that use them create their game first.
 */
using Velmora.Game.Ads;
using Velmora.Game.Map;
using Velmora.Game.Turntable;

namespace Velmora.Tests;

public class TheatreTests
{
    /// <summary>
    /// A rewarded advert lasts 8 seconds whether Escape comes at 1 or at 7. An interstitial ignores
    /// Escape at 1 and runs its 5 seconds, while at 2.1 it gives way and is gone by 2.55.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 8)]
    [InlineData(true, 7, 8)]
    [InlineData(false, 1, 5)]
    [InlineData(false, 2.1f, 2.55f)]
    public void TheGameStandsStillUntilTheAdvertMayEnd(bool isRewarded, float escapeAt, float endsAt)
    {
        using var game = new AdsGame().Loaded();
        var (driver, clock) = (game.Driver, game.Driver.Stage.Clock);
        game.Script.SkipsShows = false;
        Assert.True(isRewarded ? game.Ads.ShowRewardedAd("Test") : game.Ads.ShowInterstitialAd(null));
        driver.AdvanceUntil(IsPlaying);
        Assert.True(GameManager.Sound.IsSuspended);
        // Taken as soon as the play is on stage. Game time must still be the same at the end, so
        // the length is measured on the unscaled clock.
        var (gameTime, realTime) = (clock.Time, clock.UnscaledTime);
        driver.Advance(escapeAt);
        driver.Escape();
        driver.AdvanceUntil(() => !IsPlaying());
        Assert.Equal(endsAt, clock.UnscaledTime - realTime, 0.06);
        Assert.Equal((gameTime, 1f, false), (clock.Time, clock.TimeScale, GameManager.Sound.IsSuspended));
        Assert.False(GameManager.UI.HasUIForm(nameof(TopSureQuitPanel)));

        bool IsPlaying() => driver.Stage.Root.Children.OfType<Performance>().Any();
    }

    [Fact]
    public void AButtonGlidesOutOfTheWayOfABannerAndDoesNotJump()
    {
        using var game = new LevelGame(8);
        var foot = MapTopPanelManager.Current!.Foot;
        game.Driver.Advance(1);
        AdvertTheatre.Instance.HangBanner(refreshesItself: false).IsVisible = true;
        // Six frames in, the foot has to be on its way, neither at 0 nor at full height; a jump
        // would already show the full height here.
        game.Driver.AdvanceFrames(6);
        Assert.InRange(foot.Y, 1, BannerUnit.Height - 1);
        game.Driver.Advance(0.5f);
        Assert.Equal(BannerUnit.Height, foot.Y);
    }

    /// <summary>
    /// The height is kept free for a player who is online and hasn't bought the adverts off; in the
    /// other two cases the foot stands at 0.
    /// </summary>
    [Theory]
    [InlineData(true, false, BannerUnit.Height)]
    [InlineData(false, false, 0)]
    [InlineData(true, true, 0)]
    public void AtTheNextStartTheButtonsStandWhereTheBannerWillLeaveThem(bool isOnline, bool hasBoughtItOff, int height)
    {
        using var game = new ShopGame(level: 12);
        AdvertTheatre.Instance.HangBanner(refreshesItself: false);
        GameManager.PlayerData.IsRemoveAds = hasBoughtItOff;
        game.Driver.Advance(0.1f);
        // The network is replaced as part of the restart, so the new run starts under the new
        // conditions. No banner hangs yet at that point, which means the foot's height is reserved
        // ahead of the banner and not caused by it.
        game.Kill(before: () => Outside.Network = new LocalNetwork { IsReachable = isOnline });
        Assert.Equal((false, height), (AdvertTheatre.Instance.HasBanner, MapTopPanelManager.Current!.Foot.Y));
    }

    [Fact]
    public void EveryBannerKnowsItsFeatureAndATapLeadsThere()
    {
        using var game = new LevelGame(40);
        game.Driver.Advance(1);
        var entrances = MapTopPanelManager.Current!.Entrances.Select(entrance => entrance.GetType().Name);
        // Takes the existing entrances away from those the spots name; what is left would be a
        // spot that leads nowhere.
        Assert.Empty(Spot.All.Select(spot => spot.Entrance).Except(entrances));
        var programme = new Programme(1);
        // A hundred draws at level 40, filtered by IsOpen. First throws if the map has no such
        // entrance, and the pattern asks for one that is active and unlocked.
        Assert.All(Enumerable.Range(0, 100).Select(_ => programme.Next(40, AdvertTheatre.IsOpen)), spot => Assert.True(
            MapTopPanelManager.Current!.Entrances.First(entrance => entrance.GetType().Name == spot.Entrance)
                is EntranceUIForm { Active: true, IsLocked: false }, spot.Name));
        // The first spot has to be one that leads to NormalTurntable, as the last check names that
        // form.
        var bill = game.Driver.Stage.Root.Add(BannerStrip.Bill(Spot.All[0]));
        bill.Anchor = Anchors.Bottom;
        game.Driver.Tap(bill.CanvasPosition + new Vector2(0, BannerUnit.Height / 2));
        game.Driver.Advance(1);
        Assert.True(GameManager.UI.HasUIForm("NormalTurntable"));
    }

    [Fact]
    public void ABannerOnTheMapGoesWithWhatItPraises()
    {
        using var ann = new Contestant("Ann");
        // The order is that of Spot.All, and the duel must come first for the check below. Dequeue
        // throws on an empty queue, so the strip may ask no more often than there are spots.
        var spots = new Queue<Spot>(Spot.All.Where(spot => spot.Name is "Duel" or "Frog"));
        ann.Driver.Stage.Root.Add(new BannerStrip(spots.Dequeue, refreshesItself: false, takenDown: _ => { })).IsVisible = true;
        ann.Driver.Advance(3);
        Assert.True(ann.Driver.Shows("Up for a duel?"));
        ann.Skip(TimeSpan.FromDays(3));
        ann.Driver.Advance(2);
        Assert.False(ann.Driver.Shows("Up for a duel?"));
    }

    [Fact]
    public void APlayPraisesOnlyWhatIsOpenAsItSaysAndWhereThePlayerIsNotAlready()
    {
        using var game = new LevelGame(40);
        Assert.Contains("Wheel", AdvertsOf(game.Driver));
        GameManager.UI.ShowUIForm("NormalTurntable");
        game.Driver.Advance(1);
        Assert.DoesNotContain("Wheel", AdvertsOf(game.Driver));
        GameManager.UI.HideUIForm("NormalTurntable");

        game.Enter();
        // In a level the map's panel is gone, so the checks from here on show that openness is
        // judged without it.
        Assert.Null(MapTopPanelManager.Current);
        AdsModel.Instance.SetRemoveAds(true); // the bank takes the place of that offer
        Assert.Contains("PiggyBank", AdvertsOf(game.Driver));
        // Fills the bank to the last value of its table, after which it must no longer be praised.
        PiggyBankModel.Instance.Data.PigTotalCoins = PiggyBankModel.Instance.PiggyBankDataByCurLevel[^1];
        Assert.DoesNotContain("PiggyBank", AdvertsOf(game.Driver));
        Assert.DoesNotContain("Kitchen", AdvertsOf(game.Driver)); // closed on that day
    }

    [Fact]
    public void APlayPraisesWhatThePlayerHasNotTriedOrHeardOfForLongestAlsoAfterARestart()
    {
        using var game = new ShopGame(new(2027, 1, 11, 12, 0, 0), level: 132);
        var all = Spot.All.Where(AdvertTheatre.IsOpen).Select(FeatureOf).Distinct().Order().ToList();
        game.Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(1));
        // Makes the wheel the feature tried last, so it has to be the last to be praised.
        game.Driver.Tap(MapTopPanelManager.Current!.Entrance<TurntableEntrance>()!.EntranceBtn);
        game.Driver.Advance(1);
        GameManager.UI.HideUIForm("NormalTurntable");

        var plays = Enumerable.Range(0, all.Count).Select(_ => NextPlay()).ToList();
        Assert.Equal(all, plays.Order());
        Assert.Equal("Wheel", plays[^1]);
        game.Driver.Advance(1);
        game.Kill();
        // After the restart the round begins again with plays[0]. Features that weren't in the
        // first round may come before it, but none that was, since those were praised more
        // recently.
        for (var next = NextPlay(); next != plays[0]; next = NextPlay()) Assert.DoesNotContain(next, plays);

        // The minute before a play sets its time apart from the last one, as the order goes by how
        // long ago something was praised.
        string NextPlay()
        {
            game.Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(1));
            return Play(game.Driver);
        }
    }

    [Theory]
    [InlineData(8)]
    [InlineData(12)]
    public void WhoWatchesAtTheWheelInTheFirstEveningSeesNoPlayTwiceRunning(int level)
    {
        using var game = new LevelGame(level);
        GameManager.UI.ShowUIForm("NormalTurntable");
        game.Driver.Advance(1);
        string[] headlines = [.. Enumerable.Range(0, 20).Select(_ => Perform(game.Driver).Headline)];
        Assert.DoesNotContain(headlines.Zip(headlines[1..]), pair => pair.First == pair.Second);
    }

    /// <summary>
    /// A sample of sixty plays: a feature that is open has ample chances to come up, and one that
    /// is missing counts as not praised.
    /// </summary>
    static SortedSet<string> AdvertsOf(StageDriver driver) => [.. Enumerable.Range(0, 60).Select(_ => Play(driver))];

    static string Play(StageDriver driver) => FeatureOf(Perform(driver));

    /// <summary>
    /// The play is destroyed before its end, so it doesn't get to put the time scale back itself;
    /// without the reset to 1 the game would stand still for whatever follows. On the way it checks
    /// that the spot's level doesn't lie above the player's.
    /// </summary>
    static Spot Perform(StageDriver driver)
    {
        AdvertTheatre.Instance.Play(AdvertKind.Interstitial, () => { });
        var play = driver.Stage.Root.Find<Performance>()!;
        play.Destroy();
        driver.Stage.Clock.TimeScale = 1;
        Assert.InRange(play.Spot.Level, 0, GameManager.PlayerData.NowLevel);
        return play.Spot;
    }

    /// <summary>Some have more than one play.</summary>
    static string FeatureOf(Spot spot) => Spot.All.First(one => one.Entrance == spot.Entrance).Name;

    [Theory]
    [InlineData("ConsentYes", "1", "GDPR_GRANTED")]
    [InlineData("ConsentNo", "0", "GDPR_DENIED")]
    public void ConsentIsAskedOnTheMapAndAdvertsRunAfterEitherAnswer(string button, string purposes, string reported)
    {
        using var game = new LevelGame(8);
        var (driver, ads) = (game.Driver, GameManager.Ads);
        AdvertTheatre.Open();
        ads.RequestAds();
        driver.Advance(3);
        Assert.False(ads.IsInitComplete);
        driver.Tap(button);
        driver.AdvanceUntil(ads.CheckRewardedAdIsLoaded);
        Assert.Equal((purposes, 1, true), (Purposes(), LevelGame.Reports(reported), ads.IsPrivacyOptionsRequired));

        var isDismissed = false;
        // Closing the question with Escape counts as a refusal: after ConsentYes the stored
        // purposes go from 1 to 0. The callback has to run in that case too.
        ads.AskConsentAgain(() => isDismissed = true);
        driver.Advance(1);
        driver.Escape();
        driver.Advance(1);
        Assert.Equal(("0", true), (Purposes(), isDismissed));

        string Purposes() => driver.Stage.Settings.GetString("IABTCF_PurposeConsents");
    }

    [Fact]
    public void AQuestionThatWasSweptAwayIsAskedAgain()
    {
        using var game = new LevelGame(8);
        AdvertTheatre.Open();
        GameManager.Ads.RequestAds();
        game.Driver.Advance(3);
        RestoredGame.TakeOver(() => { });
        // Straight after the takeover the question is gone and no answer has been stored, so it
        // has to be asked once more.
        Assert.Equal((false, ""), (ShopGame.IsOpen(nameof(AdvertConsentPanel)), Outside.Adverts.Consent.Purposes));
        game.Driver.Advance(3);
        Assert.True(ShopGame.IsOpen(nameof(AdvertConsentPanel)));
    }

    [Fact]
    public void TheStartDoesNotWaitForAConsentThatOnlyTheMapAsksFor()
    {
        using var game = new LevelGame(new StageOptions { Now = new(2026, 5, 4, 10, 0, 0), Seed = 1 });
        List<string> logged = [];
        game.Driver.Stage.LineLogged += line => logged.Add(line.Text);
        AdvertTheatre.Open();
        GameManager.PlayerData.NowLevel = 8;
        game.ReachMap();
        Assert.DoesNotContain(logged, text => text.Contains("\"adverts\" isn't done"));
        Assert.False(GameManager.Ads.IsInitComplete);
    }

    [Theory]
    [InlineData("")]
    [InlineData("LocalOpenKV")]
    [InlineData("IsCanLocalUseYandex")]
    public void APlayerEarnsAContinueAndMeetsAnInterstitialAfterTheWin(string deviceSwitch)
    {
        using var game = new LevelGame(new StageOptions { Now = new(2026, 5, 4, 10, 0, 0), Seed = 1 });
        var (driver, player) = (game.Driver, GameManager.PlayerData);
        if (deviceSwitch != "") driver.Stage.Settings.SetInt(deviceSwitch, 1);
        game.ReachMap();
        player.NowLevel = 40;
        player.AddItemNum(TotalItemData.Coin, 100_000);
        driver.FillAdverts(AdvertKind.Rewarded, AdvertKind.Interstitial);
        game.Enter();
        while (!game.Panel.IsGameLose) game.FillBar(1);
        // Noted when the level is lost: the continue has to be paid for by the advert and not with
        // coins.
        var coins = player.CoinNum;
        game.Press("Watch", wait: 0);
        driver.WatchAdvert();
        driver.Advance(2);
        Assert.Equal((true, coins), (game.IsPlaying, player.CoinNum));

        game.Win();
        // The interstitial stands between the win and the well-done page, so it has to be closed
        // before that page is awaited.
        driver.AdvanceUntil(() => GameManager.Ads.IsShowing, 15, "the interstitial");
        game.Press("CloseAdvert");
        driver.AdvanceUntil(() => GameManager.UI.HasUIForm("GameWellDonePanel"), 3, "the well-done page");
        Assert.Equal((1, 1), (LevelGame.Reports("Reward_Ads_Show"), LevelGame.Reports("Show_Interstitial")));
        Expect.NoErrors(driver);
    }

    [Fact]
    public void NoButtonOfTheMapOrTheLevelLiesBelowTheBanner()
    {
        using var game = new LevelGame(24);
        game.Driver.FillAdverts(AdvertKind.Banner);
        game.Driver.Advance(0.5f);
        Check();
        game.Enter();
        Check();

        void Check()
        {
            var root = game.Driver.Stage.Root;
            Assert.True(root.Find<BannerStrip>()!.IsOnScreen);
            // The canvas has its zero in the middle, so the screen's lower edge is at minus half
            // the height and the banner ends BannerUnit.Height above it. With a height of 1000 and
            // a banner of 100, a button whose lower edge is at -420 would be reported, since the
            // limit is -400.
            Expect.Nothing(root.Descendants()
                .Where(node => node is DelayButton { ActiveInTree: true })
                .Where(button => button.ToCanvas(button.BoxCenter - button.Size / 2).Y < BannerUnit.Height - root.Height / 2)
                .Select(button => $"{button.Name} is covered"));
        }
    }

    [Fact]
    public void SpotsNeverRepeatAndNearOnesComeMoreOftenIfAllowed()
    {
        Assert.True(Frogs(level: 10) > 1.5 * Frogs(level: null));

        static int Frogs(int? level)
        {
            var programme = new Programme(1);
            var features = Spot.All.DistinctBy(spot => spot.Entrance).Count();
            Spot[] spots = [.. Enumerable.Range(0, 1000).Select(_ => programme.Next(level))];
            Assert.DoesNotContain(spots.Zip(spots[1..]), pair => pair.First == pair.Second);
            Assert.Equal(Spot.All.Count, spots.Distinct().Count());
            // Without a level, a feature may take at most twice its even share: with 20 features,
            // 1000 draws give 50 on average and the limit is 100.
            if (level == null) Assert.InRange(spots.CountBy(spot => spot.Entrance).Max(feature => feature.Value), 0, 2000 / features);
            return spots.Count(spot => spot.Name == "Frog");
        }
    }

    [Fact]
    public void EverySpotHasItsPicturesAndWordsAndItsBeatsJoinWithoutAJump()
    {
        using var game = new AdsGame(1);
        var texts = Texts.Read(game.Driver.Stage.Assets, "en");
        Assert.All(Enum.GetValues<MergeTheme>()[1..], theme => Assert.Contains(Spot.All, spot => spot.Name == $"Merge{theme}"));
        Assert.All(Spot.All, spot =>
        {
            Assert.All([spot.Backcloth, spot.Hero, .. spot.Props], key => Assert.True(Pictures.Has(key), key));
            Assert.All([spot.Headline, spot.Sentence], term => Assert.NotNull(texts.Find(term)));
            var cast = new Cast(spot, hasStrings: true);
            Node[] puppets = [cast.Hero, .. cast.Props];
            var rest = Array.ConvertAll(puppets, puppet => puppet.Position);
            // Looks at both ends of each beat. If a puppet is within 1 unit of its resting place
            // at 0 and at 1, one beat can follow another without a visible jump.
            foreach (var (beat, time) in spot.Beats.SelectMany(beat => new[] { (beat, 0f), (beat, 1f) }))
            {
                cast.Pose(beat, time);
                Assert.All(puppets.Zip(rest), pair => Assert.InRange(Vector2.Distance(pair.First.Position, pair.Second), 0, 1));
                Assert.All(puppets, puppet => Assert.Equal(1, puppet.ScaleX, 0.01));
            }
        });
    }
}
