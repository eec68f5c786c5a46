namespace Velmora.Platform;

/// <summary>What the house networks borrow from the game: a place to play in, and somebody who asks the player.</summary>
public interface IAdvertVenue
{
    /// <summary>The answer to the consent form, kept from day to day; empty without one.</summary>
    string Purposes { get; set; }

    void Play(AdvertKind kind, Action closed);

    IBannerPlace HangBanner(bool refreshesItself);

    /// <summary>Answers whether adverts may be chosen by the player's level.</summary>
    void AskConsent(Action<bool> answer);
}

/// <summary>A banner on the screen. Disposing it takes it down.</summary>
public interface IBannerPlace : IDisposable
{
    bool IsVisible { set; }
}
