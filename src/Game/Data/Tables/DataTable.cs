namespace Velmora.Game.Data;

public interface IDataTable
{
    /// <summary>From the start of a read until its answer.</summary>
    bool IsLoading { get; }

    /// <summary>Forgets the rows.</summary>
    void Shutdown();
}

/// <summary>A table of one class: its rows, once they have been read.</summary>
public interface IDataTable<T> : IDataTable where T : class, new()
{
    /// <summary>Absent until a read has ended. One that failed leaves an empty table, so that the game goes on without its rows.</summary>
    T? Data { get; }

    /// <summary>
    /// Reads the table from the asset of that name, as a rule the name of its class. One of the actions runs, on a later frame.
    /// </summary>
    void ReadData(string dataTableAssetName, Action<T>? readDataSuccess = null, Action<string>? readDataFailure = null);

    /// <summary>Reads it at once.</summary>
    T ReadNow(string? dataTableAssetName = null);
}

sealed class DataTable<T> : IDataTable<T> where T : class, new()
{
    Load? load;

    public T? Data { get; private set; }

    public bool IsLoading => load != null;

    public void ReadData(string dataTableAssetName, Action<T>? readDataSuccess, Action<string>? readDataFailure)
    {
        load?.GiveUp();
        load = Stage.Current.Assets.Load(PathOf(dataTableAssetName), text => TableReader.Read<T>(dataTableAssetName, text), table =>
        {
            load = null;
            Data = table ?? new T();
            if (table != null) readDataSuccess?.Invoke(table);
            else readDataFailure?.Invoke(dataTableAssetName);
        });
    }

    public T ReadNow(string? dataTableAssetName)
    {
        var name = dataTableAssetName ?? typeof(T).Name;
        var text = Stage.Current.Assets.ReadBytes(PathOf(name)) ?? throw new TableException($"There is no table {name}.");
        return Data = TableReader.Read<T>(name, text);
    }

    public void Shutdown()
    {
        load?.GiveUp();
        load = null;
        Data = null;
    }

    static string PathOf(string name) => $"Tables/{name}.json";
}
