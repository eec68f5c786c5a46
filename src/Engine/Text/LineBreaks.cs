using System.Globalization;

namespace Velmora.Engine;

/// <summary>Where a line may end. Languages with spaces break at them; Chinese between any two signs, Japanese and Thai between phrases.</summary>
static class LineBreaks
{
    const string NeverFirst = "!?:;,.%)]}»”’…、。，．：；！？）」』】〕〉》〙〗·・ーぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々～〜،؟؛।ฯๆ";
    const string NeverLast = "([{«“‘（「『【〔〈《〘〖¿¡";

    /// <summary>Element i tells whether a new line may start with character i.</summary>
    public static LineBreak[] Find(string text)
    {
        var breaks = new LineBreak[text.Length + 1];
        var phrases = text.Any(IsThai) ? Phrases.Thai : text.Any(IsKana) ? Phrases.Japanese : null;
        for (var i = 1; i < text.Length; i++) breaks[i] = MayBreak(text, i, phrases);
        return breaks;
    }

    static LineBreak MayBreak(string text, int i, Phrases? phrases)
    {
        char before = text[i - 1], after = text[i];
        if (before == '\n') return LineBreak.Yes;
        if (char.IsWhiteSpace(after) || IsAttached(after) || char.IsLowSurrogate(after)) return LineBreak.No;
        if (NeverFirst.Contains(after)) return LineBreak.No;
        if (before == '\u200B') return LineBreak.Yes;
        if (before is ' ' or '\t' or '\u3000') return EndsOpen(text, i - 1) ? LineBreak.No : LineBreak.Yes;
        if (before is '\u00A0' or '\u202F' or '\u2060' || NeverLast.Contains(before)) return LineBreak.No;
        if (before is '-' or '–' or '—' && char.IsLetter(after)) return i > 1 && char.IsLetter(text[i - 2]) ? LineBreak.Yes : LineBreak.No;
        if (IsThai(before) && IsThai(after))
        {
            // no Thai word has a single letter: there the model is in doubt
            return phrases!.EndBefore(text, i) && !phrases.EndBefore(text, i - 1) && !phrases.EndBefore(text, i + 1) ? LineBreak.Yes : LineBreak.No;
        }
        if (!IsSign(before) && !IsSign(after)) return LineBreak.No;
        return phrases == null || char.IsPunctuation(before) || phrases.EndBefore(text, i) ? LineBreak.Yes : LineBreak.InPhrase;
    }

    /// <summary>"« Bonjour" keeps its opening mark although a space follows it.</summary>
    static bool EndsOpen(string text, int space) => space > 0 && text[space - 1] == '«';

    /// <summary>Signs that need no space between them.</summary>
    static bool IsSign(char character) =>
        character is >= '\u2E80' and <= '\u312F' or >= '\u31A0' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF01' and <= '\uFF60';

    static bool IsThai(char character) => character is >= '\u0E01' and <= '\u0E4E';

    static bool IsKana(char character) => character is >= '\u3041' and <= '\u30FF';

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
