/*
 * Tests the wheel at three depths: the draw alone with a seeded Rng, LuckyWheel.Spin against the
 * player's records, and the NormalTurntable form worked by taps and simulated time. The form tests
 * enter through TurntableEntrance and press a spin button. Land then waits for the reward screen
 * and answers with the slice under the pointer. Collect comes after Land, because there is nothing
 * to collect until the rewards are showing.
 */
using Velmora.Game.Ads;
using Velmora.Game.Turntable;

namespace Velmora.Tests;

public sealed class LuckyWheelTests(Xunit.Abstractions.ITestOutputHelper output) : MapGame(8)
{
    [Fact]
    public void TheGuaranteeForcesItsJackpotsAndASpinPaysAboutSixtyCoins()
    {
        const int spins = 100_000;
        // Draw takes the guarantee and hands back the next one, so the loop has to carry it on.
        // The fixed seed makes the run repeat exactly, which is why exact spin numbers can be
        // expected below.
        var (guarantee, random, coins) = (new JackpotGuarantee(1, 0), new Rng(1), 0L);
        List<int> forced = [];
        for (var spin = 1; spin <= spins; spin++)
        {
            (var prize, guarantee) = guarantee.Draw(LuckyWheel.Slices, random);
            // Counted as forced: the prize is slice 1 and the guarantee's count stands at zero
            // after the draw.
            if (guarantee.Spins == 0 && prize.Index == 1) forced.Add(spin);
            coins += prize.Items().Where(item => item.type == TotalItemData.Coin).Sum(item => item.num);
        }
        output.WriteLine($"{coins / (double)spins:0.00} coins a spin");
        // The gaps between these spins are 5, 10, 1, 1, 30 and 30. A change to the guarantee or to
        // the order in which random numbers are drawn moves them.
        Assert.Equal([1, 6, 16, 17, 18, 48, 78], forced[..7]);
        Assert.InRange(coins / (double)spins, 58, 63);
    }

    [Fact]
    public void SixCoinSpinsCost2600AndWithoutCoinsNothingIsCounted()
    {
        // Enough for all six spins even if none of them wins a coin.
        Player.AddItemNum(TotalItemData.Coin, 3000);
        var before = Player.CoinNum;
        // The query is lazy: the six spins are made while Sum runs, once, and after the balance
        // was read. A refused spin would be null and fail here.
        var won = Enumerable.Range(0, 6).SelectMany(_ => LuckyWheel.Spin(SpinKind.Coins)!.Items())
            .Where(item => item.type == TotalItemData.Coin).Sum(item => item.num);
        Assert.Equal(before - 2600 + won, Player.CoinNum);

        // Leaves exactly 799 coins, too few for the seventh spin. It must answer null and leave
        // the day's count at 6.
        Player.UseItem(TotalItemData.Coin, Player.CoinNum - 799);
        Assert.Null(LuckyWheel.Spin(SpinKind.Coins));
        Assert.Equal(6, Player.NormalTurntableDailySpinTime);
    }

    [Fact]
    public void ThePrizeIsSavedUnseenAtTheStartAndStopsUnderThePointer()
    {
        var coins = Player.CoinNum;
        Enter<TurntableEntrance>();
        game.Press("FreeSpin");
        // Escape during the spin must not close the form, which is still looked up below.
        Driver.Escape();
        Driver.Advance(3);
        // While the wheel turns, the record already holds the 400 coins won, but the bar still
        // writes the old amount. Quitting now would not cost the prize.
        Assert.Equal(
            (coins + 400, $"{coins}"), (Player.CoinNum, GameManager.UI.GetUIForm<NormalTurntable>()!.Find<CoinBarManager>()!.Text));
        Assert.Equal(0, Land());
        Collect();

        for (var i = 0; i < 3; i++)
        {
            game.Press("CoinSpin");
            var slice = LuckyWheel.Slices[Land()];
            // Compared as sets, since the order in which the rewards are laid out does not matter.
            Assert.Equal(slice.Items().Select(item => (item.type, item.num)).ToHashSet(),
                RewardManager.Instance.RewardArea!.Rewards.Select(reward => (reward.RewardType, reward.RewardNum)).ToHashSet());
            Collect();
        }
        // With no spin under way the same key does close the form.
        Driver.Escape();
        Driver.Advance(1);
        Assert.False(IsOpen<NormalTurntable>());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void ATapLetsTheWheelStopSoonerAtTheSamePrize(float seconds)
    {
        Enter<TurntableEntrance>();
        game.Press("FreeSpin", wait: seconds);
        Driver.Tap(Driver.Stage.Root.Find<PrizeWheel>()!.CanvasPosition);
        // The wait is bounded at 3, unlike the one in Land, so that the tap has to shorten the
        // spin. Slice 0, where the untouched free spin stops too, shows that the prize stays the
        // same.
        Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing, 3);
        Assert.Equal(0, Land());
    }

    [Fact]
    public void EveryPegIsHeardAndTheCoinsRingAsTheyLand()
    {
        Enter<TurntableEntrance>();
        List<(string Name, double At)> heard = [];
        var last = 0;
        Driver.Stepped += () =>
        {
            // Takes what was played since the last step and stamps it with the time of this step.
            // As last begins at 0, the first step also takes in older sounds that are still in
            // Played.
            heard.AddRange(Driver.Stage.Sound.Played.Where(sound => sound.Id > last).Select(sound => (sound.Name, Driver.Stage.Clock.Time)));
            last = Driver.Stage.Sound.Played[^1].Id;
        };
        game.Press("FreeSpin");
        Land();
        var clacks = heard.Where(sound => sound.Name == "SFX_WheelDrum").Select(sound => sound.At).ToList();
        Assert.InRange(clacks.Count, 46, 49); // eight on each of six turns
        var gaps = clacks.Zip(clacks.Skip(1), (a, b) => b - a).ToList();
        // Times are as coarse as a step, so a gap may come out slightly shorter than the one
        // before it. The 0.02 allows for that.
        Assert.All(gaps.Zip(gaps.Skip(1)), pair => Assert.True(pair.Second > pair.First - 0.02, "the wheel slows down"));

        Collect();
        Assert.InRange(heard.Count(sound => sound.Name == nameof(SoundType.SFX_GetCoin)), 6, 7); // the heap bursts, and five coins land
    }

    [Fact]
    public void AnAdvertSpinsAndThenRestsAndAnotherDoublesThePrize()
    {
        // With the day's free spin used up, the wheel offers the advert instead.
        Player.IsFirstFreeTurnByDaliy = false;
        var coins = Player.CoinNum;
        Driver.FillAdverts();
        Enter<TurntableEntrance>();
        game.Press("TurntableReward", wait: 0.1f);
        Driver.WatchAdvert();
        // The first advert has been watched, so another is filled for the doubling.
        Driver.FillAdverts();
        Land();
        game.Press("DoubleTurntableReward", wait: 0.1f);
        Driver.WatchAdvert();
        Assert.False(Driver.Shows("800")); // it grows before the player's eyes
        Collect();
        Assert.Equal((coins + 800, coins + 800), (Player.CoinNum, Player.GetCurItemNum(TotalItemData.Coin)));

        Driver.FillAdverts();
        game.Press("TurntableReward");
        // An advert is ready again, yet the press starts none and the count stays at 1: the rest
        // after the first is still running.
        Assert.Equal((false, 1), (GameManager.Ads.IsShowing, Player.NormalTurntableAdsSpinTime));

        // Turning the clock back leaves the stored time hours ahead. It must count as passed, or
        // the player would wait those hours as well.
        Driver.Stage.Clock.Skip(TimeSpan.FromHours(-3)); // it was ahead
        Assert.True(LuckyWheel.NextAdvertTime.HasPassed());
    }

    [Fact]
    public void AWheelLeftOpenOvernightOffersTheNewDaysSpinAndPrice()
    {
        Player.IsFirstFreeTurnByDaliy = false;
        // Both the used free spin and the count of coin spins belong to the old day. The open form
        // has to renew them by itself, as nothing reopens it here.
        Player.NormalTurntableCoinSpinTime = 4;
        Enter<TurntableEntrance>();
        SkipDays(1);
        Assert.Equal((true, false), (Driver.Shows("Free spin"), Driver.Shows("800")));
    }

    [Fact]
    public void TheSignCallsAMomentAfterASpinIsThereAndGoesWithIt()
    {
        var sign = Entrance<TurntableEntrance>().Find<ObjectShaker>()!;
        Driver.AdvanceUntil(() => sign.Active);
        Player.IsFirstFreeTurnByDaliy = false;
        Driver.Advance(0.6f);
        Assert.False(sign.Active);

        Driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        Driver.AdvanceFrames(2);
        Entrance<TurntableEntrance>().Refresh();
        // The sign is still quiet 0.4 after the refresh and calls by 1.1, so its delay lies
        // between the two.
        Driver.Advance(0.4f);
        Assert.False(sign.Active);
        Driver.Advance(0.7f);
        Assert.True(sign.Active);
    }

    /// <summary>
    /// Waits until the rewards show, then reads the slice from the wheel as it stands rather than
    /// from the draw, so a wheel that stops in the wrong place is noticed.
    /// </summary>
    int Land()
    {
        Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing);
        Driver.Advance(5); // a chest takes its time
        return Driver.Stage.Root.Find<PrizeWheel>()!.SliceUnderPointer;
    }
}
