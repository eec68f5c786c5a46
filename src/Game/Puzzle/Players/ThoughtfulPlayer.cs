using System.Runtime.InteropServices;

namespace Velmora.Game.Puzzle;

/// <summary>
/// Plays about as well as people who want to win: reads every tile of which a corner shows, and before a tap imagines several times
/// what may lie hidden, and how it would go on.
/// </summary>
sealed class ThoughtfulPlayer(Rng random) : SimulatedPlayer
{
    /// <summary>After each round of guesses the worse half of the taps is out.</summary>
    const int Rounds = 3, GuessesOfARound = 3;

    /// <summary>In taps.</summary>
    const int Foresight = 12;

    readonly List<(int Place, float Hope)> taps = [];
    readonly List<int> hidden = [];
    readonly List<byte> deck = [];

    /// <summary>The kinds that have come to light in this level.</summary>
    readonly List<byte> known = [];

    readonly int[] inSight = new int[Kinds];

    TilePlace[] places = [];
    ImaginedPlay now = null!, guess = null!, attempt = null!;

    public override TileItemData? Choose(PuzzlePlay play)
    {
        if (places != play.Board.Places) Meet(play.Board.Places);
        now.Observe(play);
        Look(play);
        if (taps.Exists(tap => now.Completes(tap.Place))) taps.RemoveAll(tap => !now.Completes(tap.Place));
        else Think();
        return taps.Count > 0
            ? places[taps.MaxBy(tap => tap.Hope).Place].Tile
            : play.HoldingRow.Tiles.Select(held => held.Tile).FirstOrDefault();
    }

    void Meet(TilePlace[] board)
    {
        places = board;
        known.Clear();
        var links = new ImaginedPlay.Links(board);
        (now, guess, attempt) = (new(links), new(links), new(links));
    }

    /// <summary>Sorts what there is into taps, each with the hope that a first glance gives, and what can only be guessed.</summary>
    void Look(PuzzlePlay play)
    {
        taps.Clear();
        hidden.Clear();
        play.Bar.CountOpen(inSight);
        for (var i = 0; i < places.Length; i++)
        {
            if (places[i].Tile is not { } tile) continue;
            if (!Sight.Shows(places[i]))
            {
                hidden.Add(i);
                continue;
            }
            inSight[tile.TileID]++;
            if (!known.Contains((byte)tile.TileID)) known.Add((byte)tile.TileID);
            if (CanTap(tile)) taps.Add((i, 0.01f * now.AppealOf(i)));
        }
    }

    void Think()
    {
        for (var round = 0; round < Rounds && taps.Count > 1; round++)
        {
            for (var i = 0; i < GuessesOfARound; i++)
            {
                Guess();
                foreach (ref var tap in CollectionsMarshal.AsSpan(taps))
                {
                    attempt.CopyFrom(guess);
                    attempt.Tap(tap.Place);
                    tap.Hope += attempt.PlayOn(Foresight);
                }
            }
            taps.Sort((one, other) => other.Hope.CompareTo(one.Hope));
            taps.RemoveRange((taps.Count + 1) / 2, taps.Count / 2);
        }
    }

    /// <summary>Deals the hidden places so that every kind comes in threes.</summary>
    void Guess()
    {
        deck.Clear();
        foreach (var kind in known)
            for (var missing = inSight[kind]; missing % SlotBar.Triple != 0; missing++) deck.Add(kind);
        while (deck.Count < hidden.Count) deck.AddRange(Enumerable.Repeat(random.Pick(known), SlotBar.Triple));
        random.Shuffle(deck);
        guess.CopyFrom(now);
        foreach (var (i, place) in hidden.Index()) guess.Suppose(place, deck[i]);
    }
}
