namespace Velmora.Game.Ads;

/// <summary>Turns revenue into events: one for each advert, and one whenever a small threshold has been gathered.</summary>
public static class AdsVididiRecordManager
{
    static readonly (string Name, double Threshold)[] TotalAdsRevenueDictionary =
    [
        ("Total_Ads_Revenue_001", 0.01),
        ("Total_Ads_Revenue_002", 0.02),
        ("Total_Ads_Revenue_003", 0.03),
        ("Total_Ads_Revenue_005", 0.05),
        ("Total_Ads_Revenue_01", 0.1),
    ];

    /// <param name="isAdmob">It comes from the first network, in millionths.</param>
    public static void OnAdRevenuePaidEvent(double revenue, string currencyCode, bool isAdmob)
    {
        if (revenue <= 0) return;
        if (isAdmob) revenue /= PaidEvents.MicrosPerUnit;
        var name = isAdmob ? "AdmobAdsPaidEvent" : "ApplovinAdsPaidEvent";
        GameManager.Firebase.RecordMessageByEvent(name, ("CountryCode", currencyCode), ("Revenue", revenue));
        AdsPriceRecord.Instance.RecordDailyAdsValue(revenue);
        foreach (var (row, threshold) in TotalAdsRevenueDictionary) Gather(row, threshold, revenue);
        GameManager.Task.AddSaveDataTask();
    }

    static void Gather(string name, double threshold, double revenue)
    {
        var settings = Stage.Current.Settings;
        var sum = settings.GetFloat($"{name}_Cache") + revenue;
        // compared as it is stored: five times 0.004 is 0.02, whatever the rounding did on the way
        var isReached = (float)sum >= (float)threshold;
        if (isReached) GameManager.Firebase.RecordMessageByEvent(name, ("value", sum), ("currency", "USD"));
        settings.SetFloat($"{name}_Cache", isReached ? 0 : (float)sum);
    }
}
