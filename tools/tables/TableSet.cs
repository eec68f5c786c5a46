namespace Velmora.Tables;

/// <summary>All tables together, by the names of their files.</summary>
public sealed class TableSet
{
    /// <summary>Ends the name of a second table of a class, to which a remote setting can switch.</summary>
    public const string Variant = "BTest";

    readonly SortedDictionary<string, object> tables = new(StringComparer.Ordinal);

    public IReadOnlyDictionary<string, object> All => tables;

    /// <summary>The tab-separated tables of the mini-games, as texts.</summary>
    public Dictionary<string, string> RowTexts { get; } = [];

    /// <summary>The texts of the dig's levels, by id.</summary>
    public Dictionary<int, string> DigLevels { get; } = [];

    /// <summary>Each row is its id, a comment and its own cells.</summary>
    public void AddRows(string name, IEnumerable<object[]> rows) =>
        RowTexts[name] = string.Concat(rows.Select(cells => $"\t{string.Join('\t', cells)}\n"));

    public T Get<T>() => (T)tables[typeof(T).Name];

    public void Add(object table) => Add(table.GetType().Name, table);

    public void Add(string name, object table) => tables[name] = table;

    /// <summary>A table is named after its class.</summary>
    public static Type TypeOf(string name)
    {
        var type = name.EndsWith(Variant) ? name[..^Variant.Length] : name;
        return typeof(DTLevelID).Assembly.GetType($"{typeof(DTLevelID).Namespace}.{type}")
            ?? throw new FormatException($"No class reads the table {name}.");
    }
}
