namespace Velmora.Game.Puzzle;

/// <summary>What the bar's tiles do: move up, clear in threes, win or lose the level.</summary>
public sealed partial class PuzzlePlay
{
    static readonly string[] QuickPraise = ["great", "Awesome", "Perfect", "Amazing", "Execllent"];
    static readonly Dictionary<int, string> PraiseOfMatch = new() { [9] = "great", [18] = "Perfect", [27] = "Amazing" };

    /// <summary>Tiles put into the bar since the last match.</summary>
    int clicksSinceMatch;

    int matches;
    double gapClosesAt;
    bool finishing;

    /// <summary>The new tile glides to its place and pushes those to its right along.</summary>
    void MoveAlongBar(TileItemData arriving)
    {
        arriving.ArrivesAt = timeline.Now + PuzzleTimes.BarMove;
        var isPushed = false;
        foreach (var tile in Bar.Tiles)
        {
            isPushed |= tile == arriving;
            if (!isPushed || tile.ArrivesAt <= timeline.Now) continue;
            tile.ArrivesAt = Math.Max(tile.ArrivesAt, timeline.Now + PuzzleTimes.ShortestBarMove);
            if (Bar[tile.TileID].Count >= SlotBar.Triple) timeline.At(tile.ArrivesAt, ClearTriples);
        }
    }

    /// <summary>Clears every triple whose tiles have arrived. Fireworks and props can leave the bar full just as a tap can.</summary>
    void ClearTriples()
    {
        while (Bar.FindTriple(timeline.Now) is { } triple)
        {
            if (IsLast(triple))
            {
                FinishWith(triple);
                return;
            }
            Clear(triple);
        }
        CheckWin();
        CheckLose();
    }

    bool IsLast(TileItemData[] triple) => Bar.Count == triple.Length && HoldingRow.Count == 0 && !Board.HasOrdinary;

    /// <summary>The last three wait until the bar has closed up, then dance. They count when they clear, once.</summary>
    void FinishWith(TileItemData[] triple)
    {
        if (finishing) return;
        finishing = true;
        var wait = gapClosesAt > timeline.Now ? gapClosesAt - timeline.Now + PuzzleTimes.BarMove : 0;
        timeline.After(wait, () => Show.OnLastTriple(triple));
        timeline.After(wait + PuzzleTimes.LastTriple, () =>
        {
            Clear(triple);
            CheckWin();
        });
    }

    void Clear(TileItemData[] triple)
    {
        Bar.Clear(triple);
        gapClosesAt = timeline.Now + PuzzleTimes.CloseGap;
        Show.OnMatched(new PuzzleMatch(triple, Bar.OpenCount, CountMatch()));
    }

    /// <summary>Praise for three tiles in a row, and at the 9th, 18th and 27th match.</summary>
    string? CountMatch()
    {
        var quick = clicksSinceMatch <= SlotBar.Triple;
        clicksSinceMatch = 0;
        matches++;
        if (quick) return random.Pick(QuickPraise);
        return PraiseOfMatch.GetValueOrDefault(matches);
    }

    /// <summary>Won when no ordinary tile is left anywhere. Firework tiles still on the board burst a little later.</summary>
    public void CheckWin(bool isForce = false)
    {
        if (IsGameWin || (!isForce && (Bar.Count > 0 || HoldingRow.Count > 0 || Board.HasOrdinary))) return;
        IsGameWin = true;
        if (isForce) timeline.Clear(); // fireworks and props still under way would miss the tiles that burst below
        Show.OnWon();
        timeline.After(PuzzleTimes.BurstAfterWin, () =>
        {
            foreach (var tile in Board.Tiles.ToList())
            {
                Leave(tile);
                Show.OnDestroyed(tile);
            }
        });
    }

    public void CheckLose(bool isForce = false)
    {
        if (IsOver || !(IsFull || isForce)) return;
        IsGameLose = true;
        matches = 0;
        Show.OnLost();
    }
}
