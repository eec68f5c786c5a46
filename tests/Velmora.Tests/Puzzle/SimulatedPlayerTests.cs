using Velmora.Game.Puzzle;

namespace Velmora.Tests;

public class SimulatedPlayerTests
{
    /// <summary>
    /// Whatever it could learn from a hidden tile would show as another first tap when the hidden ones change their kinds.
    /// </summary>
    [Fact]
    public void TheAttentivePlayerKnowsNoTileThatCantBeSeen()
    {
        for (var seed = 1; seed <= 100; seed++)
        {
            var (play, other) = (Deal.Start(Level(400), new Rng(seed)), Deal.Start(Level(400), new Rng(seed)));
            foreach (var tile in other.Board.Tiles.Where(tile => tile.Place!.TilesAbove > 2)) tile.TileID = 2;
            var (tap, otherTap) = (new AttentivePlayer(new Rng(seed)).Choose(play)!, new AttentivePlayer(new Rng(seed)).Choose(other)!);
            Assert.Equal((tap.Layer, tap.MapID), (otherTap.Layer, otherTap.MapID));
        }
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
