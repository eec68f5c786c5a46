/*
 * Tells listeners a document's values at first and whenever its text differs from what they last
 * heard. Look runs once a frame while anybody listens and, at most every quarter second, queues
 * one read of all their documents. A database that tells of changes calls Changed instead, and
 * Look then reads only after a miss. Both ways go through ReadFor, whose answer reaches each
 * listener's Tell on the game's thread.
 */
namespace Velmora.Platform;

partial class DocumentStore
{
    const double SecondsBetweenLooks = 0.25;

    /// <summary>Replaced as a whole, so that any thread may read it.</summary>
    volatile Listener[] listeners = [];

    double nextLook;
    bool isLooking, isReading, hasMissed;

    /// <summary>The database says by itself what has changed; else it is asked four times a second.</summary>
    protected virtual bool TellsOfChanges => false;

    public IDisposable Listen(string path, Action<IReadOnlyDictionary<string, object>?> changed)
    {
        var listener = new Listener(this, path, changed);
        listeners = [.. listeners, listener];
        (nextLook, hasMissed) = (0, true);
        if (!isLooking) host.Post(Look);
        isLooking = true;
        BeginHearing();
        return listener;
    }

    protected virtual void BeginHearing() { }

    /// <summary>From any thread: this document has changed, or without a path any may have.</summary>
    protected void Changed(string? path)
    {
        var concerned = Array.FindAll(listeners, listener => path == null || listener.Path == path);
        if (concerned.Length > 0) ReadFor(concerned);
    }

    /// <summary>Runs in every frame while somebody listens.</summary>
    void Look()
    {
        isLooking = listeners.Length > 0;
        if (!isLooking) return;
        host.Post(Look);
        // An unusable store returns before hasMissed is cleared, so even one that tells of changes
        // reads everything again once it is back.
        if (host.Seconds() < nextLook || isReading || !IsUsable || TellsOfChanges && !hasMissed) return;
        (nextLook, isReading, hasMissed) = (host.Seconds() + SecondsBetweenLooks, true, false);
        ReadFor(listeners, () => isReading = false);
    }

    void ReadFor(Listener[] concerned, Action? done = null) => Queue(_ => Array.ConvertAll(concerned, one => Find(one.Path)), found =>
    {
        // Runs after a failed read too, or isReading would stay true and stop the looks.
        done?.Invoke();
        if (found == null || !IsUsable)
        {
            hasMissed = true;
            return;
        }
        foreach (var (listener, document) in concerned.Zip(found)) listener.Tell(document);
    });

    sealed class Listener(DocumentStore owner, string path, Action<IReadOnlyDictionary<string, object>?> changed) : IDisposable
    {
        string? known;
        bool hasTold;

        public string Path => path;

        public void Tell(StoredDocument? document)
        {
            // Without hasTold, a missing document would not be told at first, as both texts are
            // null. A listener disposed while the read was under way hears nothing.
            if (hasTold && document?.Text == known || !owner.listeners.Contains(this)) return;
            (hasTold, known) = (true, document?.Text);
            try
            {
                changed(document?.Values);
            }
            catch (Exception fault)
            {
                owner.Host.Report($"A listener to {path} failed: {fault}");
            }
        }

        public void Dispose() => owner.listeners = Array.FindAll(owner.listeners, other => other != this);
    }
}
