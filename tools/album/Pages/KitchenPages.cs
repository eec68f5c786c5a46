/*
 * Shows two kitchens that share one base, mostly through PagesOf, which makes the same set of
 * pages for either. Arrive puts both runs into a fixed state on the map, Open adjusts the chosen
 * model and shows one of its forms, and Cook opens a level and lets a bot play it until a
 * condition holds. Lose goes on from there to a lost level. The kitchen is passed as a function,
 * so its instance is looked up when a page runs, not when the list is built. Managers and models
 * are shared, so Arrive has to come before any change of a page's own.
 */
using Velmora.Game.Ads;
using Velmora.Game.Kitchen;
using Velmora.Game.LevelFlow;

namespace Velmora.Album.Pages;

/// <summary>Hugo's diner and Bruno's table.</summary>
public sealed class KitchenPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        .. PagesOf("kitchen", () => KitchenManager.Instance),
        .. PagesOf("kitchen-harvest", () => HarvestKitchenManager.Instance),
        new("kitchen-too-early", driver =>
        {
            // Waits for a moment with no order at the counter and three equal tiles within reach,
            // so that the set is finished too early.
            var play = Cook(
                driver,
                () => KitchenManager.Instance,
                level => level is { IsRunning: true, Counter.HasOrder: false } && ThreeAlike(level).Count > 0);
            // ThreeAlike returns a finished list, so tapping tiles off the belt doesn't disturb
            // this loop. It passes over coins and foods already in the tray.
            foreach (var tile in ThreeAlike(play)) play.Tap(tile);
        }) { Seconds = 1 },
        new("kitchen-map", driver =>
        {
            Arrive(driver);
            GameManager.UI.RefreshUIByFirebaseLogin();
        }) { Seconds = 1 },
        new("kitchen-locked", driver =>
            Open(driver, () => KitchenManager.Instance, KitchenPage.Welcome, _ => GameManager.PlayerData.NowLevel = 30)),
        new("kitchen-first-play", driver =>
        {
            Open(driver, () => KitchenManager.Instance, KitchenPage.Main, model => model.IsFirstOpenMainMenu = true);
            // The button may exist before it can be used, so the wait is for an active one.
            driver.AdvanceUntil(() => driver.Stage.Root.Descendants().Any(node => node is { Name: "OK", ActiveInTree: true }), 10);
            driver.Tap("OK");
        }) { Seconds = 3 },
        new("kitchen-harvest-recipes", driver =>
        {
            Open(driver, () => HarvestKitchenManager.Instance, KitchenPage.Main);
            driver.Tap("Recipes");
            driver.Advance(0.5f);
            driver.Tap("Dish9");
        }),
        new("kitchen-harvest-key", driver =>
        {
            // The win is entered before the menu opens, so the menu has it to pay out.
            Open(driver, () => HarvestKitchenManager.Instance, KitchenPage.Main, _ => HarvestKitchenManager.Instance.ActivityLevelWin(16));
            driver.Advance(5);
            driver.Escape();
            // Stops at the first trail in the reward layer, so the page's 0.28 seconds count from
            // its flight and not from the key press.
            driver.AdvanceUntil(() => RewardManager.Instance.Layer.Find<Trail>() != null);
        }) { Seconds = 0.28f },
        new("kitchen-harvest-complete", driver =>
        {
            Open(driver, () => HarvestKitchenManager.Instance, KitchenPage.Main);
            GameManager.UI.ShowUIForm(nameof(HarvestKitchenCompleteMenu));
        }) { Seconds = 2 },
    ];

    /// <summary>
    /// The name begins every id, which keeps the two kitchens' pages apart. Pages differ mainly in
    /// what they change before the form opens: guides are off after Arrive and turned on one at a
    /// time, and the short hub spends all tickets but one.
    /// </summary>
    static IEnumerable<Page> PagesOf(string name, Func<KitchenManagerBase> kitchen) =>
    [
        new($"{name}-welcome", driver => Open(driver, kitchen, KitchenPage.Welcome)),
        new($"{name}-rules", driver => Open(driver, kitchen, KitchenPage.Explain)),
        new($"{name}-first-visit", driver => Open(driver, kitchen, KitchenPage.Main, model => model.IsFirstOpenMainMenu = true))
        {
            Seconds = 7,
        },
        new($"{name}-hub", driver => Open(driver, kitchen, KitchenPage.Main)) { Seconds = 0.3f },
        new($"{name}-hub-short", driver =>
            Open(driver, kitchen, KitchenPage.Main, _ => GameManager.PlayerData.UseItem(kitchen().Kind.Ticket, kitchen().Tickets - 1)))
        {
            Seconds = 0.3f,
        },
        new($"{name}-payout", driver => Open(driver, kitchen, KitchenPage.Main, _ => kitchen().ActivityLevelWin(16))) { Seconds = 4 },
        new($"{name}-more", driver => Open(driver, kitchen, KitchenPage.GetMore)),
        new($"{name}-guide", driver => Open(driver, kitchen, KitchenPage.Game, model => model.IsShowGameGuide = true)) { Seconds = 1.5f },
        new($"{name}-guide-line", driver =>
        {
            Open(driver, kitchen, KitchenPage.Game, model => model.IsShowTopGuide = true);
            // The cleared flag tells that the game has brought up the line, so the page is timed
            // from there.
            driver.AdvanceUntil(() => !kitchen().Model.IsShowTopGuide, 60);
        }) { Seconds = 1.5f },
        new($"{name}-guide-tray", driver =>
        {
            Open(driver, kitchen, KitchenPage.Game, model => (model.IsShowGameGuide, model.IsShowChooseBarGuide) = (false, true));
            var play = LevelOf(kitchen);
            driver.AdvanceUntil(() => play.IsRunning);
            // ToList takes a snapshot, because each tap changes the columns being read. The first
            // tile of every column is left out.
            foreach (var kind in play.Belt.Columns.SelectMany(column => column.Skip(1)).GroupBy(tile => tile.Kind).ToList())
            {
                // Takes at most one less than a set of each kind, so nothing is matched away, and
                // keeps one slot of the tray free. Were a set 3, the slots 7 and 5 held, this
                // would be min(2, 1) = 1 tile; a zero or negative count takes none.
                foreach (var tile in kind.Take(Math.Min(ChosenBar.SetSize - 1, ChosenBar.Slots - 1 - play.Bar.Held))) play.Tap(tile);
            }
            driver.AdvanceUntil(() => !kitchen().Model.IsShowChooseBarGuide);
        }) { Seconds = 1.5f },
        new($"{name}-rush", driver =>
        {
            var level = Cook(driver, kitchen, play => play.Counter.Customers.Count == 3);
            driver.AdvanceUntil(() => level.Belt.Top > 200, 60);
            var isServed = false;
            // Subscribed before the bot goes on, so that the next dish served ends the wait.
            level.Served += (_, _) => isServed = true;
            PlayUntil(driver, level, () => isServed);
            var bot = new KitchenBot(level, new(1));
            // PlayUntil's bot taps only while that method waits, so a new one is tied to the
            // driver's steps to keep the rush going afterwards.
            driver.Stepped += () => TapInTurn(driver, level, bot);
        }) { Seconds = 0.75f },
        new($"{name}-continue", driver => Lose(driver, kitchen)),
        new($"{name}-continue-again", driver => Lose(driver, kitchen, mayWatch: false)),
        new($"{name}-left", driver =>
        {
            Cook(driver, kitchen, play => play.Counter.Praise == 2);
            driver.Tap("Leave");
            driver.Advance(0.6f);
            driver.Tap("Quit");
            driver.Advance(1);
        }),
        new($"{name}-failed", driver =>
        {
            Lose(driver, kitchen);
            driver.Tap("Close");
            driver.Advance(1);
        }),
        new($"{name}-won", driver => Cook(driver, kitchen, play => play.Phase == KitchenPhase.Won)),
        new($"{name}-warning", driver =>
        {
            Arrive(driver);
            // The warning panel is a separate class for each kitchen, and anything but the first
            // gets the harvest one.
            ShowWarning(driver, kitchen() == KitchenManager.Instance ? new KitchenLosePanel() : new HarvestKitchenLosePanel());
        }),
        new($"{name}-end", driver => Open(driver, kitchen, KitchenPage.End)),
    ];

    /// <summary>Both runs are under way, in their eighth stage.</summary>
    static void Arrive(StageDriver driver)
    {
        // The map is reached at level 10 and the level raised to 40 afterwards, as the runs are
        // set up only once the map is there.
        GameManager.PlayerData.NowLevel = 10;
        ReachMap(driver);
        GameManager.PlayerData.NowLevel = 40;
        foreach (var manager in (KitchenManagerBase[])[KitchenManager.Instance, HarvestKitchenManager.Instance])
        {
            var model = manager.Model;
            // Init goes first so that the values below are the ones that stay.
            model.Init(1);
            (model.EndTime, model.TaskId, model.PraiseNum) = (driver.Stage.Clock.Now.AddHours(55), 8, 5);
            model.IsFirstOpenMainMenu = model.IsShowGameGuide = model.IsShowTopGuide = model.IsShowChooseBarGuide = false;
            GameManager.PlayerData.AddItemNum(manager.Kind.Ticket, 26);
        }
        // Outside the loop because it is set on the harvest model alone.
        HarvestKitchenModel.Instance.ChestId = 2;
        driver.FillAdverts();
        driver.Advance(1);
    }

    /// <summary>
    /// The prepare step runs after Arrive, which would overwrite it, and before the form is shown,
    /// which opens with the result. The locked page uses this to bring level 40 back to 30.
    /// </summary>
    static void Open(StageDriver driver, Func<KitchenManagerBase> kitchen, KitchenPage page, Action<IKitchenModel>? prepare = null)
    {
        Arrive(driver);
        prepare?.Invoke(kitchen().Model);
        GameManager.UI.ShowUIForm(kitchen().Kind.Form(page));
        driver.Advance(0.7f);
    }

    /// <summary>Three on the belt of a food that isn't in the tray; none where there aren't so many.</summary>
    static List<FoodTile> ThreeAlike(KitchenPlay play) =>
    [
        .. play.Belt.Columns.SelectMany(column => column.Where((_, row) => play.Belt.HeightOf(row) > Belt.Mouth))
            .GroupBy(tile => tile.Kind)
            .FirstOrDefault(kind => kind.Key != play.Data.CoinKind && play.Bar.HeldOf(kind.Key) == 0 && kind.Count() >= ChosenBar.SetSize)
            ?.Take(ChosenBar.SetSize) ?? [],
    ];

    /// <summary>
    /// Works only while the level's form is open, since its play is read from that form.
    /// </summary>
    static KitchenPlay LevelOf(Func<KitchenManagerBase> kitchen) =>
        ((KitchenLevelMenu)GameManager.UI.GetUIForm(kitchen().Kind.Form(KitchenPage.Game))!).Play;

    /// <summary>The bot plays an easy level until the condition holds.</summary>
    static KitchenPlay Cook(StageDriver driver, Func<KitchenManagerBase> kitchen, Func<KitchenPlay, bool> until)
    {
        // Sets one failure and no praise in place of Arrive's five, before the level is made.
        Open(driver, kitchen, KitchenPage.Game, model => (model.FailedNum, model.PraiseNum) = (1, 0));
        var play = LevelOf(kitchen);
        PlayUntil(driver, play, () => until(play));
        return play;
    }

    static void PlayUntil(StageDriver driver, KitchenPlay play, Func<bool> condition)
    {
        var bot = new KitchenBot(play, new(1));
        // The condition does the work as well: each check first gives the bot its turn and then
        // tests, so a tap can meet the condition in the same check.
        driver.AdvanceUntil(() =>
        {
            TapInTurn(driver, play, bot);
            return condition();
        }, 200);
    }

    static void TapInTurn(StageDriver driver, KitchenPlay play, KitchenBot bot)
    {
        // The bot acts on frames 0, 24, 48 and so on, and a turn passes without a tap when it
        // finds no tile to choose.
        if (driver.Stage.Clock.Frame % 24 == 0 && bot.Choose() is { } tile) play.Tap(tile);
    }

    /// <summary>
    /// The bot stops when Cook returns at two praises, and with nobody tapping the level runs on
    /// until it is lost. Whether an advert may be watched is set before the loss, so that the offer
    /// after it follows mayWatch.
    /// </summary>
    static void Lose(StageDriver driver, Func<KitchenManagerBase> kitchen, bool mayWatch = true)
    {
        var play = Cook(driver, kitchen, play => play.Counter.Praise == 2);
        kitchen().CanWatchAdsContinue = mayWatch;
        driver.AdvanceUntil(() => play.IsLost, 90);
        driver.Advance(1.5f);
    }
}
