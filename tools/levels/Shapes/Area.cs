namespace Velmora.Levels;

/// <summary>A part of the board, in squares of half a tile: 16 each way. A tile covers four of them.</summary>
sealed class Area
{
    public const int Size = 16;

    readonly bool[] squares = new bool[Size * Size];

    Area(Func<int, int, bool> has)
    {
        for (var i = 0; i < squares.Length; i++) squares[i] = has(i % Size, i / Size);
    }

    public static Area Under(IEnumerable<Spot> tiles)
    {
        var area = new Area((_, _) => false);
        foreach (var tile in tiles)
            foreach (var (x, y) in Corners) area.squares[(tile.Y + y) * Size + tile.X + x] = true;
        return area;
    }

    public bool this[int x, int y] => x is >= 0 and < Size && y is >= 0 and < Size && squares[y * Size + x];

    public int Left => Enumerable.Range(0, Size).First(x => Enumerable.Range(0, Size).Any(y => this[x, y]));

    public int Top => Enumerable.Range(0, Size).First(y => Enumerable.Range(0, Size).Any(x => this[x, y]));

    public int Width => Enumerable.Range(0, Size).Last(x => Enumerable.Range(0, Size).Any(y => this[x, y])) - Left + 1;

    public Area Where(Func<int, int, bool> keep) => new((x, y) => this[x, y] && keep(x, y));

    public Area Without(Area other) => Where((x, y) => !other[x, y]);

    /// <summary>Loses its rim, so many squares wide.</summary>
    public Area Shrink(int by)
    {
        var area = this;
        for (var i = 0; i < by; i++)
        {
            var wider = area;
            area = area.Where((x, y) => Around.All(step => wider[x + step.X, y + step.Y]));
        }
        return area;
    }

    /// <summary>Whether a tile at this spot lies on the area with all of itself.</summary>
    public bool Carries(Spot tile) => Corners.All(corner => this[tile.X + corner.X, tile.Y + corner.Y]);

    public bool Touches(Spot tile) => Corners.Any(corner => this[tile.X + corner.X, tile.Y + corner.Y]);

    /// <summary>All tiles that the area carries on the grid which begins at this spot.</summary>
    public List<Spot> Tile(Spot origin) =>
    [
        .. from y in Enumerable.Range(0, Spot.Last + 1)
           from x in Enumerable.Range(0, Spot.Last + 1)
           where (x - origin.X) % 2 == 0 && (y - origin.Y) % 2 == 0 && Carries(new(x, y))
           select new Spot(x, y),
    ];

    static readonly Spot[] Corners = [new(0, 0), new(1, 0), new(0, 1), new(1, 1)];

    static readonly Spot[] Around =
        [.. from y in Enumerable.Range(-1, 3) from x in Enumerable.Range(-1, 3) select new Spot(x, y)];
}
