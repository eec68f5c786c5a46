using System.Globalization;
using System.Text.Json;
using static Velmora.Game.Frame.Constant.RemoteConfig;

namespace Velmora.Game.Ads;

/// <summary>A price group as it is asked for: the pair that the request carries, and the id it goes to.</summary>
public sealed record KVGroupInfo(int Index, string Key, string Value, string AdsId);

/// <summary>
/// The price groups of one format, and which of them the next request aims at: the last price, lowered by a share that shrinks
/// with every paid advert. Prices are for a thousand adverts. Nothing is kept beyond this run.
/// </summary>
public sealed class CustomKVManager
{
    public const float MicrosPerEcpm = 1000;

    const double BuiltInDecayX = 0.23681127, BuiltInDecayY = -0.8286233;

    static readonly (string Name, float TargetEcpm)[] BuiltInTable =
    [
        ("1", 150), ("2", 100), ("3", 75), ("4", 55), ("5", 40), ("6", 30), ("7", 20), ("8", 10), ("9", 7), ("10", 4), ("_1", 1),
        ("_0_9", 0.9f), ("_0_8", 0.8f), ("_0_7", 0.7f), ("_0_6", 0.6f), ("_0_5", 0.5f), ("_0_4", 0.4f), ("_0_3", 0.3f), ("_0_2", 0.2f),
    ];

    readonly string format, tableKey, adsId;
    List<(string Name, float TargetEcpm)>? groups;

    CustomKVManager(string format, string tableKey, string adsId) => (this.format, this.tableKey, this.adsId) = (format, tableKey, adsId);

    /// <summary>Of the last paid advert that wasn't native; null before the first.</summary>
    public float? Ecpm { get; private set; }

    public int ShowTime { get; private set; }

    public static CustomKVManager Of(bool isRV) =>
        isRV ? Stage.Current.Single<Formats>().Rewarded : Stage.Current.Single<Formats>().Interstitial;

    public static float EcpmDecay(int paidAdverts)
    {
        if (paidAdverts <= 0) return 0;
        var (x, y) = (GameManager.Firebase.GetDouble(Remote_KVGroup_DecayX, 0), GameManager.Firebase.GetDouble(Remote_KVGroup_DecayY, 0));
        if (x == 0 || y == 0) (x, y) = (BuiltInDecayX, BuiltInDecayY);
        return (float)(x * Math.Pow(paidAdverts, y));
    }

    public void RecordAdsPrice(long micros)
    {
        Ecpm = micros / MicrosPerEcpm;
        ShowTime++;
    }

    /// <summary>The cheapest group that still reaches the price aimed at, or so many groups cheaper. Null without groups.</summary>
    public KVGroupInfo? GetCustomKVGroup(int indexOffset)
    {
        var target = (Ecpm ?? 0) * (1 - EcpmDecay(ShowTime));
        Log.Info($"[KV]GetCustomKVGroup {format}: ShowTime:{ShowTime} SavedEcpm:{Ecpm} CalculatedEcpm:{target} Offset:{indexOffset}");
        groups ??= [.. ReadTable().OrderByDescending(group => group.TargetEcpm)];
        if (groups.Count == 0) return null;
        var reaching = groups.Count(group => group.TargetEcpm >= target);
        var index = Math.Min(Math.Max(reaching - 1, 0) + indexOffset, groups.Count - 1);
        return new(index, "userGroup", groups[index].Name, adsId);
    }

    IEnumerable<(string Name, float TargetEcpm)> ReadTable()
    {
        var text = GameManager.Firebase.GetString(tableKey, "");
        try
        {
            if (text != "") return Parse(text);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            Log.Error($"[KV]{tableKey} is no JSON object: the built-in groups are used");
        }
        return BuiltInTable.Select(row => ($"{format.ToUpperInvariant()}Group{row.Name}", row.TargetEcpm));
    }

    List<(string, float)> Parse(string text)
    {
        using var table = JsonDocument.Parse(text);
        List<(string, float)> rows = [];
        foreach (var member in table.RootElement.EnumerateObject())
        {
            if (float.TryParse(member.Value.ToString(), NumberStyles.Float, CultureInfo.InvariantCulture, out var target)
                && float.IsFinite(target))
            {
                rows.Add((member.Name, target));
                Log.Info($"[KV]{format}EcpmRangeDict Add Success:{member.Name}[{target}]");
            }
            else
            {
                Log.Error($"[KV]{format}EcpmRangeDict Add Fail:{member.Name}[{member.Value}]");
            }
        }
        return rows;
    }

    sealed class Formats
    {
        public CustomKVManager Interstitial { get; } = new("Int", Remote_Int_KVGroup_Json, "velmora/interstitial-price-groups");

        public CustomKVManager Rewarded { get; } = new("RV", Remote_RV_KVGroup_Json, "velmora/rewarded-price-groups");
    }
}
