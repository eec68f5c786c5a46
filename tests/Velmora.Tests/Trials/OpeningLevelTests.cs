/*
 * Starts a new game just below and exactly at the level of each pastime, on a day when it runs,
 * and expects it closed at the first and open at the second. A second test compares the entrance
 * forms with the list of pastimes, so that a new feature can't escape the first.
 */
namespace Velmora.Tests;

/// <summary>In months of play a pastime's day and its level seldom meet. Here they do.</summary>
public class OpeningLevelTests
{
    [Fact]
    public void EveryPastimeOpensAtItsLevelAndNoSooner() => Expect.Nothing(
        from pastime in Pastime.All
        from level in new[] { pastime.Level - 1, pastime.Level }
        where OpensAt(pastime, level) != (level == pastime.Level)
        select $"{pastime.Room} is {(level == pastime.Level ? "closed" : "open")} at level {level}");

    [Fact]
    public void EveryFeatureWithAnEntranceIsAPastime()
    {
        var rooms = typeof(UIForm).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(EntranceUIForm))).Select(Trial.RoomOf);

        Assert.Equal(["Shop"], rooms.Except(Pastime.All.Select(pastime => pastime.Room)));
    }

    static bool OpensAt(Pastime pastime, int level)
    {
        // Empty data and a fixed seed keep the runs independent of each other; the level is set
        // before the game starts.
        using var driver = new StageDriver(new StageOptions { Data = "", Now = new(2027, 1, pastime.RunsOn, 10, 0, 0), Seed = 1 });
        (driver.Stage.Clock.Stride, GameManager.PlayerData.NowLevel) = (Trial.Stride, level);
        GameManager.StartGame();
        driver.PassMapSteps();
        pastime.AwaitOpening(driver);
        return pastime.IsOpen;
    }
}
