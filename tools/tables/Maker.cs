using System.Text;
using Velmora.Game.Dig;

namespace Velmora.Tables;

/// <summary>Makes every table from its sources, and gathers the English of the terms that the tables name.</summary>
public sealed class Maker
{
    readonly string project;
    readonly Dictionary<string, SortedDictionary<string, string>> textsBySubject = [];

    Maker(string project) => this.project = project;

    public TableSet Tables { get; } = new();

    /// <summary>What stands in the project's files, by path.</summary>
    public IEnumerable<(string Path, string Text)> Files =>
    [
        .. Tables.All.Select(table => ($"content/Tables/{table.Key}.json", TableWriter.Write(table.Value))),
        .. Tables.RowTexts.Select(table => ($"content/{RowTables.FileOf(table.Key)}", table.Value)),
        .. Tables.DigLevels.Select(level => ($"content/{HiddenTempleLevelData.FileOf(level.Key)}", level.Value)),
        .. textsBySubject.Select(subject => ($"tools/texts/en/{subject.Key}.tsv", WriteTexts(subject.Value))),
    ];

    public static Maker MakeAll(string project)
    {
        var maker = new Maker(project);
        LevelMaker.Make(maker);
        ThemeMaker.Make(maker);
        ShopMaker.Make(maker);
        SeasonPackMaker.Make(maker);
        LadderMaker.Make(maker);
        KitchenMaker.Make(maker);
        CardMaker.Make(maker);
        CalendarMaker.Make(maker);
        ObjectiveMaker.Make(maker);
        StoryMaker.Make(maker);
        ReminderMaker.Make(maker);
        NameMaker.Make(maker);
        MergeMaker.Make(maker);
        DigMaker.Make(maker);
        return maker;
    }

    internal IEnumerable<Sheet.Line> Read(string source) => new Sheet(Path.Combine(project, "tools/tables/sources", source + ".tsv")).Lines;

    /// <summary>The steps of one reward ladder.</summary>
    internal Sheet.Line[] Ladder(string name) => [.. Read($"ladders/{name}")];

    /// <summary>What the level generator planned.</summary>
    internal IEnumerable<Sheet.Line> ReadPlan(string name) => new Sheet(Path.Combine(project, "content/Levels", name + ".tsv")).Lines;

    /// <summary>Gives a term its English, and gives the term back for the table.</summary>
    /// <param name="subject">The file of texts that it goes into; nobody else writes there.</param>
    internal string Text(string term, string english, string subject = "tables")
    {
        textsBySubject.TryAdd(subject, new(StringComparer.Ordinal));
        return AddText(textsBySubject[subject], term, english);
    }

    internal string StoryText(string term, string english) => Text(term, english, "story");

    /// <summary>Makes sure that a picture exists where a table names it.</summary>
    internal string Picture(string name) => IsPictured(name, "Figures/") ? name : Pictured(name, "Things/");

    /// <summary>Makes sure that somebody of the story has a face.</summary>
    internal string Person(string name) => Pictured(name, "People/");

    internal bool HasPerson(string name) => IsPictured(name, "People/");

    bool IsPictured(string name, string file) => File.Exists(Path.Combine(project, $"content/pictures/{file}{name}.webp"));

    string Pictured(string name, string file) => IsPictured(name, file)
        ? name
        : throw new FormatException($"There is no picture of {name}.");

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
