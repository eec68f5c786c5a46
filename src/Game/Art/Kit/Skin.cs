using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>
/// The dye of a button, ribbon or bar: its face from top to bottom, the rim around it, the lip below, and the text that belongs on it.
/// </summary>
public sealed record Skin(SKColor Top, SKColor Bottom, SKColor Rim, SKColor Lip, TextLook Text)
{
    public static readonly Skin Green = Of("A6EE5A 43BC4C 1E7139 2B9440", "EAFFD2");
    public static readonly Skin Blue = Of("74D8FF 2F8EF0 1B4A9E 226CCB", "DDF5FF");
    public static readonly Skin Violet = Of("C79BFF 8249E6 48209A 632FC2", "F1E2FF");
    public static readonly Skin Yellow = Of("FFEC6B FFB224 A85408 E48A10", "FFF6C8");
    public static readonly Skin Red = Of("FF9A82 EC3A55 8E1740 BF2548", "FFE4DC");
    public static readonly Skin Pink = Of("FFB3DC F3579F 92215F CB357E", "FFE3F3");
    public static readonly Skin Grey = Of("DEDBE6 ABA5BB 655E78 8B8499", "EDEBF2");
    public static readonly Skin Ivory = Of("FFFEF8 FBE7C4 A8672C DCA660", "FFFFFF");

    static Skin Of(string topBottomRimLip, string textTint)
    {
        var colors = Colors(topBottomRimLip);
        return new(colors[0], colors[1], colors[2], colors[3], TextLook.Outlined(White, Hex(textTint), colors[2]));
    }
}
