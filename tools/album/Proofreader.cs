using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Velmora.Game.Ads;

namespace Velmora.Album;

/// <summary>
/// Turns every page to every language, and names the texts that had to shrink below reading size, lack a letter, a term or a value,
/// or have no room; then hangs the advert banner, and names the buttons that it covers. Where all is well, it says nothing.
/// </summary>
static partial class Proofreader
{
    /// <summary>In canvas units: ten pixels in the smallest usual window.</summary>
    const float ReadingSize = 20;

    public static int Read(Page[] pages)
    {
        ConcurrentDictionary<string, string> faults = [];
        Parallel.ForEach(pages, new() { MaxDegreeOfParallelism = 4 }, page =>
        {
            // what is placed on the canvas at opening stays there, so the mirrored page is opened as such
            foreach (var languages in Languages.Supported.GroupBy(language => language.Language == Language.Arabic))
                foreach (var (subject, fault) in FaultsOn(page, [.. languages]))
                    faults.TryAdd(subject, fault);
        });
        if (faults.IsEmpty) return 0;
        foreach (var fault in faults.Values.Order()) Console.WriteLine(fault);
        Console.WriteLine($"{faults.Count} things to mend on {pages.Length} pages");
        return 1;
    }

    static IEnumerable<(string Subject, string Fault)> FaultsOn(Page page, LanguageFacts[] languages)
    {
        using var driver = new StageDriver();
        driver.Stage.Desktop = new NoDesktop { Locale = languages[0].Code };
        page.Show(driver);
        driver.Advance(page.Seconds);
        foreach (var language in languages)
        {
            GameManager.Localization.Language = language.Language;
            driver.AdvanceFrames(2);
            var resting = TextRoom.RestingTexts(driver);
            foreach (var text in driver.Stage.Root.Descendants().OfType<RichText>().Where(text => text.ActiveInTree))
                if ((FaultOf(text) ?? TextRoom.FaultOf(text, resting)) is { } fault)
                    yield return (text.Text, $"{page.Name}, {language.Code}: \"{text.Text}\" {fault}");
        }
        foreach (var error in driver.Errors) yield return (error, $"{page.Name}: {error.Split('\n')[0]}");
        foreach (var button in CoveredByBanner(driver))
            yield return ($"{page.Name} {button.Name}", $"{page.Name}: the banner covers {button.Name}");
    }

    static Node[] CoveredByBanner(StageDriver driver)
    {
        if (GameManager.UI.GetUIGroup(UIFormType.TopUI) == null || GameManager.Ads.IsBannerAdInHideStatus) return [];
        var banner = (BannerStrip)AdvertTheatre.Instance.HangBanner(refreshesItself: false);
        driver.AdvanceFrames(2); // the page makes room
        var buttons = driver.Stage.Root.Descendants().Where(IsButton).Where(button => HitAtFoot(button)?.IsBelow(button) == true).ToArray();
        banner.IsVisible = true;
        driver.AdvanceFrames();
        return Array.FindAll(buttons, button => HitAtFoot(button)?.IsBelow(banner) == true);

        // a backdrop takes taps too, but all over the screen; and one banner may hang over another
        static bool IsButton(Node node) =>
            node is IPressable && node.Parent is not BannerStrip && node.ActiveInTree && node.Height < Stage.CanvasHeight / 2;

        Node? HitAtFoot(Node button) =>
            driver.Stage.Input.HitTest(button.ToCanvas(button.BoxCenter - new Vector2(0, button.Height * 0.4f)));
    }

    static string? FaultOf(RichText text) =>
        text.LetterCount == 0 ? null
        : text.ShownSize < Math.Min(ReadingSize, text.FontSize) ? $"shrinks from {text.FontSize:0} to {text.ShownSize:0}"
        : text.ShownWidth > Stage.CanvasWidth ? "is wider than the screen"
        : text.ShowsEmptyBox ? "has a letter that no font has"
        : text.HasTags && (text.Text.Contains('{') || text.Text.Contains("[n:")) ? "lacks a value"
        : text.HasTags && Term().IsMatch(text.Text) ? "is a term without its text"
        : null;

    [GeneratedRegex(@"^[A-Z][A-Za-z]+\.\w")]
    private static partial Regex Term();
}
