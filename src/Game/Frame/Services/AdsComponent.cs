namespace Velmora.Game;

/// <summary>Adverts. There are none to show yet.</summary>
public sealed partial class AdsComponent : FrameworkComponent
{
    public bool IsInitComplete { get; private set; }

    public bool IsRequestingAd => false;

    public void Init() => IsInitComplete = true;

    public void RequestAds() { }
}
