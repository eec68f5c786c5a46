/*
 * Tests how texts are chosen, filled in and switched between languages. The constructor writes a
 * small pack of English, Russian and Arabic texts into a temporary folder and adds it to the
 * stage's assets, and Start then creates the services and initialises one language. Other tests
 * cover system locales, fonts that must be downloaded, date formats and the completeness of the
 * real texts. Dispose closes the stage before it deletes the folder.
 */
namespace Velmora.Tests;

public sealed class LocalizationTests : IDisposable
{
    readonly StageDriver driver = new();
    readonly string pack = Directory.CreateTempSubdirectory("velmora-texts-").FullName;

    public LocalizationTests()
    {
        // A line holds a term, a tab and its text. [n:...] opens the variant for a number form,
        // {[Who]} is a named parameter and {0} a numbered one. T.Only exists in English alone, and
        // T.Bad asks for a second parameter that its test does not supply.
        Write(
            "en", "T.Stars\t[n:Zero]no star[n:One]one star[n:Plural]{0} stars", "T.Two\t{[Who]} gives {[What]} to {[Who]}",
            "T.Only\tOnly here", "T.Bad\t{1}");
        Write("ru", "T.Stars\t[n:Zero]нет звёзд[n:One]{0} звезда[n:Few]{0} звезды[n:Plural]{0} звёзд");
        Write("ar", "T.Stars\t[n:Zero]0[n:One]1[n:Two]2[n:Few]few[n:Many]many[n:Plural]plural");
        // The pack has to be added before Start, because initialising the language reads the
        // texts.
        driver.Stage.Assets.AddFolder(pack);
    }

    public void Dispose()
    {
        driver.Dispose();
        Directory.Delete(pack, recursive: true);
    }

    /// <summary>
    /// Russian goes by the last digits: 21 takes One and 22 takes Few, but 11 and 112 take Plural.
    /// Arabic goes by the last two: 3 to 10 are few and 11 to 99 many, while 100 and 101 end in 00
    /// and 01 and fall to plural, as does -1.
    /// </summary>
    [Theory]
    [InlineData(Language.English, "0 1 3", "no star|one star|3 stars")]
    [InlineData(Language.Russian, "0 1 21 22 11 25 112", "нет звёзд|1 звезда|21 звезда|22 звезды|11 звёзд|25 звёзд|112 звёзд")]
    [InlineData(Language.Arabic, "0 1 2 3 10 11 100 101 -1", "0|1|2|few|few|many|many|plural|plural")]
    public void ANumberChoosesItsForm(Language language, string numbers, string expected)
    {
        Start(language);
        var texts = numbers.Split(' ').Select(number => GameManager.Localization.GetString("T.Stars", number));
        Assert.Equal(expected, string.Join('|', texts));
    }

    [Fact]
    public void AMissingTextIsEnglishAndAMissingTermItself()
    {
        Start(Language.Russian);
        var texts = GameManager.Localization;
        Assert.Equal("Only here", texts.GetString("T.Only"));
        // An unknown term comes back unchanged and is reported with the caller's name. "Anna. 5.5"
        // comes back unchanged too but is not reported, although it contains dots.
        Assert.Equal("T.Nowhere", texts.GetString("T.Nowhere", "1"));
        Assert.Equal("Anna. 5.5", texts.GetString("Anna. 5.5"));
        Assert.Equal(
            ["No term is named \"T.Nowhere\", asked for by LocalizationTests.AMissingTextIsEnglishAndAMissingTermItself"], driver.Errors);
        // Values are matched to names in the order in which the names first appear, so the
        // repeated Who needs no third value.
        Assert.Equal("Anna gives tea to Anna", texts.GetString("T.Two", "Anna", "tea"));
        // {1} has no value here. The caller gets a marked error text in place of an exception.
        Assert.StartsWith("<Error>T.Bad,{1},", texts.GetString("T.Bad", "a"));
    }

    [Fact]
    public void AnotherLanguageChangesTextsAndFontWithoutARestart()
    {
        Start(Language.English);
        var label = driver.Stage.Root.Add(new RichTextLocalize("T.Stars"));
        label.SetParameterValue("Num", "5");
        Assert.Equal("5 stars", label.Text);

        GameManager.Localization.Language = Language.Russian;
        // Setting the language starts a load that needs frames. Afterwards the existing label and
        // the font have followed, and the label has kept its parameter 5.
        Assert.False(GameManager.Localization.CheckInitComplete());
        driver.AdvanceFrames(2);
        Assert.Equal(("5 звёзд", "ru"), (label.Text, FontBook.Current.Language));
        label.SetParameterValue("Num", "1");
        Assert.Equal("1 звезда", label.Text);
    }

    [Fact]
    public void ArabicScreensAreReadFromTheRight()
    {
        Start(Language.Arabic);
        // The node's own X stays 400 while its place on the canvas is mirrored. The same node
        // moves back when the language changes, without being rebuilt.
        var button = GameManager.UI.GetUIGroup(UIFormType.PopupUI)!.Add(new Node { X = 400 });
        Assert.Equal(-400, button.CanvasPosition.X);
        GameManager.Localization.Language = Language.English;
        driver.AdvanceFrames(2);
        Assert.Equal(400, button.CanvasPosition.X);
    }

    /// <summary>
    /// Hyphens and underscores both work, and Hant decides for Traditional Chinese. Recognising a
    /// language is separate from supporting it: Dutch is known but not offered, and an unknown code
    /// becomes Unspecified.
    /// </summary>
    [Theory]
    [InlineData("nl_NL", Language.Dutch, false)]
    [InlineData("pt_BR", Language.PortuguesePortugal, true)]
    [InlineData("zh-Hant-HK", Language.ChineseTraditional, true)]
    [InlineData("zh_CN", Language.ChineseSimplified, true)]
    [InlineData("tlh", Language.Unspecified, false)]
    public void TheSystemsLanguageIsKnownByName(string locale, Language expected, bool isSupported)
    {
        ((NoDesktop)driver.Stage.Desktop).Locale = locale;
        Assert.Equal(expected, GameManager.Localization.SystemLanguage);
        Assert.Equal(isSupported, GameManager.Localization.CheckLanguageSupport(expected));
    }

    [Fact]
    public void AMissingLanguageFallsBackToEnglishAndTheGameGoesOn()
    {
        // The load ends in English with one error logged. If it never counted as complete, whoever
        // waits for it would wait for ever.
        Start(Language.Afrikaans);
        Assert.True(GameManager.Localization.CheckInitComplete());
        Assert.Equal((Language.English, "Only here"), (GameManager.Localization.Language, GameManager.Localization.GetString("T.Only")));
        Assert.Single(driver.Errors);
    }

    [Theory]
    [InlineData(true, Language.ChineseSimplified)]
    [InlineData(false, Language.English)]
    public void AChineseFontThatIsMissingIsFetchedFirst(bool isOnline, Language expected)
    {
        // Network and downloads must be in place before Start, since initialising Chinese begins
        // the fetch.
        Outside.Network = new LocalNetwork { IsReachable = isOnline };
        // The size function reports 8 << 20, that is 8,388,608 bytes, for the Chinese font and 0
        // for any other key.
        Outside.Downloads = new LocalDownloads(
            new(driver.Stage.Post, () => driver.Stage.Clock.UnscaledTime, () => driver.Stage.Clock.Now, driver.Stage.DataFolder, _ => { }),
            () => isOnline, key => key == "SOURCEHANSANSCN-CN SDF" ? 8 << 20 : 0);
        Start(Language.ChineseSimplified);
        Assert.False(GameManager.Localization.CheckInitComplete());
        driver.AdvanceUntil(GameManager.Localization.CheckInitComplete);
        Assert.Equal(expected, GameManager.Localization.Language);
        // When the font cannot be fetched, the language stored for the player becomes English as
        // well.
        if (!isOnline) Assert.Equal("English", GameManager.PlayerData.Language);
    }

    [Fact]
    public void EveryLanguageWritesDatesItsOwnWay()
    {
        var day = new DateTime(2026, 5, 4);
        // string.Create formats the interpolated dates with the given culture, so the machine's
        // own culture has no influence.
        string In(Language language) => string.Create(GameManager.Localization.GetCultureInfoFromLanguage(language), $"{day:d} {day:M}");
        Assert.Equal("5/4/2026 May 4", In(Language.English));
        Assert.Equal("04.05.2026 4. Mai", In(Language.German));
        Assert.Equal("04.05.2026 4 мая", In(Language.Russian));
        Assert.Equal("2026/05/04 5月4日", In(Language.Japanese));
        Assert.Equal("04/05/2026 4 de maio", In(Language.PortuguesePortugal));
    }

    [Fact]
    public void EveryTermIsTranslatedIntoEveryLanguageWithTheSamePlaceholders()
    {
        var check = new Velmora.Tools.TextCheck(Path.Combine(Assets.FindContent(), "..", "tools", "texts"));
        // Faults and missing texts are joined into one list, so a failure shows them together.
        Expect.Nothing([.. check.Faults, .. check.Missing.Select(missing => $"{missing.Key} lacks {missing.Value} texts")]);
    }

    void Start(Language language)
    {
        // The services must exist before a language can be set, and the language must be set
        // before Init loads it. The frame at the end lets a load from local files finish.
        GameManager.CreateServices();
        GameManager.Localization.Language = language;
        GameManager.Localization.Init();
        driver.AdvanceFrames();
    }

    void Write(string code, params string[] lines)
    {
        var folder = Directory.CreateDirectory(Path.Combine(pack, "texts", code)).FullName;
        File.WriteAllLines(Path.Combine(folder, "zz-test.tsv"), lines);
    }
}
