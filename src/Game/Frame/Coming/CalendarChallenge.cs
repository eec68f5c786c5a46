namespace Velmora.Game.Frame;

public sealed class CalendarChallengeManager : TaskManagerBase
{
    /// <summary>The level that runs is one of the calendar's.</summary>
    public bool IsPlayingCalendarChallenge => GameManager.DataNode.HasData("CalendarChallengeDate");

    public bool NeedToShowAnim => false;

    public DateTime? LastFailDate => null;

    public bool HasShowedCalendarChallengeGuide => false;

    /// <summary>What the level that runs was started with: 0 nothing, 1 an advert, 2 coins.</summary>
    public int ChallengeStartType { get; set; }

    /// <summary>The number under which the chosen day's level is played.</summary>
    public int GetRandomLevel() => DTLevelID.ChallengeLevelBase + 1 + (GameManager.DataNode.GetData("CalendarChallengeDate", DateTime.MinValue).DayOfYear - 1) % 100;

    /// <summary>Month and day, as the player's language writes them.</summary>
    public static string GetSelectedDateString(DateTime date) => date.ToString("M", GameManager.Localization.GetCultureInfoFromLanguage(GameManager.Localization.Language));

    /// <summary>The chosen day is won.</summary>
    public void CalendarChallengeWin()
    {
        GameManager.DataNode.SetData("ContinueLevelCount", 0);
        GameManager.DataNode.RemoveNode("CalendarChallengeDate");
    }

    /// <summary>The chosen day stays open.</summary>
    public void CalendarChallengeFail() => GameManager.DataNode.RemoveNode("CalendarChallengeDate");
}
