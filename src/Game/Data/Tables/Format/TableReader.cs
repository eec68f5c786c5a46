/*
 * Turns UTF-8 JSON into a table object by reflection. Read creates the table, ReadLists matches
 * members to lists, ReadRows builds the rows of one list, and ReadRow fills a row through
 * ReadCell. They all advance one shared reader, so each must leave it on the last token of what it
 * consumed. The list, row and column fields follow along so that Place can tell where a fault
 * happened.
 */
using System.Collections;
using System.Text.Json;

namespace Velmora.Game.Data;

/// <summary>
/// Reads a table from its JSON text: one object whose members are the lists of the table's class, each an array of rows.
/// Members that no property matches are skipped, properties without a member keep their default.
/// </summary>
public ref struct TableReader
{
    readonly string table;
    Utf8JsonReader json;
    string list = "", column = "";
    int row;

    TableReader(string table, ReadOnlySpan<byte> text)
    {
        this.table = table;
        json = new(text);
    }

    /// <summary>Fails with a <see cref="TableException"/> that names the place of the fault.</summary>
    public static T Read<T>(string table, ReadOnlySpan<byte> text) where T : class, new() => (T)Read(typeof(T), table, text);

    public static object Read(Type type, string table, ReadOnlySpan<byte> text)
    {
        // Declared outside the try so that the catch can still ask where reading stopped.
        var reader = new TableReader(table, text);
        try
        {
            var result = Activator.CreateInstance(type)!;
            reader.ReadLists(result);
            return result;
        }
        catch (Exception fault) when (fault is JsonException or FormatException or InvalidOperationException or ArgumentException)
        {
            // The reader's getters throw InvalidOperationException on a token of the wrong kind,
            // and Enum.Parse throws ArgumentException on an unknown name; both arrive here.
            throw new TableException(reader.Place() + ": " + fault.Message, fault);
        }
    }

    void ReadLists(object result)
    {
        var lists = new TableColumns(result.GetType());
        Expect(JsonTokenType.StartObject, "the table");
        while (NextMember())
        {
            if (lists.Find(ref json) is not { } member)
            {
                json.Skip();
                continue;
            }
            list = member.Name;
            // Set replaces the whole list, so of two members with the same name the later one
            // wins.
            member.Set(result, ReadRows(member.Type));
            (list, row) = ("", 0);
        }
        if (json.Read()) throw new FormatException("text follows the table");
    }

    IList ReadRows(Type type)
    {
        var rows = (IList)Activator.CreateInstance(type)!;
        var rowType = type.GetGenericArguments()[0];
        // Shared by all rows of the list, so reflection runs once and the column search carries on
        // from row to row.
        var columns = new TableColumns(rowType);
        Expect(JsonTokenType.StartArray, "a list of rows");
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
        {
            // Counted before the check, so rows are numbered from 1 and a third entry that is no
            // object is reported as row 3.
            row++;
            if (json.TokenType != JsonTokenType.StartObject) throw new FormatException("a row is expected");
            rows.Add(ReadRow(Activator.CreateInstance(rowType)!, columns));
        }
        return rows;
    }

    object ReadRow(object result, TableColumns columns)
    {
        while (NextMember())
        {
            if (columns.Find(ref json) is not { } member)
            {
                json.Skip();
                continue;
            }
            column = member.Name;
            json.Read();
            // A null cell leaves the property's default. If ReadCell throws, column is still set
            // and Place can name it.
            if (json.TokenType != JsonTokenType.Null) member.Set(result, ReadCell(member));
            column = "";
        }
        return result;
    }

    object ReadCell(TableColumns.Column column)
    {
        var type = column.Type;
        if (type == typeof(string)) return json.GetString()!;
        if (type == typeof(int)) return json.GetInt32();
        if (column.IsEnum)
        {
            // Names match in any case; a number is taken even if the enum defines no such value.
            return json.TokenType == JsonTokenType.String
                ? Enum.Parse(type, json.GetString()!, true)
                : Enum.ToObject(type, json.GetInt32());
        }
        if (type == typeof(float)) return json.GetSingle();
        if (type == typeof(double)) return json.GetDouble();
        if (type == typeof(long)) return json.GetInt64();
        if (type == typeof(bool)) return json.GetBoolean();
        if (type == typeof(int[])) return ReadNumbers();
        throw new InvalidOperationException($"no cell can hold a {type.Name}");
    }

    int[] ReadNumbers()
    {
        if (json.TokenType != JsonTokenType.StartArray) throw new FormatException("a list of numbers is expected");
        List<int> numbers = [];
        while (json.Read() && json.TokenType != JsonTokenType.EndArray) numbers.Add(json.GetInt32());
        return [.. numbers];
    }

    /// <summary>
    /// False on the closing brace, which ends the loops of ReadLists and ReadRow.
    /// </summary>
    bool NextMember() => json.Read() && json.TokenType == JsonTokenType.PropertyName;

    void Expect(JsonTokenType type, string what)
    {
        if (!json.Read() || json.TokenType != type) throw new FormatException($"{what} is expected");
    }

    readonly string Place()
    {
        var place = table;
        if (list != "") place += $", {list}";
        if (row > 0) place += $", row {row}";
        if (column != "") place += $", column {column}";
        return place;
    }
}
