using System.Numerics;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

public class SimulatedPlayerTests
{
    /// <summary>
    /// Whatever a player could learn from a hidden tile would show as another tap when the hidden ones change their kinds.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NoPlayerKnowsATileThatCantBeSeen(bool isThoughtful)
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

        TileItemData? Choose(PuzzlePlay play, int seed) =>
            (isThoughtful ? (SimulatedPlayer)new ThoughtfulPlayer(new Rng(seed)) : new AttentivePlayer(new Rng(seed))).Choose(play);

        // with one on each of its corners, or too deep for somebody who only looks
        bool IsHidden(TilePlace place)
        {
            var above = place.Above.Where(other => other.Tile != null).Select(other => other.Position - place.Position).ToList();
            Vector2[] corners = [new(-50, -50), new(50, -50), new(-50, 50), new(50, 50)];
            return !isThoughtful && above.Count > 2 || corners.All(corner => above.Exists(middle => Covers(middle - corner)));
        }

        static bool Covers(Vector2 distance) => Math.Abs(distance.X) < 67 && Math.Abs(distance.Y) < 68;
    }

    /// <summary>Five tiles are in the bar; a glued pair and three single tiles lie open.</summary>
    [Theory]
    [InlineData("2 5 6 7 8", 2, 2, true)] // the halves complete a triple together
    [InlineData("2 5 6 7 8", 2, 3, false)] // they would fill the bar
    public void TheAttentivePlayerCountsBothTilesOfAGluedPair(string bar, int left, int right, bool takesPair)
    {
        OrderedDictionary<int, TileInfo> cells = new(bar.Split(' ').Select((kind, i) => KeyValuePair.Create(2 * i, TileInfo.Parse(kind))))
        {
            [64] = new(left, AttachIds.Glue),
            [66] = new(right, AttachIds.Glue),
            [72] = new(4),
            [76] = new(9),
            [128] = new(10),
        };
        var play = new PuzzlePlay(new() { AllLayerTileDict = new() { [1] = cells } }, [], new Rng(1));
        foreach (var tile in play.Board.Tiles.Where(tile => CellGrid.RowOf(tile.MapID) == 0).ToList()) play.Press(tile);
        play.Settle();
        for (var seed = 0; seed < 20; seed++)
        {
            var tap = new AttentivePlayer(new Rng(seed)).Choose(play)!;
            Assert.Equal(takesPair, tap.AttachID == AttachIds.Glue);
        }
    }

    /// <summary>A sample of each class; the whole is in the level tool's summary.</summary>
    [Theory]
    [InlineData(403, 0.93, 1.0, 0.55)]
    [InlineData(405, 0.7, 0.86, 0.2)]
    [InlineData(400, 0.25, 0.45, 0)]
    public void LevelsAreAsHardAsTheyAreCalled(int first, double least, double most, double leastHasty)
    {
        var wins = Enumerable.Range(0, 20).Select(i => Judge.Wins(Level(first + i * 60), seed: 5, attempts: 10)).ToList();
        Assert.InRange(wins.Average(rates => rates.Attentive), least, most);
        Assert.InRange(wins.Average(rates => rates.Hasty), leastHasty, least);
    }

    /// <summary>Boards that only trip a forgetful player feel easy to people, however they are called.</summary>
    [Theory]
    [InlineData(30, 5, 0.6, 0.97, 0.4)]
    [InlineData(60, 20, 0.3, 0.75, 0.7)]
    public void TheFirstHardLevelsAlreadyTryAPlayerWhoThinks(int first, int step, double leastWins, double mostWins, double leastClose)
    {
        var levels = Enumerable.Range(0, 6).Select(i => Judge.FeelOf(Level(first + i * step), seed: 5, attempts: 60)).ToList();
        Assert.InRange(levels.Average(level => level.Wins), leastWins, mostWins);
        Assert.InRange(levels.Average(level => level.Close), leastClose, 1);
    }

    /// <summary>Who loses in the first minute calls it luck.</summary>
    [Theory]
    [InlineData(405)]
    [InlineData(420)]
    public void HardLevelsAreLostLate(int first)
    {
        var lost = Enumerable.Range(0, 20)
            .SelectMany(i => Judge.PlayAttentively(Level(first + i * 60), seed: 5, attempts: 20))
            .Where(attempt => !attempt.Won);
        Assert.InRange(lost.Average(attempt => attempt.EndedEarly ? 1 : 0), 0, 0.15);
    }

    static DavoZuzad_LevelData Level(int number) => DavoZuzad_LevelData.FromJson(
        File.ReadAllText(Path.Combine(Assets.FindContent(), "Assets", "DavoZuzad", "Res", "Level", $"{number}.json")));
}
