namespace Velmora.Levels;

/// <summary>Pictures that never run dry: a few rectangles, mirrored left to right and often top to bottom as well.</summary>
static class Mosaic
{
    const int Fewest = 20;
    const int Most = 46;

    public static Picture Draw(Rng random)
    {
        while (true)
        {
            var size = random.Next(7, 9);
            var tiles = new bool[size, size];
            for (var i = random.Next(2, 5); i > 0; i--) Fill(tiles, random, true);
            if (random.Chance(0.35)) Fill(tiles, random, false);
            var bothWays = random.Chance(0.5);
            var rows = Enumerable.Range(0, size)
                .Select(y => string.Concat(Enumerable.Range(0, size).Select(x => IsSet(x, y) ? '#' : '.')))
                .ToList();
            var picture = new Picture("mosaic", Trim(rows));
            if (picture.Count is >= Fewest and <= Most && IsWhole(picture)) return picture;

            bool IsSet(int x, int y) => tiles[Math.Min(x, size - 1 - x), bothWays ? Math.Min(y, size - 1 - y) : y];
        }
    }

    static void Fill(bool[,] tiles, Rng random, bool value)
    {
        var size = tiles.GetLength(0);
        var (left, top) = (random.Next(0, size - 2), random.Next(0, size - 1));
        var (right, bottom) = (left + random.Next(2, 6), top + random.Next(2, 6));
        for (var x = left; x < Math.Min(right, size); x++)
            for (var y = top; y < Math.Min(bottom, size); y++)
                tiles[x, y] = value;
    }

    /// <summary>Without empty rows above and below. The width stays: it is the same on both sides.</summary>
    static List<string> Trim(List<string> rows)
    {
        var first = rows.FindIndex(row => row.Contains('#'));
        return first < 0 ? rows : rows[first..(rows.FindLastIndex(row => row.Contains('#')) + 1)];
    }

    /// <summary>No tile stands alone, and the picture is high enough to carry layers.</summary>
    static bool IsWhole(Picture picture)
    {
        var rows = picture.Rows;
        return picture.Height >= 5 && Enumerable.Range(0, picture.Height).All(y =>
            Enumerable.Range(0, picture.Width).All(x => !At(x, y) || At(x - 1, y) || At(x + 1, y) || At(x, y - 1) || At(x, y + 1)));

        bool At(int x, int y) => y >= 0 && y < rows.Count && x >= 0 && x < rows[y].Length && rows[y][x] == '#';
    }
}
