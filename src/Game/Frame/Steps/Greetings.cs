namespace Velmora.Game.Frame;

/// <summary>What has come before the map at an arrival. Who has seen enough of it hears the rest at the next ones.</summary>
public sealed class Greetings
{
    const string KnownKey = "KnownMapSteps";

    /// <summary>After one other, news that the player knows already waits, and after two whatever can.</summary>
    const int EnoughForKnown = 1, Enough = 2;

    /// <summary>By then a finger is on its way to the map.</summary>
    const float SecondsToReachOut = 0.6f;

    readonly HashSet<string> steps = [];
    float secondsOfMap;

    public bool IsEmpty => steps.Count == 0;

    public bool AreMany => steps.Count >= Enough || IsOver;

    /// <summary>Since the last of them the map has been in sight, perhaps with a prize on its way: it looks as if it were free.</summary>
    bool IsOver => steps.Count > 0 && secondsOfMap > SecondsToReachOut;

    public void Clear()
    {
        steps.Clear();
        secondsOfMap = 0;
    }

    /// <summary>In each frame of a step that shows something. What the last level has earned is no greeting.</summary>
    public void Add(string step)
    {
        secondsOfMap = 0;
        if (step == nameof(ProcessType.ShowGameToMapReward) || !steps.Add(step) || !Enum.TryParse<ProcessType>(step, out var type)) return;
        var known = StoredIds.Read(KnownKey);
        if (!known.Contains((int)type)) StoredIds.Write(KnownKey, [.. known, (int)type]);
    }

    /// <summary>Nothing stands before the map.</summary>
    public void LetMapBeSeen(float seconds) => secondsOfMap += seconds;

    public bool LetsWait(ProcessType news) =>
        AreMany || steps.Count >= EnoughForKnown && StoredIds.Read(KnownKey).Contains((int)news);
}
