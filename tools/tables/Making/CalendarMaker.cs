using Velmora.Game.Kitchen;

namespace Velmora.Tables;

/// <summary>
/// When each activity runs, for the years 2025 to 2040, so that nobody meets much at once: everything turns at three in the afternoon,
/// and never two things within a day.
/// <list type="bullet">
/// <item>Monday and Friday belong to league and duel, Wednesday to the glacier: their rules say so.</item>
/// <item>On Tuesday the weekend's gold or race ends.</item>
/// <item>On Thursday dig, kitchen or beanstalk begins, and lasts until the next one does.</item>
/// <item>On Saturday gold or a race begins, or a card season begins or ends.</item>
/// <item>On Sunday turns what lasts for weeks: merge game, season pass, merge game, endless chest.</item>
/// </list>
/// Numbers of periods come from their first day or their place since the start, so that saved games still know them when years are added.
/// </summary>
static class CalendarMaker
{
    /// <summary>The number of an activity whose stages are the same at every run.</summary>
    public const int OnlyRun = 1;

    const int Dig = 100001, Kitchen = 100003, FirstCardSeason = 200001;

    const int Week = 7, FourWeeks = 28, CardWeeks = 8;

    /// <summary>Whoever comes for the first time on Thursday evening is through before the next one begins.</summary>
    static readonly TimeSpan TurnTime = TimeSpan.FromHours(156);

    /// <summary>Shorter, so that its door is open for a weekend at least before the harvest kitchen opens.</summary>
    static readonly TimeSpan KitchenTime = TimeSpan.FromHours(96);

    public static readonly DateTime FirstSunday = new(2024, 12, 29, 15, 0, 0);

    static readonly DateTime firstSaturday = FirstSunday.AddDays(-1), firstThursday = FirstSunday.AddDays(4), end = new(2041, 1, 1);

    public static void Make(Maker maker)
    {
        object[] tables =
        [
            new DTActivityRoutineEventScheduleData { ScheduleDatas = [.. Turns()] },
            new DTGlacierQuestScheduleData
            {
                GlacierQuestScheduleDatas = [.. Every(FirstSunday.Date.AddDays(1), Week).Select(MakeGlacierWeek)],
            },
            new DTGoldCollectionScheduleData { GoldCollectionSchedules = [.. Weekends(forRace: false).Select(MakeGoldWeekend)] },
            new DTBalloonRiseScheduleData { BalloonRiseSchedules = [.. Weekends(forRace: true).Select(MakeRace)] },
            new DTEndlessTreasureScheduleData
            {
                EndlessTreasureScheduleDatas = [.. Every(FirstSunday.AddDays(3 * Week), FourWeeks).Select(MakeEndlessChest)],
            },
            new DTTilePassScheduleData { TilePassSchedules = [.. Every(FirstSunday.AddDays(-3 * Week), FourWeeks).Select(MakePassPeriod)] },
            new DTCardScheduleData { CardSchedules = [.. CardSeasons()] },
        ];
        foreach (var table in tables) maker.Tables.Add(table);
    }

    /// <summary>Eight weeks, then a week's pause.</summary>
    public static IEnumerable<CardSchedule> CardSeasons() => Every(firstSaturday, (CardWeeks + 1) * Week).Select((day, i) => new CardSchedule
    {
        ID = i + 1,
        ActivityID = FirstCardSeason + i,
        StartTime = Cell.Write(day),
        EndTime = Cell.Write(day.AddDays(CardWeeks * Week)),
        Album = CardMaker.AlbumOf(FirstCardSeason + i, day, nextStart: day.AddDays((CardWeeks + 1) * Week)),
    });

    /// <summary>Gold and races take turns on the Saturdays that the card seasons leave free.</summary>
    static IEnumerable<DateTime> Weekends(bool forRace) => Every(firstSaturday, Week)
        .Where((_, week) => week % (CardWeeks + 1) is not (0 or CardWeeks))
        .Where((_, turn) => turn % 2 == 0 == forRace);

    /// <summary>
    /// The kitchen has the first turn of a month: its last guests must have left when the harvest kitchen opens. The dig must be over when
    /// the merge game has its mine; after five weeks without one even the kitchen makes way. A beanstalk has the other turns, but never two
    /// in a row.
    /// </summary>
    static IEnumerable<ActivityRoutineEventScheduleData> Turns()
    {
        var mines = MergeMaker.PeriodsOf(MergeTheme.DigTreasure).ToList();
        var (last, lastDig) = (0, firstThursday);
        foreach (var day in Every(firstThursday, Week))
        {
            var mine = mines.Find(period => period.End > day).Start;
            var isKitchens = day.Day <= Week;
            if (mine > day.AddDays(Week) && day > lastDig.AddDays(isKitchens ? 4 * Week : Week))
            {
                lastDig = day;
                yield return Turn(Dig, day, until: mine - TurnTime);
            }
            else if (isKitchens) yield return Turn(Kitchen, day, until: HarvestWindow.OpeningIn(day) - KitchenTime, KitchenTime);
            else if (last != LadderMaker.BeanstalkID) yield return Turn(LadderMaker.BeanstalkID, day, until: end);
            else last = 0;
        }

        ActivityRoutineEventScheduleData Turn(int activity, DateTime day, DateTime until, TimeSpan? time = null) => new()
        {
            ID = DayNumber(day),
            ActivityID = last = activity,
            StartTime = Cell.Write(day),
            EndTime = Cell.Write(until < day.AddDays(Week) ? until : day.AddDays(Week)),
            Time = (int)(time ?? TurnTime).TotalMinutes,
        };
    }

    /// <summary>The quest itself opens from Wednesday to Friday.</summary>
    static GlacierQuestScheduleDatas MakeGlacierWeek(DateTime day) => new()
    {
        ID = DayNumber(day), ActivityID = DayNumber(day), StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(7)),
    };

    static GoldCollectionSchedule MakeGoldWeekend(DateTime day) => new()
    {
        ID = DayNumber(day), ActivityID = OnlyRun, StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(3)),
    };

    static BalloonRiseSchedule MakeRace(DateTime day) => new()
    {
        ID = DayNumber(day), ActivityID = OnlyRun, StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(3)),
    };

    static EndlessTreasureScheduleData MakeEndlessChest(DateTime day) => new()
    {
        ActivityID = DayNumber(day), StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(3)),
    };

    static TilePassSchedule MakePassPeriod(DateTime day, int period) => new()
    {
        ID = period + 1, ActivityID = OnlyRun, PeriodsID = period + 1,
        StartTime = Cell.Write(day), EndTime = Cell.Write(day.AddDays(FourWeeks)),
    };

    static IEnumerable<DateTime> Every(DateTime first, int days)
    {
        for (var day = first; day < end; day = day.AddDays(days)) yield return day;
    }

    /// <summary>May 4, 2026 is 20260504.</summary>
    static int DayNumber(DateTime day) => day.Year * 10_000 + day.Month * 100 + day.Day;
}
