namespace Velmora.Tables;

/// <summary>
/// The merge game's schedule, and each theme's tables from the sources in "merge". A line of a source is a row of the table it
/// names: its cells are divided by spaces, and a prize may follow them.
/// A later source replaces the rows of an earlier one that have its ids.
/// </summary>
static class MergeMaker
{
    const int PeriodDays = 14;

    /// <summary>The item table numbers tile skins from here.</summary>
    const int FirstTileSkin = 20_000;

    const string Board = "PropDistributedMap", Offers = "MergeOfferData";

    static readonly DateTime LastDay = new(2040, 12, 31);

    /// <summary>They fit any season, and take turns between the feasts.</summary>
    static readonly MergeTheme[] Rotation = [MergeTheme.DigTreasure, MergeTheme.Cinderella];

    /// <summary>A feast takes the period that holds its day.</summary>
    static readonly (MergeTheme Theme, int Month, int Day)[] Feasts =
    [
        (MergeTheme.LoveGiftBattle, 2, 14), (MergeTheme.StPatricks, 3, 17), (MergeTheme.Halloween, 10, 31), (MergeTheme.Christmas, 12, 25),
    ];

    static readonly Theme[] Themes =
    [
        new(MergeTheme.StPatricks, ["SmallBoard", "Offers", "StPatricks"]),
        new(MergeTheme.Halloween, ["SmallBoard", "Offers", "Halloween"], TileId: 1001),
        new(MergeTheme.Christmas, ["SmallBoard", "Offers", "Christmas"], TileId: 1002),
        new(MergeTheme.Cinderella, ["SmallBoard", "Offers", "Cinderella"]),
        new(MergeTheme.LoveGiftBattle, ["Offers", "LoveGiftBattle"], MaxPropId: 80108),
        new(MergeTheme.DigTreasure, ["DigTreasure", "Offers", "MineMap"]),
    ];

    public static void Make(Maker maker)
    {
        maker.Tables.AddRows(DRMergeSchedule.Table, Periods().Select(MakePeriod));
        foreach (var theme in Themes)
        {
            foreach (var table in theme.Sources.SelectMany(source => maker.Read($"merge/{source}")).GroupBy(line => line["Table"]))
            {
                var rows = table.GroupBy(line => line.Number("Id")).OrderBy(lines => lines.Key).Select(lines => MakeRow(lines.Last()));
                maker.Tables.AddRows(table.Key.StartsWith($"{theme.Name}") ? table.Key : $"{table.Key}_{theme.Name}", rows);
            }
        }
    }

    public static IEnumerable<(DateTime Start, DateTime End)> PeriodsOf(MergeTheme theme) =>
        Periods().Where(period => period.Theme == theme).Select(period => (period.Start, period.Start.AddDays(PeriodDays)));

    static IEnumerable<(DateTime Start, MergeTheme Theme)> Periods()
    {
        var turn = 0;
        for (var start = CalendarMaker.FirstSunday; start < LastDay; start = start.AddDays(PeriodDays))
            yield return (start, FeastFrom(start) ?? Rotation[turn++ % Rotation.Length]);
    }

    static object[] MakePeriod((DateTime Start, MergeTheme Theme) period, int index)
    {
        var (name, _, maxPropId, tileId) = Themes.Single(theme => theme.Name == period.Theme);
        var tileRewardId = tileId == 0 ? 0 : FirstTileSkin + tileId;
        return
        [
            index + 1, name, Cell.Write(period.Start), Cell.Write(period.Start.AddDays(PeriodDays)), (int)name, maxPropId, tileId, tileRewardId,
        ];
    }

    static MergeTheme? FeastFrom(DateTime start)
    {
        foreach (var (theme, month, day) in Feasts)
            if ((new DateTime(start.Year, month, day) - start.Date).Days is > 0 and <= PeriodDays) return theme;
        return null;
    }

    static object[] MakeRow(Sheet.Line line)
    {
        var id = line.Number("Id");
        if (line["Table"] == Board) return [id, .. line["Cells"].Split(' ', StringSplitOptions.RemoveEmptyEntries)];
        object[] head = [id, line["Comment"], .. line["Cells"].Split(' ', StringSplitOptions.RemoveEmptyEntries)];
        if (line["Prize"] == "") return head;

        var prize = line.Prize("Prize");
        object[] row = [.. head, prize.Items.Replace(',', '_'), prize.Counts.Replace(',', '_')];
        if (line["Table"] != Offers) return row;
        return [.. row, line["Product"] == "" ? 0 : (int)line.Name<ProductNameType>("Product")];
    }

    sealed record Theme(MergeTheme Name, string[] Sources, int MaxPropId = 10112, int TileId = 0);
}
