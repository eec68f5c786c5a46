namespace Velmora.Levels;

/// <summary>The outline of a board: which tiles its first layer has. At most eight each way.</summary>
sealed record Picture(string Name, IReadOnlyList<string> Rows)
{
    const int Most = 8;

    public int Width => Rows[0].Length;

    public int Height => Rows.Count;

    public int Count => Rows.Sum(row => row.Count(tile => tile == '#'));

    public bool IsSymmetric { get; } = Rows.All(row => row.SequenceEqual(row.Reverse()));

    /// <summary>The tiles, in the middle of the board.</summary>
    public List<Spot> Tiles =>
    [
        .. from y in Enumerable.Range(0, Height)
           from x in Enumerable.Range(0, Width)
           where Rows[y][x] == '#'
           select new Spot(7 - (Width - 1) + 2 * x, 7 - (Height - 1) + 2 * y),
    ];

    public Picture UpsideDown => new($"{Name}, upside down", [.. Rows.Reverse()]);

    public Picture Mirrored => new($"{Name}, mirrored", [.. Rows.Select(row => string.Concat(row.Reverse()))]);

    /// <summary>Stands on a floor of its own width.</summary>
    public Picture? WithFloor => Height < Most ? new($"{Name} on a floor", [.. Rows, Full]) : null;

    public Picture? WithCeiling => Height < Most ? new($"{Name} under a ceiling", [Full, .. Rows]) : null;

    /// <summary>A tile in each corner that has room for one.</summary>
    public Picture? WithCornerStones
    {
        get
        {
            var rows = Rows.Select(row => row.ToCharArray()).ToList();
            foreach (var y in new[] { 0, Height - 1 })
                if (rows[y][0] == '.' && rows[y][1] == '.') rows[y][0] = rows[y][^1] = '#';
            var picture = new Picture($"{Name} with corner stones", [.. rows.Select(row => new string(row))]);
            return picture.Count > Count ? picture : null;
        }
    }

    string Full => new('#', Width);
}
