namespace Velmora.Game.Puzzle;

/// <summary>One level played from the first tap to its end.</summary>
/// <param name="Room">The fewest slots that were free in the bar after any tap.</param>
/// <param name="Brinks">How often the bar came down to its last free slot.</param>
readonly record struct Attempt(bool Won, float Cleared, int Room, int Brinks, int GoldSaved)
{
    const float HalfTheBoard = 0.5f;

    /// <summary>Lost, or once a tap away from it.</summary>
    public bool WasClose => Room <= 1;

    public bool EndedEarly => Cleared < HalfTheBoard;

    /// <summary>Went on beyond half of the board, and got away from the brink at least once: what people remember, won or lost.</summary>
    public bool WasFight => Brinks > 1 && !EndedEarly;
}

static class Deal
{
    /// <summary>The level with its placeholders dealt anew, as at every start.</summary>
    public static PuzzlePlay Start(DavoZuzad_LevelData level, Rng random, bool isGoldLevel = false)
    {
        PileDirections piles = [];
        return new PuzzlePlay(DavoZuzadUtil.GetNewData(level.Copy(), piles, random, isGoldLevel), piles, random);
    }

    /// <summary>The first level that is read and dealt takes ten times as long as any other: let it be one that nobody waits for.</summary>
    public static void Rehearse()
    {
        const int OrdinaryLevel = 100;
        var file = DavoZuzad_LevelData.NameOf(DavoZuzad_LevelData.MainFolder, OrdinaryLevel);
        if (new Assets(Assets.FindContent()).ReadText(file) is not { } text) return;
        var (level, random) = (DavoZuzad_LevelData.FromJson(text), new Rng(1));
        BoardPlacement.Place(level, Stage.CanvasHeight / Stage.CanvasWidth, largestScale: null);
        SimulatedPlayer.InTurn(0, random).Play(Start(level, random));
    }
}
