namespace Velmora.Game.Kitchen;

/// <summary>A food or a coin. Two tiles of one kind are still two tiles.</summary>
public sealed class FoodTile(int kind)
{
    public int Kind => kind;
}

/// <summary>
/// Seven columns of tiles that rise. New rows join below, and what lay above a taken tile falls into its place, so every column
/// stands on the lowest row without a gap. Heights are those of the tiles' middles.
/// </summary>
public sealed class Belt
{
    public const int Width = 7;
    public const float RowHeight = 134, WarningLine = 167, FailureLine = 368;

    /// <summary>Below this edge the bar's counter hides the belt; a new row lies wholly behind it.</summary>
    public const float Mouth = FirstBottom + RowHeight / 2;

    const int FirstRows = 4;
    const float FirstTop = -140, FirstBottom = FirstTop - (FirstRows - 1) * RowHeight, TopSpeed = 40;

    readonly List<FoodTile>[] columns = [.. Enumerable.Range(0, Width).Select(_ => new List<FoodTile>())];
    readonly Func<List<int>> drawRow;
    readonly float growth;
    int steadyRows;
    float sinceRow;

    public Belt(DTKitchenTaskDatas task, Func<List<int>> drawRow)
    {
        (this.drawRow, Speed, growth, steadyRows) = (drawRow, task.StartingSpeed, task.GrowthRate, task.StartingLineNum);
        Bottom = FirstTop + RowHeight;
        for (var i = 0; i < FirstRows; i++) AddRow();
    }

    /// <summary>So many rows have joined below the others, or have gone from there where the number is negative.</summary>
    public event Action<int>? Changed;

    public float Speed { get; internal set; }

    /// <summary>The height of the lowest row.</summary>
    public float Bottom { get; private set; }

    public int Rows => columns.Max(column => column.Count);

    public float Top => HeightOf(Rows - 1);

    /// <summary>Each from its lowest tile up.</summary>
    public IReadOnlyList<IReadOnlyList<FoodTile>> Columns => columns;

    public float HeightOf(int row) => Bottom + row * RowHeight;

    internal void Rise(float seconds)
    {
        Bottom += Speed * seconds;
        sinceRow += seconds;
        if (sinceRow < RowHeight / Speed) return;
        sinceRow -= RowHeight / Speed;
        SpeedUp();
        AddRow();
    }

    /// <summary>False for a tile that isn't on the belt, or that nobody can see yet.</summary>
    internal bool Take(FoodTile tile)
    {
        foreach (var column in columns)
        {
            var row = column.IndexOf(tile);
            if (row < 0 || HeightOf(row) + RowHeight / 2 <= Mouth) continue;
            column.RemoveAt(row);
            return true;
        }
        return false;
    }

    /// <summary>Back to where it began: the upper rows stay, those below them go.</summary>
    internal bool Rewind()
    {
        if (Top <= FirstTop) return false;
        var (gone, way) = (Math.Max(Rows - FirstRows, 0), Top - FirstTop);
        foreach (var column in columns) column.RemoveRange(0, Math.Min(gone, column.Count));
        Bottom += gone * RowHeight - way;
        sinceRow = 0;
        Changed?.Invoke(-gone);
        return true;
    }

    internal void Drop(float way) => Bottom -= way;

    /// <summary>One step may carry it past the top speed; the next row brings it back.</summary>
    void SpeedUp()
    {
        if (Speed >= TopSpeed) Speed = TopSpeed;
        else if (steadyRows > 0) steadyRows--;
        else Speed += growth;
    }

    void AddRow()
    {
        Bottom -= RowHeight;
        foreach (var (column, kind) in columns.Zip(drawRow())) column.Insert(0, new(kind));
        Changed?.Invoke(1);
    }
}
