using System.Globalization;

namespace Velmora.Engine;

/// <summary>Where a line may end. Languages with spaces break at them; Chinese and Japanese between any two signs, Thai between syllables.
/// Where a text marks its phrases with spaces of no width, lines end there as long as a phrase has room.</summary>
static class LineBreaks
{
    const string NeverFirst = "!?:;,.%)]}»”’…、。，．：；！？）」』】〕〉》〙〗·・ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々～〜،؟؛।ฯๆ";
    const char PhraseEnd = '\u200B', LastCyrillic = '\u052F';
    const string NeverLast = "([{«“‘（「『【〔〈《〘〖¿¡";

    /// <summary>Element i tells whether a new line may start with character i.</summary>
    public static LineBreak[] Find(string text)
    {
        var breaks = new LineBreak[text.Length + 1];
        var isMarked = text.Contains(PhraseEnd);
        for (var i = 1; i < text.Length; i++) breaks[i] = MayBreak(text, i, isMarked);
        return breaks;
    }

    /// <summary>In a text with marked phrases: the places after a space or a stop, but not beside a number.</summary>
    public static IEnumerable<int> ClauseStarts(string text) => !text.Contains(PhraseEnd)
        ? []
        : Enumerable.Range(2, Math.Max(0, text.Length - 2))
            .Where(i => text[i - 1] is ' ' or '。' or '、' or '！' or '？' && !char.IsDigit(text[i - 2]) && !char.IsDigit(text[i]));

    static LineBreak MayBreak(string text, int i, bool isMarked)
    {
        char before = text[i - 1], after = text[i];
        if (before == '\n') return LineBreak.Yes;
        if (char.IsWhiteSpace(after) || IsAttached(after) || char.IsLowSurrogate(after)) return LineBreak.No;
        if (NeverFirst.Contains(after)) return LineBreak.No;
        if (before == PhraseEnd) return LineBreak.Yes;
        if (before is ' ' or '\t' or '\u3000')
            return EndsOpen(text, i - 1) ? LineBreak.No : EndsInOneLetter(text, i - 1) ? LineBreak.InPhrase : LineBreak.Yes;
        if (before is '\u00A0' or '\u202F' or '\u2060' || NeverLast.Contains(before)) return LineBreak.No;
        if (before is '-' or '–' or '—' && char.IsLetter(after)) return i > 1 && char.IsLetter(text[i - 2]) ? LineBreak.Yes : LineBreak.No;
        if (ThaiSyllables.IsThai(before) && ThaiSyllables.IsThai(after))
            return !ThaiSyllables.StartsAt(text, i) ? LineBreak.No : isMarked ? LineBreak.InPhrase : LineBreak.Yes;
        if (!IsSign(before) && !IsSign(after)) return LineBreak.No;
        return !isMarked || (char.IsPunctuation(before) && before != '」') ? LineBreak.Yes : LineBreak.InPhrase;
    }

    /// <summary>"« Bonjour" keeps its opening mark although a space follows it.</summary>
    static bool EndsOpen(string text, int space) => space > 0 && text[space - 1] == '«';

    /// <summary>A word like the Polish "z" or the Russian "в" belongs to the next one, and looks lost at a line's end.</summary>
    static bool EndsInOneLetter(string text, int space) =>
        space > 0 && text[space - 1] < LastCyrillic && char.IsLetter(text[space - 1]) && (space == 1 || char.IsWhiteSpace(text[space - 2]));

    /// <summary>Signs that need no space between them.</summary>
    static bool IsSign(char character) =>
        character is >= '\u2E80' and <= '\u312F' or >= '\u31A0' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF'
            or >= '\uFF01' and <= '\uFF60';

    static bool IsAttached(char character) =>
        character is '\u200D' or '\u2060' or >= '\uFE00' and <= '\uFE0F'
        || CharUnicodeInfo.GetUnicodeCategory(character) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;
}

/// <summary>From the finest to the best.</summary>
enum LineBreak : byte
{
    No,

    /// <summary>Allowed, but it tears a phrase apart: only where the phrase has no room in a line.</summary>
    InPhrase,
    Yes,
}
