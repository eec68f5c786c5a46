using System.Globalization;

namespace Velmora.Engine;

/// <summary>Where a line may end. Languages with spaces break at them; Chinese and Japanese between signs, Thai between syllables.</summary>
static class LineBreaks
{
    const string NeverFirst = "!?:;,.%)]}»”’…、。，．：；！？）」』】〕〉》〙〗·・ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々～〜،؟؛।ฯๆ";
    const string NeverLast = "([{«“‘（「『【〔〈《〘〖¿¡";

    /// <summary>Element i tells whether a new line may start with character i.</summary>
    public static bool[] Find(string text)
    {
        var breaks = new bool[text.Length + 1];
        for (var i = 1; i < text.Length; i++) breaks[i] = MayBreak(text, i);
        return breaks;
    }

    static bool MayBreak(string text, int i)
    {
        char before = text[i - 1], after = text[i];
        if (before == '\n') return true;
        if (char.IsWhiteSpace(after) || IsAttached(after) || char.IsLowSurrogate(after)) return false;
        if (NeverFirst.Contains(after)) return false;
        if (before == '\u200B') return true;
        if (before is ' ' or '\t' or '\u3000') return !EndsOpen(text, i - 1);
        if (before is '\u00A0' or '\u202F' or '\u2060' || NeverLast.Contains(before)) return false;
        if (before is '-' or '–' or '—' && char.IsLetter(after)) return i > 1 && char.IsLetter(text[i - 2]);
        if (ThaiSyllables.IsThai(before) && ThaiSyllables.IsThai(after)) return ThaiSyllables.StartsAt(text, i);
        return IsSign(before) || IsSign(after);
    }

    /// <summary>"« Bonjour" keeps its opening mark although a space follows it.</summary>
    static bool EndsOpen(string text, int space) => space > 0 && text[space - 1] == '«';

    /// <summary>Signs that need no space between them.</summary>
    static bool IsSign(char character) =>
        character is >= '\u2E80' and <= '\u312F' or >= '\u31A0' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF01' and <= '\uFF60';

    static bool IsAttached(char character) =>
        character is '\u200D' or '\u2060' or >= '\uFE00' and <= '\uFE0F'
        || CharUnicodeInfo.GetUnicodeCategory(character) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;
}
