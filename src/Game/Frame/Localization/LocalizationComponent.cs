using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Velmora.Game.Frame;

/// <summary>Texts in the player's language, with the font and the text styles that go with it.</summary>
[StackTraceHidden]
public sealed partial class LocalizationComponent : FrameworkComponent
{
    const string ChineseFont = "SOURCEHANSANSCN-CN SDF";

    Language language;
    Texts? english, texts;
    string? arrivingFont;
    bool isChanging;

    /// <summary>
    /// At first the choice is only stored, for <see cref="Init"/>; later another language is loaded, and open screens follow.
    /// </summary>
    public Language Language
    {
        get => language;
        set
        {
            if (value == language || value == Language.Unspecified) return;
            var isFirst = language == Language.Unspecified;
            language = value;
            if (isFirst) return;
            Forget();
            Load();
            isChanging = true;
        }
    }

    /// <summary>What the player's system speaks, supported or not.</summary>
    public Language SystemLanguage => Languages.OfSystem(Stage.Current.Desktop.Locale);

    /// <summary>The font asset of the current language, once it is there.</summary>
    public string? CurrentFont { get; private set; }

    /// <summary>The Chinese font is large and may have to be fetched first; without it the game speaks English.</summary>
    public void Init()
    {
        if (language is not (Language.ChineseSimplified or Language.ChineseTraditional) || AssetUtils.IsHaveAsset(ChineseFont))
        {
            Load();
            return;
        }
        GameManager.Event.Subscribe(DownloadSuccessEventArgs.EventId, OnDownloadSuccess);
        GameManager.Event.Subscribe(DownloadFailureEventArgs.EventId, OnDownloadFailure);
        GameManager.Download.AddDownload(ChineseFont);
    }

    public bool CheckInitComplete() => texts != null && CurrentFont != null;

    public bool CheckLanguageSupport(Language asked) => Languages.Find(asked) != null;

    /// <summary>Their signs say more than letters do: they are typed more slowly.</summary>
    public bool RecentLanguageIsEastAsianLanguage() =>
        language is Language.Japanese or Language.Korean or Language.ChineseSimplified or Language.ChineseTraditional;

    public CultureInfo GetCultureInfoFromLanguage(Language asked) => Cultures.Of(asked);

    /// <summary>
    /// The term's text with its values filled in; the first value, if it is a number, chooses the plural form.
    /// Without a text, the term itself.
    /// </summary>
    public string GetString(string term, params string[] values)
    {
        if (string.IsNullOrEmpty(term)) return term;
        var speaks = language;
        var text = texts?.Find(term);
        if (text == null)
        {
            // until it is translated, a text shows in English
            (speaks, text) = (Language.English, english?.Find(term));
            if (text == null)
            {
                if (english?.KnowsKindOf(term) == true) Stage.Current.ReportMissing("term", term);
                return term;
            }
        }
        if (values.Length == 0) return text;

        if (int.TryParse(values[0], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number))
            text = Plurals.Section(text, Plurals.FormOf(speaks, number));
        text = NumberPlaceholders(text);
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, values);
        }
        catch (FormatException e)
        {
            return $"<Error>{term},{text},{e.Message}";
        }
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (arrivingFont != null) FontArrived();
        if (!isChanging || !CheckInitComplete()) return;
        isChanging = false;
        foreach (var form in GameManager.UI.GetAllLoadedUIForms()) form.OnLanguageChanged();
    }

    public override void Shutdown()
    {
        Forget();
        language = Language.Unspecified;
    }

    void OnDownloadSuccess(object? sender, GameEventArgs args)
    {
        if (((DownloadSuccessEventArgs)args).DownloadKey != ChineseFont) return;
        StopWaiting();
        Load();
    }

    void OnDownloadFailure(object? sender, GameEventArgs args)
    {
        if (((DownloadFailureEventArgs)args).DownloadKey != ChineseFont) return;
        StopWaiting();
        Language = Language.English;
        GameManager.PlayerData.Language = nameof(Language.English);
    }

    void StopWaiting()
    {
        GameManager.Event.Unsubscribe(DownloadSuccessEventArgs.EventId, OnDownloadSuccess);
        GameManager.Event.Unsubscribe(DownloadFailureEventArgs.EventId, OnDownloadFailure);
    }

    void Load()
    {
        var assets = Stage.Current.Assets;
        english ??= Texts.Read(assets, "en");
        if (language == Language.Unspecified)
        {
            Log.Error("Language is Unspecified.");
            return;
        }

        var facts = Languages.Find(language);
        texts = facts == null ? null : facts.Code == "en" ? english : Texts.Read(assets, facts.Code);
        if (facts == null || (texts!.Count == 0 && facts.Code != "en"))
        {
            // without its package the game would wait on the splash for ever
            Log.Error($"The texts of {language} are missing: the game speaks English.");
            (language, texts) = (Language.English, english);
            facts = Languages.Find(Language.English)!;
        }
        arrivingFont = facts.FontAsset;
    }

    void FontArrived()
    {
        (CurrentFont, arrivingFont) = (arrivingFont, null);
        FontBook.Current.Language = Languages.Find(language)!.Code;
        GameManager.UI.SetReadFromRight(FontBook.Current.IsReadFromRight);
        GameManager.Event.Fire(this, LanguageChangeEventArgs.Create(language, this));
    }

    void Forget()
    {
        texts = null;
        CurrentFont = arrivingFont = null;
    }

    /// <summary>"{[Name]}" becomes a number, the same for the same name.</summary>
    static string NumberPlaceholders(string text)
    {
        if (!text.Contains("{[")) return text;
        List<string> names = [];
        return NamedPlaceholder().Replace(text, match =>
        {
            var name = match.Groups[1].Value;
            if (!names.Contains(name)) names.Add(name);
            return $"{{{names.IndexOf(name)}}}";
        });
    }

    [GeneratedRegex(@"\{\[(.*?)\]\}")]
    private static partial Regex NamedPlaceholder();
}
