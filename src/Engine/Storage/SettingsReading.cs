/*
 * Rebuilds settings from the bytes of a file, and holds the line format that SettingsFile writes
 * with. Read gathers lines until one starting with '=' closes the batch; only if SettingsLine.Ends
 * confirms its number and checksum does Apply play the lines onto Values, later batches over
 * earlier ones. SettingsFile.Load compares two such readings to pick one and to decide whether to
 * rewrite the files.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace Velmora.Engine;

/// <summary>What a settings file holds, as far as it can be trusted.</summary>
sealed class SettingsReading
{
    public Dictionary<string, object> Values { get; } = [];

    /// <summary>
    /// Stays 0 until a whole batch is read; SettingsFile numbers its next batch from here.
    /// </summary>
    public long LastBatch { get; private set; }

    /// <summary>No batch is damaged; the last may lack its end.</summary>
    public bool Sound { get; private set; }

    /// <summary>
    /// Sound, with nothing after the last closing line. A batch appended behind a torn tail would
    /// be checked together with it and fail, so Load rewrites first.
    /// </summary>
    public bool Clean { get; private set; }

    public static SettingsReading Of(string path)
    {
        var reading = new SettingsReading();
        if (File.Exists(path)) reading.Read(File.ReadAllBytes(path));
        return reading;
    }

    /// <summary>A file that can't be opened counts as empty: only for those who won't write over it.</summary>
    public static SettingsReading OfWhatOpens(string path)
    {
        try
        {
            return Of(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return new SettingsReading();
        }
    }

    void Read(ReadOnlySpan<byte> bytes)
    {
        bool damaged = false;
        int start = 0, line = 0;
        while (bytes[line..].IndexOf((byte)'\n') is >= 0 and var length)
        {
            int next = line + length + 1;
            if (bytes[line] == '=')
            {
                var batch = bytes[start..line];
                if (SettingsLine.Ends(Encoding.UTF8.GetString(bytes[line..next]), batch, out long number))
                {
                    damaged |= !Apply(Encoding.UTF8.GetString(batch));
                    LastBatch = number;
                }
                else
                {
                    damaged = true;
                }
                // Moves on after a failed batch too, so the next one is checked from its own first
                // line.
                start = next;
            }
            line = next;
        }
        Sound = !damaged && LastBatch > 0;
        Clean = Sound && start == bytes.Length;
    }

    /// <summary>False: a line makes no sense although the batch is whole. The others count.</summary>
    bool Apply(string batch)
    {
        bool makesSense = true;
        foreach (var range in batch.AsSpan().Split('\n'))
        {
            var line = batch.AsSpan(range);
            if (line.IsEmpty) continue;
            int tab = line.IndexOf('\t');
            string key = SettingsLine.Unescape(tab < 0 ? line[1..] : line[1..tab]);
            // Without a tab, -1 + 1 makes this the whole line, letter included, which parses as no
            // number; so only 's' must check for the tab.
            var value = line[(tab + 1)..];
            switch (line[0])
            {
                case '*': Values.Clear(); break;
                case '-': Values.Remove(key); break;
                case 'i' when int.TryParse(value, CultureInfo.InvariantCulture, out int number): Values[key] = number; break;
                case 'f' when float.TryParse(value, CultureInfo.InvariantCulture, out float number): Values[key] = number; break;
                case 's' when tab >= 0: Values[key] = SettingsLine.Unescape(value); break;
                default: makesSense = false; break;
            }
        }
        return makesSense;
    }
}

/// <summary>How one line of the settings file is written.</summary>
static class SettingsLine
{
    /// <summary>
    /// Line breaks and tabs separate lines and fields, so neither may stand in a key or value.
    /// Backslashes are doubled first, or those added for the other two would double as well.
    /// </summary>
    public static string Escape(string text) => text.AsSpan().IndexOfAny("\\\n\t") < 0
        ? text
        : text.Replace("\\", "\\\\").Replace("\n", "\\n").Replace("\t", "\\t");

    public static string Unescape(ReadOnlySpan<char> text)
    {
        if (!text.Contains('\\')) return text.ToString();
        var plain = new StringBuilder(text.Length);
        for (int i = 0; i < text.Length; i++)
        {
            // Consuming the pair together keeps an escaped backslash before an n from turning into
            // a line break; a lone backslash at the end stays.
            plain.Append(text[i] != '\\' || i + 1 == text.Length ? text[i] : text[++i] switch { 'n' => '\n', 't' => '\t', var same => same });
        }
        return plain.ToString();
    }

    /// <summary>The line that closes a batch and proves it whole.</summary>
    public static string End(long number, ReadOnlySpan<byte> batch) => $"= {number} {Checksum(number, batch):x8}\n";

    /// <summary>
    /// Rebuilds the closing line from the parsed number and compares all of it, so a different
    /// spacing or spelling of the number fails too.
    /// </summary>
    public static bool Ends(string line, ReadOnlySpan<byte> batch, out long number) =>
        long.TryParse(line.Split(' ') is [_, var text, _] ? text : "", CultureInfo.InvariantCulture, out number)
        && line == End(number, batch);

    static uint Checksum(long number, ReadOnlySpan<byte> batch)
    {
        uint sum = BitOperations.Crc32C(uint.MaxValue, (ulong)number);
        foreach (ulong part in MemoryMarshal.Cast<byte, ulong>(batch)) sum = BitOperations.Crc32C(sum, part);
        // The bytes that fill no group of eight: of 20, two groups go above and 4 bytes here; of
        // 16, none are left.
        foreach (byte part in batch[^(batch.Length % 8)..]) sum = BitOperations.Crc32C(sum, part);
        return sum;
    }
}
