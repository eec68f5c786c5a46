using Velmora.Game.Puzzle;
using static Velmora.Game.Frame.Constant.GameConfig;

namespace Velmora.Levels;

/// <summary>
/// How hard each of the 1,900 levels is. Five levels make a bar: a hard one, a rest, and three that rise to the next hard one.
/// </summary>
static class Rhythm
{
    public const int LevelCount = 1900, FirstHard = 30;

    /// <summary>Up to here the levels are gentler than their classes.</summary>
    public const int LastRising = 100;

    const int FirstHeroic = 60;
    const int FirstGold = 42;
    const int NewFor = 20;

    /// <summary>Tiles and kinds of levels 1 to 29, each set by hand.</summary>
    static readonly (int Tiles, int Kinds)[] Opening =
    [
        (9, 3), (21, 4), (24, 5), (33, 5), (27, 5), (36, 6), (39, 6), (42, 7), (36, 6), (45, 7),
        (45, 7), (48, 8), (45, 7), (51, 8), (54, 8), (48, 8), (54, 9), (57, 9), (60, 9), (48, 8),
        (45, 8), (54, 9), (57, 9), (60, 10), (51, 8), (54, 9), (57, 9), (60, 10), (60, 10),
    ];

    public static IEnumerable<LevelPlan> Levels =>
        Obstacles.ShareOut(Enumerable.Range(1, LevelCount).Select(PlanLevel), seed: 1).Select(Introduce);

    /// <summary>No ice or glue before the level that presents it.</summary>
    static LevelPlan Introduce(LevelPlan plan)
    {
        var first = plan.Obstacle == Obstacle.Ice ? UnlockElementIceLevel : UnlockElementGlueLevel;
        return plan.Level < first ? plan with { Obstacle = Obstacle.None } : plan with { IsObstacleNew = plan.Level < first + NewFor };
    }

    static LevelPlan PlanLevel(int level)
    {
        if (level <= Opening.Length)
        {
            var (tiles, kinds) = Opening[level - 1];
            return new(level, TileLevelHardType.Normal, tiles, kinds, Wins: level <= 10 ? 0.99 : 0.96);
        }
        return ClassOf(level) switch
        {
            TileLevelHardType.Heroic =>
                new(level, TileLevelHardType.Heroic, Threes(Along(level, 87, 93, 99, 102)), 8, Wins: 0.28),
            TileLevelHardType.Hard =>
                new(level, TileLevelHardType.Hard, Threes(Along(level, 66, 69, 72, 75)), 6, Wins: 0.8),
            _ => PlanNormal(level),
        };
    }

    static TileLevelHardType ClassOf(int level) =>
        level >= FirstHeroic && level % 20 == 0 ? TileLevelHardType.Heroic
        : level >= FirstHard && level % 5 == 0 ? TileLevelHardType.Hard
        : TileLevelHardType.Normal;

    static LevelPlan PlanNormal(int level)
    {
        var step = level % 5;
        var usual = Along(level, 66, 80, 98, 118);
        var rest = step == 1;
        var tiles = rest ? usual * 0.75 : usual * (0.9 + 0.06 * (step - 2)) + Sway(level) * 6;
        var wins = rest ? 0.94 : Along(level, 0.93, 0.86, 0.81, 0.78) + 0.03 * (3 - step);
        return new(level, TileLevelHardType.Normal, Threes(tiles), rest ? 10 : 11, wins)
        {
            Gold = level >= FirstGold && (level - FirstGold) % 4 == 0,
        };
    }

    /// <summary>A value that changes slowly over the whole game: at level 30, 100, 400 and 1900.</summary>
    static double Along(int level, double start, double early, double middle, double end) => level switch
    {
        <= 100 => Between(start, early, (level - 30) / 70.0),
        <= 400 => Between(early, middle, (level - 100) / 300.0),
        _ => Between(middle, end, (level - 400) / 1500.0),
    };

    static double Between(double from, double to, double share) => from + (to - from) * share;

    /// <summary>A slow swing from -1 to 1, so that two bars in a row don't have the same sizes.</summary>
    static double Sway(int level) => Math.Sin(level * 0.37);

    static int Threes(double tiles) => (int)Math.Round(tiles / 3) * 3;
}
