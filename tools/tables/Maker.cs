using System.Text;

namespace Velmora.Tables;

/// <summary>Makes every table from its sources, and gathers the English of the terms that the tables name.</summary>
public sealed class Maker
{
    readonly string project;
    readonly SortedDictionary<string, string> tableTexts = new(StringComparer.Ordinal), storyTexts = new(StringComparer.Ordinal);

    Maker(string project) => this.project = project;

    public TableSet Tables { get; } = new();

    /// <summary>What stands in the project's files, by path.</summary>
    public IEnumerable<(string Path, string Text)> Files =>
    [
        .. Tables.All.Select(table => ($"content/Tables/{table.Key}.json", TableWriter.Write(table.Value))),
        ("tools/texts/en/tables.tsv", WriteTexts(tableTexts)),
        ("tools/texts/en/story.tsv", WriteTexts(storyTexts)),
    ];

    public static Maker MakeAll(string project)
    {
        var maker = new Maker(project);
        LevelMaker.Make(maker);
        ThemeMaker.Make(maker);
        ShopMaker.Make(maker);
        LadderMaker.Make(maker);
        KitchenMaker.Make(maker);
        CardMaker.Make(maker);
        CalendarMaker.Make(maker);
        ObjectiveMaker.Make(maker);
        StoryMaker.Make(maker);
        ReminderMaker.Make(maker);
        NameMaker.Make(maker);
        return maker;
    }

    internal IEnumerable<Sheet.Line> Read(string source) => new Sheet(Path.Combine(project, "tools/tables/sources", source + ".tsv")).Lines;

    /// <summary>What the level generator planned.</summary>
    internal IEnumerable<Sheet.Line> ReadPlan(string name) => new Sheet(Path.Combine(project, "content/Levels", name + ".tsv")).Lines;

    /// <summary>Gives a term its English, and gives the term back for the table.</summary>
    internal string Text(string term, string english) => AddText(tableTexts, term, english);

    internal string StoryText(string term, string english) => AddText(storyTexts, term, english);

    /// <summary>Makes sure that a picture exists where a table names it.</summary>
    internal string Picture(string name) => File.Exists(Path.Combine(project, "content/pictures/Things", name + ".webp"))
        ? name
        : throw new FormatException($"There is no picture {name}.");

    static string AddText(SortedDictionary<string, string> texts, string term, string english)
    {
        if (texts.TryGetValue(term, out var known) && known != english) throw new FormatException($"The term {term} has two texts.");
        texts[term] = english;
        return term;
    }

    static string WriteTexts(SortedDictionary<string, string> texts)
    {
        var text = new StringBuilder();
        foreach (var (term, english) in texts) text.Append(term).Append('\t').Append(english).Append('\n');
        return text.ToString();
    }
}
