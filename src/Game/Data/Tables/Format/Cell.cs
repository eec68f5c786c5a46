using System.Globalization;

namespace Velmora.Game.Data;

/// <summary>What one cell of a table can hold beside a number or a text: lists separated by commas, and dates.</summary>
public static class Cell
{
    public const string DateFormat = "yyyy/MM/dd HH:mm:ss";

    /// <summary>A cell without a date yet, and the answer of a lookup that finds none.</summary>
    public static readonly DateTime NoDate = DateTime.MinValue;

    /// <summary>The numbers of a list; entries that are none are skipped.</summary>
    public static List<int> Numbers(string cell)
    {
        List<int> numbers = [];
        foreach (var entry in cell.Split(','))
            if (int.TryParse(entry, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)) numbers.Add(number);
        return numbers;
    }

    /// <summary>The numbers of a list in which every entry must be one.</summary>
    public static List<int> StrictNumbers(string cell) =>
        [.. cell.Split(',').Select(entry => int.Parse(entry, NumberStyles.Integer, CultureInfo.InvariantCulture))];

    public static List<TotalItemData> Items(string cell) => [.. Numbers(cell).Select(TotalItemData.FromInt)];

    public static List<TotalItemData> StrictItems(string cell) => [.. StrictNumbers(cell).Select(TotalItemData.FromInt)];

    public static DateTime Date(string cell) => DateTime.ParseExact(cell, DateFormat, CultureInfo.InvariantCulture);

    public static string Write(DateTime date) => date.ToString(DateFormat, CultureInfo.InvariantCulture);
}
