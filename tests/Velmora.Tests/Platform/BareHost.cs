namespace Velmora.Tests;

/// <summary>A game as the world outside sees it: a folder, a clock, frames, and somebody who takes down reports.</summary>
sealed class BareHost : IDisposable
{
    readonly Queue<Action> posted = [];
    double seconds;

    public BareHost() => Game = new(posted.Enqueue, () => seconds, () => new DateTime(2026, 5, 4), Folder, Reports.Add);

    public GameHost Game { get; }

    public string Folder { get; } = Directory.CreateTempSubdirectory("velmora-").FullName;

    public List<string> Reports { get; } = [];

    public bool IsIdle => posted.Count == 0;

    /// <summary>Lets frames of a tenth of a second pass, at least one.</summary>
    public void Pass(double time = 0)
    {
        for (var end = seconds + time; seconds <= end; seconds += 0.1)
        {
            for (var count = posted.Count; count > 0; count--) posted.Dequeue()();
        }
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
