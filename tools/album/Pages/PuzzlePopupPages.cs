/*
 * Shows what appears over a level or on the way into it: introductions, purchases, the clock,
 * adverts, the pause menu and the offer after a loss. Almost everything builds on
 * PuzzlePages.Open, whose callback is the place for state that must exist before the level starts.
 * Show adds a form on top of the running level, Lose plays until the bar ends it, and Race runs
 * the clock of a timed calendar day. MeetElement and PlayWithAdverts change what the game
 * remembers or is configured with.
 */
using Velmora.Game.Ads;
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Album.Pages;

/// <summary>What pops up around a level.</summary>
public sealed class PuzzlePopupPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("popup-first-taps", driver => PuzzlePages.Open(driver, 1, seconds: 3)) { Seconds = 0 },
        new("popup-new-prop", driver => PuzzlePages.Open(driver, 5, seconds: 1.5f)),
        new("popup-prop-guide", driver =>
        {
            PuzzlePages.Open(driver, 5, seconds: 2);
            // The prop is claimed from its introduction, and the two seconds after it bring on the
            // guide that follows.
            driver.Tap("Claim");
            driver.Advance(2);
        }),
        new("popup-new-element", driver => MeetElement(driver, 11)),
        new("popup-new-gold", driver => PuzzlePages.OpenGold(driver, isNew: true)) { Seconds = 1 },
        new("popup-try-ice", driver => Try(driver, 11)),
        new("popup-try-glue", driver => Try(driver, 21)),
        new("popup-first-hard", driver => Show(driver, 30, nameof(GameFirstTryPanel), null)),
        new("popup-buy-prop", driver => Show(driver, 40, nameof(SkillPropPurchaseMenu), TotalItemData.Prop_Absorb)),
        new("popup-buy-slot", driver => Show(driver, 40, nameof(BoostPurchaseMenu), TotalItemData.Prop_AddOneStep)),
        new("popup-lives", driver =>
        {
            ReachMap(driver);
            // Lives are spent after the map is reached, so that the shop opens on a reduced
            // number.
            GameManager.PlayerData.UseItem(TotalItemData.Life, 3);
            GameManager.UI.ShowUIForm("LifeShopPanel");
        }),
        new("popup-continue", driver => Lose(driver, 36)),
        new("popup-continue-free", driver => Lose(driver, 40, () => driver.FillAdverts())),
        new("popup-time-guide", driver => OpenTimed(driver)),
        new("popup-time", driver => Race(driver, 30)),
        new("popup-time-hurry", driver => Race(driver, 84)),
        new("popup-time-full", driver =>
        {
            Race(driver, 40);
            // Seven tiles are tapped after 40 seconds have run, which fills the bar while time is
            // still left.
            PuzzlePages.FillBar(driver, GameManager.UI.GetUIForm<DavoZuzadPanel>()!, 7);
        }) { Seconds = 2.5f },
        new("popup-time-up", driver => Race(driver, 91)) { Seconds = 1.5f },
        new("popup-boosters", driver =>
            Show(driver, 40, nameof(GameShowBoostPanel), new List<TotalItemType>
            {
                TotalItemType.Prop_AddOneStep, TotalItemType.FireworkBoost,
            })) { Seconds = 1.15f },
        new("popup-advert-button", driver => PlayWithAdverts(driver, "{}", 24)),
        new("popup-advert-gift", driver => PlayWithAdverts(driver, """{ "ItemFunction_Change_Scale": true }""", 0)) { Seconds = 6 },
        new("popup-advert-props", driver =>
        {
            PlayWithAdverts(driver, "{}", 24);
            // The daily advert template is looked up only now, because it exists in the tree once
            // the level is running.
            driver.Tap(driver.Stage.Root.Find<DaliyWatchAdsTemplate>()!);
        }),
        new("popup-pause", driver => Show(driver, 12, nameof(GameSettingPanel), "ShowByClick")),
        new("popup-pause-silent", driver =>
        {
            Show(driver, 12, nameof(GameSettingPanel), "ShowByClick");
            driver.Advance(0.6f);
            // Only switches active in the tree are taken, and just the first two. The list is made
            // before any tap, so a change in the tree cannot disturb the walk.
            foreach (var toggle in driver.Stage.Root
                .Descendants()
                .OfType<CandySwitch>()
                .Where(toggle => toggle.ActiveInTree)
                .Take(2)
                .ToList())
            {
                driver.Tap(toggle);
            }
        }),
        new("popup-pause-hard", driver => Show(driver, 30, nameof(GameSettingPanel), "ShowByFocus")),
    ];

    static void Try(StageDriver driver, int level)
    {
        MeetElement(driver, level);
        // The element's introduction needs a moment to come in before its button can be tapped.
        driver.Advance(0.6f);
        driver.Tap("OK");
    }

    /// <summary>As who comes to the level for the first time.</summary>
    static void MeetElement(StageDriver driver, int level) =>
        PuzzlePages.Open(driver, level, () =>
        {
            // Open has just marked both elements as met, and its callback runs after that, so
            // deleting the keys here brings the introduction back.
            foreach (var element in new[] { AttachIds.Ice, AttachIds.Glue }) driver.Stage.Settings.Delete($"IsElementPanelPopup_{element}");
        });

    static void Lose(StageDriver driver, int level, Action? prepare = null)
    {
        // Tiles are added one at a time until the panel reports the loss, so the number of cells
        // need not be known. The callback is passed on, so adverts are filled before the level
        // starts.
        var panel = PuzzlePages.Open(driver, level, prepare);
        while (!panel.IsGameLose) PuzzlePages.FillBar(driver, panel, 1);
        driver.Advance(1);
    }

    /// <summary>A day of the calendar whose level has a limit.</summary>
    static void OpenTimed(StageDriver driver) => PuzzlePages.Open(driver, 80, () =>
    {
        // The date and the key below must name the same day, as the level number is looked up by
        // date. Without the entry in DailyLevelNum this page would not be tied to the level with a
        // limit.
        GameManager.DataNode.SetData("CalendarChallengeDate", new DateTime(2026, 3, 1));
        CalendarChallengeModel.Instance.DailyLevelNum["2026-03-01"] = DTLevelID.ChallengeLevelBase + 60;
    });

    static void Race(StageDriver driver, float seconds)
    {
        OpenTimed(driver);
        // The tap clears the guide that OpenTimed ends on, and only then are the seconds run: 30
        // leaves plenty, 84 is near the end and 91 goes past it.
        driver.Tap(new Vector2(0, 700));
        driver.Advance(seconds);
    }

    static void PlayWithAdverts(StageDriver driver, string remoteSettings, int triples)
    {
        // Written before Open, because the game that starts there has to find the settings in its
        // data folder.
        File.WriteAllText(Path.Combine(driver.Stage.DataFolder, "remote-settings.json"), remoteSettings);
        var panel = PuzzlePages.Open(driver, 41, () => driver.FillAdverts());
        // Stops at whichever comes first, the given number of triples or a cleared share of 0.32.
        // With 24 the share is the usual end; with 0 nothing is absorbed and the board stays
        // whole.
        for (var i = 0; i < triples && panel.Play.ClearedShare < 0.32f; i++)
        {
            panel.Play.Absorb();
            driver.Advance(1);
        }
    }

    static void Show(StageDriver driver, int level, string form, object? data)
    {
        // The form is shown only once the level has settled, since Open returns after its default
        // wait.
        PuzzlePages.Open(driver, level);
        GameManager.UI.ShowUIForm(form, userData: data);
    }
}
