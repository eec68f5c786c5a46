namespace Velmora.Game.Frame;

/// <summary>What has come before the map at an arrival. Who has seen enough of it hears mere news at the next one.</summary>
public sealed class Greetings
{
    const string KnownKey = "KnownMapSteps";

    /// <summary>After so many others, news that the player knows already waits, then also what is new to them, and at last all.</summary>
    const int EnoughForKnown = 2, EnoughForNew = 4, Most = 5;

    readonly HashSet<string> steps = [];

    public bool IsEmpty => steps.Count == 0;

    public bool AreMany => steps.Count >= Most;

    public void Clear() => steps.Clear();

    /// <summary>This step shows something. What the last level has earned is no greeting.</summary>
    public void Add(string step)
    {
        if (step == nameof(ProcessType.ShowGameToMapReward) || !steps.Add(step) || !Enum.TryParse<ProcessType>(step, out var type)) return;
        var known = StoredIds.Read(KnownKey);
        if (!known.Contains((int)type)) StoredIds.Write(KnownKey, [.. known, (int)type]);
    }

    public bool LetsWait(ProcessType news) =>
        steps.Count >= (StoredIds.Read(KnownKey).Contains((int)news) ? EnoughForKnown : EnoughForNew);
}
