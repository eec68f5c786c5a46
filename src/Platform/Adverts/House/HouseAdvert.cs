namespace Velmora.Platform;

/// <summary>An advert for the whole screen: it opens, pays, plays in the game's venue and closes.</summary>
sealed class HouseAdvert(HouseNetwork network, AdvertKind kind, string responseId, ShowOutcome outcome) : IAdvert
{
    bool isSpent;

    public event Action<AdvertValue>? Paid;

    public string ResponseId => responseId;

    public string Adapter => network.Name;

    public bool CanShow => !isSpent && outcome != ShowOutcome.Refused;

    public void Show(Action<AdvertMoment> happened)
    {
        var plays = !isSpent && outcome == ShowOutcome.Plays;
        isSpent = true;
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
        }

        void Tell(AdvertMoment moment) => network.Tell(() => happened(moment));
    }

    public void Dispose() => isSpent = true;
}
