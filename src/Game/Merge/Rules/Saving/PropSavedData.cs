using System.Globalization;

namespace Velmora.Game.Merge;

/// <summary>What a thing remembers, as pairs: "SID|7_ID|10101".</summary>
public sealed class PropSavedData
{
    /// <summary>These divide pairs, squares and the entries of the storage.</summary>
    static readonly char[] Dividers = ['|', '_', '#', '$', ':'];

    readonly OrderedDictionary<string, string> pairs = [];

    public int Count => pairs.Count;

    /// <summary>Pieces that are no pair are skipped.</summary>
    public static PropSavedData Load(string text)
    {
        var data = new PropSavedData();
        foreach (var piece in text.Split('_'))
            if (piece.Split('|') is [var key, var value]) data.SetData(key, value);
        return data;
    }

    public string? GetData(string key) => pairs.GetValueOrDefault(key);

    public int? GetNumber(string key) => int.TryParse(GetData(key), CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>A value that couldn't be read again is refused.</summary>
    public void SetData(string key, string value)
    {
        if (value != "" && value.IndexOfAny(Dividers) < 0) pairs[key] = value;
    }

    public void SetData(string key, int value) => SetData(key, value.ToString(CultureInfo.InvariantCulture));

    public void DeleteData(string key) => pairs.Remove(key);

    public string Save() => string.Join('_', pairs.Select(pair => $"{pair.Key}|{pair.Value}"));
}
