namespace Velmora.Game.Merge;

/// <summary>Plays the mine as a tidy player would: it merges, uses and fetches what it can, and only then digs.</summary>
public sealed class MineBot(Mine mine)
{
    /// <summary>With fewer empty squares it cashes coins and stars that could still grow.</summary>
    const int ElbowRoom = 3;

    readonly MineHints hints = new(mine.Board);
    readonly MineStages stages = new(mine.Board.Tables.Stages);

    MergeComponent Board => mine.Board;

    /// <summary>False: there is nothing left to do. With pickaxes left, the mine is stuck.</summary>
    public bool Move()
    {
        if (mine.Scroll() || stages.PayReached()) return true;
        if ((hints.Pairs.FirstOrDefault() ?? hints.KeyForChest) is var (moved, target)) return Board.Drop(moved, target.Square);
        var room = Board.Grid.Squares.Count(square => square.IsFree);
        if (room < ElbowRoom && MakeRoom()) return true;
        if (hints.Taps.FirstOrDefault(tap => room > 0 || tap.Prop is not GeneratorProp) is { } wanted) return Use(wanted.Prop);
        return Board.WithdrawProp() != null || Dig();
    }

    bool Dig()
    {
        if (mine.Diggable.FirstOrDefault() is not { } clod || !clod.Raise()) return false;
        clod.Land();
        return true;
    }

    bool MakeRoom()
    {
        if (Board.Grid.Props.Select(prop => prop.AttachmentLogic).OfType<BubbleLogic>().FirstOrDefault() is not { } bubble)
            return Board.Grid.Props.FirstOrDefault(prop => prop is RewardProp { IsAvailable: true, Rewards.Count: > 0 }) is { } cash
                && Use(cash);
        bubble.Burst();
        return true;
    }

    bool Use(PropLogic prop)
    {
        Board.Tap(prop);
        return true;
    }
}
