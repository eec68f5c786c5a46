namespace Velmora.Game.Merge;

/// <summary>Plays a board as a patient player would, without paying or watching anything. Balance is measured with it.</summary>
public sealed class MergeBot(MergeComponent board)
{
    readonly MergeHints hints = new(board);

    public int BoxesOpened { get; private set; }

    /// <summary>False: there is nothing left to do. With boxes left, the board is stuck.</summary>
    public bool Move()
    {
        if (hints.Pairs.MaxBy(pair => pair.Target.IsImmovable) is { } pair) return Merge(pair);
        if (hints.Taps.FirstOrDefault() is { } tap) return Use(tap.Prop);
        if (board.WithdrawProp() != null) return true;
        if (board.OpenBox() == null) return MergeManager.PlayerData.MergeEnergyBoxNum > 0 && MakeRoom();
        BoxesOpened++;
        return true;
    }

    /// <summary>Merges beside a packed thing where it can: that opens it.</summary>
    bool Merge(MergeHint pair)
    {
        var (moved, target) = pair;
        if (!target.IsImmovable && board.Grid.Squares.FirstOrDefault(IsFreeBesidePacked) is { } square) board.Drop(target, square);
        return board.Drop(moved, target.Square);
    }

    bool IsFreeBesidePacked(Square square) =>
        square.IsFree && board.Grid.GetSquaresWithinCross(square).Any(beside => beside.FilledProp is { IsPetrified: true });

    bool MakeRoom()
    {
        if (board.Grid.Props.Select(prop => prop.AttachmentLogic).OfType<BubbleLogic>().FirstOrDefault() is { } bubble)
        {
            bubble.Burst();
            return true;
        }
        return board.Grid.Props.FirstOrDefault(prop => prop is RewardProp { IsAvailable: true, Rewards.Count: > 0 }) is { } prop
            && Use(prop);
    }

    bool Use(PropLogic prop)
    {
        board.Tap(prop);
        return true;
    }
}
