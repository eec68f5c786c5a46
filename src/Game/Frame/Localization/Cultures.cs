/*
 * Builds one read-only CultureInfo for each language in Codes and hands it out for writing dates
 * and numbers. Codes names the platform culture that Make starts from; where Formats has a row,
 * Make replaces the date part with the patterns and month names kept here, while the other
 * languages keep what the platform supplies. This happens once, when the class is first used, so
 * Of only looks up finished objects. Write joins such a culture with the running game's current
 * language. Languages.OfSystem reads Codes too, to turn a system locale into a Language.
 */
using System.Globalization;

namespace Velmora.Game.Frame;

/// <summary>How dates are written in each language. The system's own data isn't asked: it differs from one machine to the next.</summary>
static class Cultures
{
    /// <summary>
    /// Each key gets a culture in Made, and the part of the code before the first hyphen is what
    /// Languages.OfSystem compares with the system's locale. Rows may share that part, as the two
    /// Serbian ones share "sr"; the search there stops at the first match. A key written twice
    /// raises no error: the later row replaces the earlier one.
    /// </summary>
    public static readonly IReadOnlyDictionary<Language, string> Codes = new Dictionary<Language, string>
    {
        [Language.Afrikaans] = "af-ZA",
        [Language.Albanian] = "sq-AL",
        [Language.Arabic] = "ar-SA",
        [Language.Basque] = "eu-ES",
        [Language.Belarusian] = "be-BY",
        [Language.Bulgarian] = "bg-BG",
        [Language.Catalan] = "ca-ES",
        [Language.ChineseSimplified] = "zh-CN",
        [Language.ChineseTraditional] = "zh-TW",
        [Language.Croatian] = "hr-HR",
        [Language.Czech] = "cs-CZ",
        [Language.Danish] = "da-DK",
        [Language.Dutch] = "nl-NL",
        [Language.English] = "en-US",
        [Language.Estonian] = "et-EE",
        [Language.Faroese] = "fo-FO",
        [Language.Finnish] = "fi-FI",
        [Language.French] = "fr-FR",
        [Language.Georgian] = "ka-GE",
        [Language.German] = "de-DE",
        [Language.Greek] = "el-GR",
        [Language.Hebrew] = "he-IL",
        [Language.Hungarian] = "hu-HU",
        [Language.Icelandic] = "is-IS",
        [Language.Indonesian] = "id-ID",
        [Language.Italian] = "it-IT",
        [Language.Japanese] = "ja-JP",
        [Language.Korean] = "ko-KR",
        [Language.Latvian] = "lv-LV",
        [Language.Lithuanian] = "lt-LT",
        [Language.Macedonian] = "mk-MK",
        [Language.Malayalam] = "ml-IN",
        [Language.Norwegian] = "nb-NO",
        [Language.Persian] = "fa-IR",
        [Language.Polish] = "pl-PL",
        [Language.PortugueseBrazil] = "pt-BR",
        [Language.PortuguesePortugal] = "pt-PT",
        [Language.Romanian] = "ro-RO",
        [Language.Russian] = "ru-RU",
        [Language.SerboCroatian] = "sh-HR",
        [Language.SerbianCyrillic] = "sr-Cyrl-RS",
        [Language.SerbianLatin] = "sr-Latn-RS",
        [Language.Slovak] = "sk-SK",
        [Language.Slovenian] = "sl-SI",
        [Language.Spanish] = "es-ES",
        [Language.Swedish] = "sv-SE",
        [Language.Thai] = "th-TH",
        [Language.Turkish] = "tr-TR",
        [Language.Ukrainian] = "uk-UA",
        [Language.Vietnamese] = "vi-VN",
        [Language.Hindi] = "hi-IN",
    };

    /// <summary>Short date, day of a month, and the months' names as they stand beside a day.</summary>
    static readonly Dictionary<Language, (string Date, string Day, string Months)> Formats = new()
    {
        [Language.English] = (
            "M/d/yyyy", "MMMM d", "January February March April May June July August September October November December"),
        [Language.Arabic] = ("d/M/yyyy", "d MMMM", "يناير فبراير مارس أبريل مايو يونيو يوليو أغسطس سبتمبر أكتوبر نوفمبر ديسمبر"),
        [Language.ChineseSimplified] = ("yyyy/M/d", "M月d日", "一月 二月 三月 四月 五月 六月 七月 八月 九月 十月 十一月 十二月"),
        [Language.ChineseTraditional] = ("yyyy/M/d", "M月d日", "一月 二月 三月 四月 五月 六月 七月 八月 九月 十月 十一月 十二月"),
        [Language.French] = (
            "dd/MM/yyyy", "d MMMM", "janvier février mars avril mai juin juillet août septembre octobre novembre décembre"),
        [Language.German] = ("dd.MM.yyyy", "d. MMMM", "Januar Februar März April Mai Juni Juli August September Oktober November Dezember"),
        [Language.Hindi] = ("d/M/yyyy", "d MMMM", "जनवरी फ़रवरी मार्च अप्रैल मई जून जुलाई अगस्त सितंबर अक्तूबर नवंबर दिसंबर"),
        [Language.Indonesian] = (
            "dd/MM/yyyy", "d MMMM", "Januari Februari Maret April Mei Juni Juli Agustus September Oktober November Desember"),
        [Language.Italian] = (
            "dd/MM/yyyy", "d MMMM", "gennaio febbraio marzo aprile maggio giugno luglio agosto settembre ottobre novembre dicembre"),
        [Language.Japanese] = ("yyyy/MM/dd", "M月d日", "1月 2月 3月 4月 5月 6月 7月 8月 9月 10月 11月 12月"),
        [Language.Korean] = ("yyyy. M. d.", "M월 d일", "1월 2월 3월 4월 5월 6월 7월 8월 9월 10월 11월 12월"),
        [Language.Polish] = (
            "dd.MM.yyyy", "d MMMM", "stycznia lutego marca kwietnia maja czerwca lipca sierpnia września października listopada grudnia"),
        [Language.PortuguesePortugal] = (
            "dd/MM/yyyy", "d 'de' MMMM", "janeiro fevereiro março abril maio junho julho agosto setembro outubro novembro dezembro"),
        [Language.Russian] = ("dd.MM.yyyy", "d MMMM", "января февраля марта апреля мая июня июля августа сентября октября ноября декабря"),
        [Language.Spanish] = (
            "d/M/yyyy", "d 'de' MMMM", "enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre"),
        [Language.Thai] = (
            "d/M/yyyy", "d MMMM", "มกราคม กุมภาพันธ์ มีนาคม เมษายน พฤษภาคม มิถุนายน กรกฎาคม สิงหาคม กันยายน ตุลาคม พฤศจิกายน ธันวาคม"),
        [Language.Turkish] = ("d.MM.yyyy", "d MMMM", "Ocak Şubat Mart Nisan Mayıs Haziran Temmuz Ağustos Eylül Ekim Kasım Aralık"),
        [Language.Vietnamese] = (
            "dd/MM/yyyy", "d MMMM", "tháng_1 tháng_2 tháng_3 tháng_4 tháng_5 tháng_6 tháng_7 tháng_8 tháng_9 tháng_10 tháng_11 tháng_12"),
    };

    /// <summary>The same names shortened. A language that isn't listed writes them in full, or as numbers.</summary>
    static readonly Dictionary<Language, string> ShortMonths = new()
    {
        [Language.English] = "Jan Feb Mar Apr May Jun Jul Aug Sept Oct Nov Dec",
        [Language.French] = "janv. févr. mars avr. mai juin juil. août sept. oct. nov. déc.",
        [Language.German] = "Jan. Feb. März Apr. Mai Juni Juli Aug. Sept. Okt. Nov. Dez.",
        [Language.Hindi] = "जन फ़र मार्च अप्रैल मई जून जुल अग सित अक्तू नव दिस",
        [Language.Indonesian] = "Jan Feb Mar Apr Mei Jun Jul Agu Sep Okt Nov Des",
        [Language.Italian] = "gen feb mar apr mag giu lug ago set ott nov dic",
        [Language.Polish] = "sty lut mar kwi maj cze lip sie wrz paź lis gru",
        [Language.PortuguesePortugal] = "jan fev mar abr mai jun jul ago set out nov dez",
        [Language.Russian] = "янв. февр. мар. апр. мая июн. июл. авг. сент. окт. нояб. дек.",
        [Language.Spanish] = "ene feb mar abr may jun jul ago sept oct nov dic",
        [Language.Thai] = "ม.ค. ก.พ. มี.ค. เม.ย. พ.ค. มิ.ย. ก.ค. ส.ค. ก.ย. ต.ค. พ.ย. ธ.ค.",
        [Language.Turkish] = "Oca Şub Mar Nis May Haz Tem Ağu Eyl Eki Kas Ara",
        [Language.Vietnamese] = "thg_1 thg_2 thg_3 thg_4 thg_5 thg_6 thg_7 thg_8 thg_9 thg_10 thg_11 thg_12",
    };

    /// <summary>
    /// Only the decimal separator depends on this set: 1.5 is written "1,5" in German. A language
    /// left out keeps the separator of its platform culture, which isn't necessarily a point.
    /// </summary>
    static readonly HashSet<Language> WriteDecimalComma =
    [
        Language.French, Language.German, Language.Indonesian, Language.Italian, Language.Polish, Language.PortuguesePortugal,
        Language.Russian, Language.Spanish, Language.Turkish, Language.Vietnamese,
    ];

    /// <summary>
    /// Has to stay below the four tables above: static fields are filled in the order of the text,
    /// and Make reads all of them. Moved higher, it would find tables that are still null, and the
    /// class would fail on first use.
    /// </summary>
    static readonly Dictionary<Language, CultureInfo> Made = Codes.Keys.ToDictionary(language => language, Make);

    /// <summary>
    /// A language without a row in Codes, such as Unspecified, gets the invariant culture instead
    /// of null or an exception. The same instance goes to all callers and is read-only, so one who
    /// wants other settings must clone it first.
    /// </summary>
    public static CultureInfo Of(Language language) => Made.GetValueOrDefault(language, CultureInfo.InvariantCulture);

    /// <summary>A moment as the player's language writes it.</summary>
    public static string Write(DateTime moment)
    {
        // Needs a running game, since the language comes from the current stage. While no language
        // is chosen yet, the date takes the invariant form.
        var culture = Of(GameManager.Localization.Language);
        // The time ignores the language, so it has 24 hours and a colon everywhere, and the moment
        // isn't converted to another time zone. For 5 March at 14:07 the text begins with "05.03."
        // in German and with "3/5/" in English, and ends with "14:07" in both.
        return $"{moment.ToString("d", culture)} {moment.ToString("HH:mm", CultureInfo.InvariantCulture)}";
    }

    static CultureInfo Make(Language language)
    {
        // The constructor gives a new culture that can still be changed; one from
        // CultureInfo.GetCultureInfo would be read-only, and the assignments below would throw.
        var culture = new CultureInfo(Codes[language]);
        if (WriteDecimalComma.Contains(language)) culture.NumberFormat.NumberDecimalSeparator = ",";
        // Without a row in Formats the platform's date patterns, month names and calendar stay as
        // they are. Dutch ends here, for instance.
        if (!Formats.TryGetValue(language, out var format)) return CultureInfo.ReadOnly(culture);

        // Arabic, Japanese, Korean and both Chinese have no short names, so their full ones serve
        // twice.
        var (months, shortMonths) = (Names(format.Months), Names(ShortMonths.GetValueOrDefault(language, format.Months)));
        // A fresh DateTimeFormatInfo starts from invariant settings with the Gregorian calendar,
        // so Thai and Arabic dates show Gregorian years whatever calendar their platform culture
        // prefers. The genitive lists get the same names as the plain ones, so the result doesn't
        // depend on which list the formatter picks: Polish gives "5 maja" either way. A slash in a
        // pattern stands for DateSeparator, while the dots in "dd.MM.yyyy" are written as they
        // are.
        culture.DateTimeFormat = new DateTimeFormatInfo
        {
            ShortDatePattern = format.Date,
            MonthDayPattern = format.Day,
            MonthNames = months,
            MonthGenitiveNames = months,
            AbbreviatedMonthNames = shortMonths,
            AbbreviatedMonthGenitiveNames = shortMonths,
            DateSeparator = "/",
        };
        // Made is shared by all games in the process, so the finished culture is locked against a
        // change that would reach every other user.
        return CultureInfo.ReadOnly(culture);
    }

    /// <summary>With an empty thirteenth month, which some calendars have.</summary>
    static string[] Names(string words) => [.. words.Split(' ').Select(word => word.Replace('_', ' ')), ""];
}
