/*
 * Turns game events into named records for the attribution service. Every public sender ends in
 * Send, which drops the record if Init hasn't run; nothing is kept for later. The two revenue
 * methods share SendRevenue and differ in the network's label and in where the currency comes
 * from.
 */
namespace Velmora.Game.Ads;

/// <summary>Tells where players came from and what they were worth. Before <see cref="Init"/> nothing is told.</summary>
public sealed class AppsFlyerComponent : FrameworkComponent
{
    bool isInit;

    public void Init() => isInit = true;

    /// <summary>
    /// The values go out as the strings they are, under the names the caller chose.
    /// </summary>
    public void SendPurchaseEvent(IReadOnlyDictionary<string, string> values) =>
        Send("af_purchase", [.. values.Select(pair => (pair.Key, (object)pair.Value))]);

    /// <summary>
    /// The count is part of the event's name, so it must be raised before the call: an AFPassLevel
    /// of 12 sends "levelsuccess_12".
    /// </summary>
    public void SendGameWinEvent() => Send($"levelsuccess_{GameManager.PlayerData.AFPassLevel}");

    public void SendShowInterstitialEvent() => Send($"af_interstitial_{GameManager.PlayerData.AFShowInterstitial}");

    public void RecordAdsEventAdmob(
        double value, string country, string adUnit, string adType, string placement, string ecpmPayload, string currencyCode) =>
        SendRevenue("first stack", currencyCode, value, country, adUnit, adType, placement);

    /// <summary>
    /// Takes no currency and labels the value as USD, so callers must pass dollars.
    /// </summary>
    public void RecordAdsEvent(double value, string country, string adUnit, string adType, string placement, string ecpmPayload) =>
        SendRevenue("other", "USD", value, country, adUnit, adType, placement);

    void SendRevenue(string network, string currency, double value, string country, string adUnit, string adType, string placement) => Send(
        "ad_revenue",
        ("monetization_network", placement), ("mediation_network", network), ("currency", currency), ("revenue", value),
        ("country", country), ("ad_unit", adUnit), ("ad_type", adType), ("placement", placement));

    void Send(string name, params (string Name, object Value)[] values)
    {
        if (isInit) Outside.Attribution.Record(name, values);
    }
}
