namespace Velmora.Game.Dig;

/// <summary>Digs at random until it strikes a gem, then digs that gem out. The levels are measured against it.</summary>
public static class DigBot
{
    /// <summary>Completes the stage, and answers the pickaxes that it took.</summary>
    public static int Play(DigStage stage, Rng chance)
    {
        var pickaxes = 0;
        var guesses = stage.Squares.ToList();
        chance.Shuffle(guesses);
        foreach (var guess in guesses)
        {
            if (Break(guess) is not { } gem) continue;
            foreach (var square in gem.Squares) Break(square);
            if (stage.IsComplete) break;
        }
        return pickaxes;

        BuriedGem? Break(DigSquare square)
        {
            BuriedGem? struck = null;
            for (; !stage.IsDug(square); pickaxes++) struck = stage.Dig(square).Struck;
            return struck;
        }
    }
}
