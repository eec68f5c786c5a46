/*
 * Tours the dig across two runs and stops at the screens worth seeing. The first run goes through
 * a shortage, a level and all five doors to its end notice. The second is left unfinished, so it
 * meets the last chance, the question about leftover pickaxes and the end. Dates are set by
 * returning to the game at a given time.
 */
using Velmora.Game.Dig;

namespace Velmora.Tests;

public sealed class DigTour() : Tour(new(2026, 12, 19, 10, 0, 0), DigPlayerData.UnlockLevel - 1)
{
    static HiddenTempleManager Manager => HiddenTempleManager.Instance;

    static DigPlayerData Saved => HiddenTempleManager.PlayerData;

    static DigBoard Board => GameManager.UI.GetUIForm<HiddenTempleMainMenu>()!.DigArea.CurDigBoard!;

    [Fact]
    public void ARunThroughFiveDoorsAndOneThatIsLeftUnfinished()
    {
        WinUntilARunBegins();
        Levels.Press("EntranceCopy", wait: 1);
        See("first-dig");
        Tap("Grid_1_2");
        while (Saved.PickaxeNum > 0) DigBesideTheGems();
        // One more dig with an empty stock, which brings the shortage popup instead of opening a
        // square.
        DigBesideTheGems();
        See("shortage");
        Tap("BeatLevel");
        PlayFromMenu();
        WinAndGoHome();
        game.ComeToRest();
        Assert.Equal(1, Saved.PickaxeNum);

        Saved.HasAutoShowedGiftPackMenu = true;
        Enter<HiddenTempleEntrance>();
        for (var stage = 1; stage <= TemplePlan.LastStage; stage++)
        {
            foreach (var square in Board.Stage.Gems.SelectMany(gem => gem.Squares)) DigOut(square);
            // Stops in the middle of the show after the door; with the 5.4 seconds below it makes
            // the 10 that the show is given before the claim.
            Driver.Advance(4.6f);
            See("door");
            Driver.Advance(5.4f);
            Tap($"Claim{stage}", wait: 0.8f);
            See("claimed");
            Driver.Advance(2);
        }
        Driver.Escape();
        Driver.Advance(1);
        WinAndGoHome();
        Meet(nameof(HiddenTempleEndMenu));
        Tap("OK");

        Return(new(2027, 1, 15, 10, 0, 0), until: nameof(HiddenTempleStartMenu));
        WinUntilARunBegins();
        Meet(nameof(HiddenTempleGiftPackMenu));
        Saved.AddPickaxeNum(3);
        // The end time is read while the second run is on, so these returns fall 5 hours before
        // and 1 hour after its own end.
        Return(HiddenTempleManager.EndTime.AddHours(-5), until: nameof(HiddenTempleLastChanceMenu));
        Meet(nameof(HiddenTempleLastChanceMenu));
        Return(HiddenTempleManager.EndTime.AddHours(1), until: nameof(HiddenTempleMainMenu));
        Meet(nameof(HiddenTempleMainMenu));
        Driver.Escape();
        Meet(nameof(HiddenTempleReconfirmMenu));
        Tap("Quit");
        Meet(nameof(HiddenTempleEndMenu));
        Assert.False(Manager.CheckActivityHasStarted());
    }

    /// <summary>One activity starts at each arrival, and another may come first.</summary>
    void WinUntilARunBegins()
    {
        // Gives up after eight wins, and the check for the start popup then decides.
        for (var wins = 0; wins < 8 && !Manager.CheckActivityHasStarted(); wins++)
        {
            WinAndGoHome();
            // Stops as soon as the run has started, or when the map is in front with nothing left
            // in the queue, since then another win is needed.
            game.PassPopups(() => Manager.CheckActivityHasStarted() || LevelGame.IsOnMap && GameManager.Process.Count == 0);
        }
        Meet(nameof(HiddenTempleStartMenu));
        Tap("Start", wait: 5);
        See("started");
    }

    /// <summary>As long as there are such squares.</summary>
    void DigBesideTheGems() =>
        Tap(Board.GridAt(Board.Stage.Squares
            .Where(square => !Board.Stage.IsDug(square))
            .MinBy(square => Board.Stage.Gems.Any(gem => gem.Covers(square))))!);

    /// <summary>Who runs out of pickaxes buys the pack.</summary>
    void DigOut(DigSquare square)
    {
        // A purchase doesn't dig, so the loop comes back to the same square until its slab is
        // gone.
        while (Board.GridAt(square) is { } grid)
        {
            Tap(grid, wait: 0.1f);
            if (GameManager.UI.GetUIForm<HiddenTempleAccessMenu>() is not { } shortage) continue;
            Driver.Advance(1.3f);
            game.Buy(shortage.Find("Buy")!);
        }
    }
}
