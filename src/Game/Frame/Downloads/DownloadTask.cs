/*
 * Takes one fetch from its wait in the queue to its end. The download component calls Start once,
 * then Advance on each update until it returns true, then End. Advance needs the download that
 * Start sets.
 */
namespace Velmora.Game.Frame;

/// <summary>One piece of content that is to be fetched.</summary>
public sealed class DownloadTask(int serialId, string downloadKey, string tag, int priority, object? userData)
{
    double lastProgress;
    long lastLength;
    IDownload? download;

    public int SerialId => serialId;

    public string DownloadKey => downloadKey;

    public string Tag => tag;

    /// <summary>Higher ones start first.</summary>
    public int Priority => priority;

    public object? UserData => userData;

    public bool IsRunning => download != null;

    public float Progress => download?.Percent ?? 0;

    internal void Start()
    {
        // The address is read only now, so a task that waited uses the one in force after earlier
        // failures.
        download = Outside.Downloads.Fetch(downloadKey, DownloadUrlManager.DownloadUrl);
        // The start counts as progress; left at 0, a clock already past the timeout could fail the
        // task before its first bytes.
        lastProgress = Stage.Current.Clock.UnscaledTime;
        GameManager.Event.Fire(this, DownloadStartEventArgs.Create(this));
    }

    /// <summary>Tells how far it is; true once it has ended.</summary>
    internal bool Advance(float timeOut)
    {
        var now = Stage.Current.Clock.UnscaledTime;
        if (download!.DownloadedLength != lastLength) lastProgress = now;
        lastLength = download.DownloadedLength;
        if (download.IsDone)
        {
            GameManager.Event.Fire(this, DownloadSuccessEventArgs.Create(this));
            return true;
        }
        // The download's own error goes before the timeout. With a timeout of 30 and the last new
        // bytes seen at 100, the task fails at 130.
        if ((download.Error ?? (now - lastProgress >= timeOut ? "Timeout" : null)) is { } error)
        {
            DownloadUrlManager.SetRussiaFailCallBack();
            GameManager.Event.Fire(this, DownloadFailureEventArgs.Create(this, error));
            return true;
        }
        GameManager.Event.Fire(this, DownloadUpdateEventArgs.Create(this, lastLength, download.Percent));
        return false;
    }

    internal void End() => download?.Dispose();
}
