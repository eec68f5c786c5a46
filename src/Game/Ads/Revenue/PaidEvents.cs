namespace Velmora.Game.Ads;

/// <summary>Reports what an advert of the first network has paid.</summary>
static class PaidEvents
{
    public const double MicrosPerUnit = 1_000_000;

    /// <summary>Every currency adds to the revenue; true for dollars of known precision, which are reported one by one as well.</summary>
    public static bool Record(AdvertKind kind, AdvertValue value, IServedAdvert? advert)
    {
        if (value.Micros < 1 || string.IsNullOrEmpty(value.Currency)) return false;
        AdsVididiRecordManager.OnAdRevenuePaidEvent(value.Micros, value.Currency, isAdmob: true);
        if (value.Currency != "USD" || value.Precision == ValuePrecision.Unknown) return false;
        if (advert == null) return true;
        GameManager.Firebase.RecordOnPaidEvent(
            $"{kind}Ad", value.Micros, value.Currency, $"{value.Precision}", advert.ResponseId, advert.Adapter);
        return true;
    }
}
