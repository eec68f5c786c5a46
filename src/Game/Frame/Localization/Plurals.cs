/*
 * Picks the part of a text that fits a number. FormOf turns a language and a number into one of
 * the names in Forms, and Section cuts out of the text what stands behind that name's marker.
 * Nothing is stored between calls; the names alone tie the steps together, so a form has to be
 * spelled alike in Forms, FormOf and the pattern of Marker.
 */
using System.Text.RegularExpressions;

namespace Velmora.Game.Frame;

/// <summary>Chooses the form of a text that goes with a number: "[n:One]a star[n:Plural]{0} stars".</summary>
public static partial class Plurals
{
    public static readonly string[] Forms = ["Zero", "One", "Two", "Few", "Many", "Plural"];

    /// <summary>The forms that a language tells apart.</summary>
    public static IReadOnlyList<string> FormsOf(Language language) => language switch
    {
        Language.Arabic => Forms,
        Language.Russian => ["Zero", "One", "Few", "Plural"],
        Language.Hindi or Language.Indonesian => ["Plural"],
        _ => ["Zero", "One", "Plural"],
    };

    public static string FormOf(Language language, int number)
    {
        switch (language)
        {
            case Language.Arabic:
                return number switch
                {
                    0 => "Zero",
                    1 => "One",
                    2 => "Two",
                    >= 3 and <= 10 => "Few",
                    >= 11 and <= 100 => "Many",
                    _ => "Plural",
                };
            case Language.Russian:
                // The last digit decides, except in the teens: 21 gives One but 11 Plural, 22
                // gives Few but 12 to 14 Plural. Zero is caught first, as its last digit would
                // otherwise make it Plural.
                int last = number % 10, lastTwo = number % 100;
                if (number == 0) return "Zero";
                if (last == 1 && lastTwo != 11) return "One";
                return last is >= 2 and <= 4 && lastTwo is < 12 or > 14 ? "Few" : "Plural";
            case Language.ChineseSimplified or Language.ChineseTraditional or Language.English or Language.French or Language.German
                or Language.Italian or Language.Japanese or Language.Korean or Language.Polish or Language.PortuguesePortugal
                or Language.Spanish or Language.Thai or Language.Turkish or Language.Vietnamese:
                return number switch { 0 => "Zero", 1 => "One", _ => "Plural" };
            default:
                // Hindi and Indonesian end here, so even 0 and 1 take Plural, in step with
                // FormsOf.
                return "Plural";
        }
    }

    /// <summary>What follows the form's marker up to the next one; without such a marker, what stands before the first.</summary>
    public static string Section(string text, string form)
    {
        var markers = Marker().Matches(text);
        if (markers.Count == 0) return text;
        for (var i = 0; i < markers.Count; i++)
        {
            if (!markers[i].Groups[1].Value.Equals(form, StringComparison.OrdinalIgnoreCase)) continue;
            var start = markers[i].Index + markers[i].Length;
            // In "[n:One]a star[n:Plural]{0} stars", One starts at 7 and stops at the next marker,
            // at 13; Plural, the last, runs to the end.
            return text[start..(i + 1 < markers.Count ? markers[i + 1].Index : text.Length)];
        }
        return text[..markers[0].Index];
    }

    [GeneratedRegex(@"\[n:(Zero|One|Two|Few|Many|Plural)\]", RegexOptions.IgnoreCase)]
    public static partial Regex Marker();
}
