/*
 * Cuts a text into the runs that ShapedText shapes one by one, in text order. Split takes a
 * stretch of one level and one script from EndOfScript, lets ByFont cut it again by font, and puts
 * level and script on the pieces. Runs touch each other except at line feeds, which no run covers.
 */
using System.Globalization;
using System.Text;
using HarfBuzzSharp;

namespace Velmora.Engine;

/// <summary>Characters from Start up to End that one font can shape in one go.</summary>
record struct FontRun(int Start, int End, byte Level, Script Script, FontFace Face);

/// <summary>Cuts a text where the direction, the script or the font changes.</summary>
static class FontRuns
{
    public static IEnumerable<FontRun> Split(string text, string language, bool reading, FontBook fonts, byte[]? levels)
    {
        var start = 0;
        while (start < text.Length)
        {
            if (text[start] == '\n')
            {
                start++;
                continue;
            }
            // At least one character is taken from here, so start moves on and the loop ends.
            var (end, script) = EndOfScript(text, start, levels);
            foreach (var run in ByFont(text, start, end, language, reading, fonts))
                yield return run with { Level = levels?[start] ?? 0, Script = script };
            start = end;
        }
    }

    /// <summary>Digits, spaces and marks belong to whatever script surrounds them.</summary>
    static (int, Script) EndOfScript(string text, int start, byte[]? levels)
    {
        var script = Script.Common;
        var i = start;
        while (i < text.Length && text[i] != '\n' && (levels == null || levels[i] == levels[start]))
        {
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out var length);
            var here = ScriptOf(rune);
            if (here != Script.Common)
            {
                // Neutral characters stay with the script before them, or at the start with the
                // first one after them: "12 abc где" is cut right before "г".
                if (script != Script.Common && here != script) break;
                script = here;
            }
            i += length;
        }
        return (i, script);
    }

    static IEnumerable<FontRun> ByFont(string text, int start, int end, string language, bool reading, FontBook fonts)
    {
        var word = fonts.ForWord(Letters(text, start, end), language, reading);
        var current = word;
        var from = start;
        for (var i = start; i < end;)
        {
            Rune.DecodeFromUtf16(text.AsSpan(i, end - i), out var rune, out var length);
            if (!IsAttached(rune))
            {
                // A character that the stretch's font lacks borrows another face, and the next one
                // it has returns to it. Where ForLetter finds none, the stretch's font stays.
                var face = word.Has(rune.Value) ? word : fonts.ForLetter(rune, language, reading) ?? word;
                if (face != current)
                {
                    // A first character that changes the face has nothing before it, so no empty
                    // run comes out. Level and script are blanks here, which Split fills.
                    if (i > from) yield return new FontRun(from, i, 0, default, current);
                    (from, current) = (i, face);
                }
            }
            i += length;
        }
        yield return new FontRun(from, end, 0, default, current);
    }

    static IEnumerable<Rune> Letters(string text, int start, int end)
    {
        for (var i = start; i < end;)
        {
            Rune.DecodeFromUtf16(text.AsSpan(i, end - i), out var rune, out var length);
            if (Rune.IsLetter(rune)) yield return rune;
            i += length;
        }
    }

    static Script ScriptOf(Rune rune)
    {
        if (rune.Value < 0x80) return Rune.IsLetter(rune) ? Script.Latin : Script.Common;
        var script = UnicodeFunctions.Default.GetScript((uint)rune.Value);
        if (script == Script.Inherited || script == Script.Unknown) return Script.Common;
        // Kana count as Han, so a Japanese sentence that mixes them is not cut at each change.
        return script == Script.Hiragana || script == Script.Katakana ? Script.Han : script;
    }

    /// <summary>
    /// These stay in the face of the character before them, since a cut there would shape a mark or
    /// joiner apart from its base.
    /// </summary>
    static bool IsAttached(Rune rune) =>
        rune.Value is 0x200B or 0x200C or 0x200D or 0x2060 or >= 0xFE00 and <= 0xFE0F or >= 0x1F3FB and <= 0x1F3FF
        || Rune.GetUnicodeCategory(
            rune) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.Control;
}
