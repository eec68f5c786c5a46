/*
 * Checks the daily frog ladder, on which an advert moves the frog one leaf and a purchase pays for
 * all leaves ahead. The tests run on a game dated 19 January 2027 at level 12. They enter through
 * the map button, tap by name and answer the advert or shop, then compare FrogLadder.Leaf and the
 * player's stock with the values taken before. Skipping the clock tests the wait between adverts
 * and the start of a new day.
 */
using Velmora.Game.Ads;
using Velmora.Game.FrogJump;

namespace Velmora.Tests;

/// <summary>In the week between two card seasons.</summary>
public sealed class FrogTests() : DatedGame(new(2027, 1, 19, 10, 0, 0), level: 12)
{
    static readonly TotalItemData[] Props =
    [
        TotalItemData.Prop_ChangePos, TotalItemData.Prop_Absorb, TotalItemData.Prop_AddOneStep, TotalItemData.Prop_Grab,
    ];

    [Fact]
    public void AnAdvertIsOneHopAndTheNextHasToWait()
    {
        Driver.FillAdverts();
        Enter<FrogJumpEntranceBtn>();
        Driver.Escape(); // not during the first look over the pond
        Driver.Advance(4.5f);
        // Prize and stock are read before the hop, so the sum below shows that leaf 1 paid exactly
        // once.
        var prize = FrogLadder.PrizeOf(1);
        var before = Stock(prize.type);
        Tap("FrogJump");
        Driver.WatchAdvert();
        Driver.Advance(0.4f); // the curtain rises
        Assert.InRange(Driver.Find("Frog").Y - Driver.Find("Leaf0").Y, -20, 0);
        Driver.Advance(3.5f);
        // No advert opens although the button is tapped, and the leaf stays at 1. Two minutes
        // later, with adverts loaded again, the next hop is ready.
        Tap("FrogJump");
        Assert.False(GameManager.Ads.IsShowing);
        Assert.Equal((1, before + prize.num), (FrogLadder.Leaf, Stock(prize.type)));
        Assert.InRange(Driver.Find("Frog").Y - Driver.Find("Leaf1").Y, -20, 0);
        Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(2));
        Driver.FillAdverts();
        Assert.True(FrogLadder.IsAdvertReady);
    }

    [Theory]
    [InlineData("FrogJump", 100)]
    [InlineData("Buy", 2000)]
    public void WhatEndsAfterMidnightPaysAsPromisedAndLeavesTheNewDayWhole(string button, int coins)
    {
        (Player.CurFrogJumpLevel, Player.IsFirstStartFrogJumpActivity) = (6, false);
        // Leaves 30 seconds of the day. The skip after the tap uses them up, so the hop or
        // purchase begins on one day and ends on the next.
        Driver.Stage.Clock.Skip(Dates.Midnight.AddSeconds(-30) - Dates.Now);
        Driver.FillAdverts();
        var before = Player.CoinNum;
        Enter<FrogJumpEntranceBtn>();
        Tap(button);
        Driver.Stage.Clock.Skip(TimeSpan.FromSeconds(30));
        Driver.Advance(2);
        if (button == "Buy") ShopGame.Answer(Driver, "Pay");
        Driver.AdvanceUntil(() => !GameManager.UI.HasUIForm(nameof(FrogJumpMenu)));
        Collect();
        // The old day's coins are paid from leaf 6, yet the ladder is back at 0 and its button is
        // there for the new day.
        Assert.Equal((before + coins, 0, true), (Player.CoinNum, FrogLadder.Leaf, Entrance<FrogJumpEntranceBtn>().Active));
    }

    [Fact]
    public void WithoutAnAdvertTheFrogStaysWhereItIs()
    {
        Player.IsFirstStartFrogJumpActivity = false;
        var coins = Player.CoinNum;
        Enter<FrogJumpEntranceBtn>();
        Tap("FrogJump", wait: 3);
        // ReadyTime still lies in the past, so a failed try costs no waiting time.
        Assert.Equal((0, coins, true), (FrogLadder.Leaf, Player.CoinNum, FrogLadder.ReadyTime < Dates.Now));
        Tap("Close");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThePurchaseBringsEveryLeafAheadAndEndsTheDay(bool skips)
    {
        (Player.CurFrogJumpLevel, Player.IsFirstStartFrogJumpActivity) = (5, false);
        var (coins, props, minutes) = (Player.CoinNum, Props.Select(Stock).ToList(), Player.GetInfiniteLifeTime());
        Enter<FrogJumpEntranceBtn>();
        Tap("Buy");
        // A declined payment must leave leaf and coins as they were, and the purchase can be tried
        // again.
        ShopGame.Answer(Driver, "Decline");
        game.PassPopups(() => ShopGame.IsOpen(nameof(FrogJumpMenu)));
        Assert.Equal((5, coins), (FrogLadder.Leaf, Player.CoinNum));

        Tap("Buy");
        ShopGame.Answer(Driver, "Pay");
        Driver.Advance(1);
        if (skips) Tap("Skip");
        // With Skip the rewards must show within a second; otherwise the frog has up to 20 seconds
        // for its way.
        Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing, skips ? 1 : 20);
        Collect();
        // From leaf 5 the rest is worth 2100 coins, one of each prop and 120 minutes of infinite
        // life. That is 100 coins more than from leaf 6 in the midnight test.
        Assert.Equal(coins + 2100, Player.CoinNum);
        Assert.Equal(props.Select(count => count + 1), Props.Select(Stock));
        Assert.Equal(minutes + 120, Player.GetInfiniteLifeTime(), 1f);
        Assert.False(Entrance<FrogJumpEntranceBtn>().Active);

        // The button vanished with the purchase and returns a day later, with the ladder at its
        // start.
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        Driver.Advance(2);
        Assert.Equal((true, 0), (Entrance<FrogJumpEntranceBtn>().Active, FrogLadder.Leaf));
    }
}
