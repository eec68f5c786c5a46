/*
 * Drives the board of objectives on its screen, from a map game at level 24. Progress is fed
 * straight into GameManager.Objective, then the board is entered and its notes are claimed by
 * taps. Coins, counts of finished goals and the visible notes tell whether a claim paid once and
 * whether the right day is shown. The clock is moved by hand, because daily goals depend on both
 * the date and the hour of the first login.
 */
using Velmora.Game.Objectives;

namespace Velmora.Tests;

public sealed class ObjectiveBoardTests() : MapGame(24)
{
    [Fact]
    public void TheGuideLeadsToTheBoardWhereBothTabsPayOnce()
    {
        // Twelve levels finish daily goal 1, which pays 30, and 1301 of the other tab, which pays
        // 100.
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 12);
        RunStep(ProcessType.ShowObjectiveGuide, ObjectiveSteps.GuideToBoard);
        Enter<ObjectiveEntrance>();
        var coins = Player.CoinNum;
        var claim = Driver.Find("1").Find("Claim")!;
        Driver.Tap(claim);
        // The second tap goes to the place and not to the button, as a finger would while the note
        // is folding away. It must not pay again.
        Driver.Tap(claim.CanvasPosition);
        Driver.Advance(1.5f);
        Assert.Equal(coins + 30, Player.CoinNum);

        game.Press("AllTime", wait: 1.5f);
        Tap(Driver.Find("1301").Find("Claim")!, wait: 1.5f);
        Assert.Equal(coins + 130, Player.CoinNum);
        // The next goal of the chain starts from zero: the twelve levels don't count towards its
        // 15.
        Assert.True(Driver.Shows("Win 15 more levels"));

        Assert.Equal(nameof(ProcessType.ShowObjectiveGuide), GameManager.Process.CurrentProcessName);
        Driver.Escape();
        Driver.Advance(1);
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    /// <summary>Only the guide itself counts as the guide.</summary>
    [Fact]
    public void WhoHasFoundTheBoardAloneIsLedToItAllTheSame()
    {
        Enter<ObjectiveEntrance>();
        game.Press("Close");
        RunStep(ProcessType.ShowObjectiveGuide, ObjectiveSteps.GuideToBoard);
        Assert.True(IsOpen<CommonGuideMenu>());
    }

    [Fact]
    public void ASecondTapWhileANoteFoldsAwayDoesNothing()
    {
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 20);
        Enter<ObjectiveEntrance>();
        game.Press("AllTime", wait: 1.5f);
        // At least two finished goals are needed, or a stray second tap would have nothing to
        // claim by mistake.
        var waiting = GameManager.Objective.CountCompleted(isAllTime: true);
        Assert.InRange(waiting, 2, 5);
        var place = Driver.Find("Claim").CanvasPosition;
        // Four taps within 0.8 seconds fall on one spot, where another note may move up; one claim
        // is allowed.
        for (var tap = 0; tap < 4; tap++)
        {
            Driver.Tap(place);
            Driver.Advance(0.2f);
        }
        Assert.Equal(waiting - 1, GameManager.Objective.CountCompleted(isAllTime: true));
    }

    [Fact]
    public void TheBoardOpensOnTodaysGoalsWhereOneOfASetThatHasJustTurnedIsDone()
    {
        Driver.Stage.Clock.Skip(TimeSpan.FromHours(23)); // the next day, but not yet the hour of the first login
        Driver.Advance(2);
        GameManager.Objective.CurDailyObjectiveIds.Clear(); // all claimed
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 10);
        // Now 24 hours have passed and the set turns. The ten levels of the same date count for
        // it, so it has a finished goal at once.
        Driver.Stage.Clock.Skip(TimeSpan.FromHours(1));
        Enter<ObjectiveEntrance>();
        Assert.True(Driver.Shows("Day ends in"));
    }

    [Fact]
    public void ABoardLeftOpenOvernightShowsTheNewDay()
    {
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 3);
        Enter<ObjectiveEntrance>();
        SkipDays(1);
        var notes = Driver.Stage.Root.Descendants().OfType<ObjectiveColumn>().ToList();
        // Five notes of the next set replace the old ones on the open board. Yesterday's three
        // levels must not make any of them claimable.
        Assert.Equal([6, 7, 8, 9, 10], notes.Select(note => note.Goal.ID).Order());
        Assert.DoesNotContain(notes, note => note.Find("Claim")!.Active);
    }
}
