/*
 * Builds the album's pages for the way into a level and out of it: the play menu, victory, failure
 * and the guides. Menu stops at the map with the play menu open, while Win and Over open a level
 * through PuzzlePages and bring it to a won or lost end. LifeWarning goes on from Over to the last
 * warning before a life is lost. Activities such as Dig or Merge are passed in as delegates, so
 * that they run once the level is set or while the puzzle opens, and can be joined with + to run
 * in order. They work on shared singletons and the stage clock, which makes their order matter.
 */
using Velmora.Game.Ads;
using Velmora.Game.Beanstalk;
using Velmora.Game.Dig;
using Velmora.Game.Glacier;
using Velmora.Game.Kitchen;
using Velmora.Game.LevelFlow;
using Velmora.Game.Merge;

namespace Velmora.Album.Pages;

/// <summary>Into a level and out again.</summary>
public sealed class LevelFlowPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("flow-menu", driver => Menu(driver, 12)),
        new("flow-menu-unlock", driver => Menu(driver, 10)) { Seconds = 2 },
        new("flow-menu-hard", driver => Menu(driver, 30)),
        new("flow-menu-superhard", driver => Menu(driver, 60, Merge(MergeTheme.Cinderella) + Dig)),
        new("flow-menu-race-start", driver => Menu(driver, 52, AwaitRace)),
        new("flow-menu-race", driver =>
        {
            Menu(driver, 52, AwaitRace);
            driver.Advance(1);
            driver.Tap("StartRace");
        }),
        new("flow-menu-advert", driver => Menu(driver, 34, Firework, hasAdverts: true)) { Seconds = 2 },
        .. Themes.Select(theme => new Page($"flow-tag-{theme}".ToLowerInvariant(), driver => Menu(driver, 41, Merge(theme)))),
        new("flow-tag-kitchen", driver => Menu(driver, 41, Kitchen)),
        new("flow-tag-harvest", driver => Menu(driver, 41, Harvest)),
        new("flow-boosters", driver =>
        {
            Menu(driver, 12);
            GameManager.UI.ShowUIForm(nameof(BoostDescriptionMenuManager));
        }),
        new("flow-roulette", driver => Over(driver, 34, nameof(AdShowBoostPanel), TotalItemType.FireworkBoost)) { Seconds = 0.38f },
        new("flow-victory-whirl", driver => Win(driver, 12, nameof(GameWinPanel))) { Seconds = 0.72f },
        new("flow-victory", driver => Win(driver, 12, nameof(GameWinPanel))) { Seconds = 2.55f },
        new("flow-victory-hard", driver => Win(driver, 35, nameof(GameWinPanel))) { Seconds = 2.55f },
        new("flow-victory-superhard", driver => Win(driver, 60, nameof(GameWinPanel))) { Seconds = 2.75f },
        new("flow-welldone-leap", driver => Win(driver, 3, nameof(GameWellDonePanel))) { Seconds = 2.05f },
        new("flow-welldone-hurried", driver =>
        {
            // Win returns as soon as the panel is up, so this tap comes 0.4 after that, far
            // earlier than the 4 that other scenes wait before they tap.
            Win(driver, 3, nameof(GameWellDonePanel));
            driver.Advance(0.4f);
            driver.Tap(Vector2.Zero);
        }) { Seconds = 0.15f },
        new("flow-welldone-advert", driver => Win(driver, 31, nameof(GameWellDonePanel), hasAdverts: true)) { Seconds = 4 },
        new("flow-welldone-hard", driver => Win(driver, 35, nameof(GameWellDonePanel), Merge(MergeTheme.Halloween) + Harvest))
        {
            Seconds = 4,
        },
        new("flow-welldone-pickaxes", driver => Win(driver, 57, nameof(GameWellDonePanel), Dig)) { Seconds = 4 },
        new("flow-welldone-streak", driver => Win(driver, 71, nameof(GameWellDonePanel), Beanstalk)) { Seconds = 4 },
        new("flow-glacier-step", driver =>
        {
            // The day has to be reached before Win opens the game. Glacier itself is handed to
            // Win, since it needs a game that has already started.
            SkipToThursday(driver);
            Win(driver, 52, nameof(GameWellDonePanel), Glacier);
            driver.Advance(4);
            driver.Tap("Home");
        }) { Seconds = 4 },
        new("flow-glacier-fall", driver =>
        {
            SkipToThursday(driver);
            Over(driver, 52, nameof(GameLoseLifePanel), activity: Glacier);
            // Over has just shown this panel, so the lookup finds it. GameFail then carries on
            // from the open panel, as flow-retry-pickaxes does too.
            LevelExit.GameFail(GameManager.UI.GetUIForm<GameLoseLifePanel>()!);
        }) { Seconds = 4 },
        new("flow-welldone-superhard", driver =>
        {
            Win(driver, 60, nameof(GameWellDonePanel));
            driver.Advance(4);
            driver.Tap("Present");
        }),
        new("flow-welldone-gift", driver => Win(driver, 4, nameof(GameWellDonePanel))) { Seconds = 4.8f },
        new("flow-retry", driver => Over(driver, 12, nameof(LevelPlayMenu), LevelPlayType.Retry)),
        new("flow-retry-advert", driver => Over(driver, 34, nameof(LevelPlayMenu), LevelPlayType.Retry, _ =>
        {
            // Over has no switches for boosters or adverts as Menu has, so this scene sets them
            // through the activity delegate. The delegate's own argument is ignored because the
            // outer driver is the same one.
            GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", true);
            Firework(driver);
            driver.FillAdverts();
        })) { Seconds = 2 },
        new("flow-buy-booster", driver =>
        {
            Menu(driver, 31);
            GameManager.UI.ShowUIForm(nameof(BoostPurchaseMenu), userData: TotalItemData.FireworkBoost);
        }),
        new("flow-lose-life", driver => LifeWarning(driver, 12)),
        new("flow-lose-stars", driver => LifeWarning(driver, 30)),
        new("flow-lose-pickaxes", driver => LifeWarning(driver, 57, Dig)),
        new("flow-retry-pickaxes", driver =>
        {
            Over(driver, 57, nameof(GameLoseLifePanel), activity: Dig);
            LevelExit.GameFail(GameManager.UI.GetUIForm<GameLoseLifePanel>()!);
        }) { Seconds = 0.45f },
        new("flow-guide-ok", driver =>
        {
            ReachMap(driver);
            CommonGuideMenu.Show(new Guide("Game.Guide rack", driver.Find("LevelButton")) { HasOkButton = true });
        }),
        new("flow-guide-hole", driver =>
        {
            ReachMap(driver);
            // The mask is added to the stage by itself, without a guide menu around it. It takes
            // its centre from the help button, so the map must be there first, and it is set up
            // before it fades in.
            var mask = driver.Stage.Root.Add(new CommonGuideImage());
            mask.OnInit(driver.Find("Help_Btn").CanvasPosition, radius: 160);
            mask.FadeIn();
        }),
        new("flow-guide-finger", driver =>
        {
            ReachMap(driver);
            FingerGuideMenu.Show(new Guide("Element.Try", driver.Find("LevelButton")));
        }) { Seconds = 3.5f },
    ];

    /// <summary>
    /// Except drops None, which stands for no theme, so a theme added to the enum gets its flow-tag
    /// page without a change here.
    /// </summary>
    static IEnumerable<MergeTheme> Themes => Enum.GetValues<MergeTheme>().Except([MergeTheme.None]);

    /// <summary>
    /// The level is set after the map is reached and before the activity runs. Some levels bring
    /// extras: exactly 30 adds endless fireworks, and those above 31 preselect the AddOneStep
    /// booster, so 34 has it and 31 does not. Giving a page another level can therefore change more
    /// than its difficulty.
    /// </summary>
    static void Menu(StageDriver driver, int level, Action<StageDriver>? activity = null, bool hasAdverts = false)
    {
        ReachMap(driver);
        GameManager.PlayerData.NowLevel = level;
        activity?.Invoke(driver);
        if (level == 30) Endless(driver);
        if (level > 31) GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", true);
        if (hasAdverts) driver.FillAdverts();
        LevelPlayMenu.Open();
        driver.Advance(0.2f);
    }

    /// <summary>
    /// The driver is unused, but the parameter lets this method be passed as an activity to Menu.
    /// </summary>
    static void Firework(StageDriver driver) => GameManager.DataNode.SetData("BoostIsSelected_FireworkBoost", true);

    static void Endless(StageDriver driver) => GameManager.PlayerData.AddInfiniteBoostTime(TotalItemType.FireworkBoost, 30);

    /// <summary>
    /// Absorbs four times with a second between, then shows the form itself instead of waiting for
    /// the game to bring it up. The form thus appears whatever the level has come to, and data
    /// reaches it as userData.
    /// </summary>
    static void Over(StageDriver driver, int level, string form, object? data = null, Action<StageDriver>? activity = null)
    {
        var panel = PuzzlePages.Open(driver, level, () => activity?.Invoke(driver));
        for (var i = 0; i < 4; i++)
        {
            panel.Play.Absorb();
            driver.Advance(1);
        }
        GameManager.UI.ShowUIForm(form, userData: data);
        driver.Advance(0.6f);
    }

    static void Win(StageDriver driver, int level, string form, Action<StageDriver>? activity = null, bool hasAdverts = false)
    {
        var panel = PuzzlePages.Open(driver, level, () => activity?.Invoke(driver));
        if (hasAdverts) driver.FillAdverts();
        // The extra progress has to be in place before the forced win below, and only level 60
        // gets it.
        if (level == 60) GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Clear_Tiles, 5000);
        panel.CheckWin(isForce: true);
        // Waiting for the form instead of a fixed time makes a page's Seconds count from the
        // moment the form is up, however long the win takes to get there.
        driver.AdvanceUntil(() => GameManager.UI.HasUIForm(form));
    }

    static void LifeWarning(StageDriver driver, int level, Action<StageDriver>? activity = null)
    {
        Over(driver, level, nameof(GameLoseLifePanel), activity: activity);
        // The panel is looked up again on each pass and tested before the tap, so Quit is never
        // tapped on the panel that is wanted. The loop ends only when that panel comes up, so the
        // level and activity must lead to it.
        while (driver.Stage.Root.Find<FailPages>()!.Current is not StarAndPickaxeLosePanel)
        {
            driver.Advance(1);
            driver.Tap("Quit");
        }
        driver.Advance(0.6f);
    }

    /// <summary>
    /// Returns a delegate so that the theme can be fixed in advance and another activity added, as
    /// in Merge(theme) + Dig, where Dig then waits for its turn from the time this one has reached.
    /// </summary>
    static Action<StageDriver> Merge(MergeTheme theme) => driver =>
    {
        var clock = driver.Stage.Clock;
        // Picks the first row of the theme that starts after now and lands 34 hours into it, so
        // the clock only moves forward. First throws if the schedule holds no later row for the
        // theme.
        clock.Skip(MergeManager.Schedule.First(row => row.Theme == theme && row.StartTime > clock.Now).StartTime.AddHours(34) - clock.Now);
        driver.Advance(2);
        MergeManager.Instance.InitializeActivity();
        MergeManager.Instance.StartActivity();
    };

    static void Kitchen(StageDriver driver) => Cook(driver, KitchenManager.Instance);

    static void Harvest(StageDriver driver) => Cook(driver, HarvestKitchenManager.Instance);

    static void Cook(StageDriver driver, KitchenManagerBase kitchen)
    {
        kitchen.Model.Init(1);
        // Set after Init so that the end holds, and taken from the stage clock so that the time
        // left is 55 hours on whatever day the scene plays.
        kitchen.Model.EndTime = driver.Stage.Clock.Now.AddHours(55);
    }

    static void Dig(StageDriver driver)
    {
        AwaitTurnOf(driver, HiddenTempleManager.Instance.ActivityID);
        HiddenTempleManager.Instance.StartActivity();
        // The streak is set once the activity has started, so starting it cannot undo the value.
        // Beanstalk keeps the same order.
        HiddenTempleManager.PlayerData.PickaxeWinStreakStage = DigPlayerData.LongestStreak;
    }

    static void Beanstalk(StageDriver driver)
    {
        AwaitTurnOf(driver, ClimbBeanstalkManager.Instance.ActivityID);
        ClimbBeanstalkManager.Instance.ActivityStartProcess();
        ClimbBeanstalkModel.Instance.CurrentWinStreak = 3;
    }

    /// <summary>The glacier opens with a game that is started on one of its days.</summary>
    static void SkipToThursday(StageDriver driver) => Await(driver, () => driver.Stage.Clock.Now.DayOfWeek == DayOfWeek.Thursday);

    static void Glacier(StageDriver driver)
    {
        GameManager.UI.RefreshUIByFirebaseLogin();
        driver.Advance(1);
        GlacierQuestTaskManager.Instance.StartRun();
    }

    /// <summary>
    /// A null from the schedule means that the activity has no turn at that time, so the wait goes
    /// on until a row is found.
    /// </summary>
    static void AwaitTurnOf(StageDriver driver, int activity) =>
        Await(driver, () => GameManager.Activity.ScheduleDatas.CheckIsInSchedule(activity, 0) != null);
}
