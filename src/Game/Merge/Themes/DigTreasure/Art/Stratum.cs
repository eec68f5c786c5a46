using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>What the mine is made of from one row on. Colours run from lit to shaded.</summary>
/// <param name="Ground">The lamplit wall where nothing is left to dig.</param>
sealed record Stratum(string Name, int FirstRow, SKColor[] Ground, SKColor[] Clod)
{
    public static readonly Stratum[] All =
    [
        new("Earth", 0, Colors("FBE9C0 F1D5A0 D3AB6E"), Colors("D99A52 A8642C 633414")),
        new("Clay", 30, Colors("FFE0CC F7C8AC DE9C7E"), Colors("F5895C C84E32 752417")),
        new("Rock", 65, Colors("EFE3FF DCC9F6 B49BDE"), Colors("A983F0 6F45C4 381F78")),
    ];

    public static Stratum At(int row) => Array.FindLast(All, stratum => stratum.FirstRow <= row) ?? All[0];
}
