/*
 * Carries news of the merge game to its listeners: each Create takes an instance from Acquire, and
 * the two period events also fill in the id.
 */
namespace Velmora.Game.Merge;

public sealed class MergeStartEventArgs : GameEventArgs<MergeStartEventArgs>
{
    public int PeriodId { get; private set; }

    public static MergeStartEventArgs Create(int periodId)
    {
        var args = Acquire();
        // Set at every Create, since Acquire is told nothing of the period.
        args.PeriodId = periodId;
        return args;
    }
}

/// <summary>A period was settled.</summary>
public sealed class MergeEndEventArgs : GameEventArgs<MergeEndEventArgs>
{
    public int PeriodId { get; private set; }

    /// <summary>
    /// EndActivity fires this after SavedPeriod was set back to 0, so a listener learns from here
    /// which period ended.
    /// </summary>
    public static MergeEndEventArgs Create(int periodId)
    {
        var args = Acquire();
        args.PeriodId = periodId;
        return args;
    }
}

/// <summary>The number of energy boxes changed.</summary>
public sealed class RefreshMergeEnergyBoxEventArgs : GameEventArgs<RefreshMergeEnergyBoxEventArgs>
{
    public static RefreshMergeEnergyBoxEventArgs Create() => Acquire();
}

/// <summary>An offer was taken, and the chain has moved on.</summary>
public sealed class MergeOfferCompleteEventArgs : GameEventArgs<MergeOfferCompleteEventArgs>
{
    public static MergeOfferCompleteEventArgs Create() => Acquire();
}
