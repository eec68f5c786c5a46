/*
 * Brings the dig into a given state and digs with real taps. Begin is the base of it: it reaches
 * the map, moves the clock into the activity's schedule and starts the activity. Popup shows one
 * form over that map, End closes the activity with a chest unclaimed, and Open enters a chosen
 * stage and returns its screen. DigSome, Complete and the blows page pass squares of that screen's
 * board to Dig, which taps them clear one by one. The saved dig data is shared, so it has to be
 * written between Begin and the opening of the screen.
 */
using Velmora.Game.Dig;
using Velmora.Game.Map;

namespace Velmora.Album.Pages;

/// <summary>The dig: its temples, the way through a door, its popups and its editor.</summary>
public sealed class DigPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        .. TemplePlan.All.Select(plan => new Page($"dig-temple-{plan.Stage}", driver => DigSome(driver, Open(driver, plan.Stage)))),
        new("dig-tall", driver => DigSome(driver, Open(driver, 4))) { Size = (1080, 2340) },
        new("dig-blows", driver =>
        {
            var board = Open(driver, 4).DigArea.CurDigBoard!;
            // Digs out the third gem and then three squares of the fourth, so the stage must have
            // at least four gems.
            Dig(driver, board, board.Stage.Gems[2].Squares.Concat(board.Stage.Gems[3].Squares.Take(3)));
        }) { Seconds = 0.1f },
        new("dig-door-rolls", driver => Complete(driver, 2, wait: 4.4f)) { Seconds = 0.6f },
        new("dig-door-dive", driver => Complete(driver, 2, wait: 4.6f)),
        new("dig-door-chest", driver => Complete(driver, 2, wait: 5.5f)),
        new("dig-door-next", driver => Complete(driver, 2, wait: 7.2f)),
        new("dig-claim", driver =>
        {
            Open(driver, 4);
            // Open(4) marks chests 1 and 2 as claimed, which leaves chest 3 for this tap.
            driver.Tap("Claim3");
        }) { Seconds = 0.8f },
        new("dig-guide", driver =>
        {
            Begin(driver);
            // The key is written before the screen opens, so that it opens as on a first visit.
            GameManager.DataNode.SetData(HiddenTempleMainMenu.FirstTimeOpenKey, true);
            DigSteps.OpenScreen();
        }),
        new("dig-entrance-guide", driver =>
        {
            Popup(driver, nameof(HiddenTempleStartMenu));
            driver.Tap("Start");
        }) { Seconds = 5 },
        new("dig-map", Begin),
        new("dig-locked", driver =>
        {
            Begin(driver);
            driver.Advance(1);
            MapTopPanelManager.Current!.Entrance<HiddenTempleEntrance>()!.OnLocked();
        }),
        new("dig-start", driver => Popup(driver, nameof(HiddenTempleStartMenu))),
        new("dig-preview", driver => Popup(driver, nameof(HiddenTempleStartMenu), userData: true)),
        new("dig-rules", driver => Popup(driver, nameof(HiddenTempleHowToPlayMenu))),
        new("dig-shortage", driver => Popup(driver, nameof(HiddenTempleAccessMenu))),
        new("dig-pack", driver => Popup(driver, nameof(HiddenTempleGiftPackMenu))),
        new("dig-pack-late", driver =>
        {
            Begin(driver);
            // The end is moved to the present moment before the pack is shown, so the pack opens
            // with no time left.
            GameManager.Activity.SetCurActivityEndTime(driver.Stage.Clock.Now);
            GameManager.UI.ShowUIForm(nameof(HiddenTempleGiftPackMenu));
            driver.Advance(1);
        }),
        new("dig-last-chance", driver => Popup(driver, nameof(HiddenTempleLastChanceMenu))),
        new("dig-quit", driver => Popup(driver, nameof(HiddenTempleReconfirmMenu))),
        new("dig-end", End),
        new("dig-end-empty", driver =>
        {
            Begin(driver);
            // The activity ends straight after its start, with no stage or chest set here, unlike
            // in End.
            HiddenTempleManager.Instance.EndActivity();
            driver.Advance(1);
        }),
        new("dig-end-paid", driver =>
        {
            End(driver);
            driver.Tap("OK");
        }) { Seconds = 2 },
        new("dig-editor", driver =>
        {
            Popup(driver, nameof(HiddenTempleEditorMenu));
            foreach (var name in new[] { "GemSlot_102", "Grid_1_1", "GemSlot_103", "Grid_4_0", "DoubleBlock", "Grid_0_4", "Grid_2_2" })
                driver.Tap(name);
        }),
    ];

    static DigPlayerData Saved => HiddenTempleManager.PlayerData;

    /// <summary>
    /// StartActivity needs a date inside the schedule and the unlock level, so both are arranged
    /// first. The last wait lets the map's top panel finish arriving, since pages then tap or cover
    /// it.
    /// </summary>
    static void Begin(StageDriver driver)
    {
        ReachMap(driver);
        // The clock goes forward in whole days until the schedule holds the activity, so the
        // schedule must have a window ahead or at the present date.
        var window = GameManager.Activity.ScheduleDatas;
        while (window.CheckIsInSchedule(HiddenTempleManager.Instance.ActivityID, 0) == null) driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        driver.Advance(2);
        GameManager.PlayerData.NowLevel = DigPlayerData.UnlockLevel;
        HiddenTempleManager.Instance.StartActivity();
        driver.AdvanceUntil(() => MapTopPanelManager.Current is { IsArriving: false });
    }

    static void Popup(StageDriver driver, string form, object? userData = null)
    {
        Begin(driver);
        GameManager.UI.ShowUIForm(form, userData: userData);
        driver.Advance(1);
    }

    /// <summary>
    /// Marks the gift pack as already shown by itself, so that it doesn't come up over the dig. The
    /// returned screen is taken as present, which is why 0.6 seconds pass after it is asked for.
    /// </summary>
    static HiddenTempleMainMenu Open(StageDriver driver, int stage)
    {
        Begin(driver);
        (Saved.CurrentStage, Saved.HasAutoShowedGiftPackMenu) = (stage, true);
        // Claims the chests up to stage - 2: stage 4 gives chests 1 and 2, and stage 2 gives none.
        for (var chest = 1; chest < stage - 1; chest++) Saved.SetChestIsClaimed(chest, true);
        Saved.AddPickaxeNum(40);
        driver.Advance(1); // a player finds the entrance first
        DigSteps.OpenScreen();
        driver.Advance(0.6f);
        return GameManager.UI.GetUIForm<HiddenTempleMainMenu>()!;
    }

    /// <summary>Three doors are open, and the third chest was never claimed.</summary>
    static void End(StageDriver driver)
    {
        Begin(driver);
        Saved.CurrentStage = 4;
        for (var chest = 1; chest < 3; chest++) Saved.SetChestIsClaimed(chest, true);
        HiddenTempleManager.Instance.EndActivity();
        driver.Advance(1);
    }

    /// <summary>Two gems are in the door, and parts of the others show.</summary>
    static void DigSome(StageDriver driver, HiddenTempleMainMenu menu)
    {
        // With no board there is nothing to dig, and the screen stays as it opened.
        if (menu.DigArea.CurDigBoard is not { Stage: var stage } board) return;
        var found = stage.Gems.Take(2).SelectMany(gem => gem.Squares);
        var glimpsed = stage.Gems.Skip(2).SelectMany(gem => gem.Squares.Take(2));
        // Squares clear of every gem are dug in a sparse diagonal pattern: row 1, column 3 sums to
        // 4 and is dug, while row 1, column 2 sums to 3 and is left.
        var missed = stage.Squares.Where(square => !stage.Gems.Any(gem => gem.Covers(square)) && (square.Row + square.Col) % 4 == 0);
        Dig(driver, board, [.. found, .. glimpsed, .. missed]);
        driver.Advance(1.5f);
    }

    /// <summary>
    /// Digs out every gem, then lets the door play. The last blow in Dig already takes 0.17
    /// seconds, so a wait of 4.4 ends 4.2 + 0.17 = 4.37 seconds after it.
    /// </summary>
    static void Complete(StageDriver driver, int stage, float wait)
    {
        var board = Open(driver, stage).DigArea.CurDigBoard!;
        Dig(driver, board, board.Stage.Gems.SelectMany(gem => gem.Squares));
        driver.Advance(wait - 0.2f);
    }

    static void Dig(StageDriver driver, DigBoard board, IEnumerable<DigSquare> squares)
    {
        foreach (var square in squares)
        {
            // The board is asked again after each blow, so a square that needs several gets them,
            // and one that is already clear or comes twice gets none.
            while (board.GridAt(square) is { } grid)
            {
                driver.Tap(grid);
                driver.Advance(0.17f);
            }
        }
    }
}
