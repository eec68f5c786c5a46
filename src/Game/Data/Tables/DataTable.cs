namespace Velmora.Game;

/// <summary>A table as its readers see it.</summary>
public interface IDataTable<T> where T : class
{
    /// <summary>The rows and their lookups; absent until the table has been read.</summary>
    T? Data { get; }
}

sealed class DataTable<T> : IDataTable<T> where T : class
{
    public T? Data { get; internal set; }
}
