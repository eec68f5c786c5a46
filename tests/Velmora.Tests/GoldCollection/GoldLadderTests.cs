using Velmora.Game.Puzzle;
using Xunit.Abstractions;

namespace Velmora.Tests;

/// <summary>The ladder against the real levels. VELMORA_MINERS sets how many players of each kind try it.</summary>
public sealed class GoldLadderTests(ITestOutputHelper output) : MapGame(level: 1)
{
    const int Days = 4, TriesBeforePaying = 6;

    [Theory]
    [InlineData(8, 4)]
    [InlineData(25, 8)]
    [InlineData(60, 10)]
    public void PlayersFinishAsManyStagesAsTheyAreMeantTo(int levelsADay, int stages)
    {
        var miners = int.Parse(Environment.GetEnvironmentVariable("VELMORA_MINERS") ?? "6");
        var ladder = GameManager.DataTable.Get<DTGoldCollectionData>();
        var gold = Enumerable.Range(0, miners).Select(miner => GoldOfAWeek(41 + miner * 1500 / miners, levelsADay * Days)).ToList();
        var finished = gold.Average(sum => ladder.GoldCollectionStages.Count(stage => ladder.GetNeedCollectNum(stage.Index) <= sum));
        output.WriteLine(
            $"{levelsADay} levels a day: {gold.Min()} to {gold.Max()} gold, {gold.Average():0} in the mean; {finished:0.0} stages");
        Assert.InRange(finished, stages - 1, stages + 1);
    }

    /// <summary>The first level of the week always has gold.</summary>
    static int GoldOfAWeek(int first, int wins) => Enumerable.Range(first, wins)
        .Where(level => level == first || GameManager.DataTable.Get<DTLevelID>().GetIsSpecialGoldTile(level))
        .Sum(GoldOfAWin);

    /// <summary>Who can't win a level goes on with props and coins, and so takes all its gold too.</summary>
    static int GoldOfAWin(int level)
    {
        var random = new Rng(level);
        for (var attempt = 0; ; attempt++)
        {
            PileDirections piles = [];
            var deal = DavoZuzadUtil.GetNewData(DavoZuzad_LevelData.GetDavoZuzadLevelData(level)!, piles, random, isGoldLevel: true);
            var play = new PuzzlePlay(deal, piles, random);
            var all = play.Board.Tiles.Count(tile => tile.TileID == GoldTileUtil.GoldTileID);
            if (SimulatedPlayer.InTurn(attempt, random).Play(play) is { Won: true, GoldSaved: var collected }) return collected;
            if (attempt == TriesBeforePaying) return all;
        }
    }
}
