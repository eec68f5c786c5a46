using System.Text;

namespace Velmora.Game.Data;

/// <summary>What players may call themselves.</summary>
public static class PlayerNames
{
    /// <summary>Letters and a symbol that are drawn as nothing: the Hangul fillers and the empty Braille cell.</summary>
    const string Blanks = "\u115F\u1160\u3164\uFFA0\u2800";

    /// <summary>Without the spaces around it; empty if nobody could see it.</summary>
    public static string Read(string typed) => typed.EnumerateRunes().Any(IsVisible) ? typed.Trim() : "";

    static bool IsVisible(Rune rune) =>
        (Rune.IsLetterOrDigit(rune) || Rune.IsNumber(rune) || Rune.IsPunctuation(rune) || Rune.IsSymbol(rune))
            && !Blanks.EnumerateRunes().Contains(rune);
}
