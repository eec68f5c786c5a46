namespace Velmora.Game.Data;

/// <summary>A row of a tab-separated table. It is filled once, from its line.</summary>
public abstract class DataRowBase
{
    public int Id { get; private set; }

    internal void ParseDataRow(string line)
    {
        var cells = new RowCells(line);
        Id = cells.Number(1);
        Read(cells);
    }

    /// <summary>Takes the row's own columns; as a rule they begin at 3.</summary>
    protected abstract void Read(RowCells cells);
}
