using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// The calendar's levels. The game draws from four stocks at different paces; these sizes let all four last equally long.
/// </summary>
static class CalendarRhythm
{
    const double SecondsPerTile = 1.5;

    static readonly (int Count, TileLevelHardType Class, bool Timed)[] Stocks =
    [
        (17, TileLevelHardType.Normal, false),
        (41, TileLevelHardType.Hard, false),
        (17, TileLevelHardType.Normal, true),
        (25, TileLevelHardType.Hard, true),
    ];

    public static IEnumerable<LevelPlan> Levels => Obstacles.ShareOut(Plain, seed: 2);

    static IEnumerable<LevelPlan> Plain =>
        Stocks.SelectMany(stock => Enumerable.Range(0, stock.Count).Select(i => (stock.Class, stock.Timed, Place: i)))
            .Select((level, i) => Plan(i + 1, level.Class, level.Timed, level.Place));

    static LevelPlan Plan(int level, TileLevelHardType hardness, bool timed, int place)
    {
        var hard = hardness == TileLevelHardType.Hard;
        var tiles = 60 + place % 7 * 3; // it pays little: nobody shall sit longer at it than at a usual level
        return new(level, hardness, tiles, Kinds: hard ? 6 : 9, Wins: hard ? 0.8 : 0.82)
        {
            Seconds = timed ? (int)(tiles * SecondsPerTile / 5) * 5 : 0,
        };
    }
}
