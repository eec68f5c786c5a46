/*
 * Stages the map and the activities that reward further levels, one page for each state worth
 * seeing. The opening helpers call Arrive, which sets the clock, reaches the map, raises the level
 * and starts the beanstalk. They then write the activity's model and show its form last, so that
 * the menu finds the state in place. OpenCalendar, OpenPond, OpenStalk and OpenVault each serve
 * one activity, while Open takes forms that need little or no preparation.
 */
using Velmora.Game.Ads;
using Velmora.Game.Beanstalk;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.EndlessChest;
using Velmora.Game.FrogJump;
using Velmora.Game.GoldCollection;
using Velmora.Game.LevelFlow;

namespace Velmora.Album.Pages;

/// <summary>Five reasons for one more level: calendar, frog, beanstalk, endless chest and gold.</summary>
public sealed class ProgressPages : AlbumPages
{
    /// <summary>
    /// Arrive moves the clock to one of these before the map is reached; the first is its default,
    /// and the spring day is used for beanstalk skin 1.
    /// </summary>
    static readonly DateTime GoldAndBeanstalk = new(2026, 12, 28, 10, 0, 0), EndlessChestDay = new(2027, 1, 18, 10, 0, 0),
        BeanstalkInSpring = new(2027, 3, 22, 10, 0, 0);

    public override IEnumerable<Page> Pages =>
    [
        new("progress-map", driver => Arrive(driver)),
        new("progress-calendar", driver => OpenCalendar(driver, finished: 9, isJustWon: false)),
        new("progress-calendar-free", driver => OpenCalendar(driver, finished: 0, isJustWon: false)),
        new("progress-calendar-done", driver =>
        {
            Arrive(driver);
            CalendarChallengeFeature.Calendar.FinishBackTo(CalendarChallengeFeature.Calendar.LastDay);
            GameManager.UI.ShowUIForm(nameof(CalendarChallengeMenu));
        }),
        new("progress-calendar-flight", driver => OpenCalendar(driver, finished: 7)) { Seconds = 1.25f },
        new("progress-calendar-box", driver => OpenCalendar(driver, finished: 7)) { Seconds = 3.1f },
        new("progress-calendar-chest", driver => OpenCalendar(driver, finished: 14)) { Seconds = 5.5f },
        new("progress-calendar-win", driver => Open(driver, nameof(CalendarChallengeWin))),
        new("progress-calendar-stamp", driver => Open(driver, nameof(CalendarChallengeWin), "Claim")) { Seconds = 3.1f },
        new("progress-frog", driver => OpenPond(driver, leaf: 1)),
        new("progress-frog-waits", driver =>
        {
            // Measured from the day on which OpenPond will arrive, not from the present clock, so
            // just under two minutes of waiting are left when the menu opens.
            GameManager.PlayerData.NextFrogAdReadyTime = GoldAndBeanstalk.AddMinutes(2);
            OpenPond(driver, leaf: 8);
        }),
        new("progress-frog-lotus", driver => Open(driver, nameof(FrogJumpMenu))) { Seconds = 0.7f },
        new("progress-frog-pan", driver => Open(driver, nameof(FrogJumpMenu))) { Seconds = 2.7f },
        new("progress-frog-jump", driver =>
        {
            OpenPond(driver, leaf: 21);
            ((Platform.LocalStore)Outside.Store).Asker = null;
            driver.Advance(1);
            driver.Tap("Buy");
        }) { Seconds = 2 },
        .. BeanstalkPages("meadow", skin: 0),
        .. BeanstalkPages("garden", skin: 1),
        new("progress-beanstalk-quit", driver => OpenStalk(driver, 0, from: 4, to: 4, nameof(ClimbBeanstalkQuitConfirmMenu))),
        new("progress-endless", driver => OpenVault(driver, chest: 13)),
        new("progress-endless-slide", driver =>
        {
            OpenVault(driver, chest: 1);
            // Gives the panel a second to appear before its first button is tapped.
            driver.Advance(1);
            driver.Tap("Open1");
        }) { Seconds = 1.2f },
        new("progress-endless-owed", driver =>
        {
            Arrive(driver, EndlessChestDay);
            ChestChain.OpenFree(1);
            // The jump comes after the chest is opened and with the map already up, so the running
            // game goes from 18 to 21 January with chest 1 taken.
            driver.Stage.Clock.Skip(TimeSpan.FromDays(3));
        }) { Seconds = 4 },
        new("progress-gold-start", driver => Open(driver, nameof(GoldCollectionStartPanel))),
        new("progress-gold-end", driver => Open(driver, nameof(GoldCollectionEndPanel))),
        new("progress-gold-rules", driver => Open(driver, nameof(GoldCollectionRules))) { Seconds = 1.5f },
        new("progress-gold-rush", driver =>
        {
            Arrive(driver);
            // Set before OnInit, so that the manager starts from this index; the 2 collected
            // afterwards then count towards that task.
            GoldCollectionModel.Instance.CurrentIndex = 4;
            GameManager.Task.GoldCollectionTaskManager.OnInit();
            GameManager.Task.GoldCollectionTaskManager.Collect(2);
            GameManager.UI.ShowUIForm(nameof(GoldCollectionMenu));
        }),
        new("progress-gold-leap", PayFirstStage) { Seconds = 1.5f },
        new("progress-gold-warning", driver =>
        {
            Arrive(driver);
            // Gives the current attempt some gold before the warning is shown, as the panel is
            // about what leaving would lose.
            LevelAttempt.Current.Gold = 2;
            ShowWarning(driver, new GoldCollectionLosePanel());
        }),
    ];

    /// <summary>
    /// Gives both skins the same set of pages. They differ in the two streaks: from 2 to 5 is a
    /// climb, from 5 to 0 a fall, and equal numbers leave the climber where it is.
    /// </summary>
    static IEnumerable<Page> BeanstalkPages(string name, int skin) =>
    [
        new($"progress-{name}-welcome", driver => OpenStalk(driver, skin, from: 0, to: 0, nameof(ClimbBeanstalkWelcomeMenu))),
        new($"progress-{name}", driver => OpenStalk(driver, skin, from: 0, to: 0)),
        new($"progress-{name}-climb", driver => OpenStalk(driver, skin, from: 2, to: 5)) { Seconds = 1.2f },
        new($"progress-{name}-top", driver => OpenStalk(driver, skin, from: 5, to: 6)) { Seconds = 1.8f },
        new($"progress-{name}-fall", driver => OpenStalk(driver, skin, from: 5, to: 0)) { Seconds = 1.45f },
    ];

    static void Arrive(StageDriver driver, DateTime? day = null)
    {
        // Must come before ReachMap, so that the game starts on the wanted day. The difference is
        // taken from the stage's clock, whatever it shows by then.
        driver.Stage.Clock.Skip((day ?? GoldAndBeanstalk) - driver.Stage.Clock.Now);
        // The map is reached at level 10 and only then raised to 70, so what happens on arrival
        // sees the low level and the activities below see the high one.
        GameManager.PlayerData.NowLevel = 10;
        ReachMap(driver);
        GameManager.PlayerData.NowLevel = 70;
        ClimbBeanstalkManager.Instance.ActivityStartProcess();
        driver.FillAdverts();
        // Follows the level change and the filled adverts, so that the map's interface is
        // refreshed with both in place.
        GameManager.UI.RefreshUIByFirebaseLogin();
        driver.Advance(1);
    }

    static void Open(StageDriver driver, string form, string? tap = null)
    {
        Arrive(driver);
        // The win form needs a calendar with days behind it, so days are finished back to two days
        // before today; other forms open on the state Arrive left.
        if (form == nameof(CalendarChallengeWin)) CalendarChallengeFeature.Calendar.FinishBackTo(CalendarChallengeManager.Today.AddDays(-2));
        GameManager.UI.ShowUIForm(form);
        if (tap == null) return;
        driver.Advance(1);
        driver.Tap(tap);
    }

    static void OpenCalendar(StageDriver driver, int finished, bool isJustWon = true)
    {
        // A day just won is shown on 20 February, the other calendars on 20 May; the day must stay
        // the 20th because the keys below count down from 20.
        Arrive(driver, new(2027, isJustWon ? 2 : 5, 20, 10, 0, 0));
        var (calendar, today) = (CalendarChallengeModel.Instance, CalendarChallengeManager.Today);
        // Integer division leaves out each fourth day: 0, 1, 2, 3 give 20, 19, 18, 16, so the 17th
        // stays open. With 14 finished the last key is the 3rd. More than 15 would run past the
        // start of the month, since day 15 gives 00.
        for (var day = 0; day < finished; day++) calendar.FinishDays[$"{today:yyyy-MM}-{20 - day * 4 / 3:00}"] = 1;
        if (isJustWon) calendar.LastWinDate = today;
        GameManager.UI.ShowUIForm(nameof(CalendarChallengeMenu));
    }

    static void OpenPond(StageDriver driver, int leaf)
    {
        // Arrive comes first, because the frog's values are written over whatever the start of the
        // game and the map left.
        Arrive(driver);
        (GameManager.PlayerData.IsFirstStartFrogJumpActivity, GameManager.PlayerData.CurFrogJumpLevel) = (false, leaf);
        GameManager.UI.ShowUIForm(nameof(FrogJumpMenu));
    }

    static void OpenStalk(StageDriver driver, int skin, int from, int to, string form = nameof(ClimbBeanstalkMenu))
    {
        Arrive(driver, skin == 1 ? BeanstalkInSpring : GoldAndBeanstalk);
        // The last streak and the highest claimed reward both start at from, and the current
        // streak is to, so the menu has the whole difference to show.
        var (climb, model) = (ClimbBeanstalkManager.Instance, ClimbBeanstalkModel.Instance);
        (climb.ActivityTypeIndex, model.EverShowedIntro) = (skin, true);
        (model.LastWinStreakNum, model.HighestClaimRewardNum, model.CurrentWinStreak) = (from, from, to);
        // The name is looked up after ActivityTypeIndex is set, so that it can depend on the skin.
        GameManager.UI.ShowUIForm(climb.GetClimbBeanstalkMenuName(form));
    }

    static void OpenVault(StageDriver driver, int chest)
    {
        Arrive(driver, EndlessChestDay);
        EndlessChestModel.Instance.Data.CurChestId = chest;
        GameManager.UI.ShowUIForm(nameof(EndlessChestPanel));
    }

    static void PayFirstStage(StageDriver driver)
    {
        Arrive(driver);
        var gold = GameManager.Task.GoldCollectionTaskManager;
        // One more than the target, so the first stage is passed and not merely met; a current
        // task must exist at this point.
        gold.Collect(gold.CurrentTask!.TargetNum + 1);
        MapSteps.Hud!.Entrance<GoldCollectionEntrance>()!.ShowBarPopupAnim();
    }
}
