/*
 * Turns a document's values into JSON and back, and lays changes over them. Both directions must
 * agree on each kind of value: an int comes back as a long, a double as a double. Maps nest, and
 * writing, reading and merging follow them by recursion.
 */
using System.Globalization;
using System.Text.Json;

namespace Velmora.Platform;

/// <summary>A document's values as text. A fraction keeps its point, so that 1.0 doesn't come back as a whole number.</summary>
static class DocumentText
{
    public static string Write(IReadOnlyDictionary<string, object> values)
    {
        using var stream = new MemoryStream();
        // Disposing the writer flushes it; the stream read earlier would lack the end of the text.
        using (var writer = new Utf8JsonWriter(stream)) WriteValues(writer, values);
        return System.Text.Encoding.UTF8.GetString(stream.ToArray());
    }

    public static Dictionary<string, object> Read(string text)
    {
        using var document = JsonDocument.Parse(text);
        return ReadValues(document.RootElement);
    }

    public static Dictionary<string, object> Merge(IReadOnlyDictionary<string, object> values, IReadOnlyDictionary<string, object> changes)
    {
        var merged = new Dictionary<string, object>(values);
        foreach (var (name, value) in changes)
        {
            // Only where both sides hold a map does the merge go deeper: {a: {x: 1, y: 2}} with
            // {a: {x: 5}} gives {a: {x: 5, y: 2}}, while {a: 3} replaces the whole map.
            merged[name] = value is IReadOnlyDictionary<string, object> inner
                && values.GetValueOrDefault(name) is IReadOnlyDictionary<string, object> known
                ? Merge(known, inner)
                : value;
        }
        return merged;
    }

    static void WriteValues(Utf8JsonWriter writer, IReadOnlyDictionary<string, object> values)
    {
        writer.WriteStartObject();
        foreach (var (name, value) in values)
        {
            writer.WritePropertyName(name);
            switch (value)
            {
                case string text: writer.WriteStringValue(text); break;
                case bool flag: writer.WriteBooleanValue(flag); break;
                case int number: writer.WriteNumberValue(number); break;
                case long number: writer.WriteNumberValue(number); break;
                case double number: writer.WriteRawValue(WithPoint(number)); break;
                case IReadOnlyDictionary<string, object> inner: WriteValues(writer, inner); break;
                // Null ends here too. Prepare catches this, and the whole commit fails before
                // anything is written.
                default: throw new ArgumentException($"A document can't hold {name}, a {value?.GetType().Name ?? "null"}.");
            }
        }
        writer.WriteEndObject();
    }

    static string WithPoint(double number)
    {
        string text = number.ToString(CultureInfo.InvariantCulture);
        // 3 becomes 3.0, but 1E+20 stays, since 1E+20.0 is no JSON.
        return text.AsSpan().IndexOfAny(".E") < 0 ? text + ".0" : text;
    }

    /// <summary>
    /// Arrays and null throw in GetBoolean, and a repeated name in ToDictionary;
    /// StoredDocument.Values then answers with no values. A whole number too big for a long becomes
    /// a double.
    /// </summary>
    public static Dictionary<string, object> ReadValues(JsonElement element) => element.EnumerateObject().ToDictionary(
        property => property.Name,
        property => property.Value.ValueKind switch
        {
            JsonValueKind.Object => ReadValues(property.Value),
            JsonValueKind.String => property.Value.GetString()!,
            JsonValueKind.Number => property.Value.TryGetInt64(out var whole) ? whole : (object)property.Value.GetDouble(),
            _ => property.Value.GetBoolean(),
        });
}
