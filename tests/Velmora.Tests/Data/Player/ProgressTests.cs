/*
 * Checks how progress is turned into what the player meets: the level to load, its chapter, the
 * moment to ask for a rating, and the areas restored with stars. Where a test needs game tables,
 * it writes small ones through PlayerGame.Table, so the expected numbers can be worked out from
 * the rows in the test. Tables must be in place before the model or player data is asked. Rewards
 * and daily limits are checked across a restart or a change of day.
 */
namespace Velmora.Tests;

/// <summary>Levels, areas and the game's questions to the player.</summary>
public sealed class ProgressTests : IDisposable
{
    readonly PlayerGame game = new();

    static PlayerDataComponent Player => GameManager.PlayerData;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ALevelPastTheLastIsAlwaysTheSameOneAndLeavesChanceAlone()
    {
        // The table ends at level 1900. Level 2000 has no row, so it is mapped to one between 501
        // and 1900.
        var rows = Enumerable.Range(1, 1900).Select(id => $$"""{ "LevelID": {{id}}, "ModeID": 1 }""");
        game.Table<DTLevelID>($$"""{ "LevelItemDatas": [ {{string.Join(",", rows)}} ] }""");
        Player.NowLevel = 1900;
        Assert.Equal(1900, Player.RealLevel(0));

        var level = Player.RealLevel(2000);
        Assert.InRange(level, 501, 1900);
        // If RealLevel reseeded the shared random source, the eight draws after it would repeat
        // one number. The query is lazy, so its inner check runs only when the draws are counted
        // below.
        var draws = Enumerable.Range(0, 8).Select(_ =>
        {
            Assert.Equal(level, Player.RealLevel(2000));
            return Stage.Current.Random.Next(1000);
        });
        Assert.True(draws.Distinct().Count() > 4);
    }

    /// <summary>
    /// A chapter has 45 levels, so 45 still belongs to the first and 46 opens the second. Level 0
    /// is raised to 1.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(45, 45, 1)]
    [InlineData(46, 46, 2)]
    public void LevelsComeInChapters(int set, int level, int chapter)
    {
        Player.NowLevel = set;
        Assert.Equal((level, chapter, 22_223), (Player.NowLevel, Player.CurChapter, Player.MaxChapter));
    }

    [Fact]
    public void ARatingIsAskedForAfterFiveWinsOnceADayAndThreeTimesAVersion()
    {
        game.Begin();
        Player.NowLevel = 10;
        for (var day = 1; day <= 4; day++)
        {
            // This win of level 9 does not count, so the question is still refused until five wins
            // of level 10 are recorded.
            Player.RecordPlayerLevelWinByDaliy_Rate(9);
            for (var win = 1; win <= 5; win++)
            {
                Assert.False(Player.IsShowRateByWinCount(true));
                Player.RecordPlayerLevelWinByDaliy_Rate(10);
            }
            // Asking with false leaves the day's question unused, so the same call with true still
            // succeeds. That one uses it up, and the unlocked background is then refused on the
            // same day.
            Assert.Equal(day <= 3, Player.IsShowRateByWinCount(false));
            Assert.Equal(day <= 3, Player.IsShowRateByWinCount(true));
            Player.RecordUnlockBG(12);
            Assert.False(Player.IsShowRateByUnlockBG(true));
            game.Skip(TimeSpan.FromDays(1));
            game.Advance(1);
        }

        Player.RecordEffectiveRate();
        // A different stored version makes the refresh open the questions again, although three
        // were asked and a rating was recorded.
        PlayerBehaviorModel.Instance.Data.AppVersion = "0.1";
        Player.RefreshPlayerBehavior();
        Player.RecordUnlockBG(12);
        Assert.True(Player.IsShowRateByUnlockBG(false));
        ((LocalNetwork)Outside.Network).IsReachable = false;
        Assert.False(Player.IsShowRateByUnlockBG(false));
    }

    [Fact]
    public void StarsRestoreAnAreaObjectByObject()
    {
        // The second argument of SetDecorationType is the place among the objects of the area, not
        // the ID. Object 21 belongs to area 2, so places 0 to 3 of area 1 are 11, 12, 13 and 14.
        game.Table<DTDecorateItem>("""
            { "decorateItem": [
              { "ID": 11, "Belong": 1, "Cost": 6, "RequireString": "" },
              { "ID": 12, "Belong": 1, "Cost": 3, "RequireString": "" },
              { "ID": 21, "Belong": 2, "Cost": 1, "RequireString": "" },
              { "ID": 13, "Belong": 1, "Cost": 5, "RequireString": "" },
              { "ID": 14, "Belong": 1, "Cost": 1, "RequireString": "11,12" } ] }
            """);
        game.Table<DTDecorateArea>("""{ "decorateArea": [ { "ID": 1, "RewardString": "1:300,2:2" } ] }""");
        var map = DecorationModel.Instance;
        ItemModel.Instance.AddAdditionalItem(TotalItemType.Star, 8, isSave: true);

        // Eight stars pay for the objects of 3 and 5 together, which makes two. Starting with the
        // one of 6 would leave too little for another.
        Assert.Equal(2, map.GetOperatingAreaCanDecorateObjectNum());
        map.SetDecorationType(1, 0, 1);
        // Object 14 requires both 11 and 12, so finishing the first alone does not open it.
        Assert.False(map.GetTargetDecorationItemIsUnlocked(map.GetTargetDecorationItem(14)!));
        map.SetDecorationType(1, 1, 1);
        Assert.True(map.GetTargetDecorationItemIsUnlocked(map.GetTargetDecorationItem(14)!));
        Assert.Equal(
            (2, 4, -1),
            (map.GetOperatingAreaFinishDecortionCount(), map.GetTargetAreaMaxDecorationCount(1), map.GetTargetDecorationType(1, 4)));
        map.SetDecorationType(1, 2, 1);
        Assert.False(map.CheckTargetAreaIsComplete(1));
        map.SetDecorationType(1, 3, 1);
        Assert.True(map.CheckTargetAreaIsComplete(1));

        // The reward "1:300,2:2" is 300 coins and 2 of Prop_Back, so the coins go from 1000 to
        // 1300.
        map.SetTargetAreaGetReward(1, true);
        game.Frame();
        game.Kill();
        Assert.Equal(
            (1300, 2, true),
            (Player.CoinNum, Player.GetItemNum(TotalItemData.Prop_Back), DecorationModel.Instance.GetTargetAreaGetReward(1)));
        // An area without a row in the table has no reward to give, so the coins stay the same.
        game.Table<DTDecorateArea>("{}");
        DecorationModel.Instance.CompleteNowArea(3);
        Assert.Equal(1300, Player.CoinNum);
    }

    [Fact]
    public void AreasOpenOneAfterAnotherUpTo47()
    {
        game.Table<DTDecorateArea>("{}");
        var map = DecorationModel.Instance;
        Assert.Equal(1, map.GetDecorationOperatingAreaID());
        map.SetDecorationAreaID(5);
        map.SetDecorationOperatingAreaID(5);
        // The temporary area does not replace the operating one, which stays at 5.
        map.SetTempDecoratingOperatingAreaID(9);
        Assert.Equal(5, map.GetDecorationOperatingAreaID());
        Assert.Equal(["DecorationArea_4", "DecorationArea_5"], map.GetNeedDownNameList(false, 1));
        Assert.Equal(["DecorationArea_5", "DecorationArea_6"], map.GetNeedDownloadByMenu());

        Assert.Equal(-1, map.GetTargetAreaGetRewardTime(2));
        foreach (var area in (int[])[1, 2, 5]) map.SetTargetAreaGetReward(area, true);
        // The highest finished area counts, even though 3 and 4 are still open.
        Assert.Equal(5, map.GetHighestFinishedDecorationAreaID());
        Assert.Equal(map.GetRecentTimeStampInSecounds(), map.GetTargetAreaGetRewardTime(2));

        // Area 60 is cut to the last one, 47, which has no next area to download.
        map.SetDecorationAreaID(60);
        Assert.Equal((47, true), (map.Data.DecorationAreaID, map.Data.areaSequenceIsPermenant));
        Assert.Equal(["DecorationArea_47"], map.GetNeedDownloadByMenu());
    }
}
