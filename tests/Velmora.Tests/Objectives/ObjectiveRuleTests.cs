/*
 * Tests the rules of objectives without their board, on small tables that the constructor puts in
 * place. Goals is the shared GameManager.Objective, which depends on the tables, the player's
 * level and the clock, so the constructor sets the first two before it calls Initialize. The tests
 * then add progress, claim, and skip hours or days; Restart rebuilds the state from what was
 * saved. Daily progress begins anew at midnight, but the set of goals changes only at the hour of
 * the first login.
 */
using Velmora.Game.Objectives;

namespace Velmora.Tests;

public sealed class ObjectiveRuleTests : IDisposable
{
    readonly PlayerGame game = new PlayerGame().Begin();

    public ObjectiveRuleTests()
    {
        // 1302 opens after 1301 is claimed, through PreObjective. 1401 has another type, so passed
        // levels never finish it.
        game.Table<DTAllTimeObjective>("""
            {"ObjectiveDatas":[
            {"ID":1301,"Type":"Pass_Levels","TargetNum":10,"RewardType":"Coin","RewardNum":100},
            {"ID":1302,"Type":"Pass_Levels","TargetNum":15,"RewardType":"Coin","RewardNum":100,"PreObjective":1301},
            {"ID":1401,"Type":"Complete_Level","TargetNum":50,"RewardType":"Coin","RewardNum":100}]}
            """);
        // TypeId divides the daily goals into two sets: goals 1 and 2 for the first day, goal 3
        // for the next.
        game.Table<DTDailyObjective>("""
            {"ObjectiveDatas":[
            {"ID":1,"Type":"Pass_Levels","TargetNum":3,"RewardType":"Coin","RewardNum":30,"TypeId":1},
            {"ID":2,"Type":"Pass_Levels","TargetNum":7,"RewardType":"Coin","RewardNum":50,"TypeId":1},
            {"ID":3,"Type":"Use_Undo","TargetNum":1,"RewardType":"Coin","RewardNum":50,"TypeId":2}]}
            """);
        GameManager.PlayerData.NowLevel = 24;
        Goals.Initialize();
    }

    static ObjectiveComponent Goals => GameManager.Objective;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AClaimPaysOnceAndTheNextOfItsChainCountsAnew()
    {
        var (first, coins) = (Goals.GetData(1301, isAllTime: true)!, GameManager.PlayerData.CoinNum);
        // Taken before any progress, so that the later call can tell which of these open goals
        // have been finished since.
        var open = Goals.GetObjectiveStatusIdByLevel(isComplete: false);
        Assert.False(Goals.Claim(first, isAllTime: true));
        Assert.Equal(1401, Goals.GetAllTimeFirstObjectiveData()!.ID);

        Goals.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 12);
        Assert.Equal([1301], Goals.GetObjectiveCompleteIds(open).AllTime);
        Assert.True(Goals.Claim(first, isAllTime: true));
        // The follower goes to the end of the list, behind 1401.
        Assert.Equal([1401, 1302], Goals.CurAllTimeObjectiveIds);

        // 14 is one short of the 15 that 1302 asks for. If the earlier 12 counted too, 26 would
        // finish it.
        Goals.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 14);
        Assert.False(Goals.Claim(first, isAllTime: true));
        Assert.False(Goals.CheckObjectiveCompleted(1302, isAllTime: true));
        Assert.Equal(coins + 100, GameManager.PlayerData.CoinNum);
    }

    [Fact]
    public void TheTileSetThatEverybodyHasIsAmongTheOwned()
    {
        game.Table<DTTileID>("""{"TileDatas":[{"ID":1},{"ID":2,"TilePrice":1500},{"ID":3,"TilePrice":2500}]}""");
        GameManager.PlayerData.BuyTileID(2);
        // Tile set 1 has no price and counts as owned, 2 was bought and 3 wasn't: two in all.
        Assert.Equal(2, Goals.GetObjectiveProgress(new ObjectiveData { Type = ObjectiveType.Unlock_TileSets }, isAllTime: true));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void MidnightPaysNothingAndTheSameGoalsBeginAnewUntilTheHourOfTheFirstLogin(bool isGameClosed)
    {
        // Seven levels finish both goals, but only the first is claimed; the second is left to see
        // what midnight does with it.
        Goals.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 7);
        Assert.True(Goals.Claim(Goals.GetData(1, isAllTime: false)!, isAllTime: false));
        game.Advance(1);
        var coins = GameManager.PlayerData.CoinNum;
        // Passes midnight, but not yet the full day after the first login: the set stays, goal 1
        // is open again and goal 2 has lost its progress unpaid.
        game.Skip(TimeSpan.FromHours(15));
        if (isGameClosed) Restart();
        else game.Advance(2);
        Assert.Equal([1, 2], Goals.CurDailyObjectiveIds);
        Assert.False(Goals.Claim(Goals.GetData(2, isAllTime: false)!, isAllTime: false));
        Assert.Equal(coins, GameManager.PlayerData.CoinNum);

        // 25 hours in all are past the hour of the first login, so the other set is due.
        game.Skip(TimeSpan.FromHours(10));
        Goals.RefreshDailyObjective();
        Assert.Equal([3], Goals.CurDailyObjectiveIds);
    }

    [Fact]
    public void AFinishedGoalWaitsForItsClaimThroughARestartAfterTheSetHasTurned()
    {
        game.Skip(TimeSpan.FromHours(23));
        game.Advance(2);
        Goals.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 3);
        game.Advance(1);
        game.Skip(TimeSpan.FromHours(2)); // past the hour of the first login
        Restart();
        // The set should have turned after 25 hours, but goal 1 is finished and unclaimed, which
        // holds the old set back. Once it is claimed, the next restart brings goal 3.
        Assert.Equal([1, 2], Goals.CurDailyObjectiveIds);
        Assert.True(Goals.Claim(Goals.GetData(1, isAllTime: false)!, isAllTime: false));
        game.Advance(1);
        Restart();
        Assert.Equal([3], Goals.CurDailyObjectiveIds);
    }

    [Fact]
    public void WhoseClockWasAheadAtTheFirstStartHasGoalsToo()
    {
        // The first login now lies in the future and the days since then are negative. A set that
        // exists must still be chosen.
        game.Skip(TimeSpan.FromDays(-5.1));
        Restart();
        Assert.Equal([3], Goals.CurDailyObjectiveIds);
    }

    [Fact]
    public void WholeDaysSinceTheFirstLoginCountAlsoWhereTheGoalsOpenLater()
    {
        GameManager.PlayerData.NowLevel = 23;
        game.Skip(TimeSpan.FromDays(3) - TimeSpan.FromHours(1)); // not yet the hour of the first login
        game.Advance(2);
        GameManager.PlayerData.NowLevel = 24;
        // Two days and 23 hours are two whole days, and the first day counts as well: 3. Counting
        // dates would give 4. The run of days is 1, as the days between were skipped.
        Assert.Equal((3, 1, true), Days());
        game.Skip(TimeSpan.FromDays(1));
        game.Advance(2);
        Assert.Equal((4, 2, false), Days());
        game.Skip(TimeSpan.FromDays(3));
        game.Advance(2);
        // Three skipped days break the run, which starts again at 1, while the days since the
        // first login go on to 7.
        Assert.Equal((7, 1, false), Days());

        static (int Joined, int InARow, bool IsOpeningDay) Days() =>
            (Count(ObjectiveType.Accumulated_Login), Count(ObjectiveType.Continuous_Login), Goals.IsOpeningDay);

        static int Count(ObjectiveType type) => Goals.GetObjectiveProgress(new ObjectiveData { Type = type }, isAllTime: true);
    }

    [Fact]
    public void ARestoreFromTheCloudOffersWhatThatGameHadOpen()
    {
        var cloud = Goals.GetNeedSaveToServiceDictAllModelVersion();
        // The claimed goals are joined by underscores, and the part that is no number is passed
        // over. The open goals are worked out from the claims: 1301 makes room for 1302, and daily
        // goal 2 leaves goal 1.
        cloud["ObjectModel.Objective.ClaimedAllTimeObjectiveIds"] = "1301_x";
        cloud["ObjectModel.Objective.ClaimedDailyObjectiveIds"] = "2";
        Goals.SaveServiceDataToLocalAllModelVersion(cloud);
        Assert.Equal([1302, 1401], Goals.CurAllTimeObjectiveIds);
        Assert.Equal([1], Goals.CurDailyObjectiveIds);
    }

    /// <summary>
    /// Starts the game again from what was saved. The player's data come before the goals, which
    /// read the level from them.
    /// </summary>
    void Restart()
    {
        game.Kill();
        GameManager.PlayerData.Init();
        Goals.Initialize();
        game.Advance(2);
    }
}
