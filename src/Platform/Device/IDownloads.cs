namespace Velmora.Platform;

/// <summary>Content that doesn't come with the game.</summary>
public interface IDownloads
{
    /// <summary>The bytes still to fetch; 0 for what is here.</summary>
    long MissingSize(string key);

    IDownload Fetch(string key, string address);
}

/// <summary>A download under way; disposing it gives it up.</summary>
public interface IDownload : IDisposable
{
    long DownloadedLength { get; }

    /// <summary>From 0 to 1.</summary>
    float Percent { get; }

    bool IsDone { get; }

    /// <summary>Why it failed; null while it goes well.</summary>
    string? Error { get; }
}
