/*
 * Puts the calendar's button on the map once the player has reached the unlocking level. Refresh
 * reads the calendar's state and sets the fill, the caption and the warning sign from it, while a
 * click opens the menu. The guide is shown by the map's steps, which wait until it reports its
 * end.
 */
using static Velmora.Game.CalendarChallenge.CalendarChallengeFeature;

namespace Velmora.Game.CalendarChallenge;

/// <summary>The calendar on the map: its piece fills with the month, and it calls while today's free try waits.</summary>
public sealed class CalendarChallengeEntranceBtn : EntranceUIForm
{
    readonly Sprite fillImage;

    public CalendarChallengeEntranceBtn() : base("Calendar.OnMap", "", Skin.Pink)
    {
        UIType = UIFormType.LeftUI;
        EntranceBtn.Face.Add(new Sprite("Calendar[Open]", 108, 108)
        {
            Position = EntranceBtn.Face.FaceCenter,
            Children = [fillImage = new Sprite("Calendar[Great]", 108, 108) { FillMethod = FillMethod.BottomToTop }],
        });
    }

    public override bool IsOnMap => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockCalendarChallengeLevel;

    protected override bool LooksByItself => true;

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(CalendarChallengeMenu));

    /// <summary>Who follows the guide keeps the map waiting until they close the calendar.</summary>
    public void ShowGuide()
    {
        var isFollowed = false;
        // Recorded as soon as the guide appears, so it is not shown again even if the player
        // ignores it.
        Calendar.HasShowedCalendarChallengeGuide = true;
        CommonGuideMenu.Show(new Guide("Calendar.Tap to enter Puzzle Calendar and win prizes!", this)
        {
            Followed = () =>
            {
                isFollowed = true;
                GameManager.Firebase.RecordMessageByEvent("DailyChallenge_First_Open");
            },
            Ended = () =>
            {
                if (!isFollowed) MapSteps.End(ProcessType.ShowCalendarChallengeGuide);
            },
        });
    }

    public override void Refresh()
    {
        if (!IsOnMap) return;
        var today = CalendarChallengeManager.Today;
        // Looks at last month's days too, whereas the fill counts this month alone.
        var isOpen = Calendar.GetNearestUncompletedLevel() != null;
        // Stays between 0.15 and 0.85, so that an empty or full month still shows: 15 of 30 days
        // give 0.5.
        fillImage.FillAmount = 0.15f + 0.7f * Calendar.GetChallengeProgressByMonth(today) / DateTime.DaysInMonth(today.Year, today.Month);
        ShowCaption(isOpen ? "Common.Play" : "Story.Finished");
        SetWarningSign(isOpen && !Calendar.HasUsedTodayFreeChance);
    }
}
