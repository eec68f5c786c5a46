/*
 * Watches a running game frame by frame and gathers two measures: the wait after a won level until
 * something can be tapped, and the features shown during an arrival. Watch must be called after
 * each frame; it times the return and collects steps while ProcedureExecuteProcess runs, then
 * books the arrival on the first frame outside it. Faults and Account only read what has been
 * gathered so far.
 */
using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>
/// What stands between a player and the map: how long after a won level nothing answers, and which features show themselves one after
/// another.
/// </summary>
sealed class Arrivals
{
    /// <summary>From the first sight of the map until its level button or another page answers.</summary>
    const float LongestWait = 2;

    /// <summary>
    /// Arrivals with at least this many features are listed one by one in the account.
    /// </summary>
    const int ManyFeatures = 4;

    readonly List<float> waits = [];
    readonly List<(DateTime Time, bool IsStart, string[] Rooms)> greetings = [];
    /// <summary>
    /// Process step to the room in charge when it was first seen; cleared after each arrival.
    /// </summary>
    readonly Dictionary<string, string> roomsBySteps = [];
    readonly List<string> stepsSeen = [], stepsAfterLevels = [];
    /// <summary>
    /// Unscaled time at which the current return began, or null while none is being timed.
    /// </summary>
    double? cameAt;
    bool isGreeted, isColdStart;

    /// <summary>
    /// A wait of exactly 2 still passes.
    /// </summary>
    public IEnumerable<string> Faults =>
        waits.Where(wait => wait > LongestWait).Select(wait => $"The map answered only after {wait:0.0} s");

    /// <summary>The numbers, and each arrival at which much came first.</summary>
    public IEnumerable<string> Account =>
    [
        $"Features before the map when the game starts: {Spread(isStart: true)}; after a level: {Spread(isStart: false)}",
        "What came: " + string.Join(", ", stepsSeen.CountBy(step => step).OrderByDescending(count => count.Value)
            .Select(count => $"{count.Key} {count.Value}")),
        $"Something came at {stepsAfterLevels.Count} of the arrivals from levels: " + string.Join(", ", stepsAfterLevels.CountBy(step => step)
            .OrderByDescending(count => count.Value).Select(count => $"{count.Key} {count.Value}")),
        $"{waits.Count} returns from won levels; the map answers after {waits.Order().ElementAtOrDefault(waits.Count / 2):0.00} s, "
            + $"at the latest after {waits.DefaultIfEmpty().Max():0.00} s",
        .. greetings.Where(greeting => greeting.Rooms.Length >= ManyFeatures).Select(Describe),
    ];

    /// <summary>After each frame.</summary>
    public void Watch(StageDriver driver)
    {
        WatchReturn(driver);
        if (GameManager.Procedure.CurrentProcedure is ProcedureExecuteProcess)
        {
            isGreeted = true;
            // Kept while the steps run, because it is needed only after the procedure has changed.
            isColdStart = MapSteps.IsColdStart;
            NoteFeature();
        }
        else if (isGreeted)
        {
            // Steps that share a room count as one feature. Arrivals at which nothing came are
            // added too, with no rooms, and pull the median down.
            greetings.Add((driver.Stage.Clock.Now, isColdStart, [.. roomsBySteps.Values.Distinct()]));
            stepsSeen.AddRange(roomsBySteps.Keys);
            // One step at most is taken per arrival, so the length of this list is the number of
            // arrivals from levels at which something came.
            if (!isColdStart) stepsAfterLevels.AddRange(roomsBySteps.Keys.Take(1));
            roomsBySteps.Clear();
            isGreeted = false;
        }
    }

    string Spread(bool isStart)
    {
        // Sorted, so an index picks the share: of 10 arrivals, index 5 is the median and index 9
        // the 90 % value. Without arrivals all three numbers are 0.
        int[] counts = [.. greetings.Where(greeting => greeting.IsStart == isStart).Select(greeting => greeting.Rooms.Length).Order()];
        return $"{counts.ElementAtOrDefault(counts.Length / 2)} in the median of {counts.Length}, "
            + $"{counts.ElementAtOrDefault(counts.Length * 9 / 10)} in 90 %, {counts.LastOrDefault()} at the most";
    }

    static string Describe((DateTime Time, bool IsStart, string[] Rooms) greeting) =>
        $"{greeting.Time:ddd yyyy-MM-dd HH:mm}: {greeting.Rooms.Length} features before the map: {string.Join(' ', greeting.Rooms)}";

    /// <summary>While it lasts every frame counts.</summary>
    void WatchReturn(StageDriver driver)
    {
        var clock = driver.Stage.Clock;
        var isReturn = GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.GameToMap };
        // Starts only if no return is being timed, and sets the stride to 1 so that the wait is
        // not rounded up to a coarser step.
        if (cameAt == null && isReturn) (cameAt, clock.Stride) = (clock.UnscaledTime, 1);
        if (cameAt is not { } start) return;
        var wait = (float)(clock.UnscaledTime - start);
        // The wait ends when another page or a reward is in front, or when the level button can be
        // reached. This is tested in the starting frame as well, so a wait can be 0.
        if (Sight.Front is not MapTopPanelManager map || RewardManager.Instance.RewardPanel != null
            || Sight.SpotOf(map.Find("LevelButton")!) != null)
        {
            waits.Add(wait);
            (cameAt, clock.Stride) = (null, Trial.Stride);
        }
    }

    /// <summary>The present of a won level belongs to the level.</summary>
    void NoteFeature()
    {
        var isGuided = GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI));
        if (GameManager.Process.CurrentProcessName is not (not null and not nameof(ProcessType.ShowGameToMapReward) and var step)) return;
        // A step counts only if it shows something: a page other than the map, a reward or a
        // guide. It is asked each frame, and TryAdd keeps the first room seen.
        if (Sight.Front is not (null or MapTopPanelManager) || RewardManager.Instance.RewardPanel != null || isGuided)
            roomsBySteps.TryAdd(step, Pastime.RoomInCharge);
    }
}
