namespace Velmora.Game;

/// <summary>One language the game speaks. The code names its texts and its font; the package and the font asset are what the game asks for.</summary>
public sealed record LanguageFacts(Language Language, string Code, string Package, string FontAsset);

public static class Languages
{
    /// <summary>Its own names for itself are terms: "Language.German".</summary>
    public static readonly IReadOnlyList<LanguageFacts> Supported =
    [
        new(Language.English, "en", "DefaultLanguage", "BANGOPRO SDF"),
        new(Language.Arabic, "ar", "ArabicLanguage", "Lalezar-Regular SDF"),
        new(Language.ChineseSimplified, "zh-Hans", "CNLanguage", "SOURCEHANSANSCN-CN SDF"),
        new(Language.ChineseTraditional, "zh-Hant", "CNLanguage", "SOURCEHANSANSCN-CN SDF"),
        new(Language.French, "fr", "DefaultLanguage", "BANGOPRO SDF"),
        new(Language.German, "de", "DefaultLanguage", "BANGOPRO SDF"),
        new(Language.Hindi, "hi", "HindiLanguage", "NotoSerifDevanagari-Bold SDF"),
        new(Language.Indonesian, "id", "DefaultLanguage", "BANGOPRO SDF"),
        new(Language.Italian, "it", "DefaultLanguage", "BANGOPRO SDF"),
        new(Language.Japanese, "ja", "JapaneseLanguage", "SOURCEHANSANSCN-HEAVY SDF"),
        new(Language.Korean, "ko", "KoreanLanguage", "BlackHanSans-Regular SDF"),
        new(Language.Polish, "pl", "DefaultLanguage", "BANGOPRO SDF"),
        new(Language.PortuguesePortugal, "pt", "DefaultLanguage", "BANGOPRO SDF"),
        new(Language.Russian, "ru", "ChineseLanguage", "SOURCEHANSANSCN-HEAVY SDF"),
        new(Language.Spanish, "es", "DefaultLanguage", "BANGOPRO SDF"),
        new(Language.Thai, "th", "ThaiLanguage", "Mitr-SemiBold SDF"),
        new(Language.Turkish, "tr", "DefaultLanguage", "BANGOPRO SDF"),
        new(Language.Vietnamese, "vi", "ChineseLanguage", "SOURCEHANSANSCN-HEAVY SDF"),
    ];

    public static LanguageFacts? Find(Language language) => Supported.FirstOrDefault(facts => facts.Language == language);

    /// <summary>The language of a system that says "de_AT"; one the game has never heard of is unspecified.</summary>
    public static Language OfSystem(string locale)
    {
        var parts = locale.Split('.')[0].Replace('-', '_').Split('_');
        if (parts[0] is "zh") return parts.Any(part => part is "TW" or "HK" or "MO" or "Hant") ? Language.ChineseTraditional : Language.ChineseSimplified;
        if (parts[0] is "pt") return Language.PortuguesePortugal;
        if (parts[0] is "no" or "nb" or "nn") return Language.Norwegian;
        return Cultures.Codes.FirstOrDefault(culture => culture.Value.Split('-')[0] == parts[0]).Key;
    }
}
