using System.Globalization;

namespace Velmora.Game.Data;

/// <summary>One line of a row table. Cell 0 is empty, 1 the id, 2 a comment; lists are joined by "_". What doesn't fit throws.</summary>
public sealed class RowCells(string line)
{
    /// <summary>Stands for an empty list, in the columns that allow one.</summary>
    const string Nothing = "0";

    readonly string[] cells = [.. line.Split('\t').Select(cell => cell.Trim('"'))];

    public string Text(int column) => column < cells.Length ? cells[column] : throw new FormatException($"there is no column {column}");

    /// <summary>This cell and all behind it.</summary>
    public IEnumerable<string> From(int column) => cells.Skip(column);

    public int Number(int column) => ToNumber(Text(column));

    public bool Flag(int column) => Number(column) == 1;

    public float Fraction(int column) => ToFraction(Text(column));

    public DateTime Date(int column) => DateTime.ParseExact(Text(column), Cell.DateFormat, CultureInfo.InvariantCulture);

    public int[] Numbers(int column) => [.. Text(column).Split('_').Select(ToNumber)];

    public int[] NumbersOrNone(int column) => Text(column) == Nothing ? [] : Numbers(column);

    /// <summary>The numbers of this column, each as often as the next column says.</summary>
    public int[] Repeated(int column)
    {
        var (numbers, counts) = (NumbersOrNone(column), NumbersOrNone(column + 1));
        if (numbers.Length != counts.Length) throw new FormatException("things and counts are not as many");
        return [.. numbers.Zip(counts).SelectMany(pair => Enumerable.Repeat(pair.First, Math.Max(0, pair.Second)))];
    }

    public float[] FractionsOrNone(int column) => Text(column) == Nothing ? [] : [.. Text(column).Split('_').Select(ToFraction)];

    public static int ToNumber(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    static float ToFraction(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
