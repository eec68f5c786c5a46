/*
 * Loads the project's tables from content/Tables, taking each table's class from its file name,
 * and gathers them in a TableSet together with the row texts and the dig's levels.
 */
namespace Velmora.Tables;

/// <summary>The tables as they stand in the project's content.</summary>
public static class TableFolder
{
    public static TableSet ReadAll(string project)
    {
        var tables = new TableSet();
        // Stored by file name, not by class: a variant has the same class as its main table, and
        // one would replace the other.
        foreach (var name in Names(project)) tables.Add(name, Read(project, name));
        foreach (var file in Directory.GetFiles(Path.Combine(FolderIn(project), "Rows")))
            tables.RowTexts[Path.GetFileNameWithoutExtension(file)] = File.ReadAllText(file);
        // The key is made from what follows the last underscore in the file name.
        foreach (var file in Directory.GetFiles(Path.Combine(project, "content/Dig")))
            tables.DigLevels[RowCells.ToNumber(Path.GetFileNameWithoutExtension(file).Split('_')[^1])] = File.ReadAllText(file);
        return tables;
    }

    public static IEnumerable<string> Names(string project) =>
        Directory.GetFiles(FolderIn(project), "*.json")
            .Select(path => Path.GetFileNameWithoutExtension(path))
            .Order(StringComparer.Ordinal);

    public static object Read(string project, string name) =>
        TableReader.Read(TableSet.TypeOf(name), name, File.ReadAllBytes(Path.Combine(FolderIn(project), name + ".json")));

    static string FolderIn(string project) => Path.Combine(project, "content/Tables");
}
