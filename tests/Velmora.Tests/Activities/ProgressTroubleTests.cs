/*
 * Checks that the map and the calendar survive when the reward tables of five activities are empty
 * and the date has jumped. The game is killed for a span of days, its tables are cleared, and the
 * usual refresh and map steps then run over them.
 */
using Velmora.Game.CalendarChallenge;
using Velmora.Game.FrogJump;

namespace Velmora.Tests;

/// <summary>Calendar, frog, beanstalk, endless chest and gold when their world is not as it should be.</summary>
public sealed class ProgressTroubleTests() : DatedGame(new(2026, 12, 28, 10, 0, 0), level: 70)
{
    /// <summary>
    /// From 28 December the spans lead to 1 January, to a year later and to a year earlier, so the
    /// clock also runs backwards. Clearing must follow Kill and precede OnReset.
    /// </summary>
    [Theory]
    [InlineData(4)]
    [InlineData(365)]
    [InlineData(-365)]
    public void TheMapStaysUsableWithEmptyTablesOnAnyDate(int days)
    {
        game.Kill(TimeSpan.FromDays(days));
        var tables = GameManager.DataTable;
        tables.Get<DTCalendarChallengeData>().CalendarChallengeRewardDatas.Clear();
        tables.Get<DTFrogJumpData>().FrogJumpRewardDatas.Clear();
        tables.Get<DTClimbBeanstalkTaskData>().ClimbBeanstalkTaskDatas.Clear();
        tables.Get<DTEndlessTreasureData>().EndlessTreasureDatas.Clear();
        tables.Get<DTGoldCollectionData>().GoldCollectionStages.Clear();
        GameManager.Task.GoldCollectionTaskManager.OnReset();
        GameManager.UI.RefreshUIByFirebaseLogin();
        Arrive();
        game.ComeToRest();
        Assert.False(Entrance<FrogJumpEntranceBtn>().Active);
        Enter<CalendarChallengeEntranceBtn>();
        Tap("Chest0");
        Assert.True(ShopGame.IsOpen(nameof(CalendarChallengeMenu)));
    }
}
