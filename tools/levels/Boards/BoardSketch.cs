using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>A board without kinds: where its tiles lie, and what lies on them.</summary>
sealed class BoardSketch
{
    public string Name { get; init; } = "";

    /// <summary>How its layers lie.</summary>
    public string Style { get; init; } = "";

    /// <summary>From the table upward.</summary>
    public List<HashSet<Spot>> Layers { get; init; } = [];

    public Dictionary<Spot, TileMoveDirectionType> Piles { get; } = [];

    public Dictionary<(int Layer, Spot Spot), int> Attachments { get; } = [];

    public int Count => Layers.Sum(layer => layer.Count);

    /// <summary>Tiles that nothing covers.</summary>
    public int OpenCount
    {
        get
        {
            var (open, covered) = (0, Area.Under([]));
            foreach (var layer in Enumerable.Reverse(Layers))
            {
                open += layer.Count(tile => !covered.Touches(tile));
                covered = covered.With(Area.Under(layer));
            }
            return open;
        }
    }

    /// <summary>The board of a finished level.</summary>
    public static BoardSketch Of(DavoZuzad_LevelData level) => new()
    {
        Layers = [.. level.AllLayerTileDict.Values.Select(layer => layer.Keys.Select(cell => new Spot(cell % 16, cell / 16)).ToHashSet())],
    };

    /// <summary>How many tiles lie on this one.</summary>
    public int CoverOf(int layer, Spot tile) => Layers.Skip(layer + 1)
        .Sum(above => above.Count(other => Math.Abs(other.X - tile.X) < 2 && Math.Abs(other.Y - tile.Y) < 2));

    /// <summary>Its layers as they lie, and turned over each way around the middle of the table.</summary>
    public IEnumerable<List<Spot>[]> Turnings() =>
        new Func<Spot, Spot>[] { spot => spot, spot => spot.Mirrored, spot => spot.UpsideDown, spot => spot.Mirrored.UpsideDown }
            .Select(turn => Layers.Select(layer => layer.Select(turn).ToList()).ToArray());

    /// <summary>Takes tiles off the top, from its rim inward and in mirrored pairs.</summary>
    /// <returns>Whether exactly this number is left.</returns>
    public bool TrimTo(int count)
    {
        while (Count > count)
        {
            var top = Layers[^1];
            if (top.Count <= Count - count && Layers.Count > 1)
            {
                Layers.RemoveAt(Layers.Count - 1);
                continue;
            }
            var pairs = top.OrderByDescending(spot => spot.FromMiddle).ThenBy(spot => spot.Y)
                .Select(spot => new HashSet<Spot> { spot, top.Contains(spot.Mirrored) ? spot.Mirrored : spot });
            if (pairs.FirstOrDefault(pair => pair.Count <= Count - count) is not { } rim) return false;
            top.ExceptWith(rim);
        }
        return Count == count;
    }

    /// <summary>The level with a placeholder for every tile.</summary>
    public DavoZuzad_LevelData ToLevel(TileLevelHardType hardness)
    {
        var level = new DavoZuzad_LevelData { TileTotalNum = Count, TileLevelHardType = hardness };
        for (var i = 0; i < Layers.Count; i++)
        {
            var cells = new OrderedDictionary<int, TileInfo>();
            foreach (var spot in Layers[i].OrderBy(spot => spot.Cell))
                cells.Add(
                    spot.Cell,
                    new((int)Piles.GetValueOrDefault(spot, TileMoveDirectionType.None), Attachments.GetValueOrDefault((i, spot))));
            level.AllLayerTileDict.Add(i + 1, cells);
        }
        return level;
    }
}
