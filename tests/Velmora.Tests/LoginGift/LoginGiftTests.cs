/*
 * Checks the seven-day cycle of login gifts on a map at level 18, which the base class `MapGame`
 * sets up. The gifts are reached through the map's process, through the entrance button, or
 * directly through `GiftCycle`.
 */
using Velmora.Game.Ads;
using Velmora.Game.LoginGift;

namespace Velmora.Tests;

public sealed class LoginGiftTests() : MapGame(18)
{
    [Fact]
    public void DaysAwayDontCountAndAnAdvertDoublesTheGift()
    {
        var (coins, undos) = (Player.CoinNum, Player.GetItemNum(TotalItemData.Prop_Back));
        RunStep(ProcessType.ShowDaliyGift, LoginGiftSteps.OfferLoginGift);
        game.Press("Close");
        // Closing already pays the 100 coins, but the process stays current until the gift has
        // been collected.
        Assert.Equal((coins + 100, nameof(ProcessType.ShowDaliyGift)), (Player.CoinNum, GameManager.Process.CurrentProcessName));
        Collect();
        Assert.Equal((null, false), (GameManager.Process.CurrentProcessName, Entrance<LoginGiftButton>().Active));

        // Three days later the second gift is due and not the fourth. The advert turns its one
        // undo into two, and the cycle goes on showing it as two.
        SkipDays(3);
        Driver.FillAdverts();
        Enter<LoginGiftButton>();
        game.Press("LoginGift", wait: 0.1f);
        Driver.WatchAdvert();
        Driver.AdvanceUntil(() => Driver.Shows("Tap to collect"), 5);
        Assert.True(Driver.Shows("x 2")); // nobody can miss it grow
        Collect();
        Assert.Equal(undos + 2, Player.GetItemNum(TotalItemData.Prop_Back));
        Assert.Equal(2, GiftCycle.GiftOf(2)[0].num);
    }

    [Fact]
    public void TheGiftWaitsForWhoeverLeavesWithTheBackKey()
    {
        RunStep(ProcessType.ShowDaliyGift, LoginGiftSteps.OfferLoginGift);
        Driver.Escape();
        Driver.Advance(1);
        // Leaving with the back key ends the process without claiming, so the gift can still be
        // fetched.
        Assert.Equal((null, true), (GameManager.Process.CurrentProcessName, GiftCycle.IsWaiting));
    }

    [Fact]
    public void TheEighthDayBeginsANewCycleWithPlainGifts()
    {
        for (var day = 1; day <= GiftCycle.Days; day++)
        {
            Assert.Equal(day, GiftCycle.Today);
            Assert.True(GiftCycle.Claim(isDoubled: true));
            // The second claim on a day is refused; only the next day opens another.
            Assert.False(GiftCycle.Claim(isDoubled: true));
            SkipDays(1);
        }
        var coins = Player.CoinNum;
        GiftCycle.Claim(isDoubled: false);
        // After seven doubled days the count is back at 1, with the plain 100 coins and a single
        // item on day two.
        Assert.Equal((1, coins + 100, 1), (GiftCycle.Today, Player.CoinNum, GiftCycle.GiftOf(2)[0].num));
    }

    [Fact]
    public void AnOpenShelfFollowsTheLanguage()
    {
        Enter<LoginGiftButton>();
        GameManager.Localization.Language = Language.German;
        // The shelf stays open during the change, so it has to rewrite its own texts.
        Driver.Advance(0.5f);
        Assert.True(Driver.Shows("Tag 7"));
    }
}
