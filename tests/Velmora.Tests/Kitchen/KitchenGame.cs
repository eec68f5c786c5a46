/*
 * Gives kitchen tests one set of steps for both kitchens, the diner and the harvest. Choose or
 * Begin must come first, because they set Manager, through which the model, the pages and the
 * entrance are found. From there EnterHub, StartLevel, Cook and SitThroughPayout follow a player
 * from the map through a level to the rewards.
 */
using Velmora.Game.Kitchen;
using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>A player on the map on a day on which the chosen kitchen begins.</summary>
public abstract class KitchenGame() : MapGame(level: 40)
{
    protected KitchenManagerBase Manager { get; private set; } = null!;

    protected IKitchenModel Model => Manager.Model;

    /// <summary>
    /// Null until the level page is open, so wait for that page or call StartLevel before using it.
    /// </summary>
    protected KitchenLevelMenu Level => (KitchenLevelMenu)Form(KitchenPage.Game)!;

    protected void Choose(bool isHarvest)
    {
        Manager = isHarvest ? HarvestKitchenManager.Instance : KitchenManager.Instance;
        SkipToOpening(Driver, isHarvest);
    }

    /// <summary>The two never begin on one day.</summary>
    internal static void SkipToOpening(StageDriver driver, bool isHarvest)
    {
        // Clears the current activity first, then goes on in whole days, which keeps the time of
        // day, until the chosen kitchen may begin.
        GameManager.Activity.SetCurActivityID(0);
        while (isHarvest
            ? !HarvestWindow.IsOpen(Dates.Now)
            : !GameManager.Activity.CheckActivityCanStart(KitchenManager.Instance.ActivityID))
            driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        driver.Advance(2);
    }

    /// <summary>A run that has been welcomed and guided.</summary>
    protected void Begin(bool isHarvest, int tickets = 0)
    {
        Choose(isHarvest);
        // The start comes before the flags and the tickets, so what is set here is what the test
        // finds. Tickets are added to those the run begins with, and a negative number takes some
        // away.
        Manager.ActivityStartProcess();
        Model.IsFirstStart = Model.IsFirstOpenMainMenu = Model.IsShowGameGuide = Model.IsShowTopGuide = Model.IsShowChooseBarGuide = false;
        Player.IsFirstShowEveryDay_Kitchen = false;
        Player.AddItemNum(Manager.Kind.Ticket, tickets);
        Driver.Advance(0.5f);
    }

    /// <summary>The four steps that every return to the map has for the chosen kitchen.</summary>
    protected void Arrive()
    {
        Action[] phases =
        [
            Manager.ActivityPreEndProcess, Manager.ActivityEndProcess, Manager.ActivityStartProcess, Manager.ActivityAfterStartProcess,
        ];
        foreach (var (i, phase) in phases.Index())
        {
            // The numbers fall from 41 to 38 to keep the phases in the order of the array. Each
            // step ends itself by name, or the queue would stop at it.
            GameManager.Process.Register($"Phase{i}", 41 - i, () =>
            {
                phase();
                GameManager.Process.EndProcess($"Phase{i}");
            });
        }
        GameManager.Process.ExecuteProcess();
        Driver.Advance(1);
    }

    protected void EnterHub()
    {
        if (Manager.Kind.IsHarvest) Enter<HarvestKitchenEntrance>();
        else Enter<KitchenEntrance>();
    }

    protected UIForm? Form(KitchenPage page) => GameManager.UI.GetUIForm(Manager.Kind.Form(page));

    protected void Await(KitchenPage page) =>
        Driver.AdvanceUntil(() => Form(page) is { ActiveInTree: true, IsAvailable: true, Interactable: true }, 60, $"{page}");

    protected void Press(KitchenPage page, string button)
    {
        Await(page);
        // The page can be ready before its button is, so both are waited for, and the form is
        // looked up again each time.
        Driver.AdvanceUntil(() => Form(page)!.Interactable && Form(page)!.Find(button) is { Interactable: true });
        Tap(Form(page)!.Find(button)!);
    }

    /// <summary>From the hub until the belt moves.</summary>
    protected void StartLevel()
    {
        Press(KitchenPage.Main, "Cook");
        Driver.AdvanceUntil(() => Level.Play.IsRunning);
    }

    /// <summary>Collects every reward panel until the hub is the player's again. Answers how many there were.</summary>
    protected int SitThroughPayout()
    {
        var panels = 0;
        while (true)
        {
            Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing || Form(KitchenPage.Main) is { Interactable: true });
            if (!RewardManager.Instance.IsShowing) return panels;
            panels++;
            var area = RewardManager.Instance.RewardArea;
            Driver.Advance(2.5f);
            Driver.Tap("RewardBackdrop");
            // The next panel may follow without a gap, so IsShowing alone could stay true. A
            // changed reward area also counts as the end of this panel, and two in a row are
            // counted as 2.
            Driver.AdvanceUntil(() => !RewardManager.Instance.IsShowing || RewardManager.Instance.RewardArea != area);
        }
    }

    /// <summary>The bot taps the tiles on the screen, and faster than people do, until a page follows the level.</summary>
    protected void Cook() => CookUntil(() => Level.Play.Phase == KitchenPhase.Won);

    protected void CookUntil(Func<bool> isEnough)
    {
        Await(KitchenPage.Game);
        var bot = new KitchenBot(Level.Play, new(1));
        for (var taps = 0; !isEnough(); taps++)
        {
            // Stops a bot that gets nowhere after 2000 taps, which is 600 seconds of play, and
            // fails at once if the level is lost.
            Assert.True(taps < 2000 && !Level.Play.IsLost);
            Driver.Advance(0.3f);
            // A guide holds the belt until it is tapped away. If the bot has no tile to choose,
            // only time passes.
            if (Level.Play.Holds == KitchenHold.Guide) Driver.Tap(Vector2.Zero);
            else if (bot.Choose() is { } tile) Driver.Tap(Level.Table.Belt.ViewOf(tile)!.CanvasPosition + new Vector2(0, 10));
        }
    }

    protected void AssertBeltIsShownAsItIs()
    {
        var belt = Level.Play.Belt;
        foreach (var (row, tile) in belt.Columns.SelectMany(column => column.Index()))
            Assert.Equal(BeltView.ZeroY + belt.HeightOf(row), Level.Table.Belt.ViewOf(tile)!.CanvasPosition.Y, 1f);
    }

    protected static bool IsMapFree => GameManager.Process.Count == 0 && MapTopPanelManager.Current is { ActiveInTree: true };
}
