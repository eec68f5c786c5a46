namespace Velmora.Platform;

/// <summary>Everybody who has a hand in adverts. Unlike the rest of the outside world, the networks may answer on any thread.</summary>
public interface IAdverts
{
    /// <summary>The one network of the first stack.</summary>
    IAdvertNetwork First { get; }

    /// <summary>The second stack's network whose ids are texts.</summary>
    IAdvertNetwork Second { get; }

    /// <summary>The second stack's network whose ids are numbers.</summary>
    IAdvertNetwork Third { get; }

    IConsent Consent { get; }

    /// <summary>The far end of the bridge, for one native advert of the first network.</summary>
    INativeAdvert CreateNative(AdvertKind kind, INativeListener listener);
}

public enum AdvertKind { Banner, Interstitial, Rewarded, NativeInterstitial, NativeRewarded }

public interface IAdvertNetwork
{
    /// <summary>Only adverts that suit children.</summary>
    bool IsChildDirected { get; set; }

    void Start(Action ready);

    /// <summary>
    /// Answers an advert for the whole screen, or why there is none, or not at all. Until it is shown the network may take it back:
    /// then it answers once more, why there is none any longer.
    /// </summary>
    void Load(AdvertRequest request, Action<IAdvert?, string> answer);

    /// <param name="refreshesItself">It changes its advert now and then without being asked.</param>
    IBannerView CreateBanner(string unitId, bool refreshesItself);
}

/// <param name="Targeting">The price group that the advert should reach.</param>
public sealed record AdvertRequest(AdvertKind Kind, string UnitId, (string Key, string Value)? Targeting = null);

/// <summary>What a network has handed out. Disposing it lets it go.</summary>
public interface IServedAdvert : IDisposable
{
    event Action<AdvertValue>? Paid;

    string ResponseId { get; }

    /// <summary>Who served it.</summary>
    string Adapter { get; }
}

/// <summary>An advert for the whole screen, good for one show.</summary>
public interface IAdvert : IServedAdvert
{
    bool CanShow { get; }

    /// <summary>
    /// Tells each moment once; after <see cref="AdvertMoment.Closed"/> or <see cref="AdvertMoment.Failed"/> nothing more comes.
    /// </summary>
    void Show(Action<AdvertMoment> happened);
}

public enum AdvertMoment { Opened, Rewarded, Closed, Failed }

/// <summary>A strip along the foot of the screen.</summary>
public interface IBannerView : IServedAdvert
{
    /// <summary>In units of which the screen is <see cref="ScreenWidth"/> wide.</summary>
    const int Height = 50, ScreenWidth = 500;

    /// <summary>True at first: it is seen as soon as it has loaded.</summary>
    bool IsVisible { get; set; }

    /// <summary>Answers null, or why there is no advert.</summary>
    void Load(Action<string?> answer);
}

/// <summary>What one show pays, in millionths of the currency.</summary>
public sealed record AdvertValue(ValuePrecision Precision, long Micros, string Currency);

public enum ValuePrecision { Unknown, Estimated, PublisherProvided, Precise }
