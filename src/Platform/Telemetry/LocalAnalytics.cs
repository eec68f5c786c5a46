/*
 * Keeps each recorded event twice: in a list in memory that Events exposes, and as a dated line
 * appended to a log file in the host's folder. Record fills the list first, so a failed write is
 * only reported to the host and the event is still listed. AnalyticsEvent supplies the text of the
 * line.
 */
using System.Globalization;
using System.Text;

namespace Velmora.Platform;

/// <summary>Writes each event as a line of a log in the user's data folder. Nothing leaves the machine.</summary>
public sealed class LocalAnalytics(GameHost host, string fileName) : IAnalytics
{
    const int Kept = 2000;
    const long LongestLog = 4 << 20;

    readonly List<AnalyticsEvent> events = [];
    readonly string file = Path.Combine(host.Folder, fileName);

    /// <summary>The latest events, oldest first.</summary>
    public IReadOnlyList<AnalyticsEvent> Events => events;

    public void Record(string name, IReadOnlyList<(string Name, object Value)> parameters)
    {
        // At 2000 events the oldest 1000 go in one step, so the list swings between 1000 and 2000
        // and isn't shifted at each call.
        if (events.Count >= Kept) events.RemoveRange(0, Kept / 2);
        var latest = new AnalyticsEvent(name, parameters);
        events.Add(latest);
        try
        {
            Directory.CreateDirectory(host.Folder);
            // The length is tested before the append, so a log may pass 4 MiB (4 << 20 bytes) by
            // its last line. Moving it replaces the previous .old file, which leaves two files at
            // most.
            if (new FileInfo(file) is { Exists: true, Length: > LongestLog }) File.Move(file, file + ".old", overwrite: true);
            File.AppendAllText(file, string.Create(CultureInfo.InvariantCulture, $"{host.Now():yyyy-MM-dd HH:mm:ss} {latest}\n"));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            host.Report($"An event can't be written to {file}: {e.Message}");
        }
    }
}

public sealed record AnalyticsEvent(string Name, IReadOnlyList<(string Name, object Value)> Parameters)
{
    /// <summary>
    /// An unknown name gives null, because the default tuple has a null value; of two equal names
    /// the first counts.
    /// </summary>
    public object? this[string parameter] => Parameters.FirstOrDefault(known => known.Name == parameter).Value;

    public override string ToString()
    {
        var text = new StringBuilder(Name);
        foreach (var (name, value) in Parameters) text.Append(CultureInfo.InvariantCulture, $" {name}={value}");
        // A line break inside a value would split the event over two lines of the log.
        return text.Replace('\n', ' ').ToString();
    }
}
