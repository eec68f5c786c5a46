using System.Text;

namespace Velmora.Engine;

/// <summary>A font of the game: its file and how it sits beside the others. A height of 0 is the font's own.</summary>
public sealed record FontRow(string File, float Scale = 1, float CapHeight = 0, float LineHeight = 1.1f)
{
    /// <summary>False leaves the digits to the next font.</summary>
    public bool HasDigits { get; init; } = true;
}

/// <summary>Chooses fonts: by language first, then whichever font knows a letter, because players type their names.</summary>
public sealed class FontBook
{
    const int MostKept = 500;

    static readonly FontRow Latin = new("LilitaOne_400Regular");
    static readonly FontRow Calm = new("Baloo2_800ExtraBold", LineHeight: 1.2f);
    static readonly FontRow Cyrillic = new("Rubik_900Black", 0.92f, LineHeight: 1.2f);
    static readonly FontRow CalmCyrillic = new("Rubik_700Bold", 0.92f, LineHeight: 1.25f);
    static readonly FontRow Arabic = new("BalooBhaijaan2_800ExtraBold", LineHeight: 1.35f);
    // its zero is struck through, and reads as an eight when small
    static readonly FontRow Thai = new("Mitr_700Bold", LineHeight: 1.45f) { HasDigits = false };
    static readonly FontRow CalmThai = new("Mitr_600SemiBold", LineHeight: 1.45f) { HasDigits = false };
    static readonly FontRow Korean = new("Jua_400Regular", LineHeight: 1.2f);
    static readonly FontRow Japanese = new("MPLUSRounded1c_900Black", 0.92f, LineHeight: 1.25f);
    static readonly FontRow SimplifiedChinese = new("NotoSansSC_900Black", 0.92f, LineHeight: 1.25f);
    static readonly FontRow TraditionalChinese = new("NotoSansTC_900Black", 0.92f, LineHeight: 1.25f);

    /// <summary>In this order a letter is looked for that the language's own fonts lack.</summary>
    static readonly FontRow[] All =
    [
        Calm, Cyrillic, Arabic, Thai, Korean, Japanese, SimplifiedChinese, TraditionalChinese,
        .. "Armenian Bengali Ethiopic Georgian Gujarati Gurmukhi Kannada Khmer Lao Malayalam Myanmar Oriya Sinhala Tamil Telugu Thaana"
            .Split(' ').Select(script => new FontRow($"names/NotoSans{script}-Bold", 0.9f)),
        new("NotoEmoji_700Bold", 0.9f),
    ];

    /// <summary>For titles, buttons and labels, and for what is read at length.</summary>
    static readonly Dictionary<string, (FontRow Title, FontRow Reading)> ByLanguage = new()
    {
        ["pl"] = (Calm, Calm),
        ["vi"] = (Calm, Calm),
        ["hi"] = (Calm, Calm),
        ["ru"] = (Cyrillic, CalmCyrillic),
        ["ar"] = (Arabic, Arabic),
        ["th"] = (Thai, CalmThai),
        ["ko"] = (Korean, Korean),
        ["ja"] = (Japanese, Japanese),
        ["zh-Hans"] = (SimplifiedChinese, SimplifiedChinese),
        ["zh-Hant"] = (TraditionalChinese, TraditionalChinese),
    };

    readonly Dictionary<FontRow, FontFace?> faces = [];
    readonly Dictionary<string, FontFace> systemFaces = [];
    Dictionary<(string, string, bool), ShapedText> shaped = [], shapedEarlier = [];

    public static FontBook Current => Stage.Current.Single<FontBook>();

    /// <summary>What texts are set in unless they say otherwise: "en", "ar", "zh-Hans" …</summary>
    public string Language { get; set; } = "en";

    public bool IsReadFromRight => TextDirection.IsRightToLeft(Language);

    /// <summary>Shapes each text once. A running count makes new texts all the time, so what wasn't used lately is forgotten.</summary>
    internal ShapedText Shape(string text, TextFormat format)
    {
        var language = format.Language ?? Language;
        var key = (text, language, format.Reading);
        if (shaped.TryGetValue(key, out var known)) return known;
        if (!shapedEarlier.TryGetValue(key, out known)) known = new ShapedText(text, language, format.Reading, this);
        if (shaped.Count >= MostKept) (shapedEarlier, shaped) = (shaped, []);
        return shaped[key] = known;
    }

    internal FontFace First(string language, bool reading) => Faces(language, reading).First();

    /// <summary>The first font that has every letter, so that a name doesn't change its face in the middle.</summary>
    internal FontFace ForWord(IEnumerable<Rune> letters, string language, bool reading) =>
        Faces(language, reading).FirstOrDefault(face => letters.All(letter => face.Has(letter.Value))) ?? First(language, reading);

    internal FontFace? ForLetter(Rune letter, string language, bool reading) =>
        Faces(language, reading).FirstOrDefault(face => face.Has(letter.Value)) ?? FromSystem(letter);

    IEnumerable<FontFace> Faces(string language, bool reading)
    {
        var (title, calm) = ByLanguage.GetValueOrDefault(language, (Latin, Calm));
        var own = reading ? calm : title;
        if (Load(own) is { } first) yield return first;
        foreach (var row in All)
        {
            if (row != own && Load(row) is { } face) yield return face;
        }
        // without any font file the game still says what it can
        if (FromSystem(new Rune('a')) is { } last) yield return last;
    }

    FontFace? Load(FontRow row)
    {
        if (faces.TryGetValue(row, out var known)) return known;
        var path = Stage.Current.Assets.PathOf($"fonts/{row.File}.ttf");
        var face = path == null ? null : FontFace.FromFile(path, row);
        if (face == null) Stage.Current.ReportMissing(path == null ? "font" : "readable font", row.File);
        return faces[row] = face;
    }

    FontFace? FromSystem(Rune letter)
    {
        using var typeface = SKFontManager.Default.MatchCharacter(letter.Value);
        if (typeface == null) return null;
        if (systemFaces.TryGetValue(typeface.FamilyName, out var known)) return known;
        return systemFaces[typeface.FamilyName] = FontFace.FromSystem(SKFontManager.Default.MatchCharacter(letter.Value));
    }
}
