/*
 * Plays a level again and again with hasty random taps and checks what continuing costs. Each
 * round grants the price of one continuation and full lives, taps tiles until the offer has stood
 * for a random while or the coins change, and then expects exactly 900 coins gone and the level
 * running.
 */
using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>Taps for tiles until the level is lost, and beyond. VELMORA_LOSSES makes it longer.</summary>
public sealed class HurriedFingerTests
{
    static PlayerDataComponent Player => GameManager.PlayerData;

    [Fact]
    public void BuysNothingBeforeItCouldBeSeenAndThenGoesOnWithOneTap()
    {
        using var game = new LevelGame(level: 12);
        var (driver, random) = (game.Driver, new Rng(5));
        for (var losses = int.Parse(Environment.GetEnvironmentVariable("VELMORA_LOSSES") ?? "20"); losses > 0; losses--)
        {
            Player.NowLevel = random.Pick<int>([12, 14, 15, 16, 18, 25, 33]);
            Player.AddItemNum(TotalItemData.Coin, 900);
            Player.AddItemNum(TotalItemData.Life, 5 - Player.LifeNum);
            var (coins, beyond) = (Player.CoinNum, random.Float(0.2f, 2));
            game.Enter();
            double? offeredAt = null;
            while (offeredAt == null || Now() < offeredAt + beyond)
            {
                driver.Tap(game.View(random.Pick(game.Play.ReachableTiles.ToList())).CanvasPosition);
                // Stops in the very frame in which coins change, so that the time checked below is
                // that of the purchase.
                for (var next = Now() + random.Float(0.15f, 0.7f); Now() < next && Player.CoinNum == coins;) driver.AdvanceFrames();
                offeredAt ??= GameManager.UI.GetUIForm<ShopBuyItemPanel>() is { ActiveInTree: true } offer ? offer.ActiveSince : null;
                if (Player.CoinNum == coins) continue;
                // Without an offer seen, offeredAt is null and the comparison false, so coins
                // spent unseen fail here too.
                Assert.True(Now() >= offeredAt + 0.8);
                break;
            }
            // No hasty tap has bought anything, so one deliberate tap must.
            if (Player.CoinNum == coins) driver.Tap("Continue");
            driver.Advance(0.3f);
            Assert.Equal((coins - 900, true), (Player.CoinNum, game.IsPlaying));
            ProcedureUtil.ProcedureGameToMap();
            driver.Advance(1);
            game.ReachMap();
        }

        double Now() => driver.Stage.Clock.UnscaledTime;
    }
}
