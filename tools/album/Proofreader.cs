using System.Collections.Concurrent;

namespace Velmora.Album;

/// <summary>
/// Turns every page to every language, and names the texts that had to shrink below reading size or reach beyond the screen.
/// </summary>
static class Proofreader
{
    /// <summary>In canvas units: ten pixels in the smallest usual window.</summary>
    const float ReadingSize = 20;

    public static int Read(Page[] pages)
    {
        ConcurrentDictionary<string, string> faults = [];
        Parallel.ForEach(pages, new() { MaxDegreeOfParallelism = 4 }, page =>
        {
            using var driver = new StageDriver();
            page.Show(driver);
            driver.Advance(page.Seconds);
            foreach (var language in Languages.Supported)
            {
                GameManager.Localization.Language = language.Language;
                driver.AdvanceFrames(3);
                foreach (var text in driver.Stage.Root.Descendants().OfType<RichText>().Where(text => text.ActiveInTree))
                    if (FaultOf(text) is { } fault)
                        faults.TryAdd(text.Text, $"{page.Name}, {language.Code}: \"{text.Text}\" {fault}");
            }
        });
        foreach (var fault in faults.Values.Order()) Console.WriteLine(fault);
        Console.WriteLine($"{faults.Count} texts to mend on {pages.Length} pages");
        return faults.IsEmpty ? 0 : 1;
    }

    static string? FaultOf(RichText text) =>
        text.LetterCount == 0 ? null
        : text.ShownSize < Math.Min(ReadingSize, text.FontSize) ? $"shrinks from {text.FontSize:0} to {text.ShownSize:0}"
        : text.ShownWidth > Stage.CanvasWidth ? "is wider than the screen"
        : text.ShowsEmptyBox ? "has a letter that no font has"
        : null;
}
