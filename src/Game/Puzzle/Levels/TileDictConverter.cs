using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velmora.Game.Puzzle;

/// <summary>Writes a level's cells as an object of layers, each an object from cell to cell text.</summary>
public sealed class TileDictConverter : JsonConverter<TileMap>
{
    public override TileMap Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        var map = new TileMap();
        while (NextKey(ref reader) is { } layer)
        {
            var cells = new OrderedDictionary<int, TileInfo>();
            map.Add(layer, cells);
            while (NextKey(ref reader) is { } cell) cells.Add(cell, TileInfo.Parse(reader.GetString() ?? ""));
        }
        return map;
    }

    public override void Write(Utf8JsonWriter writer, TileMap value, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        foreach (var (layer, cells) in value)
        {
            writer.WriteStartObject(Text(layer));
            foreach (var (cell, tile) in cells) writer.WriteString(Text(cell), tile.ToText());
            writer.WriteEndObject();
        }
        writer.WriteEndObject();
    }

    /// <summary>The next property's name, with the reader on its value; null at the object's end.</summary>
    static int? NextKey(ref Utf8JsonReader reader)
    {
        reader.Read();
        if (reader.TokenType == JsonTokenType.EndObject) return null;
        var key = int.Parse(reader.GetString()!, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);
        reader.Read();
        return key;
    }

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
