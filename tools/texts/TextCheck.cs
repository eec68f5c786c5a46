/*
 * Checks translations against the English texts as soon as it is constructed, and leaves the
 * results in Faults and Missing. The constructor loads English first, then runs Check for each
 * supported language. Read merges a language's files into one dictionary by term and reports
 * malformed or repeated lines on the way. A text that isn't translated is only counted, while one
 * that differs wrongly from the English is a fault.
 */
using System.Text.RegularExpressions;

namespace Velmora.Tools;

/// <summary>Compares the texts of every language with the English ones: one folder a language, one file a subject.</summary>
public sealed partial class TextCheck
{
    /// <summary>Fewer words may be a name or a cry that other languages share.</summary>
    const int SentenceWords = 3;

    readonly string folder;
    readonly Dictionary<string, string> english;
    readonly Dictionary<string, int> missing = [];

    /// <summary>What would show a player a wrong text.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>By language and subject, how many texts still show in English.</summary>
    public IReadOnlyDictionary<string, int> Missing => missing;

    public TextCheck(string folder)
    {
        this.folder = folder;
        // This must come before the loop, since Check looks up each term here.
        english = Read("en").ToDictionary(text => text.Key, text => text.Value.Text);
        foreach (var language in Languages.Supported) Check(language);
    }

    void Check(LanguageFacts language)
    {
        var texts = Read(language.Code);
        foreach (var (term, (text, place)) in texts)
        {
            if (!english.TryGetValue(term, out var original))
            {
                Faults.Add($"{place}: \"{term}\" has no English text.");
                continue;
            }
            // Order and repetition don't count: "{0} of {1}" matches "{1}: {0}, {0}", but a lost
            // {1} is a fault.
            if (!Parts(original).SequenceEqual(Parts(text)))
                Faults.Add($"{place}: \"{term}\" has other placeholders or tags than in English: {text}");
            // "Tap to play" left as it is has three words and is reported; "Play now" has two and
            // passes.
            if (language.Language != Language.English && text == original && Word().Count(text) >= SentenceWords)
                Faults.Add($"{place}: \"{term}\" is still the English sentence.");
            CheckForms(language.Language, original, text, $"{place}: \"{term}\"");
        }

        // Goes by the English files, so a subject the language has no file for is counted in full.
        // A term is found in whichever of the language's files it stands.
        foreach (var subject in Directory.GetFiles(Path.Combine(folder, "en"), "*.tsv").Select(Path.GetFileNameWithoutExtension))
        {
            var count = Lines("en", subject!).Count(line => !texts.ContainsKey(line.Term));
            if (count > 0) missing[$"{language.Code}/{subject}"] = count;
        }
    }

    void CheckForms(Language language, string original, string text, string place)
    {
        // A text without a marker is wrong only if the English has one and the language has more
        // than one form. With a marker, each form of the language needs some text.
        if (!Plurals.Marker().IsMatch(text))
        {
            if (Plurals.Marker().IsMatch(original) && Plurals.FormsOf(language).Count > 1) Faults.Add($"{place} has no plural forms.");
            return;
        }
        foreach (var form in Plurals.FormsOf(language))
        {
            if (Plurals.Section(text, form).Trim().Length == 0) Faults.Add($"{place} has nothing for \"{form}\".");
        }
    }

    Dictionary<string, (string Text, string Place)> Read(string code)
    {
        var texts = new Dictionary<string, (string, string)>();
        // A language without a folder has no faults here; all its texts count as missing.
        if (!Directory.Exists(Path.Combine(folder, code))) return texts;
        foreach (var path in Directory.GetFiles(Path.Combine(folder, code), "*.tsv").Order(StringComparer.Ordinal))
        {
            var subject = Path.GetFileNameWithoutExtension(path);
            foreach (var (term, text, number) in Lines(code, subject))
            {
                var place = $"{code}/{subject}.tsv:{number}";
                // Terms must be unique across all files of a language, not just within one. The
                // first in ordinal file order is kept.
                if (text.Length == 0) Faults.Add($"{place}: a line is a term, a tab and its text.");
                else if (!texts.TryAdd(term, (text, place))) Faults.Add($"{place}: \"{term}\" stands twice.");
            }
        }
        return texts;
    }

    /// <summary>
    /// Numbers count from 1 and include every line. A line with no tab, or with nothing before it,
    /// comes back with an empty text, which Read reports; so does a blank line. Only the first tab
    /// divides, later ones stay in the text.
    /// </summary>
    IEnumerable<(string Term, string Text, int Number)> Lines(string code, string subject)
    {
        var number = 0;
        foreach (var line in File.ReadLines(Path.Combine(folder, code, subject + ".tsv")))
        {
            number++;
            var tab = line.IndexOf('\t');
            yield return tab > 0 ? (line[..tab], line[(tab + 1)..].Trim(), number) : (line, "", number);
        }
    }

    /// <summary>Placeholders and tags, each once: a plural form may do without its number.</summary>
    static IEnumerable<string> Parts(string text) =>
        PlaceholderOrTag().Matches(text).Select(match => match.Value).Distinct().Order(StringComparer.Ordinal);

    /// <summary>
    /// A tag is compared with its attributes, so a changed colour value counts as a different tag.
    /// </summary>
    [GeneratedRegex(@"\{[^}]*\}|</?(color|br)[^>]*>")]
    private static partial Regex PlaceholderOrTag();

    /// <summary>
    /// Counts runs of two or more letters at the start or after a space: "It's a cat" has two, "It"
    /// and "cat".
    /// </summary>
    [GeneratedRegex(@"(?<=^| )\p{L}{2,}")]
    private static partial Regex Word();
}
