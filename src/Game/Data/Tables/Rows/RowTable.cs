/*
 * Parses tab-separated text into rows once, in the constructor, then serves them by position, by
 * id or in sequence. Add puts each row into a list, for order, and a dictionary, for ids, so both
 * hold the same rows. A format or overflow error in a line sets Fault and ends the loop.
 */
using System.Collections;

namespace Velmora.Game.Data;

/// <summary>The rows of a tab-separated text, in its order. A broken line ends the reading; the rows before it stay.</summary>
public sealed class RowTable<T> : IReadOnlyList<T> where T : DataRowBase, new()
{
    readonly List<T> rows = [];
    readonly Dictionary<int, T> byId = [];

    public RowTable(string text)
    {
        // Dropping empty entries swallows the gap inside \r\n and keeps line[0] in range.
        foreach (var line in text.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries).Where(line => line[0] != '#'))
        {
            try
            {
                Add(line);
            }
            catch (Exception fault) when (fault is FormatException or OverflowException)
            {
                // Skipped lines aren't counted: after two good rows the fault names row 3.
                Fault = $"row {rows.Count + 1}: {fault.Message}";
                return;
            }
        }
    }

    /// <summary>What ended the reading early.</summary>
    public string? Fault { get; }

    public int Count => rows.Count;

    public T? MaxIdDataRow => rows.MaxBy(row => row.Id);

    T IReadOnlyList<T>.this[int index] => rows[index];

    public bool HasDataRow(int id) => byId.ContainsKey(id);

    public T? GetDataRow(int id) => byId.GetValueOrDefault(id);

    public IEnumerator<T> GetEnumerator() => rows.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    void Add(string line)
    {
        var row = new T();
        row.ParseDataRow(line);
        // Tested before the list grows, so a repeated id enters neither collection.
        if (!byId.TryAdd(row.Id, row)) throw new FormatException($"{row.Id} stands twice");
        rows.Add(row);
    }
}
