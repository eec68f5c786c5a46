namespace Velmora.Game.Data;

/// <summary>The tab-separated tables of the mini-games, by name. Each is small, and is read when it is first asked for.</summary>
/// <param name="read">The text of a table; null where there is none.</param>
/// <param name="report">Hears once of each table that is missing or broken.</param>
public sealed class RowTables(Func<string, string?> read, Action<string> report)
{
    readonly Dictionary<(Type, string), object> tables = [];

    public RowTables() : this(name => Stage.Current.Assets.ReadText(FileOf(name)), fault => Log.Error(fault)) { }

    public static RowTables Current => Stage.Current.Single<RowTables>();

    /// <summary>Below the content folder.</summary>
    public static string FileOf(string name) => $"Tables/Rows/{name}.tsv";

    public RowTable<T> Get<T>(string name) where T : DataRowBase, new()
    {
        if (tables.TryGetValue((typeof(T), name), out var known)) return (RowTable<T>)known;
        var text = read(name);
        var table = new RowTable<T>(text ?? "");
        if ((text == null ? "it is missing" : table.Fault) is { } fault) report($"table {name}, {fault}");
        tables[(typeof(T), name)] = table;
        return table;
    }
}
