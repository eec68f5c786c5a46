using System.Text.RegularExpressions;

namespace Velmora.Tests;

/// <summary>All that the running game knows of its player: the stored values, and its records as they are in memory.</summary>
static class Snapshot
{
    public static Dictionary<string, string> Take()
    {
        var known = Stage.Current.Settings.All.ToDictionary(entry => entry.Key, entry => $"{entry.Value}");
        foreach (dynamic model in Stage.Current.Singles.Where(single => single.GetType().GetProperty("PrefName") != null).ToList())
        {
            if (known.ContainsKey(model.PrefName)) known[model.PrefName] = model.Serialize();
        }
        return WithoutRanks(known);
    }

    /// <summary>What a start finds in a data folder.</summary>
    public static Dictionary<string, string> Read(string folder)
    {
        using var store = SettingsStore.Open(folder);
        return WithoutRanks(store.All.ToDictionary(entry => entry.Key, entry => $"{entry.Value}"));
    }

    public static string Difference(string known, string found)
    {
        var from = Math.Max(0, known.AsSpan().CommonPrefixLength(found) - 50);
        return $"{Part(known)} was found as {Part(found)}";

        string Part(string text) => text[from..Math.Min(text.Length, from + 90)];
    }

    /// <summary>The balloons' ranks are worked out from their scores whenever somebody looks.</summary>
    static Dictionary<string, string> WithoutRanks(Dictionary<string, string> values) =>
        values.ToDictionary(entry => entry.Key, entry => Regex.Replace(entry.Value, @"""Rank"":\d+", ""));
}
