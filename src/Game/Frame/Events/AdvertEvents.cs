namespace Velmora.Game.Frame;

/// <summary>A rewarded advert ended with its reward.</summary>
public sealed class RewardAdEarnedRewardEventArgs : GameEventArgs<RewardAdEarnedRewardEventArgs>
{
    public bool EarnedReward { get; private set; }

    /// <summary>The placement for which the advert was shown.</summary>
    public object? UserData { get; private set; }

    public static RewardAdEarnedRewardEventArgs Create(bool earnedReward, object? userData)
    {
        var args = Acquire();
        args.EarnedReward = earnedReward;
        args.UserData = userData;
        return args;
    }

    public override void Clear()
    {
        EarnedReward = false;
        UserData = null;
    }
}

/// <summary>A rewarded advert is ready to be shown.</summary>
public sealed class RewardAdLoadCompleteEventArgs : GameEventArgs<RewardAdLoadCompleteEventArgs>
{
    public static RewardAdLoadCompleteEventArgs Create() => Acquire();
}

/// <summary>The lucky turntable's advert spin changed.</summary>
public sealed class TurntableAdsStateChangedEventArgs : GameEventArgs<TurntableAdsStateChangedEventArgs>
{
    public static TurntableAdsStateChangedEventArgs Create() => Acquire();
}
