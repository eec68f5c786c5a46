namespace Velmora.Game.Frame;

/// <summary>One language the game speaks. The code names its texts; the font asset may have to be fetched.</summary>
public sealed record LanguageFacts(Language Language, string Code, string FontAsset);

public static class Languages
{
    /// <summary>Its own names for itself are terms: "Language.German".</summary>
    public static readonly IReadOnlyList<LanguageFacts> Supported =
    [
        new(Language.English, "en", "BANGOPRO SDF"),
        new(Language.Arabic, "ar", "Lalezar-Regular SDF"),
        new(Language.ChineseSimplified, "zh-Hans", "SOURCEHANSANSCN-CN SDF"),
        new(Language.ChineseTraditional, "zh-Hant", "SOURCEHANSANSCN-CN SDF"),
        new(Language.French, "fr", "BANGOPRO SDF"),
        new(Language.German, "de", "BANGOPRO SDF"),
        new(Language.Hindi, "hi", "NotoSerifDevanagari-Bold SDF"),
        new(Language.Indonesian, "id", "BANGOPRO SDF"),
        new(Language.Italian, "it", "BANGOPRO SDF"),
        new(Language.Japanese, "ja", "SOURCEHANSANSCN-HEAVY SDF"),
        new(Language.Korean, "ko", "BlackHanSans-Regular SDF"),
        new(Language.Polish, "pl", "BANGOPRO SDF"),
        new(Language.PortuguesePortugal, "pt", "BANGOPRO SDF"),
        new(Language.Russian, "ru", "SOURCEHANSANSCN-HEAVY SDF"),
        new(Language.Spanish, "es", "BANGOPRO SDF"),
        new(Language.Thai, "th", "Mitr-SemiBold SDF"),
        new(Language.Turkish, "tr", "BANGOPRO SDF"),
        new(Language.Vietnamese, "vi", "SOURCEHANSANSCN-HEAVY SDF"),
    ];

    public static LanguageFacts? Find(Language language) => Supported.FirstOrDefault(facts => facts.Language == language);

    /// <summary>The language of a system that says "de_AT"; one the game has never heard of is unspecified.</summary>
    public static Language OfSystem(string locale)
    {
        var parts = locale.Split('.')[0].Replace('-', '_').Split('_');
        if (parts[0] is "zh")
            return parts.Any(part => part is "TW" or "HK" or "MO" or "Hant") ? Language.ChineseTraditional : Language.ChineseSimplified;
        if (parts[0] is "pt") return Language.PortuguesePortugal;
        if (parts[0] is "no" or "nb" or "nn") return Language.Norwegian;
        return Cultures.Codes.FirstOrDefault(culture => culture.Value.Split('-')[0] == parts[0]).Key;
    }
}
