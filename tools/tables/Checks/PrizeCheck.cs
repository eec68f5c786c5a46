/*
 * Finds every pair of item and count columns in the tables by reflection, and checks what stands
 * in them. Look goes through each list of each table and each of its rows; PrizesOf pairs the text
 * columns of a row by their names, and LookAtPrize parses a pair and looks its items up.
 * ItemNumbers also serves the checks of other tables, so a change to it changes what they accept.
 */
using System.Collections;

namespace Velmora.Tables;

/// <summary>Cells that pay: every item exists, has a count, and stands once.</summary>
static class PrizeCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        var items = ItemNumbers(tables);
        // Backgrounds have numbers of their own, apart from the items, so they need a second set
        // to be looked up in.
        var backgrounds = tables.Get<DTBGID>().BGItemDatas.Select(row => row.ID).ToHashSet();
        foreach (var (name, table) in tables.All)
        {
            foreach (var list in new TableColumns(table.GetType()).All)
            {
                // Rows are counted from 1 for the message, since a row type need not have a number
                // of its own.
                var number = 0;
                foreach (var row in (IEnumerable)list.Get(table)!)
                {
                    number++;
                    foreach (var prize in PrizesOf(row))
                        LookAtPrize(prize, items, backgrounds, faults.At($"{name}, {list.Name}, row {number}, column {prize.Column}"));
                }
            }
        }
    }

    /// <summary>The numbers that a prize can name: built-in items and rows of the item table.</summary>
    public static HashSet<int> ItemNumbers(TableSet tables) =>
    [
        .. Enum.GetValues<TotalItemType>().Select(type => (int)type).Where(type => type is not (0 or 8 or 9 or 10)),
        .. tables.Get<DTTotalItemType>().TotalItemData.Select(item => item.ID),
    ];

    /// <summary>A list of items stands beside its counts: "Reward" and "RewardNum", "Items" and "Nums".</summary>
    static IEnumerable<PrizeCells> PrizesOf(object row)
    {
        // Only text columns can hold a list, so a reward that stands in a column of another type
        // is not looked at here.
        var texts = new TableColumns(row.GetType()).All.Where(column => column.Type == typeof(string));
        var cells = texts.ToDictionary(column => column.Name, column => (string)column.Get(row)!);
        // A row without this column gets an empty text, and its prizes then count as plain items.
        var kinds = cells.GetValueOrDefault("RewardTypes", "");
        foreach (var (name, items) in cells)
        {
            // A column whose partner is missing is no prize and is passed over. "RewardIDs" needs
            // its own case because the general rule would look for "RewardIDsNum".
            var partner = name switch { "Items" => "Nums", "RewardIDs" => "RewardNums", _ => name + "Num" };
            if (cells.TryGetValue(partner, out var counts)) yield return new(name, items, counts, kinds);
        }
    }

    /// <summary>
    /// Text that can't be parsed is reported and ends the look at this prize only, so the other
    /// cells are still checked.
    /// </summary>
    static void LookAtPrize(PrizeCells prize, HashSet<int> items, HashSet<int> backgrounds, Faults.Place place)
    {
        List<int> item, count;
        try
        {
            (item, count) = (Cell.StrictNumbers(prize.Items), Cell.StrictNumbers(prize.Counts));
        }
        catch (FormatException)
        {
            place.Add($"\"{prize.Items}\" or \"{prize.Counts}\" is no list of numbers");
            return;
        }
        // Lists of different lengths are reported, and the checks below go on, as none of them
        // reads an item and a count by the same index.
        place.Must(item.Count == count.Count, $"{item.Count} items have {count.Count} counts");
        place.Must(count.All(n => n > 0), "a count is below one");
        place.Must(item.Distinct().Count() == item.Count, "an item stands twice");
        var kinds = Cell.Numbers(prize.Kinds);
        for (var i = 0; i < item.Count; i++)
        {
            // Kind 2 at the same position means a background: with the items 3, 5 and the kinds 1,
            // 2, the 3 is sought among the items and the 5 among the backgrounds. A position past
            // the end of the kinds gives 0, and so an item.
            var known = kinds.ElementAtOrDefault(i) == 2 ? backgrounds : items;
            place.Must(known.Contains(item[i]), $"there is no item {item[i]}");
        }
    }

    readonly record struct PrizeCells(string Column, string Items, string Counts, string Kinds);
}
