/*
 * Registers each table under its class and hands it out by type. A table must be created and then
 * read before Get returns its rows; until then Get throws, while GetDataTable already gives the
 * table itself.
 */
namespace Velmora.Game.Data;

/// <summary>The configuration tables, one of each class.</summary>
public sealed class DataTableComponent : FrameworkComponent
{
    readonly Dictionary<Type, IDataTable> dataTables = [];

    /// <summary>The table's rows and lookups, for callers that come after the start-up has read it.</summary>
    public T Get<T>() where T : class, new() =>
        GetDataTable<T>()?.Data ?? throw new InvalidOperationException($"The table {typeof(T).Name} is not read yet.");

    /// <summary>
    /// True from creation on, even before the rows are read.
    /// </summary>
    public bool HasDataTable<T>() where T : class, new() => dataTables.ContainsKey(typeof(T));

    public IDataTable<T>? GetDataTable<T>() where T : class, new() => dataTables.GetValueOrDefault(typeof(T)) as IDataTable<T>;

    public IDataTable<T> CreateDataTable<T>() where T : class, new()
    {
        var table = new DataTable<T>();
        if (!dataTables.TryAdd(typeof(T), table))
            throw new InvalidOperationException($"Already exist data table '{typeof(T).FullName}'.");
        return table;
    }

    public bool DestroyDataTable<T>() where T : class, new()
    {
        if (!dataTables.Remove(typeof(T), out var table)) return false;
        // Gives up a load still under way, whose answer would otherwise fill a table that is no
        // longer registered.
        table.Shutdown();
        return true;
    }

    public override void Shutdown()
    {
        // Must come before Clear, which would only drop the references and leave loads running.
        foreach (var table in dataTables.Values) table.Shutdown();
        dataTables.Clear();
    }
}
