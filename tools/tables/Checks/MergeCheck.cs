/*
 * Checks each theme on the merge schedule once, through a MergeTables made for it. It looks at the
 * things that are named, the prizes and the starting board. The mine theme, DigTreasure, differs:
 * MineCheck takes the place of the check of weights, and its stages are checked for prizes where
 * other themes have chests.
 */
namespace Velmora.Tables;

/// <summary>The merge game: everything that a table names exists, and no square can stay covered for good.</summary>
static class MergeCheck
{
    /// <summary>
    /// MainRoute is the row of the route whose length sets how many levels need outputs. Web is the
    /// cover that the guides expect on some squares.
    /// </summary>
    const int MainRoute = 1, Web = 2;

    /// <summary>What the first guides expect on the starting board.</summary>
    static readonly Dictionary<MergeTheme, (int Row, int Col, int PropId, int Cover)[]> GuidedSquares = new()
    {
        [MergeTheme.Halloween] = [(1, 2, 0, 0), (1, 3, 10101, 0), (1, 4, 10102, Web)],
        [MergeTheme.Christmas] = [(3, 1, 10101, 0), (3, 2, 0, 0), (3, 3, 10102, Web)],
        [MergeTheme.Cinderella] = [(3, 1, 10101, 0), (3, 2, 0, 0), (3, 3, 10102, Web)],
        [MergeTheme.LoveGiftBattle] = [(3, 2, 10101, 0), (3, 3, 0, 0)],
        [MergeTheme.StPatricks] = [(3, 1, 10101, 0), (3, 2, 0, 0), (3, 3, 10102, Web)],
        [MergeTheme.DigTreasure] = [(2, 2, 50101, 0), (2, 3, 50101, 0)],
    };

    public static void Look(TableSet tables, Faults faults)
    {
        var rows = new RowTables(tables.RowTexts.GetValueOrDefault, faults.At("Merge").Add);
        // A theme can have several periods on the schedule, but its tables need only one look.
        // Each theme found here must also have an entry in GuidedSquares, or the lookup below
        // throws.
        foreach (var theme in rows.Get<DRMergeSchedule>(DRMergeSchedule.Table).Select(period => period.Theme).Distinct())
        {
            var (merge, place) = (new MergeTables(rows, theme), faults.At($"Merge, {theme}"));
            LookAtThings(merge, place);
            var isMine = theme == MergeTheme.DigTreasure;
            if (isMine) MineCheck.Look(merge, place);
            else LookAtSupply(merge, place);
            IEnumerable<MergeRewardRow> own = isMine ? merge.Stages : merge.Chests;
            LookAtPrizes([.. own, .. merge.FinalChests, .. merge.Offers], PrizeCheck.ItemNumbers(tables), place);
            LookAtBoard(merge, GuidedSquares[theme], place);
        }
    }

    static void LookAtThings(MergeTables merge, Faults.Place place)
    {
        // Collects every thing that routes, outputs, bubbles and the board name. Squares with
        // thing 0 are empty and are left out.
        var named = merge.Routes.SelectMany(route => route.MergeRoute)
            .Concat(merge.Outputs.SelectMany(row => row.AdditionalPropIds))
            .Concat(merge.Bubbles.SelectMany(row => new[] { row.Id, row.GenerateBubble }))
            .Concat(merge.StartingBoard.SelectMany(row => row.Squares).Select(square => square.PropId).Where(id => id > 0));
        foreach (var id in named.Distinct()) place.Must(merge.Props.HasDataRow(id), $"there is no thing {id}");

        // Outputs are needed from level 2 up to the length of the main route: with 10 things on
        // it, rows 2 to 10. The main route itself must exist for this to run.
        var levels = merge.Routes.GetDataRow(MainRoute)!.MergeRoute.Count;
        for (var level = 2; level <= levels; level++) place.Must(merge.Outputs.HasDataRow(level), $"level {level} has no row of outputs");
        // Several rows may put the same thing in a bubble, but they must all ask the same number
        // of coins.
        foreach (var rows in merge.Bubbles.GroupBy(row => row.GenerateBubble))
            place.Must(rows.DistinctBy(row => row.BubbleCostCoinNum).Count() == 1, $"{rows.Key} in a bubble has two prices");
    }

    static void LookAtSupply(MergeTables merge, Faults.Place place)
    {
        // The weights are floats, so their sum is held against 1 with a small tolerance.
        foreach (var row in merge.Weights) place.Must(MathF.Abs(row.GenerateWeights.Sum() - 1) < 0.001f, $"weights {row.Id} don't make 1");
    }

    static void LookAtPrizes(MergeRewardRow[] rows, HashSet<int> items, Faults.Place place)
    {
        foreach (var id in rows.SelectMany(row => row.RewardPropIds)) place.Must(items.Contains(id), $"there is no item {id}");
    }

    static void LookAtBoard(MergeTables merge, (int Row, int Col, int PropId, int Cover)[] guided, Faults.Place place)
    {
        // Looks only at covered squares and splits each into its thing and its cover.
        foreach (var (id, cover) in merge.StartingBoard.SelectMany(row => row.Squares).Where(square => square.AttachmentId > 0))
        {
            place.Must(merge.Attachments.HasDataRow(cover), $"there is no cover {cover}");
            // A covered thing gets free by merging, which needs a next thing on its route, or by a
            // cover that MineCheck.ComesOutFree lets it leave. With neither, the square would stay
            // blocked.
            place.Must(
                merge.NextOf(id) != 0 || MineCheck.ComesOutFree(id, cover), $"{id} is the last of its route and can't leave its cover");
        }
        foreach (var (row, col, id, cover) in guided)
        {
            // The row is looked up by its number, while the column is an index from 0. A missing
            // row gives null, which matches no expected square and is noted as a fault.
            var square = merge.StartingBoard.GetDataRow(row)?.Squares.ElementAtOrDefault(col);
            place.Must(square == (id, cover), $"the guides need {id}/{cover} in row {row}, column {col}");
        }
    }
}
