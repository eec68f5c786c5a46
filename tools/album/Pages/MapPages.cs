/*
 * Builds the album's pages for the map: its front with the entrances, and the forms that open from
 * it. Most scenes go through ReachAt, which sets up the player before the map is reached, and Open
 * adds a form to that. BusiestDay and Feast first move the clock, because the day decides which
 * activities run. WinLevel plays one round from the map into a level and back, and leaves the map
 * steps that follow to its caller. ShowNames instead lays the entrances out on a plain sheet.
 */
using Velmora.Game.Ads;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using Velmora.Game.Merge;
using Velmora.Game.Puzzle;

namespace Velmora.Album.Pages;

/// <summary>The map's front, and what opens from it.</summary>
public sealed class MapPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("hud", driver => ReachAt(driver, level: 30)),
        new("hud-everything", driver => ReachAt(driver, level: 128)),
        new("hud-busiest-day", BusiestDay),
        new("hud-names", ShowNames),
        new("hud-feast", driver => Feast(driver, new(2026, 12, 27, 10, 0, 0))),
        new("hud-pumpkins", driver => Feast(driver, new(2026, 10, 25, 10, 0, 0))),
        new("hud-tokens", driver =>
        {
            // BusiestDay runs the map steps out after its own three wins. This fourth win is
            // needed to have tokens under way again, and its steps are passed only as far as
            // EntranceFlyObjects.
            BusiestDay(driver);
            WinLevel(driver);
            driver.PassMapSteps(until: ProcessType.EntranceFlyObjects);
        }) { Seconds = 0.75f },
        new("hud-first-guide", driver =>
        {
            // Starts the game directly instead of through ReachMap, and goes on only until the
            // first guide is up.
            GameManager.StartGame();
            driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(CommonGuideMenu)));
        }),
        new("hud-idle-finger", ReachMap) { Seconds = 6 },
        new("map-settings", driver => Open(driver, nameof(MapSettingMenuPanel), "Marigold Mae")),
        new("map-settings-guide", driver =>
        {
            // Taps the button instead of calling Open, because Open marks the save data guide as
            // already shown and this page is there to show it.
            ReachAt(driver);
            driver.Tap("Setting_Btn");
        }),
        new("map-portraits", driver => Open(driver, nameof(HeadPortraitPanel))),
        new("map-languages", driver => Open(driver, nameof(LanguageMenu))),
        new("map-terms", driver => Open(driver, nameof(TermsPanel))),
        new("map-privacy", driver => Open(driver, nameof(PrivacyPanel))),
        new("map-rate", driver => Open(driver, nameof(RateUsMenu))),
        new("map-rated", driver =>
        {
            Open(driver, nameof(RateUsMenu));
            driver.Advance(1);
            driver.Tap("Rate_Btn");
        }) { Seconds = 0.8f },
        new("map-evaluation-first", driver => Open(driver, nameof(EvaluationMenu))),
        new("map-evaluation", driver =>
        {
            Open(driver, nameof(EvaluationMenu));
            driver.Advance(1);
            driver.Tap("Star4");
        }),
        new("map-elements", driver => Open(driver, nameof(ElementDescribeMenu))),
        new("map-downloads", driver => Open(driver, nameof(DownloadAbBundleMenuManager))),
        new("map-quit", driver => Open(driver, nameof(SureQuitPanel))),
        new("map-download-failed", driver => Open(driver, nameof(DownloadFailPanel))),
        new("map-streak-tip", driver =>
        {
            Open(driver, nameof(WinningStreakTipMenu));
            driver.Advance(0.5f);
            // The time is given to the form itself, so the form must be open first.
            GameManager.UI.GetUIForm<WinningStreakTipMenu>()!.ShowTime(driver.Stage.Clock.Now.AddHours(5));
        }),
        new("map-prompts", driver =>
        {
            Open(driver, nameof(GameSplashBG));
            GameManager.UI.HideAllUIForm([nameof(GameSplashBG)]);
            foreach (var isCollected in (bool[])[true, false])
            {
                var box = driver.Stage.Root.Add(new TaskRewardPromptBox());
                box.OnInit(isCollected);
                // The offsets keep the two boxes apart: the collected one is shown at 0.4 and the
                // other at 0.
                box.OnShow(new(0, isCollected ? 0.4f : 0));
            }
            GameManager.UI.ShowWeakHint("Story.ComingSoon");
        }) { Seconds = 0.6f },
    ];

    static void Open(StageDriver driver, string form, string? playerName = null)
    {
        ReachAt(driver);
        // Set before the form is shown, so that the guide does not cover the page.
        GameManager.PlayerData.IsHaveShowSaveDataGuide = true;
        if (playerName != null) GameManager.PlayerData.PlayerName = playerName;
        GameManager.UI.ShowUIForm(form);
    }

    /// <summary>A player who has come some way, on the map with the entrances that the features bring at that level.</summary>
    internal static void ReachAt(StageDriver driver, int level = 30)
    {
        // Level, coins and stars are set before ReachMap, so the map opens with them and need not
        // be refreshed.
        var player = GameManager.PlayerData;
        player.NowLevel = level;
        player.AddItemNum(TotalItemData.Coin, 11345);
        player.AddItemNum(TotalItemData.Star, 25);
        ReachMap(driver);
    }

    /// <summary>Every entrance that the map can ever have.</summary>
    static void ShowNames(StageDriver driver)
    {
        ReachMap(driver);
        var sheet = driver.Stage.Root.Add(new Shape(1080, 1920, Palette.Colors("7C5CB8 8E7CC8 6FA8B8")));
        // Real entrances come first, without those that have an empty title. The themes and the
        // two sales follow as samples, since only their name, picture and skin matter here.
        MapButtonForm[] entrances =
        [
            .. Features.All.SelectMany(feature => feature.MakeEntrances()).Where(entrance => entrance.Title != ""),
            .. MergeThemes.MakeAll()
                .Select(theme => theme.Look)
                .Select(look => new Sample(look.NameOnMap, look.Emblem, look.ButtonSkin)),
            new Sample("Merge.SaleOnMap", "TotalItemAtlas[MergeEnergyBox]", Skin.Violet),
            new Sample("Merge.SaleOnMap_DigTreasure", "TotalItemAtlas[MergeEnergyBox]", Skin.Violet),
        ];
        foreach (var (i, entrance) in entrances.Index())
        {
            // Six to a row, centred on x = 0. Entrance 7 has column 1 and row 1, so it stands at
            // -252, 600. The division is between integers, so the row number is whole.
            entrance.Position = new(i % 6 * 168 - 420, 800 - i / 6 * 200);
            sheet.Add(entrance).Active = true;
        }
    }

    sealed class Sample(string title, string picture, Skin skin) : MapButtonForm(title, picture, skin);

    /// <summary>The merge game, the card album and a pack wear the same feast.</summary>
    static void Feast(StageDriver driver, DateTime day)
    {
        // The clock must be on the day before the map is reached. Skip takes a span, hence the
        // subtraction.
        driver.Stage.Clock.Skip(day - driver.Stage.Clock.Now);
        ReachAt(driver, level: 130);
        MergeManager.Instance.StartActivity();
        GameManager.UI.RefreshUIByFirebaseLogin();
    }

    /// <summary>A regular on a weekend late in the month, when most activities run at once.</summary>
    static void BusiestDay(StageDriver driver)
    {
        // Goes on a day at a time until a Saturday from the 16th on. A Saturday the 15th does not
        // count, so from there it takes seven steps to the 22nd.
        var clock = driver.Stage.Clock;
        while (clock.Now is not { DayOfWeek: DayOfWeek.Saturday, Day: > 15 }) clock.Skip(TimeSpan.FromDays(1));
        ReachAt(driver, level: 120);
        driver.FillAdverts();
        // Closes a reward panel at whatever step it turns up, as it would otherwise stand in the
        // way of the map steps. The handler is not removed here, so it also covers the later win
        // in hud-tokens.
        driver.Stepped += () => RewardManager.Instance.RewardPanel?.OnBackKey();
        for (var level = 0; level < 3; level++)
        {
            WinLevel(driver);
            driver.PassMapSteps();
        }
    }

    /// <summary>And comes back to the map.</summary>
    static void WinLevel(StageDriver driver)
    {
        ProcedureUtil.ProcedureMapToGame();
        driver.Advance(3);
        // The puzzle panel must be open by now, which is what the wait above is for. The win is
        // forced, so no tiles need be played.
        GameManager.UI.GetUIForm<DavoZuzadPanel>()!.CheckWin(isForce: true);
        driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(GameWellDonePanel)));
        ProcedureUtil.ProcedureGameToMap();
        driver.Advance(1);
    }
}
