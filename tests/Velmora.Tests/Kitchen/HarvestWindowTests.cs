/*
 * Checks on which dates and from which level the harvest kitchen starts, by starting a fresh game
 * at a fixed time for each case and calling the activity manager as an arrival would. It also
 * checks that the harvest holds up no other kitchen and that one arrival starts a single activity.
 */
using Velmora.Game.Kitchen;

namespace Velmora.Tests;

/// <summary>Who gets the harvest kitchen, and when.</summary>
public sealed class HarvestWindowTests
{
    [Theory]
    [InlineData("2026-12-26", 21, "2027-01-05")]
    [InlineData("2025-11-15", 21, "2025-12-01")]
    [InlineData("2026-12-26", 20, null)]
    [InlineData("2026-12-14 23:00", 21, null)]
    [InlineData("2025-11-14", 21, null)]
    [InlineData("2025-10-20", 21, null)]
    public void TheRotationStartsItInEverySecondHalfOfAMonth(DateTime now, int level, string? end)
    {
        using var game = new LevelGame(new StageOptions { Now = now, Seed = 1, Data = "" });
        game.ReachMap();
        GameManager.PlayerData.NowLevel = level;
        // One arrival begins only one activity, so repeating it gives the harvest its turn if
        // another comes first. The count of 5 tickets also shows that they are given once.
        for (var arrival = 0; arrival < 10; arrival++) GameManager.Activity.ActivityStartProcess();
        var harvest = HarvestKitchenManager.Instance;
        Assert.Equal((end != null, end == null ? 0 : 5), (harvest.CheckActivityHasStarted(), harvest.Tickets));
        // At level 20 the entrance is shown although nothing has started.
        Assert.Equal(end != null || level == 20, harvest.CheckCanShowEntrance());
        if (end == null) return;

        // a player has one run, which keeps its end
        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(31));
        Assert.Equal(end, $"{harvest.EndTime:yyyy-MM-dd}");
        harvest.ActivityEndProcess();
        // After the skip it is 2027-01-26 or 2025-12-16, past the middle of a month again, and
        // still no second run may start.
        Assert.False(harvest.CheckActivityHasStarted() || harvest.CheckActivityCanStart());
    }

    [Fact]
    public void TheDinerDoesNotWaitForTheHarvestsTeaser()
    {
        using var game = new LevelGame(new StageOptions { Now = new(2027, 1, 7, 16, 0, 0), Seed = 1, Data = "" });
        game.ReachMap();
        GameManager.PlayerData.NowLevel = 12;
        Assert.True(KitchenManager.Instance.CheckActivityCanStart());
    }

    [Fact]
    public void OneActivityBeginsAtAnArrival()
    {
        using var game = new LevelGame(new StageOptions { Now = new(2026, 12, 26, 12, 0, 0), Seed = 1, Data = "" });
        game.ReachMap();
        GameManager.PlayerData.NowLevel = 21;
        GameManager.Activity.ActivityStartProcess();
        Assert.Single(GameManager.Activity.Managers, manager => manager.CheckActivityHasStarted());
    }
}
