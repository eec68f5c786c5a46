namespace Velmora.Tests;

using Values = IReadOnlyDictionary<string, object>;

/// <summary>What every store of documents must do.</summary>
public abstract class DocumentTests : IDisposable
{
    readonly List<DocumentStore> opened = [];
    readonly string group = $"PkGame/{Guid.NewGuid():N}";
    DocumentStore? first;

    private protected DocumentTests(bool isDriven) => Host = new(isDriven);

    private protected BareHost Host { get; }

    protected bool IsOnline { get; set; } = true;

    protected DocumentStore Documents => first ??= Open();

    /// <summary>So many games do the same at the same time.</summary>
    protected virtual int Crowd => 4;

    public void Dispose()
    {
        foreach (var store in opened) store.Dispose();
        Host.Dispose();
    }

    [Fact]
    public void ADocumentComesBackAsItWasWritten()
    {
        var path = PathOf("x'; DROP TABLE document; --");
        var values = new Dictionary<string, object>
        {
            ["Level"] = 120L, ["Share"] = 1.0, ["IsVip"] = true, ["Name"] = "O'Neil \"★\"\n\0",
            ["1"] = new Dictionary<string, object> { ["Score"] = 7L, ["Name"] = "a" },
        };
        Assert.True(Commit(DocumentChange.Set(path, values)));
        Assert.Equal(values, Read(path));

        Commit(DocumentChange.Merge(path, new Dictionary<string, object>
        {
            ["Level"] = 121, ["1"] = new Dictionary<string, object> { ["Score"] = 8L },
        }));
        var merged = Read(path)!;
        Assert.Equal((121L, 1.0), (merged["Level"], merged["Share"]));
        Assert.Equal(new Dictionary<string, object> { ["Score"] = 8L, ["Name"] = "a" }, merged["1"]);

        Commit(DocumentChange.Delete(path));
        Assert.Null(Read(path));
    }

    [Fact]
    public void ABatchIsWrittenWholeOrNotAtAll()
    {
        var impossible = new Dictionary<string, object> { ["Date"] = DateTime.MinValue };
        Assert.False(Commit(DocumentChange.Set(PathOf("a"), Number(1)), DocumentChange.Set(PathOf("b"), impossible)));
        Assert.Null(Read(PathOf("a")));
        Assert.Single(Host.Reports);
    }

    [Fact]
    public void CallsHappenInTheirOrderAndDecideOnTheGamesThread()
    {
        var (path, game) = (PathOf("a"), Environment.CurrentManagedThreadId);
        var values = Number(1);
        Documents.Commit([DocumentChange.Set(path, values)]);
        values["Number"] = 100L; // the caller's values are the caller's again
        Documents.Transact(path, known => Environment.CurrentManagedThreadId == game ? Raise(path, known) : null, _ => { });
        Assert.Equal(2L, Read(path)!["Number"]);
    }

    [Fact]
    public void NoPositionIsTakenTwiceAndNoEntryIsLost()
    {
        const int each = 20;
        var (counter, members) = (PathOf("counter"), PathOf("members"));
        var taken = new List<long>();
        var merged = 0;
        foreach (var (i, game) in Enumerable.Range(0, Crowd).Select(_ => Open()).ToList().Index())
        {
            game.TimeOut = 60;
            game.Commit([DocumentChange.Merge(members, new Dictionary<string, object> { [$"{i}"] = Number(i) })], _ => merged++);
            Take(game, each);
        }
        Host.PassUntil(() => taken.Count == Crowd * each && merged == Crowd);
        Assert.Equal(Enumerable.Range(1, Crowd * each).Select(position => (long)position), taken.Order());
        Assert.Equal(Crowd, Read(members)!.Count);

        void Take(IDocuments game, int left)
        {
            DocumentChange? change = null;
            game.Transact(counter, known => change = Raise(counter, known), succeeded =>
            {
                taken.Add(succeeded ? (long)change!.Values!["Number"] : 0);
                if (left > 1) Take(game, left - 1);
            });
        }
    }

    [Fact]
    public void AListenerHearsEveryGameUntilItIsDisposed()
    {
        var (duel, other) = (PathOf("duel"), Open());
        var heard = new List<object?>();
        Documents.Listen(duel, _ => throw new InvalidOperationException()); // keeps nobody else from hearing
        var listener = Documents.Listen(duel, values => heard.Add(values?["Number"]));
        WaitForBoth(1);
        other.Commit([DocumentChange.Set(duel, Number(1)), DocumentChange.Set(PathOf("elsewhere"), Number(9))]);
        WaitForBoth(2);
        Commit(DocumentChange.Set(duel, Number(2)));
        WaitForBoth(3);
        listener.Dispose();
        Commit(DocumentChange.Set(duel, Number(3)));
        Host.PassUntil(() => Host.Reports.Count == 4);
        Assert.Equal([null, 1L, 2L], heard);

        // a listener that looks late hears of two changes as one
        void WaitForBoth(int news) => Host.PassUntil(() => heard.Count == news && Host.Reports.Count == news);
    }

    [Fact]
    public void FailuresAreAnsweredOnce()
    {
        var path = PathOf("a");
        Commit(DocumentChange.Set(path, Number(1)));
        var answers = new List<bool>();

        IsOnline = false;
        Documents.Read(path, reading => answers.Add(reading.Succeeded));
        IsOnline = true;
        Documents.Trouble = DocumentTrouble.Refusal;
        Documents.Commit([DocumentChange.Delete(path)], answers.Add);
        Assert.Empty(answers);
        Host.PassUntil(() => answers.Count == 2);

        Documents.Trouble = DocumentTrouble.Silence;
        Documents.Transact(path, _ => DocumentChange.Delete(path), answers.Add);
        Host.Pass(Documents.TimeOut - 0.5);
        Assert.Equal(2, answers.Count);
        Host.Pass(1);

        Documents.Trouble = DocumentTrouble.None;
        Documents.Transact(path, _ => throw new InvalidOperationException(), answers.Add);
        Assert.Equal(1L, Read(path)!["Number"]);
        Assert.Equal([false, false, false, false], answers);
    }

    /// <param name="game">Counts from 1.</param>
    protected abstract DocumentStore Make(int game);

    protected static Dictionary<string, object> Number(long number) => new() { ["Number"] = number };

    protected string PathOf(string name) => $"{group}/{name}";

    protected DocumentStore Open() => Keep(Make(opened.Count + 1));

    protected DocumentStore Keep(DocumentStore store)
    {
        opened.Add(store);
        return store;
    }

    protected Values? Read(string path, IDocuments? from = null)
    {
        var reading = TryRead(path, from);
        Assert.True(reading.Succeeded, string.Join('\n', Host.Reports));
        return reading.Values;
    }

    protected DocumentReading TryRead(string path, IDocuments? from = null) =>
        Await<DocumentReading>(answer => (from ?? Documents).Read(path, answer));

    protected bool Commit(params DocumentChange[] changes) => Await<bool>(answer => Documents.Commit(changes, answer));

    protected T Await<T>(Action<Action<T>> call) where T : struct
    {
        T? answer = null;
        call(value => answer = value);
        Host.PassUntil(() => answer != null);
        return answer!.Value;
    }

    static DocumentChange Raise(string path, Values? known) => DocumentChange.Merge(path, Number((long)(known?["Number"] ?? 0L) + 1));
}

/// <summary>The store of this machine as the window uses it, with its worker.</summary>
public class LocalDocumentTests : DocumentTests
{
    public LocalDocumentTests() : this(isDriven: false) { }

    private protected LocalDocumentTests(bool isDriven) : base(isDriven) { }

    [Fact]
    public void ADamagedDatabaseIsSetAside()
    {
        File.WriteAllText(Path.Combine(Host.Folder, "documents.db"), new string('x', 5000));
        Assert.True(Commit(DocumentChange.Set("a", Number(1))), string.Join("\n", Host.Reports));
        Assert.Single(Directory.GetFiles(Host.Folder, "*.damaged-*"));
    }

    protected override DocumentStore Make(int game) => new LocalDocuments(Host.Game, () => IsOnline);
}

/// <summary>And as tests and trials use it, where time waits for it.</summary>
public sealed class DrivenLocalDocumentTests() : LocalDocumentTests(isDriven: true);
