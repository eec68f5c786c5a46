using System.Collections;

namespace Velmora.Tables;

/// <summary>Cells that pay: every item exists, has a count, and stands once.</summary>
static class PrizeCheck
{
    public static void Look(TableSet tables, Faults faults)
    {
        var items = ItemNumbers(tables);
        var backgrounds = tables.Get<DTBGID>().BGItemDatas.Select(row => row.ID).ToHashSet();
        foreach (var (name, table) in tables.All)
        {
            foreach (var list in new TableColumns(table.GetType()).All)
            {
                var number = 0;
                foreach (var row in (IEnumerable)list.Get(table)!)
                {
                    number++;
                    foreach (var (column, prize) in PrizesOf(row))
                    {
                        var place = $"{name}, {list.Name}, row {number}, column {column}";
                        var kinds = row switch { LevelRewardData reward => reward.RewardTypes, LoginGiftData gift => gift.RewardTypes, _ => "" };
                        LookAtPrize(prize, kinds, items, backgrounds, place, faults);
                    }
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
    static IEnumerable<(string Column, (string Items, string Counts) Prize)> PrizesOf(object row)
    {
        var cells = new TableColumns(row.GetType()).All.Where(column => column.Type == typeof(string)).ToDictionary(column => column.Name, column => (string)column.Get(row)!);
        foreach (var (name, items) in cells)
        {
            var partner = name switch { "Items" => "Nums", "RewardIDs" => "RewardNums", _ => name + "Num" };
            if (cells.TryGetValue(partner, out var counts)) yield return (name, (items, counts));
        }
    }

    static void LookAtPrize((string Items, string Counts) prize, string kinds, HashSet<int> items, HashSet<int> backgrounds, string place, Faults faults)
    {
        List<int> item, count;
        try
        {
            (item, count) = (Cell.StrictNumbers(prize.Items), Cell.StrictNumbers(prize.Counts));
        }
        catch (FormatException)
        {
            faults.Add(place, $"\"{prize.Items}\" or \"{prize.Counts}\" is no list of numbers");
            return;
        }
        faults.Unless(item.Count == count.Count, place, $"{item.Count} items have {count.Count} counts");
        faults.Unless(count.All(n => n > 0), place, "a count is below one");
        faults.Unless(item.Distinct().Count() == item.Count, place, "an item stands twice");
        var kind = kinds == "" ? [] : Cell.StrictNumbers(kinds);
        for (var i = 0; i < item.Count; i++)
        {
            var known = kind.ElementAtOrDefault(i) == 2 ? backgrounds : items;
            faults.Unless(known.Contains(item[i]), place, $"there is no item {item[i]}");
        }
    }
}
