/*
 * Reports what happens in the game as named events with parameters. They all pass through
 * RecordMessageByEvent, which drops them without queueing while IsInitFirebaseApp is false. The
 * two RecordOnPaidEvent overloads also tell AppsFlyer of an advert's revenue before RecordPaid
 * sends the analytics events. FirebaseExtension adds events that need the player's level or a flag
 * kept in the settings.
 */
namespace Velmora.Game.Data;

partial class FirebaseComponent
{
    /// <summary>A value is a text, a whole number or a fraction.</summary>
    public void RecordMessageByEvent(string recordName, params (string Name, object Value)[] parameters)
    {
        if (IsInitFirebaseApp) Outside.Analytics.Record(recordName, parameters);
    }

    public void RecordMessageByEventSelectContent(string contentType, string? ItemIds)
    {
        // Without an item the parameter is left out altogether, since a value must not be null.
        if (string.IsNullOrEmpty(ItemIds)) RecordMessageByEvent("select_content", ("content_type", contentType));
        else RecordMessageByEvent("select_content", ("content_type", contentType), ("item_id", ItemIds));
    }

    /// <summary>
    /// InitFirebaseApp calls this after it has set IsInitFirebaseApp; any sooner, the event would
    /// be dropped.
    /// </summary>
    public void RecordAppOpenEvent() => RecordMessageByEvent("app_open");

    /// <summary>An advert was paid for, in millionths of the currency.</summary>
    public void RecordOnPaidEvent(
        string source, long value, string currencyCode, string precisionType, string adsUnitId, string mediationAdapterClassName)
    {
        // AppsFlyer gets whole units of the currency here: 2,500,000 millionths become 2.5.
        EngineUtility.InvokeSafely(() => GameManager.AppsFlyer.RecordAdsEventAdmob(
            value / 1e6, Outside.Device.Region, adsUnitId, source, mediationAdapterClassName, "", currencyCode));
        // The value is passed on undivided, because RecordPaid divides it. Native adverts count
        // with their plain kind, and any other source gives null and so has no event of its own.
        RecordPaid(source, value, currencyCode, precisionType, adsUnitId, mediationAdapterClassName, source switch
        {
            "InterstitialAd" or "NativeInterstitialAd" => "ad_impression_int",
            "RewardedAd" or "NativeRewardedAd" => "ad_impression_rv",
            _ => null,
        });
    }

    /// <summary>The attribution takes the value as it stands, the events in millionths.</summary>
    public void RecordOnPaidEvent(
        string source, double value, string currencyCode, string precisionType, string adsUnitId, string mediationAdapterClassName)
    {
        EngineUtility.InvokeSafely(() => GameManager.AppsFlyer.RecordAdsEvent(
            value, Outside.Device.Region, adsUnitId, source, mediationAdapterClassName, ""));
        RecordPaid(source, value, currencyCode, precisionType, adsUnitId, mediationAdapterClassName, source switch
        {
            "InterstitialAd" => "ad_impression_int",
            "RewardedAd" => "ad_impression_rv",
            _ => null,
        });
    }

    void RecordPaid(string source, double value, string currency, string precision, string adsUnitId, string adapter, string? ownEvent)
    {
        (string, object)[] parameters =
        [
            ("content_type", source),
            ("item_id", precision),
            ("currency", currency),
            ("value", value / 1e6),
            ("adsUnitId", adsUnitId),
            ("mediationAdapterClassName", adapter),
        ];
        // The same parameters serve two events, and a third where the source has its own. The
        // item_id in them is the precision type, not the advert's unit, which has a field to
        // itself.
        RecordMessageByEvent("OnPaidEvent", parameters);
        RecordMessageByEvent("ad_impression", parameters);
        if (ownEvent != null) RecordMessageByEvent(ownEvent, parameters);
    }
}

/// <summary>Events that several features report.</summary>
public static class FirebaseExtension
{
    /// <param name="wayIndex">One of <see cref="CoinWay"/>.</param>
    public static void RecordCoinNotEnough(this FirebaseComponent firebase, int wayIndex, int level)
    {
        // On the first shortage two events are sent, this one ahead of the general one; later
        // shortages send only the general one.
        firebase.RecordFirstCoinNotEnough(level);
        firebase.RecordMessageByEvent("Coin_Not_Enough", ("WayIndex", wayIndex), ("Level", level));
    }

    /// <summary>Only once on a device.</summary>
    public static void RecordFirstCoinNotEnough(this FirebaseComponent firebase, int level)
    {
        var settings = Stage.Current.Settings;
        // Any value but 0 means that the first shortage was already noted on this device.
        if (settings.GetInt("IsFirstCoinNotEnough") != 0) return;
        settings.SetInt("IsFirstCoinNotEnough", 1);
        // Asks for a save, as the flag must outlast this run to keep the event from coming again.
        GameManager.Task.AddSaveDataTask();
        firebase.RecordMessageByEvent("Coin_Not_Enough_FirstTime", ("Level", level));
    }

    /// <summary>The game came to a moment where an advert between levels belongs.</summary>
    public static void Should_show_Int(this FirebaseComponent firebase) =>
        firebase.RecordMessageByEvent("should_show_Int", ("Level", GameManager.PlayerData.NowLevel));
}
