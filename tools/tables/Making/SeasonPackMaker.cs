/*
 * Repeats each line of the source for every year from its first to the schedule's last, then sorts
 * all seasons by start and refuses any overlap.
 */
using System.Globalization;

namespace Velmora.Tables;

/// <summary>Every pack on its days of every year. A season's form carries its year, but for the first ones, which had none.</summary>
static class SeasonPackMaker
{
    public static void Make(Maker maker)
    {
        var seasons = maker.Read("season-packs").SelectMany(Seasons).OrderBy(season => season.StartTimeDT).ToList();
        // With the seasons sorted by start, comparing neighbours is enough to find an overlap. One
        // may begin at the very moment the last ends.
        if (seasons.Zip(seasons.Skip(1)).FirstOrDefault(pair => pair.First.EndTimeDT > pair.Second.StartTimeDT).Second is { } early)
            throw new FormatException($"{early.FormName} begins before the pack before it has ended: the map has one place for them.");
        maker.Tables.Add(new DTSeasonPackSchedule { Seasons = seasons });
    }

    static IEnumerable<PackSeason> Seasons(Sheet.Line line)
    {
        // Both dates move by the same number of years, so a season that runs over New Year still
        // ends in the year after its start.
        var (start, end) = (Day(line["Start"]), Day(line["End"]));
        for (var later = 0; start.Year + later <= DTSeasonPackSchedule.LastYear; later++)
        {
            // The ID spells the start day: 5 March 2030 gives 20300305.
            var day = start.AddYears(later);
            yield return new()
            {
                ID = day.Year * 10_000 + day.Month * 100 + day.Day,
                Pack = Enum.Parse<SeasonalPack>(line["Pack"]),
                FormName = later == 0 && line.Number("Plain first name") == 1 ? line["Form"] : $"{line["Form"]}{day.Year}",
                StartTime = Cell.Write(day),
                EndTime = Cell.Write(end.AddYears(later)),
            };
        }
    }

    static DateTime Day(string text) => DateTime.ParseExact(text, "yyyy-MM-dd", CultureInfo.InvariantCulture);
}
