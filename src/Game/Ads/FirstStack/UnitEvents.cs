namespace Velmora.Game.Ads;

/// <summary>An advert has closed, so a new price may be known.</summary>
public sealed class AdsEcpmRefreshEventArgs : GameEventArgs<AdsEcpmRefreshEventArgs>
{
    public bool IsRV { get; private set; }

    public static AdsEcpmRefreshEventArgs Create(bool isRV)
    {
        var args = Acquire();
        args.IsRV = isRV;
        return args;
    }

    public override void Clear() { }
}

/// <summary>The plain interstitial unit has an advert.</summary>
public sealed class InterstitialAdLoadCompleteEventArgs : GameEventArgs<InterstitialAdLoadCompleteEventArgs>
{
    public static InterstitialAdLoadCompleteEventArgs Create() => Acquire();

    public override void Clear() { }
}
