using System.Collections.Concurrent;
using System.Diagnostics;

namespace Velmora.Tests;

/// <summary>A game as the world outside sees it: a folder, a clock, frames, and somebody who takes down reports.</summary>
sealed class BareHost : IDisposable
{
    readonly ConcurrentQueue<Action> posted = [];
    double seconds;

    public BareHost(bool isDriven = true) =>
        Game = new(posted.Enqueue, () => seconds, () => new DateTime(2026, 5, 4), Folder, Reports.Add) { IsDriven = isDriven };

    public GameHost Game { get; }

    public string Folder { get; } = Directory.CreateTempSubdirectory("velmora-").FullName;

    public List<string> Reports { get; } = [];

    /// <summary>Lets frames of a tenth of a second pass, at least one.</summary>
    public void Pass(double time = 0)
    {
        for (var end = seconds + time; seconds <= end; seconds += 0.1)
        {
            for (var count = posted.Count; count > 0 && posted.TryDequeue(out var action); count--) action();
        }
    }

    /// <summary>For what another thread brings about: frames pass until it is so. A minute without it is a hang.</summary>
    public void PassUntil(Func<bool> condition)
    {
        for (var waiting = Stopwatch.StartNew(); !condition(); Thread.Sleep(1))
        {
            Assert.True(waiting.Elapsed.TotalMinutes < 1, $"It never came true. Reported: {string.Join('\n', Reports)}");
            Pass();
        }
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
