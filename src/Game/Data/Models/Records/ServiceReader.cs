/*
 * Takes values out of a cloud document in two phases. The typed methods look up a key, convert its
 * value and queue an assignment through Read; nothing reaches the caller's targets until Apply
 * runs the queue. A value of the wrong form throws during the first phase, so Apply must be called
 * only after every read has returned.
 */
using System.Text.Json;

namespace Velmora.Game;

/// <summary>Reads a cloud document: converts each value at once, and assigns them only when all have proved sound.</summary>
public sealed class ServiceReader(IReadOnlyDictionary<string, object> document)
{
    readonly List<Action> assignments = [];

    /// <summary>
    /// A double counts if it has no fraction: 3.0 gives 3, 3.5 is refused. A number beyond the int
    /// range overflows in the checked cast instead of wrapping round.
    /// </summary>
    public void Int(string key, Action<int> assign) => Read(key, assign, value => value switch
    {
        int number => number,
        long number => checked((int)number),
        double number when number == Math.Truncate(number) => checked((int)number),
        _ => throw new FormatException("not a whole number"),
    });

    /// <summary>In milliseconds from the first date there is.</summary>
    public void Date(string key, Action<DateTime> assign) => Read(key, assign, value => value switch
    {
        int milliseconds => DateTime.MinValue.AddMilliseconds(milliseconds),
        long milliseconds => DateTime.MinValue.AddMilliseconds(milliseconds),
        double milliseconds => DateTime.MinValue.AddMilliseconds(milliseconds),
        _ => throw new FormatException("not a date"),
    });

    public void Bool(string key, Action<bool> assign) => Read(key, assign, value => value is bool flag ? flag : throw new FormatException("not a flag"));

    public void Text(string key, Action<string> assign) => Read(key, assign, AsText);

    /// <summary>A text that holds a value as JSON.</summary>
    public void Json<T>(string key, Action<T> assign) where T : class =>
        Read(key, assign, value => RecordJson.Read<T>(AsText(value)) ?? throw new FormatException("empty"));

    /// <summary>Runs with the assignments, in its turn.</summary>
    public void Then(Action action) => assignments.Add(action);

    public void Apply() => assignments.ForEach(assign => assign());

    void Read<T>(string key, Action<T> assign, Func<object, T> convert)
    {
        // A missing key is no error: nothing is queued, so the target keeps its present value.
        if (!document.TryGetValue(key, out var value)) return;
        try
        {
            var converted = convert(value);
            assignments.Add(() => assign(converted));
        }
        catch (Exception e) when (e is FormatException or OverflowException or ArgumentException or JsonException)
        {
            // Bad form, overflow, a date out of range and broken JSON all leave as one exception
            // type that names the key, so callers have a single type to catch.
            throw new FormatException($"The cloud value {key} can't be read: {e.Message}", e);
        }
    }

    static string AsText(object value) => value as string ?? throw new FormatException("not a text");
}
