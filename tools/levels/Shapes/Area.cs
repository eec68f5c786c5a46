using System.Numerics;

namespace Velmora.Levels;

/// <summary>A part of the board, in squares of half a tile: 16 each way. A tile covers four of them.</summary>
sealed class Area
{
    public const int Size = 16;

    /// <summary>The two squares side by side that a tile at the left edge covers.</summary>
    const int TileWide = 0b11;

    /// <summary>A bit for each square, the lowest on the left.</summary>
    readonly int[] rows = new int[Size];

    Area(Func<int, int> row)
    {
        for (var y = 0; y < Size; y++) rows[y] = row(y);
    }

    public static Area Under(IEnumerable<Spot> tiles)
    {
        var area = new Area(_ => 0);
        foreach (var tile in tiles)
        {
            area.rows[tile.Y] |= TileWide << tile.X;
            area.rows[tile.Y + 1] |= TileWide << tile.X;
        }
        return area;
    }

    public int Left => BitOperations.TrailingZeroCount(Columns);

    public int Top => Array.FindIndex(rows, row => row != 0);

    public int Width => int.Log2(Columns) - Left + 1;

    int Columns => rows.Aggregate((all, row) => all | row);

    /// <summary>Without so many squares on its left and on its right.</summary>
    public Area Middle(int margin)
    {
        var kept = ((1 << (Width - 2 * margin)) - 1) << (Left + margin);
        return new(y => rows[y] & kept);
    }

    public Area With(Area other) => new(y => rows[y] | other.rows[y]);

    public Area Without(Area other) => new(y => rows[y] & ~other.rows[y]);

    /// <summary>Loses its rim, so many squares wide.</summary>
    public Area Shrink(int by) => by == 0 ? this : new Area(y => Inner(y - 1) & Inner(y) & Inner(y + 1)).Shrink(by - 1);

    /// <summary>Whether a tile at this spot lies on the area with all of itself.</summary>
    public bool Carries(Spot tile) => ((rows[tile.Y] & rows[tile.Y + 1]) >> tile.X & TileWide) == TileWide;

    public bool Touches(Spot tile) => ((rows[tile.Y] | rows[tile.Y + 1]) >> tile.X & TileWide) != 0;

    /// <summary>All tiles that the area carries on the grid which runs through this spot.</summary>
    public List<Spot> Tile(Spot origin)
    {
        var tiles = new List<Spot>();
        for (var y = origin.Y % 2; y <= Spot.Last; y += 2)
            for (var x = origin.X % 2; x <= Spot.Last; x += 2)
                if (Carries(new(x, y))) tiles.Add(new(x, y));
        return tiles;
    }

    /// <summary>The squares of a row that have a neighbour on both sides.</summary>
    int Inner(int y) => y is >= 0 and < Size ? rows[y] & rows[y] << 1 & rows[y] >> 1 : 0;
}
