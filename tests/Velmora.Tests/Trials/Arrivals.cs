using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>
/// What stands between a player and the map: how long after a won level nothing answers, though they tap, and which features show
/// themselves one after another.
/// </summary>
sealed class Arrivals
{
    /// <summary>From the first sight of the map until its level button or another page answers.</summary>
    const float LongestWait = 1;

    /// <summary>Nobody taps before they have seen where they are.</summary>
    const float Reaction = 0.3f;

    const int MostFeatures = 3, ManyFeatures = 2;

    readonly List<float> waits = [];
    readonly List<(DateTime Time, string[] Rooms)> greetings = [];
    readonly Dictionary<string, string> roomsBySteps = [];
    readonly List<string> stepsSeen = [], stepsAfterLevels = [];
    double? cameAt;
    bool hasTapped, isGreeted, isColdStart;

    public IEnumerable<string> Faults =>
    [
        .. waits.Where(wait => wait > LongestWait).Select(wait => $"A tap brought the map only after {wait:0.0} s"),
        .. greetings.Where(greeting => greeting.Rooms.Length > MostFeatures).Select(Describe),
    ];

    /// <summary>The numbers, and each arrival at which much came first.</summary>
    public IEnumerable<string> Account =>
    [
        $"{greetings.Count} arrivals; features before the map: "
            + string.Join(", ", greetings.CountBy(greeting => greeting.Rooms.Length).OrderBy(count => count.Key)
                .Select(count => $"{count.Key} at {count.Value}")),
        "What came: " + string.Join(", ", stepsSeen.CountBy(step => step).OrderByDescending(count => count.Value)
            .Select(count => $"{count.Key} {count.Value}")),
        $"Something came at {stepsAfterLevels.Count} of the arrivals from levels: " + string.Join(", ", stepsAfterLevels.CountBy(step => step)
            .OrderByDescending(count => count.Value).Select(count => $"{count.Key} {count.Value}")),
        $"{waits.Count} returns from won levels; with a tap the map answers after {waits.Order().ElementAtOrDefault(waits.Count / 2):0.00} s, "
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
            isColdStart = MapSteps.IsColdStart;
            NoteFeature();
        }
        else if (isGreeted)
        {
            greetings.Add((driver.Stage.Clock.Now, [.. roomsBySteps.Values.Distinct()]));
            stepsSeen.AddRange(roomsBySteps.Keys);
            if (!isColdStart) stepsAfterLevels.AddRange(roomsBySteps.Keys.Take(1));
            roomsBySteps.Clear();
            isGreeted = false;
        }
    }

    static string Describe((DateTime Time, string[] Rooms) greeting) =>
        $"{greeting.Time:ddd yyyy-MM-dd HH:mm}: {greeting.Rooms.Length} features before the map: {string.Join(' ', greeting.Rooms)}";

    /// <summary>While it lasts every frame counts.</summary>
    void WatchReturn(StageDriver driver)
    {
        var clock = driver.Stage.Clock;
        var isReturn = GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.GameToMap };
        if (cameAt == null && isReturn) (cameAt, hasTapped, clock.Stride) = (clock.UnscaledTime, false, 1);
        if (cameAt is not { } start) return;
        var wait = (float)(clock.UnscaledTime - start);
        if (Sight.Front is not MapTopPanelManager map || RewardManager.Instance.RewardPanel != null
            || Sight.SpotOf(map.Find("LevelButton")!) != null)
        {
            waits.Add(wait);
            (cameAt, clock.Stride) = (null, Trial.Stride);
        }
        else if (!hasTapped && wait >= Reaction)
        {
            hasTapped = true;
            driver.Stage.Input.Press(Vector2.Zero);
            driver.Stage.Input.Release(Vector2.Zero);
        }
    }

    /// <summary>The present of a won level belongs to the level.</summary>
    void NoteFeature()
    {
        var isGuided = GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI));
        if (GameManager.Process.CurrentProcessName is not (not null and not nameof(ProcessType.ShowGameToMapReward) and var step)) return;
        if (Sight.Front is not (null or MapTopPanelManager) || RewardManager.Instance.RewardPanel != null || isGuided)
            roomsBySteps.TryAdd(step, Pastime.RoomInCharge);
    }
}
