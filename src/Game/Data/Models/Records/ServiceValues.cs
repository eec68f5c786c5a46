using System.Text.Json;

namespace Velmora.Game.Data;

/// <summary>
/// One pass over the values that a model shares with the cloud save. Without a document it collects them; with one it takes
/// them back: each is converted at once, and they are assigned only when all have proved sound.
/// </summary>
public sealed class ServiceValues(IReadOnlyDictionary<string, object>? document = null)
{
    readonly List<Action> assignments = [];

    public Dictionary<string, object> Collected { get; } = [];

    public bool IsCollecting => document == null;

    /// <param name="least">Below this the game couldn't go on.</param>
    public void Int(string key, int present, Action<int> assign, int least = int.MinValue) =>
        Pass(key, () => present, assign, value => AsInt(value) >= least ? AsInt(value) : throw new FormatException($"below {least}"));

    /// <summary>In milliseconds from the first date there is.</summary>
    public void Date(string key, DateTime present, Action<DateTime> assign) =>
        Pass(key, () => (present - DateTime.MinValue).TotalMilliseconds, assign, value => value switch
        {
            int milliseconds => DateTime.MinValue.AddMilliseconds(milliseconds),
            long milliseconds => DateTime.MinValue.AddMilliseconds(milliseconds),
            double milliseconds => DateTime.MinValue.AddMilliseconds(milliseconds),
            _ => throw new FormatException("not a date"),
        });

    public void Bool(string key, bool present, Action<bool> assign) =>
        Pass(key, () => present, assign, value => value is bool flag ? flag : throw new FormatException("not a flag"));

    public void Text(string key, string? present, Action<string> assign) => Pass(key, () => present ?? "", assign, AsText);

    /// <summary>A text that holds the value as JSON.</summary>
    public void Json<T>(string key, T present, Action<T> assign, bool isIndented = false) where T : class =>
        Pass(
            key,
            () => RecordJson.Write(present, isIndented),
            assign,
            value => RecordJson.Read<T>(AsText(value)) ?? throw new FormatException("empty"));

    /// <summary>Happens between the values before it and those after it.</summary>
    public void Then(Action action)
    {
        if (IsCollecting) action();
        else assignments.Add(action);
    }

    public void Apply() => assignments.ForEach(assign => assign());

    void Pass<T>(string key, Func<object> write, Action<T> assign, Func<object, T> read)
    {
        if (document == null)
        {
            Collected.Add(key, write());
            return;
        }
        if (!document.TryGetValue(key, out var value)) return;
        try
        {
            var converted = read(value);
            assignments.Add(() => assign(converted));
        }
        catch (Exception e) when (e is FormatException or OverflowException or ArgumentException or JsonException)
        {
            throw new FormatException($"The cloud value {key} can't be read: {e.Message}", e);
        }
    }

    static int AsInt(object value) => value switch
    {
        int number => number,
        long number => checked((int)number),
        double number when number == Math.Truncate(number) => checked((int)number),
        _ => throw new FormatException("not a whole number"),
    };

    static string AsText(object value) => value as string ?? throw new FormatException("not a text");
}
