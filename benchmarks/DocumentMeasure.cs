/*
 * Measures writes between two stores in one process: the writer commits a score, then frames run
 * until the reader's listener has heard it. Whatever is posted through the host waits in a queue
 * that only Frame empties, on the calling thread, so it is handled at the pace of a game's frames.
 * The local store is measured on each run, the server one only where VELMORA_SERVER_PORT holds a
 * number.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using Velmora.Platform;

namespace Velmora.Benchmarks;

/// <summary>
/// What a call costs the game's thread, and how long a write takes to reach another game, both running at 60 frames a second.
/// </summary>
static class DocumentMeasure
{
    const int Writes = 40;
    const string Duel = "PkGame/benchmark";

    public static void Print()
    {
        var posted = new ConcurrentQueue<Action>();
        var running = Stopwatch.StartNew();
        var folder = Directory.CreateTempSubdirectory("velmora-");
        var host = new GameHost(posted.Enqueue, () => running.Elapsed.TotalSeconds, () => DateTime.Now, folder.FullName, Console.WriteLine);
        Print("local", _ => new LocalDocuments(host, () => true), Frame);
        if (int.TryParse(Environment.GetEnvironmentVariable("VELMORA_SERVER_PORT"), out var port))
            Print("server", login => new ServerDocuments(host, new("127.0.0.1", "velmora", login) { Port = port }, () => true), Frame);
        folder.Delete(recursive: true);

        void Frame()
        {
            Thread.Sleep(TimeSpan.FromSeconds(1 / 60.0));
            // The count is taken once: with three actions waiting, a fourth that one of them posts
            // runs in the next frame.
            for (var count = posted.Count; count > 0 && posted.TryDequeue(out var action); count--) action();
        }
    }

    static void Print(string name, Func<string, DocumentStore> open, Action frame)
    {
        using DocumentStore writer = open("player1"), reader = open("player2");
        List<double> calls = [], journeys = [];
        object? heard = null;
        reader.Listen(Duel, values => heard = values?["Score"]);
        // Scores 0 to 40 make 41 rounds, of which the first isn't kept. A score is a long, and
        // Equals is false for an int of the same value, so the listener must get a long back.
        for (var score = 0L; score <= Writes; score++)
        {
            var since = Stopwatch.StartNew();
            writer.Commit([DocumentChange.Set(Duel, new Dictionary<string, object> { ["Score"] = score })]);
            // Read before the wait, while the watch runs on: the journey includes the call.
            var call = since.Elapsed.TotalMilliseconds;
            while (!score.Equals(heard)) frame();
            if (score == 0) continue; // it has made the connections
            calls.Add(call);
            journeys.Add(since.Elapsed.TotalMilliseconds);
        }
        Console.WriteLine($"{name,-7} a call: {Spread(calls)}; until the other game hears: {Spread(journeys)}");
    }

    /// <summary>
    /// The middle is the upper one: of 40 sorted times, index 20, the 21st.
    /// </summary>
    static string Spread(List<double> times) =>
        FormattableString.Invariant($"{times.Order().ElementAt(times.Count / 2):F2} ms, at worst {times.Max():F2}");
}
