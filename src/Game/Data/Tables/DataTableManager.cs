/*
 * Keeps one table per class, with the type as its key. Looking up a class without a table gives
 * null, and creating a second one throws.
 */
namespace Velmora.Game;

/// <summary>The game's tables, one of each class.</summary>
public sealed class DataTableManager
{
    readonly Dictionary<Type, object> dataTables = [];

    public int Count => dataTables.Count;

    public bool HasDataTable<T>() where T : class => dataTables.ContainsKey(typeof(T));

    public IDataTable<T>? GetDataTable<T>() where T : class => dataTables.GetValueOrDefault(typeof(T)) as IDataTable<T>;

    public IDataTable<T> CreateDataTable<T>() where T : class
    {
        var table = new DataTable<T>();
        // TryAdd leaves the registered table untouched when the class already has one.
        if (!dataTables.TryAdd(typeof(T), table))
            throw new InvalidOperationException($"Already exist data table '{typeof(T).FullName}'.");
        return table;
    }
}
