/*
 * Turns a table object into JSON text by walking its columns twice: Write takes each column of the
 * table as a list of rows, and WriteRows takes the columns of the row class from the list's type
 * argument.
 */
using System.Collections;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Velmora.Tables;

/// <summary>Writes a table as the game reads it: one row a line, without the cells that hold their default.</summary>
static class TableWriter
{
    static readonly JsonSerializerOptions cells = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Write(object table)
    {
        var lists = new TableColumns(table.GetType()).All.Select(list => $"\"{list.Name}\": [\n{WriteRows((IList)list.Get(table)!)}\n]");
        return $"{{\n{string.Join(",\n", lists)}\n}}\n";
    }

    static string WriteRows(IList rows)
    {
        var columns = new TableColumns(rows.GetType().GetGenericArguments()[0]).All;
        return string.Join(",\n", rows.Cast<object>().Select(row => WriteRow(row, columns)));
    }

    static string WriteRow(object row, IReadOnlyList<TableColumns.Column> columns)
    {
        var text = new StringBuilder();
        foreach (var column in columns)
        {
            var value = column.Get(row);
            // Each constant matches only its own type, so an enum is written by name even when its
            // value is zero.
            if (value is null or "" or 0 or 0L or 0f or 0d or false) continue;
            text.Append(text.Length == 0 ? "{" : ",").Append($"\"{column.Name}\":");
            text.Append(JsonSerializer.Serialize(value is Enum ? value.ToString() : value, cells));
        }
        // A row with only defaults still becomes "{}", so the rows after it keep their positions.
        return text.Append(text.Length == 0 ? "{}" : "}").ToString();
    }
}
