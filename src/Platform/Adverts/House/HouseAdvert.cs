/*
 * One advert whose outcome was settled when it was handed out. Show spends it and tells either
 * Failed alone, or Opened, a reward where one is due, and Closed. Payment falls between opening
 * and playing, and the end starts the house's rest.
 */
namespace Velmora.Platform;

/// <summary>An advert for the whole screen: it opens, pays, plays in the game's venue and closes.</summary>
sealed class HouseAdvert(HouseNetwork network, AdvertKind kind, string responseId, ShowOutcome outcome) : IAdvert
{
    public event Action<AdvertValue>? Paid;

    public string ResponseId => responseId;

    public string Adapter => network.Name;

    /// <summary>It was shown, or let go.</summary>
    public bool IsSpent { get; private set; }

    /// <summary>
    /// An outcome of Failure still counts as showable; it comes to light only in Show.
    /// </summary>
    public bool CanShow => !IsSpent && outcome != ShowOutcome.Refused;

    public void Show(Action<AdvertMoment> happened)
    {
        // Has to be read before the advert is marked as spent, or nothing would ever play.
        var plays = !IsSpent && outcome == ShowOutcome.Plays;
        IsSpent = true;
        if (!plays)
        {
            Tell(AdvertMoment.Failed);
            return;
        }
        Tell(AdvertMoment.Opened);
        network.Pay(kind, Paid);
        if (network.Script.SkipsShows) End();
        else network.House.Venue.Play(kind, End);

        void End()
        {
            if (network.TellsRewards && kind is AdvertKind.Rewarded or AdvertKind.NativeRewarded) Tell(AdvertMoment.Rewarded);
            Tell(AdvertMoment.Closed);
            network.House.Rest();
        }

        void Tell(AdvertMoment moment) => network.Tell(() => happened(moment));
    }

    public void Dispose() => IsSpent = true;
}
