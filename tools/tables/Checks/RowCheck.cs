using System.Collections;

namespace Velmora.Tables;

/// <summary>What holds for every table: it has rows, their numbers are their own, and what has dates begins before it ends.</summary>
static class RowCheck
{
    /// <summary>Columns that number the rows of their list.</summary>
    static readonly string[] numbers = ["ID", "LevelID", "CardID", "Day"];

    public static void Look(TableSet tables, Faults faults)
    {
        foreach (var (name, table) in tables.All)
        {
            foreach (var list in new TableColumns(table.GetType()).All)
            {
                object[] rows = [.. ((IEnumerable)list.Get(table)!).Cast<object>()];
                faults.Unless(rows.Length > 0, $"{name}, {list.Name}", "there are no rows");
                LookForTwins(rows, $"{name}, {list.Name}", faults);
                LookAtDates([.. rows.OfType<Schedule>()], $"{name}, {list.Name}", faults);
            }
        }
        // a period is remembered by this number
        LookForTwins(tables.Get<DTGlacierQuestScheduleData>().GlacierQuestScheduleDatas, row => row.ActivityID, "DTGlacierQuestScheduleData", faults);
        LookForTwins(tables.Get<DTEndlessTreasureScheduleData>().EndlessTreasureScheduleDatas, row => row.ActivityID, "DTEndlessTreasureScheduleData", faults);
        LookForTwins(tables.Get<DTCardScheduleData>().CardSchedules, row => row.ActivityID, "DTCardScheduleData", faults);
    }

    static void LookForTwins(object[] rows, string place, Faults faults)
    {
        if (rows.Length == 0) return;
        foreach (var column in new TableColumns(rows[0].GetType()).All.Where(column => numbers.Contains(column.Name)))
            LookForTwins(rows, row => column.Get(row), $"{place}, column {column.Name}", faults);
    }

    static void LookForTwins<T>(IEnumerable<T> rows, Func<T, object?> number, string place, Faults faults)
    {
        foreach (var twins in rows.GroupBy(number).Where(group => group.Count() > 1)) faults.Add(place, $"{twins.Key} stands twice");
    }

    static void LookAtDates(Schedule[] rows, string place, Faults faults)
    {
        for (var i = 0; i < rows.Length; i++)
        {
            faults.Unless(rows[i].StartTimeDT < rows[i].EndTimeDT, $"{place}, row {i + 1}", "it ends before it begins");
            faults.Unless(i == 0 || rows[i - 1].StartTimeDT <= rows[i].StartTimeDT, $"{place}, row {i + 1}", "it begins before the row above");
        }
    }
}
