using System.Text.Json;
using static Velmora.Game.Frame.Constant.RemoteConfig;

namespace Velmora.Game.Ads;

public sealed class RecordAdsData
{
    public int DayNum;
    public double TotalAdsValue;
    public int RecordPriceCount;
    public string RecordAllPriceStr = "";

    /// <summary>For each band, whether it was reported today.</summary>
    public bool[] IsSendFirebase = new bool[AdsPriceRecord.BandCount];
}

/// <summary>What the adverts of one day have paid, and which of five bands of value that has reached.</summary>
public sealed class AdsPriceRecord
{
    public const int BandCount = 5;

    const string Key = "RecordAdsDataKey";

    static readonly string[] BandKeys =
    [
        VidIdi_Top50Percent, VidIdi_Top40Percent, VidIdi_Top30Percent, VidIdi_Top20Percent, VidIdi_Top10Percent,
    ];

    readonly double[] adsConfig = Array.ConvertAll(BandKeys, key => GameManager.Firebase.GetDouble(key, 0));

    public static AdsPriceRecord Instance => Stage.Current.Single<AdsPriceRecord>();

    /// <summary>Today's record. One of another day, or a damaged one, counts as none.</summary>
    public RecordAdsData AdsData
    {
        get
        {
            var today = EngineUtility.GetDay(Dates.Now);
            return ReadStored() is { IsSendFirebase.Length: BandCount } data && data.DayNum == today ? data : new() { DayNum = today };
        }
        set
        {
            Stage.Current.Settings.SetString(Key, RecordJson.Write(value));
            GameManager.Task.AddSaveDataTask();
        }
    }

    public void RecordDailyAdsValue(double adsPrice)
    {
        var data = AdsData;
        data.RecordPriceCount++;
        data.TotalAdsValue += adsPrice;
        data.RecordAllPriceStr += FormattableString.Invariant($"{data.RecordPriceCount}:{adsPrice}|");
        for (var band = 0; band < GetIndex(data.TotalAdsValue); band++)
        {
            if (!data.IsSendFirebase[band]) GameManager.Firebase.RecordMessageByEvent($"AdLTV_OneDay_Top{(BandCount - band) * 10}Percent");
            data.IsSendFirebase[band] = true;
        }
        AdsData = data;
    }

    /// <summary>The band that a total lies in, counted from 1; 0 below the first.</summary>
    public int GetIndex(double totalPrice)
    {
        for (var band = 1; band < BandCount; band++)
            if (adsConfig[band - 1] <= totalPrice && totalPrice < adsConfig[band]) return band;
        return totalPrice >= adsConfig[^1] ? BandCount : 0;
    }

    static RecordAdsData? ReadStored()
    {
        try
        {
            return RecordJson.Read<RecordAdsData>(Stage.Current.Settings.GetString(Key));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
