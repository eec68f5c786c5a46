/*
 * Feeds advert revenue into the recorders and checks which events and price groups come out. Earn
 * pays one sum and returns the endings of the events it caused, so the tests can compare short
 * texts; totals build up from call to call within a game. The last test goes straight to
 * CustomKVManager and reads the groups for a price.
 */
using Velmora.Game.Ads;

namespace Velmora.Tests;

public class RevenueTests
{
    [Fact]
    public void ThresholdsGoOutWhenEnoughIsGathered()
    {
        using var game = new AdsGame(1);
        List<string> sent = [];
        // The running totals are 0.004, 0.008, 0.012, 0.016 and 0.020, and events are due at the
        // third and the fifth payment.
        for (var i = 0; i < 5; i++) sent.Add(Earn(game, 0.004, "Total_Ads_Revenue_"));
        Assert.Equal(["", "", "001", "", "002"], sent);
        Assert.Equal("001 002 003 005 01", Earn(game, 0.2, "Total_Ads_Revenue_"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"DayNum\": ")]
    [InlineData("""{ "DayNum": 20577, "TotalAdsValue": 9, "IsSendFirebase": [true] }""")]
    public void EachBandIsReportedOnceADay(string stored)
    {
        using var game = new AdsGame(
            1, """{ "VidIdi_Top50Percent": 1, "VidIdi_Top40Percent": 2, "VidIdi_Top30Percent": 3, "VidIdi_Top20Percent": 4 }""");
        game.Driver.Stage.Settings.SetString("RecordAdsDataKey", stored);
        // The bands start at 1, 2, 3 and 4 dollars: 2.5 passes two at once, 3.2 passes the third,
        // and 3.3 passes no further one. The stored text, be it empty, cut off or with a total of
        // 9, must not change that.
        Assert.Equal(["50Percent 40Percent", "30Percent", ""], ((double[])[2.5, 0.7, 0.1]).Select(Bands));
        Assert.Equal("1:2.5|2:0.7|3:0.1|", AdsPriceRecord.Instance.AdsData.RecordAllPriceStr);
        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        Assert.Equal("50Percent", Bands(1));

        string Bands(double dollars) => Earn(game, dollars, "AdLTV_OneDay_Top");
    }

    /// <summary>
    /// A table that can't be read as an object falls back to the RVGroup names with one logged
    /// error. An unreadable number costs an error but leaves the other entries in use, and an empty
    /// object gives no groups and no error.
    /// </summary>
    [Theory]
    [InlineData("", 200_000, "RVGroup1 RVGroup2", 0)]
    [InlineData("", 100, "RVGroup_0_2 RVGroup_0_2", 0)]
    [InlineData("[1, 2]", 50_000, "RVGroup5 RVGroup6", 1)]
    [InlineData("{ broken", 50_000, "RVGroup5 RVGroup6", 1)]
    [InlineData("""{ "Low": "0.5", "Odd": "1,5", "High": "2.5" }""", 1_000, "High Low", 1)]
    [InlineData("{}", 1_000, " ", 0)]
    public void ThePriceChoosesItsGroup(string table, long micros, string groups, int errors)
    {
        // The table is a JSON text inside a JSON value, so its quotes have to be escaped.
        using var game = new AdsGame(1, $$"""{ "Remote_RV_KVGroup_Json": "{{table.Replace("\"", "\\\"")}}" }""");
        var prices = CustomKVManager.Of(isRV: true);
        prices.RecordAdsPrice(micros);
        Assert.Equal(groups, $"{prices.GetCustomKVGroup(0)?.Value} {prices.GetCustomKVGroup(1)?.Value}");
        Assert.Equal(errors, game.Driver.Errors.Count(error => error.StartsWith("[KV]")));
    }

    /// <summary>The events of one kind that this revenue sends, without what their names share.</summary>
    static string Earn(AdsGame game, double dollars, string prefix)
    {
        game.Events.Clear();
        // The amount goes in millionths: 0.004 dollars become 4000. Rounding removes the crumbs of
        // the floating-point multiplication.
        AdsVididiRecordManager.OnAdRevenuePaidEvent(Math.Round(dollars * 1e6), "USD", isAdmob: true);
        return string.Join(' ', game.Events.Where(e => e.Name.StartsWith(prefix)).Select(e => e.Name[prefix.Length..]));
    }
}
