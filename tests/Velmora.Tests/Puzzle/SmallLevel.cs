using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>
/// A level of a few tiles, written as "layer: cell=tile cell=tile" with a line for each layer, and what happened while it was played.
/// </summary>
sealed class SmallLevel : IPuzzleShow
{
    public PuzzlePlay Play { get; }

    public List<PuzzleMatch> Matches { get; } = [];

    public int Wins { get; private set; }

    public List<TileItemData> Refused { get; } = [];

    public int GoodTaps { get; private set; }

    public SmallLevel(string tiles, int seed = 1) =>
        Play = new PuzzlePlay(new DavoZuzad_LevelData { AllLayerTileDict = Read(tiles) }, [], new Rng(seed)) { Show = this };

    public TileItemData this[int layer, int cell] =>
        Play.Board.PlaceAt(layer, cell)?.Tile ?? throw new InvalidOperationException($"No tile lies at {layer}, {cell}.");

    /// <summary>Kinds from left to right.</summary>
    public int[] Bar => [.. Play.Bar.Tiles.Select(tile => tile.TileID)];

    public int[] Held => [.. Play.HoldingRow.Tiles.Select(entry => entry.Tile.TileID)];

    /// <summary>Taps the first open tile of each kind, and lets everything come to rest after each tap.</summary>
    public void Tap(params int[] kinds)
    {
        foreach (var kind in kinds)
        {
            Play.Press(Play.Board.Tiles.First(tile => tile.TileID == kind && !tile.IsBeCover));
            Play.Settle();
        }
    }

    public void TapCell(int layer, int cell)
    {
        Play.Press(this[layer, cell]);
        Play.Settle();
    }

    /// <summary>Tiles of these kinds side by side, none covering another.</summary>
    public static string Flat(params int[] kinds) =>
        "1:" + string.Concat(kinds.Select((kind, i) => $" {i / 8 * 32 + i % 8 * 2}={kind}"));

    static TileMap Read(string text)
    {
        var map = new TileMap();
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries))
        {
            var parts = line.Split(':');
            map.Add(int.Parse(parts[0]), new(parts[1].Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(cell => cell.Split('='))
                .Select(cell => KeyValuePair.Create(int.Parse(cell[0]), TileInfo.Parse(cell[1])))));
        }
        return map;
    }

    void IPuzzleShow.OnMatched(PuzzleMatch match) => Matches.Add(match);

    void IPuzzleShow.OnWon() => Wins++;

    void IPuzzleShow.OnGoodTap(TileItemData tile) => GoodTaps++;

    void IPuzzleShow.OnRefused(TileItemData tile) => Refused.Add(tile);
}
