namespace Velmora.Game.Data;

/// <summary>Makes what other games wrote about their players fit to be shown.</summary>
static class Strangers
{
    public const int LongestName = 20, Portraits = 10;

    /// <summary>One letter can carry any number of accents.</summary>
    const int MostCharacters = 80;

    public static string Name(string written) => NamePanelManager.CutLongName(
        string.Concat(written.EnumerateRunes().Where(rune => !System.Text.Rune.IsControl(rune)).Take(MostCharacters)), LongestName);

    /// <summary>A face that this game doesn't have is the blank one.</summary>
    public static int Portrait(long written) => written is > 0 and < Portraits ? (int)written : 0;
}
