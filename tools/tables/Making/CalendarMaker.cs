using Velmora.Game.Kitchen;

namespace Velmora.Tables;

/// <summary>
/// When each activity runs, for the years 2025 to 2040. Numbers of periods come from their first day or their place since
/// the start, so that saved games still know them when years are added.
/// </summary>
static class CalendarMaker
{
    /// <summary>The number of an activity whose stages are the same at every run.</summary>
    public const int OnlyRun = 1;

    const int Dig = 100001, Kitchen = 100003, FirstCardSeason = 200001;

    /// <summary>A run counts from its own start, and so may last as long again as its window.</summary>
    const int TurnDays = 3;

    static readonly DateTime start = new(2025, 1, 1), end = new(2041, 1, 1);

    /// <summary>All weekly rhythms count from a Monday.</summary>
    static readonly DateTime firstMonday = new(2024, 12, 30);

    /// <summary>A season pass never turns in the week in which the merge game does.</summary>
    static readonly DateTime firstPass = firstMonday.AddDays(-21);

    /// <summary>
    /// Nobody should meet much at once. On Mondays something begins for weeks, league and duel turn on Fridays and Mondays at three, and
    /// the picnic takes the weekend: the race and the gold begin between them.
    /// </summary>
    static readonly DateTime firstRace = firstMonday.AddDays(1), firstGold = firstMonday.AddDays(3).AddHours(12);

    public static void Make(Maker maker)
    {
        object[] tables =
        [
            new DTActivityRoutineEventScheduleData { ScheduleDatas = [.. Turns()] },
            new DTGlacierQuestScheduleData { GlacierQuestScheduleDatas = [.. Every(firstMonday, days: 7).Select(MakeGlacierWeek)] },
            new DTGoldCollectionScheduleData { GoldCollectionSchedules = [.. Every(firstGold, days: 7).Select(MakeGoldWeek)] },
            new DTBalloonRiseScheduleData { BalloonRiseSchedules = [.. Every(firstRace, days: 7).Select(MakeRace)] },
            new DTEndlessTreasureScheduleData
            {
                EndlessTreasureScheduleDatas = [.. Every(firstMonday.AddDays(4), days: 28).Select(MakeEndlessWeekend)],
            },
            new DTTilePassScheduleData { TilePassSchedules = [.. Every(firstPass, days: 28).Select(MakePassPeriod)] },
            new DTCardScheduleData { CardSchedules = [.. CardSeasons()] },
        ];
        foreach (var table in tables) maker.Tables.Add(table);
    }

    /// <summary>Eight weeks, then a week's pause.</summary>
    public static IEnumerable<CardSchedule> CardSeasons() => Every(firstMonday, days: 63).Select((day, i) => new CardSchedule
    {
        ID = i + 1,
        ActivityID = FirstCardSeason + i,
        StartTime = Cell.Write(day),
        EndTime = Cell.Write(day.AddDays(56)),
        Album = CardMaker.AlbumOf(FirstCardSeason + i, day, nextStart: day.AddDays(63)),
    });

    /// <summary>
    /// Dig, kitchen and beanstalk take turns. The kitchen has two turns early in the month: its last guests must have left when the
    /// harvest kitchen opens. The dig waits while the merge game has its mine, and a beanstalk that is left alone pauses every other turn.
    /// </summary>
    static IEnumerable<ActivityRoutineEventScheduleData> Turns()
    {
        var mines = MergeMaker.PeriodsOf(MergeTheme.DigTreasure).ToList();
        var (previous, other) = (0, LadderMaker.BeanstalkID);
        foreach (var day in Every(start, TurnDays))
        {
            var lastEnd = day.AddDays(2 * TurnDays);
            var hasKitchen = previous != Kitchen && !HarvestWindow.IsOpen(day) && !HarvestWindow.IsOpen(lastEnd.AddDays(-1));
            var hasDig = other != Dig && !mines.Exists(mine => mine.Start < lastEnd && day < mine.End);
            if (hasKitchen) previous = Kitchen;
            else if (hasDig) previous = other = Dig;
            else if (previous != LadderMaker.BeanstalkID) previous = other = LadderMaker.BeanstalkID;
            else
            {
                previous = 0;
                continue;
            }
            yield return new()
            {
                ID = DayNumber(day),
                ActivityID = previous,
                StartTime = Cell.Write(day),
                EndTime = Cell.Write(day.AddDays(TurnDays)),
                Time = TurnDays * 24 * 60,
            };
        }
    }

    /// <summary>The quest itself opens from Wednesday to Friday.</summary>
    static GlacierQuestScheduleDatas MakeGlacierWeek(DateTime day) => new()
    {
        ID = DayNumber(day), ActivityID = DayNumber(day), StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(7)),
    };

    static GoldCollectionSchedule MakeGoldWeek(DateTime day) => new()
    {
        ID = DayNumber(day), ActivityID = OnlyRun, StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(4)),
    };

    static BalloonRiseSchedule MakeRace(DateTime day) => new()
    {
        ID = DayNumber(day), ActivityID = OnlyRun, StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(2)),
    };

    static EndlessTreasureScheduleData MakeEndlessWeekend(DateTime day) => new()
    {
        ActivityID = DayNumber(day), StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(3)),
    };

    static TilePassSchedule MakePassPeriod(DateTime day, int period) => new()
    {
        ID = period + 1, ActivityID = OnlyRun, PeriodsID = period + 1, StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(28)),
    };

    static IEnumerable<DateTime> Every(DateTime first, int days)
    {
        for (var day = first; day < end; day = day.AddDays(days)) yield return day;
    }

    /// <summary>May 4, 2026 is 20260504.</summary>
    static int DayNumber(DateTime day) => day.Year * 10_000 + day.Month * 100 + day.Day;
}
