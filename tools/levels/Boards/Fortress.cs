namespace Velmora.Levels;

/// <summary>
/// A small picture whose layers step half a tile, so that corners of what lies below show everywhere, and towers that grow out of it.
/// Only a few tiles are open at any time.
/// </summary>
static class Fortress
{
    const int FewestOnTable = 18, MostOnTable = 32;
    const int FewestLayers = 13, MostLayers = 15;

    /// <summary>Tight from the first tap: with more of them at hand, people call a level hard, not super hard.</summary>
    const int FewestOpen = 9, MostOpen = 10;

    /// <summary>Layers of the whole picture: with a third one, what lies open is soon gone, and losses come early.</summary>
    const int FullLayers = 2;

    /// <summary>Not woven: such boards are more often lost early, and won by whoever thinks.</summary>
    static readonly Layering[] Grounds = [Layering.Brick, Layering.Brick, Layering.Shingle];

    /// <summary>In tiles, over all towers.</summary>
    const int NarrowestTowers = 4, WidestTowers = 6;

    /// <summary>Ground plans of towers, in tiles; slender ones most often.</summary>
    static readonly (int Wide, int Deep)[] Plans =
        [(1, 1), (1, 1), (1, 1), (2, 1), (1, 2), (2, 2), (1, 3), (3, 1), (3, 2), (2, 3), (1, 4), (4, 1)];

    /// <summary>So many layers of a tower go straight up before it leans.</summary>
    const int ShortestShaft = 9, LongestShaft = 11;

    /// <summary>
    /// Where a tower goes on above its shaft: half a tile aside, mostly both ways. It leans only once: at every step the next tile
    /// shows, and whoever thinks before each tap wins by it.
    /// </summary>
    static readonly Spot[] Leans = [new(1, 1), new(1, 1), new(1, 1), new(1, 1), new(0, 1)];

    /// <summary>Between two towers, in half tiles.</summary>
    const int RoomToLean = 3;

    public static BoardSketch? Draw(Picture picture, int tiles, Rng random)
    {
        if (!picture.IsSymmetric || picture.Count is < FewestOnTable or > MostOnTable) return null;
        var ground = random.Pick(Grounds);
        var stack = new LayerStack(Area.Under(picture.Tiles), random);
        var layers = new List<HashSet<Spot>>();
        for (var layer = 0; layer < FullLayers; layer++)
        {
            var laid = stack.Lay(ground, layer, layer);
            if (laid.Count == 0) return null;
            layers.Add([.. laid]);
        }

        var lean = random.Pick(Leans);
        var shaft = random.Next(ShortestShaft, LongestShaft + 1);
        var towers = Plant(layers[^1], random.Next(NarrowestTowers, WidestTowers + 1), random);
        var shortOnes = random.Chance(0.3) ? random.Next(3, 7) : MostLayers;
        if (towers.Count == 0) return null;
        for (var i = 0; layers.Sum(layer => layer.Count) < tiles; i++)
        {
            if (layers.Count >= MostLayers) return null;
            var step = i < shaft ? default : lean;
            var standing = towers.Where((_, number) => number == 0 || i < shortOnes);
            var layer = standing.SelectMany(tower => tower.At(step)).ToHashSet();
            if (layer.Any(spot => spot.X is < 0 or > Spot.Last || spot.Y is < 0 or > Spot.Last)) return null;
            layers.Add(layer);
        }
        var board = new BoardSketch
        {
            Name = picture.Name,
            Style = $"{ground}, {towers.Sum(tower => tower.Tiles.Count)} in {towers.Count}, {lean.X}{lean.Y}/{shaft}",
            Layers = layers,
        };
        return board.TrimTo(tiles) && layers.Count >= FewestLayers && board.OpenCount is >= FewestOpen and <= MostOpen ? board : null;
    }

    /// <summary>Towers on the uppermost layer, in mirrored pairs, far enough apart to lean.</summary>
    static List<Tower> Plant(HashSet<Spot> floor, int tilesWanted, Rng random)
    {
        var towers = new List<Tower>();
        for (var attempt = 0; attempt < 60 && towers.Sum(tower => tower.Tiles.Count) < tilesWanted; attempt++)
        {
            var (wide, deep) = random.Pick(Plans);
            var corner = random.Pick([.. floor]);
            List<Spot> block =
                [.. from y in Enumerable.Range(0, deep) from x in Enumerable.Range(0, wide) select corner.Move(2 * x, 2 * y)];
            List<Spot> whole = [.. block.Concat(block.Select(spot => spot.Mirrored)).Distinct()];
            if (!whole.TrueForAll(floor.Contains) || whole.Count + towers.Sum(tower => tower.Tiles.Count) > tilesWanted + 2) continue;
            if (whole.Exists(spot => towers.Exists(tower => tower.Tiles.Exists(other => IsNear(spot, other))))) continue;
            var isMiddle = block.Exists(spot => block.Exists(other => IsNear(spot, other.Mirrored)));
            towers.Add(new(whole, isMiddle));
        }
        return towers;
    }

    static bool IsNear(Spot a, Spot b) => Math.Abs(a.X - b.X) < RoomToLean && Math.Abs(a.Y - b.Y) < RoomToLean;

    /// <param name="IsMiddle">Its halves touch: it leans as one, up and down.</param>
    sealed record Tower(List<Spot> Tiles, bool IsMiddle)
    {
        public IEnumerable<Spot> At(Spot step) => Tiles.Select(tile =>
            IsMiddle ? tile.Move(0, Math.Max(step.X, step.Y))
            : tile.X < Spot.Middle ? tile + step
            : tile.Move(-step.X, step.Y));
    }
}
