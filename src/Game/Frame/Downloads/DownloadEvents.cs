/*
 * Carries news of a download from its task to the listeners. Create copies the id, key and user
 * data, because the event is delivered later, when the task may already have left the list. The
 * event component releases the instance once its handlers have run, so a listener must copy what
 * it wants to keep.
 */
namespace Velmora.Game.Frame;

/// <summary>News of one download; listeners look for their key.</summary>
public abstract class DownloadEventArgs<T> : GameEventArgs<T> where T : DownloadEventArgs<T>, new()
{
    public int SerialId { get; private set; }

    public string DownloadKey { get; private set; } = "";

    public object? UserData { get; private set; }

    public static T Create(DownloadTask task)
    {
        var args = Acquire();
        args.SerialId = task.SerialId;
        args.DownloadKey = task.DownloadKey;
        args.UserData = task.UserData;
        return args;
    }

    public override void Clear()
    {
        SerialId = 0;
        DownloadKey = "";
        // Lets go of the caller's object, which an idle instance would otherwise keep alive.
        UserData = null;
    }
}

public sealed class DownloadStartEventArgs : DownloadEventArgs<DownloadStartEventArgs>;

public sealed class DownloadUpdateEventArgs : DownloadEventArgs<DownloadUpdateEventArgs>
{
    /// <summary>In bytes.</summary>
    public long DownloadedLength { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Percent { get; private set; }

    public static DownloadUpdateEventArgs Create(DownloadTask task, long downloadedLength, float percent)
    {
        // The inherited Create fills the shared values; the two below are set on that same
        // instance.
        var args = Create(task);
        args.DownloadedLength = downloadedLength;
        args.Percent = percent;
        return args;
    }
}

public sealed class DownloadSuccessEventArgs : DownloadEventArgs<DownloadSuccessEventArgs>;

public sealed class DownloadFailureEventArgs : DownloadEventArgs<DownloadFailureEventArgs>
{
    public string ErrorMessage { get; private set; } = "";

    public static DownloadFailureEventArgs Create(DownloadTask task, string errorMessage)
    {
        var args = Create(task);
        args.ErrorMessage = errorMessage;
        return args;
    }
}
