/*
 * Reads tab-separated sources into lines whose cells are looked up by column name. Lines splits
 * the file, the indexer finds a cell's text, and the typed readers turn that text into values.
 * They parse through Read, so a malformed cell ends in a FormatException that names its line and
 * column.
 */
using System.Globalization;

namespace Velmora.Tables;

/// <summary>A source: lines of cells divided by tabs, below a line with the columns' names.</summary>
sealed class Sheet(string path)
{
    public IEnumerable<Line> Lines
    {
        get
        {
            // The file is read again at each access and must have at least its line of column
            // names.
            var lines = File.ReadAllLines(path);
            var columns = lines[0].Split('\t');
            return lines.Skip(1)
                .Where(line => line != "")
                .Select((line, i) => new Line($"{Path.GetFileName(path)}, line {i + 2}", columns, line.Split('\t')));
        }
    }

    public sealed record Line(string Place, string[] Columns, string[] Cells)
    {
        public string this[string column]
        {
            get
            {
                var place = Array.IndexOf(Columns, column);
                if (place < 0) throw new FormatException($"{Place}: there is no column {column}");
                // Empty cells at the end of a line may be left off: two cells under three columns
                // give "" for the third.
                return place < Cells.Length ? Cells[place] : "";
            }
        }

        /// <summary>0 for an empty cell.</summary>
        public int Number(string column) => this[column] == "" ? 0 : Read(column, text => int.Parse(text, CultureInfo.InvariantCulture));

        /// <summary>
        /// Unlike in Number, an empty cell is an error here.
        /// </summary>
        public double Fraction(string column) => Read(column, text => double.Parse(text, CultureInfo.InvariantCulture));

        public T Name<T>(string column) where T : struct, Enum => Read(column, Enum.Parse<T>);

        public Prize Prize(string column) => Read(column, Tables.Prize.Read);

        T Read<T>(string column, Func<string, T> read)
        {
            try
            {
                return read(this[column]);
            }
            catch (Exception fault) when (fault is FormatException or ArgumentException or OverflowException)
            {
                throw new FormatException($"{Place}, column {column}: {fault.Message}");
            }
        }
    }
}
