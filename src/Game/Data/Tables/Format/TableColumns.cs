using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Velmora.Game.Data;

/// <summary>The columns of a row, or the lists of a table: the settable properties of its class, by name.</summary>
public sealed class TableColumns(Type type)
{
    readonly Column[] columns =
    [
        .. from property in WithoutFields(type).GetProperties(BindingFlags.Public | BindingFlags.Instance)
        where property.CanWrite
        select new Column(property.Name, Storage(property)),
    ];

    int next;

    public IReadOnlyList<Column> All => columns;

    /// <summary>
    /// By exact name, else ignoring case. Members mostly come in the columns' order, so the search goes on where the last one ended.
    /// </summary>
    public Column? Find(ref Utf8JsonReader member)
    {
        for (var tried = 0; tried < columns.Length; tried++)
        {
            if (next == columns.Length) next = 0;
            var column = columns[next++];
            if (member.ValueTextEquals(column.Utf8Name)) return column;
        }
        var name = member.GetString();
        return Array.Find(columns, column => column.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
    }

    public sealed class Column(string name, FieldInfo field)
    {
        public string Name => name;

        public Type Type { get; } = field.FieldType;

        public bool IsEnum { get; } = field.FieldType.IsEnum;

        internal byte[] Utf8Name { get; } = Encoding.UTF8.GetBytes(name);

        public object? Get(object row) => field.GetValue(row);

        public void Set(object row, object value) => field.SetValue(row, value);
    }

    /// <summary>A field would stay empty without a word. One that the game fills itself says so: [NonSerialized].</summary>
    static Type WithoutFields(Type type)
    {
        var fields = type.GetFields(BindingFlags.Public | BindingFlags.Instance);
        if (Array.Find(fields, field => !field.IsDefined(typeof(NonSerializedAttribute))) is not { } stray) return type;
        throw new InvalidOperationException($"{type.Name}.{stray.Name} is a field: a column has to be a property.");
    }

    /// <summary>Writing to the field behind a property spares compiling an accessor for each column at every start.</summary>
    static FieldInfo Storage(PropertyInfo property) =>
        property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", BindingFlags.NonPublic | BindingFlags.Instance)
        ?? throw new InvalidOperationException($"{property.DeclaringType.Name}.{property.Name} is no column: it computes its value.");
}
