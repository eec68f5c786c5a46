/*
 * Opens a page from the map, sets a reward flying and taps at a chosen moment of the flight. After
 * a short wait the show must be over, with the stock and the bars agreeing, and the page or the
 * map must have answered the taps. The theories vary the moment of the tap, because a flight has
 * to be cut short correctly early as well as late.
 */
using Velmora.Game.Ads;
using Velmora.Game.FrogJump;
using Velmora.Game.LevelFlow;
using Velmora.Game.LoginGift;
using Velmora.Game.Map;
using Velmora.Game.Turntable;

namespace Velmora.Tests;

/// <summary>An impatient finger on the pages of the day: what flies home does so at once, and the next tap counts.</summary>
public sealed class HurryTests() : MapGame(18)
{
    /// <summary>A tap that hastens and the page's answer to the next one.</summary>
    const float AtOnce = 0.35f;

    static readonly Vector2 Anywhere = new(-300, 500);

    static RewardManager Rewards => RewardManager.Instance;

    /// <summary>The cross that is tapped while the prize flies closes the page once that has landed.</summary>
    [Theory]
    [InlineData(0.1f, false)]
    [InlineData(0.5f, false)]
    [InlineData(0.9f, true)]
    public void AWonPrizeComesHomeWithATapAndBuysNoSpin(float after, bool onTheCross)
    {
        Player.AddItemNum(TotalItemData.Coin, 3000);
        Enter<TurntableEntrance>();
        game.Press("FreeSpin");
        Driver.AdvanceUntil(() => Rewards.RewardPanel?.Find("ClaimPrize") is { ActiveInTree: true });
        Driver.Advance(1);
        // Read after the prize is shown but before it is claimed: neither the claim nor the hasty
        // taps may change the stock, and the bar has to end on the same number.
        var coins = Player.CoinNum;
        game.Press("ClaimPrize", wait: 0.45f + after);
        var wheel = GameManager.UI.GetUIForm<NormalTurntable>()!;
        // Measured before the first tap, since the page may be closed by the time its buttons
        // would be looked up again.
        var place = wheel.Find(onTheCross ? "Close" : "CoinSpin")!.CanvasPosition;
        // The cross gets one tap, which must both land the prize and close the page. The spin
        // button gets three, and none of them may start a spin.
        for (var tap = 0; tap < (onTheCross ? 1 : 3); tap++)
        {
            Driver.Tap(place);
            Driver.Advance(AtOnce);
        }

        Assert.Equal((false, coins, $"{coins}"), (Rewards.IsShowing, Player.CoinNum, wheel.Find<CoinBarManager>()!.Text));
        Assert.Equal((!onTheCross, false), (IsOpen<NormalTurntable>(), wheel.IsBusy));
        if (!onTheCross)
        {
            // After a short pause the same button has to work again, so the taps before were
            // ignored without leaving it dead.
            Driver.Advance(0.4f);
            game.Press("CoinSpin");
            Assert.True(wheel.IsBusy);
        }
        Expect.NoErrors(Driver);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.6f)]
    [InlineData(1.5f)]
    [InlineData(2.6f)]
    public void TheFrogArrivesWithATapAndItsPageIsLeftWithTheCross(float after)
    {
        Player.IsFirstStartFrogJumpActivity = false;
        // The jump leads to leaf 1, so the prize of that leaf is what the stock must have gained
        // at the end.
        var prize = FrogLadder.PrizeOf(1);
        var before = Player.GetItemNum(prize.type);
        Driver.FillAdverts();
        Enter<FrogJumpEntranceBtn>();
        game.Press("FrogJump", wait: 0.1f);
        Driver.WatchAdvert();
        Driver.AdvanceUntil(() => !GameManager.Ads.IsShowing);
        // Counted from the end of the advert, so the cases reach from the start of the jump to 2.6
        // seconds later.
        Driver.Advance(after);
        Driver.Tap(GameManager.UI.GetUIForm<FrogJumpMenu>()!.Find<CloseButton>()!.CanvasPosition);
        Driver.Advance(AtOnce);
        Assert.Equal((1, before + prize.num, false, false), (
            FrogLadder.Leaf, Player.GetItemNum(prize.type), Rewards.IsShowing, IsOpen<FrogJumpMenu>()));
        Expect.NoErrors(Driver);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.7f)]
    public void AfterAGiftTheMapTakesTheNextTap(float after)
    {
        Enter<LoginGiftButton>();
        game.Press("Claim");
        Driver.Advance(2);
        // Taken while the gift is on show; the bar must have caught up with this number after the
        // two taps.
        var stock = Player.CoinNum;
        Driver.Tap(Anywhere);
        Driver.Advance(after);
        Driver.Tap(Anywhere + new Vector2(200, 0));
        Driver.Advance(AtOnce);
        Assert.Equal((false, $"{stock}"), (Rewards.IsShowing, MapTopPanelManager.Current!.Find<CoinBarManager>()!.Text));
        Driver.Tap("LevelButton");
        Driver.Advance(0.3f);
        Assert.True(IsOpen<LevelPlayMenu>());
    }

    /// <summary>A button that can be seen beside the flying gift answers the finger that has chosen it.</summary>
    [Fact]
    public void AButtonThatIsTappedWhileAGiftFliesAnswersOnceThatIsHome()
    {
        Enter<LoginGiftButton>();
        game.Press("Claim");
        Driver.Advance(2);
        Driver.Tap(Anywhere);
        Driver.Advance(0.7f);
        // Makes sure the gift is still on its way; otherwise the tap below would only prove that
        // an idle map works.
        Assert.True(Rewards.IsShowing);
        Driver.Tap(Driver.Find("LevelButton").CanvasPosition);
        Driver.Advance(AtOnce + 0.3f);
        Assert.Equal((false, true), (Rewards.IsShowing, IsOpen<LevelPlayMenu>()));
    }
}
