using System.Text.RegularExpressions;

namespace Velmora.Tools;

/// <summary>A chord by its symbol: "Am7", "Gsus", "D7/F#".</summary>
sealed partial record Chord(int Bass, int Fifth, int[] Tones)
{
    public static Chord Parse(string symbol)
    {
        var match = Symbol().Match(symbol);
        if (!match.Success) throw new FormatException($"chord '{symbol}'?");
        var root = Sound.Pitch(match.Groups[1].Value + "0");
        var bass = match.Groups[3].Value;
        int[] steps = match.Groups[2].Value switch
        {
            "m" => [0, 3, 7],
            "7" => [0, 4, 7, 10],
            "m7" => [0, 3, 7, 10],
            "maj7" => [0, 4, 7, 11],
            "6" => [0, 4, 7, 9],
            "m6" => [0, 3, 7, 9],
            "M9" => [4, 7, 11, 14],     // without its root, which would rub against the seventh; the bass has it
            "m7b5" => [0, 3, 6, 10],
            "sus" => [0, 5, 7, 10],
            _ => [0, 4, 7],
        };
        return bass == ""
            ? new(root, root + 7, Array.ConvertAll(steps, s => root + s))
            : new(Sound.Pitch(bass + "0"), root, Array.ConvertAll(steps, s => root + s));
    }

    /// <summary>The tone in the octave that starts at the lowest note.</summary>
    public static int Lay(int tone, int lowest) => lowest + ((tone - lowest) % 12 + 12) % 12;

    [GeneratedRegex(@"^([A-G][#b]?)(maj7|M9|m7b5|m7|m6|m|7|6|sus|)(?:/([A-G][#b]?))?$")]
    private static partial Regex Symbol();
}
