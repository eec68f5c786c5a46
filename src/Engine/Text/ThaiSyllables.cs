namespace Velmora.Engine;

/// <summary>
/// Thai writes no spaces between words. Without a dictionary, a new syllable is seen where its first consonant can't belong to
/// the one before; where that is in doubt, the line doesn't break.
/// </summary>
static class ThaiSyllables
{
    const string LeadingVowels = "เแโใไ";
    const string Finals = "กงญณดตนบมยรลว";
    const string SecondOfPair = "รลว";
    const string FirstOfPair = "กขคตปผพทสซศ";
    const string LedByHo = "งญนมยรลว";

    public static bool IsThai(char character) => character is >= '\u0E01' and <= '\u0E4E';

    /// <summary>Whether a syllable surely starts with character i. Both i and the one before are Thai.</summary>
    public static bool StartsAt(string text, int i)
    {
        char before = text[i - 1], here = text[i];
        if (LeadingVowels.Contains(before) || !StartsSyllable(here)) return false;
        if (LeadingVowels.Contains(here)) return true;
        if (before is 'ะ' or 'ำ' or 'ๆ') return true;

        // a consonant: it must carry a vowel of its own, alone or as the first of a pair
        var next = i + 1 < text.Length ? text[i + 1] : ' ';
        var paired = IsPair(here, next) && CarriesVowel(text, i + 1);
        if (!paired && !CarriesVowel(text, i)) return false;
        if (IsConsonant(before))
        {
            // "ก" + "ล้วย": the one before may open this syllable
            return !IsPair(before, here)
                && Finals.Contains(before)
                && i >= 2
                && !LeadingVowels.Contains(text[i - 2])
                && !IsConsonant(text[i - 2]);
        }
        return before is 'า' or 'ี' or 'ู' or 'ๅ' || IsTone(before) && i >= 2 && text[i - 2] is 'ี' or 'ู';
    }

    static bool StartsSyllable(char character) => IsConsonant(character) || LeadingVowels.Contains(character);

    static bool IsConsonant(char character) => character is >= 'ก' and <= 'ฮ';

    static bool IsTone(char character) => character is >= '\u0E48' and <= '\u0E4B';

    static bool IsPair(char first, char second) =>
        SecondOfPair.Contains(second) && FirstOfPair.Contains(first)
        || first == 'ห' && LedByHo.Contains(second)
        || first == 'อ' && second == 'ย';

    static bool CarriesVowel(string text, int i)
    {
        if (i + 1 >= text.Length || !IsConsonant(text[i])) return false;
        return text[i + 1] is >= '\u0E30' and <= '\u0E3A' or >= '\u0E47' and <= '\u0E4D';
    }
}
