namespace Velmora.Platform;

/// <summary>
/// Everything lies beside the game already, so a fetch only takes its time and is then remembered.
/// <paramref name="sizeOf"/> tells the bytes of a pack, or 0 for what comes with the game.
/// </summary>
public sealed class LocalDownloads(GameHost host, Func<bool> isOnline, Func<string, long> sizeOf) : IDownloads
{
    readonly string file = Path.Combine(host.Folder, "downloads.txt");
    HashSet<string>? fetched;

    /// <summary>Bytes in a second; at 0 nothing moves.</summary>
    public double Speed { get; set; } = 8 << 20;

    /// <summary>An address where nothing can be fetched, for trials.</summary>
    public string? BrokenAddress { get; set; }

    HashSet<string> Fetched => fetched ??= File.Exists(file) ? [.. File.ReadAllLines(file)] : [];

    public long MissingSize(string key) => Fetched.Contains(key) ? 0 : sizeOf(key);

    public IDownload Fetch(string key, string address)
    {
        var download = new Download { Length = MissingSize(key), LastLook = host.Seconds() };
        host.Post(Advance);
        return download;

        void Advance()
        {
            if (download.IsGivenUp) return;
            download.Error = address == BrokenAddress ? $"{address} doesn't answer" : isOnline() ? null : "No connection";
            if (download.Error != null) return;
            download.DownloadedLength = Math.Min(
                download.Length, download.DownloadedLength + (long)((host.Seconds() - download.LastLook) * Speed));
            download.LastLook = host.Seconds();
            download.IsDone = download.DownloadedLength == download.Length;
            if (download.IsDone) Remember(key);
            else host.Post(Advance);
        }
    }

    void Remember(string key)
    {
        if (!Fetched.Add(key)) return;
        try
        {
            Directory.CreateDirectory(host.Folder);
            File.AppendAllText(file, key + "\n");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            host.Report($"A download can't be noted in {file}: {e.Message}");
        }
    }

    sealed class Download : IDownload
    {
        public long Length, DownloadedLength;
        public double LastLook;
        public bool IsGivenUp;

        long IDownload.DownloadedLength => DownloadedLength;

        public float Percent => Length == 0 ? 1 : (float)DownloadedLength / Length;

        public bool IsDone { get; set; }

        public string? Error { get; set; }

        public void Dispose() => IsGivenUp = true;
    }
}
