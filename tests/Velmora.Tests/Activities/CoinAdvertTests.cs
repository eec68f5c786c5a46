/*
 * Plays the daily coin advert through its panel, up to and past the day's limit.
 */
using Velmora.Game.Activities;
using Velmora.Game.Ads;

namespace Velmora.Tests;

public sealed class CoinAdvertTests() : MapGame(12)
{
    [Fact]
    public void TheDaysLastAdvertPaysAndTheNextIsRefused()
    {
        // Four adverts are already counted, so the first Watch shows the fifth, which pays 100
        // coins, and the second must show none.
        for (var i = 0; i < 4; i++) Player.RecordDaliyWatchAdsByToday();
        var coins = Player.CoinNum;
        Watch();
        Driver.WatchAdvert();
        Collect();
        Watch();
        Assert.Equal((coins + 100, 0, false), (Player.CoinNum, Player.DaliyWatchAdsCountByToday, GameManager.Ads.IsShowing));
    }

    void Watch()
    {
        Driver.FillAdverts();
        GameManager.UI.ShowUIForm(nameof(WatchDaliyCoinAdsPanel));
        Driver.Advance(1);
        Driver.TapText("Watch");
        Driver.Advance(0.1f);
    }
}
