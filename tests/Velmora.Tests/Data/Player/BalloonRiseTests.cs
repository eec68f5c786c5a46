/*
 * Checks the balloon race from its opening through its stages, rivals and ranking. The constructor
 * sets a schedule, names for the rivals and the level at which the race opens. InitStage then
 * starts a stage with four rivals, ResetStage ends it, and the model's singleton holds the state
 * between the calls.
 */
namespace Velmora.Tests;

public sealed class BalloonRiseTests : IDisposable
{
    readonly PlayerGame game = new();

    public BalloonRiseTests()
    {
        game.Table<DTBalloonRiseScheduleData>("""
            { "BalloonRiseSchedules": [ { "ActivityID": 7, "StartTime": "2026/05/01 00:00:00", "EndTime": "2026/05/20 00:00:00" } ] }
            """);
        game.Table<RandomNamesConfig>("""{ "RandomNames": [ { "ID": 1, "Name": "Ida" }, { "ID": 2, "Name": "Otto" } ] }""");
        GameManager.PlayerData.NowLevel = 48;
    }

    static BalloonRiseModel Race => BalloonRiseModel.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheRaceOpensAtItsLevelWithinItsPeriod()
    {
        GameManager.PlayerData.NowLevel = 47;
        Assert.False(Race.CheckIsOpen());
        GameManager.PlayerData.NowLevel = 48;
        Race.PoppedStartMenu = true;
        // Checking also has an effect: when the race opens, it clears the note that the start menu
        // was shown.
        Assert.True(Race.CheckIsOpen());
        Assert.False(Race.PoppedStartMenu);

        Race.InitStage();
        game.Skip(TimeSpan.FromDays(30));
        // The period is over by now, but a stage that has begun keeps the race open until it is
        // reset.
        Assert.True(Race.CheckIsOpen());
        Race.ResetStage();
        Assert.False(Race.CheckIsOpen());
    }

    /// <summary>
    /// A stage that was not won is played again. After the third there is no further one, so
    /// winning it leads to stage 3 once more.
    /// </summary>
    [Theory]
    [InlineData(0, false, 1, 3, 15)]
    [InlineData(1, false, 1, 3, 15)]
    [InlineData(1, true, 2, 5, 25)]
    [InlineData(3, true, 3, 7, 40)]
    public void AWonStageLeadsToTheNext(int stage, bool isWon, int next, int target, int minutes)
    {
        (Race.Data.stage, Race.Data.upgrade) = (stage, isWon);
        Race.InitStage();
        Assert.Equal((next, target, game.Now.AddMinutes(minutes)), (Race.Data.stage, Race.Data.stageTarget, Race.Data.stageEndTime));
        Assert.Equal((4, false), (Race.Data.robotPlayerDatas.Count, Race.Upgrade));
        Assert.Distinct(Race.Data.robotPlayerDatas.Select(rival => rival.Name));
    }

    [Fact]
    public void MidnightLeavesAStageAndItsDueRewardAlone()
    {
        // Stops just short of midnight, so that the 60 seconds below cross into the 5th.
        game.Skip(TimeSpan.FromHours(13.99));
        game.Begin();
        Race.InitStage();
        Race.Score = 3;
        Race.CheckIsFinishStage = true;
        game.Advance(60);

        Assert.Equal(5, game.Now.Day);
        Assert.Equal((1, 3, true), (Race.Data.stage, Race.Score, Race.CheckIsFinishStage));

        Race.ResetStage();
        Assert.Equal(0, Race.Data.stage);
    }

    [Fact]
    public void RivalsKeepTheirScoreThroughARestart()
    {
        Race.InitStage();
        Race.Data.robotPlayerDatas[2].Score = 2;
        Race.Data.robotPlayerDatas[3].Score = 9;
        Race.SaveToLocal();
        // The frame lets the saved state be written before the game is killed.
        game.Frame();
        game.Kill();
        // The last rival's 9 comes back as 3, the target of the first stage.
        Assert.Equal([0, 0, 2, 3], Race.Data.robotPlayerDatas.Select(robot => robot.Score));
    }

    [Fact]
    public void TheHigherScoreLeadsAndThenTheEarlier()
    {
        Race.InitStage();
        var robots = Race.Data.robotPlayerDatas;
        robots[0].Score = 2;
        robots[1].Score = 2;
        // Both rivals have 2 points, but this one reached them a minute earlier and so ranks
        // ahead.
        robots[1].UpdateTime = game.Now.AddMinutes(-1);
        robots[3].Name = "";
        game.Skip(TimeSpan.FromMinutes(1));
        Race.Score = 3;

        var players = Race.BalloonRisePlayerDatas.ToList();
        Assert.Equal([players[0], robots[1], robots[0]], players.Take(3));
        Assert.True(players[0].IsSelf);
        // The rival without a name is left out of the ranking and keeps rank 0.
        Assert.Equal((1, 0), (Race.Rank, robots[3].Rank));

        robots.Add(robots[0]);
        Assert.Equal(5, Race.BalloonRisePlayerDatas.Count);
        Race.GameLose();
        Assert.Equal(0, Race.Score);
    }
}
