/*
 * Sets up both races at a chosen standing and opens the form that plays it out. ArriveAtRace and
 * ArriveAtGlacier reach the map under the right conditions and share GoOn, which raises the level
 * and refreshes the interface. Race then writes the scores of the player and the rivals straight
 * into the balloon model, whereas Climb starts a run and reports wins and losses to the glacier
 * quest as finished levels would. With no form given, both stay on the map.
 */
using Velmora.Game.BalloonRace;
using Velmora.Game.Glacier;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;

namespace Velmora.Album.Pages;

/// <summary>The two races against a simulated field: the balloons and the glacier.</summary>
public sealed class RacePages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("balloon-start", driver => OpenRace(driver, nameof(BalloonRiseStartMenu))),
        new("balloon-rules", driver => OpenRace(driver, nameof(BalloonRiseRules))) { Seconds = 1.6f },
        new("balloon-banner", driver => Race(driver, wins: 2, form: nameof(LevelPlayMenu))),
        new("balloon-warning", driver =>
        {
            Race(driver, wins: 2, form: null);
            // Race was called without a form, so the warning stands alone over the map.
            ShowWarning(driver, new BalloonRiseFailPanel());
        }),
        new("balloon-race", driver => Race(driver, wins: 3)) { Seconds = 1.5f },
        new("balloon-arrival", driver => Race(driver, wins: 5)) { Seconds = 1.4f },
        new("balloon-won", driver => Race(driver, wins: 5)) { Seconds = 4 },
        new("balloon-lost", driver => Race(driver, wins: 2, rivalWins: true)) { Seconds = 4 },
        new("balloon-over", driver =>
        {
            Race(driver, wins: 2, rivalWins: true);
            // The race ends while its menu is already open, so the menu has to deal with the end
            // itself.
            BalloonRiseModel.Instance.Data.endTime = Dates.Now;
        }) { Seconds = 4 },
        new("balloon-chest", driver =>
        {
            Race(driver, wins: 5);
            // The arrival plays for four seconds before the button is tapped.
            driver.Advance(4);
            driver.Tap("RacePlay");
        }) { Seconds = 2.6f },
        new("glacier-map", driver => Climb(driver, wins: 3, form: null)),
        new("glacier-locked", driver =>
        {
            // Level 45 instead of the usual 52, so that the entrance is tapped while the quest is
            // still locked.
            ArriveAtGlacier(driver, level: 45);
            driver.Tap(MapTopPanelManager.Current!.Entrance<GlacierQuestEntrance>()!.EntranceBtn);
        }) { Seconds = 0.6f },
        new("glacier-start", driver => OpenGlacier(driver, nameof(GlacierQuestStartMenu))),
        new("glacier-pause", driver => Climb(driver, wins: 1, falls: true, form: nameof(GlacierQuestStartMenu))),
        new("glacier-search", driver => Climb(driver, wins: 0, form: nameof(GlacierQuestTeamMenu))) { Seconds = 3.5f },
        new("glacier-guide", driver => Climb(driver, wins: 0)) { Seconds = 1.6f },
        new("glacier-jump", driver => Climb(driver, wins: 3)) { Seconds = 1.5f },
        new("glacier-fall", driver => Climb(driver, wins: 4, falls: true)) { Seconds = 2.7f },
        new("glacier-top", driver => Climb(driver, wins: 7)) { Seconds = 3 },
        new("glacier-prize", driver => Climb(driver, wins: 7, form: nameof(GlacierQuestRewardSet))) { Seconds = 3 },
        new("glacier-rules", driver => OpenGlacier(driver, nameof(GlacierQuestPlayGuideMenu))) { Seconds = 1.6f },
        new("glacier-warning", driver =>
        {
            Climb(driver, wins: 3, form: null);
            ShowWarning(driver, new GlacierQuestLosePanel());
        }),
    ];

    /// <summary>It opens with a game that is started on one of its days.</summary>
    static void ArriveAtGlacier(StageDriver driver, int level = 52)
    {
        var clock = driver.Stage.Clock;
        // Days to the next Thursday: 3 from a Monday, 0 on a Thursday and 6 from a Friday. Adding
        // 7 keeps the remainder from going negative, which would turn the clock back.
        clock.Skip(TimeSpan.FromDays((DayOfWeek.Thursday - clock.Now.DayOfWeek + 7) % 7));
        // The map is reached at a low level; GoOn sets the real one afterwards, and its refresh
        // makes the interface take note.
        GameManager.PlayerData.NowLevel = 10;
        ReachMap(driver);
        GoOn(driver, level);
    }

    static void ArriveAtRace(StageDriver driver)
    {
        ReachMap(driver);
        // The race is awaited on the map before the level is raised, so it is there when GoOn
        // refreshes.
        AwaitRace(driver);
        GoOn(driver, level: 52);
    }

    static void GoOn(StageDriver driver, int level)
    {
        GameManager.PlayerData.NowLevel = level;
        GameManager.UI.RefreshUIByFirebaseLogin();
        // Lets the refresh take effect before a form is opened or an entrance tapped.
        driver.Advance(1);
    }

    static void OpenGlacier(StageDriver driver, string form)
    {
        ArriveAtGlacier(driver);
        GameManager.UI.ShowUIForm(form);
    }

    static void OpenRace(StageDriver driver, string form)
    {
        ArriveAtRace(driver);
        GameManager.UI.ShowUIForm(form);
    }

    static void Race(StageDriver driver, int wins, bool rivalWins = false, string? form = nameof(BalloonRiseMainMenu))
    {
        ArriveAtRace(driver);
        var model = BalloonRiseModel.Instance;
        model.Data.stage = 2;
        // Comes after the stage number, which it works from, and before the scores, so that they
        // are not lost to the setup.
        model.InitStage();
        // Rivals are paired with the scores in order, and Zip stops at the shorter list. The
        // second rival has 4, or 5 when a rival is to win.
        foreach (var (rival, score) in model.Data.robotPlayerDatas.Zip([1, rivalWins ? 5 : 4, 0, 2])) rival.Score = score;
        model.Score = wins;
        // The stage counts as finished when a rival has won or when the player's wins equal the
        // target exactly.
        model.CheckIsFinishStage = rivalWins || wins == model.Data.stageTarget;
        if (form != null) GameManager.UI.ShowUIForm(form);
    }

    static void Climb(StageDriver driver, int wins, bool falls = false, string? form = nameof(GlacierQuestMenu))
    {
        ArriveAtGlacier(driver);
        var quest = GlacierQuestTaskManager.Instance;
        quest.StartRun();
        // The guide belongs to a run without a win, so it shows for 0 wins and is suppressed for
        // the rest.
        GlacierQuestModel.Instance.IsShowGuide = wins == 0;
        for (var i = 0; i < wins; i++) quest.OnGameWin();
        // The loss is reported after the wins, so wins: 4 with falls means four levels won and the
        // fifth lost.
        if (falls) quest.OnGameFail();
        if (form != null) GameManager.UI.ShowUIForm(form);
        else GameManager.UI.RefreshUIByFirebaseLogin();
    }
}
