using Velmora.Game.Merge;

namespace Velmora.Game.Decoration;

/// <summary>What the themes ask of the merge game, which gives tile skins of its own.</summary>
static class EventSkins
{
    const int PumpkinNight = 1001, WinterFeast = 1002;

    /// <summary>Only an event gives it.</summary>
    public static bool IsLimited(int skin) =>
        skin is PumpkinNight or WinterFeast || MergeManager.Schedule.Any(period => period.TileId == skin);

    public static bool IsListed(int skin) => skin != PumpkinNight || MergeManager.Instance.IsUnlocked;

    /// <summary>The event that gives it runs now.</summary>
    public static bool IsToBeWon(int skin) => MergeManager.Instance.Activity is { HasStarted: true } activity && activity.TileId == skin;

    public static void OpenEvent()
    {
        if (MergeManager.Instance.Activity is { } activity) MergeSteps.Enter(activity);
    }
}
