namespace Velmora.Game.Frame;

/// <summary>The number of coins changed: added, spent (negative), or only to be shown again (0).</summary>
public sealed class CoinNumChangeEventArgs : GameEventArgs<CoinNumChangeEventArgs>
{
    public int ChangeNum { get; private set; }

    /// <summary>Where flying coins head for; none for a plain refresh.</summary>
    public ICoinFlyReceiver? CoinFlyReceiver { get; private set; }

    public static CoinNumChangeEventArgs Create(int changeNum, ICoinFlyReceiver? receiver)
    {
        var args = Acquire();
        args.ChangeNum = changeNum;
        args.CoinFlyReceiver = receiver;
        return args;
    }

    public override void Clear()
    {
        ChangeNum = 0;
        CoinFlyReceiver = null;
    }
}

/// <summary>The number of lives or their limit changed.</summary>
public sealed class LifeNumChangeEventArgs : GameEventArgs<LifeNumChangeEventArgs>
{
    public int ChangeNum { get; private set; }

    public ILifeFlyReceiver? LifeFlyReceiver { get; private set; }

    public static LifeNumChangeEventArgs Create(int changeNum, ILifeFlyReceiver? receiver)
    {
        var args = Acquire();
        args.ChangeNum = changeNum;
        args.LifeFlyReceiver = receiver;
        return args;
    }

    public override void Clear()
    {
        ChangeNum = 0;
        LifeFlyReceiver = null;
    }
}

/// <summary>Stars were spent or gained.</summary>
public sealed class StarNumRefreshEventArgs : GameEventArgs<StarNumRefreshEventArgs>
{
    public static StarNumRefreshEventArgs Create() => Acquire();
}

/// <summary>The player restores another area now.</summary>
public sealed class ChangeDecorationAreaEventArgs : GameEventArgs<ChangeDecorationAreaEventArgs>
{
    public int NewAreaID { get; private set; }

    public static ChangeDecorationAreaEventArgs Create(int newAreaId)
    {
        var args = Acquire();
        args.NewAreaID = newAreaId;
        return args;
    }

    public override void Clear() => NewAreaID = 0;
}

/// <summary>Three alike tiles in the bar are about to clear.</summary>
public sealed class DavoZuzadDestroyEventArgs : GameEventArgs<DavoZuzadDestroyEventArgs>
{
    public static DavoZuzadDestroyEventArgs Create() => Acquire();
}
