using System.Text.Json;

namespace Velmora.Engine;

/// <summary>Where phrases end in a language that writes no spaces. Each group of letters around a place speaks for or against it, as BudouX has learnt from many texts.</summary>
sealed class Phrases
{
    /// <summary>The groups by their names in the model: where they start, seen from the place, and how many letters they have.</summary>
    static readonly (string Name, int Start, int Length)[] Groups =
    [
        ("UW1", -3, 1), ("UW2", -2, 1), ("UW3", -1, 1), ("UW4", 0, 1), ("UW5", 1, 1), ("UW6", 2, 1),
        ("BW1", -2, 2), ("BW2", -1, 2), ("BW3", 0, 2),
        ("TW1", -3, 3), ("TW2", -2, 3), ("TW3", -1, 3), ("TW4", 0, 3),
    ];

    static readonly Lazy<Phrases> thai = new(() => new("th")), japanese = new(() => new("ja"));

    readonly Dictionary<string, int>.AlternateLookup<ReadOnlySpan<char>>[] scores;
    readonly int needed;

    Phrases(string language)
    {
        using var file = typeof(Phrases).Assembly.GetManifestResourceStream(language)!;
        using var model = JsonDocument.Parse(file);
        Dictionary<string, int>[] groups =
        [
            .. Groups.Select(group => model.RootElement.GetProperty(group.Name).EnumerateObject().ToDictionary(entry => entry.Name, entry => entry.Value.GetInt32())),
        ];
        scores = [.. groups.Select(group => group.GetAlternateLookup<ReadOnlySpan<char>>())];
        needed = groups.Sum(group => group.Values.Sum());
    }

    public static Phrases Thai => thai.Value;

    public static Phrases Japanese => japanese.Value;

    /// <summary>Whether a phrase ends before character i.</summary>
    public bool EndBefore(string text, int i)
    {
        var score = 0;
        for (var group = 0; group < Groups.Length; group++)
        {
            var (_, start, length) = Groups[group];
            if (i + start < 0 || i + start + length > text.Length) continue;
            if (scores[group].TryGetValue(text.AsSpan(i + start, length), out var value)) score += value;
        }
        return score * 2 > needed;
    }
}
