using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Velmora.Platform;

/// <summary>
/// Documents in a database. The game's calls wait in one line for a worker, so no frame ever waits for the database; the answers
/// come back on the game's thread. What differs between databases is below: finding, writing, and hearing of changes.
/// </summary>
public abstract partial class DocumentStore(GameHost host, Func<bool> isOnline) : IDocuments, IDisposable
{
    /// <summary>The longest wait between two tries of a transaction, in milliseconds: it doubles from the first to the last.</summary>
    const int FirstRest = 40, LastRest = 1000;

    readonly BlockingCollection<Action> line = [];
    readonly CancellationTokenSource closing = new();
    Thread? worker;
    string? lastFault;

    /// <summary>What goes wrong from now on, for trials.</summary>
    public DocumentTrouble Trouble { get; set; }

    /// <summary>How many seconds a call may wait for its turn, or try again, before it counts as failed.</summary>
    public double TimeOut { get; set; } = 10;

    /// <summary>As far as is known, a call would get through now.</summary>
    public virtual bool IsReachable => isOnline();

    /// <summary>Neither a lost connection nor a trial keeps a call from the database.</summary>
    public bool IsUsable => Trouble == DocumentTrouble.None && isOnline();

    protected GameHost Host => host;

    protected CancellationToken Closing => closing.Token;

    /// <summary>The work is done within the call, and only the answer comes later: game time then waits for the database.</summary>
    protected virtual bool WorksAtOnce => false;

    public void Read(string path, Action<DocumentReading> answer) => Call(_ => new DocumentReading(true, Find(path)?.Values), answer);

    public void Commit(IReadOnlyList<DocumentChange> changes, Action<bool>? answer = null)
    {
        var writings = Prepare(changes);
        Call(_ => writings is { Count: > 0 } && Write(writings), answer ?? (_ => { }));
    }

    public void Transact(string path, Func<IReadOnlyDictionary<string, object>?, DocumentChange?> decide, Action<bool> answer) =>
        Call(isLate =>
        {
            for (var rest = FirstRest; !isLate(); rest = Math.Min(2 * rest, LastRest))
            {
                var known = Find(path);
                var values = known?.Values;
                if (AskTheGame(() => decide(values) is { } change ? Prepare([change]) : null) is not { } writings) return false;
                if (Write(writings, unchanged: (path, known?.Version))) return true;
                // those who lost the race would otherwise all meet again
                Thread.Sleep(Random.Shared.Next(rest));
            }
            return false;
        }, answer);

    /// <summary>What still waits in the line gets a moment to leave; nobody hears its answer.</summary>
    public void Dispose()
    {
        if (closing.IsCancellationRequested) return;
        listeners = [];
        closing.Cancel();
        lock (line) line.CompleteAdding();
        if (worker == null) Close();
        else worker.Join(TimeSpan.FromSeconds(1));
    }

    /// <summary>Before each call: makes sure that there is a way to the database.</summary>
    protected virtual void Connect() { }

    protected abstract StoredDocument? Find(string path);

    /// <summary>All that is done inside happens whole or not at all, and nobody else writes these documents meanwhile.</summary>
    protected abstract bool Together(IEnumerable<string> paths, Func<bool> work);

    protected abstract void Put(string path, string text);

    protected abstract void Remove(string path);

    protected abstract void Close();

    /// <summary>One line for the log.</summary>
    protected virtual string Describe(Exception fault) => $"The documents failed: {fault.Message}";

    /// <summary>From any thread: the worker finds out what is wrong, and says it.</summary>
    protected void CheckConnection() => Queue(_ => Find(""), _ => { });

    /// <summary>From any thread. A fault that lasts is said once.</summary>
    protected void Report(Exception fault)
    {
        var text = Describe(fault);
        if (Interlocked.Exchange(ref lastFault, text) != text) host.Post(() => host.Report(text));
    }

    /// <summary>A failed call answers with the default of its type.</summary>
    /// <param name="work">Can ask whether its time is up.</param>
    void Call<T>(Func<Func<bool>, T> work, Action<T> answer)
    {
        if (Trouble == DocumentTrouble.Silence) host.After(TimeOut, () => answer(default!));
        else Queue(IsUsable ? work : null, answer);
    }

    /// <param name="work">None: the call fails, but in its turn.</param>
    void Queue<T>(Func<Func<bool>, T>? work, Action<T> answer)
    {
        var waiting = Stopwatch.StartNew();
        if (WorksAtOnce) Run();
        else HandToWorker(Run);

        bool IsLate() => waiting.Elapsed.TotalSeconds > TimeOut;

        void Run()
        {
            T result = default!;
            try
            {
                if (work != null && !IsLate())
                {
                    Connect();
                    result = work(IsLate);
                    lastFault = null;
                }
            }
            catch (Exception fault)
            {
                if (!closing.IsCancellationRequested) Report(fault);
            }
            host.Post(() => answer(result));
        }
    }

    void HandToWorker(Action job)
    {
        lock (line)
        {
            if (line.IsAddingCompleted) return;
            line.Add(job);
            if (worker != null) return;
            worker = new Thread(Work) { Name = "Documents", IsBackground = true };
            worker.Start();
        }
    }

    void Work()
    {
        foreach (var job in line.GetConsumingEnumerable()) job();
        Close();
    }

    /// <summary>The worker waits meanwhile, so that no later call overtakes this one.</summary>
    T AskTheGame<T>(Func<T> question)
    {
        if (WorksAtOnce) return question();
        var asking = new Task<T>(question);
        host.Post(asking.RunSynchronously);
        return asking.WaitAsync(Closing).GetAwaiter().GetResult();
    }

    /// <summary>
    /// As text, so that the caller may go on changing its values. Nothing where a value is of no kind that documents hold.
    /// </summary>
    List<Writing>? Prepare(IReadOnlyList<DocumentChange> changes)
    {
        try
        {
            return [.. changes.Select(change => new Writing(change, change.Values is { } values ? DocumentText.Write(values) : null))];
        }
        catch (ArgumentException fault)
        {
            Report(fault);
            return null;
        }
    }

    /// <param name="unchanged">Writes only while this document still has this version.</param>
    bool Write(List<Writing> writings, (string Path, object? Version)? unchanged = null)
    {
        var paths = writings.Select(writing => writing.Change.Path);
        return Together(unchanged is { } guard ? paths.Append(guard.Path) : paths, () =>
        {
            if (unchanged is var (path, version) && !Equals(Find(path)?.Version, version)) return false;
            foreach (var writing in writings) Apply(writing);
            return true;
        });
    }

    void Apply(Writing writing)
    {
        var path = writing.Change.Path;
        if (writing.Text is not { } text) Remove(path);
        else if (!writing.Change.KeepsOthers || Find(path) is not { } known) Put(path, text);
        else Put(path, DocumentText.Write(DocumentText.Merge(known.Values, DocumentText.Read(text))));
    }

    /// <param name="Version">Another one after every change.</param>
    protected sealed record StoredDocument(string Text, object Version)
    {
        /// <summary>A document whose text makes no sense is there, but holds no values.</summary>
        public Dictionary<string, object> Values
        {
            get
            {
                try
                {
                    return DocumentText.Read(Text);
                }
                catch (Exception fault) when (fault is JsonException or InvalidOperationException or ArgumentException)
                {
                    return [];
                }
            }
        }
    }

    sealed record Writing(DocumentChange Change, string? Text);
}

/// <summary>What can be wrong with the documents: every call is refused, or none is answered.</summary>
public enum DocumentTrouble { None, Refusal, Silence }
