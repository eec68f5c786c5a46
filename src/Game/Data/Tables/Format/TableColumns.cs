using System.Reflection;

namespace Velmora.Game;

/// <summary>The columns of a row, or the lists of a table: the settable properties of its class, by name.</summary>
public sealed class TableColumns
{
    readonly Column[] columns;

    public TableColumns(Type type)
    {
        columns =
        [
            .. from property in type.GetProperties(BindingFlags.Public | BindingFlags.Instance)
            where property.CanWrite
            select new Column(property.Name, Storage(property)),
        ];
    }

    public IReadOnlyList<Column> All => columns;

    /// <summary>By exact name, else ignoring case. The columns of a row mostly come in order: the search starts at a guess.</summary>
    public Column? Find(ref System.Text.Json.Utf8JsonReader member, int guess)
    {
        if (guess < columns.Length && member.ValueTextEquals(columns[guess].Name)) return columns[guess];
        foreach (var column in columns)
            if (member.ValueTextEquals(column.Name)) return column;
        var name = member.GetString();
        return Array.Find(columns, column => column.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
    }

    public sealed record Column(string Name, FieldInfo Field)
    {
        public Type Type => Field.FieldType;
    }

    /// <summary>Writing to the field behind a property spares compiling an accessor for each column at every start.</summary>
    static FieldInfo Storage(PropertyInfo property) =>
        property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", BindingFlags.NonPublic | BindingFlags.Instance)
        ?? throw new InvalidOperationException($"{property.DeclaringType.Name}.{property.Name} is no column: it computes its value.");
}
