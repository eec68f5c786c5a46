/*
 * Kills the game while a prize is on its way, and checks that it is paid exactly once after the
 * restart.
 */
using Velmora.Game.TilePass;
using Velmora.Game.Turntable;

namespace Velmora.Tests;

public sealed class DailyKillTests() : DatedGame(new(2026, 5, 4, 10, 0, 0), level: 8)
{
    [Fact]
    public void APrizeOutlivesAKillWhileTheWheelTurns()
    {
        var coins = Player.CoinNum;
        Enter<TurntableEntrance>();
        Tap("CoinSpin", wait: 2);
        game.Kill();
        // The spin costs 100 coins and wins 400. Both survive the kill two seconds after the tap,
        // and so does the raised price of 200 for the next spin.
        Assert.Equal((coins - 100 + 400, 200), (Player.CoinNum, LuckyWheel.CoinPrice));
    }

    [Fact]
    public void AKillInThePanelOfAnEndedPeriodDoesntPayItAgain()
    {
        SeasonPass.Join();
        TilePassModel.Instance.TotalTargetNum = 15;
        TilePassModel.Instance.AddRewardGetStatus("TilePassFreeRewardGet0");
        // Taken before the period ends: the pass still owes 100 coins and one Prop_Back.
        var due = (Player.CoinNum + 100, Stock(TotalItemData.Prop_Back) + 1);
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(28));
        Arrive();
        PassPopupsUntil(nameof(TilePassLastChanceMenu));
        Tap("Close");
        Tap("Quit");
        Tap("GoOn", wait: 2);
        Assert.True(RewardManager.Instance.IsShowing);

        // The kill comes while the rewards are showing; the target count of 0 afterwards proves
        // that the old period was settled too.
        game.Kill();
        Assert.Equal(due, (Player.CoinNum, Stock(TotalItemData.Prop_Back)));
        Assert.Equal(0, TilePassModel.Instance.TotalTargetNum);
    }
}
