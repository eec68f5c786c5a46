/*
 * Lists the languages the game can be played in and finds them, either by Language or from the
 * system's locale. LocalizationComponent takes the text code and the font asset from the row that
 * Find returns.
 */
namespace Velmora.Game.Frame;

/// <summary>One language the game speaks. The code names its texts; the font asset may have to be fetched.</summary>
public sealed record LanguageFacts(Language Language, string Code, string FontAsset, string OwnName);

public static class Languages
{
    /// <summary>
    /// The English row must stay, because loading falls back to it. The font of the Chinese rows
    /// must match the constant in LocalizationComponent that decides whether a download comes
    /// first.
    /// </summary>
    public static readonly IReadOnlyList<LanguageFacts> Supported =
    [
        new(Language.English, "en", "BANGOPRO SDF", "English"),
        new(Language.Arabic, "ar", "Lalezar-Regular SDF", "العربية"),
        new(Language.ChineseSimplified, "zh-Hans", "SOURCEHANSANSCN-CN SDF", "简体中文"),
        new(Language.ChineseTraditional, "zh-Hant", "SOURCEHANSANSCN-CN SDF", "繁體中文"),
        new(Language.French, "fr", "BANGOPRO SDF", "Français"),
        new(Language.German, "de", "BANGOPRO SDF", "Deutsch"),
        new(Language.Hindi, "hi", "NotoSerifDevanagari-Bold SDF", "हिन्दी"),
        new(Language.Indonesian, "id", "BANGOPRO SDF", "Bahasa Indonesia"),
        new(Language.Italian, "it", "BANGOPRO SDF", "Italiano"),
        new(Language.Japanese, "ja", "SOURCEHANSANSCN-HEAVY SDF", "日本語"),
        new(Language.Korean, "ko", "BlackHanSans-Regular SDF", "한국어"),
        new(Language.Polish, "pl", "BANGOPRO SDF", "Polski"),
        new(Language.PortuguesePortugal, "pt", "BANGOPRO SDF", "Português"),
        new(Language.Russian, "ru", "SOURCEHANSANSCN-HEAVY SDF", "Русский"),
        new(Language.Spanish, "es", "BANGOPRO SDF", "Español"),
        new(Language.Thai, "th", "Mitr-SemiBold SDF", "ไทย"),
        new(Language.Turkish, "tr", "BANGOPRO SDF", "Türkçe"),
        new(Language.Vietnamese, "vi", "SOURCEHANSANSCN-HEAVY SDF", "Tiếng Việt"),
    ];

    /// <summary>
    /// Null means the language isn't supported.
    /// </summary>
    public static LanguageFacts? Find(Language language) => Supported.FirstOrDefault(facts => facts.Language == language);

    /// <summary>The language of a system that says "de_AT"; one the game has never heard of is unspecified.</summary>
    public static Language OfSystem(string locale)
    {
        // "de_AT.UTF-8" loses its encoding and becomes "de" and "AT"; "zh-Hant-TW" gives three
        // parts.
        var parts = locale.Split('.')[0].Replace('-', '_').Split('_');
        // Region or script decides, in any position: "zh_HK" is traditional, a bare "zh"
        // simplified.
        if (parts[0] is "zh")
            return parts.Any(part => part is "TW" or "HK" or "MO" or "Hant") ? Language.ChineseTraditional : Language.ChineseSimplified;
        // Brazilian locales come here too, since only this Portuguese has a row in Supported.
        if (parts[0] is "pt") return Language.PortuguesePortugal;
        // Codes knows Norwegian only as "nb", so "no" and "nn" would find nothing below.
        if (parts[0] is "no" or "nb" or "nn") return Language.Norwegian;
        // Without a match the key is the enum's zero value, so the promise above rests on
        // Unspecified being zero.
        return Cultures.Codes.FirstOrDefault(culture => culture.Value.Split('-')[0] == parts[0]).Key;
    }
}
