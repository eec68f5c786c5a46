using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

/// <summary>An item is a number, and as the key of a map its name. A name that this version doesn't know reads as none.</summary>
sealed class ItemNameConverter : JsonConverter<TotalItemType>
{
    public override TotalItemType Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        (TotalItemType)reader.GetInt32();

    public override void Write(Utf8JsonWriter writer, TotalItemType value, JsonSerializerOptions options) =>
        writer.WriteNumberValue((int)value);

    public override TotalItemType ReadAsPropertyName(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        Enum.TryParse(reader.GetString(), ignoreCase: true, out TotalItemType type) ? type : TotalItemType.None;

    public override void WriteAsPropertyName(Utf8JsonWriter writer, TotalItemType value, JsonSerializerOptions options) =>
        writer.WritePropertyName(value.ToString());
}
