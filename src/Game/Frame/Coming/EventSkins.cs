namespace Velmora.Game.Frame;

/// <summary>What the themes ask of the merge game, which gives tile skins of its own. None of its events runs yet.</summary>
static class EventSkins
{
    const int PumpkinNight = 1001, WinterFeast = 1002;
    const int MergeUnlockLevel = 21;

    /// <summary>Only an event gives it.</summary>
    public static bool IsLimited(int skin) => skin is PumpkinNight or WinterFeast;

    public static bool IsListed(int skin) => skin != PumpkinNight || GameManager.PlayerData.NowLevel >= MergeUnlockLevel;

    /// <summary>The event that gives it runs now.</summary>
    public static bool IsToBeWon(int skin) => false;

    public static void OpenEvent() { }
}
