using System.Numerics;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

public class SimulatedPlayerTests
{
    /// <summary>
    /// Whatever it could learn from a hidden tile would show as another tap when the hidden ones change their kinds.
    /// </summary>
    [Fact]
    public void TheAttentivePlayerKnowsNoTileThatCantBeSeen()
    {
        for (var number = 400; number < 600; number += 5)
        {
            var play = Deal.Start(Level(number), new Rng(number));
            for (var seed = 0; Choose(play, seed) is { } tap && !play.IsGameLose; seed++)
            {
                var hidden = play.Board.Tiles.Where(tile => IsHidden(tile.Place!)).ToDictionary(tile => tile, tile => tile.TileID);
                foreach (var tile in hidden.Keys) tile.TileID = tap.TileID;
                Assert.Same(tap, Choose(play, seed));
                foreach (var (tile, kind) in hidden) tile.TileID = kind;
                play.Press(tap);
                play.Settle();
            }
        }

        static TileItemData? Choose(PuzzlePlay play, int seed) => new AttentivePlayer(new Rng(seed)).Choose(play);
    }

    /// <summary>Under more than two tiles, or with one on each of its corners.</summary>
    static bool IsHidden(TilePlace place)
    {
        var above = place.Above.Where(other => other.Tile != null).Select(other => other.Position - place.Position).ToList();
        Vector2[] corners = [new(-50, -50), new(50, -50), new(-50, 50), new(50, 50)];
        return above.Count > 2 || corners.All(corner => above.Exists(middle => Covers(middle - corner)));

        static bool Covers(Vector2 distance) => Math.Abs(distance.X) < 67 && Math.Abs(distance.Y) < 68;
    }

    /// <summary>A sample of each class; the whole is in the level tool's summary.</summary>
    [Theory]
    [InlineData(403, 0.93, 1.0, 0.55)]
    [InlineData(405, 0.72, 0.88, 0.2)]
    [InlineData(400, 0.42, 0.64, 0.04)]
    public void LevelsAreAsHardAsTheyAreCalled(int first, double least, double most, double leastHasty)
    {
        var wins = Enumerable.Range(0, 20).Select(i => Judge.Wins(Level(first + i * 60), seed: 5, attempts: 10)).ToList();
        Assert.InRange(wins.Average(rates => rates.Attentive), least, most);
        Assert.InRange(wins.Average(rates => rates.Hasty), leastHasty, least);
    }

    static DavoZuzad_LevelData Level(int number) => DavoZuzad_LevelData.FromJson(
        File.ReadAllText(Path.Combine(Assets.FindContent(), "Assets", "DavoZuzad", "Res", "Level", $"{number}.json")));
}
