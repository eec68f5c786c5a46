using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// Gives every tile its kind for good, so that a cruel board can be learnt. The board is taken apart in a legal order, which
/// is a way to win it; then some kinds change places to hide that way.
/// </summary>
static class FixedDeal
{
    const int MostWaiting = 6;

    public static void Apply(DavoZuzad_LevelData level, double swapped, Rng random)
    {
        var kinds = DealInLegalOrder(level, random);
        var places = kinds.Keys.ToList();
        for (var i = (int)(places.Count * swapped / 2); i > 0; i--)
        {
            var (a, b) = (random.Pick(places), random.Pick(places));
            (kinds[a], kinds[b]) = (kinds[b], kinds[a]);
        }
        foreach (var ((layer, cell), kind) in kinds)
            level.AllLayerTileDict[layer][cell] = level.AllLayerTileDict[layer][cell] with { TileID = kind };
    }

    static Dictionary<(int Layer, int Cell), int> DealInLegalOrder(DavoZuzad_LevelData level, Rng random)
    {
        var deal = new Dictionary<(int, int), int>();
        var left = level.AllLayerTileDict.SelectMany(layer => layer.Value.Keys.Select(cell => (Layer: layer.Key, Cell: cell))).ToList();
        var triples = Enumerable.Range(0, left.Count / 3).Select(i => level.TileItemArray[i % level.TileItemArray.Length]).ToList();
        random.Shuffle(triples);
        var waiting = new List<int>();
        while (left.Count > 0)
        {
            var open = left.Where(tile => !left.Exists(other => other.Layer > tile.Layer && Overlap(other.Cell, tile.Cell))).ToList();
            var next = random.Pick(open);
            left.Remove(next);
            // every triple that has begun has one or two tiles to come
            if (triples.Count > 0 && (waiting.Count == 0 || waiting.Distinct().Count() < MostWaiting / 2 && random.Chance(0.5)))
            {
                var kind = triples[^1];
                triples.RemoveAt(triples.Count - 1);
                waiting.AddRange([kind, kind]);
                deal[next] = kind;
                continue;
            }
            deal[next] = random.Pick(waiting);
            waiting.Remove(deal[next]);
        }
        return deal;
    }

    static bool Overlap(int a, int b) => Math.Abs(a % 16 - b % 16) < 2 && Math.Abs(a / 16 - b / 16) < 2;
}
