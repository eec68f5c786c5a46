namespace Velmora.Game.Puzzle;

/// <summary>One level played from the first tap to its end.</summary>
readonly record struct Attempt(bool Won, float Cleared, int GoldSaved = 0);

static class Deal
{
    /// <summary>The level with its placeholders dealt anew, as at every start.</summary>
    public static PuzzlePlay Start(DavoZuzad_LevelData level, Rng random, bool isGoldLevel = false)
    {
        PileDirections piles = [];
        return new PuzzlePlay(DavoZuzadUtil.GetNewData(level.Copy(), piles, random, isGoldLevel), piles, random);
    }
}
