using Velmora.Game.Puzzle;

namespace Velmora.Tables;

/// <summary>The levels' modes, what they pay, and the chests on the way.</summary>
static class LevelMaker
{
    const int LastRewardLevel = 10_000;

    /// <summary>Who has come so far plays many levels a day, and the calendar's gifts no longer keep them in props.</summary>
    const int PropInEveryChestFrom = 300, TwoPropsInHalfTheSmallChestsFrom = 300, TwoPropsInAllSmallChestsFrom = 2000;

    public static void Make(Maker maker)
    {
        maker.Tables.Add(MakeLevels(maker, easing: 0));
        // the gentler table: every level can get easier by one kind more
        maker.Tables.Add(nameof(DTLevelID) + TableSet.Variant, MakeLevels(maker, easing: 1));
        maker.Tables.Add(new DTLevelTypeID { LevelTypes = MakeTypes(advertTimes: 2), LevelTypes2 = MakeTypes(advertTimes: 3) });
        maker.Tables.Add(MakeRewards(coinTimes: 1));
        maker.Tables.Add(nameof(DTLevelReward) + TableSet.Variant, MakeRewards(coinTimes: 2));
    }

    static DTLevelID MakeLevels(Maker maker, int easing) => new()
    {
        LevelItemDatas = [.. maker.ReadPlan("classes").Select(line => MakeLevel(line, ModeOf(line["class"]), easing))],
        LevelChallengeDatas = [.. maker.ReadPlan("calendar").Select(line => MakeLevel(line, line["class"] == "Hard" ? 102 : 101, easing))],
    };

    static int ModeOf(string hardness) => hardness switch { "Heroic" => 5, "Hard" => 4, _ => 1 };

    static LevelItemData MakeLevel(Sheet.Line line, int mode, int easing)
    {
        // hard boards have so few kinds that one less would make them easy; of super-hard ones two less would
        var kindsToLose = mode switch { 4 or 102 => 0, 5 => 1, _ => 2 } + easing;
        return new()
        {
            LevelID = line.Number("level"),
            ModeID = mode,
            SpecialTile = mode < 100 ? line.Number("gold") : 0,
            TryCount = 1,
            TypeCountMin = Math.Max(line.Number("kinds") - kindsToLose, 3),
            TimeLimit = mode > 100 ? line.Number("seconds") : 0,
        };
    }

    static List<LevelType> MakeTypes(int advertTimes) =>
    [
        new() { ModeID = 1, CoinNum = 15, ADButton = 1, CoinsTimesNum = advertTimes },
        new() { ModeID = 4, CoinNum = 30, ADButton = 1, CoinsTimesNum = advertTimes },
        new() { ModeID = 5, CoinNum = 100, ADButton = 1, CoinsTimesNum = advertTimes },
    ];

    static DTLevelReward MakeRewards(int coinTimes)
    {
        var chests = ChestLevels().Select((level, i) => MakeReward(level, ChestPrize(i + 1, level, coinTimes), kind: 1));
        var backgrounds = ThemeMaker.FreeBackgrounds().Skip(1).Select(free => MakeReward(free.Level, new((free.ID, 1)), kind: 2));
        return new() { LevelRewardDatas = [.. chests.Concat(backgrounds).OrderBy(row => row.RewardGetLevel)] };
    }

    static LevelRewardData MakeReward(int level, Prize prize, int kind) => new()
    {
        ID = level,
        RewardGetLevel = level,
        RewardIDs = prize.Items,
        RewardNums = prize.Counts,
        RewardTypes = string.Join(',', prize.Parts.Select(_ => kind)),
    };

    /// <summary>Something is always close: keen players would else see the bar vanish.</summary>
    static IEnumerable<int> ChestLevels()
    {
        yield return 5;
        for (var level = 18; level <= 468; level += 15) yield return level;
        for (var level = 485; level <= LastRewardLevel; level += 10) yield return level;
    }

    /// <summary>None holds less than the first, which is the nearest.</summary>
    static Prize ChestPrize(int number, int level, int coinTimes)
    {
        int[] props = [2, 3, 4, 6, 5];
        var prop = props[number % 5];
        if (number == 1) return new((1, 200 * coinTimes));
        var twoPropsFrom = number % 3 == 1 ? TwoPropsInHalfTheSmallChestsFrom : TwoPropsInAllSmallChestsFrom;
        if (number % 3 != 0) return new((1, 200 * coinTimes), (prop, level >= twoPropsFrom ? 2 : 1));

        (int, int)[] extra = level >= PropInEveryChestFrom ? [(prop, 1)] : [];
        return number % 6 == 0 ? new([(1, 400 * coinTimes), (21, 1), (18, 15), .. extra]) : new([(1, 250 * coinTimes), (18, 15), .. extra]);
    }
}
