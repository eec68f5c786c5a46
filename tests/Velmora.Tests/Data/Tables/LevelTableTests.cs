/*
 * Checks what is looked up by level number: modes, calendar levels, chests, backgrounds, and which
 * level is played after the last one. Most tests use small tables in memory; the last reads the
 * real level table. There are two ways to go on past level 1900, by mode and by level number, and
 * they differ at full hundreds, so the cases of both must be kept apart.
 */
namespace Velmora.Tests;

public class LevelTableTests
{
    /// <summary>Each level's mode is its own number, so that the answer tells which row was read.</summary>
    readonly DTLevelID levels = new()
    {
        LevelItemDatas = [.. Enumerable.Range(1, 1900).Select(level => new LevelItemData { LevelID = level, ModeID = level })],
        LevelChallengeDatas =
        [
            new() { LevelID = 11, ModeID = 102 },
            new() { LevelID = 12, ModeID = 102, TimeLimit = 90 },
            new() { LevelID = 13, ModeID = 101, TimeLimit = 80 },
            new() { LevelID = 14, ModeID = 102, TimeLimit = 70 },
        ],
    };

    /// <summary>
    /// Past the end the row is 1800 plus the last two digits: 1999 gives 1899, but 2000 gives 1800
    /// and not 1900. Level 0 has no row and gets mode 1.
    /// </summary>
    [Theory]
    [InlineData(1900, 1900)]
    [InlineData(1901, 1801)]
    [InlineData(1999, 1899)]
    [InlineData(2000, 1800)]
    [InlineData(2001, 1801)]
    [InlineData(0, 1)]
    public void PastTheLastLevelTheModesRepeat(int level, int sameAs) => Assert.Equal(sameAs, levels.GetLevelModelType(level));

    [Fact]
    public void CalendarLevelsAreShuffledWithinTheirSort()
    {
        using var game = new StageDriver();
        // The list comes in random order, so it is sorted before it is compared. Mode 102 counts
        // as hard and 101 doesn't; a TimeLimit above 0 puts a level among the timed ones.
        Assert.Equal([12, 14], levels.GetChallengeLevelList(isHard: true, isTimeLimit: true).Order());
        Assert.Equal([11], levels.GetChallengeLevelList(isHard: true, isTimeLimit: false));
        // The only level that isn't hard is 13, and it has a time limit, so nothing is left.
        Assert.Empty(levels.GetChallengeLevelList(isHard: false, isTimeLimit: false));
        // Calendar levels are asked for with 9,000,000 added. The plain number 12 means the normal
        // level, which has no limit.
        Assert.Equal((90, 0), (levels.GetLevelLimitTime(9_000_012), levels.GetLevelLimitTime(12)));
    }

    [Theory]
    [InlineData(9, 1, 10)]
    [InlineData(10, 10, 20)]
    [InlineData(15, 10, 20)]
    [InlineData(30, 30, null)]
    [InlineData(99, 30, null)]
    public void ALevelLiesBetweenTwoChests(int level, int last, int? next)
    {
        // A level equal to a chest's has already passed it: 10 lies between 10 and 20. Before the
        // first chest the last one is given as level 1, and from 30 on there is no next.
        var chests = new DTLevelReward
        {
            LevelRewardDatas = [new() { RewardGetLevel = 10 }, new() { RewardGetLevel = 20 }, new() { RewardGetLevel = 30 }],
        };
        Assert.Equal((last, next), (chests.GetLastUnlockLevel(level), chests.GetNextUnlockLevelReward(level)?.RewardGetLevel));
    }

    [Fact]
    public void AChestHoldsItemsAndBackgrounds()
    {
        // The three lists are read side by side, and the type decides what an ID means. Type 1 is
        // an item, type 2 turns background 12 into an item type of its own, and the entry of type
        // 3 is dropped.
        var chest = new LevelRewardData { RewardIDs = "5,12,1", RewardNums = "100,1,7", RewardTypes = "1,2,3" };
        Assert.Equal(
            [(TotalItemData.Prop_AddOneStep, 100), (new(12, 0, 8), 1)], chest.GetRewardDatas().Select(item => (item.type, item.num)));
    }

    [Fact]
    public void BackgroundsForSaleDontCountAsTheNextOne()
    {
        var backgrounds = new DTBGID
        {
            BGItemDatas =
            [
                new() { ID = 1, Theme = 1, BGUnlockLevel = 1 },
                new() { ID = 2, Theme = 1, BGUnlockLevel = 1, BGPrice = 600, StartSellTime = "NotForSale" },
                new() { ID = 3, Theme = 1, BGUnlockLevel = 10, StartSellTime = "2026/05/04 12:00:00" },
                new() { ID = 4, Theme = 2, BGUnlockLevel = 20 },
            ],
        };
        // Background 2 has a price and is passed over, so level 9 lies between 1 and 10 with
        // background 3 ahead. At level 20 nothing is left to unlock.
        Assert.Equal(new LevelBGData(1, 10, 3), backgrounds.GetLevelBGData(9));
        Assert.Null(backgrounds.GetLevelBGData(20));
        Assert.Equal((1, 10), backgrounds.GetLevelInterval(1));
        // An unset time becomes the earliest date and NotForSale the latest, so a plain comparison
        // with the clock covers both.
        Assert.Equal(
            [DateTime.MinValue, DateTime.MaxValue, new(2026, 5, 4, 12, 0, 0)],
            backgrounds.BGItemDatas.Take(3).Select(row => row.StartSellTimeDT));
    }

    /// <summary>
    /// Levels 1801 to 1900 go round: 1901 starts again at 1801 and 2000 is played as 1900, unlike
    /// in the mode lookup above.
    /// </summary>
    [Theory]
    [InlineData(1900, 1900)]
    [InlineData(1901, 1801)]
    [InlineData(2000, 1900)]
    [InlineData(2001, 1801)]
    public void TheLastHundredLevelsLoop(int level, int played) => Assert.Equal(played, DTLevelUtil.GetLevelNumByLoop(level, 1900, 100));

    [Fact]
    public void AfterTheLastLevelOneOfTheSameClassIsPlayed()
    {
        // The real table is read, because the random choice depends on which modes its levels
        // have. The fixed seed makes a failure repeatable.
        using var game = new StageDriver();
        var real = GameManager.DataTable.CreateDataTable<DTLevelID>().ReadNow();
        var random = new Rng(1);
        foreach (var level in (int[])[1901, 1905, 1920, 1998, 3000, 3021])
        {
            var played = DTLevelUtil.GetRandomLevel(level, random);
            // Beyond 3000 a level no longer follows its own number: 3021 must have the mode of
            // 2981.
            var standsFor = level > 3000 ? 2981 : level;
            Assert.InRange(played, 501, 1900);
            Assert.Equal(real.GetLevelModelType(standsFor), real.GetLevelModelType(played));
        }
    }
}
