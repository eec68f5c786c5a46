/*
 * Gives each character a direction level, by which FontRuns cuts a text and ShapedText picks the
 * shaping direction. RunsLeft settles the direction of the whole text first, and Levels needs its
 * answer. Levels sorts characters with KindOf, lets JoinNumbers widen the numbers, then walks
 * through once, keeping the direction of the last letter in before.
 */
using System.Globalization;

namespace Velmora.Engine;

/// <summary>
/// Which way each character runs. Even levels run to the right, odd ones to the left; a higher level lies inside a lower one.
/// </summary>
static class TextDirection
{
    enum Kind : byte { Neutral, ToRight, ToLeft, Number }

    /// <summary>A text without a right-to-left letter runs to the right in every language: "+20" must not become "20+".</summary>
    public static bool RunsLeft(string text, string language)
    {
        foreach (var character in text)
        {
            switch (KindOf(character))
            {
                case Kind.ToLeft: return true;
                // In a right-to-left language such a letter is passed over, and one ToLeft letter
                // anywhere decides; in other languages the first letter with a direction does.
                case Kind.ToRight when !IsRightToLeft(language): return false;
            }
        }
        return false;
    }

    /// <summary>Null when everything runs to the right, as it mostly does.</summary>
    public static byte[]? Levels(string text, bool runsLeft)
    {
        if (!runsLeft && !text.Any(c => KindOf(c) == Kind.ToLeft)) return null;

        var kinds = text.Select(KindOf).ToArray();
        JoinNumbers(text, kinds);
        var levels = new byte[text.Length];
        var outer = (byte)(runsLeft ? 1 : 0);
        // Left-to-right words inside a right-to-left text need an even level above its 1, hence 2;
        // otherwise they lie at the text's own level 0.
        var inner = (byte)(runsLeft ? 2 : 0);
        var before = runsLeft ? Kind.ToLeft : Kind.ToRight;
        for (var i = 0; i < text.Length; i++)
        {
            switch (kinds[i])
            {
                case Kind.ToLeft:
                    levels[i] = 1;
                    before = Kind.ToLeft;
                    break;
                case Kind.ToRight:
                    levels[i] = inner;
                    before = Kind.ToRight;
                    break;
                case Kind.Number:
                    // A number leaves before as it was. Behind a right-to-left letter it gets the
                    // even level 2, so its digits still run to the right.
                    levels[i] = before == Kind.ToLeft ? (byte)2 : inner;
                    break;
                default:
                    var end = i;
                    while (end < text.Length && kinds[end] == Kind.Neutral) end++;
                    // A gap before a number takes the side of before; a gap at the text's end
                    // matches neither side and gets the outer level. With a Latin word, a Hebrew
                    // word and "12" parted by spaces, in a text that runs right, the first space
                    // gets 0, the second 1 and the number 2.
                    var after = end == text.Length ? Kind.Neutral
                        : kinds[end] == Kind.Number ? before == Kind.ToLeft ? Kind.ToLeft : Kind.ToRight
                        : kinds[end];
                    var level = after != before ? outer : before == Kind.ToLeft ? (byte)1 : inner;
                    for (; i < end; i++) levels[i] = level;
                    i--;
                    break;
            }
        }
        return levels;
    }

    public static bool IsRightToLeft(string language) => language is "ar" or "he" or "fa" or "ur";

    /// <summary>Signs before a number, separators inside and a percent sign behind it belong to it.</summary>
    static void JoinNumbers(string text, Kind[] kinds)
    {
        for (var i = 0; i < text.Length; i++)
        {
            if (kinds[i] != Kind.Neutral) continue;
            var afterDigit = i > 0 && kinds[i - 1] == Kind.Number;
            var beforeDigit = i + 1 < text.Length && kinds[i + 1] == Kind.Number;
            // In "3.5%" the point and the percent sign both join, so the whole keeps one level; a
            // full stop behind "3" stays neutral.
            var joined = text[i] switch
            {
                '.' or ',' or ':' or '/' or '\u00A0' => afterDigit && beforeDigit,
                '+' or '-' or '−' or '$' or '€' or '#' or '×' => beforeDigit,
                '%' => afterDigit || beforeDigit,
                _ => false,
            };
            if (joined) kinds[i] = Kind.Number;
        }
    }

    static Kind KindOf(char character)
    {
        // Must come before the general tests: Hebrew and Arabic letters pass IsLetter too and
        // would count as ToRight.
        if (character is >= '\u0590' and <= '\u08FF' or >= '\uFB1D' and <= '\uFDFF' or >= '\uFE70' and <= '\uFEFC')
        {
            if (char.IsDigit(character)) return Kind.Number;
            return char.IsPunctuation(character) && character is not ('،' or '؟' or '؛') ? Kind.Neutral : Kind.ToLeft;
        }
        if (char.IsDigit(character)) return Kind.Number;
        if (char.IsLetter(character)) return Kind.ToRight;
        return CharUnicodeInfo.GetUnicodeCategory(character) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark
            ? Kind.ToRight
            : Kind.Neutral;
    }
}
