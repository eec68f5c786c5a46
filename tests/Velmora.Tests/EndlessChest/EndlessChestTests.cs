/*
 * Plays the chain of chests on a fixed date at level 49, through the map's button and the chest
 * page, and compares coins and props before and after. Free chests are opened by a tap or by
 * ChestChain.OpenFree, priced ones through the store. ChestChain.Current tells which chest is
 * next. Several tests then skip past the end to see what is still paid out.
 */
using Velmora.Game.EndlessChest;
using Velmora.Game.Shop;

namespace Velmora.Tests;

public sealed class EndlessChestTests() : DatedGame(new(2027, 1, 18, 10, 0, 0), level: 49)
{
    /// <summary>
    /// Long enough to pass the end of the event from the date on which the tests start.
    /// </summary>
    static readonly TimeSpan PastTheEnd = TimeSpan.FromDays(3);

    static (int Coins, int Undos, int Shuffles) Goods =>
        (Player.CoinNum, Stock(TotalItemData.Prop_Back), Stock(TotalItemData.Prop_ChangePos));

    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void WhatIsOwedIsPaidOnceAtAStartOrWhenTheCountdownEnds(bool restarts, bool isOfAnOlderCalendar)
    {
        var before = Goods;
        Enter<EndlessChestEntrance>();
        // Chest 2 isn't next yet, so this tap must do nothing. Chest 1 is then tapped twice within
        // 0.05 seconds and may pay its 100 coins only once.
        Tap("Open2");
        Tap("Open1", wait: 0.05f);
        Driver.Tap(Driver.Find("Open1").CanvasPosition);
        Driver.Advance(2);
        Tap("Close", wait: 1);
        Assert.Equal((before.Coins + 100, 2), (Player.CoinNum, ChestChain.Current));

        // Gives the saved progress another activity's id, so that what is owed has to be paid even
        // if the calendar no longer knows it.
        Action age = () => EndlessChestModel.Instance.Data.ActivityId = 20261204;
        if (restarts) game.Kill(PastTheEnd, before: isOfAnOlderCalendar ? age : null, untilShown: true);
        else Driver.Stage.Clock.Skip(PastTheEnd);
        Driver.AdvanceUntil(() => RewardManager.Instance.RewardPanel is EndlessChestRewardPanel, 5);
        // 100 coins came from chest 1. The other 150 and the two props are what was still owed,
        // and the restart below must not pay them again.
        Assert.Equal((before.Coins + 250, before.Undos + 1, before.Shuffles + 1), Goods);
        Driver.Advance(0.5f);
        game.Kill();
        Assert.Equal((before.Coins + 250, before.Undos + 1, before.Shuffles + 1), Goods);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1500 + 130)]
    public void ClosingAfterTheEndPaysOnlyBuyers(bool buys, int coins)
    {
        for (var place = 1; place <= (buys ? 4 : 1); place++) ChestChain.OpenFree(place);
        // Counted after the free chests, so the expected sum holds only the purchase and what it
        // brings later.
        var before = Player.CoinNum;
        Enter<EndlessChestEntrance>();
        if (buys)
        {
            Tap("Open5");
            ShopGame.Answer(Driver, "Pay");
            Driver.Advance(2);
        }
        Driver.Stage.Clock.Skip(PastTheEnd);
        Driver.Advance(2);
        Driver.Escape();
        Driver.Advance(1);
        Assert.Equal((before + coins, 1, false), (Player.CoinNum, ChestChain.Current, Entrance<EndlessChestEntrance>().Active));
    }

    [Fact]
    public void AFailedPurchaseOpensNothingAndASoldChestIsNeverFree()
    {
        EndlessChestModel.Instance.Data.CurChestId = 5;
        ShopGame.Store.Failure = Platform.PurchaseFailure.Declined;
        ShopGame.Store.Asker = null;
        var before = Goods;
        Enter<EndlessChestEntrance>();
        Tap("Open5", wait: 2);
        Assert.False(ChestChain.OpenFree(5));
        Assert.Equal((before, 5), (Goods, ChestChain.Current));
    }

    [Fact]
    public void AThumbThatStaysWhereTheFreeOnesAreNeverMeetsAPrice()
    {
        Enter<EndlessChestEntrance>();
        // The place is kept while the chain moves up. Four taps open the free chests, and the
        // other four must not hit the price of chest 5.
        var place = Driver.Find("Open1").CanvasPosition;
        for (var taps = 0; taps < 8; taps++)
        {
            Driver.Tap(place);
            Driver.Advance(2.5f);
            Assert.False(ShopGame.IsOpen(nameof(StoreSheet)));
        }
        Assert.Equal(5, ChestChain.Current);
    }

    [Fact]
    public void TheStoreAsksAboutWhatTheChestHolds()
    {
        EndlessChestModel.Instance.Data.CurChestId = 5;
        Enter<EndlessChestEntrance>();
        Tap("Open5");
        Driver.AdvanceUntil(() => ShopGame.IsOpen(nameof(StoreSheet)), 5);
        var shown = GameManager.UI.GetUIForm<StoreSheet>()!.Descendants().OfType<ShopItemSlot>().Where(slot => slot.Active);
        Assert.Equal(ChestChain.ContentOf(5).Select(item => (item.type, item.num)), shown.Select(slot => (slot.ItemType, slot.ItemNum)));
    }

    [Fact]
    public void PastTheLastRowTheChainGoesRound()
    {
        EndlessChestModel.Instance.Data.CurChestId = 30;
        Enter<EndlessChestEntrance>();
        // After row 30 the chain goes on at 7, so the first six rows aren't played again.
        Assert.Equal([30, 7, 8, 9, 10, 11], Rows());
        Tap("Open30", wait: 2);
        Assert.Equal([7, 8, 9, 10, 11, 12], Rows());

        IEnumerable<int> Rows() =>
            Driver.Stage.Root.Descendants().OfType<EndlessChestItem>().Select(link => ChestChain.At(link.Place).ActivityID);
    }
}
