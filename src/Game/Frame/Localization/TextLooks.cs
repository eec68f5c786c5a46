/*
 * Maps each text style name to a finished look. Make describes the looks, partly from the skins'
 * own text looks and partly from colours given here, and Looks holds its results, built once when
 * the class is initialised. After that Look only reads the array. Adding a style name therefore
 * means adding an arm to Make as well.
 */
using static Velmora.Game.Frame.MaterialPresetName;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Frame;

/// <summary>What the text styles look like. Buttons, titles and labels wear the rim colour of the thing they stand on.</summary>
public static class TextLooks
{
    /// <summary>
    /// Outline widths on either side of the 0.2 that Outlined uses when no width is passed.
    /// </summary>
    const float Thin = 0.15f, Thick = 0.24f;

    /// <summary>Text that is read, on paper.</summary>
    public static readonly TextLook Reading = TextLook.Plain(ReadingText);

    /// <summary>Numbers of coins, stars and prizes.</summary>
    public static readonly TextLook Gold = TextLook.Outlined(Hex("FFF7B0"), Hex("FFBE2E"), Hex("7A3206"));

    /// <summary>
    /// Brown, Dark and Sea are shared by several arms of Make, so changing a colour here changes
    /// all the styles that take it.
    /// </summary>
    static readonly TextLook Brown = Outlined("FFFFFF", "FFF3DA", "7A3F16");
    /// <summary>
    /// Used whole by Text_Black_Outline_Underlay, while Top_Caption and Bar_Black take a copy with
    /// a thin outline.
    /// </summary>
    static readonly TextLook Dark = Outlined("FFFFFF", "F1E2FF", "3B1C5A");
    static readonly TextLook Sea = Outlined("FFFFFF", "D2FFF6", "0E6E7E");

    /// <summary>
    /// Static fields are set from top to bottom, so this has to stay below Gold, Brown, Dark and
    /// Sea: above them, Make would read fields that aren't set yet. A name without an arm makes
    /// Make throw here, which fails the initialisation of the whole class and not just that one
    /// style.
    /// </summary>
    static readonly TextLook[] Looks = [.. Enum.GetValues<MaterialPresetName>().Select(Make)];

    /// <summary>
    /// The value of the name is the index, and Enum.GetValues sorts by value, so the names must
    /// count up from 0 without gaps or doubles. With values 0, 1 and 3, the look of 3 would land at
    /// index 2.
    /// </summary>
    public static TextLook Look(this MaterialPresetName name) => Looks[(int)name];

    /// <summary>
    /// A "with" makes a changed copy and leaves the shared look as it was: Pass_Yellow has a thin
    /// outline, yet Gold keeps its own. Styles that take a skin's text follow any change to that
    /// skin.
    /// </summary>
    static TextLook Make(MaterialPresetName name) => name switch
    {
        None => TextLook.White,

        Title_Blue or LevelNormal => Skin.Blue.Text,
        Title_Purple or Title_Purple2 or LevelHard => Skin.Violet.Text,
        Title_Red or Title_Red2 or LevelSurpHard => Skin.Red.Text,
        Title_Yellow or NewStory => Gold,
        Title_Love => Skin.Pink.Text with { Outline = Thick },
        Title_Bronze => Outlined("FFE9D2", "E8A06A", "7A3A12"),
        Title_Silver => Outlined("FFFFFF", "C4D2E6", "4A5A7A"),
        Title_Gold => Outlined("FFF9C0", "FFC22E", "8A4A00"),
        Title_Supreme => Outlined("FFE6FF", "E68CFF", "5A1A8E"),

        Btn_Green or Btn_Green2 => Skin.Green.Text,
        Btn_Blue or Btn_Blue2 or Btn_Team => Skin.Blue.Text,
        Btn_Purple => Skin.Violet.Text,
        Btn_Yellow => Skin.Yellow.Text,
        Btn_Red or Btn_Red2 => Skin.Red.Text,
        Btn_Grey => Skin.Grey.Text,
        Btn_White => Outlined("FFFFFF", "FFFFFF", "A8672C"),

        Top_Caption or Bar_Black => Dark with { Outline = Thin },
        Cou_Blue => Skin.Blue.Text with { Outline = Thin },
        Cou_Red => Skin.Red.Text with { Outline = Thin },
        Cou_Purple => Skin.Violet.Text with { Outline = Thin },
        Msg_Whtie or Card_White => TextLook.White,
        Text_Black_30 or Card_Shadow => TextLook.White with { Shadow = Shadow.WithAlpha(110) },
        Text_Black_Outline_Underlay => Dark,

        Pass_Yellow => Gold with { Outline = Thin },
        Pass_Blue or Bottom_Blue or Text_Blue or Text_Blue2 => Skin.Blue.Text with { Outline = Thin },
        TurnTable_Blue or Shop_Blue => Skin.Blue.Text,
        Text_Orange or Text_Orange1 => Outlined("FFFFFF", "FFF0D2", "C2560A", Thin),
        Text_Pink or Inside_Love => Skin.Pink.Text with { Outline = Thin },
        Lava_Pink => Skin.Pink.Text,
        Shop_Green or Light_Green or Card_Green => Skin.Green.Text with { Outline = Thin },
        Card_LightGreen => Outlined("FFFFFF", "EAFFD2", "4E9E3A", Thin),
        Shop_Brown or New_Brown => Brown,
        Shop_Purple or Shop_Purple2 or Gift_Purple => Skin.Violet.Text with { Outline = Thin },
        Light_Purple => Outlined("FFFFFF", "F1E2FF", "8A5AD0", Thin),
        Shop_Red => Skin.Red.Text with { Outline = Thin },

        Comb_OutLine_Green => Outlined("F4FFC8", "9CF05A", "17602E", Thick),
        Comb_OutLine_Blue => Outlined("E6FBFF", "6FD4FF", "143C8A", Thick),
        Comb_OutLine_Purple => Outlined("FBE9FF", "CE94FF", "42188A", Thick),
        Comb_OutLine_Orange or Comb_OutLine_Orange2 => Outlined("FFF7B0", "FFB42E", "8A3006", Thick),
        Comb_OutLine_Red => Outlined("FFF0D2", "FF8A72", "8A1034", Thick),
        Critical_Red => Outlined("FFF7B0", "FF9A5A", "8E1740", Thick),
        Critical_Blue => Outlined("FFFFFF", "8AE4FF", "1B4A9E", Thick),

        OceanMerge or OceanMerge2 => Sea,
        OceanMerge3 => Sea with { Outline = Thin },
        _ => throw new ArgumentOutOfRangeException(nameof(name), name, "This text style has no look."),
    };

    /// <summary>
    /// Takes the colours as hex strings for the top, the bottom and the edge, so that the arms of
    /// Make stay short.
    /// </summary>
    static TextLook Outlined(string top, string bottom, string edge, float outline = 0.2f) =>
        TextLook.Outlined(Hex(top), Hex(bottom), Hex(edge), outline);
}
