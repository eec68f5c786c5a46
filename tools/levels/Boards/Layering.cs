namespace Velmora.Levels;

/// <summary>
/// How layers lie on each other. The first three fill the whole picture; the others finish a board, from gentle to cruel.
/// </summary>
enum Layering
{
    /// <summary>Every second layer half a tile diagonally.</summary>
    Weave,

    /// <summary>Every second layer half a tile sideways.</summary>
    Brick,

    /// <summary>Half a tile sideways, then down, in turn.</summary>
    Shingle,

    /// <summary>Each layer half a tile smaller all round.</summary>
    Peak,

    /// <summary>Only the border goes on.</summary>
    Rim,

    /// <summary>Every second layer a tile smaller all round.</summary>
    Terraces,

    /// <summary>Four small blocks go on.</summary>
    Caps,

    /// <summary>The left and right thirds go on.</summary>
    Wings,

    /// <summary>Small blocks go straight up, so that each tile hides the next one whole.</summary>
    Towers,

    /// <summary>The middle third goes straight up.</summary>
    Keep,

    /// <summary>A few piles of single tiles go up. They lean to and fro, so that now and then an edge of the next tile shows.</summary>
    Chimneys,
}

/// <summary>Lays tile after tile on a picture.</summary>
sealed class LayerStack(Area picture, Rng random)
{
    static readonly Spot[] Unshifted = [new(0, 0)];
    static readonly Spot[] Diagonal = [new(0, 0), new(1, 1)];
    static readonly Spot[] Sideways = [new(0, 0), new(1, 0)];
    static readonly Spot[] InTurn = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];

    readonly Spot origin = new(picture.Left, picture.Top);
    Area? blocks;
    Chimneys? chimneys;

    /// <param name="layer">From 0, the picture itself.</param>
    /// <param name="since">Layers since this way of layering began, from 1.</param>
    public List<Spot> Lay(Layering layering, int layer, int since)
    {
        if (layering == Layering.Chimneys) return (chimneys ??= Plant()).At(since);
        var shifts = layering switch
        {
            Layering.Brick => Sideways,
            Layering.Shingle => InTurn,
            Layering.Towers or Layering.Keep => Unshifted,
            _ => Diagonal,
        };
        return PartOf(layering, since).Tile(origin + shifts[layer % shifts.Length]);
    }

    Area PartOf(Layering layering, int since) => layering switch
    {
        Layering.Peak => picture.Shrink(since),
        Layering.Rim => picture.Without(picture.Shrink(3)),
        Layering.Terraces => picture.Shrink((since + 1) / 2 * 2),
        Layering.Caps or Layering.Towers => blocks ??= Area.Under(FindBlocks(Square, tilesWanted: 16)),
        Layering.Wings => picture.Without(MiddleThird),
        Layering.Keep => MiddleThird,
        _ => picture,
    };

    Chimneys Plant()
    {
        var feet = FindBlocks(tile => [tile, tile.Mirrored], tilesWanted: random.Next(4, 9));
        // two beside the middle would lean into each other
        return new([.. feet.Distinct().Where(foot => Math.Abs(foot.X - Spot.Middle) != 1)], random.Next(4, 9), random.Chance(0.4));
    }

    Area MiddleThird => picture.Middle(margin: picture.Width / 3);

    /// <summary>Blocks of one shape, far apart and in mirrored pairs where the picture allows.</summary>
    List<Spot> FindBlocks(Func<Spot, Spot[]> blockAt, int tilesWanted)
    {
        var tiles = picture.Tile(origin).ToHashSet();
        var corners = tiles.Where(corner => blockAt(corner).All(tiles.Contains)).OrderBy(_ => random.Float()).ToList();
        var found = new List<Spot>();
        foreach (var corner in corners)
        {
            if (found.Count >= tilesWanted) break;
            var block = blockAt(corner);
            if (!block.Any(tile => IsNear(tile, found))) found.AddRange(block);
            var mirrored = block.Select(tile => tile.Mirrored).ToArray();
            if (mirrored.All(tiles.Contains) && !mirrored.Any(tile => IsNear(tile, found))) found.AddRange(mirrored);
        }
        return found;

        static bool IsNear(Spot tile, List<Spot> others) =>
            others.Exists(other => Math.Abs(other.X - tile.X) < 3 && Math.Abs(other.Y - tile.Y) < 3);
    }

    static Spot[] Square(Spot corner) => [corner, corner.Move(2, 0), corner.Move(0, 2), corner.Move(2, 2)];
}
