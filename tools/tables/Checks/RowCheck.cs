/*
 * Applies the rules that need no knowledge of a table's meaning. Look reaches each list of each
 * table by reflection, and checks that it has rows, that its numbering columns don't repeat and,
 * for rows that are a Schedule, that the dates are in order. Three schedules are then checked once
 * more by their ActivityID.
 */
using System.Collections;

namespace Velmora.Tables;

/// <summary>What holds for every table: it has rows, their numbers are their own, and what has dates begins before it ends.</summary>
static class RowCheck
{
    /// <summary>Columns that number the rows of their list.</summary>
    static readonly string[] numbers = ["ID", "LevelID", "CardID", "Day"];

    /// <summary>
    /// ActivityID can't simply join the numbering columns: the weekends of gold and the races carry
    /// the same one in every row, and would all be reported. That is why the tables where it must
    /// be unique are named one by one.
    /// </summary>
    public static void Look(TableSet tables, Faults faults)
    {
        foreach (var (name, table) in tables.All)
        {
            foreach (var list in new TableColumns(table.GetType()).All)
            {
                var place = $"{name}, {list.Name}";
                object[] rows = [.. ((IEnumerable)list.Get(table)!).Cast<object>()];
                faults.At(place).Must(rows.Length > 0, "there are no rows");
                LookForTwins(rows, place, faults);
                // OfType drops rows that are no Schedule, so a list without dates arrives empty
                // and passes.
                LookAtDates([.. rows.OfType<Schedule>()], place, faults);
            }
        }
        // a period is remembered by this number
        LookForTwins(
            tables.Get<DTGlacierQuestScheduleData>().GlacierQuestScheduleDatas,
            row => row.ActivityID,
            faults.At("DTGlacierQuestScheduleData"));
        LookForTwins(
            tables.Get<DTEndlessTreasureScheduleData>().EndlessTreasureScheduleDatas,
            row => row.ActivityID,
            faults.At("DTEndlessTreasureScheduleData"));
        LookForTwins(tables.Get<DTCardScheduleData>().CardSchedules, row => row.ActivityID, faults.At("DTCardScheduleData"));
    }

    /// <summary>
    /// The columns are read from the type of the first row, so an empty list has to leave early;
    /// Look has reported it by then.
    /// </summary>
    static void LookForTwins(object[] rows, string place, Faults faults)
    {
        if (rows.Length == 0) return;
        foreach (var column in new TableColumns(rows[0].GetType()).All.Where(column => numbers.Contains(column.Name)))
            LookForTwins(rows, column.Get, faults.At($"{place}, column {column.Name}"));
    }

    /// <summary>
    /// A number is reported once however often it repeats: 4, 4, 4 gives a single "4 stands twice".
    /// </summary>
    static void LookForTwins<T>(IEnumerable<T> rows, Func<T, object?> number, Faults.Place place)
    {
        foreach (var twins in rows.GroupBy(number).Where(group => group.Count() > 1)) place.Add($"{twins.Key} stands twice");
    }

    /// <summary>
    /// Each row is compared with the one above it, so the order of the rows matters here.
    /// </summary>
    static void LookAtDates(Schedule[] rows, string list, Faults faults)
    {
        for (var i = 0; i < rows.Length; i++)
        {
            var place = faults.At($"{list}, row {i + 1}");
            place.Must(rows[i].StartTimeDT < rows[i].EndTimeDT, "it ends before it begins");
            // Two rows may start at the same moment; only a step back in time is a fault. The
            // first row has nothing above it.
            place.Must(i == 0 || rows[i - 1].StartTimeDT <= rows[i].StartTimeDT, "it begins before the row above");
        }
    }
}
