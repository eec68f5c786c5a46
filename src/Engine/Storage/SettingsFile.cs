using System.Globalization;
using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Velmora.Engine;

/// <summary>
/// The settings on disk: a text file that grows while the game runs, and a copy of it. Each save adds one batch of
/// lines, closed by its number and checksum, so a kill can at worst leave a batch without its end, which then never happened.
/// Old values are cleared out when the game closes, and in one that stays open for days whenever there are very many.
/// </summary>
sealed class SettingsFile : IDisposable
{
    const int RoomToGrow = 64 << 10;

    /// <summary>Some hundred levels. A start after a power cut reads it in less than half a second.</summary>
    const int LongestFile = 8 << 20;

    readonly string path, copyPath;
    readonly FileStream? claim; // null: the folder can only be read
    Dictionary<string, object> values = [];
    SafeFileHandle? file, copy;
    Task onDisk = Task.CompletedTask;
    long lastBatch;
    string? lastFault, diskFault;

    SettingsFile(string path, FileStream? claim, int player)
    {
        this.path = path;
        this.claim = claim;
        copyPath = path + ".copy";
        Player = player;
    }

    public int Player { get; }

    /// <summary>Neither file was sound: what was loaded is the batches that were.</summary>
    public bool HasGaps { get; private set; }

    /// <summary>This player's file, or the next one that no running game uses.</summary>
    public static SettingsFile Claim(string folder, int player)
    {
        Directory.CreateDirectory(folder);
        for (; ; player++)
        {
            string path = Path.Combine(folder, player == 1 ? "settings" : $"settings-{player}");
            if (TryClaim(path + ".lock") is { } claim) return new SettingsFile(path, claim, player);
        }
    }

    /// <summary>The first player's file in a folder that refuses a claim. Nothing is ever written to it.</summary>
    public static SettingsFile ReadOnly(string folder) => new(Path.Combine(folder, "settings"), null, player: 1);

    /// <summary>Reads the newest good copy, and sets damaged files aside.</summary>
    public Dictionary<string, object> Load()
    {
        Func<string, SettingsReading> read = claim == null ? SettingsReading.OfWhatOpens : SettingsReading.Of;
        SettingsReading main = read(path), spare = read(copyPath);
        var best = (spare.Sound, spare.LastBatch).CompareTo((main.Sound, main.LastBatch)) > 0 ? spare : main;
        lastBatch = best.LastBatch;
        values = best.Values;
        HasGaps = !best.Sound && values.Count > 0;
        if (claim == null) return values;

        if (!main.Sound) SetAside(path);
        if (!main.Clean && !spare.Sound) SetAside(copyPath);
        var areAlike = main.Clean && spare.Clean && main.LastBatch == spare.LastBatch;
        if (!areAlike || !Try(Open) || Crowded) Try(WriteAfresh);
        return values;
    }

    /// <param name="emptied">What stood in the files before must not stay there.</param>
    public bool Save(IReadOnlyCollection<string> changed, bool emptied) => claim != null && Try(() =>
    {
        if (emptied || file == null || copy == null)
        {
            WriteAfresh();
            return;
        }
        byte[] batch = Batch(changed, emptied: false);
        Append(file, batch);
        Append(copy, batch);
        lastBatch++;
        // the game doesn't wait for the disk: what is written here already survives its end
        SayIfDiskFailed();
        var written = file;
        onDisk = onDisk.ContinueWith(_ => CatchUp(written), TaskScheduler.Default);
        if (RandomAccess.GetLength(file) > LongestFile) Try(WriteAfresh); // where that fails, the long files hold everything
    });

    /// <summary>Removes both files, which a full disk allows too, and what was set aside or half written beside them.</summary>
    public void Erase() => Try(() =>
    {
        Close();
        foreach (var whole in new[] { copyPath, path })
        {
            string folder = Path.GetDirectoryName(whole)!, name = Path.GetFileName(whole);
            foreach (var pattern in new[] { $"{name}.damaged-*", $"{name}.new", name })
                Array.ForEach(Directory.GetFiles(folder, pattern), File.Delete);
        }
    });

    public void Dispose()
    {
        if (file != null && Crowded) Try(WriteAfresh);
        Close();
        claim?.Dispose();
    }

    /// <summary>A full disk must not end the game: the next save tries again. A fault that lasts is said once.</summary>
    bool Try(Action write)
    {
        try
        {
            write();
            lastFault = null;
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (e.Message != lastFault) Log.Error($"The settings can't be saved: {e.Message}");
            lastFault = e.Message;
            return false;
        }
    }

    void CatchUp(SafeFileHandle written)
    {
        try
        {
            RandomAccess.FlushToDisk(written);
        }
        catch (Exception e)
        {
            diskFault = e.Message;
        }
    }

    /// <summary>What was written may be lost in a power cut. The game's own thread says so, with its next save.</summary>
    void SayIfDiskFailed()
    {
        if (Interlocked.Exchange(ref diskFault, null) is { } fault) Log.Error($"The disk may not have kept a save: {fault}");
    }

    static FileStream? TryClaim(string path)
    {
        // a game that was just closed may need a moment to let go
        for (int attempt = 0; attempt < 10; attempt++)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(path))
            {
                Thread.Sleep(50);
            }
        }
        return null;
    }

    void SetAside(string path)
    {
        if (!File.Exists(path)) return;
        int number = 1;
        while (File.Exists($"{path}.damaged-{number}")) number++;
        Try(() => File.Copy(path, $"{path}.damaged-{number}"));
        Log.Warning($"The settings in {path} are damaged: kept as {path}.damaged-{number}, the newest good copy is used.");
    }

    bool Crowded => RandomAccess.GetLength(file!)
        > RoomToGrow + 2 * values.Sum(pair => pair.Key.Length + (pair.Value as string ?? "").Length);

    /// <summary>At every moment one of the two files is whole: the copy goes first.</summary>
    void WriteAfresh()
    {
        Close();
        byte[] batch = Batch(values.Keys, emptied: true);
        Replace(copyPath, batch);
        Replace(path, batch);
        lastBatch++;
        Open();
    }

    static void Replace(string path, byte[] content)
    {
        string fresh = path + ".new";
        using (var stream = new FileStream(fresh, FileMode.Create))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: content.Length > 100);
        }
        File.Move(fresh, path, overwrite: true);
    }

    void Open()
    {
        file = File.OpenHandle(path, FileMode.Open, FileAccess.Write);
        copy = File.OpenHandle(copyPath, FileMode.OpenOrCreate, FileAccess.Write);
    }

    static void Append(SafeFileHandle file, byte[] batch)
    {
        long length = RandomAccess.GetLength(file);
        try
        {
            RandomAccess.Write(file, batch, length);
        }
        catch
        {
            RandomAccess.SetLength(file, length);
            throw;
        }
    }

    void Close()
    {
        onDisk.Wait();
        SayIfDiskFailed();
        file?.Dispose();
        copy?.Dispose();
        file = copy = null;
    }

    byte[] Batch(IReadOnlyCollection<string> changed, bool emptied)
    {
        var text = new StringBuilder();
        if (emptied) text.Append("*\n");
        foreach (string key in changed)
        {
            string name = SettingsLine.Escape(key);
            text.Append(!values.TryGetValue(key, out var value) ? $"-{name}" : value switch
            {
                int number => string.Create(CultureInfo.InvariantCulture, $"i{name}\t{number}"),
                float number => string.Create(CultureInfo.InvariantCulture, $"f{name}\t{number}"),
                _ => $"s{name}\t{SettingsLine.Escape((string)value)}",
            }).Append('\n');
        }
        byte[] lines = Encoding.UTF8.GetBytes(text.ToString());
        return [.. lines, .. Encoding.UTF8.GetBytes(SettingsLine.End(lastBatch + 1, lines))];
    }
}
