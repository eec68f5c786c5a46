namespace Velmora.Tests;

using Values = IReadOnlyDictionary<string, object>;

public sealed class DocumentTests : IDisposable
{
    readonly BareHost host = new();
    readonly LocalDocuments documents;
    bool isOnline = true;

    public DocumentTests() => documents = Open();

    public void Dispose()
    {
        documents.Dispose();
        host.Dispose();
    }

    [Fact]
    public void ADocumentComesBackAsItWasWritten()
    {
        var values = new Dictionary<string, object>
        {
            ["Level"] = 120L, ["Share"] = 1.0, ["IsVip"] = true, ["Name"] = "O'Neil \"★\"\n",
            ["1"] = new Dictionary<string, object> { ["Score"] = 7L, ["Name"] = "a" },
        };
        Assert.True(Commit(DocumentChange.Set("AllUsers/x'; DROP TABLE document; --/Data", values)));
        Assert.Equal(values, Read("AllUsers/x'; DROP TABLE document; --/Data"));

        Commit(DocumentChange.Merge("AllUsers/x'; DROP TABLE document; --/Data", new Dictionary<string, object>
        {
            ["Level"] = 121, ["1"] = new Dictionary<string, object> { ["Score"] = 8L },
        }));
        var merged = Read("AllUsers/x'; DROP TABLE document; --/Data")!;
        Assert.Equal((121L, 1.0), (merged["Level"], merged["Share"]));
        Assert.Equal(new Dictionary<string, object> { ["Score"] = 8L, ["Name"] = "a" }, merged["1"]);

        Commit(DocumentChange.Delete("AllUsers/x'; DROP TABLE document; --/Data"));
        Assert.Null(Read("AllUsers/x'; DROP TABLE document; --/Data"));
    }

    [Fact]
    public void ABatchIsWrittenWholeOrNotAtAll()
    {
        var impossible = new Dictionary<string, object> { ["Date"] = DateTime.MinValue };
        Assert.False(Commit(DocumentChange.Set("a", Number(1)), DocumentChange.Set("b", impossible)));
        Assert.Null(Read("a"));
        Assert.Single(host.Reports);
    }

    [Fact]
    public void TwoGamesNeverTakeTheSameNumber()
    {
        using var other = Open();
        var taken = new List<long>();
        foreach (var game in new[] { documents, other, other, documents })
        {
            long number = 0;
            game.Transact(
                "PkGame/102_1",
                known => DocumentChange.Merge("PkGame/102_1", Number(number = (long)(known?["Number"] ?? 0L) + 1)),
                _ => taken.Add(number));
        }
        host.Pass();
        Assert.Equal([1, 2, 3, 4], taken);
    }

    [Fact]
    public void AListenerHearsTheOtherGameWithinASecond()
    {
        using var other = Open();
        var heard = new List<object?>();
        var listener = documents.Listen("duel", values => heard.Add(values?["Number"]));
        host.Pass(1);
        other.Commit([DocumentChange.Set("duel", Number(1)), DocumentChange.Set("elsewhere", Number(9))]);
        host.Pass(1);
        documents.Commit([DocumentChange.Set("duel", Number(2))]);
        host.Pass(1);
        other.Commit([DocumentChange.Set("elsewhere", Number(10))]);
        host.Pass(1);
        listener.Dispose();
        other.Commit([DocumentChange.Set("duel", Number(3))]);
        host.Pass(1);
        Assert.Equal([null, 1L, 2L], heard);
        Assert.True(host.IsIdle);
    }

    [Fact]
    public void AListenerThatFailsKeepsNobodyElseFromHearing()
    {
        var heard = new List<object?>();
        documents.Listen("a", _ => throw new InvalidOperationException());
        documents.Listen("b", heard.Add);
        host.Pass(1);
        Assert.Equal([null], heard);
        Assert.Single(host.Reports);
    }

    [Fact]
    public void FailuresAreAnsweredOnce()
    {
        Commit(DocumentChange.Set("a", Number(1)));
        var answers = new List<bool>();

        isOnline = false;
        documents.Read("a", reading => answers.Add(reading.Succeeded));
        isOnline = true;
        documents.Trouble = DocumentTrouble.Refusal;
        documents.Commit([DocumentChange.Delete("a")], answers.Add);
        Assert.Empty(answers);
        host.Pass();
        Assert.Equal([false, false], answers);

        documents.Trouble = DocumentTrouble.Silence;
        documents.Transact("a", _ => DocumentChange.Delete("a"), answers.Add);
        host.Pass(documents.TimeOut - 0.5);
        Assert.Equal(2, answers.Count);
        host.Pass(1);
        Assert.Equal([false, false, false], answers);

        documents.Trouble = DocumentTrouble.None;
        Assert.Equal(1L, Read("a")!["Number"]);
    }

    [Fact]
    public void ADamagedDatabaseIsSetAside()
    {
        documents.Dispose();
        File.WriteAllText(Path.Combine(host.Folder, "documents.db"), new string('x', 5000));
        Assert.True(Commit(DocumentChange.Set("a", Number(1))), string.Join("\n", host.Reports));
        Assert.Single(Directory.GetFiles(host.Folder, "*.damaged-*"));
    }

    static Dictionary<string, object> Number(long number) => new() { ["Number"] = number };

    LocalDocuments Open() => new(host.Game, () => isOnline);

    Values? Read(string path)
    {
        DocumentReading? answer = null;
        documents.Read(path, reading => answer = reading);
        host.Pass();
        Assert.True(answer!.Value.Succeeded);
        return answer.Value.Values;
    }

    bool Commit(params DocumentChange[] changes)
    {
        bool? answer = null;
        documents.Commit(changes, succeeded => answer = succeeded);
        host.Pass();
        return answer!.Value;
    }
}
